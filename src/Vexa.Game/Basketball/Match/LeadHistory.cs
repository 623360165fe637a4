namespace Vexa.Game.Basketball;

/// <summary>Who led a finished match, and by how much: after each basket, or after each period when its scoring log is gone.</summary>
public sealed class LeadHistory
{
    private LeadHistory(IReadOnlyList<int> leads, IReadOnlyList<int> periodStarts) => (Leads, PeriodStarts) = (leads, periodStarts);

    /// <summary>The winner wasn't ahead before the last basket.</summary>
    public bool IsDecidedByLastBasket { get; private init; }

    /// <summary>The home team's lead; below zero the visitor's.</summary>
    public IReadOnlyList<int> Leads { get; }

    /// <summary>For each period, the first entry of <see cref="Leads"/> that belongs to it. A street game has none.</summary>
    public IReadOnlyList<int> PeriodStarts { get; }

    /// <summary>How often the other team took the lead over.</summary>
    public int LeadChanges => CountLeadChanges(Leads.Count);

    /// <summary>How often that had happened after so many entries of <see cref="Leads"/>.</summary>
    public int CountLeadChanges(int entries)
    {
        int[] ahead = [.. Leads.Take(entries).Select(Math.Sign).Where(side => side != 0)];
        return ahead.Zip(ahead.Skip(1)).Count(pair => pair.First != pair.Second);
    }

    public static LeadHistory Of(BasketballGameScore score)
    {
        List<int> home = score.ListQuarterHomeScores, visitor = score.ListQuarterVisitorScores;
        if (score.ListGameActions.Count == 0)
        {
            int[] ends = home.Count == 0
                ? [score.FinalHomeTeamScore - score.FinalVisitorTeamScore]
                : [.. home.Select((_, period) => home.Take(period + 1).Sum() - visitor.Take(period + 1).Sum())];
            return new LeadHistory(ends, [.. home.Select((_, period) => period)]);
        }

        List<int> leads = [], starts = [];
        int lead = 0, points = 0, ended = 0;
        foreach (GameAction action in score.ListGameActions)
        {
            // Each point belongs to one period, so their sum tells where the log stands.
            while (starts.Count < home.Count && points >= ended)
            {
                ended += home[starts.Count] + visitor[starts.Count];
                starts.Add(leads.Count);
            }

            points += action.Points;
            lead += action.IsHomeTeam ? action.Points : -action.Points;
            leads.Add(lead);
        }

        return new LeadHistory(leads, starts) { IsDecidedByLastBasket = leads.Count > 1 && Math.Sign(leads[^2]) != Math.Sign(lead) };
    }
}
