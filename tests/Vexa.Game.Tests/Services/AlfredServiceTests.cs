/*
 * Checks that a page asked for while the adviser is off doesn't count as shown, and that a shown
 * page stays so for a new service object until the visits are reset.
 */
namespace Vexa.Game.Tests.Services;

public sealed class AlfredServiceTests
{
    [Fact]
    public void Each_page_is_offered_once_and_none_is_lost_while_the_adviser_is_silent()
    {
        using TestWorld world = new(seed: 1);
        AlfredService service = new() { IsEnabled = false };
        Assert.False(service.ShouldDisplayMessage("LineupScreen"));

        service.IsEnabled = true;
        Assert.True(service.ShouldDisplayMessage("LineupScreen"));
        Assert.False(new AlfredService().ShouldDisplayMessage("LineupScreen"));

        service.ResetVisitedMessages();
        Assert.True(new AlfredService().ShouldDisplayMessage("LineupScreen"));
    }
}
