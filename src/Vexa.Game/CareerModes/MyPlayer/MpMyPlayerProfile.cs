namespace Vexa.Game.CareerModes;

/// <summary>A franchise player as others meet him online, shoes on.</summary>
[SavedRecord]
public class MpMyPlayerProfile : MpApiResponse
{
    /// <summary>Whose player he is; empty for the one of this computer.</summary>
    public string? GamerTag;

    public string? AvatarUrl;
    public string PlayerName = "";
    public int Position;

    /// <summary>Shooting. The ratings run from 1 to 99, and good shoes add to them.</summary>
    public int Stat1;

    /// <summary>Three-point shooting.</summary>
    public int Stat2;

    /// <summary>Rebounds.</summary>
    public int Stat3;

    /// <summary>Passing.</summary>
    public int Stat4;

    /// <summary>Defense.</summary>
    public int Stat5;

    /// <summary>The player of the career, by whose id his face is known.</summary>
    public string? PlayerId;

    public bool IsFemale;

    /// <summary>The player as he enters the court. He belongs to no team, and is forgotten after the duel.</summary>
    public BasketballPlayer CreatePlayer()
    {
        BasketballPlayer player = BasketballPlayer.GeneratePlayer(PlayerName, Position, SportsPlayer.PlayerLevelAllStar, 0);
        player.UpdateFromFranchisePlayer(Stat1, Stat2, Stat3, Stat4, Stat5);
        return player;
    }
}
