namespace Vexa.Game.Studio;

/// <summary>A player's games on the courts under balloons.</summary>
[SavedRecord]
internal sealed class ArenaRecord
{
    public const int GamesADay = 5;

    /// <summary>0 until his first game there.</summary>
    public int Elo;

    public int Money;
    public DailyGames Energy = new();

    public ArenaDay Today = new();
    public List<ArenaDay> LeftDays = [];

    /// <summary>The event players who have signed with him.</summary>
    public List<string> Signed = [];
}
