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
        if (DataContainer.Instance.GetPlayer() is { } player && Career.Storyline.HasStartedRedezazavaChapter(player))
        {
            player.AcceptsToPlayRedezazavaChapter();
            Career.Storyline.RetryRedezazavaChapter(player);
        }
    }

    /// <summary>Nothing when the event isn't about one of the ten.</summary>
    public static int? FindAnswer(BasketballSeason season, BasketballTeam team, RandomEvent story)
    {
        int yes = story.ListChoices.FindIndex(choice => choice.ListRewards.Exists(reward => reward.RewardValueType == RandomEventReward.RewardType.REDEZAZAVA_CHALLENGE));
        if (yes < 0 || season.GetTodayTeamGameScore(team.Id) is not { } game)
        {
            return null;
        }

        BasketballTeam opponent = season.GetTeamById(game.GetOpponentId(team.Id))!;
        int weaker = season.ListTeams.Count(other => GetStrength(other) < GetStrength(opponent));
        return weaker < season.ListTeams.Count / WeakClubs ? yes : story.ListChoices.Count - 1;
    }

    private static int GetStrength(BasketballTeam team) => team.ListPlayers.Select(player => player.GetPlayerRating()).OrderDescending().Take(Rotation).Sum();
}
