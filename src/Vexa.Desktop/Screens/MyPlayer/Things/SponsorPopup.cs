/*
 * Lays out a contract as an opening sentence, a line for each reward and the sponsor's picture,
 * then offers to wait or to sign. Only the signing button is given OnConfirmClick, the inherited
 * handler.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Screens.MyPlayer;

/// <summary>A sponsor's contract, with all that it pays for, and the question whether the franchise player signs.</summary>
public sealed class SponsorPopup : ConfirmPopup
{
    private const double EmblemSize = 132;

    public SponsorPopup(MyPlayerSponsor sponsor)
    {
        Title = sponsor.Name;
        DialogWidth = 560;
        StackPanel words = new() { Spacing = 12 };
        words.Children.Add(new TextBlock { Text = GetString("my_player_sponsors_sign_text", sponsor.RewardsHint), Classes = { "body", "second" } });
        // A reward's level is its place in the list plus one, so the list's order decides what is
        // shown.
        words.Children.AddRange(sponsor.ListRewards.Select((reward, index) => new IconLine(Purse.FranchisePoints.Icon, DescribeReward(reward, level: index + 1))));
        Content = PictureGround.Beside(words, new PictureView { Key = sponsor.HeaderImage, Width = EmblemSize, Height = EmblemSize });
        AddButton(GetString("my_player_sponsors_wait"));
        AddButton(GetString("my_player_sponsors_sign"), OnConfirmClick, isMain: true);
    }

    private string DescribeReward(MyPlayerSponsor.MyPlayerSponsorReward reward, int level)
    {
        // The condition is put into words first, then set into the sentence as its last value.
        string feat = GetString(MyPlayerRewardCell.GetKey(reward.UnlockCondition), reward.UnlockConditionValue);
        return GetString("my_player_sponsors_sign_reward", GetString("my_player_sponsors_level", level), reward.FranchisePointsReward, feat);
    }
}
