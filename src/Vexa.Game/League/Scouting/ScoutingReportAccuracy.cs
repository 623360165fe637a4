namespace Vexa.Game.League;

/// <summary>How closely a scout looks; closer takes longer.</summary>
[SavedRecord]
public enum ScoutingReportAccuracy
{
    LOW = 0,
    MEDIUM = 1,
    HIGH = 2,
}
