namespace Vexa.Game.Online;

/// <summary>What a coach has done online so far.</summary>
public sealed class MpPlayerHistoryEntry : MpApiResponse
{
    public List<MpPlayerSeasonHistoryEntry>? ListSeasons;
    public List<MpHistoryEntry>? ListTitles;
}
