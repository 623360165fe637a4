namespace Vexa.Game.Studio;

/// <summary>
/// All that the studio keeps of one player. Each mode has a record of its own in here, so that whatever a request changes is stored in one go.
/// </summary>
[SavedRecord]
internal sealed class StudioAccount
{
    public string Id = "";

    /// <summary>When he came first, as a day number. Weeks that are shown count from here.</summary>
    public int FirstDay = StudioClock.Today;
}
