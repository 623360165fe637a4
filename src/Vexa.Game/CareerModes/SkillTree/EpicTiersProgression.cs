namespace Vexa.Game.CareerModes;

/// <summary>What the coach's players have learnt in the skill trees, and how high his club has climbed in the epic tiers.</summary>
[SavedRecord]
public class EpicTiersProgression
{
    public int MaxLevelReached { get; set; }

    /// <summary>For each player, the ids of his skills in the order in which he learnt them.</summary>
    public Dictionary<string, List<string>> MapPlayerIdAndUnlockedSkills { get; set; } = [];

    public Dictionary<string, List<EpicPlayerAbility>> MapPlayerIdAndUnlockedAbilities { get; set; } = [];

    /// <summary>Ids of the current season's goals.</summary>
    public List<string> ListSeasonGoals { get; set; } = [];

    public void OnLevelUp() => MaxLevelReached++;

    public void AddSkillToPlayer(SportsPlayer player, BasketballSkill skill) =>
        GetOrAddList(MapPlayerIdAndUnlockedSkills ??= [], player.Id).Add(skill.Id);

    /// <summary>The player's skills; changing the list of a player without any changes nothing.</summary>
    public List<string> GetListSkillsByPlayerId(string playerId) => MapPlayerIdAndUnlockedSkills?.GetValueOrDefault(playerId) ?? [];

    /// <summary>A new ability starts at level 0; one that he has rises by a level, up to its highest.</summary>
    public void AddAbilityToPlayer(SportsPlayer player, EpicAbility ability)
    {
        List<EpicPlayerAbility> abilities = GetOrAddList(MapPlayerIdAndUnlockedAbilities ??= [], player.Id);
        if (abilities.Find(known => known.AbilityId == ability.Id) is not { } known)
        {
            abilities.Add(new EpicPlayerAbility { AbilityId = ability.Id });
        }
        else if (known.Level < ability.MaxLevel)
        {
            known.Level++;
        }
    }

    /// <summary>The player's abilities; changing the list of a player without any changes nothing.</summary>
    public List<EpicPlayerAbility> GetListAbilitiesByPlayerId(string playerId) => MapPlayerIdAndUnlockedAbilities?.GetValueOrDefault(playerId) ?? [];

    public List<string> GetCurrentSeasonGoals() => ListSeasonGoals ??= [];

    /// <summary>Keeps only what these players have learnt.</summary>
    public void KeepOnly(IEnumerable<SportsPlayer> players)
    {
        HashSet<string> ids = [.. players.Select(player => player.Id)];
        (MapPlayerIdAndUnlockedSkills ??= []).Keys.Except(ids).ToList().ForEach(id => MapPlayerIdAndUnlockedSkills.Remove(id));
        (MapPlayerIdAndUnlockedAbilities ??= []).Keys.Except(ids).ToList().ForEach(id => MapPlayerIdAndUnlockedAbilities.Remove(id));
    }

    private static List<T> GetOrAddList<T>(Dictionary<string, List<T>> map, string playerId)
    {
        if (!map.TryGetValue(playerId, out List<T>? list))
        {
            map[playerId] = list = [];
        }

        return list;
    }
}
