/*
 * Tests that two careers stored side by side do not disturb each other when one is played,
 * continued or deleted, or when a new one is abandoned. The way between them comes from CareerRun,
 * and Career reads the loaded one as a tuple of city, day and games, so a whole state is compared
 * at once.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Tests.Hub;

namespace Vexa.Desktop.Tests.Start;

public sealed class TwoCareersTests
{
    /// <summary>What a career has come to: its team, its day, and the games that team has played.</summary>
    private static (string City, int Day, int Games) Career
    {
        get
        {
            BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
            BasketballTeam team = CoachedTeam.Find()!;
            // The games are the sum of wins and losses, so one match played gives 1 whatever its
            // result.
            SportsTeamStats record = season.GetTeamStatsById(team.Id)!;
            return (team.City, season.CurrentDay, record.Wins + record.Loses);
        }
    }

    [AvaloniaFact]
    public async Task Each_career_goes_on_at_its_own_day_and_outlives_the_other()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await HubRun.Open(run);
        await HubRun.PlayMatch(run);
        await run.WaitFor<NextGameScreen>();
        (string City, int Day, int Games) first = Career;
        Assert.Equal(("Seattle", 1), (first.City, first.Games));

        await CareerRun.FoundAnother<NextGameScreen>(run);
        (string City, int Day, int Games) second = Career;
        // The new career starts at day 0 without games, which sets it apart from the first one
        // when the two are loaded in turn.
        Assert.Equal((0, 0), (second.Day, second.Games));

        await CareerRun.Continue(run, first.City);
        Assert.Equal(first, Career);
        await CareerRun.Continue(run, second.City);
        Assert.Equal(second, Career);

        await CareerRun.OpenList(run);
        // The row's only button besides SaveButton deletes the career. The question must name its
        // city before it is confirmed.
        await run.Click(CareerRun.FindRow(second.City).GetVisualDescendants().OfType<Button>().Single(button => button.Name != "SaveButton"));
        Assert.Contains(DialogLayer.Instance.GetVisualDescendants().OfType<TextBlock>(), text => text.Text?.Contains(second.City) == true);
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().Single(button => button.Classes.Contains("danger")));
        // The deleted career was the last one played, so the last id has to move to the one that
        // remains.
        Assert.Equal(Assert.Single(DataContainer.Instance.GetListGameSaves()!).GameId, DataContainer.Instance.GetLastGameSaveId());
        await CareerRun.Continue(run, first.City);
        Assert.Equal(first, Career);
    }

    [AvaloniaFact]
    public async Task Leaving_the_form_in_a_hurry_deletes_no_other_career()
    {
        using ScreenRun run = await ScreenRun.Begin();
        string first = DataContainer.Instance.GetLastGameSaveId()!;
        await CareerRun.GoToMainMenu(run);
        await run.Press("NewGameButton");
        CreateTeamScreen form = await run.WaitFor<CreateTeamScreen>();

        form.OnBackPressed();
        // Waits only until the first career is current again, not until the menu is there, so that
        // the second press back falls into the middle of leaving. It must not delete the career
        // that has just become current.
        while (DataContainer.Instance.DataSaver.GetCurrentGameId() != first)
        {
            await Task.Yield();
        }

        form.OnBackPressed();
        await run.WaitFor<MainMenuScreen>();
        await run.Rest();
        Assert.Equal(first, Assert.Single(DataContainer.Instance.GetListGameSaves()!).GameId);
    }
}
