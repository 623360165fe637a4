using Avalonia.Controls;
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests.MyPlayer;

public sealed class CareerActionsTests
{
    private static MyFranchisePlayer Own => MyPlayerEngine.GetInstance().GetPlayer()!;

    [AvaloniaFact]
    public async Task A_contract_is_signed_when_he_comes_home_and_training_costs_what_was_shown()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleFranchisePlayer.Prosper();
        (Own.HasToNegotiateContract, int before, int shooting) = (true, Own.FranchisePoints, Own.ShootingRating);
        AbstractScreen home = run.Open<MyFranchisePlayerScreen>();
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!)[0]);
        int signed = MyPlayerEngine.GetInstance().GetProposedContractAmount();
        Assert.Equal((before + signed, false), (Own.FranchisePoints, Own.HasToNegotiateContract));

        // Whoever can pay for ten levels is offered them first.
        int price = Own.GetUpgradePrice(0, 10, MyPlayerEngine.GetInstance().MyPlayerMetadata);
        await run.Click(ScreenRun.FindButtons(home.FindControl<Panel>("Ratings")!)[0]);
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!)[^1]);
        Assert.Equal((before + signed - price, shooting + 10), (Own.FranchisePoints, Own.ShootingRating));

        // His card says the same.
        await run.Press("CardButton");
        PlayerDetailsScreen card = await run.WaitFor<PlayerDetailsScreen>();
        Assert.Equal(
            Enumerable.Range(0, MyFranchisePlayer.RatingsCount).Select(index => Figures.Whole(Own.GetRatingByIndex(index))),
            card.FindControl<Panel>("Ratings")!.Children.OfType<RatingLine>().Select(line => line.Children.OfType<TextBlock>().Last().Text));
    }

    [AvaloniaFact]
    public async Task Who_trains_first_is_offered_more_as_soon_as_his_points_are_spent()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleFranchisePlayer.Prosper();
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        (Own.HasToNegotiateContract, Own.FranchisePoints) = (true, Own.GetUpgradePrice(0, 10, engine.MyPlayerMetadata));
        int offer = engine.GetProposedContractAmount();
        AbstractScreen home = run.Open<MyFranchisePlayerScreen>();
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!)[^1]);
        Assert.True(Own.HasToNegotiateContract);

        await run.Click(ScreenRun.FindButtons(home.FindControl<Panel>("Ratings")!)[0]);
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!)[^1]);
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!)[0]);
        Assert.False(Own.HasToNegotiateContract);
        Assert.True(Own.LastNegotiatedContractPrice > offer);
    }

    [AvaloniaFact]
    public async Task Friends_are_read_and_played_with_once_a_day()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen phone = run.Open<MyPlayerFriendsScreen>();
        Assert.False(Own.HasNewMessages);
        await run.Click(ScreenRun.FindButtons(phone.FindControl<Panel>("Friends")!)[0]);
        await run.Press("GameButton");
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!)[1]);
        Assert.Equal((true, 1), (Own.HasDoneActivityToday, Own.FriendGameWins + Own.FriendGameLoses));
        await run.WaitUntil(() => ScreenRun.FindButtons(DialogLayer.Instance.Top!).Count > 0);
        await run.Click(ScreenRun.FindButtons(DialogLayer.Instance.Top!)[^1]);

        await run.Press("GameButton");
        Assert.Null(DialogLayer.Instance.Top);
    }
}
