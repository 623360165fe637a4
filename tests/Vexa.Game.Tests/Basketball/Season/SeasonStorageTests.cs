/*
 * Checks that a save keeps the season as it was when saving began, that a discarded match stays
 * gone, and that roster names which are paths are refused. Calling RestartGame between writing and
 * reading makes the data come from storage instead of the objects the test still holds.
 */
namespace Vexa.Game.Tests.Basketball;

public class SeasonStorageTests
{
    [Fact]
    public async Task A_season_is_stored_as_it_stood_when_saving_began()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        Task saving = BasketballDataContainer.Instance.SaveSeasonAsync(true);
        // The task may still be running here, yet the stored season must keep the old name, "Team
        // 0".
        season.ListTeams[0].Name = "Changed while saving";
        await saving;

        DataContainer.Instance.RestartGame();

        BasketballSeason stored = BasketballDataContainer.Instance.GetSeason()!;
        Assert.NotSame(season, stored);
        Assert.Equal("Team 0", stored.ListTeams[0].Name);
    }

    [Fact]
    public void A_match_given_up_does_not_come_back()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballGame game = new(season.ListTeams[0], season.ListTeams[1], false, false);
        BasketballDataContainer.Instance.SaveCurrentGame(game);
        DataContainer.Instance.RestartGame();
        Assert.Equal(season.ListTeams[1].Id, BasketballDataContainer.Instance.GetCurrentGame()?.VisitorTeam.Id);

        // The match is saved again and cleared without a restart between, so the later null has to
        // win over the earlier write.
        BasketballDataContainer.Instance.SaveCurrentGame(game);
        BasketballDataContainer.Instance.SaveCurrentGame(null);
        DataContainer.Instance.RestartGame();

        Assert.Null(BasketballDataContainer.Instance.GetCurrentGame());
    }

    [Theory]
    [InlineData("../teams")]
    [InlineData("/etc/hosts")]
    public void A_rosters_name_is_no_path(string name)
    {
        using TestWorld world = new();
        Assert.Throws<ArgumentException>(() => BasketballDataContainer.Instance.GetExistingPlayers(name));
    }
}
