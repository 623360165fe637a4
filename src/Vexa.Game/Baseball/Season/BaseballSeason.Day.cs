namespace Vexa.Game.Baseball;

/// <summary>What baseball adds to a day of the league.</summary>
public partial class BaseballSeason
{
    private const int EnergyAfterBreak = 100;
    private const int GamesBeforeAceReturns = 4;

    /// <summary>From -2, when too few hits were made in the league, to 3: the next games are harder or easier for batters.</summary>
    public int shouldBalancePitching { get; private set; }

    public override void GenerateScoreForGameScore(GameScore gameScore, PlayerProfile player, string? coachTeamId)
    {
        if (GetTeamById(gameScore.homeTeamId) is not { } home || GetTeamById(gameScore.visitorTeamId) is not { } visitor)
        {
            return;
        }

        bool isCoachsGame = coachTeamId is not null && (home.id == coachTeamId || visitor.id == coachTeamId);
        BaseballGame game = new(home, visitor) { shouldBalancePitching = shouldBalancePitching };
        if (isCoachsGame)
        {
            FavoriteGoal.Follow(home.id == coachTeamId ? home : visitor, () => Play(game, player, coachTeamId));
        }
        else
        {
            Play(game, player, null);
        }

        BaseballGameScore score = (BaseballGameScore)gameScore;
        score.InitFromGame(game);
        if (isCoachsGame)
        {
            Guard.Run("the game's posts", () => PostAboutGame(score, home, visitor, coachTeamId!));
            Guard.Run("the game's article", () => BaseballSport.Articles.CreateArticleAboutGamescore(this, score, home, visitor));
        }
    }

    public void UpdateTeamsFromGame(BaseballGame game, PlayerProfile player, string? coachTeamId)
    {
        bool hasHomeWon = game.Winner == game.Home;
        Elo.OnGameEnded(game.Home.Team, game.Visitor.Team, hasHomeWon);
        UpdateTeamFromGame(game.Home.Team, game.Visitor.Team, hasHomeWon, player, coachTeamId);
        UpdateTeamFromGame(game.Visitor.Team, game.Home.Team, !hasHomeWon, player, coachTeamId);
    }

    public override List<TradeOffer> DrawTradeOffers(string? coachedTeamId, int mostOffersToCoach) =>
        BaseballTrader.Instance.GenerateTradeOffersBetweenTeams(ListTeams, coachedTeamId, mostOffersToCoach);

    public override void AcceptTradeOffer(TradeOffer offer)
    {
        if (GetTeamById(offer.proposingTeamId) is { } proposingTeam && GetTeamById(offer.secondTeamId) is { } secondTeam)
        {
            BaseballTrader.Instance.AcceptTrade(this, offer, proposingTeam, secondTeam);
        }
    }

    public override void OnClubsTraded() => BaseballTrader.AddBadPlayersToTeamBlock(this, DataContainer.Instance.GetPlayerTeamId());

    public override void TrainPlayer(SportsPlayer selectedPlayer, SportsTeam selectedTeam)
    {
        base.TrainPlayer(selectedPlayer, selectedTeam);
        TrainOtherClubs(selectedTeam, player => player is BaseballBatter batter && batter.CanBeTrained());
    }

    public override void OnDayClosed() => BaseballDataContainer.Instance.SaveCurrentGame(null);

    public override void OnDayPassing()
    {
        if (currentDay == GameConsts.ALL_STAR_DAY && !isPreseason)
        {
            ListTeams.ForEach(team => team.ApplyEnergyBonus(EnergyAfterBreak));
        }

        Guard.Run("the scouts abroad", () => ScoutAbroad((BaseballTeam)Career.Team));
        Guard.Run("the league's balance", BalancePitching);
    }

    /// <summary>Keeps the league's batting average where it was when the league was founded.</summary>
    public void BalancePitching() => shouldBalancePitching = ListTeams.Average(BaseballStatsEngine.GetTeamCareerBattingAverageAverage) switch
    {
        > 0.268 => 3,
        > 0.258 => 2,
        > 0.253 => 1,
        < 0.238 => -2,
        < 0.243 => -1,
        _ => 0,
    };

    /// <param name="coachTeamId">When he is on the bench, the commentators have something to say.</param>
    private void Play(BaseballGame game, PlayerProfile player, string? coachTeamId)
    {
        while (!game.IsFinished)
        {
            game.PlayNextPitch();
            if (coachTeamId is not null)
            {
                Guard.Run("a comment on the game", () => BaseballSport.Feed.CreateInGameMessage(game));
            }
        }

        UpdateTeamsFromGame(game, player, coachTeamId);
    }

    private void PostAboutGame(BaseballGameScore score, BaseballTeam home, BaseballTeam visitor, string coachTeamId)
    {
        bool isDecided = isInPlayoffs
            && GetTeamStatsById(score.GetWinnerTeamId())?.playoffsWins >= PlayoffRounds[PlayoffRoundNumber - 1].WinsRequired;
        BaseballSport.Feed.GenerateMessagesForGame(
            score, home, visitor, isInPlayoffs, coachTeamId, isDecided, isDecided && PlayoffRoundNumber == PlayoffRounds.Count);
    }

    private void UpdateTeamFromGame(BaseballTeam team, BaseballTeam opponent, bool hasWon, PlayerProfile player, string? coachTeamId)
    {
        if (IsLedByComputer(team))
        {
            team.OrganizePositions();
            team.UpdateStealsStrategy();
            team.teamStrategyLearner.OnGameEnd(hasWon);
        }
        else
        {
            team.RotateBullpen();
            team.RotateStarters();
        }

        if (team.id == coachTeamId)
        {
            CoachsResult.Book(this, player, team, opponent, hasWon);
            if (!isPreseason)
            {
                team.ApplyCoachingTeamBuildingBonus();
            }
        }

        LeagueTable.Book(this, team, opponent, hasWon);
        if (IsLedByComputer(team) && listPlayoffsFinaleTeamIds.Contains(team.id)
            && GetTeamStatsById(team.id) is { } stats && stats.playoffsWins + stats.playoffsLoses == GamesBeforeAceReturns)
        {
            // The fifth game of the final belongs to the best starter, tired or not.
            team.RotatePitchersLineup(true);
        }
    }
}
