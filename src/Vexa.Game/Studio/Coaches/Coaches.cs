namespace Vexa.Game.Studio;

/// <summary>All other coaches, and what the player's matches against them have changed.</summary>
internal sealed class Coaches
{
    /// <summary>Half of what a match has moved is played back by others within two weeks.</summary>
    private const double HalfLifeInDays = 14;

    /// <summary>Whoever is within these points may be met.</summary>
    private const int MostDistance = 100;

    /// <summary>So many of the nearest are drawn from: few enough to meet somebody again.</summary>
    private const int Neighbours = 14;

    private IReadOnlyList<LocalRival> known = [];
    private Dictionary<string, Coach> byTag = [];

    public IReadOnlyCollection<Coach> All => byTag.Values;

    /// <summary>The coaches as the leaderboards know them; drawn anew only when these are others than before.</summary>
    public static Coaches Of(IReadOnlyList<LocalRival> rivals)
    {
        Coaches coaches = GameWorld.Current.Single<Coaches>();
        if (!ReferenceEquals(coaches.known, rivals))
        {
            coaches.known = rivals;
            coaches.byTag = rivals.Select((rival, place) => new Coach(rival, place)).ToDictionary(coach => coach.GamerTag, StringComparer.OrdinalIgnoreCase);
        }

        return coaches;
    }

    /// <exception cref="StudioRefusal">Nobody has this gamer tag.</exception>
    public Coach Get(string gamerTag) => Find(gamerTag) ?? throw new StudioRefusal("studio_refused_nobody");

    public Coach? Find(string gamerTag) => byTag.GetValueOrDefault(gamerTag);

    /// <summary>His rating now, with what he won and lost against the player.</summary>
    public int GetElo(Coach coach, StudioAccount account)
    {
        int elo = coach.GetElo(StudioClock.Today);
        return account.Meetings.GetValueOrDefault(coach.GamerTag) is { } meeting
            ? elo + (int)(meeting.EloWon * Math.Pow(0.5, Math.Max(0, StudioClock.Today - meeting.Day) / HalfLifeInDays))
            : elo;
    }

    /// <summary>Somebody near a rating.</summary>
    /// <param name="elo">Of whoever looks for an opponent.</param>
    /// <param name="getElo">Which rating counts.</param>
    /// <param name="resting">By their gamer tags: they were met just before.</param>
    public Coach DrawNear(int elo, Func<Coach, int> getElo, IReadOnlyCollection<string> resting)
    {
        List<(Coach Coach, int Distance)> near =
        [
            .. All.Where(coach => !resting.Contains(coach.GamerTag))
                .Select(coach => (Coach: coach, Distance: Math.Abs(getElo(coach) - elo)))
                .OrderBy(other => other.Distance)
                .Take(Neighbours),
        ];
        List<(Coach Coach, int Distance)> fair = near.FindAll(other => other.Distance <= MostDistance);
        return (fair.Count > 0 ? fair : near).Sample().Coach ?? throw new StudioRefusal("studio_refused_nobody");
    }

    /// <summary>What both sides of an event have gathered. Every other coach plays for one of them.</summary>
    /// <param name="topic">Which kind of event it is.</param>
    /// <param name="date">Its day, its week or its number.</param>
    /// <param name="getPoints">Of another coach.</param>
    /// <param name="ownSide">Of the player, 0 or 1; below 0 while he has none.</param>
    /// <param name="ownPoints">They are the player's.</param>
    public int[] CountSides(string topic, int date, Func<Coach, int> getPoints, int ownSide, int ownPoints)
    {
        int[] sides = [0, 0];
        foreach (Coach coach in All)
        {
            sides[coach.Roll(topic + " side", date) < 0.5 ? 0 : 1] += getPoints(coach);
        }

        if (ownSide >= 0)
        {
            sides[ownSide] += ownPoints;
        }

        return sides;
    }

    /// <summary>How strong his players are this week, each rating from 1 to 99.</summary>
    public static double GetStrength(Coach coach) => OnlineElo.GetStrength(coach.GetElo(StudioClock.GetMonday(StudioClock.ThisWeek)));

    public static BasketballTeam CreateTeam(Coach coach) => CoachTeams.Create(coach, GetStrength(coach), StudioClock.ThisWeek);

    /// <summary>As profiles and tables show him, without his players.</summary>
    public StudioUser Describe(Coach coach, StudioAccount account)
    {
        int elo = GetElo(coach, account);
        int games = coach.GetGamesPlayed(StudioClock.Today, account.FirstDay);
        // Who stands where he belongs wins half; the way up there was a little better than that. His form is left out: nobody loses matches that he has won.
        int wins = (int)(games * (0.5 + (coach.UsualElo - OnlineElo.First) / 8000.0));
        StudioUser user = coach.Person.ToUser();
        user.HasTeam = true;
        user.FranchiseId = coach.Franchise;
        user.MyPlayerRankedElo = coach.GetDuelElo(StudioClock.Today);
        (user.Elo, user.LeagueIndex, user.DivisionIndex) = (elo, OnlineElo.GetLeague(elo), OnlineElo.GetDivision(elo));
        IReadOnlyList<StreetTitle> titles = TitleBook.Open(this, account).GetTitles(coach);
        (user.ContestTitles, user.TowerTitles) = (titles.Count(title => title.Type == MpHistoryEntry.TYPE_CONTEST), titles.Count(title => title.Type == MpHistoryEntry.TYPE_TOWER));
        user.WeeklyLiveEventChampionTitles = titles.Count(title => title.Type == MpHistoryEntry.TYPE_WEEKLY_EVENT);
        user.VanityBackgroundId = Wallpapers.Choose(coach, user);
        (user.MpTotalGamesPlayed, user.Wins, user.Loses, user.PlayerLevel) = (games, wins, games - wins, PlayerLevels.Get(games));
        return user;
    }

    /// <summary>An opponent as a match needs him.</summary>
    public StudioUser DescribeWithTeam(Coach coach, StudioAccount account)
    {
        StudioUser user = Describe(coach, account);
        user.TeamAsJson = JsonConverter.ToJson(CreateTeam(coach));
        return user;
    }
}
