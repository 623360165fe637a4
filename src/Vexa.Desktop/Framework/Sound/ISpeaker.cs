namespace Vexa.Desktop.Framework;

/// <summary>Makes sounds heard. Clips and music are files of "assets/Sounds".</summary>
public interface ISpeaker : IDisposable
{
    /// <summary>The system has taken the device away: nothing is heard any more, and another speaker has to be opened.</summary>
    bool IsLost { get; }

    /// <summary>Reads a clip, so that its first time comes as promptly as any other.</summary>
    void Load(string clip);

    /// <param name="clip">The file's name.</param>
    /// <param name="pitch">1 as recorded; higher is shorter too.</param>
    /// <param name="volume">0 to 1.</param>
    void Play(string clip, float pitch, float volume);

    /// <summary>Starts all channels together and silent, one clip on each, without an end.</summary>
    void StartMusic(IReadOnlyList<string> clips);

    void SetMusicVolume(int channel, float volume);

    void StopMusic();
}
