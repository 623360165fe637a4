namespace Vexa.Sim.Players;

/// <summary>
/// Books what each past season was worth, on the scale of the seasons to come: the clubs play one, and every career leads up to what its
/// player brought in it.
/// </summary>
internal static class PastValues
{
    private const int SeasonGames = 82;
    private const int FullGrownAge = 25;
    private const double GrowthOfAYear = 1.1;
    private const double LuckOfAYear = 0.9;

    /// <summary>What a season without a minute is worth.</summary>
    private const double LeastValue = -1.8;

    /// <summary>The legends are guests of the clubs, one at a time.</summary>
    public static void Book(List<List<BasketballPlayer>> teams, List<BasketballPlayer> legends)
    {
        PlaySeason([.. teams.Select(team => CreateClub(team, null))], teams.SelectMany(team => team));
        foreach (BasketballPlayer[] guests in legends.Chunk(teams.Count))
        {
            PlaySeason([.. teams.Select((team, index) => CreateClub(team, guests.ElementAtOrDefault(index)))], guests);
        }
    }

    /// <summary>Copies play, so that the players themselves keep their past.</summary>
    private static BasketballTeam CreateClub(List<BasketballPlayer> players, BasketballPlayer? guest)
    {
        BasketballTeam club = new("", RandomExtension.GenerateId(), "");
        club.SetListPlayers(players.Append(guest).OfType<BasketballPlayer>().Select(RecordCopy.Of).ToList());
        club.OrganizePositions();
        club.ChangeStrategy();
        return club;
    }

    private static void PlaySeason(List<BasketballTeam> clubs, IEnumerable<BasketballPlayer> players)
    {
        for (int day = 0; day < SeasonGames; day++)
        {
            clubs.Shuffle();
            for (int i = 1; i < clubs.Count; i += 2)
            {
                new BasketballGame(clubs[i - 1], clubs[i], false, false) { IsExhibition = true }.PlayToEnd();
            }
        }

        Dictionary<string, double> values = clubs.SelectMany(club => club.ListPlayers).ToDictionary(player => player.Id, player => player.GetSeasonWar());
        foreach (BasketballPlayer player in players)
        {
            BookCareer(player, values[player.Id]);
        }
    }

    private static void BookCareer(BasketballPlayer player, double value)
    {
        int seasons = player.SeasonsCount - 1;
        player.ListSeasonWars.Clear();
        for (int age = player.Age - seasons; age < player.Age; age++)
        {
            double growthLeft = GrowthOfAYear * Math.Max(0, Math.Min(FullGrownAge, player.Age) - age);
            player.ListSeasonWars.Add(Math.Max(LeastValue, value - growthLeft + RandomExtension.NextDouble(-LuckOfAYear, LuckOfAYear)));
        }
    }
}
