namespace Vexa.Game.Online;

/// <summary>How a game against another coach ended.</summary>
[SavedRecord]
public sealed class PastScore
{
    public int Own;
    public int Other;

    public bool IsWon => Own > Other;
}
