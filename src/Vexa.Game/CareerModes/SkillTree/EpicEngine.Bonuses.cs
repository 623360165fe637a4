using System.Collections.Concurrent;
using static Vexa.Game.CareerModes.BasketballSkill;

namespace Vexa.Game.CareerModes;

/// <summary>What skills add to a match, in percentage points. It is asked for every shot, block, steal and rebound.</summary>
public sealed partial class EpicEngine
{
    private static readonly int BadgeTypes = Enum.GetValues<BadgeType>().Length;

    /// <summary>By player and position, the sum for each type of badge. Whoever teaches a player clears it.</summary>
    private readonly ConcurrentDictionary<(string PlayerId, int Position), int[]> bonuses = [];

    private EpicTiersProgression? countedProgression;

    public int GetBonusFromSkillsAndType(BasketballPlayer player, BadgeType type) => GetBonuses(player)[(int)type];

    /// <summary>What the shooter has learnt about this kind of shot.</summary>
    public int GetShootingBonusFromSkills(BasketballPlayer player, bool isThreeShot, bool isPaintShot, bool isLosing)
    {
        int[] sums = GetBonuses(player);
        return sums[(int)BadgeType.AllFg] + (isThreeShot, isPaintShot) switch
        {
            (true, _) => sums[(int)BadgeType.Fg3] + sums[(int)(isLosing ? BadgeType.LosingFg3 : BadgeType.WinningFg3)],
            (_, true) => sums[(int)BadgeType.Fg2] + sums[(int)BadgeType.PaintBonus]
                + sums[(int)(isLosing ? BadgeType.LosingFgPaint : BadgeType.WinningFgPaint)],
            _ => sums[(int)BadgeType.Fg2] + sums[(int)BadgeType.MidRangeBonus]
                + sums[(int)(isLosing ? BadgeType.LosingFgMidrange : BadgeType.WinningFgMidrange)],
        };
    }

    /// <summary>What the defender's badges take from the shot.</summary>
    /// <param name="player">The defender.</param>
    /// <param name="shooter">The shooter; some badges only work against his position.</param>
    /// <param name="isLosing">Whether the defender's team is behind.</param>
    public int GetDefenseBonusFromSkills(BasketballPlayer player, BasketballPlayer shooter, bool isLosing)
    {
        int[] sums = GetBonuses(player);
        BadgeType againstPosition = shooter.IsGuard() ? BadgeType.DefenseGuards
            : shooter.IsForward() ? BadgeType.DefenseForwards
            : BadgeType.DefenseCenters;
        return sums[(int)BadgeType.Defense]
            + sums[(int)(isLosing ? BadgeType.LosingDefense : BadgeType.WinningDefense)]
            + sums[(int)againstPosition];
    }

    private int[] GetBonuses(BasketballPlayer player)
    {
        EpicTiersProgression progression = GetProgression();
        if (!ReferenceEquals(progression, countedProgression))
        {
            // The career was loaded again, or came from a file.
            bonuses.Clear();
            countedProgression = progression;
        }

        return bonuses.GetOrAdd((player.id, player.Position), static (_, counted) => counted.Engine.AddUp(counted.Player), (Engine: this, Player: player));
    }

    private int[] AddUp(BasketballPlayer player)
    {
        int[] sums = new int[BadgeTypes];
        foreach (BasketballSkill skill in GetPlayerSkillsWithMetadata(player))
        {
            sums[(int)skill.Type] += skill.GetBonus();
        }

        foreach (EpicPlayerAbility known in GetListPlayerAbilities(player))
        {
            if (EpicTiersMetadata.GetAbilityById(known.AbilityId) is { } ability)
            {
                sums[(int)ability.Type] += ability.GetBonus() * (known.Level + 1);
            }
        }

        return sums;
    }
}
