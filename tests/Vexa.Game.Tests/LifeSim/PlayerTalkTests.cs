/*
 * Talks to players and reads their answers. PlayerTalk.Say gives the coach's line at once and the
 * answer as a task. One test collects answers over a season and checks that they don't repeat too
 * soon; the other plants a memory in a player's mind and looks for it in what he tells and in the
 * public feed.
 */
using static Vexa.Game.LifeSim.PlayerTalk;

namespace Vexa.Game.Tests.LifeSim;

public sealed class PlayerTalkTests
{
    /// <summary>Each mood has ten answers to each subject: even a team of one mind repeats itself only after thirty talks.</summary>
    [Fact]
    public async Task In_fifty_talks_of_a_season_no_player_soon_repeats_another()
    {
        using TestWorld world = new(seed: 3);
        BasketballSeason season = await SampleCareer.Found();
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        FeelingsEngine people = FeelingsEngine.GetInstance();
        List<string> answers = [];
        // Up to two talks a pass, so the list can end with 50 or 51 answers.
        while (answers.Count < 50)
        {
            await SampleCareer.Play(1);
            // FindAll picks the players before the first one speaks, and whoever has just talked
            // is left out. The day modulo 3 takes the subjects in turn.
            foreach (BasketballPlayer player in team.ListPlayers.FindAll(player => !people.HasJustTalked(player)).Take(2))
            {
                (string line, Task<string?> answer) = new PlayerTalk(season, team, player).Say((Subject)(season.CurrentDay % 3));
                answers.Add((await answer)!);
                // Braces, brackets, bars or four capitals in a row would be template marks left in
                // the spoken text.
                Assert.DoesNotMatch("[A-Z]{4,}|[{}\\[\\]|]", line + answers[^1]);
                Assert.True(people.HasJustTalked(player));
            }
        }

        // Slides a window of 25 over the answers: with 50 there are 26 windows, starting at 0 to
        // 25, and none may hold the same answer twice.
        Assert.All(Enumerable.Range(0, answers.Count - 24), first => Assert.Distinct(answers.Skip(first).Take(25)));
    }

    [Theory]
    [InlineData(NpcMemory.MemoryType.Wedding, "Robin")]
    [InlineData(NpcMemory.MemoryType.Humiliation, "Team 1")]
    public async Task Asked_for_news_a_player_tells_what_is_on_his_mind_and_the_press_may_hear_of_it(NpcMemory.MemoryType type, string name)
    {
        using TestWorld world = new(seed: 3);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        List<string> told = [];
        // Sixty talks spread over five players, twelve each, since telling the news and leaking it
        // are both left to chance.
        for (int i = 0; i < 60; i++)
        {
            BasketballPlayer player = team.ListPlayers[i % 5];
            NpcPersonality mind = FeelingsEngine.GetInstance().GetNpcPersonality(player.Id);
            // Emptied first, so the planted memory is the only thing on his mind. It carries a
            // person and a team, and its type decides which of the two is named.
            mind.ClearMemories();
            mind.ListMemories.Add(new NpcMemory(type, 9, 1) { OtherEntityTeamId = season.ListTeams[1].Id, OtherEntityNpcName = "Robin" });
            told.Add((await new PlayerTalk(season, team, player).Say(Subject.News).Answer)!);
        }

        Assert.Contains(told, answer => answer.Contains(name, StringComparison.Ordinal));
        // The press hears of some talks, but far from all: 2 to 20 messages from 60.
        Assert.InRange(Career.Feed.GetListMessages().Count, 2, 20);
    }
}
