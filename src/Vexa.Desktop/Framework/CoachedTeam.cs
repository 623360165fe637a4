namespace Vexa.Desktop.Framework;

/// <summary>The coach's team for the frame around the screens, which stands even when no career can be read.</summary>
public static class CoachedTeam
{
    /// <summary>Nothing without a career, while a worker changes it, and when the saves can't be reached.</summary>
    public static BasketballTeam? Find()
    {
        if (GameWorld.Current.IsBusy)
        {
            return null;
        }

        try
        {
            return BasketballDataContainer.Instance.GetSeason()?.GetTeamById(DataContainer.Instance.GetPlayerTeamId());
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            return null;
        }
    }
}
