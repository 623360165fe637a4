namespace Vexa.Game.Online;

/// <summary>How far a <see cref="MatchTape"/> has been told.</summary>
/// <param name="PlaysTold">So many of its plays.</param>
/// <param name="Period">From 1.</param>
/// <param name="SecondsLeft">Of the period; nothing where no clock ends the match.</param>
/// <param name="IsTense">The last minute of a match that is still open.</param>
public sealed record TapeMoment(int PlaysTold, int Period, int? SecondsLeft, bool IsTense);
