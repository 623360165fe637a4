/*
 * Lays out the fans, offseason and achievement cards on the left and the training checklist on the
 * right, filled from the sample season and the game's assets.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The smaller cards of hub and front office.</summary>
public sealed class HubCardsPage : UserControl
{
    public HubCardsPage()
    {
        SampleSeason.Reach();
        FansCard fans = new();
        fans.Show(SampleSeason.Coached);
        OffseasonCard offseason = new();
        offseason.UpdateUi();
        UnlockedAchievementView banner = new();
        // Index 8 is the ninth achievement, so the list must hold at least nine.
        _ = banner.Show(GameAssets.Get<Achievements>().ListAchievements[8]);
        StackPanel left = new() { Spacing = 16, Children = { fans, offseason, banner } };
        StackPanel right = new();
        // One cell per checklist item, with an empty callback, so a click leads nowhere.
        right.Children.AddRange(GameAssets.Get<TrainingChecklist>().ListItems.Select(item => new TrainingChecklistCell(item, () => { })));
        Border checklist = new() { Classes = { "panel" }, Child = right };
        Grid.SetColumn(checklist, 1);
        Content = new Grid { ColumnDefinitions = new("*,560"), ColumnSpacing = 16, Margin = new(20), Children = { left, checklist } };
    }
}
