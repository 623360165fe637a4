/*
 * Leads a cup through its pages, with the engine's current cup as the main state. OnNavigateTo
 * finds or opens the cup, hands a player picked elsewhere to the subclass and calls UpdateUi,
 * which hides the pages and shows the fitting one: invitation, team offers, squad, next game or
 * champion. Steps that change the cup save it through WorldCupEngine, then redraw or leave for
 * another screen. Subclasses supply the cup, the offers and the squad. The pages share one next
 * button, whose label and action are set by Offer and run by OnNextClick.
 */
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Cups;

/// <summary>A cup from its invitation to its champion: the coach finds a team, puts it together and plays its games.</summary>
public abstract partial class WorldCupScreen : AbstractPlayerScreen
{
    private const double BigSign = 108;
    private const double SmallSign = 88;
    private const double LargeGuest = 76;
    private const double SmallGuest = 38;
    /// <summary>
    /// Up to 8 guests stand in one row at size 76; from 9 on they take two rows at size 38.
    /// </summary>
    private const int MostLargeGuests = 8;

    /// <summary>Where the four semifinalists stand around the cup, in the plan of the page.</summary>
    private static readonly (double X, double Y)[] BracketPlaces = [(240, 153), (240, 317), (992, 153), (992, 317)];

    /// <summary>The room for a semifinalist's name and score.</summary>
    private static readonly Avalonia.Size BracketWords = new(176, 96);

    /// <summary>Around the cup on its stage.</summary>
    private static readonly Avalonia.Rect Arch = new(60, 44, 640, 290);

    /// <summary>
    /// Kept by the screen and not by the cup, so a new screen shows the invitation again until a
    /// team has been chosen.
    /// </summary>
    private bool hasAcceptedToStart;
    /// <summary>
    /// What the next button does at present; Offer replaces it together with the label.
    /// </summary>
    private Action? next;

    protected WorldCupScreen() => InitializeComponent();

    /// <summary>The cup in the words of the texts: "world_cup" or "alumni_cup".</summary>
    protected abstract string Words { get; }

    protected abstract BasketWorldCup? Cup { get; }

    /// <summary>The cup that goes on, or that begins now; nothing when there is none this year.</summary>
    protected abstract BasketWorldCup? GetWorldCupOrCancel(BasketballSeason current);

    /// <summary>The teams that the coach may lead.</summary>
    protected abstract Control DisplayTeamOffers(BasketWorldCup cup);

    protected abstract Control DisplaySquad(BasketWorldCup cup);

    protected abstract void OnPlayerPicked(LineupResultArgs result);

    /// <summary>Who plays for the cup, or might.</summary>
    protected virtual List<BasketballTeam> ListGuests(BasketWorldCup cup) => cup.ListTeams;

    /// <summary>Nobody coaches a team of a cup that is skipped.</summary>
    protected virtual void PrepareToSkip(BasketballSeason current)
    {
    }

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // A cup that is already current goes on. A new one is opened only when arriving forwards;
        // on the way back, with no cup current, the screen ends instead of beginning another.
        if (Season is not { } current || (Cup ?? (fromBack ? null : GetWorldCupOrCancel(current))) is null)
        {
            Finish(true);
            return;
        }

        Heading.Title = GetString($"{Words}_title");
        if (args is LineupResultArgs result)
        {
            // Comes before UpdateUi, so that the squad is drawn with the new player in it.
            OnPlayerPicked(result);
        }

        UpdateUi();
    }

    protected void UpdateUi()
    {
        if (Cup is not { } cup)
        {
            return;
        }

        (GamePage.IsVisible, StagePage.IsVisible, SetupPage.IsVisible, PaperRain.IsVisible) = (false, false, false, false);
        // AddWay only appends, so without this each redraw would add the buttons once more.
        OtherWays.Children.Clear();
        // Until the cup has a coach team, the colour is that of the coach's own club.
        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(cup.GetCoachTeam<BasketballTeam>() ?? CoachTeam!));
        // Asked first because a running cup may have a coached team as well, and would otherwise
        // be sent back to the squad page. After that, -1 means that no team has been taken yet.
        if (cup.HasStarted)
        {
            ShowStarted(cup);
        }
        else if (cup.CoachedContinentIdByPlayer != -1)
        {
            ShowSetup(DisplaySquad(cup), "world_cup_pick_lineup_hint", "world_cup_begin", OnLineupSetClick);
        }
        else if (hasAcceptedToStart)
        {
            ShowTeamOffers(cup);
        }
        else
        {
            ShowStage(null, "", GetString($"{Words}_start_hint"));
            Offer(GetString("world_cup_accept"), OnReadyToStartClick);
            AddWay("world_cup_skip", MaterialIconKind.FastForward, () => OnSkipClick().Watch());
            AddWay("world_cup_help", MaterialIconKind.HelpCircleOutline, () => GoToHelpPage("world_cup"));
        }
    }

    /// <summary>Whoever offers a team that has to be made first adds his own button.</summary>
    protected virtual void ShowTeamOffers(BasketWorldCup cup) => ShowSetup(DisplayTeamOffers(cup), "world_cup_pick_team_hint", null, null);

    /// <summary>
    /// The label and the action belong together: give both, or null for both. Without a label the
    /// next button is hidden, and the page has to offer its own way on, as the team offers do.
    /// </summary>
    protected void ShowSetup(Control content, string hint, string? label, Action? act)
    {
        SetupPage.IsVisible = true;
        SetupPage.Content = content;
        Ground.Show(TeamUiUtils.GetTeamColor(Cup?.GetCoachTeam<BasketballTeam>() ?? CoachTeam!), null);
        PageHint.Text = GetString(hint);
        if (label is not null)
        {
            Offer(GetString(label), act!);
        }
        else
        {
            NextButton.IsVisible = false;
        }
    }

    /// <summary>
    /// Takes an index into cup.ListTeams. The choice is saved before the redraw, which then finds a
    /// coached team and goes on to the squad.
    /// </summary>
    protected void OnSelectTeamClick(int place)
    {
        Cup!.AcceptToCoachTeam(place);
        WorldCupEngine.GetInstance().SaveWorldCup();
        UpdateUi();
    }

    /// <summary>
    /// Starts the cup with the squad as it stands. An override does its preparations first and
    /// calls this last.
    /// </summary>
    protected virtual void OnLineupSetClick()
    {
        Cup!.StartCup<BasketballGameDay, BasketballGameScore>();
        WorldCupEngine.GetInstance().SaveWorldCup();
        UpdateUi();
    }

    protected virtual void OnCupWon()
    {
    }

    protected void ColorGround(Color color) => Ground.Show(color, null);

    protected void AddWay(string label, MaterialIconKind icon, Action act)
    {
        // The control's name is the text key and not the translation, so it stays the same in
        // every language.
        Button way = new() { Name = label, Content = GetString(label), HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch };
        Look.SetIcon(way, icon);
        way.Click += (_, _) => act();
        OtherWays.Children.Add(way);
    }

    private void OnReadyToStartClick()
    {
        hasAcceptedToStart = true;
        UpdateUi();
    }

    private void ShowStarted(BasketWorldCup cup)
    {
        BasketballTeam? own = cup.GetCoachTeam<BasketballTeam>();
        // Moves the cup on to the coach's next game, and must run before the step and the game day
        // are read below. Without a coach team the id is null, and the code relies on the cup
        // being finished then, as own is needed after the champion's branch.
        if (cup.PlayUntilGameOf(Season!, own?.Id))
        {
            WorldCupEngine.GetInstance().SavePlayedDays();
        }

        if (cup.CurrentStep == WorldCupStep.FINISHED)
        {
            UpdateChampionUi(cup, own);
            return;
        }

        // Holds because the cup has just been played up to a day on which the coach's team has a
        // game.
        BasketballGameScore game = cup.GetCurrentGameDay<BasketballGameDay>()!.GetGameScoreByTeamId(own!.Id)!;
        BasketballTeam opponent = cup.GetTeamById(game.GetOpponentId(own.Id))!;
        // The group stage shows the table and both sides, later rounds the bracket and the plinth,
        // never both at once.
        bool isGroup = cup.CurrentStep == WorldCupStep.CHAMPIONSHIP;
        (GamePage.IsVisible, PageHint.Text) = (true, "");
        (Table.IsVisible, HomeSide.IsVisible, VisitorSide.IsVisible) = (isGroup, isGroup, isGroup);
        (Draw.IsVisible, Plinth.IsVisible, Bracket.IsVisible) = (!isGroup, !isGroup, !isGroup);
        Ground.Show(TeamUiUtils.GetTeamColor(own), MatchColors.OfOther(own, opponent));
        HomeFace.Source = GetStar(own);
        VisitorFace.Source = GetStar(opponent);
        if (isGroup)
        {
            ShowTeam(cup, own, HomeSign, HomeName, HomeRecord);
            ShowTeam(cup, opponent, VisitorSign, VisitorName, VisitorRecord);
            ShowTable(cup, own);
        }
        else
        {
            ShowBracket(cup);
        }

        // The final falls to the last arm, since a finished cup has already returned above.
        Offer(
            GetString(cup.CurrentStep switch
            {
                WorldCupStep.CHAMPIONSHIP => "world_cup_play",
                WorldCupStep.FIRST_ROUND => "world_cup_play_semifinal",
                _ => "world_cup_play_final",
            }, Nations.GetName(opponent)),
            () => OnPlayNextGameClick(cup, game.Id));
        AddWay("nav_lineup", MaterialIconKind.AccountGroup, () => NavigateToScreen<LineupScreen>(new LineupArgs { WorldCupTeamId = own.Id }));
        AddWay("live_team_strategy", MaterialIconKind.ClipboardTextOutline, () => OnStrategiesClick(own));
    }

    /// <summary>
    /// The face of a team is its highest rated starter, the first one if several are equal. The
    /// team must have at least one starter.
    /// </summary>
    private static Picture GetStar(BasketballTeam team) =>
        TeamUiUtils.GetPortrait(team.GetStarters().MaxBy(player => player.GetPlayerRating())!, team, hasGround: false);

    private static void ShowTeam(BasketWorldCup cup, BasketballTeam team, CupSign sign, TextBlock name, TextBlock record)
    {
        sign.Show(team, BigSign);
        name.Text = Nations.GetName(team);
        record.Text = GetRecord(cup, team);
    }

    /// <summary>
    /// Three wins and one loss read "3-1". A team without stats gets an empty text and not "0-0".
    /// </summary>
    private static string GetRecord(BasketWorldCup cup, BasketballTeam team) =>
        cup.GetTeamStatsById(team.Id) is { } stats ? $"{stats.Wins}-{stats.Loses}" : "";

    private void ShowTable(BasketWorldCup cup, BasketballTeam own)
    {
        int days = cup.ListGameDays.Count;
        // The day is counted from 0 in the cup and from 1 on the page.
        TableTitle.Text = GetString("world_cup_table", cup.CurrentChampionshipDay + 1, days);
        // The index of a standing is its rank less one. With four semifinalists the cut is marked
        // at index 3, the last rank that goes through.
        Standings.ItemsSource = cup.GetStandings()
            .Select((team, index) => new StandingsRow(index + 1, Nations.GetName(team), Nations.GetSign(team), GetRecord(cup, team))
            {
                IsOwn = team == own,
                IsCut = index == WorldCup.TeamsInSemifinals - 1,
            })
            .ToList();
    }

    private void ShowBracket(BasketWorldCup cup)
    {
        bool isFinal = cup.CurrentStep == WorldCupStep.FINALE;
        // The order of this list decides the places: the first two teams stand left of the cup,
        // the next two right of it.
        List<BasketballTeam> teams = [.. cup.ListFirstRoundPlayoffs.Select(cup.GetTeamById).OfType<BasketballTeam>()];
        // False for everyone before the final, so nobody is dimmed; in the final, true for those
        // who aren't in it.
        bool[] areOut = [.. teams.Select(team => isFinal && !cup.ListFinalePlayoffs.Contains(team.Id))];
        // Before the final all four values are true and areOut isn't read, as || stops early. In
        // the final they are true only for those who are out, and four teams must have been found.
        Draw.Source = new CupPicture(!isFinal || areOut[0], !isFinal || areOut[1], !isFinal || areOut[2], !isFinal || areOut[3]);
        PlinthText.Text = GetString(isFinal ? "world_cup_final" : "world_cup_semifinal");
        Bracket.Children.Clear();
        foreach ((int i, BasketballTeam team) in teams.Index())
        {
            (double x, double y) = BracketPlaces[i];
            CupSign sign = new() { Opacity = areOut[i] ? 0.5 : 1 };
            sign.Show(team, SmallSign);
            Viewbox place = new() { Child = sign };
            // The bracket's places are centres: (240, 153) with a sign of 88 gives a corner at
            // (196, 109).
            Widgets.PlanPanel.SetPlace(place, new Avalonia.Rect(x - SmallSign / 2, y - SmallSign / 2, SmallSign, SmallSign));
            bool isLeft = i < 2;
            TextAlignment towardsCup = isLeft ? TextAlignment.Right : TextAlignment.Left;
            StackPanel words = new()
            {
                MaxWidth = BracketWords.Width,
                Opacity = areOut[i] ? 0.6 : 1,
                Children =
                {
                    new TextBlock { Text = Nations.GetName(team), FontSize = 17, FontWeight = FontWeight.Bold, TextWrapping = TextWrapping.Wrap, TextAlignment = towardsCup },
                    new TextBlock { Text = GetSemifinalScore(cup, team), Classes = { "title" }, TextAlignment = towardsCup },
                },
            };
            // Shrinks a long name to fit its room but never enlarges a short one.
            Viewbox fitting = new()
            {
                StretchDirection = StretchDirection.DownOnly,
                HorizontalAlignment = isLeft ? Avalonia.Layout.HorizontalAlignment.Right : Avalonia.Layout.HorizontalAlignment.Left,
                Child = words,
            };
            // Leaves a gap of 10 beside the sign: on the left the words end at 186 and the sign
            // begins at 196; on the right the sign ends at 1036 and the words begin at 1046.
            Widgets.PlanPanel.SetPlace(fitting, new Avalonia.Rect(new Avalonia.Point(isLeft ? 10 : 1046, y - BracketWords.Height / 2), BracketWords));
            Bracket.Children.AddRange([place, fitting]);
        }
    }

    /// <summary>
    /// While the final is the current step, the semifinals are taken from the last day but one. The
    /// score is the home or the visitor's one, depending on where the team played; before the final
    /// the text is empty.
    /// </summary>
    private static string GetSemifinalScore(BasketWorldCup cup, BasketballTeam team) =>
        cup.CurrentStep == WorldCupStep.FINALE && cup.ListGameDays[^2].GetGameScoreByTeamId(team.Id) is { } game
            ? Figures.Whole(game.HomeTeamId == team.Id ? game.GetHomeTeamScore() : game.GetVisitorTeamScore())
            : "";

    private void OnPlayNextGameClick(BasketWorldCup cup, string gameId)
    {
        // Read before the day is played, because playing it can move the cup on to another day,
        // while the score screen needs this one.
        string dayId = cup.GetCurrentGameDay<BasketballGameDay>()!.Id;
        cup.PlayDay(Season!);
        WorldCupEngine.GetInstance().SavePlayedDays();
        NavigateToScreen<GameScoreScreen>(new GameScoreArgs(dayId, gameId) { IsWorldCup = true });
    }

    private static void OnStrategiesClick(BasketballTeam own)
    {
        Match.CoachingStyleSheet sheet = new() { CoachTeam = own };
        // The team belongs to the cup, so a new strategy is saved with the cup.
        sheet.StrategyChanged += WorldCupEngine.GetInstance().SaveWorldCup;
        sheet.Show();
    }

    private async Task OnSkipClick()
    {
        if (Season is not { } current || Cup is not { HasStarted: false } cup)
        {
            return;
        }

        await BusyOverlay.Instance.Run(GetString($"{Words}_skipping"), _ => CareerStep.Run(() =>
        {
            // Asked again because the cup may have been started between the check above and this
            // work, and it mustn't be started twice.
            if (!cup.HasStarted)
            {
                PrepareToSkip(current);
                cup.StartCup<BasketballGameDay, BasketballGameScore>();
                // With null there is no team at whose game to stop. The redraw afterwards goes to
                // the page of a started cup.
                cup.PlayUntilGameOf(current, null);
                WorldCupEngine.GetInstance().SaveWorldCup();
                SaveSeason(false);
            }

            return Task.CompletedTask;
        }));
        UpdateUi();
    }

    private void UpdateChampionUi(BasketWorldCup cup, BasketballTeam? own)
    {
        BasketballTeam champion = cup.GetTeamById(cup.ChampionTeamId)!;
        bool hasWon = own is not null && champion == own;
        // Must come before CloseWorldCup, since ShowStage still reads the guests from the current
        // cup.
        ShowStage(champion, Nations.GetName(champion), GetString(hasWon ? $"{Words}_result_champion_coach" : $"{Words}_result_champion_not_coach"));
        PaperRain.IsVisible = hasWon;
        if (hasWon)
        {
            OnCupWon();
        }

        // Whoever has seen the champion is done with the cup, whichever way he leaves.
        WorldCupEngine.GetInstance().CloseWorldCup(Season!);
        Offer(GetString("world_cup_finish"), () => Finish(true));
    }

    /// <summary>
    /// Serves both the invitation and the end. Without a champion the ground takes the colour of
    /// the coach's club and the sign stays hidden.
    /// </summary>
    private void ShowStage(BasketballTeam? champion, string title, string hint)
    {
        StagePage.IsVisible = true;
        Ground.Show(TeamUiUtils.GetTeamColor(champion ?? CoachTeam!), null);
        StageCup.Source = new ScenePicture("cup.whole", Look.HouseColor, Tones.Paper);
        StageSign.IsVisible = champion is not null;
        if (champion is not null)
        {
            StageSign.Show(champion, BigSign);
        }

        // The champion already has his own sign on the stage, so he is left out of the arch; with
        // null all guests remain.
        ShowGuests(ListGuests(Cup!).FindAll(team => team != champion));
        (StageTitle.Text, PageHint.Text) = (title, hint);
    }

    /// <summary>Those who want the cup stand in an arch above it, many of them in two rows.</summary>
    private void ShowGuests(List<BasketballTeam> guests)
    {
        // The first two children stay; those after them are signs from an earlier call and would
        // otherwise pile up.
        Stage.Children.RemoveRange(2, Stage.Children.Count - 2);
        (int rows, double size) = guests.Count > MostLargeGuests ? (2, SmallGuest) : (1, LargeGuest);
        foreach ((int i, BasketballTeam guest) in guests.Index())
        {
            CupSign sign = new();
            sign.Show(guest, size);
            (double sin, double cos) = Math.SinCos(Math.PI * i / (guests.Count - 1));
            // The angle runs from 0 to pi, so guests go from left to right. With nine, guest 0
            // stands at (60, 334) and guest 4 at the top, at (380, 44). In two rows, odd guests
            // stand one sign's size, 38, further out.
            Avalonia.Point place = new(Arch.Center.X - cos * (Arch.Width / 2 + i % rows * size), Arch.Bottom - sin * (Arch.Height + i % rows * size));
            Stage.Add(sign, new Avalonia.Rect(place.X - size / 2, place.Y - size / 2, size, size));
        }
    }

    private void Offer(string label, Action act)
    {
        (NextButton.Content, NextButton.IsVisible, next) = (label, true, act);
        // Comes after the button is made visible, as a hidden control can't take the focus.
        NextButton.Focus();
    }

    private void OnNextClick(object? sender, RoutedEventArgs e) => next?.Invoke();
}
