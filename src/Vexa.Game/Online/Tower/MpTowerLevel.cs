namespace Vexa.Game.Online;

/// <summary>Who waits on a floor of the tower.</summary>
[SavedRecord]
public sealed class MpTowerLevel
{
    public int Id;
    public string Name = "";
    public string TeamCity = "";
    public string TeamName = "";
    public string TeamColor = "";
    public string TeamLogo = "";

    public string GetTeamName() => $"The {TeamCity} {TeamName}";
}
