namespace Vexa.Game.Studio;

/// <summary>A player's ranked games.</summary>
[SavedRecord]
internal sealed class RankedGames
{
    public const int GamesADay = 10;

    /// <summary>0 until he has sent his first lineup.</summary>
    public int Elo;

    /// <summary>Where he stands. Everybody begins at the same place.</summary>
    public int Standing => Elo == 0 ? OnlineElo.First : Elo;

    public int Wins;
    public int Loses;
    public DailyGames Energy = new();

    /// <summary>Whose game was begun and not reported yet: he is met again, and only then it counts.</summary>
    public string? Opponent;

    /// <summary>The rating after the last game of each season, of the best club that he led in it.</summary>
    public Dictionary<int, int> Seasons = [];

    /// <summary>The rating with which he began each week.</summary>
    public Dictionary<int, int> Weeks = [];

    /// <summary>The id of the club whose lineup was sent last: the rating is its.</summary>
    public string? Club;

    /// <summary>The ratings of the clubs that he led before, by their ids: he may come back to them.</summary>
    public Dictionary<string, int> Clubs = [];

    /// <summary>The last season in which each of his clubs has played.</summary>
    public Dictionary<string, int> SeasonsOfClubs = [];

    /// <summary>Not yet in an account from when other strengths belonged to the ratings: it has to be renewed first.</summary>
    public bool IsRatedAsToday;

    /// <summary>The week in which it was renewed. What he had reached before is written in former ratings, and counts for the weeks before only.</summary>
    public int RenewedWeek;

    /// <summary>The last opponents, who let others go first.</summary>
    public List<string> Last = [];

    /// <summary>What a game has moved.</summary>
    public void Move(int gain)
    {
        int season = RankedSeasons.Current;
        Weeks.TryAdd(StudioClock.ThisWeek, Elo);
        Elo = Math.Max(1, Elo + gain);
        SeasonsOfClubs[Club ?? ""] = season;
        Seasons[season] = Clubs.Where(other => SeasonsOfClubs.GetValueOrDefault(other.Key) == season).Select(other => other.Value).Append(Elo).Max();
    }

    /// <summary>Each club gets the rating that belongs to its strength today. Seasons that are over stay as they ended.</summary>
    public void Renew()
    {
        IsRatedAsToday = true;
        if (Elo == 0)
        {
            return;
        }

        int summit = OnlineElo.Renew(GetSummit(StudioClock.ThisWeek));
        RenewedWeek = StudioClock.ThisWeek;
        Weeks[RenewedWeek] = summit;
        Elo = OnlineElo.Renew(Elo);
        Clubs = Clubs.ToDictionary(club => club.Key, club => OnlineElo.Renew(club.Value));
        if (Seasons.TryGetValue(RankedSeasons.Current, out int running))
        {
            Seasons[RankedSeasons.Current] = OnlineElo.Renew(running);
        }
    }

    /// <summary>The highest rating with which he had begun any week until then.</summary>
    public int GetSummit(int week) =>
        Weeks.Where(begun => begun.Key <= week && (begun.Key >= RenewedWeek || week < RenewedWeek)).Select(begun => begun.Value).DefaultIfEmpty().Max();
}
