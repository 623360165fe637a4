namespace Vexa.Desktop.Widgets;

/// <summary>What the five columns of a list of players show.</summary>
public enum StatsDisplay
{
    /// <summary>The letters of the five skills.</summary>
    Grades = 0,

    /// <summary>The statistics that the user has chosen.</summary>
    GeneralStats = 1,
}
