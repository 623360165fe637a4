/*
 * Builds a new player from two others: Merge generates him under the joined name, overwrites his
 * ratings, resets his career stats, then raises potential and base values to the parents' best.
 * Contract, gender and age come last. Merge itself takes neither parent off a roster. The order of
 * the two matters only for name and position, which follow the first.
 */
namespace Vexa.Game.CareerModes;

/// <summary>Makes one young player of two, who has the better of both in everything.</summary>
public static class PlayerMerger
{
    private const int LettersOfEach = 3;
    private const int Age = 18;
    private const int ContractYears = 3;

    /// <summary>
    /// "Marcus" and "Delano" give "Mardel"; swapped, they give "Delmar".
    /// </summary>
    public static string GetName(BasketballPlayer first, BasketballPlayer second) => (Shorten(first) + Shorten(second).ToLowerInvariant()).Trim();

    public static BasketballPlayer Merge(BasketballSeason season, BasketballPlayer first, BasketballPlayer second)
    {
        BasketballPlayer merged = BasketballPlayer.GeneratePlayer(
            GetName(first, second), first.Position, Math.Max(first.PlayerLevel, second.PlayerLevel), 0);
        // Each rating is compared on its own: parents with 70 and 50, and 60 and 80, give 70 and
        // 80.
        merged.UpdateFromFranchisePlayer(
            Best(BasketballRatingHelper.GetShootingRating),
            Best(BasketballRatingHelper.Get3PtsShootingRating),
            Best(BasketballRatingHelper.GetReboundsRating),
            Best(BasketballRatingHelper.GetPassingRating),
            Best(BasketballRatingHelper.GetDefenseRating));
        merged.ResetAllCareerStatsForMyPlayer();
        foreach (BasketballPlayer parent in new[] { first, second })
        {
            // The generated player's own value takes part in each maximum, so he can exceed both
            // parents. A parent's bonus counts towards potential, up to the cap.
            merged.Potential = Math.Max(merged.Potential, Math.Min(SportsPlayer.MaxPotential, parent.Potential + parent.PotentialBonus));
            merged.BaseFieldGoalPercentage = Math.Max(merged.BaseFieldGoalPercentage, parent.BaseFieldGoalPercentage);
            merged.Base3FieldGoalPercentage = Math.Max(merged.Base3FieldGoalPercentage, parent.Base3FieldGoalPercentage);
            merged.BaseFreeThrowsPercentage = Math.Max(merged.BaseFreeThrowsPercentage, parent.BaseFreeThrowsPercentage);
            merged.BaseOffenseReboundsPerGame = Math.Max(merged.BaseOffenseReboundsPerGame, parent.BaseOffenseReboundsPerGame);
            merged.BaseDefenseReboundsPerGame = Math.Max(merged.BaseDefenseReboundsPerGame, parent.BaseDefenseReboundsPerGame);
            merged.BaseAssistsPerGame = Math.Max(merged.BaseAssistsPerGame, parent.BaseAssistsPerGame);
            merged.BaseStealsPerGame = Math.Max(merged.BaseStealsPerGame, parent.BaseStealsPerGame);
            merged.BaseBlocksPerGame = Math.Max(merged.BaseBlocksPerGame, parent.BaseBlocksPerGame);
        }

        // A parent without a contract counts as 0 money.
        merged.CurrentContract = season.WriteContract(ContractYears, Math.Max(first.CurrentContract?.Money ?? 0, second.CurrentContract?.Money ?? 0));
        merged.Gender = season.GetSeasonConfig().GetPlayersGender();
        merged.CameByForce = true;
        merged.Age = Age;
        return merged;

        int Best(Func<BasketballPlayer, int> rating) => Math.Max(rating(first), rating(second));
    }

    /// <summary>
    /// The minimum keeps the range inside names shorter than three letters: "Bo" stays "Bo".
    /// </summary>
    private static string Shorten(BasketballPlayer player) => player.Name[..Math.Min(LettersOfEach, player.Name.Length)];
}
