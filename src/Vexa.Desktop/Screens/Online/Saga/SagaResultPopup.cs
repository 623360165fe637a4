/*
 * Builds the message after a series from its result. HasWonSeries is tested before IsMapFinished
 * for the title, the text and the button, so a finished map counts only together with a win. Stars
 * and tokens are added for a win, an item whenever one is found, and Show then hands the caller a
 * task to await.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Online;

/// <summary>How a series has ended, and what it has brought. It is awaited until the player has read it.</summary>
public sealed class SagaResultPopup : QuestionPopup<bool>
{
    private const double StarSize = 44;

    public SagaResultPopup(MpSagaMap map, MpSagaMapLevel level, SagaResult result)
        : base(false)
    {
        Title = GetString(!result.HasWonSeries ? "mp_saga_loss" : result.IsMapFinished ? "mp_saga_map_finished" : "mp_saga_win", GetString(map.Name));
        StackPanel lines = new() { Spacing = 14 };
        if (result.HasWonSeries)
        {
            StackPanel stars = SagaStop.CreateStars(result.Stars, StarSize);
            stars.HorizontalAlignment = HorizontalAlignment.Center;
            lines.Children.Add(stars);
            lines.Children.Add(new TextBlock { Classes = { "figure" }, Text = GetString("saga_tokens_won", Figures.Grouped(result.Tokens)), HorizontalAlignment = HorizontalAlignment.Center });
        }

        lines.Children.Add(new TextBlock
        {
            Classes = { "body", "second" },
            Text = GetString(!result.HasWonSeries ? "mp_saga_map_lost" : result.IsMapFinished ? "mp_saga_map_finished_hint" : "mp_saga_map_series_win", level.TeamCity),
            TextWrapping = Avalonia.Media.TextWrapping.Wrap,
        });
        // This stands outside the test for a win, so it depends on the result's ItemId alone. An
        // id without a definition adds nothing.
        if (result.ItemId is { } id && EconomicsEngine.GetItemById(id) is { } found)
        {
            lines.Children.Add(new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 14,
                Children =
                {
                    new SceneView { Scene = found.Icon, Width = 56, Height = 56 },
                    new StackPanel
                    {
                        VerticalAlignment = VerticalAlignment.Center,
                        Children =
                        {
                            new TextBlock { Classes = { "caption" }, Text = GetString("saga_item_found") },
                            new TextBlock { Classes = { "body", "strong" }, Text = GetString(found.Name) },
                        },
                    },
                },
            });
        }

        Content = lines;
        // A loss and a finished map share the label that leads to the maps; only a win with stops
        // still ahead offers to drive on.
        AddButton(GetString(!result.HasWonSeries || result.IsMapFinished ? "saga_to_maps" : "saga_drive_on"), isMain: true);
    }

    /// <summary>
    /// Hides the inherited Show instead of overriding it, so a call through the base type doesn't
    /// come here. The bool answer is dropped by returning a plain Task.
    /// </summary>
    public new Task Show() => Ask();
}
