namespace Vexa.Sim;

/// <summary>Looks over the shoulder of a coach who does whatever he would do alone.</summary>
internal abstract class Witness(ISimulatedCoach coach) : ISimulatedCoach
{
    public virtual Task BeginDay(BasketballSeason season) => coach.BeginDay(season);

    public virtual void EndDay(BasketballSeason season) => coach.EndDay(season);

    public void SpendSummerDay(BasketballSeason season) => coach.SpendSummerDay(season);

    public SeasonChoices? ChooseFuture(BasketballSeason season) => coach.ChooseFuture(season);
}
