namespace Vexa.Game.Core;

/// <summary>A colour that the player mixed himself.</summary>
[SavedRecord]
public class CustomColor
{
    public string Id { get; private set; } = RandomExtension.GenerateShortId();
    public string Name = "";
    public string ColorCode = "";
}
