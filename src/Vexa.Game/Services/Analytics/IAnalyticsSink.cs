namespace Vexa.Game.Services;

/// <summary>Takes the reports of what players do. Many threads may call it at once.</summary>
public interface IAnalyticsSink
{
    void Send(AnalyticsReport report);
}
