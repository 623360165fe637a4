namespace Vexa.Game.Football;

/// <summary>
/// One game, play by play. Here are the clock, the downs and the score; what happens in a play is in the other part, and who wins its duels
/// in <see cref="FootballGameHelper"/>.
/// </summary>
[SavedRecord]
public partial class FootballGame
{
    public const int FieldLength = 100;

    private const int Quarters = 4;
    private const int QuarterDuration = 200;
    private const int DriveDuration = 9;
    private const int PlaysInSeries = 4;
    private const int YardsInSeries = 10;
    private const int UsualStart = 65;
    private const int FirstOvertimeQuarter = -1;
    private const int TouchdownPoints = 7;
    private const int FieldGoalPoints = 3;
    private const int MostPlays = 500;
    private const int CoachingBonus = 3;

    public FootballSide Home { get; private set; }

    public FootballSide Visitor { get; private set; }

    public bool IsHomeOnOffense { get; private set; } = true;

    public bool IsFinished { get; private set; }

    /// <summary>From 1; overtime begins at -1 and counts on.</summary>
    public int CurrentQuarter { get; private set; } = 1;

    public int SecondsPlayed { get; private set; }

    /// <summary>Whoever scores next has won.</summary>
    public bool IsOvertime { get; private set; }

    public int PlaysRun { get; private set; }

    /// <summary>The plays that the offence has had in its series: 0 on first down.</summary>
    public int DriveNumber { get; private set; }

    /// <summary>The yards to a new series.</summary>
    public int DriveDistance { get; private set; } = YardsInSeries;

    /// <summary>The yards from the ball to where the offence wants it.</summary>
    public int DistanceToGoal { get; private set; } = UsualStart;

    public bool IsHardMode { get; init; }

    public bool IsExtremeMode { get; init; }

    /// <summary>Whom the difficulty is for; nobody when the computer leads both clubs.</summary>
    public string? CoachTeamId { get; init; }

    public FootballGame(FootballTeam homeTeam, FootballTeam visitorTeam)
    {
        Home = new FootballSide(homeTeam);
        Visitor = new FootballSide(visitorTeam);
    }

    public FootballSide Offense => IsHomeOnOffense ? Home : Visitor;

    public FootballSide Defense => IsHomeOnOffense ? Visitor : Home;

    /// <summary>The visitors while the score is level.</summary>
    public FootballSide Winner => Home.Score > Visitor.Score ? Home : Visitor;

    public FootballSituation Situation => new(DistanceToGoal, DriveNumber, DriveDistance);

    /// <summary>Lets both coaches call their plays until there is a winner.</summary>
    public void PlayToEnd(FootballGameStrategies strategies, FootballFieldPersonaEngine? commentator = null)
    {
        while (!IsFinished)
        {
            FootballGameStrategy? offense = Offense.Team.GetOffensiveStrategy(Situation, strategies.ListOffenseStrategies, IsOvertime);
            FootballGameStrategy? defense = Defense.Team.GetDefensiveStrategy(Situation, strategies.ListDefenseStrategies);
            PlayNextAction(
                offense ?? throw new InvalidDataException("The playbook lacks a play for the offense."),
                defense ?? throw new InvalidDataException("The playbook lacks a play for the defense."),
                commentator);
        }
    }

    /// <summary>Lets time pass. A tie after four quarters is played on until somebody scores.</summary>
    public void AddSecondsPlayed(int seconds)
    {
        SecondsPlayed += seconds;
        if (IsFinished || SecondsPlayed < QuarterDuration)
        {
            return;
        }

        ApplyCoachingBonus(Home.Team);
        ApplyCoachingBonus(Visitor.Team);
        CurrentQuarter++;
        SecondsPlayed = 0;
        if (CurrentQuarter <= Quarters)
        {
            return;
        }

        if (Home.Score != Visitor.Score)
        {
            ClosingGame();
        }
        else
        {
            CurrentQuarter = FirstOvertimeQuarter;
            IsOvertime = true;
        }
    }

    /// <summary>Books the yards of a play, and what follows from them. Answers whether it was a touchdown.</summary>
    public bool IncreaseDriveCounter(int yardsProgress, FootballFieldPersonaEngine? commentator = null)
    {
        DriveNumber++;
        DriveDistance -= yardsProgress;
        // Whoever is pushed back to his own goal line stays in front of it.
        DistanceToGoal = Math.Min(DistanceToGoal - yardsProgress, FieldLength - 1);
        if (DistanceToGoal <= 0)
        {
            commentator?.OnTouchdown(Offense.Team);
            IncreaseCurrentTeamScore(TouchdownPoints);
            // The clock comes after the score: a touchdown in the last second counts.
            AddSecondsPlayed(DriveDuration);
            StartNextTurn(DrawStart(), commentator);
            return true;
        }

        AddSecondsPlayed(DriveDuration);
        if (DriveDistance <= 0)
        {
            (DriveNumber, DriveDistance) = (0, YardsInSeries);
        }
        else if (DriveNumber == PlaysInSeries)
        {
            commentator?.OnTurnover(Offense.Team);
            LoseBall(commentator);
        }

        return false;
    }

    private static void ApplyCoachingBonus(FootballTeam team)
    {
        if (team.CoachingStyle == SportsTeam.CoachingTeamBuilding && RandomExtension.RollD100() == 1)
        {
            team.ListPlayers.ForEach(player => player.ApplyCoachingBonus(CoachingBonus));
        }
    }

    private static int DrawStart() => (UsualStart * RandomExtension.NextDouble(0.75, 1.25)).TruncateToInt();

    /// <summary>The others get the ball where it lies.</summary>
    private void LoseBall(FootballFieldPersonaEngine? commentator) => StartNextTurn(FieldLength - DistanceToGoal, commentator);

    private void StartNextTurn(int distanceToGoal, FootballFieldPersonaEngine? commentator)
    {
        IsHomeOnOffense = !IsHomeOnOffense;
        (DriveNumber, DriveDistance, DistanceToGoal) = (0, YardsInSeries, distanceToGoal);
        commentator?.OnTurnChange(Offense.Team);
    }

    private void IncreaseCurrentTeamScore(int points)
    {
        if (IsFinished)
        {
            return;
        }

        Offense.Score += points;
        if (IsOvertime)
        {
            ClosingGame();
        }
    }

    /// <summary>Nobody has scored for hours, and the lights go out: the home team is given a field goal.</summary>
    private void OnImpossibleGameSimulated()
    {
        (Home.Score, Visitor.Score) = (FieldGoalPoints, 0);
        ClosingGame();
    }

    private void ClosingGame()
    {
        IsFinished = true;
        Home.Finish(Winner == Home);
        Visitor.Finish(Winner == Visitor);
    }
}
