using SoundFlow.Providers;

namespace Vexa.Desktop.Tests;

public sealed class MusicLoopTests
{
    [Fact]
    public void Music_jumps_back_to_the_very_sample_however_much_is_read_at_once()
    {
        const int Second = 10;
        float[] tape = [.. Enumerable.Range(0, 40).Select(i => (float)i)];
        using MusicLoop loop = new(new RawDataProvider([.. tape, .. tape[..(2 * Second)]], 8000), Second);
        float[] heard = new float[130];

        for (int start = 0; start < heard.Length; start += 13)
        {
            Assert.Equal(13, loop.ReadBytes(heard.AsSpan(start, 13)));
        }

        Assert.Equal(Enumerable.Range(0, heard.Length).Select(i => tape[i % tape.Length]), heard);
    }
}
