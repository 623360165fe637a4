/*
 * Plays batches of dungeon matches between equally rated clubs and prints what a change to one of
 * them brings in average margin and share of wins. Run lists the variants, has Measure play them
 * at the three ratings in parallel, and prints one row for each variant. Measure and MeetEquals
 * enter a GameWorld of their own and set a MemorySaver before they create any team, and that order
 * has to stay. CreateTeam builds the clubs that Measure compares.
 */
using System.Globalization;

namespace Vexa.Sim;

/// <summary>
/// Shows what one buys below the arena: a club plays an equal one that has learned ten points more of one skill, or that brings a thing along.
/// The training page tells what comes out here.
/// </summary>
internal static class DungeonWorth
{
    private const int Teams = 60;
    private const int MatchesOfTeam = 20;
    private const int Lesson = 10;

    private static readonly int[] Ratings = [15, 40, 70];
    /// <summary>
    /// A name's place here is the index handed to GetRatingByIndex and SetRatingByIndex, so a new
    /// order would put figures beside the wrong skill.
    /// </summary>
    private static readonly string[] Skills = ["Shooting", "Three-pointers", "Rebounds", "Passing", "Defense"];

    public static int Run()
    {
        List<DungeonItem> whistles = GameAssets.Get<DungeonItemsMetadatas>().ListItems.FindAll(item => item.Type == DungeonItem.BonusType.GameModifier);
        // The rows with a whistle also add the lesson to everything, so their gain shows against
        // "Everything", not against "Nothing". Shooting can stand for all ratings there because
        // CreateTeam has just set them all to the same number.
        List<(string Name, Action<CompactPlayer>? Teach, int? Rule)> tried =
        [
            ("Nothing", null, null),
            .. Skills.Select((skill, index) => (skill, (Action<CompactPlayer>?)(player => player.SetRatingByIndex(index, player.GetRatingByIndex(index) + Lesson)), (int?)null)),
            ("Everything", player => player.SetAllStatsToX(player.Shooting + Lesson), null),
            .. whistles.Select(whistle => ("  with " + whistle.Name, (Action<CompactPlayer>?)(player => player.SetAllStatsToX(player.Shooting + Lesson)), (int?)whistle.GameModifier)),
        ];
        (double Margin, double Wins)[] effects = new (double, double)[tried.Count * Ratings.Length];
        // One flat index holds both row and rating: i = 7 gives 7 % 3 = 1, rating 40, and 7 / 3 =
        // 2, "Three-pointers", with seed 8. An iteration writes only to its own slot, so no lock
        // is needed.
        Parallel.For(0, effects.Length, i => effects[i] = Measure(Ratings[i % Ratings.Length], tried[i / Ratings.Length].Teach, tried[i / Ratings.Length].Rule, (ulong)i + 1));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"A new club wins {MeetEquals():0%} against teams that are rated as it is."));
        Console.WriteLine($"Ten more for all ten, in points a match and games won, among clubs rated {string.Join(", ", Ratings)}");
        foreach ((int place, (string name, _, _)) in tried.Index())
        {
            string figures = string.Join("   ", Ratings.Select((_, i) => effects[place * Ratings.Length + i]).Select(effect => string.Create(CultureInfo.InvariantCulture, $"{effect.Margin,5:0.0} {effect.Wins,4:0%}")));
            Console.WriteLine($"  {name,-28} {figures}");
        }

        return 0;
    }

    /// <summary>As it comes, without a lesson.</summary>
    private static double MeetEquals()
    {
        using IDisposable entered = new GameWorld("", 1).Enter();
        DataContainer.Instance.DataSaver = new MemorySaver();
        int wins = 0;
        for (int i = 0; i < Teams * MatchesOfTeam; i++)
        {
            DungeonTeam club = DungeonTeam.Create(new BasketballTeam("Here", "Pupils", "#336699"));
            // The step follows from the first player's shooting: 15 gives step 14.
            DungeonLevel level = new() { StepIndex = club.ListPlayers[0].Shooting - 1 };
            BasketballGame game = FriendlyMatch.InTheDungeon(club.CreateRunTeam(), level.GenerateTeam(), []);
            game.PlayToEnd();
            wins += game.HomeTeamScore > game.VisitorTeamScore ? 1 : 0;
        }

        return (double)wins / (Teams * MatchesOfTeam);
    }

    private static (double Margin, double Wins) Measure(int rating, Action<CompactPlayer>? teach, int? rule, ulong seed)
    {
        using IDisposable entered = new GameWorld("", seed).Enter();
        DataContainer.Instance.DataSaver = new MemorySaver();
        int margin = 0, wins = 0;
        for (int i = 0; i < Teams; i++)
        {
            (BasketballTeam pupils, BasketballTeam others) = (CreateTeam(rating, teach), CreateTeam(rating, null));
            for (int match = 0; match < MatchesOfTeam; match++)
            {
                // Copies go into the match, so that the next one starts from the same two clubs
                // again.
                BasketballGame game = FriendlyMatch.InTheDungeon(RecordCopy.Of(pupils), RecordCopy.Of(others), rule is { } code ? [code] : []);
                game.PlayToEnd();
                margin += game.HomeTeamScore - game.VisitorTeamScore;
                // The winner is known by its id, since the team that played is a copy and not the
                // object in pupils.
                wins += game.WinnerTeam?.Id == pupils.Id ? 1 : 0;
            }
        }

        return ((double)margin / (Teams * MatchesOfTeam), (double)wins / (Teams * MatchesOfTeam));
    }

    private static BasketballTeam CreateTeam(int rating, Action<CompactPlayer>? teach)
    {
        DungeonTeam club = DungeonTeam.Create(new BasketballTeam("Here", "Pupils", "#336699"));
        club.ListPlayers.ForEach(player => player.SetAllStatsToX(rating));
        // This must follow the levelling above, because a lesson adds to the ratings it finds: 40
        // becomes 50. Without a lesson nothing happens.
        club.ListPlayers.ForEach(player => teach?.Invoke(player));
        BasketballTeam team = club.CreateRunTeam();
        // Both clubs are built from the same name and colour; an id of its own lets Measure tell
        // which of them won.
        team.Id = RandomExtension.GenerateId();
        return team;
    }
}
