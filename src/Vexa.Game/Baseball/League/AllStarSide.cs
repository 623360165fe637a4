namespace Vexa.Game.Baseball;

/// <summary>One of the two teams of the all-star game, the captain first.</summary>
public sealed record AllStarSide(
    List<(BaseballTeam Team, BaseballBatter Player)> Batters, List<(BaseballTeam Team, BaseballPitcher Player)> Pitchers, string Coach);
