namespace Vexa.Game.Narrative;

/// <summary>Keeps the players' traits.</summary>
[NotBuiltYet]
public sealed class WillEngine
{
    public static WillEngine GetInstance() => GameWorld.Current.CareerSingle<WillEngine>();

    /// <summary>In the order in which he took them on.</summary>
    public List<WillTrait> GetTraitsForPlayer(SportsPlayer player) => [];

    /// <summary>Gives the trait once; a trait that needs another person names a teammate or the coach.</summary>
    public Task AddTraitToPlayer(SportsPlayer player, SportsTeam team, WillTraitMetadata traitMetadata) => Task.CompletedTask;

    public Task RemoveTraitFromPlayer(SportsPlayer player, WillTraitMetadata traitMetadata) => Task.CompletedTask;
}
