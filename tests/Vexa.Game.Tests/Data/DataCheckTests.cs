/*
 * Gives each JSON file below the game's Data folder a test case of its own. Names finds the files
 * on disk, Files holds the rules for each, and Data_can_be_read_and_shown looks up the rule and
 * runs it inside a TestWorld. The TextPlace fields say which names a kind of text may use, and the
 * methods at the end collect texts and ids or return whatever breaks a rule, where an empty answer
 * means that all is well. Rules that compare two files fetch the second one while the check runs.
 */
using System.Globalization;
using static Vexa.Game.Narrative.PersonaCourtSample;
using ConditionType = Vexa.Game.Online.MpTaskCondition.ConditionType;

namespace Vexa.Game.Tests.Data;

/// <summary>Walks every file of assets/Data. A new file gets its line in the table.</summary>
public sealed class DataCheckTests
{
    /// <summary>From common to the rarest.</summary>
    private static readonly int[] ShoeBonuses = [3, 6, 10, 16, 25];

    /// <summary>
    /// The strictest place: no names, no gender words, no expansion. Entries loosen it by copying
    /// it with what their texts need, such as Names = "PLAYER" or Gaps = 1, and the tourists' texts
    /// of the stadium's shops turn IsExpanded on again. What is allowed here is therefore allowed
    /// in all of those copies.
    /// </summary>
    private static readonly TextPlace Plain = new() { IsExpanded = false };
    /// <summary>
    /// For remarks on plays that HasDefender refuses. DPLAYER is missing on purpose: a text that
    /// names a defender under one of the other triggers has to fail.
    /// </summary>
    private static readonly TextPlace OnePlayer = new("OPLAYER") { HasGenderWords = true };
    /// <summary>
    /// For remarks on plays that HasDefender accepts. A text may still name one player alone, since
    /// the names are those it may use, not those it must.
    /// </summary>
    private static readonly TextPlace TwoPlayers = new("OPLAYER DPLAYER") { HasGenderWords = true };

    /// <summary>
    /// For the invitations of draft prospects: greetings, questions, answers and conclusions. The
    /// results of the challenge copy it but replace all the names, so a shot result may use SCORE
    /// and no longer COACH or PLAYER, while the gender words stay allowed.
    /// </summary>
    private static readonly TextPlace Workout = new("UCOACH UNIVERSITY COACH CITY AUTHOR BESTPLAYER PLAYER TEAM") { HasGenderWords = true };
    /// <summary>
    /// For the questions of the press, the coach's answers, the notes beside them and the thanks at
    /// the end. It is the one place in this class that sets a Separator. An answer's text must also
    /// be free of double quotes and, together with its note, be unlike every other answer.
    /// </summary>
    private static readonly TextPlace Interview = new(
        "THEIRPOINTS MYREBOUNDS STARTERAGE MYASSISTS OTHERSTAR OTHERCITY OTHERTEAM OURPOINTS ANYPLAYER MYPOINTS SLUMPING EXPIRING STARTER BESTAGE MVPNAME SCORER COACH")
    {
        HasGenderWords = true,
        Separator = '-',
    };

    /// <summary>
    /// For the random events as it stands. The stories of MyPlayerMetadata copy it with another
    /// list that gains PLAYER2 and loses the four names that begin with NPC, so a story moved from
    /// one file to the other may fail on them.
    /// </summary>
    private static readonly TextPlace StoryOfEvent = new("PLAYER NPCFNAME NPCNAME NPC_RNAME UNIVERSITY BAND RANDOMTEAMCITY RANDOMTEAMNAME COACH") { HasGenderWords = true };

    /// <summary>
    /// Both entries that use this replace the names: the friend's messages repeat these three, and
    /// the welcome to a new team adds COACH. What they take from here is the gender words, so a
    /// name added in this line alone reaches neither.
    /// </summary>
    private static readonly TextPlace Club = new("PLAYER CITY TEAM") { HasGenderWords = true };
    /// <summary>
    /// For words between two players and their coaches. The rival's messages at a season's end copy
    /// it without PLAYER, keeping PLAYER2, so these may speak of the rival but not name the player
    /// himself.
    /// </summary>
    private static readonly TextPlace Rivals = new("PLAYER PLAYER2 CITY CITY2 COACH COACH2") { HasGenderWords = true };
    /// <summary>
    /// For talks between a coach and a player, in both FeelingsMetadata and ManagerTalkData.
    /// Replies that recall something copy it with RELATION, TEAM and GIRL, and talks about trading
    /// somebody else add PLAYER2.
    /// </summary>
    private static readonly TextPlace Talk = new("PLAYER COACH") { HasGenderWords = true };
    /// <summary>
    /// For the stories of an expedition, the discovery of artefacts and the remarks on large and
    /// small budgets. The posts about an expedition don't use it: they are checked against a list
    /// of CITY and RANDCHAR alone.
    /// </summary>
    private static readonly TextPlace Journey = new("CITY COACH RIVALTEAM TEAMNAME TEAM PLAYER CHARACTER RANDCHAR") { HasGenderWords = true };
    /// <summary>
    /// For the descriptions of souvenirs. Their "&lt;p&gt;" marks are cut out before the check, so
    /// the check sees the words without them. The sections about honours have a place of their own,
    /// Honour.
    /// </summary>
    private static readonly TextPlace Monument = new("NAME SECTION POSITION") { HasGenderWords = true };

    /// <summary>
    /// For the posts and letters about awards, which ListVotes gathers from all the awards at once.
    /// Their subjects are checked as Plain, so a name that is fine in a letter fails in its
    /// subject.
    /// </summary>
    private static readonly TextPlace BaseballVote = new("BATTER PITCHER PTEAM TEAM") { HasGenderWords = true };
    /// <summary>
    /// For titles, introductions and conclusions of a recap, with the names of both sides in one
    /// list. Unlike the places for votes and starters it allows no gender words. Conclusions about
    /// two teams of one division are checked with the standings instead, against FIRSTTEAM and
    /// SECONDTEAM.
    /// </summary>
    private static readonly TextPlace BaseballResult = new("SCORE INNINGS WCITY WNAME WGUEST LCITY LNAME LGUEST");
    /// <summary>
    /// For everything the recap says about half an inning, from its introduction to the runs, hits,
    /// outs, walks and interviews. All these lists share the names, so the check won't notice a
    /// text about outs that speaks of RUNS. Gender words aren't allowed.
    /// </summary>
    private static readonly TextPlace HalfInning = new("BATTERD BATTER PITCHERD PITCHER HALF INNING SCORE RUNS CITY TEAM");
    /// <summary>
    /// For the report on a pitcher. Performance texts, links between them and both kinds of
    /// expectations share it, so a figure such as ERA or GIP may appear in any of them.
    /// </summary>
    private static readonly TextPlace BaseballStarter = new("PITCHER GHITS GRUNS GIP GK ERA WINRECORD TEAM CITY COACH") { HasGenderWords = true };

    /// <summary>
    /// One place for three lists of sections: All-Star, most valuable player, and player and
    /// defender of the year. The check therefore can't tell whether AS stands in a section about a
    /// defender; it sees that the name is known.
    /// </summary>
    private static readonly TextPlace Honour = new("AS POSITIONYEAR DEFENDER") { HasGenderWords = true };

    /// <summary>
    /// For the life of a prodigy. Two entries put further names in front, as in "COACHTEAM " +
    /// Youth.Names. The blank at the end of that first part is needed: without it COACHTEAM and
    /// GIRLFRIEND would melt into one name, and texts using either would fail.
    /// </summary>
    private static readonly TextPlace Youth = new("GIRLFRIEND FRIEND TEAMMATE NAME COACH PUNIV BOOK RTEAM MOVIE") { HasGenderWords = true };

    /// <summary>
    /// For the biographies of coaches, and the pattern for those of scouts. FNAME and NAME are late
    /// names, kept apart from the list of ordinary ones, and stay so in the copy below.
    /// </summary>
    private static readonly TextPlace CoachBio = new("TEAMSIZE FAKETEAM") { LateNames = "FNAME NAME", HasGenderWords = true };
    /// <summary>
    /// Copies the late names and the gender words, and replaces the ordinary names by a longer
    /// list. It has to stand below CoachBio, because static fields are set from top to bottom.
    /// Retired players who became scouts are checked with it too.
    /// </summary>
    private static readonly TextPlace ScoutBio = CoachBio with { Names = "NICKNAME AGE OCITY TEAMSIZE FAKETEAM" };

    /// <summary>
    /// The key is the path that Names gives, and "Oracle" serves every play in its folder. Each
    /// call adds a rule: None fails on whatever its list contains, Unique on a repeated value, and
    /// Refers when something in the first list is missing from the second. What None receives ends
    /// up describing the failure, so it should name the culprit, as "modifier 9" does. The table
    /// must stay below the places, which it reads while it is built. The functions in it run later,
    /// during the check, when other files and the players can be fetched.
    /// </summary>
    private static readonly Dictionary<string, DataFile> Files = new()
    {
        ["Achievements"] = DataFile.Of<Achievements>()
            .Unique(data => data.ListAchievements.Select(achievement => achievement.Id))
            .OneOfEach(data => data.ListAchievements.Select(achievement => achievement.Milestone)),
        ["AlfredHelpMessages"] = DataFile.Of<AlfredHelpMessages>()
            .Unique(data => data.ListMessages.Select(message => message.ReferenceId))
            .Texts(Plain, data => data.ListMessages.Select(message => message.Text))
            .None(data => FindUntranslated(data.ListMessages)),
        ["FeelingsMetadata"] = DataFile.Of<FeelingsMetadata>()
            .Texts(Talk, data => data.ListAskWhatsNewMessages, data => data.ListCongratulateMessages, data => data.ListCriticizeMessages, data => data.ListNoMemoryReplies)
            .Texts(Talk, data => data.ListCongratulateReactionMessages.Concat(data.ListCriticizeReactionMessages).SelectMany(GetTexts))
            .Texts(Talk with { Names = "RELATION PLAYER COACH TEAM GIRL" }, data => data.ListMemoryReplies.SelectMany(GetTexts))
            .Texts(new("PLAYER2 PLAYER") { HasGenderWords = true }, data => data.ListTeammatesLoveMessages, data => data.ListTeammatesHateMessages),
        ["BackendContent"] = DataFile.Of<BackendContent>()
            .Unique(data => data.ListItems.Select(item => item.Id))
            .Unique(data => data.ListNews.Select(story => story.Title))
            .Texts(Plain, data => data.ListNews.SelectMany(story => new[] { story.Title, story.Body }))
            .None(data => data.ListGifts.Except(data.ListItems.Select(item => item.Id)))
            .None(data => data.ListItems.Select(item => item.Contents?.PlayerId).OfType<string>().Except(ListLegendIds())),
        ["BaseballFeedTexts"] = DataFile.Of<BaseballFeedTexts>()
            .Texts(BaseballVote, ListVotes(data => data.ListPosts))
            .Texts(BaseballVote, ListVotes(data => data.ListLetters))
            .Texts(Plain, ListVotes(data => [data.Subject]))
            .Texts(new("PLAYER2 PLAYER TEAM2 TEAM COACH") { HasGenderWords = true }, data => data.ListMessagesInterview.Select(interview => interview.Message))
            .Texts(new("COACH TEAM"), data => data.ListStrangerLetters)
            .Texts(Plain, data => [data.StrangerSubject, data.AwardSender]),
        ["BaseballGoalMetadatas"] = DataFile.Of<BaseballGoalMetadatas>()
            .Unique(data => data.ListGoalMetadatas.Select(goal => goal.Id))
            .Texts(Plain with { Gaps = 1 }, data => data.ListGoalMetadatas.Select(goal => goal.Description)),
        ["BaseballInGameMessages"] = DataFile.Of<BaseballInGameMessages>()
            .Texts(new("BATTER PITCHER TEAM2 TEAM SCORE") { HasGenderWords = true }, data => data.ListMessages.Select(message => message.Content)),
        ["BaseballRecapTexts"] = DataFile.Of<BaseballRecapTexts>()
            .Texts(BaseballResult, data => data.ListArticleTitles.Values.SelectMany(texts => texts), data => data.ListGenericTitles)
            .Texts(BaseballResult, data => data.ArticleIntros.Values.SelectMany(texts => texts))
            .Texts(BaseballResult, data => data.ArticleConclusions, data => data.ArticleConclusionsPlayoffs, data => data.ListFinalConclusions)
            .Texts(HalfInning, data => data.InningIntros.Values.SelectMany(texts => texts), data => data.RunsLabels.Values.SelectMany(texts => texts))
            .Texts(HalfInning, data => data.HitsLabels.Values.SelectMany(texts => texts), data => data.OutsLabels, data => data.KLabels, data => data.WalkLabels)
            .Texts(HalfInning, data => data.ListRunnerOutLabels, data => data.InningManyRunsLabel, data => data.InningAdditionalInfo, data => data.RunsInterviews, data => data.HomerunInterviews)
            .Texts(BaseballStarter, data => data.PitcherPerformance.Values.SelectMany(texts => texts), data => data.ListPitchersReportLinks)
            .Texts(BaseballStarter, data => data.PitcherPerformanceExpectations.Select(expectation => expectation.ListTexts).Concat(data.ListEarlyExpectations.Values).SelectMany(texts => texts))
            .Texts(new("GAMES FIRSTTEAM SECONDTEAM TEAM"), data => data.ListLeaderStandings, data => data.ListPursuerStandings, data => data.ListDistantStandings, data => data.ArticleConclusionsSameDivision)
            .Texts(new("FIRSTTEAM SECONDTEAM TEAM"), data => data.ListSharedLeads, data => data.ListLevelRivals)
            .Texts(Plain, data => data.ListAllStarTitles)
            .Texts(new("ROSTER1 ROSTER2 DCAPTAIN LCAPTAIN COACH1 COACH2 WINNER SCORE CITY"), data => data.ListAllStarMessages),
        ["FootballArticleTexts"] = DataFile.Of<FootballArticleTexts>()
            .Texts(Plain, data => [data.AwardSender, .. data.ListAllStarTitles])
            .Texts(new("PLAYERS COACH1 COACH2"), data => data.ListAllStarMessages),
        ["FootballGameStrategies"] = DataFile.Of<FootballGameStrategies>()
            .Unique(data => data.ListOffenseStrategies.Select(strategy => strategy.Id))
            .Unique(data => data.ListDefenseStrategies.Select(strategy => strategy.Id))
            .Unique(data => data.ListOffenseStrategies.Concat(data.ListDefenseStrategies).Select(strategy => strategy.Name))
            .Texts(Plain, data => data.ListOffenseStrategies.Concat(data.ListDefenseStrategies).Select(strategy => strategy.Description))
            // Whatever a coach likes or fears, the book has it; and whoever is stuck can kick.
            .None(data => Enumerable.Range(0, 6).Except(data.ListOffenseStrategies.Select(strategy => strategy.Type)).Select(type => "offense " + type))
            .None(data => Enumerable.Range(0, 4).Except(data.ListDefenseStrategies.Select(strategy => strategy.Counter)).Select(type => "defense " + type))
            .None(FindMissingPictures),
        ["BasketGoalMetadatas"] = DataFile.Of<BasketGoalMetadatas>()
            .Unique(data => data.ListGoalMetadatas.Select(goal => goal.Id))
            .Texts(Plain with { Gaps = 1 }, data => data.ListGoalMetadatas.Select(goal => goal.Description)),
        ["BasketballGameStrategies"] = DataFile.Of<BasketballGameStrategies>()
            .Unique(data => data.ListStrategies.Select(GetChalkPlay))
            .Texts(Plain with { Names = "PRIMARY SECONDARY" }, data => data.ListStrategies.Select(strategy => strategy.Description))
            .None(data => FindMissingPictures(data.ListStrategies.Select(GetChalkPlay))),
        ["BlacktopTeams"] = DataFile.Of<BlacktopTeams>()
            .Unique(data => data.ListTeams.Select(crew => crew.Id))
            .Texts(Plain, data => data.ListTeams.Select(crew => crew.Name), data => data.ListTeams.Select(crew => crew.Description))
            .None(data => data.ListTeams.SelectMany(crew => crew.ListLegendIds).Select(entry => entry.Split('-')[0]).Except(ListLegendIds()))
            .None(data => data.ListTeams.Where(crew => crew.Type == BlacktopTeam.TeamType.LEGENDS && crew.ListLegendIds.Count != BlacktopTeams.TeamSize).Select(crew => crew.Name)),
        ["BattlePassSeasons"] = DataFile.Of<BattlePassSeasons>()
            .Unique(data => data.ListSeasons.Select(season => season.Title))
            .None(data => ListUnknownKeys(data.ListSeasons.SelectMany(season => new[] { season.Title, season.Message, season.PremiumName })))
            .None(data => data.ListSeasons.Where(season => season.Free.Count != 20 || season.Premium.Count != 20).Select(season => season.Title))
            .None(data => data.ListSeasons.SelectMany(season => new[] { season.Free, season.Premium }).Where(track => !AreInOrder(track)).Select(track => track.Count + " steps"))
            .None(data => data.ListSeasons.SelectMany(season => season.Free.Concat(season.Premium))
                .Where(step => step.Type == BattlePassStep.RewardType.SagaItem).Select(step => step.SagaItemId)
                .Except(GameAssets.Get<InventoryItemDefinitions>().ListItems.Select(item => item.Id))),
        ["AgeOfPlayerMetadatas"] = DataFile.Of<AgeOfPlayerMetadatas>()
            .Unique(data => data.ListPlayers.Select(card => card.Id))
            .Unique(data => data.ListPlayers.Select(card => card.ShortName))
            // Whatever is drawn exists for each position, and a rarity has its power.
            .None(data => data.ListPlayers.CountBy(card => card.Position).Where(position => position.Value != 50).Select(position => position + ""))
            .None(data => data.ListPlayers.DistinctBy(card => (card.Position, card.Rarity)).Count() == 25 ? [] : ["A rarity lacks a position."])
            .None(data => data.ListPlayers.Where(card => card.GetPower() != new[] { 50, 125, 250, 375, 450 }[(int)card.Rarity]).Select(card => card.Name)),
        ["ChallengeModels"] = DataFile.Of<ChallengeModels>()
            .Texts(Plain with { Names = "PLAYER" }, data => data.ListChallengeModels.Select(challenge => challenge.Description)),
        ["CoachWords"] = DataFile.Of<CoachWords>()
            .Unique(data => ListCoachWords(data))
            .Texts(Plain, data => ListCoachWords(data))
            // They say something to every occasion that there is.
            .Unique(data => data.ListGreetings.Select(group => group.When))
            .None(data => Enum.GetValues<Occasion>().Except([Occasion.HeLostAgain, Occasion.HeWonAgain]).Except(data.ListGreetings.Select(group => group.When)).Select(when => when.ToString()))
            .None(data => Enum.GetValues<Occasion>().Except([Occasion.Stranger, Occasion.SameDay, Occasion.LongAgo]).Except(data.ListFarewells.Select(group => group.When)).Select(when => when.ToString())),
        ["ContestWeeks"] = DataFile.Of<ContestWeeks>()
            .None(data => ListUnknownKeys(data.ListWeeks.SelectMany(week => new[] { week.Title, week.Message })))
            // Extreme mode would take a whole week's games.
            .None(data => data.ListWeeks.SelectMany(week => week.Modifiers).Where(code => code is < 0 or 9 or > 18).Select(code => "modifier " + code)),
        ["CollectableRings"] = DataFile.Of<CollectableRings>().Unique(data => data.ListRings.Select(ring => ring.Id)),
        ["ArticlesData"] = ArticleTemplates.File,
        ["MagazineData"] = MagazineTemplates.File,
        ["DungeonItemsMetadatas"] = DataFile.Of<DungeonItemsMetadatas>()
            .Unique(data => data.ListItems.Concat(data.ListShoes).Select(item => item.Id))
            .Unique(data => data.ListItems.Concat(data.ListShoes).Select(item => item.Name))
            .Texts(Plain, data => data.ListItems.Concat(data.ListShoes).Select(item => item.Description))
            // Whatever chance has in mind exists.
            .None(data => new[] { data.ListItems, data.ListShoes }.SelectMany(things => Enum.GetValues<MyPlayerItem.ItemRarity>().Except(things.Select(item => item.Rarity))).Select(rarity => rarity + ""))
            // Other rules would harm whoever brings them along, or make it a street game.
            .None(data => data.ListItems.Where(item => item.Type == DungeonItem.BonusType.GameModifier && item.GameModifier is not (>= 1 and <= 4 or >= 14 and <= 18)).Select(item => item.Name)),
        ["DungeonWeeks"] = DataFile.Of<DungeonWeeks>()
            .Unique(data => data.ListNames)
            .None(data => ListUnknownKeys(data.ListNames.SelectMany(name => new[] { name, name + "_won" }).Concat(data.ListFameOffers.Select(offer => offer.Description))))
            .None(data => new[] { data.ListShoePrices, data.ListItemPrices }.Where(prices => prices.Count != Enum.GetValues<MyPlayerItem.ItemRarity>().Length).Select(prices => prices.Count + " prices")),
        ["ElectionGameMetadatas"] = DataFile.Of<ElectionGameMetadatas>()
            .Unique(data => data.ListDecisions.Select(decision => decision.Title))
            .Texts(Plain, data => data.ListDecisions.SelectMany(decision => new[] { decision.Title, decision.Details }))
            .None(FindOneSidedDecisions),
        ["EpicTiersMetadata"] = DataFile.Of<EpicTiersMetadata>()
            .Unique(data => ListSkills(data).Select(skill => skill.Id))
            .Unique(data => ListSkills(data).Select(skill => skill.Name))
            .Texts(Plain, data => ListSkills(data).Select(skill => skill.Note).Where(note => note.Length > 0))
            .None(data => ListSkills(data).Where(IsWithoutEffect).Select(skill => skill.Name)),
        ["ExpeditionsData"] = DataFile.Of<ExpeditionsData>()
            .Unique(data => data.ListStories.Select(story => story.Id))
            .Unique(data => data.ListArtefacts.Select(artefact => artefact.Id))
            .Unique(data => data.ListPredefinedArcheologists.Select(hero => hero.Id))
            .Texts(Journey, data => data.ListStories.SelectMany(GetTexts), data => data.ListArtefacts.Select(artefact => artefact.DiscoveryEventText))
            .Texts(Journey, data => data.ListHighBudgetFlavorMessages, data => data.ListLowBudgetFlavorMessages)
            .Texts(new("CITY RANDCHAR"), data => data.ListStories.SelectMany(story => story.ListPersonaMessages), data => data.ListNewExpeditionPersonaMessages)
            .Texts(new("FNAME NAME") { HasGenderWords = true }, data => data.ListBios)
            .Texts(Plain, data => data.ListSubtitles, data => data.ListArtefacts.Select(artefact => artefact.Description))
            .Texts(Plain with { Gaps = 1 }, data => data.ListExpeditionNames),
        ["FanReactions"] = DataFile.Of<FanReactions>()
            .Unique(data => data.GetAll().SelectMany(texts => texts.GetAll()))
            .Texts(Plain, data => data.GetAll().SelectMany(texts => texts.GetAll())),
        ["FrontOfficeMetadata"] = DataFile.Of<FrontOfficeMetadata>()
            .Texts(Plain, data => new[] { data.LegendaryAssistant.Bio, data.BasicAssistant.Bio }),
        ["HelpMessages"] = DataFile.Of<HelpMessages>()
            .Unique(data => data.ListMessages.Select(message => message.ReferenceId))
            .Texts(Plain, data => data.ListMessages.Select(message => message.Text))
            .None(data => FindUntranslated(data.ListMessages)),
        ["IapCatalog"] = DataFile.Of<IapCatalog>()
            .Unique(data => data.ListItems.Select(product => product.Id))
            .Unique(data => data.ListItems.Select(product => product.Name))
            .Texts(new("CITY TEAM"), data => data.ListItems.Select(product => product.PcDescription))
            .None(data => data.ListItems.SelectMany(product => product.ListBundleItems).Select(line => line.LegendId).Where(id => id.Length > 0).Except(ListLegendIds()))
            .None(data => data.ListItems.SelectMany(product => product.ListBundleItems).Select(line => line.MyPlayerCarId)
                .Where(id => id.Length > 0 && GameAssets.Get<MyPlayerMetadata>().GetCarById(id) is null))
            // Two shelves of five.
            .None(data => data.ListItems.GroupBy(product => product.Type).Where(products => products.Count() > 10).Select(products => products.Key.ToString())),
        ["JourneyClubs"] = DataFile.Of<JourneyClubs>()
            .Unique(data => data.ListTeams.Select(team => team.TeamId))
            // A round needs an opponent for each, and whoever trains must not pay less for more.
            .None(data => data.ListTeams.Count == 12 ? [] : [$"{data.ListTeams.Count} clubs"])
            .None(data => data.ListPrices.Zip(data.ListPrices.Skip(1)).Where(pair => pair.First.MaxRange >= pair.Second.MaxRange || pair.First.Price >= pair.Second.Price).Select(pair => pair.Second.MaxRange + "")),
        ["MpCityFacilities"] = DataFile.Of<MpCityFacilities>()
            .Unique(data => data.ListFacilities.Select(house => house.Type))
            .None(data => ListUnknownKeys(data.ListFacilities.SelectMany(house => new[] { house.Name, house.Description, house.RevenueDescription }))),
        ["MpCityShopCatalog"] = DataFile.Of<MpCityShopCatalog>()
            .Unique(data => data.ListItems.Select(pack => pack.Id))
            .None(data => ListUnknownKeys(data.ListItems.Select(pack => pack.Name)))
            // A larger pack must not bring less for the same gem.
            .None(data => data.ListItems.Zip(data.ListItems.Skip(1))
                .Where(pair => pair.First.PriceHardCurrency < pair.Second.PriceHardCurrency && GetValue(pair.First) > GetValue(pair.Second)).Select(pair => pair.Second.Name)),
        ["FirstNames"] = DataFile.Of<FirstNames>().None(data => data.ListWomen.Concat(data.ListMen).Where(name => name.Contains(' ')))
            // Whoever is drawn by the game is known, too.
            .None(data => GameAssets.Get<ProceduralTextMetadata>().ListFirstNamesFemale.ListWords.Where(name => data.IsWoman(name) == false))
            .None(data => GameAssets.Get<ProceduralTextMetadata>().ListFirstNamesMale.ListWords.Where(name => data.IsWoman(name) == true)),
        ["CityStreet"] = DataFile.Of<CityStreet>()
            .Unique(data => data.ListPlaces)
            .Unique(data => data.ListNames)
            .None(data => data.ListPlaces.SelectMany(place => data.ListNames.Select(name => $"{place} {name}")).Where(name => name.Length > 24))
            .None(data => data.ListPrices.Zip(data.ListPrices.Skip(1)).Where(pair => pair.First.MaxRange >= pair.Second.MaxRange || pair.First.Price >= pair.Second.Price).Select(pair => pair.Second.MaxRange + "")),
        ["MpSagaMaps"] = DataFile.Of<MpSagaMaps>()
            .None(data => ListUnknownKeys(data.ListMaps.SelectMany(map => new[] { map.Name, map.Description })))
            .None(data => data.ListMaps.Index().Where(map => map.Item.Id != map.Index || map.Item.ListLevels.Index().Any(level => level.Item.Id != level.Index)).Select(map => map.Item.Name))
            .Unique(data => data.ListMaps.SelectMany(map => map.ListLevels).Select(level => level.GetCompleteTeamName()))
            .Refers(data => data.ListMaps.SelectMany(map => map.ListLevels).SelectMany(level => level.ListItemsIdToDrop), _ => GameAssets.Get<InventoryItemDefinitions>().ListItems.Select(item => item.Id)),
        ["JamPrices"] = DataFile.Of<JamPrices>().Unique(data => Enum.GetValues<JamActivity>().Select(activity => data[activity])),
        ["HighSchoolMetadatas"] = DataFile.Of<HighSchoolMetadatas>()
            .Unique(data => data.ListCities)
            .Unique(data => data.ListSeasonGoals.Select(goal => goal.Id))
            .None(data => data.NewspaperListMiscNewsTitles.Count == data.NewspaperListMiscNewsTexts.Count ? [] : ["Each of the town's news has one title."])
            .Texts(
                new("RECORD TROPHY COACH NAME"),
                data => data.NewspaperListChampionTitles.Concat(data.NewspaperListPlayoffsTitles).Concat(data.NewspaperListRegularTitles).Concat(data.NewspaperListMiscNewsTitles),
                data => data.NewspaperListChampionTexts.Concat(data.NewspaperListPlayoffsTexts).Concat(data.NewspaperListRegularTexts).Concat(data.NewspaperListMiscNewsTexts)),
        ["ManagerTalkData"] = DataFile.Of<ManagerTalkData>()
            .Texts(Talk, data => data.ListAskTradeMessages, data => data.ListAskTradeReplies, data => data.ListAskTradeRepliesRookie, data => data.ListAskTradeRepliesAlreadyTraded, data => data.ListRepliesNotThisSeason)
            .Texts(Talk, data => data.ListAskForAnotherPlayerMessages, data => data.ListAskForAnotherPlayerReplies)
            .Texts(
                Talk with { Names = "PLAYER PLAYER2 COACH" },
                data => data.ListAskTradeAnotherMessages,
                data => data.ListAskTradeAnotherRepliesPositive,
                data => data.ListAskTradeAnotherRepliesNegative),
        ["MediaQuotes"] = DataFile.Of<MediaQuotes>()
            .Unique(data => data.ListMediaQuotes)
            .Unique(data => data.ListMediaQuotesReporter)
            .Texts(Plain with { Names = "WINNINGTEAM LOSINGTEAM" }, data => data.ListMediaQuotes, data => data.ListFinalsQuotes, data => data.ListGameSevenQuotes)
            .Texts(Plain with { Names = "PLAYER CITY AVERAGE" }, data => data.ListHomecomingQuotes)
            .None(data => FindInnerQuotes([.. data.ListMediaQuotes, .. data.ListFinalsQuotes, .. data.ListGameSevenQuotes, .. data.ListHomecomingQuotes])),
        ["MinorCoachSkillMetadatas"] = DataFile.Of<MinorCoachSkillMetadatas>().Unique(data => data.ListSkills.Select(skill => skill.Id)),
        ["InventoryItemDefinitions"] = DataFile.Of<InventoryItemDefinitions>()
            .Unique(data => data.ListItems.Select(item => item.Id))
            .None(data => ListUnknownKeys(data.ListItems.SelectMany(item => new[] { item.Name, item.Description })))
            .None(data => data.ListItems.Where(item => item.ListPriceCurrencies.Count != item.ListPrices.Count).Select(item => item.Id)),
        ["TaskWeeks"] = DataFile.Of<TaskWeeks>()
            .None(data => ListUnknownKeys(data.ListWeeks.SelectMany((week, number) => week.Select((_, day) => $"tasks_{number}_{day}").Append($"tasks_{number}"))))
            .None(data => data.ListWeeks.Where(week => week.Count != 7).Select(week => week.Count + " tasks"))
            .None(data => data.ListWeeks.Where(week => new[] { ConditionType.NO_LEGEND, ConditionType.LEGEND_COUNT }.All(asked => week.Exists(task => task.Condition == asked))).Select(week => $"{week[0]} forbids whom another day asks for")),
        ["WeeklyEvents"] = DataFile.Of<WeeklyEvents>()
            .Unique(data => data.ListEvents.Select(ride => ride.Key))
            .Unique(data => data.ListEvents.Select(ride => ride.GuestId))
            .None(data => ListUnknownKeys(data.ListEvents.SelectMany(ride => new[] { "", "_text" }.Concat(ride.HasSides ? ["_left", "_right"] : []).Select(end => $"weekly_{ride.Key}{end}"))))
            // The guest signs in his own week, and can be won.
            .None(data => data.ListEvents.Where(ride => !ride.Collections.Any(id => GameAssets.Get<MpEventPlayersCollections>().GetCollectionById(id)!.ListPlayers.Exists(player => player.EventId == ride.GuestId))).Select(ride => ride.Key))
            .Refers(data => data.ListEvents.Select(ride => ride.GuestId), _ => GameAssets.Get<BackendContent>().ListItems.Select(item => item.Contents?.EventPlayerId ?? "")),
        ["DailyEvents"] = DataFile.Of<DailyEvents>()
            .Unique(data => data.ListEvents.Select(entry => entry.Id))
            .None(data => ListUnknownKeys(data.ListEvents.SelectMany(entry => new[] { "", "_text" }.Concat(entry.HasSides ? ["_left", "_right"] : []).Select(end => $"live_day_{entry.Id}{end}"))))
            .None(data => data.ListEvents.Select(entry => entry.Guest).OfType<string>().Where(guest => EventPlayers.Find(guest) is null)),
        ["SoloEvents"] = DataFile.Of<SoloEvents>()
            .Unique(data => data.ListEvents.Select(entry => entry.Id))
            .None(data => ListUnknownKeys(data.ListEvents.SelectMany(entry => new[] { "", "_text", "_team" }.Select(end => $"live_solo_{entry.Id}{end}"))))
            .None(data => data.ListEvents.SelectMany(entry => entry.Steps.Select(step => step.EventPlayerId).Append(entry.Guest ?? "")).Where(player => player.Length > 0 && EventPlayers.Find(player) is null))
            .None(data => data.ListEvents.Where(entry => !IsReachable(entry)).Select(entry => $"the goal of {entry.Id} asks for more than three wins")),
        ["MatchUps"] = DataFile.Of<MatchUps>()
            .Unique(data => data.ListPairs.Select(pair => pair.Id))
            .None(data => ListUnknownKeys(data.ListPairs.SelectMany(pair => new[] { $"matchup_{pair.Id}_left", $"matchup_{pair.Id}_right" }))),
        ["MpFranchises"] = DataFile.Of<MpFranchises>()
            .None(data => ListUnknownKeys(data.ListFranchises.SelectMany(franchise => new[] { franchise.Description, franchise.About })))
            .None(data => data.ListFranchises.Where((franchise, place) => franchise.Id != place).Select(franchise => franchise.Name)),
        ["MpEventPlayersCollections"] = DataFile.Of<MpEventPlayersCollections>().None(data => FindNamesOfOneSex(data.ListCollections.SelectMany(collection => collection.ListPlayers))),
        ["MpArenaPlayers"] = DataFile.Of<MpArenaPlayers>()
            .None(data => FindNamesOfOneSex(data.Collection.ListPlayers))
            .Unique(data => data.Collection.ListPlayers.Concat(GameAssets.Get<MpEventPlayersCollections>().ListCollections.SelectMany(collection => collection.ListPlayers)).Select(player => player.EventId)),
        ["MpArenaCourts"] = DataFile.Of<MpArenaCourts>()
            .Unique(data => data.ListCourts.Select(court => court.Id))
            .None(data => ListUnknownKeys(data.ListCourts.Select(court => court.Name)))
            // Nobody picks a court on which only his own shots fall less often.
            .None(data => data.ListCourts.SelectMany(court => court.Modifiers).Where(code => code is < 1 or 9 or > 18).Select(code => "modifier " + code)),
        ["MpVanityItems"] = DataFile.Of<MpVanityItems>()
            .Unique(data => data.ListBackgroundItems.Select(paper => paper.Id))
            .Unique(data => data.ListBackgroundItems.Select(paper => paper.Url))
            .None(data => ListUnknownKeys(data.ListBackgroundItems.Select(paper => paper.Name))),
        ["Guilds"] = DataFile.Of<Guilds>().Unique(data => data.ListGuilds.Select(guild => guild.Tag)).Texts(Plain, data => data.ListGuilds.Select(guild => guild.Name)),
        ["StreetTalk"] = DataFile.Of<StreetTalk>()
            .Unique(data => data.ListLines.Concat(data.ListAnswers.SelectMany(group => group.ListTexts)))
            .Texts(Plain with { Names = "NITE5 PILO3 TOST7 UMBR4 SOFA6 SOCK2 RAIL8 KEYS9 FORK5 LNCH2 FIND6 RAIN4" }, data => data.ListLines.Concat(data.ListAnswers.SelectMany(group => group.ListTexts))),
        ["StreetLeagues"] = DataFile.Of<StreetLeagues>()
            .Unique(data => data.ListNames)
            .Unique(data => data.ListClubs.Select(club => club.Tag))
            .Unique(data => data.ListClubs.Select(club => club.Logo))
            .Texts(Plain, data => data.ListNames),
        ["StreetLetters"] = DataFile.Of<StreetLetters>()
            .None(data => Enum.GetValues<LetterOccasion>().Except(data.ListGroups.Select(group => group.When)).Select(when => when.ToString()))
            .Unique(data => data.ListGroups.SelectMany(group => group.ListLetters).Select(letter => letter.Title))
            .Texts(Plain with { Names = "COACH HOUSE WINNER PLACE POINTS FLOOR RATING LEAGUE FRIDGE CODE" }, data => data.ListGroups.SelectMany(group => group.ListLetters).SelectMany(letter => new[] { letter.Title, letter.Text })),
        ["MyPlayerMetadata"] = DataFile.Of<MyPlayerMetadata>()
            .Unique(data => data.BadgesCategories.ListCategories.SelectMany(category => category.ListBadges).Select(badge => badge.Id))
            .Unique(data => data.MyPlayerItems.ListItems.Select(shoe => shoe.Id))
            .Unique(data => data.ListRunesMetadatas.Select(rune => rune.Id))
            .None(data => data.ListRunesMetadatas.Where(rune => rune.Type == MyPlayerRuneMetadata.RuneType.Effect == rune.Skill is null).Select(rune => rune.Id))
            .Unique(data => data.MyPlayerItems.ListItems.Select(shoe => shoe.Name))
            .Unique(data => data.MyPlayerItems.ListItems.Select(shoe => shoe.Description))
            // What a pair costs follows from its rarity alone.
            .None(data => data.MyPlayerItems.ListItems.Where(shoe => CountBonuses(shoe) != ShoeBonuses[(int)shoe.Rarity]).Select(shoe => shoe.Name))
            .Texts(Plain with { Names = "PLAYER" }, data => data.ListAskForTradeLowApproval, data => data.ListAskForTradeAverageApproval, data => data.ListAskForTradeHighApproval)
            .Texts(Plain, data => data.ListNewFriendGenericMessages)
            .Texts(Club with { Names = "PLAYER CITY TEAM" }, data => data.ListPostGameFriendMessages)
            .Texts(Club with { Names = "PLAYER CITY TEAM COACH" }, data => data.ListNewTeamWelcomeMessages)
            .Texts(Rivals, data => data.ListConvincingTeammatesMessages, data => data.ListConvincingOpponentMessages, data => new[] { data.RivalIntroductionMessage })
            .Texts(Rivals with { Names = "PLAYER2 CITY CITY2 COACH COACH2" }, data => data.RivalCoachChampionMessages, data => data.RivalChampionMessages, data => data.RivalSeasonEndMessages)
            .Texts(Plain with { Names = "PLAYER", HasGenderWords = true }, data => data.ListFamousFanUnlockMessages, data => data.ListCars.Select(car => car.PersonaText))
            .Unique(data => ListStories(data).Select(story => story.Id))
            .Texts(StoryOfEvent with { Names = "PLAYER2 PLAYER UNIVERSITY BAND RANDOMTEAMCITY RANDOMTEAMNAME COACH" }, data => ListStories(data).SelectMany(GetTexts))
            .Refers(data => ListFollowUps(ListStories(data)), data => ListStories(data).Where(story => story.IsFollowUp).Select(story => story.Id))
            .Refers(data => [data.GenericRandomEvents.FpSjEventId], data => data.GenericRandomEvents.ListEvents.Select(story => story.Id)),
        ["StorylineData"] = StorylineLetters.File,
        // Each play of the quiz.
        ["Oracle"] = DataFile.Of<OracleEvent>().None(FindStrangers),
        ["OracleQuestions"] = DataFile.Of<OracleQuestions>()
            .Unique(data => data.ListSituations.Select(situation => situation.Id))
            .Texts(Plain, data => data.ListSituations.SelectMany(situation => situation.ListAnswers.Append(situation.Question)))
            .None(data => data.ListSituations.Where(IsUnanswerable).Select(situation => situation.Id)),
        ["PersonaCourtSamples"] = DataFile.Of<PersonaCourtSamples>()
            .Unique(data => data.ListSamples.Select(sample => sample.Text))
            .Unique(data => data.ListTimeShiftSituations.Select(situation => situation.Id))
            .Texts(TwoPlayers, data => data.ListSamples.Where(HasDefender).Select(sample => sample.Text))
            .Texts(OnePlayer, data => data.ListSamples.Where(sample => !HasDefender(sample)).Select(sample => sample.Text))
            .Texts(new("PLAYER DEFENDER") { HasGenderWords = true }, data => data.ListTimeShiftSituations.Select(situation => situation.Description)),
        ["PersonaFlavorData"] = DataFile.Of<PersonaFlavorData>()
            .Texts(new("CITY1 TEAM1 UTEAM1 PLAYER1 CITY2 TEAM2 UTEAM2 PLAYER2") { HasGenderWords = true }, data => data.ListTransactionTwoPlayersMessages)
            .None(data => FindInnerQuotes([.. data.ListTransactionTwoPlayersMessages, .. data.ListTransactionGenericMessages, .. data.ListTransactionFreeAgentMessages]))
            // Who signs or drafts a player names no second club.
            .Texts(new("CITY TEAM UTEAM"), data => data.ListTransactionGenericMessages)
            .Texts(new("CITY TEAM UTEAM PLAYER") { HasGenderWords = true }, data => data.ListTransactionFreeAgentMessages)
            .Texts(new("COACH WINS"), data => data.ListMilestoneWinsMessages)
            .Texts(new("COACH PLAYER TEAM WINS") { HasGenderWords = true }, data => data.ListPlayerMilestoneGamesPlayedMessages)
            .Texts(new("PLAYER POINTS COACH") { HasGenderWords = true }, data => data.ListGameMvpReporterMessages, data => data.ListGameMvpFanMessages)
            .Texts(
                new("PLAYER RECORD") { HasGenderWords = true },
                data => data.ListCareerHighPointsMessages,
                data => data.ListCareerHighReboundsMessages,
                data => data.ListCareerHighAssistsMessages)
            .Texts(
                new("PLAYER2 PLAYER COACH") { HasGenderWords = true },
                data => data.ListTeammateContractRenewalMessages,
                data => data.ListTeammateContractRenewalRepliesPositive,
                data => data.ListTeammateContractRenewalRepliesNegative)
            .Texts(Plain, data => data.ListFpShoesSelectionMessages)
            .Texts(
                Workout,
                data => data.ListDraftInvitationIntroductions,
                data => data.ListDraftInvitationGreetings,
                data => data.ListDraftInvitationConclusions,
                data => data.ListDraftInvitationChallengeGreetings)
            .Texts(Workout, data => data.ListDraftInvitationQuestions.SelectMany(question => question.ListTexts.Concat(question.ListAnswers).Append(question.Title)))
            .Texts(Workout with { Names = "SCORE" }, data => data.ListDraftInvitationChallengeShotResult)
            .Texts(Workout with { Names = "SCOREPROSPECT SCOREPLAYER OPPONENT" }, data => data.ListDraftInvitationChallengeDuelResult),
        ["PlayerGoalGenericMetadatas"] = DataFile.Of<PlayerGoalGenericMetadatas>(),
        ["PressInterviews"] = DataFile.Of<PressInterviews>()
            .Unique(data => data.ListConversations.Select(talk => talk.Id))
            .Unique(data => data.ListConversations.SelectMany(talk => talk.ListQuestions).SelectMany(question => question.ListAnswers).Select(answer => answer.Text + answer.Note))
            .Texts(Interview, data => data.ListConversations.SelectMany(talk => talk.ListQuestions).SelectMany(GetTexts))
            .None(data => FindInnerQuotes(data.ListConversations.SelectMany(talk => talk.ListQuestions).SelectMany(question => question.ListAnswers).Select(answer => answer.Text)))
            .Texts(Interview, data => data.ListThanks, data => data.ListColdThanks),
        ["ProceduralTextMetadata"] = DataFile.Of<ProceduralTextMetadata>()
            .Unique(data => data.ListSynonyms.Select(synonym => synonym.Token))
            .Texts(new(), data => GetWords(data).Select(InsideChoice))
            .Texts(new(), data => data.ListPlotPlaces, data => data.ListPlotGoalTransitions, data => data.ListPlotTimePeriods)
            .Texts(new("FNEMESIS NEMESIS_REL NEMESIS PLACE FNAME NAME"), data => data.ListPlotNpcGoals, data => data.ListPlotNemesisGoals),
        ["ProdigyMetadata"] = DataFile.Of<ProdigyMetadata>()
            .Unique(data => data.ListEquipments.Select(item => item.Id))
            .Unique(data => data.ListEquipments.Select(item => item.Name))
            .Unique(data => ListEvents(data).Select(happening => happening.Id))
            .Refers(data => Enum.GetValues<ProdigyEquipment.EquipmentRarity>(), data => data.ListEquipments.Select(item => item.Rarity))
            .Refers(data => [data.InitialItemId], data => data.ListEquipments.Select(item => item.Id))
            .Texts(
                Youth with { Names = "RNAME UNIVERSITY TEAMMATE " + Youth.Names },
                data => ListEvents(data).SelectMany(happening => happening.ListChoices.SelectMany(GetTexts).Concat([happening.Title, happening.Text])))
            .Texts(Youth, data => data.ListSummerChoices.Append(data.SummerWorkoutChoice).SelectMany(GetTexts))
            .Texts(Youth, data => data.ListEndHighSchoolMessages, data => data.ListEndUniversityYearMessages)
            .Texts(Youth with { Names = "COACHTEAM " + Youth.Names }, data => data.ListEndProdigyMessages),
        ["PlayerAnswers"] = DataFile.Of<PlayerAnswers>()
            .Unique(data => new[] { data.News, data.Praise, data.Criticism }.SelectMany(answers => answers.Values).SelectMany(texts => texts))
            .Texts(Plain, data => data.News.Values.SelectMany(texts => texts), data => data.Praise.Values.SelectMany(texts => texts), data => data.Criticism.Values.SelectMany(texts => texts))
            .None(data => new[] { data.News, data.Praise, data.Criticism }.SelectMany(answers => Enum.GetValues<NpcPersonality.Temperament>().Except(answers.Keys)).Select(mood => $"{mood}")),
        ["RandomEvents"] = DataFile.Of<RandomEvents>()
            .Unique(data => data.ListEvents.Select(story => story.Id))
            .Unique(data => data.ListEvents.SelectMany(story => story.ListChoices).Select(choice => choice.Consequence))
            .Texts(Plain, data => data.ListEvents.Select(story => story.Title))
            .Texts(StoryOfEvent, data => data.ListEvents.SelectMany(GetTexts))
            .Refers(data => ListFollowUps(data.ListEvents), data => data.ListEvents.Where(story => story.IsFollowUp).Select(story => story.Id))
            .Refers(data => ListConditions(data, RandomEventCondition.ConditionType.PREVIOUS_EVENT), data => data.ListEvents.Where(story => story.IsUnique).Select(story => story.Id))
            .Refers(
                data => ListConditions(data, RandomEventCondition.ConditionType.PREVIOUS_CHOICE),
                data => data.ListEvents.SelectMany(story => story.ListChoices).Where(choice => choice.ShouldSaveForLater).Select(choice => choice.ChoiceId))
            .Refers(ListGivenTraits, _ => GameAssets.Get<WillData>().ListWillTraitMetadatas.Select(trait => trait.Id))
            .Refers(data => ListConditions(data, RandomEventCondition.ConditionType.TRAIT), ListGivenTraits)
            .None(ListUnspendableRewards)
            .None(ListForgottenAnswers),
        ["RemoteSettings"] = DataFile.Of<RemoteSettings>(),
        ["AssistantMessages"] = DataFile.Of<AssistantMessages>()
            .Unique(data => data.ListMessages.Select(message => message.Id))
            .Texts(Plain, data => data.ListMessages.Select(message => message.Title))
            .Texts(Plain with { Names = "CITY NAME COACH MINOR_TEAM TEAM" }, data => data.ListMessages.Where(message => !IsAboutPlayer(message)).Select(message => message.Text))
            .Texts(Plain with { Names = "CITY NAME COACH MINOR_TEAM TEAM PLAYER" }, data => data.ListMessages.Where(IsAboutPlayer).Select(message => message.Text)),
        ["ScenarioMetadatas"] = DataFile.Of<ScenarioMetadatas>().Unique(data => data.ListScenarios.Select(scenario => scenario.Id)),
        ["UserContentCatalog"] = DataFile.Of<UserContentCatalog>()
            .Unique(data => data.ListItems.Select(item => item.Id.ToString(System.Globalization.CultureInfo.InvariantCulture)))
            .Unique(data => data.ListItems.Select(item => item.Name))
            .Texts(Plain, data => data.ListItems.SelectMany(item => new[] { item.Name, item.Description, item.Creator })),
        ["ScoutingMetadata"] = DataFile.Of<ScoutingMetadata>()
            .Unique(data => data.ListContinents.SelectMany(continent => continent.ListNames.Concat(continent.ListCities)))
            .Unique(data => data.ListScoutBios.Concat(data.ListRetiredPlayerScoutBios).Concat(data.ListCoachBios))
            .Unique(data => data.DraftScoutSkillMetadatas.ListSkills.Select(skill => skill.Type))
            .Texts(ScoutBio, data => data.ListScoutBios, data => data.ListRetiredPlayerScoutBios)
            .Texts(CoachBio, data => data.ListCoachBios)
            .Texts(new(), data => GetBioWords(data).Select(InsideChoice))
            .Texts(Plain, data => new[] { data.TovikBio, data.MerenzaBio, data.LegendaryScoutBio })
            .Texts(Plain with { Gaps = 1, HasGenderWords = true }, GetProspectTexts),
        ["StadiumData"] = DataFile.Of<StadiumData>()
            .Unique(data => data.ListShops.Select(shop => shop.Id))
            .Unique(data => data.ListStadiumFood.Select(food => food.Id))
            .Unique(data => data.ListStadiumFood.Select(food => food.Name).Concat(data.StadiumChefData.ListMeals.Select(meal => meal.Id)))
            .Unique(data => data.ListPotentialGuests.Select(guest => guest.Id))
            .Refers(data => data.ListStadiumFood.Select(food => food.Id), data => data.ListShops.SelectMany(shop => shop.ListUnlockedFoods))
            .Refers(data => data.ListShops.SelectMany(shop => shop.ListUnlockedFoods), data => data.ListStadiumFood.Select(food => food.Id))
            .Texts(Plain, data => data.ListShops.Select(shop => shop.Description), data => data.StadiumChefData.ListMeals.Select(meal => meal.Name))
            .None(data => FindInnerQuotes(data.ListStadiumPopulationMetadatas.SelectMany(visitors => new[]
            {
                visitors.ListMessagesMissingChef, visitors.ListMessagesFoodMissing, visitors.ListMessagesMemorabiliaMissing,
                visitors.ListMessagesMonumentsMissing, visitors.ListMessagesEventsMissing, visitors.ListMessagesAllNeedsFilled,
            }).SelectMany(remarks => remarks)))
            .Texts(Plain with { IsExpanded = true }, data => data.ListShops.Select(shop => shop.TouristText))
            .Texts(new("PARK"), data => data.ListShops.Select(shop => shop.PersonaText), data => data.ListExtensionPosts.Concat(data.ListFullHousePosts).Concat(data.ListShowPosts))
            .Texts(new("EVENT PARK"), data => data.ListEvents.SelectMany(show => show.PersonaTexts))
            .Texts(Plain with { Names = "EVENT" }, data => data.ListEvents.Select(show => show.NameInSentence).Where(name => name.Length > 0))
            .Texts(Plain with { Names = "EVENT COACH" }, data => data.ListEvents.SelectMany(show => show.AdvancedCustomizationConclusionTexts.Append(show.AdvancedCustomizationIntroText)).Where(text => text.Length > 0))
            .Texts(Plain with { Names = "BONUS" }, data => data.ListPotentialGuests.Select(guest => guest.Bio))
            .Texts(new("JUDGE1 JUDGE2 JUDGE3 SHOW HOST CHEF MEAL INGREDIENT PARK REWARD") { AreChoicesFirst = true }, GetShowTexts)
            .Texts(new("OCITY CRESTAURANT FNAME NAME AGE") { HasGenderWords = true }, data => data.StadiumChefData.ListChefBios)
            .Texts(Monument, data => data.ListSouvenirTextMetadatas.SelectMany(texts => texts.Descriptions).Select(text => text.Replace("<p>", "", StringComparison.Ordinal)))
            .Texts(Honour, data => data.ListSouvenirTextMetadatas.SelectMany(texts => texts.ListAllStarSections.Concat(texts.ListMvpSections).Concat(texts.ListPlayerAndDefenderYearSections)))
            .None(FindMonumentsWithoutText)
            .None(FindRareIngredients)
            .None(FindMissingPictures),
        ["StarterChallengeModels"] = DataFile.Of<StarterChallengeModels>().OneOfEach(data => data.ListChallengeModels.Select(model => model.StarterId.GetValueOrDefault())),
        ["StudioMessages"] = DataFile.Of<StudioMessages>()
            .Unique(data => data.ListMessages.Concat(data.ListWeeklyMessages).Select(message => message.Id))
            .Unique(data => data.ListMessages.Concat(data.ListWeeklyMessages).Select(message => message.Title))
            .Texts(Plain with { Names = "TEAMC COACH CITY TEAM" }, data => data.ListMessages.Concat(data.ListWeeklyMessages).SelectMany(message => new[] { message.Title, message.Text })),
        ["TutorialSteps"] = DataFile.Of<TutorialSteps>().Unique(data => data.ListSteps.Select(step => step.Id)),
        ["UniversityMetadatas"] = DataFile.Of<UniversityMetadatas>()
            .Unique(data => data.ListMetadatas.Select(university => university.Id))
            .Unique(data => data.ListPolicies.Select(policy => policy.Id))
            .Unique(data => data.ListBuildings.Select(building => building.Id))
            .Refers(data => data.ListBuildings.Select(building => building.RequiredBuildingId).Where(id => id.Length > 0), data => data.ListBuildings.Select(building => building.Id))
            .None(FindIdeasNotWorthTheirPrice)
            .Texts(Plain, data => data.ListMetadatas.Select(university => university.Description))
            .Texts(Plain, data => data.ListPolicies.Select(policy => policy.Description), data => data.ListBuildings.Select(building => building.Description)),
        ["WillData"] = DataFile.Of<WillData>()
            .Unique(data => data.ListWillTraitMetadatas.Select(trait => trait.Id))
            .Refers(data => data.ListWillTraitMetadatas.Select(trait => trait.Id), _ => ListGivenTraits(GameAssets.Get<RandomEvents>()))
            .Texts(Plain, data => data.ListWillTraitMetadatas.SelectMany(trait => new[] { trait.RewardLabel, trait.Description }))
            .Texts(Plain, data => data.ListWillTraitMetadatas.Where(trait => trait.Condition == WillTraitMetadata.OtherPlayerCondition.NONE).Select(trait => trait.Name))
            .Texts(Plain with { Gaps = 1 }, data => data.ListWillTraitMetadatas.Where(trait => trait.Condition != WillTraitMetadata.OtherPlayerCondition.NONE).Select(trait => trait.Name)),
        ["generators"] = DataFile.Of<IdleGeneratorsData>().Unique(data => data.ListGenerators.Select(generator => generator.RevenueType)),
        ["lastnames"] = DataFile.Of<List<string>>().Unique(names => names),
        ["persona"] = DataFile.Of<PersonaData>()
            .Unique(data => data.ListJournalists.Concat(data.ListCommentators).Select(author => author.Id))
            .Unique(data => data.ListFans)
            .Unique(data => data.ListNicknameCategories.SelectMany(category => category.ListNicknames).Select(nickname => nickname.Name))
            .Texts(Plain with { Names = "PLAYER" }, data => data.ListNicknameCategories.SelectMany(GetStories))
            .Texts(new("PLAYER2 PLAYER COACH TEAM2 TEAM") { HasGenderWords = true }, data => data.ListMessagesFan.Select(sample => sample.Message))
            .Texts(
                new("ADJSCORE SCORE") { Gaps = 2 },
                data => data.ListMessagesEndSummary.Select(sample => sample.Message),
                data => data.ListMessagesPlayoffsEndSummary.Select(sample => sample.Message))
            .Texts(
                new("HOMENAME AWAYNAME HOMESCORE AWAYSCORE NAME COACH UCITY CITY") { AreChoicesFirst = true },
                data => data.ListTeamMessages.Select(sample => sample.Message))
            .Texts(Plain, data => data.ListTimeoutMessages.Select(visit => visit.Message))
            .Texts(new("WCITY WNAME LCITY LNAME LPLAYER"), data => data.ListMediaProjectionMessages)
            .Texts(new("PLAYER CITY2 TEAM2"), data => data.ListMyPlayerOpponentMessages)
            .Texts(new("FRIEND TEAM COACH"), data => data.ListMpFriendVisitingMessages)
            .Texts(
                new("PLAYER TEAM") { HasGenderWords = true },
                data => data.ListPlayersWeekMessages,
                data => data.ListPlayersMonthMessages,
                data => data.ListMvpMessages,
                data => data.ListDpoyMessages,
                data => data.ListSixthPlayerYearMessages,
                data => data.ListCollegeFreshmanYearMessages,
                data => data.ListRookiePlayerYearMessages,
                data => data.ListMipMessages,
                data => data.AwardLetters.Values.SelectMany(letters => letters))
            .Texts(
                new("PLAYER1 PLAYER2 WINNER WTEAM") { HasGenderWords = true },
                data => data.ListThreePointsChallengeMessages,
                data => data.ListDunkContestMessages)
            .Texts(new("COACH_PLAYERS TEAM2_PLAYERS TEAM2 TEAM"), data => data.ListTradeMessages)
            .Texts(new("TEAM2 TEAM"), data => data.ListTradeAiCanceledMessages)
            .Texts(new("PLAYER TEAM2 TEAM") { HasGenderWords = true }, data => data.ListTradeRumorMessages)
            .Texts(new("PLAYER SCOUT TEAM") { HasGenderWords = true }, data => data.ListScoutingRumors)
            .Texts(new("PLAYER COACH MINOR TEAM") { HasGenderWords = true }, data => data.ListPlayerSentToMinorsMessages)
            .Texts(new("COACH TEAM"), data => data.ListCoachHiredMessages)
            .Texts(new("COACH MINOR TEAM"), data => data.ListMinorCoachHiredMessages)
            .Texts(new("PLAYER COACH TEAM") { HasGenderWords = true }, data => data.ListRetiringPlayerMessages, data => data.ListHofMessages)
            .Texts(new("CITY TEAM COACH"), data => data.ListBeginningNewsMessages)
            .Texts(new("CITY TEAM PLAYER"), data => data.ListRookieArrivalMessages)
            .Texts(
                new(),
                data => data.ListEndSeasonMessages,
                data => data.ListOffseasonMessages,
                data => data.ListEndOffseasonMessages,
                data => data.ListAlumniCupMessages)
            .Texts(new("TEAM"), data => data.ListReigningChampionMessages, data => data.ListWorldCupEndMessages),
        // The window's own record, whose tests show it.
        ["TrainingChecklist"] = DataFile.Of<System.Text.Json.Nodes.JsonObject>(),
        ["world_cup_countries"] = DataFile.Of<List<TeamColor>>().Unique(countries => countries.Select(country => country.Name)),
        ["SportWordLists"] = DataFile.Of<SportWordLists>().Unique(sports => sports.SelectMany(sport => sport.Value.Select(word => $"{sport.Key}: {word}"))),
        ["players"] = DataFile.Of<Dictionary<string, List<BasketballPlayer>>>().None(FindLegendsWithNamesOfRookies),
        ["OnFieldData"] = DataFile.Of<OnFieldData>()
            .Texts(new("QUARTERBACK"), data => data.ListPassFailedMessages)
            .Texts(new("QUARTERBACK RECEIVER YARDS OFFENSE DEFENSE"), data => data.ListPassSuccessfulMessages, data => data.ListRushFailedMessages)
            .Texts(new("QUARTERBACK RECEIVER YARDS OFFENSE DEFENSE"), data => data.ListRunningPlaysMessages, data => data.ListRunningQbPlaysMessages)
            .Texts(new("QUARTERBACK RECEIVER OFFENSE DEFENSE"), data => data.ListReceptionFailedMessages)
            .Texts(new("QUARTERBACK RECEIVER RUSHYARDS YARDS OFFENSE DEFENSE"), data => data.ListPassAndRushMessages)
            .Texts(new("QUARTERBACK SACKERS"), data => data.ListSackMessages)
            .Texts(new("QUARTERBACK DEFENDER"), data => data.ListInterceptionMessages, data => data.ListFumbleMessages)
            .Texts(new("TEAM"), data => data.ListTurnChangeMessages, data => data.ListTurnoverMessages, data => data.ListTouchdownMessages)
            .Texts(new("PLAYER YARDS"), data => data.ListFieldGoalMessages, data => data.ListFieldGoalSuccessMessages, data => data.ListFieldGoalFailMessages)
            .Texts(new("YARDS"), data => data.ListPuntMessages)
            .Texts(new("PLAYER BONUS"), data => data.ListTrainingPointsMessages, data => data.ListSuccessMessages)
            .Texts(Plain, data => data.ListCounteredPlayMessages),
        ["footballers"] = DataFile.Of<Dictionary<string, List<FootballPlayer>>>().Unique(places => places.Values.SelectMany(players => players).Select(player => player.UniqueId!)),
        ["batters"] = DataFile.Of<Dictionary<string, List<BaseballBatter>>>().Unique(places => places.Values.SelectMany(players => players).Select(player => player.UniqueId!)),
        ["pitchers"] = DataFile.Of<Dictionary<string, List<BaseballPitcher>>>().Unique(places => places.Values.SelectMany(players => players).Select(player => player.UniqueId!)),
        ["postman"] = InboxTemplates.File,
        ["teams"] = DataFile.Of<TeamData>().Unique(data => data.ListTeamNames.Select(team => team.Name)),
    };

    /// <summary>Paths below assets/Data, without the ending.</summary>
    public static TheoryData<string> Names
    {
        // The cases come from the disk and not from the table. A new file thus becomes a case at
        // once and fails until it has an entry, whereas an entry by itself starts no case.
        get
        {
            // The folder is kept in a variable because it is used twice: to search in, and to cut
            // from the front of each path that is found.
            string folder = GameAssets.GetFilePath("Data");
            // Turns a full path into a key of the table: a file x.json in the folder Oracle
            // becomes "Oracle/x". Passing null to ChangeExtension takes off the ending with its
            // dot, the slashes are made alike so that Windows gives the same keys, and the ordinal
            // order doesn't depend on the computer's language.
            return [.. Directory.EnumerateFiles(folder, "*.json", SearchOption.AllDirectories)
                .Select(file => Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/'))
                .Order(StringComparer.Ordinal)];
        }
    }

    /// <summary>On a computer that writes decimals with a comma, as half the world does.</summary>
    [Theory]
    [MemberData(nameof(Names))]
    public void Data_can_be_read_and_shown(string name)
    {
        // Set before the data is read. In German 1.5 is written "1,5" and the period groups
        // thousands, so reading or filling a text with the current culture by mistake shows up
        // here.
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-DE");
        using TestWorld world = new();
        // The slash in "Oracle/" matters: "OracleQuestions" begins with the same letters but has
        // an entry of its own. All plays in the folder share the one entry, as they share their
        // type and rules.
        Assert.True(Files.TryGetValue(name.StartsWith("Oracle/", StringComparison.Ordinal) ? "Oracle" : name, out DataFile? file), $"{name}.json has no line in the table above.");
        // Takes the file's own name and not the key, so each play of the folder is read and
        // checked by itself under the shared rules.
        file.Check("Data/" + name);
    }

    /// <summary>
    /// All trees, the abilities included, in one list. Ids and names must therefore differ across
    /// the whole file, not just within one position's tree. A further tree has to be added here, or
    /// its skills are neither compared nor checked for their effect.
    /// </summary>
    private static IEnumerable<BasketballSkill> ListSkills(EpicTiersMetadata data) =>
    [
        .. data.PgSkillsTree, .. data.SgSkillsTree, .. data.SfSkillsTree, .. data.PfSkillsTree, .. data.CSkillsTree,
        .. data.MasterySkillstree, .. data.SuperheroSkillsTree, .. data.ListAbilities,
    ];

    /// <summary>A match asks for no such badge, or rounds away what its pass is worth.</summary>
    private static bool IsWithoutEffect(BasketballSkill skill) => skill.Type switch
    {
        BasketballSkill.BadgeType.Steals or BasketballSkill.BadgeType.Fastbreak => true,
        BasketballSkill.BadgeType.Passing or BasketballSkill.BadgeType.LosingAssists or BasketballSkill.BadgeType.WinningAssists => skill.GetBonus() % 2 != 0,
        _ => false,
    };

    /// <summary>
    /// Makes a function for the whole file out of one for a single award. ListVotes(data =&gt;
    /// data.ListPosts) yields the posts of the five awards one after the other, so the entry needs
    /// one line for posts, one for letters and one for subjects. A sixth award must be added to
    /// this array to be checked.
    /// </summary>
    private static Func<BaseballFeedTexts, IEnumerable<string>> ListVotes(Func<BaseballAwardTexts, IEnumerable<string>> getTexts) => data =>
        new[] { data.PlayersOfWeek, data.PlayersOfMonth, data.RookiesOfYear, data.MostValuablePlayers, data.CloserOfYear }.SelectMany(getTexts);

    /// <summary>
    /// The ids of the players kept under the free agents' name; players without an id are left out.
    /// Entries subtract this list from the ids they mention, and whatever remains is unknown.
    /// Blacktop teams write more after a dash, so just the part before the first dash is compared.
    /// It asks the running game's container, so it belongs inside a check.
    /// </summary>
    private static IEnumerable<string> ListLegendIds() =>
        BasketballDataContainer.Instance.GetExistingPlayers()[SportsTeam.FreeAgentsName].Select(legend => legend.UniqueId).OfType<string>();

    /// <summary>With the rebounds and assists of an average team, which scores a hundred every other game.</summary>
    private static bool IsReachable(SoloEvents.Entry entry)
    {
        // Per game and for the whole team. They are multiplied by five games below, so a coach
        // counts on 240 rebounds and 95 assists.
        const int rebounds = 48, assists = 19;
        // The scoring is the event's own, so the same five games can be worth quite different
        // scores, and a goal that suits one event may be out of reach in another.
        LiveEventScoringConfig scoring = entry.Scoring;
        // Five games: three won, two lost, two with a hundred points. With one point for a
        // rebound, two for an assist and 100 for a win, and nothing for the rest, that makes 3 ×
        // 100 + 5 × (48 + 38) = 730.
        int score = 3 * scoring.WinPointsBonus + 2 * scoring.LossPointsBonus + 2 * scoring.HundredPointsPointsBonus
            + 5 * (rebounds * scoring.ReboundsPointsBonus + assists * scoring.AssistsPointsBonus);
        // Compares the last step, which is taken for the goal; the earlier steps aren't looked at.
        // The goal must lie below the score: at 730 points a goal of 729 passes and one of 730 is
        // reported. An event needs at least one step, or the index from the end throws.
        return entry.Steps[^1].RequiredScore < score;
    }

    /// <summary>A list that is sampled, whose words any text may use, inside a choice too.</summary>
    private static IEnumerable<string> ListUnknownKeys(IEnumerable<string> keys) => keys.Where(key => TranslationService.Instance.English.GetString(key) == key);

    /// <summary>
    /// Ids must count up from 0 without a gap, and each step must ask for more experience than the
    /// one before. Steps at 100, 200 and 200 fail at the third. The first step has none before it,
    /// which "place &gt; 0" guards, or the index would be -1. An empty track counts as ordered;
    /// that there are 20 steps is a rule of its own.
    /// </summary>
    private static bool AreInOrder(List<BattlePassStep> track) =>
        !track.Where((step, place) => step.Id != place || (place > 0 && step.XpNeeded <= track[place - 1].XpNeeded)).Any();

    /// <summary>They play in leagues of men and of women.</summary>
    private static IEnumerable<string> FindNamesOfOneSex(IEnumerable<MpEventPlayer> guests) =>
        guests.Select(guest => guest.Name).Where(name => GameAssets.Get<FirstNames>().IsWoman(name) is not null);

    /// <summary>What the window shows in quotes has others inside: ‘…’.</summary>
    private static IEnumerable<string> FindInnerQuotes(IEnumerable<string> quoted) => quoted.Where(text => text.Contains('"'));

    /// <summary>
    /// Both the title and the text need exactly two translations. A list that is missing altogether
    /// is reported as well, because a null count is unequal to 2. The id is returned, so a failure
    /// tells which message to look for.
    /// </summary>
    private static IEnumerable<string> FindUntranslated(IEnumerable<HelpMessage> messages) => messages
        .Where(message => message.ListTitleTranslations?.Count != 2 || message.ListTranslations?.Count != 2)
        .Select(message => message.ReferenceId);

    /// <summary>
    /// Collects every word that may be drawn for a text. It checks the lists' shape first, and
    /// since it returns a query and doesn't yield, those assertions run as soon as it is called,
    /// even if nobody reads the words. The caller wraps each word with InsideChoice and allows no
    /// names in it.
    /// </summary>
    private static IEnumerable<string> GetWords(ProceduralTextMetadata data)
    {
        // Written out by hand, so a new list of words has to be added here to come under the shape
        // check below and the check of its words.
        ProceduralTextSample[] samples =
        [
            data.ListUniversities, data.ListSportsTeamNames, data.ListFirstNames, data.ListFirstNamesMale, data.ListFirstNamesFemale, data.ListLastNames,
            data.ListSimpleMovies, data.ListComplexMovies, data.ListItemEpithets, data.ListItemSuffixes, data.ListBooks, data.ListBands, data.ListRestaurants,
            data.ListCities, data.ListGreetings, data.ListNewspapers, data.ListCompanies, data.ListHotels, data.ListJobs, data.ListPlacesToVisit,
            data.ListFashionBrands, data.ListTopics,
        ];
        // Each list needs first words, and it has second words exactly when its type is TWO_WORDS.
        // The comparison binds more tightly than the "and": a one-word list with second words
        // fails, and so does a TWO_WORDS list without any.
        Assert.All(samples, sample => Assert.True(sample.ListWords.Count > 0 && sample.ListSecondWords.Count > 0 == (sample.Type == ProceduralTextSample.SampleType.TWO_WORDS)));
        // A token has to be in lower case already, so "Big" fails and "big" passes, and one
        // without a synonym to offer fails as well.
        Assert.All(data.ListSynonyms, synonym => Assert.True(synonym.Token == synonym.Token.ToLowerInvariant() && synonym.ListSynonyms.Count > 0));
        // First and second words are checked as single words, not as the pairs they will form.
        // Synonyms, relationships and activities are added because they are drawn into texts too,
        // though they aren't among the samples above.
        return samples.SelectMany(sample => sample.ListWords.Concat(sample.ListSecondWords))
            .Concat(data.ListSynonyms.SelectMany(synonym => synonym.ListSynonyms))
            .Concat(data.ListPlotNpcRelationship).Concat(data.ListPlotActivities);
    }

    /// <summary>
    /// Gives the texts that conditions of one type compare with. What such a text means depends on
    /// the type: the id of a story for PREVIOUS_EVENT, of a choice for PREVIOUS_CHOICE, of a trait
    /// for TRAIT. The entry of RandomEvents picks the list to compare with accordingly, and asks
    /// that the story be unique or the choice saved for later.
    /// </summary>
    private static IEnumerable<string> ListConditions(RandomEvents data, RandomEventCondition.ConditionType type) =>
        data.ListEvents.SelectMany(story => story.ListConditions).Where(condition => condition.Type == type).Select(condition => condition.StringValue);

    /// <summary>A coach may have no skill tree, and never has what is one player's.</summary>
    private static IEnumerable<string> ListUnspendableRewards(RandomEvents data) =>
        data.ListEvents.SelectMany(story => story.ListChoices).SelectMany(choice => choice.ListRewards, (choice, reward) => (choice.Text, reward.RewardValueType))
            .Where(given => given.RewardValueType is RandomEventReward.RewardType.SKILL_POINTS or RandomEventReward.RewardType.MY_PLAYER_TP or RandomEventReward.RewardType.FP_CUSTOM_SHOE_TOKEN)
            .Select(given => $"{given.Text}: {given.RewardValueType}");

    /// <summary>"Will be remembered" stands beside them, and no other story ever comes back to them.</summary>
    private static IEnumerable<string> ListForgottenAnswers(RandomEvents data) =>
        from story in data.ListEvents
        where !ListConditions(data, RandomEventCondition.ConditionType.PREVIOUS_EVENT).Contains(story.Id)
        from choice in story.ListChoices
        where choice.ShouldSaveForLater && !ListConditions(data, RandomEventCondition.ConditionType.PREVIOUS_CHOICE).Contains(choice.ChoiceId)
        select choice.Text;

    /// <summary>
    /// The ids of traits that some answer gives as a reward. They are compared three ways: each
    /// must exist in WillData, each trait of WillData must be given by some answer, and a TRAIT
    /// condition may ask for none that nobody gives. A new trait therefore needs a change in both
    /// files.
    /// </summary>
    private static IEnumerable<string> ListGivenTraits(RandomEvents data) =>
        data.ListEvents.SelectMany(story => story.ListChoices).SelectMany(choice => choice.ListRewards)
            .Where(reward => reward.RewardValueType == RandomEventReward.RewardType.TRAIT).Select(reward => reward.TraitId);

    /// <summary>
    /// The ids of stories that an answer's rewards lead to; rewards that lead to none have null
    /// there and drop out. Each id must belong to a story of the same file that is marked as a
    /// follow-up, so a misspelt id and a forgotten mark both fail.
    /// </summary>
    private static IEnumerable<string> ListFollowUps(IEnumerable<RandomEvent> stories) =>
        stories.SelectMany(story => story.ListChoices).SelectMany(choice => choice.ListRewards).Select(reward => reward.RandomEventId).OfType<string>();

    /// <summary>
    /// A reaction is more than its message: what leaks to the press and what the player tweets are
    /// filled with the same names and are checked with it.
    /// </summary>
    private static IEnumerable<string> GetTexts(NpcMessage message) => [message.Message, .. message.ListLeakedPressMessages, .. message.ListPlayerTweetMessages];

    /// <summary>
    /// What one gem buys, with a TP counted as two of the soft currency: 100 soft and 50 TP for 10
    /// gems give (100 + 100) / 10 = 20. The 2.0 keeps the fraction, which whole numbers would cut
    /// off and so hide a small loss. Packs are compared with the next one in the file, so the order
    /// there matters.
    /// </summary>
    private static double GetValue(MpCityShopItem pack) => (pack.SoftCurrencyBonus + 2.0 * pack.TpCurrencyBonus) / pack.PriceHardCurrency;

    /// <summary>
    /// Adds up the bonuses of a pair of shoes over all ratings. The sum must be the number in
    /// ShoeBonuses at the rarity's place: the first rarity needs 3 in all and the fifth 25, no
    /// matter how the points are spread. A pair with 8 and 8 would fit the fourth, which needs 16.
    /// </summary>
    private static int CountBonuses(MyPlayerItem shoe) => Enumerable.Range(0, MyFranchisePlayer.RatingsCount).Sum(shoe.GetBonus);

    /// <summary>
    /// The stories of all sponsors and the generic ones as a single list. Ids must differ across
    /// both, and an answer in one may lead to a follow-up in the other. FpSjEventId is stricter: it
    /// must be found among the generic ones.
    /// </summary>
    private static IEnumerable<RandomEvent> ListStories(MyPlayerMetadata data) =>
        data.ListSponsors.SelectMany(sponsor => sponsor.ListRandomEvents).Concat(data.GenericRandomEvents.ListEvents);

    /// <summary>
    /// Both texts of each answer and then the story itself. The title isn't among them;
    /// RandomEvents checks its titles apart, as Plain, because they may not use the names that a
    /// story may.
    /// </summary>
    private static IEnumerable<string> GetTexts(RandomEvent story) => story.ListChoices.SelectMany(choice => new[] { choice.Text, choice.Consequence }).Append(story.Text);

    /// <summary>
    /// Success and failure are both included, though a coach sees one of them. The story's posts
    /// are left out, as they may use fewer names and have a line of their own in the table.
    /// </summary>
    private static IEnumerable<string> GetTexts(ExpeditionStory story) =>
        [story.Text, .. story.ListChoices.SelectMany(choice => new[] { choice.Label, choice.SuccessText, choice.FailureText })];

    /// <summary>
    /// Brings together all that is said during a chef's show. The lists share one place, so HOST or
    /// REWARD may be used at any moment of the evening.
    /// </summary>
    private static IEnumerable<string> GetShowTexts(StadiumData data)
    {
        StadiumChefData show = data.StadiumChefData;
        // Checked when the method is called, as it returns a query and doesn't yield: four or six
        // introductions fail before a single text is looked at.
        Assert.Equal(5, show.ListShowInitTexts.Count);
        // Good, medium and bad results are all read, and so are victory and defeat, so a mistake
        // in a rare ending is found without playing towards it. A new list of the show belongs in
        // this array.
        return new[]
        {
            show.ListShowInitTexts, show.ListShowMealIntros, show.ListShowMealSelectionTexts, show.ListShowResultIntros, show.ListShowResultBad,
            show.ListShowResultMedium, show.ListShowResultHigh, show.ListShowFinalWin, show.ListShowFinalLoss,
        }.SelectMany(texts => texts);
    }

    /// <summary>
    /// Pairs each trophy with each kind of monument it can become: three compatible types make
    /// three pairs, and each needs its own text. A pair without one is written out with both
    /// halves, so a failure tells which combination is missing. A trophy that fits no monument asks
    /// for nothing.
    /// </summary>
    private static IEnumerable<string> FindMonumentsWithoutText(StadiumData data) => data.ListSouvenirMetadatas
        .SelectMany(trophy => trophy.ListCompatibleTypes, (trophy, monument) => (trophy.Type, Monument: monument))
        .Where(pair => data.GetSouvenirTextMetadata(pair.Monument, pair.Type) is null)
        .Select(pair => pair.ToString());

    /// <summary>A legend may join any club, and none should have to tell two players of one surname apart.</summary>
    private static IEnumerable<string> FindLegendsWithNamesOfRookies(Dictionary<string, List<BasketballPlayer>> cities) => cities.Values
        .SelectMany(players => players)
        .Where(player => player.IsLegendary())
        .Select(player => player.Name)
        .Intersect(DataContainer.Instance.GetListLastNames().Concat(GameAssets.Get<ScoutingMetadata>().ListContinents.SelectMany(continent => continent.ListNames)));

    /// <summary>The coach chooses among three dishes, whatever the ingredient is.</summary>
    private static IEnumerable<string> FindRareIngredients(StadiumData data) => Enum.GetValues<StadiumFood.FoodIngredient>()
        .Where(ingredient => data.StadiumChefData.ListMeals.Count(meal => meal.ListIngredients.Contains(ingredient)) < 3)
        .Select(ingredient => ingredient.ToString());

    /// <summary>An idea may fail, but whoever tries one every year has more points than if he had kept them.</summary>
    private static IEnumerable<string> FindIdeasNotWorthTheirPrice(UniversityMetadatas data) => data.ListPolicies
        .Where(idea => idea.Type <= MyUniversityPolicy.PolicyType.BetFacilities && idea.ProbabilityToWork * idea.RewardValue <= 100 * idea.Price)
        .Select(idea => idea.Id);

    /// <summary>What shops sell, dishes look like and posters show is drawn.</summary>
    private static IEnumerable<string> FindMissingPictures(StadiumData data) => FindMissingPictures(data.ListShops.Select(shop => shop.Picture)
        .Concat(data.ListEvents.Select(show => show.Picture))
        .Concat(data.ListStadiumFood.Select(food => food.Picture).OfType<string>()));

    /// <summary>A club that has tried a play finds it on its chalkboard. Kicks aren't learnt.</summary>
    private static IEnumerable<string> FindMissingPictures(FootballGameStrategies data) => FindMissingPictures(data.ListOffenseStrategies
        .Where(strategy => strategy.Type is not (FootballGameStrategy.TypePunt or FootballGameStrategy.TypeFieldGoal))
        .Select(strategy => $"play.offense-{strategy.Id}")
        .Concat(data.ListDefenseStrategies.Select(strategy => $"play.defense-{strategy.Id}")));

    /// <summary>The drawing on the coach's board. Each side has ids of its own.</summary>
    private static string GetChalkPlay(BasketballGameStrategy strategy) => $"tactic.{(strategy.IsOffense ? "offense" : "defense")}-{strategy.Id}";

    /// <summary>
    /// What stands before the first dot names the scene file: "play.offense-3" is looked for in
    /// Art/Scenes/play.json. The name is searched with its quotation marks, so "play.offense-31"
    /// can't pass for "play.offense-3". The search reads the file as plain text, whatever the place
    /// of the name in it. A scene file that doesn't exist throws instead of being reported as a
    /// missing picture.
    /// </summary>
    private static IEnumerable<string> FindMissingPictures(IEnumerable<string> pictures) => pictures
        .Where(picture => !File.ReadAllText(GameAssets.GetFilePath($"Art/Scenes/{picture.Split('.')[0]}.json")).Contains($"\"{picture}\"", StringComparison.Ordinal));

    /// <summary>
    /// The events of all catalogues in one list, so ids must differ between catalogues as well as
    /// within them.
    /// </summary>
    private static IEnumerable<ProdigyRandomEvent> ListEvents(ProdigyMetadata data) => data.ListEventsMetadata.SelectMany(catalogue => catalogue.ListEvents);

    /// <summary>
    /// Used for the answers to events and for the ways to spend a summer, which have the same
    /// shape. The event's own title and text are added by the entry, because a summer has neither.
    /// </summary>
    private static IEnumerable<string> GetTexts(ProdigyRandomEventChoice choice) => [choice.Text, choice.Consequence];

    /// <summary>How each nickname came about; one that has no story of its own has its category's.</summary>
    private static IEnumerable<string> GetStories(PersonaNicknameCategory category) =>
        category.ListNicknames.Select(nickname => nickname.Text.Length == 0 ? category.Text : nickname.Text);

    /// <summary>What the biographies are filled with. A job follows "a".</summary>
    private static IEnumerable<string> GetBioWords(ScoutingMetadata data)
    {
        // The biography writes "a" before the job whatever it is, so "engineer" would read "a
        // engineer", while "teacher" fits. Every job needs at least one letter, as its first is
        // looked at.
        Assert.DoesNotContain(data.ListJobs, job => "aeiou".Contains(job[0]));
        // First and second halves of newspapers, books and teams are checked apart, each as a word
        // by itself. The entry wraps them with InsideChoice, as it does with the words of
        // ProceduralTextMetadata, and allows no names in them.
        return new[]
        {
            data.ListJobs, data.ListTeamSizes, data.ListCompanies, data.ListEpithets, data.ListFirstNewspapers, data.ListSecondNewspapers,
            data.ListFirstBooks, data.ListSecondBooks, data.ListFirstFakeTeams, data.ListSecondFakeTeams,
        }.SelectMany(words => words);
    }

    /// <summary>What scouts say of prospects. A prospect's potential is the index of his description.</summary>
    private static IEnumerable<string> GetProspectTexts(ScoutingMetadata data)
    {
        // The six lists go from the weakest players to the strongest. They are kept apart from the
        // other reports because their length matters as well as their words.
        List<string>[] descriptions =
        [
            data.ListDraftReportAwfulPlayers, data.ListDraftReportBadPlayers, data.ListDraftReportMediumPlayers,
            data.ListDraftReportGoodPlayers, data.ListDraftReportGreatPlayers, data.ListDraftReportAmazingPlayers,
        ];
        // Each list needs a text for the potentials 0 to 5. With five texts the best prospects
        // would reach past the end, and with six lists of six there are 36 descriptions in all.
        Assert.All(descriptions, list => Assert.Equal(6, list.Count));
        // The reports on single ratings may have any length, so they join after the count. A text
        // may hold several variants divided by bars: "fast|very fast" is cut into two, and each is
        // checked by itself, so the one gap that the entry allows is counted for each variant and
        // not for the whole line.
        return new[]
        {
            data.ListReportIntroductions, data.ListRatingReportLabel, data.ListRatingContactReports, data.ListRatingPowerReports,
            data.ListRatingSpeedReports, data.ListRatingPitchingReports, data.ListRatingCommandReports, data.ListRatingStrikeoutsReports,
            data.ListRatingDefenseReports, data.ListRatingBadAdjectives, data.ListRatingBelowAverageAdjectives, data.ListRatingGreatAdjectives,
        }.Concat(descriptions).SelectMany(texts => texts).SelectMany(text => text.Split('|'));
    }

    /// <summary>
    /// The two kinds of message that may use PLAYER. All others are checked with a list that lacks
    /// it, so a new kind of message about a player has to be named here before its text can mention
    /// him.
    /// </summary>
    private static bool IsAboutPlayer(AssistantMessage message) =>
        message.Type is AssistantMessage.AssistantType.LowMorale or AssistantMessage.AssistantType.ExpiringBigContract;

    /// <summary>Every decision pleases some of the voters and annoys others.</summary>
    private static IEnumerable<string> FindOneSidedDecisions(ElectionGameMetadatas data)
    {
        // One population serves for all decisions, so they are judged by the same voters.
        List<PopulationSample> voters = ElectionEngine.GeneratePopulation();
        // Effects that hit no voter are dropped first, as nobody would feel them. Of the rest
        // there must be both a rise and a fall: two rises leave one distinct value and are
        // reported, and so is a decision that touches no one, with none. The size of an effect
        // plays no part.
        return data.ListDecisions
            .Where(decision => decision.ListEffects.Where(effect => voters.Exists(effect.Hits)).Select(effect => effect.IsIncrease).Distinct().Count() < 2)
            .Select(decision => decision.Title);
    }

    /// <summary>On each moment of a play stand the same ten, who all belong to a team.</summary>
    private static IEnumerable<string> FindStrangers(OracleEvent play)
    {
        // Both teams together, sorted once and compared with each moment. The sorting makes the
        // order in which the players are listed unimportant, and the ordinal comparer gives the
        // same order on every computer.
        string[] players = [.. play.HomeTeam.Players.Concat(play.VisitorTeam.Players).Select(player => player.PlayerId).Order(StringComparer.Ordinal)];
        // Compares sorted ids one by one, so a moment fails if a player is missing, is listed
        // twice or belongs to neither team. It follows that the teams may list only those who are
        // on the court during the play, and no substitutes.
        return play.ListMoments
            .Where(moment => !moment.ListPlayers.Select(player => player.PlayerId).Order(StringComparer.Ordinal).SequenceEqual(players))
            .Select((_, index) => $"moment {index}");
    }

    /// <summary>The play has to stop before it tells the answer, which is one of four.</summary>
    private static bool IsUnanswerable(OracleGameSituation situation)
    {
        // Reads the play that the situation belongs to, because whether the question makes sense
        // depends on where the play is stopped and not on the question alone.
        OracleEvent play = situation.ReadEvent();
        // Any one of three faults is enough. Repeated answers count once, so three different ones
        // among four fail. The right answer is an index from 0 to 3. And the play must end later
        // once the coach has answered: stops at 12 and 15 pass, but 12 and 12 are reported,
        // because there would be nothing left to show.
        return situation.ListAnswers.Distinct().Count() != 4
            || situation.CorrectAnswer is < 0 or > 3
            || situation.GetEnd(play, hasAnswered: false) >= situation.GetEnd(play, hasAnswered: true);
    }

    /// <summary>
    /// The doubled braces write real ones, so "guard" becomes "{guard|}", a choice between the word
    /// and nothing. A word is tested this way because it may be drawn into the middle of such a
    /// choice, where a brace or bar of its own would be taken for part of it.
    /// </summary>
    private static string InsideChoice(string word) => $"{{{word}|}}";

    /// <summary>Only on these plays does the comment know who defended.</summary>
    private static IEnumerable<string> GetTexts(PressInterviews.Question question) =>
        question.ListAnswers.SelectMany(answer => new[] { answer.Text, answer.Note }).Append(question.Text);

    /// <summary>
    /// Divides the remarks between TwoPlayers and OnePlayer, so each is checked exactly once. A
    /// trigger that isn't in this list counts as one without a defender, and a new one whose
    /// remarks use DPLAYER must be added or they will fail.
    /// </summary>
    private static bool HasDefender(PersonaCourtSample sample) => sample.SampleTrigger
        is Trigger.DUNK or Trigger.STEALS or Trigger.BLOCKS or Trigger.MIDRANGE or Trigger.FAIL or Trigger.FOUL or Trigger.NOTHING;

    /// <summary>
    /// Greetings and farewells in one list, so the same sentence may not serve as both, nor for two
    /// occasions. That each occasion has something to say is checked apart, with the exceptions
    /// named in the table.
    /// </summary>
    private static IEnumerable<string> ListCoachWords(CoachWords data) => data.ListGreetings.Concat(data.ListFarewells).SelectMany(group => group.ListTexts);
}
