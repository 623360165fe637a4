namespace Vexa.Game.CareerModes;

/// <summary>The skill trees of a career: what its players have learnt there, what that adds to their game, and the points that pay for it.</summary>
public sealed partial class EpicEngine
{
    private readonly Dictionary<int, List<BasketballSkill>> skillsByPosition = [];

    public static EpicEngine GetInstance() => GameWorld.Current.CareerSingle<EpicEngine>();

    public EpicTiersMetadata EpicTiersMetadata => GameAssets.Get<EpicTiersMetadata>();

    public MinorCoachSkillMetadatas MinorCoachSkillMetadatas => GameAssets.Get<MinorCoachSkillMetadatas>();

    public EpicTiersProgression GetProgression() => DataContainer.Instance.GetEpicTiersProgression();

    public List<string> GetListPlayerSkills(SportsPlayer player) => GetProgression().GetListSkillsByPlayerId(player.Id);

    public bool HasPlayerUnlockedSkill(SportsPlayer player, BasketballSkill skill) => GetListPlayerSkills(player).Contains(skill.Id);

    /// <summary>From 1; every skill is one more.</summary>
    public int GetPlayerLevel(SportsPlayer player) => GetListPlayerSkills(player).Count + 1;

    public List<EpicPlayerAbility> GetListPlayerAbilities(SportsPlayer player) => GetProgression().GetListAbilitiesByPlayerId(player.Id);

    public EpicPlayerAbility? GetPlayerAbilityById(SportsPlayer player, EpicAbility ability) =>
        GetListPlayerAbilities(player).Find(known => known.AbilityId == ability.Id);

    /// <summary>From 0; -1 while he hasn't learnt it.</summary>
    public int GetAbilityLevel(SportsPlayer player, EpicAbility ability) => GetPlayerAbilityById(player, ability)?.Level ?? -1;

    /// <summary>Everything that can be learnt at his position.</summary>
    public List<BasketballSkill> GetListAllAvailableSkills(BasketballPlayer player)
    {
        lock (skillsByPosition)
        {
            if (!skillsByPosition.TryGetValue(player.Position, out List<BasketballSkill>? skills))
            {
                skillsByPosition[player.Position] = skills = [.. Enum.GetValues<SkillTree>().SelectMany(tree => GetTree(player, tree))];
            }

            return skills;
        }
    }

    /// <summary>What he has learnt, also at a position that he doesn't play any more.</summary>
    public List<BasketballSkill> GetPlayerSkillsWithMetadata(BasketballPlayer player) =>
        [.. GetListPlayerSkills(player).Select(EpicTiersMetadata.GetSkillById).OfType<BasketballSkill>()];
}
