namespace Vexa.Game.CareerModes;

/// <summary>Two players and one basket, up to 21. Who scores hands the ball over; who misses keeps it only with the rebound.</summary>
public sealed class OneOnOne
{
    private readonly List<Attack> attacks = [];

    private OneOnOne(int firstScore, int secondScore) => (FirstScore, SecondScore) = (firstScore, secondScore);

    public int FirstScore { get; private set; }

    public int SecondScore { get; private set; }

    public bool HasFirstWon => FirstScore > SecondScore;

    public IReadOnlyList<Attack> Attacks => attacks;

    /// <summary>Plays on from the given score.</summary>
    public static OneOnOne Play(BasketballPlayer first, BasketballPlayer second, int firstScore = 0, int secondScore = 0)
    {
        OneOnOne game = new(firstScore, secondScore);
        bool isFirstsBall = RandomExtension.GetRandomBool();
        while (game.FirstScore < StreetShot.WinningScore && game.SecondScore < StreetShot.WinningScore)
        {
            StreetShot shot = isFirstsBall ? StreetShot.Take(first, second) : StreetShot.Take(second, first);
            game.FirstScore += isFirstsBall ? shot.Points : 0;
            game.SecondScore += isFirstsBall ? 0 : shot.Points;
            game.attacks.Add(new Attack(isFirstsBall, shot, game.FirstScore, game.SecondScore));
            isFirstsBall = shot.KeepsBall ? isFirstsBall : !isFirstsBall;
        }

        return game;
    }

    /// <summary>A shot, and how it stood after it.</summary>
    public sealed record Attack(bool IsFirsts, StreetShot Shot, int FirstScore, int SecondScore);
}
