namespace Vexa.Game.Basketball;

/// <summary>The identity that a custom roster gives to the team of a city.</summary>
public class BasketCustomRosterDataTeamMetadata
{
    public string? City;
    public string? Name;
    public string? OverrideCityName;
    public string? OverrideColor;
    public string? OverrideLogo;
    public string? CustomLogoUrl;
}
