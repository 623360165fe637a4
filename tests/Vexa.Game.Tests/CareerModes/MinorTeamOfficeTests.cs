using Refusal = Vexa.Game.CareerModes.StaffSkillMetadata.Refusal;

namespace Vexa.Game.Tests.CareerModes;

public sealed class MinorTeamOfficeTests
{
    private static BasketballMinorTeam MinorTeam => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!;

    [Fact]
    public void A_coach_is_hired_trained_and_taught_for_what_it_costs()
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        MinorCoach coach = MinorTeam.GetListAvailableCoaches(false)[3];
        MinorTeam.MapPlayerIdAndTraining["rookie"] = 7;

        SetPoints(team, coach.GetPrice() - 1);
        Assert.False(MinorTeamOffice.Hire(team, coach));
        Assert.Equal(7, MinorTeam.GetPlayerXp("rookie"));

        SetPoints(team, coach.GetPrice());
        Assert.True(MinorTeamOffice.Hire(team, coach));
        Assert.Equal((coach, 0, 0), (MinorTeam.GetCurrentCoach(), team.TrainingPoints, MinorTeam.GetPlayerXp("rookie")));
        Assert.DoesNotContain(coach, MinorTeam.GetListAvailableCoaches(false));

        SetPoints(team, 600);
        Assert.False(MinorTeamOffice.Train(team));
        coach.Wins = 100;
        Assert.True(MinorTeamOffice.Train(team));
        Assert.Equal((2, 0), (coach.Level, team.TrainingPoints));
    }

    [Fact]
    public void Nobody_starts_over_for_a_coach_who_was_bought()
    {
        using TestWorld world = new(seed: 1);
        SmallLeague.Found();
        MinorTeam.MapPlayerIdAndTraining["rookie"] = 7;

        MinorTeamOffice.WelcomeLegend();

        Assert.True(MinorTeamOffice.HasLegend());
        Assert.Equal(7, MinorTeam.GetPlayerXp("rookie"));
    }

    [Fact]
    public async Task The_same_coaches_still_want_the_job_after_a_restart()
    {
        using TestWorld world = new(seed: 1);
        await SampleCareer.Found(new SeasonConfig { Is16TeamsLeague = true });
        string[] candidates = [.. MinorTeamOffice.ListCandidates().Select(coach => coach.Id)];

        DataContainer.Instance.RestartGame();

        Assert.Equal(candidates, MinorTeamOffice.ListCandidates().Select(coach => coach.Id));
    }

    /// <summary>What a coach of the second level says to a skill of which he knows so much.</summary>
    [Theory]
    [InlineData(1, 5, 1000, Refusal.KnowsItAll)]
    [InlineData(1, 2, 1000, Refusal.NeedsHigherLevel)]
    [InlineData(3, 0, 1000, Refusal.NeedsExperience)]
    [InlineData(2, 1, 199, Refusal.NotEnoughPoints)]
    [InlineData(2, 1, 200, Refusal.None)]
    public void A_coach_learns_up_to_his_own_level(int leastLevel, int known, int points, Refusal expected)
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        MinorCoachSkillMetadata skill = new() { Id = "zone", PricePerLevel = 100, MinCoachLevel = leastLevel };
        MinorCoach coach = MinorTeam.GetCurrentCoach();
        coach.Level = 2;
        for (int level = 0; level < known; level++)
        {
            coach.UpgradeSkill(skill);
        }

        SetPoints(team, points);

        Assert.Equal(expected, MinorTeamOffice.CheckLesson(team, skill));
        Assert.Equal(expected == Refusal.None, MinorTeamOffice.Teach(team, skill));
        Assert.Equal(expected == Refusal.None ? (2, 0) : (known, points), (coach.GetSkill("zone")?.Level ?? 0, team.TrainingPoints));
    }

    [Fact]
    public void A_rookie_is_called_for_once_he_has_learned_and_beats_a_regular()
    {
        using TestWorld world = new(seed: 1);
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        BasketballPlayer rookie = BasketballPlayer.GeneratePlayer("Varga", 0, SportsPlayer.PlayerLevelRookie, 0);
        team.ListPlayers.ForEach(player => player.BaseFieldGoalPercentage = player.Base3FieldGoalPercentage = player.BaseAssistsPerGame = player.DefenseRating = 0);
        MinorTeam.ListPlayers.Add(rookie);

        Train(2);
        Assert.Equal((0, 0), (Prospects.ListReady(team).Count, Prospects.ListAlmostReady(team).Count));
        Train(1);
        Assert.Equal((0, 1), (Prospects.ListReady(team).Count, Prospects.ListAlmostReady(team).Count));
        Train(1);
        Assert.Equal([rookie], Prospects.ListReady(team));
        rookie.InjuryDays = 3;
        Assert.Empty(Prospects.ListReady(team));

        void Train(int levels) => Enumerable.Repeat(rookie, levels).ToList().ForEach(MinorTeam.LevelUpPlayer);
    }

    private static void SetPoints(BasketballTeam team, int points) => team.AddTrainingPoints(points - team.TrainingPoints);
}
