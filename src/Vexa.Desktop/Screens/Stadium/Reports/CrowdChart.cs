using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The season's home games as blocks of seats: a column for each game, filled from below as far as people came.</summary>
public sealed class CrowdChart : Control
{
    private const int Rows = 10;
    private const int FewestColumns = 41;
    private const double Gap = 0.24;

    private IReadOnlyList<double> shares = [];

    public CrowdChart() => ActualThemeVariantChanged += (_, _) => InvalidateVisual();

    /// <summary>The share of the seats that were taken, game by game.</summary>
    public void Show(IReadOnlyList<double> fullness)
    {
        shares = fullness;
        InvalidateVisual();
    }

    public override void Render(DrawingContext context)
    {
        IBrush? taken = Look.FindBrush(this, "mark");
        IBrush? soldOut = Look.FindBrush(this, "gold");
        IBrush? free = Look.FindBrush(this, "s3");
        int columns = Math.Max(FewestColumns, shares.Count);
        Size place = new(Bounds.Width / columns, Bounds.Height / Rows);
        double side = Math.Min(place.Width, place.Height);
        for (int game = 0; game < columns; game++)
        {
            double share = game < shares.Count ? shares[game] : 0;
            for (int row = 0; row < Rows; row++)
            {
                IBrush? brush = row >= Math.Round(share * Rows) ? free : share >= 1 ? soldOut : taken;
                Rect seat = new(game * place.Width, Bounds.Height - (row + 1) * place.Height, place.Width * (1 - Gap), place.Height * (1 - Gap));
                context.DrawRectangle(brush, null, seat, side * Gap, side * Gap);
            }
        }
    }
}
