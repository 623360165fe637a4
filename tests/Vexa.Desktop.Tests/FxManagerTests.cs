/*
 * Checks how FxManager turns the sound setting into calls on an ISpeaker, with a recording double
 * in place of an audio device. Each test builds a DesktopWorld, hands its speakers to the manager
 * through OpenSpeaker, changes HasSoundEnabled on the shared settings and calls LoadSoundSettings
 * to apply it. Opening a device and moving the volumes take effect some time after that call, so
 * the tests poll with Wait.Until before they assert.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests;

public sealed class FxManagerTests
{
    [AvaloniaFact]
    public async Task Sounds_follow_the_setting_and_music_the_channels()
    {
        using DesktopWorld world = new();
        RecordingSpeaker speaker = new();
        // An hour between clicks is longer than the test can run, so a second click is sure to
        // fall within the pause.
        FxManager manager = new() { OpenSpeaker = () => speaker, MusicFadeDuration = 0.02f, ClickPause = TimeSpan.FromHours(1) };
        // With the setting still off, loading returns false and the sound asked for next must not
        // reach the speaker.
        Assert.False(manager.LoadSoundSettings());
        manager.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        Assert.Empty(speaker.Clips);

        DataContainer.Instance.GetGameSettingsSync().HasSoundEnabled = true;
        Assert.True(manager.LoadSoundSettings());
        // Waiting for the menu music's level also ensures that the speaker is open before the
        // sounds below are played.
        await speaker.Reach(FxManager.RegularSnapshot.MenuMusic, 0);

        // Clip and pitch may differ from one call to the next, so many plays are sampled; pitch
        // may stray 15 percent either way from 1.
        for (int i = 0; i < 50; i++)
        {
            manager.PlaySound(FxManager.AvailableSounds.SUCCESS, true);
        }

        Assert.All(speaker.Clips, clip => Assert.Contains(clip.Name, FxManager.PrimaryClickSounds));
        Assert.All(speaker.Clips, clip => Assert.InRange(clip.Pitch, 0.85f, 1.15f));
        Assert.All(speaker.Clips, clip => Assert.True(File.Exists(GameAssets.GetFilePath("Sounds/" + clip.Name))));

        speaker.Clips.Clear();
        // Both kinds of click share one pause, so of these two calls just one is recorded. The
        // list is cleared first to keep the earlier plays out of the count.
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
        int attempts = 0;
        FxManager manager = new()
        {
            OpenSpeaker = () =>
            {
                // Counted before the outcome is known, so failed openings count as well.
                attempts++;
                return hasDevice ? speaker : throw new InvalidOperationException("No device.");
            },
        };

        // The failure is reported as a toast, which needs a panel to land in; its arrival tells
        // the test that the first attempt is over.
        ToastService.Instance.Place = new Panel();
        settings.HasSoundEnabled = true;
        manager.LoadSoundSettings();
        await Wait.Until(() => ToastService.Instance.Place.Children.Count > 0);
        Assert.Equal(1, attempts);
        manager.PlaySound(FxManager.AvailableSounds.SUCCESS, false);
        Assert.Empty(speaker.Clips);

        hasDevice = true;
        await Wait.Until(() =>
        {
            // More than once, where the news of the first failure is still on its way.
            settings.HasSoundEnabled = false;
            manager.LoadSoundSettings();
            settings.HasSoundEnabled = true;
            manager.LoadSoundSettings();
            return attempts > 1;
        });
        // The attempt is counted before the speaker is handed over, so its start has to be awaited
        // separately.
        await Wait.Until(() => speaker.IsStarted);
        manager.PlaySound(FxManager.AvailableSounds.SUCCESS, false);
        Assert.Single(speaker.Clips);
    }

    [AvaloniaFact]
    public async Task Music_goes_on_when_the_system_restarts_its_sound()
    {
        using DesktopWorld world = new();
        DataContainer.Instance.GetGameSettingsSync().HasSoundEnabled = true;
        // Each opening takes the next speaker, and a third would throw on the empty queue. The
        // array keeps both within reach after they are dequeued.
        Queue<RecordingSpeaker> speakers = new([new(), new()]);
        RecordingSpeaker[] opened = [.. speakers];
        FxManager manager = new() { OpenSpeaker = speakers.Dequeue, MusicFadeDuration = 0.02f, CarePause = TimeSpan.FromMilliseconds(20) };
        manager.LoadSoundSettings();
        await Wait.Until(() => opened[0].IsStarted);
        manager.PlayMusicOnChannel(2, false);

        // No call to the manager follows, so it has to notice the loss by itself, which the short
        // CarePause makes quick.
        opened[0].IsLost = true;
        await Wait.Until(() => opened[1].Volumes[2] > 0);

        // Whole arrays are compared: channels 0 and 1 must carry over to the new speaker as well
        // as channel 2.
        Assert.Equal(opened[0].Volumes, opened[1].Volumes);
        Assert.Equal(FxManager.RegularSnapshot.MatchMusic, opened[1].Volumes[2]);
    }

    [AvaloniaFact]
    public async Task Silence_needs_no_device()
    {
        using DesktopWorld world = new();
        GameSettings settings = DataContainer.Instance.GetGameSettingsSync();
        Queue<RecordingSpeaker> speakers = new([new(), new()]);
        RecordingSpeaker[] opened = [.. speakers];
        FxManager manager = new() { OpenSpeaker = speakers.Dequeue, CarePause = TimeSpan.FromMilliseconds(20) };
        settings.HasSoundEnabled = true;
        manager.LoadSoundSettings();
        await Wait.Until(() => opened[0].IsStarted);

        // Switching off must dispose of the open speaker, and switching on again must open the
        // second one instead of reusing the first.
        settings.HasSoundEnabled = false;
        manager.LoadSoundSettings();
        await Wait.Until(() => opened[0].IsClosed);

        settings.HasSoundEnabled = true;
        manager.LoadSoundSettings();
        await Wait.Until(() => opened[1].IsStarted);
    }

    private sealed class RecordingSpeaker : ISpeaker
    {
        public List<(string Name, float Pitch)> Clips { get; } = [];

        /// <summary>
        /// Last volume set for each channel, by index; a channel outside 0 to 2 would throw.
        /// </summary>
        public float[] Volumes { get; } = new float[3];

        public bool IsStarted { get; private set; }

        /// <summary>
        /// Set by a test to play the part of a device that has gone away.
        /// </summary>
        public bool IsLost { get; set; }

        public bool IsClosed { get; private set; }

        /// <summary>Music fades as fast as the machine has time for it.</summary>
        public Task Reach(float menuMusic, float matchMusic)
        {
            // Polls until both channels are within 0.0005 of their targets, so 0.4996 counts as
            // 0.5 but 0.499 does not. Channel 2 is not looked at.
            return Wait.Until(() => IsAt(0, menuMusic) && IsAt(1, matchMusic));

            bool IsAt(int channel, float volume) => Math.Abs(Volumes[channel] - volume) < 0.0005f;
        }

        public void Load(string clip)
        {
        }

        public void Play(string clip, float pitch, float volume) => Clips.Add((clip, pitch));

        public void StartMusic(IReadOnlyList<string> clips) => IsStarted = true;

        public void SetMusicVolume(int channel, float volume) => Volumes[channel] = volume;

        public void StopMusic()
        {
        }

        public void Dispose() => IsClosed = true;
    }
}
