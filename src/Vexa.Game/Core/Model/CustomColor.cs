namespace Vexa.Game.Core;

/// <summary>A colour that the player mixed himself.</summary>
[SavedRecord]
public class CustomColor
{
    private const int ShortestName = 2;

    public string Id { get; private set; } = RandomExtension.GenerateShortId();
    public string Name = "";
    public string ColorCode = "";

    /// <summary>Takes over what the player chose. False, and nothing changes, for a name of one letter or a code that isn't "#" and six digits.</summary>
    public bool TryChange(string name, string code)
    {
        string cleaned = name.Trim();
        if (cleaned.Length < ShortestName || code.Length != 7 || code[0] != '#' || !code[1..].All(char.IsAsciiHexDigit))
        {
            return false;
        }

        (Name, ColorCode) = (cleaned, code.ToUpperInvariant());
        return true;
    }
}
