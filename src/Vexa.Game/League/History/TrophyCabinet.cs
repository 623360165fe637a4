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
        years = DataContainer.Instance.GetSeasonHistory<BasketHistory>();
        titles = [.. years.Where(year => year.ChampionId == team.id).Select(year => new Winning(year.Year, null, year.GetTeamStatsById(team.id)))];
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

    public int ConferenceTitles => team.GetAwardsCount(SportsTeam.AWARD_CONFERENCE_CHAMPION);

    public int LeagueTitles => team.GetAwardsCount(SportsTeam.AWARD_LEAGUE_CHAMPION);

    public int CoachAwards => team.GetAwardsCount(SportsTeam.AWARD_COACH_YEAR);

    /// <summary>Who brought his trophy along from another club counts, too.</summary>
    public int MostValuablePlayers => Math.Max(team.MvpCount, CountHolders(BasketballPlayer.TITLE_MVP));

    public int Rookies => Math.Max(team.RookieYearCount, CountHolders(BasketballPlayer.TITLE_ROOKIE_YEAR));

    public int AllStars => team.ListPlayers.Count(player => player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR);

    /// <summary>The trophies for players, in which a college has no part, stay away there.</summary>
    public List<Place> ListPlaces(CareerMode mode) =>
    [
        .. Enum.GetValues<Trophy>()
            .Where(trophy => !mode.IsCollege || trophy is not (Trophy.RookieOfTheYear or Trophy.MostImproved))
            .Select(trophy => new Place(trophy, Count(trophy), ListYears(trophy))),
    ];

    /// <summary>
    /// The coach's rings in the order won. A title may bring a ring that he has already; from then on nobody can tell which ring came with
    /// which title.
    /// </summary>
    public List<WonRing> ListRings()
    {
        List<CollectableRing> known = GameAssets.Get<CollectableRings>().ListRings;
        bool isEveryTitleKnown = titles.Count == team.ListCollectedRings.Count;
        return
        [
            .. team.ListCollectedRings.Select((id, index) => (Ring: known.Find(ring => ring.Id == id), Number: index + 1))
                .Where(won => won.Ring is not null)
                .Select(won => new WonRing(won.Ring!, won.Number, isEveryTitleKnown ? titles[won.Number - 1] : null)),
        ];
    }

    /// <summary>The first season in which the club had most of something; nothing when it never had any.</summary>
    public (BasketHistory Year, double Value)? FindBestSeason(Func<BasketHistory, double?> value) =>
        years.Select(year => (Year: year, Value: value(year) ?? 0)).OrderByDescending(season => season.Value).FirstOrDefault() is { Value: > 0 } best ? best : null;

    private int CountHolders(int title) => team.ListPlayers.Count(player => player.listTitles.Contains(title));

    private int Count(Trophy trophy) => trophy switch
    {
        Trophy.ConferenceTitle => ConferenceTitles,
        Trophy.LeagueTitle => LeagueTitles,
        Trophy.SecondTitle => team.GetAwardsCount(SportsTeam.AWARD_TESSAR_AWARD),
        Trophy.ThirdTitle => team.GetAwardsCount(SportsTeam.AWARD_QUENDAL_AWARD),
        Trophy.MostValuable => team.MvpCount,
        Trophy.RookieOfTheYear => team.RookieYearCount,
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
            Trophy.MostValuable => ListWinners(year => year.MvpAndTeamId?.Item2, year => year.MvpName),
            Trophy.RookieOfTheYear => ListWinners(year => year.RookieYearIdAndTeamId?.Item2, year => year.RookieYearName),
            Trophy.CoachOfTheYear => ListWinners(year => year.CoachYearTeamId, year => year.CoachYearTeamName),
            _ => [],
        };

        List<Winning> FindTitle(int number) => titles.Count == LeagueTitles ? [.. titles.Skip(number - 1).Take(1)] : [];

        List<Winning> ListWinners(Func<BasketHistory, string?> teamId, Func<BasketHistory, string?> name) =>
            [.. years.Where(year => teamId(year) == team.id).Select(year => new Winning(year.Year, name(year), null))];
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
