/*
 * Tests how random events are drawn, answered and remembered from one day to the next. Most tests
 * found a small league, play it forward with PlayUntil, and ask a RandomEvents catalogue for an
 * event through GetRandomEvent; some then answer it through EventAnswer.Apply and draw again to
 * see what the answer changed. The catalogue is either written in the test, so that few rules are
 * in play, or the game's own RandomEvents.OfCoach. Profile, engines and saved data are reached
 * through shared instances, so each test opens its own seeded TestWorld before it touches them.
 */
using static Vexa.Game.LifeSim.RandomEventCondition;

namespace Vexa.Game.Tests.LifeSim;

public class RandomEventTests
{
    /// <summary>
    /// Looked up at every use, so it is the player of the world that the running test has opened.
    /// Kept in a static field, it would carry one test's player into the next.
    /// </summary>
    private static PlayerProfile Profile => DataContainer.Instance.GetPlayer()!;

    /// <summary>
    /// The first choice leaves ShouldSaveForLater unset and yields null. The second yields a record
    /// with the ids of event and choice, and of the two tokens only BAND, because CITY is not in
    /// ListTokensToSave.
    /// </summary>
    [Fact]
    public void Only_a_choice_worth_remembering_is_kept_with_the_words_it_names()
    {
        using TestWorld world = new(seed: 1);
        RandomEvent randomEvent = new()
        {
            Id = "band",
            MapTokensAndValues = { ["BAND"] = "The Late Buzzers", ["CITY"] = "Omaha" },
            ListChoices =
            [
                new RandomEventChoice(),
                new RandomEventChoice { ShouldSaveForLater = true, ChoiceId = "signed", ListTokensToSave = ["BAND"] },
            ],
        };

        Assert.Null(randomEvent.OnChoicePicked(0));
        RandomEventSavedData? saved = randomEvent.OnChoicePicked(1);

        Assert.NotNull(saved);
        Assert.Equal(("band", "signed"), (saved.EventId, saved.ChoiceId));
        Assert.Equal([new KeyValuePair<string, string>("BAND", "The Late Buzzers")], saved.Tokens);
    }

    /// <summary>
    /// Day 3 is too early even at probability 100. On day 5 of the first season a probability of 1
    /// is enough, while the same day and probability in a second season give nothing, so the
    /// certainty belongs to new coaches only.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 100, false)]
    [InlineData(5, 1, 1, true)]
    [InlineData(5, 2, 1, false)]
    [InlineData(20, 2, 100, true)]
    public void A_new_coach_has_his_first_event_on_the_fifth_day(int day, int seasons, int probability, bool happens)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        PlayUntil(season, day);
        Profile.SeasonsCount = seasons;
        // The event has no conditions, so only day, season and probability can decide the outcome.
        RandomEvents catalogue = new() { ListEvents = [new() { Id = "rain" }] };

        Assert.Equal(happens, catalogue.GetRandomEvent(Profile, season, season.ListTeams[0], probability) is not null);
    }

    /// <summary>
    /// Every row is judged against the same state: day 20, streak W3, ten wins, ten losses and one
    /// league title. MAX_DAY 20 still holds on day 20, so that limit is inclusive. An even record
    /// is no winning record, and a streak of wins gives no losing streak of even 1.
    /// </summary>
    [Theory]
    [InlineData(ConditionType.WINNING_STREAK, 3, true)]
    [InlineData(ConditionType.LOSING_STREAK, 1, false)]
    [InlineData(ConditionType.WINNING_RECORD, 0, false)]
    [InlineData(ConditionType.TRAINING_POINTS, 501, false)]
    [InlineData(ConditionType.MAX_DAY, 20, true)]
    [InlineData(ConditionType.MIN_CUPS, 1, false)]
    public void An_event_happens_only_when_its_conditions_hold(ConditionType type, int value, bool happens)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        PlayUntil(season, 20);
        SportsTeamStats record = season.GetTeamStatsById(season.ListTeams[0].Id)!;
        record.Streak = "W3";
        record.Wins = record.Loses = 10;
        // A league title does not count as a cup: the MIN_CUPS row expects 1 to fail in spite of
        // it.
        season.ListTeams[0].AddAwardTitle(SportsTeam.AwardLeagueChampion);
        RandomEvents catalogue = new() { ListEvents = [new() { ListConditions = [new() { Type = type, Value = value }] }] };

        Assert.Equal(happens, catalogue.GetRandomEvent(Profile, season, season.ListTeams[0], 100) is not null);
    }

    /// <summary>
    /// The streak text can reach back beyond this season, so it counts only as far as the season's
    /// losses bear it out. L5 with one loss is a run of at most one, short of the 3 asked for; with
    /// three losses it is long enough.
    /// </summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void Losses_of_last_year_and_of_the_preseason_are_no_run_of_this_season(int losses, bool happens)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        SportsTeamStats record = season.GetTeamStatsById(season.ListTeams[0].Id)!;
        (record.Streak, record.Loses) = ("L5", losses);

        Assert.Equal(happens, new RandomEventCondition { Type = ConditionType.LOSING_STREAK, Value = 3 }.Holds(Profile, season, season.ListTeams[0]));
    }

    /// <summary>
    /// Covers both sources of events, the coach's catalogue and the franchise player's, as each has
    /// stories that go on in a follow-up.
    /// </summary>
    [Theory]
    [InlineData(false, "two_drill")]
    [InlineData(true, "two_letter")]
    public async Task An_answer_leads_on_to_an_event_that_happens_to_nobody_else(bool isFranchisePlayer, string id)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found(new SeasonConfig { Is16TeamsLeague = true, IsMyFranchisePlayerMode = isFranchisePlayer });
        BasketballTeam team = season.ListTeams[0];
        if (isFranchisePlayer)
        {
            BasketballPlayer rookie = MyPlayerEngine.GetInstance().PrepareTeamForNewPlayer(season, team, "Ibarra", "", 0);
            MyPlayerEngine.GetInstance().CreateFranchisePlayer(rookie, isChallengeMode: false, doesNotWantToManageStadium: false);
        }

        PlayUntil(season, 20);

        List<RandomEvent> catalogue = isFranchisePlayer ? MyPlayerEngine.GetInstance().MyPlayerMetadata.GenericRandomEvents.ListEvents : RandomEvents.OfCoach.ListEvents;
        // Apply returns the id of the event that the chosen answer leads to, here for the first
        // answer.
        string? next = await EventAnswer.Apply(season, team, catalogue.Find(story => story.Id == id)!.BeginOccurrence(), 0);

        RandomEvent? followUp = BetweenGames.FindEvent(next!);
        Assert.Equal(next, followUp?.Id);
        // The follow-up is the only candidate and the probability is 100, yet nothing is drawn: it
        // can be reached through its answer but not by chance.
        Assert.Null(new RandomEvents { ListEvents = [followUp!] }.GetRandomEvent(Profile, season, team, 100));
    }

    [Fact]
    public async Task Events_return_only_after_all_others_and_a_chain_keeps_its_names()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        PlayUntil(season, 20);
        BasketballTeam team = season.ListTeams[0];
        // Saving NameToken is what lets the later event use the same name; without it "farewell"
        // would have no stored name to take up.
        RandomEventChoice answer = new() { ChoiceId = "taught", ShouldSaveForLater = true, ListTokensToSave = [RandomEvent.NameToken] };
        RandomEvents catalogue = new()
        {
            ListEvents =
            [
                new() { Id = "rain" },
                new() { Id = "hook", IsUnique = true, Text = "NPC_RNAME sweeps.", ListChoices = [answer] },
                new() { Id = "farewell", IsUnique = true, Text = "NPC_RNAME retires.", ListConditions = [new() { Type = ConditionType.PREVIOUS_EVENT, StringValue = "hook" }], ListChoices = [new()] },
            ],
        };

        Dictionary<string, string> told = [];
        for (int i = 0; i < 3; i++)
        {
            RandomEvent happening = catalogue.GetRandomEvent(Profile, season, team, 100)!;
            // Add throws on a repeated id, so the three passes also prove that no event returns
            // while another is still untold.
            told.Add(happening.Id, happening.GetTransformedText(happening.Text, team));
            // "rain" has no choices, so there is no answer 0 to apply.
            if (happening.ListChoices.Count > 0)
            {
                await EventAnswer.Apply(season, team, happening, 0);
            }
        }

        Assert.Equal(told["hook"].Replace("sweeps", "retires", StringComparison.Ordinal), told["farewell"]);
        // "hook" and "farewell" are unique and used up, which leaves only "rain" to come round
        // again.
        Assert.Equal("rain", catalogue.GetRandomEvent(Profile, season, team, 100)!.Id);
    }

    [Theory]
    [InlineData("d4b50934-0be5-4dd8-8f25-8bbdb676117e", "dog_")]
    [InlineData("painting_start", "painting_portrait")]
    public async Task What_is_remembered_comes_back_before_anything_else_happens(string id, string next)
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        PlayUntil(season, 20);
        BasketballTeam team = season.ListTeams[0];
        team.AddTrainingPoints(100);
        RandomEvent story = RandomEvents.OfCoach.ListEvents.Find(story => story.Id == id)!.BeginOccurrence();
        // The same coach is put on the staff and into the story, so the person whom the story
        // names can also be found in the front office.
        MinorCoach painter = new();
        FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach = painter;
        story.SelectedNpc = painter;
        await EventAnswer.Apply(season, team, story, 0);

        // The whole catalogue is on offer here, so the continuation has to win against every other
        // event that could happen that day. Only the start of the id is compared.
        Assert.StartsWith(next, RandomEvents.OfCoach.GetRandomEvent(Profile, season, team, 100)!.Id, StringComparison.Ordinal);
    }

    [Fact]
    public async Task Who_has_made_a_bet_pays_for_it_himself_and_nobody_as_long_as_he_is_gone()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        PlayUntil(season, 20);
        BasketballTeam team = season.ListTeams[0];
        season.GetTeamStatsById(team.Id)!.Streak = "L3";
        RandomEvent bet = RandomEvents.OfCoach.ListEvents.Find(story => story.Id == "bet")!.BeginOccurrence();
        // The debt story is picked by the saved player its condition names, and stands alone in
        // its catalogue so that no other event can be drawn instead.
        RandomEvents debt = new() { ListEvents = [RandomEvents.OfCoach.ListEvents.Find(story => story.ListConditions.Exists(condition => condition.StringValue == "suit_player"))!] };
        BasketballPlayer gambler = team.ListPlayers[7];
        bet.SelectedPlayer = gambler;

        await EventAnswer.Apply(season, team, bet, 1);

        // Nine draws in a row must name the gambler, since a player picked at random from the
        // squad could be the right one once by luck.
        Assert.All(Enumerable.Range(0, 9), _ => Assert.Same(gambler, debt.GetRandomEvent(Profile, season, team, 100)!.SelectedPlayer));
        team.RemoveGivenPlayers([gambler]);
        Assert.Null(debt.GetRandomEvent(Profile, season, team, 100));
    }

    [Fact]
    public void A_new_name_is_for_somebody_who_has_none()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        PlayUntil(season, 20);
        BasketballTeam team = season.ListTeams[0];
        // Leaves exactly one player without a nickname, so the event has a single possible
        // subject. Once he is named too, nobody is left and the draw gives null.
        team.ListPlayers.ForEach(player => player.Nickname = player == team.ListPlayers[4] ? "" : "Matchbox");
        RandomEvents catalogue = new() { ListEvents = [RandomEvents.OfCoach.ListEvents.Find(story => story.Title == "A name for the loudspeaker")!] };

        Assert.Same(team.ListPlayers[4], catalogue.GetRandomEvent(Profile, season, team, 100)!.SelectedPlayer);
        team.ListPlayers[4].Nickname = "Windmill";
        Assert.Null(catalogue.GetRandomEvent(Profile, season, team, 100));
    }

    [Fact]
    public void A_year_of_events_reads_well_to_the_last_answer()
    {
        using TestWorld world = new(seed: 1);
        BasketballSeason season = SmallLeague.Found();
        BasketballTeam team = season.ListTeams[0];
        PlayUntil(season, 20);
        for (int i = 0; i < 60; i++)
        {
            RandomEvent happening = RandomEvents.OfCoach.GetRandomEvent(Profile, season, team, 100)!;
            // Four capitals in a row betray a token that was not replaced, such as COACH; braces,
            // brackets and bars betray a choice of words that was not resolved. Tokens of three
            // letters, such as OWN, slip through this pattern.
            Assert.All(
                happening.ListChoices.SelectMany(choice => new[] { choice.Text, choice.Consequence }).Append(happening.Text),
                text => Assert.DoesNotMatch("[A-Z]{4,}|[{}\\[\\]|]", happening.GetTransformedText(text, team)));
        }
    }

    /// <summary>
    /// Does nothing if the season has already reached the day. The loop ends only because FinishDay
    /// moves CurrentDay on.
    /// </summary>
    private static void PlayUntil(BasketballSeason season, int day)
    {
        while (season.CurrentDay < day)
        {
            SmallLeague.FinishDay(season);
        }
    }
}
