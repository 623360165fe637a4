namespace Vexa.Game.Core;

/// <summary>A note that the player wrote to himself.</summary>
[SavedRecord]
public class PlayerNote
{
    public string Id { get; private set; } = RandomExtension.GenerateShortId();
    public string Title = "";
    public string Note = "";

    public void Write(string title, string text) => (Title, Note) = (Strings.CleanInput(title), text.Replace("\r", "", StringComparison.Ordinal));
}
