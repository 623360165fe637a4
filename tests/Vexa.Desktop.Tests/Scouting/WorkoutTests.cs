/*
 * Follows one draft prospect from the invitation to the end of his workout. The test sets up a
 * leading scout and an exact balance of training points, invites a prospect in the draft room, and
 * answers the questions of the workout. Points and revealed players are read from the stored draft
 * class and team between the steps, which shows when the price is paid.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Vexa.Desktop.Tests.Draft;

namespace Vexa.Desktop.Tests.Scouting;

public sealed class WorkoutTests
{
    private static BasketballTeam Team => SampleSeason.Coached;

    private static BasketballDraftClass StoredClass => DataContainer.Instance.GetDraftClass<BasketballDraftClass>()!;

    [AvaloniaFact]
    public async Task A_favourite_is_invited_from_the_draft_room_and_shows_what_he_can_do()
    {
        using ScreenRun run = await ScreenRun.Begin();
        ScoutingEngine.GetInstance().GetDraftScouts().LeaderScout = ScoutingEngine.GetInstance().GenerateDraftScout("Varga", 0, 40, "Omaha");
        // Adds just the difference, so the balance equals the price: with a price of 50 and 20
        // points it would add 30. The later zero depends on this.
        Team.AddTrainingPoints(DraftClass.DraftInvitationPrice - Team.TrainingPoints);
        AbstractScreen room = run.Open<DraftScreen>();
        await run.Rest();
        string prospect = await DraftRun.ClickFirst(run, room);

        await run.Press("InviteButton");
        await run.Click(DialogLayer.Instance.GetVisualDescendants().OfType<Button>().First(button => button.Classes.Contains("menu-item")));
        DraftInvitationScreen workout = await run.WaitFor<DraftInvitationScreen>();
        // Opening the workout costs and reveals nothing yet; the next press does both.
        Assert.Equal((DraftClass.DraftInvitationPrice, false), (Team.TrainingPoints, StoredClass.ListRevealedPlayers.Contains(prospect)));

        await run.Press("NextButton");
        GameWorld.Current.ForgetCareer();
        Assert.Equal([prospect], StoredClass.ListRevealedPlayers);
        Assert.Equal(0, Team.TrainingPoints);

        // The coach, his assistant, the leading scout, and the coach again; nobody coaches the defense.
        List<int> offers = [];
        for (int step = 0; step < 4; step++)
        {
            // The answers aren't there at once, and clicking the last of an empty list would
            // throw.
            await run.WaitUntil(() => FindAnswers().Count > 0);
            offers.Add(FindAnswers().Count);
            await run.Click(FindAnswers()[^1]);
            await run.WaitUntil(() => workout.NextRow.IsVisible);
            await run.Press("NextButton");
        }

        Assert.Equal([3, 3, 3, 3], offers);
        // One press beyond the four rounds closes the workout.
        await run.Press("NextButton");
        Assert.IsNotType<DraftInvitationScreen>(ScreenManager.Instance.CurrentScreen);

        List<AnswerButton> FindAnswers() => [.. workout.GetVisualDescendants().OfType<AnswerButton>()];
    }
}
