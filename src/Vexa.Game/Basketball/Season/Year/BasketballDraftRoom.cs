namespace Vexa.Game.Basketball;

/// <summary>The draft with what the coach learns of the prospects, before it and on its day.</summary>
public sealed class BasketballDraftRoom : DraftRoom
{
    private BasketballDraftRoom(BasketballSeason season, DraftClass draftClass) : base(season, draftClass)
    {
    }

    public new BasketballDraftClass DraftClass => (BasketballDraftClass)base.DraftClass;

    private SportsTeam? CoachTeam => Season.GetTeamById<SportsTeam>(DataContainer.Instance.GetPlayerTeamId());

    public static async Task<BasketballDraftRoom> Open(BasketballSeason season) => new(season, await GetDraftClass(season));

    /// <summary>Those still to be had: the favourites first, then by position.</summary>
    public List<BasketballPlayer> ListProspects() =>
        [.. DraftClass.ListPlayers.OrderBy(player => player.Position).OrderBy(player => !DraftClass.IsFavorite(player))];

    public ProspectFile GetFile(BasketballPlayer player) => new(
        player,
        DraftClass.IsFavorite(player),
        DraftClass.IsRevealed(player),
        DraftClass.GetPlayerTitleId(player.Id),
        DraftClass.GetProspectScoutingReport(player));

    /// <summary>The scouts work on the favourites, one after the other, until the draft.</summary>
    public void ToggleFavorite(BasketballPlayer player)
    {
        if (IsDraftDay || DraftClass.IsRevealed(player))
        {
            return;
        }

        if (DraftClass.IsFavorite(player))
        {
            DraftClass.RemoveFavoritePlayer(player);
        }
        else
        {
            DraftClass.AddFavoritePlayer(player);
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterChallenge.MarkProspect);
        }

        DataContainer.Instance.SaveDraftClass(DraftClass);
    }

    /// <summary>The scouts choose favourites of their own, once a year; answers whether all three were there to do it.</summary>
    public bool AutoScout()
    {
        if (IsDraftDay || !DraftClass.AutoScoutDraft())
        {
            return false;
        }

        DataContainer.Instance.SaveDraftClass(DraftClass);
        return true;
    }

    public bool CanReveal(BasketballPlayer player) =>
        IsDraftDay && !DraftClass.IsRevealed(player) && CoachTeam is { TrainingPoints: >= Sports.DraftClass.DraftRevealPrice };

    /// <summary>On draft day the scouts look at a prospect at once, for training points.</summary>
    public void Reveal(BasketballPlayer player)
    {
        if (CanReveal(player) && CoachTeam is { } team)
        {
            ClubPurse.Pay(team, Sports.DraftClass.DraftRevealPrice, "draft_reveal", () =>
            {
                DraftClass.ForceRevealPlayer(team, player);
                SaveScouting();
            });
        }
    }
}
