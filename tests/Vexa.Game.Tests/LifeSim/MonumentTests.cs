/*
 * Follows a trophy from the souvenir list to a monument at the arena. MonumentBuilder takes the
 * arena's money and starts the building, StadiumEngine reports what is still being built, and the
 * text metadata writes the inscription. The tests cover the exact price, the building time, a long
 * list of trophies and when a player's position is mentioned.
 */
using MonumentType = Vexa.Game.LifeSim.StadiumSouvenir.SouvenirMonumentType;
using Section = Vexa.Game.LifeSim.StadiumSouvenir.SouvenirSection;
using SouvenirType = Vexa.Game.LifeSim.Souvenir.SouvenirType;

namespace Vexa.Game.Tests.LifeSim;

public sealed class MonumentTests
{
    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    [Fact]
    public void A_monument_costs_the_arenas_money_takes_a_day_and_survives_a_new_start()
    {
        using TestWorld world = new(seed: 2);
        DataContainer.Instance.AddNewSave();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        Stadium arena = ArenaGameTests.Open(season, 0);
        Souvenir trophy = new(SouvenirType.MVP, team.ListPlayers[0].Id, 1);
        // Brings the balance to one below the price, whatever it was: with a price of 5 and 12 in
        // hand it adds -8 and leaves 4.
        arena.AddMoney(MonumentBuilder.GetPrice(trophy) - 1 - arena.Money, false);
        Assert.False(MonumentBuilder.Build(season, team, trophy, Section.Outdoor, MonumentType.Statue));
        // Now the money is exactly the price. That is enough, and it leaves the 0 checked after
        // the restart.
        arena.AddMoney(1, false);
        Assert.True(MonumentBuilder.Build(season, team, trophy, Section.Outdoor, MonumentType.Statue));

        DataContainer.Instance.RestartGame();
        Assert.Equal(0, Engine.StadiumContainer.GetStadiumByTeamId(team.Id).Money);
        StadiumSouvenir monument = Engine.GetCurrentlyBuildingSouvenir()!;
        Assert.Equal(team.ListPlayers[0].Name, monument.EntityName);
        Assert.Contains(team.ListPlayers[0].Name, monument.Description);

        // Moving the end back by the whole building time does the same as waiting for it, so the
        // monument no longer counts as being built.
        monument.EndBuilding -= StadiumSouvenir.BuildingTime;
        Assert.Null(Engine.GetCurrentlyBuildingSouvenir());
    }

    [Fact]
    public void The_first_trophy_of_a_long_career_is_still_there()
    {
        using TestWorld world = new();
        SmallLeague.Found();
        // Adds 201 trophies, 0 to 200, so a list cut off at 200 would have lost the first. Index 0
        // is the oldest.
        for (int i = 0; i <= 200; i++)
        {
            SouvenirEngine.GetInstance().AddSouvenir(SouvenirType.COTY, $"{i}", null);
        }

        Assert.Equal("0", SouvenirEngine.GetInstance().GetListSouvenirs()[0].Label);
    }

    /// <summary>
    /// The position needs a player who can be found and a trophy that speaks of it: ROY leaves it
    /// out even for a known player.
    /// </summary>
    [Theory]
    [InlineData(SouvenirType.MVP, true, false, "point guard")]
    [InlineData(SouvenirType.MVP, false, false, null)]
    [InlineData(SouvenirType.ROY, true, false, null)]
    [InlineData(SouvenirType.HOF, true, true, "point guard")]
    public void Only_whoever_has_found_his_position_is_remembered_for_it(SouvenirType type, bool isKnown, bool hasRetired, string? position)
    {
        using TestWorld world = new(seed: 2);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        BasketballPlayer player = team.ListPlayers[0];
        // Off the roster and into the hall of fame: FindPlayer has to look there as well, or the
        // HOF row finds nobody.
        if (hasRetired)
        {
            team.ListPlayers.Remove(player);
            season.AddPlayerToHallOfFame(team.Id, player);
        }

        BasketballPlayer? found = MonumentBuilder.FindPlayer(season, isKnown ? player.Id : "somebody");
        Assert.Equal(isKnown, found is not null);
        string text = Engine.StadiumData.GetSouvenirTextMetadata(MonumentType.Plaque, type)!.GenerateDescription(new Souvenir(type, player.Id, 1), "Ida Moss", Section.CenterField, found);

        Assert.Contains("Ida Moss", text);
        // The section CenterField reads as "main hall" in the text.
        Assert.Contains("main hall", text);
        Assert.DoesNotContain("<p>", text);
        // Without an expected position it looks for "guard" instead and wants it missing.
        Assert.Equal(position is not null, text.Contains(position ?? "guard", StringComparison.Ordinal));
    }
}
