using System.Text.Json.Serialization;

namespace Vexa.Game.Basketball;

/// <summary>
/// One match, played action by action. It can be stored between two actions and goes on from there:
/// whatever decides its course is a stored member, the rest is found again when needed.
/// </summary>
[SavedRecord]
public sealed partial class BasketballGame
{
    /// <summary>Seconds of the clock.</summary>
    public const double ActionDuration = 3.0;
    public const double NextTurnDuration = 6.75;
    public const int QuarterDuration = 540;

    /// <summary>For so long after the coach's time-out his players stay on the floor.</summary>
    public const int MinTimeForTimeoutPlayers = 180;

    public const int TimeoutsStartNumber = 7;

    /// <summary>A street game ends here.</summary>
    public const int BlacktopPoints = 21;

    private const int LastQuarter = 4;

    public BasketballTeam HomeTeam { get; set; }
    public BasketballTeam VisitorTeam { get; private set; }

    /// <summary>A player's place in these lists is his slot; opponents in the same slot defend each other.</summary>
    public List<BasketballPlayer> HomePlayersOnFloor { get; private set; }
    public List<BasketballPlayer> VisitorPlayersOnFloor { get; private set; }

    public int HomeTeamScore { get; private set; }
    public int VisitorTeamScore { get; private set; }
    public BasketGameConfig GameConfig { get; private set; } = new();
    public bool IsFinished { get; private set; }

    /// <summary>5 in every overtime; a finished match keeps 5 after regulation and 6 after overtime.</summary>
    public int CurrentQuarter = 1;

    public bool IsEasyMode;
    public bool IsSuperEasyMode;
    public bool IsHardMode;
    public bool IsChampionDifficulty;
    public bool IsExtremeMode;

    /// <summary>The coach's team is never substituted automatically.</summary>
    public bool HasManualSubsEnabled;

    /// <summary>He has kept the staff from it, for a part of the match at least.</summary>
    private bool hasCoachSubstituted;

    private GameTurn currentTurn;
    private int remainingHomeTimeouts = TimeoutsStartNumber;
    private int currentBallOwnerIndex;

    /// <summary>Who passed for the coming shot, once that is settled.</summary>
    private BasketballPlayer? assistingPlayer;

    /// <summary>In the current period; a street game has only one.</summary>
    private double secondsPlayed;
    private bool isInTimeout;
    private double secondsSinceLastManualTimeout;

    public Dictionary<string, BasketGameStats> HomeTeamStats { get; private set; } = [];
    public Dictionary<string, BasketGameStats> VisitorTeamStats { get; private set; } = [];

    [NotStored, JsonIgnore]
    public string? CoachTeamId;

    [NotStored, JsonIgnore]
    public ChallengesEngine? ChallengesEngine;

    /// <summary>Its teams play in no league, so that the season's chronicle can't speak of them.</summary>
    [NotStored, JsonIgnore]
    public bool IsExhibition;

    public bool IsBlacktopGame { get; private set; }

    /// <summary>On the street, and where the rules of a career say so, shots from afar count two.</summary>
    public bool CountsThrees => !IsBlacktopGame && GameConfig.AreThreePointersAllowed;
    public bool IsMpgame { get; private set; }

    /// <summary>Points of each finished period.</summary>
    public List<int> ListQuarterHomeScores { get; private set; } = [];
    public List<int> ListQuarterVisitorScores { get; private set; } = [];

    public List<GameAction> ListGameActions = [];

    /// <summary>Until the match is closed everyone's career highs; afterwards those that were beaten.</summary>
    public List<PlayerCurrentCareerHighs> ListPlayerCareerHighs = [];

    /// <summary>The coach's order for the next shot. It stands until that is taken, or the ball is lost.</summary>
    [NotStored, JsonIgnore]
    public BasketTimeShiftSituation.BasketTimeShiftChoice? LastTimeshiftChoice;

    [NotStored]
    public int StepsPlayed { get; private set; }

    /// <summary>The game of the schedule that a live match decides; empty in every other match.</summary>
    public string ScheduledGameId = "";

    [NotStored]
    private FloorLines? lines;

    [NotStored]
    private BasketballGameStrategies? strategies;

    public BasketballGame(BasketballTeam homeTeam, BasketballTeam visitorTeam, bool isBlacktopMode, bool isMpMode)
    {
        HomeTeam = homeTeam;
        VisitorTeam = visitorTeam;
        IsBlacktopGame = isBlacktopMode;
        IsMpgame = isMpMode;
        HomePlayersOnFloor = PrepareTeam(homeTeam);
        VisitorPlayersOnFloor = PrepareTeam(visitorTeam);
        HomePlayersOnFloor.ForEach(MarkStarter);
        VisitorPlayersOnFloor.ForEach(MarkStarter);
        GenerateCareerHighs();
    }

    /// <summary>For reading an exported career.</summary>
    [JsonConstructor]
    private BasketballGame() : this(new BasketballTeam(), new BasketballTeam(), false, false)
    {
    }

    /// <summary>The attacking side.</summary>
    [SavedRecord]
    public enum GameTurn
    {
        HomeTeam = 0,
        VisitorTeam = 1,
    }

    public enum TimeShiftChoice
    {
        None = 0,
        ShotPaint = 1,
        ShotMidrange = 2,
        ShotLong = 3,
        Assist = 4,
    }

    [JsonIgnore]
    public BasketballTeam OffenseTeam => IsHomeOffense ? HomeTeam : VisitorTeam;

    [JsonIgnore]
    public BasketballTeam DefenseTeam => IsHomeOffense ? VisitorTeam : HomeTeam;

    [JsonIgnore]
    public List<BasketballPlayer> OffensePlayers => IsHomeOffense ? HomePlayersOnFloor : VisitorPlayersOnFloor;

    [JsonIgnore]
    public List<BasketballPlayer> DefensePlayers => IsHomeOffense ? VisitorPlayersOnFloor : HomePlayersOnFloor;

    [JsonIgnore]
    public BasketballPlayer BallOwner => OffensePlayers[currentBallOwnerIndex];

    [JsonIgnore]
    public BasketballPlayer BallDefender => DefensePlayers[currentBallOwnerIndex];

    /// <summary>The visitor while the score is level.</summary>
    [JsonIgnore]
    public BasketballTeam WinnerTeam => HomeTeamScore > VisitorTeamScore ? HomeTeam : VisitorTeam;

    [JsonIgnore]
    public BasketballTeam LoserTeam => HomeTeamScore > VisitorTeamScore ? VisitorTeam : HomeTeam;

    [JsonIgnore]
    public int WinnerScore => Math.Max(HomeTeamScore, VisitorTeamScore);

    [JsonIgnore]
    public int LoserScore => Math.Min(HomeTeamScore, VisitorTeamScore);

    private bool IsHomeOffense => currentTurn == GameTurn.HomeTeam;

    private int OffenseScore => IsHomeOffense ? HomeTeamScore : VisitorTeamScore;

    private int DefenseScore => IsHomeOffense ? VisitorTeamScore : HomeTeamScore;

    /// <summary>Sets the rules of the match. To be called once, before the first action; a resumed match keeps its own.</summary>
    public void InitGameConfig(BasketGameConfig config, bool isOnlineGame)
    {
        GameConfig = config;
        IsHardMode = config.IsHardMode;
        IsExtremeMode = config.IsExtremeMode;
        IsBlacktopGame = config.IsStreetGame;
        foreach (BasketGameStats line in HomeTeamStats.Values.Concat(VisitorTeamStats.Values))
        {
            SetPointRules(line);
        }

        ApplyEnergySkills();

        if (isOnlineGame)
        {
            AddBonusPlayer(HomeTeam, config.HomeTeamBonusPlayer);
            AddBonusPlayer(VisitorTeam, config.VisitorTeamBonusPlayer);
        }
    }

    /// <summary>
    /// One step harder for the coach. The steps are small: a good team still wins about half of such games, and that is what the story's
    /// challenge asks of it.
    /// </summary>
    public void UpgradeDifficulty()
    {
        IsEasyMode = false;
        if (IsHardMode)
        {
            IsChampionDifficulty = true;
        }
        else if (GameConfig.Difficulty == SeasonConfig.SeasonDifficulty.Intermediate)
        {
            IsHardMode = true;
        }
        else
        {
            GameConfig.Difficulty = SeasonConfig.SeasonDifficulty.Intermediate;
        }
    }

    /// <summary>The player's line, which is begun when he has none yet.</summary>
    public BasketGameStats GetGameStats(BasketballPlayer player)
    {
        Dictionary<string, BasketGameStats> side = IsHomePlayer(player) ? HomeTeamStats : VisitorTeamStats;
        if (!side.TryGetValue(player.Id, out BasketGameStats? line))
        {
            line = new BasketGameStats();
            SetPointRules(line);
            side.Add(player.Id, line);
        }

        return line;
    }

    public int GetTeamScore(string teamId) => teamId == HomeTeam.Id ? HomeTeamScore : VisitorTeamScore;

    public Dictionary<string, BasketGameStats> GetTeamStatsById(string id) => id == HomeTeam.Id ? HomeTeamStats : VisitorTeamStats;

    public int GetTeamPossessions(string teamId)
    {
        int possessions = 0;
        foreach (BasketGameStats line in GetTeamStatsById(teamId).Values)
        {
            possessions += line.GetPossessions();
        }

        return possessions;
    }

    private static List<BasketballPlayer> PrepareTeam(BasketballTeam team)
    {
        team.ListPlayers.ForEach(player => player.ResetGameEnergy());
        return team.GetStarters();
    }

    private static void AddBonusPlayer(BasketballTeam team, CompactPlayer? bonusPlayer)
    {
        if (bonusPlayer is not null)
        {
            team.AddNewPlayer(CompactPlayer.CreatePlayer(bonusPlayer));
        }
    }

    /// <summary>Online the same player may stand on both rosters; then the object tells his side, not the id.</summary>
    private bool IsHomePlayer(BasketballPlayer player) =>
        GetSlot(HomeTeam.ListPlayers, player) >= 0 || (GetSlot(VisitorTeam.ListPlayers, player) < 0 && HomeTeam.ListPlayers.Contains(player));

    /// <summary>The points of the lines must add up to the score.</summary>
    private void SetPointRules(BasketGameStats line)
    {
        line.IsBlacktopMode = IsBlacktopGame;
        line.AreThreePointersAllowed = GameConfig.AreThreePointersAllowed;
    }

    private void MarkStarter(BasketballPlayer player) => GetGameStats(player).IsStarter = true;

    /// <summary>The line of a player on the floor, found fast.</summary>
    private BasketGameStats LineOf(BasketballPlayer player) => (lines ??= new FloorLines(this)).Of(player);

    private bool IsCoachTeam(BasketballTeam team) => CoachTeamId is not null && team.Id == CoachTeamId;
}
