namespace Vexa.Game.Services;

/// <summary>Reports nothing before it has been initialised.</summary>
[NotBuiltYet]
public class AnalyticsSender : IAnalyticsSender
{
    public void Init()
    {
    }

    /// <summary>Starts only the service that follows how far players come.</summary>
    public void InitDevTodev()
    {
    }

    public void SendEvent(string name)
    {
    }

    public void OnEpicPointsEarned(int points, string source)
    {
    }

    public void OnEpicPointsSpent(int points, string source)
    {
    }

    public void OnStadiumMoneyEarned(float money)
    {
    }

    public void OnTrainingPointsEarned(int points, string origin)
    {
    }

    public void OnTrainingPointsSpent(int points, string origin)
    {
    }

    public void OnLevelStart(int day)
    {
    }

    public void OnLevelComplete(bool isSuccess, int day, IReadOnlyDictionary<string, object> arguments)
    {
    }

    public void OnCrash(Exception exception)
    {
    }

    public void OnActivityDone(string activity)
    {
    }

    public void ReportActivityScore(string activity, int score)
    {
    }

    public bool GetRemoteConfigBool(string key, bool defaultValue) => defaultValue;

    public int GetRemoteConfigInt(string key, int defaultValue) => defaultValue;

    public void OnTutorialStepFinished(int stepId)
    {
    }

    public void OnTutorialCompleted()
    {
    }
}
