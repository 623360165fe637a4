/*
 * Checks what reaches the hub from outside: studio mail, club emblems from the web and gifts from
 * the backend. The tests open the hub through HubRun and look at the dialog layer, the clubs or
 * the calendar. Web and SlowBackend stand in for the network, so that a test decides which address
 * answers and when a gift arrives. Each has to be put in place before the step that calls it.
 */
using System.Net;
using System.Reflection;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using SkiaSharp;

namespace Vexa.Desktop.Tests.Hub;

/// <summary>What comes to the hub from outside the league.</summary>
public sealed class HubVisitorsTests
{
    [AvaloniaFact]
    public async Task The_studio_writes_to_a_coach_once_a_visit()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await BackendAccount.Instance.Login();
        SampleSeason.Coached.OverallWins = 60;
        // A tour that nobody follows doesn't keep the mail away, and goes on after it.
        DataContainer.Instance.GetGlobalPlayerProfile().StartTutorial();
        await HubRun.Open(run);
        Assert.IsType<LiveOpsIamPopup>(DialogLayer.Instance.Top);
        // Mail and tour share the hub: the tour stays hidden while the mail is on top, and shows
        // itself once Escape has closed it.
        Assert.False(TutorialView.Instance.IsEffectivelyVisible);
        run.PressKey(Key.Escape);
        await run.WaitUntil(() => TutorialView.Instance.IsEffectivelyVisible);

        // Leaving for another screen and coming back shows the hub again within the same visit,
        // and this time no mail may open.
        ScreenManager.Instance.LoadScreen<CoachScheduleScreen>(true);
        await run.Rest();
        ScreenManager.Instance.GoBack(true);
        await run.Rest();
        Assert.Null(DialogLayer.Instance.Top);
    }

    [AvaloniaFact]
    public void Every_message_has_a_picture()
    {
        using DesktopWorld world = new();
        StudioMessages studio = GameAssets.Get<StudioMessages>();
        Assert.All(studio.ListMessages.Concat(studio.ListWeeklyMessages), message =>
        {
            Assert.IsType<ScenePicture>(Picture.Find(message.BackgroundUrl));
            // A message may do without a logo. One that names a logo must not end up with an
            // EmblemPicture.
            Assert.True(message.LogoUrl.Length == 0 || Picture.Find(message.LogoUrl) is not EmblemPicture, message.LogoUrl);
        });
    }

    [AvaloniaFact]
    public async Task A_new_league_fetches_its_emblems_and_keeps_the_address_of_one_that_the_web_didnt_give()
    {
        using ScreenRun run = await ScreenRun.Begin();
        // Has to be set before the hub opens, since that is what fetches the emblems.
        PictureDownload.Instance.Web = new Web();
        BasketballTeam[] clubs = [.. BasketballDataContainer.Instance.GetSeason()!.ListTeams.Take(3)];
        (clubs[0].CustomLogoUrl, clubs[1].CustomLogoUrl, clubs[2].CustomLogoUrl) = ("https://logos.example/ok.png", "https://logos.example/gone.png", "https://logos.example/offline.png");

        await HubRun.Open(run);
        // Three answers, three results: a picture becomes a file, a 404 clears the address for
        // good, and a failed connection keeps it for another try.
        Assert.IsType<PictureFile>(TeamUiUtils.GetTeamLogo(clubs[0]));
        Assert.Null(clubs[1].CustomLogoUrl);
        Assert.Equal("https://logos.example/offline.png", clubs[2].CustomLogoUrl);

        PictureDownload.Instance.Web = new Web { IsOnline = true };
        DataContainer.Instance.RestartGame();
        await HubRun.Open(run);
        // The club is looked up by its id at each try, because after the restart the season may
        // consist of other objects than those in clubs.
        await run.WaitUntil(() => TeamUiUtils.GetTeamLogo(BasketballDataContainer.Instance.GetSeason()!.GetTeamById(clubs[2].Id)!) is PictureFile);
    }

    [AvaloniaFact]
    public async Task The_days_wait_for_a_coach_who_has_gone_on_before_his_gift_came()
    {
        using ScreenRun run = await ScreenRun.Begin();
        await BackendAccount.Instance.Login();
        await HubRun.Open(run);
        await HubRun.WinOrLose(run);
        // The gift stays on its way until SetResult is called, which lets the coach leave the hub
        // in between.
        TaskCompletionSource answer = new();
        // Replaced only after login and match, so that both ran on the usual backend.
        BackendAccount.Instance.Backend = SlowBackend.Create(answer.Task);
        GiftRequest gift = new() { GameId = DataContainer.Instance.DataSaver.GetCurrentGameId(), ItemInstanceId = "parcel", TrainingPoints = 70 };
        DataContainer.Instance.GetGlobalPlayerProfile().ListOpenRequests.Add(gift);
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        int points = SampleSeason.Coached.TrainingPoints;

        ScreenManager.Instance.GoBack(true);
        run.Settle();
        ScreenManager.Instance.LoadScreen<LineupScreen>(true);
        answer.SetResult();
        await run.WaitUntil(() => SampleSeason.Coached.TrainingPoints > points);
        await run.Rest();
        // The gift has come, but the coach is at his lineup: the day of the match he played must
        // still be open.
        Assert.Equal(0, season.CurrentDay);

        // Back on the hub nothing holds the day any longer, and it goes from 0 to 1.
        ScreenManager.Instance.GoBack(true);
        await run.Rest();
        Assert.Equal(1, season.CurrentDay);
    }

    /// <summary>A backend that takes its time over gifts.</summary>
    public class SlowBackend : DispatchProxy
    {
        /// <summary>
        /// Taken while the proxy is being created, thus before the test puts the proxy in its
        /// place. Read any later, it would be the proxy itself, and calls would go round in
        /// circles.
        /// </summary>
        private readonly IGameBackend backend = BackendAccount.Instance.Backend;
        private Task answer = Task.CompletedTask;

        public static IGameBackend Create(Task answer)
        {
            // DispatchProxy creates the object through a constructor without parameters, so the
            // answer can only be handed over afterwards.
            IGameBackend slow = Create<IGameBackend, SlowBackend>();
            ((SlowBackend)slow).answer = answer;
            return slow;
        }

        /// <summary>
        /// Only ConsumeItem waits for the test's answer; the other calls go on to the backend kept
        /// above. What that one throws directly arrives wrapped in a TargetInvocationException, as
        /// reflection does it.
        /// </summary>
        protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) =>
            targetMethod!.Name == nameof(IGameBackend.ConsumeItem) ? answer : targetMethod.Invoke(backend, args);
    }

    private sealed class Web : HttpMessageHandler
    {
        /// <summary>
        /// Matters only for offline.png; the other addresses answer either way.
        /// </summary>
        public bool IsOnline { get; init; }

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            string name = request.RequestUri!.AbsolutePath;
            if (name == "/offline.png" && !IsOnline)
            {
                // Thrown instead of answered: there is no status, which tells a lost connection
                // from a missing picture.
                throw new HttpRequestException(HttpRequestError.ConnectionError);
            }

            using SKBitmap picture = new(20, 20);
            using SKData data = picture.Encode(SKEncodedImageFormat.Png, 100);
            // Even the 404 carries a valid picture, so only the status can make the caller turn it
            // down.
            return Task.FromResult(new HttpResponseMessage(name == "/gone.png" ? HttpStatusCode.NotFound : HttpStatusCode.OK) { Content = new ByteArrayContent(data.ToArray()) });
        }
    }
}
