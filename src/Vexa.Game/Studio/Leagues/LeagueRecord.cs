namespace Vexa.Game.Studio;

/// <summary>The leagues that hang on a player's fridge.</summary>
[SavedRecord]
internal sealed class LeagueRecord
{
    /// <summary>There is no room for more. A finished one makes way.</summary>
    public const int Most = 12;

    /// <summary>The newest first.</summary>
    public List<StreetLeague> Leagues = [];

    /// <summary>How many there have been: each letter about one has its own number.</summary>
    public int Count;
}
