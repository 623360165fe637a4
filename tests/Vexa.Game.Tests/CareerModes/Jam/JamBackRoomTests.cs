namespace Vexa.Game.Tests.CareerModes;

public sealed class JamBackRoomTests
{
    private const int Purse = 10000;

    public static TheoryData<JamActivity, Action<BasketballSeason, BasketballTeam>, string> Obstacles => new()
    {
        { JamActivity.Healing, (_, team) => team.AddTrainingPoints(JamBackRoom.Prices[JamActivity.Healing] - 1 - Purse), "jam_price_error" },
        { JamActivity.Healing, (_, _) => { }, "jam_heal_error" },
        { JamActivity.EnergyDrink, (_, team) => team.ApplyEnergyBonus(100), "jam_energy_error" },
        { JamActivity.StolenPayroll, (_, team) => team.TeamMoney = 200, "jam_steal_payroll_error_none" },
        { JamActivity.MakeAllStar, (_, team) => team.ListPlayers.ForEach(player => player.PlayerLevel = 3), "jam_make_as_error" },
        { JamActivity.RookieContract, (_, team) => team.ListPlayers.ForEach(player => player.PlayerLevel = 0), "jam_force_rookie_contract_error_none" },
        {
            JamActivity.Merge,
            (season, team) => BasketballDataContainer.Instance.SaveCurrentGame(new BasketballGame(team, season.ListTeams[1], false, false)),
            "jam_game_progress_error"
        },
    };

    [Theory]
    [MemberData(nameof(Obstacles))]
    public async Task What_can_not_be_done_says_why_and_costs_nothing(JamActivity activity, Action<BasketballSeason, BasketballTeam> prepare, string reason)
    {
        using TestWorld world = new();
        (BasketballSeason season, BasketballTeam team) = Found();
        prepare(season, team);
        int points = team.TrainingPoints;
        JamBackRoom room = new(season, team);

        Assert.Equal(reason, room.GetRefusal(activity));
        await Assert.ThrowsAsync<InvalidOperationException>(() => DoAnything(room, season, team, activity));
        Assert.Equal(points, team.TrainingPoints);
    }

    [Fact]
    public async Task Of_two_players_comes_one_with_the_better_of_both_and_the_roster_is_full_again()
    {
        using TestWorld world = new();
        (BasketballSeason season, BasketballTeam team) = Found(isWomenLeague: true);
        team.ListPlayers.RemoveRange(10, team.ListPlayers.Count - 10);
        (BasketballPlayer first, BasketballPlayer second) = (team.ListPlayers[0], team.ListPlayers[4]);
        (first.Name, second.Name) = ("Abcdef", "Ghijk");
        first.CurrentContract = new SportsContract(1, 7, false, false);
        (first.Potential, second.BaseBlocksPerGame) = (SportsPlayer.MaxPotential, 3);

        BasketballPlayer merged = PlayerMerger.Merge(season, first, second);
        Assert.True((await new JamBackRoom(season, team).Merge(first, second, merged)).IsDone);

        Assert.Equal("Abcghi", merged.Name);
        Assert.Equal((18, SportsPlayer.GenderFemale, 3, 7.0), (merged.Age, merged.Gender, merged.CurrentContract!.RemainingDuration, merged.CurrentContract.Money));
        Assert.Equal(0, merged.PlayedGames);
        Assert.Equal(SportsPlayer.MaxPotential, merged.Potential);
        Assert.True(merged.BaseBlocksPerGame >= 3);
        Assert.Equal(10, team.ListPlayers.Count);
        Assert.Contains(merged, team.ListPlayers);
        Assert.DoesNotContain(team.ListPlayers, player => player == first || player == second);
        Assert.Equal(Purse - JamBackRoom.Prices.MergeTp, team.TrainingPoints);
    }

    [Fact]
    public async Task A_journey_through_time_ends_on_the_draft_day_and_goes_on_after_the_draft()
    {
        using TestWorld world = new();
        (BasketballSeason season, BasketballTeam team) = Found();
        await DevMenu.AdvanceXDays(season, 57);
        JamBackRoom room = new(season, team);

        Assert.True((await room.TravelThroughTime()).IsDone);
        Assert.Equal(season.DraftDay, season.CurrentDay);
        Assert.Equal("jam_time_travel_error_draft", room.GetRefusal(JamActivity.TimeTravel));
        Assert.Equal(season.DraftDay - 57, DataContainer.Instance.GetPlayer()!.GamesInSession);

        Assert.True((await (await DraftRoom.Open(season)).PlayToEnd()).IsDone);
        Assert.True((await room.TravelThroughTime()).IsDone);
        Assert.Equal(season.DraftDay + JamBackRoom.DaysTraveled, season.CurrentDay);
        Assert.Equal(Purse - 2 * JamBackRoom.Prices.TimeTravelTp, team.TrainingPoints);
        Assert.Equal("jam_time_travel_error", room.GetRefusal(JamActivity.TimeTravel));
    }

    [Fact]
    public async Task A_journey_that_fails_is_taken_back_and_not_paid()
    {
        using TestWorld world = new();
        (BasketballSeason season, BasketballTeam team) = Found();
        await DevMenu.AdvanceXDays(season, 3);
        season.ListTeams[5].ListPlayers.Clear();

        Assert.False((await new JamBackRoom(season, team).TravelThroughTime()).IsDone);

        BasketballSeason restored = BasketballDataContainer.Instance.GetSeason()!;
        Assert.Equal((3, Purse), (restored.CurrentDay, restored.GetTeamById(team.Id)!.TrainingPoints));
    }

    [Fact]
    public async Task Retired_players_are_replaced_until_summer()
    {
        using TestWorld world = new();
        (BasketballSeason season, BasketballTeam team) = Found();
        JamBackRoom room = new(season, team);
        for (int i = 0; i < 5; i++)
        {
            Assert.True((await room.Retire(team.ListPlayers[0])).IsDone);
        }

        Assert.Equal(10, team.ListPlayers.Count);
        Assert.Equal(Purse - 5 * JamBackRoom.Prices.ForceRetireTp, team.TrainingPoints);
    }

    [Fact]
    public void A_fuse_is_free_once_its_condition_is_met_and_switches_only_its_own_rule()
    {
        using TestWorld world = new();
        (BasketballSeason season, BasketballTeam team) = Found();
        Assert.All(JamFuse.All, fuse => Assert.False(fuse.IsFree(team)));

        team.ListPlayers[2].ListTitles.Add(BasketballPlayer.TitleDefenderYear);
        JamFuse free = Assert.Single(JamFuse.All, fuse => fuse.IsFree(team));
        free.Switch(season, true);

        Assert.True(season.GetSeasonConfig() is { IsSuperBlockEnabled: true, IsSuperStealEnabled: false, IsSuperLegendsMode: false, AreLongRookieContractsEnabled: false });

        team.ListPlayers[2].ListTitles.Clear();
        Assert.True(free.CanSwitch(season, team));
        free.Switch(season, false);
        Assert.False(free.CanSwitch(season, team));
    }

    [Fact]
    public async Task A_jam_career_reaches_its_second_year_with_all_that_the_back_room_sells()
    {
        using TestWorld world = new();
        BasketballSeason season = await SampleCareer.Found(new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.Jam });
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        JamBackRoom room = new(season, team);
        HashSet<JamActivity> done = [];
        team.ListPlayers[3].GetAnInjury(true);
        while (!season.IsSeasonComplete())
        {
            if (season.IsDraftOpen)
            {
                Assert.True((await (await DraftRoom.Open(season)).PlayToEnd()).IsDone);
            }

            foreach (JamActivity activity in Enum.GetValues<JamActivity>())
            {
                team.AddTrainingPoints(Purse);
                if ((activity == JamActivity.TimeTravel || !done.Contains(activity)) && room.GetRefusal(activity) is null)
                {
                    Assert.True((await DoAnything(room, season, team, activity)).IsDone);
                    done.Add(activity);
                }
            }

            Assert.True((await DayClosing.Close(season)).IsDone);
        }

        Assert.Equal(Enum.GetValues<JamActivity>().Length, done.Count);
        Assert.True(season.HasDraftedPlayers);
        Assert.True((await SeasonClosing.Close(season)).Outcome.IsDone);
        while (season.OffseasonDay < GameConsts.OffseasonMinDays)
        {
            Assert.True((await Offseason.AdvanceDay(season)).IsDone);
        }

        Assert.True((await Offseason.StartPreseason(season)).IsDone);
        Assert.True(season.IsPreseason);
        Assert.Equal("jam_time_travel_error", room.GetRefusal(JamActivity.TimeTravel));
        Assert.All(season.ListTeams, club => Assert.InRange(club.ListPlayers.Count, 10, 20));
    }

    private static (BasketballSeason Season, BasketballTeam Team) Found(bool isWomenLeague = false)
    {
        BasketballSeason season = SmallLeague.Found(new SeasonConfig
        {
            Is16TeamsLeague = true,
            IsWomenLeague = isWomenLeague,
            SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.Jam,
        });
        BasketballTeam team = season.ListTeams[0];
        team.AddTrainingPoints(Purse - team.TrainingPoints);
        return (season, team);
    }

    private static Task<CareerStepResult> DoAnything(JamBackRoom room, BasketballSeason season, BasketballTeam team, JamActivity activity) => activity switch
    {
        JamActivity.RookieContract => room.ForceRookieContract(team.ListPlayers[0]),
        JamActivity.Injury => room.Injure(season.ListTeams[1], season.ListTeams[1].ListPlayers[0]),
        JamActivity.Retirement => room.Retire(team.ListPlayers[0]),
        JamActivity.StolenPayroll => room.StealPayroll(season.ListTeams[1]),
        JamActivity.EnergyDrink => room.ServeEnergyDrink(),
        JamActivity.Merge => room.Merge(team.ListPlayers[0], team.ListPlayers[1], PlayerMerger.Merge(season, team.ListPlayers[0], team.ListPlayers[1])),
        JamActivity.TimeTravel => room.TravelThroughTime(),
        JamActivity.MakeAllStar => room.MakeAllStar(team.ListPlayers[0]),
        _ => room.Heal(team.ListPlayers.Find(player => player.IsInjured()) ?? team.ListPlayers[0]),
    };
}
