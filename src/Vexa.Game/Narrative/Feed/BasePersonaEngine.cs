namespace Vexa.Game.Narrative;

/// <summary>The feed as it works in every sport.</summary>
[NotBuiltYet]
public abstract class BasePersonaEngine : BaseProceduralTextEngine, IPersonaEngine
{
    public PersonaFlavorData PersonaFlavorData => GameAssets.Get<PersonaFlavorData>();

    public PersonaCommentator GetRandomReporter() => new() { name = "Odessa Blunt" };

    public void createNewSeasonMessage()
    {
    }

    public void createOffseasonMessage()
    {
    }

    public void AddEndOffseasonMessages()
    {
    }

    public void AddTradeCanceledAiMessage(SportsTeam team, SportsTeam secondTeam)
    {
    }

    public void AddScoutingRumorMessage(SportsPlayer prospect, SportsTeam team, INpc scout)
    {
    }

    public void AddAlumniCupOpeningMessage()
    {
    }

    public void AddWorldCupChampionMessage(SportsTeam team)
    {
    }

    public void AddRetiringPlayerMessages(SportsTeam coachTeam, SportsPlayer player)
    {
    }

    public void AddHofMessages(SportsTeam coachTeam, SportsPlayer player)
    {
    }

    public void OnTeamCreated(SportsTeam coachTeam)
    {
    }

    public void OnCareerWinsMilestoneReached(SportsTeam team, int wins)
    {
    }

    public void OnPlayerCareerGamesMilestoneReached(SportsTeam team, SportsPlayer player, int games)
    {
    }

    public void AddMpFriendMessage(MpZarnUserHistory friend, SportsTeam coachTeam)
    {
    }

    public void PostMyPlayerGameOpponentMessage(SportsPlayer player, SportsPlayer opponentPlayer, SportsTeam opponentTeam)
    {
    }

    public (PersonaNickname, PersonaNicknameCategory) getNicknameForPlayer(SportsPlayer player) => (new(), new());
}
