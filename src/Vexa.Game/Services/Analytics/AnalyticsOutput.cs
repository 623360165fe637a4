/*
 * Turns the values of a report into text and hands the report to the sink, when there is one. Both
 * public Send overloads build an AnalyticsReport and end in the private one, which catches and
 * logs what the sink throws. The first sink is a file whose path comes from the environment
 * variable VEXA_ANALYTICS.
 */
using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>The one way out for reports of what players do. Unless somebody sets a sink, they go nowhere.</summary>
public sealed class AnalyticsOutput
{
    private static readonly IReadOnlyList<KeyValuePair<string, string>> Nothing = [];

    public static AnalyticsOutput Instance => GameWorld.Current.Single<AnalyticsOutput>();

    public IAnalyticsSink? Sink { get; set; } = Environment.GetEnvironmentVariable("VEXA_ANALYTICS") is { Length: > 0 } path ? new AnalyticsFile(path) : null;

    /// <summary>A report that fails is logged: it never stops the game.</summary>
    public void Send(AnalyticsService service, string kind, string name, params ReadOnlySpan<(string Key, object Value)> values)
    {
        // Checked before the values are turned into text, so that a report without a sink costs
        // almost nothing.
        if (Sink is not null)
        {
            List<KeyValuePair<string, string>> texts = new(values.Length);
            foreach ((string key, object value) in values)
            {
                texts.Add(new(key, Write(value)));
            }

            Send(new AnalyticsReport(service, kind, name, texts));
        }
    }

    public void Send(AnalyticsService service, string kind, string name, IReadOnlyDictionary<string, object>? bundle)
    {
        if (Sink is not null)
        {
            Send(new AnalyticsReport(service, kind, name, bundle is null ? Nothing : [.. bundle.Select(entry => KeyValuePair.Create(entry.Key, Write(entry.Value)))]));
        }
    }

    /// <summary>
    /// The invariant culture writes 1.5 the same on every computer, never as 1,5.
    /// </summary>
    private static string Write(object value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";

    private void Send(AnalyticsReport report)
    {
        try
        {
            Sink?.Send(report);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }
}
