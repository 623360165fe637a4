namespace Vexa.Game.Tests.LifeSim;

public class RandomEventTests
{
    [Fact]
    public void Only_a_choice_worth_remembering_is_kept_with_the_words_it_names()
    {
        using TestWorld world = new(seed: 1);
        RandomEvent randomEvent = new()
        {
            Id = "band",
            MapTokensAndValues = { ["BAND"] = "The Late Buzzers", ["CITY"] = "Omaha" },
            ListChoices =
            [
                new RandomEventChoice(),
                new RandomEventChoice { ShouldSaveForLater = true, ChoiceId = "signed", ListTokensToSave = ["BAND"] },
            ],
        };

        Assert.Null(randomEvent.OnChoicePicked(0));
        RandomEventSavedData? saved = randomEvent.OnChoicePicked(1);

        Assert.NotNull(saved);
        Assert.Equal(("band", "signed"), (saved.EventId, saved.ChoiceId));
        Assert.Equal([new KeyValuePair<string, string>("BAND", "The Late Buzzers")], saved.Tokens);
    }
}
