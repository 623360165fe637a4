namespace Vexa.Game.CareerModes;

/// <summary>Keeps the career's universities, and the one that the coach runs.</summary>
public sealed partial class UniversityEngine
{
    public const string PrefsUniversities = "PREFS_UNIVERSITIES";
    public const string PrefsMyUniversity = "PREFS_MY_UNIVERSITY";

    private const int UniversitiesCount = 20;
    private const int FirstLeagueSize = 10;

    private List<UniversityData>? listUniversities;
    private MyUniversityData? myUniversityData;

    public static UniversityEngine GetInstance() => GameWorld.Current.CareerSingle<UniversityEngine>();

    public UniversityMetadatas UniversityMetadatas => GameAssets.Get<UniversityMetadatas>();

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    /// <summary>A career without universities gets them now.</summary>
    public List<UniversityData> GetListUniversities()
    {
        listUniversities ??= DataSaver.Load<List<UniversityData>>(PrefsUniversities, true);
        if (listUniversities is null)
        {
            GenerateUniversitiesForTeams(DataContainer.Instance.GetListLastNames());
        }

        return listUniversities!;
    }

    /// <summary>The first league before the second, each from its best.</summary>
    public List<UniversityData> GetRankedListUniversities() =>
        [.. GetListUniversities().OrderByDescending(university => university.IsInFirstLeague).ThenBy(university => university.Ranking)];

    /// <summary>Its team plays for its place: in college mode the coach's own university stands where that does, not among those that send players to a draft.</summary>
    public bool IsPlacedByTeam(UniversityData university) => Career.Mode.IsCollege && IsManaging(university);

    /// <summary>From 1, in that order. The stored ranking has gaps while universities change their league.</summary>
    public int GetPlace(UniversityData university) =>
        IsPlacedByTeam(university) ? university.Ranking + 1 : GetRankedListUniversities().IndexOf(university) + 1;

    public UniversityData? GetUniversityById(int id) => GetListUniversities().Find(university => university.Id == id);

    /// <summary>Founds the universities of a new career, each with a coach of one of these names.</summary>
    public void GenerateUniversitiesForTeams(List<string> listLastNames) => listUniversities =
    [
        .. UniversityMetadatas.ListMetadatas.Take(UniversitiesCount).Select((metadata, index) =>
            new UniversityData(metadata.Id, listLastNames.Sample() ?? "", index, index < FirstLeagueSize)),
    ];

    public void SaveListUniversitiesSync() => DataSaver.Save(PrefsUniversities, GetListUniversities(), true);

    /// <summary>Whether the coach can become a closer friend. Each step costs as many points as its number, and there is only one best friend.</summary>
    public CoffeeAnswer AskForCoffee(UniversityData university, PlayerProfile coach)
    {
        int next = university.Friendship + 1;
        return next > UniversityData.BestFriend ? CoffeeAnswer.IsBestFriend
            : next == UniversityData.BestFriend && GetListUniversities().Exists(other => other.Friendship == UniversityData.BestFriend) ? CoffeeAnswer.HasOtherBestFriend
            : coach.FriendshipPoints < next ? CoffeeAnswer.MissesPoints
            : CoffeeAnswer.Yes;
    }

    /// <summary>Brings the two a step closer, when they can be.</summary>
    public bool HaveCoffee(UniversityData university, PlayerProfile coach)
    {
        if (AskForCoffee(university, coach) != CoffeeAnswer.Yes)
        {
            return false;
        }

        CareerStep.Do(() =>
        {
            university.Friendship++;
            coach.UseFriendshipPoints(university.Friendship);
            SaveListUniversitiesSync();
            DataContainer.Instance.SavePlayer();
        });
        return true;
    }

    /// <summary>The name that the career gave it, or its own.</summary>
    public string GetUniversityName(UniversityMetadata metadata, UniversityData? data) =>
        (data ?? GetUniversityById(metadata.Id))?.OverrideName is { Length: > 0 } name ? name : metadata.Name;

    public string GetUniversityMotto(UniversityData university) =>
        university.OverrideMotto is { Length: > 0 } motto ? motto : UniversityMetadatas.GetMetadataById(university.Id)?.Motto ?? "";

    public string GetUniversityDescription(UniversityData university) =>
        university.OverrideDescription is { Length: > 0 } description ? description : UniversityMetadatas.GetMetadataById(university.Id)?.Description ?? "";

    public GameColor GetUniversityColor(UniversityMetadata metadata, Func<string, GameColor> colorConvertingFunc, UniversityData? data) =>
        (data ?? GetUniversityById(metadata.Id))?.OverrideColor is { Length: > 0 } color ? colorConvertingFunc(color) : metadata.Color;

    /// <summary>Nothing when the coach never ran a university.</summary>
    public MyUniversityData? GetMyUniversityData() => myUniversityData ??= DataSaver.Load<MyUniversityData>(PrefsMyUniversity, true);

    /// <summary>The coach runs a university and has not left it.</summary>
    public bool IsManagingUniversity() => GetMyUniversityData() is { HasLeft: false };

    public bool IsManaging(UniversityData university) => IsManagingUniversity() && GetMyUniversity() == university;

    /// <summary>The coach hasn't signed this year yet.</summary>
    public bool IsWaitingForBudget() => GetMyUniversityData() is { HasLeft: false, HasDecidedTheBudget: false };

    public void ImportGameSave(List<UniversityData> universities, MyUniversityData? myUniversity)
    {
        listUniversities = universities;
        SaveListUniversitiesSync();
        myUniversityData = myUniversity;
        DataSaver.Save(PrefsMyUniversity, myUniversity, true);
    }

    public void OnMyUniversityResetSeasonStats()
    {
        if (GetMyUniversity() is { } university)
        {
            university.StatsPlayersWithTitles = 0;
        }
    }

    /// <param name="source">Which award one of its players has won.</param>
    public void OnMyUniversityAward(string source)
    {
        if (GetMyUniversity() is { } university)
        {
            Logger.Log("Awarding an award for " + source);
            university.OnPlayerAwarded();
        }
    }

    /// <summary>Sending a student away costs the coach's university some of its good name.</summary>
    public void RetirePlayerInCollegeMode()
    {
        GetMyUniversityData()?.IncreaseReputation(-1);
        SaveMyUniversityData();
    }

    public UniversityData? GetMyUniversity() => GetMyUniversityData() is { } mine ? GetUniversityById(mine.UniversityId) : null;

    public enum CoffeeAnswer
    {
        Yes,
        IsBestFriend,
        HasOtherBestFriend,
        MissesPoints,
    }
}
