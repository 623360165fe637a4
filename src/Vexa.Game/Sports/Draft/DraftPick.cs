namespace Vexa.Game.Sports;

/// <summary>One pick of a draft; a team that passed has no player.</summary>
public sealed record DraftPick(int Number, int Round, SportsTeam Team, SportsPlayer? Player);
