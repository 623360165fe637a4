namespace Vexa.Desktop.Framework;

/// <summary>The game itself: the career played last, or the founding of the first team.</summary>
public sealed class GameScene : CalvornScene
{
    protected override void Prepare()
    {
        AnalyticsSender analytics = new();
        DataContainer container = DataContainer.Instance;
        container.AnalyticsSender = analytics;
        analytics.Init();
        VexaEngine.Init(GameType.Basketball);
        if (container.GetLastGameSaveId() is null)
        {
            // A career is stored in its slot from the first moment on.
            container.AddNewSave();
        }

        container.GetPlayer();
        BasketballDataContainer.Instance.GetSeason();
        container.GetGlobalPlayerProfile();
        PlayfabService.Instance.Login();
    }

    protected override string GetFirstScreen() => DataContainer.Instance.GetPlayer() is null ? "CreateTeamScreen" : "NextGameScreen";

    /// <summary>What the first match and the first look at the prospects would otherwise wait for.</summary>
    protected override void ContinueInBackground()
    {
        BasketballDataContainer.Instance.getExistingPlayers();
        GameAssets.Get<BasketballGameStrategies>();
        GameAssets.Get<PersonaCourtSamples>();
        GameAssets.Get<ScoutingMetadata>();
        DataContainer.Instance.GetListLastNames();
    }
}
