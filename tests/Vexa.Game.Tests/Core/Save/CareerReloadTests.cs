/*
 * Checks that closing and reopening a career changes nothing about how it goes on. Each test runs
 * the same seeded world twice, once with restarts and once without, and compares the ends. Equal
 * seeds make any difference the fault of the restart.
 */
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

    [Fact]
    public void Nobodys_life_story_changes_what_the_season_draws()
    {
        Assert.Equal(HireForTwoSummers(isReopened: false), HireForTwoSummers(isReopened: true));
    }

    private static double HireForTwoSummers(bool isReopened)
    {
        using TestWorld world = new(seed: 5);
        for (int summer = 0; summer < 2; summer++)
        {
            FrontOfficeEngine.GenerateCoach(GameAssets.Get<ProceduralTextMetadata>(), []);
            ScoutingEngine.GetInstance().GenerateDraftScout("Whitlock", 0, 40, "Boston");
            if (isReopened)
            {
                DataContainer.Instance.RestartGame();
            }
        }

        // The next number shows where the random sequence stands, so one draw more or less after a
        // restart would change it.
        return RandomExtension.NextDouble();
    }

    private static async Task<byte[]> PlayDays(bool isReopenedDaily)
    {
        using TestWorld world = new(seed: 5);
        await SampleCareer.Found();
        for (int day = 0; day < Days; day++)
        {
            await SampleCareer.Play(1);
            if (isReopenedDaily)
            {
                // Pending saves must be on disk before the restart, as the career goes on from
                // what is read there.
                SaveManager.Flush();
                DataContainer.Instance.RestartGame();
            }
        }

        // Encoding the whole season compares all that a save would hold, not just chosen values.
        return NrbfWriter.Encode(BasketballDataContainer.Instance.GetSeason()!);
    }
}
