namespace Vexa.Game.Studio;

/// <summary>A player's box of cards.</summary>
[SavedRecord]
internal sealed class CardRecord
{
    public List<AgeOfPlayerCard> Cards = [];

    /// <summary>The levels that he has won with them.</summary>
    public int TowerLevel;

    public DailyGames Energy = new();
}
