namespace Vexa.Desktop.Screens.HighSchool;

/// <summary>A game as the coach's team remembers it: its own score first.</summary>
/// <param name="Ground">At home or away.</param>
/// <param name="Score">Leads to the whole score.</param>
public sealed record SchoolGameRow(ScoreboardSide Own, ScoreboardSide Opponent, string Ground, GameScoreArgs Score) : ListRow<SchoolGameCell>;
