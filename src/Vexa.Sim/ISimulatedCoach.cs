namespace Vexa.Sim;

/// <summary>Somebody who helps the computer to lead the coach's club, or does it himself while the season runs.</summary>
public interface ISimulatedCoach
{
    Task BeginDay(BasketballSeason season);

    void EndDay(BasketballSeason season)
    {
    }

    /// <summary>On the morning of each day between two seasons.</summary>
    void SpendSummerDay(BasketballSeason season)
    {
    }

    /// <summary>What he decides when a season is over.</summary>
    SeasonChoices? ChooseFuture(BasketballSeason season) => null;
}
