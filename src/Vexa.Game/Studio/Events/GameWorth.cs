namespace Vexa.Game.Studio;

/// <summary>What one game brings on the train of the week and at the rope.</summary>
internal static class GameWorth
{
    public const int OfWin = 60;
    public const int OfLoss = 20;
    private const int MostForMargin = 40;

    public static int Get(int margin) => margin > 0 ? OfWin + Math.Min(margin, MostForMargin) : OfLoss;

    /// <summary>For another coach, who wins some games and loses others.</summary>
    /// <param name="luck">From 0, when he wins a quarter, to 1 for three quarters.</param>
    public static double GetUsual(double luck) => OfLoss + (OfWin + MostForMargin / 2 - OfLoss) * (0.25 + 0.5 * luck);
}
