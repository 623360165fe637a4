namespace Vexa.Game.Core;

/// <summary>A whole basketball career in one record, which travels as JSON: for an export, an import or a bug report.</summary>
public sealed class GameSave
{
    /// <summary>The slot that it comes from.</summary>
    public string? GameId;

    public PlayerProfile? PlayerProfile;
    public GlobalPlayerProfile? GlobalPlayerProfile;

    /// <summary>A copy of the season; its hall of fame stands in <see cref="MapHallOfFame"/>.</summary>
    public BasketballSeason? Season;

    public List<BasketballGameDay?> ListGameDays = [];
    public BasketballMinorTeam? MinorTeam;
    public BasketballDraftClass? DraftClass;
    public List<Stadium>? ListStadiums;
    public List<StadiumSouvenir>? ListStadiumSouvenirs;
    public List<Souvenir>? ListSouvenirs;
    public List<UniversityData>? ListUniversities;
    public MyUniversityData? MyUniversityData;
    public BasketballGame? CurrentGame;
    public PlayerGoalData? PlayerGoalData;
    public ProdigyCharacter? ProdigyCharacter;
    public List<PostmanMessage>? ListPersonaMessages;
    public Dictionary<string, List<BasketballPlayer>> MapHallOfFame = [];
    public List<RetiredPlayer>? ListRetiredPlayers;
    public DraftScouts? ListDraftScouts;

    [SavedName("BaseballCoaches")]
    public AssistantCoaches? AssistantCoaches;

    public MyFranchisePlayer? MyFranchisePlayer;
    public EpicTiersProgression? EpicTiersProgression;
    public Dictionary<string, string>? MapPlayerIdAndAvatars;
    public HighSchoolSeason? HighSchoolSeason;
    public List<TransactionHistory>? ListTransactionHistory;

    /// <summary>From files that don't tell yet which of the cups it is. Now it is one of the other records.</summary>
    public BasketWorldCup? WorldCup;

    public List<MyPlayerItem>? ListMyPlayerItems;

    /// <summary>What else the career has stored, such as past seasons, articles and the feed: each key with what its file holds.</summary>
    public Dictionary<string, byte[]> OtherRecords = [];

    /// <summary>Portraits and logos that the player brought along: each file below the folder of all saves, with what it holds.</summary>
    public Dictionary<string, byte[]> Pictures = [];

    /// <summary>For reading from JSON.</summary>
    public GameSave()
    {
    }

    public GameSave(PlayerProfile playerProfile, GlobalPlayerProfile globalPlayerProfile, BasketballSeason season)
    {
        DataContainer container = DataContainer.Instance;
        PlayerProfile = playerProfile;
        GlobalPlayerProfile = globalPlayerProfile;
        MinorTeam = container.GetMinorTeam<BasketballMinorTeam>();
        ListGameDays = [.. season.ListGamedaysIds.Select(container.GetGameDay<BasketballGameDay>)];
        DraftClass = container.GetDraftClass<BasketballDraftClass>();
        ListStadiums = StadiumEngine.GetInstance().StadiumContainer.GetListStadiums();
        ListStadiumSouvenirs = StadiumEngine.GetInstance().StadiumContainer.GetListSouvenirs();
        ListSouvenirs = SouvenirEngine.GetInstance().GetListSouvenirs();
        ListUniversities = UniversityEngine.GetInstance().GetListUniversities();
        MyUniversityData = UniversityEngine.GetInstance().GetMyUniversityData();
        ListPersonaMessages = [.. Career.Inbox.GetListAllMessages()];
        CurrentGame = BasketballDataContainer.Instance.GetCurrentGame();
        MapHallOfFame = season.MapHallOfFame.ToDictionary(team => team.Key, team => team.Value.OfType<BasketballPlayer>().ToList());
        Season = CopyWithoutHallOfFame(season);
        PlayerGoalData = PlayerGoalsEngine.GetInstance().ExportGoalData();
        ListRetiredPlayers = container.GetListRetiredPlayers();
        ProdigyCharacter = ProdigyEngine.GetInstance().GetCharacter();
        ListDraftScouts = ScoutingEngine.GetInstance().GetDraftScouts();
        AssistantCoaches = FrontOfficeEngine.GetInstance().GetCoaches();
        if (season.Mode.FollowsOnePlayer)
        {
            MyFranchisePlayer = MyPlayerEngine.GetInstance().GetPlayer();
            ListMyPlayerItems = MyPlayerEngine.GetInstance().GetCustomShoes();
        }

        if (season.AreSkillsEnabled())
        {
            EpicTiersProgression = container.GetEpicTiersProgression();
        }

        MapPlayerIdAndAvatars = container.ExportAvatars();
        HighSchoolSeason = HighSchoolEngine.GetInstance().GetSeason();
        ListTransactionHistory = container.GetTradeHistory();
    }

    private static BasketballSeason CopyWithoutHallOfFame(BasketballSeason season)
    {
        Dictionary<string, List<SportsPlayer>> hallOfFame = season.MapHallOfFame;
        season.MapHallOfFame = [];
        try
        {
            return RecordCopy.Of(season);
        }
        finally
        {
            season.MapHallOfFame = hallOfFame;
        }
    }
}
