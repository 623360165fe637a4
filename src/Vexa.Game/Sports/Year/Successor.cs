namespace Vexa.Game.Sports;

/// <summary>Who goes on after a franchise player's last season.</summary>
public enum Successor
{
    /// <summary>His child begins as a player, somewhere in the league.</summary>
    Child,

    /// <summary>He himself coaches his club.</summary>
    Coach,
}
