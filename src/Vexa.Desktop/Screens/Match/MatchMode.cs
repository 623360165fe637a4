namespace Vexa.Desktop.Screens.Match;

/// <summary>What kind of match is played.</summary>
public enum MatchMode
{
    /// <summary>The career's game of the day.</summary>
    Regular = 0,

    /// <summary>A street game.</summary>
    Blacktop = 1,

    Dungeon = 2,
}
