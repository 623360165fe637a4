namespace Vexa.Game.Narrative;

/// <summary>The league's feed: short posts by fans, journalists and clubs.</summary>
public interface IPersonaEngine
{
    PersonaFlavorData PersonaFlavorData { get; }

    PersonaCommentator GetRandomReporter();

    void createNewSeasonMessage();

    void createOffseasonMessage();

    void AddEndOffseasonMessages();

    /// <summary>A trade between two computer-led clubs has fallen through.</summary>
    void AddTradeCanceledAiMessage(SportsTeam team, SportsTeam secondTeam);

    void AddScoutingRumorMessage(SportsPlayer prospect, SportsTeam team, INpc scout);

    void AddAlumniCupOpeningMessage();

    void AddWorldCupChampionMessage(SportsTeam team);

    void AddRetiringPlayerMessages(SportsTeam coachTeam, SportsPlayer player);

    void AddHofMessages(SportsTeam coachTeam, SportsPlayer player);

    void OnTeamCreated(SportsTeam coachTeam);

    void OnCareerWinsMilestoneReached(SportsTeam team, int wins);

    void OnPlayerCareerGamesMilestoneReached(SportsTeam team, SportsPlayer player, int games);

    void AddMpFriendMessage(MpZarnUserHistory friend, SportsTeam coachTeam);

    void PostMyPlayerGameOpponentMessage(SportsPlayer player, SportsPlayer opponentPlayer, SportsTeam opponentTeam);

    /// <summary>A nickname that suits the player's character, with the category it comes from.</summary>
    (PersonaNickname, PersonaNicknameCategory) getNicknameForPlayer(SportsPlayer player);
}
