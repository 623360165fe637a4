/*
 * Leads a coach through the chapters of the rivalry story and checks what moves him on: titles,
 * days, defeats by the rival and the ten games of the challenge. The tests set a chapter on the
 * profile, call the storyline engine as a season would, and then read the chapter, the teams and
 * the inbox. Team and Rival are the first two clubs of one small league, and the letters are told
 * apart by their tags. Several tests rely on the order of the inbox, where the newest letter
 * stands last.
 */
namespace Vexa.Game.Tests.Narrative;

public sealed class StorylineTests : IDisposable
{
    /// <summary>
    /// Field initializers run in the order they are written, so the world exists before the league
    /// that is founded in it.
    /// </summary>
    private readonly TestWorld world = new();
    private readonly BasketballSeason season = SmallLeague.Found();
    private readonly BasketballStorylineEngine story = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Fetched from the container at each use, since a new save can bring another profile.
    /// </summary>
    private static PlayerProfile Player => DataContainer.Instance.GetPlayer()!;

    private BasketballTeam Team => season.ListTeams[0];

    private BasketballTeam Rival => season.ListTeams[1];

    /// <summary>
    /// The columns are the chapter, the coach's titles, whether the rivalry is on, the expected
    /// chapter, the money the rival gains, and titles the club won before him.
    /// </summary>
    [Theory]
    [InlineData(1, 0, true, 2, 0)]
    [InlineData(1, 1, true, 3, 10)]
    [InlineData(2, 1, true, 3, 0)]
    [InlineData(3, 2, true, 4, 20)]
    [InlineData(3, 2, false, 3, 0)]
    [InlineData(2, 3, true, 5, 0)]
    [InlineData(4, 3, true, 5, 0)]
    [InlineData(5, 4, true, 5, 0)]
    [InlineData(2, 1, true, 3, 0, 2)]
    public void Titles_open_the_first_chapters(int chapter, int titles, bool isRivalryOn, int newChapter, int bonus, int titlesBeforeHim = 0)
    {
        Player.StartNewChapter(chapter);
        int[] awards = [SportsTeam.AwardLeagueChampion, SportsTeam.AwardSecondTitle, SportsTeam.AwardThirdTitle];
        // There are only three awards, so Take gives three even where a case counts four titles.
        awards.Take(titlesBeforeHim + titles).ToList().ForEach(Team.AddAwardTitle);
        // Each title before his time is matched by a year the coach spent at the rival club. In
        // the last case the club has three titles but he has one, so chapter 3 is expected and not
        // 5, as three titles of his own would give.
        Player.ListTeamCoachedInCareerMode = [.. Enumerable.Repeat(Rival.Id, titlesBeforeHim)];
        DataContainer.Instance.SaveSeasonHistory<BasketHistory>(
            [.. Enumerable.Range(1, titlesBeforeHim + Math.Max(titles - 1, 0)).Select(year => new BasketHistory(year, Team.Id, true, 50, 32))]);
        double money = Rival.TeamMoney;
        if (titles > 0)
        {
            DataContainer.Instance.ListPastSeasons().ToList().ForEach(_ => Player.IncreaseSeasonsCount());
            // The most recent title belongs to the running season, which is why the history above
            // holds one year fewer than there are titles.
            season.ClosePlayoffs(Team.Id);
        }

        story.OnSeasonFinished(Player, Team, Rival, titles > 0, isRivalryOn);

        Assert.Equal((newChapter, bonus), (Player.CurrentChapter, Rival.TeamMoney - money));
    }

    [Fact]
    public void Each_letter_comes_once_and_on_its_day()
    {
        // Besides linking the two clubs in both directions, this sends the first rival letter,
        // which is why that subject is expected once more below than the daily calls bring.
        story.CreateNewRival(Player, Team, Rival);
        Assert.Equal((Rival.Id, Team.Id), (Team.RivalTeamId, Rival.RivalTeamId));

        SeasonConfig withoutPlot = new() { IsRivalryEnabled = false };
        for (int day = 1; day < 82; day++)
        {
            story.OnSeasonDayPassed(Player, Team, Rival, day, false, season.GetSeasonConfig());
            // The same day passes again with the rivalry switched off, and this second call must
            // add no letter.
            story.OnSeasonDayPassed(Player, Team, Rival, day, false, withoutPlot);
        }

        StorylineData data = GameAssets.Get<StorylineData>();
        Assert.Equal(GetSubjects(data.ListHiddenPlotMessages), GetSubjects(BasePostmanEngine.PlotTag));
        Assert.Equal([data.ListRivalMessages[0].Subject, .. GetSubjects(data.ListRivalMessages)], GetSubjects(BasePostmanEngine.RivalryTag));
        Assert.All(
            Career.Inbox.GetListAllMessages().Where(letter => letter.Tag == BasePostmanEngine.RivalryTag),
            letter => Assert.Equal(Rival.CoachName, letter.Sender));
    }

    [Theory]
    [InlineData(0, 4)]
    [InlineData(1, 3)]
    public void Nobody_laughs_at_the_trophy_case_of_a_club_that_was_champion_before_its_coach_came(int titles, int letters)
    {
        Player.StartNewChapter(2);
        // The award comes without any season in the coach's history. One of the four letters of
        // chapter 2 is then held back, although such a title doesn't count as his when chapters
        // are opened.
        Enumerable.Repeat(SportsTeam.AwardLeagueChampion, titles).ToList().ForEach(Team.AddAwardTitle);

        Enumerable.Range(1, 81).ToList().ForEach(day => story.OnSeasonDayPassed(Player, Team, Rival, day, false, season.GetSeasonConfig()));

        Assert.Equal(letters, GetSubjects(BasePostmanEngine.RivalryTag).Count());
    }

    [Fact]
    public void A_second_career_tells_the_beginning_in_other_words()
    {
        PlotMessage beginning = GameAssets.Get<StorylineData>().ListHiddenPlotMessages[0];
        // Each round is a new career with its own league, but the engine is shared. The beginning
        // alternates with its second telling, so the third career reads the first version again.
        string[] subjects = [.. Enumerable.Range(0, 3).Select(_ =>
        {
            DataContainer.Instance.AddNewSave();
            BasketballSeason league = SmallLeague.Found();
            story.SendPlotMessages(Player, league.ListTeams[0], beginning.Day);
            return Career.Inbox.GetListAllMessages()[^1].Subject;
        })];

        Assert.Equal([beginning.Subject, beginning.SecondTelling!.Subject, beginning.Subject], subjects);
    }

    [Fact]
    public void A_college_coach_gets_all_letters_of_a_year_in_his_short_season()
    {
        BasketballSeason college = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, SpecialSelectedGameMode = SeasonConfig.SpecialGameMode.College });
        for (int day = 0; day < college.DaysInSeason; day++)
        {
            // The days run only to the end of the college season, so the letters' days have to be
            // fitted to its length for the last ones to arrive.
            story.OnSeasonDayPassed(Player, college.ListTeams[0], college.ListTeams[1], day, false, college.GetSeasonConfig());
        }

        Assert.Equal(GetSubjects(GameAssets.Get<StorylineData>().ListRivalMessages), GetSubjects(BasePostmanEngine.RivalryTag));
    }

    [Fact]
    public void The_Zuzovas_take_over_the_rivals_club_on_the_thirteenth_day()
    {
        // The best free legend is signed by the coach's club first, so the rival must find
        // somebody else. The career points below serve to tell the two apart.
        BasketballPlayer known = BasketballDataContainer.Instance.GetExistingPlayers()[SportsTeam.FreeAgentsName].MaxBy(legend => legend.GetPlayerRating())!;
        Legends.Sign(season, Team, known);
        Player.StartNewChapter(5);
        Team.TeamMoney = 150;
        List<BasketballPlayer> before = [.. Rival.ListPlayers];

        story.OnSeasonDayPassed(Player, Team, Rival, 12, false, season.GetSeasonConfig());
        // Day 12 is still too early, which pins the takeover to day 13.
        Assert.Equal(5, Player.CurrentChapter);
        story.OnSeasonDayPassed(Player, Team, Rival, 13, false, season.GetSeasonConfig());

        // The rival's money becomes equal to the 150 that the coach's club has.
        Assert.Equal((6, 150.0), (Player.CurrentChapter, Rival.TeamMoney));
        BasketballPlayer special = Assert.Single(Rival.ListPlayers.Except(before));
        Assert.Equal((38, 8, 0.0, true), (special.Age, special.CurrentContract!.Duration, special.CurrentContract.Money, special.IsLegendary()));
        Assert.NotEqual(known.GetTotalPointsMade(), special.GetTotalPointsMade());
        Assert.Equal(Rival.CoachName, Career.Inbox.GetListAllMessages()[^1].Sender);
        // The takeover is lasting: a later change of coach doesn't replace the name.
        Rival.ChangeCoach("Somebody else");
        Assert.Contains("Zuzova", Rival.CoachName);

        // The best player of her club from now on, but not somebody who plays tricks and wears scarves.
        story.OnSeasonDayPassed(Player, Team, Rival, 47, false, season.GetSeasonConfig());
        Assert.Contains("wears a scarf", Career.Inbox.GetListAllMessages()[^1].Body);
        Assert.DoesNotContain(special.Name, Career.Inbox.GetListAllMessages()[^1].Body);
    }

    /// <summary>A strong rival needs only a few of the coach's defeats to grow, and each of them may be rubbed in once.</summary>
    [Fact]
    public void The_rival_grows_with_each_defeat_of_the_coach()
    {
        Player.StartNewChapter(6);
        List<BasketballPlayer> players = [.. Rival.ListPlayers];
        for (int game = 0; game < 200; game++)
        {
            // The second argument tells whether the coach won, so this loop is 200 defeats.
            Team.HasPlayedAgainstRival(true, false);
            story.OnSeasonDayPassed(Player, Team, Rival, 82, true, season.GetSeasonConfig());
        }

        // Starting from 20, each defeat adds 3, which makes 620 after 200 games.
        Assert.Equal(20 + 3 * 200, Player.ZuzovaReputation);
        Assert.True(Player.ZuzovaLevel > 20);
        Assert.Equal(GameAssets.Get<StorylineData>().ListZuzovaTauntMessages.Count, Player.ListReceivedZuzovaMessages.Distinct().Count());
        List<string?> legends = [.. Rival.ListPlayers.Except(players).Select(player => player.UniqueId)];
        Assert.NotEmpty(legends);
        // A legend may join the rival only once, however often the club grows.
        Assert.Equal(legends.Count, legends.Distinct().Count());

        for (int game = 0; game < 700; game++)
        {
            Team.HasPlayedAgainstRival(true, true);
            story.OnSeasonDayPassed(Player, Team, Rival, 82, false, season.GetSeasonConfig());
        }

        // The 700 wins use up the 620 points and the value ends at 0, not below.
        Assert.Equal(0, Player.ZuzovaReputation);
        // The wins also unlock the secrets 0 to 6, and none of them is listed twice.
        Assert.Equal(Enumerable.Range(0, 7), Player.ListUnlockedSecrets.Order());
    }

    [Fact]
    public void Whoever_keeps_beating_the_rival_is_called_to_the_last_chapter()
    {
        Player.StartNewChapter(6);
        story.OnSeasonFinished(Player, Team, Rival, false, true);
        story.OnSeasonFinished(Player, Team, Rival, false, true);
        // Two season ends lead to chapter 7 but no further while the coach has no wins over the
        // rival.
        Assert.Equal(7, Player.CurrentChapter);

        // The inclusive bound gives one win more than the required minimum.
        for (int win = 0; win <= GameAssets.Get<StorylineData>().RedezazavaMinRivalWinsToStart; win++)
        {
            Team.HasPlayedAgainstRival(true, true);
        }

        story.OnSeasonFinished(Player, Team, Rival, false, true);
        Assert.Equal((8, BasePostmanEngine.RedezazavaTag), (Player.CurrentChapter, Career.Inbox.GetListAllMessages()[^1].Tag));
    }

    [Theory]
    [InlineData(7)]
    [InlineData(8)]
    public void Where_nobody_can_offer_the_ten_games_the_rivalry_goes_on(int chapter)
    {
        Player.StartNewChapter(chapter);
        Player.IsZuzovaBeaten = true;

        // The baseball engine has no challenge to offer. A coach in chapter 7 stays there and one
        // in chapter 8 is taken back to it, even with the rival marked as beaten.
        new BaseballStorylineEngine().OnSeasonFinished(Player, Team, Rival, false, true);

        Assert.Equal(7, Player.CurrentChapter);
    }

    [Theory]
    [InlineData(5, false)]
    [InlineData(6, true)]
    public void Ten_games_decide_the_challenge(int wins, bool isWon)
    {
        Player.StartNewChapter(8);
        int points = Team.TrainingPoints;
        for (int game = 0; game < 10; game++)
        {
            // Asked before each game, so after zero to nine games the challenge must still be
            // open.
            Assert.False(story.HasFinishedRedezazavaChapter(Player));
            Player.PrepareRedezazavaChallenge();
            story.OnRedezazavaGameEnded(Player, Team, game < wins);
        }

        Assert.True(story.HasFinishedRedezazavaChapter(Player));
        Assert.Equal(isWon, Team.TrainingPoints > points);
        // Six wins of ten are needed. Five are a defeat, which leaves the coach in chapter 8
        // without training points.
        Assert.Equal((isWon ? 9 : 8, !isWon), (Player.CurrentChapter, story.HasLostRedezazavaChapter(Player)));
        story.RetryRedezazavaChapter(Player);
        // A retry resets the count of games only after a defeat; a won challenge keeps its ten.
        Assert.Equal(isWon ? 10 : 0, Player.GetRedezazavaGamesPlayed());
    }

    [Fact]
    public void What_follows_the_ten_games_is_told_from_its_beginning_whenever_they_end()
    {
        story.CreateNewRival(Player, Team, Rival);
        Player.StartNewChapter(BaseStorylineEngine.RedezazavaChapter + 1);
        // The story starts on day 60 and runs through the last 22 days of that year and nine full
        // years. Letters meant for earlier days must wait for their turn instead of being skipped
        // or sent out of order.
        for (int day = 60; day < 10 * 82; day++)
        {
            story.OnSeasonDayPassed(Player, Team, Rival, day % 82, false, season.GetSeasonConfig());
        }

        StorylineData data = GameAssets.Get<StorylineData>();
        Assert.Equal(GetSubjects(data.ListHiddenPlotMessages, 9), GetSubjects(BasePostmanEngine.PlotTag));
        Assert.Equal([data.ListRivalMessages[0].Subject, .. GetSubjects(data.ListRivalMessages, 9)], GetSubjects(BasePostmanEngine.RivalryTag));
    }

    /// <summary>
    /// The order of the data is kept, so comparing it with the inbox checks the sequence of the
    /// letters as well as their number.
    /// </summary>
    private static IEnumerable<string> GetSubjects(List<PlotMessage> letters, int chapter = 1) =>
        letters.Where(letter => letter.Chapter == chapter).Select(letter => letter.Subject);

    private static IEnumerable<string> GetSubjects(string tag) =>
        Career.Inbox.GetListAllMessages().Where(letter => letter.Tag == tag).Select(letter => letter.Subject);
}
