/*
 * Shows a ride for each country of the scene art in two columns, with the line of stops laid over
 * the top of the picture. The country's index alone chooses the colours, the passenger and the
 * progress along the stops.
 */
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Media;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The train of an event in every country that it passes.</summary>
public sealed class RidePage : UserControl
{
    private static readonly string[] Colors = ["#5B3A9E", "#E0719A", "#1F6F78", "#F2B632", "#8C3B2E", "#5CC8C2", "#3B4B78"];

    public RidePage()
    {
        UniformGrid rides = new() { Columns = 2, ColumnSpacing = 8, RowSpacing = 8 };
        rides.Children.AddRange(SceneArt.Instance.Countries.Keys.Select((country, index) =>
        {
            (Color first, Color second) = (Color.Parse(Colors[index % Colors.Length]), Color.Parse(Colors[(index + 1) % Colors.Length]));
            // Colours wrap around, so index 6 pairs the last with the first. Dividing by 6.0 keeps
            // the fraction: index 3 gives 0.5, index 6 gives 1.
            return new Panel
            {
                Height = 410,
                Children =
                {
                    new PictureView { Source = RidePicture.Of(country, first, second, new Person(country, index % 2 == 0, 25, Role.Player)) },
                    new PictureView { Source = new StopsPicture(index / 6.0, second), Width = 320, VerticalAlignment = Avalonia.Layout.VerticalAlignment.Top },
                },
            };
        }));
        Content = rides;
    }
}
