namespace Vexa.Game.Narrative;

/// <summary>The template of a refused contract.</summary>
public sealed class PostmanRefusalMessage : PostmanMessage
{
    /// <summary>The player has chosen another club's offer.</summary>
    public bool IsPreferringAnotherOffer { get; set; }

    /// <summary>The player is still listening.</summary>
    public bool IsNegotiating { get; set; }
}
