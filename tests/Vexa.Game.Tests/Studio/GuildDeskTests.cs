/*
 * Checks guilds and the chat on the steps: a founded guild that gains members with time, answers
 * that name a guild's tag, and replies that follow a player's message. Two tests go through
 * StudioApi and move a StoppedClock to let members or replies arrive. The third asks StreetTalk
 * directly and needs no account.
 */
using static Vexa.Game.Tests.Studio.StudioAccounts;

namespace Vexa.Game.Tests.Studio;

public sealed class GuildDeskTests
{
    [Fact]
    public async Task A_new_guild_fills_with_the_days_and_its_founder_has_one_key_only()
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: 51, clock: clock);
        string? session = await LogIn();
        string tag = (await StudioApi.CreateGuild(session, "Étoile du Nord"))!.Message!;
        Assert.Equal(2, await CountMembers());
        clock.Now += TimeSpan.FromDays(60);
        // Nobody has joined by a call: from 2 to 11 members, the 60 days alone did it.
        Assert.Equal(11, await CountMembers());
        Assert.Equal("studio_refused_guild_member", (await StudioApi.JoinGuild(session, "NITE5"))!.ErrorType);
        // The refused attempt to join must leave the account in the guild it founded.
        Assert.Equal(tag, (await StudioApi.GetUserAccount(session))!.GuildId);

        async Task<int> CountMembers() => (await StudioApi.GetGuildById(session, tag, withMembers: true))!.ListMembers!.Count;
    }

    [Theory]
    [InlineData("Is there a guild with a free room?")]
    [InlineData("Il reste une place dans une guilde ?")]
    [InlineData("Alguma guilda tem vaga?")]
    public void Whoever_asks_for_a_guild_on_the_steps_is_told_a_tag(string question)
    {
        StreetTalk talk = GameAssets.Get<StreetTalk>();
        // The number picks among the answers, so ten in a row are tried, and each must contain the
        // tag of a guild that exists.
        Assert.All(Enumerable.Range(0, 10), number => Assert.Contains(GameAssets.Get<Guilds>().ListGuilds, house => talk.Answer(question, number).Contains(house.Tag, StringComparison.Ordinal)));
    }

    [Fact]
    public async Task Whoever_speaks_on_the_steps_is_answered_a_little_later()
    {
        StoppedClock clock = new(new DateTimeOffset(2026, 3, 2, 12, 0, 0, TimeSpan.Zero));
        using TestWorld world = new(seed: 52, clock: clock);
        string? session = await LogIn();
        Assert.True((await StudioApi.SendChatMessage(session, "Merci !"))!.Success);
        Assert.Equal("Merci !", (await StudioApi.GetChatMessages(session))![^1].Text);
        clock.Now += TimeSpan.FromSeconds(10);
        // The player's own message was last a moment ago. Ten seconds on, the last one must come
        // from the answers kept for the word merci.
        Assert.Contains((await StudioApi.GetChatMessages(session))![^1].Text, GameAssets.Get<StreetTalk>().ListAnswers.Find(group => group.ListWords.Contains("merci"))!.ListTexts);
        Assert.Equal("studio_refused_unreadable", (await StudioApi.SendChatMessage(session, new string('x', 500)))!.ErrorType);
    }
}
