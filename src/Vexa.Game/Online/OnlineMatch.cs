using System.Globalization;

namespace Vexa.Game.Online;

/// <summary>A match against another coach's team: played at once, on a worker, by a copy of the coach's team, so that his own stays as it is.</summary>
public sealed record OnlineMatch(BasketballGameScore Score, BasketballTeam Home, BasketballTeam Opponent)
{
    /// <summary>The match itself, with its plays. One that was played some time ago has only its score.</summary>
    public BasketballGame? Game { get; private init; }

    public int HomeScore => Score.FinalHomeTeamScore;

    public int VisitorScore => Score.FinalVisitorTeamScore;

    public bool HasWon => HomeScore > VisitorScore;

    /// <summary>The coach's best scorer, rebounder and passer, with what they have done; fewer when there is none.</summary>
    public IReadOnlyList<(BasketballPlayer Player, int Amount)> ListBest() =>
        [.. new[] { Score.GetBestScorerInTeam(Home, true), Score.GetBestRebounderInTeam(Home, true), Score.GetBestAssistsInTeam(Home, true) }
            .OfType<Pair<BasketballPlayer, int>>()
            .Select(best => (best.Item1, best.Item2))];

    /// <param name="coachTeam">Plays at home, as a copy.</param>
    /// <param name="opponent">Made for this match alone.</param>
    /// <param name="rules">Nothing for the usual ones.</param>
    /// <param name="isStreetGame">Five against five, up to 21.</param>
    /// <param name="guest">Joins the coach's copy for this match, and starts if he is good enough.</param>
    /// <param name="isEasy">The coach's players shoot a little better.</param>
    /// <param name="side">Whose team it is that the difficulty is for; the one at home, except in leagues.</param>
    public static Task<OnlineMatch> Play(
        BasketballTeam coachTeam, BasketballTeam opponent, BasketGameConfig? rules = null, bool isStreetGame = false, BasketballPlayer? guest = null, bool isEasy = false, CoachSide side = CoachSide.Home)
    {
        BasketballTeam home = TravelingTeam.Of(coachTeam);
        return Task.Run(() =>
        {
            if (guest is not null)
            {
                home.GiveUpNumber(guest.JerseyNumber);
                home.AddNewPlayer(RecordCopy.Of(guest));
                home.OrganizePositions();
            }

            if (!opponent.Color.Contains('#', StringComparison.Ordinal))
            {
                opponent.Color = "#" + opponent.Color;
            }

            TravelingTeam.Suit(opponent, home);

            BasketballGame game = new(home, opponent, isStreetGame, true) { CoachTeamId = side switch { CoachSide.Home => home.Id, CoachSide.Visitor => opponent.Id, _ => null }, IsEasyMode = isEasy, ListPlays = [] };
            if (rules is not null)
            {
                rules.IsStreetGame |= isStreetGame;
                game.InitGameConfig(rules, true);
            }

            game.PlayToEnd();
            BasketballGameScore score = new();
            score.InitFromGame(game);
            return new OnlineMatch(score, home, opponent) { Game = game };
        });
    }

    /// <summary>As the studio wants to be told a score: its reciprocal. Whoever stays without a point, as happens in the street, is written down with one.</summary>
    public static string Write(int score) => (1.0 / Math.Max(1, score)).ToString("G15", CultureInfo.InvariantCulture);

    /// <summary>Where the player's team plays.</summary>
    public enum CoachSide
    {
        Home,
        Visitor,
        Neither,
    }
}
