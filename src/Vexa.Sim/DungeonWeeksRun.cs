/*
 * Plays dungeons without a screen and prints how soon clubs win them. BeginOften measures new
 * clubs in the first dungeon, with and without training; Play then follows one lasting club
 * through the weeks, once plain and once keen. Both hand a started dungeon to PlayRun, which
 * answers step after step until none is left. The engine holds the current dungeons, the club and
 * the run, so dungeons are loaded before they are read, and a run is started before PlayRun and
 * cleared at its end.
 */
using System.Globalization;
using StepType = Vexa.Game.Online.DungeonStep.StepType;

namespace Vexa.Sim;

/// <summary>
/// Half a year below the arena: five dungeons a week, for a player who trains everybody evenly and for one who also wears and buys what helps.
/// The first dungeon should be won in the first or second week, the hardest around week sixteen.
/// </summary>
internal static class DungeonWeeksRun
{
    private const int Weeks = 24;
    private const int DaysAWeek = 7;
    private const int FirstWeeks = 12;
    private const int RunsAWeek = 10;

    public static async Task<int> Run()
    {
        await BeginOften();
        foreach (bool isKeen in new[] { false, true })
        {
            Console.WriteLine(isKeen ? "Trains, shops and equips" : "Only trains");
            await OnlineLife.Live(clock => Play(clock, isKeen));
        }

        return 0;
    }

    /// <summary>The first dungeon of several weeks, each time with a club that was never there.</summary>
    private static Task BeginOften() => OnlineLife.Live(async clock =>
    {
        await BackendAccount.Instance.Login();
        int untrained = 0, trained = 0;
        for (int week = 0; week < FirstWeeks; week++)
        {
            // Loaded anew each week, because the clock has moved on and WinsFirst takes its
            // dungeon from the engine.
            await StudioCache.GetInstance().LoadDungeons(BackendAccount.Instance.GetSessionId());
            for (int run = 0; run < RunsAWeek; run++)
            {
                untrained += WinsFirst(isTrained: false) ? 1 : 0;
                trained += WinsFirst(isTrained: true) ? 1 : 0;
            }

            clock.PassHours(DaysAWeek * 24);
        }

        // A double, so that the shares below aren't cut to whole numbers; 12 weeks of 10 runs make
        // 120 of each kind.
        double runs = FirstWeeks * RunsAWeek;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"A new club wins {untrained / runs:0%} of first dungeons, and {trained / runs:0%} once its points are spent"));
    });

    private static bool WinsFirst(bool isTrained)
    {
        DungeonEngine engine = DungeonEngine.GetInstance();
        BasketballTeam coachTeam = (BasketballTeam)Career.Team!;
        (DungeonTeam club, DungeonTeam newClub) = (engine.GetDungeonTeam(coachTeam), DungeonTeam.Create(coachTeam));
        (club.ListPlayers, club.TrainingPoints) = (newClub.ListPlayers, newClub.TrainingPoints);
        club.TakePlays(newClub.CreateRunTeam());
        if (isTrained)
        {
            Train(DungeonSchool.ListTeamRatings);
        }

        // Started at the engine itself, without a request to the server and with nothing worn or
        // bought, so only the club's ratings and luck count.
        engine.StartDungeon(club.CreateRunTeam(), engine.CurrentDungeonMetadatas!.ListMetadatas[0], new Dictionary<string, string>(), new Dictionary<string, string>());
        return PlayRun(isKeen: false).Life > 0;
    }

    private static async Task Play(PassingClock clock, bool isKeen)
    {
        await BackendAccount.Instance.Login();
        string? session = BackendAccount.Instance.GetSessionId();
        DungeonEngine engine = DungeonEngine.GetInstance();
        // The same club is used through all weeks; what it learns, earns and buys stays with it.
        DungeonTeam club = engine.GetDungeonTeam((BasketballTeam)Career.Team!);
        int?[] firstWins = new int?[5];
        for (int week = 1; week <= Weeks; week++)
        {
            MpDungeonProfile profile = (await StudioCache.GetInstance().LoadDungeons(session))!;
            List<string> course = [];
            foreach (DungeonMetadata dungeon in engine.CurrentDungeonMetadatas!.ListMetadatas)
            {
                // The plain player spends his points on the ratings of the players only, the keen
                // one on the whole list for the team. The list is a function, since it is asked
                // for again after each point.
                Train(isKeen ? DungeonSchool.ListTeamRatings : () => DungeonSchool.ListRatings(club.ListPlayers));
                if (isKeen)
                {
                    Shop(club);
                }

                // Built after the shopping, so new shoes are already worn in this dungeon.
                DungeonStartRequest start = new() { DungeonId = dungeon.Id, Shoes = isKeen ? Equip(club) : [] };
                // No answer counts as a refusal too, since null isn't true; without a started
                // dungeon PlayRun would have nothing to play.
                if (await ServerRequests.Send(start) != true)
                {
                    throw new InvalidOperationException("The dungeon stayed shut.");
                }

                (int room, int life) = PlayRun(isKeen);
                bool hasWon = life > 0;
                // Only the first win is kept: lost in week 1, won in weeks 3 and 5 gives 3. A loss
                // leaves the place empty. The index must lie between 0 and 4.
                firstWins[dungeon.WeekDungeonIndex] ??= hasWon ? week : null;
                course.Add(hasWon ? $"won({life})" : "room " + room);
            }

            // First the average of each player's ratings, then that of the players, so each player
            // weighs the same.
            double rating = club.ListPlayers.Average(player => Enumerable.Range(0, DungeonSchool.RatingsCount).Average(player.GetRatingByIndex));
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  week {week,2}: rated {rating,5:0.0}, {string.Join(", ", course)}; {club.SoftCurrency} coins, {club.GetListOwnedShoes().Count} pairs"));
            for (int day = 0; day < DaysAWeek; day++)
            {
                clock.PassDay();
            }
        }

        Console.WriteLine("  first won in week " + string.Join(", ", firstWins.Select(week => week?.ToString(CultureInfo.InvariantCulture) ?? "-")));
    }

    /// <summary>
    /// Expects a started run. The result is the room reached, counted from 1, and the life left,
    /// where 0 means lost.
    /// </summary>
    private static (int Room, int Life) PlayRun(bool isKeen)
    {
        DungeonEngine engine = DungeonEngine.GetInstance();
        // Kept here because the engine's own reference is cleared before the result is read.
        DungeonPlayerData run = engine.GetDungeonPlayerData()!;
        while (DungeonRun.FindStep() is { } step)
        {
            switch (step.Type)
            {
                case StepType.Level:
                    (BasketballTeam own, BasketballTeam opponent, List<int> modifiers) = DungeonRun.BeginMatch(step.Level!);
                    BasketballGame game = FriendlyMatch.InTheDungeon(own, opponent, modifiers);
                    game.PlayToEnd();
                    DungeonRun.BookMatch(game);
                    break;
                case StepType.MiniGame:
                    BasketballPlayer[] two = [run.CoachTeam.ListPlayers[step.MiniGameFirstPlayerIndex], run.CoachTeam.ListPlayers[step.MiniGameSecondPlayerIndex]];
                    // The better rated of the two plays the mini game.
                    DungeonRun.PlayMiniGame(TranslationService.Instance, step, two.MaxBy(player => player.GetPlayerRating())!);
                    break;
                case StepType.Reward:
                    // The chests are opened before something is taken from them, and it is always
                    // the first choice.
                    DungeonRun.OpenChests(step);
                    DungeonRun.Take(0);
                    break;
                default:
                    CompactPlayer ally = step.FoundAlly!.Player;
                    // The ally competes with the weakest player of his position; if nobody plays
                    // there, with the last of the list, so there is always someone to compare him
                    // with.
                    BasketballPlayer weakest = run.CoachTeam.ListPlayers.Where(player => player.Position == ally.Position).DefaultIfEmpty(run.CoachTeam.ListPlayers[^1]).MinBy(player => player.GetPlayerRating())!;
                    bool isBetter = Enumerable.Range(0, DungeonSchool.RatingsCount).Average(ally.GetRatingByIndex) > weakest.GetPlayerRating();
                    // Null as the player to replace turns the ally down.
                    DungeonRun.AnswerAlly(ally, isBetter ? weakest.Id : null);
                    break;
            }

            // Looked at after every step: with life from 1 to 19 the keen player uses the last
            // offer in the list that his coins can pay. At 0 it is too late, and from 20 on he
            // saves his coins.
            if (isKeen && run.Life is > 0 and < 20 && engine.CurrentDungeonMetadatas!.ListFameOffers.LastOrDefault(offer => offer.Price <= engine.FindDungeonTeam()!.SoftCurrency) is { } offer)
            {
                DungeonRun.UseFameBooster(offer);
            }
        }

        DungeonRun.Close();
        engine.ClearDungeonPlayerData();
        return (run.CurrentStep + 1, run.Life);
    }

    /// <summary>Always the lowest rating of all.</summary>
    private static void Train(Func<List<(CompactPlayer Player, int Index)>> list)
    {
        bool hasTrained = true;
        while (hasTrained)
        {
            // One point at a time, with the list asked for again, because the lowest rating may be
            // another one after each point. The first refusal ends it. The list mustn't be empty.
            hasTrained = DungeonSchool.Train([list().MinBy(rating => rating.Player.GetRatingByIndex(rating.Index))], 1);
        }
    }

    private static void Shop(DungeonTeam club)
    {
        // Buys the last shoe of the list that nothing stands against, and looks again, since each
        // purchase changes what the club can still afford.
        while (DungeonShop.ListShoes().FindLast(shoe => DungeonShop.FindObstacle(club, shoe) is null) is { } affordable)
        {
            DungeonShop.Buy(club, affordable);
        }
    }

    /// <summary>
    /// The rarest pair goes to the first player, the next to the second. Zip ends with the shorter
    /// list, so three pairs dress three players and spare pairs stay unused. Every EventId must be
    /// set and different, or the dictionary can't be built.
    /// </summary>
    private static Dictionary<string, string> Equip(DungeonTeam club) =>
        DungeonEngine.GetInstance().GetOwnedShoes(club).OrderByDescending(shoe => shoe.Rarity).Zip(club.ListPlayers).ToDictionary(pair => pair.Second.EventId!, pair => pair.First.Id);
}
