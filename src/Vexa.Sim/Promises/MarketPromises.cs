/*
 * Bids for players through several careers and notes whether those who get what they ask for sign.
 * Bidder first reads the answers to earlier offers and then sends new ones, every tenth day in
 * season and daily once summer free agency has begun. Offer stores each contract in open with the
 * sentence it tests, and ReadAnswers settles it once it has left the player's list. An offer still
 * pending when the career ends is not counted.
 */
namespace Vexa.Sim.Promises;

/// <summary>What players ask for, and whether they sign when they get it.</summary>
public static class MarketPromises
{
    private const int Careers = 6;
    private const int Years = 2;

    public static async Task Ask(PromiseBook book)
    {
        await SideBySide.Live(Careers, async seed =>
        {
            SimulatedCareer career = await SimulatedCareer.Found(seed, null);
            career.Coach = new Bidder(book);
            for (int year = 0; year < Years; year++)
            {
                await career.PlayYear();
            }
        });
    }

    /// <summary>Has money without end, and pays what he is told.</summary>
    private sealed class Bidder(PromiseBook book) : ISimulatedCoach
    {
        private const int DaysBetweenOffers = 10;
        private const int OffersAtOnce = 8;
        private const double Plenty = 150;

        /// <summary>
        /// Holds at most one pending offer for each player, as the very contract object that has to
        /// turn up again if he signs.
        /// </summary>
        private readonly Dictionary<BasketballPlayer, (SportsContract Offer, string Sentence)> open = [];

        private static BasketballTeam Team => (BasketballTeam)Career.Team;

        public Task BeginDay(BasketballSeason season)
        {
            // The coach counts as present while he bids; EndDay hands over to the replacement
            // again.
            season.IsCoachReplaced = false;
            // Comes before new offers, so that a player who has just answered can be asked again
            // on the same day.
            ReadAnswers();
            if (season.CurrentDay % DaysBetweenOffers == 0)
            {
                // The copy allows for players who change teams during the talks. Without a minor
                // team only the own roster is asked.
                foreach (BasketballPlayer player in Team.ListPlayers.Concat(DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()?.ListPlayers ?? []).ToList())
                {
                    Offer(season, Team, player, "\"Opening demand\": who gets it signs an extension");
                }

                foreach (BasketballPlayer player in season.GetFreeAgentsTeam().ListPlayers.Take(1).ToList())
                {
                    Offer(season, season.GetFreeAgentsTeam(), player, "\"Asks for\", while the season is on: who gets it signs");
                }
            }

            return Task.CompletedTask;
        }

        public void EndDay(BasketballSeason season) => season.IsCoachReplaced = true;

        public void SpendSummerDay(BasketballSeason season)
        {
            season.IsCoachReplaced = false;
            ReadAnswers();
            BasketballTeam pool = season.GetFreeAgentsTeam();
            // Earlier in summer the answers are still read, but nothing new is sent.
            if (season.OffseasonDay < GameConsts.OffseasonFreeAgencyDay)
            {
                return;
            }

            foreach (BasketballPlayer player in pool.ListPlayers.OrderByDescending(player => player.GetPlayerRating()).Take(OffersAtOnce).ToList())
            {
                Offer(season, pool, player, player.MinAskedPriceForContract > 0
                    ? "\"Get to $18M and I stop answering their calls\": who gets it signs"
                    : "\"Asks for\", in summer: who gets it signs");
            }
        }

        private void Offer(BasketballSeason season, BasketballTeam holder, BasketballPlayer player, string sentence)
        {
            // Sets the money anew for each offer: payrolls of 120 and 130 give 130 + 2 * 150 =
            // 430, so that money isn't what stops a deal.
            Team.TeamMoney = Math.Max(Team.CurrentPayroll, Team.NextYearPayroll) + 2 * Plenty;
            ContractTalks talks = new(season, Team, holder, player);
            // The order counts: Send is reached only when no offer is pending and the talks give
            // no refusal.
            if (!open.ContainsKey(player) && talks.GetRefusal() is null && talks.Send())
            {
                open[player] = (player.GetContractOfferedByTeam(Team.Id)!, sentence);
            }
        }

        private void ReadAnswers()
        {
            foreach ((BasketballPlayer player, (SportsContract offer, string sentence)) in open.ToList())
            {
                // As long as the offer is on his list he hasn't answered. Once it is gone, he
                // signed if it is his current or next contract, and anything else counts as a
                // broken promise.
                if (!player.ListOfferedContract.Contains(offer))
                {
                    book.Note(sentence, player.CurrentContract == offer || player.NextContract == offer);
                    open.Remove(player);
                }
            }
        }
    }
}
