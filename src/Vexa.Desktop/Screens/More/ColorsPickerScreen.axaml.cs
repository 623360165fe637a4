using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.More;

/// <summary>The colours that the player has mixed, each on a jersey. They are offered wherever a team's colour is chosen.</summary>
public sealed partial class ColorsPickerScreen : AbstractPlayerScreen
{
    /// <summary>Where jerseys hang on the empty rail.</summary>
    private static readonly double[] Hangers = [144, 380, 616, 852, 1088];

    public ColorsPickerScreen()
    {
        InitializeComponent();
        foreach (double middle in Hangers)
        {
            ColorPickerCell.Hang(EmptyView, middle, 84, Tones.Paper);
        }
    }

    private static DataContainer Container => DataContainer.Instance;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    public override string GetScreenNameForAnalytics() => "SCREEN_COLOR_PICKER";

    private void UpdateUi()
    {
        List<CustomColor> colors = Container.GetListCustomColors();
        Rack.Children.Clear();
        Rack.Children.AddRange(colors.Select(color => new ColorPickerCell(color, () => OnColorClick(color))));
        EmptyView.IsVisible = colors.Count == 0;
        AddButton.IsVisible = colors.Count > 0;
    }

    private void OnAddCustomColorClick(object? sender, RoutedEventArgs e) =>
        Open(new CustomColor()).Show(CoachTeam is { } team ? TeamUiUtils.GetTeamColor(team) : Look.HouseColor);

    private void OnColorClick(CustomColor color) => Open(color).Show(color);

    private ColorPickerDialog Open(CustomColor edited)
    {
        ColorPickerDialog dialog = new() { Keeping = (name, code) => Keep(edited, name, code) };
        dialog.Deleting += () => Change(colors => colors.RemoveAll(color => color.Id == edited.Id));
        return dialog;
    }

    private bool Keep(CustomColor edited, string name, string code)
    {
        if (!edited.TryChange(name, code))
        {
            return false;
        }

        Change(colors =>
        {
            int place = colors.FindIndex(color => color.Id == edited.Id);
            colors.RemoveAll(color => color.Id == edited.Id);
            colors.Insert(place < 0 ? colors.Count : place, edited);
        });
        return true;
    }

    private void Change(Action<List<CustomColor>> change)
    {
        List<CustomColor> colors = Container.GetListCustomColors();
        change(colors);
        Container.SaveCustomColors(colors);
        UpdateUi();
    }
}
