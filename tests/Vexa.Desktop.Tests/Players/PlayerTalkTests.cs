/*
 * Opens a talk from a player's card, answers once and ends it, then checks that a second talk is
 * refused. The player's state of mind is prepared before the card opens.
 */
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Players;

public sealed class PlayerTalkTests
{
    [AvaloniaFact]
    public async Task The_coach_takes_a_player_aside_once_and_hears_what_is_on_his_mind()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballPlayer player = SampleSeason.Coached.ListPlayers[0];
        NpcPersonality mind = FeelingsEngine.GetInstance().GetNpcPersonality(player.Id);
        mind.DaysSinceLastTalk = 20;
        mind.ListMemories.Add(new NpcMemory(NpcMemory.MemoryType.Wedding, 20, 1) { OtherEntityNpcName = "Robin" });
        // The memory holds only the first name, and the surname comes from the relationship. Both
        // must say Robin for the talk to show "Robin Sallow".
        mind.AddRelationship("Robin", "Sallow", 25, Npc.GenderFemale, NpcRelationship.RelationshipType.Married);
        run.Open<PlayerDetailsScreen>();

        await run.Press("TalkButton");
        PlayerTalkScreen talk = await run.WaitFor<PlayerTalkScreen>();
        Assert.Contains("Robin Sallow", talk.Partner.Text, StringComparison.Ordinal);
        await run.Click(talk.GetVisualDescendants().OfType<AnswerButton>().First());
        Assert.False(talk.WriteSection.IsVisible);
        await run.WaitUntil(() => talk.EndButton.IsVisible);
        Assert.NotEmpty(talk.PlayerBubble.Words.Text!);

        await run.Press("EndButton");
        // The talk just held must keep this press on the card.
        await run.Press("TalkButton");
        Assert.IsType<PlayerDetailsScreen>(ScreenManager.Instance.CurrentScreen);
    }
}
