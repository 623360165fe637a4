/*
 * Opens the assistant screen for a team with one altered contract, then follows the linked tip
 * that names this player to the lineup. It also checks the icons of the stored messages.
 */
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Material.Icons;

namespace Vexa.Desktop.Tests.Players;

public sealed class AssistantScreenTests
{
    [AvaloniaFact]
    public async Task A_tip_leads_to_its_place_and_advises_nothing_that_cannot_be_done()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballTeam team = SampleSeason.Coached;
        team.ListPlayers[2].CurrentContract = new SportsContract(1, 39, false, false);
        AbstractScreen tips = run.Open<AssistantScreen>();

        List<AssistantCell> cells = [.. tips.GetVisualDescendants().OfType<AssistantCell>()];
        Assert.InRange(cells.Count, 1, 5);
        // Icons are stored as text, so only parsing reveals an unknown name, which is then printed
        // on failure.
        Assert.All(GameAssets.Get<AssistantMessages>().ListMessages, message => Assert.True(Enum.TryParse<MaterialIconKind>(message.Icon, out _), message.Icon));

        await run.Click(Assert.Single(cells, cell => cell.DataContext is AssistantRow { HasLink: true } row && row.Text.Contains(team.ListPlayers[2].Name)));
        await run.WaitFor<LineupScreen>();
    }
}
