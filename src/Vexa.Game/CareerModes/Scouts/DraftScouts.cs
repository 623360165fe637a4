namespace Vexa.Game.CareerModes;

/// <summary>The coach's draft scouts by their jobs. In basketball the pitching scout watches guards and the batting scout forwards.</summary>
[SavedRecord]
public class DraftScouts
{
    /// <summary>For hire.</summary>
    public List<DraftScout> ListAvailableScouts = [];

    public DraftScout? LeaderScout;
    public DraftScout? PitchingScout;
    public DraftScout? BattingScout;

    public enum ScoutType
    {
        LEADER = 0,
        PITCHING = 1,
        BATTING = 2,
    }

    public bool HasMissingScout() => LeaderScout is null || PitchingScout is null || BattingScout is null;
}
