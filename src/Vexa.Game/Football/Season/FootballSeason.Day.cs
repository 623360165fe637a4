/*
 * Plays a league game from start to finish and books its result. GenerateScoreForGameScore repairs
 * both lineups, plays the game, fills the score and hands the game to UpdateTeamsFromGame, which
 * updates the Elo ratings once and then each club from its own side. The remaining overrides
 * handle news, training and the end of a day.
 */
namespace Vexa.Game.Football;

/// <summary>What football adds to a day of the league.</summary>
public partial class FootballSeason
{
    public override void GenerateScoreForGameScore(GameScore gameScore, PlayerProfile player, string? coachTeamId)
    {
        // If either club is unknown, no game is played and the score stays as it was.
        if (GetTeamById(gameScore.HomeTeamId) is not { } home || GetTeamById(gameScore.VisitorTeamId) is not { } visitor)
        {
            return;
        }

        // Must come before the game is played, because plays rely on the order of the players.
        CloseGaps(home);
        CloseGaps(visitor);
        // Nobody listens to the commentators of the other games.
        bool isCoachsGame = coachTeamId is not null && (home.Id == coachTeamId || visitor.Id == coachTeamId);
        FootballDataContainer container = FootballDataContainer.Instance;
        FootballGame game = new(home, visitor);
        game.PlayToEnd(container.GameStrategies, isCoachsGame ? container.Commentator : null);
        FootballGameScore score = (FootballGameScore)gameScore;
        score.InitFromGame(game);
        UpdateTeamsFromGame(game, player, coachTeamId);
        if (isCoachsGame)
        {
            Guard.Run("the game's posts", () => FootballSport.Feed.GenerateMessagesForGame(this, score, home, visitor, coachTeamId));
        }
    }

    public void UpdateTeamsFromGame(FootballGame game, PlayerProfile player, string? coachTeamId)
    {
        // Any winner other than the home side counts as a win for the visitor.
        bool hasHomeWon = game.Winner == game.Home;
        Elo.OnGameEnded(game.Home.Team, game.Visitor.Team, hasHomeWon);
        UpdateTeamFromGame(game.Home, game.Visitor, hasHomeWon, player, coachTeamId);
        UpdateTeamFromGame(game.Visitor, game.Home, !hasHomeWon, player, coachTeamId);
    }

    public override void SendNewsMessages() => FootballNewsRoom.SendNewsMessages(this, Career.Team);

    /// <summary>
    /// Saving null replaces the unfinished game, so none is carried over into the next day.
    /// </summary>
    public override void OnDayClosed() => FootballDataContainer.Instance.SaveCurrentGame(null);

    public override void TrainPlayer(SportsPlayer selectedPlayer, SportsTeam selectedTeam)
    {
        base.TrainPlayer(selectedPlayer, selectedTeam);
        TrainOtherClubs(selectedTeam, player => player is FootballPlayer footballPlayer && footballPlayer.CanBeTrained());
    }

    /// <summary>Plays ask for fixed places, and somebody may have left since the last game.</summary>
    private void CloseGaps(FootballTeam team)
    {
        if (!team.IsLineupInOrder())
        {
            // Fillers join without a place in the lineup, so sorting has to follow. If only the
            // order was wrong, nobody is added.
            FillRoster(team);
            team.OrganizePositions();
        }
    }

    private void UpdateTeamFromGame(FootballSide side, FootballSide opponent, bool hasWon, PlayerProfile player, string? coachTeamId)
    {
        FootballTeam team = side.Team;
        team.FinishGame(side, opponent);
        // Computer clubs are sorted again after every game, so new injuries and ratings count in
        // the next one. The coach's own order is left alone here.
        if (IsLedByComputer(team))
        {
            team.OrganizePositions();
        }

        if (team.Id == coachTeamId)
        {
            CoachsResult.Book(this, player, team, opponent.Team, hasWon);
            team.ApplyCoachingTeamBuildingBonus();
            if (side.TrainingPointsBonus > 0)
            {
                team.EarnTrainingPoints(side.TrainingPointsBonus, "game");
            }
        }

        // Runs once for each side, so a game enters the table from both points of view.
        LeagueTable.Book(this, team, opponent.Team, hasWon);
    }
}
