/*
 * Chooses whom an event is about, in two steps that share the same candidate lists. CanBeFound
 * tells whether anybody fits, and RandomEvents asks it before it prepares an event; Find then
 * draws one of them and stores him on the event. As Find writes to what it is given, it has to get
 * the occurrence made by BeginOccurrence, not the catalogue's record.
 */
namespace Vexa.Game.LifeSim;

/// <summary>Finds the player, or somebody of the personnel, whom an event is about.</summary>
internal static class EventCast
{
    public static bool CanBeFound(RandomEvent randomEvent, PlayerProfile profile, SportsTeam coachTeam) =>
        randomEvent switch
        {
            { NeedsPlayer: true } => ListPlayers(randomEvent, profile, coachTeam).Count > 0,
            { RequiresANpc: true } => ListPersonnel(randomEvent, coachTeam).Count > 0,
            _ => true,
        };

    public static void Find(RandomEvent randomEvent, PlayerProfile profile, SportsTeam coachTeam)
    {
        // A player goes before personnel, as in CanBeFound; an event that asks for both gets only
        // a player.
        if (randomEvent.NeedsPlayer)
        {
            randomEvent.SelectedPlayer = ListPlayers(randomEvent, profile, coachTeam).Sample();
        }
        else if (randomEvent.RequiresANpc)
        {
            randomEvent.SelectedNpc = ListPersonnel(randomEvent, coachTeam).Sample();
        }
    }

    private static List<SportsPlayer> ListPlayers(RandomEvent randomEvent, PlayerProfile profile, SportsTeam coachTeam)
    {
        // Who has made a bet pays for it himself.
        if (randomEvent.FindPreviousAnswer(profile)?.Tokens.GetValueOrDefault(RandomEvent.PlayerToken) is { } id)
        {
            // The saved PLAYER token holds an id, and no other requirement is tested again. If he
            // is no longer in the team the list is empty, and CanBeFound refuses the event.
            return coachTeam.GetListAllPlayers().FindAll(player => player.Id == id);
        }

        // Null means that the event has no such condition, and everybody passes that test.
        // RandomEventCondition.Holds lets both types through, so they have to be tested here.
        int? personality = FindCondition(RandomEventCondition.ConditionType.PERSONALITY)?.Value;
        string? trait = FindCondition(RandomEventCondition.ConditionType.TRAIT)?.StringValue;
        bool givesNickname = randomEvent.ListChoices.Exists(choice => choice.ListRewards.Exists(reward => reward.RewardValueType == RandomEventReward.RewardType.NICKNAME));
        List<SportsPlayer> players = coachTeam.GetListAllPlayers();
        List<SportsPlayer> fitting = players.FindAll(player =>
            (!randomEvent.RequiresAnAllStar || player.PlayerLevel == SportsPlayer.PlayerLevelAllStar)
            && (!randomEvent.RequiresABatter || player is BaseballBatter)
            && (!randomEvent.RequiresAPitcher || player is BaseballPitcher)
            && (!givesNickname || player.Nickname.Length == 0)
            && (personality is null || player.Personality == personality)
            && (trait is null || WillEngine.GetInstance().HasPlayerTrait(player, trait)));

        // In a team without an all-star the first starter is the star.
        return fitting.Count == 0 && !givesNickname && personality is null && trait is null ? [.. players.Take(1)] : fitting;

        RandomEventCondition? FindCondition(RandomEventCondition.ConditionType type) => randomEvent.ListConditions.Find(condition => condition.Type == type);
    }

    /// <summary>
    /// An empty list of types or tags excludes nobody; otherwise a person needs one of the types,
    /// all the condition tags and none of the inverted ones.
    /// </summary>
    private static List<INpc> ListPersonnel(RandomEvent randomEvent, SportsTeam coachTeam) =>
        FrontOfficeEngine.GetInstance().GetListAllPersonnel<BasketballMinorTeam>(coachTeam.Id).FindAll(npc =>
            (randomEvent.ListPermittedNpcTypes.Count == 0 || randomEvent.ListPermittedNpcTypes.Contains(npc.GetNpcType()))
            && randomEvent.ListNpcConditionTags.TrueForAll(npc.HasTag)
            && !randomEvent.ListNpcInvertedConditionTags.Exists(npc.HasTag));
}
