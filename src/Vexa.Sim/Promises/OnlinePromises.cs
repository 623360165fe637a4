/*
 * Plays the online modes against a local service and compares what they say with what a club meets
 * there. Ask logs in and saves the club first, because the ladder, the arena and the journey are
 * asked for with that session. The questions then run one after another on the same club and
 * account. Most play pairs of matches that differ in one thing, such as a rule, a map, a lesson or
 * a pair of shoes, and record both results side by side.
 */
namespace Vexa.Sim.Promises;

/// <summary>What the street says of its coaches, cards, boats and cellars, and whether a club meets it there.</summary>
internal static class OnlinePromises
{
    private const int Games = 200;
    private const int GamesADay = 5;
    private const int PlayersOfClub = 10;
    private const int Positions = 5;

    /// <summary>
    /// Read anew at each use, so the calls after Login see the session it has set.
    /// </summary>
    private static string? Session => BackendAccount.Instance.GetSessionId();

    private static BasketballTeam Club => Career.Team as BasketballTeam ?? throw new InvalidOperationException("The career has no club.");

    public static Task Ask(PromiseBook book) => OnlineLife.Live(async clock =>
    {
        await BackendAccount.Instance.Login();
        await StudioApi.SaveTeam(Session, JsonConverter.ToJson(Club), 0, 0, "15", Club.CoachName);
        await ClimbLadder(book);
        await RiseUnderBalloons(book, clock);
        await BetAgainstCat(book);
        await DriveToLastMap(book);
        await PlayByHouseRules(book);
        await TeachStreetClub(book);
        await SailAlong(book);
        WearShoes(book);
    });

    private static async Task ClimbLadder(PromiseBook book)
    {
        OnlineGame game = (await RankedGame.Find(Session))!;
        // The match is played and reported before the ranking is read, so the ladder already
        // includes it.
        await game.Report(Session, await Meet(game));
        StudioUser user = (await StudioApi.GetUserAccount(Session))!;
        List<StudioUser> ladder = (await StudioApi.GetWorldRankingsLeaderboardData(Session))!;
        // Rank 41 means 40 coaches above; on a ladder of 500 that is set against 100.
        book.Compare("A leaderboard to climb: coaches above a new club, against a fifth of all", user.WorldwideRank - 1, ladder.Count / 5.0);
    }

    private static async Task RiseUnderBalloons(PromiseBook book, PassingClock clock)
    {
        // Makes 40 days of five games, and the clock moves on after each day so that opponents and
        // court are asked for afresh.
        for (int day = 0; day < Games / GamesADay; day++, clock.PassDay())
        {
            List<StudioUser> above = (await StudioApi.GetArenaOpponents(Session))!.ListOpponents;
            MpArenaCourt court = GameAssets.Get<MpArenaCourts>().ListToday()[0];
            OnlineGame game = (await ArenaGame.Find(Session, above.MaxBy(other => other.Rank)!, court))!;
            for (int match = 0; match < GamesADay; match++)
            {
                // The promise is that they are stronger, so it is the club's defeat that counts as
                // kept.
                book.Note("A win counts three times: they are stronger", !(await Meet(game)).HasWon);
            }
        }
    }

    private static async Task BetAgainstCat(PromiseBook book)
    {
        // Takes the first two cards of each position, ten for five positions, and keeps them for
        // all games.
        List<AgeOfPlayerMetadata> cards = [.. GameAssets.Get<AgeOfPlayerMetadatas>().ListPlayers.GroupBy(card => card.Position).SelectMany(position => position.Take(PlayersOfClub / Positions))];
        for (int game = 0; game < Games; game++)
        {
            // Runs through levels 0 to 49 four times in 200 games.
            int level = game % 50;
            (int lowest, int highest) = CardTower.GetPowers(level);
            // Compares averages: powers from 60 to 80 have their middle at 70, so cards averaging
            // 71 count as stronger.
            bool isStronger = cards.Average(card => card.GetPower()) > (lowest + highest) / 2.0;
            OnlineMatch match = await OnlineMatch.Play(CardTower.CreateTeam(Club, cards), CardTower.CreateOpponent(level));
            // Checks both directions: a stronger side has to win and a weaker one to lose.
            book.Note("Ten players rated higher than my cards win, rated lower they lose", match.HasWon == isStronger);
        }
    }

    private static async Task DriveToLastMap(PromiseBook book)
    {
        List<MpSagaMap> maps = SagaTrip.Maps.ListMaps;
        for (int game = 0; game < Games; game++)
        {
            book.Compare("Everybody who is still awake on the last map is good: games won, against the first map's", await Drive(maps[^1], game), await Drive(maps[0], game));
        }

        // Gives 1 for a lost game and 0 for a won one, so the harder map has the higher number.
        // The remainder starts over at the first level when the map has no more.
        static async Task<double> Drive(MpSagaMap map, int game) =>
            (await SagaTrip.Play(Club, map.ListLevels[game % map.ListLevels.Count], isEasy: false, hasLegend: false)).HasWon ? 0 : 1;
    }

    private static async Task PlayByHouseRules(PromiseBook book)
    {
        const int superBlocks = 1, superSteals = 2;
        for (int game = 0; game < Games; game++)
        {
            // One game under usual rules serves as yardstick for both super rules.
            OnlineMatch usual = await Play();
            book.Compare("Super steals: there are twice as many steals", Count(await Play(superSteals), line => line.Steals), Count(usual, line => line.Steals));
            book.Compare("Super blocks: twice as many shots are blocked", Count(await Play(superBlocks), line => line.Blocks), Count(usual, line => line.Blocks));
        }

        // The club meets a copy of itself, so the rules are what differs between games. Called
        // without arguments, it passes an empty list of rules.
        static Task<OnlineMatch> Play(params int[] rules) =>
            OnlineMatch.Play(Club, RecordCopy.Of(Club), BasketGameConfig.GetConfigFromModifier(rules));

        // Adds up both teams, since a rule applies to the whole match.
        static double Count(OnlineMatch match, Func<BasketGameStats, int> what) =>
            match.Score.HomeTeamStats.Values.Concat(match.Score.VisitorTeamStats.Values).Sum(what);
    }

    /// <summary>Two clubs from the same street, one of which has had fifteen lessons more in one skill.</summary>
    private static async Task TeachStreetClub(PromiseBook book)
    {
        const int passing = 3, defense = 4, rating = 45, lessons = 15;
        for (int game = 0; game < Games * 10; game++)
        {
            book.Compare("Defense wins the most games in the street, passing the fewest", await Meet(defense), await Meet(passing));
        }

        // No skill has the index -1, so the opponent stays untaught and has 45 in everything.
        static async Task<double> Meet(int skill) => (await CityMatch.Play(Create(skill), Create(-1))).HasWon ? 1 : 0;

        static MpCityTeam Create(int taught)
        {
            MpCityTeam club = new() { MainColor = "#FF7A59" };
            club.Init(GameAssets.Get<CityStreet>().InventName(), GameAssets.Get<ProceduralTextMetadata>());
            foreach (MpCityPlayer player in club.ListPlayers)
            {
                for (int skill = 0; skill < MpCityPlayer.RatingsCount; skill++)
                {
                    // Overwrites the ratings that Init gave: a club taught defense has 60 there
                    // and 45 elsewhere.
                    player.SetRating(skill, skill == taught ? rating + lessons : rating);
                }
            }

            return club;
        }
    }

    private static async Task SailAlong(PromiseBook book)
    {
        foreach (JourneyTeam boat in (await StudioApi.GetJourneyLeagueInfo(Session))!.ListTeams)
        {
            JourneyPlayer sailor = await FindFirst();
            await StudioApi.TrainJourneyPlayer(Session, sailor.PlayerId, trainingPoints: 100, ratingIndex: 0, isUsingJourneyCurrency: false);
            // The sailor is fetched again, so LastSeason is what the service now holds. This
            // relies on the list keeping him in first place; the 0 stands for a sailor who gains
            // nothing.
            book.Compare("Anybody you train stays on board longer: seasons more", (await FindFirst()).LastSeason - sailor.LastSeason, 0);

            async Task<JourneyPlayer> FindFirst() => (await StudioApi.GetJourneyTeamPlayers(Session, boat.TeamId))!.ListPlayers[0];
        }
    }

    /// <summary>Ten players below the arena against ten like them.</summary>
    private static void WearShoes(PromiseBook book)
    {
        List<DungeonItem> shoes = [.. GameAssets.Get<DungeonItemsMetadatas>().ListShoes.Where(shoe => shoe is { Rarity: MyPlayerItem.ItemRarity.Rare, IsTrifle: false })];
        for (int game = 0; game < Games * 5; game++)
        {
            DungeonTeam club = DungeonTeam.Create(Club);
            (BasketballTeam shod, BasketballTeam barefoot, BasketballTeam other) = (club.CreateRunTeam(), club.CreateRunTeam(), club.CreateRunTeam());
            // All three teams come from the same club, so the opponent gets an id of its own.
            other.Id = RandomExtension.GenerateId();
            foreach ((int place, BasketballPlayer player) in shod.ListPlayers.Index())
            {
                // Hands the pairs out in turn: with three kinds, the player at place 4 gets number
                // 1. At least one rare pair has to exist.
                shoes[place % shoes.Count].Help(player);
            }

            book.Compare("Shoes are yours to keep: games won below the arena with a rare pair for everybody", Meet(shod, other), Meet(barefoot, other));
        }

        static double Meet(BasketballTeam own, BasketballTeam other)
        {
            // Plays against a copy, so the first of the two games leaves the opponent as it was
            // for the second.
            BasketballGame game = FriendlyMatch.InTheDungeon(own, RecordCopy.Of(other), []);
            game.PlayToEnd();
            // Only a win at home counts; a draw would give 0.
            return game.HomeTeamScore > game.VisitorTeamScore ? 1 : 0;
        }
    }

    /// <summary>
    /// Unpacks the opponent from JSON on each call, so repeated matches against the same game start
    /// with a fresh team.
    /// </summary>
    private static Task<OnlineMatch> Meet(OnlineGame game) =>
        OnlineMatch.Play(Club, JsonConverter.FromJson<BasketballTeam>(game.Opponent.TeamAsJson!)!, game.Rules, game.IsStreetGame);
}
