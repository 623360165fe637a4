namespace Vexa.Game.Core;

/// <summary>The coach's progress in the storyline and against his rival.</summary>
public partial class PlayerProfile
{
    private const int XpForPlayoffsWin = 3;
    private const int XpBeyondLevel = 5;

    public int CurrentChapter { get; set; } = 1;

    /// <summary>-1 before the first one.</summary>
    public int LastSentPlotMessageId = -1;

    /// <summary>-1 before the first one.</summary>
    public int LastSentRivalMessageId = -1;

    public int ZuzovaXp { get; set; }

    /// <summary>The rival grows bolder with each level.</summary>
    public int ZuzovaLevel { get; set; } = 1;

    public int ZuzovaReputation { get; set; } = 20;
    public List<int> ListUnlockedSecrets = [];
    public List<int> ListReceivedZuzovaMessages = [];
    public bool IsZuzovaBeaten;
    public bool IsZuzovaDisabled;
    public bool IsNextGameRedezazavaChallenge;
    public int RedezazavaWins;
    public int RedezazavaLoses;
    public bool HasAcceptedToPlayRedezazava;

    /// <summary>It goes on while he is a player, but nobody tells him: as a coach he hears it from its beginning.</summary>
    public void StartStory() => (CurrentChapter, LastSentPlotMessageId, LastSentRivalMessageId) = (1, -1, -1);

    public void StartNewChapter(int chapter) => CurrentChapter = chapter;

    /// <summary>Books a game against the rival; true when the rivalry reached its next level.</summary>
    public bool OnZuzovaGamePlayed(int reputation, bool hasWon, bool isPlayoffs)
    {
        ZuzovaReputation = Math.Max(0, ZuzovaReputation + reputation);
        if (!hasWon)
        {
            return false;
        }

        ZuzovaXp += isPlayoffs ? XpForPlayoffsWin : 1;
        if (GetZuzovaXpToNextLevel() > 0)
        {
            return false;
        }

        ZuzovaXp = 0;
        ZuzovaLevel++;
        return true;
    }

    /// <summary>One for each game that the rival still has to win; the playoffs count three times.</summary>
    public int GetZuzovaXpToNextLevel() => Math.Max(0, ZuzovaLevel + XpBeyondLevel - ZuzovaXp);

    public void PrepareRedezazavaChallenge() => IsNextGameRedezazavaChallenge = true;

    public void AcceptsToPlayRedezazavaChapter() => HasAcceptedToPlayRedezazava = true;

    public void DisableRedezazava() => HasAcceptedToPlayRedezazava = false;

    public int GetRedezazavaGamesPlayed() => RedezazavaWins + RedezazavaLoses;

    public void OnRedezazavaGameEnded(bool hasWon)
    {
        if (hasWon)
        {
            RedezazavaWins++;
        }
        else
        {
            RedezazavaLoses++;
        }

        IsNextGameRedezazavaChallenge = false;
    }

    public void RetryRedezazavaChapter()
    {
        HasAcceptedToPlayRedezazava = true;
        RedezazavaWins = 0;
        RedezazavaLoses = 0;
    }
}
