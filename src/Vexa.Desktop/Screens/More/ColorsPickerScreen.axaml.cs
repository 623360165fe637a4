/*
 * Shows the saved colours on a rack and lets the player add, edit and delete them. Adding and
 * editing share one dialog, made in Open, whose answers come back to Keep or to the removal. Both
 * go through Change, which reads the list, alters it, saves it and redraws the rack. A colour is
 * found again by its Id.
 */
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.More;

/// <summary>The colours that the player has mixed, each on a jersey. They are offered wherever a team's colour is chosen.</summary>
public sealed partial class ColorsPickerScreen : AbstractPlayerScreen
{
    /// <summary>Those without a colour yet hang there in white.</summary>
    private const int FewestJerseys = 5;

    public ColorsPickerScreen() => InitializeComponent();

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
        // Two colours get three white jerseys beside them; five or more get none, and the lower
        // limit of 0 matters because Range throws on a negative count. These are bare jerseys
        // without a click.
        Rack.Children.AddRange(Enumerable.Range(0, Math.Max(0, FewestJerseys - colors.Count)).Select(_ => ColorPickerCell.Hang(Tones.Paper)));
        Floor.IsVisible = colors.Count <= FewestJerseys;
        EmptyView.IsVisible = colors.Count == 0;
        AddButton.IsVisible = colors.Count > 0;
    }

    /// <summary>
    /// The new colour joins the list only when Keep accepts it, so a dialog that is simply closed
    /// saves nothing.
    /// </summary>
    private void OnAddCustomColorClick(object? sender, RoutedEventArgs e) =>
        Open(new CustomColor()).Show(CoachTeam is { } team ? TeamUiUtils.GetTeamColor(team) : Look.HouseColor);

    private void OnColorClick(CustomColor color) => Open(color).Show(color);

    private ColorPickerDialog Open(CustomColor edited)
    {
        ColorPickerDialog dialog = new() { Keeping = (name, code) => Keep(edited, name, code) };
        dialog.Deleting += () => Change(colors => colors.RemoveAll(color => color.Id == edited.Id));
        return dialog;
    }

    /// <summary>
    /// Answers false when the colour won't take the name or code; nothing is saved then, and the
    /// dialog stays open with its refusal.
    /// </summary>
    private bool Keep(CustomColor edited, string name, string code)
    {
        if (!edited.TryChange(name, code))
        {
            return false;
        }

        Change(colors =>
        {
            // Looked up before the removal, so that an edited colour returns to its place: the
            // third of five has index 2 and is put back at 2. A new one gives -1 and goes to the
            // end.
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
