/// <summary>A coach who pays for lessons at the regatta, one after the other: his career and the studio each store a half of it.</summary>
internal static class Lessons
{
    public static async Task Take(string folder, long end)
    {
        using IDisposable entered = new GameWorld(folder).Enter();
        DataContainer.Instance.Open(GameType.Basketball);
        await BackendAccount.Instance.Login();
        await ServerRequests.FinishOpen();
        for (int lesson = 0; Environment.TickCount64 < end && await ServerRequests.Send(Ask(lesson)) == true; lesson++)
        {
            Console.WriteLine(DataContainer.Instance.GetSeason()!.GetTeamById<SportsTeam>(DataContainer.Instance.GetPlayerTeamId())!.TrainingPoints);
        }
    }

    private static JourneyLessonRequest Ask(int lesson) => new() { PlayerId = "voyagers-1", Rating = lesson % JourneyPlayer.RatingsCount };
}
