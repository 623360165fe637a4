/*
 * Turns the pages of the cooking show by keyboard and checks that it can be left and taken up
 * again. Turn opens the show and presses one key for each page; the two page counts say how many
 * presses lead to the plate and to the verdict. The contest lives in the stadium container, which
 * is why a new screen can go on where the last one stopped.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Stadiums;

public sealed class ChefShowScreenTests
{
    /// <summary>Host, ingredient, dishes, the plate with the host and three judges, the grade, the others.</summary>
    private const int PagesBeforeVerdict = 9;

    /// <summary>Nobody turns them a second time: the dish is cooked.</summary>
    private const int PagesBeforePlate = 3;

    [AvaloniaFact]
    public async Task An_evening_that_was_left_on_any_page_goes_on_to_its_end()
    {
        using ScreenRun run = await ScreenRun.Begin();
        for (int page = 0; page < PagesBeforeVerdict; page++)
        {
            // Up to page 3 the show starts from its beginning. After that it reopens at the plate,
            // so page 4 takes 1 press and page 8 takes 5.
            Turn(run, page > PagesBeforePlate ? page - PagesBeforePlate : page);
            ScreenManager.Instance.GoBack(true);
            // Leaving before the verdict must not count as a round.
            Assert.Equal(0, StadiumEngine.GetInstance().StadiumContainer.GetChefChallenge()!.CurrentRound);
        }

        // 9 less 3 makes 6 presses from the plate to the verdict, which uses up the show.
        Turn(run, PagesBeforeVerdict - PagesBeforePlate);
        Assert.False(SampleKitchen.Arena.IsCuisineShowAvailable);
        run.PressKey(Key.Enter);
        Assert.IsNotType<StadiumChefChallengeScreen>(ScreenManager.Instance.CurrentScreen);
    }

    [AvaloniaFact]
    public async Task A_contest_that_was_decided_unseen_opens_on_its_end()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleKitchen.AwaitChef();
        StadiumChefChallenge contest = StadiumEngine.GetInstance().StadiumContainer.GetChefChallenge()!;
        (contest.CurrentRound, contest.ListRemainingParticipants) = (5, [SampleSeason.Coached.Id]);
        // Noted before the screen opens, so the comparison holds whenever the reward is credited.
        int points = SampleSeason.Coached.TrainingPoints;

        AbstractScreen show = run.Open<StadiumChefChallengeScreen>();
        // Formatted with the invariant culture, so 1500 is looked for as "1,500" on any machine.
        string reward = StadiumEngine.GetInstance().StadiumData.StadiumChefData.ShowRewardTp.ToString("N0", System.Globalization.CultureInfo.InvariantCulture);
        Assert.Contains(show.GetVisualDescendants().OfType<TextBlock>(), text => text.Text?.Contains(reward, StringComparison.Ordinal) == true);
        run.PressKey(Key.Enter);

        Assert.IsNotType<StadiumChefChallengeScreen>(ScreenManager.Instance.CurrentScreen);
        Assert.True(SampleSeason.Coached.TrainingPoints > points);
        Assert.True(SampleKitchen.Arena.IsCuisineShowFinished);
    }

    /// <summary>Opens the show and reads so many pages. Of the dishes it takes the first.</summary>
    private static void Turn(ScreenRun run, int pages)
    {
        run.Open<StadiumChefChallengeScreen>();
        for (int i = 0; i < pages; i++)
        {
            // A focused meal button means that a dish is to be chosen, and 1 takes the first;
            // other pages go on with Enter.
            run.PressKey(run.Window.FocusManager?.GetFocusedElement() is MealButton ? Key.D1 : Key.Enter);
        }
    }
}
