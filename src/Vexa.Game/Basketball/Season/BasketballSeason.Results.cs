namespace Vexa.Game.Basketball;

/// <summary>
/// What a finished game changes. A live match is played on copies of both teams, so everything is booked on the season's own teams.
/// </summary>
public partial class BasketballSeason
{
    private const int TrainingChronicleChance = 9;

    /// <summary>
    /// When the coach trains, each rival saves this part of what the same lesson costs it. With what its wins bring, that lets it answer every
    /// third or fourth star.
    /// </summary>
    private const double SavedShare = 0.25;

    /// <summary>What a win brings a rival's players in training points. With more, the league has more stars every year.</summary>
    private const int LeastRivalPoints = 2;
    private const int MostRivalPoints = 3;

    public void UpdateTeamsFromGame(BasketballGame? game, PlayerProfile player, string? coachTeamId)
    {
        if (game is null)
        {
            return;
        }

        BasketballTeam homeTeam = GetOwnTeam(game.HomeTeam);
        if (homeTeam != game.HomeTeam)
        {
            LiveMatch.TakeOver(game, GetEveryone());
        }

        Elo.OnGameEnded(homeTeam, GetOwnTeam(game.VisitorTeam), game.WinnerTeam.Id == homeTeam.Id);
        UpdateTeamFromGame(game, player, coachTeamId, game.HomeTeam);
        UpdateTeamFromGame(game, player, coachTeamId, game.VisitorTeam);
        NameCupMvp(game);
    }

    /// <summary>Books one side of the game.</summary>
    public void UpdateTeamFromGame(BasketballGame game, PlayerProfile playerProfile, string? coachTeamId, BasketballTeam gameTeam)
    {
        BasketballTeam team = GetOwnTeam(gameTeam);
        bool isHome = gameTeam.Id == game.HomeTeam.Id;
        BasketballTeam otherTeam = GetOwnTeam(isHome ? game.VisitorTeam : game.HomeTeam);
        bool hasWon = game.WinnerTeam.Id == team.Id;
        bool isCoachTeam = team.Id == coachTeamId;

        if (!IsInPlayoffs)
        {
            team.AddToRegularSeason(game.GetTeamStatsById(team.Id).Values);
        }

        team.AddPointsScored(isHome ? game.HomeTeamScore : game.VisitorTeamScore);
        team.AddPointsAllowed(isHome ? game.VisitorTeamScore : game.HomeTeamScore);
        team.AddPossessions(game.GetTeamPossessions(team.Id));
        if (isCoachTeam && Mode.LeadsTeam)
        {
            Guard.Run("the relationships", () => FeelingsEngine.GetInstance().OnBasketballGamePlayed(GetSeasonConfig(), game, team, otherTeam));
        }

        if (IsLedByComputer(team))
        {
            team.OrganizePositions();
        }

        if (isCoachTeam)
        {
            CoachsResult.Book(this, playerProfile, team, otherTeam, hasWon);
            Guard.Run("the album of legends", () => LegendsCollection.AddFromRoster(playerProfile, team));
        }

        if (isCoachTeam && !IsPreseason && AreSkillsEnabled())
        {
            Guard.Run("the skills", () => EpicEngine.GetInstance().OnGameEnd(game, team, IsInPlayoffs, Mode.SkillPace));
        }

        if (IsLedByComputer(team))
        {
            DoAiTraining(team, hasWon);
        }

        LeagueTable.Book(this, team, otherTeam, hasWon);
    }

    /// <summary>After a win, a computer-led team trains its best player in whatever skill is drawn, when it can pay for it.</summary>
    public void DoAiTraining(BasketballTeam gameTeam, bool hasWon)
    {
        if (!hasWon)
        {
            return;
        }

        gameTeam.AddTrainingPoints(RandomExtension.NextInt(LeastRivalPoints, MostRivalPoints));
        BasketballPlayer.TrainingType type = (BasketballPlayer.TrainingType)RandomExtension.NextInt(0, 3);
        if (GetBestTrainablePlayer(gameTeam, type) is { } player && gameTeam.TrainingPoints >= player.GetNextTrainingLevelPrice(type))
        {
            TrainPlayerFromTeam(player, gameTeam, (int)type);
        }
    }

    /// <summary>Today's stored result of the same two teams.</summary>
    public BasketballGameScore? GetGameScoreForTeamAndDay(BasketballGameScore gameScore) => GetCurrentGameDay()?.ListGameScores
        .Find(score => score.HomeTeamId == gameScore.HomeTeamId && score.VisitorTeamId == gameScore.VisitorTeamId);

    /// <summary>Puts a result played live into today's schedule, so that the day does not play the game again.</summary>
    public void UpdateGameScoreForTeamAndDay(BasketballGameScore gameScore)
    {
        if (GetCurrentGameDay() is { } gameDay && GetGameScoreForTeamAndDay(gameScore) is { } stored)
        {
            stored.Copy(gameScore);
            OnGameDayChanged(gameDay);
        }
    }

    /// <summary>The coach trains a player, which his team has paid for. Every other team that can pay trains its best one in the same skill.</summary>
    public void TrainPlayer(BasketballPlayer selectedPlayer, SportsTeam selectedTeam, int trainingType)
    {
        BasketballPlayer.TrainingType type = (BasketballPlayer.TrainingType)trainingType;
        selectedPlayer.TrainPlayer(type);
        foreach (BasketballTeam team in ListTeams)
        {
            if (team.Id != selectedTeam.Id && GetBestTrainablePlayer(team, type) is { } player)
            {
                int price = player.GetNextTrainingLevelPrice(type);
                team.AddTrainingPoints((SavedShare * price).TruncateToInt());
                if (team.TrainingPoints >= price)
                {
                    TrainPlayerFromTeam(player, team, trainingType);
                }
            }
        }

        if (RandomExtension.RollD100() <= TrainingChronicleChance)
        {
            ChroniclerEngine.GetInstance().AddChronicle(ChronicleType.Training, selectedPlayer.Id, selectedTeam.Id);
        }
    }

    /// <summary>The team pays, and the player trains. The callers have checked that it can.</summary>
    public void TrainPlayerFromTeam(BasketballPlayer player, SportsTeam team, int trainingType)
    {
        BasketballPlayer.TrainingType type = (BasketballPlayer.TrainingType)trainingType;
        team.AddTrainingPoints(-player.GetNextTrainingLevelPrice(type));
        player.TrainPlayer(type);
    }

    private BasketballTeam GetOwnTeam(BasketballTeam gameTeam) =>
        GetTeamById(gameTeam.Id) ?? throw new InvalidOperationException($"{gameTeam.TeamCompleteName} does not play in this league.");

    /// <summary>In the league, without a club and in the coach's minor team.</summary>
    public List<BasketballPlayer> GetEveryone() =>
    [
        .. GetAllListPlayers(),
        .. GetFreeAgentsTeam().ListPlayers,
        .. DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.ListPlayers ?? [],
    ];

    /// <summary>The game that wins the title makes its winners' best player the cup's MVP.</summary>
    private void NameCupMvp(BasketballGame game)
    {
        if (!IsInPlayoffs || ListPlayoffsFinaleTeamIds.Count == 0
            || GetTeamStatsById(game.WinnerTeam.Id)?.PlayoffsWins != BasketballPlayoffsEngine.GetWinsRequired(this, PlayoffsStep.Finale))
        {
            return;
        }

        BasketballTeam winner = GetOwnTeam(game.WinnerTeam);
        string? bestId = game.GetTeamStatsById(winner.Id).OrderByDescending(line => line.Value.GetGamescore()).Select(line => line.Key).FirstOrDefault();
        if (winner.GetBasketballPlayerById(bestId) is not { } player)
        {
            return;
        }

        player.AddTitle(BasketballPlayer.TitleCupMvp);
        CupMvpPlayerId = player.Id;
        Guard.Run("the cup MVP's message", () => Career.Inbox.AddCupMvpMessage(winner, player));
    }

    private static BasketballPlayer? GetBestTrainablePlayer(BasketballTeam team, BasketballPlayer.TrainingType type)
    {
        BasketballPlayer? best = null;
        int bestRating = int.MinValue;
        foreach (BasketballPlayer player in team.ListPlayers)
        {
            if (player.CanTrain(type) && player.GetPlayerRating() is int rating && rating > bestRating)
            {
                (best, bestRating) = (player, rating);
            }
        }

        return best;
    }
}
