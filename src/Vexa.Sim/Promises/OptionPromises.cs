/*
 * Simulates careers under different rules and enters in the book whether each option did what its
 * description says. For each seed, Ask runs three checks in turn: neighbouring difficulties
 * against each other, the past of random players, and a whole year on Regular against one on
 * Dynamic. Each check founds its own careers from that seed, so two figures that are compared
 * differ in the difficulty and not in the league. The checks share nothing but the book, which
 * adds up the results of all seeds under the same sentence.
 */
namespace Vexa.Sim.Promises;

/// <summary>What the pages of a new career say about its difficulties and rules.</summary>
public static class OptionPromises
{
    private const int Leagues = 6;
    private const int MatchesOfLeague = 150;
    private const int GamesInSeason = 82;

    /// <summary>
    /// The order matters, because CompareDifficulties sets each entry against the one before it.
    /// DYNAMIC isn't in the row; AdaptToTheCoach compares it with REGULAR.
    /// </summary>
    private static readonly (ConfigurationDifficulty Difficulty, string Name)[] FromTheEasiest =
    [
        (ConfigurationDifficulty.REGULAR, "Regular"),
        (ConfigurationDifficulty.INTERMEDIATE, "Intermediate"),
        (ConfigurationDifficulty.HARD, "Hard"),
        (ConfigurationDifficulty.EXTREME, "Extreme"),
    ];

    public static async Task Ask(PromiseBook book)
    {
        await SideBySide.Live(Leagues, async seed =>
        {
            await CompareDifficulties(book, seed);
            await LookForPasts(book, seed);
            await AdaptToTheCoach(book, seed);
        });
    }

    /// <summary>The same club has the same opponent in the same league, and only the difficulty is another.</summary>
    private static async Task CompareDifficulties(PromiseBook book, ulong seed)
    {
        List<double> wins = [];
        foreach ((ConfigurationDifficulty difficulty, _) in FromTheEasiest)
        {
            SimulatedCareer career = await SimulatedCareer.Found(seed, null, new CareerRules { Difficulty = difficulty });
            // The share of wins is stretched to a season: 75 wins in 150 matches are 0.5, which
            // gives 41 of 82.
            career.Use(() => wins.Add(GamesInSeason * Enumerable.Range(0, MatchesOfLeague).Average(_ => WinsToday() ? 1.0 : 0)));
        }

        // Begins at 1, since the easiest has nothing before it: four difficulties give three
        // comparisons. The easier one goes first, as the side that has to be higher.
        for (int i = 1; i < wins.Count; i++)
        {
            book.Compare($"{FromTheEasiest[i - 1].Name} is easier than {FromTheEasiest[i].Name}: wins a season", wins[i - 1], wins[i]);
        }
    }

    private static bool WinsToday()
    {
        BasketballGame match = TodaysMatch.Open(BasketballDataContainer.Instance.GetSeason()!) ?? throw new InvalidOperationException("The season begins without a game.");
        match.PlayToEnd();
        return match.WinnerTeam.Id == match.CoachTeamId;
    }

    private static async Task LookForPasts(PromiseBook book, ulong seed)
    {
        SimulatedCareer career = await SimulatedCareer.Found(seed, null, new CareerRules { AreRostersRandom = true });
        // Each player is a note of his own, so the count in the book is one of players and not of
        // leagues.
        career.Use(() => BasketballDataContainer.Instance.GetSeason()!.GetAllListPlayers()
            .ForEach(player => book.Note("Brand-new players: nobody in the league has a past", player.PlayedGames == 0)));
    }

    /// <summary>Whoever trades well wins many games, unless the league holds against him.</summary>
    private static async Task AdaptToTheCoach(PromiseBook book, ulong seed)
    {
        SeasonReport regular = await PlaySeason(seed, ConfigurationDifficulty.REGULAR);
        SeasonReport dynamic = await PlaySeason(seed, ConfigurationDifficulty.DYNAMIC);
        // Regular stands on the side that has to be higher: the sentence is kept when the same
        // coach wins less on Dynamic, summed over the seeds.
        book.Compare("Dynamic: win, and the league wakes up (wins on Regular, and there)", regular.CoachWins, dynamic.CoachWins);
    }

    private static async Task<SeasonReport> PlaySeason(ulong seed, ConfigurationDifficulty difficulty)
    {
        SimulatedCareer career = await SimulatedCareer.Found(seed, null, new CareerRules { Difficulty = difficulty });
        career.Coach = new AmbitiousCoach();
        return await career.PlayYear();
    }
}
