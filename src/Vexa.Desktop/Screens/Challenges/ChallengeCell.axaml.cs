/*
 * Fills one button of the rack from a challenge in its constructor. The texts aren't refreshed
 * later, so ChallengesScreen builds new cells instead, and its click handler reads the challenge
 * back from the cell.
 */
using Avalonia.Automation;
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Challenges;

/// <summary>A challenge on the rack: its ball, what it asks for, how far it is, and what it pays.</summary>
public sealed partial class ChallengeCell : Button
{
    public ChallengeCell() => InitializeComponent();

    public ChallengeCell(Challenge challenge, SportsTeam? team)
        : this()
    {
        Challenge = challenge;
        Ball.Show(challenge, team);
        TitleText.Text = challenge.Title;
        DescriptionText.Text = challenge.Description;
        ProgressText.Text = Describe(challenge);
        ProgressText.IsVisible = ProgressText.Text is not null;
        RewardText.Text = Figures.Grouped(challenge.RewardValue);
        AutomationProperties.SetName(this, $"{challenge.Title}. {challenge.Description} {ProgressText.Text}");
        ToolTip.SetTip(this, $"{challenge.Description}\n{challenge.Hint}".TrimEnd());
    }

    public Challenge? Challenge { get; }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>
    /// The first match wins, so a waiting reward hides the count. The casts cut off fractions: 3.8
    /// of 10 counts as 3. A challenge with a single step gives null, and the constructor then hides
    /// the line.
    /// </summary>
    private static string? Describe(Challenge challenge) => challenge switch
    {
        { IsWaiting: true } => TranslationService.Instance.GetString("challenge_achieved"),
        { Type: ChallengeModel.ChallengeType.TRAIN_COACHES } => TranslationService.Instance.GetString("nav_front_office"),
        { ValueToAchieve: > 1 } => TranslationService.Instance.GetString(
            "challenge_progress", Figures.Grouped((int)challenge.Progress), Figures.Grouped((int)challenge.ValueToAchieve)),
        _ => null,
    };
}
