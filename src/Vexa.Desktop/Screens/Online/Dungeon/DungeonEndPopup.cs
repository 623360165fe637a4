/*
 * Tells the player how a dungeon run ended, in one of two forms chosen by run.IsDead. A defeat
 * shows how far the run came, a victory its score and rewards. Both end with one button, and Show
 * gives a task to await.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>How a run has ended. It is awaited until the player has read it.</summary>
public sealed class DungeonEndPopup : QuestionPopup<bool>
{
    private const double PictureHeight = 150;

    public DungeonEndPopup(DungeonMetadata dungeon, DungeonPlayerData run)
        : base(false)
    {
        Title = GetString(run.IsDead ? "mp_dungeon_defeat" : "mp_dungeon_victory");
        StackPanel lines = new() { Spacing = 12 };
        if (run.IsDead)
        {
            lines.Children.Add(new PictureView { Source = Picture.Find("cave.candle"), Height = PictureHeight / 3, HorizontalAlignment = HorizontalAlignment.Center });
            // CurrentStep counts from 0, so one is added for the reader, and the cap keeps it
            // within the dungeon. Of 10 steps, a CurrentStep of 4 reads as 5, and one of 10 still
            // reads as 10.
            lines.Children.Add(CreateText(GetString("mp_dungeon_defeat_text", Math.Min(run.CurrentStep + 1, dungeon.ListSteps.Count), dungeon.ListSteps.Count)));
        }
        else
        {
            // Read only after a victory, for the coins. The current dungeons must still be loaded
            // then, as the value is used without a check.
            DungeonMetadatas week = DungeonEngine.GetInstance().CurrentDungeonMetadatas!;
            lines.Children.Add(new PictureView { Source = Picture.Find("cave.team"), Height = PictureHeight, HorizontalAlignment = HorizontalAlignment.Center });
            lines.Children.Add(new TextBlock { Classes = { "title" }, Text = GetString("mp_dungeon_score", run.CalculateDungeonScore(dungeon)), HorizontalAlignment = HorizontalAlignment.Center });
            lines.Children.Add(CreateText(GetString(dungeon.VictoryFlavorText)));
            lines.Children.Add(new TextBlock
            {
                Classes = { "body", "strong" },
                Text = $"{GetString("mp_dungeon_found_points", Figures.Grouped(DungeonRun.GetTrainingReward(dungeon)))}, {GetString("mp_dungeon_found_coins", Figures.Grouped(week.VictorySoftCurrencyReward))}",
                TextAlignment = TextAlignment.Center,
                TextWrapping = TextWrapping.Wrap,
            });
        }

        Content = lines;
        AddButton(GetString("mp_dungeon_up"), isMain: true);
    }

    /// <summary>
    /// Returns a plain Task, so the caller can wait for the end but does not see the bool, which
    /// carries no meaning here.
    /// </summary>
    public new Task Show() => Ask();

    private static TextBlock CreateText(string text) => new() { Classes = { "body", "second" }, Text = text, TextAlignment = TextAlignment.Center, TextWrapping = TextWrapping.Wrap };
}
