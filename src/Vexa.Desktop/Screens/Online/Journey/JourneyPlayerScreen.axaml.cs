/*
 * Shows one player of the regatta and lets the coach pay for training or vote for him.
 * OnNavigateTo finds league, club and player by the ids in JourneyArgs or leaves the screen.
 * Training and voting both go through Send, which shows the error itself, and both end in
 * LoadPlayer, which takes the studio's roster, stores it and calls UpdateUi. UpdateUi reads
 * selectedPlayer, the profile and the coach's team, so it has to run after any of them changes.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using static Vexa.Desktop.Screens.Online.JourneyTrainingPopup;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Somebody of the regatta: what he does there, and what the coach can do for him.</summary>
public sealed partial class JourneyPlayerScreen : AbstractMpScreen
{
    /// <summary>
    /// These three are set together in OnNavigateTo, and only when all were found. The other
    /// methods rely on that and don't check for null.
    /// </summary>
    private JourneyLeagueInfo leagueInfo = null!;
    private JourneyTeam selectedTeam = null!;
    private JourneyPlayer selectedPlayer = null!;

    public JourneyPlayerScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_JOURNEY_PLAYER";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        // The checks cover the coach's team and the profile too, because UpdateUi reads both
        // without asking again.
        if (args is not JourneyArgs wanted || CoachTeam is null || CurrentMpProfile is null || Studio.GetJourneyLeagueInfo() is not { } league
            || league.GetTeamById(wanted.TeamId) is not { } team || JourneyTeam.GetPlayerById(team.TeamId, wanted.PlayerId) is not { } player)
        {
            Finish(true);
            return;
        }

        (leagueInfo, selectedTeam, selectedPlayer) = (league, team, player);
        // Set once and not in UpdateUi: the face comes from the player's id and his club, which
        // training doesn't touch.
        Face.Source = JourneyPlayerRow.GetFace(player, team, hasGround: false);
        UpdateUi();
    }

    private void UpdateUi()
    {
        JourneyPlayer player = selectedPlayer;
        PlayerName.Text = player.Name;
        // A position outside the translated list gives null, which leaves the text before the
        // comma empty and throws nothing.
        PlayerPosition.Text = $"{GetStringArray("player_positions").ElementAtOrDefault(player.Position)}, {selectedTeam.TeamCity} {selectedTeam.TeamName}";
        AwardsPlayerGameLabel.IsVisible = player.AwardPlayerGame > 0;
        AwardsPlayerGameLabel.Text = GetString("journey_award_player_game", player.AwardPlayerGame);
        // Last season 7 in season 5 gives 2 seasons left, and 0 means that this is his last. A
        // negative number hides the label.
        int seasons = player.LastSeason - leagueInfo.Season;
        // Rosters that were stored earlier don't know it.
        StayLabel.IsVisible = seasons >= 0;
        StayLabel.Text = seasons == 0 ? GetString("journey_last_season") : GetString("journey_seasons_left", seasons);
        VoteWeekButton.IsVisible = !CurrentMpProfile!.JourneyHasVotedThisWeek;
        PointsLabel.Text = Figures.Grouped(CoachTeam!.TrainingPoints);
        CurrencyLabel.Text = Figures.Grouped(CurrentMpProfile.JourneyCurrency);
        Stats.Children.Clear();
        string[] figures = [player.Ppg, player.Rpg, player.Apg, player.FieldGoalPercentage, player.FieldGoal3Percentage];
        // Zip pairs by order and stops at the shorter list, so the figures must stand in the order
        // of the translated titles.
        foreach ((string figure, string title) in figures.Zip(GetStringArray("journey_stats_short")))
        {
            Stats.Children.Add(new StackPanel
            {
                Children =
                {
                    new TextBlock { Text = figure, Classes = { "body", "strong" }, FontSize = 17, HorizontalAlignment = HorizontalAlignment.Center },
                    new TextBlock { Text = title, Classes = { "caption" }, HorizontalAlignment = HorizontalAlignment.Center },
                },
            });
        }

        // ShowRatings throws away all training buttons, even the one just pressed, so it is run
        // through KeyboardPlace.
        KeyboardPlace.Keep(Ratings, ShowRatings);
    }

    private void ShowRatings()
    {
        Ratings.Children.Clear();
        // The index is more than a place in the list: GetRating, AddRating and the request to the
        // studio all take it as the number of the rating. The titles must keep that order.
        foreach ((int index, string title) in RatingLine.ListTitles().Index())
        {
            int rating = selectedPlayer.GetRating(index);
            // No price means that this rating can't be trained further: the button then says so
            // and is disabled.
            Button train = new()
            {
                Name = "Train" + index,
                Classes = { "small" },
                Width = 92,
                VerticalAlignment = VerticalAlignment.Center,
                Content = leagueInfo.GetTrainingPrice(rating) is { } price ? $"+1  ({Figures.Whole(price)})" : GetString("journey_best"),
                IsEnabled = leagueInfo.GetTrainingPrice(rating) is not null,
            };
            AutomationProperties.SetName(train, $"{title} +1");
            train.Click += (_, _) => OnUpgradeClick(index).Watch();
            DockPanel.SetDock(train, Dock.Right);
            Ratings.Children.Add(new DockPanel { HorizontalSpacing = 14, Children = { train, new RatingLine(title, rating) } });
        }
    }

    private async Task OnUpgradeClick(int index)
    {
        JourneyPlayer player = selectedPlayer;
        // Asked anew at the click, since the rating may have risen after the button was made.
        if (leagueInfo.GetTrainingPrice(player.GetRating(index)) is not { } price)
        {
            return;
        }

        // Closing without a payment and a failed Send both end here, before anything is changed on
        // the player.
        Payment payment = await new JourneyTrainingPopup(player, price, CoachTeam!.TrainingPoints, CurrentMpProfile!.JourneyCurrency).Show();
        if (payment == Payment.None
            || !await Send(GetString("journey_training_loading"), new JourneyLessonRequest { PlayerId = player.PlayerId, Rating = index, IsPaidInCoins = payment == Payment.Coins }))
        {
            return;
        }

        SendEvent("EVENT_JOURNEY_TRAIN");
        Toast(GetString("journey_player_upgrade_success", player.Name));
        // Shows the new rating at once. LoadPlayer then brings the studio's figures; if it gets
        // none, this +1 stays on the screen.
        player.AddRating(index, 1);
        UpdateUi();
        UnlockAchievement(Milestone.RegattaTraining, true);
        await LoadPlayer();
    }

    private async void OnVoteForPlayerOfWeekClick(object? sender, RoutedEventArgs e)
    {
        JourneyPlayer player = selectedPlayer;
        // Checked before the question, so that nobody confirms a vote he can't pay.
        if (CoachTeam!.TrainingPoints < JourneyVoteRequest.VotePrice)
        {
            Toast(GetString("journey_vote_week_error_tp", player.Name));
            return;
        }

        if (!await new ConfirmPopup(GetString("journey_player_of_week"), GetString("journey_vote_question", player.Name, JourneyVoteRequest.VotePrice), GetString("journey_not_now"), GetString("journey_vote")).Show()
            || !await Send(GetString("journey_vote_loading"), new JourneyVoteRequest { PlayerId = player.PlayerId }))
        {
            return;
        }

        ToastWithTranslation("journey_vote_week_success");
        SendEvent("EVENT_JOURNEY_VOTE_WEEK");
        await LoadPlayer();
    }

    /// <summary>Whether it was done; if not, the coach knows why.</summary>
    private async Task<bool> Send(string message, JourneyRequest request)
    {
        // Three outcomes: true is done, false leaves the reason in request.Answer, and null means
        // there was no result, so no answer is handed to DisplayMpError.
        bool? isDone = null;
        await BusyOverlay.Instance.Run(message, async _ => isDone = await SendAndLook(request));
        if (isDone != true)
        {
            DisplayMpError(isDone is null ? null : request.Answer);
            return false;
        }

        return true;
    }

    /// <summary>As the studio has him now, with his club.</summary>
    private async Task LoadPlayer()
    {
        // A failed load says nothing here, as the training or vote itself has succeeded. The
        // player stays as he was and is drawn again.
        if (await StudioApi.GetJourneyTeamPlayers(GetSessionId(), selectedTeam.TeamId).OrNothing() is { Success: true } roster)
        {
            Studio.SaveJourneyPlayers(selectedTeam.TeamId, roster.ListPlayers);
            // If the new roster no longer lists him, the player known so far is kept, so
            // selectedPlayer never becomes null.
            selectedPlayer = roster.ListPlayers.Find(player => player.PlayerId == selectedPlayer.PlayerId) ?? selectedPlayer;
        }

        if (IsOnTop)
        {
            UpdateUi();
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
