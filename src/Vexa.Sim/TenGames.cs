namespace Vexa.Sim;

/// <summary>How a coach gets through the ten games with which the storyline ends: he asks for them, and stakes a match only against a weak club.</summary>
internal static class TenGames
{
    private const int Rotation = 8;

    /// <summary>One club in so many.</summary>
    private const int WeakClubs = 3;

    /// <summary>He says yes, and asks for ten more whenever he has lost them.</summary>
    public static void Accept()
    {
        if (DataContainer.Instance.GetPlayer() is { } player && Career.Storyline is BaseStorylineEngine story && story.HasStartedRedezazavaChapter(player))
        {
            player.AcceptsToPlayRedezazavaChapter();
            story.RetryRedezazavaChapter(player);
        }
    }

    /// <summary>In a sport in which nothing else happens between two games.</summary>
    public static async Task Play(Season season)
    {
        Accept();
        SportsTeam team = Career.Team;
        if (CoachsCalendar.GetNextStep(season) == CoachsCalendar.Step.Match
            && (Career.Storyline as BaseStorylineEngine)?.GetRandomEvent(DataContainer.Instance.GetPlayer()!, season, team) is { } story
            && FindAnswer(season, team, story) is { } answer)
        {
            await EventAnswer.Apply(season, team, story, answer);
        }
    }

    /// <summary>Nothing when the event isn't about one of the ten.</summary>
    public static int? FindAnswer(Season season, SportsTeam team, RandomEvent story)
    {
        int yes = story.ListChoices.FindIndex(choice => choice.ListRewards.Exists(reward => reward.RewardValueType == RandomEventReward.RewardType.REDEZAZAVA_CHALLENGE));
        if (yes < 0 || season.GetTodaysGame(team.id) is not { } game)
        {
            return null;
        }

        int opponent = GetStrength(season.GetTeamById<SportsTeam>(game.GetOpponentId(team.id))!);
        int weaker = season.Teams.Count(other => GetStrength(other) < opponent);
        return weaker < season.Teams.Count / WeakClubs ? yes : story.ListChoices.Count - 1;
    }

    private static int GetStrength(SportsTeam team) => team.Players.Select(player => player.GetPlayerRating()).OrderDescending().Take(Rotation).Sum();
}
