/*
 * Checks the life stories that ScoutingEngine makes for scouts and coaches by filling templates
 * from ScoutingMetadata. One test runs all templates and searches the results for gaps, one traces
 * a single template word by word, and one draws stories until each has been told.
 */
using Vexa.Game.Tests.Data;

namespace Vexa.Game.Tests.League;

public sealed class BiographyTests
{
    private static readonly TextPlace Shown = new() { IsExpanded = false };

    [Fact]
    public void Every_story_can_be_told_of_anybody_without_a_gap()
    {
        using TestWorld world = new(seed: 4);
        ScoutingEngine engine = ScoutingEngine.GetInstance();
        ScoutingMetadata data = engine.ScoutingMetadata;
        MinorCoach coach = new() { FirstName = "Ada", Name = "Varga" };
        List<string> stories = [];
        // Five generated scouts let each template meet several sets of facts.
        for (int i = 0; i < 5; i++)
        {
            DraftScout scout = new("Varga", 0, 41, "Omaha");
            engine.GenerateGenericScout(scout);
            stories.AddRange(data.ListScoutBios.Concat(data.ListRetiredPlayerScoutBios).Select(bio => engine.GenerateScoutBio(scout, bio, scout.Nickname)));
            stories.AddRange(data.ListCoachBios.Select(bio => engine.GenerateCoachBio(coach, bio)));
        }

        Assert.Empty(TextLint.FindProblems(stories, Shown));
        // Two spaces in a row or a space before a full stop show that a placeholder was filled
        // with nothing.
        Assert.DoesNotContain(stories, story => story.Contains("  ", StringComparison.Ordinal) || story.Contains(" .", StringComparison.Ordinal));
    }

    [Fact]
    public void Names_stand_in_a_story_as_they_are_written()
    {
        using TestWorld world = new();
        // One entry per list leaves nothing to chance in the expected sentence.
        GameAssets.Replace(new ScoutingMetadata { ListEpithets = ["Odd"], ListJobs = ["baker"], ListFirstBooks = ["the end of"], ListSecondBooks = ["soup"] });
        ScoutingEngine engine = ScoutingEngine.GetInstance();
        Scout scout = new("HERNANDEZ", 0, 50, "RCITY") { FirstName = "OWNEN", Gender = Npc.GenderMale };

        // The names contain placeholders themselves, such as HER in HERNANDEZ and CITY in RCITY.
        // Replacing again in text already filled in would spoil them.
        string story = engine.GenerateScoutBio(scout, "FNAME NAME (NICKNAME, AGE, OCITY), EPITHET JOB: NAME likes HER and \"BOOK\".", "{The|HEA}");

        Assert.Equal("OWNEN HERNANDEZ ({The|HEA}, 50, RCITY), an odd baker: HERNANDEZ likes him and \"The end of soup\".", story);
    }

    [Fact]
    public void No_coach_gets_a_story_again_before_all_have_been_told()
    {
        using TestWorld world = new();
        ScoutingEngine engine = ScoutingEngine.GetInstance();

        // The brackets run all draws at once, as many as there are stories. The sorted lists match
        // only if none came twice.
        IEnumerable<string> told = [.. engine.ScoutingMetadata.ListCoachBios.Select(_ => engine.DrawCoachBio())];

        Assert.Equal(engine.ScoutingMetadata.ListCoachBios.Order(), told.Order());
    }
}
