/*
 * Fits football into the shared season, with playoff seeding, roster filling and score generation
 * that do nothing and no playoff rounds.
 */
namespace Vexa.Game.Football;

/// <summary>A year of football.</summary>
[NotBuiltYet]
public class FootballSeason : LeagueSeason<FootballTeam, FootballGameDay, FootballGameScore>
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

    /// <summary>
    /// The one name serves as the city too, so both fields of the free agents' team are filled.
    /// </summary>
    protected override FootballTeam CreateFreeAgents() => new() { name = SportsTeam.FREE_AGENTS_NAME, city = SportsTeam.FREE_AGENTS_NAME };
}
