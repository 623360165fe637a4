namespace Vexa.Sim;

/// <summary>Writes down where the training points of the coach's club, or those of a franchise player, come from and where they go.</summary>
public sealed class PointsLedger : AnalyticsSender, IAnalyticsSender
{
    private Dictionary<string, int> earned = [];
    private Dictionary<string, int> spent = [];

    void IAnalyticsSender.OnTrainingPointsEarned(int points, string origin) => Add(earned, points, origin);

    void IAnalyticsSender.OnTrainingPointsSpent(int points, string origin) => Add(spent, points, origin);

    void IAnalyticsSender.OnFpPointsEarned(int points, string origin) => Add(earned, points, origin);

    void IAnalyticsSender.OnFpPointsSpent(int points, string origin) => Add(spent, -points, origin);

    /// <summary>What came and went since the last call.</summary>
    public PointsReport Close()
    {
        PointsReport report = new(earned, spent);
        (earned, spent) = ([], []);
        return report;
    }

    private static void Add(Dictionary<string, int> account, int points, string origin) =>
        account[origin] = account.GetValueOrDefault(origin) + points;
}
