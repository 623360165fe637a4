/*
 * Plays contests beside the season many times over in one simulated career and records how each
 * piece of advice fares. Ask founds the career once and runs the four questions in turn, so they
 * share its season, its team and the engines' single instances. The first three have a local
 * function that plays one contest from start to end and returns a number, and the two sides of a
 * comparison differ in the choice handed to that function. The back room has no second side: it
 * notes yes or no for each skill of a blended player.
 */
namespace Vexa.Sim.Promises;

/// <summary>What is played beside the season: the world cup, the chefs' contest, the prodigy's games, and what comes out of the back room.</summary>
public static class ContestPromises
{
    private const int Cups = 60;
    private const int Contests = 400;
    private const int Games = 2_000;
    private const int Blends = 200;

    /// <summary>
    /// Works for a basketball career with a season under way. A season of another sport fails at
    /// the cast, a missing one at its first use.
    /// </summary>
    private static BasketballSeason Season => (BasketballSeason)Career.Season!;

    public static async Task Ask(PromiseBook book)
    {
        SimulatedCareer career = await SimulatedCareer.Found(3, null);
        // The questions read the static Career, directly or through Season, so they have to stay
        // inside this callback.
        career.Use(() =>
        {
            AskCup(book);
            AskChef(book);
            AskProdigy(book);
            AskBackRoom(book);
        });
    }

    private static void AskCup(PromiseBook book)
    {
        List<TeamColor> countries = JsonConverter.FromResFile<List<TeamColor>>("Data/world_cup_countries");
        // Chosen once before the loop, so that the sixty cups with guests are played with the same
        // ones.
        List<BasketballPlayer> best = [.. Season.GetAllListPlayers().OrderByDescending(player => player.GetPlayerRating()).Take(RealBasketWorldCup.StarsPerTeam)];
        for (int i = 0; i < Cups; i++)
        {
            book.Compare("\"Three players from the league can travel with you\": semifinals", Play(best), Play([]));
        }

        int Play(List<BasketballPlayer> guests)
        {
            RealBasketWorldCup cup = WorldCupEngine.GetInstance().OpenWorldCup<RealBasketWorldCup>(Season);
            cup.AddCoachTeam(new BasketballTeam { City = countries[0].Name }, countries, isSkipping: false);
            // Called with an empty list too, so that a cup without guests goes through the same
            // steps as one with them.
            cup.OnPlayersPicked(Season, guests);
            cup.StartCup<BasketballGameDay, BasketballGameScore>();
            cup.PlayUntilGameOf(Season, null);
            // Gives 0 when the coach's team is missing from the first play-off round, so the
            // average over the cups reads as a share of semifinals reached.
            return cup.ListFirstRoundPlayoffs.Count(id => id == cup.CoachTeamId);
        }
    }

    private static void AskChef(PromiseBook book)
    {
        StadiumEngine engine = StadiumEngine.GetInstance();
        engine.FillEmptyChefsSpot(null);
        StadiumChefData data = engine.StadiumData.StadiumChefData;
        Stadium arena = engine.StadiumContainer.GetStadiumByTeamId(Career.Team.Id);
        for (int i = 0; i < Contests; i++)
        {
            // Once for each pair: both contests below are cooked by the chef read here, and what
            // differs is how the meals are chosen.
            engine.RecruitAiChef(arena);
            StadiumChef chef = arena.Chef!;
            // A random worth for each meal makes MaxBy pick any of them, which is the coach who
            // ignores the chef's tastes.
            book.Compare("\"Cooks best\", \"At home with\", \"Keep away from\": rounds survived", Cook(meal => GetTouch(chef, meal)), Cook(_ => RandomExtension.NextDouble()));
        }

        int Cook(Func<StadiumMeal, double> worth)
        {
            StadiumChefChallenge contest = new(data, engine.StadiumContainer, arena);
            while (!contest.IsFinished() && contest.ListRemainingParticipants.Contains(arena.TeamId))
            {
                contest.StartCurrentRound(data);
                // The offered meals are read after the round has started. On a tie the earlier
                // meal wins, and an empty offer would leave nothing to pick.
                contest.OnMealPickedByCoach(engine, contest.ListOfferedMeals.MaxBy(worth)!, arena.TeamId);
                contest.EndCurrentRound(engine.StadiumContainer);
            }

            return contest.CurrentRound;
        }
    }

    /// <summary>
    /// Three liked ingredients, one disliked and the chef's own category give 3 - 1 + 1 = 3. The
    /// result may be negative, which still ranks a meal properly.
    /// </summary>
    private static int GetTouch(StadiumChef chef, StadiumMeal meal) =>
        meal.ListIngredients.Count(chef.HasBonusWithIngredient) - meal.ListIngredients.Count(chef.HasMalusWithIngredient) + (chef.HasSpecialty(meal.Category) ? 1 : 0);

    private static void AskProdigy(PromiseBook book)
    {
        const int answers = 3;
        ProdigyEngine engine = ProdigyEngine.GetInstance();
        for (int i = 0; i < Games; i++)
        {
            // One plain game serves as the yardstick for both comparisons of this round.
            double plain = Play(_ => { });
            book.Compare("\"Morale +3, confidence +3\": the prodigy's points in a game", Play(Cheer), plain);
            book.Compare("\"Gear adds to the skills\": the prodigy's points in a game", Play(Dress), plain);
        }

        // Creates a new prodigy for each game, so no morale, gear or points carry over. The change
        // has to come before SimulateGame to have an effect.
        int Play(Action<ProdigyCharacter> change)
        {
            ProdigyCharacter prodigy = engine.CreateCharacter(BasketballPlayer.PositionSmallForward, "Robin", "Varga");
            // Adds just the distance to the top, so skill 0 is at its maximum in each game,
            // whichever change follows.
            prodigy.ImproveSkill(0, ProdigyEngine.GetMaxSkillLevel(0) - prodigy.GetSkill(0));
            change(prodigy);
            engine.SimulateGame(prodigy);
            return prodigy.Points;
        }

        static void Cheer(ProdigyCharacter prodigy)
        {
            prodigy.ChangeMoraleLevel(answers);
            prodigy.ChangeConfidenceLevel(answers);
        }

        // Puts on the piece with the largest Skill1Bonus by adding its id, the first one in the
        // list if several are equal.
        void Dress(ProdigyCharacter prodigy) => prodigy.ListEquippedItems.Add(engine.ProdigyMetadata.ListEquipments.MaxBy(item => item.Skill1Bonus)!.Id);
    }

    private static void AskBackRoom(PromiseBook book)
    {
        // The entries may use different scales, since each skill is only compared with the same
        // skill of the two parents.
        Func<BasketballPlayer, double>[] skills =
        [
            player => BasketballRatingHelper.GetShootingRating(player),
            player => BasketballRatingHelper.Get3PtsShootingRating(player),
            player => BasketballRatingHelper.GetReboundsRating(player),
            player => BasketballRatingHelper.GetPassingRating(player),
            player => BasketballRatingHelper.GetDefenseRating(player),
            player => player.BaseStealsPerGame,
            player => player.BaseBlocksPerGame,
            player => player.BaseFreeThrowsPercentage,
            player => player.Potential,
        ];
        List<BasketballPlayer> players = Season.GetAllListPlayers();
        for (int i = 0; i < Blends; i++)
        {
            (BasketballPlayer first, BasketballPlayer second) = (players.Sample()!, players.Sample()!);
            BasketballPlayer blend = PlayerMerger.Merge(Season, first, second);
            foreach (Func<BasketballPlayer, double> skill in skills)
            {
                // Parents with 70 and 82 need a blend of at least 82; being equal is enough. Each
                // blend gives nine notes, one for each skill.
                book.Note("\"The better of the two in everything\"", skill(blend) >= Math.Max(skill(first), skill(second)));
            }
        }
    }
}
