/*
 * Lets the franchise player put one wish to his coach and shows the answer after a pause. Each
 * subject button starts a handler, which may first have a player picked, then gets an Exchange
 * from ManagerTalk and hands it to Tell. Tell sets hasCoachPickedAChoice, and from then on the
 * handlers turn down further wishes. A player of another team is picked on LineupScreen, so that
 * wish goes on in OnPlayerPicked once OnNavigateTo receives the result.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>The franchise player in his coach's office: he has one wish, and gets one straight answer.</summary>
public sealed partial class MyPlayerManagerTalkScreen : AbstractMyFranchisePlayerScreen
{
    private const int ShortestThinkingTime = 2000;
    private const int LongestThinkingTime = 4000;

    /// <summary>
    /// Set by Tell and not reset, so one visit hears one wish. It is checked after a picker closes,
    /// since another wish may have been made meanwhile.
    /// </summary>
    private bool hasCoachPickedAChoice;

    public MyPlayerManagerTalkScreen() => InitializeComponent();

    /// <summary>
    /// Makes a new ManagerTalk at each read. Handlers that ask and then trade keep one in a local,
    /// so both steps use the same talk.
    /// </summary>
    private ManagerTalk Conversation => new(Season!, CoachTeam!, SelectedPlayer!);

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (CoachTeam is not { } team || SelectedPlayer is not { } player)
        {
            Finish(true);
            return;
        }

        PlayerFace.SetPlayer(player, team);
        // Turn works on the Source as it is now, so the person has to be set before it. The same
        // goes for the coach.
        PlayerFace.Source = Faces.Turn(PlayerFace.Source, Faces.Right, "calm");
        CoachFace.Person = Person.CoachOf(team);
        CoachFace.Source = Faces.Turn(CoachFace.Source, Faces.Left, "calm");
        CoachName.Text = GetString("coaching_coach_formatter", team.CoachName);
        // The buttons are added on the first entry only; adding them on the way back too would
        // show them twice.
        if (!fromBack)
        {
            PlayerBubble.Say(null);
            CoachBubble.Say(null);
            AddSubjects();
        }
        else if (args is LineupResultArgs picked)
        {
            OnPlayerPicked(picked).Watch();
        }
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_MY_PLAYER_MANAGER_TALK";

    private void AddSubjects()
    {
        // Must keep the order of the subjects and hints in the string arrays, as the index ties
        // them together: the third subject has i = 2, shows number 3 and asks for a certain
        // player. A missing hint throws while the buttons are built, a missing act only on the
        // click.
        Action[] acts = [OnAskForTradePick, () => OnAskToTradeAnotherPlayerClick().Watch(), () => OnAskForCertainPlayerClick().Watch(), () => OnRenewPlayerContractClick().Watch()];
        string[] hints = GetStringArray("my_player_talk_hints");
        foreach ((int i, string subject) in GetStringArray("my_player_talk_subjects").Index())
        {
            AnswerButton button = new(subject, i + 1, hints[i]);
            button.Click += (_, _) => acts[i]();
            WriteSection.Children.Add(button);
        }

        WriteSection.Children[0].Focus();
    }

    private void OnAskForTradePick()
    {
        if (!hasCoachPickedAChoice)
        {
            Tell(Conversation.AskForTrade()).Watch();
        }
    }

    private async Task OnAskToTradeAnotherPlayerClick()
    {
        if (await PickTeammate("my_player_ask_trade") is { } teammate)
        {
            ManagerTalk talk = Conversation;
            await Tell(talk.AskToTradeAway(teammate), () => talk.TryToTradeAway(teammate));
        }
    }

    private async Task OnRenewPlayerContractClick()
    {
        if (await PickTeammate("my_player_ask_contract_renewal_teammate") is { } teammate)
        {
            await Tell(Conversation.AskToRenew(teammate));
        }
    }

    private async Task OnAskForCertainPlayerClick()
    {
        // His own team is left out, and cities are sorted by the rules of the user's language.
        List<BasketballTeam> others = [.. Season!.ListTeams.Where(team => team != CoachTeam).OrderBy(team => team.City, StringComparer.CurrentCulture)];
        if (await new TeamPickerPopup().Show(others) is { } chosen)
        {
            NavigateToScreen<LineupScreen>(new LineupArgs { TeamId = chosen.Id, IsPlayerPicker = true });
        }
    }

    private async Task OnPlayerPicked(LineupResultArgs result)
    {
        // Only ids come back from the picker, so team and player are looked up again; if either
        // isn't found, nothing is said and the wish stays open.
        if (!hasCoachPickedAChoice && Season?.GetTeamById(result.TeamId) is { } team && team.GetBasketballPlayerById(result.PlayerId) is { } wanted)
        {
            ManagerTalk talk = Conversation;
            await Tell(talk.AskFor(wanted), () => talk.TryToTradeForRequestedPlayer(team, wanted));
        }
    }

    /// <summary>The coach makes his calls before he has answered: the player may leave then, and days may be passing.</summary>
    private async Task Tell(ManagerTalk.Exchange exchange, Func<Task<bool>> call)
    {
        // Runs at once up to its Task.Delay, so the wish is on screen before the call starts.
        // Thinking time and call then overlap, and this method ends when both are done.
        Task told = Tell(exchange);
        await BusyOverlay.Instance.Read(GetString("my_player_ask_trade_busy"), call);
        await told;
    }

    /// <summary>Nothing when he thinks better of it.</summary>
    private async Task<BasketballPlayer?> PickTeammate(string title)
    {
        List<BasketballPlayer> teammates = CoachTeam!.ListPlayers.FindAll(player => player != SelectedPlayer);
        BasketballPlayer? chosen = await new PlayerPickerPopup().Show(GetString(title), CoachTeam!, teammates, LineupRow.DescribeContract);
        return hasCoachPickedAChoice ? null : chosen;
    }

    /// <summary>What he says stands there at once; the coach takes his time.</summary>
    private async Task Tell(ManagerTalk.Exchange exchange)
    {
        // Stands before the first await, so no second wish gets in during the pause.
        hasCoachPickedAChoice = true;
        WriteSection.IsVisible = EndButton.IsVisible = false;
        Ending.IsVisible = true;
        PlayerBubble.Say(exchange.Line);
        CoachBubble.Think();
        SaidLine.Text = GetString("player_talk_loading", CoachName.Text);
        FxManager.Instance.PlaySound(FxManager.CourtMessageSounds, true);
        // Next leaves out its upper bound; with the + 1 the pause is 2000 to 4000 milliseconds,
        // both included.
        await Task.Delay(Random.Shared.Next(ShortestThinkingTime, LongestThinkingTime + 1));
        // The screen may have been left during the pause; then no sound is played and no focus
        // taken.
        if (ScreenManager.CurrentScreen != this)
        {
            return;
        }

        CoachBubble.Say(exchange.Answer);
        SaidLine.Text = "";
        EndButton.IsVisible = true;
        EndButton.Focus();
        FxManager.Instance.PlaySound(FxManager.CourtMessageSounds, true);
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
