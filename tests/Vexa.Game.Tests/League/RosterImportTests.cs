/*
 * Checks how RosterImport.Apply puts the names, numbers, pictures and club names of a file into a
 * running career. Players are looked up by their last name and clubs by their city, in the clubs
 * as well as among the free agents and in the minor team. A file's version decides which of its
 * sections count. Names that somebody has chosen through PlayerNaming, ClubNaming or the founding
 * of a club go before those of the file, as does the name of the player as whom a career is
 * played.
 */
namespace Vexa.Game.Tests.League;

public sealed class RosterImportTests
{
    [Theory]
    [InlineData(0.8, "Renamed", 5, "Team 1", null)]
    [InlineData(0.9, "Renamed", 42, "Otters", null)]
    [InlineData(0.91, "Renamed", 42, "Otters", "https://pictures.example/a.png")]
    public void An_imported_file_names_what_its_version_knows(double version, string name, int number, string team, string? avatar)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        List<BasketballPlayer> players = season.ListTeams[1].ListPlayers;
        // Equal numbers make any change visible as the work of the import. Player 4 then gets 42,
        // the very number that the file wants to give to player 0.
        players.ForEach(player => player.JerseyNumber = 5);
        players[3].Name = "Zuzova";
        players[4].JerseyNumber = 42;
        BasketballPlayer freeAgent = SamplePlayers.Create(0);
        (freeAgent.Name, freeAgent.JerseyNumber) = ("Between clubs", 5);
        season.GetFreeAgentsTeam().ListPlayers.Add(freeAgent);

        // The text is built before Apply runs, so its keys hold the names from before the import.
        // The invariant culture keeps the decimal point in the version; a comma would break the
        // JSON.
        RosterImport.Apply(JsonConverter.FromJson<ImportData>($$"""
            {
              "Version": {{version.ToString(System.Globalization.CultureInfo.InvariantCulture)}},
              "Names": { "{{players[0].Name}}": "Renamed", "{{players[1].Name}}": "Old Ostravel", "Zuzova": "Smith", "Between clubs": "Famous" },
              "Jerseys": { "Between clubs": 99, "{{players[0].Name}}": 42, "{{players[1].Name}}": 100 },
              "Avatars": { "{{players[0].Name}}": "https://pictures.example/a.png", "{{players[1].Name}}": "default/../../secret.png" },
              "Teams": { "City 1": " Otters ", "City 2": "X" }
            }
            """)!);

        Assert.Equal((name, number, avatar), (players[0].Name, players[0].JerseyNumber, players[0].AvatarUrl));
        // These entries must change nothing: the names "Old Ostravel" and "Smith", the number 100,
        // though 99 is accepted below, and a picture path that climbs out of its folder.
        Assert.Equal(("Player 1-1", 5, null, "Zuzova"), (players[1].Name, players[1].JerseyNumber, players[1].AvatarUrl, players[3].Name));
        // With version 0.8 player 4 still has his 42. From 0.9 on player 0 takes it over, so
        // player 4 has to give it up.
        Assert.Single(players, player => player.JerseyNumber == 42);
        Assert.Equal(("Famous", number == 42 ? 99 : 5), (freeAgent.Name, freeAgent.JerseyNumber));
        // "Otters" has lost the spaces around it, and the one-letter name "X" is not taken.
        Assert.Equal((team, "Team 2"), (season.ListTeams[1].Name, season.ListTeams[2].Name));
    }

    [Fact]
    public void Who_plays_in_the_minor_team_or_for_nobody_gets_his_new_name_too()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        (BasketballPlayer rookie, BasketballPlayer unsigned) = (season.ListTeams[0].ListPlayers[9], season.ListTeams[1].ListPlayers[9]);
        RosterMoves.SendToMinorTeam(season.ListTeams[0], rookie);
        season.ListTeams[1].ListPlayers.Remove(unsigned);
        season.GetFreeAgentsTeam().AddNewPlayer(unsigned);

        RosterImport.Apply(new ImportData { Version = 1, Names = new() { [rookie.Name] = "Young", [unsigned.Name] = "Free" } });
        // From here on both players are looked up by id in the containers, because the references
        // from above would not show whether the new names outlast the career in memory.
        GameWorld.Current.ForgetCareer();

        Assert.Equal("Young", DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!.GetPlayerById<BasketballPlayer>(rookie.Id)?.Name);
        Assert.Equal("Free", BasketballDataContainer.Instance.GetSeason()!.GetFreeAgentsTeam().GetBasketballPlayerById(unsigned.Id)?.Name);
    }

    [Fact]
    public void A_second_set_of_names_takes_the_place_of_the_first()
    {
        using TestWorld world = new(seed: 1);
        BasketballPlayer player = SmallLeague.Found().ListTeams[0].ListPlayers[0];
        (player.FirstName, player.Name) = ("Saul", "Abara");

        RosterImport.Apply(new ImportData { Version = 1, Names = new() { ["Abara"] = "Cold Soup Abara" } });
        Assert.Equal(("", "Cold Soup Abara"), (player.FirstName, player.Name));

        // The key is still the name from before the first import. Comparing it with the current
        // name, "Cold Soup Abara", would not find him.
        RosterImport.Apply(new ImportData { Version = 1, Names = new() { ["Abara"] = "Kofi Abara" } });
        Assert.Equal("Kofi Abara", player.Name);
    }

    [Theory]
    [InlineData("Tom Abara")]
    [InlineData("Kim")]
    public void Whom_somebody_has_named_himself_keeps_his_name(string chosen)
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam club = SmallLeague.Found().ListTeams[1];
        BasketballPlayer player = club.ListPlayers[0];
        ImportData names = new() { Version = 1, Names = new() { ["Abara"] = "Kofi Abara", ["Kim"] = "Ana Kim" }, Teams = new() { [club.City] = "Otters" } };

        // Who only changes a number has chosen no name.
        player.Name = "Abara";
        PlayerNaming.Rename(player, "Abara", "", "7");
        RosterImport.Apply(names);
        Assert.Equal(("Kofi Abara", "Otters"), (player.Name, club.Name));

        PlayerNaming.Rename(player, chosen, "", "7");
        // The city stays the same, so the file's entry still fits the club and only the chosen
        // name can keep "Otters" away. Likewise "Kim" is itself a key of the file and would
        // otherwise become "Ana Kim".
        ClubNaming.Rename(club, club, "Herons", club.City, "Bram");
        RosterImport.Apply(names);
        Assert.Equal((chosen, "Herons"), (player.Name, club.Name));
    }

    [Theory]
    [InlineData("Foghorns", "Foghorns")]
    [InlineData("Beacons", "Otters")]
    public void A_club_keeps_the_name_that_its_founder_has_typed(string name, string kept)
    {
        using TestWorld world = new(seed: 1);
        City boston = DataContainer.Instance.GetTeamData().ListCities.First(city => city.Name == "Boston");
        BasketballTeam club = new CareerPlan { City = boston, TeamName = name, Rules = new CareerRules() }.CreateTeam();
        // The import can reach the new club only as a member of the season, so it joins before
        // Apply.
        SmallLeague.Found().AddNewTeam(club);

        RosterImport.Apply(new ImportData { Version = 1, Teams = new() { ["Boston"] = "Otters" } });

        Assert.Equal(kept, club.Name);
    }

    [Fact]
    public void The_player_as_whom_a_career_is_played_keeps_his_name()
    {
        using TestWorld world = new(seed: 1);
        BasketballPlayer player = SmallLeague.Found(new SeasonConfig { IsMyFranchisePlayerMode = true }).ListTeams[0].ListPlayers[0];
        MyPlayerEngine.GetInstance().ImportGameSave(new MyFranchisePlayer(player.Id));
        player.Name = "Milo Abara";

        RosterImport.Apply(new ImportData { Version = 1, Names = new() { ["Abara"] = "Kofi Abara" } });

        Assert.Equal("Milo Abara", player.Name);
    }
}
