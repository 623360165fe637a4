/*
 * Turns a drawn template into the sentence shown at a workout. The Draw methods pick one through
 * ToldTexts, put in scores or an opponent where needed, and pass it to Tell, which replaces the
 * remaining tokens with the team's, the prospect's and his university's names.
 */
using System.Globalization;

namespace Vexa.Game.League;

/// <summary>Fills in what is said at a workout.</summary>
internal sealed class WorkoutTexts(BasketballTeam team, BasketballPlayer prospect)
{
    public string Draw(List<string> templates, string author) => Tell(ToldTexts.GetInstance().Draw(templates), author);

    public string DrawShotResult(List<string> templates, int made) =>
        Tell(ToldTexts.GetInstance().Draw(templates).Replace("SCORE", Write(made), StringComparison.Ordinal), prospect.Name);

    /// <summary>
    /// Scores go in before Tell runs, because Tell replaces PLAYER and would break up a SCOREPLAYER
    /// that was still there.
    /// </summary>
    public string DrawDuelResult(List<string> templates, OneOnOne game, BasketballPlayer opponent) => Tell(
        ToldTexts.GetInstance().Draw(templates)
            .Replace("SCOREPROSPECT", Write(game.FirstScore), StringComparison.Ordinal)
            .Replace("SCOREPLAYER", Write(game.SecondScore), StringComparison.Ordinal)
            .PutName("OPPONENT", opponent.Name),
        prospect.Name);

    /// <summary>Longer tokens come first: they hold the shorter ones.</summary>
    public string Tell(string template, string author)
    {
        UniversityEngine universities = UniversityEngine.GetInstance();
        UniversityData? university = universities.GetUniversityById(prospect.UniversityId);
        // An unknown university gives an empty name, and one without data an empty coach name
        // below, so the tokens vanish instead of staying in the sentence.
        string universityName = universities.UniversityMetadatas.GetMetadataById(prospect.UniversityId) is { } metadata
            ? universities.GetUniversityName(metadata, university)
            : "";
        string text = template
            .PutCoach("UCOACH", university?.CoachName ?? "")
            .PutName("UNIVERSITY", universityName)
            .PutCoach("COACH", team)
            .PutName("CITY", team.CityOrName())
            .PutName("AUTHOR", author)
            .PutName("BESTPLAYER", team.GetBestPlayer()?.Name)
            .PutName("PLAYER", prospect.Name)
            .PutTeam("TEAM", team);
        // Gender variants are settled by the prospect first; the procedural pass works on their
        // result.
        return Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(text, prospect), '|');
    }

    private static string Write(int score) => score.ToString(CultureInfo.InvariantCulture);
}
