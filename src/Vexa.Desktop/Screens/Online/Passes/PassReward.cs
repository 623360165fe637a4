/*
 * Turns a reward into what PassWindow shows of it: a scene, a short label and a tip, chosen by the
 * type of the step. The tip is read from a translated list by the number of the type, so that list
 * has to keep the order of the enum.
 */
using RewardType = Vexa.Game.Online.BattlePassStep.RewardType;

namespace Vexa.Desktop.Screens.Online;

/// <summary>How a reward of a pass looks, and what stands under it.</summary>
internal static class PassReward
{
    /// <summary>
    /// An item that isn't found, or has no icon, becomes a gift; a type without a line of its own
    /// gets the crown.
    /// </summary>
    public static string GetScene(BattlePassStep step) => step.Type switch
    {
        RewardType.TrainingPoints or RewardType.FpPoints => "item.weights",
        RewardType.SagaItem => EconomicsEngine.GetItemById(step.SagaItemId)?.Icon ?? "item.gift",
        RewardType.DungeonEnergy => "pass.torch",
        RewardType.CardReward => "pass.cards",
        RewardType.StadiumMoney => "item.till",
        RewardType.AllStar => "pass.star",
        RewardType.SkillPoints => "item.jar",
        RewardType.FpShoeCurrency => "gear.shoe",
        _ => "pass.crown",
    };

    /// <summary>
    /// Stadium money is worked out for the current team only if this career can take the step.
    /// Otherwise the plain amount of the step is shown, and Career.Team isn't touched.
    /// </summary>
    public static string GetLabel(BattlePassStep step) => step.Type switch
    {
        RewardType.TrainingPoints => Figures.Grouped(step.TrainingPoints),
        RewardType.SagaItem => DescribeItem(step),
        RewardType.DungeonEnergy or RewardType.CardReward => TranslationService.Instance.GetString(step.CustomLabel),
        RewardType.StadiumMoney => Figures.Till(PassOffice.CanTake(step) ? StadiumEngine.GetInstance().GetPresent(Career.Team.Id, step.StadiumMoney) : step.StadiumMoney),
        RewardType.AllStar => TranslationService.Instance.GetString("battle_pass_reward_as"),
        RewardType.FpPoints => Figures.Grouped(step.FranchisePoints),
        RewardType.SkillPoints => Figures.Grouped(step.SkillPoints),
        RewardType.FpShoeCurrency => Figures.Grouped(step.ShoeCurrency),
        _ => TranslationService.Instance.GetString("battle_pass_elite_status"),
    };

    /// <summary>What it is, for whoever points at it.</summary>
    public static string Describe(BattlePassStep step) => TranslationService.Instance.GetStringArray("pass_rewards")[(int)step.Type];

    private static string DescribeItem(BattlePassStep step)
    {
        string name = TranslationService.Instance.GetString(EconomicsEngine.GetItemById(step.SagaItemId)?.Name ?? "");
        // Three of an item read "3 × name"; a single one goes by its name alone.
        return step.SagaItemQuantity > 1 ? $"{step.SagaItemQuantity} × {name}" : name;
    }
}
