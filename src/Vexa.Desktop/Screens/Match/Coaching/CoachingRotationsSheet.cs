/*
 * Lists a team's rotation for each quarter, with a row above them that stands for all. Show(team)
 * sets the team and fills the rows; a click opens the one shared picker with this sheet as its
 * listener. The picker answers through OnRotationStrategySelected, which changes the plan, closes
 * the picker, refreshes the rows and saves the season.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The sheet in which the coach settles who rests and who plays on, for every quarter or for all of them at once.</summary>
public sealed class CoachingRotationsSheet : GameBottomSheet, IStrategyPickerListener
{
    private readonly RotationStrategyPicker rotationStrategyPicker = new();
    private readonly ChoiceRow allQuarters = new();
    private readonly List<ChoiceRow> quarters = [];
    /// <summary>
    /// Null until Show(team); until then clicks and updates do nothing.
    /// </summary>
    private BasketballTeam? coachTeam;

    public CoachingRotationsSheet()
    {
        Title = GetString("live_rotations");
        allQuarters.SlotText = GetString("rotation_strategies_all");
        allQuarters.Click += (_, _) => OpenQuarterStrategyClick(RotationStrategyPicker.AllQuarters);
        StackPanel rows = new()
        {
            Children = { new TextBlock { Text = GetString("rotation_strategies_hint"), Classes = { "body", "second" }, Margin = new(16, 0, 16, 12) }, allQuarters },
        };
        Grid.SetIsSharedSizeScope(rows, true);
        foreach (string name in GetStringArray("rotation_strategies_quarters"))
        {
            // Taken before the row is added, so it equals the row's index, and each click handler
            // keeps its own.
            int quarter = quarters.Count;
            ChoiceRow row = new() { SlotText = name };
            row.Click += (_, _) => OpenQuarterStrategyClick(quarter);
            quarters.Add(row);
            rows.Children.Add(row);
        }

        Content = rows;
    }

    public void Show(BasketballTeam team)
    {
        coachTeam = team;
        UpdateUi();
        Show();
    }

    public void UpdateUi()
    {
        if (coachTeam is { } team)
        {
            string[] titles = GetStringArray("rotation_strategies_titles");
            for (int quarter = 0; quarter < quarters.Count; quarter++)
            {
                // The enum's number is the index, so the titles must stand in the order of
                // RotationStrategy.
                quarters[quarter].ChoiceText = titles[(int)GamePlan.GetRotation(team, quarter)];
            }

            // Stays empty as soon as one quarter differs from the first.
            allQuarters.ChoiceText = quarters.TrueForAll(row => row.ChoiceText == quarters[0].ChoiceText) ? quarters[0].ChoiceText : "";
        }
    }

    /// <param name="quarter">0 to 3, or <see cref="RotationStrategyPicker.AllQuarters"/>.</param>
    public void OpenQuarterStrategyClick(int quarter)
    {
        if (coachTeam is { } team)
        {
            // AllQuarters is -1, which is no quarter to look up, so the picker then marks what
            // holds in the first.
            rotationStrategyPicker.Show(this, quarter, (int)GamePlan.GetRotation(team, Math.Max(0, quarter)));
        }
    }

    public void OnRotationStrategySelected(int quarter, int strategyIndex)
    {
        if (coachTeam is { } team)
        {
            // All quarters become 0 to Quarters - 1; otherwise the list holds just the one. Saving
            // waits until after the loop, so it happens once.
            foreach (int each in quarter == RotationStrategyPicker.AllQuarters ? Enumerable.Range(0, GamePlan.Quarters) : [quarter])
            {
                GamePlan.ChooseRotation(team, each, (BasketballTeam.RotationStrategy)strategyIndex);
            }

            rotationStrategyPicker.Hide();
            UpdateUi();
            BasketballDataContainer.Instance.SaveSeason(false);
        }
    }

    /// <summary>
    /// Required by the interface; the rotation picker doesn't call it.
    /// </summary>
    public void OnStrategySelected(bool isMainStrategy, BasketballGameStrategy strategy)
    {
    }

    public override void Hide(bool animate)
    {
        // The picker is a popup of its own, so it has to be closed along with the sheet.
        rotationStrategyPicker.Hide();
        base.Hide(animate);
    }
}
