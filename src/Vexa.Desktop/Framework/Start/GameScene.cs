namespace Vexa.Desktop.Framework;

/// <summary>The game itself: the career played last, or the founding of the first team.</summary>
public sealed class GameScene : CalvornScene
{
    private const int MostMemory = 64 << 20;
    private const int Piece = 4 << 10;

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

    /// <summary>What the first match would otherwise wait for.</summary>
    protected override void ContinueInBackground()
    {
        BasketballDataContainer.Instance.getExistingPlayers();
        GameAssets.Get<BasketballGameStrategies>();
        GameAssets.Get<PersonaCourtSamples>();
        UseMemory();
    }

    /// <summary>
    /// Memory is slow the first time it is used, and a screen takes some ten megabytes. So all that is filled between two collections is
    /// used once before the player opens the next screen.
    /// </summary>
    private static void UseMemory()
    {
        int collections = GC.CollectionCount(0);
        for (int used = 0; used < MostMemory && GC.CollectionCount(0) == collections; used += Piece)
        {
            GC.KeepAlive(new byte[Piece]);
        }
    }
}
