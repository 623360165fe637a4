namespace Vexa.Game.Baseball;

/// <summary>One of the two teams in a game: its runs, its turns at bat, and its bullpen.</summary>
[SavedRecord]
public class GameSide
{
    public BaseballTeam Team { get; private set; }

    /// <summary>Who has begun the game on the mound.</summary>
    public BaseballPitcher Starter { get; private set; }

    public int Score;

    /// <summary>What happened while the team batted, by innings, counted from 1.</summary>
    public Dictionary<int, List<GameHit>> HitResults { get; private set; } = [];

    public BullpenManager Bullpen { get; private set; } = new();

    /// <summary>The place in the batting order of who came up last; -1 before the first.</summary>
    public int BatterIndex = -1;

    /// <summary>A reliever came in the ninth to save a small lead.</summary>
    public bool IsClosing;

    /// <summary>Who pitched for the team when one of the two took the lead for the last time: its win or loss is his.</summary>
    public string? DecisivePitcherId;

    public GameSide(BaseballTeam team)
    {
        Team = team;
        Starter = team.ListPitchers.Find(pitcher => pitcher.IsInRotation) ?? throw new InvalidOperationException($"{team.TeamCompleteName} have no starter.");
    }

    public string PitcherId => Bullpen.CurrentRelieverId ?? Starter.Id;

    public BaseballBatter SendUpNextBatter()
    {
        BatterIndex = (BatterIndex + 1) % BaseballTeam.BattingLineupCount;
        BaseballBatter batter = Team.ListBatters[BatterIndex];
        batter.SeasonAtBat++;
        return batter;
    }

    /// <summary>A runner was the last out before the batter had his chance: he opens the next turn.</summary>
    public void KeepBatterForNextTurn() => Team.ListBatters[BatterIndex--].SeasonAtBat--;

    public void Log(int inning, GameHit hit)
    {
        if (!HitResults.TryGetValue(inning, out List<GameHit>? hits))
        {
            HitResults[inning] = hits = [];
        }

        hits.Add(hit);
    }
}
