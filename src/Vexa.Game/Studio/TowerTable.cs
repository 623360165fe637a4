namespace Vexa.Game.Studio;

/// <summary>How far the other coaches have climbed in the tower: the strong and the busy are ahead, and nobody starts before the doors open.</summary>
internal static class TowerTable
{
    private const double TenToOne = 400;

    /// <summary>Some towers suit a coach better than others.</summary>
    private const int Luck = 200;

    /// <summary>The floors that he has won, and how near he is to the next one.</summary>
    public static double GetFloors(Coach coach)
    {
        double games = TowerDesk.DaysOpen * TowerClimb.GamesADay * coach.Diligence;
        double elo = coach.GetElo(StudioClock.Today) + (coach.Roll("tower", TowerDesk.ThisTower) - 0.5) * Luck;
        int floor = 0;
        while (floor < MpTower.LevelsCount)
        {
            // As many as it takes to win once.
            double needed = 1 + Math.Pow(10, (OnlineElo.OfStrength(TowerDesk.GetStrength(floor)) - elo) / TenToOne);
            if (games < needed)
            {
                return floor + games / needed;
            }

            games -= needed;
            floor++;
        }

        return floor + games / (games + 1);
    }
}
