namespace Vexa.Game.Online;

/// <summary>A coach's season on the ranked ladder as it ended.</summary>
public sealed class MpPlayerSeasonHistoryEntry
{
    /// <summary>0 is the first season.</summary>
    public int SeasonIndex;

    public int Elo;
    public int LeagueIndex;
}
