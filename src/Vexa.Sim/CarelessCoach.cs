/*
 * Deals with a happening by its kind: an event is followed through its chain of stories, an
 * interview gets a random answer, and null or another kind is passed over.
 */
namespace Vexa.Sim;

/// <summary>Answers whatever happens between two games with the first thing that comes to his mind.</summary>
public static class CarelessCoach
{
    public static async Task Answer(BasketballSeason season, Happening? happening)
    {
        switch (happening)
        {
            case Happening.Event { Story: var story }:
                await LiveThrough(season, story);
                break;
            case Happening.Interview:
                PressInterview.AnswerAtRandom(season);
                break;
        }
    }

    private static async Task LiveThrough(BasketballSeason season, RandomEvent? story)
    {
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) ?? throw new InvalidOperationException("The career has no coach.");
        while (story is not null)
        {
            // TenGames is asked first, and chance decides only when it finds no answer. Applying
            // the answer gives the id of the next story, or null, which ends the loop.
            int answer = TenGames.FindAnswer(season, team, story) ?? RandomExtension.NextInt(0, story.ListChoices.Count - 1);
            string? next = await EventAnswer.Apply(season, team, story, answer);
            story = next is null ? null : BetweenGames.FindEvent(next);
        }
    }
}
