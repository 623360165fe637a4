/*
 * Plays the league's games to their end and carries the results into the clubs.
 * GenerateScoreForGameScore sets up a game, Play runs it pitch by pitch, and UpdateTeamsFromGame
 * then books ratings, run differences and each club's follow-up. Only afterwards is the score
 * filled and, for the coach's game, written about. Between days OnDayPassing renews
 * ShouldBalancePitching, which is handed to the games created next.
 */
namespace Vexa.Game.Baseball;

/// <summary>What baseball adds to a day of the league.</summary>
public partial class BaseballSeason
{
    private const int EnergyAfterBreak = 100;
    private const int GamesBeforeAceReturns = 4;

    /// <summary>From -2, when too few hits were made in the league, to 3: the next games are harder or easier for batters.</summary>
    public int ShouldBalancePitching { get; private set; }

    public override void GenerateScoreForGameScore(GameScore gameScore, PlayerProfile player, string? coachTeamId)
    {
        // If either club is unknown, the score stays untouched and nothing is booked.
        if (GetTeamById(gameScore.HomeTeamId) is not { } home || GetTeamById(gameScore.VisitorTeamId) is not { } visitor)
        {
            return;
        }

        bool isCoachsGame = coachTeamId is not null && (home.Id == coachTeamId || visitor.Id == coachTeamId);
        BaseballGame game = new(home, visitor) { ShouldBalancePitching = ShouldBalancePitching };
        if (isCoachsGame)
        {
            // The whole game, with the bookings at its end, runs inside Follow, so the favourite's
            // gain covers both.
            FavoriteGoal.Follow(home.Id == coachTeamId ? home : visitor, () => Play(game, player, coachTeamId));
        }
        else
        {
            // Passing null keeps the commentators silent and skips the coach's bookings.
            Play(game, player, null);
        }

        BaseballGameScore score = (BaseballGameScore)gameScore;
        // Needs the finished game, and must precede the posts, which ask the score for its winner.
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
        // Only regular season runs count: a 5-3 home win adds 2 to the home club and -2 to the
        // visitor.
        if (!IsPreseason && !IsInPlayoffs)
        {
            game.Home.Team.RunDifference += game.Home.Score - game.Visitor.Score;
            game.Visitor.Team.RunDifference += game.Visitor.Score - game.Home.Score;
        }

        UpdateTeamFromGame(game.Home.Team, game.Visitor.Team, hasHomeWon, player, coachTeamId);
        UpdateTeamFromGame(game.Visitor.Team, game.Home.Team, !hasHomeWon, player, coachTeamId);
    }

    public override List<TradeOffer> DrawTradeOffers(string? coachedTeamId, int mostOffersToCoach) =>
        BaseballTrader.Instance.GenerateTradeOffersBetweenTeams(ListTeams, coachedTeamId, mostOffersToCoach);

    public override void AcceptTradeOffer(TradeOffer offer)
    {
        // Both clubs must still be found in the league, or the offer is passed over.
        if (GetTeamById(offer.ProposingTeamId) is { } proposingTeam && GetTeamById(offer.SecondTeamId) is { } secondTeam)
        {
            BaseballTrader.Instance.AcceptTrade(this, offer, proposingTeam, secondTeam);
        }
    }

    public override void OnClubsTraded() => BaseballTrader.AddBadPlayersToTeamBlock(this, DataContainer.Instance.GetPlayerTeamId());

    public override void TrainPlayer(SportsPlayer selectedPlayer, SportsTeam selectedTeam)
    {
        base.TrainPlayer(selectedPlayer, selectedTeam);
        // The filter lets through only batters who can be trained, so pitchers of other clubs
        // don't pass it.
        TrainOtherClubs(selectedTeam, player => player is BaseballBatter batter && batter.CanBeTrained());
    }

    public override void OnDayClosed() => BaseballDataContainer.Instance.SaveCurrentGame(null);

    public override void OnDayPassing()
    {
        if (CurrentDay == GameConsts.AllStarDay && !IsPreseason)
        {
            ListTeams.ForEach(team => team.ApplyEnergyBonus(EnergyAfterBreak));
        }

        Guard.Run("the scouts abroad", () => ScoutAbroad((BaseballTeam)Career.Team));
        // The bounds are tried from the outside in: an average of 0.260 misses 0.268 but passes
        // 0.258 and gives 2, while 0.240 gives -1. From 0.243 to 0.253, both included, the result
        // is 0.
        Guard.Run("the league's balance", BalancePitching);
    }

    /// <summary>Keeps the league's batting average where it was when the league was founded.</summary>
    public void BalancePitching() => ShouldBalancePitching = ListTeams.Average(BaseballStatsEngine.GetTeamCareerBattingAverageAverage) switch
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
        // Round numbers start at 1, so round 2 reads index 1; outside the playoffs the list isn't
        // touched. The winner's latest win has to be booked already, which Play has done by now,
        // and PlayoffsWins is taken as the wins of this round alone.
        bool isDecided = IsInPlayoffs
            && GetTeamStatsById(score.GetWinnerTeamId())?.PlayoffsWins >= PlayoffRounds[PlayoffRoundNumber - 1].WinsRequired;
        BaseballSport.Feed.GenerateMessagesForGame(
            score, home, visitor, IsInPlayoffs, coachTeamId, isDecided, isDecided && PlayoffRoundNumber == PlayoffRounds.Count);
    }

    private void UpdateTeamFromGame(BaseballTeam team, BaseballTeam opponent, bool hasWon, PlayerProfile player, string? coachTeamId)
    {
        // Clubs led by the computer also rearrange their field and learn from the result; for the
        // others only the pitchers rotate, and the positions stay as chosen.
        if (IsLedByComputer(team))
        {
            team.OrganizePositions();
            team.UpdateStealsStrategy();
            team.TeamStrategyLearner.OnGameEnd(hasWon);
        }
        else
        {
            team.RotateBullpen();
            team.RotateStarters();
        }

        if (team.Id == coachTeamId)
        {
            CoachsResult.Book(this, player, team, opponent, hasWon);
            if (!IsPreseason)
            {
                team.ApplyCoachingTeamBuildingBonus();
            }
        }

        LeagueTable.Book(this, team, opponent, hasWon);
        // Comes after the table is booked, so this game is in the sum: at 2-2 or 3-1 four games
        // are played and the fifth is next.
        if (IsLedByComputer(team) && ListPlayoffsFinaleTeamIds.Contains(team.Id)
            && GetTeamStatsById(team.Id) is { } stats && stats.PlayoffsWins + stats.PlayoffsLoses == GamesBeforeAceReturns)
        {
            // The fifth game of the final belongs to the best starter, tired or not.
            team.RotatePitchersLineup(true);
        }
    }
}
