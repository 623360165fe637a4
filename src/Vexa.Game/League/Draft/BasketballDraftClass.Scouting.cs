/*
 * Lets the coach's scouts fill the list of favourites: each prospect gets a blurred rating from
 * Estimate, and the best guards and the best others are marked.
 */
namespace Vexa.Game.League;

public partial class BasketballDraftClass
{
    private const int AutoFavorites = 20;

    /// <summary>
    /// The staff marks twenty favourites of its own: its estimates stray the less, the better the scouts are. It answers
    /// whether it could: all three scouts are needed.
    /// </summary>
    public bool AutoScoutDraft()
    {
        DraftScouts scouts = ScoutingEngine.GetInstance().GetDraftScouts();
        if (scouts is not { LeaderScout: { } leader, GuardsScout: { } guardsScout, ForwardsScout: { } forwardsScout })
        {
            return false;
        }

        // The sort computes each random estimate once, and the list keeps the result, so both
        // selections below draw on the same ranking.
        List<BasketballPlayer> ranking = [.. ListPlayers.OrderByDescending(player => Estimate(player, player.IsGuard() ? guardsScout.GetTotalGuardsSkills() : forwardsScout.GetTotalForwardSkills(), leader.LeaderSkill))];
        // Guards get this share of the twenty and the others the rest: at LOW accuracy 15 and 5,
        // otherwise 10 and 10 or 5 and 15.
        int guards = leader.ScoutingAccuracy switch
        {
            ScoutingReportAccuracy.LOW => 15,
            ScoutingReportAccuracy.MEDIUM => 10,
            _ => 5,
        };
        IEnumerable<BasketballPlayer> chosen = ranking.Where(player => player.IsGuard()).Take(guards)
            .Concat(ranking.Where(player => !player.IsGuard()).Take(AutoFavorites - guards));
        // Prospects already marked are skipped, not replaced, so fewer than twenty may be added.
        ListFavoritePlayers.AddRange(chosen.Select(player => player.Id).Where(id => !ListFavoritePlayers.Contains(id)).ToList());
        HasUsedAutoScouting = true;
        return true;
    }

    private static double Estimate(BasketballPlayer player, int scoutSkill, int leaderSkill)
    {
        // With both skills at 50 the spread is 0.25 - 0.1 - 0.025 = 0.125, so a rating of 80 is
        // seen as 70 to 90. With both at 100 it is 0 and the estimate exact.
        double spread = Math.Max(0.25 - scoutSkill / 500.0 - leaderSkill / 2000.0, 0);
        return RandomExtension.NextDouble(1 - spread, 1 + spread) * GetDraftRating(player);
    }
}
