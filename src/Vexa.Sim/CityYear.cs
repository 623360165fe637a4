/*
 * Measures by simulation how far a street club gets, and prints the results for a reader to judge.
 * Run first tries clubs with fixed ratings against tower guards and against each other, then lets
 * one club per habit live through all its days. LiveIn gives every such part its own temporary
 * folder, clock and GameWorld, so nothing carries over between them. Meet and CreateClub serve the
 * fixed ratings, Live the growing clubs.
 */
using System.Globalization;

namespace Vexa.Sim;

/// <summary>Two years of a street club, for who looks in now and then and for who plays all its games: it grows all the time, and still wants something.</summary>
internal static class CityYear
{
    private const int Days = 730;
    private const int Games = 1000;
    private const int BestLearned = 100;

    /// <summary>
    /// The last entry is Days itself, so the final state is told even if Days changes.
    /// </summary>
    private static readonly int[] ToldDays = [1, 7, 30, 60, 120, 180, 270, 365, 540, Days];

    /// <summary>League and tower games a day.</summary>
    private static readonly (string Name, int League, int Tower)[] Habits = [("Now and then", 3, 1), ("Every day", 6, 3), ("Everything", 10, 5)];

    public static async Task<int> Run()
    {
        Console.WriteLine("In the tower, for a club that has learned everything");
        await LiveIn(_ => ClimbTower());
        foreach ((string name, int league, int tower) in Habits)
        {
            Console.WriteLine(name);
            await LiveIn(clock => Live(clock, league, tower));
        }

        return 0;
    }

    /// <summary>Each in a world of its own, whose files are gone afterwards.</summary>
    private static async Task LiveIn(Func<PassingClock, Task> life)
    {
        string folder = Directory.CreateTempSubdirectory("vexa-city-").FullName;
        PassingClock clock = new();
        using (new GameWorld(folder, 7, clock).Enter())
        {
            await life(clock);
            // Waiting saves are written while the world is still entered and its folder exists;
            // after the using block the folder is deleted.
            SaveManager.WriteWaiting();
        }

        Directory.Delete(folder, recursive: true);
    }

    /// <summary>How high a club can climb that has learned everything: it stays about where it wins half.</summary>
    private static async Task ClimbTower()
    {
        for (int floor = 24; floor <= MpCityTeam.TopFloor; floor += 3)
        {
            // Guards gain 3 points a floor, so each printed line, three floors on, meets guards 9
            // points stronger; floor 24 stands 72 above FirstRating.
            int guards = MpCityTeam.FirstRating + 3 * floor;
            double wins = await Meet(_ => BestLearned, guards);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  floor {floor}, guards rated {guards,3}: {wins:0%}"));
        }

        foreach (int rating in new[] { 30, 60 })
        {
            Console.WriteLine($"Fifteen lessons more of one skill for all five, among clubs rated {rating}");
            for (int skill = 0; skill < MpCityPlayer.RatingsCount; skill++)
            {
                // Only the tested skill differs: among clubs rated 30, all five have 45 in it and
                // 30 in the rest. A share well above one half shows what that skill is worth.
                double wins = await Meet(index => index == skill ? rating + 15 : rating, rating);
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  skill {skill}: {wins:0%}"));
            }
        }
    }

    /// <summary>
    /// Both clubs are made anew for each game, so the share of wins, from 0 to 1, rests on many
    /// different pairs and not on one lucky club.
    /// </summary>
    private static async Task<double> Meet(Func<int, int> getRating, int others)
    {
        int won = 0;
        for (int game = 0; game < Games; game++)
        {
            won += (await CityMatch.Play(CreateClub(getRating), CreateClub(_ => others))).HasWon ? 1 : 0;
        }

        return (double)won / Games;
    }

    /// <summary>
    /// The invented ratings are all overwritten, skill by skill and alike for every player, so
    /// getRating alone sets the strength.
    /// </summary>
    private static MpCityTeam CreateClub(Func<int, int> getRating)
    {
        MpCityTeam club = StreetOwner.Invent();
        foreach (MpCityPlayer player in club.ListPlayers)
        {
            for (int skill = 0; skill < MpCityPlayer.RatingsCount; skill++)
            {
                player.SetRating(skill, getRating(skill));
            }
        }

        return club;
    }

    /// <summary>
    /// The counts run on from day 1 and aren't reset between the told days, so each line shows
    /// totals until then.
    /// </summary>
    private static async Task Live(PassingClock clock, int league, int tower)
    {
        StreetOwner owner = await StreetOwner.Begin();
        MpCityTeam club = owner.Club;
        int won = 0, played = 0, summits = 0;
        for (int day = 1; day <= Days; day++)
        {
            await owner.LiveDay(clock, league, tower, (_, isTower, hasWon) =>
            {
                // A summit is a tower game won while the club's current level is TopFloor at the
                // moment of this call, so one club can count many.
                summits += isTower && hasWon && club.TowerModeCurrentLevel == MpCityTeam.TopFloor ? 1 : 0;
                (won, played) = (won + (hasWon ? 1 : 0), played + 1);
            });
            if (ToldDays.Contains(day))
            {
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                    $"  day {day,3}: food {club.FoodLevel,2}, court {club.StadiumLevel,2}, training {club.TrainingFacilitiesLevel,2}; the five {club.GetRating(),3}; {club.LeaguePoints,5} points, tower {club.TowerModeCurrentLevel,2} (best {club.TowerModeMaxLevel}, won on top {summits} times); {won} of {played} games; left: {club.SoftCurrency} coins, {club.HardCurrency} gems, {club.TrainingPoints} training"));
            }
        }
    }
}
