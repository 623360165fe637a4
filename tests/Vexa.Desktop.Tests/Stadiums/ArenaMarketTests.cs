using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Screens.Stadiums;

namespace Vexa.Desktop.Tests.Stadiums;

public sealed class ArenaMarketTests
{
    private static Stadium Stadium => StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(DataContainer.Instance.GetPlayerTeamId()!);

    [AvaloniaFact]
    public async Task A_coach_builds_a_stand_writes_its_dish_on_the_board_and_names_a_band()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open("StadiumShops");
        await run.Press("BuildButton");
        StadiumShop stand = StadiumEngine.GetInstance().GetListStadiumShops(Stadium).Single();

        run.Open("StadiumFood");
        await run.Press("AddButton");
        await run.Click(GetButtons(DialogLayer.Instance).First());
        Assert.Contains(Stadium.ListFoodItems.Single(), stand.ListUnlockedFoods);

        Stadium.AddMoney(1_000, false);
        StadiumEventsScreen wall = (StadiumEventsScreen)run.Open("StadiumEvents");
        await run.Click(wall.GetVisualDescendants().OfType<StadiumEventCell>().First(poster => poster.Event.HasAdvancedCustomization));
        wall.GetVisualDescendants().OfType<TextBox>().Single(field => field.Name == "NameInput").Text = "Tin Cathedral";
        await run.Press("BookButton");
        while (Stadium.UpcomingEvent is null)
        {
            await run.Click(GetButtons(DialogLayer.Instance).First());
        }

        Assert.Equal("Tin Cathedral", Stadium.UpcomingEvent.EventAttractionName);
        Assert.IsNotType<StadiumEventsScreen>(ScreenManager.Instance.CurrentScreen);
    }

    private static List<Button> GetButtons(Control place) => [.. place.GetVisualDescendants().OfType<Button>().Where(button => button.IsEffectivelyVisible)];
}
