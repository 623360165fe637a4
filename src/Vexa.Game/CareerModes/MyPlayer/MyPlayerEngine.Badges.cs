/*
 * Compares the player's figures for a game, a season and a career with thresholds, to unlock
 * badges, pay sponsor rewards and tell whether a sponsor wants him. CheckIfConditionIsUnlocked is
 * the shared test; HasSponsorOffer calls it without a game line, so what happens in a game can't
 * bring an offer. Both badge checks hand UnlockBadges a test of their own, and it unlocks and
 * pays. The private checks change the player without calling SaveFranchisePlayer, so their caller
 * has to, whereas SignWithSponsor saves by itself.
 */
using Condition = Vexa.Game.CareerModes.MyPlayerBadge.UnlockCondition;

namespace Vexa.Game.CareerModes;

/// <summary>What the franchise player has achieved, and what his sponsor pays for it.</summary>
public sealed partial class MyPlayerEngine
{
    /// <summary>He has no sponsor, and somebody would like to be his.</summary>
    public bool HasSponsorOffer(MyFranchisePlayer player, BasketballPlayer seasonPlayer) => string.IsNullOrEmpty(player.SponsorId)
        && MyPlayerMetadata.ListSponsors.Exists(sponsor => CheckIfConditionIsUnlocked(player, seasonPlayer, sponsor.UnlockCondition, sponsor.UnlockConditionValue, null));

    /// <param name="player">The franchise player.</param>
    /// <param name="seasonPlayer">The same in the league.</param>
    /// <param name="condition">What is compared.</param>
    /// <param name="threshold">What it must reach, in full seasons.</param>
    /// <param name="line">His line of a game; without one nothing that happens in a game is reached.</param>
    public static bool CheckIfConditionIsUnlocked(MyFranchisePlayer player, BasketballPlayer seasonPlayer, Condition condition, int threshold, BasketGameStats? line)
    {
        // Null means that the condition can't be judged here: a figure of a game without a line,
        // or the purchase of an epic or Dravenic item, which CheckForItemBadges decides.
        double? value = condition switch
        {
            Condition.PointsScoredInGame => line?.PointsMade,
            Condition.ReboundsInGame => line?.ReboundsMade,
            Condition.AssistsInGame => line?.Assists,
            Condition.StealsInGame => line?.Steals,
            Condition.BlocksInGame => line?.Blocks,
            Condition.SeasonGames => seasonPlayer.SeasonGames,
            Condition.Train => Enumerable.Range(0, MyFranchisePlayer.RatingsCount).Max(player.GetRatingByIndex),
            Condition.SeasonTotalPoints => seasonPlayer.GetSeasonPointsMade(),
            Condition.SeasonTotalRebounds => seasonPlayer.GetSeasonRebounds(),
            Condition.SeasonTotalAssists => seasonPlayer.SeasonAssists,
            Condition.CareerGames => seasonPlayer.PlayedGames,
            Condition.CareerTotalPoints => seasonPlayer.GetCareerPointsMade(),
            Condition.CareerTotalRebounds => seasonPlayer.GetCareerRebounds(),
            Condition.CareerTotalAssists => seasonPlayer.CareerAssists,
            Condition.AverageRating => player.GetAverageRating(),
            Condition.LegendsContest => seasonPlayer.CountTitles(BasketballPlayer.TitleAllStar),
            Condition.Rings => seasonPlayer.CupTitles,
            Condition.Mvp => seasonPlayer.CountTitles(BasketballPlayer.TitleMvp),
            Condition.PlayerOfWeek => seasonPlayer.CountTitles(BasketballPlayer.TitlePlayerWeek),
            Condition.PlayerOfMonth => seasonPlayer.CountTitles(BasketballPlayer.TitlePlayerMonth),
            Condition.PlayerOfYear => seasonPlayer.CountTitles(BasketballPlayer.TitlePositionYear),
            Condition.BestDefender => seasonPlayer.CountTitles(BasketballPlayer.TitleDefenderYear),
            Condition.ScoringTitle => seasonPlayer.CountTitles(BasketballPlayer.TitleScoringTitle),
            Condition.OwnedItemsCount => GetInstance().GetListOwnedItems().Count,
            Condition.TotalFriendsCount => player.GetFriendsCount(),
            Condition.SponsorFriendsCount => player.ListFriendsId.Count,
            Condition.CustomFriendsCount => player.ListCustomFriends.Count,
            _ => null,
        };
        // Reaching the threshold exactly is enough: 30 points satisfy a threshold of 30. A
        // comparison with null is false, so an unjudged condition isn't met even at threshold 0.
        return value >= MyPlayerBadge.GetThreshold(condition, threshold);
    }

    /// <summary>For what he has learnt so far.</summary>
    public void UnlockAchievements(BasketballSeason season)
    {
        (int Ratings, Milestone Milestone)[] steps = [(455, Milestone.OwnRatings455), (490, Milestone.OwnRatings490)];
        // Each step stands alone: a sum of 470 passes just the first, 490 passes both. Without a
        // player the sum is null and neither is reached.
        foreach ((_, Milestone milestone) in steps.Where(step => GetPlayer()?.GetSumOfRatings() >= step.Ratings))
        {
            AchievementsEngine.GetInstance().UnlockAchievement(season, milestone, true);
        }
    }

    /// <summary>
    /// Does nothing, and doesn't tell the caller, when there is no player, the sponsor is already
    /// his, or CanSignWithNewSponsor refuses.
    /// </summary>
    public void SignWithSponsor(MyPlayerSponsor sponsor)
    {
        if (GetPlayer() is { } player && player.SponsorId != sponsor.Id && player.CanSignWithNewSponsor())
        {
            player.SignWithSponsor(sponsor);
            // An empty id means that this sponsor brings no friend. With a null message, a friend
            // from the catalogue still sends his own greeting, while anyone else joins silently.
            if (sponsor.SigningNewFriendId.Length > 0)
            {
                AddFriend(sponsor.SigningNewFriendId, null);
            }

            // AddFriend saves too, but it runs just for sponsors who bring a friend.
            SaveFranchisePlayer();
        }
    }

    /// <summary>
    /// The line may be null; badges for a single game then stay locked, while season and career
    /// badges are still checked.
    /// </summary>
    private void CheckForBadges(MyFranchisePlayer player, BasketballPlayer seasonPlayer, BasketGameStats? line) =>
        UnlockBadges(player, badge => CheckIfConditionIsUnlocked(player, seasonPlayer, badge.Condition, badge.UnlockConditionValue, line));

    /// <summary>
    /// Looks at the item that has just arrived, not at the whole collection. Other conditions, the
    /// number of owned items among them, are false here and belong to CheckForBadges.
    /// </summary>
    private void CheckForItemBadges(MyFranchisePlayer player, MyPlayerItem newItem) => UnlockBadges(player, badge => badge.Condition switch
    {
        Condition.BuyEpicItem => newItem.Rarity == MyPlayerItem.ItemRarity.Epic,
        Condition.BuyDravenicItem => newItem.Rarity == MyPlayerItem.ItemRarity.Dravenic,
        _ => false,
    });

    /// <summary>The last badge of a category is worth something by itself.</summary>
    private void UnlockBadges(MyFranchisePlayer player, Predicate<MyPlayerBadge> isEarned)
    {
        foreach (MyPlayerBadgesCategory category in MyPlayerMetadata.BadgesCategories.ListCategories)
        {
            // The list is complete before anything is unlocked, so all badges of a category are
            // judged on the same state. Badges he already has are left out, which makes it
            // harmless to check again.
            List<MyPlayerBadge> earned = category.ListBadges.FindAll(badge => !player.IsBadgeUnlocked(badge.Id) && isEarned(badge));
            earned.ForEach(badge => player.UnlockBadge(badge.Id));
            // Something must be newly earned, or a complete category would pay at every check.
            // With two of three badges unlocked, earning the third pays; the next check finds
            // nothing new and doesn't. A category without badges counts as complete, but never
            // pays for the same reason.
            if (earned.Count > 0 && category.HasAllBadgesUnlocked(player))
            {
                player.AddTrainingPoints(category.RewardFranchisePoints, "badges");
            }
        }
    }

    /// <summary>Paid in every game that deserves it.</summary>
    private void CheckForSponsorRewards(MyFranchisePlayer player, BasketballPlayer seasonPlayer, BasketGameStats line)
    {
        // Without a known sponsor the list is empty and nothing is paid.
        foreach ((int index, MyPlayerSponsor.MyPlayerSponsorReward reward) in (MyPlayerMetadata.GetSponsorById(player.SponsorId)?.ListRewards ?? []).Index())
        {
            // The index starts at 0, so level 2 opens the first two rewards and not the third. The
            // level is read anew for each reward, so a change made by OnSponsorRewardUnlocked
            // counts for the next one.
            if (player.SponsorLevel > index && CheckIfConditionIsUnlocked(player, seasonPlayer, reward.UnlockCondition, reward.UnlockConditionValue, line))
            {
                player.AddTrainingPoints(reward.FranchisePointsReward, "sponsor");
                // Rewards are numbered from 1 here, like the levels that open them.
                player.OnSponsorRewardUnlocked(index + 1);
            }
        }
    }
}
