/*
 * Shows the prodigy's state and moves his year along while the screen is open. Refresh is the
 * centre: it plays the games that are due, redraws the page through UpdateUi, then lets TellStory
 * open a dialog if none is open. The clock tick, the dialogs and the successful purchases all lead
 * back to it. The controls for gear, camps, gauges and the year are rebuilt each time, while the
 * skill marks are made once and refilled. EndProdigy is the way out: it has him join the club and
 * goes on to the arrival screen.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Prodigy;

/// <summary>The prodigy at home: how he grows, when he plays next, and what his coach can do for him.</summary>
public sealed partial class ProdigyMainScreen : ProdigyClockScreen
{
    /// <summary>
    /// Made once in the constructor, one for each translated skill name; ShowSkills refills them
    /// and finds the level by the mark's Skill, not by its place here.
    /// </summary>
    private readonly SkillMark[] marks;

    public ProdigyMainScreen()
    {
        InitializeComponent();
        marks = SkillMark.CreateAll(OnImproveClick);
    }

    /// <summary>A story waits until the player has dealt with what is open.</summary>
    private static bool IsTalking => DialogLayer.Instance.Top is not null;

    public override string GetScreenNameForAnalytics() => "SCREEN_PRODIGY_MAIN";

    protected override void OnSecondPassed()
    {
        // A tick that comes while the world is busy is skipped whole, countdown included; the next
        // one catches up, since the time left is computed afresh.
        if (GameWorld.Current.IsBusy || Character is not { } prodigy)
        {
            return;
        }

        ShowCountdown(prodigy);
        // The countdown above runs on behind an open dialog, but a due game waits until the dialog
        // is gone. Without the check for the year's end, a countdown that stays at zero would
        // redraw the page each second.
        if (!IsTalking && ProdigyEngine.GetTimeToNextGame(prodigy) <= TimeSpan.Zero && !Engine.IsYearOver(prodigy))
        {
            Refresh();
        }
    }

    /// <summary>Plays what was due, shows it, and lets him tell what has happened.</summary>
    protected override void Refresh()
    {
        if (Character is not { } prodigy || CoachTeam is not { } team)
        {
            return;
        }

        // Games are played before UpdateUi, so the page shows their results. One game is told by
        // the last game's lines alone; from two on, a toast gives the number, as the page shows
        // just the last of them.
        int games = Engine.PlayDueGames(prodigy);
        if (games > 1)
        {
            Toast(GetString("prodigy_games_caught_up", games));
        }

        UpdateUi(prodigy, team);
        // Comes last, so that the page behind a new dialog is already up to date.
        if (!IsTalking)
        {
            TellStory(prodigy, team);
        }
    }

    private void TellStory(ProdigyCharacter prodigy, BasketballTeam team)
    {
        // The year's end goes before random events: once the year is over no event is generated,
        // and for a grown-up prodigy nothing opens at all. During the year, the profile is tested
        // before GenerateEventIfNeeded, so a missing profile, or one that has played a prodigy
        // before, doesn't reach the generator.
        if (Engine.IsYearOver(prodigy))
        {
            if (!Engine.IsGrownUp(prodigy))
            {
                ShowYearsEnd(prodigy, team);
            }
        }
        else if (PlayerProfile is { HasPlayedProdigy: false } && ProdigyEventsMetadatas.GenerateEventIfNeeded(Metadata, prodigy) is { } happening)
        {
            new ProdigyRandomEventView(Refresh).Show(team, prodigy, happening);
            SendEvent("EVENT_PRODIGY_RANDOM_EVENT");
        }
    }

    /// <summary>
    /// The dialog gets two ways back, Refresh to stay on this page and EndProdigy to leave it.
    /// TellStory and the end button both come through here.
    /// </summary>
    private void ShowYearsEnd(ProdigyCharacter prodigy, BasketballTeam team) => new ProdigyEndSeasonDialog(Refresh, EndProdigy).Show(team, Metadata, prodigy);

    private void UpdateUi(ProdigyCharacter prodigy, BasketballTeam team)
    {
        FullName.Text = $"{prodigy.FirstName} {prodigy.Name}";
        Role.Text = $"{PlayerUiHelper.GetPlayerPositionLabel(this, prodigy)}, {prodigy.University}";
        Door.Person = ProdigyFace.AtTheDoor(ProdigyFace.Of(prodigy), team);
        ShowSkills(prodigy);
        ShowGames(prodigy);
        ProdigyPoints.Text = GetString("prodigy_points", Figures.Grouped(prodigy.ProdigyPoints));
        SkillPoints.Text = GetString("prodigy_skill_points", Figures.Grouped(prodigy.SkillPoints));
        // ElementAtOrDefault gives null beyond the last worn item, so the row has MostWornItems
        // places whatever he wears, and CreateGear turns null into an empty one.
        Fill(Gear, Enumerable.Range(0, ProdigyEngine.MostWornItems).Select(place => CreateGear(prodigy.ListEquippedItems.ElementAtOrDefault(place))));
        Fill(Camps, Enumerable.Range(0, Metadata.ListTrainingPrices.Count).Select(camp => CreateCamp(prodigy, camp)));
        Fill(Gauges,
        [
            new GaugeLine(GetString("prodigy_confidence"), prodigy.LevelConfidence),
            new GaugeLine(GetString("prodigy_morale"), prodigy.LevelMorale),
            new GaugeLine(GetString("prodigy_know_how"), prodigy.LevelSkills),
            new GaugeLine(GetString("prodigy_love"), prodigy.LoveLevel),
        ]);
        ShowYear(prodigy);
    }

    private void ShowSkills(ProdigyCharacter prodigy)
    {
        foreach (SkillMark mark in marks)
        {
            int level = prodigy.GetSkill(mark.Skill);
            int price = Engine.GetNextSkillLevelPrice(level);
            // A null price hides the button: with a level of 40 and a maximum of 40 for his year
            // there is nothing to buy, while at 39 the price shows and the button is enabled if
            // his skill points reach it.
            mark.Show(level, Engine.GetItemsBonus(prodigy, mark.Skill), level < ProdigyEngine.GetMaxSkillLevel(prodigy.Level) ? price : null, prodigy.SkillPoints >= price);
        }

        // Stays after the loop, since Show is what stores the current Level in each mark.
        Door.ShowMarks(marks, prodigy.Level);
    }

    private void ShowGames(ProdigyCharacter prodigy)
    {
        NextGame.IsVisible = !Engine.IsGrownUp(prodigy);
        GrownUp.IsVisible = !NextGame.IsVisible;
        // The number is that of the coming game: none played gives 1. Min holds it at the end of
        // the season, so with 30 days and 30 games played it says 30, not 31.
        GameNumber.Text = GetString("prodigy_game_number", Math.Min(prodigy.GamesPlayedThisSeason + 1, Metadata.DaysInSeason), Metadata.DaysInSeason);
        ShowCountdown(prodigy);
        // Set before the early return below, so that both lines are hidden when there is no last
        // game.
        LastLine.IsVisible = Earned.IsVisible = prodigy.LastGameResult is not null;
        if (prodigy.LastGameResult is not { } game)
        {
            LastGame.Text = GetString("prodigy_last_game_none");
            return;
        }

        (int own, int other) = game.WasProdigyHome ? (game.HomeScore, game.VisitorScore) : (game.VisitorScore, game.HomeScore);
        // His own score stands first, wherever the game was: a visitor who lost 80 to 75 reads
        // 75-80.
        LastGame.Text = GetString(game.HasPlayerWon() ? "prodigy_last_game_won" : "prodigy_last_game_lost", game.OpponentTeamName, $"{own}-{other}");
        // The runs of digits are taken out of the scoring line and put into the translated
        // sentence by position, so "12 a, 5 b" gives 12 for {0} and 5 for {1}. A translation that
        // asks for more figures than the line holds makes string.Format throw.
        object[] figures = [.. Number().Matches(game.ProdigyScoringLine).Select(figure => figure.Value)];
        LastLine.Text = string.Format(CultureInfo.CurrentCulture, GetString("prodigy_last_game_line"), figures);
        Earned.Text = GetString("prodigy_last_game_earned", game.ProdigyPointsReward, game.ProdigySkillsReward);
    }

    private void ShowCountdown(ProdigyCharacter prodigy) => Countdown.Text = Describe(ProdigyEngine.GetTimeToNextGame(prodigy));

    private void ShowYear(ProdigyCharacter prodigy)
    {
        // Titles and figures are paired by position and Zip stops at the shorter list, so the
        // translated array must keep the order of the figures below.
        string[] titles = GetStringArray("prodigy_year_stats");
        string[] figures = [Figures.Average(prodigy.GetPointsPerGame()), Figures.Average(prodigy.GetRpg()), Figures.Average(prodigy.GetApg()), Figures.ShortRatio(prodigy.GetShootingShare())];
        Fill(YearStats, titles.Zip(figures, (title, figure) => new StackPanel
        {
            Children = { new TextBlock { Text = figure, FontSize = 22, FontWeight = Avalonia.Media.FontWeight.ExtraBold, LetterSpacing = -0.6 }, new TextBlock { Text = title, Classes = { "caption" } } },
        }));
        Fill(Traits, prodigy.ListPersonalityTraits.Distinct().Select(trait => trait.UcFirst()).Select(CreateChip));
        Popularity.Text = GetString("prodigy_popularity", prodigy.Popularity);
    }

    private static Border CreateChip(string text) => new()
    {
        Classes = { "chip" },
        Child = new TextBlock { Text = text, Classes = { "small", "strong" }, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center },
    };

    private Button CreateGear(string? id)
    {
        GearButton place = new(id is null ? null : Metadata.GetEquipmentById(id));
        place.Click += (_, _) => NavigateToScreen<ProdigyItemPickerScreen>();
        return place;
    }

    private Button CreateCamp(ProdigyCharacter prodigy, int camp)
    {
        int price = Metadata.ListTrainingPrices[camp];
        bool isOpen = ProdigyEngine.IsTrainingOpen(prodigy, camp);
        string gain = $"+{Metadata.ListTrainingSkillsPoints[camp]}";
        // A closed camp shows the name of a year instead of its price. The names are one ahead of
        // the camps: camp 0 takes entry 1, so the array needs an entry beyond the last closed
        // camp's own index.
        string condition = isOpen ? GetString("prodigy_camp_price", price) : GetStringArray("prodigy_years")[camp + 1];
        Button button = new()
        {
            Classes = { "camp", "once" },
            IsEnabled = isOpen && prodigy.ProdigyPoints >= price,
            Content = new StackPanel
            {
                Children =
                {
                    new TextBlock { Text = gain, FontSize = 20, FontWeight = Avalonia.Media.FontWeight.ExtraBold, TextAlignment = Avalonia.Media.TextAlignment.Center },
                    new TextBlock { Text = condition, Classes = { "caption" }, TextAlignment = Avalonia.Media.TextAlignment.Center },
                },
            },
        };
        AutomationProperties.SetName(button, $"{gain}, {condition}");
        // Without this a disabled button would show no tip, and the tip is what tells why it is
        // disabled.
        ToolTip.SetShowOnDisabled(button, true);
        // Reads IsEnabled, so it must follow the button's creation. Closed is tested first; what
        // is open and still disabled can then just be too dear.
        ToolTip.SetTip(button, GetString(!isOpen ? "prodigy_training_not_available" : button.IsEnabled ? "prodigy_camp_hint" : "prodigy_training_error_price"));
        button.Click += (_, _) => OnCampClick(prodigy, camp);
        return button;
    }

    private static void Fill(Panel panel, IEnumerable<Control> children)
    {
        // Emptied first because the page is redrawn over and over. Lazy queries, such as those for
        // gear and camps, create their controls during AddRange.
        panel.Children.Clear();
        panel.Children.AddRange(children);
    }

    private void OnImproveClick(SkillMark mark)
    {
        // The engine has the last word, whatever the button showed; when it returns false there is
        // no event and no redraw.
        if (Character is { } prodigy && Engine.TrainPlayer(prodigy, mark.Skill, 1))
        {
            SendEvent("EVENT_PRODIGY_SKILL_IMPROVE");
            Refresh();
        }
    }

    private void OnCampClick(ProdigyCharacter prodigy, int camp)
    {
        if (Engine.DoTraining(prodigy, camp))
        {
            Toast(GetString("prodigy_training_success", Metadata.ListTrainingSkillsPoints[camp]));
            FxManager.Instance.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
            SendEvent("EVENT_PRODIGY_TRAINING");
            Refresh();
        }
    }

    private void OnShopClick(object? sender, RoutedEventArgs e) => NavigateToScreen<ProdigyShopScreen>();

    private void OnRenameClick(object? sender, RoutedEventArgs e)
    {
        if (Character is { } prodigy)
        {
            new ProdigyRenameDialog(prodigy, Refresh).Show();
        }
    }

    private void OnEndClick(object? sender, RoutedEventArgs e)
    {
        if (!IsRefusedByGame() && Character is { } prodigy && CoachTeam is { } team)
        {
            ShowYearsEnd(prodigy, team);
        }
    }

    private async void EndProdigy()
    {
        // Read before JoinClub and used after it, so it tells how the profile stood before this
        // prodigy joined.
        bool isAnother = PlayerProfile?.HasPlayedProdigy == true;
        // On failure he stays on this page, which is redrawn, and neither the events nor the
        // navigation below take place.
        if (!(await ProdigyEngine.JoinClub()).IsDone)
        {
            ToastWithTranslation("error_unexpected");
            Refresh();
            return;
        }

        SendEvent("EVENT_PRODIGY_END_PRODIGY");
        if (isAnother)
        {
            SendEvent("EVENT_PRODIGY_END_FABULOUS");
        }

        // Looked up after the club has been joined, when he can be in the team. FindLast takes the
        // last player marked as a prodigy, so earlier ones don't get in the way; if there is none,
        // the arrival screen receives an empty id.
        string? newcomer = CoachTeam?.ListPlayers.FindLast(player => player.IsProdigy)?.Id;
        Finish(true);
        NavigateToScreen<PlayerArrivalScreen>(new PlayerArrivalArgs(newcomer ?? ""));
    }

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Number();
}
