/*
 * Turns the rating of a dish and the remarks about it into small controls that the caller adds to
 * its own panel. Both lists are lazy: the controls come into being as the caller runs through
 * them, and a second run makes new ones.
 */
using Avalonia.Controls;
using Material.Icons;
using Remark = Vexa.Game.LifeSim.ArenaMenu.Remark;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>How good a dish is, and what people say about it.</summary>
internal static class DishRemarks
{
    /// <summary>
    /// Text key and tone for each remark. Write looks remarks up directly, so one without an entry
    /// here throws.
    /// </summary>
    private static readonly Dictionary<Remark, (string Text, Tone Tone)> Words = new()
    {
        [Remark.InFashion] = ("market_in_fashion", Tone.Good),
        [Remark.OutOfFashion] = ("market_out_of_fashion", Tone.Low),
        [Remark.Boring] = ("market_boring", Tone.Low),
        [Remark.Specialty] = ("market_specialty", Tone.Good),
        [Remark.ChefsPride] = ("market_chefs_pride", Tone.Good),
    };

    public static IEnumerable<Control> List(Stadium stadium, StadiumFood food) => ArenaMenu.ListRemarks(stadium, food).Select(Write);

    /// <summary>
    /// One icon per star: 3 stars give three icons, 0 gives an empty row.
    /// </summary>
    public static IEnumerable<Control> CreateStars(StadiumFood food) =>
        Enumerable.Range(0, food.GetStars()).Select(_ => new Icon { Kind = MaterialIconKind.Star, Size = 15, Classes = { "level-star", "earned" } });

    private static TextBlock Write(Remark remark)
    {
        (string text, Tone tone) = Words[remark];
        TextBlock words = new() { Text = TranslationService.Instance.GetString(text), Classes = { "small", "strong" } };
        tone.Mark(words);
        return words;
    }
}
