namespace Vexa.Game.CareerModes;

/// <summary>Keeps the coach's high school.</summary>
public sealed class HighSchoolEngine
{
    public const string PREFS_HIGHSCHOOL = nameof(PREFS_HIGHSCHOOL);

    private HighSchoolSeason? highSchoolSeason;

    public static HighSchoolEngine GetInstance() => GameWorld.Current.CareerSingle<HighSchoolEngine>();

    /// <summary>Nothing while the coach runs no high school.</summary>
    public HighSchoolSeason? GetSeason() => highSchoolSeason ??= DataContainer.Instance.DataSaver.Load<HighSchoolSeason>(PREFS_HIGHSCHOOL, true);

    public void SaveSeason()
    {
        if (highSchoolSeason is not null)
        {
            DataContainer.Instance.DataSaver.Save(PREFS_HIGHSCHOOL, highSchoolSeason, true);
        }
    }

    /// <summary>Plays the high school's games of the day, when they are due.</summary>
    [NotBuiltYet]
    public void AutoAdvanceSeasonIfNeeded(Season season, PlayerProfile? playerProfile)
    {
    }

    [NotBuiltYet]
    public void RestartSeason(SportsTeam coachTeam)
    {
    }
}
