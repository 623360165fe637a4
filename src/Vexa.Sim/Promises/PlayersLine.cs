/*
 * Measures whether a strategy or 20 more levels in one skill show in a player's own box score. Ask
 * plays one set of matches with an unchanged player, then one set for each row of Changes, and
 * compares the averages of the figure which that row counts. Play builds the player and both clubs
 * anew for each match, so no match or change carries over to the next. The pairs of clubs depend
 * on the match number alone, which makes them the same in all sets.
 */
using Strategy = Vexa.Game.Basketball.BasketballPlayer.IndividualStrategy;

namespace Vexa.Sim.Promises;

/// <summary>What he trains, wears or wants to be has to be seen in his own line.</summary>
internal static class PlayersLine
{
    private const int Matches = 1500;
    private const int Rating = 45;

    /// <summary>About what the best shoes add.</summary>
    private const int Better = Rating + 20;

    /// <summary>
    /// UpdateFromFranchisePlayer takes the levels in the order shooting, threes, rebounds, passing,
    /// defense. Each of those rows lifts one of them from 45 to 65 and leaves the others at 45, so
    /// the place of Better has to fit the sentence and the figure counted.
    /// </summary>
    private static readonly (string Sentence, Action<BasketballPlayer> Change, Func<BasketGameStats, int> Count)[] Changes =
    [
        ("\"Score more\": points a game", player => player.Strategy = Strategy.ScoreMore, line => line.PointsMade),
        ("\"Rebound more\": rebounds a game", player => player.Strategy = Strategy.ReboundMore, line => line.ReboundsMade),
        ("\"Pass more\": assists a game", player => player.Strategy = Strategy.PassMore, line => line.Assists),
        ("\"Defend more\": steals and blocks a game", player => player.Strategy = Strategy.DefendMore, line => line.Steals + line.Blocks),
        ("20 levels of shooting: points a game", player => player.UpdateFromFranchisePlayer(Better, Rating, Rating, Rating, Rating), line => line.PointsMade),
        ("20 levels of threes: threes a game", player => player.UpdateFromFranchisePlayer(Rating, Better, Rating, Rating, Rating), line => line.ThreePointsFGMade),
        ("20 levels of rebounds: rebounds a game", player => player.UpdateFromFranchisePlayer(Rating, Rating, Better, Rating, Rating), line => line.ReboundsMade),
        ("20 levels of passing: assists a game", player => player.UpdateFromFranchisePlayer(Rating, Rating, Rating, Better, Rating), line => line.Assists),
        ("20 levels of defense: steals and blocks a game", player => player.UpdateFromFranchisePlayer(Rating, Rating, Rating, Rating, Better), line => line.Steals + line.Blocks),
    ];

    public static async Task Ask(PromiseBook book)
    {
        SimulatedCareer career = await SimulatedCareer.Found(7, null, GameMode.MY_PLAYER);
        career.Use(() =>
        {
            BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
            // The unchanged player is measured once, and all rows are compared with these same
            // lines.
            List<BasketGameStats> usual = Play(season, _ => { });
            foreach ((string sentence, Action<BasketballPlayer> change, Func<BasketGameStats, int> count) in Changes)
            {
                book.Compare(sentence, Play(season, change).Average(count), usual.Average(count));
            }
        });
    }

    /// <summary>His lines of matches for all clubs in turn, in each of which he starts as a small forward.</summary>
    private static List<BasketGameStats> Play(BasketballSeason season, Action<BasketballPlayer> change)
    {
        List<BasketGameStats> lines = [];
        int clubs = season.ListTeams.Count;
        for (int match = 0; match < Matches; match++)
        {
            BasketballTeam own = RecordCopy.Of(season.ListTeams[match % clubs]);
            // The distance to the opponent grows by one after each round of clubs and stays
            // between 1 and clubs - 1, so no club meets itself. With 30 clubs, match 0 is club 0
            // against 1, match 29 is club 29 against 0, and match 30 is club 0 against 2. It takes
            // at least two clubs, or the remainder divides by zero.
            BasketballTeam other = RecordCopy.Of(season.ListTeams[(match + 1 + match / clubs % (clubs - 1)) % clubs]);
            BasketballPlayer player = BasketballPlayer.GeneratePlayer("Jo Ibarra", BasketballPlayer.PositionSmallForward, SportsPlayer.PlayerLevelNormal, 0);
            player.ResetAllCareerStatsForMyPlayer();
            // The equal levels have to come before the change, which would otherwise be
            // overwritten.
            player.UpdateFromFranchisePlayer(Rating, Rating, Rating, Rating, Rating);
            change(player);
            // The position serves as the index in the list, so he takes the place of whoever stood
            // there.
            own.ListPlayers[player.Position] = player;
            BasketballGame game = new(own, other, false, false);
            game.PlayToEnd();
            lines.Add(game.GetTeamStatsById(own.Id)[player.Id]);
        }

        return lines;
    }
}
