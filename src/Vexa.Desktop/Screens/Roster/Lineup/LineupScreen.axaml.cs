/*
 * Shows the players of a season team, a world cup team or the free agents, depending on the stored
 * LineupArgs. OnNavigateTo stores the arguments, picks the display and removes actions that don't
 * fit, and then calls UpdateUi, which reads the team anew and fills title, floor and list.
 * Filters, display choices and changes to the lineup lead back to UpdateUi. Opening a row either
 * returns the player to the screen that asked for one or goes to his details.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>
/// The players of a team. On the coach's own team their order is the lineup, which he changes here. It also lists the free agents, and lets
/// other screens pick a player.
/// </summary>
public sealed partial class LineupScreen : AbstractPlayerScreen
{
    private const int ShownActions = 3;

    /// <summary>Wider, the grades would stand too far from their names.</summary>
    private const double WidestList = 1000;

    private readonly LineupSwapCard swapCard = new();

    private LineupArgs args = new();
    private string? teamId;

    public LineupScreen()
    {
        InitializeComponent();
        CanAutoInitTutorial = false;
        AddHandler(RowList.RowOpenedEvent, (_, e) => OnRowOpened(e));
        AddHandler(LineupCell.ButtonPressedEvent, (_, e) => OnSwap(e));
        // The screen has one swap card for its whole life, so its event is attached once, here.
        swapCard.Chosen += SwapPlayers;
        ListHeader.ColumnClicked += OnStatsColumnClick;
        DisplayChoice.Chosen += UpdateUi;
        PositionFilter.ItemsSource = (string[])[GetString("free_agents_filter_all"), .. GetStringArray("player_positions")];
        // The selection is set before the handler is attached, so building the screen doesn't
        // already call UpdateUi.
        PositionFilter.SelectedIndex = 0;
        PositionFilter.SelectionChanged += (_, _) => UpdateUi();
    }

    private static GlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    private static BasketWorldCup? Cup => WorldCupEngine.GetInstance().GetCurrentWorldCup<BasketWorldCup>();

    /// <summary>
    /// Looked up at each use and not kept. Free agents win over the world cup, and everything else
    /// is a team of the season. Null means that the season, the cup or the team isn't there.
    /// </summary>
    private BasketballTeam? SelectedTeam => args switch
    {
        { IsFreeAgents: true } => Season?.GetFreeAgentsTeam(),
        { IsWorldCup: true } => Cup?.GetTeamById(args.WorldCupTeamId),
        _ => Season?.GetTeamById(teamId),
    };

    /// <summary>
    /// The world cup has its own team ids, so there the cup's coach team is compared and not the
    /// season's.
    /// </summary>
    private bool IsPlayerTeam => Career.Mode.LeadsTeam && !args.IsFreeAgents
        && (args.IsWorldCup ? Cup?.GetCoachTeam<BasketballTeam>()?.Id == args.WorldCupTeamId : teamId == DataContainer.Instance.GetPlayerTeamId());

    /// <summary>
    /// While a game is in progress the coach's own lineup is shown but locked.
    /// </summary>
    private bool IsEditable => IsPlayerTeam && !HasGameInProgress();

    /// <summary>The rows tell what a player earns or asks for.</summary>
    private bool IsRosterMode => args.IsRosterMode || args.IsPlayerPicker || args.IsFreeAgents;

    /// <summary>Starters on the floor, bench beside it; else one list of all.</summary>
    private bool HasFloor => !IsRosterMode && args.UniversityToFieldId is null;

    public override bool HasAdvice => HasFloor && IsPlayerTeam;

    public override string GetScreenNameForAnalytics() => "SCREEN_LINEUP";

    /// <summary>
    /// A picker and a list filtered by position give null. Otherwise it is a copy of the arguments
    /// with the team and the display as they are now, not as they were on arrival.
    /// </summary>
    public override INavigationArgs? GetWayBack() => args.IsPlayerPicker || PositionFilter.SelectedIndex > 0 ? null : args with { TeamId = teamId, Display = DisplayChoice.Display };

    /// <summary>
    /// The parameter args hides the field of the same name, so the field is written as this.args
    /// here. Coming back keeps the field, the team and the display.
    /// </summary>
    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        if (!fromBack)
        {
            this.args = args as LineupArgs ?? new LineupArgs();
            // Field and teamId come first, because SelectedTeam, IsPlayerTeam and IsOffered below
            // read them. Without a team in the arguments it is the coach's own.
            teamId = this.args.TeamId ?? DataContainer.Instance.GetPlayerTeamId();
            // Students who look for a team, and everybody before the first game, have no figures yet.
            bool hasNoFigures = (this.args.IsFreeAgents && Career.Mode.IsCollege) || SelectedTeam?.ListPlayers.TrueForAll(player => player.SeasonGames == 0) == true;
            // A display asked for by the caller wins, then grades if there are no figures yet,
            // then the coach's favourite.
            DisplayChoice.Display = this.args.Display ?? (hasNoFigures ? StatsDisplay.Grades : StatsDisplayBox.Favorite);
            if (IsPlayerTeam)
            {
                ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterChallenge.SeeLineup);
            }

            // ToList settles what to remove before Actions begins to shrink, since the query reads
            // the same collection.
            Actions.RemoveAll(Actions.Where(action => !IsOffered(action)).ToList());
            if (Actions.Contains(AutoLineupButton))
            {
                // Puts the button last among the first three places: index 2 with five actions,
                // index 1 with only two.
                Actions.Move(Actions.IndexOf(AutoLineupButton), Math.Min(Actions.Count, ShownActions) - 1);
            }
        }

        base.OnNavigateTo(args, fromBack);
        // This is the parameter, not the field: a screen that hands back a chosen mod continues
        // the import here.
        if (args is ModSelectionArgs mod)
        {
            CreateImportDialog()?.OnOnlineModPicked(mod.ModId).Watch();
        }

        if (SelectedTeam is null)
        {
            Finish(true);
            return;
        }

        UpdateUi();
        ShowTour();
    }

    /// <summary>The tour asks the coach to change his own lineup, not a list to pick from.</summary>
    private void ShowTour()
    {
        if (CoachTeam is { } coached && IsPlayerTeam && !args.IsPlayerPicker)
        {
            TutorialView.Instance.InitIfNeeded(coached, nameof(LineupScreen));
        }
        else
        {
            TutorialView.Instance.HideIfNeeded();
        }
    }

    private void UpdateUi()
    {
        if (SelectedTeam is not { } team)
        {
            return;
        }

        // The tip explains why the button is locked, so it is taken away again when editing is
        // possible.
        AutoLineupButton.IsEnabled = IsEditable;
        ToolTip.SetTip(AutoLineupButton, IsEditable ? null : GetString("lineup_locked"));
        PositionFilter.IsVisible = args.IsFreeAgents;
        UpdateTitle(team);
        DisplayPlayers(team);
    }

    private void UpdateTitle(BasketballTeam team)
    {
        // The free agents are no real team, so they return before the team colour is set.
        if (args.IsFreeAgents)
        {
            Title = GetString("free_agents");
            Subtitle = GetString("lineup_players_count", team.ListPlayers.Count);
            return;
        }

        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        Title = args.IsPlayerPicker ? GetString("lineup_pick_player")
            : IsPlayerTeam ? GetString(args.IsRosterMode ? "offseason_roster" : "nav_lineup")
            : team.NameInTable();
        // Exhaustion is counted only for the coach's own team, so a rival's subtitle doesn't
        // mention it. With 12 players, 2 of them injured, the text gets 12 and 2, and any
        // exhausted ones are wrapped around that text.
        int injured = team.ListPlayers.Count(player => player.IsInjured());
        int exhausted = IsPlayerTeam ? team.ListPlayers.Count(player => player.IsExhausted()) : 0;
        string players = GetString(injured == 0 ? "lineup_players_count" : "lineup_players_injured", team.ListPlayers.Count, injured);
        Subtitle = exhausted == 0 ? players : GetString("lineup_players_exhausted", players, exhausted);
    }

    private void DisplayPlayers(BasketballTeam team)
    {
        // False only for a university's players outside roster mode, as HasFloor covers the other
        // lists.
        bool hasRating = IsRosterMode || HasFloor;
        ListHeader.UpdateUi(DisplayChoice.Display, Profile, hasRating);
        Floor.IsVisible = HasFloor;
        Rule.IsVisible = HasFloor && IsPlayerTeam;
        // Beside the floor the list takes the second column. Without it, it starts in the first
        // and spans both.
        Grid.SetColumn(ListPanel, HasFloor ? 1 : 0);
        Grid.SetColumnSpan(ListPanel, HasFloor ? 1 : 2);
        ListPanel.MaxWidth = HasFloor ? double.PositiveInfinity : WidestList;
        ListTitle.Text = GetString(HasFloor ? "lineup_bench" : "lineup_players");
        LineupRow.RowButton button = IsEditable && !args.IsPlayerPicker ? LineupRow.RowButton.Swap : LineupRow.RowButton.None;
        // The first players of ListPlayers are taken as the starters, so the team must keep them
        // in front. With 5 starters of 12, rows 0 to 4 go to the floor and 5 to 11 to the bench.
        // In a list without the floor, the row at index 4 is marked with IsCut instead, but not
        // for free agents or a university, whose lists don't follow the lineup.
        int starters = team.GetStarters().Count;
        List<LineupRow> rows = [.. Filter(team.ListPlayers).Select((player, index) =>
            LineupRow.Of(player, args.IsFreeAgents ? null : team, DisplayChoice.Display, Profile, button, IsRosterMode) with
            {
                HasRating = hasRating,
                IsCut = !HasFloor && !args.IsFreeAgents && args.UniversityToFieldId is null && index == starters - 1,
            })];
        if (HasFloor)
        {
            // The range is a copy, so removing the starters from rows afterwards doesn't touch
            // what the floor shows.
            Starters.Show(team, rows[..starters], LineupColumns.GetTitles(DisplayChoice.Display, Profile));
            ShowAverages(team);
            rows.RemoveRange(0, starters);
        }

        Players.ItemsSource = rows;
    }

    private IEnumerable<BasketballPlayer> Filter(IEnumerable<BasketballPlayer> players)
    {
        // Entry 0 of the filter means all, so the index is one more than the position: entry 2
        // shows position 1. Below 0 nothing is filtered. With the floor shown, neither condition
        // applies, and the players keep the order that the starters rely on.
        int position = args.IsFreeAgents ? PositionFilter.SelectedIndex - 1 : -1;
        return (args.IsFreeAgents ? players.OrderByPrice() : players).Where(player => (position < 0 || player.Position == position)
            && (args.UniversityToFieldId is not { } university || player.UniversityId == university));
    }

    /// <summary>
    /// The headings are those of the grades whatever display is chosen, because the values are
    /// ratings of skills. They pair up by index, and a rating of 75 fills 0.75 of its bar.
    /// </summary>
    private void ShowAverages(BasketballTeam team)
    {
        string[] titles = LineupColumns.GetTitles(StatsDisplay.Grades, Profile);
        Averages.Children.Clear();
        Averages.Children.AddRange(team.GetStartersRatings().Select((rating, skill) => new StackPanel
        {
            Width = 56,
            Children =
            {
                new TextBlock { Text = titles[skill], Classes = { "caption", "second" }, TextAlignment = Avalonia.Media.TextAlignment.Center },
                new TextBlock { Text = Figures.Whole(rating), Classes = { "figure" }, TextAlignment = Avalonia.Media.TextAlignment.Center },
                new RatioBar { Ratio = rating / 100.0, Margin = new Avalonia.Thickness(0, 4, 0, 0) },
            },
        }));
    }

    private void OnRowOpened(RowOpenedEventArgs e)
    {
        if (e.Item is LineupRow row && SelectedTeam is { } team)
        {
            SelectPlayer(team, row.PlayerId);
        }
    }

    /// <summary>
    /// A picker hands the ids back to the screen before and must return here, or it would open the
    /// details as well.
    /// </summary>
    private void SelectPlayer(BasketballTeam team, string playerId)
    {
        if (args.IsPlayerPicker)
        {
            ScreenManager.GoBack(true, new LineupResultArgs(team.Id, playerId));
            return;
        }

        NavigateToScreen<PlayerDetailsScreen>(new PlayerDetailsArgs(team.Id, playerId, args.IsFreeAgents) { IsWorldCup = args.IsWorldCup });
    }
}
