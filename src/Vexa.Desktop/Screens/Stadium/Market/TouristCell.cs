/*
 * Shows a tourist as a button: a portrait above a plate with his wish, the percentage fulfilled
 * and a bar. The constructor builds all of it from the wish, and Draw makes the portrait from a
 * text key, so the same visit and kind of wish give the same person. StadiumTouristsScreen handles
 * the clicks and reads Wish to let him speak.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>Somebody who has come a long way for one thing, and looks as if he had found it or not.</summary>
public sealed class TouristCell : Button
{
    private const int Full = 100;
    private const int Happy = 80;
    private const int YoungestTourist = 20;
    /// <summary>
    /// A count of ages, not the highest one: picks from 0 to 55 give tourists from 20 to 75.
    /// </summary>
    private const int TouristAges = 56;

    /// <summary>Nobody travels in the club's scarf yet.</summary>
    private static readonly Clothes[] TravelClothes = [Clothes.Hood, Clothes.Polo, Clothes.Blazer];

    private static readonly Color[] Colors =
    [
        Color.FromRgb(0xC9, 0x5B, 0x3A), Color.FromRgb(0x3B, 0x6E, 0xA8), Color.FromRgb(0xD9, 0xA4, 0x3A), Color.FromRgb(0x7A, 0x4E, 0x9E),
        Color.FromRgb(0x3F, 0x8F, 0x62), Color.FromRgb(0xE3, 0xDC, 0xCB), Color.FromRgb(0xB8, 0x4A, 0x6B), Color.FromRgb(0x5C, 0x6B, 0x86),
    ];

    /// <summary>
    /// Each kind of wish that reaches the constructor needs an entry here, or the lookup throws.
    /// </summary>
    private static readonly Dictionary<VisitorWish.Need, string> Labels = new()
    {
        [VisitorWish.Need.Food] = "market_wish_food",
        [VisitorWish.Need.Memorabilia] = "market_wish_souvenirs",
        [VisitorWish.Need.Decorations] = "market_wish_sights",
        [VisitorWish.Need.Events] = "market_wish_shows",
    };

    /// <param name="wish">What he has come for.</param>
    /// <param name="visit">Other people come every day.</param>
    /// <param name="turn">To which side he looks.</param>
    public TouristCell(VisitorWish wish, string visit, double turn)
    {
        Wish = wish;
        Classes.Add("tourist");
        string label = TranslationService.Instance.GetString(Labels[wish.Kind]);
        // More than enough still reads as full: a level of 130 gives 100 percent and a full bar.
        int level = Math.Min(wish.Level, Full);
        string share = level + TranslationService.Instance.GetString("percent_unit");
        AutomationProperties.SetName(this, $"{label}, {share}");

        RatioBar bar = new() { Ratio = level / (double)Full, Height = 8, IsAnimated = true };
        // The tone's name in lower case is the key of the colour resource, so renaming a tone
        // breaks this link. The rating is held at 99 even for a full bar, and the binding follows
        // when the resource changes.
        bar[!RatioBar.ForegroundProperty] = new DynamicResourceExtension($"{ToneExtensions.OfRating(Math.Min(level, Full - 1), over100: true)}".ToLowerInvariant());
        bar[!RatioBar.BackgroundProperty] = new DynamicResourceExtension("s3");
        TextBlock figure = new() { Text = share, Classes = { "number" }, FontWeight = FontWeight.Bold };
        DockPanel.SetDock(figure, Dock.Right);
        Border plate = new()
        {
            Classes = { "wish" },
            Child = new StackPanel
            {
                Spacing = 10,
                Children = { new DockPanel { HorizontalSpacing = 8, Children = { figure, new Icon { Kind = wish.GetIcon(), Size = 20 }, new NameText { Text = label, Classes = { "strong" } } } }, bar },
            },
        };
        DockPanel.SetDock(plate, Dock.Bottom);
        // The plate is docked first and the portrait takes the rest, reaching one unit below its
        // edge so that no gap shows between them.
        Content = new DockPanel { Children = { plate, new PictureView { Source = Draw($"{visit}/{wish.Kind}", wish, turn), VerticalAlignment = VerticalAlignment.Bottom, Margin = new Thickness(0, 0, 0, -1) } } };
    }

    public VisitorWish Wish { get; }

    protected override Type StyleKeyOverride => typeof(Button);

    private static Picture? Draw(string key, VisitorWish wish, double turn)
    {
        // Each trait is picked with the key and a word of its own, so adding another trait under a
        // new word leaves the present ones alone.
        Person person = new(key, KeyedChoice.Chance(key, "woman", 50), YoungestTourist + KeyedChoice.Pick(key, "age", TouristAges), Role.Fan);
        Outfit outfit = new(TravelClothes[KeyedChoice.Pick(key, "clothes", TravelClothes.Length)], Colors[KeyedChoice.Pick(key, "color", Colors.Length)], Tones.Paper);
        // A missed wish brings a frown whatever its level. Otherwise 80 and more gives a laugh and
        // 79 a smile, judged by the uncapped level.
        return Faces.Turn(new PortraitPicture(Casting.GetFace(person), outfit, Ground: null), turn, wish.IsMissed ? "frown" : wish.Level >= Happy ? "laugh" : "smile");
    }
}
