/*
 * Checks which language the game's texts come in and how the game mode changes their words. The
 * first test compares a TranslationService with the StringTable of the language it should speak,
 * and the second asks one service twice while the season's mode changes in between. The second
 * needs a TestWorld and a found career before its first question.
 */
using System.Globalization;

namespace Vexa.Game.Tests.Core;

public sealed class TranslationServiceTests
{
    /// <summary>
    /// GetLanguage names the system's language even when the texts don't speak it: French that
    /// isn't allowed and German, expected here to have no texts of its own, both fall back to "en".
    /// </summary>
    [Theory]
    [InlineData("fr-CA", true, "French", "fr")]
    [InlineData("pt-BR", true, "Portuguese", "pt")]
    [InlineData("fr", false, "French", "en")]
    [InlineData("de-AT", true, "German", "en")]
    public void The_players_language_speaks_when_he_wants_it_to(string system, bool isAllowed, string language, string spoken)
    {
        TranslationService service = new(CultureInfo.GetCultureInfo(system));
        service.SetTranslationsAllowedStatus(isAllowed);
        StringTable texts = StringTable.Load(spoken);

        Assert.Equal(language, service.GetLanguage());
        Assert.Equal(texts.Strings["trade_offers"], service.GetString("trade_offers"));
        Assert.Equal(texts.Arrays["player_positions"], service.GetStringArray("player_positions"));
        Assert.Equal(StringTable.Load("en").Arrays["game_adjectives"], service.English.GetStringArray("game_adjectives"));
        // An unknown key gives an empty text, even with arguments to fill in, and never null.
        Assert.Equal("", service.GetString("no_such_key", 1, 2, 3));
        Assert.Empty(service.GetStringArray("no_such_key"));
    }

    [Fact]
    public async Task Where_universities_play_a_text_has_their_words_whoever_asks()
    {
        using TestWorld world = new();
        BasketballSeason season = await SampleCareer.Found();
        TranslationService service = new(CultureInfo.InvariantCulture);
        Assert.Equal(("Contract offer", "Rookie", "$2.5M"), Read());

        // The service made before the change answers differently after it, so the mode is looked
        // up at each question. The same 2.5 turns from millions into thousands.
        season.GetSeasonConfig().SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College;
        Assert.Equal(("Scholarship offer", "Unproven", "$2.5K"), Read());

        (string, string, string) Read() => (service.GetString("contract_title"), service.GetStringArray("player_level")[0], service.GetString("contract_money", 2.5));
    }
}
