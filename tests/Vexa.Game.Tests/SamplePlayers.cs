namespace Vexa.Game.Tests;

/// <summary>Players with known abilities; everything that is usually drawn is fixed.</summary>
public static class SamplePlayers
{
    /// <summary>A league-average shooter who does nothing else, aged 25.</summary>
    public static BasketballPlayer Create(int position = BasketballPlayer.PositionPointGuard) => new()
    {
        Name = "Sample",
        Position = position,
        Age = 25,
        DefenseRating = 30,
        BaseFieldGoalPercentage = 0.45,
    };

    /// <summary>An all-round player whose overall rating is the given one, 60 to 94.</summary>
    public static BasketballPlayer CreateRated(int rating, int position = BasketballPlayer.PositionPointGuard)
    {
        BasketballPlayer player = Create(position);
        for (double skill = 0; skill <= 1; skill += 0.005)
        {
            player.BasePointsPerGame = 20 * skill;
            player.BaseAssistsPerGame = 9.5 * skill;
            player.BaseDefenseReboundsPerGame = 17 * skill;
            player.DefenseRating = (int)(79 * skill);
            if (player.GetPlayerRating() == rating)
            {
                return player;
            }
        }

        throw new ArgumentOutOfRangeException(nameof(rating), rating, "No sample player has this rating.");
    }
}
