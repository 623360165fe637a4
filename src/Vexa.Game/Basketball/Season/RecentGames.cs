namespace Vexa.Game.Basketball;

/// <summary>A player's last games, read from the stored days.</summary>
public static class RecentGames
{
    public const int ZonesCount = 9;

    private const int FirstZoneOfThrees = 7;
    private const double ClearlyDifferent = 0.05;
    private const double VeryDifferent = 0.15;

    /// <summary>The latest last. Reads on a worker, past the season's own cache.</summary>
    public static Task<List<BasketGameStats>> List(BasketballSeason season, string playerId, int count)
    {
        season.SaveGamedays();
        List<string> days = [.. season.ListGamedaysIds.Take(season.CurrentDay + 1)];
        return Task.Run(() =>
        {
            List<BasketGameStats> games = [];
            for (int day = days.Count - 1; day >= 0 && games.Count < count; day--)
            {
                BasketballGameDay? gameDay = DataContainer.Instance.GetGameDay<BasketballGameDay>(days[day]);
                if (gameDay?.ListGameScores.Select(score => FindLine(score, playerId)).FirstOrDefault(line => line is not null) is { } played && played.HasPlayed())
                {
                    games.Insert(0, played);
                }
            }

            return games;
        });
    }

    /// <summary>Made and taken shots in each zone, from the first to the ninth.</summary>
    public static (int Made, int Taken)[] CountShots(IEnumerable<BasketGameStats> games)
    {
        (int Made, int Taken)[] zones = new (int, int)[ZonesCount];
        foreach (int place in games.SelectMany(game => game.ListShotPositions))
        {
            bool isMade = place >= BasketGameStats.MadeShotOffset;
            int zone = (isMade ? place - BasketGameStats.MadeShotOffset : place) - 1;
            if (zone is >= 0 and < ZonesCount)
            {
                zones[zone] = (zones[zone].Made + (isMade ? 1 : 0), zones[zone].Taken + 1);
            }
        }

        return zones;
    }

    /// <summary>How a share of made shots compares with the league: from -2, far below, to 2, far above.</summary>
    public static int CompareWithLeague(int zone, double share)
    {
        double difference = share - (zone >= FirstZoneOfThrees ? BasketballPlayer.LeagueThreePoints : BasketballPlayer.LeagueTwoPoints);
        int distance = Math.Abs(difference) switch
        {
            < ClearlyDifferent => 0,
            < VeryDifferent => 1,
            _ => 2,
        };
        return Math.Sign(difference) * distance;
    }

    private static BasketGameStats? FindLine(BasketballGameScore score, string playerId) =>
        score.HomeTeamStats.GetValueOrDefault(playerId) ?? score.VisitorTeamStats.GetValueOrDefault(playerId);
}
