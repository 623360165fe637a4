using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Start;

/// <summary>One kind of career: its bench, what it means, and which rules it settles.</summary>
public sealed partial class CareerKindCard : Button
{
    private static readonly Dictionary<GameMode, string> Benches = new()
    {
        [GameMode.REGULAR] = "regular",
        [GameMode.CHALLENGE] = "challenge",
        [GameMode.CAREER] = "career",
        [GameMode.MY_PLAYER] = "player",
        [GameMode.SPEEDRUN] = "speedrun",
        [GameMode.JAM] = "jam",
        [GameMode.EPIC_TIERS] = "tiers",
        [GameMode.COLLEGE] = "college",
    };

    public CareerKindCard()
        : this(GameMode.REGULAR, new CareerPlan { City = new City(), Rules = new CareerRules() }, isOpen: true)
    {
    }

    /// <param name="mode">The kind.</param>
    /// <param name="plan">The career that is about to be founded.</param>
    /// <param name="isOpen">God mode closes some.</param>
    public CareerKindCard(GameMode mode, CareerPlan plan, bool isOpen)
    {
        InitializeComponent();
        TranslationService texts = TranslationService.Instance;
        TitleText.Text = texts.GetStringsArray("create_team_modes")[(int)mode];
        DetailsText.Text = texts.GetStringsArray("create_team_modes_details")[(int)mode];
        string? closed = isOpen ? null : texts.GetString("create_team_kind_no_gods");
        DemandsText.Text = closed ?? LeagueRule.DescribeDemands(CareerMode.Of(mode));
        Demands.IsVisible = DemandsText.Text is not null;
        Bench.Source = new BenchPicture(Benches[mode], Person.CoachOf(plan), TeamUiUtils.GetJersey(plan.CreateTeam()), plan.Rules.IsWomenLeague);
        IsEnabled = isOpen;

        // Whoever has no wishes presses Enter.
        IsDefault = mode == GameMode.REGULAR;
        Classes.Set("picked", IsDefault);
        ToolTip.SetTip(this, closed);
        AutomationProperties.SetName(this, TitleText.Text);
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
