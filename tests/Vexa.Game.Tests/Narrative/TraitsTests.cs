/*
 * Checks how WillEngine gives traits to players, writes the name of the other person into the
 * label and keeps the result with the open career. The two traits below are shared by the tests
 * and differ in whom they need: a teammate or the coach. A save has to be added before a trait is.
 */
using static Vexa.Game.Narrative.WillTraitMetadata;

namespace Vexa.Game.Tests.Narrative;

public sealed class TraitsTests
{
    private static readonly WillTraitMetadata Feud = new() { Id = "feud", Name = "Isn't speaking to {0}", Condition = OtherPlayerCondition.PLAYER };
    private static readonly WillTraitMetadata Loyal = new() { Id = "loyal", Name = "Runs through walls for {0}", Condition = OtherPlayerCondition.COACH };

    [Fact]
    public async Task Traits_are_written_once_and_belong_to_their_career()
    {
        using TestWorld world = new();
        string career = DataContainer.Instance.AddNewSave();
        BasketballTeam team = new("Seattle", "Breakers", "#0A8F8F") { CoachName = "Whitlock" };
        // Two players leave only one possible partner for the feud, so the label is certain. The
        // braces in his name would upset a second formatting pass over the finished label.
        team.ListPlayers.AddRange([new() { Name = "Okonkwo-Reyes" }, new() { Name = "{Brask}" }]);
        BasketballPlayer player = team.ListPlayers[0];

        await WillEngine.GetInstance().AddTraitToPlayer(player, team, Feud);
        await WillEngine.GetInstance().AddTraitToPlayer(player, team, Loyal);
        // The same trait a second time adds nothing: two labels are expected below, not three.
        await WillEngine.GetInstance().AddTraitToPlayer(player, team, Feud);
        DataContainer.Instance.AddNewSave();
        // The player object is the same, but another career is open now, so traits are looked up
        // by career and not carried by the player.
        Assert.Empty(WillEngine.GetInstance().GetTraitsForPlayer(player));
        Assert.Empty(WillEngine.GetInstance().GetMapPlayerIdAndTraits());

        DataContainer.Instance.SetGameSaveId(career);
        Assert.Equal(["Isn't speaking to {Brask}", "Runs through walls for Whitlock"], WillEngine.GetInstance().GetTraitsForPlayer(player).Select(trait => trait.Label));

        await WillEngine.GetInstance().RemoveTraitFromPlayer(player, Feud);
        Assert.False(WillEngine.GetInstance().HasPlayerTrait(player, "feud"));
        Assert.True(WillEngine.GetInstance().HasPlayerTrait(player, "loyal"));
    }

    [Fact]
    public async Task A_feud_needs_a_second_man()
    {
        using TestWorld world = new();
        DataContainer.Instance.AddNewSave();
        BasketballTeam team = new("Seattle", "Breakers", "#0A8F8F");
        team.ListPlayers.Add(new() { Name = "Brask" });

        // A team of one has nobody to put into the label. The partner must be found before
        // anything is stored, since the map has to be empty after the exception.
        await Assert.ThrowsAsync<InvalidOperationException>(() => WillEngine.GetInstance().AddTraitToPlayer(team.ListPlayers[0], team, Feud));

        Assert.Empty(WillEngine.GetInstance().GetMapPlayerIdAndTraits());
    }
}
