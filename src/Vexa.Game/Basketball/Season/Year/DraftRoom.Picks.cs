namespace Vexa.Game.Basketball;

/// <summary>The picks of a draft that is not over yet are stored as ids, beside the whole class.</summary>
public sealed partial class DraftRoom
{
    private const string PREFS_DRAFT_PICKS = nameof(PREFS_DRAFT_PICKS);

    private static IDataSaver DataSaver => DataContainer.Instance.DataSaver;

    private void StorePicks() =>
        DataSaver.Save(PREFS_DRAFT_PICKS, picks.ConvertAll(pick => (pick.Team.id, pick.Player?.id)), true);

    /// <summary>Makes the stored picks once more, unless they belong to another class.</summary>
    private void ResumePicks()
    {
        if (!IsDraftDay || DataSaver.Load<List<(string TeamId, string? PlayerId)>>(PREFS_DRAFT_PICKS, true) is not { } stored)
        {
            return;
        }

        List<(BasketballTeam? Team, BasketballPlayer? Player)> made = stored.ConvertAll(pick =>
            (season.GetTeamById(pick.TeamId), pick.PlayerId is null ? null : DraftClass.GetPlayerById<BasketballPlayer>(pick.PlayerId)));
        if (made.Where((pick, index) => pick.Team is null || (pick.Player is null && stored[index].PlayerId is not null)).Any())
        {
            return;
        }

        foreach ((BasketballTeam? team, BasketballPlayer? player) in made)
        {
            Record(team!, player);
        }
    }
}
