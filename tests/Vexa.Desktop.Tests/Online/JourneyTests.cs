/*
 * Sails from the journey's sea to a club and trains one of its players with the own team's points.
 * The league in StudioCache is renewed after the sea screen opens, and the growing number of
 * scores tells when that is done. Only then are boats pressed, as the renewal could otherwise
 * disturb the input.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Online;

public sealed class JourneyTests
{
    [AvaloniaFact]
    public async Task From_the_boat_one_comes_to_a_player_and_what_he_learns_is_paid_once()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.SailOn();
        // Taken before the screen opens, since the renewal may begin with it.
        int known = CountGames();
        AbstractScreen sea = run.Open<JourneyMainScreen>();
        Button boat = sea.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "voyagersBoat");
        // The boat keeps the keyboard while the league that he saw last gives way to today's.
        Assert.True(boat.Focus());
        await run.WaitUntil(() => CountGames() > known);
        run.PressKey(Avalonia.Input.Key.Enter);
        JourneyTeamScreen team = await run.WaitFor<JourneyTeamScreen>();
        await run.WaitUntil(() => team.GetVisualDescendants().OfType<JourneyPlayerCell>().Any());
        await run.Click(team.GetVisualDescendants().OfType<JourneyPlayerCell>().First());
        await run.WaitFor<JourneyPlayerScreen>();

        BasketballTeam own = BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        // Adds the difference to reach exactly 500, whatever the team had: 120 points get 380
        // more, and 600 would get minus 100.
        own.AddTrainingPoints(500 - own.TrainingPoints);
        // The old rating is kept here while the wait below fetches the player again. That works
        // only if training puts a new object into the cache and leaves this one unchanged.
        JourneyPlayer before = Find();
        // The price depends on the rating, so it is asked for before training raises it.
        int price = StudioCache.GetInstance().GetJourneyLeagueInfo()!.GetTrainingPrice(before.PassingRating)!.Value;
        await run.Press("Train3");
        await run.WaitUntil(() => DialogLayer.Instance.Top is JourneyTrainingPopup);
        await run.Click(DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "PointsButton"));
        await run.WaitUntil(() => Find().PassingRating > before.PassingRating);
        Assert.Equal((500 - price, before.PassingRating + 1), (own.TrainingPoints, Find().PassingRating));
        // Whoever trains the same again only has to press Enter.
        run.Settle();
        Assert.Equal("Train3", (run.Window.FocusManager?.GetFocusedElement() as Button)?.Name);
    }

    [AvaloniaFact]
    public async Task A_click_on_a_sail_opens_its_club()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.SailOn();
        int known = CountGames();
        AbstractScreen sea = run.Open<JourneyMainScreen>();
        await run.WaitUntil(() => CountGames() > known);
        // The click goes to a place in the window, so the boats must be laid out before one is
        // aimed at.
        run.Settle();
        // Nothing lies before the boat in the nearest lane.
        await run.Click(sea.GetVisualDescendants().OfType<Button>().Where(button => button.Name?.EndsWith("Boat", StringComparison.Ordinal) == true).MaxBy(button => button.ZIndex)!);
        await run.WaitFor<JourneyTeamScreen>();
    }

    private static int CountGames() => StudioCache.GetInstance().GetJourneyLeagueInfo()!.ListScores.Count;

    /// <summary>
    /// Takes the player with the lowest position, who has to be the one in the first cell that the
    /// test clicks.
    /// </summary>
    private static JourneyPlayer Find() => StudioCache.GetInstance().GetTeamJourneyPlayers("voyagers")!.OrderBy(player => player.Position).First();
}
