/*
 * Checks how colours are read from text, with white for null or an unknown name, and how black and
 * dark ones are treated.
 */
namespace Vexa.Game.Tests.Core;

public sealed class ColorUtilsTests
{
    [Theory]
    [InlineData("#FF0000", "FF0000", 1)]
    [InlineData("##FF0000", "FF0000", 1)]
    [InlineData("#F00", "FF0000", 1)]
    [InlineData("#FF000080", "FF0000", 0.5)]
    [InlineData("red", "FF0000", 1)]
    [InlineData("jersey", "FFFFFF", 1)]
    [InlineData(null, "FFFFFF", 1)]
    public void A_colour_is_read_in_every_notation(string? text, string rgb, double alpha)
    {
        GameColor color = ColorUtils.ParseColor(text);
        Assert.Equal(rgb, color.ToHexRgb());
        // Two decimals are enough: 80 in hex is 128 of 255, about 0.502.
        Assert.Equal(alpha, color.A, 2);
    }

    [Fact]
    public void Black_is_lightened_where_it_may_be()
    {
        GameColor black = new(0, 0, 0);
        // Scaling black leaves it black, so the flag asks for white instead.
        Assert.Equal("FFFFFF", ColorUtils.Darker(black, 0.7f, true).ToHexRgb());
        Assert.Equal("000000", ColorUtils.Darker(black, 0.7f, false).ToHexRgb());
        Assert.False(ColorUtils.IsColorVeryDark(new GameColor(0.5f, 0.5f, 0.5f)));
        Assert.True(ColorUtils.IsColorVeryDark(new GameColor(0.3f, 0.3f, 0.3f)));
    }
}
