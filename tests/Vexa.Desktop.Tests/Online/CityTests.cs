/*
 * Follows a city club from its founding through building, a match and training, and checks that a
 * known club is found again instead of being founded twice. The screens do the work while the
 * tests watch the club in StudioCache, which is fetched anew at each use. Most steps end in a wait
 * on that club or on the top dialog, because the next press needs their result.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Online;

public sealed class CityTests
{
    private static MpCityTeam? Club => StudioCache.GetInstance().GetCityTeam();

    [AvaloniaFact]
    public async Task A_club_is_founded_builds_plays_and_learns()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        ScreenManager.Instance.SwitchTo<SampleScreen>();
        ScreenManager.Instance.LoadScreen<MpCreateCityTeamScreen>(true);
        await run.Press("ValidateButton");
        await run.WaitFor<MpCityTeamScreen>();
        // The amounts below are the baseline for what building costs, so the club must have
        // arrived with its coins first.
        await run.WaitUntil(() => Club is { SoftCurrency: > 0 });
        int coins = Club!.SoftCurrency, gems = Club.HardCurrency;

        // Gems call the night shift.
        await run.Press("foodHouse");
        await Answer<CityHousePopup>(run, "CoinsButton");
        await run.WaitUntil(() => Club.IsCurrentlyBuilding);
        Assert.True(Club.SoftCurrency < coins);
        await run.Press("foodHouse");
        await run.WaitUntil(() => DialogLayer.Instance.Top is ConfirmPopup);
        await run.PressEnter();
        await run.WaitUntil(() => Club.FoodLevel == 2);
        // Finishing at once costs exactly one gem and ends the building, whose level the wait
        // above has already seen.
        Assert.Equal((false, gems - 1), (Club.IsCurrentlyBuilding, Club.HardCurrency));

        await run.Press("PlayButton");
        await run.WaitUntil(() => DialogLayer.Instance.Top is PlansPopup);
        await run.PressEnter();
        await run.WaitFor<GameScoreScreen>();
        Assert.Equal((9, true), (Club.LeagueEnergy, Club.TrainingPoints > 30));
        ScreenManager.Instance.GoBack(true);
        await run.WaitFor<MpCityTeamScreen>();
        // A prize may lie on top after the match; it is hidden if so, and the cast gives null if
        // not.
        run.Settle();
        (DialogLayer.Instance.Top as CityPrizePopup)?.Hide();

        // Training costs 35 points, so further matches are played straight through StudioApi until
        // the club can pay. Each result is copied into the cached club, where the loop reads its
        // points.
        while (Club.TrainingPoints < 35)
        {
            MpCityTeam opponent = (await StudioApi.PlayCityModeGame(AbstractMpScreen.GetSessionId(), false))!;
            Club.CopyProfileFromGameResult((await StudioApi.OnCityGamePlayed(AbstractMpScreen.GetSessionId(), opponent.GamerTag, 21, 8, false))!);
        }

        // Read only after the loop, as the number of extra matches, and so the points, can differ.
        int points = Club.TrainingPoints, rating = Club.ListPlayers[3].PassingRating;
        await run.Press("Player3");
        await run.WaitFor<MpCityPlayerScreen>();
        await run.Press("Train3");
        await run.WaitUntil(() => DialogLayer.Instance.Top is ConfirmPopup);
        await run.PressEnter();
        await run.WaitUntil(() => Club.ListPlayers[3].PassingRating > rating);
        Assert.Equal(points - 35, Club.TrainingPoints);
    }

    [AvaloniaFact]
    public async Task Whoever_has_a_club_comes_to_it_also_when_this_computer_has_forgotten_it()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.Build();
        string id = Club!.Id;
        ScreenManager.Instance.SwitchTo<SampleScreen>();
        ScreenManager.Instance.LoadScreen<MpCreateCityTeamScreen>(true);
        await run.WaitFor<MpCityTeamScreen>();

        // With no club in the cache the screen has to learn of it elsewhere, and the same Id
        // proves that no second one was founded.
        StudioCache.GetInstance().InitCityTeam(null);
        ScreenManager.Instance.SwitchTo<SampleScreen>();
        ScreenManager.Instance.LoadScreen<MpCreateCityTeamScreen>(true);
        await run.WaitFor<MpCityTeamScreen>();
        Assert.Equal(id, Club!.Id);
    }

    /// <summary>
    /// Searches only inside the top popup, so a button of the same name on the screen below can't
    /// be taken.
    /// </summary>
    private static async Task Answer<T>(ScreenRun run, string button) where T : GamePopup
    {
        await run.WaitUntil(() => DialogLayer.Instance.Top is T);
        await run.Click(DialogLayer.Instance.Top!.GetVisualDescendants().OfType<Button>().Single(found => found.Name == button));
    }
}
