namespace Vexa.Game.League;

/// <summary>What a scout thinks of a prospect, right or wrong.</summary>
[SavedRecord]
public class ScoutingReport
{
    /// <summary>Nothing for an estimate made without a scout.</summary>
    public string? ScoutId;

    public string PlayerId = "";
    public ScoutingReportAccuracy AccuracyLevel;

    /// <summary>The rating as the scout sees it, 80 at most.</summary>
    public int Rating;

    /// <summary>How far the scout is off: the true rating was multiplied by this.</summary>
    public float VariationFactor = 1;

    public string? ReportText;

    /// <summary>For reading a stored report.</summary>
    public ScoutingReport()
    {
    }

    public ScoutingReport(string? scoutId, string playerId)
    {
        ScoutId = scoutId;
        PlayerId = playerId;
    }
}
