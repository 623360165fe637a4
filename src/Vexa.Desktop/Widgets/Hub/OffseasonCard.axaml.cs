using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Widgets;

/// <summary>The hub between two seasons: the coach lets the weeks pass, signs free agents and opens the preseason.</summary>
public sealed partial class OffseasonCard : GameControl
{
    /// <summary>So many players who leave stand in one row. More of them have smaller pictures, and so have those below an answer.</summary>
    private const int LargeFaces = 4;

    /// <summary>What the players have said this summer, the newest first: who lets the weeks pass quickly still reads it.</summary>
    private readonly List<OpenOffers.Answer> answers = [];

    public OffseasonCard()
    {
        InitializeComponent();
        RosterButton.Click += (_, _) => OnRosterClick();
        FreeAgentsButton.Click += (_, _) => OnFreeAgentsClick();
        AdvanceButton.Click += (_, _) => OnAdvanceTimeClick().Watch();
        Corner.PointerPressed += OnCornerPressed;
        StartSeasonButton.Click += (_, _) => StartSeasonRequested?.Invoke();
        CampHint.Text = GetString("offseason_camp_hint", GameConsts.OffseasonFreeAgencyDay + 1);
        Weeks.Children.AddRange(Enumerable.Range(0, GameConsts.OffseasonMinDays).Select(_ => new Border { Classes = { "week" } }));
    }

    /// <summary>The player wants to open the preseason.</summary>
    public event Action? StartSeasonRequested;

    /// <summary>A week has passed: the hub's header shows other figures now.</summary>
    public event Action? Advanced;

    private static BasketballSeason? Season => BasketballDataContainer.Instance.GetSeason();

    public void UpdateUi()
    {
        if (Season is not { } season)
        {
            return;
        }

        int day = season.OffseasonDay;
        if (day == 0)
        {
            answers.Clear();
        }

        bool isOpen = day >= GameConsts.OffseasonFreeAgencyDay;
        OffseasonTitle.Text = GetString("offseason_week", day + 1);
        Week.Text = Figures.Whole(day + 1);
        OffseasonText.Text = !isOpen ? GetString("offseason_hint_beginning", ListLeavingPlayers().Count)
            : GetString(day == GameConsts.OffseasonFreeAgencyDay && !season.Mode.IsCollege ? "offseason_hint_free_agents" : "offseason_hint");
        RosterState.IsVisible = isOpen;
        CampHint.IsVisible = Leaving.IsVisible = !isOpen;
        if (CoachedTeam.Find() is { } team)
        {
            // The leaf's head wears the club's own colour, not that of its buttons.
            OffseasonTitle.Foreground = new ImmutableSolidColorBrush(Tones.WriteOn(TeamUiUtils.GetTeamColor(team)));
            List<OpenOffers.Answer> open = new OpenOffers(season, team).ListOpen();
            Answers.Children.Clear();
            Answers.Children.AddRange(open.Concat(answers.Select(answer => Follow(season, team, answer))).DistinctBy(answer => answer.Player).Select(MakeAnswer));
            Answers.IsVisible = Answers.Children.Count > 0;
            List<BasketballPlayer> leaving = [.. ListLeavingPlayers().Except(open.Select(offer => offer.Player))];
            bool isCrowded = leaving.Count > LargeFaces || Answers.IsVisible;
            Leaving.Children.Clear();
            Leaving.Children.AddRange(leaving.Select(player => MakeLeaving(player, team, isCrowded)));
            string money = GetString("contract_money", ContractTalks.GetRemainingMoney(season, team, isForExtensions: false));
            RosterState.Text = GetString("offseason_roster_state", team.ListPlayers.Count, money);
        }

        FreeAgentsButton.Content = GetString("free_agents");
        FreeAgentsButton.IsVisible = isOpen;
        bool hasJustOpened = isOpen && !StartSeasonButton.IsVisible;
        StartSeasonButton.IsVisible = isOpen;
        AdvanceButton.Classes.Set("primary", !isOpen);
        if (hasJustOpened && AdvanceButton.IsFocused)
        {
            // The key that let the weeks pass leads on to the preseason, not through the summer for ever.
            StartSeasonButton.Focus();
        }

        foreach ((int week, Control mark) in Weeks.Children.Index())
        {
            mark.Classes.Set("past", week <= day);
        }
    }

    private static List<BasketballPlayer> ListLeavingPlayers() => [.. CoachedTeam.Find()?.ListLeavingPlayers().OfType<BasketballPlayer>() ?? []];

    /// <summary>In the last week before the market opens, nobody is let go by accident. Who has an offer on his table decides for himself.</summary>
    private async Task<bool> IsReadyToAdvance(BasketballSeason season)
    {
        string team = DataContainer.Instance.GetPlayerTeamId() ?? "";
        string leaving = string.Join(", ", ListLeavingPlayers().Where(player => player.GetContractOfferedByTeam(team) is null).Select(player => player.Name));
        return season.OffseasonDay != GameConsts.OffseasonFreeAgencyDay - 1 || leaving.Length == 0 || season.Mode.IsCollege
            || await new ConfirmPopup(
                GetString("offseason_leaving_title"),
                GetString("offseason_leaving_text", leaving),
                GetString("offseason_thin_no"),
                GetString("offseason_leaving_yes"),
                isDestructive: true).Show();
    }

    private static void OnRosterClick() => OpenLineup(new LineupArgs { TeamId = DataContainer.Instance.GetPlayerTeamId(), IsRosterMode = true });

    private static void OnFreeAgentsClick() => OpenLineup(new LineupArgs { IsFreeAgents = true });

    private static void OpenLineup(LineupArgs args) => ScreenManager.Instance.LoadScreen<LineupScreen>(true, args);

    /// <summary>A press and no tap: what the frame has kept away would count as a tap all the same.</summary>
    private void OnCornerPressed(object? sender, PointerPressedEventArgs e)
    {
        if (e.Properties.IsLeftButtonPressed)
        {
            OnAdvanceTimeClick().Watch();
        }
    }

    private async Task OnAdvanceTimeClick()
    {
        if (Season is not { IsOffseason: true } season || CoachedTeam.Find() is not { } team || GameWorld.Current.IsBusy || !await IsReadyToAdvance(season))
        {
            return;
        }

        OpenOffers offers = new(season, team);
        CareerStepResult result = await Offseason.AdvanceDay(season);
        ToastWithTranslation(result.IsDone ? "offseason_advance_success" : "error_unexpected");
        if (result.IsDone)
        {
            answers.InsertRange(0, offers.ListAnswers());
        }

        UpdateUi();
        Advanced?.Invoke();
    }

    /// <summary>Who had a better offer has signed it by now, perhaps.</summary>
    private static OpenOffers.Answer Follow(BasketballSeason season, BasketballTeam coachTeam, OpenOffers.Answer answer) =>
        answer.Outcome == OpenOffers.Outcome.Outbid && season.GetPlayerTeamById(answer.Player.Id) is { } team && team != coachTeam
            ? answer with { Outcome = OpenOffers.Outcome.SignedElsewhere, Team = team }
            : answer;

    /// <summary>A click leads to the player, who may be offered an extension.</summary>
    private static Button MakeLeaving(BasketballPlayer player, BasketballTeam team, bool isSmall)
    {
        double size = isSmall ? 38 : 76;
        AvatarView face = new() { Width = size, Height = size };
        face.SetPlayer(player, team);
        Button leaving = new()
        {
            Classes = { "bare" },
            Padding = default,
            Content = isSmall
                ? new DockPanel { Width = 114, HorizontalSpacing = 5, Children = { face, new NameText { Text = player.Name, FontSize = 12, VerticalAlignment = VerticalAlignment.Center } } }
                : new StackPanel { Width = 86, Spacing = 4, Children = { face, new NameText { Text = player.Name, FontSize = 13, TextAlignment = TextAlignment.Center } } },
        };
        AutomationProperties.SetName(leaving, player.Name);
        leaving.Click += (_, _) => SeePlayer(player);
        return leaving;
    }

    /// <summary>A click leads to the player: an offer can still be raised.</summary>
    private static Button MakeAnswer(OpenOffers.Answer answer)
    {
        AvatarView face = new() { Width = 40, Height = 40 };
        face.SetPlayer(answer.Player, answer.Team);
        TextBlock text = new() { Text = OfferAnswers.Describe(answer), FontSize = 14, TextWrapping = TextWrapping.Wrap, VerticalAlignment = VerticalAlignment.Center };
        Grid.SetColumn(text, 1);
        Button row = new()
        {
            Classes = { "bare" },
            Padding = default,
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            Content = new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*"), ColumnSpacing = 12, Children = { face, text } },
        };
        AutomationProperties.SetName(row, text.Text);
        row.Click += (_, _) => SeePlayer(answer.Player);
        return row;
    }

    private static void SeePlayer(BasketballPlayer player) =>
        ScreenManager.Instance.LoadScreen<PlayerDetailsScreen>(true, new PlayerDetailsArgs(DataContainer.Instance.GetPlayerTeamId() ?? "", player.Id));
}
