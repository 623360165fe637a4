/*
 * Gathers the names, colours and coach descriptions that several university screens share, mostly
 * as extension methods on UniversityData. They join the saved data of a university with its
 * metadata through the engine, so screens needn't fetch the metadata themselves.
 */
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Universities;

/// <summary>What the pages about universities say alike.</summary>
internal static class UniversityTexts
{
    /// <summary>
    /// The friendship is the index, so the order counts; 3 and 4 share one label.
    /// </summary>
    private static readonly string[] CoachStatuses =
    [
        "university_coach_status_unknown", "university_coach_status_acquaintance", "university_coach_status_work",
        "university_coach_status_friend", "university_coach_status_friend", "university_coach_status_best",
    ];

    private static UniversityEngine Engine => UniversityEngine.GetInstance();

    /// <summary>Only the coach of a club makes friends at the universities.</summary>
    public static bool HasFriends => Career.Mode is { LeadsTeam: true, IsCollege: false };

    public static UniversityMetadata GetMetadata(this UniversityData university) =>
        Engine.UniversityMetadatas.GetMetadataById(university.Id) ?? Engine.UniversityMetadatas.ListMetadatas[0];

    public static string GetName(this UniversityData university) => Engine.GetUniversityName(university.GetMetadata(), university);

    public static Color GetColor(this UniversityData university) =>
        TeamUiUtils.ParseColor("#" + Engine.GetUniversityColor(university.GetMetadata(), ColorUtils.ParseColor, university).ToHexRgb());

    /// <summary>
    /// Clamped, so a friendship of -1 reads like 0 and one above the best like the best.
    /// </summary>
    public static string GetLabelForCoachStatus(int friendship) => TranslationService.Instance.GetString(CoachStatuses[Math.Clamp(friendship, 0, UniversityData.BestFriend)]);

    /// <summary>Why the coach doesn't hear what it teaches best.</summary>
    public static string GetSilenceOnSpecialties(this UniversityData university) =>
        TranslationService.Instance.GetString(university.IsInFirstLeague ? "draft_university_specialties_secret" : "draft_university_specialties_none");

    /// <summary>
    /// The status is added only from the first coffee on and in a mode with friends; otherwise the
    /// name stands alone.
    /// </summary>
    public static string DescribeCoach(this UniversityData university) => HasFriends && university.Friendship > 0
        ? TranslationService.Instance.GetString("university_coached_by", university.CoachName, GetLabelForCoachStatus(university.Friendship))
        : TranslationService.Instance.GetString("coaching_coach_formatter", university.CoachName);

    /// <summary>A university's coach, who has a face as long as he stays.</summary>
    public static Person GetCoach(this UniversityData university) =>
        Person.CoachOf(new BasketballTeam { Id = $"university/{university.Id}", CoachName = university.CoachName });
}
