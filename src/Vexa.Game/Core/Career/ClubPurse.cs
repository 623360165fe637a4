namespace Vexa.Game.Core;

/// <summary>Buys things for a team with its training points.</summary>
public static class ClubPurse
{
    /// <summary>What is bought and what it costs reach the disk together. False when the team can't pay: then nothing has changed.</summary>
    /// <param name="team">Its points lie with the season, which is stored here.</param>
    /// <param name="price">In training points; 0 for what is free.</param>
    /// <param name="purpose">For the analytics.</param>
    /// <param name="purchase">Brings what is bought, and stores what doesn't lie with the season.</param>
    public static bool Pay(SportsTeam team, int price, string purpose, Action purchase)
    {
        if (team.TrainingPoints < price)
        {
            return false;
        }

        using ISaveTransaction transaction = DataContainer.Instance.DataSaver.BeginTransaction();
        if (price > 0)
        {
            team.SpendTrainingPoints(price, purpose);
        }

        purchase();
        BasketballDataContainer.Instance.SaveSeason(false);
        transaction.Commit();
        return true;
    }
}
