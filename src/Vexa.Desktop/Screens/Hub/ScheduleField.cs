/*
 * Shows one game of the season as a clickable field that paints itself. The constructor works out
 * everything that depends on the game (result, colours, spoken name, whether it can be clicked)
 * and keeps it in read-only fields, so a field does not follow later changes of its game and has
 * to be made anew. ArrangeOverride then names the emblem to the picture cache, and Render fetches
 * it there and paints ground, frames, day, emblem and score in that order. Both take the emblem's
 * place from FindEmblem, so that they ask for one size.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>
/// A game on the board of the season: full at home, outlined away, paler once it is played. Draws itself, for there are eighty of them.
/// </summary>
public sealed class ScheduleField : Button
{
    private const double Corner = 9;
    private const double EmblemSize = 50;
    private const double SmallEmblemSize = 42;
    private const double TodaysEmblemSize = 40;
    /// <summary>
    /// In height: a lower field takes the small emblem.
    /// </summary>
    private const double RoomForLargeEmblem = 84;
    private const double PastOpacity = 0.55;
    private static readonly IBrush Away = new ImmutableSolidColorBrush(Tones.Print);
    private static readonly IBrush Soft = new ImmutableSolidColorBrush(Color.FromRgb(0xB9, 0xC1, 0xCD));
    private static readonly IBrush Won = new ImmutableSolidColorBrush(Color.FromRgb(0x5F, 0xC2, 0x7E));
    private static readonly IBrush Lost = new ImmutableSolidColorBrush(Color.FromRgb(0xF9, 0x88, 0x80));
    private static readonly IBrush Light = new ImmutableSolidColorBrush(Colors.White, 0.1);

    private readonly Picture emblem;
    private readonly string day;
    /// <summary>
    /// Null until the game is played. Render and FindEmblem read that null as "still to come".
    /// </summary>
    private readonly (string Text, bool IsWon)? score;
    private readonly IBrush home;
    private readonly IPen frame;
    private readonly bool isAtHome;

    /// <summary>
    /// Render looks at IsPointerOver, so the field must be redrawn when that changes. Focus is
    /// handled in OnPropertyChanged.
    /// </summary>
    static ScheduleField() => AffectsRender<ScheduleField>(IsPointerOverProperty);

    /// <param name="own">The club whose season it is.</param>
    public ScheduleField(BasketballSeason season, CoachSchedule.Entry entry, BasketballTeam own, BasketballTeam opponent)
    {
        // The entry must be one with a game; a mere date has none and would fail below.
        BasketballGameScore game = entry.Game!;
        Entry = entry;
        IsToday = entry.Day == season.CurrentDay;
        isAtHome = game.HomeTeamId == own.Id;
        emblem = TeamUiUtils.GetTeamLogo(opponent);
        // Days count from 0 and are shown from 1: entry.Day 0 reads as 1.
        day = Figures.Whole(entry.Day + 1);
        bool isPast = game.HasBeenPlayed();
        if (isPast)
        {
            (int ours, int theirs) = isAtHome ? (game.FinalHomeTeamScore, game.FinalVisitorTeamScore) : (game.FinalVisitorTeamScore, game.FinalHomeTeamScore);
            // The own club's points come first, wherever it played: a visitor who wins 104 to 98
            // reads "104-98", not "98-104".
            score = ($"{ours}-{theirs}", ours > theirs);
        }

        Color wall = TeamUiUtils.GetTeamColor(own);
        home = new ImmutableSolidColorBrush(Shade(wall, isPast ? 0.62 : 0.36));
        frame = new ImmutablePen(new ImmutableSolidColorBrush(Tones.Mix(AccentColors.Of(wall, true).Mark, Tones.Print, isPast ? 0.6 : 0.25)), 2);
        TranslationService texts = TranslationService.Instance;
        string name = texts.GetString("label_and_text", texts.GetString("schedule_day", day), $"{opponent}, {texts.GetString(isAtHome ? "schedule_home" : "schedule_away").LcFirst()}");
        ToolTip.SetTip(this, name);
        // Games still to come are disabled, and without this they would show no tip.
        ToolTip.SetShowOnDisabled(this, true);
        // The score is only painted, so a screen reader can learn it from this name alone.
        AutomationProperties.SetName(this, score is { } result ? $"{name}, {result.Text}" : name);
        // Nothing can be opened before it is played.
        IsEnabled = isPast;
        // Render draws the white frame for focus itself; the usual adorner would come on top of
        // it.
        FocusAdorner = null;
        // Without a template there is nothing to lay out.
        Template = null;
    }

    public CoachSchedule.Entry Entry { get; }

    public bool IsToday { get; }

    /// <summary>The colour of the board's walls, as much nearer to black.</summary>
    public static Color Shade(Color team, double shade) => Tones.Mix(Tones.Wall(team), Color.FromRgb(0x0A, 0x0C, 0x12), shade);

    public override void Render(DrawingContext context)
    {
        Rect place = new(Bounds.Size);
        // A pen is centred on its edge. Drawn on a rectangle made smaller by 1, the frame of width
        // 2 ends exactly at the field's border.
        context.DrawRectangle(isAtHome ? home : Away, isAtHome ? null : frame, isAtHome ? place : place.Deflate(1), Corner, Corner);
        if (IsPointerOver && IsEnabled)
        {
            context.DrawRectangle(Light, null, place, Corner, Corner);
        }

        if (IsToday || IsFocused)
        {
            // Half of the pen's width of 3, again to keep the frame inside the field.
            context.DrawRectangle(null, new ImmutablePen(Brushes.White, 3), place.Deflate(1.5), Corner, Corner);
        }

        Write(day, 12, FontWeight.SemiBold, Soft, new Point(9, 5), TextAlignment.Left);
        Rect picture = FindEmblem(Bounds.Size);
        // Pales the emblem alone: the opacity is popped before the score is written, which stays
        // at full strength.
        using (context.PushOpacity(score is null ? 1 : PastOpacity))
        {
            context.DrawImage(PictureCache.Instance.Get(emblem, PixelSize.FromSize(picture.Size, PictureView.GetPixelScale(this))), picture);
        }

        if (score is { } result)
        {
            Write(result.Text, 13, FontWeight.Bold, result.IsWon ? Won : Lost, new Point(Bounds.Width / 2, Bounds.Height - 23), TextAlignment.Center);
        }

        void Write(string text, double size, FontWeight weight, IBrush brush, Point at, TextAlignment align)
        {
            FormattedText line = new(text, CultureInfo.CurrentCulture, FlowDirection.LeftToRight, new Typeface(FontFamily, weight: weight), size, brush);
            // For centred text at.X is the middle of the line, otherwise its left end. at.Y is the
            // top in both cases.
            context.DrawText(line, align == TextAlignment.Center ? at.WithX(at.X - line.Width / 2) : at);
        }
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        PictureCache.Instance.Expect(emblem, PixelSize.FromSize(FindEmblem(finalSize).Size, PictureView.GetPixelScale(this)));
        return finalSize;
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        // IsFocused is not among the properties given to AffectsRender. Without the redraw here
        // the white frame would come and go late.
        base.OnPropertyChanged(change);
        if (change.Property == IsFocusedProperty)
        {
            InvalidateVisual();
        }
    }

    /// <summary>Today the coach stands beside it.</summary>
    private Rect FindEmblem(Size room)
    {
        // Today goes before height: a field 80 high takes 42, one 90 high takes 50, but today's
        // takes 40 in either.
        double size = IsToday ? TodaysEmblemSize : room.Height < RoomForLargeEmblem ? SmallEmblemSize : EmblemSize;
        double left = IsToday ? 5 : (room.Width - size) / 2;
        // Moved down by 4 under the day, or up by 1 once a score needs the lower edge. In a field
        // of 100 by 90 the emblem of 50 lies at 25, 24 before the game and at 25, 19 after it.
        return new Rect(left, (room.Height - size) / 2 + (score is null ? 4 : -1), size, size);
    }
}
