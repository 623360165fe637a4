using SoundFlow.Enums;
using SoundFlow.Interfaces;
using SoundFlow.Metadata.Models;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Music without an end. The last two seconds of a file are its first two again, so that it can jump back from one to the other without a
/// seam, to the very sample: a player that loops by itself only looks where it is now and then. A new volume is reached on a slope, because
/// a step would click.
/// </summary>
public sealed class MusicLoop : ISoundDataProvider
{
    private const int SeamSeconds = 1;

    private readonly ISoundDataProvider file;
    private readonly int start;
    private readonly int end;
    private int position;
    private float reachedVolume;
    private volatile float volume;
    private volatile bool isEnding;

    public MusicLoop(ISoundDataProvider file, int samplesInSecond)
    {
        this.file = file;
        start = SeamSeconds * samplesInSecond;
        end = file.Length - start;
    }

    public event EventHandler<EventArgs>? EndOfStreamReached
    {
        add => file.EndOfStreamReached += value;
        remove => file.EndOfStreamReached -= value;
    }

    public event EventHandler<PositionChangedEventArgs>? PositionChanged
    {
        add => file.PositionChanged += value;
        remove => file.PositionChanged -= value;
    }

    /// <summary>0 to 1; silent at first.</summary>
    public float Volume
    {
        get => volume;
        set => volume = value;
    }

    public int Position => position;

    public int Length => file.Length;

    public bool CanSeek => file.CanSeek;

    public SampleFormat SampleFormat => file.SampleFormat;

    public int SampleRate => file.SampleRate;

    public bool IsDisposed => file.IsDisposed;

    public SoundFormatInfo? FormatInfo => file.FormatInfo;

    /// <summary>Becomes silent, and then ends.</summary>
    public void End()
    {
        volume = 0;
        isEnding = true;
    }

    public int ReadBytes(Span<float> buffer)
    {
        if (volume == 0 && reachedVolume == 0)
        {
            // Nobody hears it: it waits, and the file isn't decoded for nothing.
            buffer.Clear();
            return isEnding ? 0 : buffer.Length;
        }

        int done = 0;
        while (done < buffer.Length)
        {
            if (position >= end)
            {
                Seek(start + position - end);
            }

            int read = file.ReadBytes(buffer[done..Math.Min(buffer.Length, done + end - position)]);
            if (read <= 0)
            {
                break;
            }

            position += read;
            done += read;
        }

        ApplyVolume(buffer[..done]);
        return done;
    }

    public void Seek(int offset)
    {
        file.Seek(offset);
        position = offset;
    }

    public void Dispose() => file.Dispose();

    private void ApplyVolume(Span<float> samples)
    {
        float before = reachedVolume;
        float target = volume;
        for (int i = 0; i < samples.Length; i++)
        {
            samples[i] *= before + (target - before) * (i + 1) / samples.Length;
        }

        reachedVolume = target;
    }
}
