/*
 * Checks that the label of a player's level and position follows the word order of the language:
 * English puts the level first, French and Portuguese the position.
 */
using System.Globalization;

namespace Vexa.Game.Tests.Core;

public sealed class PlayerUiHelperTests
{
    [Theory]
    [InlineData("en", null, "All-star center")]
    [InlineData("en", "legend", "Legendary center")]
    [InlineData("fr", null, "Pivot All-Star")]
    [InlineData("pt", "legend", "Pivô lendário")]
    public void Level_and_position_stand_in_the_languages_order(string language, string? legendId, string expected)
    {
        using TestWorld world = new();
        TranslationService texts = new(CultureInfo.GetCultureInfo(language));
        texts.SetTranslationsAllowedStatus(true);
        // The level is all-star in every row, so "Legendary" and "lendário" come from the UniqueId
        // alone.
        BasketballPlayer player = new() { Position = BasketballPlayer.PositionCenter, PlayerLevel = SportsPlayer.PlayerLevelAllStar, UniqueId = legendId };

        Assert.Equal(expected, PlayerUiHelper.GetLevelAndPositionLabel(texts, player));
    }
}
