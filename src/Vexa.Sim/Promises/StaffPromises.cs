/*
 * Checks two kinds of advice about teams: what assistants say of a club's guards, and the
 * standings projected before a season. In each year of a career, Ask first sorts the teams by
 * projected wins and lets Listen question all candidates, and only then plays the year.
 * CompareStandings then holds the old order against the wins. The projection has to be taken
 * before PlayYear, or it would already know results.
 */
namespace Vexa.Sim.Promises;

/// <summary>What the coach's assistants, and the experts before a season, say of the teams.</summary>
public static class StaffPromises
{
    private const int Leagues = 6;
    private const int Years = 3;

    /// <summary>Weak, average or strong.</summary>
    private const double GuessOfThree = 1 / 3.0;

    public static async Task Ask(PromiseBook book)
    {
        await SideBySide.Live(Leagues, async seed =>
        {
            SimulatedCareer career = await SimulatedCareer.Found(seed, null);
            for (int year = 0; year < Years; year++)
            {
                List<BasketballTeam> projected = [];
                career.Use(() =>
                {
                    BasketballSeason season = (BasketballSeason)Career.Season!;
                    // Kept outside of the lambda, because the comparison during PlayYear needs
                    // this order from before the first game.
                    projected = [.. season.ListTeams.OrderByDescending(team => team.GetProjectedWins())];
                    foreach (MinorCoach candidate in StaffOffice.GetCandidates())
                    {
                        Listen(book, season, candidate);
                    }
                });
                await career.PlayYear(() => CompareStandings(book, (BasketballSeason)Career.Season!, projected));
            }
        });
    }

    /// <summary>Whether what he says of a club's guards is what a perfect assistant says.</summary>
    private static void Listen(PromiseBook book, BasketballSeason season, MinorCoach coach)
    {
        AssistantCoaches staff = new() { GuardsCoach = coach };
        // The yardstick: the same question goes to an assistant with a bonus of 100, and his
        // answer is taken as the truth.
        AssistantCoaches perfect = new() { GuardsCoach = new MinorCoach { GuardsBonus = 100 } };
        // 39 is weak, 40 and 59 are fair, 60 is good. The word becomes part of the sentence, so
        // each class has its own line in the book.
        string skill = coach.GuardsBonus < 40 ? "weak" : coach.GuardsBonus < 60 ? "fair" : "good";
        foreach (BasketballTeam team in season.ListTeams)
        {
            // If either of them has no answer for a team, nothing is noted.
            if (StaffAdvice.Ask(staff, AssistantCoaches.CoachType.GUARDS, team)?.Level is { } told && StaffAdvice.Ask(perfect, AssistantCoaches.CoachType.GUARDS, team)?.Level is { } truth)
            {
                book.Note($"\"We need guards\" or \"Decent guards\", says a {skill} assistant", told == truth, GuessOfThree);
            }
        }
    }

    private static void CompareStandings(PromiseBook book, BasketballSeason season, List<BasketballTeam> projected)
    {
        // Teams with equal wins keep their order from the list, so one of two always stands before
        // the other.
        List<BasketballTeam> final = [.. season.ListTeams.OrderByDescending(team => season.GetTeamStatsById(team.Id)!.Wins)];
        for (int place = 0; place < projected.Count; place++)
        {
            // Compares each team with those projected below it, so each pair is noted once: 30
            // teams make 435 notes a year. The last one has nobody below.
            foreach (BasketballTeam lower in projected[(place + 1)..])
            {
                book.Note("\"Projected standings\": of two teams, the higher one wins more", final.IndexOf(projected[place]) < final.IndexOf(lower));
            }
        }

        // The mean place, as seen from the end.
        book.Compare("\"Projected standings\": teams that the first one leaves behind", final.Count - 1 - final.IndexOf(projected[0]), (final.Count - 1) / 2.0);
    }
}
