using Avalonia;

namespace Vexa.Desktop.Widgets;

/// <summary>Hangs jerseys on the rail of a drawing.</summary>
public static class JerseyRail
{
    /// <param name="rail">The drawing.</param>
    /// <param name="middle">Of the hanger, from the left.</param>
    /// <param name="top">Of its hook, which lies over the rail.</param>
    /// <param name="jersey">Nothing leaves the hanger bare.</param>
    public static void Hang(PlanPanel rail, double middle, double top, JerseyView? jersey)
    {
        rail.Add(new SceneView { Scene = "closet.hanger" }, new Rect(middle - 75, top, 150, 76));
        if (jersey is not null)
        {
            rail.Add(jersey, new Rect(middle - 98, top + 38, 196, 242));
        }
    }
}
