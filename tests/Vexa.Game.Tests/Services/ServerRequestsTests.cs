/*
 * Sends one gift of 300 points through ServerRequests while the backend answers, never gets the
 * question, or loses its answer. A restart follows in each case, and FinishOpen after the login
 * must settle whatever stayed open. In the end the points have come once and the item is gone.
 */
namespace Vexa.Game.Tests.Services;

public sealed class ServerRequestsTests
{
    private static BasketballTeam Team => BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;

    [Theory]
    [InlineData(Loss.None)]
    [InlineData(Loss.Question)]
    [InlineData(Loss.Answer)]
    public async Task A_gift_comes_once_wherever_the_game_ends(Loss loss)
    {
        using TestWorld world = new();
        DataContainer.Instance.Open(GameType.Basketball);
        await SampleCareer.Found();
        await BackendAccount.Instance.Login();
        int points = Team.TrainingPoints;
        string item = Assert.Single(BackendAccount.Instance.LastInventory!).ItemInstanceId;
        GiftRequest gift = new() { ItemInstanceId = item, TrainingPoints = 300 };
        if (loss == Loss.None)
        {
            // Two clicks at the same time for one item: exactly one may report true.
            bool?[] clicks = await Task.WhenAll(ServerRequests.Send(gift), ServerRequests.Send(new GiftRequest { ItemInstanceId = item, TrainingPoints = 300 }));
            Assert.Single(clicks, isGiven => isGiven == true);
        }
        else
        {
            // For Answer the backend consumes the item and then fails, for Question it fails
            // without consuming. The caller sees the same lost line in both.
            BackendAccount.Instance.Backend = TroubledBackend.Create(nameof(IGameBackend.ConsumeItem), carriesOut: loss == Loss.Answer, () =>
                throw new BackendException("The line is dead.") { IsLost = true });
            // Null means undecided, neither given nor refused, so no points may come yet.
            Assert.Null(await ServerRequests.Send(gift));
            Assert.Equal(points, Team.TrainingPoints);
        }

        using IDisposable nextStart = world.Restart();
        DataContainer.Instance.Open(GameType.Basketball);
        // Before the login nothing can be settled, and the open request must survive this attempt.
        Assert.Empty(await ServerRequests.FinishOpen());
        await BackendAccount.Instance.Login();
        Assert.Equal(loss == Loss.None ? 0 : 1, (await ServerRequests.FinishOpen()).Count);
        Assert.Equal(points + 300, Team.TrainingPoints);
        Assert.Empty(await ServerRequests.FinishOpen());
        Assert.Empty((await BackendAccount.Instance.LoadPlayerItems())!);
        // The item is used up by now, so a new request for it is a clear refusal and pays nothing.
        Assert.False(await ServerRequests.Send(new GiftRequest { ItemInstanceId = item, TrainingPoints = 300 }));
        Assert.Equal(points + 300, Team.TrainingPoints);
    }

    public enum Loss
    {
        None,
        Question,
        Answer,
    }
}
