namespace Vexa.Desktop.Framework;

/// <summary>The main menu, outside any career.</summary>
public sealed class MainScene : CalvornScene
{
    protected override void Prepare()
    {
        DataContainer.Instance.Open(GameType.Basketball);
        AnalyticsSender analytics = new();
        DataContainer.Instance.AnalyticsSender = analytics;
        analytics.InitDevTodev();
    }

    protected override string GetFirstScreen() => "MainMenuScreen";
}
