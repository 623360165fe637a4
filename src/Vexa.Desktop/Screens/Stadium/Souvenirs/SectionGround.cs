using Avalonia.Styling;
using Section = Vexa.Game.LifeSim.StadiumSouvenir.SouvenirSection;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The part of the arena behind its monuments: the square before it, by day or by night, or a hall with niches.</summary>
public sealed class SectionGround : PictureView
{
    private Section section;

    public SectionGround()
    {
        Covers = true;
        ActualThemeVariantChanged += (_, _) => Show(section);
    }

    public void Show(Section shown)
    {
        section = shown;
        bool isOutdoors = shown == Section.Outdoor;
        Source = ScenePicture.Of(isOutdoors ? "monument.square" : "monument.hall", CoachedTeam.Find(), isDay: ActualThemeVariant == ThemeVariant.Light) with { IsOutdoors = isOutdoors };
    }
}
