namespace Vexa.Game.Studio;

/// <summary>A player's games on the courts under balloons.</summary>
[SavedRecord]
internal sealed class ArenaRecord
{
    public const int GamesADay = 5;

    /// <summary>0 until his club's first game there.</summary>
    public int Elo;

    /// <summary>The ratings of the clubs that he led before, by their ids.</summary>
    public Dictionary<string, int> Clubs = [];

    public int Money;
    public DailyGames Energy = new();

    public ArenaDay Today = new();
    public List<ArenaDay> LeftDays = [];

    /// <summary>The event players who have signed with him.</summary>
    public List<string> Signed = [];

    /// <summary>Every club rises anew from its place on the ladder.</summary>
    public void ComeDown()
    {
        Elo = 0;
        Clubs.Clear();
    }

    public void ChangeClub(string? last, string next)
    {
        if (last is not null)
        {
            Clubs[last] = Elo;
        }

        Elo = Clubs.GetValueOrDefault(next);
    }
}
