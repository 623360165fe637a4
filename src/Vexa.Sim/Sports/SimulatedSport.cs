namespace Vexa.Sim;

/// <summary>All that a simulated career has to know about its sport. What every sport has, it sees for itself.</summary>
public abstract class SimulatedSport
{
    public static readonly IReadOnlyList<SimulatedSport> All = [new SimulatedBasketball(), new SimulatedBaseball(), new SimulatedFootball()];

    public abstract GameType Type { get; }

    /// <summary>On this day the coach has his first look at the prospects.</summary>
    public abstract int DraftOpeningDay { get; }

    public static SimulatedSport Of(GameType type) =>
        All.FirstOrDefault(sport => sport.Type == type) ?? throw new ArgumentException($"Nobody plays {type} here yet.", nameof(type));

    public abstract Task<CareerStepResult> Found(City city, string coachName, CareerRules rules);

    public abstract LeagueForm GetForm(Season season);

    /// <summary>Before the day is played.</summary>
    public virtual Task BeginDay(Season season, ISimulatedCoach? coach) => Task.CompletedTask;

    /// <summary>When the day is over.</summary>
    public virtual Task EndDay(Season season, ISimulatedCoach? coach) => Task.CompletedTask;

    /// <summary>What the coach decides when a season is over.</summary>
    public virtual SeasonChoices? ChooseFuture(Season season, ISimulatedCoach? coach) => null;

    public abstract GameReport Describe(GameScore game, int day, string phase);

    /// <summary>The players' figures of the finished season.</summary>
    public abstract void DescribePlayers(Season season, SeasonReport report);

    /// <summary>The finished season in one line.</summary>
    public abstract string DescribeSeason(SeasonReport report);

    /// <summary>What somebody of the press expects of a game of the coach's.</summary>
    public virtual NewsArticle? WritePreview(Season season, GameScore game) => null;

    /// <summary>What the paper writes about a game of the coach's.</summary>
    public abstract NewsArticle? WriteRecap(Season season, GameScore game);

    /// <summary>What is wrong with the record of a game.</summary>
    public abstract IEnumerable<string> FindFaults(GameScore game);

    /// <summary>What is wrong with the finished season, besides what can be wrong in every sport.</summary>
    public abstract IEnumerable<string> FindFaults(Season season, SeasonReport report);

    /// <summary>What only grows while somebody plays on.</summary>
    public abstract double[] GetCareerFigures(SportsPlayer player);
}
