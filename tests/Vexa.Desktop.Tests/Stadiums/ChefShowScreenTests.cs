using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Screens.Stadiums;
using Vexa.Desktop.Tests.Gallery;

namespace Vexa.Desktop.Tests.Stadiums;

public sealed class ChefShowScreenTests
{
    /// <summary>From the greeting to the recap: host, ingredient, dishes, four who taste or talk, the grade, the others.</summary>
    private const int PagesBeforeVerdict = 9;

    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    [AvaloniaFact]
    public async Task An_evening_that_was_left_on_any_page_can_be_cooked_again_to_its_end()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleKitchen.AwaitChef();
        for (int page = 0; page < PagesBeforeVerdict; page++)
        {
            run.Open("Stadium/Chef/StadiumChefChallenge");
            for (int i = 0; i < page; i++)
            {
                await TurnPage(run);
            }

            ScreenManager.Instance.GoBack(true);
            Assert.Equal(0, Engine.StadiumContainer.GetChefChallenge()!.CurrentRound);
        }

        run.Open("Stadium/Chef/StadiumChefChallenge");
        for (int i = 0; i < PagesBeforeVerdict; i++)
        {
            await TurnPage(run);
        }

        Assert.False(SampleKitchen.Arena.IsCuisineShowAvailable);
        await TurnPage(run);
        Assert.IsNotType<StadiumChefChallengeScreen>(ScreenManager.Instance.CurrentScreen);
    }

    private static Task TurnPage(ScreenRun run)
    {
        run.Settle();
        AvaloniaHeadlessPlatform.ForceRenderTimerTick();
        Control screen = ScreenManager.Instance.CurrentScreen!;
        return run.Click(screen.GetVisualDescendants().OfType<MealButton>().FirstOrDefault(meal => meal.IsEffectivelyVisible) as Button
            ?? screen.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "NextButton"));
    }
}
