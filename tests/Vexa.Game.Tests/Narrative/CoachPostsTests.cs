/*
 * Tests what the coach publishes in the feed, how fans reply and how further voices are bought.
 * Posts go through CoachPosts into the shared feed, and AskFans adds an answer there only when the
 * player is logged in and no other work holds the game world. FanReactions.Draw picks the answer
 * from a list chosen by the post's words and the team's record.
 */
namespace Vexa.Game.Tests.Narrative;

public sealed class CoachPostsTests
{
    [Fact]
    public async Task The_coach_posts_in_his_own_words_and_the_fans_answer()
    {
        using TestWorld world = new(seed: 2);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        const string Words = "The PLAYER {is|was} <b>ours</b>";

        PersonaMessage post = CoachPosts.Publish(PostVoice.Club, Words);
        // The stored text may hold invisible word joiners. Apart from those it must equal what was
        // typed, so PLAYER, braces and tags are neither filled in nor lost.
        Assert.Equal(Words, post.Content.Replace("\u2060", "", StringComparison.Ordinal));
        Assert.Equal(team.Id, post.AuthorId);
        Assert.True(CoachPosts.Publish(PostVoice.Poll, "Zone?", "Yes", "No").IsPoll);
        // A blank answer does not count, and with one left the post is no poll.
        Assert.False(CoachPosts.Publish(PostVoice.Poll, "Zone?", "Yes", " ").IsPoll);
        Assert.Equal("f", CoachPosts.Publish(PostVoice.Fan, "Zone!").AuthorId);

        Assert.Null(await CoachPosts.AskFans("Should we play zone?"));
        await BackendAccount.Instance.Login();
        // Nine losses move the reply to the Losing list.
        season.GetTeamStatsById(team.Id)!.Loses = 9;
        string answer = (await CoachPosts.AskFans("Should we play zone?"))!;
        Assert.Contains(answer, GameAssets.Get<FanReactions>().Question.Losing);
        Assert.Equal(answer, Career.Feed.GetListMessages()[^1].Content);

        // One that comes while days pass mustn't touch the feed that they write.
        int posts = Career.Feed.GetListMessages().Count;
        using (GameWorld.Current.BeginWork())
        {
            Assert.Null(await CoachPosts.AskFans("Should we play zone?"));
        }

        Assert.Equal(posts, Career.Feed.GetListMessages().Count);
    }

    /// <summary>
    /// The record 3-9 is losing and 9-3 winning, while 1-0 is still too early to judge and counts
    /// as opening. Words are recognised in Portuguese too, and "robbed" outweighs the "Sorry"
    /// beside it.
    /// </summary>
    [Theory]
    [InlineData("We will be fierce this year", 3, 9, "Boast.Losing")]
    [InlineData("Nossa torcida: obrigado por tudo", 9, 3, "Thank.Winning")]
    [InlineData("The refs robbed us. Sorry, everybody", 3, 9, "Complaint.Losing")]
    [InlineData("A word on retired numbers", 1, 0, "Boast.Opening")]
    public void An_answer_fits_the_post_and_the_season(string post, int wins, int losses, string expected)
    {
        using TestWorld world = new();
        SmallLeague.Found();
        FanReactions reactions = GameAssets.Get<FanReactions>();
        string answer = reactions.Draw(post, wins, losses);
        Dictionary<string, List<string>> lists = new()
        {
            ["Boast.Losing"] = reactions.Boast.Losing,
            ["Thank.Winning"] = reactions.Thank.Winning,
            ["Complaint.Losing"] = reactions.Complaint.Losing,
            ["Boast.Opening"] = reactions.Boast.Opening,
        };
        Assert.Contains(answer, lists[expected]);
    }

    [Fact]
    public void A_voice_is_paid_once()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        // Brings the points to one below the price, whatever the team had before, so a single
        // further point decides.
        team.AddTrainingPoints(CoachPosts.UnlockFeaturePrice - 1 - team.TrainingPoints);
        Assert.False(CoachPosts.Unlock(PostVoice.Poll));
        team.AddTrainingPoints(1);

        Assert.True(CoachPosts.Unlock(PostVoice.Poll));

        // The whole price is gone and only the voice that was paid for is open.
        Assert.Equal((0, true, false), (team.TrainingPoints, CoachPosts.IsUnlocked(PostVoice.Poll), CoachPosts.IsUnlocked(PostVoice.Fan)));
    }
}
