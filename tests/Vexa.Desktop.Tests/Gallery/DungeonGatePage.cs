/*
 * Shows a DungeonGate with the player's team and the level of the step at index 20; GoDown comes
 * first because the run and its data must exist.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The keeper of a ladder, before the match.</summary>
public sealed class DungeonGatePage : UserControl
{
    public DungeonGatePage()
    {
        SampleDungeon.GoDown();
        DungeonGate gate = new() { Height = 900 };
        Content = gate;
        gate.Show(DungeonEngine.GetInstance().GetDungeonPlayerData()!.CoachTeam, DungeonRun.FindDungeon()!.ListSteps[20].Level!, 2);
    }
}
