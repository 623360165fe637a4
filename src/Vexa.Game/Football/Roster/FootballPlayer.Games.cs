/*
 * Counts what a player does during a season and turns most of it into points. The On… methods add
 * to the season's figures and to LastGameScore, which gathers until ResetLastGamescore moves it
 * into SeasonGameScore. ForgetSeason clears both scores and the figures for the next year. None of
 * this touches the career figures, from which his rates are worked out.
 */
namespace Vexa.Game.Football;

/// <summary>What he does in games. It makes up a score, by which the awards are given.</summary>
public partial class FootballPlayer
{
    private const int TouchdownScore = 25;
    private const int SackScore = 10;

    public int SeasonPassingAttempts;
    public int SeasonPassingMade;
    public int SeasonPassingTotalYards;
    public int SeasonPassingTouchdown;
    public int SeasonReceivedTouchdown;
    public int SeasonRushedTouchdown;
    public int SeasonPassingInterceptions;
    public int SeasonPassingSacks;
    public int SeasonReceivingTargets;
    public int SeasonReceivingReceptions;
    public int SeasonReceivingYards;
    public int SeasonDefenseInterceptions;
    public int SeasonDefenseSacks;
    public int SeasonDefenseTkl;
    public int SeasonRushingAttempts;
    public int SeasonRushingYards;
    public int SeasonFgAttempts;
    public int SeasonFgMade;
    public int SeasonFgYards;
    public int SeasonPuntsMade;
    public int SeasonPuntsYards;

    /// <summary>Since the last vote for the player of the week.</summary>
    public int LastGameScore { get; private set; }

    /// <summary>Of the weeks that have been voted on.</summary>
    public int SeasonGameScore { get; private set; }

    /// <summary>
    /// Only the completion is counted here, not the attempt, which SeasonPassingAttempts keeps and
    /// GetSeasonPassingPercentage divides by. Whole yards are divided, so 8 yards give 2 points.
    /// </summary>
    public void OnPassSuccessful(int yards)
    {
        SeasonPassingMade++;
        SeasonPassingTotalYards += yards;
        LastGameScore += yards / 3;
    }

    /// <summary>
    /// Adds nothing for the yards of the pass, which OnPassSuccessful counts.
    /// </summary>
    public void OnPassForTouchdown()
    {
        SeasonPassingTouchdown++;
        LastGameScore += TouchdownScore;
    }

    public void OnPassReceivedForTouchdown()
    {
        SeasonReceivedTouchdown++;
        LastGameScore += TouchdownScore;
    }

    public void OnRushTouchdown()
    {
        SeasonRushedTouchdown++;
        LastGameScore += TouchdownScore;
    }

    /// <summary>It is written down for both, who has thrown the ball and who has caught it.</summary>
    public void OnPassInterception()
    {
        // Both figures go up whoever he is. Only the points depend on his position.
        SeasonDefenseInterceptions++;
        SeasonPassingInterceptions++;
        LastGameScore += PlayerPosition == PositionQuarterback ? -50 : 25;
    }

    public void OnSack()
    {
        SeasonPassingSacks++;
        LastGameScore += PlayerPosition == PositionQuarterback ? -25 : SackScore;
    }

    /// <summary>
    /// The tackle is counted here too, so a caller that also reports OnDefenseTackle for the same
    /// play would count it twice.
    /// </summary>
    public void OnSackMade()
    {
        SeasonDefenseSacks++;
        OnDefenseTackle();
        LastGameScore += SackScore;
    }

    public void OnDefenseTackle() => SeasonDefenseTkl++;

    public void OnReception(bool success, int yards)
    {
        SeasonReceivingTargets++;
        if (success)
        {
            SeasonReceivingReceptions++;
            SeasonReceivingYards += yards;
        }

        // A dropped ball costs what a catch of that length would have earned: 15 yards are 7
        // points or -7.
        LastGameScore += success ? yards / 2 : -yards / 2;
    }

    public void OnRush(int yards)
    {
        SeasonRushingAttempts++;
        SeasonRushingYards += yards;
        LastGameScore += yards / 2;
    }

    public void ApplyCoachingBonus(int bonus) => LastGameScore += bonus;

    /// <summary>The week is over.</summary>
    public void ResetLastGamescore()
    {
        // The week's points must be read before this, as they are 0 afterwards. A second call adds
        // nothing.
        SeasonGameScore += LastGameScore;
        LastGameScore = 0;
    }

    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
        // A player who sat out gets neither a game nor a change of morale, but RestForInjury is
        // still told. SeasonGames later decides whether he may evolve.
        if (wasPlaying)
        {
            SeasonGames++;
            AddOrRemoveMorale(hasTeamWon ? GameConsts.MoraleWinBonus : GameConsts.MoraleLossMalus);
        }

        RestForInjury(wasPlaying);
    }

    /// <summary>
    /// A new season figure has to be cleared here as well, or it runs on into the next year.
    /// SeasonGames is not among those cleared here.
    /// </summary>
    private void ForgetSeason()
    {
        SeasonGameScore = LastGameScore = 0;
        SeasonPassingAttempts = SeasonPassingMade = SeasonPassingTotalYards = SeasonPassingTouchdown = SeasonPassingInterceptions = SeasonPassingSacks = 0;
        SeasonReceivedTouchdown = SeasonReceivingTargets = SeasonReceivingReceptions = SeasonReceivingYards = 0;
        SeasonRushedTouchdown = SeasonRushingAttempts = SeasonRushingYards = 0;
        SeasonDefenseInterceptions = SeasonDefenseSacks = SeasonDefenseTkl = 0;
        SeasonFgAttempts = SeasonFgMade = SeasonFgYards = SeasonPuntsMade = SeasonPuntsYards = 0;
    }
}
