using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Screens.Stadiums;

namespace Vexa.Desktop.Tests.Clubhouse;

public sealed class ArenaScreensTests
{
    private static Stadium Stadium => StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(DataContainer.Instance.GetPlayerTeamId()!);

    [AvaloniaFact]
    public async Task A_coach_sets_prices_builds_a_level_and_names_his_arena()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open("StadiumMain");
        await run.Press("PricesButton");
        foreach (ListBox levels in Find<ListBox>())
        {
            levels.SelectedIndex = 0;
        }

        await Answer(run, "ValidateButton");
        Assert.True(Stadium.HasCheapPrices);

        // Just the price is not enough.
        Stadium.AddMoney(Stadium.GetExtensionPrice() - Stadium.Money, false);
        await run.Press("UpgradeButton");
        Assert.False(Find<Button>().Single(button => button.Name == "UpgradeValidateButton").IsEnabled);
        run.PressKey(Avalonia.Input.Key.Escape);
        Stadium.AddMoney(1, false);
        await run.Press("UpgradeButton");
        await Answer(run, "UpgradeValidateButton");
        await run.WaitUntil(() => Stadium.Size == 1);

        await run.Press("RenameButton");
        Find<TextBox>().Single().Text = " Union Bay Pavilion!? ";
        await Answer(run, "SaveButton");
        Assert.Equal("Union Bay Pavilion", ((StadiumMainScreen)ScreenManager.Instance.CurrentScreen!).GetVisualDescendants().OfType<TextBlock>().Single(text => text.Name == "StadiumName").Text);
    }

    private static Task Answer(ScreenRun run, string name) => run.Click(Find<Button>().Single(button => button.Name == name));

    private static List<T> Find<T>() where T : Control =>
        [.. DialogLayer.Instance.GetVisualDescendants().OfType<T>().Where(control => control.IsEffectivelyVisible)];
}
