namespace Vexa.Game.Narrative;

/// <summary>The league's feed: short posts by fans, journalists, commentators and clubs.</summary>
public interface IPersonaEngine
{
    PersonaFlavorData PersonaFlavorData { get; }

    /// <summary>The wire that announces awards.</summary>
    string AwardSender { get; }

    /// <summary>A copy, oldest first.</summary>
    List<PersonaMessage> GetListMessages();

    PersonaCommentator GetRandomReporter();

    /// <summary>The journalist who wrote a post, or nothing.</summary>
    PersonaCommentator? GetJournalistById(string authorId);

    /// <summary>The commentator who wrote a post, or nothing.</summary>
    PersonaCommentator? GetCommentatorById(string authorId);

    /// <summary>What the name of an author tells.</summary>
    bool IsWoman(string author);

    /// <summary>A nickname that suits the player's character, with the category it comes from.</summary>
    (PersonaNickname, PersonaNicknameCategory) GetNicknameForPlayer(SportsPlayer player);

    /// <summary>What a tired or unhappy player answers when the coach asks him how he feels.</summary>
    string GetTimeoutMessage(SportsPlayer player);

    // Anybody's posts. The content is a template that may hold what any text may.

    /// <param name="commentator">The journalist or commentator who posts.</param>
    /// <param name="content">A template.</param>
    /// <param name="shouldSave">Otherwise the post is stored with the next one that is.</param>
    /// <param name="priority">Only kept.</param>
    /// <param name="gameScoreId">The article that the post announces.</param>
    PersonaMessage AddGenericMessage(PersonaCommentator commentator, string content, bool shouldSave, int priority, string? gameScoreId);

    /// <param name="fanName">The name shown.</param>
    /// <param name="content">A template.</param>
    /// <param name="shouldSave">Otherwise the post is stored with the next one that is.</param>
    /// <param name="priority">Only kept.</param>
    /// <param name="fanId">Without one, the name is the author's id.</param>
    PersonaMessage AddGenericMessage(string fanName, string content, bool shouldSave, int priority, string? fanId);

    /// <summary>Puts the article's author under the posts that announce it.</summary>
    void SignAnnouncements(NewsArticle article);

    /// <summary>The coach's team asks its fans.</summary>
    PersonaMessage AddPollMessage(SportsTeam coachTeam, string text, string choice1, string choice2);

    void AddArbitraryFanMessage(string message);

    void AddDraftMessage(PersonaCommentator commentator, string content);

    // The calendar.

    void CreateNewSeasonMessage();

    /// <summary>On opening day, the league looks back once at who won it all.</summary>
    void AddReigningChampionMessage(SportsTeam champion);

    void CreateOffseasonMessage();

    void AddEndOffseasonMessages();

    void AddAlumniCupOpeningMessage();

    void AddWorldCupChampionMessage(SportsTeam team);

    void OnTeamCreated(SportsTeam coachTeam);

    /// <summary>The city greets a franchise player who begins there.</summary>
    void OnRookieArrived(SportsTeam team, SportsPlayer rookie);

    // Games.

    void AddMediaProjectionMessage(SportsTeam winnerTeam, SportsTeam loserTeam);

    void AddMpFriendMessage(RecentOpponent friend, SportsTeam coachTeam);

    void PostMyPlayerGameOpponentMessage(SportsPlayer player, SportsPlayer opponentPlayer, SportsTeam opponentTeam);

    void OnCareerWinsMilestoneReached(SportsTeam team, int wins);

    void OnPlayerCareerGamesMilestoneReached(SportsTeam team, SportsPlayer player, int games);

    void AddThreePointsChallengeMessage(IReadOnlyList<SportsPlayer> listCandidates, SportsPlayer winner, SportsTeam winnerTeam);

    // Who comes and who goes.

    PersonaMessage AddTradeMessage(
        SportsTeam coachTeam,
        SportsTeam secondTeam,
        IReadOnlyCollection<string> listCoachTeamSelectedPlayers,
        IReadOnlyCollection<string> listSecondTeamSelectedPlayers);

    void AddTradeCanceledAiMessage(SportsTeam team, SportsTeam secondTeam);

    void AddTradeRumorMessage(SportsPlayer player, SportsTeam team, SportsTeam secondTeam);

    void AddScoutingRumorMessage(SportsPlayer prospect, SportsTeam team, INpc scout);

    void AddCoachHiredMessage(SportsTeam team, INpc coach);

    void AddMinorCoachHiredMessage(SportsTeam team, INpc coach, MinorTeam minorTeam);

    void AddSentToMinorsMessage(SportsPlayer player, SportsTeam team, MinorTeam minorTeam);

    void AddRetiringPlayerMessages(SportsTeam coachTeam, SportsPlayer player);

    void AddHofMessages(SportsTeam coachTeam, SportsPlayer player);
}
