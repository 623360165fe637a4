namespace Vexa.Game.Studio;

/// <summary>How far the other coaches have climbed in the tower: the strong and the busy are ahead, and nobody starts before the doors open.</summary>
internal static class TowerTable
{
    private const double TenToOne = 400;

    /// <summary>Some towers suit a coach better than others.</summary>
    private const int Luck = 200;

    /// <summary>Every second evening belongs to another mode. So one coach in twenty sees the roof.</summary>
    private const double PartOfEvenings = 0.5;

    /// <summary>The floors that he has won, and how near he is to the next one.</summary>
    public static double GetFloors(Coach coach) => GetFloors(coach, TowerDesk.ThisTower, TowerDesk.DaysOpen, StudioClock.Today);

    /// <summary>How far he came in a tower that is over.</summary>
    public static double GetFloors(Coach coach, int tower) => GetFloors(coach, tower, TowerDesk.GetEnd(tower) - TowerDesk.GetEnd(tower - 1), TowerDesk.GetEnd(tower));

    private static double GetFloors(Coach coach, int tower, double days, int today)
    {
        double games = days * TowerClimb.GamesADay * coach.Diligence * PartOfEvenings;
        double elo = coach.GetElo(today) + (coach.Roll("tower", tower) - 0.5) * Luck;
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
