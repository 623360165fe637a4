/*
 * Shows one player's name and the figures of his game as a row, and raises Opened when the strip
 * is clicked. Show can be called again, as it clears the old figures first. A player who wasn't on
 * the floor gets a single text instead of figures.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>A player with his line of a match, on his team's colour. Opens his card.</summary>
public sealed partial class PlayerStrip : GameControl
{
    public PlayerStrip()
    {
        InitializeComponent();
        Strip.Click += (_, _) => Opened?.Invoke();
    }

    public event Action? Opened;

    /// <summary>Another strip of the same colour stands above it.</summary>
    public bool IsShaded
    {
        get => Shadow.IsVisible;
        set => Shadow.IsVisible = value;
    }

    public void Show(string title, BasketballPlayer player, BasketGameStats line)
    {
        Title.Text = title;
        PlayerName.Text = player.Name;
        Figures.Children.Clear();
        if (!line.HasPlayed())
        {
            Figures.Children.Add(new TextBlock { Text = GetString("box_score_own_bench"), Classes = { "word" }, Margin = new Thickness(10, 0, 0, 0) });
            return;
        }

        // Both word lists must have the order and length of the figures below, since one index
        // serves all three. Each figure carries the count that decides whether it is shown and
        // whether its word is singular; for shots that is the attempts, so 0/3 is shown and 0/0 is
        // not.
        string[] one = GetStringArray("game_line_words_one"), several = GetStringArray("game_line_words");
        (string Value, int Count)[] figures =
        [
            (Widgets.Figures.Whole(line.PointsMade), line.PointsMade),
            (Widgets.Figures.Whole(line.ReboundsMade), line.ReboundsMade),
            ($"{line.GetFieldGoals()}/{line.GetFieldGoalsAttempts()}", line.GetFieldGoalsAttempts()),
            (Widgets.Figures.Whole(line.Assists), line.Assists),
            ($"{line.ThreePointsFGMade}/{line.ThreePointsFGAttempts}", line.ThreePointsFGAttempts),
            (Widgets.Figures.Whole(line.Blocks), line.Blocks),
        ];
        // What he never tried is no news; his points always are.
        foreach ((int index, (string value, int count)) in figures.Index().Where(figure => figure.Index == 0 || figure.Item.Count > 0))
        {
            // The index was taken before the filter, so words still match when figures drop out:
            // with 12 points, no rebounds, no shots and 1 assist, the assist keeps index 3 and
            // takes the singular word there.
            Figures.Children.Add(new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 9,
                Margin = new Thickness(32, 0, 0, 0),
                Children =
                {
                    new TextBlock { Text = value, Classes = { "value" } },
                    new TextBlock { Text = (count == 1 ? one : several)[index], Classes = { "word" } },
                },
            });
        }
    }
}
