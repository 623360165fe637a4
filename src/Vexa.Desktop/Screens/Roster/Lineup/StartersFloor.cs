using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>Half a court with the five starters at their places.</summary>
public sealed class StartersFloor : Panel
{
    private const double Edge = 8;

    /// <summary>In feet: only a strip of the floor beyond the lines is shown.</summary>
    private const double HiddenApron = 2;

    /// <summary>On a lower floor the tiles keep their distance, and its lower end is out of sight.</summary>
    private const double LeastHeight = 608;

    /// <summary>From the point guard to the centre, as shares of the floor. The emblem in the middle stays free.</summary>
    private static readonly Point[] Places = [new(0.5, 0.62), new(0.821, 0.435), new(0.179, 0.435), new(0.775, 0.24), new(0.225, 0.16)];

    private readonly PictureView court = new();

    public StartersFloor()
    {
        ClipToBounds = true;
        Children.Add(court);
    }

    /// <param name="starters">From the point guard to the centre.</param>
    public void Show(BasketballTeam team, IReadOnlyList<LineupRow> starters, string[] titles)
    {
        court.Source = new CourtPicture(true, TeamUiUtils.GetTeamColor(team), TeamUiUtils.GetTeamLogo(team));
        while (Children.Count > 1 + starters.Count)
        {
            Children.RemoveAt(1);
        }

        while (Children.Count < 1 + starters.Count)
        {
            Children.Add(new StarterTile());
        }

        // The keyboard follows the eye: the centre stands first, the point guard last.
        for (int i = 0; i < starters.Count; i++)
        {
            ((StarterTile)Children[^(i + 1)]).SetPlayer(starters[i], titles);
        }
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (Control child in Children)
        {
            child.Measure(Size.Infinity);
        }

        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        if (court.Source is { } picture)
        {
            Size frame = picture.Frame;
            double scale = Math.Max(finalSize.Width / (frame.Width - 2 * HiddenApron), finalSize.Height / (frame.Height - HiddenApron));
            Size size = frame * scale;
            court.Arrange(new Rect(new Point((finalSize.Width - size.Width) / 2, -HiddenApron * scale), size));
        }

        double height = Math.Max(finalSize.Height, LeastHeight);
        for (int i = 0; i < Children.Count - 1; i++)
        {
            Control tile = Children[^(i + 1)];
            Size size = tile.DesiredSize;
            Point place = new(
                Math.Clamp(Places[i].X * finalSize.Width - size.Width / 2, Edge, Math.Max(Edge, finalSize.Width - size.Width - Edge)),
                Places[i].Y * height - size.Height / 2);
            tile.Arrange(new Rect(place, size));
        }

        return finalSize;
    }
}
