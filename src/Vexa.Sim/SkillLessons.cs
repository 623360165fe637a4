/*
 * Learn teaches one thing at a time and looks for the lowest starter anew after each, so the
 * lessons go round the team. LearnNext chooses between badge and ability, and its first failure
 * ends the loop.
 */
namespace Vexa.Sim;

/// <summary>Spends a team's skill points as soon as they suffice: on the starter who has learnt least, his abilities between his badges.</summary>
public static class SkillLessons
{
    private const int SkillsPerAbilityLevel = 2;

    public static void Learn(BasketballTeam team)
    {
        EpicEngine engine = EpicEngine.GetInstance();
        while (team.GetStarters().MinBy(engine.GetPlayerLevel) is { } player && LearnNext(engine, team, player))
        {
        }
    }

    private static bool LearnNext(EpicEngine engine, BasketballTeam team, BasketballPlayer player)
    {
        List<EpicPlayerAbility> known = engine.GetListPlayerAbilities(player);
        List<EpicAbility> abilities = engine.EpicTiersMetadata.ListAbilities.FindAll(ability => engine.GetAbilityLevel(player, ability) < ability.MaxLevel);
        // Whole numbers: five badges allow 5 / 2 = 2 ability steps. One ability at level 0 counts
        // as one step, so another is wanted.
        bool wantsAbility = known.Sum(ability => ability.Level + 1) < engine.GetListPlayerSkills(player).Count / SkillsPerAbilityLevel;
        return wantsAbility && abilities.MinBy(ability => engine.GetAbilityLevelUpPrice(player, ability)) is { } cheapest
            ? engine.UnlockAbility(team, player, cheapest)
            : engine.GetNextSkills(player).Sample() is { } skill && engine.UnlockSkill(team, player, skill);
    }
}
