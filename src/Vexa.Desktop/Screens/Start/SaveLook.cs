using Avalonia.Media;

namespace Vexa.Desktop.Screens.Start;

/// <summary>How a career in the list of saves looks, without opening it.</summary>
public static class SaveLook
{
    private const string DefaultLogo = "ten";

    public static Color GetColor(GameSaveMetadata? save) => TeamUiUtils.ParseColor(save?.TeamColor);

    public static Picture GetJersey(GameSaveMetadata save) =>
        TeamUiUtils.GetJersey(new BasketballTeam("", save.TeamName ?? "", save.TeamColor ?? "") { logo = save.TeamLogo ?? DefaultLogo }) with { Word = "", Number = Math.Max(1, save.SeasonsCount) };

    public static Picture GetLogo(GameSaveMetadata? save) =>
        new EmblemPicture(EmblemDesign.Of(save?.TeamLogo is { Length: > 0 } logo ? logo : DefaultLogo, GetColor(save)));
}
