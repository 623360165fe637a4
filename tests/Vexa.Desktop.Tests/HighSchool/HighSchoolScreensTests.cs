/*
 * Plays the high school mode by mouse and checks the season behind the screens. Each test begins a
 * ScreenRun of its own and opens one screen, then compares what the buttons promise with what
 * School holds afterwards.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.HighSchool;

public sealed class HighSchoolScreensTests
{
    private static HighSchoolSeason School => HighSchoolEngine.GetInstance().GetSeason()!;

    [AvaloniaFact]
    public async Task One_button_leads_from_the_invitation_over_the_budget_to_the_first_game()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen screen = run.Open<HighSchoolMainScreen>();
        await run.Press("ActButton");
        // The third budget row; the last button in it raises its value.
        BudgetRow hiring = screen.FindControl<Panel>("BudgetGrid")!.Children.OfType<BudgetRow>().ElementAt(2);
        await run.Click(hiring.GetVisualDescendants().OfType<Button>().Last());
        // Each row has two buttons, so the odd places hold the raising ones. A single click must
        // leave all of them disabled.
        Assert.All(screen.FindControl<Panel>("BudgetGrid")!.GetVisualDescendants().OfType<Button>().Where((_, i) => i % 2 == 1), more => Assert.False(more.IsEnabled));

        await run.Press("ActButton");
        Assert.Equal((1, 2), (School.CoachHighSchoolTeam!.BudgetTraining, School.CoachHighSchoolTeam.RemainingHirableFreeAgents));

        await run.Press("ActButton");
        await run.WaitFor<GameScoreScreen>();
        Assert.Equal(1, School.CurrentChampionshipDay);
    }

    [AvaloniaFact]
    public async Task A_lesson_costs_what_its_button_says()
    {
        using ScreenRun run = await ScreenRun.Begin();
        AbstractScreen screen = run.Open<HighSchoolLineupScreen>();
        HighSchoolPlayerRatingCell lesson = screen.GetVisualDescendants().OfType<HighSchoolPlayerRatingCell>().First();
        // Rating, price and points are read before the click, which changes the team and may
        // redraw the cell.
        int rating = int.Parse(lesson.FindControl<TextBlock>("StatsRating")!.Text!);
        int price = int.Parse((string)lesson.FindControl<Button>("TrainButton")!.Content!);
        int points = School.CoachHighSchoolTeam!.TrainingPoints;

        await run.Click(lesson.FindControl<Button>("TrainButton")!);
        Assert.Equal(points - price, School.CoachHighSchoolTeam.TrainingPoints);
        // The first cell belongs to the first player's rating 0, hence index 0 twice.
        Assert.Equal(rating + 1, School.CoachHighSchoolTeam.GetPlayerByPlayerId(School.CoachTeam!.ListPlayers[0].Id)!.GetRating(0));
    }
}
