using System.Text.Json.Serialization;

namespace Vexa.Game.Sports;

/// <summary>
/// The calendar, the draft and trade state, the hall of fame and the options of a career's season, in any sport.
/// A season runs from the preseason through the league and the playoffs into the offseason; days are counted from 0.
/// </summary>
[SavedRecord]
public abstract partial class Season
{
    public const int SeasonTypeLeague = 0;
    public const int SeasonTypePlayoffs = 1;

    private const int DraftDaysOpen = 4;
    private const int FirstInterviewDay = 10;
    private const int LastInterviewDay = 69;
    private const int SeasonsBetweenCups = 4;

    public string? Id { get; private set; }
    public int CurrentDay { get; protected set; }

    [JsonInclude]
    protected int SeasonType;

    /// <summary>The coach's game of the day is over; the day has to be finished before the next one.</summary>
    public bool HasToFinishDay { get; protected set; }

    public int PlayoffsDay { get; protected set; }

    /// <summary>1 for the first round; basketball has names for them.</summary>
    [SavedName("currentPlayoffsStep")]
    public int PlayoffRoundNumber { get; protected set; }

    [JsonInclude]
    protected bool ArePlayoffsFinished;

    public string? PlayoffsChampionTeamId { get; protected set; }
    public List<string> ListPlayoffsTeamIds = [];
    public List<string> ListPlayoffsFinaleTeamIds = [];

    /// <summary>For each team, the players it offers in trades.</summary>
    public Dictionary<string, List<string>> TradeBlock { get; protected set; } = [];

    public bool IsWomenLeague { get; set; }
    public bool IsUsingRandomRoster { get; set; }
    public bool IsChallengeMode { get; set; }

    /// <summary>How many times the season was restarted for a new year.</summary>
    public int SeasonIndex { get; private set; }

    public List<string> ListGamedaysIds { get; protected set; }
    public bool HasDraftedPlayers { get; private set; }
    public bool IsOffseason { get; protected set; }
    public int OffseasonDay { get; protected set; }
    public bool IsPreseason { get; protected set; }

    [JsonInclude]
    [SavedName("isHardMode")]
    public bool IsHard { protected get; set; }
    public bool IsChampionDifficulty { get; set; }

    [JsonInclude]
    [SavedName("isExtremeMode")]
    public bool IsExtreme { protected get; set; }
    public bool AreInjuriesEnabled { get; set; }

    /// <summary>Whether the inbox tells the coach about trade offers.</summary>
    public bool IsAcceptingTradeNotifications { get; set; } = true;

    public string LegendsContestCity { get; protected set; } = "New York";

    /// <summary>For each team, the players inducted for it, in that order.</summary>
    public Dictionary<string, List<SportsPlayer>> MapHallOfFame { get; set; } = [];

    public SeasonConfig? SeasonConfig { get; private set; }

    /// <summary>Hashes of the trade offers already sent to the coach this season.</summary>
    [JsonInclude]
    protected List<string> ListMadeTradeOffers = [];

    public string? CoachYearTeamId { get; private set; }
    public string? RoyPlayerId { get; private set; }

    /// <summary>The data version the career was founded with.</summary>
    public int CreationMetaId = -1;

    public int SeasonsBeforeWorldCup { get; private set; }
    public int SeasonsBeforeAlumniCup { get; private set; } = 3;

    protected Season()
    {
        PlayoffsDay = 1;
        PlayoffRoundNumber = 1;
        ListGamedaysIds = [];
    }

    public bool IsInPlayoffs => SeasonType == SeasonTypePlayoffs;

    public bool IsDraftOpen => !HasDraftedPlayers && CurrentDay >= DraftDay && CurrentDay - DraftDay < DraftDaysOpen;

    public virtual int DraftDay => Career.Sport.DraftDay;

    /// <summary>Until the playoffs.</summary>
    public virtual int DaysInSeason => Career.Sport.GameDays;

    public virtual int DraftRoundsNumber => Career.Sport.DraftRounds;

    /// <summary>What every club plays in a year, without the playoffs.</summary>
    public virtual int GamesInSeason => DaysInSeason;

    /// <summary>Lets the computer lead the coach's team too, for leagues that play without a coach.</summary>
    [NotStored]
    public bool IsCoachReplaced { get; set; }

    /// <summary>In the order in which every rule goes through the league.</summary>
    [JsonIgnore]
    public abstract IReadOnlyList<SportsTeam> Teams { get; }

    /// <summary>The players without a club, as a team that plays nowhere.</summary>
    [JsonIgnore]
    public abstract SportsTeam FreeAgents { get; }

    /// <summary>From the first round to the final.</summary>
    [JsonIgnore]
    public IReadOnlyList<PlayoffRound> PlayoffRounds => GetPlayoffRounds();

    protected abstract IReadOnlyList<PlayoffRound> GetPlayoffRounds();

    /// <summary>Whoever played in any round, wildcards included.</summary>
    public bool HasReachedPlayoffs(string? teamId) => teamId is not null && PlayoffRounds.Any(round => round.TeamIds.Contains(teamId));

    /// <summary>Whether he is the season's most valuable player, where the sport elects one.</summary>
    public virtual bool IsMvp(SportsPlayer player) => player.IsMvp();

    /// <summary>The first of each conference as the table stands.</summary>
    public abstract IReadOnlyList<SportsTeam> ListConferenceLeaders();

    /// <summary>Surnames for newcomers, which nobody in the league bears.</summary>
    public List<string> ListFreeNames() => Surnames.ListFree(DataContainer.Instance.GetListLastNames(), Teams.SelectMany(team => team.Players));

    /// <summary>What a number of games or wins, meant for the sport's full season, comes to in this one.</summary>
    public int ScaleToSeason(int games) => games * GamesInSeason / Career.Sport.GameDays;

    public double ScaleToSeason(double figure) => figure * GamesInSeason / Career.Sport.GameDays;

    /// <summary>
    /// Whether the computer makes the team's decisions: its lineup, offers, draft picks and training. A franchise player coaches nobody,
    /// so in his career it leads every team.
    /// </summary>
    public bool IsLedByComputer(SportsTeam team) =>
        IsCoachReplaced || !Mode.LeadsTeam || team.Id != DataContainer.Instance.GetPlayerTeamId();

    public abstract void AddNewTeam(SportsTeam newTeam);

    /// <summary>Adds a day to the end of the schedule.</summary>
    public abstract void AddGameDay(IEnumerable<(string Home, string Visitor)> games);

    /// <summary>Draws the schedule until it has so many days.</summary>
    public abstract void GenerateDaysForSeason(int days);

    public abstract void DeleteAllGameDays();

    public abstract void SaveGamedays();

    /// <summary>The season and its game days are stored apart: opens the games again that the season has never counted.</summary>
    public abstract void CompareWithGameDays(string? coachTeamId);

    public virtual bool IsSeasonComplete() => IsInPlayoffs ? ArePlayoffsFinished : CurrentDay > DaysInSeason;

    public abstract T? GetTeamById<T>(string? teamId) where T : SportsTeam;

    public abstract T? GetTeamStatsById<T>(string? teamId) where T : SportsTeamStats;

    public virtual bool AreTradesOpen() =>
        Mode.HasTrades && SeasonConfig is not { AreTradesOpen: false }
        && CurrentDay < Career.Sport.GetDay(GameConsts.TradePeriodEndDay) && (!IsOffseason || OffseasonDay > GameConsts.OffseasonFreeAgencyDay);

    /// <summary>Every contract still counts the season that is over, until free agency opens.</summary>
    public bool IsContractYearPlayed() => IsOffseason ? OffseasonDay < GameConsts.OffseasonFreeAgencyDay : IsSeasonComplete();

    /// <summary>How many seasons a contract lasts from today, the running one included.</summary>
    public int CountSeasonsLeft(SportsContract contract) =>
        contract.RemainingDuration + (contract.IsMinorTeam ? 1 : 0) - (IsContractYearPlayed() ? 1 : 0);

    /// <summary>For whoever joins a club past the market: it lasts so many seasons from today, the running one included.</summary>
    public SportsContract WriteContract(int seasons, double money = 0) => new(IsContractYearPlayed() ? seasons + 1 : seasons, money, false, false);

    /// <summary>The team pays for the player's next training level. The caller has checked that it can.</summary>
    public virtual void TrainPlayer(SportsPlayer selectedPlayer, SportsTeam selectedTeam)
    {
        selectedTeam.AddTrainingPoints(-selectedPlayer.GetNextTrainingLevelPrice());
        selectedPlayer.TrainPlayer();
    }

    /// <summary>When a club trains somebody, the others train, too: each its best player who can still learn.</summary>
    protected void TrainOtherClubs(SportsTeam trainedTeam, Func<SportsPlayer, bool> canLearn)
    {
        foreach (SportsTeam team in Teams.Where(team => team != trainedTeam))
        {
            if (team.Players.Where(canLearn).MaxBy(player => player.GetPlayerRating()) is { } player)
            {
                team.AddTrainingPoints(-player.GetNextTrainingLevelPrice());
                player.TrainPlayer();
            }
        }
    }

    public abstract bool IsPlayerWorthyOfTheHall<T>(T player) where T : SportsPlayer;

    public void StartSeason()
    {
        Id = RandomExtension.GenerateId();
        CurrentDay = 0;
    }

    /// <summary>The calendar goes back to its first day for a new year; teams, hall of fame and options stay.</summary>
    public virtual void RestartSeason()
    {
        SeasonType = SeasonTypeLeague;
        ArePlayoffsFinished = false;
        PlayoffsChampionTeamId = null;
        PlayoffsDay = 1;
        PlayoffRoundNumber = 1;
        ListPlayoffsTeamIds.Clear();
        ListPlayoffsFinaleTeamIds.Clear();
        CurrentDay = 0;
        HasDraftedPlayers = false;
        IsOffseason = false;
        OffseasonDay = 0;
        ListMadeTradeOffers.Clear();
        CoachYearTeamId = null;
        RoyPlayerId = null;
        SeasonsBeforeWorldCup--;
        SeasonsBeforeAlumniCup--;
        SeasonIndex++;
    }

    public void SetHasDraftedPlayers(bool hasDraftedPlayers) => HasDraftedPlayers = hasDraftedPlayers;

    public void PrepareToFinishDay() => HasToFinishDay = true;

    public void SetConfig(SeasonConfig? seasonConfig) => SeasonConfig = seasonConfig;

    public void SetCoachOfTheYearIdForHistory(SportsTeam team) => CoachYearTeamId = team.Id;

    public void SetRookieYearIdForHistory(SportsPlayer player) => RoyPlayerId = player.Id;

    public SeasonConfig GetSeasonConfig() => SeasonConfig ??= new SeasonConfig();

    public bool IsPlayingWithInjuries() => AreInjuriesEnabled || GetSeasonConfig().AreInjuriesEnabled;

    public bool IsHardMode() => IsHard || SeasonConfig is { IsHardMode: true };

    public bool IsExtremeMode() => IsExtreme || SeasonConfig is { IsExtremeMode: true };

    /// <summary>What the career's mode means for its season.</summary>
    [JsonIgnore]
    public CareerMode Mode => CareerMode.Of(this);

    /// <summary>1 for the champion, 2 for the beaten finalist, 3 for the other playoff teams, -1 for the rest.</summary>
    public int GetTeamPlayoffsRanking(string teamId)
    {
        if (!HasReachedPlayoffs(teamId))
        {
            return -1;
        }

        if (!ListPlayoffsFinaleTeamIds.Contains(teamId))
        {
            return 3;
        }

        return PlayoffsChampionTeamId == teamId ? 1 : 2;
    }

    /// <summary>So much a win, and more the further the team came.</summary>
    public int GetSeasonScore(string teamId)
    {
        int score = Career.Sport.ScoreOfWin * (GetTeamStatsById<SportsTeamStats>(teamId)?.Wins ?? 0);
        score += HasReachedPlayoffs(teamId) ? 50 : 0;
        score += ListPlayoffsFinaleTeamIds.Contains(teamId) ? 75 : 0;
        return score + (PlayoffsChampionTeamId == teamId ? 100 : 0);
    }

    /// <summary>Whether the career's options are close enough to everyone else's to play and compare online.</summary>
    public bool CanPlayMp() => CareerGates.CanPlayMp(this);

    public bool CanKeepTeamInCareerMode(PlayerProfile player) => player.OwnerReputation > 0;

    /// <summary>Between two seasons.</summary>
    public bool IsSummer() => IsOffseason || IsPreseason;

    public bool IsWorldCupAvailable() => SeasonsBeforeWorldCup < 1 && IsPreseason && !IsOffseason;

    public void OnWorldCupPlayed()
    {
        if (SeasonsBeforeAlumniCup == 0)
        {
            SeasonsBeforeAlumniCup = 2;
        }

        SeasonsBeforeWorldCup = SeasonsBetweenCups;
    }

    public bool IsAlumniCupAvailable() =>
        SeasonsBeforeAlumniCup <= 0 && IsPreseason && !IsOffseason && Mode.LeadsClub;

    public void OnAlumniCupPlayed() => SeasonsBeforeAlumniCup = SeasonsBetweenCups;

    public bool CanHaveInterview() => !IsPreseason && !IsInPlayoffs && CurrentDay is >= FirstInterviewDay and <= LastInterviewDay;

    public bool ShouldHaveInterview() => CanHaveInterview() && RandomExtension.RollD100() < 4;
}
