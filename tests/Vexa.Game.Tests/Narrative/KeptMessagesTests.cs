/*
 * Fills the career's inbox and its store of chronicles, restarts the game through DataContainer,
 * and reads both back to see what was saved. Both tests fetch the inbox or the chronicler again
 * after a restart instead of keeping the old object.
 */
namespace Vexa.Game.Tests.Narrative;

public class KeptMessagesTests
{
    [Fact]
    public void A_full_inbox_loses_its_oldest_message_and_is_there_again_after_a_reload()
    {
        using TestWorld world = new(seed: 1);
        IPostmanEngine inbox = Career.Inbox;
        // The bound is inclusive, so one message more than the limit is sent: "No. 0" to "No. 200"
        // are 201, and "No. 0" has to go.
        for (int i = 0; i <= BasePostmanEngine.MaxMessages; i++)
        {
            inbox.SendGenericMessage("Varga", "No. " + i, "Call me.", null, isNews: i % 2 == 0);
        }

        DataContainer.Instance.RestartGame();

        List<PostmanMessage> messages = Career.Inbox.GetListAllMessages();
        Assert.Equal(BasePostmanEngine.MaxMessages, messages.Count);
        Assert.Equal(("No. 1", "No. 200"), (messages[0].Subject, messages[^1].Subject));
        Assert.Equal(messages.Count, messages.Select(message => message.Id).Distinct().Count());
    }

    [Fact]
    public void Chronicles_last_until_they_are_cleared_even_by_a_career_that_has_not_read_them()
    {
        using TestWorld world = new(seed: 1);
        ChroniclerEngine.GetInstance().AddChronicle(ChronicleType.BigWin, "visitor", "home", 110, 75);
        DataContainer.Instance.RestartGame();
        Chronicle chronicle = Assert.Single(ChroniclerEngine.GetInstance().GetChronicles());
        Assert.Equal(("visitor", "home", "110-75"), (chronicle.TeamId, chronicle.Team2Id, chronicle.BigWinScore));

        // This career clears the chronicles without having listed them first, so clearing must not
        // depend on an earlier read.
        DataContainer.Instance.RestartGame();
        ChroniclerEngine.GetInstance().ClearChronicles();
        DataContainer.Instance.RestartGame();

        Assert.Empty(ChroniclerEngine.GetInstance().GetChronicles());
    }
}
