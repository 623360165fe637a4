using System.Text.RegularExpressions;

namespace Vexa.Game.Narrative;

/// <summary>
/// Turns templates into texts. A template holds tokens in capitals ("RCITY"), words that depend on a person ("[producer:Job]",
/// "(if:npc_tag=Cook then=in the kitchen)"), choices ("{one|another}") and synonyms ("[syn:great]").
/// </summary>
public partial class BaseProceduralTextEngine
{
    private const string ProducerStart = "[producer:";
    private const string ConditionStart = "(if:";
    private const string SynonymStart = "[syn:";
    private const string NpcTagCondition = "npc_tag";
    private const string SportsToken = "SPORTS";

    private ProducerContext? producerContext;

    public ProceduralTextMetadata ProceduralTextMetadata => GameAssets.Get<ProceduralTextMetadata>();

    /// <summary>
    /// The whole expansion. Each step works on what the one before it left, so a choice may hold a token but not bring one in.
    /// Names that were put in with <see cref="TextNames.PutName"/> are shown last. The season's chance doesn't depend on what a text draws.
    /// </summary>
    /// <param name="text">The template.</param>
    /// <param name="separator">Stands between the alternatives of a choice.</param>
    public string ReplaceAllProceduralText(string text, char separator) => GameWorld.Current.Random.DrawApart(() => Expand(text, separator));

    /// <summary>A tag that no producer answers disappears.</summary>
    public string ReplaceTextWithProducers(string text) =>
        text.Contains('[') ? ReplaceMatches(text, ProducerTag(), GetProducedText) : text;

    /// <summary>Keeps the words whose condition holds.</summary>
    public string ReplaceTextFromConditions(string text) =>
        text.Contains('(') ? ReplaceMatches(text, Condition(), GetConditionalText) : text;

    public string ReplaceAlternativeTexts(string text, char separator) => GameWorld.Current.Random.DrawApart(() => text.Contains('{')
        ? ReplaceMatches(text, Choice(), choice => choice.Split(separator).Sample()?.Replace("{", "", StringComparison.Ordinal).Replace("}", "", StringComparison.Ordinal))
        : text);

    public string ReplaceSynonyms(string text) => text.Contains('[') ? ReplaceMatches(text, SynonymTag(), GetSynonym) : text;

    public ProducerContext GetProducerContext() => producerContext ??= new ProducerContext();

    /// <summary>Every text is about this person until <see cref="ClearContext"/>.</summary>
    public void SetContextNpc(INpc? npc) => GetProducerContext().CurrentNpc = npc;

    public void ClearContext() => producerContext = null;

    public List<BaseTextProducer> GetListProducers() => [ProceduralTextMetadata.NpcTextProducer];

    public BaseTextProducer? FindProducerForTag(BaseTextProducer.ContextType contextType) => contextType == BaseTextProducer.ContextType.City
        ? null
        : GetListProducers().Find(producer => producer.IsInterestedInContext(contextType));

    private string Expand(string text, char separator)
    {
        string result = ReplaceProceduralNames(text);
        result = ReplaceTextWithProducers(result);
        result = ReplaceTextFromConditions(result);
        result = ReplaceAlternativeTexts(result, separator);
        result = ReplaceSynonyms(result);
        return result.Replace(SportsToken, Career.Sport.Name, StringComparison.Ordinal).ShowNames();
    }

    /// <summary>Equal matches get the text of the first.</summary>
    private static string ReplaceMatches(string text, Regex pattern, Func<string, string?> getText)
    {
        string result = text;
        foreach (Match match in pattern.Matches(text))
        {
            result = result.Replace(match.Value, getText(match.Value), StringComparison.Ordinal);
        }

        return result;
    }

    private static string StripTag(string tag, string start, string end) =>
        tag.Replace(start, "", StringComparison.Ordinal).Replace(end, "", StringComparison.Ordinal);

    private string? GetProducedText(string tag)
    {
        Enum.TryParse(StripTag(tag, ProducerStart, "]"), ignoreCase: true, out BaseTextProducer.ContextType contextType);
        return FindProducerForTag(contextType)?.GetTextForContext(contextType, GetProducerContext());
    }

    private string? GetConditionalText(string group)
    {
        string[] parts = StripTag(group, ConditionStart, ")").Split(" then=", StringSplitOptions.RemoveEmptyEntries);
        string[] condition = parts.Length == 2 ? parts[0].Split('=') : [];
        bool holds = condition.Length == 2 && condition[0] == NpcTagCondition && GetProducerContext().CurrentNpc?.HasTag(condition[1]) == true;
        Logger.Log($"{group} {(holds ? "holds" : "does not hold")}");
        return holds ? parts[1] : null;
    }

    private string GetSynonym(string tag)
    {
        string token = StripTag(tag, SynonymStart, "]");
        if (ProceduralTextMetadata.GetSynonymForToken(token) is not { } synonym)
        {
            return token;
        }

        string word = synonym.GetTokenOrSynonym();
        return char.IsUpper(token[0]) ? word.UcFirst() : word;
    }

    // The tags' patterns are sets of characters, which match more than the tags: any "[word:kind]" of the same letters vanishes with
    // the producers' tags, and once a text holds a "[", every "]" goes, with a word before it read as a synonym.
    [GeneratedRegex("[[producer]+:[0-9a-zA-Z]*]", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex ProducerTag();

    [GeneratedRegex(@"\(if:[0-9a-zA-Z,=_ ]*\)", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex Condition();

    [GeneratedRegex(@"{[0-9a-zA-Z,.?&|'\- ]*}")]
    private static partial Regex Choice();

    [GeneratedRegex("[syn:[0-9a-zA-Z]*]")]
    private static partial Regex SynonymTag();
}
