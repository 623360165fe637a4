/*
 * Checks what follows a coach to another club and what stays behind: points, name, rival, record
 * and rings. MoveCoach does the move itself, while the later tests reach it through SeasonChoices
 * at the end of a year. Former and new club are held in variables from the start, because the
 * profile and Career.Team point to the new club afterwards.
 */
namespace Vexa.Game.Tests.League;

public sealed class ClubChangeTests
{
    private static DataContainer Container => DataContainer.Instance;

    [Fact]
    public void A_coach_keeps_his_points_and_name_in_a_new_town()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam former = season.ListTeams[0], next = season.ListTeams[1];
        former.CoachName = "Whitlock";
        former.AddTrainingPoints(-460);
        former.AddSkillPoints(70);

        ClubChange.MoveCoach(season, former, next);

        // The points are copied, not handed over: the former club keeps its 40 as well. The
        // coach's name, in contrast, must disappear there.
        Assert.Equal((40, 40), (former.TrainingPoints, next.TrainingPoints));
        Assert.Equal(70, next.SkillPoints);
        Assert.Equal("Whitlock", next.CoachName);
        Assert.NotEqual("Whitlock", former.CoachName);
        Assert.Equal((next.Id, 4), (Container.GetPlayerTeamId(), Container.GetPlayer()!.OwnerReputation));
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(0, false)]
    public void Nobody_mourns_a_coach_whom_his_club_has_fired(int ownerReputation, bool hasChosenToLeave)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        Container.GetPlayer()!.OwnerReputation = ownerReputation;

        ClubChange.MoveCoach(season, season.ListTeams[0], season.ListTeams[1]);

        // Either way exactly one news letter goes out. Its subject comes from the list of
        // farewells only if the owner's reputation was still above 0, here 1; at 0 the coach
        // counts as fired.
        string news = Assert.Single(Career.Inbox.GetListAllMessages(), letter => letter.IsNews).Subject;
        Assert.Equal(hasChosenToLeave, JsonConverter.FromResFile<PostmanData>("Data/postman").ListChangedCoachTeamInCareerMode.Exists(farewell => farewell.Subject == news));
    }

    [Fact]
    public void A_star_who_stays_behind_does_not_keep_the_machine_from_making_another()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        Container.GetPlayer()!.SeasonsCount = 2;
        season.ListTeams[0].AddNewPlayer(new BasketballPlayer { IsCustomAllStar = true, CurrentContract = new SportsContract(5, 0, false, false) });
        // The custom star on the coach's present roster keeps the door shut. He stays with the old
        // club, so the same question after the move must find it open.
        Assert.False(AskForMachine().IsOpen);

        ClubChange.MoveCoach(season, season.ListTeams[0], season.ListTeams[1]);

        Assert.True(AskForMachine().IsOpen);

        ClubhouseRooms.Door AskForMachine() => ClubhouseRooms.GetDoor(ClubhouseRooms.Room.AllStarMaker, season, Container.GetPlayer()!);
    }

    [Fact]
    public void A_coach_takes_his_own_record_along()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam former = season.ListTeams[0], next = season.ListTeams[1];
        PlayerProfile coach = Container.GetPlayer()!;
        coach.SeasonsCount = 4;
        coach.FormerPlayer = new FormerPlayer { LastSeason = 1 };
        coach.ListTeamCoachedInCareerMode = [former.Id, former.Id, next.Id];
        coach.TeamId = next.Id;
        // Year 1 belongs to the time before this coach, as LastSeason is 1, so its 60 wins and 22
        // losses don't count. Years 2 and 3 and the running fourth give three seasons with 50 + 30
        // + 7 = 87 wins and 32 + 52 = 84 losses.
        Container.SaveSeasonHistory<BasketHistory>([new(1, former.Id, true, 60, 22), new(2, former.Id, true, 50, 32), new(3, former.Id, false, 30, 52)]);
        season.GetTeamStatsById(next.Id)!.Wins = 7;

        Assert.Equal(new CoachsRecord(3, 87, 84, 1, 1), CoachsRecord.Of(season, coach));
    }

    [Fact]
    public void The_year_before_a_move_counts_for_the_club_that_he_left()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        season.GetSeasonConfig().IsCoachCareerMode = true;
        BasketballTeam former = season.ListTeams[0], next = season.ListTeams[1];
        season.GetTeamStatsById(former.Id)!.Wins = 21;
        season.GetTeamStatsById(next.Id)!.Wins = 29;

        SeasonChoices choices = new(next);
        // The move is applied before the year is recorded, so OnYearEnding must still find the
        // club he left: 21 wins, not the 29 of the new one.
        season.ApplyChoices(choices);
        season.OnYearEnding(choices);

        Assert.Equal(21, Container.GetSeasonHistory<BasketHistory>().Single().CoachWins);
    }

    [Fact]
    public async Task Who_wins_the_title_and_moves_takes_his_ring_along()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = await SampleCareer.Found();
        season.GetSeasonConfig().IsCoachCareerMode = true;
        SportsTeam former = Career.Team, next = season.ListTeams.First(team => team != former);
        // Each day has to be closed successfully; without the assertion a day that fails to close
        // could keep the loop running for ever.
        while (!season.IsSeasonComplete())
        {
            Assert.True((await DayClosing.Close(season, shouldSave: false)).IsDone);
        }

        season.ClosePlayoffs(former.Id);
        Assert.True((await SeasonClosing.Close(season, new SeasonChoices(next))).Outcome.IsDone);

        TrophyCabinet.WonRing ring = Assert.Single(new TrophyCabinet((BasketballTeam)Career.Team).ListRings());
        Assert.Equal((next.Id, 1), (Career.Team.Id, ring.Title?.Year));
        // The ring belongs to the coach and shows up in the cabinet of his new club, but the
        // championship stays in the award count of the old one.
        Assert.Equal((1, 0), (former.GetAwardsCount(SportsTeam.AwardLeagueChampion), next.GetAwardsCount(SportsTeam.AwardLeagueChampion)));
        Assert.Contains(Career.Inbox.GetListAllMessages(), letter => letter.TagId == ring.Ring.Id);
    }

    [Fact]
    public void A_coach_does_not_get_rid_of_his_rival_by_moving()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam first = season.ListTeams[0], second = season.ListTeams[1], rival = season.ListTeams[2];
        rival.CoachName = "Lowe";
        // A rivalry is stored on both clubs, so both sides are set here and both must be rewritten
        // by a move.
        first.CreateNewRival(rival.Id);
        rival.CreateNewRival(first.Id);

        ClubChange.MoveCoach(season, first, second);
        Assert.Equal((null, rival.Id, second.Id), (first.RivalTeamId, second.RivalTeamId, rival.RivalTeamId));

        // Moving to the rival's own club swaps the two coaches: Lowe takes over the club just
        // left, and the rivalry goes on between the same two clubs.
        ClubChange.MoveCoach(season, second, rival);
        Assert.Equal((second.Id, "Lowe"), (rival.RivalTeamId, second.CoachName));
    }
}
