using System.Globalization;

namespace Vexa.Game.League;

/// <summary>Tells the lives of scouts and coaches. They draw apart: a reloaded career deals the stories anew, and must not play on differently.</summary>
public sealed partial class ScoutingEngine
{
    private readonly Queue<string> scoutBios = new();
    private readonly Queue<string> coachBios = new();

    /// <summary>What every new scout gets: a first name, a nickname and a past.</summary>
    public void GenerateGenericScout(Scout scout)
    {
        string nickname = ScoutingMetadata.ListNicknames.Sample() ?? "";
        scout.GenerateFirstNameFromGender(Career.Texts.ProceduralTextMetadata);
        scout.Bio = GenerateScoutBio(scout, Deal(scoutBios, ScoutingMetadata.ListScoutBios), nickname);
        scout.Nickname = nickname;
    }

    public string GenerateScoutBio(Scout scout, string bio, string nickname)
    {
        string text = bio
            .PutName(BaseProceduralTextEngine.NicknameToken, nickname)
            .Replace(BaseProceduralTextEngine.AgeToken, scout.Age.ToString(CultureInfo.InvariantCulture), StringComparison.Ordinal)
            .PutName("OCITY", scout.OriginCity);
        text = Career.Texts.ReplaceGenderTexts(PutCareer(text), scout);
        return PutPerson(Career.Texts.ReplaceAllProceduralText(text, '|'), scout);
    }

    public string GenerateCoachBio(MinorCoach coach, string bio)
    {
        string text = Career.Texts.ReplaceAllProceduralText(PutCareer(bio), '|');
        return PutPerson(Career.Texts.ReplaceGenderTexts(text, coach), coach);
    }

    /// <summary>A template for the next coach. A list of coaches is read as a whole, so none comes again before all have been told.</summary>
    public string DrawCoachBio() => Deal(coachBios, ScoutingMetadata.ListCoachBios);

    private static string Deal(Queue<string> bios, List<string> templates) => GameWorld.Current.Random.DrawApart(() =>
    {
        if (bios.Count == 0)
        {
            List<string> shuffled = [.. templates];
            shuffled.Shuffle();
            shuffled.ForEach(bios.Enqueue);
        }

        if (bios.TryDequeue(out string? bio))
        {
            bios.Enqueue(bio);
        }

        return bio ?? "";
    });

    /// <summary>The names come last: "RFNAME" and its kin, which hold the same letters, are gone by then.</summary>
    private static string PutPerson(string text, INpc person) => text
        .PutName(BaseProceduralTextEngine.FirstNameToken, person.GetFirstName())
        .PutName(BaseProceduralTextEngine.NameToken, person.GetName())
        .ShowNames();

    /// <summary>Where people of the game worked, wrote and played before they came to you.</summary>
    private string PutCareer(string bio) => GameWorld.Current.Random.DrawApart(() =>
    {
        ScoutingMetadata words = ScoutingMetadata;
        string text = Put(bio, BaseProceduralTextEngine.JobToken, words.ListJobs.Sample());
        text = Put(text, "TEAMSIZE", words.ListTeamSizes.Sample());
        text = Put(text, BaseProceduralTextEngine.CompanyToken, words.ListCompanies.Sample());
        text = PutTwoWords(text, BaseProceduralTextEngine.NewspaperToken, words.ListFirstNewspapers, words.ListSecondNewspapers, name => "The " + name);
        text = PutTwoWords(text, BaseProceduralTextEngine.BookToken, words.ListFirstBooks, words.ListSecondBooks, title => title.UcFirst());
        text = PutTwoWords(text, "FAKETEAM", words.ListFirstFakeTeams, words.ListSecondFakeTeams, name => "the " + name);
        string epithet = (words.ListEpithets.Sample() ?? "").ToLowerInvariant();
        return Put(text, BaseProceduralTextEngine.EpithetToken, Career.Texts.GetArticleForEpithet(epithet) + epithet);
    });

    private static string PutTwoWords(string text, string token, List<string> firstWords, List<string> secondWords, Func<string, string> write) =>
        text.Contains(token, StringComparison.Ordinal) ? Put(text, token, write($"{firstWords.Sample()} {secondWords.Sample()}")) : text;

    private static string Put(string text, string token, string? word) => text.Replace(token, word, StringComparison.Ordinal);
}
