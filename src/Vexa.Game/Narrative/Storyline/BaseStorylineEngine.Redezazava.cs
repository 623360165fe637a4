namespace Vexa.Game.Narrative;

/// <summary>The last chapter: ten games, announced one by one. Whoever wins no more than he loses has lost, and may ask for ten more.</summary>
public abstract partial class BaseStorylineEngine
{
    public const int REDEZAZAVA_CHAPTER = 8;
    public const int REDEZAZAVA_GAMES = 10;

    private const int FirstChallengeDay = 11;
    private const int LastChallengeDay = 75;

    /// <summary>Whether the sport has events between its games to offer them. Without them the story never gets beyond the rivalry.</summary>
    protected virtual bool HasTenGames => false;

    public void StartRedezazavaChapter(PlayerProfile player, SportsTeam coachTeam, SportsTeam rivalTeam)
    {
        player.StartNewChapter(REDEZAZAVA_CHAPTER);
        PlotMessage letter = storylineData.ListRedezazavaStartMessages[0];
        Career.Inbox.SendGenericMessage(
            storylineData.RedezazavaCharacterName, letter.Subject, ReplaceRivalGrammar(letter.Message, coachTeam, rivalTeam), BasePostmanEngine.REDEZAZAVA_TAG, false);
        rivalTeam.AddMoneyBonus(RIVAL_FIRST_MONEY_BONUS);
    }

    public RandomEvent? GetRandomEvent(PlayerProfile playerProfile, BasketballSeason season, SportsTeam coachTeam) =>
        playerProfile is { CurrentChapter: REDEZAZAVA_CHAPTER, HasAcceptedToPlayRedezazava: true }
        && playerProfile.GetRedezazavaGamesPlayed() < REDEZAZAVA_GAMES
        && season.CurrentDay is >= FirstChallengeDay and <= LastChallengeDay
            ? storylineData.RedezazavaRandomEvents.GetRandomEvent(
                playerProfile, season, coachTeam, storylineData.RedezazavaChallengeProbability)
            : null;

    public string GetRedezazavaFirstDialog(SportsTeam coachTeam) => Career.Texts.ReplaceAllProceduralText(
        storylineData.RedezazavaFirstDialog
            .PutCoach(BasePostmanEngine.COACH_TOKEN, coachTeam)
            .PutTeam(BasePostmanEngine.TEAM_TOKEN, coachTeam)
            .PutName(BasePostmanEngine.PLAYER_TOKEN, coachTeam.GetBestPlayer()?.Name.EscapeTags()),
        '|');

    public void OnRedezazavaGameEnded(PlayerProfile player, SportsTeam coachTeam, bool hasWon)
    {
        player.OnRedezazavaGameEnded(hasWon);
        if (player.GetRedezazavaGamesPlayed() < REDEZAZAVA_GAMES)
        {
            return;
        }

        if (player.RedezazavaWins > player.RedezazavaLoses)
        {
            player.StartNewChapter(REDEZAZAVA_CHAPTER + 1);
            coachTeam.EarnTrainingPoints(storylineData.RedezazavaTrainingPointsReward, "storyline");
            Career.Inbox.SendRedezazavaWinMessage(coachTeam);
        }
        else
        {
            Career.Inbox.SendRedezazavaLossMessage(coachTeam);
        }
    }

    public bool HasStartedRedezazavaChapter(PlayerProfile playerProfile) => playerProfile.CurrentChapter >= REDEZAZAVA_CHAPTER;

    public bool HasFinishedRedezazavaChapter(PlayerProfile playerProfile) =>
        playerProfile.CurrentChapter > REDEZAZAVA_CHAPTER || HasLostRedezazavaChapter(playerProfile);

    public bool HasLostRedezazavaChapter(PlayerProfile playerProfile) =>
        playerProfile.CurrentChapter == REDEZAZAVA_CHAPTER
        && playerProfile.GetRedezazavaGamesPlayed() >= REDEZAZAVA_GAMES
        && playerProfile.RedezazavaLoses >= playerProfile.RedezazavaWins;

    public void RetryRedezazavaChapter(PlayerProfile player)
    {
        if (HasLostRedezazavaChapter(player))
        {
            player.RetryRedezazavaChapter();
        }
    }
}
