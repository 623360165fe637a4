namespace Vexa.Game.Baseball;

/// <summary>One game, a plate appearance at a time: <see cref="PlayNextPitch"/> is called until it is finished.</summary>
[SavedRecord]
public partial class BaseballGame
{
    private const int InningsPerGame = 9;
    private const int OutsPerTurn = 3;
    private const int EasyModeBonus = 15;
    private const double DoublePlayProbability = 0.18;

    /// <summary>First, second and third base; nobody on an empty one.</summary>
    private readonly string?[] runnersOnBases = new string?[3];

    /// <summary>Who reached on an error this half inning and has not come home: the next runs are not the pitcher's fault.</summary>
    private int runnersFromErrors;

    public BaseballGame(BaseballTeam homeTeam, BaseballTeam visitorTeam)
    {
        Home = new GameSide(homeTeam);
        Visitor = new GameSide(visitorTeam);
        currentPitcher = Home.Starter;
        currentBatter = Visitor.SendUpNextBatter();
        AddPitchResult();
    }

    public GameSide Home { get; private set; }

    public GameSide Visitor { get; private set; }

    /// <summary>The visitors open every inning.</summary>
    public bool IsHomeAtBat { get; private set; }

    public int currentInning { get; private set; } = 1;

    public int numberOfOuts { get; private set; }

    public bool IsFinished { get; private set; }

    public BaseballPitcher currentPitcher { get; private set; }

    public BaseballBatter currentBatter { get; private set; }

    /// <summary>Of the last plate appearance.</summary>
    public BaseballBatter? lastBatter { get; private set; }

    public BaseballPitcher? lastPitcher { get; private set; }

    /// <summary>How hard it is to hit in this season; the season says so.</summary>
    public int shouldBalancePitching { get; init; }

    public BaseballGameConfig? gameConfig { get; init; }

    /// <summary>Nobody's in a game of the league.</summary>
    public string? CoachTeamId { get; init; }

    public bool isEasyMode { get; init; }

    public GameSide AtBat => IsHomeAtBat ? Home : Visitor;

    public GameSide Fielding => IsHomeAtBat ? Visitor : Home;

    public GameSide Winner => Home.Score > Visitor.Score ? Home : Visitor;

    /// <summary>The run that decides a game ends it.</summary>
    private bool IsTurnOver => numberOfOuts >= OutsPerTurn || (IsHomeAtBat && currentInning >= InningsPerGame && Home.Score > Visitor.Score);

    /// <summary>Plays one plate appearance, and answers what came of it.</summary>
    public int PlayNextPitch()
    {
        if (!ManageSteals())
        {
            AtBat.KeepBatterForNextTurn();
            StartNextTurn();
            return GameHit.OUT;
        }

        (lastBatter, lastPitcher) = (currentBatter, currentPitcher);
        int result = BaseballGameHelper.GetHitResult(new PlateAppearance(
            currentBatter, currentPitcher, AtBat.Team, Fielding.Team, currentInning, numberOfOuts, shouldBalancePitching,
            isEasyMode && AtBat.Team.id == CoachTeamId ? EasyModeBonus : 0, gameConfig));
        Fielding.Bullpen.AddPitchesToCount(RandomExtension.NextInt(1, result switch { GameHit.WALK => 6, GameHit.STRIKEOUT => 7, _ => 4 }));
        return result switch
        {
            GameHit.OUT => PlayBallInField(),
            GameHit.STRIKEOUT or GameHit.SACRIFICE => PlayOut(result),
            _ => ManageRuns(result, null),
        };
    }

    /// <summary>Whether the team at bat has just done this. A hit is also found behind the runs that it brought.</summary>
    public bool IsLastHitOfType(int hit)
    {
        if (!AtBat.HitResults.TryGetValue(currentInning, out List<GameHit>? hits) || hits.Count == 0)
        {
            return false;
        }

        return hits[^1].result == GameHit.RUN
            ? hits.FindLast(entry => entry.result != GameHit.RUN)?.result == hit
            : hit == GameHit.STRIKEOUT && hits[^1].result == hit;
    }

    private int PlayBallInField()
    {
        List<BaseballBatter> fielders = Fielding.Team.BattingLineup;
        fielders.RemoveAll(fielder => fielder.currentPosition == BaseballBatter.DH_POSITION);
        if (BaseballGameHelper.FindError(fielders, gameConfig) is not { } fielder)
        {
            return PlayOut(GameHit.OUT);
        }

        runnersFromErrors++;
        fielder.SeasonErrors++;
        return ManageRuns(GameHit.ERROR, fielder);
    }

    private int PlayOut(int result)
    {
        if (result == GameHit.SACRIFICE && runnersOnBases[2] is null)
        {
            result = GameHit.OUT;
        }

        AddHitResult(result, currentBatter);
        switch (result)
        {
            case GameHit.SACRIFICE:
                currentBatter.seasonAtBat--;
                ScoreFromBase(2);
                break;
            case GameHit.STRIKEOUT:
                currentBatter.CountStrikeout();
                currentPitcher.CountStrikeout();
                break;
        }

        RecordOut();
        if (result == GameHit.OUT && numberOfOuts < OutsPerTurn)
        {
            TryDoublePlay();
        }

        if (IsTurnOver)
        {
            StartNextTurn();
        }
        else
        {
            PrepareNextBatter();
        }

        return result;
    }

    private void TryDoublePlay()
    {
        if (runnersOnBases[0] is { } runner && GetRunScoreForPlayer(runner) == 1 && RandomExtension.NextDouble() < DoublePlayProbability)
        {
            PutOut(0);
        }
    }

    private void RecordOut()
    {
        numberOfOuts++;
        currentPitcher.IncreaseInningsPlayed();
    }

    private void PrepareNextBatter() => currentBatter = AtBat.SendUpNextBatter();

    private void StartNextTurn()
    {
        runnersFromErrors = 0;
        numberOfOuts = 0;
        Array.Clear(runnersOnBases);
        IsHomeAtBat = !IsHomeAtBat;
        currentInning += IsHomeAtBat ? 0 : 1;
        bool isDecided = IsHomeAtBat
            ? currentInning == InningsPerGame && Home.Score > Visitor.Score
            : currentInning > InningsPerGame && Home.Score != Visitor.Score;
        if (isDecided)
        {
            ClosingGame();
            return;
        }

        PrepareNextPitcher();
        PrepareNextBatter();
        AddPitchResult();
    }

    private void AddHitResult(int result, BaseballBatter player, BaseballBatter? errorPlayer = null) =>
        AtBat.Log(currentInning, new GameHit(player.id, result, errorPlayer?.name));

    private void AddPitchResult() => AtBat.Log(currentInning, new GameHit(currentPitcher.id, GameHit.PITCHING));

    private void ClosingGame()
    {
        IsFinished = true;
        Close(Home, Visitor);
        Close(Visitor, Home);
    }

    private void Close(GameSide side, GameSide opponent)
    {
        bool hasWon = side == Winner;
        Dictionary<string, int> scores = BaseballGameHelper.GetGameScoresOfBatters(side.HitResults);
        for (int i = 0; i < side.Team.listBatters.Count; i++)
        {
            BaseballBatter batter = side.Team.listBatters[i];
            batter.FinishGame(hasWon, i < BaseballTeam.BATTING_LINEUP_COUNT, 0);
            batter.LastGameScore = scores.GetValueOrDefault(batter.id, BaseballGameHelper.OrdinaryGameOfBatter);
        }

        CloseGameForPitchers(side, opponent, hasWon);
    }
}
