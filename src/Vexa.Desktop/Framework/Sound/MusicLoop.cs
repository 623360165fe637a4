using SoundFlow.Enums;
using SoundFlow.Interfaces;
using SoundFlow.Metadata.Models;

namespace Vexa.Desktop.Framework;

/// <summary>
/// Music without an end. The last two seconds of a file are its first two again, so that it can jump back from one to the other without a
/// seam, to the very sample: a player that loops by itself only looks where it is now and then.
/// </summary>
public sealed class MusicLoop : ISoundDataProvider
{
    private const int SeamSeconds = 1;

    private readonly ISoundDataProvider file;
    private readonly int start;
    private readonly int end;
    private int position;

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

    public int Position => position;

    public int Length => file.Length;

    public bool CanSeek => file.CanSeek;

    public SampleFormat SampleFormat => file.SampleFormat;

    public int SampleRate => file.SampleRate;

    public bool IsDisposed => file.IsDisposed;

    public SoundFormatInfo? FormatInfo => file.FormatInfo;

    public int ReadBytes(Span<float> buffer)
    {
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

        return done;
    }

    public void Seek(int offset)
    {
        file.Seek(offset);
        position = offset;
    }

    public void Dispose() => file.Dispose();
}
