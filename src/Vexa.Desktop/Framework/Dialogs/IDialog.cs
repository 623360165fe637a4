namespace Vexa.Desktop.Framework;

/// <summary>Something that stands over the screens until the player has dealt with it.</summary>
public interface IDialog
{
    /// <summary>False as soon as it begins to close.</summary>
    bool IsOpen { get; }

    /// <summary>The player wants to leave without an answer.</summary>
    void OnBackPressed();
}
