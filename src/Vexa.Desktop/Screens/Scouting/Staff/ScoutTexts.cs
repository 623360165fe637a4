namespace Vexa.Desktop.Screens.Scouting;

/// <summary>How the window speaks of scouts.</summary>
internal static class ScoutTexts
{
    private static TranslationService Texts => TranslationService.Instance;

    public static string GetJob(DraftScouts.ScoutType job) => Texts.GetString(job switch
    {
        DraftScouts.ScoutType.GUARDS => "draft_scouts_guards",
        DraftScouts.ScoutType.FORWARDS => "draft_scouts_forwards",
        _ => "draft_scouts_leader",
    });

    /// <summary>What whoever holds the job does for the coach.</summary>
    public static string GetTask(DraftScouts.ScoutType job) => Texts.GetString(job switch
    {
        DraftScouts.ScoutType.GUARDS => "scouts_guards_does",
        DraftScouts.ScoutType.FORWARDS => "scouts_forwards_does",
        _ => "scouts_leader_does",
    });

    public static string GetOrigin(DraftScout scout)
    {
        UniversityEngine universities = UniversityEngine.GetInstance();
        return universities.UniversityMetadatas.GetMetadataById(scout.UniversityId) is { } metadata
            ? Texts.GetString("draft_scouts_scout_subtitle", scout.Age, universities.GetUniversityName(metadata, null))
            : Texts.GetString("scouts_age", scout.Age);
    }

    /// <summary>Scouts are graded more kindly than players: half of what there is to know is already a lot.</summary>
    public static string GetGrade(DraftScout scout) => BasketballRatingHelper.GetRatingLetter(scout.GetOverallRating() * 2);

    /// <summary>Each title once, with how often he won it.</summary>
    public static IEnumerable<string> ListTitles(DraftScout scout)
    {
        string[] names = Texts.GetStringArray("scouts_titles");
        return scout.ListTitles.Where(title => title >= 0 && title < names.Length)
            .Order()
            .GroupBy(title => title)
            .Select(title => title.Count() > 1 ? $"{names[title.Key]} ×{title.Count()}" : names[title.Key]);
    }
}
