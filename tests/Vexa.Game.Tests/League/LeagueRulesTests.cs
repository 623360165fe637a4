using Vexa.Sim;

namespace Vexa.Game.Tests.League;

public sealed class LeagueRulesTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public async Task Two_years_break_no_rule_of_the_league(ulong seed)
    {
        SimulatedCareer career = await SimulatedCareer.Found(seed, saveFolder: null);
        await career.PlayYear();
        await career.PlayYear();

        Assert.Empty(career.BrokenRules);
    }
}
