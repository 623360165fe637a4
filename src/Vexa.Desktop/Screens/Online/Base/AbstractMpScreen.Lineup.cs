namespace Vexa.Desktop.Screens.Online;

/// <summary>The team that others play against.</summary>
public abstract partial class AbstractMpScreen
{
    protected static string CareerId => DataContainer.Instance.DataSaver.GetCurrentGameId() ?? "";

    /// <summary>Sends the coach's team as it is now, and remembers when.</summary>
    protected static async Task<MpApiResponse?> BringLineup()
    {
        (string career, int year, int day) = (CareerId, PlayerProfile?.SeasonsCount ?? 0, Season?.CurrentDay ?? 0);
        MpApiResponse? answer = await SaveTeam();
        if (answer is { Success: true })
        {
            OnlineDiary.Open().BookLineup(career, year, day);
        }

        return answer;
    }

    /// <summary>Opponents are as strong as the club that the studio knows: whoever has come from another career brings his own first.</summary>
    private static async Task BringOwnClub()
    {
        if (OnlineDiary.Open().LineupCareer != CareerId && Season is { } current && CareerGates.CanPlayMp(current))
        {
            await BringLineup();
        }
    }
}
