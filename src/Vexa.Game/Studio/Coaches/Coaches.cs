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

    /// <summary>So many of the best follow a player who has come to stand above them all.</summary>
    private const int Followers = 12;

    private const int CoachesOfSide = 12;

    /// <summary>Of one side of an event, in parts of what the busiest coach has done for it.</summary>
    private const double MostLead = 1.25;

    private IReadOnlyList<LocalRival> known = [];
    private Dictionary<string, Coach> byTag = [];
    private List<Coach> best = [];

    public IReadOnlyCollection<Coach> All => byTag.Values;

    /// <summary>The coaches as the leaderboards know them; drawn anew only when these are others than before.</summary>
    public static Coaches Of(IReadOnlyList<LocalRival> rivals)
    {
        Coaches coaches = GameWorld.Current.Single<Coaches>();
        if (!ReferenceEquals(coaches.known, rivals))
        {
            coaches.known = rivals;
            coaches.byTag = rivals.Select((rival, place) => new Coach(rival, place)).ToDictionary(coach => coach.GamerTag, StringComparer.OrdinalIgnoreCase);
            coaches.best = [.. coaches.All.OrderByDescending(coach => coach.UsualElo).Take(Followers)];
        }

        return coaches;
    }

    /// <exception cref="StudioRefusal">Nobody has this gamer tag.</exception>
    public Coach Get(string gamerTag) => Find(gamerTag) ?? throw new StudioRefusal("studio_refused_nobody");

    public Coach? Find(string gamerTag) => byTag.GetValueOrDefault(gamerTag);

    /// <summary>His rating now, with what he won and lost against the player.</summary>
    public int GetElo(Coach coach, StudioAccount account)
    {
        int elo = GetElo(coach, account, StudioClock.Today);
        return account.Meetings.GetValueOrDefault(coach.GamerTag) is { } meeting
            ? elo + (int)(meeting.EloWon * Math.Pow(0.5, Math.Max(0, StudioClock.Today - meeting.Day) / HalfLifeInDays))
            : elo;
    }

    /// <summary>His rating on a day, without his matches against the player.</summary>
    public int GetElo(Coach coach, StudioAccount account, int day) => coach.GetElo(day) + GetGrowth(coach, account, StudioClock.GetWeek(day));

    /// <summary>With which he ended a season of the ladder.</summary>
    public int GetFinalElo(Coach coach, StudioAccount account, int season)
    {
        int end = RankedSeasons.GetEnd(season);
        return coach.GetElo(end) + GetGrowth(coach, account, StudioClock.GetWeek(end - 1));
    }

    /// <summary>Of all but the player.</summary>
    public Coach FindBest(StudioAccount account, int season) => All.MaxBy(coach => GetFinalElo(coach, account, season))!;

    /// <summary>Whether the player stood above all others when a season of the ladder ended.</summary>
    public bool HasWon(StudioAccount account, int season) =>
        account.Ranked.Seasons.TryGetValue(season, out int elo) && elo >= GetFinalElo(FindBest(account, season), account, season);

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

    /// <summary>
    /// What both sides of an event have gathered. They are well matched: what parts them is what one busy coach brings, so that another one can
    /// turn it. Nobody learns it before he has chosen.
    /// </summary>
    /// <param name="topic">Which kind of event it is.</param>
    /// <param name="date">Its day, its week or its number.</param>
    /// <param name="getPoints">Of another coach.</param>
    /// <param name="ownSide">Of the player, 0 or 1; below 0 while he has none.</param>
    /// <param name="ownPoints">They are the player's.</param>
    public int[] CountSides(string topic, int date, Func<Coach, int> getPoints, int ownSide, int ownPoints)
    {
        if (ownSide < 0)
        {
            return [0, 0];
        }

        List<int> points = [.. All.Select(getPoints)];
        double lead = points.Max() * GameWorld.Current.Random.DrawFor($"{topic} lead {date}", () => RandomExtension.NextDouble(-MostLead, MostLead));
        int[] sides = [(int)(points.Average() * CoachesOfSide + lead / 2), (int)(points.Average() * CoachesOfSide - lead / 2)];
        sides[ownSide] += ownPoints;
        return sides;
    }

    /// <summary>His team as it plays in a week.</summary>
    public BasketballTeam CreateTeam(Coach coach, StudioAccount account, int week) =>
        CoachTeams.Create(coach, OnlineElo.GetStrength(GetElo(coach, account, StudioClock.GetMonday(week))), week);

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
        (user.ContestTitles, user.TowerTitles) = (titles.Count(title => title.Type == MpHistoryEntry.TypeContest), titles.Count(title => title.Type == MpHistoryEntry.TypeTower));
        user.WeeklyLiveEventChampionTitles = titles.Count(title => title.Type == MpHistoryEntry.TypeWeeklyEvent);
        user.VanityBackgroundId = Wallpapers.Choose(coach, user);
        (user.MpTotalGamesPlayed, user.Wins, user.Loses, user.PlayerLevel) = (games, wins, games - wins, PlayerLevels.Get(games));
        return user;
    }

    /// <summary>An opponent as a match needs him.</summary>
    public StudioUser DescribeWithTeam(Coach coach, StudioAccount account)
    {
        StudioUser user = Describe(coach, account);
        user.TeamAsJson = JsonConverter.ToJson(CreateTeam(coach, account, StudioClock.ThisWeek));
        return user;
    }

    /// <summary>
    /// What the best have learned from whoever began a week above them: so there is always somebody to climb to. The last of them have learned the
    /// most. Nobody learns more than a team can; else the ratings at the top would rise for ever.
    /// </summary>
    private int GetGrowth(Coach coach, StudioAccount account, int week)
    {
        if (!best.Contains(coach))
        {
            return 0;
        }

        double ahead = Math.Max(0, Math.Min(OnlineElo.OfBestTeam, account.Ranked.GetSummit(week)) - best[0].UsualElo);
        return (int)(ahead + Math.Min(ahead, best[0].UsualElo - coach.UsualElo) / 2);
    }
}
