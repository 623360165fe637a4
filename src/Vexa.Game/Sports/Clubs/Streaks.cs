namespace Vexa.Game.Sports;

/// <summary>A run of results, as records keep and tables show it: "W3" for three wins, "L1" for a loss, any other sign before the first game.</summary>
internal static class Streaks
{
    /// <summary>"W3" after a win becomes "W4", after a loss "L1".</summary>
    public static string Continue(string streak, bool hasWon)
    {
        string letter = hasWon ? "W" : "L";
        int run = streak.StartsWith(letter, StringComparison.Ordinal) ? streak[1..].ToInt() : 0;
        return letter + (run + 1);
    }

    /// <summary>Losses count below 0: "L3" is -3.</summary>
    public static int Count(string? streak) => streak switch
    {
        ['W', .. string wins] => wins.ToInt(),
        ['L', .. string losses] => -losses.ToInt(),
        _ => 0,
    };
}
