namespace Vexa.Game.Online;

/// <summary>Keeps the club below the arena, its run and its things. <see cref="DungeonRun"/> has the rules of a run.</summary>
public sealed class DungeonEngine : IPlayerKeeper
{
    public const string PrefsMpDungeon = "PREFS_MP_DUNGEON";
    public const string PrefsMpDungeonMetadata = "PREFS_MP_DUNGEON_META";
    public const string PrefsMpDungeonItems = "PREFS_MP_DUNGEON_IT";
    public const string PrefsMpDungeonOwnedItems = "PREFS_MP_DUNGEON_OWNED_ITEMS";
    public const string PrefsMpDungeonTeam = "PREFS_MP_DUNGEON_TEAM";

    private const string PrefsMpDungeonLeft = "PREFS_MP_DUNGEON_LEFT";
    private const int MostLeftRuns = 3;
    private const int MostPlayers = 10;
    private const int AlliesCount = 10;

    private DungeonMetadatas? metadatas;
    private DungeonItemsMetadatas? things;
    private DungeonPlayerData? run;
    private DungeonTeam? club;
    private List<string>? ownedItems;

    public static string[] Keys => [PrefsMpDungeon, PrefsMpDungeonLeft, PrefsMpDungeonOwnedItems, PrefsMpDungeonTeam];

    /// <summary>Nothing before this week's were ever loaded.</summary>
    public DungeonMetadatas? CurrentDungeonMetadatas
    {
        get => metadatas ??= DataSaver.Load<DungeonMetadatas>(PrefsMpDungeonMetadata, false);
        set => metadatas = value;
    }

    /// <inheritdoc cref="CurrentDungeonMetadatas"/>
    public DungeonItemsMetadatas? DungeonItemsMetadatas
    {
        get => things ??= DataSaver.Load<DungeonItemsMetadatas>(PrefsMpDungeonItems, false);
        set => things = value;
    }

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    public static DungeonEngine GetInstance() => GameWorld.Current.PlayerSingle<DungeonEngine>();

    public void SetRemoteDungeonMetadatas(DungeonMetadatas newMetadatas)
    {
        metadatas = newMetadatas;
        DataSaver.Save(PrefsMpDungeonMetadata, newMetadatas, false);
    }

    public void SetRemoteDungeonItemsMetadatas(DungeonItemsMetadatas newMetadatas)
    {
        things = newMetadatas;
        DataSaver.Save(PrefsMpDungeonItems, newMetadatas, false);
    }

    /// <summary>The club, which is founded when it is first asked for.</summary>
    /// <param name="coachTeam">Whose name and colours it takes then.</param>
    public DungeonTeam GetDungeonTeam(BasketballTeam coachTeam)
    {
        if (FindDungeonTeam() is { } known)
        {
            return known;
        }

        club = DungeonTeam.Create(coachTeam);
        SaveDungeonTeam();
        return club;
    }

    /// <summary>Nothing for somebody who has never been down there.</summary>
    public DungeonTeam? FindDungeonTeam()
    {
        if (club is null)
        {
            club = DataSaver.Load<DungeonTeam>(PrefsMpDungeonTeam, false);
            club?.CatchUp();
        }

        return club;
    }

    public void SaveDungeonTeam()
    {
        if (club is not null)
        {
            DataSaver.Save(PrefsMpDungeonTeam, club, false);
        }
    }

    /// <summary>The run that has begun and whose end was not left yet; nothing between two runs.</summary>
    public DungeonPlayerData? GetDungeonPlayerData() => run ??= DataSaver.Load<DungeonPlayerData>(PrefsMpDungeon, false);

    public void SaveDungeonPlayerData()
    {
        if (run is not null)
        {
            DataSaver.Save(PrefsMpDungeon, run, false);
        }
    }

    public void ClearDungeonPlayerData()
    {
        run = null;
        DataSaver.Delete(PrefsMpDungeon, false);
    }

    /// <summary>
    /// Puts away a run whose dungeon is none of this week's, and takes out one whose dungeon is: a clock that was wrong for a moment ends nobody's
    /// run. Answers whether a team has come up before its end, and nobody goes on.
    /// </summary>
    public bool ChangeWeek()
    {
        DungeonPlayerData? former = GetDungeonPlayerData();
        List<DungeonPlayerData> left = DataSaver.Load<List<DungeonPlayerData>>(PrefsMpDungeonLeft, false) ?? [];
        DungeonPlayerData? back = left.Find(IsThisWeeks);
        if ((former is not null && IsThisWeeks(former)) || (former ?? back) is null)
        {
            return false;
        }

        bool isOpen = former is { IsDungeonRemotelyFinished: false };
        CareerStep.Do(() =>
        {
            left.RemoveAll(IsThisWeeks);
            if (isOpen)
            {
                left.Add(former!);
            }

            left.RemoveRange(0, Math.Max(0, left.Count - MostLeftRuns));
            DataSaver.Save(PrefsMpDungeonLeft, left, false);
            ClearDungeonPlayerData();
            run = back;
            SaveDungeonPlayerData();
        });
        return isOpen && back is null;

        bool IsThisWeeks(DungeonPlayerData known) => CurrentDungeonMetadatas?.GetDungeonMetadataById(known.DungeonId) is not null;
    }

    /// <summary>Begins a run, and uses up what is given to the players for it. Shoes are kept.</summary>
    /// <param name="coachTeam">Goes down as a copy, with its first ten players.</param>
    /// <param name="metadata">One of the week's dungeons.</param>
    /// <param name="mapPlayerIdAndShoeId">Who wears which shoes.</param>
    /// <param name="mapPlayerIdAndItemId">Who takes which thing along.</param>
    public void StartDungeon(
        BasketballTeam coachTeam,
        DungeonMetadata metadata,
        IReadOnlyDictionary<string, string> mapPlayerIdAndShoeId,
        IReadOnlyDictionary<string, string> mapPlayerIdAndItemId) => CareerStep.Do(() =>
    {
        BasketballTeam team = RecordCopy.Of(coachTeam);
        team.ListPlayers.RemoveRange(Math.Min(MostPlayers, team.ListPlayers.Count), Math.Max(0, team.ListPlayers.Count - MostPlayers));
        run = new DungeonPlayerData { DungeonId = metadata.Id, Life = metadata.StartingHp, CoachTeam = team };
        foreach ((string playerId, string shoeId) in mapPlayerIdAndShoeId)
        {
            if (GetShoeById(shoeId) is { } shoe && team.GetBasketballPlayerById(playerId) is { } player)
            {
                shoe.Help(player);
                run.MapPlayerIdAndShoeId[playerId] = shoeId;
            }
        }

        foreach ((string playerId, string itemId) in mapPlayerIdAndItemId)
        {
            if (GetItemById(itemId) is { } item && team.GetBasketballPlayerById(playerId) is { } player && UseOwnedBonusItem(item))
            {
                item.Help(player);
                if (item.Type == DungeonItem.BonusType.GameModifier)
                {
                    // It changes the rules, whoever carries it.
                    run.ListCurrentItems.Add(item.Id);
                }
            }
        }

        SaveDungeonPlayerData();
        DungeonTeam own = GetDungeonTeam(coachTeam);
        own.StatsDungeonStarted++;
        own.MapPlayerIdAndShoeId = new(run.MapPlayerIdAndShoeId);
        SaveDungeonTeam();
    });

    public List<DungeonItem> GetListItems() => DungeonItemsMetadatas?.ListItems ?? [];

    public List<DungeonItem> GetListShoes() => DungeonItemsMetadatas?.ListShoes ?? [];

    public DungeonItem? GetItemById(string? itemId) => GetListItems().Find(item => item.Id == itemId);

    public DungeonItem? GetShoeById(string? itemId) => GetListShoes().Find(shoe => shoe.Id == itemId);

    public List<DungeonItem> GetOwnedShoes(DungeonTeam team) => GetListShoes().FindAll(shoe => team.GetListOwnedShoes().Contains(shoe.Id));

    /// <summary>Ids of things for one run, each as often as he has it.</summary>
    public IReadOnlyList<string> GetListOwnedBonusItems() => OwnedItems;

    public void AddOwnedBonusItem(DungeonItem item)
    {
        OwnedItems.Add(item.Id);
        DataSaver.Save(PrefsMpDungeonOwnedItems, OwnedItems, false);
    }

    /// <summary>Ten people who would like to come along.</summary>
    public static List<DungeonAlly> GetListAllies() => [.. Enumerable.Range(0, AlliesCount).Select(_ => DungeonAlly.GenerateAlly())];

    private List<string> OwnedItems => ownedItems ??= DataSaver.Load<List<string>>(PrefsMpDungeonOwnedItems, false) ?? [];

    /// <summary>False when he has none.</summary>
    private bool UseOwnedBonusItem(DungeonItem item)
    {
        bool isOwned = OwnedItems.Remove(item.Id);
        DataSaver.Save(PrefsMpDungeonOwnedItems, OwnedItems, false);
        return isOwned;
    }
}
