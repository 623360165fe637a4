namespace Vexa.Game.CareerModes;

/// <summary>
/// A short tournament beside the career, in any sport: a round robin, semi-finals of the four best, a final.
/// Teams are known by their place in the cup's list.
/// </summary>
[SavedRecord]
public abstract class WorldCup
{
    public const int TeamsInSemifinals = 4;

    private const int NoTeam = -1;

    /// <summary>Six teams, each against each.</summary>
    private static readonly (int Home, int Visitor)[][] RoundRobin =
    [
        [(0, 1), (2, 3), (4, 5)],
        [(0, 2), (1, 5), (4, 3)],
        [(0, 3), (1, 4), (5, 2)],
        [(0, 4), (1, 2), (5, 3)],
        [(0, 5), (1, 3), (2, 4)],
    ];

    public WorldCupStep CurrentStep;
    public int CurrentChampionshipDay;

    /// <summary>The place of the team that the player leads, or -1.</summary>
    public int CoachedContinentIdByPlayer = NoTeam;

    public List<SportsTeamStats> ListTeamStats = [];
    public List<string> ListFirstRoundPlayoffs = [];
    public List<string> ListFinalePlayoffs = [];
    public string? ChampionTeamId;
    public bool HasStarted;

    public abstract void GenerateTeams<T>(T season, ScoutingMetadata scoutingMetadata) where T : Season;

    public abstract List<string> GetListTeamIds();

    public abstract List<T> GetListTeams<T>() where T : SportsTeam;

    public abstract void AddGamescoreToGameDay(GameDay gameDay, GameScore gameScore);

    /// <summary>Plays the current day.</summary>
    public abstract void GenerateCurrentDayGames();

    /// <summary>In playing order.</summary>
    public abstract List<T> GetListGameDays<T>() where T : GameDay;

    public abstract void StartPlayoffs();

    public abstract void StartPlayoffsFinale();

    /// <summary>By how many points a team is ahead of all whom it met before the semi-finals.</summary>
    protected abstract int GetLead(string teamId);

    /// <summary>The days before the semi-finals: home against visitor, by their places in the cup.</summary>
    protected virtual IEnumerable<(int Home, int Visitor)[]> DrawSchedule() => RoundRobin;

    /// <summary>The days before the semi-finals.</summary>
    public virtual List<T> GenerateGameDays<T, U>() where T : GameDay, new() where U : GameScore, new()
    {
        List<string> teamIds = GetListTeamIds();
        return [.. DrawSchedule().Select(games => CreateGameDay<T, U>(games.Select(game => (teamIds[game.Home], teamIds[game.Visitor]))))];
    }

    public virtual void PrepareTeamForCup()
    {
        if (ListTeamStats.Count == 0)
        {
            ListTeamStats = [.. GetListTeamIds().Select(teamId => new SportsTeamStats(teamId))];
        }

        CurrentStep = WorldCupStep.CHAMPIONSHIP;
        CurrentChampionshipDay = 0;
        HasStarted = true;
    }

    public virtual void FinishWorldCup<T>(Season season) where T : SportsTeam
    {
        CurrentStep = WorldCupStep.FINISHED;
        ChampionTeamId = GetTeamIdsByPlayoffsWins().First();
        SendEndOfCupMessages(GetListTeams<T>().Find(team => team.Id == ChampionTeamId));
    }

    public virtual void SendEndOfCupMessages<T>(T? championTeam) where T : SportsTeam
    {
        if (championTeam is not null)
        {
            Career.Feed.AddWorldCupChampionMessage(championTeam);
            Career.Inbox.AddWorldCupChampionMessage(championTeam);
        }
    }

    public virtual void AcceptToCoachTeam(int index) => CoachedContinentIdByPlayer = index >= 0 && index < GetListTeamIds().Count ? index : NoTeam;

    public virtual T? GetCoachTeam<T>() where T : SportsTeam =>
        CoachedContinentIdByPlayer == NoTeam ? null : GetListTeams<T>()[CoachedContinentIdByPlayer];

    /// <summary>Opens the cup once its teams are known.</summary>
    public void StartCup<T, U>() where T : GameDay, new() where U : GameScore, new()
    {
        PrepareTeamForCup();
        GenerateGameDays<T, U>();
    }

    /// <summary>Moves on after a day was played. A finished cup stays as it is.</summary>
    public void StartNextStep<T, U>(Season season) where T : SportsTeam where U : GameDay
    {
        switch (CurrentStep)
        {
            case WorldCupStep.CHAMPIONSHIP:
                CurrentChampionshipDay++;
                if (CurrentChampionshipDay >= GetListGameDays<U>().Count)
                {
                    CurrentStep = WorldCupStep.FIRST_ROUND;
                    StartPlayoffs();
                }

                break;
            case WorldCupStep.FIRST_ROUND:
                CurrentStep = WorldCupStep.FINALE;
                StartPlayoffsFinale();
                break;
            case WorldCupStep.FINALE:
                FinishWorldCup<T>(season);
                break;
        }
    }

    /// <summary>The four best of the round robin, paired at random.</summary>
    public T GenerateFirstPlayoffsRound<T, U>() where T : GameDay, new() where U : GameScore, new()
    {
        List<string> best = [.. RankTeamIds().Take(TeamsInSemifinals)];
        best.Shuffle();
        ListFirstRoundPlayoffs.AddRange(best);
        return CreateGameDay<T, U>([(best[0], best[1]), (best[2], best[3])]);
    }

    /// <summary>The winners of the semi-finals.</summary>
    public T GenerateFinalePlayoffsRound<T, U>() where T : GameDay, new() where U : GameScore, new()
    {
        List<string> finalists = [.. GetTeamIdsByPlayoffsWins().Take(2)];
        ListFinalePlayoffs.AddRange(finalists);
        return CreateGameDay<T, U>([(finalists[0], finalists[1])]);
    }

    /// <summary>The day to be played next; nothing once the cup is over.</summary>
    public T? GetCurrentGameDay<T>() where T : GameDay => CurrentStep switch
    {
        WorldCupStep.FINISHED => null,
        WorldCupStep.CHAMPIONSHIP => GetListGameDays<T>().ElementAtOrDefault(CurrentChampionshipDay),
        _ => GetListGameDays<T>().LastOrDefault(),
    };

    /// <summary>The best record first; between equals the points decide.</summary>
    protected IEnumerable<string> RankTeamIds() => GetListTeamIds().OrderByDescending(id => GetTeamStatsById(id)?.Percentage ?? 0).ThenByDescending(GetLead);

    public SportsTeamStats? GetTeamStatsById(string? id) => ListTeamStats.Find(stats => stats.TeamId == id);

    private IEnumerable<string> GetTeamIdsByPlayoffsWins() => GetListTeamIds().OrderByDescending(id => GetTeamStatsById(id)?.PlayoffsWins ?? 0);

    private T CreateGameDay<T, U>(IEnumerable<(string HomeId, string VisitorId)> games) where T : GameDay, new() where U : GameScore, new()
    {
        T gameDay = new();
        foreach ((string homeId, string visitorId) in games)
        {
            AddGamescoreToGameDay(gameDay, new U { HomeTeamId = homeId, VisitorTeamId = visitorId });
        }

        return gameDay;
    }
}
