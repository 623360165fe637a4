/*
 * Draws one stop as a button with the club's emblem above a name plate. The constructor settles
 * the emblem's size from the level and the bus, and GetPlace uses the same size to tell where on
 * the map the button belongs. CreateName builds the plate, and CreateStars makes the row of stars
 * both for it and for the popup after a series.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A stop on a road map: the emblem of the club that waits there, and below it its name with the stars that were won.</summary>
public sealed class SagaStop : Button
{
    private const double UsualSize = 68;
    private const double CurrentSize = 92;
    private const double BossSize = 96;
    /// <summary>
    /// Width of the whole button, much wider than an emblem, so that long club names fit beneath
    /// it.
    /// </summary>
    private const double Room = 300;
    private const double NameHeight = 50;
    private const double Missing = 0.45;

    /// <summary>
    /// GetPlace relies on this to centre the emblem, not the whole button, on the stop. A usual
    /// stop at (400, 200) gets x = 400 - 150 = 250, y = 200 - 34 = 166 and a height of 68 + 50 =
    /// 118.
    /// </summary>
    private readonly double size;

    /// <param name="level">Who waits there.</param>
    /// <param name="stars">0 for a series that was never won.</param>
    /// <param name="isCurrent">The bus is here.</param>
    /// <param name="isReached">Here, or it has been here on this trip.</param>
    public SagaStop(MpSagaMapLevel level, int stars, bool isCurrent, bool isReached)
    {
        Classes.Add("drawn");
        // The boss test comes first, so a boss keeps its 96 even while the bus stands there.
        size = level.IsBossLevel() ? BossSize : isCurrent ? CurrentSize : UsualSize;
        AutomationProperties.SetName(this, stars > 0 ? $"{level.TeamName}, {TranslationService.Instance.GetString("saga_stars_count", stars)}" : level.TeamName);
        PictureView emblem = new() { Source = TeamUiUtils.GetTeamLogo(level.TeamLogo), HorizontalAlignment = HorizontalAlignment.Center, Opacity = isReached || level.IsBossLevel() ? 1 : 0.85 };
        Border name = CreateName(level, stars, isCurrent);
        Grid.SetRow(name, 1);
        // The rows share the height in the ratio of emblem to name, which in a place from GetPlace
        // gives just these sizes. Keep them whole numbers: the text is formatted in the current
        // culture, where a fraction could bring a comma, the separator used here.
        Content = new Grid { RowDefinitions = new RowDefinitions($"{size}*,{NameHeight}*"), Children = { emblem, name } };
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>Around a point of the map.</summary>
    public Rect GetPlace(Point stop) => new(stop.X - Room / 2, stop.Y - size / 2, Room, size + NameHeight);

    private static Border CreateName(MpSagaMapLevel level, int stars, bool isCurrent)
    {
        TextBlock club = new() { Text = level.TeamName, FontSize = 13, FontWeight = FontWeight.Bold, Foreground = new SolidColorBrush(Tones.Print) };
        if (!isCurrent)
        {
            // Bound to a resource, so the colour follows the theme. The current stop has fixed
            // colours for both print and plate, and the two tests of isCurrent must stay in step
            // to keep the name readable.
            club[!TextBlock.ForegroundProperty] = new DynamicResourceExtension("t1");
        }

        StackPanel words = new() { Orientation = Orientation.Horizontal, Spacing = 8, Children = { club } };
        // Stars take the place of the best-of-seven note, so a boss shows that note only until he
        // has been beaten.
        if (stars > 0)
        {
            words.Children.Add(CreateStars(stars, 15));
        }
        else if (level.IsBossLevel())
        {
            words.Children.Add(new TextBlock { Classes = { "caption" }, Text = TranslationService.Instance.GetString("playoffs_best_of_seven"), VerticalAlignment = VerticalAlignment.Center });
        }

        Border plate = new()
        {
            Padding = new Thickness(12, 4),
            CornerRadius = new CornerRadius(13),
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(0, 7, 0, 0),
            Child = words,
        };
        if (isCurrent)
        {
            plate.Background = new SolidColorBrush(Tones.Paper);
        }
        else
        {
            plate[!Border.BackgroundProperty] = new DynamicResourceExtension("s1-arena");
        }

        return plate;
    }

    /// <summary>
    /// The row has MostStars icons whatever was won, so its width stays the same. With 2 stars, the
    /// icons at 0 and 1 are gold and the others faded.
    /// </summary>
    public static StackPanel CreateStars(int stars, double height)
    {
        StackPanel row = new() { Orientation = Orientation.Horizontal };
        for (int i = 0; i < SagaProgression.MostStars; i++)
        {
            row.Children.Add(new Icon
            {
                Kind = MaterialIconKind.Star,
                Size = height,
                Opacity = i < stars ? 1 : Missing,
                [!Icon.ForegroundProperty] = new DynamicResourceExtension(i < stars ? "gold" : "t3"),
            });
        }

        return row;
    }
}
