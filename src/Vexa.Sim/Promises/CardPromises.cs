/*
 * Holds what was forecast before a season against what the season brought, for three years in each
 * of four leagues. Read notes the forecasts inside career.Use, and Compare is handed to PlayYear
 * to look at the same players again. The cards have to be read before the year is played, or the
 * forecasts would already know its results.
 */
namespace Vexa.Sim.Promises;

/// <summary>What a player's card and the leading assistant expect of him, and what the season brings.</summary>
internal static class CardPromises
{
    private const int Leagues = 4;
    private const int Years = 3;

    /// <summary>Nobody expects more of a forecast.</summary>
    private const double FewWins = 2;

    private const string Worry = "contract_assistant_advice_war";

    private static readonly MinorCoach Expert = new() { GuardsBonus = 100, ForwardsBonus = 100 };

    public static async Task Ask(PromiseBook book)
    {
        await SideBySide.Live(Leagues, async seed =>
        {
            SimulatedCareer career = await SimulatedCareer.Found(seed, null);
            for (int year = 0; year < Years; year++)
            {
                List<Card> cards = [];
                career.Use(() => cards = Read((BasketballSeason)Career.Season!));
                await career.PlayYear(() => Compare(book, cards));
            }
        });
    }

    /// <summary>
    /// Expected wins, level, price and advice are fixed at this moment, while the card keeps the
    /// player object itself, through which Compare later reads the season.
    /// </summary>
    private static List<Card> Read(BasketballSeason season) =>
    [
        .. from team in season.ListTeams
           from player in team.ListPlayers
           where new CareerOutlook(player).IsKnown
           let talks = new ContractTalks(season, (BasketballTeam)Career.Team, team, player)
           select new Card(player, player.GetProjectedWar(), player.PlayerLevel == SportsPlayer.PlayerLevelAllStar, talks.Demand.Money, talks.GetAdvice(Expert)),
    ];

    private static void Compare(PromiseBook book, List<Card> cards)
    {
        // Someone who never played gives no season to measure a forecast by, so he is dropped from
        // both comparisons.
        cards.RemoveAll(card => card.Player.SeasonGames == 0);
        foreach (Card card in cards.Where(card => card.IsAllStar))
        {
            book.Note("\"Wins expected in a season\" of an all-star, give or take two", Math.Abs(card.Expected - card.Player.GetFullSeasonWar()) <= FewWins);
        }

        book.Compare("\"Won't win us enough games for that money\": wins for ten million without this warning, and with it",
            GetWinsForTenMillion(cards.FindAll(card => card.Advice != Worry)), GetWinsForTenMillion(cards.FindAll(card => card.Advice == Worry)));
    }

    /// <summary>
    /// Wins and prices are summed before dividing, so dear players weigh more: 3 wins for 20 and 1
    /// win for 20 give 10 * 4 / 40 = 1. An empty list gives NaN instead of an exception.
    /// </summary>
    private static double GetWinsForTenMillion(List<Card> cards) => 10 * cards.Sum(card => card.Player.GetFullSeasonWar()) / cards.Sum(card => card.Price);

    private sealed record Card(BasketballPlayer Player, double Expected, bool IsAllStar, double Price, string Advice);
}
