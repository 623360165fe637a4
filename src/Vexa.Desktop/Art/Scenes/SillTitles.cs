namespace Vexa.Desktop.Art;

/// <summary>How often a coach has won a contest, a tower and an event of the week, and ridden a week's pass to its last stop.</summary>
public readonly record struct SillTitles(int Contests, int Towers, int Weeks, int Passes);
