namespace Vexa.Game.Football;

/// <summary>What he does in games. It makes up a score, by which the awards are given.</summary>
public partial class FootballPlayer
{
    private const int TouchdownScore = 25;
    private const int SackScore = 10;

    public int seasonPassingAttempts;
    public int seasonPassingMade;
    public int seasonPassingTotalYards;
    public int seasonPassingTouchdown;
    public int seasonReceivedTouchdown;
    public int seasonRushedTouchdown;
    public int seasonPassingInterceptions;
    public int seasonPassingSacks;
    public int seasonReceivingTargets;
    public int seasonReceivingReceptions;
    public int seasonReceivingYards;
    public int seasonDefenseInterceptions;
    public int seasonDefenseSacks;
    public int seasonDefenseTkl;
    public int seasonRushingAttempts;
    public int seasonRushingYards;
    public int seasonFgAttempts;
    public int seasonFgMade;
    public int seasonFgYards;
    public int seasonPuntsMade;
    public int seasonPuntsYards;

    /// <summary>Since the last vote for the player of the week.</summary>
    public int lastGameScore { get; private set; }

    /// <summary>Of the weeks that have been voted on.</summary>
    public int seasonGameScore { get; private set; }

    public void OnPassSuccessful(int yards)
    {
        seasonPassingMade++;
        seasonPassingTotalYards += yards;
        lastGameScore += yards / 3;
    }

    public void OnPassForTouchdown()
    {
        seasonPassingTouchdown++;
        lastGameScore += TouchdownScore;
    }

    public void OnPassReceivedForTouchdown()
    {
        seasonReceivedTouchdown++;
        lastGameScore += TouchdownScore;
    }

    public void OnRushTouchdown()
    {
        seasonRushedTouchdown++;
        lastGameScore += TouchdownScore;
    }

    /// <summary>It is written down for both, who has thrown the ball and who has caught it.</summary>
    public void OnPassInterception()
    {
        seasonDefenseInterceptions++;
        seasonPassingInterceptions++;
        lastGameScore += playerPosition == POSITION_QUARTERBACK ? -50 : 25;
    }

    public void OnSack()
    {
        seasonPassingSacks++;
        lastGameScore += playerPosition == POSITION_QUARTERBACK ? -25 : SackScore;
    }

    public void OnSackMade()
    {
        seasonDefenseSacks++;
        lastGameScore += SackScore;
    }

    public void OnDefenseTackle() => seasonDefenseTkl++;

    public void OnReception(bool success, int yards)
    {
        seasonReceivingTargets++;
        if (success)
        {
            seasonReceivingReceptions++;
            seasonReceivingYards += yards;
        }

        lastGameScore += success ? yards / 2 : -yards / 2;
    }

    public void OnRush(int yards)
    {
        seasonRushingAttempts++;
        seasonRushingYards += yards;
        lastGameScore += yards / 2;
    }

    public void ApplyCoachingBonus(int bonus) => lastGameScore += bonus;

    /// <summary>The week is over.</summary>
    public void ResetLastGamescore()
    {
        seasonGameScore += lastGameScore;
        lastGameScore = 0;
    }

    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
        if (wasPlaying)
        {
            seasonGames++;
            AddOrRemoveMorale(hasTeamWon ? GameConsts.MORAL_WIN_BONUS : GameConsts.MORAL_LOSS_MALUS);
        }

        RestForInjury(wasPlaying);
    }

    private void ForgetSeason()
    {
        seasonGameScore = lastGameScore = 0;
        seasonPassingAttempts = seasonPassingMade = seasonPassingTotalYards = seasonPassingTouchdown = seasonPassingInterceptions = seasonPassingSacks = 0;
        seasonReceivedTouchdown = seasonReceivingTargets = seasonReceivingReceptions = seasonReceivingYards = 0;
        seasonRushedTouchdown = seasonRushingAttempts = seasonRushingYards = 0;
        seasonDefenseInterceptions = seasonDefenseSacks = seasonDefenseTkl = 0;
        seasonFgAttempts = seasonFgMade = seasonFgYards = seasonPuntsMade = seasonPuntsYards = 0;
    }
}
