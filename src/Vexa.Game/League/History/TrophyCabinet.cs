namespace Vexa.Game.League;

/// <summary>What a club has won, with the years and the people, as far as the league's history remembers them.</summary>
public sealed class TrophyCabinet
{
    private readonly BasketballTeam team;
    private readonly List<BasketHistory> years;
    private readonly List<Winning> titles;

    public TrophyCabinet(BasketballTeam team)
    {
        this.team = team;
        years = BasketballDataContainer.Instance.GetSeason()?.ListFinishedYears() ?? [];
        titles = ListTitles(years, _ => team.Id);
    }

    /// <summary>Of all its seasons, playoffs aside, as a coach's own record counts them.</summary>
    public (int Wins, int Losses) GetRecord(BasketballSeason season)
    {
        List<SportsTeamStats> seasons = [.. years.Select(year => year.GetTeamStatsById(team.Id)).Append(CoachsRecord.GetRunningSeason(season, team.Id)).OfType<SportsTeamStats>()];
        return (seasons.Sum(year => year.Wins), seasons.Sum(year => year.Loses));
    }

    /// <summary>In the order in which they stand on the shelf.</summary>
    public enum Trophy
    {
        ConferenceTitle,
        LeagueTitle,
        SecondTitle,
        ThirdTitle,
        MostValuable,
        RookieOfTheYear,
        MostImproved,
        CoachOfTheYear,
    }

    public int ConferenceTitles => team.GetAwardsCount(SportsTeam.AwardConferenceChampion);

    public int LeagueTitles => SeasonTitles.Count(team);

    /// <summary>Only the coach's own club counts them itself.</summary>
    public int CoachAwards => Math.Max(team.GetAwardsCount(SportsTeam.AwardCoachYear), years.Count(year => year.CoachYearTeamId == team.Id));

    public int MostValuablePlayers => team.MvpCount;

    public int Rookies => team.RookieYearCount;

    public int AllStars => team.ListPlayers.Count(player => player.PlayerLevel == SportsPlayer.PlayerLevelAllStar);

    /// <summary>The trophies for players, in which a college has no part, stay away there.</summary>
    public List<Place> ListPlaces(CareerMode mode) =>
    [
        .. Enum.GetValues<Trophy>()
            .Where(trophy => !mode.IsCollege || trophy is not (Trophy.RookieOfTheYear or Trophy.MostImproved))
            .Select(trophy => new Place(trophy, Count(trophy), ListYears(trophy))),
    ];

    /// <summary>
    /// The coach's rings in the order won, at whatever clubs. A title may bring a ring that he has already; from then on nobody can tell which ring came with
    /// which title.
    /// </summary>
    public List<WonRing> ListRings()
    {
        List<CollectableRing> known = GameAssets.Get<CollectableRings>().ListRings;
        // The ring comes when the season is closed.
        List<Winning> ownTitles = ListTitles(DataContainer.Instance.GetSeasonHistory<BasketHistory>(), Career.Coach.GetTeamIdOf);
        bool isEveryTitleKnown = ownTitles.Count == team.ListCollectedRings.Count;
        return
        [
            .. team.ListCollectedRings.Select((id, index) => (Ring: known.Find(ring => ring.Id == id), Number: index + 1))
                .Where(won => won.Ring is not null)
                .Select(won => new WonRing(won.Ring!, won.Number, isEveryTitleKnown ? ownTitles[won.Number - 1] : null)),
        ];
    }

    /// <summary>The first season in which the club had most of something; nothing when it never had any.</summary>
    public (BasketHistory Year, double Value)? FindBestSeason(Func<BasketHistory, double?> value) =>
        years.Select(year => (Year: year, Value: value(year) ?? 0)).OrderByDescending(season => season.Value).FirstOrDefault() is { Value: > 0 } best ? best : null;

    /// <param name="years">Those that are searched.</param>
    /// <param name="getTeamId">Whose title of a year is looked for.</param>
    private static List<Winning> ListTitles(List<BasketHistory> years, Func<int, string?> getTeamId) =>
    [
        .. years.Where(year => year.ChampionId is { } champion && champion == getTeamId(year.Year))
            .Select(year => new Winning(year.Year, null, year.GetTeamStatsById(year.ChampionId!))),
    ];

    private int Count(Trophy trophy) => trophy switch
    {
        Trophy.ConferenceTitle => ConferenceTitles,
        Trophy.LeagueTitle => LeagueTitles,
        Trophy.SecondTitle => LeagueTitles > 1 ? 1 : 0,
        Trophy.ThirdTitle => LeagueTitles > 2 ? 1 : 0,
        Trophy.MostValuable => MostValuablePlayers,
        Trophy.RookieOfTheYear => Rookies,
        Trophy.MostImproved => team.MipsCount,
        _ => CoachAwards,
    };

    private List<Winning> ListYears(Trophy trophy)
    {
        return trophy switch
        {
            Trophy.LeagueTitle => titles,
            Trophy.SecondTitle => FindTitle(2),
            Trophy.ThirdTitle => FindTitle(3),
            Trophy.MostValuable => ListPlayers(year => year.MvpAndTeamId, year => year.MvpName),
            Trophy.RookieOfTheYear => ListPlayers(year => year.RookieYearIdAndTeamId, year => year.RookieYearName),
            Trophy.CoachOfTheYear => ListWinners(year => year.CoachYearTeamId, year => year.CoachYearTeamName),
            _ => [],
        };

        List<Winning> FindTitle(int number) => titles.Count == LeagueTitles ? [.. titles.Skip(number - 1).Take(1)] : [];

        List<Winning> ListPlayers(Func<BasketHistory, Pair<string, string>?> ids, Func<BasketHistory, string?> name) =>
            ListWinners(year => ids(year)?.Item2, year => BasketballDataContainer.Instance.GetSeason()?.GetNameToday(ids(year)?.Item1, name(year)));

        List<Winning> ListWinners(Func<BasketHistory, string?> teamId, Func<BasketHistory, string?> name) =>
            [.. years.Where(year => teamId(year) == team.Id).Select(year => new Winning(year.Year, name(year), null))];
    }

    /// <summary>One kind of trophy on the shelf.</summary>
    /// <param name="Years">Those that are remembered, the first one first: never more than were won.</param>
    public sealed record Place(Trophy Trophy, int Count, IReadOnlyList<Winning> Years);

    /// <param name="Year">Counted from the career's first season.</param>
    /// <param name="Winner">Who won it for the club, if it wasn't everybody.</param>
    /// <param name="Record">The club's season, when everybody won.</param>
    public sealed record Winning(int Year, string? Winner, SportsTeamStats? Record);

    /// <param name="Number">1 for the first.</param>
    /// <param name="Title">The season that it stands for, if that is known.</param>
    public sealed record WonRing(CollectableRing Ring, int Number, Winning? Title);
}
