namespace Vexa.Game.Narrative;

/// <summary>What the rival may write after beating the coach.</summary>
public sealed class TauntMessage
{
    public int Id { get; init; } = -1;

    /// <summary>The rivalry's level from which it fits.</summary>
    public int Level { get; init; } = -1;

    /// <summary>The rival's reputation must be above this.</summary>
    public int Reputation { get; init; } = -1;

    public string Subject { get; init; } = "";
    public string Message { get; init; } = "";
}
