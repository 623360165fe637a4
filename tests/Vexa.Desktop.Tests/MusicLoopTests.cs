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
        loop.Volume = 1;
        loop.ReadBytes(heard.AsSpan(0, 40));

        for (int start = 0; start < heard.Length; start += 13)
        {
            Assert.Equal(13, loop.ReadBytes(heard.AsSpan(start, 13)));
        }

        Assert.Equal(Enumerable.Range(0, heard.Length).Select(i => tape[i % tape.Length]), heard);
    }

    [Fact]
    public void Music_that_nobody_hears_waits()
    {
        using MusicLoop loop = new(new RawDataProvider([.. Enumerable.Range(1, 400).Select(i => (float)i)], 8000), 10);
        float[] heard = [5, 5];

        Assert.Equal(2, loop.ReadBytes(heard));

        Assert.Equal([0, 0], heard);
        loop.Volume = 1;
        loop.ReadBytes(heard);
        Assert.Equal([0.5f, 2], heard);
    }

    [Fact]
    public void A_new_volume_is_reached_without_a_step_and_music_ends_in_silence()
    {
        using MusicLoop loop = new(new RawDataProvider([.. Enumerable.Repeat(1f, 400)], 8000), 10) { Volume = 1 };
        float[] heard = new float[150];
        loop.ReadBytes(heard.AsSpan(0, 50));
        loop.ReadBytes(heard.AsSpan(50, 50));
        loop.End();
        loop.ReadBytes(heard.AsSpan(100, 50));

        Assert.All(heard.Zip(heard.Skip(1)), pair => Assert.InRange(pair.Second - pair.First, -0.03f, 0.03f));
        Assert.Equal(1, heard[75]);
        Assert.Equal(0, heard[^1]);
        Assert.Equal(0, loop.ReadBytes(heard));
    }
}
