namespace Vexa.Game.Narrative;

/// <summary>The template of a signed contract.</summary>
public sealed class PostmanSigningMessage : PostmanMessage
{
    /// <summary>The player has never played for the club.</summary>
    public bool IsFromNewcomer { get; set; }

    /// <summary>The player could have ended his career instead.</summary>
    public bool IsFromVeteran { get; set; }

    /// <summary>The contract runs for more than one season.</summary>
    public bool IsForYears { get; set; }
}
