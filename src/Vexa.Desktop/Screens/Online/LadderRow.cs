/*
 * Draws the stretch of ladder around a change of rating: some coaches, the player's old place and
 * his new one, sorted by Elo with the lowest on the left. Show builds it anew at each call. Choose
 * picks the coaches, AddWindow and AddText place a window and its figure at a running x, and the
 * two x positions kept in moves tell AddWay and AddChange where the path and the chip go.
 * Positions are in units of Plan, 1232 by 268.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Path = Avalonia.Controls.Shapes.Path;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A piece of the ranked ladder after a match, from left to right: the player has moved out of one window into another, past those between.</summary>
public sealed class LadderRow : Panel
{
    private const int Neighbours = 7;
    private const int MostAhead = 3;
    private const int MostPassed = 3;
    private const double Step = 118;
    private const double StepToOwn = 144;
    private const double Ledge = 172;
    private const double SmallWindow = 0.42;
    private const double OwnWindow = 0.66;
    /// <summary>
    /// Divided by their scales both heights give about 240 (101 / 0.42 and 158.6 / 0.66), so
    /// windows of either size meet the ledge at the same line.
    /// </summary>
    private const double AboveLedge = 101;
    private const double OwnAboveLedge = 158.6;

    private static readonly Size Plan = new(1232, 268);
    private static readonly Size Window = new(228, 262);
    private static readonly ImmutableSolidColorBrush Good = new(Color.FromRgb(0x5F, 0xC2, 0x7E));
    private static readonly ImmutableSolidColorBrush Bad = new(Color.FromRgb(0xF9, 0x88, 0x80));
    private static readonly ImmutableSolidColorBrush Ink = new(Tones.Print);

    private readonly PlanPanel plan = new() { Plan = Plan };

    public LadderRow() => Children.Add(plan);

    /// <summary>The other coaches whom the player has passed, or who have passed him.</summary>
    public static List<StudioUser> FindPassed(IEnumerable<StudioUser> others, int before, int now) =>
        [.. others.Where(coach => coach.Elo > Math.Min(before, now) && coach.Elo < Math.Max(before, now))];

    public void Show(BasketballTeam own, IReadOnlyList<StudioUser> others, int before, int now, string where)
    {
        plan.Children.Clear();
        List<(int Elo, StudioUser? Coach, bool IsOwn)> row =
        [
            .. Choose(others, before, now).Select(coach => (coach.Elo, (StudioUser?)coach, false)),
            (before, null, false),
            (now, null, true),
        ];
        // The sort is stable: if before equals now, the old place stays left of the new one, and
        // coaches with that Elo stand left of both.
        row = [.. row.OrderBy(place => place.Elo)];
        // Seven coaches and the player's two places leave eight gaps. With the own window inside
        // the row that is 2 * 144 + 6 * 118 = 996, so x starts at (1232 - 996) / 2 = 118.
        double width = row.Zip(row.Skip(1)).Sum(pair => GetStep(pair.First.IsOwn || pair.Second.IsOwn));
        double x = (Plan.Width - width) / 2;
        Dictionary<bool, double> moves = [];
        for (int i = 0; i < row.Count; i++)
        {
            (int elo, StudioUser? coach, bool isOwn) = row[i];
            AddWindow(own, coach, isOwn, x);
            AddText(Figures.Grouped(elo), x, isOwn ? 24 : 13.5, isOwn ? 188 : 194, coach is null && !isOwn ? 0.65 : 1);
            if (coach is null)
            {
                moves[isOwn] = x;
            }

            x += i + 1 < row.Count ? GetStep(isOwn || row[i + 1].IsOwn) : 0;
        }

        AddWay(moves[false], moves[true]);
        AddChange(moves[true], now - before);
        // Centred text may reach only as far as the nearer edge on both sides: at x = 118 it gets
        // 236.
        AddText(where, moves[true], 13.5, 232, 1, 2 * Math.Min(moves[true], Plan.Width - moves[true]));
    }

    /// <summary>Some whom he stands before now, some whom he has passed, and some whom he has left.</summary>
    private static List<StudioUser> Choose(IReadOnlyList<StudioUser> others, int before, int now)
    {
        // Turns the ladder round after a loss, so one comparison serves both ways: going from 1500
        // to 1460, a coach with 1450 gives (1450 - 1460) * -1 = 10 and counts as ahead.
        int way = now < before ? -1 : 1;
        List<StudioUser> ahead = [.. others.Where(coach => (coach.Elo - now) * way >= 0).OrderBy(coach => Math.Abs(coach.Elo - now)).Take(MostAhead)];
        List<StudioUser> passed = [.. FindPassed(others, before, now).OrderBy(coach => Math.Abs(coach.Elo - now)).Take(MostPassed)];
        // If before equals now, a coach with just that Elo meets both conditions; Except keeps him
        // from showing twice.
        IEnumerable<StudioUser> rest = others.Except(ahead).Where(coach => (coach.Elo - before) * way <= 0).OrderBy(coach => Math.Abs(coach.Elo - before));
        // Room that the first two groups leave goes to this one: nobody ahead and three passed
        // gives four.
        return [.. ahead, .. passed, .. rest.Take(Neighbours - ahead.Count - passed.Count)];
    }

    private static double GetStep(bool isBesideOwn) => isBesideOwn ? StepToOwn : Step;

    private void AddWindow(BasketballTeam own, StudioUser? coach, bool isOwn, double x)
    {
        CoachWindow window = new() { IsSmall = true };
        if (isOwn)
        {
            window.Show(own, expression: "smile");
        }
        else
        {
            window.Show(coach);
        }

        double scale = isOwn ? OwnWindow : SmallWindow;
        plan.Add(window, new Rect(x - Window.Width * scale / 2, Ledge - (isOwn ? OwnAboveLedge : AboveLedge), Window.Width * scale, Window.Height * scale));
    }

    private void AddText(string text, double x, double size, double y, double opacity, double room = 360) => plan.Add(
        new TextBlock { Text = text, FontSize = size, Classes = { "on-line" }, FontWeight = size > 20 ? Weights.Heavy : FontWeight.SemiBold, Opacity = opacity },
        new Rect(x - room / 2, y, room, 32));

    /// <summary>Dots lead from the old window to the new one.</summary>
    private void AddWay(double from, double to)
    {
        const double top = -6;
        // The path stops 70 short of the new window's centre, on the side it comes from: from 400
        // to 700 it ends at 630.
        double side = Math.Sign(to - from) * 70;
        // Path data needs a point as decimal separator, whatever the player's language.
        string way = string.Create(CultureInfo.InvariantCulture, $"M{from} 62C{from + side / 4} {top} {to - side * 2} {top} {to - side} 38");
        Path dots = new() { Data = Geometry.Parse(way), Stroke = Brushes.White, StrokeThickness = 2.5, StrokeLineCap = PenLineCap.Round, StrokeDashArray = [0.1, 3.6], Opacity = 0.85 };
        plan.Add(new Viewbox { Stretch = Stretch.Fill, Child = new Canvas { Width = Plan.Width, Height = Plan.Height, Children = { dots } } }, new Rect(Plan));
    }

    private void AddChange(double x, int change)
    {
        Border chip = new()
        {
            Background = change < 0 ? Bad : Good,
            CornerRadius = new CornerRadius(16),
            Padding = new Thickness(12, 4),
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Center,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center,
            Child = new TextBlock { Text = Figures.Signed(change), FontSize = 17, FontWeight = FontWeight.SemiBold, Foreground = Ink },
        };
        plan.Add(chip, new Rect(x - 60, -14, 120, 36));
    }
}
