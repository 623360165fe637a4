/*
 * Runs one short talk between the coach and a player of his team. `OnNavigateTo` shows both people
 * and makes a button for each subject, and a click starts `Talk`, which says the coach's line,
 * waits for the answer and shows it. The visibility of `WriteSection` doubles as the state: once
 * it is hidden, no further talk can begin on this screen.
 */
using Avalonia.Interactivity;
using static Vexa.Game.LifeSim.PlayerTalk;

namespace Vexa.Desktop.Screens.Players;

/// <summary>The coach takes one of his players aside: he asks, congratulates or criticizes, once, and gets an answer.</summary>
public sealed partial class PlayerTalkScreen : AbstractPlayerScreen
{
    private const int ShortestThinkingTime = 2000;
    private const int LongestThinkingTime = 4000;

    private string? playerId;

    public PlayerTalkScreen() => InitializeComponent();

    private BasketballPlayer? SelectedPlayer => CoachTeam?.GetBasketballPlayerById(playerId);

    public override string GetScreenNameForAnalytics() => "SCREEN_PLAYER_TALK";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        playerId = fromBack ? playerId : (args as PlayerDetailsArgs)?.PlayerId;
        if (SelectedPlayer is not { } player || CoachTeam is not { } team)
        {
            // The yield lets this call return to its caller before the screen is finished.
            await Task.Yield();
            Finish(true);
            return;
        }

        ShowPeople(team, player);
        // Buttons are added on the first arrival alone; doing it again on the way back would
        // double them and wipe the bubbles.
        if (!fromBack)
        {
            CoachBubble.Say(null);
            PlayerBubble.Say(null);
            WriteSection.Children.AddRange(Enum.GetValues<Subject>().Select(MakeButton));
            WriteSection.Children[0].Focus();
        }
    }

    private void ShowPeople(BasketballTeam team, BasketballPlayer player)
    {
        CoachFace.Person = Person.CoachOf(team);
        CoachFace.Source = Faces.Turn(CoachFace.Source, Faces.Right, "calm");
        PlayerFace.SetPlayer(player, team);
        PlayerFace.Source = Faces.Turn(PlayerFace.Source, Faces.Left, PlayerLife.GetExpression(player));
        PlayerName.Text = player.Name;
        PositionLine.Text = PlayerUiHelper.GetLevelAndPositionLabel(this, player);
        Morale.Morale = player.Morale;
        MoraleText.Text = $"{GetString("player_morale")} {Figures.Whole(player.Morale)}";
        Mood.Text = PlayerLife.DescribeMood(player);
        MoodRow.IsVisible = Mood.Text is not null;
        Partner.Text = PlayerLife.DescribePartner(player);
        PartnerRow.IsVisible = Partner.Text is not null;
    }

    private AnswerButton MakeButton(Subject subject)
    {
        // The value of the subject is the index into both translated arrays, and one more is the
        // button's number. The enum's order and the arrays must therefore stay in step.
        AnswerButton button = new(GetStringArray("player_talk_subjects")[(int)subject], (int)subject + 1, GetStringArray("player_talk_hints")[(int)subject]);
        button.Click += (_, _) => Talk(subject).Watch();
        return button;
    }

    private async Task Talk(Subject subject)
    {
        // A second click finds the section hidden and ends here, which keeps the talk to one
        // subject.
        if (!WriteSection.IsVisible || Season is not { } current || CoachTeam is not { } team || SelectedPlayer is not { } player)
        {
            return;
        }

        (string line, Task<string?> answer) = new PlayerTalk(current, team, player).Say(subject);
        WriteSection.IsVisible = EndButton.IsVisible = false;
        Ending.IsVisible = true;
        CoachBubble.Say(line);
        SaidLine.Text = GetString("player_talk_loading", player.Name);
        FxManager.Instance.PlaySound(FxManager.CourtMessageSounds, true);

        // Both must be done: an answer after half a second still waits for the thinking time of 2
        // to 4 seconds, and one after six seconds is shown then. The 1 is added because the upper
        // bound of `Next` is exclusive.
        await Task.WhenAll(answer, Task.Delay(Random.Shared.Next(ShortestThinkingTime, LongestThinkingTime + 1)));
        // The coach may have left during the wait, and then neither sound nor focus should disturb
        // the screen he is on.
        if (ScreenManager.CurrentScreen != this)
        {
            return;
        }

        // Drawn again so that morale, mood and expression are those after the talk.
        ShowPeople(team, player);
        CoachBubble.Say(null);
        // The task is complete by now, so this await just takes out its result.
        PlayerBubble.Say(await answer);
        SaidLine.Text = $"{team.CoachName}: \"{line}\"";
        EndButton.IsVisible = true;
        EndButton.Focus();
        FxManager.Instance.PlaySound(FxManager.CourtMessageSounds, true);
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
