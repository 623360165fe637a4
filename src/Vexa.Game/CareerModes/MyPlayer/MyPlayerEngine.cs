namespace Vexa.Game.CareerModes;

/// <summary>Keeps the career's franchise player, when it has one.</summary>
public sealed class MyPlayerEngine
{
    public const string PREFS_MY_FRANCHISE = nameof(PREFS_MY_FRANCHISE);
    public const string PREFS_MY_FRANCHISE_CUSTOM_SHOES = nameof(PREFS_MY_FRANCHISE_CUSTOM_SHOES);

    private const int ContractYears = 2;
    private const int OldestAge = 40;

    private MyFranchisePlayer? franchisePlayer;
    private List<MyPlayerItem>? listCustomShoes;

    public static MyPlayerEngine GetInstance() => GameWorld.Current.CareerSingle<MyPlayerEngine>();

    public MyPlayerMetadata MyPlayerMetadata => GameAssets.Get<MyPlayerMetadata>();

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    /// <summary>Nothing in the career of a coach.</summary>
    public MyFranchisePlayer? GetPlayer() => franchisePlayer ??= DataSaver.Load<MyFranchisePlayer>(PREFS_MY_FRANCHISE, true);

    public BasketballPlayer? GetPlayerFromSeason(BasketballSeason season) => GetPlayer() is { } player ? season.GetPlayerById(player.PlayerId) : null;

    public BasketballPlayer? GetPlayerFromTeam(BasketballTeam team) => GetPlayer() is { } player ? team.GetBasketballPlayerById(player.PlayerId) : null;

    public void SaveFranchisePlayer() => DataSaver.Save(PREFS_MY_FRANCHISE, GetPlayer(), true);

    public void ImportGameSave(MyFranchisePlayer player)
    {
        franchisePlayer = player;
        SaveFranchisePlayer();
    }

    /// <summary>The shoes that the user designed, kept as JSON.</summary>
    public List<MyPlayerItem> GetCustomShoes() =>
        listCustomShoes ??= DataSaver.Load<string>(PREFS_MY_FRANCHISE_CUSTOM_SHOES, true) is { } json ? JsonConverter.FromJson<List<MyPlayerItem>>(json) ?? [] : [];

    public MyPlayerItem? GetItemMeta(string? id) =>
        id is null ? null : MyPlayerMetadata.MyPlayerItems.GetItemById(id) ?? GetCustomShoes().Find(item => item.Id == id);

    public void AddTrainingPoints(BasketballSeason season, int bonus, string origin)
    {
        if (GetPlayer() is { } player)
        {
            player.AddTrainingPoints(bonus);
            SaveFranchisePlayer();
            if (bonus > 0)
            {
                Career.Analytics.OnFpPointsEarned(bonus, origin);
            }
            else if (bonus < 0)
            {
                Career.Analytics.OnFpPointsSpent(bonus, origin);
            }
        }
    }

    /// <summary>Whether he has to stop: forced to, or too old.</summary>
    public bool IsCareerFinished(BasketballSeason season) => GetPlayer() is { HasForcedRetirement: true } || GetPlayerFromSeason(season)?.age > OldestAge;

    /// <summary>A new contract in the same club, or the first one in a new club. The new club's welcome is still missing.</summary>
    [NotBuiltYet]
    public void ProlongateContract(SportsTeam coachTeam, bool isExtension)
    {
        if (GetPlayer() is { } player && coachTeam.GetPlayerById(player.PlayerId) is { } seasonPlayer)
        {
            seasonPlayer.currentContract = new SportsContract(ContractYears, 0, false, false);
            player.ShouldPlayChildIntro = false;
        }
    }

    /// <summary>What happens to him today, ready to be shown, or nothing.</summary>
    [NotBuiltYet]
    public RandomEvent? GetRandomEvent(PlayerProfile profile, BasketballSeason season, BasketballTeam coachTeam) => null;

    [NotBuiltYet]
    public void AddFriend(string friendId, string? message)
    {
    }

    /// <summary>A friend congratulates him on a win.</summary>
    [NotBuiltYet]
    public void OnWinPostMessage(BasketballTeam loserTeam, BasketballPlayer player)
    {
    }

    /// <summary>What his career is worth on the leaderboard.</summary>
    [NotBuiltYet]
    public int GetCareerScore(BasketballSeason season) => 0;

    /// <param name="season">The season.</param>
    /// <param name="originalPlayer">The franchise player in the league.</param>
    /// <param name="gameStats">His line of the game, when he has one.</param>
    /// <param name="coachTeam">His team.</param>
    [NotBuiltYet]
    public void OnGameEnd(BasketballSeason season, BasketballPlayer originalPlayer, BasketGameStats? gameStats, BasketballTeam coachTeam)
    {
        if (gameStats is not null)
        {
            ChallengesEngine.GetInstance().AddFranchisePlayersGame(gameStats);
        }
    }

    [NotBuiltYet]
    public void OnSeasonEnd(BasketballSeason season, SportsTeam coachTeam)
    {
    }
}
