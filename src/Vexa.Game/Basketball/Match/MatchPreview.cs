using System.Globalization;

namespace Vexa.Game.Basketball;

/// <summary>
/// Who should win a game after what both teams have scored and allowed so far, and what the press makes of it. Before anybody has scored, it
/// looks at the starters.
/// </summary>
public sealed class MatchPreview
{
    /// <summary>The better five win about so many games in a hundred.</summary>
    private const int FirstDayShare = 62;

    /// <summary>A few clear wins prove little: to its games each team is given so many that nobody won.</summary>
    private const int EvenGames = 4;

    private const int UsualPoints = 100;
    private const int Percent = 100;

    /// <summary>How often the press also writes to the feed what it expects.</summary>
    private const int PostChance = 10;

    /// <summary>So many quotes beside each other say much the same.</summary>
    private const int AlikeQuotes = 15;

    /// <summary>Of the finals, when each has won three.</summary>
    private const int GamesBeforeTheLast = 6;

    /// <summary>Hardly any visitor has a smaller chance, or the home team: there the list of quotes begins and ends.</summary>
    private const int SmallestShare = 25;

    private MatchPreview(BasketballSeason season, BasketballTeam visitor, BasketballTeam home, int visitorWins, int homeWins)
    {
        bool isVisitorBetter = visitorWins > homeWins;
        (Winner, Loser) = isVisitorBetter ? (visitor, home) : (home, visitor);
        VisitorShare = visitorWins * Percent / (visitorWins + homeWins);
        WinnerShare = Math.Max(visitorWins, homeWins) * Percent / (visitorWins + homeWins);
        MediaQuotes quotes = GameAssets.Get<MediaQuotes>();

        // Every game of a night has its own reporter, and every night another.
        int turn = season.CurrentDay + Math.Max(0, season.ListTeams.IndexOf(home));
        Reporter = quotes.ListMediaQuotesReporter[turn % quotes.ListMediaQuotesReporter.Count];
        string quote = FindFinalsQuotes(season, quotes) is { } finals ? PutTeams(finals[season.CurrentDay % finals.Count])
            : (Homecoming.Find(season, home, visitor, season.CurrentDay) ?? Homecoming.Find(season, visitor, home, season.CurrentDay)) is var (player, formerClub, average)
            ? quotes.ListHomecomingQuotes[turn % quotes.ListHomecomingQuotes.Count].PutName("PLAYER", player.Name).PutName("CITY", formerClub.CityOrName()).PutName("AVERAGE", average.ToString("0.0", CultureInfo.InvariantCulture))
            : PutTeams(Pick(quotes.ListMediaQuotes, 5 * season.PlayoffsDay, turn));
        Quote = quote.ShowNames();
    }

    public BasketballTeam Winner { get; }

    public BasketballTeam Loser { get; }

    /// <summary>The visitor's chance, in percent.</summary>
    public int VisitorShare { get; }

    public int WinnerShare { get; }

    public string Quote { get; }

    public string Reporter { get; }

    /// <summary>The home team is the favorite when both are level.</summary>
    public static MatchPreview Of(BasketballSeason season, BasketballTeam visitor, BasketballTeam home)
    {
        if (season.CurrentDay == 0)
        {
            int visitorShare = visitor.GetProjectedWins() > home.GetProjectedWins() ? FirstDayShare : Percent - FirstDayShare;
            return new MatchPreview(season, visitor, home, visitorShare, Percent - visitorShare);
        }

        int visitorWins = ProjectWins(visitor);
        int homeWins = ProjectWins(home);
        return new MatchPreview(season, visitor, home, visitorWins, homeWins == visitorWins ? homeWins + 1 : homeWins);

        int ProjectWins(BasketballTeam team)
        {
            double share = BasketballGameHelper.GetPythagoreanProjection(team.PointsScored + EvenGames * UsualPoints, team.PointsAllowed + EvenGames * UsualPoints);
            return Math.Round(share * season.DaysInSeason, MidpointRounding.ToEven).TruncateToInt();
        }
    }

    /// <summary>Now and then somebody of the press posts what he expects. Nobody does before the first game.</summary>
    public void Announce(BasketballSeason season)
    {
        if (season.CurrentDay > 0 && RandomExtension.RollD100() < PostChance)
        {
            Career.Feed.AddMediaProjectionMessage(Winner, Loser);
        }
    }

    /// <summary>Nothing when it isn't a game of the finals.</summary>
    private List<string>? FindFinalsQuotes(BasketballSeason season, MediaQuotes quotes)
    {
        if (!season.IsInPlayoffs || season.CurrentPlayoffsStep != BasketballSeason.PlayoffsStep.Finale)
        {
            return null;
        }

        int played = new[] { Winner, Loser }.Sum(team => season.GetTeamStatsById(team.Id)?.PlayoffsWins ?? 0);
        return played == GamesBeforeTheLast ? quotes.ListGameSevenQuotes : quotes.ListFinalsQuotes;
    }

    private string PutTeams(string quote) => quote.PutName("WINNINGTEAM", Winner.CityOrName()).PutName("LOSINGTEAM", Loser.CityOrName());

    /// <summary>The surer the visitor and the later the playoffs, the further down the list. At its ends there are as many to choose from.</summary>
    private string Pick(List<string> list, int lateness, int turn)
    {
        double certainty = (double)(VisitorShare - SmallestShare) / (Percent - 2 * SmallestShare) * Percent;
        int entry = (int)((certainty + lateness) / (Percent + lateness) * list.Count);
        return list[Math.Clamp(entry - (AlikeQuotes / 2), 0, list.Count - AlikeQuotes) + (turn % AlikeQuotes)];
    }
}
