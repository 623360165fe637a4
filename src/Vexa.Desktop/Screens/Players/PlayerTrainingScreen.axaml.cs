/*
 * Lets the coach spend his team's training points on one player's skills or on a sixth star. The
 * constructor makes one `TrainingBar` per training type, and the list's selection decides which
 * skill the rest of the page is about. `UpdateUi` redraws everything from the player and team, and
 * it runs on arrival, on a new selection and after a star is bought. The buying itself is left to
 * `PlayerTraining`, whose result decides whether the page goes on to redraw, celebrate or close.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Material.Icons;

namespace Vexa.Desktop.Screens.Players;

/// <summary>The weight room: the coach spends his team's training points on one player, and sees before what each star brings.</summary>
public sealed partial class PlayerTrainingScreen : AbstractPlayerScreen
{
    private const int Rested = 60;

    /// <summary>
    /// The id and the flag belong together: the flag tells `SelectedPlayer` whether to search the
    /// minor team or the coach's own. The points come from the coach's team in both cases.
    /// </summary>
    private string? playerId;
    private bool isMinorTeam;

    public PlayerTrainingScreen()
    {
        InitializeComponent();
        // The bars must exist before anything reads `SelectedBar`, which falls back on the first
        // of them when nothing is selected.
        foreach (BasketballPlayer.TrainingType type in Enum.GetValues<BasketballPlayer.TrainingType>())
        {
            Skills.Items.Add(new TrainingBar { Type = type });
        }
    }

    private BasketballPlayer? SelectedPlayer => isMinorTeam
        ? DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.GetPlayerById<BasketballPlayer>(playerId)
        : CoachTeam?.GetBasketballPlayerById(playerId);

    private TrainingBar SelectedBar => Skills.SelectedItem as TrainingBar ?? (TrainingBar)Skills.Items[0]!;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The way back keeps the player that was shown. On a fresh visit, arguments of another
        // type clear both fields.
        if (!fromBack)
        {
            (playerId, isMinorTeam) = args is PlayerDetailsArgs details ? (details.PlayerId, details.IsMinorTeam) : default;
        }

        if (SelectedPlayer is not { } player)
        {
            Finish(true);
            return;
        }

        // True sorts above false in `MaxBy`, so Rebounds wins if it can still be trained, and
        // otherwise the first trainable bar does. If all are full the result is null and the first
        // bar is taken. On the way back the coach's own choice stays.
        if (!fromBack)
        {
            // The skill whose stars win games comes first.
            Skills.SelectedItem = Skills.Items.OfType<TrainingBar>().Where(bar => player.CanTrain(bar.Type)).MaxBy(bar => bar.Type == BasketballPlayer.TrainingType.Rebounds)
                ?? Skills.Items[0];
        }

        // The handler of the selection may have drawn the page already, but on the way back
        // nothing is assigned and this is the call that draws it.
        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_PLAYER_TRAINING";

    private void UpdateUi()
    {
        if (SelectedPlayer is not { } player || CoachTeam is not { } team || Season is not { } current)
        {
            return;
        }

        Face.SetPlayer(player, team);
        PlayerName.Text = player.Name;
        string position = PlayerUiHelper.GetLevelAndPositionLabel(this, player);
        PositionLine.Text = player.GetTrainingStars() > 0 ? $"{position}\n{GetString("label_and_text", GetString("player_training"), Figures.Training(player))}" : position;
        // Each bar is drawn again, not just the chosen one, so that the one chosen before stops
        // showing its next star.
        foreach (TrainingBar bar in Skills.Items.OfType<TrainingBar>())
        {
            bar.Show(player, bar == SelectedBar);
        }

        ShowNextStar(player, team);
        ShowSixthStar(player, team);
        ShowCondition(player);
        SkillsButton.IsVisible = !isMinorTeam && current.AreSkillsEnabled();
    }

    private void ShowNextStar(BasketballPlayer player, BasketballTeam team)
    {
        BasketballPlayer.TrainingType type = SelectedBar.Type;
        int price = player.GetNextTrainingLevelPrice(type);
        bool canTrain = player.CanTrain(type);
        // Having exactly the price is enough: with 3 points and a price of 3 the button is
        // enabled.
        bool canPay = team.TrainingPoints >= price;
        NextTitle.Text = TrainingBar.GetSkill(type);
        NextHint.Text = canTrain ? GetString("training_next_star") : GetString("training_skill_full", player.Name);
        TrainButton.IsVisible = RivalsHint.IsVisible = canTrain;
        TrainButton.Content = GetString("training_level_up_price", price);
        TrainButton.IsEnabled = canPay;
        // A full skill has nothing to pay for, so the note about missing points needs both
        // conditions. The text gives the points the team has, not the difference.
        MissingPoints.IsVisible = canTrain && !canPay;
        MissingPoints.Text = GetString("training_missing_points", team.TrainingPoints);
        Gains.Children.Clear();
        if (canTrain)
        {
            TellGains(new TrainingGain(player, type));
        }

        // The panel hides when the skill is full or the star brings nothing to tell.
        Gains.IsVisible = Gains.Children.Count > 0;
    }

    /// <summary>What this star brings at once comes first, what it is a step to after it.</summary>
    private void TellGains(TrainingGain gain)
    {
        if (gain.HelpsRebounds)
        {
            Add("training_gain_rebounds", 1);
        }

        if (gain.HelpsDefense)
        {
            Add("training_gain_defense", 1);
        }

        // Steps are collected first because their order depends on the stars left. Null means no
        // step to a rating point, and 0 or less no step to a strategy.
        List<(string Key, int Stars)> steps = [];
        if (gain.StarsToRatingPoint is { } stars)
        {
            steps.Add(("training_gain_rating", stars));
        }

        if (gain.StarsToStrategy > 0)
        {
            steps.Add(("training_gain_strategy", gain.StarsToStrategy));
        }

        // The nearest step comes first. With 3 stars to a rating point and 1 to a strategy, the
        // strategy is told first under its plain key, then the rating under
        // `training_gain_rating_later` with the number 3.
        foreach ((string key, int left) in steps.OrderBy(step => step.Stars))
        {
            Add(left == 1 ? key : key + "_later", left);
        }

        // One star left means the star on sale brings it, which gets the arrow and strong text;
        // more stars get the outline and quieter text.
        void Add(string key, int starsLeft)
        {
            bool isNow = starsLeft == 1;
            Icon icon = new() { Kind = isNow ? MaterialIconKind.ArrowUpBoldCircle : MaterialIconKind.StarOutline, Margin = new(0, 0, 10, 0) };
            icon.Classes.Add(isNow ? "good" : "quiet");
            DockPanel.SetDock(icon, Dock.Left);
            TextBlock text = new() { Text = GetString(key, starsLeft), Classes = { "body", isNow ? "strong" : "second" } };
            Gains.Children.Add(new DockPanel { Children = { icon, text } });
        }
    }

    private void ShowSixthStar(BasketballPlayer player, BasketballTeam team)
    {
        int price = player.GetSixthStarTrainingPrice();
        SixthStarPanel.IsVisible = player.CanReceiveSixthStarTraining();
        // The two panels can stand side by side. The one for the next star gives way just when a
        // sixth star is on offer and the chosen skill is full; without that offer it stays, to say
        // that the skill is full.
        NextPanel.IsVisible = !SixthStarPanel.IsVisible || player.CanTrain(SelectedBar.Type);
        SixthStarHint.Text = GetString("training_sixth_star_hint", player.Name, price);
        SixthStarButton.Content = GetString("training_level_up_price", price);
        SixthStarButton.IsEnabled = team.TrainingPoints >= price;
        MissingForSixthStar.IsVisible = !SixthStarButton.IsEnabled;
        MissingForSixthStar.Text = GetString("training_missing_points", team.TrainingPoints);
    }

    private void ShowCondition(BasketballPlayer player)
    {
        Energy.Energy = player.Energy;
        // An energy of exactly 60 counts as good.
        EnergyHint.Text = GetString(player.Energy >= Rested ? "training_energy_good" : "training_energy_low");
        Morale.Morale = player.Morale;
        MoraleValue.Text = Figures.Whole(player.Morale);
        MoraleHint.IsVisible = !Career.Mode.IsCollege;
        // The limit is the one from `ContractTalks`, so changing it there also moves this hint.
        MoraleHint.Text = GetString(player.Morale >= ContractTalks.LeastMorale ? "training_morale_good" : "training_morale_low");
    }

    private void OnSkillChosen(object? sender, SelectionChangedEventArgs e)
    {
        // The list can report an empty selection, and without this the page would jump to the
        // first skill through the fallback of `SelectedBar`.
        if (Skills.SelectedItem is null)
        {
            return;
        }

        UpdateUi();
    }

    private void OnValidateTrainingClick(object? sender, RoutedEventArgs e)
    {
        TrainingBar bar = SelectedBar;
        // `Train` stands last in the chain, so it is called once season, team and player are all
        // there. If it returns false, nothing is redrawn, reported or played.
        if (Season is not { } current || CoachTeam is not { } team || SelectedPlayer is not { } player || !PlayerTraining.Train(current, team, player, bar.Type))
        {
            return;
        }

        // Redrawing comes before the lift, so the bar moves with its new level already on it.
        UpdateUi();
        bar.Lift();
        SendEvent("EVENT_TRAINING_PLAYER");
        if (player.IsLegendary())
        {
            SendEvent("EVENT_TRAINING_LEGENDARY");
        }

        FxManager.Instance.PlaySound(FxManager.AvailableSounds.TRAINING, true);
        bool isTour = DataContainer.Instance.GetGlobalPlayerProfile().IsTutorialInProgress();
        // During the tutorial the tour is told about the training and the popup is left out.
        // Otherwise the level, read after `Train`, is 1 when this was the skill's first star.
        if (isTour)
        {
            TutorialView.Instance.OnTutorialConditionComplete(team, nameof(PlayerTrainingScreen), TutorialStep.ConditionType.Training);
        }
        else if (player.GetTrainingLevel(bar.Type) == 1)
        {
            CelebrateFirstStar(player, bar.Type);
        }
    }

    private void CelebrateFirstStar(BasketballPlayer player, BasketballPlayer.TrainingType type)
    {
        GamePopup popup = new()
        {
            Title = GetString("training_first_star", TrainingBar.GetSkill(type)),
            Content = new StackPanel
            {
                Spacing = 12,
                Children = { new LevelStars { Level = 1 }, new TextBlock { Text = GetString("training_first_star_text", player.Name), Classes = { "body", "second" } } },
            },
        };
        popup.AddButton(GetString("training_go_on"), isMain: true);
        popup.Show();
    }

    private void OnEpicTrainingClick(object? sender, RoutedEventArgs e)
    {
        // The sixth star ends the visit, so the page is closed rather than redrawn. When
        // `TrainSixthStar` returns false the screen stays as it is.
        if (CoachTeam is { } team && SelectedPlayer is { } player && PlayerTraining.TrainSixthStar(team, player))
        {
            Toast(GetString("training_sixth_star_success", player.Name));
            SendEvent("EVENT_TRAINING_EPIC");
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.TRAINING, true);
            Finish(true);
        }
    }

    private void OnSkillsClick(object? sender, RoutedEventArgs e)
    {
        if (CoachTeam is { } team && SelectedPlayer is { } player)
        {
            NavigateToScreen<PlayerSkillsTreeScreen>(new PlayerDetailsArgs(team.Id, player.Id, false, isMinorTeam));
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
