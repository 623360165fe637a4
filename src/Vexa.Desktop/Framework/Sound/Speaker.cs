using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using SoundFlow.Abstracts.Devices;
using SoundFlow.Backends.MiniAudio;
using SoundFlow.Backends.MiniAudio.Devices;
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
    private const string Name = "Vexa";

    /// <summary>
    /// How much the device asks for at once: 30 ms. Linux has no more than that ready, Windows three times as much. Nothing is mixed while
    /// memory is collected, so there it is 75 ms: with less, the music stumbles at every new page.
    /// </summary>
    private static readonly uint PeriodInFrames = OperatingSystem.IsLinux() ? 2400u : 960u;

    /// <summary>A device asks for new sound many times a second, also while nothing plays.</summary>
    private const int LongestSilenceMs = 2000;

    /// <summary>The library weakens whatever stands in the middle by 3 dB, once in each player and once more in the mixer.</summary>
    private const float FullVolume = 2;

    private readonly MiniAudioEngine engine;
    private readonly AudioFormat format = new() { SampleRate = SampleRate, Channels = Channels, Format = SampleFormat.F32 };
    private readonly AudioPlaybackDevice device;
    private readonly ConcurrentDictionary<string, float[]> clips = new();

    /// <summary>A worker starts it while the window fades it.</summary>
    private readonly List<MusicLoop> music = [];

    private long lastAsked = Environment.TickCount64;

    /// <summary>Fails when the machine has no device that plays.</summary>
    public Speaker()
    {
        TellName();
        engine = new MiniAudioEngine();
        engine.AudioFramesRendered += (_, _) => Volatile.Write(ref lastAsked, Environment.TickCount64);
        device = engine.InitializePlaybackDevice(null, format, new MiniAudioDeviceConfig { PeriodSizeInFrames = PeriodInFrames, Pulse = new PulseSettings { StreamNamePlayback = Name } });
        device.MasterMixer.Volume = FullVolume;
        device.Start();
    }

    public bool IsLost => Environment.TickCount64 - Volatile.Read(ref lastAsked) > LongestSilenceMs;

    public void Load(string clip) => clips.GetOrAdd(clip, Read);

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
            List<SoundPlayer> players = [];
            foreach (string clip in clips)
            {
                MusicLoop loop = new(new StreamDataProvider(engine, format, Open(clip)), SampleRate * Channels);
                SoundPlayer player = new(engine, format, loop);
                player.PlaybackEnded += (_, _) => OnMusicEnded(player);
                device.MasterMixer.AddComponent(player);
                players.Add(player);
                music.Add(loop);
            }

            players.ForEach(player => player.Play());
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
            music.ForEach(loop => loop.End());
            music.Clear();
        }
    }

    public void Dispose()
    {
        device.Dispose();
        device.MasterMixer.Dispose();
        engine.Dispose();
    }

    /// <summary>Linux lists who plays under the name of his program, which may be that of the runtime.</summary>
    private static void TellName()
    {
        if (OperatingSystem.IsLinux())
        {
            _ = SetEnvironment("PULSE_PROP_application.name", Name, 0);
        }
    }

    /// <summary>What the runtime sets itself stays unseen by native code.</summary>
    [DllImport("libc", EntryPoint = "setenv")]
    private static extern int SetEnvironment(string name, string value, int overwrites);

    /// <summary>Called while the device still mixes it.</summary>
    private void OnMusicEnded(SoundPlayer player)
    {
        device.MasterMixer.RemoveComponent(player);
        Task.Run(player.Dispose);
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
