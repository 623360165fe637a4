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
        await career.PlayYear();

        Assert.Empty(career.BrokenRules);
    }
}
