/*
 * Checks which reports AnalyticsSender makes of a game event and to which service each goes. A
 * sink that turns reports into lines of text takes the place of the real output, and the whole
 * list is compared, so order and number matter too. Init divides the test: before it events are
 * dropped and settings give their fallback, after it both work.
 */
namespace Vexa.Game.Tests.Services;

public sealed class AnalyticsSenderTests
{
    private readonly List<string> told = [];

    [Fact]
    public void Each_service_hears_what_it_wants_to_know()
    {
        using TestWorld world = new();
        AnalyticsOutput.Instance.Sink = new Notes(told);
        AnalyticsSender sender = new();
        sender.SendEvent("EVENT_TOO_EARLY");
        Assert.Equal(7, sender.GetRemoteConfigInt("firebase_qhr_time_shift_prob", 7));
        Assert.Empty(told);

        sender.Init();
        sender.SendEvent("");
        // The won game of day 15 gives ten lines: three events for three services and one
        // progression with the score from the arguments. The lost one of day 12 gives three.
        sender.OnLevelComplete(true, 15, new Dictionary<string, object> { ["ARG_GAME_PLAYER_SCORE"] = "104" });
        sender.OnLevelComplete(false, 12, new Dictionary<string, object> { ["ARGS_GAME_MY_PLAYER"] = true });
        // Fifty points spent are reported as a positive amount to GameAnalytics and Firebase, but
        // as -50 to DevToDev.
        sender.OnTrainingPointsSpent(-50, "minor");
        // A name beginning with crash_ goes to Firebase as a crash key and to DevToDev as well.
        // City goes to Firebase alone, even when empty.
        sender.SetUserProperty("crash_city", "Boise");
        sender.SetUserProperty("City", "");

        Assert.Equal(
        [
            "GameAnalytics design EVENT_GAME_GAME_END ",
            "Firebase event EVENT_GAME_GAME_END ARG_GAME_PLAYER_SCORE=104",
            "DevToDev event EVENT_GAME_GAME_END ARG_GAME_PLAYER_SCORE=104",
            "GameAnalytics design EVENT_GAMEDAY_INDEX_15 ",
            "Firebase event EVENT_GAMEDAY_INDEX_15 ",
            "DevToDev event EVENT_GAMEDAY_INDEX_15 ",
            "GameAnalytics design EVENT_GAME_WIN ",
            "Firebase event EVENT_GAME_WIN ",
            "DevToDev event EVENT_GAME_WIN ",
            "GameAnalytics progression complete day=15 score=104",
            "GameAnalytics design EVENT_GAME_GAME_END ",
            "Firebase event EVENT_GAME_GAME_END ARGS_GAME_MY_PLAYER=True",
            "DevToDev event EVENT_GAME_GAME_END ARGS_GAME_MY_PLAYER=True",
            "GameAnalytics resource Training flow=sink amount=50 item_type=Game item_id=minor",
            "Firebase event spend_virtual_currency virtual_currency_name=Training value=50 item_name=minor",
            "DevToDev payment minor type=minor amount=1 Training=-50",
            "Firebase crash_key crash_city value=Boise",
            "DevToDev user crash_city value=Boise",
            "Firebase user_property City value=",
        ],
            told);
        // The same key gave the fallback 7 before Init. An unknown key still gives the fallback.
        Assert.Equal(15, sender.GetRemoteConfigInt("firebase_qhr_time_shift_prob", 7));
        Assert.True(sender.GetRemoteConfigBool("firebase_qhr_welcome_screen", false));
        Assert.True(sender.GetRemoteConfigBool("unknown", true));
    }

    private sealed class Notes(List<string> told) : IAnalyticsSink
    {
        /// <summary>
        /// A report without values ends in a space, which is why several expected lines do.
        /// </summary>
        public void Send(AnalyticsReport report) =>
            told.Add($"{report.Service} {report.Kind} {report.Name} {string.Join(' ', report.Values.Select(value => $"{value.Key}={value.Value}"))}");
    }
}
