/*
 * Checks the events that meet the coach between two games. One test draws from BetweenGames.Find
 * on each day up to the playoffs, one carries an event through a save and two restarts, and one
 * opens the storyline's events by their ids. The last two read the waiting event back through
 * FindOpen, which takes no season and so has to rely on what the career has kept.
 */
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
            // Each day is drawn a hundred times, so one season stands for a hundred, and a sum of
            // 100 to 200 means one or two interviews a year.
            interviews += Ask();
            season.PrepareToFinishDay();
            // After PrepareToFinishDay the day's game is no longer ahead, so none of the hundred
            // draws may give an interview.
            Assert.Equal(0, Ask());
            SmallLeague.FinishDay(season);
        }

        Assert.InRange(interviews, years, 2 * years);

        int Ask() => Enumerable.Range(0, years).Count(_ => BetweenGames.Find(season) is Happening.Interview);
    }

    [Fact]
    public async Task There_is_no_way_around_an_answer_not_even_the_end_of_the_program()
    {
        const int dayOfFirstEvent = 5;
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        while (season.CurrentDay < dayOfFirstEvent)
        {
            SmallLeague.FinishDay(season);
        }

        // The save runs before Find, so it can't hold the event yet; the event is expected after
        // the restart all the same.
        Career.Save(withGameDays: true);
        (string, string) seen = Describe(BetweenGames.Find(season));
        DataContainer.Instance.RestartGame();

        Happening? waiting = BetweenGames.FindOpen();
        Assert.Equal(seen, Describe(waiting));

        await EventAnswer.Apply((BasketballSeason)Career.Season!, (BasketballTeam)Career.Team, ((Happening.Event)waiting!).Story, 0);
        DataContainer.Instance.RestartGame();
        Assert.Null(BetweenGames.FindOpen());

        static (string, string) Describe(Happening? happening) => Assert.IsType<Happening.Event>(happening).Story is var story
            ? (story.Id, story.GetTransformedText(story.Text, Career.Team))
            : default;
    }

    [Fact]
    public void The_storyline_waits_for_its_answer_too()
    {
        using TestWorld world = new(seed: 1);
        SmallLeague.Found();
        Assert.All(GameAssets.Get<StorylineData>().RedezazavaRandomEvents.ListEvents, story =>
        {
            Career.Coach.OpenEventId = story.Id;
            Assert.Equal(story.Id, (BetweenGames.FindOpen() as Happening.Event)?.Story.Id);
        });
    }
}
