/*
 * Covers the draft scouts' careers: the yearly list of those for hire, ageing, levels, lessons,
 * and retired players who take up the job. Most tests prepare scouts by hand, run one step of
 * ScoutingEngine or DraftScout, and read the staff back. Names and Cities hold a single entry
 * each, so that generated texts can be predicted. Skills matter in two ways here, for the scout
 * himself and, through the staff, for his colleagues.
 */
namespace Vexa.Game.Tests.League;

public sealed class DraftScoutsTests
{
    private static readonly List<string> Names = ["Varga"];
    private static readonly List<string> Cities = ["Omaha"];

    [Fact]
    public void Seven_scouts_are_for_hire_and_rarely_the_legendary_one_too()
    {
        using TestWorld world = new();
        ScoutingEngine engine = ScoutingEngine.GetInstance();

        List<DraftScout>[] lists = [.. Enumerable.Range(0, 1000).Select(_ => engine.GenerateListDraftScouts(Names, Cities, 19))];

        List<DraftScout>[] legendary = [.. lists.Where(list => list.Count == 8)];
        // Lists compare by reference, so Except removes exactly the lists with eight scouts. Each
        // of the others must have seven.
        Assert.All(lists.Except(legendary), list => Assert.Equal(7, list.Count));
        // The legend is random: 20 to 60 of 1000 lists means a chance of roughly 2 to 6 percent.
        Assert.InRange(legendary.Length, 20, 60);
        // The legend comes last, at index 7, and the scout before him must be an ordinary one.
        Assert.All(legendary, list => Assert.True(list[7] is { IsLegendary: true, LeaderSkill: 99, GuardsSkill: 99, ForwardsSkill: 99 } && !list[6].IsLegendary));
    }

    /// <summary>
    /// Three left for hire are filled up to eight, while nine stay nine: the yearly refill adds up
    /// to a size but does not cut a longer list.
    /// </summary>
    [Theory]
    [InlineData(3, 8)]
    [InlineData(9, 9)]
    public void A_year_fills_the_list_and_sends_the_old_home(int forHire, int forHireNextYear)
    {
        using TestWorld world = new();
        ScoutingEngine engine = ScoutingEngine.GetInstance();
        DraftScouts scouts = engine.GetDraftScouts();
        // Two more than forHire are made because the two hired below leave the list. With 3 for
        // hire, 5 are made.
        scouts.ListAvailableScouts.AddRange(Enumerable.Range(0, forHire + 2).Select(_ => engine.GenerateDraftScout("Varga", 0, 40, "Omaha")));
        scouts.SetNewLeader(scouts.ListAvailableScouts[0]);
        // Index 0 is a different scout by now, as hiring the leader took the first one off the
        // list.
        scouts.SetNewGuardsScout(scouts.ListAvailableScouts[0]);
        // At 120 the leader must be gone after the season, while the guards scout of 40 stays and
        // turns 41.
        scouts.LeaderScout!.Age = 120;

        engine.OnSeasonEnds(Names, Cities, 19);
        // The staff is read from the restarted game, so the changes of the season's end must have
        // been kept.
        DataContainer.Instance.RestartGame();

        scouts = ScoutingEngine.GetInstance().GetDraftScouts();
        Assert.Equal(forHireNextYear, scouts.ListAvailableScouts.Count);
        Assert.Null(scouts.LeaderScout);
        Assert.Equal(41, scouts.GuardsScout?.Age);
    }

    /// <summary>
    /// The cases sit on both sides of the limit: 9 and 10 prospects at level 1, 99 and 100 at level
    /// 4. Level 5 is the top, where even 500 do not help.
    /// </summary>
    [Theory]
    [InlineData(1, 9, false)]
    [InlineData(1, 10, true)]
    [InlineData(4, 99, false)]
    [InlineData(4, 100, true)]
    [InlineData(5, 500, false)]
    public void A_scout_who_has_seen_enough_prospects_can_reach_the_next_level(int level, int scoutedPlayers, bool canLevelUp)
    {
        using TestWorld world = new();
        DraftScout scout = new() { Level = level, ScoutedPlayers = scoutedPlayers };

        Assert.Equal(canLevelUp, scout.CanLevelUp(GameAssets.Get<ScoutingMetadata>()));
    }

    [Fact]
    public void Whoever_learns_costs_more_and_judges_better()
    {
        using TestWorld world = new();
        DraftScoutSkillMetadata metadata = new()
        {
            Id = "eye",
            Type = DraftScoutSkillMetadata.DraftScoutSkillType.GuardsAccuracy,
            Description = "+X for guards",
            PricePerLevel = 150,
            EffectPerLevel = 2,
        };
        DraftScout scout = new() { LeaderSkill = 60, GuardsSkill = 48, ForwardsSkill = 45 };
        // Without the skill, null stands for level 0, and the text and the price speak of the
        // first lesson.
        Assert.Equal(("+2 for guards", 150), (metadata.GetDescription(null), metadata.GetPrice(null)));

        scout.UpgradeSkill(metadata);
        scout.UpgradeSkill(metadata);

        MinorCoachSkill? skill = scout.GetSkill("eye");
        // After two lessons the text gives the effect so far, 2 * 2 = 4, but the price is that of
        // the third lesson, 3 * 150 = 450.
        Assert.Equal(("+4 for guards", 450), (metadata.GetDescription(skill), metadata.GetPrice(skill)));
        Assert.Equal((50, 1200), (scout.GuardsSkill, scout.GetRecruitingPrice()));
    }

    /// <summary>
    /// Leadership lifts both position scouts to flawless reports, an accuracy skill lifts one of
    /// them, and speed raises the chance to reveal a guard from 60 to 65.
    /// </summary>
    [Theory]
    [InlineData(DraftScoutSkillMetadata.DraftScoutSkillType.Leadership, 1, 1, 60)]
    [InlineData(DraftScoutSkillMetadata.DraftScoutSkillType.GuardsAccuracy, 1, 0, 60)]
    [InlineData(DraftScoutSkillMetadata.DraftScoutSkillType.ForwardsAccuracy, 0, 1, 60)]
    [InlineData(DraftScoutSkillMetadata.DraftScoutSkillType.GuardsSpeed, 0, 0, 65)]
    public void What_one_scout_is_taught_helps_the_others_at_their_jobs(
        DraftScoutSkillMetadata.DraftScoutSkillType type, int flawlessOnGuards, int flawlessOnCenters, int chanceOfAGuard)
    {
        using TestWorld world = new(seed: 1);
        ScoutingEngine engine = ScoutingEngine.GetInstance();
        DraftScouts staff = engine.GetDraftScouts();
        DraftScout pupil = new();
        // The pupil leads and judges no prospect in this test, so whatever changes in the reports
        // reaches the other two scouts through the staff.
        staff.LeaderScout = pupil;
        // At 94 a scout is not flawless by himself, as the cases with 0 show, but near enough for
        // five lessons to carry him there.
        staff.GuardsScout = new DraftScout { GuardsSkill = 94 };
        staff.ForwardsScout = new DraftScout { ForwardsSkill = 94 };
        for (int lesson = 0; lesson < 5; lesson++)
        {
            pupil.UpgradeSkill(engine.ScoutingMetadata.DraftScoutSkillMetadatas.GetSkillByType(type)!);
        }

        Assert.Equal((flawlessOnGuards, flawlessOnCenters), (CountFlawless(BasketballPlayer.PositionPointGuard), CountFlawless(BasketballPlayer.PositionCenter)));

        // From here on one scout with a guards skill of 60 holds both position jobs. The highest
        // of 50 chances is taken, as a single draft class need not show it.
        staff.GuardsScout.GuardsSkill = 60;
        staff.ForwardsScout = staff.GuardsScout;
        Assert.Equal(chanceOfAGuard, Enumerable.Range(0, 50).Max(_ => new BasketballDraftClass().ChanceToRevealProspect()));

        int CountFlawless(int position)
        {
            BasketballPlayer prospect = BasketballPlayer.GeneratePlayer("Varga", position, SportsPlayer.PlayerLevelRookie, 0);
            // A factor of exactly 1 means that the report does not distort the rating.
            // FindPositionScout picks the scout by the prospect's position.
            return engine.GenerateDraftScoutingReport(prospect, staff, engine.FindPositionScout(prospect))!.VariationFactor == 1 ? 1 : 0;
        }
    }

    [Fact]
    public void A_former_most_valuable_guard_knows_guards()
    {
        using TestWorld world = new();
        // NICKNAME contains NAME, so the longer word has to be filled in as a whole. A probability
        // of 100 takes chance out of the player's change of job.
        GameAssets.Replace(new ScoutingMetadata { ProbabilityForRetiredToScout = 100, ListRetiredPlayerScoutBios = ["NICKNAME of OCITY, AGE, can't let go. UHEA is NAME."] });
        BasketballPlayer player = new() { Name = "Varga", Nickname = "The Cat", Age = 38, Gender = SportsPlayer.GenderFemale, PlayerLevel = SportsPlayer.PlayerLevelAllStar };
        player.ListTitles.Add(BasketballPlayer.TitleMvp);

        Assert.True(ScoutingEngine.GetInstance().OnPlayerRetires(player, Cities));

        DraftScout scout = Assert.Single(ScoutingEngine.GetInstance().GetDraftScouts().ListAvailableScouts);
        Assert.Equal("The Cat of Omaha, 38, can't let go. She is Varga.", scout.Bio);
        // The all-star title comes from the player's level and the other one from his list of
        // titles, in this order.
        Assert.Equal([DraftScout.TitleAllStar, DraftScout.TitleMvp], scout.ListTitles);
        Assert.True(scout is { GuardsSkill: >= 37, ForwardsSkill: >= 16, LeaderSkill: >= 25 });
    }

    /// <summary>A set of names from the collection may name players in full.</summary>
    [Theory]
    [InlineData("Ann Varga", "Ann Varga")]
    [InlineData("Ann van der Berg", "Ann van der Berg")]
    [InlineData("Del Toro", "Zoe Del Toro")]
    [InlineData("Varga Jr.", "Zoe Varga Jr.")]
    [InlineData("Varga Jr", "Zoe Varga Jr")]
    public void Nobody_has_two_first_names_in_the_next_job(string player, string retired)
    {
        using TestWorld world = new();
        // The bio is the bare name, which keeps the text out of the way. FirstName goes in front
        // when Name is a surname, also one of two words or with "Jr", but not when Name has a
        // first name already.
        GameAssets.Replace(new ScoutingMetadata { ProbabilityForRetiredToScout = 100, ListRetiredPlayerScoutBios = ["NAME"] });
        BasketballPlayer former = new() { Name = player, FirstName = "Zoe", Gender = SportsPlayer.GenderFemale };

        Assert.True(ScoutingEngine.GetInstance().OnPlayerRetires(former, Cities));

        Assert.Equal(retired, Assert.Single(ScoutingEngine.GetInstance().GetDraftScouts().ListAvailableScouts).GetCompleteName());
        // A minor coach made from the same name may get some other first name, so the end of the
        // name is all that is compared.
        Assert.EndsWith(player, MinorCoach.GenerateMinorCoach(player, "", 1, GameAssets.Get<ProceduralTextMetadata>()).GetCompleteName(), StringComparison.Ordinal);
    }
}
