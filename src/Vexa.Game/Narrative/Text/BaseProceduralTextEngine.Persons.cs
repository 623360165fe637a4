namespace Vexa.Game.Narrative;

/// <summary>What texts say about persons. The writers fill in the tokens themselves, before a text is expanded.</summary>
public partial class BaseProceduralTextEngine
{
    public const string COACH_TOKEN = "COACH";
    public const string NAME_TOKEN = "NAME";
    public const string FIRST_NAME_TOKEN = "FNAME";
    public const string NICKNAME_TOKEN = "NICKNAME";
    public const string AGE_TOKEN = "AGE";

    /// <summary>"He" or "She".</summary>
    public const string GENDER_ARTICLE_UPPER_TOKEN = "UHEA";

    /// <summary>"he" or "she".</summary>
    public const string GENDER_ARTICLE_TOKEN = "HEA";

    /// <summary>"His" or "Her".</summary>
    public const string GENDER_OWNING_UPPER_TOKEN = "UOWN";

    /// <summary>"his" or "her".</summary>
    public const string GENDER_OWNING_TOKEN = "OWN";

    /// <summary>"him" or "her".</summary>
    public const string GENDER_QUALIFIER_TOKEN = "HER";

    public string ReplaceGenderTexts(string text, IPerson who) => text
        .Replace(GENDER_ARTICLE_UPPER_TOKEN, who.GetGenderArticle().UcFirst(), StringComparison.Ordinal)
        .Replace(GENDER_ARTICLE_TOKEN, who.GetGenderArticle(), StringComparison.Ordinal)
        .Replace(GENDER_OWNING_UPPER_TOKEN, who.GetGenderOwning().UcFirst(), StringComparison.Ordinal)
        .Replace(GENDER_OWNING_TOKEN, who.GetGenderOwning(), StringComparison.Ordinal)
        .Replace(GENDER_QUALIFIER_TOKEN, who.GetGenderQualifier(), StringComparison.Ordinal);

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
            .PutName(FIRST_NAME_TOKEN, npcFirstName.Length == 0 ? npcName : npcFirstName)
            .PutName(NAME_TOKEN, npcName);
        return ReplaceAllProceduralText(plot, '|');
    }
}
