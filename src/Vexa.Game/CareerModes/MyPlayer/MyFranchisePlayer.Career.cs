/*
 * Turns career events into changes of the franchise player's stored fields: training, pay,
 * sponsors, friends, shoes, cars, runes, and the end of a game or season. Training runs from
 * TrainPlayer through GetUpgradePrice and AddTrainingPoints to Improve. Pay, and shoes bought with
 * points, go through AddTrainingPoints too, which keeps the balance in bounds and reports to
 * analytics. Ratings are addressed by an index from 0 to 4. OnGameEnd and OnSeasonEnd reset what
 * holds only for a day or a season, so what is counted per season must be read before OnSeasonEnd.
 */
namespace Vexa.Game.CareerModes;

/// <summary>What changes in the franchise player's life. Who calls it saves him afterwards.</summary>
public partial class MyFranchisePlayer
{
    /// <summary>
    /// Both the number of indices that CanTrainWell tries and the divisor of the average rating, so
    /// it must match the ratings summed there.
    /// </summary>
    public const int RatingsCount = 5;
    public const int MaxCustomFriends = 20;
    public const int LeastRetirementAge = 35;

    private const int HighestRating = 99;
    private const int HighestChallengeRating = 120;
    private const int HighestSponsorLevel = 10;

    /// <summary>Base ratings in the order shooting, threes, rebounds, passing, defense.</summary>
    public int GetRatingByIndex(int index) => index switch
    {
        1 => Shooting3Rating,
        2 => ReboundsRating,
        3 => PassingRating,
        4 => DefenseRating,
        _ => ShootingRating,
    };

    /// <summary>
    /// Limits the base ratings only; the bonus of his shoes comes on top in the total ratings.
    /// </summary>
    public int GetMaxRating() => IsChallengeMode ? HighestChallengeRating : HighestRating;

    /// <summary>Negative points spend.</summary>
    public void AddTrainingPoints(int bonus, string origin)
    {
        // The sum is taken as long so that a huge bonus can't overflow before it is clamped. A
        // debt ends at 0 instead of failing, so whoever spends checks the balance first.
        FranchisePoints = (int)Math.Clamp((long)FranchisePoints + bonus, 0, MaxFranchisePoints);
        if (bonus > 0)
        {
            // Counts the whole bonus, even the part that the upper limit cut from the balance.
            SeasonEarnings += bonus;
            Career.Analytics.OnFpPointsEarned(bonus, origin);
        }
        else if (bonus < 0)
        {
            Career.Analytics.OnFpPointsSpent(bonus, origin);
        }
    }

    /// <summary>Levels above the highest cost nothing.</summary>
    public int GetUpgradePrice(int index, int quantity, MyPlayerMetadata metadata)
    {
        int rating = GetRatingByIndex(index);
        // Each level has its own price, truncated before summing: from rating 10, a quantity of 3
        // pays for levels 11, 12 and 13. The rating must not exceed the maximum, or Math.Clamp
        // throws.
        int price = Enumerable.Range(rating + 1, Math.Clamp(quantity, 0, GetMaxRating() - rating))
            .Sum(level => (Math.Pow(metadata.UpgradePriceCoefficient, level) * metadata.BaseUpgradePrice).TruncateToInt());
        price *= IsChallengeMode ? 2 : 1;
        float factor = (float)Career.Analytics.GetRemoteConfigDouble("firebase_qhr_my_player_factor", 1);
        // Both bounds are exclusive: a price of 1000 becomes 1500 at a factor of 1.5, but stays
        // 1000 at 2.
        return factor is > 0.1f and < 2 ? (price * factor).TruncateToInt() : price;
    }

    /// <summary>He could raise a rating by a few points at once: worth a visit to the gym.</summary>
    public bool CanTrainWell(MyPlayerMetadata metadata)
    {
        // All five levels must fit, since GetUpgradePrice would charge only for those left: with a
        // maximum of 99, a rating of 94 still counts and 95 doesn't.
        const int goodLesson = 5;
        return Enumerable.Range(0, RatingsCount).Any(index =>
            GetRatingByIndex(index) + goodLesson <= GetMaxRating() && GetUpgradePrice(index, goodLesson, metadata) <= FranchisePoints);
    }

    /// <summary>False when he can't pay for it, or has nothing left to learn there.</summary>
    public bool TrainPlayer(int index, int quantity, MyPlayerMetadata metadata, bool isFree)
    {
        // At 97 of 99, a request for 5 is cut to 2 levels, and only those are paid for.
        int levels = Math.Min(quantity, GetMaxRating() - GetRatingByIndex(index));
        int price = isFree ? 0 : GetUpgradePrice(index, levels, metadata);
        // Comes before the checks, so a paid attempt ends HasJustBegun even when it fails; a free
        // lesson doesn't.
        if (!isFree && FollowersCount == 0)
        {
            FollowersCount = 1;
        }

        if (levels <= 0 || FranchisePoints < price)
        {
            return false;
        }

        // A free lesson passes 0, which is neither counted nor reported.
        AddTrainingPoints(-price, "training");
        Improve(index, levels);
        return true;
    }

    /// <param name="amount">What he is paid for the season.</param>
    public void OnContractNegotiated(int amount)
    {
        const float mostExpensive = 60;
        AddTrainingPoints(amount, "contract");
        LastNegotiatedContractPrice = amount;
        HasToNegotiateContract = false;
        // Maps an average of 1 to 120 onto a price of 1 to 60, in both modes: 60 gives 30, and 99
        // gives 49. The float cast keeps the division from dropping its fraction.
        CurrentContractPrice = (1 + ((GetAverageRating() - 1) / (float)(HighestChallengeRating - 1) * (mostExpensive - 1))).TruncateToInt();
    }

    /// <summary>
    /// Holds until OnSeasonEnd; meanwhile ManagerTalk turns down another request to be traded.
    /// </summary>
    public void AskForTrade() => HasAskedForTrade = true;

    public bool IsBadgeUnlocked(string badgeId) => ListUnlockedBadges.Contains(badgeId);

    public void UnlockBadge(string badgeId)
    {
        if (!IsBadgeUnlocked(badgeId))
        {
            ListUnlockedBadges.Add(badgeId);
            LastUnlockedBadge = badgeId;
        }
    }

    /// <summary>
    /// Signing sets level 1 and only a season's end raises it, so a sponsor can't be replaced in
    /// the season he was signed.
    /// </summary>
    public bool CanSignWithNewSponsor() => string.IsNullOrEmpty(SponsorId) || SponsorLevel > 1;

    public void SignWithSponsor(MyPlayerSponsor sponsor)
    {
        SponsorId = sponsor.Id;
        SponsorLevel = 1;
        SponsorReward0Count = 0;
        SponsorReward1Count = 0;
        SponsorReward2Count = 0;
    }

    /// <param name="number">From 1.</param>
    public void OnSponsorRewardUnlocked(int number)
    {
        // Numbers count from 1 but the fields from 0; any other number changes nothing.
        SponsorReward0Count += number == 1 ? 1 : 0;
        SponsorReward1Count += number == 2 ? 1 : 0;
        SponsorReward2Count += number == 3 ? 1 : 0;
    }

    /// <summary>Whether he didn't know this one yet.</summary>
    public bool AddFriend(string friendId)
    {
        if (ListFriendsId.Contains(friendId))
        {
            return false;
        }

        ListFriendsId.Add(friendId);
        return true;
    }

    /// <summary>Nobody has time for more than twenty.</summary>
    public void AddCustomFriend(MyPlayerFriend friend)
    {
        if (ListCustomFriends.Count < MaxCustomFriends)
        {
            ListCustomFriends.Add(friend);
        }
    }

    public int GetFriendsCount() => ListFriendsId.Count + ListCustomFriends.Count;

    public MyPlayerFriend? GetFriendByPlayerId(string playerId) => ListCustomFriends.Find(friend => friend.PlayerId == playerId);

    public void OnActivityDone(bool isWin)
    {
        FriendGameWins += isWin ? 1 : 0;
        FriendGameLoses += isWin ? 0 : 1;
    }

    /// <summary>The first pair is put on at once.</summary>
    public void AddItemToCollection(string id)
    {
        // Doesn't look for duplicates; BuyItem does that before it calls.
        ListOwnedItems.Add(id);
        CurrentItemId ??= id;
    }

    public bool CanAfford(MyPlayerItem item, bool hasDeal, bool withShoeCurrency) =>
        withShoeCurrency ? ShoeCurrency >= item.GetShoeCurrencyPrice(hasDeal) : FranchisePoints >= item.GetPrice(hasDeal);

    public bool BuyItem(MyPlayerItem item, bool hasDeal, bool withShoeCurrency)
    {
        if (ListOwnedItems.Contains(item.Id) || !CanAfford(item, hasDeal, withShoeCurrency))
        {
            return false;
        }

        AddItemToCollection(item.Id);
        if (withShoeCurrency)
        {
            ShoeCurrency -= item.GetShoeCurrencyPrice(hasDeal);
        }
        else
        {
            AddTrainingPoints(-item.GetPrice(hasDeal), "item");
        }

        return true;
    }

    public void EquipItem(MyPlayerItem item)
    {
        // Shoes with custom colors may be worn without being in the list of owned items.
        if (item.UseCustomColors || ListOwnedItems.Contains(item.Id))
        {
            CurrentItemId = item.Id;
        }
    }

    /// <summary>
    /// The sign is dropped, so -50 adds 50 as well; BuyItem spends by subtracting from the field
    /// itself.
    /// </summary>
    public void AddShoeCurrency(int points) => ShoeCurrency += Math.Abs(points);

    public void AddCustomShoeToken() => CustomShoeTokens++;

    public bool HasCar(MyPlayerCar car) => ListOwnedCars.Contains(car.Id);

    /// <summary>Its price is the caller's matter.</summary>
    public void AcquireCar(MyPlayerCar car, BasketballPlayer seasonPlayer)
    {
        // Each call adds the car and its followers again, so HasCar should be asked first.
        ListOwnedCars.Add(car.Id);
        CurrentCarId = car.Id;
        FollowersCount += car.FollowersBonus;
        if (car.PersonaText.Length > 0)
        {
            string text = car.PersonaText.PutName("PLAYER", seasonPlayer.Name.EscapeTags());
            Career.Feed.AddArbitraryFanMessage(Career.Texts.ReplaceGenderTexts(text, seasonPlayer));
        }
    }

    public void ChangeCurrentCar(MyPlayerCar car) => CurrentCarId = car.Id;

    public IReadOnlyList<string> GetListUnlockedRunes() => ListUnlockedRunes;

    /// <summary>Carries a rune in place of the other one of its type, or puts it away again.</summary>
    public void SwitchRune(MyPlayerRuneMetadata rune)
    {
        if (rune.Type == MyPlayerRuneMetadata.RuneType.Condition)
        {
            CurrentConditionRune = CurrentConditionRune == rune.Id ? null : rune.Id;
        }
        else
        {
            CurrentEffectRune = CurrentEffectRune == rune.Id ? null : rune.Id;
        }
    }

    public bool CanForceRetirement(Season season, SportsPlayer seasonPlayer) => season.IsSeasonComplete() && seasonPlayer.Age >= LeastRetirementAge;

    public void OnGameEnd(BasketGameStats line)
    {
        const int followersPerScore = 10;
        LastGamePoints = line.PointsMade;
        LastGameRebounds = line.ReboundsMade;
        LastGameAssists = line.Assists;
        HasDoneActivityToday = false;
        // A bad game costs no followers: a score of 18 brings 180, one of -3 brings none.
        FollowersCount += Math.Max(0, followersPerScore * line.GetGamescore());
        // The wait set by a talk with the coach is counted down in games played.
        DaysUntilNextTalk = Math.Max(0, DaysUntilNextTalk - 1);
    }

    /// <summary>What he has won in the running season, in the order of its days.</summary>
    public IEnumerable<int> ListSeasonTitles(SportsPlayer seasonPlayer) =>
        TitlesBeforeSeason < 0 ? [] : seasonPlayer.ListTitles.Skip(TitlesBeforeSeason);

    public void OnSeasonEnd(SportsPlayer? seasonPlayer)
    {
        const int followersPerRating = 1500;
        SeasonEarnings = 0;
        // The new baseline for ListSeasonTitles: with 3 titles now and 5 later, it lists the last
        // two. Without a season player, -1 makes it list nothing.
        TitlesBeforeSeason = seasonPlayer?.ListTitles.Count ?? -1;
        if (!string.IsNullOrEmpty(SponsorId))
        {
            SponsorLevel = Math.Min(HighestSponsorLevel, SponsorLevel + 1);
        }

        HasToNegotiateContract = true;
        HasAskedForTrade = false;
        FollowersCount += GetAverageRating() * followersPerRating;
        DaysUntilNextTalk = 0;
    }

    /// <summary>
    /// The indices must stay in step with GetRatingByIndex, or he would pay for one rating and
    /// raise another. There is no limit here, as TrainPlayer has already cut the levels.
    /// </summary>
    private void Improve(int index, int levels)
    {
        switch (index)
        {
            case 1:
                Shooting3Rating += levels;
                break;
            case 2:
                ReboundsRating += levels;
                break;
            case 3:
                PassingRating += levels;
                break;
            case 4:
                DefenseRating += levels;
                break;
            default:
                ShootingRating += levels;
                break;
        }
    }
}
