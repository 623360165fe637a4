using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Match;

/// <summary>The sheet in which the coach settles for every quarter who rests and who plays on.</summary>
public sealed class CoachingRotationsSheet : GameBottomSheet, IStrategyPickerListener
{
    private readonly RotationStrategyPicker rotationStrategyPicker = new();
    private readonly List<ChoiceRow> quarters = [];
    private BasketballTeam? coachTeam;

    public CoachingRotationsSheet()
    {
        Title = GetString("live_rotations");
        StackPanel rows = new();
        Grid.SetIsSharedSizeScope(rows, true);
        foreach (string name in GetStringArray("rotation_strategies_quarters"))
        {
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
                quarters[quarter].ChoiceText = titles[(int)GamePlan.GetRotation(team, quarter)];
            }
        }
    }

    /// <param name="quarter">0 to 3.</param>
    public void OpenQuarterStrategyClick(int quarter)
    {
        if (coachTeam is { } team)
        {
            rotationStrategyPicker.Show(this, quarter, (int)GamePlan.GetRotation(team, quarter));
        }
    }

    public void OnRotationStrategySelected(int quarter, int strategyIndex)
    {
        if (coachTeam is { } team)
        {
            GamePlan.ChooseRotation(team, quarter, (BasketballTeam.RotationStrategy)strategyIndex);
            rotationStrategyPicker.Hide();
            UpdateUi();
            BasketballDataContainer.Instance.SaveSeason(false);
        }
    }

    public void OnStrategySelected(bool isMainStrategy, BasketballGameStrategy strategy)
    {
    }

    public override void Hide(bool animate)
    {
        rotationStrategyPicker.Hide();
        base.Hide(animate);
    }
}
