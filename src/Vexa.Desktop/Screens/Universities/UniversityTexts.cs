using Avalonia.Media;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>What the pages about universities say alike.</summary>
internal static class UniversityTexts
{
    private const int BestFriend = 5;

    private static readonly string[] CoachStatuses =
    [
        "university_coach_status_unknown", "university_coach_status_acquaintance", "university_coach_status_work",
        "university_coach_status_friend", "university_coach_status_friend", "university_coach_status_best",
    ];

    private static UniversityEngine Engine => UniversityEngine.GetInstance();

    public static UniversityMetadata GetMetadata(this UniversityData university) =>
        Engine.UniversityMetadatas.GetMetadataById(university.Id) ?? Engine.UniversityMetadatas.ListMetadatas[0];

    public static string GetName(this UniversityData university) => Engine.GetUniversityName(university.GetMetadata(), university);

    public static Color GetColor(this UniversityData university) =>
        TeamUiUtils.ParseColor(SportsTeam.SHARP + Engine.GetUniversityColor(university.GetMetadata(), ColorUtils.ParseColor, university).ToHexRgb());

    public static string GetLabelForCoachStatus(int friendship) => TranslationService.Instance.GetString(CoachStatuses[Math.Clamp(friendship, 0, BestFriend)]);

    /// <summary>A university's coach, who has a face as long as he stays.</summary>
    public static Person GetCoach(this UniversityData university)
    {
        string key = $"university/{university.Id}/{university.CoachName}";
        bool isWoman = Career.Feed.IsWoman(university.CoachName) || KeyedChoice.Chance(key, "woman", 30);
        return new Person(key, isWoman, 38 + KeyedChoice.Pick(key, "age", 26), Role.Coach);
    }
}
