namespace Vexa.Game.LifeSim;

/// <summary>Keeps the players' personalities: what happens to them moves their moods, and they remember it.</summary>
[NotBuiltYet]
public sealed class ArdanEngine
{
    public static ArdanEngine GetInstance() => GameWorld.Current.CareerSingle<ArdanEngine>();

    public void OnBasketballGamePlayed(SeasonConfig seasonConfig, BasketballGame game, BasketballTeam foundTeam, BasketballTeam otherTeam)
    {
    }

    public void OnSeasonEnded(SportsTeam coachTeam, bool isChampion)
    {
    }

    public void OnContractSuccess(SportsPlayer player)
    {
    }

    public void OnContractFailure(SportsPlayer player)
    {
    }

    public void OnNewSeasonStarted(SportsTeam coachTeam, MinorTeam? minorTeam)
    {
    }

    public void OnPlayerHumiliatedByTeam(SportsTeam coachTeam, SportsPlayer player, SportsTeam secondTeam)
    {
    }

    public void OnPlayerScoring(SportsTeam coachTeam, SportsPlayer player)
    {
    }

    public void OnAwardWon(SportsTeam coachTeam, SportsPlayer awardedPlayer)
    {
    }

    /// <summary>Nothing for a player without one, unless it should be created.</summary>
    public NpcPersonnality? GetNpcPersonnality(string npcId, bool shouldCreate) => null;

    /// <summary>What the player says about a memory of his.</summary>
    public NpcMessage? GetMemoryReplyMessage(SportsPlayer player, NpcMemory memory) => null;
}
