/*
 * Writes recaps of one played day again and again and searches them for the way a quoted question
 * is followed by its speaker.
 */
namespace Vexa.Game.Tests.Baseball;

public sealed class BaseballGameRecapTests
{
    /// <summary>Written so often that everything has been said once.</summary>
    [Fact]
    public async Task Whoever_asks_something_is_named_in_the_same_sentence()
    {
        using TestWorld world = new();
        BaseballSeason season = await SampleBaseballCareer.Found();
        await SampleBaseballCareer.Play(1);

        // The day's games are each written up 40 times.
        List<string> recaps = [.. Enumerable.Range(0, 40).SelectMany(_ => season.GetGameDay(0)!.ListGameScores).Select(game =>
            new BaseballGameRecap(season, game, season.GetTeamById<BaseballTeam>(game.HomeTeamId)!, season.GetTeamById<BaseballTeam>(game.VisitorTeamId)!).Write())];

        // At least one quoted question must have come up, or the next check would pass without
        // testing anything.
        Assert.Contains(recaps, text => text.Contains("?\" said ", StringComparison.Ordinal));
        Assert.DoesNotContain(recaps, text => text.Contains("?\" Said ", StringComparison.Ordinal));
    }
}
