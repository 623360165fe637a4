/*
 * Gives each kind of event a chronicle can record its own explicit number.
 */
namespace Vexa.Game.Narrative;

[SavedRecord]
public enum ChronicleType
{
    AllStar = 0,
    RecentPitcherGameScore = 1,
    Training = 2,
    Trade = 3,
    BigWin = 4,
    PlayersWedding = 5,
}
