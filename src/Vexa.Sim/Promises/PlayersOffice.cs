/*
 * Plays careers as one player and checks two things he is told: that training raises the contract
 * offer, and that teammates he speaks for are more likely to stay. Asker sits in the career as its
 * coach and gathers both during the days of PlayYear, while an inner SimulatedPlayer does the
 * everyday work. The talks fill two lists of teammates, and LookWhoStayed compares and empties
 * them after the year. It has to run once after each year, or the names of two years would mix.
 */
namespace Vexa.Sim.Promises;

/// <summary>What he hears about his contract, and what his coach does for a teammate when he asks.</summary>
internal static class PlayersOffice
{
    private const int Careers = 6;
    private const int Years = 5;

    public static async Task Ask(PromiseBook book)
    {
        await SideBySide.Live(Careers, async seed =>
        {
            SimulatedCareer career = await SimulatedCareer.Found(seed, null, GameMode.MY_PLAYER);
            // One for each career, because its lists hold the teammates of one club; only the book
            // is shared.
            Asker asker = new(book);
            career.Coach = asker;
            for (int year = 0; year < Years; year++)
            {
                await career.PlayYear();
                career.Use(asker.LookWhoStayed);
            }
        });
    }

    /// <summary>Speaks for every other teammate whom his club would let go, and keeps silent about the rest.</summary>
    private sealed class Asker(PromiseBook book) : ISimulatedCoach
    {
        private const int DayOfTalks = 40;

        private readonly SimulatedPlayer player = new(SimulatedPlayer.Temper.Keen);
        private readonly List<string> recommended = [];
        private readonly List<string> others = [];

        private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

        public async Task BeginDay(BasketballSeason season)
        {
            // Comes before the inner player begins his day, so that the offer is measured before
            // he does anything with it or with the training points.
            if (!season.IsPreseason && Engine.GetPlayer() is { HasToNegotiateContract: true } own)
            {
                CompareOffers(own, Engine.GetPlayerFromSeason(season)!);
            }

            await player.BeginDay(season);
            if (!season.IsPreseason && season.CurrentDay == DayOfTalks)
            {
                SpeakForTeammates(season);
            }
        }

        public SeasonChoices? ChooseFuture(BasketballSeason season) => null;

        public void LookWhoStayed()
        {
            BasketballTeam team = (BasketballTeam)Career.Team;
            // Average throws on an empty list, and a share needs another to be compared with. A
            // year with a single teammate to speak of is therefore left out.
            if (recommended.Count > 0 && others.Count > 0)
            {
                book.Compare("\"Who should stay?\": share of them who do", recommended.Average(Stays), others.Average(Stays));
            }

            // Emptied even if nothing was compared, so that the next year starts its turns from
            // zero.
            recommended.Clear();
            others.Clear();

            // 1 for a teammate who is still in the team and 0 for one who is gone, so the average
            // is a share: two of three who stay give 0.67.
            double Stays(string id) => team.GetBasketballPlayerById(id) is null ? 0 : 1;
        }

        private void CompareOffers(MyFranchisePlayer own, BasketballPlayer seasonPlayer)
        {
            // Has to be read before the training below, which is what should change it.
            int before = Engine.GetProposedContractAmount();
            int levels = 0;
            while (own.CanTrainWell(Engine.MyPlayerMetadata))
            {
                // Picks the lowest rating anew after each lesson, and the first of them if several
                // are equal, so the levels spread evenly.
                int cheapest = Enumerable.Range(0, MyFranchisePlayer.RatingsCount).MinBy(own.GetRatingByIndex);
                levels += Engine.TrainPlayer(cheapest, 1, seasonPlayer, isFree: false) ? 1 : 0;
            }

            // Counts only if the lessons that succeeded are at least as many as there are ratings,
            // about one level for each. After fewer, the offer isn't compared.
            if (levels >= MyFranchisePlayer.RatingsCount)
            {
                book.Compare("\"Train first, and they'll pay more\": points of the offer", Engine.GetProposedContractAmount(), before);
            }
        }

        private void SpeakForTeammates(BasketballSeason season)
        {
            BasketballTeam team = (BasketballTeam)Career.Team;
            BasketballPlayer own = Engine.GetPlayerFromTeam(team)!;
            // FindAll makes a list of its own, so the loop doesn't depend on team.ListPlayers
            // while the talks go on. Teammates rated above him are left out.
            foreach (BasketballPlayer teammate in team.ListPlayers.FindAll(other => other != own && other.LeavesInSummer() && other.GetPlayerRating() <= own.GetPlayerRating()))
            {
                // Takes turns, beginning with a recommendation: with 0 and 0 he speaks, with 1 and
                // 0 he keeps silent, with 1 and 1 he speaks again. Of three teammates, two are
                // recommended.
                if (recommended.Count <= others.Count)
                {
                    new ManagerTalk(season, team, own).AskToRenew(teammate);
                    recommended.Add(teammate.Id);
                }
                else
                {
                    others.Add(teammate.Id);
                }
            }
        }
    }
}
