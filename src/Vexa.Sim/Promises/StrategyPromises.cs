/*
 * Plays matches in which only one team follows a strategy, and checks whether the figure it is
 * about moves in the right direction. Ask goes through the strategies, lets the clubs of each pair
 * take turns as the user, and adds up what Count returns for the side with it and the side
 * without. Prepare first removes all plans from both, so the strategy is the only one in the
 * match. Count decides which figure belongs to which strategy, and the comparison at the end has
 * to know whether more or less of it is good.
 */
using static Vexa.Game.Basketball.BasketballGameStrategy;

namespace Vexa.Sim.Promises;

/// <summary>Whether each strategy is seen in the figure that its description speaks of, when only one of two teams plays it.</summary>
internal static class StrategyPromises
{
    /// <summary>
    /// Shared by all strategies that pass, which makes them one line in the book.
    /// </summary>
    private const string Sentence = "A strategy changes what its description speaks of";
    private const int MatchesOfAPair = 100;

    public static async Task Ask(PromiseBook book)
    {
        SimulatedCareer career = await SimulatedCareer.Found(1, null);
        career.Use(() => Ask(book, BasketballDataContainer.Instance.GetSeason()!));
    }

    private static void Ask(PromiseBook book, BasketballSeason season)
    {
        foreach (BasketballGameStrategy strategy in BasketballDataContainer.Instance.GameStrategies.ListStrategies)
        {
            // The others bring nothing, or something that no box score counts.
            if (strategy.Type is StrategyType.BALANCED or StrategyType.ALLEY_HOOP or StrategyType.ENERGY_FG)
            {
                continue;
            }

            double with = 0;
            double without = 0;
            // Neighbours in the list make the pairs, so the number of clubs has to be even.
            foreach (BasketballTeam[] pair in season.ListTeams.Chunk(2))
            {
                // The remainder swaps the roles: the first club is the user in match 0 and the
                // second in match 1, which gives each 50 of 100 matches. A stronger club thus
                // helps both sums.
                for (int match = 0; match < MatchesOfAPair; match++)
                {
                    (BasketballTeam user, BasketballTeam other) = (Prepare(pair[match % 2]), Prepare(pair[1 - match % 2]));
                    GamePlan.Choose(user, strategy, isMainStrategy: true);
                    BasketballGame game = new(user, other, false, false) { IsExhibition = true };
                    game.PlayToEnd();

                    // A defense is seen in what the others do.
                    with += Count(strategy, game, strategy.IsOffense ? user : other);
                    // The mirror of the line above: for an offense the attack of the other team,
                    // for a defense the user's own attack, which meets no plan.
                    without += Count(strategy, game, strategy.IsOffense ? other : user);
                }
            }

            // An offense should raise its figure. Most defenses should lower that of the
            // attackers, but STEAL_MORE counts their turnovers, and of those there should be more.
            bool isSeen = strategy.IsOffense || strategy.Type == StrategyType.STEAL_MORE ? with > without : with < without;
            // A strategy that fails gets a line with its own name. That line has only misses, so
            // it falls below the guess and shows which one it was.
            book.Note(isSeen ? Sentence : $"{Sentence}: {strategy.Name}", isSeen);
        }
    }

    /// <summary>Somebody who plays without any plan. Nobody in the league hears of it.</summary>
    private static BasketballTeam Prepare(BasketballTeam team)
    {
        BasketballTeam copy = RecordCopy.Of(team);
        copy.Id += "-";
        (copy.MainOffenseStrategy, copy.SecondaryOffenseStrategy, copy.MainDefenseStrategy, copy.SecondaryDefenseStrategy) = (0, 0, 0, 0);
        return copy;
    }

    private static double Count(BasketballGameStrategy strategy, BasketballGame game, BasketballTeam attackers)
    {
        // Whose shots count: everybody's without a focus, those of the starters FindFocus picks
        // for STAR, and otherwise the positions in Focus. Focus counts from one and Position from
        // zero, hence the + 1.
        List<BasketballPlayer> focus = strategy.Focus.Length == 0 && strategy.Type != StrategyType.STAR
            ? attackers.ListPlayers
            : strategy.Type == StrategyType.STAR ? strategy.FindFocus(attackers.GetStarters())
            : attackers.ListPlayers.FindAll(player => strategy.Focus.Contains(player.Position + 1));
        List<BasketGameStats> all = [.. game.GetTeamStatsById(attackers.Id).Values];
        List<BasketGameStats> lines = focus.ConvertAll(game.GetGameStats);
        double shots = lines.Sum(line => line.GetFieldGoalsAttempts());
        double allShots = all.Sum(line => line.GetFieldGoalsAttempts());
        double baskets = all.Sum(line => line.GetFieldGoals());
        // The order of the cases matters: the named types have to come before the two general
        // ones. Other offenses are measured by the focus players' share of all shots, 30 of 80
        // being 0.375, and other defenses by how many of their shots go in. Math.Max makes the
        // figure 0 if the focus players took no shot.
        return strategy.Type switch
        {
            StrategyType.THREE => lines.Sum(line => line.ThreePointsFGAttempts) / Math.Max(1, shots),
            StrategyType.PAINT => all.Sum(line => line.ListShotPositions.Count(IsFromThePaint)) / (double)all.Sum(line => line.TwoPointsFGAttempts),
            StrategyType.ASSISTS => all.Sum(line => line.Assists) / baskets,
            StrategyType.REBOUNDS => all.Sum(line => line.OffensiveRebounds) / (allShots - baskets),
            StrategyType.STEAL_MORE => all.Sum(line => line.Turnovers),
            _ when strategy.IsOffense => shots / allShots,
            _ => lines.Sum(line => line.GetFieldGoals()) / Math.Max(1, shots),
        };
    }

    /// <summary>
    /// The remainder removes the offset that marks a made shot, so hits and misses from one spot
    /// count alike. Spots 0 to 3 are the paint.
    /// </summary>
    private static bool IsFromThePaint(int shot) => shot % BasketGameStats.MadeShotOffset <= 3;
}
