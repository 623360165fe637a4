/*
 * Checks when achievements may be unlocked and that each unlock is stored, reported and rewarded
 * once. The tests share the engine instance and a season founded in a fresh world, whose settings
 * the theory changes to decide whether coach or franchise-player milestones count.
 */
namespace Vexa.Game.Tests.CareerModes;

public sealed class AchievementsEngineTests : IDisposable
{
    /// <summary>
    /// Field initialisers run in written order, so the world must stay above the season that is
    /// founded in it. xUnit creates the class anew for each test case, and Dispose ends that world.
    /// </summary>
    private readonly TestWorld world = new();
    private readonly BasketballSeason season = SmallLeague.Found();

    public void Dispose() => world.Dispose();

    private static AchievementsEngine Engine => AchievementsEngine.GetInstance();

    [Fact]
    public void What_was_unlocked_stays_and_is_told_once()
    {
        Assert.True(Engine.UnlockAchievement(season, Milestone.Titles1, true));
        Assert.False(Engine.UnlockAchievement(season, Milestone.Titles1, true));

        Assert.Equal(["titles_1"], Engine.ListAchievementsToUnlock);
        Assert.Equal(["titles_1"], DataContainer.Instance.DataSaver.Load<List<string>>("PREFS_UNLOCKED_ACHIEVEMENTS", false));
        // The tuple is evaluated from left to right: the one successful unlock gave 1 point and
        // the repeated one none, then adding 10 makes 11.
        Assert.Equal((1, 11), (Engine.GetPlayerXp(), AddXp(10)));

        static int AddXp(int xp)
        {
            Engine.AddPlayerXp(xp);
            return Engine.GetPlayerXp();
        }
    }

    /// <summary>A franchise player wins nothing that is meant for coaches.</summary>
    [Theory]
    [InlineData("", true, true)]
    [InlineData("scenario", false, false)]
    [InlineData("god", false, false)]
    [InlineData("offline", false, false)]
    [InlineData("college", false, false)]
    [InlineData("player", false, true)]
    public void Only_careers_under_equal_terms_unlock_something(string kind, bool ofCoach, bool ofPlayer)
    {
        SeasonConfig config = season.GetSeasonConfig();
        (config.ScenarioId, config.IsGodMode, config.CanPlayMpMode) = (kind == "scenario" ? kind : null, kind == "god", kind != "offline");
        config.SpecialSelectedGameMode = kind == "college" ? SeasonConfig.SpecialGameMode.College : SeasonConfig.SpecialGameMode.None;
        config.IsMyFranchisePlayerMode = kind == "player";

        // The first milestone is meant for coaches and the second for a franchise player, so the
        // "player" row refuses one and grants the other.
        Assert.Equal((ofCoach, ofPlayer), (Engine.UnlockAchievement(season, Milestone.SeasonWins10, false), Engine.UnlockAchievement(season, Milestone.OwnRatings455, false)));
        Assert.Equal(ofCoach, AchievementsEngine.CanUnlockAchievementsInSave(season));
    }
}
