/*
 * Lays out one dish as a picture with three rows beside it: name and stars, remarks, and a taste
 * bar for each of three kinds of guest. Everything is built once in the constructor from the dish
 * and the stadium, so a change in either needs a new line. DishRemarks supplies the stars and the
 * remarks, FoodPictures the picture.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A dish that a shop can cook: how good it is, what people say about it, and how much each kind of guest likes it.</summary>
public sealed class DishLine : DockPanel
{
    /// <summary>
    /// Top of the taste scale. It is both the number of segments and the divisor, so a value of 3
    /// gives 3 / 5 = 0.6 and fills three of the five segments.
    /// </summary>
    private const int MostLiked = 5;

    /// <param name="food">The dish.</param>
    /// <param name="stadium">Whose guests talk about it.</param>
    public DishLine(StadiumFood food, Stadium stadium)
    {
        HorizontalSpacing = 12;
        Children.Add(new SceneView { Scene = FoodPictures.Find(food), Width = 52, Height = 52, VerticalAlignment = VerticalAlignment.Center });
        StackPanel remarks = new() { Orientation = Orientation.Horizontal, Spacing = 10 };
        remarks.Children.AddRange(DishRemarks.List(stadium, food));
        // Added last so that it fills the room beside the picture.
        Children.Add(new StackPanel { Spacing = 3, VerticalAlignment = VerticalAlignment.Center, Children = { CreateTitle(food), remarks, CreateTastes(food) } });
    }

    private static DockPanel CreateTitle(StadiumFood food)
    {
        StackPanel stars = new() { Orientation = Orientation.Horizontal, VerticalAlignment = VerticalAlignment.Center };
        stars.Children.AddRange(DishRemarks.CreateStars(food));
        // The stars keep the right edge and the name, added after them, gets the remaining width.
        SetDock(stars, Dock.Right);
        return new DockPanel { Children = { stars, new NameText { Text = food.Name.UcFirst(), FontWeight = FontWeight.Bold } } };
    }

    /// <summary>
    /// One row of equal cells, so the three bars have the same length and can be compared.
    /// </summary>
    private static UniformGrid CreateTastes(StadiumFood food) => new()
    {
        Rows = 1,
        ColumnSpacing = 12,
        Children = { CreateTaste("market_fans", food.FansValue), CreateTaste("market_families", food.FamilyValue), CreateTaste("market_tourists", food.TouristValue) },
    };

    private static StackPanel CreateTaste(string whom, int value)
    {
        string name = TranslationService.Instance.GetString(whom);
        // The transparent background makes the gaps between label and bar react to the pointer
        // too; with none, the tooltip would show only over the drawn parts.
        StackPanel taste = new()
        {
            Spacing = 3,
            Background = Brushes.Transparent,
            Children =
            {
                new TextBlock { Text = name, Classes = { "small", "second", "strong" }, TextTrimming = TextTrimming.CharacterEllipsis },
                new SlantedBar { Classes = { "taste" }, Segments = MostLiked, Ratio = (double)value / MostLiked, Height = 9 },
            },
        };
        // The bar carries no number, so the tooltip and the screen reader both get the name with
        // the value.
        string text = TranslationService.Instance.GetString("label_and_text", name, value);
        ToolTip.SetTip(taste, text);
        AutomationProperties.SetName(taste, text);
        return taste;
    }
}
