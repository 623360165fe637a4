/*
 * Checks that a player who stands in the hall of fame, but no longer on his team's roster, can
 * still be opened from his portrait and is named on his card.
 */
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.League;

public sealed class HallOfFameTests
{
    [AvaloniaFact]
    public async Task A_portrait_leads_to_the_card_of_a_player_who_plays_no_more()
    {
        using ScreenRun run = await ScreenRun.Begin();
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        BasketballTeam team = season.ListTeams[5];
        BasketballPlayer retired = team.ListPlayers[2];
        // He is taken off the roster before he enters the hall, so the card can't find him among
        // the team's players.
        team.ListPlayers.Remove(retired);
        season.MapHallOfFame[team.Id] = [retired];
        ScreenManager.Instance.LoadScreen<HofScreen>(true);
        AbstractScreen hall = await run.WaitFor<HofScreen>();
        run.Settle();

        await run.Click(hall.GetVisualDescendants().OfType<HofPlayerCell>().Single());

        AbstractScreen card = await run.WaitFor<PlayerDetailsScreen>();
        run.Settle();
        Assert.Contains(card.GetVisualDescendants().OfType<Avalonia.Controls.TextBlock>(), text => text.Text?.Contains(retired.Name, StringComparison.Ordinal) == true);
    }
}
