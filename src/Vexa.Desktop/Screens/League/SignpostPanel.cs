/*
 * Shares its children out among three columns that end at the panel's lower edge, filling one from
 * top to bottom before the next. CountRows settles how many each gets, and measuring, arranging
 * and GetPostTop all rely on it, so that boards and posts agree.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.League;

/// <summary>Hangs boards on three signposts, one post after the other.</summary>
public sealed class SignpostPanel : Panel
{
    private const int Posts = 3;
    private const double ColumnGap = 22;
    private const double RowGap = 6;

    /// <summary>How far a post stands out above its highest board.</summary>
    private const double PostTop = 15;

    private static readonly Size Board = new(250, 40);

    public static Picture PlainBoard { get; } = MakeBoard(Color.FromRgb(0x6E, 0x45, 0x27));

    public static Picture ChosenBoard { get; } = MakeBoard(Tones.Paper);

    protected override Size MeasureOverride(Size availableSize)
    {
        Size board = GetBoard(availableSize.Width);
        foreach (Control child in Children)
        {
            child.Measure(board);
        }

        // The first post has the most boards, so it sets the height. Ten boards are shared as 4, 3
        // and 3: at full size that is 15 + 4 * 46 - 6 = 193 high and 794 wide.
        return new Size(Posts * board.Width + (Posts - 1) * ColumnGap, PostTop + CountRows(0, Children.Count) * (board.Height + RowGap) - RowGap);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        Size board = GetBoard(finalSize.Width);
        // The step adds the rows of the column just done before moving on, so with ten boards the
        // columns begin at child 0, 4 and 7.
        for (int column = 0, first = 0; column < Posts; first += CountRows(column++, Children.Count))
        {
            int rows = CountRows(column, Children.Count);
            for (int row = 0; row < rows; row++)
            {
                // Counted from below: the last row ends at the lower edge, and shorter columns
                // leave their room at the top.
                double bottom = finalSize.Height - (rows - 1 - row) * (board.Height + RowGap);
                Children[first + row].Arrange(new Rect(new Point(column * (board.Width + ColumnGap), bottom - board.Height), board));
            }
        }

        return finalSize;
    }

    private static Size GetBoard(double room)
    {
        // Boards shrink when room is short but never grow beyond 250, and the height keeps the
        // proportion: a width of 200 gives a height of 32.
        double width = Math.Min(Board.Width, (room - (Posts - 1) * ColumnGap) / Posts);
        return new Size(width, Board.Height * width / Board.Width);
    }

    private static ScenePicture MakeBoard(Color color) => new("rock.board", default, Tones.Paper) { Clothes = color };

    /// <summary>How much lower a post ends than the highest one.</summary>
    public static double GetPostTop(int post, int boards) => (CountRows(0, boards) - CountRows(post, boards)) * (Board.Height + RowGap);

    /// <summary>The first posts carry what can't be shared evenly.</summary>
    private static int CountRows(int post, int boards) => boards / Posts + (post < boards % Posts ? 1 : 0);
}
