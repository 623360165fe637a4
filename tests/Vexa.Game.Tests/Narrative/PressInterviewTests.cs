/*
 * Plays a small league up to day 60, takes part in each interview that begins and gives random
 * answers. The effects promised by the answers are added up beside the interview and compared with
 * what the profile, the team and its players show at the end. Both game modes run, because the
 * players' reaction is paid out differently in them.
 */
namespace Vexa.Game.Tests.Narrative;

public sealed class PressInterviewTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_interview_ends_and_leaves_the_standing_that_its_answers_promise(bool isFranchisePlayer)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = isFranchisePlayer });
        BasketballTeam team = season.ListTeams[0];
        MyPlayerEngine.GetInstance().ImportGameSave(new MyFranchisePlayer { PlayerId = team.ListPlayers[0].Id });
        PlayerProfile profile = DataContainer.Instance.GetPlayer()!;
        HashSet<string> openings = [];
        while (season.CurrentDay < 60)
        {
            SmallLeague.FinishDay(season);
            if (PressInterview.Begin(season, team) is not { } interview)
            {
                continue;
            }

            openings.Add(interview.Line);
            (int players, int press) = (profile.PlayersReputation, profile.PressReputation);
            team.ListPlayers.ForEach(player => player.ChangeMorale(50));
            // Popularity is expected to move one to one with the press reputation, so their
            // difference is noted before the first answer and must be the same afterwards.
            int fans = team.Popularity - press;
            int before = players;
            // Skill points are brought to exactly 1000 by adding the difference, which gives each
            // interview the same starting point.
            team.AddSkillPoints(1000 - team.SkillPoints);
            while (!interview.IsOver)
            {
                // Three capitals in a row or a brace would be a token or choice left unfilled.
                Assert.All(interview.ListAnswers, answer => Assert.DoesNotMatch("[A-Z]{3}|[{}]", interview.Line + answer.Text + answer.Note));
                PressInterviews.Answer given = interview.ListAnswers.Sample()!;
                (players, press) = (players + given.Players, press + given.Press);
                interview.Give(given);
            }

            Assert.Equal((players, press), (profile.PlayersReputation, profile.PressReputation));
            int change = players - before;
            // If the answers add up to +3 with the players, a franchise player keeps morale 50 and
            // gets 1030 skill points, while otherwise morale rises to 53 and the points stay at
            // 1000.
            Assert.Equal(isFranchisePlayer ? (50, 1000 + 10 * change) : (50 + change, 1000), (team.ListPlayers[0].Morale, team.SkillPoints));
            Assert.Equal(fans + press, team.Popularity);
            Assert.Equal(interview.QuestionsCount, interview.Number);
        }

        Assert.InRange(openings.Count, 10, 60);
    }
}
