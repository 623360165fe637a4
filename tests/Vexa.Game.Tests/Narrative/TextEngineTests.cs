/*
 * Checks how templates become text: tokens, choices in braces, synonyms, and phrases that depend
 * on a person. Most tests install Words, whose lists hold one entry each, so that random picks
 * have a known result. Names are put in first, then gender words, and the engine resolves the rest
 * without touching the names. The lint tests look at the same templates from the writer's side and
 * expect a report for what the engine would leave unfinished.
 */
using Vexa.Game.Tests.Data;

namespace Vexa.Game.Tests.Narrative;

public sealed class TextEngineTests
{
    /// <summary>One word to a list, so that every template has one result.</summary>
    private static readonly ProceduralTextMetadata Words = new()
    {
        ListComplexMovies = Word("the long way"),
        ListSimpleMovies = Word("dust"),
        ListCities = Word("{Oslo|Oslo}"),
        ListBands = Word("moths"),
        ListPlacesToVisit = Word("old fort"),
        ListSynonyms = [new() { Token = "great", ListSynonyms = ["superb"], IsTokenAValidChoice = false }],
        NpcTextProducer = new() { ListInterestingContextTypes = [BaseTextProducer.ContextType.Job], ChefLabel = "chef", GenericLabel = "friend" },
    };

    /// <summary>
    /// Tokens are replaced even inside longer words, but only in capitals, and longer ones go
    /// first, so MOVIEC isn't read as MOVIE and a C. They are filled before choices are made, which
    /// is how a city written as a choice becomes "Oslo". A choice with a forbidden character such
    /// as "!" stays as written, and of nested choices only the inner one is resolved. An unknown
    /// synonym gives its own word, while an unknown producer or an unmet condition gives nothing.
    /// </summary>
    [Theory]
    [InlineData("MOVIEC or MOVIE", "The long way or Dust")]
    [InlineData("From RCITY to RCITY", "From Oslo to Oslo")]
    [InlineData("They saw VISITPLACE.", "They saw an old fort.")]
    [InlineData("A BANDANA, a Band", "A mothsANA, a Band")]
    [InlineData("No HOTEL.", "No .")]
    [InlineData("{yes, sir|yes, sir}!", "yes, sir!")]
    [InlineData("{yes!|yes!}", "{yes!|yes!}")]
    [InlineData("{out|{in|in}|out}", "{out|in|out}")]
    [InlineData("{so|so}", "so|so", '-')]
    [InlineData("{so-so}", "so", '-')]
    [InlineData("{SPORTS|SPORTS}", "basketball")]
    [InlineData("[syn:great], [syn:Great], [syn:odd], end]", "superb, Superb, odd, end")]
    [InlineData("so[syn:great]", "sogreat")]
    [InlineData("The end]", "The end]")]
    [InlineData("the [producer:Job], [producer:job], [producer:1]", "the chef, chef, chef")]
    [InlineData("the [producer:City][producer:Shoes][PRODUCER:Job].", "the .")]
    [InlineData("He sits (if:npc_tag=cook then=in the kitchen)(if:npc_tag=Painter then=at the easel).", "He sits in the kitchen.")]
    [InlineData("(if:npc_tag=Cook)(if:mood=Cook then=never)(as ever)", "(as ever)")]
    public void A_template_becomes_a_text(string template, string expected, char separator = '|')
    {
        using TestWorld world = new();
        GameAssets.Replace(Words);
        BaseProceduralTextEngine engine = new();
        // The person is a cook and nothing else, so conditions on Cook hold in either case and the
        // one on Painter fails.
        engine.SetContextNpc(new StadiumChef { ListTags = [Npc.NpcTag.Cook] });

        Assert.Equal(expected, engine.ReplaceAllProceduralText(template, separator));
    }

    [Fact]
    public void Without_a_person_whatever_depends_on_one_disappears()
    {
        using TestWorld world = new();
        GameAssets.Replace(Words);
        BaseProceduralTextEngine engine = new();
        engine.SetContextNpc(new StadiumChef { ListTags = [Npc.NpcTag.Cook] });
        engine.ClearContext();

        // Both tags vanish and only "A " and the full stop remain.
        Assert.Equal("A .", engine.ReplaceAllProceduralText("A [producer:Job](if:npc_tag=Cook then=who cooks).", '|'));
    }

    [Fact]
    public void Every_alternative_comes_up_as_often_and_numbers_stay_in_their_range()
    {
        using TestWorld world = new();
        BaseProceduralTextEngine engine = new();
        // The empty alternative leaves an empty first element after the split, so the numbers keep
        // their places 1 to 3.
        string[][] texts = [.. Enumerable.Range(0, 3000).Select(_ => engine.ReplaceAllProceduralText("{a|b|} RN50 RN100 RN1000", '|').Split(' '))];

        Assert.Equal(["", "a", "b"], texts.Select(text => text[0]).Distinct().Order());
        // Each of the three alternatives is expected about 1000 times in 3000 draws, and the range
        // allows a tenth either way.
        Assert.All(texts.CountBy(text => text[0]), choice => Assert.InRange(choice.Value, 900, 1100));
        Assert.All(texts, text =>
        {
            Assert.InRange(int.Parse(text[1]), 1, 51);
            Assert.InRange(int.Parse(text[2]), 1, 101);
            Assert.InRange(int.Parse(text[3]), 1, 1001);
            // Were RN100 replaced inside RN1000, a zero would be left at the end, so the final 1
            // also proves that the longer token is read as a whole.
            Assert.EndsWith("1", text[3]);
        });
    }

    /// <summary>Players may be called anything, tokens, tags and choices included.</summary>
    [Theory]
    [InlineData(SportsPlayer.GenderFemale, "HERNANDEZ [BAND] {A|B}: She says her shoes suit her, RCITY too.")]
    [InlineData(SportsPlayer.GenderMale, "HERNANDEZ [BAND] {A|B}: He says his shoes suit him, RCITY too.")]
    public void Names_stay_as_they_are(int gender, string expected)
    {
        using TestWorld world = new();
        GameAssets.Replace(Words);
        BasketballPlayer player = new() { Name = "HERNANDEZ [BAND] {A|B}", Gender = gender };
        BaseProceduralTextEngine engine = new();
        // Names go in through PutName before anything is expanded. That shields HER inside
        // HERNANDEZ, the bracketed parts and a team called RCITY from the two replacements that
        // follow, and the engine shows them again at the end.
        string text = "PLAYER: UHEA [syn:says] OWN shoes suit HER, TEAM too.".PutName("PLAYER", player.Name).PutName("TEAM", "RCITY");

        Assert.Equal(expected, engine.ReplaceAllProceduralText(engine.ReplaceGenderTexts(text, player), '|'));
    }

    /// <summary>
    /// A name ending in "Jr." absorbs the sentence's full stop, also behind a closing tag, but not
    /// a comma or question mark. The article follows the sound and not the letter: "an 18-9" but "a
    /// Union Hall".
    /// </summary>
    [Theory]
    [InlineData("Older than PLAYER.", "Jo Ibarra Jr.", "Older than Jo Ibarra Jr.")]
    [InlineData("PLAYER, 18. \"PLAYER.\" PLAYER?", "<b>Jo Ibarra Jr.</b>", "<b>Jo Ibarra Jr.</b>, 18. \"<b>Jo Ibarra Jr.</b>\" <b>Jo Ibarra Jr.</b>?")]
    [InlineData("Since there's been a PARK.", "Arrows Stadium", "Since there's been an Arrows Stadium.", "PARK")]
    [InlineData("An EVENT jersey, an EVENT mug", "Ruiz", "A Ruiz jersey, a Ruiz mug", "EVENT")]
    [InlineData("After a RESULT fourth, Alba RESULT", "18-9", "After an 18-9 fourth, Alba 18-9", "RESULT")]
    [InlineData("A PARK", "Union Hall", "A Union Hall", "PARK")]
    public void A_sentence_fits_the_name_that_stands_in_it(string template, string name, string expected, string token = "PLAYER") =>
        Assert.Equal(expected, template.PutName(token, name).ShowNames());

    /// <summary>
    /// Null stands for a clean template; otherwise exactly one problem containing the given words
    /// is expected. RCITY is reported because this place fills CITY, which would break up the
    /// longer token, while RTEAM is accepted.
    /// </summary>
    [Theory]
    [InlineData("PLAYER of TEAM2 likes RTEAM and {HEA|her} [syn:great] [producer:Job] (if:npc_tag=Cook then=and cooks)(really).", null)]
    [InlineData("", "empty")]
    [InlineData("The MVP", "Nothing is filled in for MVP")]
    [InlineData("PLAYER2", "Nothing is filled in for PLAYER2")]
    [InlineData("Off to RCITY", "RCITY is torn apart when CITY")]
    [InlineData("They're HER teammates now", "him teammates")]
    [InlineData("I owed HER money and saw HER score. I'd guard HER in OWN sleep.", null)]
    [InlineData("The dog isn't OWN.", "before nothing")]
    [InlineData("{a|b", "brace")]
    [InlineData("{a|{b|c}}", "brace")]
    [InlineData("{wow!|b}", "character")]
    [InlineData("{café|b}", "character")]
    [InlineData("{a}", "no choice")]
    [InlineData("{PLAYER|b}", "PLAYER can't stand inside")]
    [InlineData("{0} beat them", "no choice")]
    [InlineData("[syn:greatish]", "means nothing")]
    [InlineData("so[syn:great]", "malformed")]
    [InlineData("[producer:City]", "means nothing")]
    [InlineData("(if:npc_tag=Juggler then=x)", "means nothing")]
    [InlineData("(if:npc_tag=Cook then=can't)", "malformed")]
    public void The_lint_finds_what_would_stay_unfinished(string template, string? problem)
    {
        using TestWorld world = new();
        GameAssets.Replace(Words);
        string[] problems = [.. TextLint.FindProblems(template, new("PLAYER TEAM2 CITY") { HasGenderWords = true })];

        if (problem is null)
        {
            Assert.Empty(problems);
        }
        else
        {
            Assert.Contains(problem, Assert.Single(problems));
        }
    }

    [Fact]
    public void The_lint_knows_the_places()
    {
        TextPlace title = new("NAME") { IsExpanded = false, Gaps = 2 };
        // Two gaps allow {0} and {1} but not {2}, and where nothing is expanded, a token such as
        // RTEAM would stay in the text.
        Assert.Empty(TextLint.FindProblems("{0} and {1}: NAME", title));
        Assert.Single(TextLint.FindProblems("{2}", title));
        Assert.Single(TextLint.FindProblems("RTEAM", title));
        // A choice and a numbered gap can't stand in one text, although one gap is allowed here.
        Assert.Single(TextLint.FindProblems("{a|b} for {0}", new TextPlace { Gaps = 1 }));
        // A name inside a choice is fine only when choices are made before names are filled in.
        Assert.Empty(TextLint.FindProblems("{NAME|they} won", new TextPlace("NAME") { AreChoicesFirst = true }));
        // A late name is filled after the tokens, so NAME can't tear RNAME apart.
        Assert.Empty(TextLint.FindProblems("RNAME met NAME", new TextPlace { LateNames = "NAME" }));
        // An empty list of texts is a problem in itself, just as an empty template is.
        Assert.Single(TextLint.FindProblems([], title));
    }

    private static ProceduralTextSample Word(string word) => new() { ListWords = [word] };
}
