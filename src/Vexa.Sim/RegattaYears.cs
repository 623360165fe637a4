/*
 * Plays 22 seasons of the regatta for each of three training habits and prints how the trained
 * club fared. Run gives each habit a new folder, clock and world with the same number 7. Live then
 * repeats one round until enough seasons are noted: train with coins, train with points, vote, and
 * let six days pass. Train and ListPlayers go through StudioApi with the session that Live gets
 * after its login, so the login has to come first.
 */
using System.Globalization;

namespace Vexa.Sim;

/// <summary>Two years of the regatta, for who trains one club now and then, each week, and with all he has: it may win, but it has to lose, too.</summary>
internal static class RegattaYears
{
    private const int Seasons = 22;
    public const int DaysOfSeason = 33;
    private const string UsualClub = "voyagers";

    private static readonly (string Name, int Points, bool Votes)[] Habits = [("Only the regatta's coins", 0, false), ("A vote and 250 points a week", 250, true), ("A vote and 2,500 points a week", 2500, true)];

    /// <param name="club">The id of the one that is trained; nothing for the usual one.</param>
    public static async Task<int> Run(string? club)
    {
        foreach ((string name, int points, bool votes) in Habits)
        {
            string folder = Directory.CreateTempSubdirectory("vexa-regatta-").FullName;
            PassingClock clock = new();
            using (new GameWorld(folder, 7, clock).Enter())
            {
                Console.WriteLine(name);
                await Live(clock, club ?? UsualClub, points, votes);
                // Waiting saves are written while the world is still entered and its folder
                // exists; the folder is deleted only afterwards.
                SaveManager.WriteWaiting();
            }

            Directory.Delete(folder, recursive: true);
        }

        return 0;
    }

    private static async Task Live(PassingClock clock, string clubId, int points, bool votes)
    {
        await BackendAccount.Instance.Login();
        string? session = BackendAccount.Instance.GetSessionId();
        int shown = (await StudioApi.GetJourneyLeagueInfo(session))!.Season;
        // The variable shown is the next season to be noted, and last is the first one beyond the
        // run: starting at season 5, it ends once shown reaches 27.
        int last = shown + Seasons, titles = 0;
        while (shown < last)
        {
            await Train(session, clubId, 0, true);
            if (points > 0)
            {
                await Train(session, clubId, points, false);
            }

            if (votes)
            {
                await StudioApi.VoteForJourneyPlayerWeek(session, (await ListPlayers(session, clubId))[0].PlayerId);
            }

            // Six days: no week and no season's last day is missed.
            for (int day = 0; day < 6; day++)
            {
                clock.PassDay();
                JourneyLeagueInfo league = (await StudioApi.GetJourneyLeagueInfo(session))!;
                // A season is noted on its last day, when the standings are complete. Moving shown
                // past it keeps the same season from being counted twice.
                if (league.Day == DaysOfSeason && league.Season >= shown)
                {
                    shown = league.Season + 1;
                    JourneyTeam club = league.GetTeamById(clubId)!;
                    int place = league.GetStandings().IndexOf(club) + 1;
                    titles += place == 1 ? 1 : 0;
                    // The mean of each player's ratings first, then the mean of these over the
                    // whole club, not just the starters.
                    double rating = (await ListPlayers(session, clubId)).Average(player => Enumerable.Range(0, JourneyPlayer.RatingsCount).Average(player.GetRating));
                    // The number printed counts from 1, as shown has already moved on: with a
                    // start at 5 and last at 27, season 5 gives 22 - 27 + 6 = 1.
                    Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                        $"  season {Seasons - last + shown,2}: {club.Wins,2}-{club.Loses,-2} rank {place,2}, rated {rating:0}; {league.Newcomers} newcomers, gone after training: {league.ListGone.Count}; the best {league.GetStandings()[0].Wins}-{league.GetStandings()[0].Loses}"));
                }
            }
        }

        Console.WriteLine($"  {titles} of {Seasons} seasons won");
    }

    private static async Task<List<JourneyPlayer>> ListPlayers(string? session, string clubId) => (await StudioApi.GetJourneyTeamPlayers(session, clubId))!.ListPlayers;

    /// <summary>Whatever is cheapest among the starters, as long as there is money.</summary>
    private static async Task Train(string? session, string clubId, int points, bool isPaidInCoins)
    {
        // The players are fetched anew for each lesson, because the last one may have changed
        // which rating is lowest. Among the first five players, the lowest single rating is
        // trained, and the first one wins a tie. The loop ends when a lesson isn't granted, so
        // that refusal is what stops the spending.
        while (true)
        {
            (JourneyPlayer player, int rating) = (await ListPlayers(session, clubId)).Take(5).SelectMany(player => Enumerable.Range(0, JourneyPlayer.RatingsCount).Select(rating => (player, rating))).MinBy(lesson => lesson.player.GetRating(lesson.rating));
            if (await StudioApi.TrainJourneyPlayer(session, player.PlayerId, points, rating, isPaidInCoins) is not { Success: true } answer)
            {
                return;
            }

            // The next lesson is offered only what is left: of 250 points, an answer of 100 leaves
            // 150.
            points -= answer.Points;
        }
    }
}
