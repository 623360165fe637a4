namespace Vexa.Game.Narrative;

/// <summary>The articles that every sport has.</summary>
[NotBuiltYet]
public abstract class BaseDodurEngine : IDodurEngine
{
    public string? CreateCollegeArticleForDraftSummary(
        IReadOnlyList<(SportsTeam Team, SportsPlayer Player)> mapTeamAndPlayers,
        string? coachTeamId,
        IPersonaEngine personaEngine,
        IPostmanEngine postmanEngine) => null;
}
