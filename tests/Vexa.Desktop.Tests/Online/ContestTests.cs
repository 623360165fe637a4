/*
 * Takes a newcomer from the dashboard through the choice of a franchise to a first contest match,
 * and checks the account in StudioCache on the way.
 */
using Avalonia.Headless.XUnit;

namespace Vexa.Desktop.Tests.Online;

public sealed class ContestTests
{
    [AvaloniaFact]
    public async Task A_newcomer_chooses_a_door_and_wins_points_for_the_house()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        run.Open<MpDashboardScreen>();
        await run.Press("MpTournamentDoor");
        await run.WaitFor<MpJoinFranchiseScreen>();
        await run.Press("ValidateButton");
        await run.WaitFor<MpTournamentScreen>();
        StudioUser user = StudioCache.GetInstance().GetUserAccount()!;
        // Zero points here make the wait at the end meaningful: only the match can have brought
        // them.
        Assert.True(user is { FranchiseId: >= 0, IsRegisteredForTournament: true, ContestPoints: 0 });

        // A second click in the same place would be taken for a double one.
        await run.PressEnter();
        await run.WaitFor<MpOpponentScreen>();
        await run.Press("PlayButton");
        await run.WaitFor<MpResultScreen>();
        // Points and energy may arrive after the result screen does, so they are awaited together.
        await run.WaitUntil(() => StudioCache.GetInstance().GetUserAccount() is { ContestPoints: > 0, ContestEnergy: 1 });
    }
}
