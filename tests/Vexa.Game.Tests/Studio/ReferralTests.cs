/*
 * Checks that a player can name one referrer, neither himself nor an unknown tag, and that this
 * coach then stands in account and friends list.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class ReferralTests
{
    [Fact]
    public async Task Who_brought_the_player_is_said_once_and_becomes_a_friend()
    {
        using TestWorld world = new(seed: 31);
        string? session = await LogIn();
        string own = BackendAccount.Instance.GetGamerTag()!;
        string[] others = [.. (await StudioApi.GetLeaderboardData(session, "elo"))!.Select(coach => coach.GamerTag!).Where(tag => tag != own)];

        // Refusals come first: they must leave no friend behind and not use up the single chance.
        Assert.Equal("settings_referral_use_code_same", (await Referral.Thank(own))!.ErrorType);
        Assert.Equal("studio_refused_nobody", (await Referral.Thank("NOBODY0"))!.ErrorType);
        Assert.Empty((await BackendAccount.Instance.GetFriends())!);

        // Sent in lower case, yet stored below in the coach's own spelling.
        Assert.True((await Referral.Thank(others[3].ToLowerInvariant()))!.Success);
        Assert.Equal("settings_referral_use_code_already", (await Referral.Thank(others[4]))!.ErrorType);

        Assert.Equal(others[3], (await StudioApi.GetUserAccount(session))!.ReferrerGamerTag);
        Assert.Equal(others[3], Assert.Single((await BackendAccount.Instance.GetFriends())!).TitleDisplayName);
    }
}
