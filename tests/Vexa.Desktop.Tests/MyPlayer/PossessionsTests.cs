using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.MyPlayer;

public sealed class PossessionsTests
{
    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    private static MyFranchisePlayer Player => Engine.GetPlayer()!;

    [AvaloniaFact]
    public async Task A_pair_from_the_store_is_paid_once_and_one_of_his_own_is_made_once()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<MyPlayerMyShoesScreen>();
        await run.Press("ShopButton");
        MyPlayerItem shoe = ShoeStore.ListToday().Last(shoe => !Engine.IsOwningItem(shoe));
        Player.FranchisePoints = shoe.GetPrice(false);
        await run.Click(ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<MyPlayerShoeCell>().Last(cell => cell.GetVisualDescendants().OfType<ShoeView>().Single().Shoe == shoe));
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance).Last());
        await run.WaitFor<MyPlayerMyShoesScreen>();
        Assert.Equal((0, 1), (Player.FranchisePoints, Player.ListOwnedItems.Count(id => id == shoe.Id)));

        (int tokens, int designed, int skillPoints) = (Player.CustomShoeTokens, Engine.GetCustomShoes().Count, CoachedTeam.Find()!.SkillPoints);
        await run.Press("CreatorButton");
        MyPlayerShoesCreatorScreen creator = await run.WaitFor<MyPlayerShoesCreatorScreen>();
        Assert.False(creator.FindControl<Button>("MakeButton")!.IsEnabled);
        creator.FindControl<TextBox>("NameField")!.Text = " \"Third\" Bus ";
        await run.Press("MakeButton");
        Assert.Equal(designed, Engine.GetCustomShoes().Count);

        await run.Click(ScreenRun.FindButtons(creator.FindControl<Panel>("Bonuses")!)[1]);
        await run.Press("MakeButton");
        await run.WaitFor<MyPlayerMyShoesScreen>();
        Assert.Equal((tokens - 1, designed + 1, skillPoints - 200), (Player.CustomShoeTokens, Engine.GetCustomShoes().Count, CoachedTeam.Find()!.SkillPoints));
        Assert.Equal(("Third Bus", 1), (Engine.GetCustomShoes()[^1].Name, Engine.GetCustomShoes()[^1].ShootingBonus));
    }

    [AvaloniaFact]
    public async Task A_sponsor_is_signed_and_a_car_is_paid_when_the_question_is_answered()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleFranchisePlayer.GoShopping();
        MyPlayerMetadata data = Engine.MyPlayerMetadata;
        Player.SponsorLevel = 2;
        Panel boards = run.Open<MyPlayerSponsorsScreen>().FindControl<Panel>("Boards")!;
        await run.Click(ScreenRun.FindButtons(boards)[1]);
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!)[0]);
        Assert.Equal(data.ListSponsors[0].Id, Player.SponsorId);
        await run.Click(ScreenRun.FindButtons(boards)[1]);
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!)[^1]);
        Assert.Equal((data.ListSponsors[1].Id, 1), (Player.SponsorId, Player.SponsorLevel));

        (int points, MyPlayerCar car) = (Player.FranchisePoints, data.ListCars[1]);
        run.Open<MyPlayerCarScreen>().FindControl<ListBox>("Cars")!.SelectedIndex = 1;
        await run.Press("ActionButton");
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!)[^1]);
        Assert.Equal((points - car.FranchisePointsPrice, car.Id), (Player.FranchisePoints, Player.CurrentCarId));
    }
}
