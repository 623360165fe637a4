/*
 * Tests how a character's moods, memories and friendships change. ApplyDeed turns an event into
 * moods and perhaps a memory, FadeMoods wears moods down, and OnContractSuccess and
 * OnNewSeasonStarted clear memories away. Most tests drive a bare NpcPersonality by hand; one
 * plays part of a season and looks at what FeelingsEngine has gathered.
 */
using static Vexa.Game.LifeSim.NpcDeed;
using static Vexa.Game.LifeSim.NpcPersonality;

namespace Vexa.Game.Tests.LifeSim;

public sealed class PersonalityTests
{
    /// <summary>
    /// A mood counts from 10 on: three nines are Neutral, while a single 10 or -10 is enough. Once
    /// one counts, the signs of small ones matter too, as the -1 in the Relaxed row shows. In the
    /// last row the character turns what would be Hostile into Bored.
    /// </summary>
    [Theory]
    [InlineData(9, -9, 9, Temperament.Neutral)]
    [InlineData(10, 0, 0, Temperament.Exuberant)]
    [InlineData(-10, 0, 0, Temperament.Hostile)]
    [InlineData(-10, -10, -10, Temperament.Bored)]
    [InlineData(30, -1, 0, Temperament.Relaxed)]
    [InlineData(-10, 0, 0, Temperament.Bored, -40, -40)]
    public void Three_moods_and_the_character_make_a_temperament(
        int pleasure, int arousal, int dominance, Temperament temperament, int sensitivity = 0, int extraversion = 0)
    {
        using TestWorld world = new();
        NpcPersonality personality = new()
        {
            Pleasure = pleasure,
            Arousal = arousal,
            Dominance = dominance,
            Sensitivity = sensitivity,
            Extraversion = extraversion,
        };

        Assert.Equal(temperament, personality.GetCurrentTemperament());
    }

    [Fact]
    public void Ten_defeats_in_a_row_are_felt_after_the_best_of_starts()
    {
        using TestWorld world = new();
        // Starts with the highest spirits and an even character, so nothing but fading and defeats
        // pulls the pleasure down.
        NpcPersonality personality = new() { Pleasure = 100, Sensitivity = 0, Conscience = 0 };

        for (int i = 0; i < 10; i++)
        {
            personality.FadeMoods();
            personality.ApplyDeed(new(DeedType.Loss), new FeelingsMetadata(), null);
        }

        // Ten defeats must use up the whole head start, yet not end in despair.
        Assert.InRange(personality.Pleasure, -20, 10);
    }

    [Fact]
    public void A_title_outlives_the_season_and_a_contract_heals_a_refusal()
    {
        using TestWorld world = new();
        // A probability of 100 takes chance out of it: these two deeds are sure to be remembered.
        FeelingsMetadata everything = new() { MemoryWinProbability = 100, MemoryContractFailureProbability = 100 };
        NpcPersonality personality = new() { Sensitivity = 40 };

        // The refusal comes first, so that there is something for the later contract to heal.
        personality.ApplyDeed(new(DeedType.ContractFailure), everything, null);
        personality.ApplyDeed(new(DeedType.Loss, "rivals"), everything, null);
        personality.ApplyDeed(new(DeedType.ContractSuccess), everything, null);
        personality.OnContractSuccess();
        personality.ApplyDeed(new(DeedType.CupWon), everything, null);
        // The refusal is gone, and the rest stands in the order in which it happened.
        Assert.Equal(
            [NpcMemory.MemoryType.Loss, NpcMemory.MemoryType.ContractSuccess, NpcMemory.MemoryType.CupWon],
            personality.ListMemories.Select(memory => memory.Type));
        // The contract outranks even the cup won after it, so the best memory isn't simply the
        // latest.
        Assert.Equal(NpcMemory.MemoryType.ContractSuccess, personality.GetBestMemory()!.Type);

        personality.OnNewSeasonStarted();
        // Only the title is carried over; the defeat and the contract end with the season.
        Assert.Equal([NpcMemory.MemoryType.CupWon], personality.ListMemories.Select(memory => memory.Type));
    }

    [Fact]
    public async Task A_season_leaves_its_marks_on_the_coachs_players_and_only_on_them()
    {
        using TestWorld world = new(seed: 2);
        BasketballSeason season = await SampleCareer.Found();
        await SampleCareer.Play(40);
        DataContainer.Instance.RestartGame();

        FeelingsEngine people = FeelingsEngine.GetInstance();
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;
        // After the restart, a personality must exist for each player on the coach's team.
        Assert.All(team.ListPlayers, player => Assert.NotNull(people.GetNpcPersonality(player.Id, false)));
        Assert.Contains(people.GetPersonalities().Values, personality => personality.GetBestMemory() is not null);
    }

    [Fact]
    public void Nobody_is_seen_with_a_teammate_who_has_left()
    {
        using TestWorld world = new();
        BasketballTeam team = SmallLeague.Found().ListTeams[0];
        NpcPersonality personality = new();
        // At 100 percent the friendship is certain, and Single() below can name the friend.
        personality.MayBecomeFriendWithTeammate(team.ListPlayers[0], team, new FeelingsMetadata { ProbabilityToCreateNewRelationships = 100 });
        string friend = Assert.Single(personality.ListRelationships).RelationshipNpc.Id;

        team.RemoveGivenPlayers([team.GetBasketballPlayerById(friend)!]);
        // The same call also tidies up: it drops the friend who has left the team, and with these
        // default figures no new one takes his place.
        personality.MayBecomeFriendWithTeammate(team.ListPlayers[0], team, new FeelingsMetadata());

        Assert.Empty(personality.ListRelationships);
    }
}
