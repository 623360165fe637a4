namespace Vexa.Desktop.Framework;

/// <summary>The game itself: the career played last, or the founding of the first team.</summary>
public sealed class GameScene : StartScene
{
    protected override void Prepare()
    {
        AnalyticsSender analytics = new();
        DataContainer container = DataContainer.Instance;
        container.AnalyticsSender = analytics;
        analytics.Init();
        DataContainer.Instance.Open(GameType.Basketball);
        container.EnsureSave();
        ExpectWholeCareer(container);
        container.GetGlobalPlayerProfile();
        _ = BackendAccount.Instance.Login();
    }

    protected override Type GetFirstScreen() => DataContainer.Instance.GetPlayer() is null ? typeof(CreateTeamScreen) : typeof(NextGameScreen);

    /// <summary>What the first match and the first look at the prospects would otherwise wait for.</summary>
    protected override void ContinueInBackground()
    {
        BasketballDataContainer career = BasketballDataContainer.Instance;
        // New players draw: in a world of their own, or an event that waits for the coach would be about somebody else each time.
        using (new GameWorld(GameWorld.Current.SaveRoot).Enter())
        {
            career.GetExistingPlayers();
        }

        GameAssets.Get<BasketballGameStrategies>();
        GameAssets.Get<PersonaCourtSamples>();
        GameAssets.Get<ScoutingMetadata>();
        DataContainer.Instance.GetListLastNames();
    }

    /// <summary>What is left of a damaged career can't be played, and must not be taken for a free slot.</summary>
    private static void ExpectWholeCareer(DataContainer container)
    {
        bool wasFounded = container.GetPlayer() is not null || container.GetSeason() is not null
            || container.GetListGameSaves()?.Find(save => save.GameId == container.GetLastGameSaveId())?.TeamName is not null;
        if (wasFounded && !container.IsWhole())
        {
            throw new InvalidDataException(TranslationService.Instance.GetString("start_failed_damaged"));
        }
    }
}
