using System.Collections.Concurrent;
using SoundFlow.Abstracts.Devices;
using SoundFlow.Backends.MiniAudio;
using SoundFlow.Components;
using SoundFlow.Enums;
using SoundFlow.Providers;
using SoundFlow.Structs;

namespace Vexa.Desktop.Framework;

/// <summary>The machine's sound device.</summary>
public sealed class Speaker : ISpeaker
{
    private const int SampleRate = 32000;
    private const int Channels = 2;
    private const int LongestClipSeconds = 10;

    private readonly MiniAudioEngine engine = new();
    private readonly AudioFormat format = new() { SampleRate = SampleRate, Channels = Channels, Format = SampleFormat.F32 };
    private readonly AudioPlaybackDevice device;
    private readonly ConcurrentDictionary<string, float[]> clips = new();

    /// <summary>A worker starts it while the window fades it.</summary>
    private readonly List<SoundPlayer> music = [];

    /// <summary>Fails when the machine has no device that plays.</summary>
    public Speaker()
    {
        device = engine.InitializePlaybackDevice(null, format, null!);
        device.Start();
    }

    public void Play(string clip, float pitch, float volume)
    {
        SoundPlayer player = new(engine, format, new RawDataProvider(Resample(clips.GetOrAdd(clip, Read), pitch), SampleRate)) { Volume = volume };
        player.PlaybackEnded += (_, _) => device.MasterMixer.RemoveComponent(player);
        device.MasterMixer.AddComponent(player);
        player.Play();
    }

    public void StartMusic(IReadOnlyList<string> clips)
    {
        lock (music)
        {
            StopMusic();
            foreach (string clip in clips)
            {
                MusicLoop loop = new(new StreamDataProvider(engine, format, Open(clip)), SampleRate * Channels);
                SoundPlayer player = new(engine, format, loop) { Volume = 0 };
                device.MasterMixer.AddComponent(player);
                music.Add(player);
            }

            music.ForEach(player => player.Play());
        }
    }

    public void SetMusicVolume(int channel, float volume)
    {
        lock (music)
        {
            if (channel < music.Count)
            {
                music[channel].Volume = volume;
            }
        }
    }

    public void StopMusic()
    {
        lock (music)
        {
            foreach (SoundPlayer player in music)
            {
                player.Stop();
                device.MasterMixer.RemoveComponent(player);
                player.DataProvider.Dispose();
                player.Dispose();
            }

            music.Clear();
        }
    }

    public void Dispose()
    {
        StopMusic();
        device.Dispose();
        engine.Dispose();
    }

    private static FileStream Open(string clip) => File.OpenRead(GameAssets.GetFilePath(Path.Combine("Sounds", clip)));

    private float[] Read(string clip)
    {
        using FileStream file = Open(clip);
        using StreamDataProvider provider = new(engine, format, file);
        float[] samples = new float[LongestClipSeconds * SampleRate * Channels];
        int length = 0;
        while (length < samples.Length && provider.ReadBytes(samples.AsSpan(length)) is > 0 and int read)
        {
            length += read;
        }

        return samples[..length];
    }

    private static float[] Resample(float[] samples, float pitch)
    {
        int frames = samples.Length / Channels;
        float[] result = new float[(frames / pitch).TruncateToInt() * Channels];
        for (int i = 0; i < result.Length; i++)
        {
            float position = i / Channels * pitch;
            int before = Math.Min(position.TruncateToInt(), frames - 1);
            int after = Math.Min(before + 1, frames - 1);
            float share = position - before;
            result[i] = samples[before * Channels + i % Channels] * (1 - share) + samples[after * Channels + i % Channels] * share;
        }

        return result;
    }
}
