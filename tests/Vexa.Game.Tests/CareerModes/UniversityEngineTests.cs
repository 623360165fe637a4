/*
 * Checks the universities that UniversityEngine generates for a career: that they survive a
 * restart, how they are ranked, and what they do to a prospect. Generation comes first, since the
 * lists and lookups work on its result. The last test needs no engine and applies UniversityData
 * directly to a player.
 */
namespace Vexa.Game.Tests.CareerModes;

public class UniversityEngineTests
{
    [Fact]
    public void A_career_has_twenty_universities_which_survive_a_restart()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        UniversityEngine engine = UniversityEngine.GetInstance();
        engine.GenerateUniversitiesForTeams(["Varga"]);
        List<UniversityData> universities = engine.GetListUniversities();
        universities[3].Friendship = 7;
        universities[12].OverrideName = "Home Court College";
        // Changes live in memory until this save. The engine is fetched again after the restart,
        // so that the values below come from what was stored.
        engine.SaveListUniversitiesSync();
        DataContainer.Instance.RestartGame();

        engine = UniversityEngine.GetInstance();

        Assert.Equal(Enumerable.Range(0, 20), engine.GetListUniversities().Select(university => university.Id));
        Assert.Equal(10, engine.GetListUniversities().Count(university => university.IsInFirstLeague));
        // The friendship was set to 7 and comes back as 5.
        Assert.Equal(5, engine.GetUniversityById(3)?.Friendship);
        Assert.Equal("Home Court College", engine.GetUniversityName(engine.UniversityMetadatas.ListMetadatas[12], null));
    }

    [Fact]
    public void The_ranking_lists_the_first_league_before_the_second()
    {
        using TestWorld world = new(seed: 1);
        UniversityEngine engine = UniversityEngine.GetInstance();
        engine.GenerateUniversitiesForTeams(["Varga"]);
        engine.GetUniversityById(15)!.Ranking = 0;
        engine.GetUniversityById(4)!.Ranking = 30;

        List<int> ranked = [.. engine.GetRankedListUniversities().Select(university => university.Id)];

        // League goes before ranking: 4 drops behind 9 with its ranking of 30 but stays ahead of
        // 15, which has ranking 0 in the second league.
        Assert.Equal([0, 1, 2, 3, 5, 6, 7, 8, 9, 4, 15, 10], ranked.Take(12));
    }

    [Fact]
    public void Only_the_first_league_leaves_its_mark_on_a_prospect()
    {
        using TestWorld world = new(seed: 1);
        BasketballPlayer player = new() { BaseDefenseReboundsPerGame = 2 };

        new UniversityData(0, "Varga", 0, isFirstLeague: false) { FirstStrategy = 1, SecondStrategy = 1 }.ApplySpecialtiesOnPlayer(player);
        Assert.Equal(2, player.BaseDefenseReboundsPerGame);

        // The same player is used again, so the step from 2 to 3 comes from this call alone.
        new UniversityData(0, "Varga", 0, isFirstLeague: true) { FirstStrategy = 1, SecondStrategy = 1 }.ApplySpecialtiesOnPlayer(player);
        Assert.Equal(3, player.BaseDefenseReboundsPerGame);
    }
}
