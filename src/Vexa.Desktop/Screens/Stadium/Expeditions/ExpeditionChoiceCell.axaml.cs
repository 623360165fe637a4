/*
 * Presents one numbered choice as a button, with its helper, the morale at stake and the chance of
 * success. Show fetches the chance and the helper from the engine and fills the labels; a click is
 * only passed on through Clicked, so the owner carries out the choice.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Markup.Xaml.MarkupExtensions;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A way out of what the crew is facing: who helps with it, what there is to win and to lose, and how likely it works.</summary>
public sealed partial class ExpeditionChoiceCell : GameControl
{
    /// <summary>
    /// From 65 on a choice is marked good with risk 1, from 50 to 64 mid with risk 2, and below 50
    /// bad with risk 3.
    /// </summary>
    private const int LikelyFrom = 65;
    private const int EvenFrom = 50;

    public ExpeditionChoiceCell()
    {
        InitializeComponent();
        ChoiceButton.Click += (_, _) => Clicked?.Invoke();
    }

    public event Action? Clicked;

    /// <param name="expedition">Whose crew decides.</param>
    /// <param name="choice">What it may do.</param>
    /// <param name="label">That in words.</param>
    /// <param name="number">The key that chooses it.</param>
    public void Show(Expedition expedition, ExpeditionChoice choice, string label, int number)
    {
        ExpeditionEngine engine = ExpeditionEngine.GetInstance();
        // Clamped once here, so that label and colour rest on the same number; 110 is shown as
        // 100.
        int chance = Math.Clamp(engine.GetChanceOfSuccess(expedition, choice), 0, 100);
        Number.Text = Figures.Whole(number);
        // The digit keys follow each other in the enum, so 3 gives D3; this holds for numbers from
        // 0 to 9.
        KeyShortcutButton.SetKey(ChoiceButton, Key.D0 + number);
        Label.Text = label;
        Help.Text = DescribeHelp(engine, choice);
        // Only morale is added up, and an empty list of rewards counts as 0.
        Gain.Text = Figures.Signed(choice.ListSuccessRewards.Sum(reward => reward.Morale));
        Loss.Text = Figures.Signed(choice.ListFailureRewards.Sum(reward => reward.Morale));
        Chance.Text = GetString("expeditions_percent", chance);
        (string color, int risk) = chance switch
        {
            >= LikelyFrom => ("good", 1),
            >= EvenFrom => ("mid", 2),
            _ => ("bad", 3),
        };
        // Dividing by 3.0 keeps the fraction: a risk of 2 fills about 0.67 of the bar.
        Risk.Ratio = risk / 3.0;
        Risk[!SlantedBar.ForegroundProperty] = new DynamicResourceExtension(color);
        ToolTip.SetTip(ChoiceButton, GetString("expeditions_choice_hint", Gain.Text, Loss.Text));
        AutomationProperties.SetName(ChoiceButton, $"{label}, {Chance.Text}");
    }

    private string DescribeHelp(ExpeditionEngine engine, ExpeditionChoice choice)
    {
        // A regular test has no skill behind it, so no helper is looked up and luck is named
        // instead.
        if (choice.TestType == ExpeditionChoice.ChoiceTestType.Regular)
        {
            return GetString("expeditions_test_luck");
        }

        ExpeditionArcheologist helper = engine.GetBestArcheologistForChoice(choice);
        // The skill names have no entry for Regular, hence the minus one: a test type of 1 reads
        // the first name.
        return GetString("expeditions_test_help", GetStringArray("expeditions_skill_names")[(int)choice.TestType - 1], helper.FirstName, helper.GetBonusForChoice(choice));
    }
}
