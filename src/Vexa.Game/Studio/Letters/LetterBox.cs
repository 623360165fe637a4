namespace Vexa.Game.Studio;

/// <summary>
/// What others have written to the player because of something that he did, and which letters he has read and thrown away. What the
/// calendar brings is written by <see cref="StreetPost"/> when he looks.
/// </summary>
[SavedRecord]
internal sealed class LetterBox
{
    private const int MostLetters = 30;
    private const int MostMarks = 300;

    /// <summary>A win brings that much only against somebody ahead. Nobody far ahead is ever met.</summary>
    private const int GainOfUpset = 17;

    private const int DaysUntilMissed = 12;

    public List<StreetLetter> Letters = [];

    /// <summary>How many there have been for each reason.</summary>
    public Dictionary<string, int> Written = [];

    public List<string> Read = [];
    public List<string> Thrown = [];

    // How things stood when somebody last had a reason to write.
    private int franchise = -1;
    private int elo;
    private int games;
    private int floors;
    private int lastDay;

    public static void Mark(List<string> marks, string letterId)
    {
        if (!marks.Contains(letterId))
        {
            marks.Add(letterId);
            marks.RemoveRange(0, Math.Max(0, marks.Count - MostMarks));
        }
    }

    /// <summary>Nobody writes about a rating that was only measured anew.</summary>
    public void Renew(int newElo) => elo = newElo;

    /// <summary>Whoever stays away is missed by the one whom he met last.</summary>
    public StreetLetter? FindAbsence(StudioAccount account) => lastDay > 0 && account.Ranked.Last.Count > 0 && StudioClock.Today - lastDay >= DaysUntilMissed
        ? new StreetLetter(LetterOccasion.Away, lastDay, StreetPost.GetNight(lastDay + DaysUntilMissed, 0.7), account.Ranked.Last[0], 0)
        : null;

    /// <summary>Looks at what a form has changed, whichever desk has taken it: somebody across the street may have something to say to it.</summary>
    public void Notice(StudioAccount account, Coaches coaches)
    {
        (ContestRecord contest, RankedGames ranked, TowerClimb tower) = (account.Contest, account.Ranked, account.Tower);
        if (FindAbsence(account) is { } missed)
        {
            Letters.Add(missed);
        }

        if (contest.Franchise >= 0 && contest.Franchise != franchise)
        {
            Add(LetterOccasion.NewHouse, ContestTable.FindBest(coaches, contest.Franchise, StudioClock.ThisWeek - 1).GamerTag, contest.Franchise);
        }

        if (ranked.Wins + ranked.Loses > games && ranked.Last.Count > 0)
        {
            NoticeGame(account, coaches, ranked.Last[0]);
        }

        if (tower.Level > floors && tower.Level % MpTower.FloorsToReward == 0)
        {
            Add(tower.Level == MpTower.LevelsCount ? LetterOccasion.TowerTop : LetterOccasion.TowerReward, "", tower.Level);
        }

        (franchise, elo, games, floors, lastDay) = (contest.Franchise, ranked.Elo, ranked.Wins + ranked.Loses, tower.Level, StudioClock.Today);
    }

    private void NoticeGame(StudioAccount account, Coaches coaches, string opponent)
    {
        RankedGames ranked = account.Ranked;
        int league = OnlineElo.GetLeague(ranked.Elo);
        long month = StudioClock.GetStart(StudioClock.Today - 28);
        if (games == 0)
        {
            Add(LetterOccasion.FirstGame, opponent, 0);
        }
        else if (league != OnlineElo.GetLeague(elo))
        {
            // Whoever goes up and down over the same step hears of it once a month.
            LetterOccasion change = league > OnlineElo.GetLeague(elo) ? LetterOccasion.Promoted : LetterOccasion.Relegated;
            if (!Letters.Exists(letter => letter.When == change && letter.Value == league && letter.Date > month))
            {
                Add(change, FindNeighbor(coaches, account).GamerTag, league);
            }
        }
        else if (ranked.Elo - elo >= GainOfUpset && !Letters.Exists(letter => letter.When == LetterOccasion.Upset && letter.Date > month))
        {
            Add(LetterOccasion.Upset, opponent, ranked.Elo);
        }
    }

    /// <summary>Whoever stands next to him now.</summary>
    private static Coach FindNeighbor(Coaches coaches, StudioAccount account) => coaches.All.MinBy(coach => Math.Abs(coaches.GetElo(coach, account) - account.Ranked.Elo))!;

    private void Add(LetterOccasion when, string writer, int value)
    {
        int number = Written.GetValueOrDefault(when.ToString());
        Written[when.ToString()] = number + 1;
        Letters.Add(new StreetLetter(when, number, (long)TimeUtils.GetCurrentTimestamp(), writer, value));
        Letters.RemoveRange(0, Math.Max(0, Letters.Count - MostLetters));
    }
}
