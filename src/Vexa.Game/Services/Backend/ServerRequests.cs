namespace Vexa.Game.Services;

/// <summary>Asks servers for what they mark by themselves, and goes on with what a crash or a silent server has left open.</summary>
public static class ServerRequests
{
    private static DataContainer Container => DataContainer.Instance;

    private static List<ServerRequest> Open => Container.GetGlobalPlayerProfile().ListOpenRequests;

    /// <summary>Whether the career got it; nothing when that is still open. It is asked again then, by the next attempt or the next start.</summary>
    public static async Task<bool?> Send(ServerRequest request)
    {
        string? gameId = Container.DataSaver.GetCurrentGameId();
        if (Open.Find(known => known.GameId == gameId && known.Subject == request.Subject) is { } same)
        {
            return await Finish(same);
        }

        request.GameId = gameId;
        Open.Add(request);
        try
        {
            await Container.DataSaver.SaveAsync(DataContainer.PrefsPlayerGlobal, Container.GetGlobalPlayerProfile(), false);
        }
        catch (SaveFileException)
        {
            // The player hears that it failed.
            Drop(request);
            throw;
        }

        return await Finish(request);
    }

    /// <summary>Asks again for all that is open in this career, and answers what has come.</summary>
    public static async Task<List<ServerRequest>> FinishOpen()
    {
        List<ServerRequest> given = [];
        foreach (ServerRequest request in Open.FindAll(known => known.GameId == Container.DataSaver.GetCurrentGameId()))
        {
            if (await Finish(request) == true)
            {
                given.Add(request);
            }
        }

        return given;
    }

    private static async Task<bool?> Finish(ServerRequest request)
    {
        if (await request.Ask() is not { } isGiven || request.GameId != Container.DataSaver.GetCurrentGameId())
        {
            return null;
        }

        if (!isGiven)
        {
            Drop(request);
            return false;
        }

        try
        {
            return CareerStep.Do(() => Close(request));
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            return null;
        }
    }

    /// <summary>What was refused stays refused: nobody may ask for it again later, when the disk has room or the player has money.</summary>
    private static void Drop(ServerRequest request)
    {
        Open.RemoveAll(known => known.Id == request.Id);
        Container.SaveGlobalPlayerProfile();
    }

    private static bool Close(ServerRequest request)
    {
        // Two clicks ask with one id, and both are answered.
        bool isBrought = Open.RemoveAll(known => known.Id == request.Id) > 0;
        if (isBrought)
        {
            request.Give();
        }

        Container.SaveGlobalPlayerProfile();
        return isBrought;
    }
}
