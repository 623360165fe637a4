namespace Vexa.Game.Studio;

/// <summary>Why the studio won't do what was asked. The reason is the key of a text, which the window shows to the player.</summary>
internal sealed class StudioRefusal(string textKey) : Exception("Refused: " + textKey)
{
    public string TextKey { get; } = textKey;
}
