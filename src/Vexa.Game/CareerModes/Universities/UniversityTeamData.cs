namespace Vexa.Game.CareerModes;

/// <summary>The university that a city's club becomes in college mode.</summary>
public class UniversityTeamData
{
    public string City = "";

    /// <summary>Empty to keep the city.</summary>
    public string OverrideCity = "";

    public string OverrideName = "";
}
