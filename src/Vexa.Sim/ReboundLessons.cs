namespace Vexa.Sim;

/// <summary>Spends points as the game advises: stars for rebounds win games, and those of the best rebounder most of all. Everybody else can wait.</summary>
internal static class ReboundLessons
{
    private const BasketballPlayer.TrainingType Rebounds = BasketballPlayer.TrainingType.Rebounds;

    public static void Give(BasketballSeason season, BasketballTeam team)
    {
        while (team.GetStarters().FindAll(player => player.CanTrain(Rebounds)).MaxBy(BasketballRatingHelper.GetReboundsRating) is { } rebounder
            && PlayerTraining.Train(season, team, rebounder, Rebounds))
        {
        }
    }
}
