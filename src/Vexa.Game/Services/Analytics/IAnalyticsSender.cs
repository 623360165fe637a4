namespace Vexa.Game.Services;

/// <summary>Reports what players do, and answers the settings that can be changed from afar.</summary>
public interface IAnalyticsSender
{
    void SendEvent(string name);

    void OnEpicPointsEarned(int points, string source);

    void OnEpicPointsSpent(int points, string source);

    void OnStadiumMoneyEarned(float money);

    void OnTrainingPointsEarned(int points, string origin);

    void OnTrainingPointsSpent(int points, string origin);

    /// <summary>A live match begins, or goes on after it was left.</summary>
    void OnLevelStart(int day);

    /// <summary>A live match is over.</summary>
    void OnLevelComplete(bool isSuccess, int day, IReadOnlyDictionary<string, object> arguments);

    /// <summary>Something failed that the player may not have noticed.</summary>
    void OnCrash(Exception exception);

    void OnActivityDone(string activity);

    void ReportActivityScore(string activity, int score);

    /// <summary>The remote value of a setting, or the default when there is none.</summary>
    bool GetRemoteConfigBool(string key, bool defaultValue);

    int GetRemoteConfigInt(string key, int defaultValue);

    void OnTutorialStepFinished(int stepId);

    void OnTutorialCompleted();
}
