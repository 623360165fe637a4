/*
 * Tests the operations that change a running career from outside a game: legends from the shop,
 * rewards of random events, a coach's move, imported rosters and the jumps of the developer menu.
 * Most call a static method of VexaEngine or DevMenu on a season from SmallLeague and then compare
 * the teams and the stored player. The season must be founded inside a TestWorld first, because
 * DataContainer.Instance, which these operations share, belongs to that world's state.
 */
using static Vexa.Game.LifeSim.RandomEventReward;

namespace Vexa.Game.Tests.Core;

public sealed class CareerOperationsTests
{
    private static DataContainer Container => DataContainer.Instance;

    [Fact]
    public void The_shop_delivers_its_queue_and_other_legends_never_twice()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0], other = season.ListTeams[1];
        List<BasketballPlayer> pool = BasketballDataContainer.Instance.GetExistingPlayers()[SportsTeam.FREE_AGENTS_NAME];
        // A copy of the order at the start, since deliveries take legends off the queue.
        List<string> queue = [.. Container.GetPlayer()!.GetListIapLegendsQueue(pool)];

        Assert.Equal(queue[0], Add(team, isFromShop: true, null, null).uniqueId);
        // The position "-1" asks for none in particular, just like null, so the next in the queue
        // comes.
        Assert.Equal(queue[1], Add(team, isFromShop: true, "-1", null).uniqueId);
        Assert.Equal(BasketballPlayer.POSITION_CENTER, ((BasketballPlayer)Add(team, isFromShop: true, "4", null)).Position);
        SportsPlayer wanted = Add(other, isFromShop: false, null, queue[2]);
        Assert.Equal((queue[2], 2, 0), (wanted.uniqueId, wanted.currentContract!.duration, wanted.currentContract.money));
        // The first two are gone, but the third, given to another club by id and not by the shop,
        // is still at the head of the queue.
        Assert.Equal(queue[2], Container.GetPlayer()!.GetListIapLegendsQueue(pool)[0]);

        // Goes on until the team has eight legends, so that a repeated one would show.
        while (team.ListPlayers.Count(player => player.IsLegendary()) < 8)
        {
            Add(team, isFromShop: false, null, null);
        }

        Assert.Distinct(team.ListPlayers.Where(player => player.IsLegendary()).Select(player => player.uniqueId));
        Assert.Distinct(season.GetAllListPlayers().Select(player => player.id));

        SportsPlayer Add(BasketballTeam club, bool isFromShop, string? position, string? id) =>
            VexaEngine.AddLegendaryPlayerToTeam(season, club, isFromShop, position, id)!;
    }

    /// <summary>
    /// The changes start from 500 points, 50 fans, morale 50 and energy 100. Training points stop
    /// at 0 and skill points at 1000. The empty text means that nothing may change, and followers
    /// show up as morale.
    /// </summary>
    [Theory]
    [InlineData(RewardType.TRAINING_POINTS, 30, "points 530")]
    [InlineData(RewardType.TRAINING_POINTS, -900, "points 0")]
    [InlineData(RewardType.FANS, 7, "fans 57")]
    [InlineData(RewardType.SKILL_POINTS, 5000, "skill 1000")]
    [InlineData(RewardType.SKILL_POINTS, -5, "")]
    [InlineData(RewardType.MORALE, -10, "hero's morale 40")]
    [InlineData(RewardType.FOLLOWERS, 10, "hero's morale 60")]
    [InlineData(RewardType.ENERGY, -20, "hero's energy 80")]
    [InlineData(RewardType.POPULARITY, 3, "hero's fans 3")]
    public async Task An_answer_changes_what_it_promises_and_nothing_else(RewardType type, int value, string change)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        BasketballPlayer hero = team.ListPlayers[2];
        // The first choice is empty and the second holds the rewards, so index 1 below must pick
        // the right one. The extra OTHER_EVENT reward supplies the id that the call returns.
        RandomEvent happening = new()
        {
            Id = "rain",
            IsUnique = true,
            SelectedPlayer = hero,
            ListChoices = [new(), new() { ListRewards = [new() { RewardValueType = type, RewardValue = value }, new() { RewardValueType = RewardType.OTHER_EVENT, RandomEventId = "flood" }] }],
        };
        HashSet<string> before = Describe();

        Assert.Equal("flood", await VexaEngine.ApplyRandomEventRewards(season, team, happening, 1));

        // Lines that stayed the same drop out, which leaves the changed ones with their new
        // values. A second change anywhere in the list would make the text longer.
        Assert.Equal(change, string.Join(", ", Describe().Except(before)));
        // The event is unique, so its id is remembered with the player.
        Assert.Equal(["rain"], Container.GetPlayer()!.ListUniqueEvents);

        HashSet<string> Describe() =>
        [
            "points " + team.TrainingPoints, "fans " + team.Popularity, "skill " + team.SkillPoints,
            "hero's morale " + hero.morale, "hero's energy " + hero.energy, "hero's fans " + hero.popularity,
            "the others' morale " + team.ListPlayers.Except([hero]).Sum(player => player.morale),
        ];
    }

    [Fact]
    public void A_coach_keeps_his_points_and_name_in_a_new_town()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam former = season.ListTeams[0], next = season.ListTeams[1];
        former.coachName = "Whitlock";
        // Takes the 500 points down to 40, a value that the next club wouldn't have by itself.
        former.AddTrainingPoints(-460);

        VexaEngine.ChangeTeamInCareerMode(season, former, next);

        Assert.Equal((40, 40), (former.TrainingPoints, next.TrainingPoints));
        Assert.Equal("Whitlock", next.coachName);
        // The club he leaves gets a coach with another name, so the same man doesn't stand at two
        // clubs.
        Assert.NotEqual("Whitlock", former.coachName);
        Assert.Equal((next.id, 4), (Container.GetPlayerTeamId(), Container.GetPlayer()!.OwnerReputation));
    }

    [Fact]
    public void A_coach_does_not_get_rid_of_his_rival_by_moving()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam first = season.ListTeams[0], second = season.ListTeams[1], rival = season.ListTeams[2];
        rival.coachName = "Lowe";
        // A rivalry is stored at both clubs, so it has to be entered twice here and moved at both
        // ends later.
        first.CreateNewRival(rival.id);
        rival.CreateNewRival(first.id);

        VexaEngine.ChangeTeamInCareerMode(season, first, second);
        // The old club is free of it, and the rival now points to the new one.
        Assert.Equal((null, rival.id, second.id), (first.rivalTeamId, second.rivalTeamId, rival.rivalTeamId));

        VexaEngine.ChangeTeamInCareerMode(season, second, rival);
        // He takes over the rival's own club. The rival coach Lowe changes to the club he left, so
        // the two still face each other.
        Assert.Equal((second.id, "Lowe"), (rival.rivalTeamId, second.coachName));
    }

    /// <summary>
    /// Version 0.8 brings names alone, 0.9 adds numbers and team names, and 0.91 adds pictures.
    /// What a version doesn't know keeps its old value.
    /// </summary>
    [Theory]
    [InlineData(0.8, "Renamed", 5, "Team 1", null)]
    [InlineData(0.9, "Renamed", 42, "Otters", null)]
    [InlineData(0.91, "Renamed", 42, "Otters", "https://pictures.example/a.png")]
    public void An_imported_file_names_what_its_version_knows(double version, string name, int number, string team, string? avatar)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        List<BasketballPlayer> players = season.ListTeams[1].ListPlayers;
        // A common number, so that 5 in the result means that the import left it alone.
        players.ForEach(player => player.JerseyNumber = 5);
        players[3].name = "Zuzova";

        // In this raw string single braces are JSON and double ones insert a value. The invariant
        // culture keeps the decimal point of the version, which would be a comma in some languages
        // and break the JSON.
        VexaEngine.ImportRostersData(JsonConverter.FromJson<ImportData>($$"""
            {
              "Version": {{version.ToString(System.Globalization.CultureInfo.InvariantCulture)}},
              "Names": { "{{players[0].name}}": "Renamed", "{{players[1].name}}": "Old Ostravel", "Zuzova": "Smith" },
              "Jerseys": { "{{players[0].name}}": 42, "{{players[1].name}}": 99 },
              "Avatars": { "{{players[0].name}}": "https://pictures.example/a.png", "{{players[1].name}}": "default/../../secret.png" },
              "Teams": { "City 1": " Otters ", "City 2": "X" }
            }
            """)!);

        Assert.Equal((name, number, avatar), (players[0].name, players[0].JerseyNumber, players[0].AvatarUrl));
        // The entries for these two players are turned down in all three versions: name, number 99
        // and picture path leave no trace.
        Assert.Equal(("Player 1-1", 5, null, "Zuzova"), (players[1].name, players[1].JerseyNumber, players[1].AvatarUrl, players[3].name));
        // Spaces around a team name are cut off, and "X" isn't accepted as one.
        Assert.Equal((team, "Team 2"), (season.ListTeams[1].name, season.ListTeams[2].name));
    }

    [Fact]
    public async Task Time_travel_stops_a_day_before_the_seasons_part_ends()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        Assert.True((await DevMenu.AdvanceXDays(season, 5)).IsDone);
        Assert.Equal(5, season.currentDay);

        Assert.True((await DevMenu.OnAdvanceToPlayoffsClick(season)).IsDone);
        Assert.Equal((81, false), (season.currentDay, season.isInPlayoffs));
        Assert.True((await DevMenu.SkipPlayoffs(season)).IsDone);
        // Outside the playoffs the call reports that it is done but doesn't move the day.
        Assert.Equal(81, season.currentDay);

        await SampleCareer.Play(1);
        // The same call as before now takes effect, because the season has been played on past day
        // 81.
        Assert.True((await DevMenu.SkipPlayoffs(season)).IsDone);
        Assert.True(season.IsSeasonComplete());
    }
}
