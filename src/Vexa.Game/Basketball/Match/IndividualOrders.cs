using static Vexa.Game.Basketball.BasketballPlayer;

namespace Vexa.Game.Basketball;

/// <summary>
/// Who has been told to do more of something takes it from a teammate now and then: about a point, a rebound or an assist a game. It shows in his own
/// line, not in the table.
/// </summary>
internal static class IndividualOrders
{
    /// <summary>The one who does it in place of whoever was about to, if anybody does.</summary>
    /// <param name="players">On the floor.</param>
    /// <param name="order">What is to be done.</param>
    /// <param name="absent">Somebody who can't do it now.</param>
    public static BasketballPlayer? FindEager(List<BasketballPlayer> players, IndividualStrategy order, BasketballPlayer? absent = null)
    {
        foreach (BasketballPlayer player in players)
        {
            if (player.Strategy == order && player != absent && RandomExtension.RollD100() <= GetChance(order))
            {
                return player;
            }
        }

        return null;
    }

    /// <summary>In percent of all that his team does of it. There are more shots than rebounds, and more rebounds than assists.</summary>
    private static int GetChance(IndividualStrategy order) => order switch
    {
        IndividualStrategy.ScoreMore => 3,
        IndividualStrategy.ReboundMore => 7,
        IndividualStrategy.PassMore => 17,
        IndividualStrategy.DefendMore => 10,
        _ => 0,
    };
}
