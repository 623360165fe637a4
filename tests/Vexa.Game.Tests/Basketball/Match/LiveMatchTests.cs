/*
 * Checks that a live match survives being stored, resumed, exported and handed back to the season.
 * Play runs a seeded match to its end, with or without stops, and returns its figures for
 * comparison. The season test follows the order that LiveMatch expects: Start makes copies of the
 * players, Resume picks the match up again, and TakeOver brings the results back to the season's
 * own players. Fields and Name read the stored numbers by reflection, so a numeric field added
 * later is checked as well.
 */
using System.Globalization;
using System.Reflection;

namespace Vexa.Game.Tests.Basketball;

public class LiveMatchTests
{
    private const string Key = "TEST_GAME";

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_match_that_is_stored_and_resumed_ends_as_if_it_had_never_stopped(ulong seed)
    {
        List<int> interrupted = Play(seed, stepsBetweenStops: 37);
        // The step count can't reach int.MaxValue, so this run is never stored and serves as the
        // reference.
        Assert.Equal(Play(seed, stepsBetweenStops: int.MaxValue), interrupted);
    }

    [Fact]
    public void What_is_told_of_a_match_is_what_its_box_score_says()
    {
        using TestWorld world = new();
        for (int match = 0; match < 10; match++)
        {
            BasketballGame game = MatchTeams.NewGame();
            game.ListPlays = [];
            game.PlayToEnd();

            List<MatchPlay> plays = game.ListPlays;
            // PlayerId is whoever the play is about and OtherPlayerId whoever had a part in it:
            // the passer of a basket, the blocker, the thief, the one who fouled or the rebounder
            // of a miss.
            foreach ((string id, BasketGameStats line) in game.HomeTeamStats.Concat(game.VisitorTeamStats))
            {
                Assert.Equal(line.PointsMade, plays.Where(play => play.PlayerId == id).Sum(play => play.Points));
                Assert.Equal(line.Assists, Count(MatchPlay.PlayKind.Basket));
                Assert.Equal(line.Blocks, Count(MatchPlay.PlayKind.Block));
                Assert.Equal(line.Steals, Count(MatchPlay.PlayKind.Steal));
                Assert.Equal(line.Fouls, Count(MatchPlay.PlayKind.FreeThrows));
                // Only an upper bound, because a rebound may be in the box score without a miss
                // that names the player.
                Assert.InRange(Count(MatchPlay.PlayKind.Miss), 0, line.ReboundsMade);

                int Count(MatchPlay.PlayKind kind) => plays.Count(play => play.Kind == kind && play.OtherPlayerId == id);
            }

            // Nobody plays on between the horn and the next quarter.
            List<MatchPlay> horns = plays.FindAll(play => play.Kind == MatchPlay.PlayKind.EndOfPeriod);
            // A horn carries the running total, so a quarter is its difference from the horn
            // before: totals of 20 and 45 would mean 20 and 25.
            Assert.Equal(game.ListQuarterHomeScores, horns.Select((horn, index) => horn.HomeScore - (index == 0 ? 0 : horns[index - 1].HomeScore)));
            Assert.DoesNotContain(plays, play => play.SecondsLeft == BasketballGame.QuarterDuration);
        }
    }

    [Fact]
    public void The_season_takes_over_what_the_match_changed_and_nothing_else()
    {
        using TestWorld world = new();
        BasketballTeam home = MatchTeams.Create("Home");
        BasketballTeam visitor = MatchTeams.Create("Visitor");
        BasketballGameScore scheduled = new();
        BasketballGame game = LiveMatch.Start(scheduled, home, visitor);
        BasketballPlayer player = home.ListPlayers[0];
        BasketballPlayer copy = game.HomeTeam.ListPlayers[0];
        Assert.Equal(player, copy);
        Assert.NotSame(player, copy);

        // Meanwhile the season's player trains and recovers, and the match must not undo it.
        player.TrainPlayer();
        player.ChangeMorale(90);
        // A match belongs to the scheduled game it was started for, and asking with another score
        // gives null.
        Assert.Null(LiveMatch.Resume(game, new BasketballGameScore(), home.ListPlayers));
        Assert.Same(game, LiveMatch.Resume(game, scheduled, home.ListPlayers));
        game.PlayToEnd();
        int moraleAfterwards = copy.Morale;
        // Once the match is over, resuming it must not bring the season's morale into the copy
        // again, or the effect of the result would be lost before TakeOver.
        Assert.Same(game, LiveMatch.Resume(game, scheduled, home.ListPlayers));
        Assert.Equal(moraleAfterwards, copy.Morale);
        LiveMatch.TakeOver(game, home.ListPlayers.Concat(visitor.ListPlayers));

        // The training done meanwhile is kept, the match counts once, and morale follows the
        // result.
        Assert.Equal((1, 1, game.WinnerTeam.Id == home.Id ? 100 : 80), (player.TrainingBonus, player.SeasonGames, player.Morale));
        // Marks each number of the copy with 77, so that after the takeover the mark shows which
        // fields were carried over. The conversion gives it the field's own type, int or double.
        foreach (FieldInfo field in Fields())
        {
            field.SetValue(copy, Convert.ChangeType(77, field.FieldType, CultureInfo.InvariantCulture));
        }

        player.TakeOverGame(copy);
        string[] changed = [.. Fields().Where(field => Convert.ToInt32(field.GetValue(player), CultureInfo.InvariantCulture) == 77).Select(Name).Order(StringComparer.Ordinal)];
        string[] expected = [.. Fields().Select(Name).Where(IsChangedByMatch).Order(StringComparer.Ordinal)];
        Assert.Equal(expected, changed);

        // The rule for a new field: a name beginning with Season or Max has to be taken over from
        // the match, another number must stay untouched unless it is listed here. SeasonsCount is
        // the exception among the first.
        static bool IsChangedByMatch(string name) =>
            (name.StartsWith("Season", StringComparison.Ordinal) && name != nameof(player.SeasonsCount)) || name.StartsWith("Max", StringComparison.Ordinal)
            || name is nameof(player.SeasonGames) or nameof(player.LastGameScore) or nameof(player.Morale) or nameof(player.Energy) or nameof(player.InjuryDays);
    }

    [Fact]
    public void A_match_in_an_exported_career_can_be_read()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        for (int i = 0; i < 40; i++)
        {
            game.PlayNextAction(null);
        }

        BasketballGame? read = JsonConverter.FromJson<BasketballGame>(JsonConverter.ToJson(game));
        // Were nothing read, the right side would consist of nulls and the comparison would fail.
        Assert.Equal((game.HomeTeamScore, game.HomeTeam.Id, game.ListGameActions.Count), (read?.HomeTeamScore, read?.HomeTeam.Id, read?.ListGameActions.Count));
        Assert.Equal(game.ListGameActions.Sum(action => action.Points), read?.ListGameActions.Sum(action => action.Points));
    }

    /// <summary>Every stored number of a player, those behind properties included.</summary>
    private static IEnumerable<FieldInfo> Fields()
    {
        // A derived type doesn't report the private fields of its base, so both types are asked,
        // each for its own fields only, which also keeps out duplicates.
        const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        return typeof(BasketballPlayer).GetFields(Own).Concat(typeof(SportsPlayer).GetFields(Own))
            .Where(field => field.FieldType == typeof(int) || field.FieldType == typeof(double));
    }

    /// <summary>
    /// The field behind an auto-property has the property's name in angle brackets at its front;
    /// the part between them is cut out, so that it can be compared with nameof.
    /// </summary>
    private static string Name(FieldInfo field) => field.Name.StartsWith('<') ? field.Name[1..field.Name.IndexOf('>')] : field.Name;

    /// <summary>
    /// The same seed gives both runs the same chances, so any difference in the result comes from
    /// storing.
    /// </summary>
    private static List<int> Play(ulong seed, int stepsBetweenStops)
    {
        using TestWorld world = new(seed);
        IDataSaver saver = DataContainer.Instance.DataSaver;
        BasketballGame game = MatchTeams.NewGame();
        for (int step = 1; !game.IsFinished; step++)
        {
            game.PlayNextAction(null);
            if (step % stepsBetweenStops == 0)
            {
                saver.Save(Key, game, false);
                BasketballGame stored = saver.Load<BasketballGame>(Key, false) ?? throw new InvalidOperationException("The match is gone.");
                Assert.NotSame(game, stored);
                game = stored;
                // After loading, the players on the floor must be the very objects in the roster.
                // As separate copies they would tire or get hurt without the team noticing.
                Assert.All(game.HomePlayersOnFloor, player => Assert.Contains(game.HomeTeam.ListPlayers, other => ReferenceEquals(other, player)));
            }
        }

        return [game.HomeTeamScore, game.VisitorTeamScore, .. game.HomeTeamStats.Values.Concat(game.VisitorTeamStats.Values)
            .SelectMany(line => new[] { line.PointsMade, line.ReboundsMade, line.Assists, line.Steals, line.PlusMinus })];
    }
}
