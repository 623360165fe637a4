using Avalonia;
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// Asks whether the team's training points are spent: what for, and how many there are. The screen that asked does the
/// spending.
/// </summary>
public abstract class TrainingPointsPopup : ConfirmPopup
{
    protected TrainingPointsPopup(string title, string hint, int price, BasketballTeam team, bool canPay, int? level = null)
    {
        Title = title;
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

        Button keep = new() { Content = GetString("cancel"), IsCancel = true };
        Button train = new() { Name = "TrainButton", Content = GetString("player_spend_points", price), IsDefault = true, IsEnabled = canPay, Classes = { "primary" } };
        keep.Click += (_, _) => Hide();
        train.Click += (_, _) => OnConfirmClick();
        Buttons.AddRange([keep, train]);
    }
}
