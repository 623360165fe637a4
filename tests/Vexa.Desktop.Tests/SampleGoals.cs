namespace Vexa.Desktop.Tests;

/// <summary>Challenges and goals on which the coach is well under way.</summary>
internal static class SampleGoals
{
    private static BasketballTeam Team => SampleSeason.Coached;

    /// <summary>One of the day's challenges is achieved, the others have come less far.</summary>
    public static INavigationArgs? PlayForChallenges()
    {
        ChallengesEngine engine = ChallengesEngine.GetInstance();
        engine.UpdateChallenges();
        int place = 0;
        foreach (Challenge challenge in engine.GetDailyChallenges().Where(challenge => challenge.Type != ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED))
        {
            challenge.SetProgress(MathF.Floor(challenge.ValueToAchieve * Math.Max(0, 1 - 0.3f * place++)));
        }

        return null;
    }

    public static INavigationArgs? ChooseFavorite()
    {
        PlayerGoalsEngine engine = PlayerGoalsEngine.GetInstance();
        BasketballPlayer player = Team.ListPlayers.MaxBy(player => player.GetPlayerRating())!;
        engine.DesignateAsFavoritePlayer(player);
        engine.ExportGoalData().MapPlayerIdAndLevel[player.Id] = 2;
        engine.IncrementGoalCounter(player, engine.GetPlayerGoal(player)!.Target * 3 / 5);
        return null;
    }
}
