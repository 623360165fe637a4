namespace Vexa.Game.CareerModes;

/// <summary>
/// The one player whose career the user lives, in the mode of that name: his ratings, points, contract, friends and things.
/// In the league he plays as an ordinary player with the same id.
/// </summary>
[SavedRecord]
public partial class MyFranchisePlayer
{
    private const int MaxFranchisePoints = 10_000_000;

    public string PlayerId = "";
    public int ShootingRating = 1;
    public int Shooting3Rating = 1;
    public int ReboundsRating = 1;
    public int PassingRating = 1;
    public int DefenseRating = 1;

    /// <summary>Pay for training.</summary>
    public int FranchisePoints;

    /// <summary>Franchise points that came in since the season began, whatever he has spent.</summary>
    public int SeasonEarnings;

    /// <summary>How many titles he had when the season began; -1 when nobody counted.</summary>
    public int TitlesBeforeSeason = -1;

    public int LastGamePoints;
    public int LastGameRebounds;
    public int LastGameAssists;
    public List<string> ListUnlockedBadges = [];
    public string? LastUnlockedBadge;
    public string? SponsorId;

    /// <summary>-1 before the first sponsor.</summary>
    public int SponsorLevel = -1;

    public int SponsorReward0Count;
    public int SponsorReward1Count;
    public int SponsorReward2Count;
    public bool HasAskedForTrade;
    public bool IsAskingForATrade;
    public int DaysUntilNextTalk;
    public bool HasDoneActivityToday;
    public List<string> ListFriendsId = [];
    public List<MyPlayerFriend> ListCustomFriends = [];
    public int FriendGameWins;
    public int FriendGameLoses;
    public bool HasNewMessages;

    /// <summary>Pays for shoes.</summary>
    public int ShoeCurrency;

    public string? CurrentItemId;
    public List<string> ListOwnedItems = [];
    public bool IsChallengeMode;
    public bool DoesNotWantToManageStadium;
    public bool HasSelectedCollegeIntro;
    public bool HasPlayedCollegeIntro;
    public bool HasToNegotiateContract;
    public int LastNegotiatedContractPrice;
    public bool HasWonCollegeCup;
    public int CurrentContractPrice = 1;
    public string? RivalPlayerId;
    public List<string> ListOwnedCars = [];
    public string? CurrentCarId;
    public double FollowersCount;
    public bool HasForcedRetirement;

    /// <summary>His parent retired in an older version, before the season was closed.</summary>
    public bool ShouldPlayChildIntro;

    public string? CurrentConditionRune;
    public string? CurrentEffectRune;

    /// <summary>Shoes that may still be designed.</summary>
    public int CustomShoeTokens;

    public List<string> ListFamousFans = [];
    public List<string> ListUnlockedRunes = [];

    /// <summary>For reading a stored player.</summary>
    public MyFranchisePlayer()
    {
    }

    public MyFranchisePlayer(string playerId)
    {
        PlayerId = playerId;
        TitlesBeforeSeason = 0;
    }

    public int GetSumOfRatings() => ShootingRating + Shooting3Rating + ReboundsRating + PassingRating + DefenseRating;

    public int GetAverageRating() => GetSumOfRatings() / RatingsCount;

    /// <summary>Nobody follows him yet: his first training changes that, or his first good game.</summary>
    public bool HasJustBegun() => FollowersCount == 0;

    // The total ratings count the shoes he wears.

    public int GetTotalShootingRating() => ShootingRating + (GetCurrentItem()?.ShootingBonus ?? 0);

    public int GetTotalShooting3Rating() => Shooting3Rating + (GetCurrentItem()?.Shooting3Bonus ?? 0);

    public int GetTotalReboundsRating() => ReboundsRating + (GetCurrentItem()?.ReboundsBonus ?? 0);

    public int GetTotalPassingRating() => PassingRating + (GetCurrentItem()?.PassingBonus ?? 0);

    public int GetTotalDefenseRating() => DefenseRating + (GetCurrentItem()?.DefenseBonus ?? 0);

    private MyPlayerItem? GetCurrentItem() => MyPlayerEngine.GetInstance().GetItemMeta(CurrentItemId);
}
