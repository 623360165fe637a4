using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// Asks whether the team's training points are spent: what for, and how many there are. The screen that asked does the
/// spending.
/// </summary>
public abstract class TrainingPointsPopup : ConfirmPopup
{
    protected TrainingPointsPopup(Person? person, string title, string hint, int price, BasketballTeam team, bool canPay, int? level = null)
    {
        (Person, Title) = (person, title);
        StackPanel lines = new() { Spacing = 12 };
        if (level is { } earned)
        {
            lines.Children.Add(new LevelStars { Level = earned, Margin = new Thickness(-2, 4, 0, 0) });
        }

        lines.Children.Add(new TextBlock { Text = hint, Classes = { "body", "second" } });
        lines.Children.Add(new TextBlock
        {
            Text = GetString(canPay ? "training_available_points" : "training_missing_points", team.TrainingPoints),
            Classes = { "body", canPay ? "strong" : "bad" },
        });
        Content = lines;

        AddButton(GetString("cancel"));
        AddButton(GetString("player_spend_points", price), OnConfirmClick, isMain: true).IsEnabled = canPay;
    }
}
