namespace Vexa.Game.Tests.League;

/// <summary>A player of whom a test decides how good he is.</summary>
public sealed class RatedPlayer : BasketballPlayer
{
    private readonly int rating;

    public RatedPlayer(int rating, int potential = 0, int position = PositionPointGuard, double salary = 5)
    {
        this.rating = rating;
        Potential = potential;
        Position = position;
        Name = $"Player {rating}";
        CurrentContract = new SportsContract(2, salary, false, false);
    }

    public override int GetPlayerRating() => rating;
}
