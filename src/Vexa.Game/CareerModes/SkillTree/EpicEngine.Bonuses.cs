using System.Collections.Concurrent;
using static Vexa.Game.CareerModes.BasketballSkill;

namespace Vexa.Game.CareerModes;

/// <summary>What skills add to a match, in percentage points. It is asked for every shot, block, steal and rebound.</summary>
public sealed partial class EpicEngine
{
    private static readonly int BadgeTypes = Enum.GetValues<BadgeType>().Length;

    /// <summary>For a three, a shot in the paint and one from mid-range, each with a lead or without one.</summary>
    private static readonly BadgeType[][] ShootingTypes =
    [
        [BadgeType.AllFg, BadgeType.Fg3, BadgeType.WinningFg3],
        [BadgeType.AllFg, BadgeType.Fg3, BadgeType.LosingFg3],
        [BadgeType.AllFg, BadgeType.Fg2, BadgeType.PaintBonus, BadgeType.WinningFgPaint],
        [BadgeType.AllFg, BadgeType.Fg2, BadgeType.PaintBonus, BadgeType.LosingFgPaint],
        [BadgeType.AllFg, BadgeType.Fg2, BadgeType.MidRangeBonus, BadgeType.WinningFgMidrange],
        [BadgeType.AllFg, BadgeType.Fg2, BadgeType.MidRangeBonus, BadgeType.LosingFgMidrange],
    ];

    /// <summary>Against guards, forwards and centers, each with a lead or without one.</summary>
    private static readonly BadgeType[][] DefenseTypes =
    [
        [BadgeType.Defense, BadgeType.DefenseGuards, BadgeType.WinningDefense],
        [BadgeType.Defense, BadgeType.DefenseGuards, BadgeType.LosingDefense],
        [BadgeType.Defense, BadgeType.DefenseForwards, BadgeType.WinningDefense],
        [BadgeType.Defense, BadgeType.DefenseForwards, BadgeType.LosingDefense],
        [BadgeType.Defense, BadgeType.DefenseCenters, BadgeType.WinningDefense],
        [BadgeType.Defense, BadgeType.DefenseCenters, BadgeType.LosingDefense],
    ];

    /// <summary>By player, the sum for each type of badge. Whoever teaches a player clears it.</summary>
    private readonly ConcurrentDictionary<string, int[]> bonuses = [];

    private EpicTiersProgression? countedProgression;

    public int GetBonusFromSkillsAndType(BasketballPlayer player, BadgeType type) => GetBonuses(player)[(int)type];

    /// <summary>What the shooter has learnt about this kind of shot.</summary>
    public int GetShootingBonusFromSkills(BasketballPlayer player, bool isThreeShot, bool isPaintShot, bool isLosing) =>
        AddUp(player, GetShootingTypes(isThreeShot, isPaintShot, isLosing));

    /// <summary>What the defender's badges take from the shot.</summary>
    /// <param name="player">The defender.</param>
    /// <param name="shooter">The shooter; some badges only work against his position.</param>
    /// <param name="isLosing">Whether the defender's team is behind.</param>
    public int GetDefenseBonusFromSkills(BasketballPlayer player, BasketballPlayer shooter, bool isLosing) => AddUp(player, GetDefenseTypes(shooter, isLosing));

    /// <summary>What a pass adds to the shot after it.</summary>
    public int GetPassBonusFromSkills(BasketballPlayer passer, bool isLosing)
    {
        int[] sums = GetBonuses(passer);
        return sums[(int)BadgeType.Passing] / 2 + sums[(int)GetPassType(isLosing)] / 2;
    }

    public BasketballSkill? FindShootingSkill(BasketballPlayer player, bool isThreeShot, bool isPaintShot, bool isLosing) =>
        FindBest(player, GetShootingTypes(isThreeShot, isPaintShot, isLosing));

    public BasketballSkill? FindDefenseSkill(BasketballPlayer player, BasketballPlayer shooter, bool isLosing) => FindBest(player, GetDefenseTypes(shooter, isLosing));

    public BasketballSkill? FindPassSkill(BasketballPlayer passer, bool isLosing) => FindBest(passer, [BadgeType.Passing, GetPassType(isLosing)]);

    private static BadgeType[] GetShootingTypes(bool isThreeShot, bool isPaintShot, bool isLosing) =>
        ShootingTypes[(isThreeShot ? 0 : isPaintShot ? 2 : 4) + (isLosing ? 1 : 0)];

    private static BadgeType[] GetDefenseTypes(BasketballPlayer shooter, bool isLosing) =>
        DefenseTypes[(shooter.IsGuard() ? 0 : shooter.IsForward() ? 2 : 4) + (isLosing ? 1 : 0)];

    private static BadgeType GetPassType(bool isLosing) => isLosing ? BadgeType.LosingAssists : BadgeType.WinningAssists;

    private int AddUp(BasketballPlayer player, BadgeType[] types)
    {
        int[] sums = GetBonuses(player);
        int sum = 0;
        foreach (BadgeType type in types)
        {
            sum += sums[(int)type];
        }

        return sum;
    }

    /// <summary>Of all that a player has learnt about something, what helps him most.</summary>
    private BasketballSkill? FindBest(BasketballPlayer player, BadgeType[] types) => GetPlayerSkillsWithMetadata(player)
        .Concat(GetListPlayerAbilities(player).Select(known => EpicTiersMetadata.GetAbilityById(known.AbilityId)).OfType<EpicAbility>())
        .Where(skill => types.Contains(skill.Type))
        .MaxBy(skill => skill.GetBonus());

    private int[] GetBonuses(BasketballPlayer player)
    {
        EpicTiersProgression progression = GetProgression();
        if (!ReferenceEquals(progression, countedProgression))
        {
            // The career was loaded again, or came from a file.
            bonuses.Clear();
            countedProgression = progression;
        }

        return bonuses.GetOrAdd(player.Id, static (_, counted) => counted.Engine.AddUp(counted.Player), (Engine: this, Player: player));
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
