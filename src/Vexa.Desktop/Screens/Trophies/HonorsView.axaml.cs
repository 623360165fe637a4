/*
 * Fills a page with a club's honors, a titled card of label and figure rows for each theme. Show
 * writes the header, empties the piles, then passes the rows of one List method after another to
 * AddCard. Rows are produced lazily, so they come into being while AddCard copies them into a
 * panel, and a list without rows leaves no card. The order of the calls matters: the piles must be
 * empty first, and a card goes to whichever pile holds the fewest cards at that moment.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Trophies;

/// <summary>A club's honors in figures, card by card. A card without anything to tell stays away.</summary>
public sealed partial class HonorsView : GameControl
{
    /// <summary>
    /// Pairs the text of a row with the award it counts. The rows appear in this order.
    /// </summary>
    private static readonly (string Key, int Award)[] ArenaAwards =
    [
        ("awards_arena_best", Stadium.AwardBestArena),
        ("awards_arena_food", Stadium.AwardBestFood),
        ("awards_arena_shops", Stadium.AwardBestShopping),
        ("awards_arena_families", Stadium.AwardBestFamilyValue),
        ("awards_arena_tourists", Stadium.AwardBestTouristAttraction),
        ("awards_arena_museum", Stadium.AwardBestMuseum),
    ];

    public HonorsView() => InitializeComponent();

    /// <param name="season">The league's.</param>
    /// <param name="team">Whose honors.</param>
    /// <param name="cabinet">What the club has won.</param>
    /// <param name="coach">He who plays this career, at home: then his own record counts, wherever he earned it.</param>
    public void Show(BasketballSeason season, BasketballTeam team, TrophyCabinet cabinet, PlayerProfile? coach)
    {
        TeamEmblem.Team = team;
        CoachName.Text = team.CoachName;
        TeamName.Text = GetString("trade_coach", team.NameInTable());
        // Stays null when no coach is given. The club's own record and its league titles then
        // stand in for his.
        CoachsRecord? own = coach is null ? null : CoachsRecord.Of(season, coach);
        OverallRecord.Text = DescribeRecord(own is null ? cabinet.GetRecord(season) : (own.Wins, own.Losses));
        // AddCard only ever adds, and it chooses a pile by its number of cards, so what an earlier
        // call left must go first.
        foreach (StackPanel pile in Piles.Children.Cast<StackPanel>())
        {
            pile.Children.Clear();
        }

        AddCard("awards_team", ListTeamHonors(season, team, cabinet));
        AddCard("awards_players", ListPlayersHonors(season, cabinet, team));
        AddCard("awards_coach", ListCoachHonors(team, own, own?.Titles ?? cabinet.LeagueTitles));
        AddCard("awards_arena", ListArenaHonors(team));
        AddCard("awards_seasons", ListBestSeasons(team, cabinet));
        AddCard("awards_every_season", ListSeasons(season, team));
    }

    private void AddCard(string title, IEnumerable<(string Label, string Value)> honors)
    {
        StackPanel lines = new() { Spacing = 6 };
        // AddRange runs through the lazy rows here. Only after that does the count below say
        // whether there is anything to tell.
        lines.Children.AddRange(honors.Select(honor => new FactLine(honor.Label, honor.Value)));
        if (lines.Children.Count > 0)
        {
            // The heading goes in last, at the top. Put in earlier, it would count as a line and
            // an empty card would be shown.
            lines.Children.Insert(0, new TextBlock { Text = GetString(title), Classes = { "panel-title" }, Margin = new(0, 0, 0, 4) });
            // MinBy takes the first of equally short piles. With two empty piles the first card
            // goes left in the list of piles, the second to the next, the third to the first
            // again. It gives null when there is no pile, so the markup must hold at least one,
            // and nothing but StackPanels, or the cast throws.
            Piles.Children.Cast<StackPanel>().MinBy(pile => pile.Children.Count)!.Children.Add(new Border { Classes = { "panel" }, Child = lines });
        }
    }

    /// <summary>
    /// A club that has not played yet gets a ratio of 0, as 0 divided by 0 would not be a number.
    /// The cast keeps the division from being whole: 30-10 gives 30 / 40 = 0.75, not 0.
    /// </summary>
    private static string DescribeRecord((int Wins, int Losses) record) =>
        $"{record.Wins}-{record.Losses} ({Figures.Ratio(record.Wins + record.Losses == 0 ? 0 : (double)record.Wins / (record.Wins + record.Losses))})";

    private (string Label, string Value) Count(string key, int count) => (GetString(key), Figures.Whole(count));

    private IEnumerable<(string Label, string Value)> ListTeamHonors(BasketballSeason season, BasketballTeam team, TrophyCabinet cabinet)
    {
        // The conference's number is the place of its name in the text array, so both must keep
        // the same order.
        string conference = GetStringArray("conferences")[team.Conference];
        yield return (GetString("awards_club_record"), DescribeRecord(cabinet.GetRecord(season)));
        yield return (GetString("awards_conference_champion", conference), Figures.Whole(cabinet.ConferenceTitles));
        yield return Count("awards_league_titles", cabinet.LeagueTitles);
        yield return Count("awards_coach_of_the_year", cabinet.CoachAwards);
    }

    private IEnumerable<(string Label, string Value)> ListPlayersHonors(BasketballSeason season, TrophyCabinet cabinet, BasketballTeam team)
    {
        yield return Count("awards_mvps", cabinet.MostValuablePlayers);
        yield return Count("awards_all_stars", cabinet.AllStars);
        yield return Count("awards_most_improved", team.MipsCount);
        // In college mode, a coach with a university sees how many of its players were drafted.
        // Without one, even in college mode, the row falls back to the cabinet's rookies.
        yield return season.Mode.IsCollege && UniversityEngine.GetInstance().GetMyUniversity() is { } university
            ? Count("awards_college_roty_drafted", university.TotalDraftedPlayers)
            : Count("awards_roty", cabinet.Rookies);
    }

    /// <summary>How long the player has coached, and what he won, says nothing about another club.</summary>
    private IEnumerable<(string Label, string Value)> ListCoachHonors(BasketballTeam team, CoachsRecord? own, int titles)
    {
        // These rows need a record of his own. The rows below appear for every club, with titles
        // already chosen by Show from his record or the cabinet.
        if (own is not null)
        {
            yield return Count("awards_coach_seasons", own.Seasons);
            yield return Count("awards_coach_titles", own.Titles);
            yield return Count("awards_coach_playoffs", own.Playoffs);
        }

        yield return (GetString("awards_two_titles"), Answer(titles >= 2));
        yield return (GetString("awards_three_titles"), Answer(titles >= 3));
        yield return Count("awards_world_cups", team.GetAwardsCount(SportsTeam.AwardWorldCup));
        yield return Count("awards_alumni_cups", team.GetAwardsCount(SportsTeam.AwardAlumniCup));

        string Answer(bool isTrue) => GetString(isTrue ? "yes" : "no");
    }

    private IEnumerable<(string Label, string Value)> ListArenaHonors(BasketballTeam team)
    {
        // A club without a stadium, or a stadium without a list, counts as having no awards.
        List<int> awards = StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(team.Id)?.ListAwards ?? [];
        // No awards at all means no rows and so no card. A single award is enough to show every
        // kind, those at 0 too: two awards for food give one row with 2 and five with 0.
        return awards.Count == 0 ? [] : ArenaAwards.Select(kind => Count(kind.Key, awards.Count(award => award == kind.Award)));
    }

    /// <summary>The latest first.</summary>
    private IEnumerable<(string Label, string Value)> ListSeasons(BasketballSeason season, BasketballTeam team) =>
        ClubSeason.List(season, team.Id).AsEnumerable().Reverse().Select(year => (
            GetString("label_and_text", Figures.Whole(year.Year), year.DescribeEnd()),
            $"{year.Wins}-{year.Losses}"));

    /// <summary>
    /// Each row is left out when the search finds no season, for instance because the selector gave
    /// null for want of this club's figures. The search works in doubles, so wins and losses are
    /// cast back to whole numbers, while points keep their fraction.
    /// </summary>
    private IEnumerable<(string Label, string Value)> ListBestSeasons(BasketballTeam team, TrophyCabinet cabinet)
    {
        if (cabinet.FindBestSeason(year => year.GetTeamStatsById(team.Id)?.Wins) is { } wins)
        {
            yield return Tell("awards_most_wins", wins, Figures.Whole((int)wins.Value));
        }

        if (cabinet.FindBestSeason(year => year.GetTeamStatsById(team.Id)?.Loses) is { } losses)
        {
            yield return Tell("awards_most_losses", losses, Figures.Whole((int)losses.Value));
        }

        if (cabinet.FindBestSeason(year => year.GetTeamAdvancedStatsById(team.Id)?.GetPointsPerGame()) is { } points)
        {
            yield return Tell("awards_most_points", points, Figures.Average(points.Value));
        }

        (string Label, string Value) Tell(string key, (BasketHistory Year, double Value) best, string figure) => (GetString(key, Figures.Season(best.Year.Year).LcFirst()), figure);
    }
}
