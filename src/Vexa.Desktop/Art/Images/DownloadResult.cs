namespace Vexa.Desktop.Art;

/// <summary>How the download of a picture ended.</summary>
public enum DownloadResult
{
    Saved,

    /// <summary>The address leads to no picture that the game takes.</summary>
    NoPicture,

    /// <summary>It may work another time.</summary>
    NoAnswer,
}
