namespace Vexa.Game.Basketball;

/// <summary>A player's career highs as they stood when the match began, so that a new one can be announced.</summary>
[SavedRecord]
public class PlayerCurrentCareerHighs
{
    public PlayerCurrentCareerHighs()
    {
    }

    public PlayerCurrentCareerHighs(BasketballPlayer player, bool isHomePlayer)
    {
        PlayerId = player.Id;
        IsHome = isHomePlayer;
        Points = player.MaxPoints;
        Rebounds = player.MaxRebounds;
        Assists = player.MaxAssists;
    }

    public string PlayerId { get; set; } = "";

    public bool IsHome { get; set; }

    public int Points { get; set; }

    public int Rebounds { get; set; }

    public int Assists { get; set; }
}
