namespace Vexa.Game.Basketball;

/// <summary>The identity that a custom roster gives to the team of a city.</summary>
public class BasketCustomRosterDataTeamMetadata
{
    private const int MinNameLength = 2;
    private const int MaxNameLength = 31;

    public string? City;
    public string? Name;
    public string? OverrideCityName;
    public string? OverrideColor;
    public string? OverrideLogo;
    public string? CustomLogoUrl;

    /// <summary>Leaves of a stranger's texts what a club can be called, and of his emblem what is a plain name.</summary>
    internal void Clean()
    {
        Name = CleanName(Name);
        OverrideCityName = CleanName(OverrideCityName);
        OverrideLogo = OverrideLogo is { Length: <= MaxNameLength } logo && logo.All(character => char.IsAsciiLetterOrDigit(character) || character == '_') ? logo : null;
    }

    private static string? CleanName(string? text) => Strings.CleanInput(text ?? "") is { Length: >= MinNameLength and <= MaxNameLength } name ? name : null;
}
