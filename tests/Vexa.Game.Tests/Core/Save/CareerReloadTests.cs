namespace Vexa.Game.Tests.Core;

public sealed class CareerReloadTests
{
    private const int Days = 10;

    [Fact]
    public async Task A_career_read_from_its_files_goes_on_like_one_that_was_never_closed()
    {
        byte[] open = await PlayDays(isReopenedDaily: false);
        byte[] reopened = await PlayDays(isReopenedDaily: true);

        Assert.Equal(open, reopened);
    }

    private static async Task<byte[]> PlayDays(bool isReopenedDaily)
    {
        using TestWorld world = new(seed: 5);
        VexaEngine.Init(GameType.Basketball);
        DataContainer.Instance.AddNewSave();
        BasketballTeam team = new("Seattle", "Breakers", "#0A8F8F");
        DataContainer.Instance.SavePlayer(new PlayerProfile { TeamId = team.id });
        BasketballSeason season = await BasketballGenerator.CreateNewSeason(team, new SeasonConfig(), null);
        BasketballDataContainer.Instance.SaveSeason(season, true);
        for (int day = 0; day < Days; day++)
        {
            CareerStepResult result = await VexaEngine.FinishGameDay(BasketballDataContainer.Instance.GetSeason()!, new AnalyticsSender(), true);
            Assert.Null(result.Failure);
            if (isReopenedDaily)
            {
                SaveManager.Flush();
                DataContainer.Instance.RestartGame();
            }
        }

        return NrbfWriter.Encode(BasketballDataContainer.Instance.GetSeason()!);
    }
}
