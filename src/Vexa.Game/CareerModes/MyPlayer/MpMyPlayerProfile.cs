namespace Vexa.Game.CareerModes;

/// <summary>A franchise player as others meet him online, shoes on.</summary>
[SavedRecord]
public class MpMyPlayerProfile
{
    public string? AvatarUrl;
    public string PlayerName = "";
    public int Position;
    public int Stat1;
    public int Stat2;
    public int Stat3;
    public int Stat4;
    public int Stat5;
}
