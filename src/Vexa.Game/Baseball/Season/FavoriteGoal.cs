namespace Vexa.Game.Baseball;

/// <summary>The goal of the coach's favourite player, who comes closer to it with what he does on the field, or wins.</summary>
public static class FavoriteGoal
{
    /// <summary>Does it, and counts what it has brought him.</summary>
    public static void Follow(BaseballTeam coachTeam, Action happening)
    {
        PlayerGoalsEngine engine = PlayerGoalsEngine.GetInstance();
        if (coachTeam.Players.FirstOrDefault(player => player.Id == engine.GetFavoritePlayerId()) is not BaseballPlayer favorite
            || engine.GetPlayerGoalMetadata(engine.GetPlayerGoal(favorite)) is not BaseballPlayerGoalMetadata goal)
        {
            happening();
            return;
        }

        int before = goal.Count(favorite);
        happening();
        if (goal.Count(favorite) - before is > 0 and int gain)
        {
            engine.Advance(coachTeam, favorite, gain);
        }
    }
}
