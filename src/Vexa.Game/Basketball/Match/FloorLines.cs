namespace Vexa.Game.Basketball;

/// <summary>Finds the box-score lines of the players on the floor without a look into rosters and maps.</summary>
internal sealed class FloorLines(BasketballGame game)
{
    /// <summary>Both sides on the floor, and some who have just left it.</summary>
    private const int Places = 16;

    private readonly BasketballPlayer?[] players = new BasketballPlayer?[Places];
    private readonly BasketGameStats[] lines = new BasketGameStats[Places];
    private int nextPlace;

    public BasketGameStats Of(BasketballPlayer player)
    {
        for (int place = 0; place < Places; place++)
        {
            if (ReferenceEquals(players[place], player))
            {
                return lines[place];
            }
        }

        BasketGameStats line = game.GetGameStats(player);
        players[nextPlace] = player;
        lines[nextPlace] = line;
        nextPlace = (nextPlace + 1) % Places;
        return line;
    }
}
