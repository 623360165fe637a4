/*
 * Runs the chapter of ten games on counters kept in the coach's profile. StartRedezazavaChapter
 * opens it, GetRandomEvent then offers games, and OnRedezazavaGameEnded records each result and
 * settles the chapter once ten are played. A win moves the profile on to chapter 9, while a loss
 * leaves it at 8, so the Has methods tell the two apart by chapter and counters.
 */
namespace Vexa.Game.Narrative;

/// <summary>The last chapter: ten games, announced one by one. Whoever wins no more than he loses has lost, and may ask for ten more.</summary>
public abstract partial class BaseStorylineEngine
{
    public const int RedezazavaChapter = 8;
    public const int RedezazavaGames = 10;

    private const int FirstChallengeDay = 11;
    private const int LastChallengeDay = 75;

    /// <summary>Whether the sport has events between its games to offer them. Without them the story never gets beyond the rivalry.</summary>
    protected virtual bool HasTenGames => false;

    /// <summary>
    /// Takes the first start letter, so that list must not be empty. The rival gets his money bonus
    /// as the chapter opens, on top of what the season's end gave him.
    /// </summary>
    public void StartRedezazavaChapter(PlayerProfile player, SportsTeam coachTeam, SportsTeam rivalTeam)
    {
        player.StartNewChapter(RedezazavaChapter);
        PlotMessage letter = StorylineData.ListRedezazavaStartMessages[0];
        Career.Inbox.SendGenericMessage(
            StorylineData.RedezazavaCharacterName, letter.Subject, ReplaceRivalGrammar(letter.Message, coachTeam, rivalTeam), BasePostmanEngine.RedezazavaTag, false);
        rivalTeam.AddMoneyBonus(RivalFirstMoneyBonus);
    }

    /// <summary>
    /// Both day limits count: days 11 and 75 can bring an offer, days 10 and 76 cannot. The
    /// probability is handed on, so null is also the answer before the coach has accepted.
    /// </summary>
    public RandomEvent? GetRandomEvent(PlayerProfile playerProfile, BasketballSeason season, SportsTeam coachTeam) =>
        playerProfile is { CurrentChapter: RedezazavaChapter, HasAcceptedToPlayRedezazava: true }
        && playerProfile.GetRedezazavaGamesPlayed() < RedezazavaGames
        && season.CurrentDay is >= FirstChallengeDay and <= LastChallengeDay
            ? StorylineData.RedezazavaRandomEvents.GetRandomEvent(
                playerProfile, season, coachTeam, StorylineData.RedezazavaChallengeProbability)
            : null;

    public string GetRedezazavaFirstDialog(SportsTeam coachTeam) => Career.Texts.ReplaceAllProceduralText(
        StorylineData.RedezazavaFirstDialog
            .PutCoach(BasePostmanEngine.CoachToken, coachTeam)
            .PutTeam(BasePostmanEngine.TeamToken, coachTeam)
            .PutName(BasePostmanEngine.PlayerToken, coachTeam.GetBestPlayer()?.Name.EscapeTags()),
        '|');

    /// <summary>
    /// The result is recorded before the games are counted, so the tenth game itself settles the
    /// chapter.
    /// </summary>
    public void OnRedezazavaGameEnded(PlayerProfile player, SportsTeam coachTeam, bool hasWon)
    {
        player.OnRedezazavaGameEnded(hasWon);
        if (player.GetRedezazavaGamesPlayed() < RedezazavaGames)
        {
            return;
        }

        // A tie is a loss: 6 to 4 wins, 5 to 5 does not. HasLostRedezazavaChapter must keep the
        // opposite comparison, or a tie could never be retried.
        if (player.RedezazavaWins > player.RedezazavaLoses)
        {
            player.StartNewChapter(RedezazavaChapter + 1);
            coachTeam.EarnTrainingPoints(StorylineData.RedezazavaTrainingPointsReward, "storyline");
            Career.Inbox.SendRedezazavaWinMessage(coachTeam);
        }
        else
        {
            Career.Inbox.SendRedezazavaLossMessage(coachTeam);
        }
    }

    public bool HasStartedRedezazavaChapter(PlayerProfile playerProfile) => playerProfile.CurrentChapter >= RedezazavaChapter;

    public bool HasFinishedRedezazavaChapter(PlayerProfile playerProfile) =>
        playerProfile.CurrentChapter > RedezazavaChapter || HasLostRedezazavaChapter(playerProfile);

    public bool HasLostRedezazavaChapter(PlayerProfile playerProfile) =>
        playerProfile.CurrentChapter == RedezazavaChapter
        && playerProfile.GetRedezazavaGamesPlayed() >= RedezazavaGames
        && playerProfile.RedezazavaLoses >= playerProfile.RedezazavaWins;

    /// <summary>
    /// Does nothing unless the ten games are lost, so a call in the middle of the challenge keeps
    /// its results.
    /// </summary>
    public void RetryRedezazavaChapter(PlayerProfile player)
    {
        if (HasLostRedezazavaChapter(player))
        {
            player.RetryRedezazavaChapter();
        }
    }
}
