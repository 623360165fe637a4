/*
 * Lists counts of a generated population and offers a few sampled decisions as buttons. A click
 * applies its decision and runs UpdatePopulationUi again, which fetches the voters, rewrites the
 * counts and replaces the buttons.
 */
using System.Globalization;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Mail;

/// <summary>For developers: the voters of the election game, and a few random promises to try on them.</summary>
public sealed partial class ElectionsMainScreen : AbstractPlayerScreen
{
    private const int DecisionsOffered = 3;
    /// <summary>
    /// Voters count as approving only above this level, not at it.
    /// </summary>
    private const int Approving = 49;

    public ElectionsMainScreen() => InitializeComponent();

    /// <summary>Isn't counted.</summary>
    public override string? GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // Runs on the way back, too: the buttons are cleared before they are added, so nothing
        // doubles.
        UpdatePopulationUi();
    }

    private void UpdatePopulationUi()
    {
        List<PopulationSample> voters = ElectionEngine.GeneratePopulation();
        // The second placeholder of each format takes the line break, which puts every count on
        // its own line.
        PopulationDebugLabel.Text = Count("Republicans: {0} {1}", voter => voter.CurrentParty == PopulationSample.Party.Republican)
            + Count("Democrats: {0} {1}", voter => voter.CurrentParty == PopulationSample.Party.Democrat)
            + Count("Approval score: {0} {1}", voter => voter.LikeLevel > Approving);
        Buttons.Children.Clear();
        for (int i = 0; i < DecisionsOffered; i++)
        {
            // Each button draws for itself, and a draw that yields nothing is skipped, so there
            // can be fewer buttons than offered.
            if (GameAssets.Get<ElectionGameMetadatas>().ListDecisions.Sample() is { } decision)
            {
                Button button = new() { Content = decision.Title, HorizontalAlignment = HorizontalAlignment.Stretch };
                button.Click += (_, _) =>
                {
                    ElectionEngine.ApplyDecision(decision);
                    UpdatePopulationUi();
                };
                Buttons.Children.Add(button);
            }
        }

        // Reads the voters fetched at the top of this call, so all three counts are of the same
        // population.
        string Count(string format, Func<PopulationSample, bool> isCounted) =>
            string.Format(CultureInfo.InvariantCulture, format, voters.Count(isCounted), Environment.NewLine);
    }
}
