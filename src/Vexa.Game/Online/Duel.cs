namespace Vexa.Game.Online;

/// <summary>A duel between two franchise players, played at once.</summary>
/// <param name="Opponent">Whom this computer's player has met.</param>
/// <param name="Result">What came out.</param>
/// <param name="IsTogether">Both have played on the same side, against two others.</param>
public sealed record Duel(MpMyPlayerProfile Opponent, FriendGames.Result Result, bool IsTogether)
{
    private const int LowestLosersScore = 12;
    private const int HighestLosersScore = 19;

    /// <summary>What friends can play, in the order in which they choose.</summary>
    public enum Kind
    {
        ShootingContest,
        OneOnOne,
        TwoOnTwo,
    }

    /// <param name="texts">For the words about it.</param>
    /// <param name="own">This computer's player.</param>
    /// <param name="other">As the studio has sent him.</param>
    /// <param name="kind">Ranked duels are played one on one.</param>
    /// <param name="coachTeam">Two of them play on the other side when friends are missing.</param>
    public static Duel Play(IStringProvider texts, MpMyPlayerProfile own, MpMyPlayerProfile other, Kind kind, BasketballTeam coachTeam)
    {
        (BasketballPlayer player, BasketballPlayer opponent) = (own.CreatePlayer(), other.CreatePlayer());
        // With this id, his own self of the career stays off the other side.
        MyPlayerFriend friend = new() { Name = opponent.Name, PlayerId = own.PlayerId };
        return new Duel(other, kind switch
        {
            Kind.ShootingContest => FriendGames.PlayShootingContest(texts, player, opponent, friend, isOnline: false),
            Kind.OneOnOne => FriendGames.PlayOneOnOne(texts, player, opponent, friend, isOnline: true),
            _ => FriendGames.PlayTwoVsTwo(texts, coachTeam, player, opponent, friend, MyPlayerEngine.GetInstance().GetListFriends(), isOnline: false),
        }, kind == Kind.TwoOnTwo);
    }

    /// <summary>The studio hears who has won, and of the score only that it was one.</summary>
    public (int Own, int Other) DrawReport()
    {
        int loser = RandomExtension.NextInt(LowestLosersScore, HighestLosersScore);
        return Result.HasWon ? (StreetShot.WinningScore, loser) : (loser, StreetShot.WinningScore);
    }
}
