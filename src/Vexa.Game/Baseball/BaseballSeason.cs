/*
 * Binds the generic league season to baseball's team, game day and score types. The hooks for
 * playoffs, rosters and scores do nothing, and free agents get a team whose name and city are the
 * same constant.
 */
namespace Vexa.Game.Baseball;

/// <summary>A year of baseball.</summary>
[NotBuiltYet]
public class BaseballSeason : LeagueSeason<BaseballTeam, BaseballGameDay, BaseballGameScore>
{
    public override void SeedPlayoffs()
    {
    }

    public override void FillRoster(SportsTeam team)
    {
    }

    public override void GenerateScoreForGameScore(GameScore gameScore, PlayerProfile player, string? coachTeamId)
    {
    }

    public override bool IsPlayerWorthyOfTheHall<T>(T player) => false;

    protected override IReadOnlyList<PlayoffRound> GetPlayoffRounds() => [];

    protected override BaseballTeam CreateFreeAgents() => new() { name = SportsTeam.FREE_AGENTS_NAME, city = SportsTeam.FREE_AGENTS_NAME };
}
