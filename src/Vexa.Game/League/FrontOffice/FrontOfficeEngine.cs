namespace Vexa.Game.League;

/// <summary>Keeps the coach's assistants.</summary>
public sealed class FrontOfficeEngine
{
    public const string PREFS_FRONT_OFFICE = nameof(PREFS_FRONT_OFFICE);

    private BaseballCoaches? baseballCoaches;

    public static FrontOfficeEngine GetInstance() => GameWorld.Current.CareerSingle<FrontOfficeEngine>();

    public BaseballCoaches GetCoaches() =>
        baseballCoaches ??= DataContainer.Instance.DataSaver.Load<BaseballCoaches>(PREFS_FRONT_OFFICE, true) ?? new BaseballCoaches();

    public void SaveCoaches() => DataContainer.Instance.DataSaver.Save(PREFS_FRONT_OFFICE, GetCoaches(), true);

    public void SaveCoaches(BaseballCoaches coaches)
    {
        baseballCoaches = coaches;
        SaveCoaches();
    }

    /// <summary>The assistants stay behind: the new club starts without any.</summary>
    public void ChangeTeamInCareerMode()
    {
        baseballCoaches = null;
        DataContainer.Instance.DataSaver.Delete(PREFS_FRONT_OFFICE, true);
    }

    public void OnGameEnd(bool hasWon)
    {
        GetCoaches().OnGameEnd(hasWon);
        SaveCoaches();
    }

    /// <summary>The assistants age and retire, and the list of coaches for hire is renewed.</summary>
    [NotBuiltYet]
    public void OnSeasonEnds(ProceduralTextMetadata proceduralTextMetadata, IPostmanEngine postmanEngine)
    {
    }

    /// <summary>A new coach gets a first, modest assistant as his leader.</summary>
    [NotBuiltYet]
    public void GiveStartingAssistantCoach()
    {
    }
}
