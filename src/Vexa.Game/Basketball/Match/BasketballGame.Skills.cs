namespace Vexa.Game.Basketball;

/// <summary>What the players' badges do in a match, and when one of them decides a shot.</summary>
public sealed partial class BasketballGame
{
    [NotStored]
    private EpicEngine? skills;

    /// <summary>The badge that decided the shot which is being played, if one did.</summary>
    [NotStored]
    private BasketballSkill? decisiveSkill;

    /// <summary>What the passer's badges have added to the shot.</summary>
    [NotStored]
    private int passBonus;

    private EpicEngine Skills => skills ??= EpicEngine.GetInstance();

    private bool IsOffenseBehind => OffenseScore < DefenseScore;

    /// <summary>Who has learnt it begins each half with more energy than others can have.</summary>
    private void ApplyEnergySkills()
    {
        if (GameConfig.AreSkillsEnabled)
        {
            HomePlayersOnFloor.ForEach(AddEnergy);
            VisitorPlayersOnFloor.ForEach(AddEnergy);
        }

        void AddEnergy(BasketballPlayer player) => player.GameEnergy += Skills.GetBonusFromSkillsAndType(player, BasketballSkill.BadgeType.Energy);
    }

    /// <summary>Without it a made shot would have missed, or a missed one would have fallen. Only those who watch want to know.</summary>
    /// <param name="surplus">By how much of its chance the shot fell.</param>
    private BasketballSkill? FindDecisiveSkill(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, bool isPaintShot, double surplus)
    {
        if (ListPlays is null || !GameConfig.AreSkillsEnabled)
        {
            return null;
        }

        double margin = 100 * Math.Abs(surplus);
        bool isDefenseBehind = OffenseScore > DefenseScore;
        if (surplus <= 0)
        {
            return margin < Skills.GetDefenseBonusFromSkills(defender, shooter, isDefenseBehind) ? Skills.FindDefenseSkill(defender, shooter, isDefenseBehind) : null;
        }

        int own = Skills.GetShootingBonusFromSkills(shooter, isThreePointer, isPaintShot, IsOffenseBehind);
        return margin >= own + passBonus ? null
            : own >= passBonus ? Skills.FindShootingSkill(shooter, isThreePointer, isPaintShot, IsOffenseBehind)
            : Skills.FindPassSkill(assistingPlayer!, IsOffenseBehind);
    }
}
