/*
 * Checks the card box, the card tower and the card step of the solo pass through StudioApi. The
 * tests open a TestWorld on a StoppedClock and log in, and from then on the session names the
 * account in each call. Load fetches the profile anew, so an assertion sees what the studio has
 * kept and not an object the test still holds. Time passes only where a test changes clock.Now.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Game.Tests.Studio;

public sealed class CardDeskTests
{
    private static readonly DateTimeOffset Monday = new(2026, 3, 2, 12, 0, 0, TimeSpan.Zero);

    [Fact]
    public async Task A_newcomer_has_three_cards_of_each_position_and_gets_one_a_day()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 31, clock: clock);
        string? session = await LogIn();
        MpCardsProfile first = await Load(session);
        // CountBy gives one entry per position, so five threes prove both that no position is
        // missing and that the box holds 15 cards.
        Assert.Equal([3, 3, 3, 3, 3], first.ListPlayers().CountBy(card => card.Position).OrderBy(position => position.Key).Select(position => position.Value));
        Assert.True(first.CanClaimFreeDailyCard);

        string card = (await StudioApi.ClaimDailyFreeCard(session))!.Message!;
        Assert.Equal("mp_cards_free_already_claimed", (await StudioApi.ClaimDailyFreeCard(session))!.ErrorType);
        MpCardsProfile second = await Load(session);
        // 15 first cards and the claimed one make 16. The claim's Message is the card's
        // MetadataId, and a new card goes to the end of the list.
        Assert.Equal((16, card, false), (second.ListCards.Count, second.ListCards[^1].MetadataId, second.CanClaimFreeDailyCard));
        // Nobody draws other cards by starting the game again.
        Assert.Equal(first.ListCards.Select(owned => owned.Id), second.ListCards.Take(15).Select(owned => owned.Id));

        clock.Now += TimeSpan.FromDays(1);
        Assert.True((await StudioApi.ClaimDailyFreeCard(session))!.Success);
        // The clock was wrong: this day's card is in the box already.
        clock.Now -= TimeSpan.FromDays(1);
        Assert.False((await Load(session)).CanClaimFreeDailyCard);
        Assert.Equal("mp_cards_free_already_claimed", (await StudioApi.ClaimDailyFreeCard(session))!.ErrorType);
    }

    [Fact]
    public async Task The_tower_has_five_games_a_day_and_only_wins_lead_up()
    {
        using TestWorld world = new(seed: 32, clock: new StoppedClock(Monday));
        string? session = await LogIn();
        // Three wins and two defeats use up five games but lift the level by three only, hence
        // energy 0 and level 3 below.
        foreach (bool isWin in new[] { true, false, true, true, false })
        {
            Assert.True((await StudioApi.OnCardsTowerGameFinished(session, isWin))!.Success);
        }

        Assert.Equal("studio_refused_energy", (await StudioApi.OnCardsTowerGameFinished(session, true))!.ErrorType);
        MpCardsProfile profile = await Load(session);
        Assert.Equal((0, 3), (profile.TowerEnergy, profile.TowerLevel));
        Assert.Contains((await StudioApi.GetLeaderboardData(session, "cardsTower"))!, user => user.GamerTag == BackendAccount.Instance.GetGamerTag() && user.Score == 3);
    }

    [Fact]
    public async Task A_card_of_a_pass_comes_once_however_often_it_is_asked_for()
    {
        using TestWorld world = new(seed: 33, clock: new StoppedClock(Monday));
        string? session = await LogIn();
        DataContainer.Instance.GetGlobalPlayerProfile().SoloPassXp = 300;
        BattlePassMetadatas pass = (await StudioCache.GetInstance().LoadSoloBattlePasses(session))!;
        PassOffice.OpenSeason(PassType.SOLO, pass.SeasonIndex);
        BattlePassStep step = pass.GetFreeBattlePass()!.ListSteps.Find(step => step.Type == BattlePassStep.RewardType.CardReward)!;
        // Marks the step before the card as the last one claimed, so that the card is next in
        // line.
        PassOffice.GetProgression(PassType.SOLO).OnRewardClaimed(step.Id - 1, false);

        // The answer was lost, and he asks again.
        string?[] cards = [(await StudioApi.ClaimBattlePassReward(false, step.Id, PassType.SOLO, session))!.Message, (await StudioApi.ClaimBattlePassReward(false, step.Id, PassType.SOLO, session))!.Message];
        Assert.Equal(cards[0], cards[1]);
        // Two claims were answered, yet the box has grown from 15 to 16.
        Assert.Equal(16, (await Load(session)).ListCards.Count);
    }

    private static async Task<MpCardsProfile> Load(string? session) => (await StudioApi.GetCardsUserProfile(session, true))!;
}
