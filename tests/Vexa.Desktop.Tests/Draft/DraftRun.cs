using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Draft;

/// <summary>A draft day by mouse.</summary>
internal static class DraftRun
{
    /// <summary>From the hub through all picks. Whenever the coach is asked, he takes the first on the board; answers whom he took.</summary>
    public static async Task<List<string>> Play(ScreenRun run)
    {
        await run.Press("PlayButton");
        DraftScreen room = await run.WaitFor<DraftScreen>();
        await run.Press("StartButton");
        List<string> drafted = [];
        while (ScreenManager.Instance.CurrentScreen == room)
        {
            if (room.IsCoachAsked)
            {
                Assert.False(room.CanLeave());
                drafted.Add(await ClickFirst(run, room));
                await run.Click(FindButtons(DialogLayer.Instance, "DraftButton").Single());
            }

            await run.Rest();
        }

        return drafted;
    }

    /// <summary>Clicks the first prospect of the board and answers his id.</summary>
    public static async Task<string> ClickFirst(ScreenRun run, AbstractScreen room)
    {
        DraftPlayerCell cell = room.GetVisualDescendants().OfType<DraftPlayerCell>().MinBy(cell => cell.TranslatePoint(default, room)!.Value.Y)!;
        string player = ((DraftPlayerRow)cell.DataContext!).PlayerId;
        await run.Click(cell);
        return player;
    }

    public static IEnumerable<Button> FindButtons(Control where, string name) =>
        where.GetVisualDescendants().OfType<Button>().Where(button => button.Name == name && button.IsEffectivelyVisible);
}
