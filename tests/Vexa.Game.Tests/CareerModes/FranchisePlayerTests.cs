/*
 * Follows a franchise player's career through MyPlayerEngine: joining a club, game rewards,
 * purchases, the rival, and the handover to a child or to coaching. xUnit builds a new instance
 * per test, so the tests start from a fresh world and a 16-team season. Begin puts the newcomer
 * into the first club and has to run before calls that need a franchise player. ReachDay and End
 * then move the season to a day or through its playoffs. Much of the state sits behind shared
 * instances such as DataContainer and Career, which the tests read back after acting on the
 * season.
 */
using System.Text.RegularExpressions;

namespace Vexa.Game.Tests.CareerModes;

public sealed class FranchisePlayerTests : IDisposable
{
    /// <summary>
    /// Field initializers run in textual order, so the world has to be declared above the season
    /// that is founded in it.
    /// </summary>
    private readonly TestWorld world = new(seed: 1);
    private readonly BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = true });

    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    /// <summary>
    /// Evaluated at each use, so it yields the team that stands first at that moment. A test that
    /// needs the same club throughout keeps it in a local.
    /// </summary>
    private BasketballTeam Club => season.ListTeams[0];

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_newcomer_takes_a_place_and_nobody_is_lost()
    {
        // A copy, because Begin changes the club's own list.
        List<BasketballPlayer> before = [.. Club.ListPlayers];
        (MyFranchisePlayer player, BasketballPlayer rookie) = Begin();

        Assert.Equal(10, Club.ListPlayers.Count);
        Assert.Equal((rookie.Id, 250), (player.PlayerId, player.FranchisePoints));
        // Intersecting with the old squad leaves out free agents who had no club to begin with.
        // What remains must be the very players who are missing from the club.
        Assert.Equal(before.Except(Club.ListPlayers).ToHashSet(), season.GetFreeAgentsTeam().ListPlayers.Intersect(before).ToHashSet());
        // Ten places minus the newcomer's leave nine for the old squad, so a club of 12 would
        // release 3.
        Assert.Equal(before.Count - 9, season.GetFreeAgentsTeam().ListPlayers.Intersect(before).Count());
        Assert.All(Club.ListPlayers.CountBy(mate => mate.Position), place => Assert.InRange(place.Value, 1, 3));
        // Positions compare as numbers, so this counts everyone from power forward upwards.
        Assert.InRange(Club.ListPlayers.Count(mate => mate.Position >= BasketballPlayer.PositionPowerForward), 3, 5);
    }

    [Fact]
    public void Nobody_has_an_opinion_of_him_before_his_first_game()
    {
        (_, BasketballPlayer rookie) = Begin();
        // Zero stands for no opinion yet. Once he has a game, the lowest fans' score is 1.
        Assert.Equal((0, 0, 0), (MyPlayerEngine.GetApprovalCoachScore(season, rookie), MyPlayerEngine.GetApprovalTeammatesScore(rookie), Engine.GetApprovalFansScore(rookie)));

        rookie.InitialGames = 1;
        Assert.InRange(Engine.GetApprovalFansScore(rookie), 1, 100);
    }

    /// <summary>
    /// Guards and centers are given different shooting below, yet both must get the same range of
    /// scores. A comparison with the whole league would put an average center far too low.
    /// </summary>
    [Theory]
    [InlineData(BasketballPlayer.PositionPointGuard)]
    [InlineData(BasketballPlayer.PositionCenter)]
    public void His_coach_compares_him_with_those_who_play_where_he_does(int position)
    {
        foreach (BasketballPlayer other in season.ListTeams.SelectMany(team => team.ListPlayers))
        {
            // The same game for everybody leaves shooting as the difference: 50 of 100 for most,
            // 30 of 100 for centers.
            other.FinishGame(hasTeamWon: true, wasPlaying: true, 20, isStarter: true, null);
            (other.SeasonFieldGoalsAttempts, other.SeasonFieldGoalsMade) = (100, other.IsCenter() ? 30 : 50);
        }

        BasketballPlayer player = Club.ListPlayers.First(mate => mate.Position == position);
        int asGoodAsTheOthers = MyPlayerEngine.GetApprovalCoachScore(season, player);
        // Halves his own baskets, 50 to 25 or 30 to 15, while those he is compared with keep
        // theirs.
        player.SeasonFieldGoalsMade /= 2;

        Assert.InRange(asGoodAsTheOthers, 70, 80);
        // The score falls low but stays above 0, the value for a player without games.
        Assert.InRange(MyPlayerEngine.GetApprovalCoachScore(season, player), 1, 10);
    }

    [Fact]
    public void A_good_game_pays_more_and_the_sponsor_pays_in_each_that_deserves_it()
    {
        (MyFranchisePlayer player, BasketballPlayer rookie) = Begin();
        MyPlayerSponsor sponsor = Engine.MyPlayerMetadata.ListSponsors[0];
        Engine.SignWithSponsor(sponsor);
        // Two missed shots and nothing else: the baseline for the pay, and too little for the
        // sponsor.
        int quiet = Play(new BasketGameStats { TwoPointsFGAttempts = 2 });
        Assert.Equal(0, player.SponsorReward0Count);

        // Fifteen two-pointers make 30 points, and with 12 assists and 12 rebounds that is a
        // triple-double.
        BasketGameStats great = new() { TwoPointsFGAttempts = 20, TwoPointsFGMade = 15, Assists = 12, DefensiveRebounds = 12, Steals = 5, Blocks = 5 };
        int first = Play(great);
        int second = Play(great);

        Assert.True(first > quiet * 3, $"{first} after a great game, {quiet} after a quiet one");
        // The first reward is counted again in the second game, so it is not a one-time payment.
        // The other reward's condition is not met by this line.
        Assert.Equal((2, 0), (player.SponsorReward0Count, player.SponsorReward1Count));
        Assert.True(first >= second);
        Assert.NotEmpty(player.ListUnlockedBadges);

        // Returns what the game paid, as the difference in his points around OnGameEnd.
        int Play(BasketGameStats line)
        {
            int before = player.FranchisePoints;
            Engine.OnGameEnd(season, rookie, line, Club);
            return player.FranchisePoints - before;
        }
    }

    [Fact]
    public void What_he_buys_costs_its_price_once_and_is_worn_on_the_floor()
    {
        (MyFranchisePlayer player, BasketballPlayer rookie) = Begin();
        MyPlayerItem shoe = Engine.MyPlayerMetadata.MyPlayerItems.ListItems.Find(item => item.Rarity == MyPlayerItem.ItemRarity.Epic && item.ShootingBonus > 0)!;
        // He starts with 250 points, too few for an epic pair, and the refusal must not unlock a
        // badge.
        Assert.False(Engine.BuyItem(season, shoe, hasDeal: false, withShoeCurrency: false));
        Assert.Empty(player.ListUnlockedBadges);

        // The 250 he has plus the price plus 50 leave 300 once the price is taken a single time.
        player.AddTrainingPoints(shoe.GetPrice(false) + 50, "test");
        // Read before the purchase, since buying also puts the pair on and thereby raises the
        // season player's own average.
        double points = rookie.BasePointsPerGame;
        Assert.True(Engine.BuyItem(season, shoe, hasDeal: false, withShoeCurrency: false));
        Assert.False(Engine.BuyItem(season, shoe, hasDeal: false, withShoeCurrency: false));
        Assert.Equal((300, shoe.Id), (player.FranchisePoints, player.CurrentItemId));
        Assert.NotEmpty(player.ListUnlockedBadges);
        Assert.Equal(player.ShootingRating + shoe.ShootingBonus, player.GetTotalShootingRating());
        Assert.True(rookie.BasePointsPerGame > points);
    }

    [Fact]
    public void Only_who_watched_congratulates_and_never_the_rival()
    {
        (MyFranchisePlayer player, BasketballPlayer rookie) = Begin();
        // Index 0 is the newcomer himself, and 1 to 3 are the first players of the second, third
        // and fourth teams.
        BasketballPlayer[] colleagues = [rookie, .. season.ListTeams.Skip(1).Take(3).Select(team => team.ListPlayers[0])];
        player.RivalPlayerId = colleagues[2].Id;
        player.ListCustomFriends.AddRange(colleagues.Select(colleague => new MyPlayerFriend { Id = colleague.Id, PlayerId = colleague.Id }));

        for (int win = 0; win < 20; win++)
        {
            // The second team is the one in this game, which rules out colleague 1. The newcomer
            // does not congratulate himself and colleague 2 is the rival, so colleague 3 has to
            // write all 20 letters.
            Engine.OnWinPostMessage(season.ListTeams[1], rookie);
        }

        Assert.All(Engine.GetInboxMessages(), message => Assert.Equal(colleagues[3].Id, message.TagId));
        Assert.Equal(20, Engine.GetInboxMessages().Count);
    }

    [Fact]
    public void The_rival_turns_up_on_his_day_or_later_and_only_once()
    {
        (MyFranchisePlayer player, BasketballPlayer rookie) = Begin();
        BasketGameStats line = new() { TwoPointsFGAttempts = 2 };
        // A game before the introduction season and day must not bring the rival.
        Engine.OnGameEnd(season, rookie, line, Club);
        Assert.Null(player.RivalPlayerId);

        rookie.SeasonsCount = Engine.MyPlayerMetadata.RivalIntroductionSeason;
        // Nine days late on purpose: the day is a lower bound, so a career that had no game on the
        // exact day still meets him.
        ReachDay(Engine.MyPlayerMetadata.RivalIntroductionDay + 9);
        Engine.OnGameEnd(season, rookie, line, Club);
        string? rival = player.RivalPlayerId;
        // Another game with the conditions still met must neither replace the rival nor add a
        // second one.
        Engine.OnGameEnd(season, rookie, line, Club);

        Assert.NotNull(rival);
        Assert.Equal(rival, player.RivalPlayerId);
        Assert.Equal((Engine.MyPlayerMetadata.RivalName, 0.0), (season.GetPlayerById(rival)?.Name, season.GetPlayerById(rival)?.PlayedGames));
        // The letter must carry the player's own name, which Begin has set.
        Assert.Contains(Engine.GetInboxMessages(), letter => letter.Body.Contains("Milo", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public async Task The_rival_writes_after_the_season_and_knows_who_has_won_it(int champion)
    {
        (MyFranchisePlayer player, BasketballPlayer rookie) = Begin();
        // One season past the introduction season, so the rival may appear at the next game
        // without waiting for his day.
        rookie.SeasonsCount = Engine.MyPlayerMetadata.RivalIntroductionSeason + 1;
        // Brings the rival into the league. The lookup of his club below depends on it.
        Engine.OnGameEnd(season, rookie, new BasketGameStats { TwoPointsFGAttempts = 2 }, Club);
        BasketballTeam rivalsClub = season.GetPlayerTeamById(player.RivalPlayerId!)!;
        BasketballTeam third = season.ListTeams.First(team => team != Club && team != rivalsClub);
        // The index selects the champion here and the matching texts below: 0 is the player's
        // club, 1 the rival's, 2 a club of neither.
        string championId = new[] { Club, rivalsClub, third }[champion].Id;
        End(season.GetTeamById(championId)!);

        await NextSeason.Open(season);

        MyPlayerMetadata texts = Engine.MyPlayerMetadata;
        List<string> expected = new[] { texts.RivalCoachChampionMessages, texts.RivalChampionMessages, texts.RivalSeasonEndMessages }[champion];
        string letter = Engine.GetInboxMessages()[^1].Body;
        // Placeholders are filled in before sending, so the template becomes a pattern. Escaping
        // comes first to keep punctuation literal, and then the placeholders turn into wildcards:
        // "Hi COACH." becomes "^Hi\ .+\.$".
        Assert.Contains(expected, text => Regex.IsMatch(letter, "^" + Regex.Replace(Regex.Escape(text), "CITY2?|COACH2?", ".+") + "$"));
    }

    /// <summary>
    /// A name without a suffix gets Jr., and after that the suffix counts on: Jr. to III, III to
    /// IV.
    /// </summary>
    [Theory]
    [InlineData("Milo Vance", "Milo Vance Jr.")]
    [InlineData("Milo Vance Jr.", "Milo Vance III")]
    [InlineData("Milo Vance III", "Milo Vance IV")]
    public void A_child_begins_with_a_little_of_what_the_parent_could(string parentName, string childName)
    {
        (MyFranchisePlayer parent, BasketballPlayer retiring) = Begin(parentName);
        (parent.ShootingRating, parent.Shooting3Rating, parent.ReboundsRating, parent.PassingRating, parent.DefenseRating) = (80, 75, 70, 60, 65);
        parent.AddItemToCollection("shoe");
        // A long career stands in the profile, and still the child must get the event of a first
        // season further down.
        DataContainer.Instance.GetPlayer()!.SeasonsCount = 20;

        MyFranchisePlayer child = Engine.PlayWithChild(season, Club);

        BasketballPlayer newcomer = Engine.GetPlayerFromSeason(season)!;
        Assert.Equal((childName, 1051), (newcomer.Name, child.FranchisePoints));
        // The parent's ratings run from 60 to 80, but the child starts with the same small value
        // in all of them.
        Assert.All(Enumerable.Range(0, MyFranchisePlayer.RatingsCount), index => Assert.Equal(8, child.GetRatingByIndex(index)));
        Assert.Equal(["shoe"], child.ListOwnedItems);
        Assert.Equal("shoe", child.CurrentItemId);
        Assert.DoesNotContain(season.ListTeams, team => team.ListPlayers.Contains(retiring));
        // The profile has to follow the child to his club, or the career would go on with the
        // wrong team.
        Assert.Equal(DataContainer.Instance.GetPlayerTeamId(), season.GetPlayerTeamById(newcomer.Id)?.Id);

        // His first season has the same story as his parent's.
        newcomer.UpdatePlayerAfterSeason(fromPreSeason: false);
        ReachDay(Engine.MyPlayerMetadata.GenericRandomEvents.FpSjEventDay);
        Assert.Equal(Engine.MyPlayerMetadata.GenericRandomEvents.FpSjEventId, Engine.GetRandomEvent(DataContainer.Instance.GetPlayer()!, season, (BasketballTeam)Career.Team)?.Id);
    }

    [Fact]
    public void Franchise_points_of_a_pass_wait_while_a_former_player_coaches()
    {
        Begin();
        // The same step is takeable while he plays and not once he coaches, so the answer depends
        // on the current career and not on the step alone.
        BattlePassStep step = new() { Type = BattlePassStep.RewardType.FpPoints, FranchisePoints = 500 };
        Assert.True(PassOffice.CanTake(step));

        Engine.EndCareer(season, Successor.Coach);

        Assert.False(PassOffice.CanTake(step));
    }

    [Fact]
    public void Whoever_becomes_a_coach_is_greeted_as_one_and_hears_the_story_from_its_beginning()
    {
        Begin();
        PlayerProfile profile = DataContainer.Instance.GetPlayer()!;
        // Simulates a story well under way. If these marks survived the change, the coach's first
        // message would count as already sent.
        profile.StartNewChapter(2);
        profile.LastSentPlotMessageId = profile.LastSentRivalMessageId = 204;

        Engine.EndCareer(season, Successor.Coach);

        Assert.Single(Career.Inbox.GetListAllMessages(), letter => letter.Tag == BasePostmanEngine.TutorialTag);
        PlotMessage first = GameAssets.Get<StorylineData>().ListHiddenPlotMessages[0];
        ((BaseStorylineEngine)Career.Storyline).SendPlotMessages(profile, Club, first.Day);
        // The first message went out and replaced the 204, so the story began anew.
        Assert.Equal(first.Id, profile.LastSentPlotMessageId);
    }

    [Theory]
    [InlineData(false, 600)]
    [InlineData(true, 300)]
    public void A_short_season_asks_for_half_of_a_seasons_total(bool isShort, int points)
    {
        (MyFranchisePlayer player, BasketballPlayer rookie) = Begin();
        season.GetSeasonConfig().IsShortSeason = isShort;
        MyPlayerSponsor sponsor = Engine.MyPlayerMetadata.ListSponsors.Find(sponsor => sponsor is { UnlockCondition: MyPlayerBadge.UnlockCondition.SeasonTotalPoints, UnlockConditionValue: 600 })!;

        // The spaces around the number keep it from matching inside a longer one.
        Assert.Contains($" {points} ", sponsor.GetUnlockConditionCompleteLabel(), StringComparison.Ordinal);
        // Baskets count two points each: for 600, 299 baskets give 598 and fail, while 300 reach
        // it. In a short season 149 give 298 and 150 give 300.
        Assert.False(IsInterestedAfter(points / 2 - 1));
        Assert.True(IsInterestedAfter(points / 2));

        bool IsInterestedAfter(int baskets)
        {
            rookie.SeasonFieldGoalsMade = baskets;
            return MyPlayerEngine.CheckIfConditionIsUnlocked(player, rookie, sponsor.UnlockCondition, sponsor.UnlockConditionValue, null);
        }
    }

    /// <summary>
    /// Both successors are tried with the career ended before the season closes and with the choice
    /// handed to the closing itself. The records must come out the same.
    /// </summary>
    [Theory]
    [InlineData(Successor.Child, false)]
    [InlineData(Successor.Coach, false)]
    [InlineData(Successor.Child, true)]
    [InlineData(Successor.Coach, true)]
    public async Task His_last_season_is_written_down_for_him_and_his_club(Successor successor, bool hasLeftEarly)
    {
        (_, BasketballPlayer player) = Begin();
        PlayerProfile profile = DataContainer.Instance.GetPlayer()!;
        // Held in a local because the checks after the closing must concern the club he played
        // for.
        BasketballTeam club = Club;
        string coach = club.CoachName = "Whitlock";
        player.FinishGame(hasTeamWon: true, wasPlaying: true, 20, isStarter: true, null);
        (player.Age, player.SeasonFieldGoalsMade) = (41, 50);
        player.ListTitles.AddRange([BasketballPlayer.TitleMvp, BasketballPlayer.TitleMvp]);
        season.MvpPlayerId = player.Id;
        // The season's wins and the coach's total are set alike, so the checks can tell a kept
        // total of 61 from one reset to 0.
        season.GetTeamStatsById(club.Id)!.Wins = club.OverallWins = 61;
        End(club);
        if (hasLeftEarly)
        {
            // As careers were stored that an older version has led to this point.
            Engine.EndCareer(season, successor);
        }

        // A career that has already ended has had its successor chosen, so no choices are passed.
        ClosedSeason closed = await SeasonClosing.Close(season, hasLeftEarly ? null : new SeasonChoices(Successor: successor));

        Assert.Null(closed.Outcome.Failure);
        BasketHistory year = Assert.Single(DataContainer.Instance.GetSeasonHistory<BasketHistory>());
        // He has left the teams by the time this is read, so his name and club must be recorded
        // even for a player no longer on a roster.
        Assert.Equal(("Milo Vance", club.Id, 61), (year.MvpName, year.MvpAndTeamId?.Item2, year.CoachWins));
        Assert.Equal(("Milo Vance", club.Id), (year.ScoringChampionName, year.ScoringChampionAndTeamId?.Item2));
        Assert.Equal(club.Id, profile.GetTeamIdOf(1));
        Assert.DoesNotContain(season.ListTeams, team => team.HasPlayer(player));
        // Holds trivially for a child. A player who becomes coach must be among the retired
        // numbers.
        Assert.True(successor == Successor.Child || RetiredNumbers.List().Exists(former => former.Id == player.Id));
        Assert.Equal(successor == Successor.Coach, Career.Mode.LeadsClub);
        // As coach he replaces the old one and starts without wins. With a child, the old coach
        // keeps his name and his 61.
        Assert.Equal(successor == Successor.Coach ? ("Milo Vance", 0) : (coach, 61), (club.CoachName, club.OverallWins));
        // Nobody plays for a coach's franchise, so no player is found and the name is null.
        Assert.Equal(successor == Successor.Child ? "Milo Vance Jr." : null, Engine.GetPlayerFromTeam((BasketballTeam)Career.Team)?.Name);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_clubs_of_a_careers_first_seasons_are_noted_later(bool isChildPlaying)
    {
        (_, BasketballPlayer player) = Begin();
        PlayerProfile profile = DataContainer.Instance.GetPlayer()!;
        (BasketballTeam first, BasketballTeam second) = (Club, season.ListTeams[1]);
        // Stores the first season under the first club before the move. This record is where the
        // earlier club can be found later.
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(season, 1, first.Id);
        first.RemoveGivenPlayers<BasketballPlayer>([player]);
        second.AddNewPlayer(player);
        (profile.TeamId, profile.SeasonsCount) = (second.Id, 2);
        if (isChildPlaying)
        {
            player.ListTitles.AddRange([BasketballPlayer.TitleMvp, BasketballPlayer.TitleMvp]);
            Engine.PlayWithChild(season, second);
            // The child's club is read back from the career, not assumed to be the one passed in.
            second = (BasketballTeam)Career.Team;
        }

        season.ApplyChoices(new SeasonChoices());

        // The clubs come in the order of the seasons, the stored one first and the current one
        // after it.
        Assert.Equal([first.Id, second.Id], profile.ListTeamCoachedInCareerMode);
    }

    [Fact]
    public void The_last_college_game_is_played_by_a_copy()
    {
        (_, BasketballPlayer rookie) = Begin();
        // The whole player as text, so a change to any serialized value would show in the
        // comparison below.
        string before = JsonConverter.ToJson(rookie);
        MyPlayerCollegeCup cup = new();
        cup.GenerateTeams(season, GameAssets.Get<ScoutingMetadata>());
        List<BasketballGameDay> days = cup.GenerateGameDays<BasketballGameDay, BasketballGameScore>();

        BasketballTeam own = cup.GetCoachTeam<BasketballTeam>()!;
        // The copy keeps the player's Id, so it can be looked up by it, and it bears the title
        // without the season's player being touched.
        Assert.Contains(BasketballPlayer.TitleAllStar, own.GetBasketballPlayerById(rookie.Id)!.ListTitles);
        Assert.Equal(before, JsonConverter.ToJson(rookie));
        Assert.Contains(Assert.Single(days).GetListGameScores(), game => game.HomeTeamId == own.Id || game.VisitorTeamId == own.Id);
    }

    [Fact]
    public void His_first_season_has_its_story_and_other_days_have_theirs()
    {
        Begin().Player.SponsorId = Engine.MyPlayerMetadata.ListSponsors[0].Id;
        PlayerProfile profile = DataContainer.Instance.GetPlayer()!;
        // The story below belongs to the first season, and the day has to be reached as well.
        profile.SeasonsCount = 1;
        ReachDay(Engine.MyPlayerMetadata.GenericRandomEvents.FpSjEventDay);
        RandomEvent? first = Engine.GetRandomEvent(profile, season, Club);
        Assert.Equal(Engine.MyPlayerMetadata.GenericRandomEvents.FpSjEventId, first?.Id);

        // Marked as had, the event no longer takes precedence and the draws below can bring other
        // stories.
        profile.ListUniqueEvents.Add(first!.Id);
        // A draw may yield nothing, and OfType drops those nulls. Between 15 and 60 stories in 400
        // draws means roughly 4 to 15 percent.
        List<RandomEvent> others = [.. Enumerable.Range(0, 400).Select(_ => Engine.GetRandomEvent(profile, season, Club)).OfType<RandomEvent>()];
        Assert.InRange(others.Count, 15, 60);
        // No story may repeat among the first fifteen, although the profile is not updated between
        // draws.
        Assert.Distinct(others.Take(15).Select(story => story.Id));
    }

    /// <summary>
    /// Decides the playoffs without playing them. The finalists and the champion's four wins are
    /// written after Start and before Finish, so that Finish finds a decided final. The other
    /// finalist is simply the first other team.
    /// </summary>
    private void End(BasketballTeam champion)
    {
        Playoffs.Start(season);
        season.ListPlayoffsFinaleTeamIds.AddRange([champion.Id, season.ListTeams.First(team => team != champion).Id]);
        season.GetTeamStatsById(champion.Id)!.PlayoffsWins = 4;
        Playoffs.Finish(season);
    }

    /// <summary>
    /// Finishes whole days until the given one is current. If that day has already come, nothing
    /// happens, as the season cannot go back.
    /// </summary>
    private void ReachDay(int day)
    {
        while (season.CurrentDay < day)
        {
            SmallLeague.FinishDay(season);
        }
    }

    /// <summary>
    /// The club must first make room and take in the rookie, because the franchise player is
    /// created from him. The two objects are tied by the rookie's Id and hold different things:
    /// points, items and ratings here, season statistics there.
    /// </summary>
    private (MyFranchisePlayer Player, BasketballPlayer Rookie) Begin(string name = "Milo Vance")
    {
        BasketballPlayer rookie = Engine.PrepareTeamForNewPlayer(season, Club, name, "", 0);
        return (Engine.CreateFranchisePlayer(rookie, isChallengeMode: false, doesNotWantToManageStadium: false), rookie);
    }
}
