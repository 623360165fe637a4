/*
 * Lives several seeded careers side by side, each with a principal who runs a high school and a
 * university at the start of a day, before the absent coach he wraps has his turn. He counts
 * offers, hopes and decisions as he makes them, while the closing of each year counts how the
 * school fared. Both write to the one book, in which each career first lists what the data could
 * bring.
 */
namespace Vexa.Sim.Variety;

/// <summary>A high school and a university under the coach's hand: what they hope for, what they offer him, and how their years end.</summary>
internal static class SchoolVariety
{
    private const int Careers = 12;
    private const int Years = 6;

    private static HighSchoolEngine Schools => HighSchoolEngine.GetInstance();

    private static UniversityEngine Universities => UniversityEngine.GetInstance();

    public static Task Ask(VarietyBook book) => SideBySide.Live(Careers, async seed =>
    {
        SimulatedCareer career = await SimulatedCareer.Found(seed, null, seed % 3 == 0 ? GameMode.COLLEGE : GameMode.REGULAR);
        // The remainders by 2 and 3 are independent, so both ways of spending meet both modes:
        // seed 6 teaches one in a college career, seed 3 shares out in one.
        career.Coach = new Principal(book, (int)seed, teachesOne: seed % 2 == 0);
        career.Use(() => Expect(book));
        for (int year = 0; year < Years; year++)
        {
            await career.PlayYear(() => CloseYear(book));
        }
    });

    private static void Expect(VarietyBook book)
    {
        UniversityMetadatas university = Universities.UniversityMetadatas;
        book.Expect("What the high school hopes for", Schools.HighSchoolMetadatas.ListSeasonGoals.Select(goal => goal.Name));
        book.Expect("What can be built at a university", university.ListBuildings.Select(building => building.Name));
        book.Expect("What can be tried at a university", university.ListPolicies.Select(policy => policy.Name));
        book.Expect("How well people speak of the university's coach", Enumerable.Range(1, 10));
        // At 0.02 for two kinds the book judges only from 461 decisions on, and then lets one
        // answer make up 99 % of them.
        book.Expect("Whether the university fires its coach", [true, false], rarest: 0.02);
    }

    /// <summary>The school's cup is over long before.</summary>
    private static void CloseYear(VarietyBook book)
    {
        // A year without a school season, or without the coach's team in it, leaves no trace in
        // the book.
        if (Schools.GetSeason() is { CoachHighSchoolTeam: { } school, CoachTeam: { } team } season)
        {
            int wins = season.GetTeamStatsById(team.Id)?.Wins ?? 0;
            bool isChampion = season.ChampionTeamId == team.Id;
            // A student unknown to the school rates 0, and so does an empty team, on which Max
            // alone would throw.
            int best = team.ListPlayers.Select(player => school.GetPlayerByPlayerId(player.Id)?.GetAverageRating() ?? 0).DefaultIfEmpty().Max();
            book.Count("Wins of the high school", wins);
            // The champion is asked for first, since he may be on the playoff list too. A lost
            // final also counts as "semifinal".
            book.Count("How the high school's year ends", isChampion ? "champion" : season.ListFirstRoundPlayoffs.Contains(team.Id) ? "semifinal" : "nothing");
            if (Schools.HighSchoolMetadatas.GetSeasonGoalById(school.SeasonGoalId) is { } goal)
            {
                book.Count("Whether the high school's hope comes true", goal.IsReached(wins, isChampion, best));
                // Counted once more by name, so that a single hope that nearly always or hardly
                // ever comes true isn't hidden among the others.
                book.Count($"Whether the high school's hope comes true: {goal.Name}", goal.IsReached(wins, isChampion, best));
            }

            book.Count("The best student's rating, in tens", best / 10);
        }
    }

    /// <summary>Teaches nobody but the best student.</summary>
    /// <param name="book">What he finds.</param>
    /// <param name="universityId">Where he is the rector, too.</param>
    /// <param name="teachesOne">Pays for lessons only; else he shares everything out by chance.</param>
    private sealed class Principal(VarietyBook book, int universityId, bool teachesOne) : Witness(new AbsentCoach())
    {
        private const int Newcomers = 2;

        public override async Task BeginDay(BasketballSeason season)
        {
            // The schools rest in the preseason and while the coach has no team; the wrapped coach
            // begins his day regardless.
            if (!season.IsPreseason && season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) is { } team)
            {
                RunSchool(season, team);
                RunUniversity(team);
            }

            await base.BeginDay(season);
        }

        private void RunSchool(BasketballSeason season, BasketballTeam team)
        {
            if (Schools.GetSeason() is null && Schools.CanCreateSeason(season))
            {
                Schools.CreateSeason(season, team);
            }

            // Asked again, because the season may have been created just above.
            if (Schools.GetSeason() is not { CoachHighSchoolTeam: { } school, CoachTeam: { } students } year)
            {
                return;
            }

            if (!school.HasDecidedTheBudget)
            {
                // Both ways spend exactly the budget points: of 10, the first gives 8, 0, 2 and 0.
                Schools.SetBudget(teachesOne ? new HighSchoolBudget(school.BudgetPoints - Newcomers, 0, Newcomers, 0) : ShareOut(school.BudgetPoints));
                // Read only after the budget is set. A missing goal is counted as "nothing", a
                // kind that isn't among the expected ones.
                book.Count("What the high school hopes for", Schools.HighSchoolMetadatas.GetSeasonGoalById(school.SeasonGoalId)?.Name ?? "nothing");
            }

            // The condition does the hiring, best rating first. It ends when no places or agents
            // are left, or at the first refusal.
            while (school.RemainingHirableFreeAgents > 0 && year.ListFreeAgents.MaxBy(agent => agent.GetPlayerRating()) is { } newcomer && Schools.HireFreeAgent(newcomer))
            {
            }

            if (students.ListPlayers.MaxBy(student => student.GetPlayerRating()) is { } best && school.GetPlayerByPlayerId(best.Id) is { } talent)
            {
                // The best lesson is looked for anew after each single step, until there is none
                // or the training is refused.
                while (talent.FindBestLesson(Schools.HighSchoolMetadatas) is { } lesson && Schools.TrainPlayer(best, lesson, 1))
                {
                }
            }
        }

        private static HighSchoolBudget ShareOut(int points)
        {
            int coaching = RandomExtension.NextInt(0, points);
            int training = RandomExtension.NextInt(0, points - coaching);
            // The third share is the rest, so the sum always fits: 4 and 3 of 10 leave 3.
            return new HighSchoolBudget(coaching, training, points - coaching - training, 0);
        }

        private void RunUniversity(BasketballTeam team)
        {
            // Takes the same university again after he has left it.
            if (Universities.GetMyUniversityData() is null or { HasLeft: true })
            {
                Universities.CoachTakesOwnership(universityId);
            }

            if (!Universities.IsWaitingForBudget() || Universities.GetMyUniversityData() is not { } mine || Universities.GetMyUniversity() is not { } university)
            {
                return;
            }

            List<MyUniversityPolicy> policies = mine.GetAvailablePolicies(university, Universities.UniversityMetadatas);
            List<MyUniversityBuilding> buildings = mine.GetAvailableFacilities(university, Universities.UniversityMetadatas);
            // All that is on offer is counted, not what he chooses, and before the decision can
            // change the offers.
            policies.ForEach(policy => book.Count("What can be tried at a university", policy.Name));
            buildings.ForEach(building => book.Count("What can be built at a university", building.Name));
            book.Count("How well people speak of the university's coach", mine.Reputation);
            book.Count("Place of his university", Universities.GetPlace(university));
            // Strictly less, so that a chosen policy leaves at least one point to share out: with
            // 10 points a price of 9 will do, 10 won't. Buildings are paid from the facility
            // points and may use them up.
            List<MyUniversityPolicy> tried = Choose(policies, policy => policy.Price < mine.CollegePoints);
            int points = mine.CollegePoints - tried.Sum(policy => policy.Price);
            int forFacilities = RandomExtension.NextInt(0, points - 1);
            UniversityEngine.BudgetDecision decision = Universities.DecideBudget(
                team, new UniversityBudget(points - forFacilities, 0, 0, forFacilities), tried, Choose(buildings, building => building.Price <= mine.FacilityPoints));
            book.Count("Whether the university fires its coach", decision.IsFired);
            // Success can only be read once the budget is decided.
            tried.ForEach(policy => book.Count("Whether it works at a university", mine.ListSuccessPolicies.Contains(policy.Id)));
        }

        /// <summary>
        /// Gives one affordable offer by chance, or an empty list when he can pay for none.
        /// </summary>
        private static List<T> Choose<T>(List<T> offers, Predicate<T> canPay) where T : class => offers.FindAll(canPay).Sample() is { } chosen ? [chosen] : [];
    }
}
