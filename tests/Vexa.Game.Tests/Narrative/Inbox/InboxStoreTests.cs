/*
 * Checks how the inbox stores, lists, filters and answers messages, and which letters the engine
 * picks for a player's past, age, contract and game mode. The tests open a new world, send through
 * Career.Inbox and read the messages back. To learn which group a text came from, several of them
 * load the same letter data and compare subjects. Where a group must show up or stay away, they
 * send many times, relying on the texts taking turns. Tests of memory first save season
 * statistics, because those tell the engine who played where.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Vexa.Game.Tests.Narrative;

public class InboxStoreTests
{
    /// <summary>
    /// Even numbers become news and odd ones mail, 20 of each. Both lists put the newest first, so
    /// mail runs from No. 39 to No. 1, and the news list shows only 16 of its 20.
    /// </summary>
    [Fact]
    public void Mail_and_news_are_listed_read_and_deleted_apart()
    {
        using TestWorld world = new();
        IPostmanEngine inbox = Career.Inbox;
        for (int i = 0; i < 40; i++)
        {
            inbox.SendGenericMessage("Varga", "No. " + i, "Call me.", null, isNews: i % 2 == 0);
        }

        Assert.Equal(20, inbox.GetListMessagesForInbox(false).Count);
        Assert.Equal(("No. 39", "No. 1"), (inbox.GetListMessagesForInbox(false)[0].Subject, inbox.GetListMessagesForInbox(false)[^1].Subject));
        Assert.Equal(("No. 38", 16), (inbox.GetListMessagesForInbox(true)[0].Subject, inbox.GetListMessagesForInbox(true).Count));

        inbox.MarkNewsAsRead();
        Assert.Equal((true, false), (inbox.HasUnreadMessages(false), inbox.HasUnreadMessages(true)));

        inbox.DeleteMessage(inbox.GetListMessagesForInbox(false)[0]);
        inbox.DeleteMessages(inbox.GetListMessagesForInbox(true));
        // One of 20 mails was deleted, which leaves 19. Of the news only the 16 listed were
        // deleted, so the 4 that the list had held back now appear.
        Assert.Equal((19, 4), (inbox.GetListMessagesForInbox(false).Count, inbox.GetListMessagesForInbox(true).Count));

        inbox.DeleteAllMessages();
        DataContainer.Instance.RestartGame();
        // Asks Career for the inbox again, because the game was restarted after the deletion. Mail
        // must not come back; news may, but only if already read.
        Assert.All(Career.Inbox.GetListAllMessages(), message => Assert.True(message is { IsNews: true, IsRead: true }));
    }

    /// <summary>
    /// The letters of clubsBefore are the clubs coached so far, in order. The owner's index is the
    /// club's place among the different clubs: AABC gives A, B, C, so B has 1, and going back to A
    /// after AABCB gives 0 again. A club not yet in the list comes next, as B does after AA.
    /// </summary>
    [Theory]
    [InlineData("", "A", 0)]
    [InlineData("AA", "B", 1)]
    [InlineData("AABC", "B", 1)]
    [InlineData("AABCB", "A", 0)]
    public void Each_club_has_an_owner_of_its_own_and_keeps_him(string clubsBefore, string club, int owner)
    {
        using TestWorld world = new();
        DataContainer.Instance.SavePlayer(new PlayerProfile { TeamId = club, ListTeamCoachedInCareerMode = [.. clubsBefore.Select(letter => letter.ToString())] });
        List<string> owners = JsonConverter.FromResFile<PostmanData>("Data/postman").ListOwners;
        // The message names the first owner whatever the case, so a different result can only come
        // from the clubs in the profile.
        Assert.Equal(owners[owner], ((BasketballPostmanEngine)Career.Inbox).GetSender(new PostmanMessage { Sender = owners[0] }));
    }

    /// <summary>
    /// Trades, Draft and Superstar mail goes in both cases, and Ballpark mail only when he doesn't
    /// want to manage the stadium.
    /// </summary>
    [Theory]
    [InlineData(false, "Ballpark, Rings")]
    [InlineData(true, "Rings")]
    public void A_franchise_player_keeps_only_mail_that_concerns_him(bool doesNotWantToManageStadium, string kept)
    {
        using TestWorld world = new();
        IPostmanEngine inbox = Career.Inbox;
        foreach (string tag in new[] { "Trades", "Ballpark", "Draft", "Rings", "Superstar" })
        {
            inbox.SendGenericMessage("Varga", "Hello", "Call me.", tag, isNews: false);
        }

        // Has the same tag as a mail that is removed, which shows that the cleaning spares news
        // whatever its tag.
        inbox.SendGenericMessage("Varga", "News", "Read me.", "Draft", isNews: true);
        inbox.CleanInboxForMyPlayerMode(doesNotWantToManageStadium);

        // Sorted by tag, since the list itself has the newest first and would give Rings before
        // Ballpark.
        Assert.Equal(kept, string.Join(", ", inbox.GetListMessagesForInbox(false).Select(message => message.Tag).Order()));
        Assert.Single(inbox.GetListMessagesForInbox(true));
    }

    /// <summary>
    /// The expected names stand in the order of the entries below, because the result is joined in
    /// that order.
    /// </summary>
    [Theory]
    [InlineData(GameMode.REGULAR, "retirements, cover, nickname, hall of fame, minor team, projections, storyline, trades, award")]
    [InlineData(GameMode.COLLEGE, "retirements, cover, nickname, hall of fame, storyline, trades, award")]
    [InlineData(GameMode.MY_PLAYER, "projections, award")]
    public void Only_letters_that_mean_something_in_a_career_arrive(GameMode mode, string expected)
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found(new SeasonConfig
        {
            Is16TeamsLeague = true,
            IsMyFranchisePlayerMode = mode == GameMode.MY_PLAYER,
            SpecialSelectedGameMode = mode == GameMode.COLLEGE ? SeasonConfig.SpecialGameMode.College : SeasonConfig.SpecialGameMode.None,
        });
        BasketballTeam team = season.ListTeams[0];
        IPostmanEngine inbox = Career.Inbox;
        Dictionary<string, Action> letters = new()
        {
            ["retirements"] = () => inbox.SendRetiringPlayersMessage(team, team.ListPlayers[..2]),
            ["cover"] = () => inbox.SendCoverMessage(team.ListPlayers[1], team),
            ["nickname"] = () => inbox.SendNicknameMessage(team.ListPlayers[1], (new PersonaNickname { Name = "Moth" }, new())),
            ["hall of fame"] = () => inbox.SendHofMessage(team, team.ListPlayers[1]),
            ["minor team"] = () => inbox.SendMinorTeamReportMessage(team, DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!),
            ["projections"] = () => inbox.SendYearProjectionsMessage(season.ListTeams, team.Id),
            ["storyline"] = () => inbox.SendGenericMessage("Varga", "You don't know me", "Yet.", BasePostmanEngine.PlotTag, isNews: false),
            ["trades"] = () => inbox.SendGenericMessage("Varga", "An offer", "Call me.", BasePostmanEngine.TradesTag, isNews: false),
            ["award"] = () => inbox.SendCoachOfTheYearAwardMessage(team),
        };

        // The filter sends as it goes, and Join walks it once, so each letter is tried a single
        // time. Comparing the count before and after lets earlier letters stay in the inbox.
        string arrived = string.Join(", ", letters.Where(letter =>
        {
            int before = inbox.GetListAllMessages().Count;
            letter.Value();
            return inbox.GetListAllMessages().Count > before;
        }).Select(letter => letter.Key));

        Assert.Equal(expected, arrived);
    }

    [Fact]
    public void Only_whoever_was_here_last_season_remembers_it()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        (BasketballPlayer newcomer, BasketballPlayer oldHand) = (team.ListPlayers[0], team.ListPlayers[1]);
        HashSet<string> memories = [.. JsonConverter.FromResFile<PostmanData>("Data/postman").ListAcceptanceMessagesFromOldHands.Select(letter => letter.Subject)];
        // He is taken out while season 1 is saved and put back afterwards, so he is on the roster
        // but has no season with the club behind him.
        team.ListPlayers.Remove(newcomer);
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, 1, team.Id);
        team.ListPlayers.Add(newcomer);

        Assert.False(Remembers(oldHand), "It's the first season.");
        Career.Coach.IncreaseSeasonsCount();
        // The newcomer has to be asked before the old hand. Remembers searches the whole inbox,
        // and a memory told by the old hand would count for him too.
        Assert.False(Remembers(newcomer));
        Assert.True(Remembers(oldHand));
        Career.Inbox.DeleteAllMessages();
        // Makes the coach a player whose last season was season 1, the very one the old hand would
        // remember. The inbox was emptied first so that his earlier memories don't count.
        Career.Coach.FormerPlayer = new FormerPlayer { LastSeason = 1 };
        Assert.False(Remembers(oldHand), "He was his teammate then.");

        // All texts are told before one returns.
        bool Remembers(BasketballPlayer player)
        {
            for (int i = 0; i < 40; i++)
            {
                Career.Inbox.SendContractOfferAcceptance(player, team, new SportsContract(2, 5, true, false));
            }

            return Career.Inbox.GetListAllMessages().Exists(letter => memories.Contains(letter.Subject));
        }
    }

    [Fact]
    public void A_free_agent_who_comes_back_needs_no_map()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        HashSet<string> strangers = [.. JsonConverter.FromResFile<PostmanData>("Data/postman").ListAcceptanceMessagesForFreeAgent.Select(letter => letter.Subject)];
        // Puts the first team's players on record with the club, while the other team's player has
        // no past there. That record decides who gets a stranger's letter.
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, 1, team.Id);

        Assert.False(IsStranger(team.ListPlayers[0]));
        Assert.True(IsStranger(season.ListTeams[1].ListPlayers[0]));

        bool IsStranger(BasketballPlayer player)
        {
            Career.Inbox.SendContractOfferAcceptance(player, team, new SportsContract(2, 5, false, false));
            // GetListAllMessages keeps the newest message last, unlike the inbox lists, so this is
            // the letter just sent.
            return strangers.Contains(Career.Inbox.GetListAllMessages()[^1].Subject);
        }
    }

    [Fact]
    public void Nobody_signs_with_the_words_of_somebody_else()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        List<PostmanSigningMessage> letters = JsonConverter.FromResFile<PostmanData>("Data/postman").ListAcceptanceMessagesForFreeAgent;
        (BasketballPlayer player, BasketballPlayer veteran) = (team.ListPlayers[0], season.ListTeams[1].ListPlayers[0]);
        (player.Age, veteran.Age) = (20, 36);
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, 1, team.Id);
        // After season 1 with the club he spends season 2 with another, so he is neither a
        // newcomer nor somebody from last season.
        team.ListPlayers.Remove(player);
        season.ListTeams[1].ListPlayers.Add(player);
        Career.Coach.IncreaseSeasonsCount();
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, 2, team.Id);

        // He was here two years ago, is young, and stays for a year.
        Assert.Equal((false, false, false), Sign(player, 1));
        // The veteran is 36, has never played here and signs for three years, so all three kinds
        // of text fit him. The player before him, aged 20 and signing for one year, fits none.
        Assert.Equal((true, true, true), Sign(veteran, 3));

        // All texts are told before one returns.
        (bool Newcomer, bool Veteran, bool Years) Sign(BasketballPlayer player, int years)
        {
            Career.Inbox.DeleteAllMessages();
            // Sends as many letters as the group has texts, so each text that fits gets its turn.
            letters.ForEach(_ => Career.Inbox.SendContractOfferAcceptance(player, team, new SportsContract(years, 5, false, false)));
            List<PostmanSigningMessage> told = letters.FindAll(letter => Career.Inbox.GetListAllMessages().Exists(message => message.Subject == letter.Subject));
            return (told.Exists(letter => letter.IsFromNewcomer), told.Exists(letter => letter.IsFromVeteran), told.Exists(letter => letter.IsForYears));
        }
    }

    [Fact]
    public void A_prospect_was_small_at_the_last_game_of_a_parent_who_stopped_long_ago()
    {
        using TestWorld world = new();
        BasketballSeason season = SmallLeague.Found();
        (BasketballPlayer parent, BasketballPlayer child) = (season.ListTeams[0].ListPlayers[0], season.ListTeams[1].ListPlayers[0]);
        List<PostmanMessage> letters = JsonConverter.FromResFile<PostmanData>("Data/postman").ListDraftHofGrownChildMessages;
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, 1, null);

        // The decades are tried in order and the inbox isn't emptied between them, so 1 must pass
        // without a match before 2 is tried.
        Assert.Equal([2], Enumerable.Range(1, 2).Where(Remember));

        // All texts are told before one returns.
        bool Remember(int decade)
        {
            // The parent's only saved season is 1. A count of 9 is too soon for the grown child's
            // letters, and 18 is late enough.
            Career.Coach.SeasonsCount = decade * 9;
            Enumerable.Range(0, 10).ToList().ForEach(_ => Career.Inbox.SendDraftHofChildMessage(parent, child));
            return Career.Inbox.GetListAllMessages().Exists(message => letters.Exists(letter => letter.Subject == message.Subject));
        }
    }

    [Fact]
    public void The_coach_answers_a_letter_once()
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        // Holds HER, which could be taken for a placeholder, and a piece of markup. Both must come
        // out of the reply as typed, but for an invisible U+2060 after the bracket that keeps it
        // from being a tag.
        team.CoachName = "HERNANDEZ<b>";
        BasketballPlayer player = team.ListPlayers[0];
        IPostmanEngine inbox = Career.Inbox;
        inbox.SendContractOfferAcceptance(player, team, new SportsContract(2, 5, true, false));
        PostmanMessage letter = inbox.GetListAllMessages()[^1];
        PostmanReply reply = new() { Label = "Yes", Message = "Welcome to TEAM, PLAYER." };

        inbox.SendReply(letter, reply, team);
        string answered = letter.Body;
        inbox.SendReply(letter, reply, team);

        // The tag that somebody typed into his name is shown, not obeyed.
        Assert.EndsWith($"<br/><br/><b>Coach HERNANDEZ<\u2060b> replies:</b><br/>Welcome to the {team.City} {team.Name}, {player.Name}.", answered);
        // The first reply clears PossibleRepliesId, and the second one must leave the body as it
        // was.
        Assert.Equal((answered, null), (letter.Body, letter.PossibleRepliesId));
    }

    [Fact]
    public void A_refused_extension_can_be_offered_again_after_a_reload()
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        IPostmanEngine inbox = Career.Inbox;

        inbox.SendContractOfferRefusal(team.ListPlayers[0], team, new SportsContract(3, 7.5, true, false), null, null, false);
        // The same terms without the extension flag, for a player outside the team. This refusal
        // must offer no second try and name no sender team.
        inbox.SendContractOfferRefusal(new BasketballPlayer { Name = "Varga" }, team, new SportsContract(3, 7.5, false, false), null, null, false);
        DataContainer.Instance.RestartGame();

        List<PostmanMessage> messages = Career.Inbox.GetListAllMessages();
        // Read after the restart, so the flag, the sum with its fraction, the years and the team
        // must all have been saved.
        Assert.Equal((true, 7.5, 3, team.Id), (messages[0].CanReofferContract, messages[0].ContractMoney, messages[0].ContractYears, messages[0].SenderTeamId));
        Assert.Equal((false, null), (messages[1].CanReofferContract, messages[1].SenderTeamId));
    }

    [Fact]
    public void Who_names_a_sum_wants_more_than_he_is_offered_and_signs_for_it()
    {
        using TestWorld world = new();
        List<BasketballTeam> teams = SmallLeague.Found().ListTeams;
        BasketballPlayer player = BasketballPlayer.GeneratePlayer("Varga", 0, SportsPlayer.PlayerLevelAllStar, 0);
        // Guards the sums below: at a price of 8 the rivals offer 6, at 40 they offer 32, and the
        // club's 1 stays below both.
        Assert.InRange(player.GetPlayerPriceForTrade(), 8, 40);
        SportsContract rivals = new(2, (player.GetPlayerPriceForTrade() * 0.8).TruncateToInt(), false, false);
        int sums = 0;
        for (int i = 0; i < 40; i++)
        {
            Career.Inbox.SendContractOfferRefusal(player, teams[0], new SportsContract(2, 1, false, false), rivals, teams[1], true);
            // Takes only letters with exactly two whole sums and reads the second as his demand.
            // Others are skipped.
            if (Regex.Matches(Career.Inbox.GetListAllMessages()[^1].Body, @"\$(\d+)M") is not [_, { } named])
            {
                continue;
            }

            sums++;
            SportsContract offer = new(2, int.Parse(named.Groups[1].ValueSpan, CultureInfo.InvariantCulture), false, false);
            // Offers from the round before would otherwise compete with this one.
            player.ListOfferedContract.Clear();
            player.ListOfferedContract.AddRange([offer, rivals]);
            // He must choose this very contract over the rivals', so the sum he named has to be
            // enough to win him.
            Assert.Same(offer, player.EvaluateListOffers(true, true, new SeasonConfig { IsExtremeMode = true }));
        }

        // At least 5 of the 40 letters must have named a sum, or the loop would have tested too
        // little.
        Assert.InRange(sums, 5, 40);
    }
}
