using Avalonia.Media;

namespace Vexa.Desktop.Screens.Start;

/// <summary>How a career in the list of saves looks, without opening it.</summary>
public static class SaveLook
{
    private const string DefaultLogo = "ten";

    public static Color GetColor(GameSaveMetadata? save) => TeamUiUtils.ParseColor(save?.TeamColor);

    public static Picture GetLogo(GameSaveMetadata? save) =>
        new EmblemPicture(EmblemDesign.Of(save?.TeamLogo is { Length: > 0 } logo ? logo : DefaultLogo, GetColor(save)));
}
