namespace Vexa.Game.Basketball;

/// <summary>One entry of a match's scoring log: a made shot or free throw. It never changes.</summary>
[SavedRecord]
public sealed class GameAction
{
    private const int MostPoints = 4;

    /// <summary>A log has some two hundred entries of only a few kinds, so they share their objects, in memory and in the files.</summary>
    private static readonly GameAction[] Known =
        [.. Enumerable.Range(0, 2 * (MostPoints + 1)).Select(kind => new GameAction(kind > MostPoints, kind % (MostPoints + 1)))];

    public GameAction()
    {
    }

    public GameAction(bool isHomeTeam, int points) => (IsHomeTeam, Points) = (isHomeTeam, points);

    public bool IsHomeTeam { get; private set; }

    public int Points { get; private set; }

    internal static GameAction Of(bool isHomeTeam, int points) => Known[points + (isHomeTeam ? MostPoints + 1 : 0)];
}
