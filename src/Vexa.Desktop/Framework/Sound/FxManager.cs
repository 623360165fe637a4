namespace Vexa.Desktop.Framework;

/// <summary>
/// Sounds and music. All music channels play together and their volume selects what is heard: 0 belongs to the menus, 1 and 2 to the
/// match. Without a device, or switched off, everything here does nothing. Chance is drawn aside from the career's, which must not
/// depend on clicks.
/// </summary>
public sealed class FxManager
{
    private const float LowestPitch = 0.85f;
    private const float HighestPitch = 1.15f;
    private const int FadeSteps = 30;

    /// <summary>A system that restarts its sound is back within seconds.</summary>
    private const int AttemptsToReopen = 30;

    private readonly MusicChannel[] listBgmChannels = [new(), new(), new()];
    private MixerState mixer = RegularSnapshot;
    private Task<ISpeaker>? opening;
    private ISpeaker? speaker;
    private bool isSoundEnabled;
    private int lastMixerChange;
    private long? lastClick;
    private string? lastClip;

    public enum AvailableSounds
    {
        CLICK,
        SOFT_CLICK,
        PRIMARY_CLICK,
        SUCCESS,
        TRAINING,
    }

    public static FxManager Instance => GameWorld.Current.Single<FxManager>();

    public static MixerState RegularSnapshot { get; } = new(0.5f, 0.5f, 0.7f);

    public static MixerState GameSnapshot { get; } = new(0, 0.5f, 0.8f);

    public static MixerState PostGameSnapshot { get; } = new(0.2f, 0.2f, 0.8f);

    public static IReadOnlyList<string> BackgroundMusics { get; } = ["music_menu.mp3", "music_crowd.mp3", "music_match.mp3"];

    public static IReadOnlyList<string> BasketSounds { get; } = ["basket_1.mp3", "basket_2.mp3", "basket_3.mp3"];

    public static IReadOnlyList<string> MissSounds { get; } = ["rim.mp3", "rim_2.mp3", "rim_3.mp3", "rim_4.mp3", "rim_5.mp3"];

    public static IReadOnlyList<string> CourtMessageSounds { get; } = ["message_1.mp3", "message_2.mp3", "message_3.mp3"];

    public static IReadOnlyList<string> VictorySounds { get; } = ["victory_1.mp3", "victory_2.mp3", "victory_3.mp3"];

    public static IReadOnlyList<string> ClickSounds { get; } = ["click_1.wav", "click_2.wav", "click_3.wav"];

    public static IReadOnlyList<string> SoftClickSounds { get; } = ["soft_click_1.wav", "soft_click_2.wav", "soft_click_3.wav"];

    public static IReadOnlyList<string> PrimaryClickSounds { get; } = ["primary_click_1.wav", "primary_click_2.wav", "primary_click_3.wav"];

    public float MusicFadeDuration { get; init; } = 1.5f;

    /// <summary>Two clicks are heard as one within this time.</summary>
    public TimeSpan ClickPause { get; init; } = TimeSpan.FromMilliseconds(60);

    /// <summary>How often the device is looked after.</summary>
    public TimeSpan CarePause { get; init; } = TimeSpan.FromSeconds(2);

    /// <summary>Opens the sound device; fails when there is none.</summary>
    public Func<ISpeaker> OpenSpeaker { get; init; } = static () => new Speaker();

    public static GameSettings GetGameSettings() => DataContainer.Instance.GetGameSettingsSync();

    /// <summary>Starts or stops the music as the settings say; true when sound is on. Music that plays already goes on.</summary>
    public bool LoadSoundSettings()
    {
        bool wasEnabled = isSoundEnabled;
        isSoundEnabled = GetGameSettings().HasSoundEnabled;
        if (isSoundEnabled && !wasEnabled)
        {
            StopMusicAllChannels(false);
            PlayMusicOnChannel(0, false);
            _ = StartMusicOrTell();
        }
        else if (!isSoundEnabled)
        {
            StopMusics();
        }

        return isSoundEnabled;
    }

    public void PlaySound(AvailableSounds sound, bool modulate)
    {
        if (sound is AvailableSounds.CLICK or AvailableSounds.SOFT_CLICK)
        {
            // The button and the dialog that it opens both click: one of them is enough.
            long now = Environment.TickCount64;
            if (now - lastClick < ClickPause.TotalMilliseconds)
            {
                return;
            }

            lastClick = now;
        }

        IReadOnlyList<string> clips = sound switch
        {
            AvailableSounds.CLICK => ClickSounds,
            AvailableSounds.SOFT_CLICK => SoftClickSounds,
            _ => PrimaryClickSounds,
        };
        PlaySound(clips, modulate);
    }

    /// <summary>Plays one of these, and never the same twice running.</summary>
    public void PlaySound(IReadOnlyList<string> clips, bool modulate, float volume = 1)
    {
        int choice = Random.Shared.Next(clips.Count);
        if (clips[choice] == lastClip)
        {
            choice = (choice + 1) % clips.Count;
        }

        lastClip = clips[choice];
        PlaySound(lastClip, modulate, volume);
    }

    /// <param name="clip">A file of "assets/Sounds".</param>
    /// <param name="modulate">Plays it a little higher or lower each time.</param>
    /// <param name="volume">0 to 1.</param>
    public void PlaySound(string clip, bool modulate, float volume)
    {
        if (isSoundEnabled)
        {
            float pitch = modulate ? LowestPitch + Random.Shared.NextSingle() * (HighestPitch - LowestPitch) : 1;
            speaker?.Play(clip, pitch, volume * mixer.Effects);
        }
    }

    public void PlayMusicOnChannel(int index, bool fade) => Fade(listBgmChannels[index], 1, fade);

    public void StopMusicOnChannel(int index, bool fade) => Fade(listBgmChannels[index], 0, fade);

    public void StopMusicAllChannels(bool fade)
    {
        foreach (MusicChannel channel in listBgmChannels)
        {
            Fade(channel, 0, fade);
        }
    }

    public void StopMusics() => speaker?.StopMusic();

    public void ChangeToGameSnapshot() => _ = ChangeMixer(GameSnapshot);

    public void ChangeToRegularSnapshot() => _ = ChangeMixer(RegularSnapshot);

    /// <summary>Whoever has asked for sound would wait for it.</summary>
    private async Task StartMusicOrTell()
    {
        if (!await StartMusic())
        {
            ToastService.Toaster("no_sound", true);
        }
    }

    /// <summary>Opening a device may take a while, so it happens on a worker. Answers false when there is none.</summary>
    private async Task<bool> StartMusic()
    {
        try
        {
            bool isNew = opening is null;
            ISpeaker opened = speaker = await (opening ??= Task.Run(Open));
            if (isSoundEnabled)
            {
                await Task.Run(() => opened.StartMusic(BackgroundMusics));
                ApplyVolumes();
            }

            if (!isSoundEnabled)
            {
                opened.StopMusic();
            }

            if (isNew)
            {
                _ = LookAfter(opened);
            }

            return true;
        }
        catch (Exception exception)
        {
            opening = null;
            Logger.LogWarning($"This machine plays no sound: {exception.Message}");
            return false;
        }
    }

    private ISpeaker Open()
    {
        ISpeaker opened = OpenSpeaker();
        foreach (string file in Directory.EnumerateFiles(GameAssets.GetFilePath("Sounds")))
        {
            if (Path.GetFileName(file) is var clip && !BackgroundMusics.Contains(clip))
            {
                opened.Load(clip);
            }
        }

        return opened;
    }

    /// <summary>
    /// When the system restarts its sound, the device is gone for good: another one goes on where it stopped. Once the player has switched sound
    /// off, the device is closed: it would keep the processor awake for silence.
    /// </summary>
    private async Task LookAfter(ISpeaker opened)
    {
        while (!opened.IsLost && isSoundEnabled)
        {
            await Task.Delay(CarePause);
        }

        (speaker, opening) = (null, null);
        _ = Task.Run(opened.Dispose);
        for (int attempt = 0; attempt < AttemptsToReopen && isSoundEnabled && opening is null && !await StartMusic(); attempt++)
        {
            await Task.Delay(CarePause);
        }
    }

    private void Fade(MusicChannel channel, float volume, bool fade) => _ = FadeTo(channel, volume, fade ? FadeSteps : 1);

    private async Task FadeTo(MusicChannel channel, float volume, int steps)
    {
        float before = channel.Volume;
        int fade = ++channel.LastFade;
        for (int step = 1; step <= steps && fade == channel.LastFade; step++)
        {
            channel.Volume = before + (volume - before) * step / steps;
            ApplyVolumes();
            if (step < steps)
            {
                await Task.Delay(TimeSpan.FromSeconds(MusicFadeDuration / steps));
            }
        }
    }

    private async Task ChangeMixer(MixerState target)
    {
        MixerState before = mixer;
        int change = ++lastMixerChange;
        for (int step = 1; step <= FadeSteps && change == lastMixerChange; step++)
        {
            float share = (float)step / FadeSteps;
            mixer = new MixerState(
                Mix(before.MenuMusic, target.MenuMusic, share),
                Mix(before.MatchMusic, target.MatchMusic, share),
                Mix(before.Effects, target.Effects, share));
            ApplyVolumes();
            await Task.Delay(TimeSpan.FromSeconds(MusicFadeDuration / FadeSteps));
        }
    }

    private void ApplyVolumes()
    {
        for (int i = 0; i < listBgmChannels.Length; i++)
        {
            speaker?.SetMusicVolume(i, listBgmChannels[i].Volume * (i == 0 ? mixer.MenuMusic : mixer.MatchMusic));
        }
    }

    private static float Mix(float before, float after, float share) => before + (after - before) * share;

    private sealed class MusicChannel
    {
        public float Volume { get; set; }

        /// <summary>A newer fade ends the older ones.</summary>
        public int LastFade { get; set; }
    }
}
