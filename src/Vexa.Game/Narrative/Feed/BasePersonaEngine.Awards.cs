/*
 * Announces awards and contest winners in the feed, and mails the coach about the awards. The
 * public award methods only choose the templates and the subject key; AddGenericRewardMessage then
 * posts through PostAward and sends a letter built from other templates. Both texts come from
 * WriteAward, so they fill the same tokens. Contests go through PostContest, which posts but sends
 * no mail.
 */
namespace Vexa.Game.Narrative;

/// <summary>Awards and contests. The coach also hears of an award by mail.</summary>
public abstract partial class BasePersonaEngine
{
    /// <summary>The wire that mails the results of the votes and other news. Each sport has its own.</summary>
    public virtual string AwardSender => Career.Strings.GetString("feed_award_sender");

    /// <summary>
    /// The weekly award is the one sent with isNews true; the monthly and yearly ones here pass
    /// false.
    /// </summary>
    public void AddPlayerOfTheWeekMessage(SportsPlayer player, SportsTeam team) =>
        AddGenericRewardMessage(player, team, PersonaData.ListPlayersWeekMessages, "players_title_week", true);

    public void AddPlayerOfTheMonthMessage(SportsPlayer player, SportsTeam team) =>
        AddGenericRewardMessage(player, team, PersonaData.ListPlayersMonthMessages, "players_title_month", false);

    public void AddRotyMessage(SportsPlayer player, SportsTeam team) =>
        AddGenericRewardMessage(player, team, PersonaData.ListRookiePlayerYearMessages, "rookie_year_election", false);

    public void AddMipMessage(SportsPlayer player, SportsTeam team) =>
        AddGenericRewardMessage(player, team, PersonaData.ListMipMessages, "award_mip", false);

    public void AddFreshmanYearMessage(SportsPlayer player, SportsTeam team) =>
        AddGenericRewardMessage(player, team, PersonaData.ListCollegeFreshmanYearMessages, "players_college_freshman_year", false);

    /// <param name="listCandidates">All who took part, the winner included.</param>
    /// <param name="winner">Who won.</param>
    /// <param name="winnerTeam">The winner's team.</param>
    public void AddThreePointsChallengeMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam) =>
        PostContest(PersonaData.ListThreePointsChallengeMessages, listCandidates, winner, winnerTeam);

    /// <inheritdoc cref="AddThreePointsChallengeMessage"/>
    public void AddDunkContestMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam) =>
        PostContest(PersonaData.ListDunkContestMessages, listCandidates, winner, winnerTeam);

    /// <summary>
    /// The subject key is used twice, for the mail's subject and to find the letter templates in
    /// AwardLetters. A new award therefore needs an entry under the same key in both places.
    /// </summary>
    protected void AddGenericRewardMessage(SportsPlayer player, SportsTeam team, IReadOnlyList<string> listMessages, string subjectKey, bool isNews)
    {
        PostAward(player, team, listMessages);
        Career.Inbox.SendGenericMessage(
            AwardSender,
            Career.Strings.GetString(subjectKey),
            WriteAward(player, team, PersonaData.AwardLetters[subjectKey]).Finished,
            null,
            isNews);
    }

    /// <summary>
    /// Posts without mailing, for callers that want only the feed to speak.
    /// </summary>
    private protected void PostAward(SportsPlayer player, SportsTeam team, IReadOnlyList<string> templates) =>
        WriteAward(player, team, templates).PostByReporter();

    /// <summary>
    /// Returns the post filled in but not yet published, so that one caller can post it and the
    /// other can take its finished text for a mail.
    /// </summary>
    private PersonaPost WriteAward(SportsPlayer player, SportsTeam team, IReadOnlyList<string> templates) =>
        Write(templates).PutLink(PlayerToken, player).PutTeam(TeamToken, team).SpeakOf(player);

    private void PostContest(IReadOnlyList<string> templates, IReadOnlyList<SportsPlayer> candidates, SportsPlayer winner, SportsTeam winnerTeam)
    {
        // The winner is taken out so that the first two others, in the order of the list, can be
        // named as beaten. With A, B and C and B winning, these are A and C. With only A and B,
        // the second name falls back to the winner, so both tokens still get a player.
        List<SportsPlayer> beaten = [.. candidates.Where(candidate => candidate != winner)];
        Write(templates)
            .PutLink("PLAYER1", beaten.ElementAtOrDefault(0) ?? winner)
            .PutLink("PLAYER2", beaten.ElementAtOrDefault(1) ?? winner)
            .PutLink("WINNER", winner)
            .PutTeam("WTEAM", winnerTeam)
            .SpeakOf(winner)
            .PostByReporter();
    }
}
