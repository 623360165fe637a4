namespace Vexa.Game.Core;

/// <summary>
/// The coach's training points leave his club here and nowhere else. Clubs that the computer leads pay in memory, and are stored with the season.
/// </summary>
public static class ClubPurse
{
    /// <summary>What is bought and what it costs reach the disk together. False when the team can't pay: then nothing has changed.</summary>
    /// <param name="team">Its points lie with the season, which is stored here.</param>
    /// <param name="price">In training points; 0 for what is free.</param>
    /// <param name="purpose">For the analytics.</param>
    /// <param name="purchase">Brings what is bought, and stores what doesn't lie with the season. Nothing when the running step brings it.</param>
    public static bool Pay(SportsTeam team, int price, string purpose, Action? purchase = null)
    {
        if (team.TrainingPoints < price)
        {
            return false;
        }

        CareerStep.Do(() =>
        {
            if (price > 0)
            {
                team.AddTrainingPoints(-price);
                CareerStep.WhenStored(() => Career.Analytics.OnTrainingPointsSpent(price, purpose));
            }

            purchase?.Invoke();
            DataContainer.Instance.SaveSeason(false);
        });
        return true;
    }
}
