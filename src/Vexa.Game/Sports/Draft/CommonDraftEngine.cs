namespace Vexa.Game.Sports;

/// <summary>The draft as every sport plays it: who picks when, and what universities gain from it.</summary>
public abstract class CommonDraftEngine
{
    /// <summary>The prospect that a computer-led club takes, or nothing when none is left.</summary>
    public abstract SportsPlayer? ChoosePlayerToDraft(DraftClass draftClass, SportsTeam team);

    /// <summary>Each playoffs fix the order of the next draft; before the first ones the present standings count.</summary>
    public static bool IsLastYearsOrder(IReadOnlyList<SportsTeam> listTeams) => listTeams is not [{ DraftOrder: < 0 }, ..];

    public static List<T> GetSortedTeamsForDraft<T>(Season season, List<T> listTeams) where T : SportsTeam =>
        !IsLastYearsOrder(listTeams)
            ? [.. listTeams.OrderBy(team => season.GetTeamStatsById<SportsTeamStats>(team.Id)?.Percentage ?? 0)]
            : [.. listTeams.OrderBy(team => team.DraftOrder)];

    public static void AddUniversityDraftedPlayer(SportsPlayer draftedPlayer)
    {
        int points = (draftedPlayer.GetPlayerRating() * RandomExtension.NextDouble(0.75, 1.25)).TruncateToInt();
        UniversityEngine.GetInstance().GetUniversityById(draftedPlayer.UniversityId)?.OnPlayerDrafted(points);
    }
}
