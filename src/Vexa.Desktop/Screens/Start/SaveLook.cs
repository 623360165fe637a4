using Avalonia.Media;

namespace Vexa.Desktop.Screens.Start;

/// <summary>How a career in the list of saves looks, without opening it.</summary>
public static class SaveLook
{
    private const string DefaultLogo = "ten";

    /// <summary>Its club lends the tunnel its colours while there is no career.</summary>
    private const string HouseLogo = "ic_team_breakers";

    public static Color GetColor(GameSaveMetadata? save) => TeamUiUtils.ParseColor(save?.TeamColor);

    public static Picture GetJersey(GameSaveMetadata save) =>
        TeamUiUtils.GetJersey(new BasketballTeam("", save.TeamName ?? "", save.TeamColor ?? "") { Logo = save.TeamLogo ?? DefaultLogo }) with { Word = "", Number = Math.Max(1, save.SeasonsCount) };

    public static Picture GetLogo(GameSaveMetadata? save) => new EmblemPicture(GetEmblem(save));

    /// <summary>Without a career, all clubs are there.</summary>
    public static TunnelPicture GetTunnel(GameSaveMetadata? save) =>
        new(save is null ? EmblemDesign.Of(HouseLogo) : GetEmblem(save), TranslationService.Instance.GetString("main_menu_luck")) { IsOpen = save is null };

    /// <summary>"day 41", or "summer".</summary>
    public static string DescribeDay(GameSaveMetadata save) => save.IsSummer
        ? TranslationService.Instance.GetString("day_summer")
        : TranslationService.Instance.GetString("day_formatter", save.SeasonDay + 1);

    /// <summary>The club's name without its city, and the city before it.</summary>
    public static (string City, string Team) SplitName(string name)
    {
        TeamData teams = DataContainer.Instance.GetTeamData();
        int end = teams.ListCities.Concat(teams.ListAlternateCities).FirstOrDefault(city => name.StartsWith(city.Name + " ", StringComparison.Ordinal))?.Name.Length ?? name.LastIndexOf(' ');
        return end < 0 ? ("", name) : (name[..end], name[(end + 1)..]);
    }

    private static EmblemDesign GetEmblem(GameSaveMetadata? save) => EmblemDesign.Of(save?.TeamLogo is { Length: > 0 } logo ? logo : DefaultLogo, GetColor(save));
}
