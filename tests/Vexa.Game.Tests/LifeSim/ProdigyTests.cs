/*
 * Lives through the career of a prodigy, from creation to the day he joins the coach's team. Games
 * fall due by the clock, and PlayDueGames catches up on them; between games points go into
 * training, skills and shop items, and random events are answered. StoppedClock holds the time, so
 * a test moves it on by hand and knows how many games to expect. The long test runs four such
 * years, with the game closed and opened on the way.
 */
namespace Vexa.Game.Tests.LifeSim;

public sealed class ProdigyTests
{
    /// <summary>
    /// A real Monday, so five days later is a Saturday, which the shop test relies on.
    /// </summary>
    private static readonly DateTimeOffset Monday = new(2031, 3, 3, 9, 0, 0, TimeSpan.Zero);

    private static ProdigyEngine Engine => ProdigyEngine.GetInstance();

    private static ProdigyCharacter Prodigy => Engine.GetCharacter()!;

    /// <summary>
    /// The first game is due five minutes after creation, the next ones two hours apart. Five hours
    /// overdue means games at 0, 2 and 4, with the next in one hour. After 72 hours only 12 of the
    /// missed games are played, and the count starts afresh from now. A clock set far back plays
    /// nothing and still leaves at most two hours to wait.
    /// </summary>
    [Theory]
    [InlineData(-0.1, 0, 0.1)]
    [InlineData(0.5, 1, 1.5)]
    [InlineData(5, 3, 1)]
    [InlineData(72, 12, 2)]
    [InlineData(-2000, 0, 2)]
    public void Games_are_played_on_the_players_clock_even_while_the_game_is_closed(double hoursOverdue, int games, double hoursToNext)
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 1, clock);
        SmallLeague.Found();
        ProdigyCharacter character = Engine.CreateCharacter(0, " Milo ", "Vance ");
        // Blanks around the names are cut off.
        Assert.Equal(("Milo", "Vance", 2), (character.FirstName, character.Name, character.Skill1));

        clock.Now = Monday.AddMinutes(5).AddHours(hoursOverdue);
        Assert.Equal(games, Engine.PlayDueGames(character));

        Assert.Equal(games, character.SeasonGames);
        Assert.Equal(hoursToNext, (character.NextGameTime - clock.GetLocalNow().DateTime).TotalHours, 2);
    }

    [Fact]
    public void Rare_things_come_to_the_shop_as_often_as_their_figures_say()
    {
        using TestWorld world = new(seed: 1);
        ProdigyMetadata metadata = Engine.ProdigyMetadata;
        const int draws = 50_000;
        // With 50,000 draws the shares settle close to the true rates, so the margins below can be
        // narrow.
        List<ProdigyEquipment.EquipmentRarity> drawn = [.. Enumerable.Range(0, draws).Select(_ => metadata.DrawRarity())];

        Assert.Equal(metadata.DropRateLegendary, 100.0 * drawn.Count(rarity => rarity == ProdigyEquipment.EquipmentRarity.LEGENDARY) / draws, 0.3);
        // Compared with everything that isn't common, so the uncommon rate includes the rarer
        // kinds as well.
        Assert.Equal(metadata.DropRateUncommon, 100.0 * drawn.Count(rarity => rarity != ProdigyEquipment.EquipmentRarity.COMMON) / draws, 0.9);
    }

    [Fact]
    public async Task A_keen_prodigy_grows_up_in_four_years_and_joins_with_whoever_shares_his_life()
    {
        StoppedClock clock = new(Monday);
        using TestWorld world = new(seed: 1, clock);
        SmallLeague.Found();
        Engine.CreateCharacter(2, "Milo", "Vance", "face/his");
        List<int> wins = [];
        for (int year = 0; year < 4; year++)
        {
            int won = 0;
            while (!Engine.IsYearOver(Prodigy))
            {
                // Two hours are exactly the gap between games, so one game is due each time.
                clock.Now = clock.Now.AddHours(2);
                Assert.Equal(1, Engine.PlayDueGames(Prodigy));
                won += Prodigy.LastGameResult!.HasPlayerWon() ? 1 : 0;
                SpendAll(Prodigy);
                LiveThrough(ProdigyEventsMetadatas.GenerateEventIfNeeded(Engine.ProdigyMetadata, Prodigy));
                // Closes the game in the middle of the third year. Prodigy is read from the engine
                // at each use, so the loop goes on with whatever was loaded.
                if (year == 2 && Prodigy.GamesPlayedThisSeason == 40)
                {
                    Reopen();
                }
            }

            wins.Add(won);
            // The first year ends with the choice of a university, which sets level and games
            // back; the next two end with a summer. After the fourth nothing follows, because he
            // is grown up by then.
            if (year == 0)
            {
                UniversityMetadata university = ProdigyEngine.DrawUniversities()[^1];
                Engine.GoToUniversity(Prodigy, university);
                Assert.Equal((university.Name, 1, 0), (Prodigy.University, Prodigy.Level, Prodigy.GamesPlayedThisSeason));
            }
            else if (year < 3)
            {
                Engine.SpendSummer(Prodigy, Engine.DrawSummers(Prodigy)[^1]);
            }
        }

        // Raised so that the girlfriend is close enough to come along as his love relationship.
        Prodigy.AddLoveLevel(3);
        // Kept for the comparisons below, since the engine has no character left once he has
        // joined.
        ProdigyCharacter grownUp = Prodigy;
        Assert.True(Engine.IsGrownUp(grownUp));
        Assert.True((await ProdigyEngine.JoinClub()).IsDone);
        Reopen();

        Assert.All(wins, won => Assert.InRange(won, 45, 78));
        Assert.All(Enumerable.Range(0, 4), skill => Assert.InRange(grownUp.GetSkill(skill), 70, 100));
        BasketballPlayer player = BasketballDataContainer.Instance.GetSeason()!.ListTeams[0].ListPlayers.Single(player => player.IsProdigy);
        // The position is the 2 he was created with; the contract starts with two seasons.
        Assert.Equal(("Milo", "Vance", 2, 2), (player.FirstName, player.Name, player.Position, player.CurrentContract!.RemainingDuration));
        // The games of his youth don't count in the league.
        Assert.Equal(0, player.PlayedGames);
        Assert.Equal("face/his", DataContainer.Instance.GetPlayerAvatar(player.Id));
        Assert.Equal(grownUp.University, GameAssets.Get<UniversityMetadatas>().GetMetadataById(player.UniversityId)!.Name);
        Assert.Equal(grownUp.EntourageGirlfriend, FeelingsEngine.GetInstance().GetNpcPersonality(player.Id).GetLoveRelationship()!.RelationshipNpc.FirstName);
        Assert.Null(Engine.GetCharacter());
        Assert.True(DataContainer.Instance.GetPlayer()!.HasPlayedProdigy);
    }

    [Fact]
    public void No_feeling_stays_for_a_whole_year()
    {
        using TestWorld world = new();
        SmallLeague.Found();
        ProdigyCharacter prodigy = Engine.CreateCharacter(0, "Robin", "Varga");
        (prodigy.LevelMorale, prodigy.LevelConfidence) = (10, 0);
        // A whole season of games without training or events: morale falls from 10 to 6 and
        // confidence climbs from 0 to 4, so both drift away from the extremes.
        for (int game = 0; game < Engine.ProdigyMetadata.DaysInSeason; game++)
        {
            Engine.SimulateGame(prodigy);
        }

        Assert.Equal((6, 4), (prodigy.LevelMorale, prodigy.LevelConfidence));
    }

    [Fact]
    public void The_shop_sells_each_thing_once_and_something_special_at_the_weekend()
    {
        // Monday plus five days is Saturday, when one item is discounted.
        StoppedClock clock = new(Monday.AddDays(5));
        using TestWorld world = new(seed: 1, clock);
        SmallLeague.Found();
        ProdigyCharacter character = Engine.CreateCharacter(0, "Milo", "Vance");
        ProdigyEquipment special = Engine.GetItemsAvailableInShop(character).Single(item => Engine.IsItemDiscounted(character, item));
        Assert.Equal(765, Engine.GetItemPrice(character, special));

        // Refused for want of points. With 2000 it works and leaves 2000 - 765 = 1235. That would
        // pay for a second one, so the next refusal is about owning it already.
        Assert.False(Engine.BuyItem(character, special));
        character.AddProdigyPoints(2000);
        Assert.True(Engine.BuyItem(character, special));
        Assert.False(Engine.BuyItem(character, special));
        Assert.Equal(1235, character.ProdigyPoints);

        Engine.EquipItem(character, special);
        // Only one item of a type can be worn, so the new one must have replaced whatever was
        // there.
        Assert.Single(character.ListEquippedItems, id => Engine.ProdigyMetadata.GetEquipmentById(id)!.Type == special.Type);
    }

    /// <summary>The game is closed and opened again.</summary>
    private static void Reopen()
    {
        // The order matters: the career is handed over for saving, the waiting writes are carried
        // out, and only then does the game start again from them.
        DataContainer.Instance.SaveCareer();
        SaveManager.WriteWaiting();
        DataContainer.Instance.RestartGame();
    }

    /// <summary>
    /// Null means that nothing happened after this game. The text is checked before the rewards
    /// change the character it speaks of.
    /// </summary>
    private static void LiveThrough(ProdigyRandomEvent? happening)
    {
        if (happening is not null)
        {
            ProdigyRandomEventChoice choice = happening.ListChoices.Sample()!;
            Assert.DoesNotMatch("[A-Z]{4,}", ProdigyEventsMetadatas.GetRandomEventText(happening, happening.Title + happening.Text + choice.Consequence, Prodigy));
            Engine.ApplyEventRewards(Prodigy, choice);
        }
    }

    private static void SpendAll(ProdigyCharacter character)
    {
        // Starts with the highest training his level allows and repeats it until it is refused;
        // lower ones get what is left. Level 3 tries 2, 1 and 0.
        for (int index = character.Level - 1; index >= 0; index--)
        {
            while (Engine.DoTraining(character, index))
            {
            }
        }

        // Any stops at the first skill that could be trained, and the order is worked out anew
        // each time, so points go to the weakest skill first. It ends when none of the four can be
        // improved.
        while (Enumerable.Range(0, 4).OrderBy(character.GetSkill).Any(skill => Engine.TrainPlayer(character, skill, 1)))
        {
        }
    }
}
