/*
 * Holds the steps between careers that several tests share, all of them starting from the main
 * menu. FoundAnother goes through the new game form, while Continue opens the list of saves and
 * picks a row by its city. The methods wait for the screen they lead to, except OpenList, which
 * ends with the press.
 */
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Start;

/// <summary>The way from one career to another, by mouse.</summary>
internal static class CareerRun
{
    public static async Task GoToMainMenu(ScreenRun run)
    {
        await ScreenManager.DisplaySceneAsync("MainMenuScene");
        await run.WaitFor<MainMenuScreen>();
        await run.Rest();
    }

    /// <summary>A coach's, with everything as it was proposed.</summary>
    /// <typeparam name="TFirst">The page on which it begins.</typeparam>
    public static async Task FoundAnother<TFirst>(ScreenRun run) where TFirst : AbstractScreen
    {
        await GoToMainMenu(run);
        await run.Press("NewGameButton");
        await run.WaitFor<CreateTeamScreen>();
        await run.Press("CoachDoor");
        CareerKindsScreen kinds = await run.WaitFor<CareerKindsScreen>();
        // The first card is taken whatever its kind, so the caller names in TFirst the page that
        // this kind begins with.
        await run.Click(kinds.GetVisualDescendants().OfType<CareerKindCard>().First());
        await run.WaitFor<TFirst>();
    }

    public static async Task OpenList(ScreenRun run)
    {
        await GoToMainMenu(run);
        await run.Press("LoadButton");
    }

    public static async Task Continue(ScreenRun run, string city)
    {
        await OpenList(run);
        await run.Click(FindRow(city).FindControl<Button>("SaveButton")!);
        await run.WaitFor<NextGameScreen>();
        await run.Rest();
    }

    /// <summary>
    /// The list has to be the current screen. Single throws when no row or more than one contains
    /// the city, so careers told apart here need different cities.
    /// </summary>
    public static GameSaveCell FindRow(string city) => ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<GameSaveCell>()
        .Single(cell => cell.FindControl<TextBlock>("TeamNameLabel")!.Text!.Contains(city, StringComparison.Ordinal));
}
