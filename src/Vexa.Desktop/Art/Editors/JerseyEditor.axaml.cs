/*
 * Works on a private copy of a team's jersey and writes it back only when asked. Edit loads the
 * copy, Show fills the palette, the colour code and the pattern tiles from it, and Apply hands
 * colours and pattern to a team. User input takes the opposite way: a palette tile or typed code
 * goes through SetColor, a pattern straight into the copy, and ShowJersey then updates the preview
 * and raises Changed. Because filling the controls can raise the same events as the user does,
 * isFilling marks that time.
 */
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>Lets the player choose the colours and the pattern of a team's jersey. The team keeps its own until <see cref="Apply"/>.</summary>
public sealed partial class JerseyEditor : GameControl
{
    private JerseyPicture jersey = new(Look.HouseColor, Tones.Paper, Tones.Paper, 0);
    /// <summary>
    /// True while Show writes to the controls, so that their selection events aren't taken for the
    /// player's choices.
    /// </summary>
    private bool isFilling;

    public JerseyEditor()
    {
        InitializeComponent();
        Palette.ItemsSource = ColorTile.ListAll();
        Categories.SelectedIndex = 0;
    }

    /// <summary>Told with the jersey as it looks now; a screen may hang it up at a place of its own.</summary>
    public event Action<JerseyPicture>? Changed;

    public bool HasPreview
    {
        get => Preview.IsVisible;
        set => Preview.IsVisible = value;
    }

    private enum Category
    {
        JerseyBase,
        JerseyColor,
        JerseyAccent,
    }

    /// <summary>
    /// No selection is index -1, which counts as the first category, 0. The cast needs the entries
    /// of Categories in the order of the enum.
    /// </summary>
    private Category SelectedCategory => (Category)Math.Max(0, Categories.SelectedIndex);

    private Color SelectedColor => SelectedCategory switch
    {
        Category.JerseyBase => jersey.Base,
        Category.JerseyColor => jersey.Main,
        _ => jersey.Accent,
    };

    public void Edit(SportsTeam team)
    {
        // City and number are only there to be looked at; Apply doesn't write them to the team.
        jersey = TeamUiUtils.GetJersey(team) with { Word = team.City, Number = 1 };
        Show();
    }

    /// <summary>Gives the team the jersey as it is shown.</summary>
    public void Apply(SportsTeam team)
    {
        team.EditJerseyColors(ToGameColor(jersey.Base), ToGameColor(jersey.Main), ToGameColor(jersey.Accent));
        team.JerseyPattern = jersey.Pattern;
    }

    /// <summary>
    /// Maps bytes to the range 0 to 1, so 51 becomes 0.2 and 255 becomes 1; alpha is dropped.
    /// </summary>
    private static GameColor ToGameColor(Color color) => new(color.R / 255f, color.G / 255f, color.B / 255f);

    private void Show()
    {
        isFilling = true;
        ShowJersey();
        // A colour without a tile gives null, which clears the selection; OnColorSelected ignores
        // that.
        Palette.SelectedItem = Palette.Items.OfType<ColorTile>().FirstOrDefault(tile => tile.Color == SelectedColor);
        Code.Text = TeamUiUtils.GetCode(SelectedColor);
        ArtTile[] patterns =
        [
            .. Enumerable.Range(0, JerseyPicture.PatternCount + 1).Select(pattern => new ArtTile(
                jersey with { Pattern = pattern, Word = "", Number = null },
                pattern == 0 ? GetString("jersey_pattern_none") : $"{pattern}/{JerseyPicture.PatternCount}",
                pattern)),
        ];
        // Tile 0 is the plain jersey, so a tile's index is also its pattern number;
        // OnPatternSelected relies on this.
        Patterns.ItemsSource = patterns;
        Patterns.SelectedIndex = jersey.Pattern;
        isFilling = false;
    }

    private void ShowJersey()
    {
        Preview.Jersey = jersey;
        Changed?.Invoke(jersey);
    }

    private void OnCategorySelected(object? sender, SelectionChangedEventArgs e) => Show();

    private void OnColorSelected(object? sender, SelectionChangedEventArgs e)
    {
        if (Palette.SelectedItem is ColorTile tile)
        {
            SetColor(tile.Color);
        }
    }

    private void OnCodeChanged(object? sender, TextChangedEventArgs e)
    {
        if (GameColor.FromHex(Code.Text) is { } color)
        {
            SetColor(TeamUiUtils.ToColor(color));
        }
    }

    private void OnPatternSelected(object? sender, SelectionChangedEventArgs e)
    {
        // The index is -1 when nothing is selected, which is no pattern.
        if (!isFilling && Patterns.SelectedIndex >= 0)
        {
            jersey = jersey with { Pattern = Patterns.SelectedIndex };
            ShowJersey();
        }
    }

    private void SetColor(Color color)
    {
        // The comparison ends the circle of Show setting a control and the control reporting that
        // colour back, even if the report comes after isFilling is false again.
        if (isFilling || color == SelectedColor)
        {
            return;
        }

        jersey = SelectedCategory switch
        {
            Category.JerseyBase => jersey with { Base = color },
            Category.JerseyColor => jersey with { Main = color },
            _ => jersey with { Accent = color },
        };
        Show();
    }
}
