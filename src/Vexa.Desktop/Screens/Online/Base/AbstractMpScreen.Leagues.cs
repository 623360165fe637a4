namespace Vexa.Desktop.Screens.Online;

/// <summary>What leagues of one's own need.</summary>
public abstract partial class AbstractMpScreen
{
    /// <summary>Sends the coach's team as it is now, and remembers when.</summary>
    protected static async Task<MpApiResponse?> BringLineup()
    {
        (string career, int year, int day) = (DataContainer.Instance.DataSaver.GetCurrentGameId() ?? "", playerProfile?.SeasonsCount ?? 0, season?.currentDay ?? 0);
        MpApiResponse? answer = await SaveTeam();
        if (answer is { success: true })
        {
            OnlineDiary.Open().BookLineup(career, year, day);
        }

        return answer;
    }
}
