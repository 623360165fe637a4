/*
 * Plays whole careers of several years and expects the simulation to have noted no broken rule.
 * SimulatedCareer does both the playing and the checking, so a failure here shows the entries of
 * BrokenRules.
 */
using Vexa.Sim;

namespace Vexa.Game.Tests.League;

public sealed class LeagueRulesTests
{
    [Theory]
    [InlineData(1, GameMode.REGULAR)]
    [InlineData(2, GameMode.REGULAR)]
    [InlineData(3, GameMode.REGULAR)]
    [InlineData(1, GameMode.COLLEGE)]
    [InlineData(2, GameMode.COLLEGE)]
    public async Task Two_years_break_no_rule_of_the_league(ulong seed, GameMode mode)
    {
        SimulatedCareer career = await SimulatedCareer.Found(seed, saveFolder: null, mode);
        await career.PlayYear();
        // The second year runs on the same career, so whatever the first leaves behind, such as
        // rosters and contracts, is put to the test too.
        await career.PlayYear();

        Assert.Empty(career.BrokenRules);
    }

    [Theory]
    [InlineData(GameType.Baseball)]
    [InlineData(GameType.Football)]
    public async Task Three_years_of_another_sport_break_none_either(GameType sport)
    {
        SimulatedCareer career = await SimulatedCareer.Found(1, saveFolder: null, type: sport);
        for (int year = 0; year < 3; year++)
        {
            await career.PlayYear();
        }

        Assert.Empty(career.BrokenRules);
        // Letters and news fail alone, and only the log tells.
        Assert.DoesNotContain("[Error]", TestContext.Current.TestOutputHelper!.Output, StringComparison.Ordinal);
    }
}
