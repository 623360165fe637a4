using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests;

public sealed class FxManagerTests
{
    [AvaloniaFact]
    public async Task Sounds_follow_the_setting_and_music_the_channels()
    {
        using DesktopWorld world = new();
        RecordingSpeaker speaker = new();
        FxManager manager = new() { OpenSpeaker = () => speaker, MusicFadeDuration = 0.02f };
        Assert.False(manager.LoadSoundSettings());
        manager.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        Assert.Empty(speaker.Clips);

        DataContainer.Instance.GetGameSettingsSync().HasSoundEnabled = true;
        Assert.True(manager.LoadSoundSettings());
        await speaker.Started.Task;
        await speaker.Reach(FxManager.RegularSnapshot.MenuMusic, 0);

        for (int i = 0; i < 50; i++)
        {
            manager.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        }

        Assert.All(speaker.Clips, clip => Assert.Contains(clip.Name, FxManager.PrimaryClickSounds));
        Assert.All(speaker.Clips, clip => Assert.InRange(clip.Pitch, 0.85f, 1.15f));
        Assert.All(speaker.Clips, clip => Assert.True(File.Exists(GameAssets.GetFilePath("Sounds/" + clip.Name))));

        speaker.Clips.Clear();
        manager.PlaySound(FxManager.AvailableSounds.CLICK, true);
        manager.PlaySound(FxManager.AvailableSounds.SOFT_CLICK, true);
        Assert.Single(speaker.Clips);

        manager.ChangeToGameSnapshot();
        manager.PlayMusicOnChannel(1, true);
        await speaker.Reach(FxManager.GameSnapshot.MenuMusic, FxManager.GameSnapshot.MatchMusic);
    }

    [AvaloniaFact]
    public async Task A_device_that_was_missing_is_heard_once_it_is_there()
    {
        using DesktopWorld world = new();
        GameSettings settings = DataContainer.Instance.GetGameSettingsSync();
        RecordingSpeaker speaker = new();
        bool hasDevice = false;
        FxManager manager = new() { OpenSpeaker = () => hasDevice ? speaker : throw new InvalidOperationException("No device.") };

        settings.HasSoundEnabled = true;
        manager.LoadSoundSettings();
        await Task.Delay(50);
        manager.PlaySound(FxManager.AvailableSounds.SUCCESS, false);
        Assert.Empty(speaker.Clips);

        hasDevice = true;
        settings.HasSoundEnabled = false;
        manager.LoadSoundSettings();
        settings.HasSoundEnabled = true;
        manager.LoadSoundSettings();
        await speaker.Started.Task.WaitAsync(TimeSpan.FromSeconds(10));
        manager.PlaySound(FxManager.AvailableSounds.SUCCESS, false);
        Assert.Single(speaker.Clips);
    }

    [AvaloniaFact]
    public async Task Music_goes_on_when_the_system_restarts_its_sound()
    {
        using DesktopWorld world = new();
        DataContainer.Instance.GetGameSettingsSync().HasSoundEnabled = true;
        Queue<RecordingSpeaker> speakers = new([new(), new()]);
        RecordingSpeaker[] opened = [.. speakers];
        FxManager manager = new() { OpenSpeaker = speakers.Dequeue, MusicFadeDuration = 0.02f, CarePause = TimeSpan.FromMilliseconds(20) };
        manager.LoadSoundSettings();
        await opened[0].Started.Task.WaitAsync(TimeSpan.FromSeconds(10));
        manager.PlayMusicOnChannel(2, false);

        opened[0].IsLost = true;
        await opened[1].Started.Task.WaitAsync(TimeSpan.FromSeconds(10));
        await Task.Delay(50);

        Assert.Equal(opened[0].Volumes, opened[1].Volumes);
        Assert.Equal(FxManager.RegularSnapshot.MatchMusic, opened[1].Volumes[2]);
    }

    private sealed class RecordingSpeaker : ISpeaker
    {
        public List<(string Name, float Pitch)> Clips { get; } = [];

        public float[] Volumes { get; } = new float[3];

        public TaskCompletionSource Started { get; } = new();

        public bool IsLost { get; set; }

        /// <summary>Music fades as fast as the machine has time for it.</summary>
        public async Task Reach(float menuMusic, float matchMusic)
        {
            for (int looks = 0; looks < 1000 && !(IsAt(0, menuMusic) && IsAt(1, matchMusic)); looks++)
            {
                await Task.Delay(10);
            }

            Assert.Equal(menuMusic, Volumes[0], 3);
            Assert.Equal(matchMusic, Volumes[1], 3);

            bool IsAt(int channel, float volume) => Math.Abs(Volumes[channel] - volume) < 0.0005f;
        }

        public void Load(string clip)
        {
        }

        public void Play(string clip, float pitch, float volume) => Clips.Add((clip, pitch));

        public void StartMusic(IReadOnlyList<string> clips) => Started.SetResult();

        public void SetMusicVolume(int channel, float volume) => Volumes[channel] = volume;

        public void StopMusic()
        {
        }

        public void Dispose()
        {
        }
    }
}
