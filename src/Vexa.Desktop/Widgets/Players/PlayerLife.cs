namespace Vexa.Desktop.Widgets;

/// <summary>How a player feels and who shares his life, in words. Both are only known of the coach's own players.</summary>
internal static class PlayerLife
{
    public static string? DescribeMood(SportsPlayer player) => Find(player) is { } personality
        ? TranslationService.Instance.GetStringsArray("player_moods")[(int)personality.GetCurrentTemperament()]
        : null;

    public static string? DescribePartner(SportsPlayer player) => Find(player)?.GetLoveRelationship() is { } relationship
        ? TranslationService.Instance.GetString(
            relationship.Type == NpcRelationship.RelationshipType.Married ? "traits_married" : "traits_dating", relationship.RelationshipNpc.GetCompleteName())
        : null;

    /// <summary>What he has become known for, and with whom he lives.</summary>
    public static List<string> ListTraits(SportsPlayer player) =>
        [.. WillEngine.GetInstance().GetTraitsForPlayer(player).Select(trait => trait.Label), .. DescribePartner(player) is { } partner ? [partner] : Array.Empty<string>()];

    /// <summary>While he talks.</summary>
    public static string GetExpression(SportsPlayer player) => Find(player)?.GetCurrentTemperament() switch
    {
        NpcPersonality.Temperament.Exuberant => "grin",
        NpcPersonality.Temperament.Relaxed or NpcPersonality.Temperament.Docile or NpcPersonality.Temperament.Dependent => "smile",
        NpcPersonality.Temperament.Disdainful => "smirk",
        NpcPersonality.Temperament.Hostile => "firm",
        NpcPersonality.Temperament.Anxious => "frown",
        _ => "calm",
    };

    private static NpcPersonality? Find(SportsPlayer player) => FeelingsEngine.GetInstance().GetNpcPersonality(player.Id, false);
}
