/*
 * Tests the rules by which a RandomEvents catalogue picks an event, and how a follow-up takes over
 * names from an earlier one. All tests work on the world and season held in fields, which xUnit
 * creates anew for each test case and disposes of afterwards. SeasonOnDay puts that season on any
 * day without playing games, so records and saved events stay as the test has set them.
 */
using static Vexa.Game.LifeSim.RandomEventCondition;

namespace Vexa.Game.Tests.LifeSim;

public sealed class RandomEventsTests : IDisposable
{
    /// <summary>
    /// Must stay above the season: field initializers run in the order they are written, and the
    /// league has to be founded inside this world.
    /// </summary>
    private readonly TestWorld world = new();
    private readonly BasketballSeason season = SmallLeague.Found();

    public void Dispose() => world.Dispose();

    private static PlayerProfile Player => DataContainer.Instance.GetPlayer()!;

    private BasketballTeam Team => season.ListTeams[0];

    [Theory]
    [InlineData(3, 1, 100, false)]
    [InlineData(4, 1, 100, true)]
    [InlineData(5, 1, 1, true)]
    [InlineData(6, 1, 1, false)]
    [InlineData(5, 2, 1, false)]
    public void An_event_has_its_day(int day, int year, int probability, bool happens)
    {
        SeasonOnDay today = new(season, day);
        Player.SeasonsCount = year;
        RandomEvents events = new() { ListEvents = [new() { Id = "rain" }] };

        // A low probability may still hit now and then, so fifty draws are made and only a
        // majority, 26 or more, counts as happening.
        int count = Enumerable.Range(0, 50).Count(_ => events.GetRandomEvent(Player, today, Team, probability) is not null);

        Assert.Equal(happens, count > 25);
    }

    /// <summary>
    /// The state is day 20, streak W3 and a 10-10 record, which is neither winning nor losing.
    /// MIN_DAY 21 misses by one day, and two wins satisfy a minimum of 2.
    /// </summary>
    [Theory]
    [InlineData(ConditionType.MIN_DAY, 21, "", false)]
    [InlineData(ConditionType.WINNING_STREAK, 3, "", true)]
    [InlineData(ConditionType.LOSING_STREAK, 1, "", false)]
    [InlineData(ConditionType.WINNING_RECORD, 0, "", false)]
    [InlineData(ConditionType.LOSING_RECORD, 0, "", false)]
    [InlineData(ConditionType.PREVIOUS_EVENT, 0, "flood", true)]
    [InlineData(ConditionType.PREVIOUS_CHOICE, 0, "boat", true)]
    [InlineData(ConditionType.PREVIOUS_CHOICE, 0, "raft", false)]
    [InlineData(ConditionType.REDEZAZAVA_MIN_WINS, 2, "", true)]
    [InlineData(ConditionType.REDEZAZAVA_MIN_LOSES, 2, "", false)]
    [InlineData(ConditionType.PERSONALITY, 99, "", false)]
    public void Conditions_decide_whether_it_can_happen(ConditionType type, int value, string name, bool happens)
    {
        SportsTeamStats record = season.GetTeamStatsById(Team.id)!;
        (record.wins, record.loses, record.streak) = (10, 10, "W3");
        // "flood" is unique and already listed as told, so it cannot be drawn again. That leaves
        // "rain" as the only candidate, and null when its condition fails.
        Player.ListUniqueEvents.Add("flood");
        Player.ListSavedEventsData.Add(new RandomEventSavedData { EventId = "flood", ChoiceId = "boat" });
        Player.RedezazavaWins = 2;
        RandomEvents events = new()
        {
            ListEvents = [new() { Id = "flood", IsUnique = true }, new() { Id = "rain", RequiresAPlayer = true, ListConditions = [new() { Type = type, Value = value, StringValue = name }] }],
        };

        Assert.Equal(happens ? "rain" : null, events.GetRandomEvent(Player, new SeasonOnDay(season, 20), Team, 100)?.Id);
    }

    [Fact]
    public void What_follows_goes_on_with_the_same_names_and_the_catalogue_stays_as_it_is()
    {
        Player.ListSavedEventsData.Add(new RandomEventSavedData { EventId = "flood", Tokens = new() { ["NPC_RNAME"] = "HERMAN" } });
        RandomEvent written = new()
        {
            Id = "rain",
            Text = "NPC_RNAME asks PLAYER for OWN umbrella. COACH has {two}.",
            RequiresAPlayer = true,
            ListConditions = [new() { Type = ConditionType.PREVIOUS_EVENT, StringValue = "flood" }],
        };

        // The condition on "flood" leads to the saved tokens, so NPC_RNAME becomes HERMAN. The
        // player and his OWN are chosen now, and {two} loses its braces.
        RandomEvent told = new RandomEvents { ListEvents = [written] }.PrepareFollowUp("rain")!;

        string own = told.SelectedPlayer!.GetGenderOwning();
        Assert.Equal($"HERMAN asks {told.SelectedPlayer.name} for {own} umbrella. Coach {CoachNames.GetFamilyName(Team.coachName)} has two.", told.GetTransformedText(written.Text, season, Team));
        // The event in the catalogue must stay unfilled, or its next telling would start with the
        // names of this one.
        Assert.Null(written.SelectedPlayer);
        Assert.Empty(written.MapTokensAndValues);
    }

    private sealed class SeasonOnDay : BasketballSeason
    {
        public SeasonOnDay(BasketballSeason season, int day)
        {
            currentDay = day;
            ListTeams = season.ListTeams;
            ListTeamsStats = season.ListTeamsStats;
        }
    }
}
