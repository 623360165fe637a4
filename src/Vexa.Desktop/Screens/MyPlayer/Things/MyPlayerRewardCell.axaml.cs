using Feat = Vexa.Game.CareerModes.MyPlayerBadge.UnlockCondition;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>What the sponsor pays for, in every game that deserves it, from a certain level on.</summary>
public sealed partial class MyPlayerRewardCell : GameControl
{
    private const double LockedAlpha = 0.6;

    public MyPlayerRewardCell() => InitializeComponent();

    /// <param name="player">The franchise player.</param>
    /// <param name="sponsor">His sponsor.</param>
    /// <param name="index">Of the reward.</param>
    public void SetReward(MyFranchisePlayer player, MyPlayerSponsor sponsor, int index)
    {
        MyPlayerSponsor.MyPlayerSponsorReward reward = sponsor.ListRewards[index];
        bool isUnlocked = player.SponsorLevel > index;
        int[] counts = [player.SponsorReward0Count, player.SponsorReward1Count, player.SponsorReward2Count];
        Opacity = isUnlocked ? 1 : LockedAlpha;
        (Lock.IsVisible, Count.IsVisible) = (!isUnlocked, isUnlocked && index < counts.Length);
        Count.Text = GetString("my_player_sponsors_paid", counts.ElementAtOrDefault(index));
        Level.Text = isUnlocked || index > player.SponsorLevel ? GetString("my_player_sponsors_level", index + 1) : GetString("my_player_sponsors_level_locked", sponsor.Name);
        Reward.Text = GetString("my_player_sponsors_reward", reward.FranchisePointsReward);
        Condition.Text = GetString(GetKey(reward.UnlockCondition), reward.UnlockConditionValue);
    }

    /// <summary>The text that names what has to be done in a game.</summary>
    public static string GetKey(Feat feat) => feat switch
    {
        Feat.ReboundsInGame => "my_player_sponsors_reward_condition_rebounds",
        Feat.AssistsInGame => "my_player_sponsors_reward_condition_assists",
        Feat.StealsInGame => "my_player_sponsors_reward_condition_steals",
        Feat.BlocksInGame => "my_player_sponsors_reward_condition_blocks",
        _ => "my_player_sponsors_reward_condition_points",
    };
}
