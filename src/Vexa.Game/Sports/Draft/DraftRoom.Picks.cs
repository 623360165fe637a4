namespace Vexa.Game.Sports;

/// <summary>The picks of a draft that is not over yet are stored as ids, beside the whole class.</summary>
public partial class DraftRoom
{
    private const string PrefsDraftPicks = "PREFS_DRAFT_PICKS";

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    private void StorePicks() =>
        DataSaver.Save(PrefsDraftPicks, picks.ConvertAll(pick => (pick.Team.Id, pick.Player?.Id)), true);

    /// <summary>Makes the stored picks once more, unless they belong to another class.</summary>
    private void ResumePicks()
    {
        if (!IsDraftDay || DataSaver.Load<List<(string TeamId, string? PlayerId)>>(PrefsDraftPicks, true) is not { } stored)
        {
            return;
        }

        List<(SportsTeam? Team, SportsPlayer? Player)> made = stored.ConvertAll(pick =>
            (Season.GetTeamById<SportsTeam>(pick.TeamId), pick.PlayerId is null ? null : DraftClass.GetPlayerById<SportsPlayer>(pick.PlayerId)));
        if (made.Where((pick, index) => pick.Team is null || (pick.Player is null && stored[index].PlayerId is not null)).Any())
        {
            return;
        }

        foreach ((SportsTeam? team, SportsPlayer? player) in made)
        {
            Record(team!, player);
        }
    }
}
