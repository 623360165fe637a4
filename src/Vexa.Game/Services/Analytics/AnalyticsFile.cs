namespace Vexa.Game.Services;

/// <summary>Writes each report as a line of JSON, for whoever wants to see how a game is played.</summary>
internal sealed class AnalyticsFile(string path) : IAnalyticsSink
{
    private readonly Lock gate = new();

    public void Send(AnalyticsReport report)
    {
        string line = JsonConverter.ToJson(new
        {
            Time = GameWorld.Current.Clock.GetUtcNow(),
            Service = report.Service.ToString(),
            report.Kind,
            report.Name,
            Values = new Dictionary<string, string>(report.Values),
        });
        lock (gate)
        {
            File.AppendAllText(path, line + "\n");
        }
    }
}
