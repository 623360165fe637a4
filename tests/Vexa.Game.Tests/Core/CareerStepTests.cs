namespace Vexa.Game.Tests.Core;

public sealed class CareerStepTests
{
    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    [Fact]
    public async Task A_step_that_fails_late_has_never_happened()
    {
        using TestWorld world = new(seed: 1);
        VexaEngine.Init(GameType.Basketball);
        await SampleCareer.Found();
        await SampleCareer.Play(1);
        byte[] before = NrbfWriter.Encode(Season);

        CareerStepResult result = await CareerStep.Run(async () =>
        {
            await SampleCareer.Play(1);
            throw new InvalidOperationException("The lights went out.");
        });

        Assert.Equal("The lights went out.", result.Failure?.Message);
        Assert.Equal(before, NrbfWriter.Encode(Season));
        await SampleCareer.Play(1);
        Assert.Equal(2, Season.currentDay);
    }

    [Fact]
    public async Task Steps_started_side_by_side_take_turns()
    {
        using TestWorld world = new(seed: 1);
        VexaEngine.Init(GameType.Basketball);
        await SampleCareer.Found();

        await Task.WhenAll(Enumerable.Range(0, 4).Select(_ => SampleCareer.Play(1)));

        Assert.Equal((4, 4 * 8), (Season.currentDay, Season.ListTeamsStats.Sum(stats => stats.wins)));
        Assert.False(world.World.IsBusy);
    }
}
