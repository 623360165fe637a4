using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Screens.Online;

namespace Vexa.Desktop.Tests.Online;

public sealed class JourneyTests
{
    [AvaloniaFact]
    public async Task From_the_boat_one_comes_to_a_player_and_what_he_learns_is_paid_once()
    {
        using ScreenRun run = await ScreenRun.Begin();
        run.Open("JourneyMainScreen");
        await run.Press("voyagersBoat");
        JourneyTeamScreen team = await run.WaitFor<JourneyTeamScreen>();
        await run.WaitUntil(() => team.GetVisualDescendants().OfType<JourneyPlayerCell>().Any());
        await run.Click(team.GetVisualDescendants().OfType<JourneyPlayerCell>().First());
        await run.WaitFor<JourneyPlayerScreen>();

        BasketballTeam own = BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        own.AddTrainingPoints(500 - own.TrainingPoints);
        JourneyPlayer before = Find();
        int price = ZarnService.GetInstance().GetJourneyLeagueInfo()!.GetTrainingPrice(before.passingRating)!.Value;
        await run.Press("Train3");
        await run.WaitUntil(() => DialogLayer.Instance.Top is JourneyTrainingPopup);
        await run.Click(DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Single(button => button.Name == "PointsButton"));
        await run.WaitUntil(() => Find().passingRating > before.passingRating);
        Assert.Equal((500 - price, before.passingRating + 1), (own.TrainingPoints, Find().passingRating));
    }

    private static JourneyPlayer Find() => ZarnService.GetInstance().GetTeamJourneyPlayers("voyagers")!.OrderBy(player => player.position).First();
}
