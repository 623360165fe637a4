namespace Vexa.Game.CareerModes;

/// <summary>A cup of six basketball teams: its teams, its days and how they are played.</summary>
[SavedRecord]
public class BasketWorldCup : WorldCup
{
    private const int TeamsCount = 6;
    private const int PlayersPerTeam = 12;

    /// <summary>A team's place here is its place in the schedule.</summary>
    public List<BasketballTeam> ListTeams = [];

    public List<BasketballGameDay> ListGameDays = [];

    public override void GenerateTeams<T>(T season, ScoutingMetadata scoutingMetadata)
    {
        for (int i = 0; i < TeamsCount; i++)
        {
            ListTeams.Add(new BasketballTeam { Name = "Ballplayers" });
        }
    }

    public override List<string> GetListTeamIds() => ListTeams.ConvertAll(team => team.Id);

    public override List<T> GetListTeams<T>() => [.. ListTeams.OfType<T>()];

    public override List<T> GetListGameDays<T>() => [.. ListGameDays.OfType<T>()];

    public BasketballTeam? GetTeamById(string? id) => ListTeams.Find(team => team.Id == id);

    /// <summary>The best record first.</summary>
    public List<BasketballTeam> GetStandings() => [.. RankTeamIds().Select(GetTeamById).OfType<BasketballTeam>()];

    protected override int GetLead(string teamId) => ListGameDays.Take(CurrentChampionshipDay)
        .Select(day => day.GetGameScoreByTeamId(teamId))
        .OfType<BasketballGameScore>()
        .Sum(game => (game.GetHomeTeamScore() - game.GetVisitorTeamScore()) * (game.HomeTeamId == teamId ? 1 : -1));

    public override void AddGamescoreToGameDay(GameDay gameDay, GameScore gameScore) =>
        ((BasketballGameDay)gameDay).AddGameScore((BasketballGameScore)gameScore);

    public override List<T> GenerateGameDays<T, U>()
    {
        ListGameDays.AddRange(base.GenerateGameDays<T, U>().OfType<BasketballGameDay>());
        return GetListGameDays<T>();
    }

    public override void StartPlayoffs() => ListGameDays.Add(GenerateFirstPlayoffsRound<BasketballGameDay, BasketballGameScore>());

    public override void StartPlayoffsFinale() => ListGameDays.Add(GenerateFinalePlayoffsRound<BasketballGameDay, BasketballGameScore>());

    public override void GenerateCurrentDayGames()
    {
        foreach (BasketballGameScore score in GetCurrentGameDay<BasketballGameDay>()?.ListGameScores ?? [])
        {
            if (GetTeamById(score.HomeTeamId) is { } home && GetTeamById(score.VisitorTeamId) is { } visitor)
            {
                PlayGame(score, home, visitor);
            }
        }
    }

    /// <summary>Plays the current day and moves on.</summary>
    public void PlayDay(Season season)
    {
        GenerateCurrentDayGames();
        StartNextStep<BasketballTeam, BasketballGameDay>(season);
    }

    /// <summary>Lets days pass until that team has a game to play; when it has none left, or nobody is waited for, to the champion.</summary>
    /// <returns>Whether a day was played.</returns>
    public bool PlayUntilGameOf(Season season, string? teamId)
    {
        bool hasPlayed = false;
        while (CurrentStep != WorldCupStep.FINISHED && GetCurrentGameDay<BasketballGameDay>()?.GetGameScoreByTeamId(teamId) is null)
        {
            PlayDay(season);
            hasPlayed = true;
        }

        return hasPlayed;
    }

    public override void PrepareTeamForCup()
    {
        base.PrepareTeamForCup();
        ListTeams.ForEach(team => team.FillEmptyPlayerSpots(DataContainer.Instance.GetListLastNames(), false));
    }

    /// <summary>Gives a team the first twelve players of the list, rested and in order.</summary>
    /// <param name="team">The team.</param>
    /// <param name="listAvailablePlayers">From the best.</param>
    /// <param name="gender">Of the league: those who fill empty places have it.</param>
    protected static void AddPlayersToTeam(BasketballTeam team, IEnumerable<BasketballPlayer> listAvailablePlayers, int gender)
    {
        foreach (BasketballPlayer player in listAvailablePlayers.Take(PlayersPerTeam))
        {
            team.AddNewPlayer(player);
        }

        team.ApplyEnergyBonus(100);
        team.FillEmptyPlayerSpots(DataContainer.Instance.GetListLastNames(), false).ForEach(player => player.Gender = gender);
        team.OrganizePositions();
    }

    /// <summary>Emblems by chance; those of the league's clubs come last.</summary>
    public static List<string> ShuffleLogos()
    {
        HashSet<string> clubs = [.. Career.Season?.Teams.Select(team => team.Logo) ?? []];
        List<string> logos = [.. DataContainer.Instance.GetTeamData().ListLogos(false)];
        logos.Shuffle();
        return [.. logos.OrderBy(clubs.Contains)];
    }

    public override void FinishWorldCup<T>(Season season)
    {
        base.FinishWorldCup<T>(season);
        if (IsWorldCup())
        {
            GiveAwardToCoach(season, SportsTeam.AwardWorldCup);
        }
    }

    public virtual bool IsWorldCup() => true;

    /// <summary>When the coach's cup team is the champion, his club takes the trophy home.</summary>
    protected void GiveAwardToCoach(Season season, int award)
    {
        if (GetCoachTeam<BasketballTeam>()?.Id == ChampionTeamId)
        {
            season.GetTeamById<BasketballTeam>(DataContainer.Instance.GetPlayerTeamId())?.AddAwardTitle(award);
        }
    }

    private void PlayGame(BasketballGameScore score, BasketballTeam home, BasketballTeam visitor)
    {
        BasketballGame game = new(home, visitor, false, false) { IsExhibition = true };
        game.PlayToEnd();
        score.InitFromGame(game);
        bool hasHomeWon = score.GetHomeTeamScore() > score.GetVisitorTeamScore();
        if (GetTeamStatsById(hasHomeWon ? home.Id : visitor.Id) is not { } winner || GetTeamStatsById(hasHomeWon ? visitor.Id : home.Id) is not { } loser)
        {
            return;
        }

        if (CurrentStep == WorldCupStep.CHAMPIONSHIP)
        {
            winner.Wins++;
            loser.Loses++;
        }
        else
        {
            winner.PlayoffsWins++;
            loser.PlayoffsLoses++;
        }
    }
}
