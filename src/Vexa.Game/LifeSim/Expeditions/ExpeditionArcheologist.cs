namespace Vexa.Game.LifeSim;

/// <summary>Somebody who travels for the museum.</summary>
[SavedRecord]
public class ExpeditionArcheologist : Npc
{
    private const int SkilledFrom = 50;

    /// <summary>Heroes are few, and lead the crew.</summary>
    public bool IsHeroArcheologist;

    public string ActualSubtitle = "";
    public int HistorySkill = RandomExtension.RollGaussianD100();
    public int WitSkill = RandomExtension.RollGaussianD100();
    public int CharismaSkill = RandomExtension.RollGaussianD100();

    /// <summary>What a hero adds to the crew's morale.</summary>
    public int MoraleBonus;

    /// <summary>How attractive the museum must be before a hero comes.</summary>
    public int RequiredMuseumLevel;

    public int Xp { get; private set; }
    public int Level { get; private set; } = 1;
    public int ExpeditionsFinished { get; private set; }

    public override string GetCompleteName() => string.IsNullOrEmpty(Nickname) ? base.GetCompleteName() : $"{FirstName} \"{Nickname}\" {Name}";

    /// <summary>In training points.</summary>
    public int GetHirePrice() => (GetPrice(HistorySkill) + GetPrice(WitSkill) + GetPrice(CharismaSkill)) * (IsHeroArcheologist ? 2 : 1);

    public int GetSkill(ExpeditionChoice.ChoiceTestType test) => test switch
    {
        ExpeditionChoice.ChoiceTestType.History => HistorySkill,
        ExpeditionChoice.ChoiceTestType.Wit => WitSkill,
        ExpeditionChoice.ChoiceTestType.Charisma => CharismaSkill,
        _ => 0,
    };

    /// <summary>How much likelier a choice succeeds with this member, in percent.</summary>
    public int GetBonusForChoice(ExpeditionChoice choice)
    {
        const int skillForOnePercent = 5;
        int bonus = GetSkill(choice.TestType) / skillForOnePercent;
        return IsHeroArcheologist ? bonus * 3 / 2 : bonus;
    }

    /// <summary>What the crew's morale gains by his company. A hero has his own way of lifting it, and his skills count for less.</summary>
    public int GetMoraleBonus()
    {
        int skills = HistorySkill + WitSkill + CharismaSkill;
        return IsHeroArcheologist ? (skills / 99) + MoraleBonus : skills / 33;
    }

    public string GetSubtitle(ExpeditionsData data)
    {
        int pattern = (HistorySkill >= SkilledFrom ? 4 : 0) + (WitSkill >= SkilledFrom ? 2 : 0) + (CharismaSkill >= SkilledFrom ? 1 : 0);
        return ActualSubtitle.Length > 0 ? ActualSubtitle : data.ListSubtitles[pattern];
    }

    public void OnExpeditionFinished(Expedition expedition)
    {
        ExpeditionsFinished++;
        Xp += (int)expedition.Difficulty + 1;
    }

    private static int GetPrice(int skill) => ((0.062 * skill * skill) + (1.5501 * skill) + 8.724).TruncateToInt();
}
