/*
 * Applies one answer to a random event and compares the team before and after. Describe turns
 * points, fans, skill and moods into labelled lines, and only the lines that are new afterwards
 * count as the change. A side effect on one of these figures would therefore add text and fail the
 * test.
 */
using static Vexa.Game.LifeSim.RandomEventReward;

namespace Vexa.Game.Tests.LifeSim;

public sealed class EventAnswerTests
{
    private static DataContainer Container => DataContainer.Instance;

    /// <summary>
    /// The rows show the limits too: 500 training points minus 900 stop at 0, and skill points stop
    /// at 1000. FOLLOWERS raises the hero's morale, from 50 to 60. In a one-player career, MORALE 8
    /// becomes 80 skill points and leaves the morale alone.
    /// </summary>
    [Theory]
    [InlineData(RewardType.TRAINING_POINTS, 30, "points 530")]
    [InlineData(RewardType.TRAINING_POINTS, -900, "points 0")]
    [InlineData(RewardType.FANS, 7, "fans 57")]
    [InlineData(RewardType.SKILL_POINTS, 5000, "skill 1000")]
    [InlineData(RewardType.SKILL_POINTS, -5, "")]
    [InlineData(RewardType.MORALE, -10, "hero's morale 40")]
    [InlineData(RewardType.FOLLOWERS, 10, "hero's morale 60")]
    [InlineData(RewardType.ENERGY, -20, "hero's energy 80")]
    [InlineData(RewardType.POPULARITY, 3, "hero's fans 3")]
    [InlineData(RewardType.MORALE, 8, "skill 80", true)]
    public async Task An_answer_changes_what_it_promises_and_nothing_else(RewardType type, int value, string change, bool isOnePlayersCareer = false)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = isOnePlayersCareer });
        BasketballTeam team = season.ListTeams[0];
        BasketballPlayer hero = team.ListPlayers[2];
        // The first choice is empty and index 1 is played, so a mixed-up index would change
        // nothing. Its second reward only names the event that follows, which Apply returns.
        RandomEvent happening = new()
        {
            Id = "rain",
            IsUnique = true,
            SelectedPlayer = hero,
            ListChoices = [new(), new() { ListRewards = [new() { RewardValueType = type, RewardValue = value }, new() { RewardValueType = RewardType.OTHER_EVENT, RandomEventId = "flood" }] }],
        };
        HashSet<string> before = Describe();

        Assert.Equal("flood", await EventAnswer.Apply(season, team, happening, 1));

        // An unchanged figure gives the same line twice and drops out, so no change at all gives
        // an empty string.
        Assert.Equal(change, string.Join(", ", Describe().Except(before)));
        Assert.Equal(["rain"], Container.GetPlayer()!.ListUniqueEvents);

        // Reads the live objects at each call. The others' morale is summed up to catch a reward
        // that reaches more than the hero.
        HashSet<string> Describe() =>
        [
            "points " + team.TrainingPoints, "fans " + team.Popularity, "skill " + team.SkillPoints,
            "hero's morale " + hero.Morale, "hero's energy " + hero.Energy, "hero's fans " + hero.Popularity,
            "the others' morale " + team.ListPlayers.Except([hero]).Sum(player => player.Morale),
        ];
    }
}
