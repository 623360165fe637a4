namespace Vexa.Game.CareerModes;

/// <summary>A friend of the franchise player: someone of the catalogue, a colleague, or anyone he named.</summary>
[SavedRecord]
public class MyPlayerFriend
{
    public string Id = "";

    /// <summary>The colleague that the friend is.</summary>
    public string? PlayerId;

    public string Name = "";
    public string Subtitle = "";
    public string Avatar = "";
    public int Position;
    public int Shooting;
    public int Shooting3;
    public int Rebounds;
    public int Passing;
    public int Defense;

    /// <summary>In their games against each other.</summary>
    public int Wins;

    public int Loses;
    public string BecomeFriendMessage = "";

    public void ImportStatsFromRealPlayer(BasketballPlayer player)
    {
        PlayerId = player.Id;
        Position = player.Position;
        Shooting = BasketballRatingHelper.GetShootingRating(player);
        Shooting3 = BasketballRatingHelper.Get3PtsShootingRating(player);
        Rebounds = BasketballRatingHelper.GetReboundsRating(player);
        Passing = BasketballRatingHelper.GetPassingRating(player);
        Defense = BasketballRatingHelper.GetDefenseRating(player);
    }

    public void OnActivityDone(bool hasWon)
    {
        Wins += hasWon ? 1 : 0;
        Loses += hasWon ? 0 : 1;
    }
}
