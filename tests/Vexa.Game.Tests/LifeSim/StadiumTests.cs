namespace Vexa.Game.Tests.LifeSim;

public class StadiumTests
{
    [Fact]
    public void Money_never_falls_below_zero_and_only_games_count_as_the_seasons_earnings()
    {
        using TestWorld world = new(seed: 1);
        Stadium stadium = new("team", "Comets Stadium");

        stadium.AddMoney(193, isGameEarning: true);
        stadium.AddMoney(-500, isGameEarning: false);

        Assert.Equal(0, stadium.Money);
        Assert.Equal([193], stadium.ListSeasonEarnings);

        StadiumEngine.GetInstance().OnSeasonEnded([stadium], "team");
        Assert.Empty(stadium.ListSeasonEarnings);
    }

    [Fact]
    public async Task Every_team_of_a_new_league_finds_its_stadium_again_after_a_restart()
    {
        using TestWorld world = new(seed: 1);
        DataContainer.Instance.AddNewSave();
        SportsTeam[] teams = [new BasketballTeam("Dallas", "Comets", "#102030"), new BasketballTeam("Boston", "Owls", "#302010")];

        await StadiumEngine.GetInstance().GenerateStadiumsForTeams(teams, ["Varga"], ["{0} Stadium"]);
        DataContainer.Instance.RestartGame();

        IStadiumContainer stadiums = StadiumEngine.GetInstance().StadiumContainer;
        Assert.Equal("Owls Stadium", stadiums.GetStadiumByTeamId(teams[1].id).Name);
        Assert.Null(stadiums.GetNullableStadiumByTeamId("unknown"));
    }
}
