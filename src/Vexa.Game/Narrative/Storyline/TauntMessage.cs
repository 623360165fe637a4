namespace Vexa.Game.Narrative;

/// <summary>What the rival may write after beating the coach.</summary>
public sealed class TauntMessage
{
    public int id { get; init; } = -1;

    /// <summary>The rivalry's level from which it fits.</summary>
    public int level { get; init; } = -1;

    /// <summary>The rival's reputation must be above this.</summary>
    public int reputation { get; init; } = -1;

    public string subject { get; init; } = "";
    public string message { get; init; } = "";
}
