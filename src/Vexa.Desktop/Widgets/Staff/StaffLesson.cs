using static Vexa.Game.CareerModes.StaffSkillMetadata;

namespace Vexa.Desktop.Widgets;

/// <summary>The question before somebody of the staff learns the next level of a thing.</summary>
public static class StaffLesson
{
    private static TranslationService Texts => TranslationService.Instance;

    /// <summary>Asks whether the next level shall be learned, or says why it can't be.</summary>
    /// <param name="skill">What is to be learned.</param>
    /// <param name="known">What is known of it already.</param>
    /// <param name="name">Who would learn it.</param>
    /// <param name="refusal">What stands against it.</param>
    public static async Task<bool> Confirm(StaffSkillMetadata skill, MinorCoachSkill? known, string name, Refusal refusal)
    {
        switch (refusal)
        {
            case Refusal.None:
                int price = skill.GetPrice(known);
                return await new ConfirmPopup(skill.Name, Texts.GetString("scouts_skill_confirm", name, price), Texts.GetString("cancel"), Texts.GetString("scouts_learn_for", price)).Show();
            case Refusal.NeedsHigherLevel:
                ToastService.Instance.Toast(Texts.GetString("scouts_skill_level", name));
                return false;
            case Refusal.NeedsExperience:
                ToastService.Instance.Toast(Texts.GetString("scouts_skill_level_min", name, skill.MinCoachLevel));
                return false;
            case Refusal.NotEnoughPoints:
                ToastService.Instance.Toast(Texts.GetString("scouts_skill_error"));
                return false;
            default:
                return false;
        }
    }
}
