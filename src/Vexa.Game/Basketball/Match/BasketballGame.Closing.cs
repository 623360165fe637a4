namespace Vexa.Game.Basketball;

/// <summary>The end of a match: what it leaves with the players, and which of their career highs fell.</summary>
public sealed partial class BasketballGame
{
    private const int BigWinMargin = 30;
    private const int ManyPoints = 25;
    private const float HumiliatingPercentage = 0.2f;

    /// <summary>Who shoots less has a quiet night, not a bad one.</summary>
    private const int AttemptsOfABadNight = 5;
    private const int GamesPerMilestone = 250;

    /// <summary>A new career high is worth telling from these figures on.</summary>
    private const int RemarkablePoints = 20;
    private const int RemarkableRebounds = 15;
    private const int RemarkableAssists = 7;

    /// <summary>Ends the match. Street and online games leave no trace with the players.</summary>
    public void ClosingGame()
    {
        IsFinished = true;
        if (IsBlacktopGame || IsMpgame)
        {
            return;
        }

        CloseTeam(HomeTeam, VisitorTeam);
        CloseTeam(VisitorTeam, HomeTeam);
        if (!IsExhibition && WinnerScore - LoserScore > BigWinMargin)
        {
            ChroniclerEngine.GetInstance().AddChronicle(ChronicleType.BigWin, WinnerTeam.Id, LoserTeam.Id, WinnerScore, LoserScore);
        }
    }

    /// <summary>Tells the coach's player's personality and the feed how his game went.</summary>
    public void ApplyFeelings(BasketballTeam coachTeam, BasketballTeam secondTeam, BasketballPlayer player, BasketGameStats? gameStats)
    {
        if (gameStats is null)
        {
            return;
        }

        FeelingsEngine feelingsEngine = FeelingsEngine.GetInstance();
        if (gameStats.PointsMade > ManyPoints)
        {
            feelingsEngine.OnPlayerScoring(player);
        }

        // A win makes up for a bad night.
        if (ReferenceEquals(WinnerTeam, secondTeam)
            && gameStats.GetFieldGoalsAttempts() >= AttemptsOfABadNight
            && gameStats.GetFieldGoalPercentage() < HumiliatingPercentage)
        {
            feelingsEngine.OnPlayerHumiliatedByTeam(player, secondTeam);
        }

        int games = player.PlayedGames.TruncateToInt();
        if (gameStats.HasPlayed() && player.PlayerLevel == SportsPlayer.PlayerLevelAllStar && games > 0 && games % GamesPerMilestone == 0)
        {
            Career.Feed.OnPlayerCareerGamesMilestoneReached(coachTeam, player, games);
        }
    }

    public void GenerateCareerHighs() => ListPlayerCareerHighs =
    [
        .. HomeTeam.ListPlayers.Select(player => new PlayerCurrentCareerHighs(player, true)),
        .. VisitorTeam.ListPlayers.Select(player => new PlayerCurrentCareerHighs(player, false)),
    ];

    public PlayerCurrentCareerHighs? GetCareerHighByPlayer(BasketballPlayer player)
    {
        foreach (PlayerCurrentCareerHighs careerHighs in ListPlayerCareerHighs)
        {
            if (careerHighs.PlayerId == player.Id)
            {
                return careerHighs;
            }
        }

        return null;
    }

    /// <summary>Keeps the entry of a player who has beaten one of his career highs by a remarkable game, and drops it otherwise.</summary>
    public void CheckIfCareerHighsIsValid(PlayerCurrentCareerHighs careerHighs, BasketGameStats gameStats)
    {
        if (!IsBeaten(careerHighs.Points, gameStats.PointsMade, RemarkablePoints)
            && !IsBeaten(careerHighs.Rebounds, gameStats.ReboundsMade, RemarkableRebounds)
            && !IsBeaten(careerHighs.Assists, gameStats.Assists, RemarkableAssists))
        {
            ListPlayerCareerHighs.Remove(careerHighs);
        }
    }

    private static bool IsBeaten(int previousBest, int figure, int remarkable) =>
        previousBest > 0 && figure > remarkable && previousBest < figure;

    private void CloseTeam(BasketballTeam team, BasketballTeam opponent)
    {
        bool hasWon = ReferenceEquals(WinnerTeam, team);
        bool areMinutesShared = GamePlan.RestsStarters(team) && !(hasCoachSubstituted && IsCoachTeam(team));
        for (int i = 0; i < team.ListPlayers.Count; i++)
        {
            BasketballPlayer player = team.ListPlayers[i];
            BasketGameStats line = GetGameStats(player);
            if (GetCareerHighByPlayer(player) is { } careerHighs)
            {
                CheckIfCareerHighsIsValid(careerHighs, line);
            }

            player.FinishGame(hasWon, line.HasPlayed(), line.GetGamescore(), i < PlayersOnFloor, line, areMinutesShared);
            if (IsCoachTeam(team))
            {
                ApplyFeelings(team, opponent, player, line);
            }
        }
    }
}
