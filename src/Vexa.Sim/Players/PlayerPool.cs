/*
 * Draws starting players and legends from sources that the constructor shuffles. CreateTeam and
 * CreateLegends both draw a style, let FindRated invent careers until one fits the wanted rating,
 * and then fill in level, name, draft and jersey number. Surnames, legend first names and
 * nicknames are used up as they are given, so the calls on one pool share a shrinking stock.
 * LeaveGaps needs no pool and works on finished teams.
 */
namespace Vexa.Sim.Players;

/// <summary>
/// Invents the players that every new league starts with, twelve for each city, and the legends of the past.
/// Teams are about equally strong and cost about what a league of drawn players costs.
/// </summary>
internal sealed class PlayerPool
{
    private const int PositionsCount = 5;
    /// <summary>
    /// With five positions this makes 60 legends, so the sources need at least 60 legend first
    /// names and 60 surnames in the first region, or the draw throws.
    /// </summary>
    private const int LegendsPerPosition = 12;
    private const int LeastTitlesOfALegend = 4;
    private const int Tries = 600;
    private const int OldestRookie = 22;
    private const int GapsChance = 70;

    /// <summary>A player of this rating was among the first picks.</summary>
    private const int FirstPickRating = 92;

    /// <summary>The ratings of a middling team, from its star to the end of the bench.</summary>
    private static readonly int[] TeamRatings = [89, 87, 85, 84, 83, 82, 81, 80, 79, 78, 76, 75];

    private static readonly Era Today = new(new SeasonConfig().OriginYear, 1, 1);

    private readonly CareerSources sources;
    private readonly List<(Region Region, string LastName)> names;
    private readonly Queue<string> legendFirstNames;
    private readonly Dictionary<PlayingStyle, Queue<string>> nicknames;

    public PlayerPool(CareerSources sources)
    {
        this.sources = sources;
        names = Shuffled(sources.Regions.SelectMany(region => region.LastNames.Select(name => (region, name))));
        legendFirstNames = new(Shuffled(sources.LegendFirstNames));
        nicknames = sources.Styles.ToDictionary(style => style, style => new Queue<string>(Shuffled(style.Nicknames)));
    }

    public List<BasketballPlayer> CreateTeam()
    {
        // Two players for each position and two extras, so exactly three positions are left with
        // two players, which is what GetOnlyBackups looks for. Extras at 1 and 4 leave 0, 2 and 3.
        List<int> positions = [0, 1, 2, 3, 4, 0, 1, 2, 3, 4, RandomExtension.NextInt(0, 1), RandomExtension.NextInt(2, 4)];
        // The ratings run downwards from the star, so without the shuffle each star would play
        // position 0.
        positions.Shuffle();
        int strength = RandomExtension.NextInt(-1, 1);
        int star = RandomExtension.RollD100() <= 12 ? 5 : RandomExtension.NextInt(-2, 3);
        List<BasketballPlayer> team = [];
        for (int i = 0; i < TeamRatings.Length; i++)
        {
            // The first player takes the star bonus instead of the small scatter: 89 + 1 + 5 = 95
            // at best, while the last man can fall to 75 - 1 - 1 = 73.
            int rating = TeamRatings[i] + strength + (i == 0 ? star : RandomExtension.NextInt(-1, 1));
            BasketballPlayer player = CreatePlayer(positions[i], rating);
            // Numbered before he joins the team, because a player compared with himself would
            // never find a free number.
            GiveJerseyNumber(player, team);
            team.Add(player);
        }

        return team;
    }

    /// <summary>
    /// Lets most clubs, two by two, swap equally good backups of different positions. Without gaps in the rosters nobody would trade
    /// in the first season of a career.
    /// </summary>
    public static void LeaveGaps(List<List<BasketballPlayer>> teams)
    {
        for (int i = 1; i < teams.Count; i += 2)
        {
            // MinBy throws on an empty sequence of tuples, so some pair of backups must differ in
            // position. Teams from CreateTeam have three such backups each, which guarantees one.
            List<BasketballPlayer> first = teams[i - 1], second = teams[i];
            (BasketballPlayer given, BasketballPlayer received) = GetOnlyBackups(first)
                .SelectMany(given => GetOnlyBackups(second).Select(received => (given, received)))
                .Where(swap => swap.given.Position != swap.received.Position)
                .MinBy(swap => Math.Abs(swap.given.GetPlayerRating() - swap.received.GetPlayerRating()));
            if (RandomExtension.RollD100() <= GapsChance)
            {
                // Both numbers are drawn before the swap, while neither player is in the list he
                // is checked against.
                GiveJerseyNumber(given, second);
                GiveJerseyNumber(received, first);
                // Each club ends with one player at the position it gave away and at least three
                // at the one it received.
                first[first.IndexOf(given)] = received;
                second[second.IndexOf(received)] = given;
            }
        }
    }

    public List<BasketballPlayer> CreateLegends()
    {
        List<BasketballPlayer> legends = [];
        for (int i = 0; i < LegendsPerPosition * PositionsCount; i++)
        {
            // The era changes after each round of five positions: legends 0 to 4 share the first,
            // 5 to 9 the second, and with three eras number 15 returns to the first, as 15 / 5 % 3
            // is 0.
            Era era = sources.Eras[i / PositionsCount % sources.Eras.Count];
            BasketballPlayer legend = CreateLegend(i % PositionsCount, era);
            GiveJerseyNumber(legend, []);
            legend.UniqueId = $"legend_{i + 1:00}";
            legends.Add(legend);
        }

        return legends;
    }

    /// <summary>The weaker player of each position that has two.</summary>
    private static IEnumerable<BasketballPlayer> GetOnlyBackups(List<BasketballPlayer> team) =>
        team.GroupBy(player => player.Position).Where(group => group.Count() == 2).Select(group => group.MinBy(player => player.GetPlayerRating())!);

    private BasketballPlayer CreatePlayer(int position, int rating)
    {
        bool isRookie = rating < 84 && RandomExtension.RollD100() <= 16;
        int age = isRookie ? RandomExtension.NextInt(19, OldestRookie) : DrawAge(rating);
        // Someone of 30 who began at 20 has 10 seasons; 21 - 22 = -1 is raised to 2, so that only
        // rookies count a single season.
        int seasons = isRookie ? 1 : Math.Max(2, age - RandomExtension.NextInt(19, 22));
        PlayingStyle style = DrawStyle(position);
        // Style, age and seasons stay fixed during the search; the last number is drawn anew for
        // each career.
        BasketballPlayer player = FindRated(rating, () => CareerInventor.Invent(style, Today, position, age, seasons, rating, RandomExtension.NextDouble(0, 1.5)));
        player.PlayerLevel = isRookie ? SportsPlayer.PlayerLevelRookie : LevelOf(rating, player);
        player.Potential = DrawPotential(age);
        // Integer division rounds towards zero: a rating of 95 gives 7, 79 gives 0 and 75 gives
        // -2.
        player.AddPopularity((rating - 80) / 2);
        GiveName(player, _ => true);
        if (player.PlayerLevel == SportsPlayer.PlayerLevelAllStar)
        {
            GiveNickname(player, style);
        }

        // The better the rating, the earlier the pick: 85 stands for 21 and 75 for 51 before the
        // scatter of up to 12, and SetDraft clamps what falls outside the draft.
        SetDraft(player, Today.DraftYear - seasons, (FirstPickRating - rating) * 3 + RandomExtension.NextInt(-12, 12));
        return player;
    }

    private BasketballPlayer CreateLegend(int position, Era era)
    {
        int seasons = RandomExtension.NextInt(8, 11);
        int age = RandomExtension.NextInt(20, 21) + seasons;
        PlayingStyle style;
        BasketballPlayer legend;
        // Style and rating are drawn again in each round, age and seasons are not. Nothing limits
        // the rounds, so the sources must make four titles reachable.
        do
        {
            style = DrawStyle(position);
            int rating = RandomExtension.NextInt(91, 96);
            legend = FindRated(rating, () => CareerInventor.Invent(style, era, position, age, seasons, rating, RandomExtension.NextDouble(0.9, 1.4)));
        }
        while (legend.ListTitles.Count < LeastTitlesOfALegend);

        legend.PlayerLevel = SportsPlayer.PlayerLevelAllStar;
        legend.Potential = 3;
        legend.AddPopularity(20);
        GiveName(legend, name => name.Region == sources.Regions[0]);

        // A legend joins men's and women's leagues alike.
        legend.FirstName = legendFirstNames.Dequeue();
        GiveNickname(legend, style);
        SetDraft(legend, era.DraftYear + RandomExtension.NextInt(0, 7), RandomExtension.NextInt(1, 14));
        return legend;
    }

    /// <summary>Invents careers until one earns the rating; the closest one stands in when none does.</summary>
    private static BasketballPlayer FindRated(int rating, Func<BasketballPlayer> invent)
    {
        BasketballPlayer best = invent();
        // Stops at an exact match, and only a strictly closer career replaces the best: wanting
        // 85, the run 82, 88, 86 passes over 88 and takes 86.
        for (int i = 0; i < Tries && best.GetPlayerRating() != rating; i++)
        {
            BasketballPlayer candidate = invent();
            if (Math.Abs(candidate.GetPlayerRating() - rating) < Math.Abs(best.GetPlayerRating() - rating))
            {
                best = candidate;
            }
        }

        return best;
    }

    private static int DrawAge(int rating)
    {
        // A dice sum of 10 and a draw of 2 make 27. Low sums are raised to 21, and ratings from 86
        // up are kept between 22 and 33.
        int age = Math.Max(21, 15 + RandomExtension.RollDice(3, 6) + RandomExtension.NextInt(0, 3));
        return rating >= 86 ? Math.Clamp(age, 22, 33) : age;
    }

    /// <summary>
    /// The order of the cases matters: an 86 with an all-star title becomes an all-star before the
    /// elite case is reached.
    /// </summary>
    private static int LevelOf(int rating, BasketballPlayer player) => rating switch
    {
        >= 90 => SportsPlayer.PlayerLevelAllStar,
        _ when player.ListTitles.Contains(BasketballPlayer.TitleAllStar) => SportsPlayer.PlayerLevelAllStar,
        >= 85 => SportsPlayer.PlayerLevelElite,
        _ => SportsPlayer.PlayerLevelNormal,
    };

    private static int DrawPotential(int age) => age switch
    {
        <= 22 => RandomExtension.NextInt(3, 5),
        <= 24 => RandomExtension.NextInt(2, 4),
        <= 27 => RandomExtension.NextInt(1, 2),
        <= 30 => RandomExtension.NextInt(0, 1),
        _ => 0,
    };

    private static void SetDraft(BasketballPlayer player, int year, int pick)
    {
        // Clamped before the round is derived: 63 becomes pick 60 in round 2, -4 becomes pick 1 in
        // round 1.
        pick = Math.Clamp(pick, 1, 60);
        player.DraftYear = year;
        player.DraftPick = pick;
        player.DraftRound = pick <= 30 ? 1 : 2;
    }

    /// <summary>
    /// The player must not be in the team yet, and the team must leave some number free, or the
    /// loop never ends. The coin toss makes numbers up to 35 more frequent than higher ones.
    /// </summary>
    private static void GiveJerseyNumber(BasketballPlayer player, List<BasketballPlayer> team)
    {
        do
        {
            player.JerseyNumber = RandomExtension.NextInt(2, RandomExtension.GetRandomBool() ? 35 : 99);
        }
        while (team.Exists(mate => mate.JerseyNumber == player.JerseyNumber));
    }

    private static List<T> Shuffled<T>(IEnumerable<T> items)
    {
        List<T> list = [.. items];
        list.Shuffle();
        return list;
    }

    /// <summary>Most players have a style made for their position; a few come to it from another one.</summary>
    private PlayingStyle DrawStyle(int position)
    {
        // A style is usual for the position that stands first in its list. When the roll misses or
        // no usual style exists, any fitting one will do.
        List<PlayingStyle> fitting = sources.Styles.FindAll(style => style.Positions.Contains(position));
        List<PlayingStyle> usual = fitting.FindAll(style => style.Positions[0] == position);
        return (RandomExtension.RollD100() <= 70 ? usual.Sample() : null) ?? fitting.Sample() ?? sources.Styles[0];
    }

    /// <summary>Every surname is given once.</summary>
    private void GiveName(BasketballPlayer player, Predicate<(Region Region, string LastName)> isWanted)
    {
        // The list is shuffled, so the first match is a random one. Without a match the index is
        // -1 and the next line throws.
        int index = names.FindIndex(isWanted);
        (Region region, string lastName) = names[index];
        names.RemoveAt(index);
        player.Name = lastName;
        player.FirstName = region.FirstNames.Sample() ?? "";
        player.OriginCity = region.Cities.Sample();
    }

    private void GiveNickname(BasketballPlayer player, PlayingStyle style)
    {
        // Once the style's own nicknames are used up, those of any other style serve; when all are
        // gone the nickname stays empty.
        Queue<string>? left = nicknames[style].Count > 0 ? nicknames[style] : nicknames.Values.FirstOrDefault(queue => queue.Count > 0);
        player.Nickname = left?.Dequeue() ?? "";
    }
}
