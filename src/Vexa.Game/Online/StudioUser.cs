using System.Text.Json.Serialization;

namespace Vexa.Game.Online;

/// <summary>A player of the online modes as the studio describes him: whoever plays here, and every other coach.</summary>
[SavedRecord]
[SavedName("ZarnUser")]
public class StudioUser
{
    /// <summary>The level from which arena, city and dungeon are open.</summary>
    public const int LevelOfFarModes = 3;

    [JsonPropertyName("id")]
    public string? Id = RandomExtension.GenerateId();

    public string? GamerTag;

    [JsonPropertyName("name")]
    public string? Name;

    /// <summary>Whether the studio holds a lineup of his.</summary>
    [JsonPropertyName("hasTeam")]
    public bool HasTeam;

    [JsonPropertyName("teamCity")]
    public string? TeamCity;

    [JsonPropertyName("teamName")]
    public string? TeamName;

    /// <summary>With or without a leading "#".</summary>
    [JsonPropertyName("teamColor")]
    public string? TeamColor;

    [JsonPropertyName("teamLogo")]
    public string? TeamLogo;

    /// <summary>The whole <see cref="BasketballTeam"/> as its owner sent it last.</summary>
    [JsonPropertyName("teamJson")]
    public string? TeamAsJson;

    /// <summary>Who has brought him here; only the player himself is told.</summary>
    [JsonPropertyName("referrerGamerTag")]
    public string? ReferrerGamerTag;

    /// <summary>Ranked games left today.</summary>
    [JsonPropertyName("energy")]
    public int Energy;

    [JsonPropertyName("elo")]
    public int Elo;

    /// <summary>0 is the first league, 4 the last.</summary>
    [JsonPropertyName("leagueIndex")]
    public int LeagueIndex;

    [JsonPropertyName("divisionIndex")]
    public int DivisionIndex;

    /// <summary>Ranked games decide to which league somebody belongs. Before the first, his rating is only what the studio expects of his team.</summary>
    [JsonIgnore]
    public bool IsPlaced => Wins + Loses > 0;

    [JsonPropertyName("contestEnergy")]
    public int ContestEnergy;

    [JsonPropertyName("contestPoints")]
    public int ContestPoints;

    /// <summary>Below 0: none.</summary>
    [JsonPropertyName("franchiseId")]
    public int FranchiseId = -1;

    /// <summary>The place on the board from which this record was read.</summary>
    [JsonPropertyName("rank")]
    public int Rank = -1;

    /// <summary>What counts on that board.</summary>
    [JsonPropertyName("score")]
    public int Score;

    [JsonPropertyName("wins")]
    public int Wins;

    [JsonPropertyName("loses")]
    public int Loses;

    /// <summary>Games in all online modes; the player's level follows from them.</summary>
    [JsonPropertyName("mpTotalGamesPlayed")]
    public int MpTotalGamesPlayed;

    [JsonPropertyName("contestTitles")]
    public int ContestTitles;

    /// <summary>Below 1: not ranked.</summary>
    [JsonPropertyName("worldwideRank")]
    public int WorldwideRank = -1;

    [JsonPropertyName("towerTitles")]
    public int TowerTitles;

    [JsonPropertyName("weeklyLiveEventChampionTitles")]
    public int WeeklyLiveEventChampionTitles;

    /// <summary>The weeks whose pass he has taken to its last step.</summary>
    [JsonPropertyName("passTitles")]
    public int PassTitles;

    [JsonPropertyName("towerLevel")]
    public int TowerLevel;

    [JsonPropertyName("towerEnergy")]
    public int TowerEnergy;

    public bool IsTowerChampion;

    public int TowerLastPosition = -1;

    [JsonPropertyName("playerLevel")]
    public int PlayerLevel = 1;

    /// <summary>Whether he holds the highest title.</summary>
    [JsonPropertyName("isKing")]
    public bool IsKing;

    [JsonPropertyName("canWatchRankedAd")]
    public bool CanWatchRankedAd;

    [JsonPropertyName("canWatchTournamentAd")]
    public bool CanWatchTournamentAd;

    public bool IsRegisteredForTournament;

    /// <summary>Points that a game brings more, for staying with one franchise.</summary>
    [JsonPropertyName("franchiseFidelityBonus")]
    public int FranchiseFidelityBonus;

    [JsonPropertyName("battlePassXp")]
    public int BattlePassXp;

    [JsonPropertyName("sagaEnergy")]
    public int SagaEnergy;

    [JsonPropertyName("liveEventEnergy")]
    public int LiveEventEnergy;

    [JsonPropertyName("weeklyLiveEventEnergy")]
    public int WeeklyLiveEventEnergy;

    [JsonPropertyName("weeklyLiveEventPoints")]
    public int WeeklyLiveEventPoints;

    /// <summary>Sides count from 1.</summary>
    [JsonPropertyName("weeklyLiveEventSide")]
    public int WeeklyLiveEventSide = -1;

    [JsonPropertyName("liveCurrency")]
    public int LiveCurrency;

    [JsonPropertyName("dailyLiveEventSide")]
    public int DailyLiveEventSide = -1;

    [JsonPropertyName("journeyHasVotedThisWeek")]
    public bool JourneyHasVotedThisWeek;

    [JsonPropertyName("journeyCurrency")]
    public int JourneyCurrency;

    /// <summary>Below 0: none.</summary>
    [JsonPropertyName("vanityBackgroundId")]
    public int VanityBackgroundId = -1;

    [JsonPropertyName("arenaEnergy")]
    public int ArenaEnergy;

    [JsonPropertyName("arenaElo")]
    public int ArenaElo;

    [JsonPropertyName("arenaDailyPoints")]
    public int ArenaDailyPoints;

    [JsonPropertyName("arenaCurrency")]
    public int ArenaCurrency;

    [JsonPropertyName("arenaDailyTiers")]
    public int ArenaDailyTiers;

    [JsonPropertyName("arenaTiersThreshold")]
    public int ArenaTiersThreshold;

    [JsonPropertyName("arenaPlayerPrice")]
    public int ArenaPlayerPrice;

    /// <summary>In milliseconds since 1970.</summary>
    [JsonPropertyName("nextArenaResetTime")]
    public long NextArenaResetTime;

    [JsonPropertyName("myPlayerRankedEnergy")]
    public int MyPlayerRankedEnergy;

    [JsonPropertyName("myPlayerRankedElo")]
    public int MyPlayerRankedElo;

    [JsonPropertyName("seasonOneElo")]
    public int SeasonOneElo;

    /// <summary>Below 0: none.</summary>
    [JsonPropertyName("seasonOneLeagueIndex")]
    public int SeasonOneLeagueIndex = -1;

    [JsonPropertyName("seasonTwoElo")]
    public int SeasonTwoElo;

    /// <summary>Below 0: none.</summary>
    [JsonPropertyName("seasonTwoLeagueIndex")]
    public int SeasonTwoLeagueIndex = -1;

    [JsonPropertyName("isDungeonEnabled")]
    public bool IsDungeonEnabled;

    /// <summary>Opens the dungeon.</summary>
    [JsonPropertyName("areTrialsEnabled")]
    public bool AreTrialsEnabled;

    [JsonPropertyName("isArenaEnabled")]
    public bool IsArenaEnabled;

    [JsonPropertyName("isCityEnabled")]
    public bool IsCityEnabled;

    /// <summary>Nothing outside any guild.</summary>
    public string? GuildId;

    /// <summary>The rules that the studio sets for a ranked match against him.</summary>
    public BasketGameConfig? RankedGameConfig;

    public string GetTeamName() => string.IsNullOrEmpty(TeamCity) ? TeamName ?? "" : $"The {TeamCity} {TeamName}";

    public double GetWinningPercentage() => Wins + Loses == 0 ? 0 : Wins / (double)(Wins + Loses);

    public bool HasNoWeeklyLiveEventSide() => WeeklyLiveEventSide < 1;

    public bool HasNoDailyLiveEventSide() => DailyLiveEventSide < 1;

    /// <summary>His club without its players, to show its name and emblem.</summary>
    public BasketballTeam CreateFakeTeam() => new(TeamCity ?? "", TeamName ?? "", TeamColor ?? "") { Logo = TeamLogo ?? "" };
}
