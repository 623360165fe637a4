namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>The base of every screen about the coach's arena.</summary>
public abstract class StadiumBaseScreen : AbstractPlayerScreen
{
    /// <summary>The coach's arena; nothing before the league has any.</summary>
    protected static Stadium? Stadium =>
        CoachTeam is { } team && Stadiums.GetListStadiums() is not null ? Stadiums.GetStadiumByTeamId(team.Id) : null;

    /// <summary>What there is to build, cook and put on.</summary>
    protected static StadiumData StadiumData => StadiumEngine.GetInstance().StadiumData;

    private static IStadiumContainer Stadiums => StadiumEngine.GetInstance().StadiumContainer;

    public static void SaveListStadiums() => Stadiums.SaveListStadiumsSync();

    public static Task SaveListStadiumsAsync() => Stadiums.SaveListStadiumsAsync();

    protected string GetTrophyLabel(Souvenir.SouvenirType type) => GetStringArray("souvenirs_trophies")[(int)type];

    public string GetSouvenirMonumentType(StadiumSouvenir.SouvenirMonumentType type) => GetString(type switch
    {
        StadiumSouvenir.SouvenirMonumentType.Plaque => "souvenirs_type_plaque",
        StadiumSouvenir.SouvenirMonumentType.Memorabilia => "souvenirs_type_memorabilia",
        StadiumSouvenir.SouvenirMonumentType.Exposition => "souvenirs_type_expo",
        StadiumSouvenir.SouvenirMonumentType.Banner => "souvenirs_type_banner",
        _ => "souvenirs_type_statue",
    });

    public string GetSouvenirSectionLabel(StadiumSouvenir.SouvenirSection section) => GetString(section switch
    {
        StadiumSouvenir.SouvenirSection.MainEntrance => "souvenir_section_main_entrance",
        StadiumSouvenir.SouvenirSection.LeftField => "souvenir_section_left_field",
        StadiumSouvenir.SouvenirSection.CenterField => "souvenir_section_center_field",
        StadiumSouvenir.SouvenirSection.RightField => "souvenir_section_right_field",
        _ => "souvenir_section_outdoor",
    });

    /// <summary>Whether there is a reason against it, which the coach is told.</summary>
    protected bool Refuse(string? refusal)
    {
        if (refusal is not null)
        {
            Toast(GetString(refusal, Stadium?.Name));
        }

        return refusal is not null;
    }

    /// <summary>Prices have to wait while a match is on.</summary>
    protected void EditPrices(Action changed)
    {
        if (Stadium is { } arena && !Refuse(ArenaWorks.RefuseChange()))
        {
            StadiumPricesSheet sheet = new();
            sheet.Changed += changed;
            sheet.Show(arena);
        }
    }
}
