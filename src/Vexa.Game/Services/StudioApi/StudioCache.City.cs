namespace Vexa.Game.Services;

/// <summary>The city club: pages change this one copy, and store it.</summary>
public sealed partial class StudioCache
{
    public const string PrefsMpCityTeam = "PREFS_MP_CITY_TEAM";

    private MpCityTeam? cityTeam;

    /// <summary>Nothing as long as there is no club.</summary>
    public MpCityTeam? GetCityTeam() => cityTeam ??= DataSaver.Load<MpCityTeam>(PrefsMpCityTeam, false);

    /// <summary>Nothing as another account may have another club, or none.</summary>
    public void InitCityTeam(MpCityTeam? team)
    {
        cityTeam = team;
        SaveCityTeam();
    }

    public void SaveCityTeam() => DataSaver.Save(PrefsMpCityTeam, cityTeam, false);
}
