/*
 * Checks how a story of events is answered by key, and how the rewards of an answer are put into
 * words. The first test walks through two linked events: a number key answers the first, whose
 * reward leads to the second, and Tab and Enter answer that one. A counter on the view's event
 * tells at each step whether a key press was taken as an answer.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Widgets;

public sealed class RandomEventViewTests
{
    [AvaloniaFact]
    public async Task Enter_answers_no_event_that_nobody_has_read_and_takes_what_a_key_has_walked_to()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<SampleScreen>();
        RandomEvent next = new() { Title = "The film", ListChoices = [new() { Text = "Sleep" }, new() { Text = "Watch it", Consequence = "It was short." }] };
        RandomEvent first = new()
        {
            Title = "The drill",
            ListChoices = [new() { Text = "Go on", Consequence = "It goes on.", ListRewards = [new() { RewardValueType = RandomEventReward.RewardType.OTHER_EVENT, RandomEventId = "film" }] }],
        };
        // Whatever id is asked for, the lookup gives the second event, so the id in the reward
        // needs no stored event.
        RandomEventView story = new(_ => next);
        int answers = 0;
        story.Answered += () => answers++;
        story.Show(BasketballDataContainer.Instance.GetSeason()!, CoachedTeam.Find()!, first);

        // Enter and Space pressed in haste, before any choice was walked to, must not answer.
        for (int i = 0; i < 3; i++)
        {
            await run.PressEnter();
            run.PressKey(Key.Space);
        }

        Assert.Equal(0, answers);
        // A number key names its choice, so it may answer at once.
        run.PressKey(Key.D1);
        // The answer alone isn't enough: the next Enter needs the button that goes on to be
        // visible.
        await run.WaitUntil(() => answers == 1 && story.GetVisualDescendants().OfType<Button>().Any(button => button is { Name: "ContinueButton", IsEffectivelyVisible: true }));
        await run.PressEnter();
        run.PressKey(Key.Right); // Arrow keys don't walk here, so they choose nothing, either.
        await run.PressEnter();
        // Going on is no answer, and neither is Enter on an event where no choice was walked to,
        // so the count stays at 1.
        Assert.Equal(1, answers);
        // Two steps lead to the second choice, the only one with the consequence looked for below.
        run.PressKey(Key.Tab);
        run.PressKey(Key.Tab);
        await run.PressEnter();
        await run.WaitUntil(() => answers == 2);
        Assert.Contains(story.GetVisualDescendants().OfType<LinkableText>(), text => text.Markup == "It was short.");
    }

    [AvaloniaFact]
    public async Task An_answer_says_who_gets_what()
    {
        using ScreenRun run = await ScreenRun.Begin();
        RandomEventChoice choice = new()
        {
            ListRewards =
            [
                new() { RewardValueType = RandomEventReward.RewardType.FANS, RewardValue = 2 },
                new() { RewardValueType = RandomEventReward.RewardType.MORALE, RewardValue = 9 },
                new() { RewardValueType = RandomEventReward.RewardType.ENERGY, RewardValue = -4, IsForTeam = true },
            ],
        };

        // The morale carries the player's name, the energy for the team doesn't, and fans are
        // counted in millions. Gains get a plus sign, and the order of the rewards is kept.
        Assert.Equal(["+2M fans", "Varga: +9 morale", "-4 energy"], EventRewards.ListPromises(choice, new BasketballPlayer { Name = "Varga" }).Select(chip => chip.Text));
    }
}
