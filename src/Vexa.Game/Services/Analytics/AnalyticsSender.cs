/*
 * Translates what happens in the game into reports, each in the form that its service expects, and
 * passes them to AnalyticsOutput. Init opens the gate: Report, ReportProgression and
 * ReportResource check isInit themselves, while ReportAccrual and ReportPayment rely on their
 * callers to have done so. Plain events go to three services at once; currencies, progress and
 * user properties are split among them. The remote settings are read here as well, with the
 * caller's default as the fallback.
 */
using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>
/// Tells each analytics service what it wants to know, in its own words. Before it has been initialised it reports nothing, and settings
/// have their defaults.
/// </summary>
public class AnalyticsSender : IAnalyticsSender
{
    private const string Money = "Money";
    private const string Training = "Training";
    private const string Saga = "Saga";
    private const string FranchisePoints = "FP";
    private const string Source = "source";
    private const string Sink = "sink";
    private const string FranchisePlayerArgument = "ARGS_GAME_MY_PLAYER";
    private const string ScoreArgument = "ARG_GAME_PLAYER_SCORE";
    /// <summary>
    /// Days 5, 10, 15 and so on get an event of their own when their match ends.
    /// </summary>
    private const int DaysBetweenMarks = 5;

    private static readonly (string Key, object Value) PremiumStore = ("type", "premium");

    /// <summary>
    /// Set by Init and never cleared here, so reporting can't be turned off again through this
    /// class.
    /// </summary>
    private bool isInit;

    private static AnalyticsOutput Output => AnalyticsOutput.Instance;

    public void Init() => isInit = true;

    public void SendEvent(string name) => Report(name, null);

    public void SendEvent(string name, IReadOnlyDictionary<string, object> bundle) => Report(name, bundle);

    public void OnLevelStart(int day)
    {
        ReportProgression("start", day);
        SendEvent("EVENT_GAME_START");
    }

    public void OnLevelComplete(bool isSuccess, int day, IReadOnlyDictionary<string, object> arguments)
    {
        SendEvent("EVENT_GAME_GAME_END", arguments);
        // With 5 days between marks, day 10 sends EVENT_GAMEDAY_INDEX_10 and day 11 sends nothing
        // here.
        if (day % DaysBetweenMarks == 0)
        {
            SendEvent(string.Create(CultureInfo.InvariantCulture, $"EVENT_GAMEDAY_INDEX_{day}"));
        }

        // A match whose arguments hold this key has reported its end and its day mark by now, but
        // counts neither as a win or loss nor as progression.
        if (arguments.ContainsKey(FranchisePlayerArgument))
        {
            return;
        }

        SendEvent(isSuccess ? "EVENT_GAME_WIN" : "EVENT_GAME_LOSS");
        // A match without a score is reported with 0.
        ReportProgression(isSuccess ? "complete" : "fail", day, ("score", arguments.GetValueOrDefault(ScoreArgument) ?? 0));
    }

    /// <summary>
    /// The flow tells earning from spending, so the amount goes out without its sign: both 50 and
    /// -50 become 50. Money has no origin, and its own name fills that place.
    /// </summary>
    public void OnStadiumMoneyEarned(float money) => ReportResource(Source, Money, Math.Abs(money), Money);

    public void OnStadiumMoneySpent(float money) => ReportResource(Sink, Money, Math.Abs(money), Money);

    public void OnTrainingPointsEarned(int points, string origin)
    {
        ReportResource(Source, Training, Math.Abs(points), origin);
        // Checked here once more because neither Output.Send nor ReportAccrual looks at isInit.
        if (isInit)
        {
            Output.Send(AnalyticsService.Firebase, "event", "earn_virtual_currency", ("virtual_currency_name", Training), ("value", Math.Abs(points)));
            ReportAccrual(Training, points, origin);
        }
    }

    public void OnTrainingPointsSpent(int points, string origin)
    {
        ReportResource(Sink, Training, Math.Abs(points), origin);
        if (isInit)
        {
            Output.Send(
                AnalyticsService.Firebase, "event", "spend_virtual_currency", ("virtual_currency_name", Training), ("value", Math.Abs(points)), ("item_name", origin));
            ReportPayment(Training, points, origin);
        }
    }

    /// <summary>
    /// Saga points are told to GameAnalytics only.
    /// </summary>
    public void OnSagaPointsEarned(int points, string origin) => ReportResource(Source, Saga, Math.Abs(points), origin);

    public void OnSagaPointsSpent(int points, string origin) => ReportResource(Sink, Saga, Math.Abs(points), origin);

    /// <summary>
    /// These points are told to DevToDev only, so ReportResource is not called.
    /// </summary>
    public void OnFpPointsEarned(int points, string origin)
    {
        if (isInit)
        {
            ReportAccrual(FranchisePoints, points, origin);
        }
    }

    public void OnFpPointsSpent(int points, string origin)
    {
        if (isInit)
        {
            ReportPayment(FranchisePoints, Math.Abs(points), origin);
        }
    }

    public void OnCrash(Exception exception)
    {
        if (isInit)
        {
            // Only the message is sent; the type and the stack trace stay behind.
            Output.Send(AnalyticsService.GameAnalytics, "error", "warning", ("message", exception.Message));
        }
    }

    /// <summary>
    /// isInit comes first, so the settings are not fetched from the assets before Init. A key that
    /// is missing gives the default.
    /// </summary>
    public bool GetRemoteConfigBool(string key, bool defaultValue) =>
        isInit && GameAssets.Get<RemoteSettings>().Switches.TryGetValue(key, out bool value) ? value : defaultValue;

    /// <summary>
    /// Whole numbers are kept among the doubles in Numbers. The default makes the same trip, which
    /// loses nothing, as a double holds any int exactly.
    /// </summary>
    public int GetRemoteConfigInt(string key, int defaultValue) => GetRemoteConfigDouble(key, defaultValue).TruncateToInt();

    public double GetRemoteConfigDouble(string key, double defaultValue) =>
        isInit && GameAssets.Get<RemoteSettings>().Numbers.TryGetValue(key, out double value) ? value : defaultValue;

    public void SetUserProperty(string property, string value)
    {
        if (!isInit)
        {
            return;
        }

        // Only Firebase tells the two kinds apart: "crash_scene" would go out as a crash_key,
        // "level" as a user_property.
        string kind = property.StartsWith("crash_", StringComparison.Ordinal) ? "crash_key" : "user_property";
        Output.Send(AnalyticsService.Firebase, kind, property, ("value", value));
        // An empty value reaches Firebase but not DevToDev.
        if (value.Length > 0)
        {
            Output.Send(AnalyticsService.DevToDev, "user", property, ("value", value));
        }
    }

    /// <summary>
    /// The start, the completion and the skipping share one "step" report with the numbered steps,
    /// and are told apart by -1, -2 and 0.
    /// </summary>
    public void OnTutorialStarted() => ReportTutorial("EVENT_TUTORIAL_START", -1);

    public void OnTutorialStepFinished(int stepId) => ReportTutorial(string.Create(CultureInfo.InvariantCulture, $"EVENT_TUTORIAL_STEP_{stepId}"), stepId);

    public void OnTutorialCompleted() => ReportTutorial("EVENT_TUTORIAL_COMPLETED", -2);

    public void OnTutorialSkipped() => ReportTutorial("EVENT_TUTORIAL_SKIPPED", 0);

    public void OnStoreOpened()
    {
        Output.Send(AnalyticsService.Standard, "event", "store_opened", PremiumStore);
    }

    public void OnStoreItemClick(string itemId)
    {
        Output.Send(AnalyticsService.Standard, "event", "store_item_click", PremiumStore, ("item_id", itemId));
    }

    private static void ReportAccrual(string currency, int points, string origin) =>
        Output.Send(AnalyticsService.DevToDev, "accrual", currency, ("amount", points), ("source", origin), ("type", "earned"));

    /// <summary>
    /// The points go under the currency's own name, beside a fixed amount of 1: 40 training points
    /// spent give ("Training", 40). The origin serves as both name and type.
    /// </summary>
    private static void ReportPayment(string currency, int points, string origin) =>
        Output.Send(AnalyticsService.DevToDev, "payment", origin, ("type", origin), ("amount", 1), (currency, points));

    private void Report(string name, IReadOnlyDictionary<string, object>? bundle)
    {
        if (isInit && name.Length > 0)
        {
            // GameAnalytics gets the bare name; the bundle goes only to the other two.
            Output.Send(AnalyticsService.GameAnalytics, "design", name);
            Output.Send(AnalyticsService.Firebase, "event", name, bundle);
            Output.Send(AnalyticsService.DevToDev, "event", name, bundle);
        }
    }

    private void ReportProgression(string status, int day, params ReadOnlySpan<(string Key, object Value)> values)
    {
        if (isInit)
        {
            // The day comes first and the extra values keep their order, as in day 5, score 88.
            Output.Send(AnalyticsService.GameAnalytics, "progression", status, [("day", day), .. values]);
        }
    }

    private void ReportResource(string flow, string currency, float amount, string origin)
    {
        if (isInit)
        {
            Output.Send(AnalyticsService.GameAnalytics, "resource", currency, ("flow", flow), ("amount", amount), ("item_type", "Game"), ("item_id", origin));
        }
    }

    private void ReportTutorial(string name, int step)
    {
        // DevToDev hears of a tutorial step twice: as a plain event here, and as a numbered step
        // below.
        SendEvent(name);
        Output.Send(AnalyticsService.DevToDev, "tutorial", "step", ("step", step));
    }
}
