namespace Vexa.Game.Narrative;

/// <summary>What texts say about persons. The writers fill in the tokens themselves, before a text is expanded.</summary>
public partial class BaseProceduralTextEngine
{
    public const string CoachToken = "COACH";
    public const string NameToken = "NAME";
    public const string FirstNameToken = "FNAME";
    public const string NicknameToken = "NICKNAME";
    public const string AgeToken = "AGE";

    /// <summary>"He" or "She".</summary>
    public const string GenderArticleUpperToken = "UHEA";

    /// <summary>"he" or "she".</summary>
    public const string GenderArticleToken = "HEA";

    /// <summary>"His" or "Her".</summary>
    public const string GenderOwningUpperToken = "UOWN";

    /// <summary>"his" or "her".</summary>
    public const string GenderOwningToken = "OWN";

    /// <summary>"him" or "her".</summary>
    public const string GenderQualifierToken = "HER";

    public string ReplaceGenderTexts(string text, IPerson who) => text
        .Replace(GenderArticleUpperToken, who.GetGenderArticle().UcFirst(), StringComparison.Ordinal)
        .Replace(GenderArticleToken, who.GetGenderArticle(), StringComparison.Ordinal)
        .Replace(GenderOwningUpperToken, who.GetGenderOwning().UcFirst(), StringComparison.Ordinal)
        .Replace(GenderOwningToken, who.GetGenderOwning(), StringComparison.Ordinal)
        .Replace(GenderQualifierToken, who.GetGenderQualifier(), StringComparison.Ordinal);

    /// <summary>The player's name, which opens his card when tapped.</summary>
    public string MakePlayerLink(SportsPlayer player, bool isBold)
    {
        string link = $"<link=player/{player.Id}>{player.Name.EscapeTags()}</link>";
        return isBold ? link.Bold() : link;
    }

    /// <summary>One sentence about a person and someone who stands in the way.</summary>
    public string GeneratePlot(string npcName, string npcFirstName)
    {
        ProceduralTextMetadata words = ProceduralTextMetadata;
        string nemesisName = words.ListLastNames.GenerateText();
        string nemesisFirstName = NpcRules.DrawFirstName(words, isFemale: RandomExtension.GetRandomBool());
        string plot = $"{words.ListPlotTimePeriods.Sample()}, {words.ListPlotNpcGoals.Sample()} {words.ListPlotGoalTransitions.Sample()} {words.ListPlotNemesisGoals.Sample()}"
            .PutName("FNEMESIS", nemesisFirstName)
            .Replace("NEMESIS_REL", words.ListPlotNpcRelationship.Sample(), StringComparison.Ordinal)
            .PutName("NEMESIS", nemesisName)
            .Replace("PLACE", words.ListPlotPlaces.Sample(), StringComparison.Ordinal)
            .PutName(FirstNameToken, npcFirstName.Length == 0 ? npcName : npcFirstName)
            .PutName(NameToken, npcName);
        return ReplaceAllProceduralText(plot, '|');
    }
}
