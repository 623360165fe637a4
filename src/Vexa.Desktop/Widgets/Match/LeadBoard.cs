/*
 * Draws the running lead of a finished game as columns of lights, one column for each entry in the
 * list of leads. Show has to come first: it turns the history so that positive leads belong to the
 * upper team, and keeps the texts and colours. Render then picks a scale and draws the lights, the
 * period scores, the team labels and the count of lead changes. How much of it is lit or told
 * depends on Lit, which follows from Progress. Fill animates nothing but Progress, and each change
 * of that brings a new Render.
 */
using System.Globalization;
using Avalonia;
using Avalonia.Animation;
using Avalonia.Animation.Easings;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Styling;

namespace Vexa.Desktop.Widgets;

/// <summary>The board at courtside: a column of lights for each basket, which show who led then and by how much.</summary>
public sealed class LeadBoard : Control
{
    /// <summary>The share of the board that is lit already. Nothing is written of what comes after it.</summary>
    public static readonly StyledProperty<double> ProgressProperty = AvaloniaProperty.Register<LeadBoard, double>(nameof(Progress), 1);

    /// <summary>
    /// The most rows that both sides may take together. CountRows lets a light stand for more
    /// points until they fit.
    /// </summary>
    private const int MostRows = 20;
    private const int MostRowsInSmallWindow = 14;

    /// <summary>Each side has at least these, however seldom it led.</summary>
    private const int LeastRows = 2;

    /// <summary>Fewer lights would be larger than that.</summary>
    private const double HighestLight = 9;

    private const double Gap = 2;
    private const double LabelGap = 20;

    private static readonly TimeSpan FillTime = TimeSpan.FromMilliseconds(500);
    private static readonly IBrush Ground = new ImmutableSolidColorBrush(Color.FromRgb(0x07, 0x09, 0x0C));
    private static readonly IBrush Off = new ImmutableSolidColorBrush(Color.FromRgb(0x17, 0x1C, 0x24));
    private static readonly IBrush Quiet = new ImmutableSolidColorBrush(Color.FromRgb(0x92, 0x9C, 0xAA));
    private static readonly Pen PeriodLine = new(new ImmutableSolidColorBrush(Color.FromRgb(0x5A, 0x63, 0x70)));

    private Side above = new("", "", Brushes.White);
    private Side below = new("", "", Brushes.White);
    private LeadHistory? history;
    /// <summary>
    /// Above 0 while the upper team leads, below 0 while the lower one does, 0 at a tie. The index
    /// is the column on the board.
    /// </summary>
    private IReadOnlyList<int> leads = [];
    /// <summary>
    /// Indices into leads. DrawPeriods reads periods with the same index, so there must be a score
    /// for each start.
    /// </summary>
    private IReadOnlyList<int> periodStarts = [];
    private List<(string Name, string Score)> periods = [];
    private string ending = "";
    private bool isDecidedByLast;

    static LeadBoard() => AffectsRender<LeadBoard>(ProgressProperty);

    public double Progress
    {
        get => GetValue(ProgressProperty);
        set => SetValue(ProgressProperty, value);
    }

    /// <param name="score">A finished match.</param>
    /// <param name="upper">The team whose leads stand above the line.</param>
    /// <param name="lower">The other one.</param>
    /// <param name="hasWon">Whether the coach's team has won; nothing in a match of others.</param>
    /// <param name="isStreetGame">There, a point is a basket, too.</param>
    public void Show(BasketballGameScore score, BasketballTeam upper, BasketballTeam lower, bool? hasWon, bool isStreetGame)
    {
        history = LeadHistory.Of(score);
        bool isHomeAbove = upper.Id == score.HomeTeamId;
        (Color home, Color visitor) = isHomeAbove ? MatchColors.Of(upper, lower) : MatchColors.Of(lower, upper);
        above = MakeSide(upper, lower, isHomeAbove ? home : visitor);
        below = MakeSide(lower, upper, isHomeAbove ? visitor : home);
        // The history counts the home team's leads as positive. With the visitor above, a home
        // lead of 4 becomes -4 and is drawn below the line.
        leads = isHomeAbove ? history.Leads : [.. history.Leads.Select(lead => -lead)];
        periodStarts = history.PeriodStarts;
        // Zip ends with the shorter list. A quarter of 25 for the home team and 21 for the visitor
        // reads 25-21 with the home team above, else 21-25.
        periods = [.. score.ListQuarterHomeScores.Zip(score.ListQuarterVisitorScores, (one, other) => isHomeAbove ? $"{one}-{other}" : $"{other}-{one}").Select((points, index) => (Figures.Period(index + 1), points))];
        isDecidedByLast = history.IsDecidedByLastBasket;
        // The last action is looked up only when the last basket decided the game.
        ending = isDecidedByLast ? DescribeLast(hasWon, !isStreetGame && score.ListGameActions[^1].Points == 1) : "";
        // The spoken name tells the whole game even while the board still fills, as it counts the
        // changes over all leads and not up to Lit.
        AutomationProperties.SetName(this, string.Join(", ", periods.Select(period => $"{period.Name} {period.Score}").Append(TellChanges(leads.Count)).Append(ending).Where(text => text.Length > 0)));
        // Only Progress redraws by itself; the plain fields set here need this call.
        InvalidateVisual();
    }

    /// <summary>From the left, as the match went.</summary>
    public Task Fill() => !Motion.Instance.IsFull ? Task.CompletedTask : new Animation
    {
        Duration = FillTime,
        Easing = new SineEaseInOut(),
        Children =
        {
            new KeyFrame { Cue = new Cue(0), Setters = { new Setter(ProgressProperty, 0.0) } },
            new KeyFrame { Cue = new Cue(1), Setters = { new Setter(ProgressProperty, 1.0) } },
        },
    }.RunAsync(this);

    /// <summary>
    /// Without a history, without leads or without width for the lights, only the ground is drawn.
    /// The helpers below rely on that: they divide by leads.Count, and CountRows takes the maximum
    /// of leads.
    /// </summary>
    public override void Render(DrawingContext context)
    {
        context.FillRectangle(Ground, new Rect(Bounds.Size));
        bool isSmall = Look.GetIsCompact(this);
        double edge = isSmall ? 32 : 40;
        Rect lights = isSmall ? new Rect(163, 12, Bounds.Width - 163 - edge, 70) : new Rect(191, 12, Bounds.Width - 191 - edge, 117);
        if (history is null || leads.Count == 0 || lights.Width <= 0)
        {
            return;
        }

        (int rowsAbove, int rowsBelow, int points) = CountRows(isSmall ? MostRowsInSmallWindow : MostRows, (int)(lights.Height / HighestLight));
        // The scale comes from all leads, lit or not, so the rows keep their height while the
        // board fills.
        double row = lights.Height / (rowsAbove + rowsBelow);
        double middle = lights.Y + rowsAbove * row;
        DrawLights(context, lights, row, middle, points);
        double textY = lights.Bottom + 16;
        DrawPeriods(context, lights, textY);

        // The labels share the strip at the left of the lights: 191 - 40 - 10 = 141 wide, or 163 -
        // 32 - 10 = 121 in a small window.
        double room = lights.X - edge - LabelGap / 2;
        DrawLabels(context, lights, middle, edge, room);
        Draw(context, Write(TellChanges(Lit), 13, FontWeight.Normal, Quiet, room), edge, textY);
    }

    private static string DescribeLast(bool? hasWon, bool isFreeThrow) => TranslationService.Instance.GetString((hasWon, isFreeThrow) switch
    {
        (null, false) => "game_decided_by_basket",
        (null, true) => "game_decided_by_throw",
        (true, false) => "game_won_by_basket",
        (true, true) => "game_won_by_throw",
        (false, false) => "game_lost_by_basket",
        _ => "game_lost_by_throw",
    });

    /// <summary>
    /// Math.Round takes a half to the even number: with 5 leads and a Progress of 0.5, 2.5 becomes
    /// 2.
    /// </summary>
    private int Lit => (int)Math.Round(Progress * leads.Count);

    /// <param name="lit">How many baskets have been told.</param>
    private string TellChanges(int lit) => history!.CountLeadChanges(lit) switch
    {
        0 => TranslationService.Instance.GetString("game_lead_never_changed"),
        1 => TranslationService.Instance.GetString("game_lead_changed_once"),
        var count => TranslationService.Instance.GetString("game_lead_changes", count),
    };

    private static Side MakeSide(BasketballTeam team, BasketballTeam other, Color color)
    {
        string name = Nations.GetName(team, other);
        return new Side(name, TranslationService.Instance.GetString("game_ahead", name), new ImmutableSolidColorBrush(AccentColors.OfControls(color, isDark: true).Mark));
    }

    /// <summary>A light stands for one point, or for as many as it takes to keep both leads on the board.</summary>
    private (int Above, int Below, int Points) CountRows(int most, int least)
    {
        // A side that never led counts as 0: with leads from 3 to 12, the lowest would otherwise
        // be -3.
        int highest = Math.Max(0, leads.Max()), lowest = Math.Max(0, -leads.Min());
        // The loop ends, since with growing points both sides shrink to LeastRows, and 4 rows fit
        // either limit.
        for (int points = 1; ; points++)
        {
            // Divides rounding up. Leads of 23 and 4 need 27 rows at one point a light, too many
            // for 20; at two points they need 12 + 2 = 14.
            int up = Math.Max(LeastRows, (highest + points - 1) / points), down = Math.Max(LeastRows, (lowest + points - 1) / points);
            if (up + down <= most)
            {
                // Close games get dark rows on top. With 5 up, 3 down and at least 13 rows, 5 are
                // spare: 2 go above and 3 below, which makes 7 and 6.
                int spare = Math.Max(0, least - up - down);
                return (up + spare / 2, down + spare - spare / 2, points);
            }
        }
    }

    private void DrawLights(DrawingContext context, Rect lights, double row, double middle, int points)
    {
        double column = lights.Width / leads.Count;
        // With many baskets the gap shrinks along, so that three quarters of a column stay: a
        // column of 6 has a gap of 1.5.
        double gap = Math.Min(Gap, column / 4);
        for (int i = 0; i < leads.Count; i++)
        {
            double x = lights.X + i * column, width = column - gap;
            // The whole column is laid out dark first; the lit part then covers it from the middle
            // line outwards.
            context.FillRectangle(Off, new Rect(x, lights.Y, width, lights.Height));
            if (leads[i] != 0 && i < Lit)
            {
                // Rounds up as CountRows does, so the highest lead can't leave the board: 5 points
                // at two a light make 3 rows.
                double height = (Math.Abs(leads[i]) + points - 1) / points * row;
                IBrush light = isDecidedByLast && i == leads.Count - 1 ? Brushes.White : leads[i] > 0 ? above.Light : below.Light;
                context.FillRectangle(light, new Rect(x, leads[i] > 0 ? middle - height : middle, width, height));
            }
        }

        // Cuts the columns into single lights, so it must come after them. The half pixel lets the
        // last line through when the added rows overshoot the bottom by a rounding error.
        for (double y = lights.Y + row; y <= lights.Bottom + 0.5; y += row)
        {
            context.FillRectangle(Ground, new Rect(lights.X, y - Gap, lights.Width, Gap));
        }
    }

    /// <summary>What has no room beside its neighbour is left out: first the period's name, then what is said of the last basket.</summary>
    private void DrawPeriods(DrawingContext context, Rect lights, double y)
    {
        double free = lights.X;
        // A period is written only once its last basket is lit, that is, when Lit has reached the
        // start of the next period or, for the last one, the number of leads.
        for (int i = 0; i < periodStarts.Count && (i + 1 < periodStarts.Count ? periodStarts[i + 1] : leads.Count) <= Lit; i++)
        {
            double x = lights.X + periodStarts[i] * lights.Width / leads.Count;
            double end = i + 1 < periodStarts.Count ? lights.X + periodStarts[i + 1] * lights.Width / leads.Count : lights.Right;
            if (i > 0)
            {
                context.DrawLine(PeriodLine, new Point(x - 1, lights.Y - 6), new Point(x - 1, lights.Bottom + 26));
                x += 7;
            }

            FormattedText name = Write(periods[i].Name, 13, FontWeight.Normal, Quiet);
            FormattedText score = Write(periods[i].Score, 14, FontWeight.Bold, Brushes.White);
            // Only the name gives way. The score is drawn even if it is wider than its period.
            if (x + name.Width + 8 + score.Width < end)
            {
                Draw(context, name, x, y);
                x += name.Width + 8;
            }

            Draw(context, score, x, y);
            free = x + score.Width;
        }

        FormattedText last = Write(ending, 13, FontWeight.Bold, Brushes.White);
        // Told only when the board is full, and only with LabelGap between it and the last score.
        if (Lit == leads.Count && free + LabelGap < lights.Right - last.Width)
        {
            Draw(context, last, lights.Right - last.Width, y);
        }
    }

    /// <summary>Each beside its lights, unless the other one needs the room.</summary>
    private void DrawLabels(DrawingContext context, Rect lights, double middle, double x, double room)
    {
        FormattedText upper = WriteLabel(above, room), lower = WriteLabel(below, room);
        // Both positions are the middles of the texts. The lower label aims at the centre of its
        // half, but leaves room for the upper one above it and stays within the lights. The upper
        // label is then placed against the result, so this order matters. With lights from 12 to
        // 129, the middle at 112 and labels 17 high, the lower one moves from 120.5 to no more
        // than 120.5, and the upper one stays at 62.
        double lowerY = Math.Min(Math.Max((middle + lights.Bottom) / 2, lights.Y + upper.Height + lower.Height / 2), lights.Bottom - lower.Height / 2);
        double upperY = Math.Min(Math.Max((lights.Y + middle) / 2, lights.Y + upper.Height / 2), lowerY - (upper.Height + lower.Height) / 2);
        Draw(context, upper, x, upperY);
        Draw(context, lower, x, lowerY);
    }

    /// <summary>Beside its lights a long name says enough, and a university's takes two lines.</summary>
    private FormattedText WriteLabel(Side side, double room)
    {
        FormattedText label = Write(side.Label, 13, FontWeight.Bold, side.Light);
        if (label.Width > room)
        {
            label = Write(side.Name, 13, FontWeight.Bold, side.Light, room);
            label.MaxLineCount = 2;
        }

        return label;
    }

    /// <summary>
    /// Takes the vertical middle of the text, not its top, so texts of different sizes line up on
    /// one y.
    /// </summary>
    private static void Draw(DrawingContext context, FormattedText text, double x, double middle) => context.DrawText(text, new Point(x, middle - text.Height / 2));

    private FormattedText Write(string text, double size, FontWeight weight, IBrush brush, double room = double.PositiveInfinity)
    {
        FormattedText written = new(text, CultureInfo.CurrentCulture, FlowDirection.LeftToRight, new Typeface(GetValue(TextBlock.FontFamilyProperty), weight: weight), size, brush) { MaxLineCount = 1, Trimming = TextTrimming.CharacterEllipsis };
        if (!double.IsInfinity(room))
        {
            // A limit is set only for a finite room, and it stays positive even if the room is
            // used up. Longer text ends in an ellipsis.
            written.MaxTextWidth = Math.Max(1, room);
        }

        return written;
    }

    private sealed record Side(string Name, string Label, IBrush Light);
}
