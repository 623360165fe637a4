/*
 * Checks that the team picker answers the clicked team, or null when the player backs out, and
 * that one popup can be shown twice.
 */
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Draft;

public sealed class TeamPickerPopupTests
{
    [AvaloniaFact]
    public async Task The_team_that_was_clicked_is_the_answer_and_a_way_out_is_none()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open<SampleScreen>();
        List<BasketballTeam> teams = BasketballDataContainer.Instance.GetSeason()!.ListTeams;
        TeamPickerPopup popup = new();

        Task<SportsTeam?> answer = popup.Show(teams);
        run.Settle();
        await run.Click(popup.GetVisualDescendants().OfType<TeamPickerCell>().Single(cell => ((TeamPickerRow)cell.DataContext!).Team == teams[2]));
        // Comes after the click has answered, and must not turn the chosen team into none.
        popup.OnNothingSelected();
        Assert.Equal(teams[2], await answer);

        answer = popup.Show(teams);
        popup.OnBackPressed();
        Assert.Null(await answer);
    }
}
