/*
 * Plays the rival's challenge of ten games from the clubhouse: refused, accepted, tied and won.
 * The score and the acceptance are kept in the player's profile, where the test sets them directly
 * instead of playing. RedezazavaScreen has to be opened again after such a change, which Return
 * does, because it decides by the profile what it offers.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Clubhouse;

public sealed class RivalryTests
{
    private static PlayerProfile Player => DataContainer.Instance.GetPlayer()!;

    [AvaloniaFact]
    public async Task The_ten_games_are_refused_accepted_lost_and_won()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // The rivals have to exist before the clubhouse is shown, since its rivalry button is used
        // next.
        SampleLeague.MakeRivals();
        (Player.HasAcceptedToPlayRedezazava, Player.RedezazavaWins, Player.RedezazavaLoses) = (false, 0, 0);
        ScreenManager.Instance.SwitchTo<ClubhouseScreen>();
        await run.Press("RivalryButton");
        await run.WaitFor<RivalryScreen>();

        await HearHimOut();
        await Answer(2);
        await run.WaitFor<RivalryScreen>();
        Assert.False(Player.HasAcceptedToPlayRedezazava);
        await HearHimOut();
        await Answer(1);
        Assert.True(Player.HasAcceptedToPlayRedezazava);

        (Player.RedezazavaWins, Player.RedezazavaLoses) = (5, 5);
        // At 5 to 5 the ten games are over without a winner, and the screen offers to start again
        // from 0.
        await Return();
        await run.Press("RetryButton");
        Assert.Equal(0, Player.GetRedezazavaGamesPlayed());

        (Player.RedezazavaWins, Player.RedezazavaLoses) = (6, 4);
        Player.StartNewChapter(BaseStorylineEngine.RedezazavaChapter + 1);
        // With 6 to 4 and the story one chapter further, opening the screen is enough to unlock
        // the achievement.
        await Return();
        Assert.Equal(["redezazava"], AchievementsEngine.GetInstance().GetListUnlockedAchievements());

        async Task HearHimOut()
        {
            await run.Press("ChallengeButton");
            RedezazavaScreen screen = await run.WaitFor<RedezazavaScreen>();
            // The button is found once, and the loop clicks it until it disappears, however many
            // lines he has to say.
            for (Button goOn = screen.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "ContinueButton"); goOn.IsEffectivelyVisible;)
            {
                await run.Click(goOn);
            }
        }

        // Answers are counted from 1, so number 2 is the element at index 1.
        Task Answer(int number) =>
            run.Click(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<AnswerButton>().ElementAt(number - 1));

        async Task Return()
        {
            ScreenManager.Instance.GoBack(true);
            await run.Press("ChallengeButton");
            await run.WaitFor<RedezazavaScreen>();
        }
    }
}
