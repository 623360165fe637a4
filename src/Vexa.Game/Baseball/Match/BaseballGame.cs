/*
 * Simulates a game from the first batter to the closing of the statistics. PlayNextPitch first
 * lets a runner steal, then draws a result and passes it to PlayBallInField, PlayOut or
 * ManageRuns. These update bases, outs and score, and end with the next batter or with
 * StartNextTurn, which swaps the sides or closes the game. IsHomeAtBat decides whom AtBat and
 * Fielding mean, so whatever belongs to the old half inning must be done before it flips. The
 * caller has to stop at IsFinished, as PlayNextPitch doesn't ask for it.
 */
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
        // The visitors bat first, so the home starter pitches. AddPitchResult comes last because
        // it logs CurrentPitcher.
        CurrentPitcher = Home.Starter;
        CurrentBatter = Visitor.SendUpNextBatter();
        AddPitchResult();
    }

    public GameSide Home { get; private set; }

    public GameSide Visitor { get; private set; }

    /// <summary>The visitors open every inning.</summary>
    public bool IsHomeAtBat { get; private set; }

    public int CurrentInning { get; private set; } = 1;

    public int NumberOfOuts { get; private set; }

    public bool IsFinished { get; private set; }

    public BaseballPitcher CurrentPitcher { get; private set; }

    public BaseballBatter CurrentBatter { get; private set; }

    /// <summary>Of the last plate appearance.</summary>
    public BaseballBatter? LastBatter { get; private set; }

    public BaseballPitcher? LastPitcher { get; private set; }

    /// <summary>How hard it is to hit in this season; the season says so.</summary>
    public int ShouldBalancePitching { get; init; }

    public BaseballGameConfig? GameConfig { get; init; }

    /// <summary>Nobody's in a game of the league.</summary>
    public string? CoachTeamId { get; init; }

    public bool IsEasyMode { get; init; }

    public GameSide AtBat => IsHomeAtBat ? Home : Visitor;

    public GameSide Fielding => IsHomeAtBat ? Visitor : Home;

    /// <summary>
    /// Meaningful only at the end: during a tie it names the visitors, but a game never closes on
    /// one.
    /// </summary>
    public GameSide Winner => Home.Score > Visitor.Score ? Home : Visitor;

    /// <summary>The run that decides a game ends it.</summary>
    private bool IsTurnOver => NumberOfOuts >= OutsPerTurn || (IsHomeAtBat && CurrentInning >= InningsPerGame && Home.Score > Visitor.Score);

    /// <summary>Plays one plate appearance, and answers what came of it.</summary>
    public int PlayNextPitch()
    {
        if (!ManageSteals())
        {
            // The batter hasn't finished his turn when the runner is caught, so he is kept for the
            // next one. This must come before StartNextTurn, after which AtBat is the other side.
            AtBat.KeepBatterForNextTurn();
            StartNextTurn();
            return GameHit.Out;
        }

        (LastBatter, LastPitcher) = (CurrentBatter, CurrentPitcher);
        int result = BaseballGameHelper.GetHitResult(new PlateAppearance(
            CurrentBatter, CurrentPitcher, AtBat.Team, Fielding.Team, CurrentInning, NumberOfOuts, ShouldBalancePitching,
            IsEasyMode && AtBat.Team.Id == CoachTeamId ? EasyModeBonus : 0, GameConfig));
        // A call covers a whole plate appearance, so the number of pitches is drawn to suit its
        // result. It is added before the result is handled, because a third out would make
        // Fielding the other side.
        Fielding.Bullpen.AddPitchesToCount(RandomExtension.NextInt(1, result switch { GameHit.Walk => 6, GameHit.Strikeout => 7, _ => 4 }));
        return result switch
        {
            GameHit.Out => PlayBallInField(),
            GameHit.Strikeout or GameHit.Sacrifice => PlayOut(result),
            _ => ManageRuns(result, null),
        };
    }

    /// <summary>Whether the team at bat has just done this. A hit is also found behind the runs that it brought.</summary>
    public bool IsLastHitOfType(int hit)
    {
        if (!AtBat.HitResults.TryGetValue(CurrentInning, out List<GameHit>? hits) || hits.Count == 0)
        {
            return false;
        }

        // After a double and two runs the answer is true for a double. A hit that brought no run
        // is not reported; of results without runs only the strikeout is.
        return hits[^1].Result == GameHit.Run
            ? hits.FindLast(entry => entry.Result != GameHit.Run)?.Result == hit
            : hit == GameHit.Strikeout && hits[^1].Result == hit;
    }

    private int PlayBallInField()
    {
        List<BaseballBatter> fielders = Fielding.Team.BattingLineup;
        // The designated hitter doesn't field, so no error can be his.
        fielders.RemoveAll(fielder => fielder.CurrentPosition == BaseballBatter.DesignatedHitterPosition);
        if (BaseballGameHelper.FindError(fielders, GameConfig) is not { } fielder)
        {
            return PlayOut(GameHit.Out);
        }

        // Raised before the runners move, so that a run on this very play is already unearned.
        runnersFromErrors++;
        fielder.SeasonErrors++;
        return ManageRuns(GameHit.Error, fielder);
    }

    private int PlayOut(int result)
    {
        // A sacrifice needs somebody on third to bring home; without him it is an ordinary out,
        // and that is also what the caller gets back.
        if (result == GameHit.Sacrifice && runnersOnBases[2] is null)
        {
            result = GameHit.Out;
        }

        AddHitResult(result, CurrentBatter);
        switch (result)
        {
            case GameHit.Sacrifice:
                // A sacrifice doesn't count as an at-bat, so it doesn't lower the batter's
                // average.
                CurrentBatter.SeasonAtBat--;
                ScoreFromBase(2);
                break;
            case GameHit.Strikeout:
                CurrentBatter.CountStrikeout();
                CurrentPitcher.CountStrikeout();
                break;
        }

        RecordOut();
        // Only an ordinary out can become a double play, and only while the half inning is still
        // open; otherwise a fourth out could be counted.
        if (result == GameHit.Out && NumberOfOuts < OutsPerTurn)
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
        // The runner's speed is rolled first and must come to exactly one base; then the chance is
        // 18 in 100.
        if (runnersOnBases[0] is { } runner && GetRunScoreForPlayer(runner) == 1 && RandomExtension.NextDouble() < DoublePlayProbability)
        {
            PutOut(0);
        }
    }

    private void RecordOut()
    {
        // Outs of batters and runners both end up here, and are credited to whoever is pitching at
        // that moment.
        NumberOfOuts++;
        CurrentPitcher.IncreaseInningsPlayed();
    }

    private void PrepareNextBatter() => CurrentBatter = AtBat.SendUpNextBatter();

    private void StartNextTurn()
    {
        runnersFromErrors = 0;
        NumberOfOuts = 0;
        Array.Clear(runnersOnBases);
        // The inning rises only when the visitors come up again, so the flip has to come first.
        IsHomeAtBat = !IsHomeAtBat;
        CurrentInning += IsHomeAtBat ? 0 : 1;
        // If the home team leads after the visitors' ninth, its own half isn't played. After a
        // home half the inning has already moved on: a 4:3 in the ninth is seen here with
        // CurrentInning at 10. A tie goes on into extra innings.
        bool isDecided = IsHomeAtBat
            ? CurrentInning == InningsPerGame && Home.Score > Visitor.Score
            : CurrentInning > InningsPerGame && Home.Score != Visitor.Score;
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
        AtBat.Log(CurrentInning, new GameHit(player.Id, result, errorPlayer?.Name));

    /// <summary>
    /// The pitcher belongs to the fielding side but is logged with the team at bat, so that its log
    /// also tells against whom it batted.
    /// </summary>
    private void AddPitchResult() => AtBat.Log(CurrentInning, new GameHit(CurrentPitcher.Id, GameHit.Pitching));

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
        for (int i = 0; i < side.Team.ListBatters.Count; i++)
        {
            BaseballBatter batter = side.Team.ListBatters[i];
            // Roster order matters: the first BattingLineupCount batters are taken as those who
            // played.
            batter.FinishGame(hasWon, i < BaseballTeam.BattingLineupCount, 0);
            // A batter for whom the log yields no score gets the ordinary one, so an old score
            // doesn't linger in the ranking of the week.
            batter.LastGameScore = scores.GetValueOrDefault(batter.Id, BaseballGameHelper.OrdinaryGameOfBatter);
        }

        CloseGameForPitchers(side, opponent, hasWon);
    }
}
