namespace Vexa.Game.Basketball;

/// <summary>
/// The basketball league of one career: its teams and their records, the free agents, the schedule and the playoff bracket.
/// Every rule that goes through the league takes the teams in the order of <see cref="ListTeams"/>.
/// </summary>
[SavedRecord]
public partial class BasketballSeason : Season, IGameDayCreator
{
    private const int HighestDdaLevel = 10;
    private const int LowestDdaLevel = -5;

    public List<BasketballTeam> ListTeams { get; set; } = [];
    public List<SportsTeamStats> ListTeamsStats { get; set; } = [];

    [NotStored]
    private List<string>? listTeamIds;

    public BasketballTeam? freeAgentsTeam { get; set; }

    /// <summary>The brackets: the teams at places 0 and 1, 2 and 3 and so on play each other, the first of a pair always at home.</summary>
    public List<string> ListPlayoffsWildcardTeamIds { get; set; } = [];

    public List<string> ListPlayoffsFirstRoundTeamIds { get; set; } = [];
    public List<string> ListPlayoffsSecondRoundTeamIds { get; set; } = [];
    public PlayoffsStep CurrentPlayoffsStep { get; set; }
    public bool IsEasyMode { get; set; }

    /// <summary>Whether the inbox tells the coach about trade offers.</summary>
    public bool IsAcceptingTradeNotifications { get; set; } = true;

    public string? MvpPlayerId { get; set; }
    public string? CupMvpPlayerId { get; set; }

    /// <summary>How much harder the coach's shots fall than usual; easier below 0.</summary>
    public int DdaLevel { get; set; }

    /// <summary>Lets the computer lead the coach's team too, for leagues that play without a coach.</summary>
    [NotStored]
    public bool IsCoachReplaced { get; set; }

    [SavedRecord]
    public enum PlayoffsStep
    {
        None = 0,
        Wildcard = 1,
        FirstRound = 2,
        SecondRound = 3,
        Finale = 4,
        Finished = 5,
    }

    public override int draftDay => BasketGameConsts.DRAFT_DAY;

    public override int daysInSeason => Mode.DaysInSeason;

    public int DaysInSeason => daysInSeason;

    /// <summary>What every club plays in a year, without the playoffs. In a short season every other day is free.</summary>
    public int GamesInSeason => GetSeasonConfig().IsShortSeason ? daysInSeason / 2 : daysInSeason;

    /// <summary>What a number of games or wins, meant for the full 82, comes to in this season.</summary>
    public int ScaleToSeason(int games) => games * GamesInSeason / BasketGameConsts.SEASON_LENGTH;

    public override int DraftRoundsNumber => BasketGameConsts.DRAFT_ROUNDS_COUNT;

    /// <summary>
    /// Whether the computer makes the team's decisions: its lineup, offers, draft picks and training. A franchise player coaches nobody,
    /// so in his career it leads every team.
    /// </summary>
    public bool IsLedByComputer(SportsTeam team) =>
        IsCoachReplaced || !Mode.LeadsTeam || team.id != DataContainer.Instance.GetPlayerTeamId();

    public void AddNewTeam(BasketballTeam newTeam)
    {
        ListTeams.Add(newTeam);
        ListTeamsStats.Add(new SportsTeamStats(newTeam.id));
        listTeamIds = null;
    }

    public override void AddNewTeam(SportsTeam newTeam) => AddNewTeam((BasketballTeam)newTeam);

    public override bool IsSeasonComplete() => isInPlayoffs ? arePlayoffsFinished : currentDay > daysInSeason;

    public List<string> GetListTeamIds() => listTeamIds ??= ListTeams.ConvertAll(team => team.id);

    public BasketballTeam? GetTeamById(string? teamId)
    {
        foreach (BasketballTeam team in ListTeams)
        {
            if (team.id == teamId)
            {
                return team;
            }
        }

        return null;
    }

    public override T? GetTeamById<T>(string? teamId) where T : class => GetTeamById(teamId) as T;

    public SportsTeamStats? GetTeamStatsById(string? teamId)
    {
        foreach (SportsTeamStats stats in ListTeamsStats)
        {
            if (stats.teamId == teamId)
            {
                return stats;
            }
        }

        return null;
    }

    /// <summary>The league's table as it stands now.</summary>
    public StandingsCalculator<BasketballTeam> GetStandings() => new(ListTeams, ListTeamsStats, listPlayoffsTeamIds);

    public override T? GetTeamStatsById<T>(string? teamId) where T : class => GetTeamStatsById(teamId) as T;

    public BasketballTeam? GetPlayerTeamById(string? playerId)
    {
        foreach (BasketballTeam team in ListTeams)
        {
            if (team.GetBasketballPlayerById(playerId) is not null)
            {
                return team;
            }
        }

        return null;
    }

    /// <summary>Looks among the league's players, the free agents and the hall of fame, in this order.</summary>
    public BasketballPlayer? GetPlayerById(string? playerId)
    {
        foreach (BasketballTeam team in ListTeams)
        {
            if (team.GetBasketballPlayerById(playerId) is { } player)
            {
                return player;
            }
        }

        return GetFreeAgentsTeam().GetBasketballPlayerById(playerId)
            ?? mapHallOfFame.Values.SelectMany(inducted => inducted).OfType<BasketballPlayer>().FirstOrDefault(player => player.id == playerId);
    }

    public List<BasketballPlayer> GetAllListPlayers()
    {
        List<BasketballPlayer> players = [];
        foreach (BasketballTeam team in ListTeams)
        {
            players.AddRange(team.ListPlayers);
        }

        return players;
    }

    public List<SportsTeamStats> GetSortedListTeamStats() => [.. ListTeamsStats.OrderByDescending(stats => stats.Percentage)];

    public void ChangeToRegularDifficulty() => SetDifficulty(isHard: false, isChampion: false, isExtreme: false);

    public void ChangeToHardDifficulty() => SetDifficulty(isHard: true, isChampion: false, isExtreme: false);

    public void ChangeToChampionDifficulty() => SetDifficulty(isHard: true, isChampion: true, isExtreme: false);

    public void ChangeToExtremeDifficulty() => SetDifficulty(isHard: false, isChampion: false, isExtreme: true);

    public void ChangeDdaLevel(int bonus)
    {
        bool hasTiers = Mode.HasTiers;
        int highest = hasTiers ? GameAssets.Get<EpicTiersMetadata>().MaxLevel : HighestDdaLevel;
        DdaLevel = Math.Clamp(DdaLevel + bonus, hasTiers ? 0 : LowestDdaLevel, highest);
    }

    public bool AreSkillsEnabled() => Mode.HasSkills || GetSeasonConfig().AreSkillsForcedEnabled;

    /// <summary>Whether the career's options are close enough to everyone else's to play and compare online.</summary>
    public bool CanPlayMp() => CareerGates.CanPlayMp(this);

    public bool IsPlayingWithInjuries() => AreInjuriesEnabled || GetSeasonConfig().AreInjuriesEnabled;

    private void SetDifficulty(bool isHard, bool isChampion, bool isExtreme) =>
        (isHardMode, IsChampionDifficulty, isExtremeMode) = (isHard, isChampion, isExtreme);
}
