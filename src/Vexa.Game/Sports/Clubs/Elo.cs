namespace Vexa.Game.Sports;

/// <summary>How strong the clubs are, as their games show it.</summary>
public static class Elo
{
    private const double Scale = 400;

    /// <summary>What one side wins the other loses, so the league's sum never changes.</summary>
    public static void OnGameEnded(SportsTeam home, SportsTeam visitor, bool hasHomeWon)
    {
        int weight = home.Elo switch
        {
            <= 2100 => 32,
            < 2400 => 24,
            _ => 16,
        };
        double expected = 1 / (Math.Pow(10, (visitor.Elo - home.Elo) / Scale) + 1);
        double change = Math.Floor(weight * ((hasHomeWon ? 1 : 0) - expected));
        home.AddElo(change);
        visitor.AddElo(-change);
    }
}
