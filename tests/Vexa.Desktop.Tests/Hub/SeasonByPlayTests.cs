/*
 * Plays a whole year through the hub, once with a club and once with a college, up to the first
 * match day of the next. HubRun plays the matches and DraftRun the draft; the loops go on as long
 * as the screen or the season says so. An endless loop or a wrong screen thus means that the big
 * button has stopped leading on.
 */
using Avalonia.Headless.XUnit;
using Vexa.Desktop.Tests.Draft;

namespace Vexa.Desktop.Tests.Hub;

/// <summary>A coach who only ever presses the one big button.</summary>
public sealed class SeasonByPlayTests
{
    private const int DraftDay = 60;

    private static ScreenManager Stack => ScreenManager.Instance;

    private static BasketballSeason Season => BasketballDataContainer.Instance.GetSeason()!;

    public static TheoryData<string, SeasonConfig> Careers => new()
    {
        // Every other day is off.
        { "a club", new SeasonConfig { IsShortSeason = true } },
        { "a college", new SeasonConfig { SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College, IsUsingRandomRosters = true, IsRivalryEnabled = false } },
    };

    /// <summary>
    /// The careers are made when the test runs, not while tests are being discovered.
    /// </summary>
    [AvaloniaTheory, MemberData(nameof(Careers), DisableDiscoveryEnumeration = true)]
    public async Task Play_leads_through_a_whole_year(string coached, SeasonConfig config)
    {
        using ScreenRun run = await ScreenRun.Begin(config);
        await HubRun.Open(run);
        int matches = 0;
        while (Stack.CurrentScreen is NextGameScreen)
        {
            // The draft comes before the match of its day and has to be finished first. One pick
            // is expected for each round.
            if (Season.IsDraftOpen)
            {
                Assert.Equal(DraftDay, Season.CurrentDay);
                Assert.Equal(Season.DraftRoundsNumber, (await DraftRun.Play(run)).Count);
            }

            await HubRun.PlayMatch(run);
            matches++;
        }

        Assert.True(Season.IsSeasonComplete());
        Assert.Equal(Season.Mode.HasDraft, Season.HasDraftedPlayers);
        // With every other day off, half the days is the least number of matches; the division
        // rounds down.
        Assert.True(matches >= Season.DaysInSeason / 2);
        // This screen comes only in some years, so both ways lead to the end of the season.
        if (Stack.CurrentScreen is VictoryScreen)
        {
            await run.Press("ContinueButton");
        }

        Assert.IsType<EndSeasonScreen>(Stack.CurrentScreen);
        Assert.False(Stack.CanGoBack());
        await run.Press("NextSeasonButton");

        while (Season.IsOffseason)
        {
            // Up to day 2 the summer advances step by step; from day 3 on the button starts the
            // season.
            await run.Press(Season.OffseasonDay > 2 ? "StartSeasonButton" : "AdvanceButton");
            if (DialogLayer.Instance.Top is ConfirmPopup question)
            {
                question.OnConfirmClick();
                await run.Rest();
            }
        }

        while (Season.IsPreseason)
        {
            await HubRun.PlayMatch(run);
        }

        Assert.True(Stack.CurrentScreen is NextGameScreen, $"The new year of {coached} doesn't open.");
        // Preseason matches don't count as days: the new year opens on day 0 of the second season.
        Assert.Equal((0, 2), (Season.CurrentDay, DataContainer.Instance.GetPlayer()!.SeasonsCount));
    }
}
