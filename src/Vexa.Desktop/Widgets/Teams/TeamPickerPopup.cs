/*
 * Shows teams in a list and passes on the one that is opened. SetTeams serves a listener and may
 * offer sorting; Show serves a caller who awaits the answer. Both fill the same list and button,
 * so each call replaces what the one before it set up. Sorting changes the popup's own list, and
 * UpdateUi then builds the rows anew from it.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Widgets;

/// <summary>Lets the player choose a team. Whoever asks is told of it as a listener, or awaits the answer.</summary>
public sealed class TeamPickerPopup : QuestionPopup<SportsTeam?>
{
    private const double RowsHeight = 480;

    private readonly RowList rows = new() { Classes = { "standings" }, MaxHeight = RowsHeight };
    private readonly Button sortButton = new() { Name = "SortButton", Classes = { "small" }, HorizontalAlignment = HorizontalAlignment.Right };
    private ITeamPickerListener? listener;
    private List<SportsTeam> listTeams = [];
    private TeamOrder currentSortingOptionSelection = TeamOrder.City;

    public TeamPickerPopup()
        : base(null)
    {
        Title = GetString("team_picker_title");
        Look.SetIcon(sortButton, Material.Icons.MaterialIconKind.Sort);
        sortButton.Click += (_, _) => OnPickSortingOptionClick();
        rows.RowOpened += (_, e) => OnTeamClick(((TeamPickerRow)e.Item).Team);
        DockPanel.SetDock(sortButton, Dock.Top);
        Content = new DockPanel { VerticalSpacing = 12, Children = { sortButton, rows } };
        AddButton(GetString("cancel"), OnNothingSelected);
    }

    /// <summary>Fills the list for a listener, who shows the popup himself. Without <paramref name="canSort"/> the teams stay in the given order.</summary>
    public void SetTeams<T>(ITeamPickerListener listener, List<T> teams, bool canSort) where T : SportsTeam
    {
        this.listener = listener;
        // Copied into a new list, which also turns a List<T> into the List<SportsTeam> that
        // sorting and rows work on.
        listTeams = [.. teams];
        sortButton.IsVisible = canSort;
        if (canSort)
        {
            SortTeams();
        }

        UpdateUi();
    }

    /// <summary>Answers the chosen team, or nothing.</summary>
    public Task<SportsTeam?> Show<T>(List<T> teams) where T : SportsTeam
    {
        // Drops the listener of an earlier SetTeams, so that only the awaiting caller learns of
        // the choice.
        listener = null;
        listTeams = [.. teams];
        sortButton.IsVisible = false;
        UpdateUi();
        return Ask();
    }

    public void OnNothingSelected() => Hide();

    private void OnTeamClick(SportsTeam team)
    {
        // A row opened when the popup is no longer open is ignored. The answer is given before the
        // listener is told.
        if (IsOpen)
        {
            Answer(team);
            listener?.OnTeamClick(team);
        }
    }

    private async void OnPickSortingOptionClick()
    {
        int option = await new GenericStringPickerPopup().Show(
            GetString("search_sort_by"), GetStringArray("team_picker_sort_options"), (int)currentSortingOptionSelection);
        // A negative option means that nothing was picked, and the order stays as it is.
        if (option >= 0)
        {
            // The picked index is cast straight to TeamOrder, so the texts in
            // team_picker_sort_options must stand in the order of the enum's values.
            currentSortingOptionSelection = (TeamOrder)option;
            SortTeams();
            UpdateUi();
        }
    }

    private void SortTeams() => listTeams = currentSortingOptionSelection.Sort(listTeams);

    private void UpdateUi()
    {
        sortButton.Content = GetStringArray("team_picker_sort_options")[(int)currentSortingOptionSelection];
        rows.ItemsSource = listTeams.ConvertAll(TeamPickerRow.Of);
    }
}
