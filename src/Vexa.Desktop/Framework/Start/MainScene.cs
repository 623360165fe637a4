/*
 * Opens the saves on a worker, then names the menu as first screen; the inherited Start calls both
 * in order.
 */
namespace Vexa.Desktop.Framework;

/// <summary>The main menu, outside any career.</summary>
public sealed class MainScene : StartScene
{
    protected override void Prepare()
    {
        DataContainer.Instance.Open(GameType.Basketball);
        DataContainer.Instance.AnalyticsSender = new AnalyticsSender();
    }

    protected override Type GetFirstScreen() => typeof(MainMenuScreen);
}
