namespace Vexa.Game.Tests.Basketball;

public class BetweenGamesTests
{
    [Fact]
    public void The_press_asks_for_the_coach_once_or_twice_a_year_before_one_of_his_games()
    {
        const int years = 100;
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        int interviews = 0;
        while (!season.IsInPlayoffs)
        {
            interviews += Ask();
            season.PrepareToFinishDay();
            Assert.Equal(0, Ask());
            SmallLeague.FinishDay(season);
        }

        Assert.InRange(interviews, years, 2 * years);

        int Ask() => Enumerable.Range(0, years).Count(_ => BetweenGames.Find(season) is Happening.Interview);
    }
}
