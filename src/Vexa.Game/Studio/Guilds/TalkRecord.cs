namespace Vexa.Game.Studio;

/// <summary>What a player has said on the front steps lately.</summary>
[SavedRecord]
internal sealed class TalkRecord
{
    private const int Remembered = 6;

    /// <summary>The newest at the end.</summary>
    public List<SaidLine> Said = [];

    /// <summary>All that he ever said: the next answer is another one.</summary>
    public int Count;

    public void Say(string text)
    {
        Said.Add(new SaidLine(text, (long)TimeUtils.GetCurrentTimestamp(), Count++));
        Said.RemoveRange(0, Math.Max(0, Said.Count - Remembered));
    }

    /// <param name="Text">As he wrote it.</param>
    /// <param name="Time">In milliseconds since 1970.</param>
    /// <param name="Number">Of all his lines.</param>
    [SavedRecord]
    public sealed record SaidLine(string Text, long Time, int Number);
}
