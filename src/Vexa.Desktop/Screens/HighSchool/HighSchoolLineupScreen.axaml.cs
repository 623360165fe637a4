/*
 * Lists either the school's team or its free agents, with the report card of the selected player.
 * The arguments of the first entry settle which list it is, and a return keeps both list and
 * selection. UpdateUi redraws everything and runs after training, swapping, organizing and hiring.
 * Grades aren't on the BasketballPlayer: FindTalent finds the HighSchoolPlayer with the same id,
 * and a player without one gets no row.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>The school's players, or those who would like to come, each with his report card.</summary>
public sealed partial class HighSchoolLineupScreen : HighSchoolAbstractScreen
{
    private const int Starters = 5;

    private bool isFreeAgents;
    /// <summary>
    /// May name a player who has left the list; UpdateUi then falls back to the first one.
    /// </summary>
    private string? selectedId;

    public HighSchoolLineupScreen()
    {
        InitializeComponent();
        // Both events are routed, so one handler on the screen serves all rows. An item that is no
        // LineupRow gives a null id, which clears the selection.
        AddHandler(RowList.RowOpenedEvent, (_, e) => Select((e.Item as LineupRow)?.PlayerId));
        AddHandler(LineupCell.ButtonPressedEvent, (_, e) => OnSwapPlayersClick(((LineupRow)e.Item).PlayerId));
        Card.Trained += UpdateUi;
        Card.StatsAsked += SeeStats;
        Card.Hired += OnHireFreeAgentClick;
    }

    /// <summary>
    /// Free agents are sorted by position into a new list. The team keeps its own order, because
    /// the place in it decides who starts.
    /// </summary>
    private List<BasketballPlayer> ListPlayers => School switch
    {
        null => [],
        { } school when isFreeAgents => [.. school.ListFreeAgents.OrderBy(player => player.Position)],
        { } school => school.CoachTeam?.ListPlayers ?? [],
    };

    public override string GetScreenNameForAnalytics() => "SCREEN_HIGHSCHOOL_LINEUP";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Without a team there is nothing to list on either view, so the screen closes before it
        // reads its arguments.
        if (School?.CoachTeam is null)
        {
            Finish(true);
            return;
        }

        if (fromBack)
        {
            // His card may have given him another name.
            Engine.SaveSeason();
        }
        else
        {
            // The arguments either ask for free agents or name a player to select. With neither,
            // the team is shown and UpdateUi selects its first player.
            isFreeAgents = args is LineupArgs { IsFreeAgents: true };
            selectedId = (args as PlayerDetailsArgs)?.PlayerId;
            if (isFreeAgents)
            {
                Actions.Clear();
            }
        }

        UpdateUi();
    }

    /// <summary>
    /// Searches the team first, then the free agents, so the same lookup serves both lists and
    /// still finds a player who has just been hired.
    /// </summary>
    private static HighSchoolPlayer? FindTalent(BasketballPlayer player) =>
        School?.CoachHighSchoolTeam?.GetPlayerByPlayerId(player.Id) ?? School?.ListFreeAgentsHighSchoolData.Find(talent => talent.PlayerId == player.Id);

    private void UpdateUi()
    {
        if (School is not { CoachTeam: { } team, CoachHighSchoolTeam: { } record })
        {
            return;
        }

        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        Title = GetString(isFreeAgents ? "highschool_free_agents_title" : "highschool_players");
        Subtitle = $"{team}";
        List<BasketballPlayer> players = ListPlayers;
        ListTitle.Text = GetString("lineup_players_count", players.Count);
        Purse.Text = isFreeAgents ? GetString("highschool_free_agents_spots", record.RemainingHirableFreeAgents) : GetString("highschool_training_points", record.TrainingPoints);
        ListHeader.UpdateUi(StatsDisplay.Grades, DataContainer.Instance.GetGlobalPlayerProfile(), hasRating: true);
        // The cut falls on index 5 - 1 = 4, the fifth player, and only in the team's list. The
        // index is taken from players before OfType drops the empty rows, so a missing row doesn't
        // move the cut to somebody else.
        Players.ItemsSource = players.Select((player, index) => CreateRow(player, team) is { } row ? row with { IsCut = !isFreeAgents && index == Starters - 1 } : null).OfType<LineupRow>().ToList();
        Nobody.IsVisible = players.Count == 0;
        // Keeps the selection across redraws while the player is still listed. A free agent who
        // was hired leaves the list, so the first one left is selected; an empty list gives null
        // and hides the card.
        Select(players.Find(player => player.Id == selectedId)?.Id ?? players.FirstOrDefault()?.Id);
    }

    /// <summary>
    /// The five grades carry no names, so their order in the array is all that tells them apart.
    /// </summary>
    private LineupRow? CreateRow(BasketballPlayer player, BasketballTeam team) => FindTalent(player) is not { } talent ? null : new LineupRow(
        player.Id,
        player.Name,
        player.Position,
        TeamUiUtils.GetPortrait(player, team),
        [.. new[] { talent.GetShootingRating(), talent.GetShooting3Rating(), talent.GetReboundsRating(), talent.GetPassingRating(), talent.GetDefenseRating() }.Select(Figures.Whole)],
        player.Energy,
        player.Morale)
    {
        Rating = Figures.Whole(talent.GetAverageRating()),
        HasRating = true,
        HasFigures = true,
        Age = player.Age,
        Details = GetString("lineup_player_age", player.Age),
        Button = isFreeAgents ? LineupRow.RowButton.None : LineupRow.RowButton.Swap,
    };

    /// <summary>
    /// Looks the player up again in the current list, so an id that isn't in it hides the card.
    /// </summary>
    private void Select(string? playerId)
    {
        selectedId = playerId;
        BasketballPlayer? player = ListPlayers.Find(player => player.Id == playerId);
        Card.IsVisible = player is not null;
        if (player is not null && FindTalent(player) is { } talent)
        {
            Card.Show(player, talent, isFreeAgents);
        }
    }

    private async void OnSwapPlayersClick(string playerId)
    {
        if (School?.CoachTeam is not { } team || team.GetBasketballPlayerById(playerId) is not { } player)
        {
            return;
        }

        // True sorts above false in descending order, so players of the same position come first,
        // and each group is sorted by name.
        IEnumerable<BasketballPlayer> others = team.ListPlayers
            .Where(other => other != player)
            .OrderByDescending(other => other.Position == player.Position)
            .ThenBy(other => other.Name, StringComparer.CurrentCulture);
        BasketballPlayer? chosen = await new PlayerPickerPopup().Show(
            GetString("lineup_replace_by", player.Name), team, others, other => GetString("highschool_rating", FindTalent(other)?.GetAverageRating() ?? 0));
        // Without a choice the team stays as it is and nothing is saved.
        if (chosen is not null)
        {
            team.SwapPlayers(player, chosen);
            Engine.SaveSeason();
            UpdateUi();
        }
    }

    private void OnOrganizeClick(object? sender, RoutedEventArgs e)
    {
        // The speaker is drawn before organizing, and an empty team has none, so the whole action
        // is skipped for it.
        if (School?.CoachTeam is { } team && team.ListPlayers.Sample() is { } speaker)
        {
            team.OrganizePositions();
            Engine.SaveSeason();
            UpdateUi();
            Toast(GetString("highschool_lineup_organize", speaker.Name));
        }
    }

    /// <summary>
    /// Sets both flags, just as the high school's main screen does for its games.
    /// </summary>
    private void SeeStats(BasketballPlayer player) => NavigateToScreen<PlayerDetailsScreen>(
        new PlayerDetailsArgs(School?.CoachTeamId ?? "", player.Id) { IsWorldCup = true, IsHighSchool = true });

    private async void OnHireFreeAgentClick(BasketballPlayer player)
    {
        // A missing school counts as no spots. The check comes before the question, so the coach
        // isn't asked to confirm a hire he has no room for.
        int spots = School?.CoachHighSchoolTeam?.RemainingHirableFreeAgents ?? 0;
        if (spots < 1)
        {
            ToastWithTranslation("highschool_free_agents_error_no_spot");
            return;
        }

        // The engine is asked only after the coach has confirmed, and it can still refuse; then
        // the list stays as it was and no success is announced.
        if (await new ConfirmPopup(player.Name, GetString("highschool_free_agents_hint", player.Name, spots), GetString("cancel"), GetString("highschool_hire")).Show()
            && Engine.HireFreeAgent(player))
        {
            UpdateUi();
            Toast(GetString("highschool_free_agents_success", player.Name));
            SendEvent("EVENT_HIGHSCHOOL_HIRE");
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        }
    }
}
