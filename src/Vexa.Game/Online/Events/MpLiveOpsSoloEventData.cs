namespace Vexa.Game.Online;

/// <summary>How far the player has come in an event that he plays alone. It is kept on this computer, for all careers.</summary>
[SavedRecord]
public sealed class MpLiveOpsSoloEventData
{
    public MpLiveOpsSoloEventData()
    {
    }

    public MpLiveOpsSoloEventData(LiveEvent liveEvent)
    {
        EventId = liveEvent.Id;
        RemainingEnergy = liveEvent.MaxEnergy;
        EndDate = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(liveEvent.EndDateTs), GameWorld.Current.Clock.LocalTimeZone).DateTime;
    }

    public string EventId = "";
    public int RemainingEnergy;
    public DateTime EndDate;
    public int CurrentScore;

    /// <summary>The last game was played.</summary>
    public bool IsOver;

    public bool CanBePlayed => RemainingEnergy > 0;

    /// <summary>A score below 0 costs the game and nothing else.</summary>
    public void OnGamePlayed(int score)
    {
        if (CanBePlayed)
        {
            CurrentScore += Math.Max(0, score);
            RemainingEnergy--;
            IsOver = RemainingEnergy == 0;
        }
    }
}
