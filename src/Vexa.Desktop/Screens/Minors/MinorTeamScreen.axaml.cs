/*
 * Runs the main screen of the minor team: its record, coach, players and generators, with the ways
 * to send players down and call them back. UpdateUi redraws everything from the shared data, on
 * navigation and after the roster or the team was changed, whereas a built generator refreshes
 * only the three cards. Roster changes go through RosterMoves, once IsRefusedByGame has let them
 * pass, and the remaining buttons lead to other screens.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Growth = Vexa.Game.CareerModes.Prospects.Growth;

namespace Vexa.Desktop.Screens.Minors;

/// <summary>The coach's minor team: a greenhouse in which his players grow, while whoever coaches them waters.</summary>
public sealed partial class MinorTeamScreen : AbstractPlayerScreen
{
    private const int TopPerformers = 3;
    private const int LeastToRecallAll = 3;

    public MinorTeamScreen()
    {
        InitializeComponent();
        // Building on one card spends money or fans that other cards show or need, so all three
        // are refreshed, not just the one that was clicked.
        Fans.Built += UpdateGenerators;
        Money.Built += UpdateGenerators;
        Training.Built += UpdateGenerators;
    }

    private static BasketballMinorTeam? Team => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>();

    public override string GetScreenNameForAnalytics() => "SCREEN_MINOR_TEAM";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Returning from a screen further on does not count as a visit for the challenge.
        if (!fromBack)
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterChallenge.VisitMinorTeam);
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        if (Team is not { } minorTeam || CoachTeam is not { } team)
        {
            return;
        }

        Look.SetTeamColor(Room, TeamUiUtils.ParseColor(minorTeam.Color));
        ShowTeam(minorTeam, team);
        ShowCoach(minorTeam.GetCurrentCoach());
        ShowPlayers(minorTeam, team);
        BasketballPlayer? ready = Prospects.ListReady(team).FirstOrDefault();
        CallUpButton.IsVisible = ready is not null;
        CallUpButton.Content = GetString("minor_team_call_up", ready?.Name);
        // The button carries the player it names, so a click recalls exactly him, even if another
        // would be first in the list by then. With nobody ready the Tag is null and the button
        // hidden.
        CallUpButton.Tag = ready;
        RecallAllButton.IsVisible = minorTeam.ListPlayers.Count >= LeastToRecallAll;
        UpdateGenerators();
    }

    private void ShowTeam(BasketballMinorTeam minorTeam, BasketballTeam team)
    {
        TeamHeaderLogo.Source = TeamUiUtils.GetTeamLogo(minorTeam.Logo, minorTeam.Color);
        // A minor team without a city of its own shows that of the coach's team.
        TeamCity.Text = minorTeam.City.Length > 0 ? minorTeam.City : team.City;
        TeamName.Text = minorTeam.Name;
        TeamRecordLabel.Text = $"{minorTeam.Wins}-{minorTeam.Losses}";
        // The list holds only the opponents, so one is added for the minor team itself: 9 of them
        // make a division of 10.
        TeamRecordPercentageLabel.Text = GetString("minor_team_rank", Figures.Place(minorTeam.GetDivisionRank()), minorTeam.ListAiTeams.Count + 1);
        // Only more wins than losses count as winning, so 5-5 gets the other advice.
        TeamRecordDescriptionLabel.Text = GetString(minorTeam.Wins > minorTeam.Losses ? "minor_team_advice_winning" : "minor_team_advice_losing", minorTeam.Name);
        // There is no advice while the team has no players; EmptyTeamLabel is shown then.
        TeamRecordDescriptionLabel.IsVisible = minorTeam.ListPlayers.Count > 0;
    }

    private void ShowCoach(MinorCoach coach)
    {
        CoachFace.SetCoach(coach);
        CoachName.Text = coach.GetCompleteName();
        AutomationProperties.SetName(CoachButton, CoachName.Text);
        CoachLevel.Level = coach.Level;
        LevelUpAvailable.IsVisible = coach.CanLevelUp();
    }

    private void ShowPlayers(BasketballMinorTeam minorTeam, BasketballTeam team)
    {
        EmptyTeamLabel.IsVisible = minorTeam.ListPlayers.Count == 0;
        // Players who are no longer in the team are dropped before the first three are taken, so
        // they use up no place. If the first of four ranked has left, the second to fourth are
        // kept. The ranking itself comes from the team, and the ids in it must be unique for the
        // dictionary.
        Dictionary<string, double> best = minorTeam.GetListRankedPlayerGameStats()
            .Where(stats => minorTeam.GetPlayerById<BasketballPlayer>(stats.PlayerId) is not null)
            .Take(TopPerformers)
            .ToDictionary(stats => stats.PlayerId, stats => stats.GetPpg());
        List<SportsPlayer> leaving = team.ListLeavingPlayers();
        // The cells are built anew, so their handlers go with them and none is attached twice.
        PlayersList.Children.Clear();
        foreach (BasketballPlayer player in minorTeam.ListPlayers)
        {
            Growth growth = Prospects.GetGrowth(team, minorTeam, player);
            // Only the top performers get their points per game; the others are given null, which
            // differs from an average of zero.
            PlantCell cell = new(player, growth, minorTeam.GetPlayerXp(player.Id), best.TryGetValue(player.Id, out double points) ? points : null, leaving.Contains(player));
            cell.Opened += () => NavigateToScreen<PlayerDetailsScreen>(new PlayerDetailsArgs(team.Id, player.Id, isMinorTeam: true));
            PlayersList.Children.Add(cell);
        }
    }

    private void UpdateGenerators()
    {
        // This is checked here too, since the cards' Built events arrive without passing through
        // UpdateUi.
        if (Team is { } minorTeam && CoachTeam is { } team)
        {
            Fans.UpdateUi(minorTeam, team);
            Money.UpdateUi(minorTeam, team);
            Training.UpdateUi(minorTeam, team);
        }
    }

    private void OnBenchScrolled(object? sender, ScrollChangedEventArgs e) =>
        PlayersCard.Classes.Set("fits", PlayersCard.Extent.Width <= PlayersCard.Viewport.Width);

    private void OnCallUpClick(object? sender, RoutedEventArgs e)
    {
        // The conditions are tested from left to right, so the game is asked only when there is a
        // player to recall.
        if (CallUpButton.Tag is BasketballPlayer player && CoachTeam is { } team && !IsRefusedByGame())
        {
            RosterMoves.Recall(team, player);
            Toast(GetString("minor_team_remove_success", player.Name));
            UpdateUi();
        }
    }

    private void OnRecallAllClick(object? sender, RoutedEventArgs e)
    {
        if (CoachTeam is { } team && !IsRefusedByGame())
        {
            RosterMoves.RecallAll(team);
            ToastWithTranslation("minor_team_recall_all_success");
            UpdateUi();
        }
    }

    private void OnEditClick(object? sender, RoutedEventArgs e)
    {
        EditMinorTeamSheet sheet = new() { MinorTeam = Team };
        // The sheet stays open on its own; its changes reach this screen through the event.
        sheet.Changed += UpdateUi;
        sheet.Show();
    }

    /// <summary>
    /// Sends a chosen player down in several steps, any of which can end it: the game's refusal,
    /// too small a roster, the picker, the depth warning and the move itself. The picker lists
    /// rookies first and then the lowest rating first: rookies of 60 and 70 come before a veteran
    /// of 50.
    /// </summary>
    private async void OnChooseClick(object? sender, RoutedEventArgs e)
    {
        if (CoachTeam is not { } team || IsRefusedByGame())
        {
            return;
        }

        // A refusal is the key of a text. It is checked before the picker opens, so that nobody
        // chooses in vain.
        if (RosterMoves.GetReleaseRefusal(team) is { } tooFew)
        {
            ToastWithTranslation(tooFew);
        }
        else if (await new PlayerPickerPopup().Show(GetString("minor_team_choose"), team, ListCandidates(team), GetLevel) is { } player
            && await DepthWarning.IsAccepted(team, [player], []))
        {
            // Reached only with a player picked and the warning about the remaining line-up
            // accepted.
            SendDown(team, player);
        }
    }

    private void SendDown(BasketballTeam team, BasketballPlayer player)
    {
        // Read before the move, because the message afterwards depends on the offers he had until
        // then.
        bool losesOffers = player.ListOfferedContract.Count > 0;
        // Here null means success. With a refusal the screen is not redrawn and no event is sent.
        if (RosterMoves.SendToMinorTeam(team, player) is { } refusal)
        {
            ToastWithTranslation(refusal);
            return;
        }

        Toast(GetString(losesOffers ? "minor_team_error_contract" : "minor_team_add_success", player.Name));
        SendEvent("EVENT_PLAYER_SEND_MINOR_TEAM");
        UpdateUi();
    }

    /// <summary>Only rookies learn here; the others help them to win.</summary>
    private static IEnumerable<BasketballPlayer> ListCandidates(BasketballTeam team) => team.ListPlayers
        .OrderByDescending(player => player.PlayerLevel == SportsPlayer.PlayerLevelRookie)
        .ThenBy(player => player.GetPlayerRating());

    /// <summary>
    /// The level is an index into the string array, so the order of those strings must match the
    /// level numbers.
    /// </summary>
    private string GetLevel(BasketballPlayer player) => GetStringArray("player_level")[player.PlayerLevel];

    private void OnCoachClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MinorTeamCoachDetailsScreen>();

    private void OnStandingsClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MinorTeamStandingsScreen>();

    private void OnCoachesClick(object? sender, RoutedEventArgs e) => NavigateToScreen<MinorTeamCoachesScreen>();

    private void OnTrainingClick(object? sender, RoutedEventArgs e) => NavigateToScreen<TrainingScreen>();
}
