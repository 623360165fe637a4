namespace Vexa.Game.CareerModes;

/// <summary>Keeps the career's franchise player, when it has one.</summary>
public sealed partial class MyPlayerEngine
{
    public const string PrefsMyFranchise = "PREFS_MY_FRANCHISE";
    public const string PrefsMyFranchiseCustomShoes = "PREFS_MY_FRANCHISE_CUSTOM_SHOES";

    private const int ContractYears = 2;
    private const int OldestAge = 40;

    private MyFranchisePlayer? franchisePlayer;
    private List<MyPlayerItem>? listCustomShoes;

    public static MyPlayerEngine GetInstance() => GameWorld.Current.CareerSingle<MyPlayerEngine>();

    /// <summary>Whether the career is played as him. Once he coaches, it isn't any more.</summary>
    /// <remarks>Matches ask this all the time, also where no career is open: nothing is looked for on the disk.</remarks>
    public static bool IsFranchisePlayer(SportsPlayer player) =>
        DataContainer.Instance.Season is { Mode.FollowsOnePlayer: true } && GetInstance().GetPlayer()?.PlayerId == player.Id;

    public MyPlayerMetadata MyPlayerMetadata => GameAssets.Get<MyPlayerMetadata>();

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    /// <summary>Nothing in the career of a coach.</summary>
    public MyFranchisePlayer? GetPlayer() => franchisePlayer ??= DataSaver.Load<MyFranchisePlayer>(PrefsMyFranchise, true);

    public BasketballPlayer? GetPlayerFromSeason(BasketballSeason season) => GetPlayer() is { } player ? season.GetPlayerById(player.PlayerId) : null;

    public BasketballPlayer? GetPlayerFromTeam(BasketballTeam team) => GetPlayer() is { } player ? team.GetBasketballPlayerById(player.PlayerId) : null;

    public void SaveFranchisePlayer() => DataSaver.Save(PrefsMyFranchise, GetPlayer(), true);

    public void ImportGameSave(MyFranchisePlayer player)
    {
        franchisePlayer = player;
        SaveFranchisePlayer();
    }

    /// <summary>The shoes that the user designed, kept as JSON.</summary>
    public List<MyPlayerItem> GetCustomShoes() =>
        listCustomShoes ??= DataSaver.Load<string>(PrefsMyFranchiseCustomShoes, true) is { } json ? JsonConverter.FromJson<List<MyPlayerItem>>(json) ?? [] : [];

    public MyPlayerItem? GetItemMeta(string? id) =>
        id is null ? null : MyPlayerMetadata.MyPlayerItems.GetItemById(id) ?? GetCustomShoes().Find(item => item.Id == id);

    public MyPlayerItem? GetCurrentItemWithMeta() => GetItemMeta(GetPlayer()?.CurrentItemId);

    public void AddTrainingPoints(int bonus, string origin)
    {
        if (GetPlayer() is { } player)
        {
            player.AddTrainingPoints(bonus, origin);
            SaveFranchisePlayer();
        }
    }

    /// <summary>False when he can't pay for it, or has nothing left to learn there.</summary>
    public bool TrainPlayer(int index, int quantity, BasketballPlayer seasonPlayer, bool isFree) => CareerStep.Do(() =>
    {
        if (GetPlayer() is not { } player || !player.TrainPlayer(index, quantity, MyPlayerMetadata, isFree))
        {
            return false;
        }

        seasonPlayer.UpdateFromFranchisePlayer(player);
        CheckForBadges(player, seasonPlayer, null);
        SaveWithSeason();
        return true;
    });

    /// <summary>A new contract: with his club, where somebody may become a friend, or with another one, which welcomes him.</summary>
    public void ProlongateContract(BasketballTeam coachTeam, bool isExtension)
    {
        if (GetPlayer() is not { } player || GetPlayerFromTeam(coachTeam) is not { } seasonPlayer)
        {
            return;
        }

        seasonPlayer.CurrentContract = new SportsContract(ContractYears, 0, false, false);
        player.ShouldPlayChildIntro = false;
        PlanAround(coachTeam, seasonPlayer);
        if (isExtension)
        {
            PotentiallyGetFriendAtEndOfSeason(coachTeam, seasonPlayer);
        }
        else
        {
            SendWelcome(coachTeam, seasonPlayer);
        }

        SaveFranchisePlayer();
    }

    /// <summary>The coach of his club is glad to have him.</summary>
    public void SendWelcome(BasketballTeam team, BasketballPlayer player)
    {
        string welcome = ToldTexts.GetInstance().Draw(MyPlayerMetadata.ListNewTeamWelcomeMessages)
            .PutName("CITY", team.City.EscapeTags())
            .PutTeam("TEAM", team)
            .PutCoach("COACH", team)
            .PutName("PLAYER", player.GetFirstName().EscapeTags());
        Career.Inbox.SendGenericMessage(team.CoachName, team.NameAtStart(), Career.Texts.ReplaceAllProceduralText(welcome, '|'), null, false);
    }

    /// <summary>The franchise points that a game brings him: some for being there, more for a good line.</summary>
    public int GetGamePay(BasketballPlayer seasonPlayer, BasketGameStats? gameStats)
    {
        const int gamesOfRookie = 19;
        int bonus = MyPlayerMetadata.BaseBonusTpPerGamePerLevel;
        bool isGreen = seasonPlayer.PlayerLevel == SportsPlayer.PlayerLevelRookie && seasonPlayer.SeasonGames <= gamesOfRookie;
        int presence = (bonus * (seasonPlayer.PlayerLevel + 1)) - (isGreen ? bonus / 2 : 0);
        return presence + Math.Max(0, (gameStats?.GetGamescore() ?? 0) * MyPlayerMetadata.GameScoreMultiplierForBonus);
    }

    /// <summary>His line counts: points, followers, badges, sponsors, fans, messages.</summary>
    /// <param name="season">The season.</param>
    /// <param name="seasonPlayer">The franchise player in the league.</param>
    /// <param name="gameStats">His line of the game, when he has one.</param>
    /// <param name="coachTeam">His team.</param>
    public void OnGameEnd(BasketballSeason season, BasketballPlayer seasonPlayer, BasketGameStats? gameStats, BasketballTeam coachTeam)
    {
        const string origin = "game_end";
        if (GetPlayer() is not { } player)
        {
            return;
        }

        player.AddTrainingPoints(GetGamePay(seasonPlayer, gameStats), origin);
        if (gameStats is not null)
        {
            player.OnGameEnd(gameStats);
            CheckForBadges(player, seasonPlayer, gameStats);
            CheckForSponsorRewards(player, seasonPlayer, gameStats);
            if (gameStats.HasPlayed())
            {
                ChallengesEngine.GetInstance().AddFranchisePlayersGame(gameStats);
                if (RandomExtension.RollD100() <= MyPlayerMetadata.ProbabilityToGetAFanPostGame)
                {
                    UnlockFamousFan(player, seasonPlayer);
                }
            }

            CheckToSendConvincingMessage(season, coachTeam, seasonPlayer);
            ManageRivalry(season, player, seasonPlayer, coachTeam);
            player.AddShoeCurrency((MyPlayerMetadata.MyPlayerItems.ShoeCurrencyAgeFactorPerGame * seasonPlayer.Age).TruncateToInt());
        }

        SaveFranchisePlayer();
    }

    public void OnSeasonEnd(BasketballSeason season, BasketballTeam coachTeam)
    {
        if (GetPlayer() is { } player)
        {
            player.OnSeasonEnd(GetPlayerFromTeam(coachTeam));
            OnSeasonEndForRival(season, coachTeam, player);
            SaveFranchisePlayer();
        }
    }

    /// <summary>A coach gives the ball to the best whom he has, and no quarter of his to the bench.</summary>
    private static void PlanAround(BasketballTeam team, BasketballPlayer player)
    {
        if (team.GetBestPlayer() == player
            && BasketballDataContainer.Instance.GameStrategies.ListStrategies.Find(plan => plan is { IsOffense: true, Type: BasketballGameStrategy.StrategyType.STAR }) is { } starPlan)
        {
            team.MainOffenseStrategy = starPlan.Id;
            (team.SecondQuarterRotationStrategy, team.ThirdQuarterRotationStrategy) = (BasketballTeam.RotationStrategy.Classic, BasketballTeam.RotationStrategy.Classic);
        }
    }
}
