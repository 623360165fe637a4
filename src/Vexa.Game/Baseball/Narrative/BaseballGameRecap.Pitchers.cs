/*
 * Reports on both starting pitchers, the winner's first, for the article that Write puts together.
 * Each report joins a text on his game with one that weighs it against his season. The game score,
 * rounded to tens, picks the first text; its grade from 0 to 2 and his earned run average pick the
 * second. A starter who isn't found yields an empty text, which is left out.
 */
namespace Vexa.Game.Baseball;

/// <summary>How the two starters did, and whether anybody had expected it.</summary>
internal sealed partial class BaseballGameRecap
{
    private const int WorstGame = 40;
    private const int BestGame = 90;
    private const int GoodGame = 60;
    private const int GreatGame = 80;
    /// <summary>
    /// The averages are upper limits, each included: 2.5 still rates 2, and 2.51 rates 1.
    /// </summary>
    private const double EraOfStar = 2.5;
    private const double EraOfGoodPitcher = 3.5;
    private const double EraOfBadYear = 5;

    /// <summary>Before that, an average says nothing about his year.</summary>
    private const int StartsThatTell = 5;

    private string GeneratePitchingReports()
    {
        string first = GeneratePitcherReport(winner);
        string second = GeneratePitcherReport(loser);
        // A linking phrase needs a report on either side of it, and even then comes only by
        // chance.
        string link = first.Length > 0 && second.Length > 0 && RandomExtension.GetRandomBool() ? Draw(Texts.ListPitchersReportLinks) : "";
        return string.Join(' ', new[] { first, link, second }.Where(text => text.Length > 0));
    }

    private string GeneratePitcherReport(BaseballTeam team)
    {
        if (team.GetPitcherById(game.GetStarterId(team.Id)) is not { } starter)
        {
            return "";
        }

        // Gives a key of PitcherPerformance, from 40 to 90 in tens. Math.Round takes halves to the
        // even number, so 75 becomes 80 but 65 becomes 60; 20 is raised to 40.
        int score = Math.Clamp((int)Math.Round(game.GetGameScoreForPitcher(team) / 10.0) * 10, WorstGame, BestGame);
        int success = score >= GreatGame ? 2 : score >= GoodGame ? 1 : 0;
        StarterLine line = StarterLine.Read(game.GetHitsAgainst(team.Id), starter.Id);
        // PITCHERD goes in before PITCHER, which is part of it.
        string text = $"{Draw(Texts.PitcherPerformance[score])} {Draw(ListExpectations(starter, success))}"
            .PutName(PitcherDescriptionToken, GetPitcherDescription(starter))
            .PutName(PitcherToken, Career.Texts.MakePlayerLink(starter, true))
            .PutName("GHITS", PluralizeWithNo("hit", line.Hits))
            .PutName("GRUNS", PluralizeWithNo("run", line.Runs))
            .PutName("GIP", PluralizeWithNo("inning", line.Innings))
            .PutName("GK", PluralizeWithNo("strikeout", line.Strikeouts))
            .PutName("ERA", starter.SeasonLine.Era.ToDoublePercentageString())
            .PutName("WINRECORD", $"{starter.SeasonWins}-{starter.SeasonLoses}")
            .PutShortName("TEAM", team)
            .PutName("CITY", team.City.EscapeTags())
            .PutCoach("COACH", team);
        return Career.Texts.ReplaceGenderTexts(text, starter);
    }

    private static List<string> ListExpectations(BaseballPitcher starter, int success)
    {
        if (starter.SeasonWins + starter.SeasonLoses < StartsThatTell)
        {
            return Texts.ListEarlyExpectations[success];
        }

        int rating = starter.SeasonLine.Era switch { <= EraOfStar => 2, <= EraOfGoodPitcher => 1, <= EraOfBadYear => 0, _ => -1 };
        // First throws if no entry matches, so the texts need all twelve pairs of rating -1 to 2
        // and success 0 to 2.
        return Texts.PitcherPerformanceExpectations.First(entry => entry.Rating == rating && entry.GameScore == success).ListTexts;
    }
}
