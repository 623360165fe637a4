namespace Vexa.Game.Services;

/// <summary>Reports what players do, and answers the settings that can be changed from afar.</summary>
public interface IAnalyticsSender
{
    void SendEvent(string name);

    void SendEvent(string name, IReadOnlyDictionary<string, object> bundle);

    /// <summary>A live match begins, or goes on after it was left.</summary>
    void OnLevelStart(int day);

    /// <summary>A live match is over.</summary>
    void OnLevelComplete(bool isSuccess, int day, IReadOnlyDictionary<string, object> arguments);

    void OnStadiumMoneyEarned(float money);

    void OnStadiumMoneySpent(float money);

    void OnTrainingPointsEarned(int points, string origin);

    void OnTrainingPointsSpent(int points, string origin);

    void OnSagaPointsEarned(int points, string origin);

    void OnSagaPointsSpent(int points, string origin);

    void OnFpPointsEarned(int points, string origin);

    void OnFpPointsSpent(int points, string origin);

    /// <summary>Something failed that the player may not have noticed.</summary>
    void OnCrash(Exception exception);

    /// <summary>The remote value of a setting, or the default when there is none.</summary>
    bool GetRemoteConfigBool(string key, bool defaultValue);

    int GetRemoteConfigInt(string key, int defaultValue);

    double GetRemoteConfigDouble(string key, double defaultValue);

    /// <summary>What kind of player this is. A property that begins with "crash_" is kept for reports of failures.</summary>
    void SetUserProperty(string property, string value);

    void OnTutorialStarted();

    void OnTutorialStepFinished(int stepId);

    void OnTutorialCompleted();

    void OnTutorialSkipped();

    void OnStoreOpened();

    void OnStoreItemClick(string itemId);

}
