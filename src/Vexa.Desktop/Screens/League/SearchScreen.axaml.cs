/*
 * Searches the league's players or the free agents again whenever a filter changes, and shows at
 * most 50 of them. Most handlers lead to OnSearchClick, which goes on to ShowResults unless
 * isFilling is set; ShowColumns renews the header first, where the columns may have changed.
 * ShowResults reads the controls through Search and lets Fill put the rows into the SearchResult
 * places that exist already. Opening a row leads to the player's card.
 */
using System.Globalization;
using Avalonia.Collections;
using Avalonia.Interactivity;
using Avalonia.Threading;

namespace Vexa.Desktop.Screens.League;

/// <summary>Finds players of the whole league, or free agents. Every key and every filter answers at once.</summary>
public sealed partial class SearchScreen : AbstractPlayerScreen
{
    /// <summary>Who wants to see more of them should ask more precisely.</summary>
    private const int PlayersToDisplayCount = 50;

    /// <summary>The levels from the best down, as they are stored.</summary>
    private static readonly int[] ShownLevels =
        [SportsPlayer.PlayerLevelAllStar, SportsPlayer.PlayerLevelElite, SportsPlayer.PlayerLevelNormal, SportsPlayer.PlayerLevelRookie];

    /// <summary>
    /// The list is bound to these places, not to the rows themselves, so a new search can change a
    /// row without replacing its item.
    /// </summary>
    private readonly AvaloniaList<SearchResult> results = [];

    /// <summary>
    /// True while code sets several filters in a row, so that their events don't each start a
    /// search.
    /// </summary>
    private bool isFilling;

    public SearchScreen()
    {
        InitializeComponent();
        string[] levels = GetStringArray("player_level");
        Positions.SetLabels(GetStringArray("player_positions_acronyms"));
        // Only the first letter is made a capital, so no level's name may be empty. The labels
        // follow ShownLevels, not the stored order.
        Levels.SetLabels(ShownLevels.Select(level => $"{char.ToUpper(levels[level][0], CultureInfo.CurrentCulture)}{levels[level][1..]}"));
        Tags.SetLabels(GetStringArray("search_tags"));
        // The value of a tag is also its place among the children, here and when Search casts the
        // chosen ones back.
        Tags.Children[(int)PlayerSearch.Tag.Veteran].IsVisible = !Career.Mode.IsCollege;
        Results.ItemsSource = results;
        SortChoice.ItemsSource = GetStringArray("search_sort_by_criteria");
        AddHandler(RowList.RowOpenedEvent, (_, e) => SelectPlayer(((LineupRow)e.Item).PlayerId));
        ResultsHeaderCell.ColumnClicked += OnStatsColumnClick;

        // The handlers are attached after labels and choices are set, so setting up doesn't
        // search.
        FilterField.TextChanging += (_, _) => OnSearchClick();
        Pool.SelectionChanged += (_, _) => OnSearchClick();
        Positions.Changed += OnSearchClick;
        Levels.Changed += OnSearchClick;
        Tags.Changed += OnSearchClick;
        SortChoice.SelectionChanged += (_, _) => OnSearchClick();
        SortReverseToggle.IsCheckedChanged += (_, _) => OnSearchClick();
        DisplayChoice.Chosen += ShowColumns;
    }

    private static GlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    /// <summary>
    /// Reads the controls anew at each access, so a caller that needs one consistent state keeps
    /// the result. Position and level count only if exactly one is chosen; with none or several
    /// they are null. A chosen level is an index into ShownLevels: 0 gives PlayerLevelAllStar.
    /// </summary>
    private PlayerSearch Search => new()
    {
        IsAmongFreeAgents = Pool.SelectedIndex == 1,
        Name = FilterField.Text ?? "",
        Tags = [.. Tags.Chosen.Select(tag => (PlayerSearch.Tag)tag)],
        Position = Positions.Chosen is [int position] ? position : null,
        Level = Levels.Chosen is [int level] ? ShownLevels[level] : null,
        SortedBy = (PlayerSearch.Order)Math.Max(0, SortChoice.SelectedIndex),
        IsReversed = SortReverseToggle.IsChecked == true,
    };

    public override string GetScreenNameForAnalytics() => "SCREEN_SEARCH";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            // Filling the pool and selecting in it would raise events; the call of ShowColumns at
            // the end searches once for all of them.
            isFilling = true;
            Pool.ItemsSource = (string[])[GetString("search_league"), GetString("free_agents")];
            Pool.SelectedIndex = args is SearchArgs { IsFreeAgents: true } ? 1 : 0;
            SortChoice.SelectedIndex = 0;
            DisplayChoice.Display = StatsDisplayBox.Favorite;
            isFilling = false;
            // The stack gives the keyboard to the screen first.
            Dispatcher.UIThread.Post(() => FilterField.Focus());
        }

        // On the card he may have signed, or left.
        ShowColumns();
    }

    public void OnSearchClick()
    {
        if (!isFilling)
        {
            ShowResults();
            // A new search begins at the top, while ShowColumns leaves the list where it was
            // scrolled to.
            Results.ScrollIntoView(0);
        }
    }

    private void ShowColumns()
    {
        ResultsHeaderCell.UpdateUi(DisplayChoice.Display, Profile, hasRating: true);
        ShowResults();
    }

    private void ShowResults()
    {
        if (Season is not { } current)
        {
            return;
        }

        PlayerSearch search = Search;
        List<BasketballPlayer> found = search.Find(current);
        // Exactly 50 found are written as 50; from 51 on it says 50+, and the rest is left out.
        bool hasMore = found.Count > PlayersToDisplayCount;
        ResultsCountLabel.Text = GetString("search_results_count", hasMore ? $"{PlayersToDisplayCount}+" : Figures.Whole(found.Count));
        if (found.Count > 0)
        {
            // Where nobody is found, the rows are only hidden: the next search has them back at once.
            Fill([.. found.Take(PlayersToDisplayCount).Select(player =>
                LineupRow.Of(player, search.IsAmongFreeAgents ? null : current.GetPlayerTeamById(player.Id), DisplayChoice.Display, Profile, isRosterMode: true))]);
        }

        Results.IsVisible = ResultsHeaderCell.IsVisible = found.Count > 0;
        Empty.IsVisible = found.Count == 0;
        // Whom he looks for may have lost his club, or found one.
        OtherPoolButton.IsVisible = found.Count == 0 && (search with { IsAmongFreeAgents = !search.IsAmongFreeAgents }).Find(current).Count > 0;
        // The pool has two entries, so 1 - index is the other one: 0 gives 1, and 1 gives 0. This
        // needs a selected entry, as -1 would give 2.
        OtherPoolButton.Content = Pool.Items[1 - Pool.SelectedIndex];
        ClearButton.IsEnabled = search.Name.Length > 0 || search.Position is not null || search.Level is not null || search.Tags.Count > 0;
    }

    /// <summary>
    /// Fits the number of places to the rows and reuses those that remain. From 50 places to 3
    /// rows, the last 47 are removed and the first 3 filled anew; from 3 to 5, two are added.
    /// </summary>
    private void Fill(List<LineupRow> rows)
    {
        if (results.Count > rows.Count)
        {
            results.RemoveRange(rows.Count, results.Count - rows.Count);
        }

        for (int i = 0; i < rows.Count; i++)
        {
            if (i == results.Count)
            {
                results.Add(new SearchResult());
            }

            results[i].Row = rows[i];
        }
    }

    private void SelectPlayer(string playerId)
    {
        if (Season is not { } current)
        {
            return;
        }

        // A player without a team is opened among the free agents, even if the league is the
        // chosen pool.
        if (Pool.SelectedIndex == 0 && current.GetPlayerTeamById(playerId) is { } team)
        {
            SeePlayerDetails(team, team.GetBasketballPlayerById(playerId));
        }
        else
        {
            NavigateToScreen<PlayerDetailsScreen>(new PlayerDetailsArgs(current.GetFreeAgentsTeam().Id, playerId, isFreeAgents: true));
        }
    }

    private async void OnStatsColumnClick(int column)
    {
        // Searches again only if a column was really chosen.
        if (await LineupColumns.Choose(column))
        {
            ShowColumns();
        }
    }

    private void OnClearClick(object? sender, RoutedEventArgs e)
    {
        isFilling = true;
        FilterField.Text = "";
        Positions.Clear();
        Levels.Clear();
        Tags.Clear();
        isFilling = false;
        // The events were held back while clearing, so the one search is started here.
        OnSearchClick();
    }

    /// <summary>
    /// The change of selection starts the search; the other filters stay as they are.
    /// </summary>
    private void OnOtherPoolClick(object? sender, RoutedEventArgs e) => Pool.SelectedIndex = 1 - Pool.SelectedIndex;

    private void OnRankingsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<RankingsScreen>();
}
