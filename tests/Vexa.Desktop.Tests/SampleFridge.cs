/*
 * Founds three custom leagues on the studio's API and opens one of them. HangUp moves the coach
 * in, calls Found for each league if he has none, and copies the list to the cache. Play goes
 * through HangUp too, then looks its league up by name.
 */
namespace Vexa.Desktop.Tests;

/// <summary>Leagues of one's own: one that runs, one that waits for clubs, and one that is over.</summary>
internal static class SampleFridge
{
    private const int DaysPlayed = 4;

    private static string? Session => BackendAccount.Instance.GetSessionId();

    public static INavigationArgs? HangUp()
    {
        SampleStreet.MoveIn();
        Task.Run(async () =>
        {
            if ((await StudioApi.GetMyLeagues(Session))!.ListLeagues.Count == 0)
            {
                // The last number is how often the league is advanced: 7 times here, 1 + 4 = 5 for
                // the next, and 0 for the one that still waits for clubs.
                await Found("Half a Lemon", 6, -1, 7);
                await Found("Friday Leftovers", 8, 3, 1 + DaysPlayed);
                await Found("Sunday Soup", 10, 4, 0);
            }

            StudioCache.GetInstance().StoreCustomLeagues((await StudioApi.GetMyLeagues(Session))!.ListLeagues);
        }).Wait();
        return null;
    }

    /// <summary>The fifth day of eight.</summary>
    public static MpCustomLeagueDetailsArgs Play() => Open("Friday Leftovers");

    private static MpCustomLeagueDetailsArgs Open(string name)
    {
        HangUp();
        return new MpCustomLeagueDetailsArgs(Task.Run(() => StudioApi.GetMyLeagues(Session)).Result!.ListLeagues.Find(league => league.LeagueName == name)!.LeagueId);
    }

    private static async Task Found(string name, int size, int rule, int days)
    {
        await StudioApi.CreateCustomLeague(Session, name, size, size, false, rule);
        // Creating returns no id that is used here, so the first league in the list is taken as
        // the new one. This relies on the newest coming first.
        string id = (await StudioApi.GetMyLeagues(Session))!.ListLeagues[0].LeagueId;
        if (days > 0)
        {
            await StudioApi.FillWithAiParticipants(Session, id);
            await StudioApi.StartLeague(Session, id);
        }

        for (int day = 0; day < days; day++)
        {
            await StudioApi.AdminAdvanceLeague(Session, id);
        }
    }
}
