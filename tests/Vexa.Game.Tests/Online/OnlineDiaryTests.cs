/*
 * Checks what is remembered of coaches met online and of the player's own place. The first two
 * tests book scores straight into an Acquaintance and compare the occasions it names. The others
 * go through OnlineDiary, which they open anew for nearly each step, so what they expect must
 * outlast a single diary object.
 */
namespace Vexa.Game.Tests.Online;

public sealed class OnlineDiaryTests
{
    private const int Today = 1000;

    [Theory]
    [InlineData(Occasion.Stranger, 0)]
    [InlineData(Occasion.SameDay, 0, 98, 91)]
    [InlineData(Occasion.LongAgo, 31, 98, 91)]
    [InlineData(Occasion.HeLostClosely, 30, 98, 91)]
    [InlineData(Occasion.HeLostClearly, 1, 98, 88)]
    [InlineData(Occasion.HeWonClosely, 1, 90, 99)]
    [InlineData(Occasion.HeWonClearly, 1, 80, 99)]
    [InlineData(Occasion.HeWonClearly, 1, 12, 21)]
    [InlineData(Occasion.HeLostClosely, 1, 21, 17)]
    public void A_coach_greets_as_the_last_game_went(Occasion expected, int daysAgo, params int[] score)
    {
        Acquaintance coach = new();
        // A stranger's row has no score, so nothing is booked and the coach has no game to recall.
        if (score is [var own, var other])
        {
            // The reversed result goes in first, so a greeting that followed the older of the two
            // games would fail. How close a game was depends on the level of the score: nine
            // points are close at 90 to 99 but clear at 12 to 21.
            coach.Book(other, own, Today - daysAgo);
            coach.Book(own, other, Today - daysAgo);
        }

        Assert.Equal(expected, coach.GetGreeting(Today));
    }

    [Fact]
    public void He_notices_when_it_always_ends_the_same_way()
    {
        Acquaintance coach = new();
        List<Occasion> said = [];
        foreach ((int own, int other) in new[] { (90, 80), (90, 89), (90, 70), (80, 90), (88, 90), (70, 90) })
        {
            coach.Book(own, other, Today);
            said.Add(coach.GetFarewell());
        }

        Assert.Equal([Occasion.HeLostClearly, Occasion.HeLostClosely, Occasion.HeLostAgain, Occasion.HeWonClearly, Occasion.HeWonClosely, Occasion.HeWonAgain], said);
        // Six games were booked but the list holds five, while wins and losses still count all
        // six.
        Assert.Equal((3, 3, 5), (coach.Wins, coach.Losses, coach.ListGames.Count));
    }

    [Fact]
    public void Nobody_repeats_what_somebody_else_has_just_said()
    {
        using TestWorld world = new();
        OnlineMatch match = new(new BasketballGameScore { FinalHomeTeamScore = 98, FinalVisitorTeamScore = 91 }, new BasketballTeam(), new BasketballTeam());
        List<string> said = [];
        for (int i = 0; i < 8; i++)
        {
            OnlineDiary diary = OnlineDiary.Open();
            string greeting = diary.Greet("COACH" + i);
            // Asking again must give the same words, under any spelling of the name: it is greeted
            // as COACH3, booked as coach3 and found as Coach3.
            Assert.Equal(greeting, OnlineDiary.Open().Greet("COACH" + i));
            said.AddRange(greeting, diary.Book("coach" + i, match));
        }

        Assert.Equal(said.Count, said.Distinct().Count());
        Assert.Equal(1, OnlineDiary.Open().Find("Coach3").Wins);
    }

    [Fact]
    public void Places_are_compared_with_the_day_before()
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(clock: clock);
        Assert.Equal(0, OnlineDiary.Open().BookPlace(120));
        // A smaller number is a better place, so going from 120 to 112 gives 8. A day later 112 is
        // the place to compare with, and 115 gives -3.
        Assert.Equal(8, OnlineDiary.Open().BookPlace(112));
        clock.Now += TimeSpan.FromDays(1);
        Assert.Equal(0, OnlineDiary.Open().BookPlace(112));
        Assert.Equal(-3, OnlineDiary.Open().BookPlace(115));
    }
}
