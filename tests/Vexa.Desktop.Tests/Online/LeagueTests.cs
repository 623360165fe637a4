/*
 * Founds a custom league, plays it to the end and opens an old match, and checks that an
 * invitation code is filled in. Each day has the same order: play, go back, advance the league,
 * wait for the new day. Controls are found by name on the current screen, so a lookup is valid
 * only after the wait for that screen.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Tests.Online;

public sealed class LeagueTests
{
    [AvaloniaFact]
    public async Task A_league_is_founded_played_and_won_on_the_fridge()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        run.Open<MpCustomLeagueMyLeaguesScreen>();
        await run.Press("CreateButton");
        // The quotation marks are typed on purpose; the title at the end must read Cold Pizza Cup
        // without them.
        Find<TextBox>("CreateLeagueNameField").Text = "Cold \"Pizza\" Cup";
        // The first choice in both lists is what the numbers below rest on: 6 days and 18 matches,
        // which makes 3 a day.
        Find<ListBox>("CreateLeagueParticipantsCountSpinner").SelectedIndex = 0;
        Find<ListBox>("CreateLeagueSeasonLengthSpinner").SelectedIndex = 0;
        await run.Press("ValidateButton");

        await run.WaitFor<MpCustomLeagueDetailsScreen>();
        await run.Press("FillButton");
        await run.Press("StartButton");
        for (int day = 1; day <= 6; day++)
        {
            await run.Press("PlayButton");
            await run.WaitUntil(() => DialogLayer.Instance.Top is PlansPopup);
            await run.PressEnter();
            await run.WaitFor<GameScoreScreen>();
            // At home or away, it is the player's evening.
            Assert.Equal(SampleSeason.Coached.City, Find<TextBlock>("OwnCity").Text);
            ScreenManager.Instance.GoBack(true);
            await run.WaitFor<MpCustomLeagueDetailsScreen>();
            await run.Press("AdminAdvanceLeagueButton");
            if (DialogLayer.Instance.Top is ConfirmPopup)
            {
                // Somebody hasn't played yet.
                await run.PressEnter();
            }

            // After day 1 the text must read Day 2 of 6. After day 6 this would give Day 7 of 6,
            // so Finished is expected there instead.
            string next = $"Day {day + 1} of 6";
            // Without this wait the next round could press PlayButton while the screen still shows
            // the old day.
            await run.WaitUntil(() => Find<TextBlock>("DayText").Text == (day < 6 ? next : "Finished"));
        }

        await run.WaitUntil(() => Find<StackPanel>("FinishedLeagueCard").IsVisible);
        Assert.Equal("Cold Pizza Cup", Find<TextBlock>("ToolbarTitle").Text);
        // Paper rains for the player's own titles.
        Assert.Equal(((ListRow)Find<RowList>("Standings").ItemsSource!.Cast<object>().First()).IsOwn, Find<Confetti>("PaperRain").IsVisible);
        await run.Press("PastButton");
        RowList games = Find<RowList>("Games");
        Assert.Equal(18, games.ItemCount);
        // The row's container is clicked, as the list's items themselves are data and not
        // controls.
        await run.Click(games.ContainerFromIndex(0)!);
        await run.WaitFor<GameScoreScreen>();
    }

    [AvaloniaFact]
    public async Task The_code_of_an_invitation_only_has_to_be_confirmed()
    {
        using ScreenRun run = await ScreenRun.Begin();
        SampleStreet.MoveIn();
        ScreenManager.Instance.SwitchTo<SampleScreen>();
        // The code comes in with the navigation arguments, and nothing is pressed or typed before
        // the field is checked.
        ScreenManager.Instance.LoadScreen<MpCustomLeagueMyLeaguesScreen>(true, new MpCustomLeaguesArgs("4EE05DD"));
        await run.WaitFor<MpCustomLeagueMyLeaguesScreen>();
        run.Settle();
        await run.WaitUntil(() => Find<TextBox>("JoinLeagueTagField").Text == "4EE05DD");
    }

    private static T Find<T>(string name) where T : Control => ScreenManager.Instance.CurrentScreen!.GetVisualDescendants().OfType<T>().Single(control => control.Name == name);
}
