namespace Vexa.Game.Studio;

/// <summary>The energy of a mode: so many games a day. Another day, also an earlier one, begins with all of them.</summary>
[SavedRecord]
internal sealed class DailyGames
{
    private int day;
    private int begun;

    /// <summary>The day on which the game was found that isn't reported yet.</summary>
    private int found;

    public int GetLeft(int most) => Math.Max(0, most - (day == StudioClock.Today ? begun : 0));

    /// <exception cref="StudioRefusal">None are left today.</exception>
    public void Check(int most)
    {
        if (GetLeft(most) == 0)
        {
            throw new StudioRefusal("studio_refused_energy");
        }

        found = StudioClock.Today;
    }

    /// <summary>Counts one. Where an opponent waits until he is played, that is when the game is reported; it counts for the day on which he was found.</summary>
    /// <exception cref="StudioRefusal">None are left today.</exception>
    public void Begin(int most)
    {
        if (found is 0 || found >= StudioClock.Today)
        {
            Check(most);
            (begun, day) = (day == StudioClock.Today ? begun + 1 : 1, StudioClock.Today);
        }

        found = 0;
    }
}
