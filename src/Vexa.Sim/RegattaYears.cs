using System.Globalization;

namespace Vexa.Sim;

/// <summary>Two years of the regatta, for who trains one club now and then, each week, and with all he has: it may win, but it has to lose, too.</summary>
internal static class RegattaYears
{
    private const int Seasons = 22;
    private const int DaysOfSeason = 33;
    private const string Club = "voyagers";

    private static readonly (string Name, int Points, bool Votes)[] Habits = [("Only the regatta's coins", 0, false), ("A vote and 250 points a week", 250, true), ("A vote and 2,500 points a week", 2500, true)];

    public static async Task<int> Run()
    {
        foreach ((string name, int points, bool votes) in Habits)
        {
            string folder = Directory.CreateTempSubdirectory("vexa-regatta-").FullName;
            PassingClock clock = new();
            using (new GameWorld(folder, 7, clock).Enter())
            {
                Console.WriteLine(name);
                await Live(clock, points, votes);
                SaveManager.WriteWaiting();
            }

            Directory.Delete(folder, recursive: true);
        }

        return 0;
    }

    private static async Task Live(PassingClock clock, int points, bool votes)
    {
        await BackendAccount.Instance.Login();
        string? session = BackendAccount.Instance.GetSessionId();
        int shown = (await StudioApi.GetJourneyLeagueInfo(session))!.Season;
        int last = shown + Seasons;
        while (shown < last)
        {
            await Train(session, 0, true);
            if (points > 0)
            {
                await Train(session, points, false);
            }

            if (votes)
            {
                await StudioApi.VoteForJourneyPlayerWeek(session, (await ListPlayers(session))[0].playerId);
            }

            // Six days: no week and no season's last day is missed.
            for (int day = 0; day < 6; day++)
            {
                clock.PassDay();
                JourneyLeagueInfo league = (await StudioApi.GetJourneyLeagueInfo(session))!;
                if (league.Day == DaysOfSeason && league.Season >= shown)
                {
                    shown = league.Season + 1;
                    JourneyTeam club = league.GetTeamById(Club)!;
                    double rating = (await ListPlayers(session)).Average(player => Enumerable.Range(0, JourneyPlayer.RatingsCount).Average(player.GetRating));
                    Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                        $"  season {Seasons - last + shown,2}: {club.wins,2}-{club.loses,-2} rank {league.GetStandings().IndexOf(club) + 1,2}, rated {rating:0}; {league.Newcomers} newcomers, gone after training: {league.ListGone.Count}; the best {league.GetStandings()[0].wins}-{league.GetStandings()[0].loses}"));
                }
            }
        }
    }

    private static async Task<List<JourneyPlayer>> ListPlayers(string? session) => (await StudioApi.GetJourneyTeamPlayers(session, Club))!.ListPlayers;

    /// <summary>Whatever is cheapest among the starters, as long as there is money.</summary>
    private static async Task Train(string? session, int points, bool isPaidInCoins)
    {
        while (true)
        {
            (JourneyPlayer player, int rating) = (await ListPlayers(session)).Take(5).SelectMany(player => Enumerable.Range(0, JourneyPlayer.RatingsCount).Select(rating => (player, rating))).MinBy(lesson => lesson.player.GetRating(lesson.rating));
            if (await StudioApi.TrainJourneyPlayer(session, player.playerId, points, rating, isPaidInCoins) is not { success: true } answer)
            {
                return;
            }

            points -= answer.Points;
        }
    }
}
