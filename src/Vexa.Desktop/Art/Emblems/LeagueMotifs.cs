namespace Vexa.Desktop.Art;

/// <summary>Which motif each club of the league wears. Logos can be chosen freely, but no two clubs show the same animal or thing.</summary>
internal sealed class LeagueMotifs
{
    private readonly Dictionary<string, (string Logo, string Motif)> motifs = [];

    public static LeagueMotifs Instance => GameWorld.Current.CareerSingle<LeagueMotifs>();

    /// <summary>The club's own motif, unless a club before it in the league has taken that one; the coach's club comes first.</summary>
    public string Find(SportsTeam team, string own)
    {
        if (motifs.TryGetValue(team.Id, out (string Logo, string Motif) known) && known.Logo == team.Logo)
        {
            return known.Motif;
        }

        if (GameWorld.Current.IsBusy || BasketballDataContainer.Instance.GetSeason() is not { } season)
        {
            return own;
        }

        string? coachTeamId = DataContainer.Instance.GetPlayerTeamId();
        Assign(season.ListTeams.OrderByDescending(club => club.Id == coachTeamId));
        motifs.TryAdd(team.Id, (team.Logo, own));
        return motifs[team.Id].Motif;
    }

    private void Assign(IEnumerable<SportsTeam> clubs)
    {
        IList<string> all = EmblemArt.Instance.Motifs.Keys;
        HashSet<string> taken = [];
        foreach (SportsTeam club in clubs)
        {
            int first = all.IndexOf(EmblemDesign.Of(club.Logo).Motif);
            string motif = Enumerable.Range(first, all.Count).Select(index => all[index % all.Count]).First(taken.Add);
            motifs[club.Id] = (club.Logo, motif);
        }
    }
}
