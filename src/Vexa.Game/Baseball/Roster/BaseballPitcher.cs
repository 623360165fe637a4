namespace Vexa.Game.Baseball;

/// <summary>A starter, who pitches every few days, or a reliever from the bullpen.</summary>
[SavedRecord]
public partial class BaseballPitcher : BaseballPlayer
{
    public const string StarterPositionLetters = "SP";
    public const string RelieverPositionLetters = "RP";
    public const int PitcherTitleSavesTitle = 6;
    public const int PitcherTitleWinsTitle = 7;
    public const int PitcherTitleStrikeoutsTitle = 8;
    public const int PitcherTitleEraTitle = 9;
    public const int PitcherTitleCloserYear = 13;
    public const int PitcherTitleNoHitter = 14;
    public const int PitcherTitlePerfectGame = 15;
    public const int QualityStartThreshold = 60;

    private const double Out = 0.3;
    private const double ThirdOut = 0.7;
    private const int EnergyPerOut = -4;
    private const int EnergyOfRelieverPerOut = -8;
    private const int VeteranAge = 32;
    private const double WorstEra = 5.5;
    private const double EliteEra = 2.8;
    private const int SavesThatTell = 5;
    private const double ShareOfSavesOfCloser = 0.8;

    /// <summary>An out adds 0.3, the third makes the inning full.</summary>
    public double InitialInningsPlayed;

    public double SeasonInningsPlayed;
    public int InitialWins;
    public int SeasonWins;
    public int InitialLoses;
    public int SeasonLoses;
    public int InitialSaves;
    public int SeasonSaves;
    public int InitialSavesAttempts;
    public int SeasonSavesAttempts;
    public int InitialNotEarnedRuns;

    /// <summary>Runs after a fielder's error, which are not his fault and in no other figure.</summary>
    public int SeasonNotEarnedRuns;

    public bool IsStarter = true;

    /// <summary>A starter whom the coach has sent to the bullpen.</summary>
    public bool IsSetAsReliever;

    public bool IsSetAsCloser;
    public int SeasonQualityStartsCount;
    public int SeasonCompleteGames;
    public int SeasonShutouts;

    /// <summary>His earned run average when he came into the league, from which nobody strays too far.</summary>
    public double BaseCareerEra;

    public PitchingLine SeasonLine => new(SeasonInningsPlayed, SeasonHits, SeasonRuns, SeasonHomeruns, SeasonWalks, SeasonStrikeouts);

    public PitchingLine CareerLine => new(
        InitialInningsPlayed + SeasonInningsPlayed, InitialHits + SeasonHits, InitialRuns + SeasonRuns,
        InitialHomeruns + SeasonHomeruns, InitialBaseOnBall + SeasonWalks, InitialStrikeouts + SeasonStrikeouts);

    /// <summary>Whether he belongs to the rotation today.</summary>
    public bool IsInRotation => IsStarter && !IsSetAsReliever;

    public override int LastGameScore
    {
        get => base.LastGameScore;
        set
        {
            base.LastGameScore = value;
            SeasonQualityStartsCount += value >= QualityStartThreshold ? 1 : 0;
        }
    }

    public override string GetPositionLetter() => IsStarter ? StarterPositionLetters : RelieverPositionLetters;

    /// <summary>The scouts have the same jobs in every sport: who watches guards in basketball watches pitchers here.</summary>
    public override bool? IsForGuardsScout() => true;

    public override int GetRealDefenseRating() => DefenseRating;

    /// <summary>Named by the coach, or proven: he has saved four games in five.</summary>
    public bool IsCloser()
    {
        if (IsStarter)
        {
            return false;
        }

        (int saves, int attempts) = SeasonSavesAttempts > SavesThatTell
            ? (SeasonSaves, SeasonSavesAttempts)
            : (InitialSaves + SeasonSaves, InitialSavesAttempts + SeasonSavesAttempts);
        return IsSetAsCloser || saves > ShareOfSavesOfCloser * attempts;
    }

    public override bool IsReadyForRetirement() => Age > VeteranAge && CareerLine.Innings > (IsStarter ? 600 : 160);

    public override bool ShouldRetireBecauseOfPerformance() => base.ShouldRetireBecauseOfPerformance() || CareerLine.Era > WorstEra;

    public override void EvolvePlayerIfNeeded()
    {
        double innings = SeasonInningsPlayed;
        bool hasPitchedMuch = innings > 80 || SeasonWins > 7 || (!IsStarter && innings > 24);
        PlayerLevel = PlayerLevel switch
        {
            PlayerLevelRookie when innings >= 32 || (!IsStarter && innings > 16) => PlayerLevelNormal,
            PlayerLevelNormal when hasPitchedMuch && SeasonLine.Era < EliteEra => PlayerLevelElite,
            _ => PlayerLevel,
        };
    }

    /// <summary>A batter has reached a base. An error is not the pitcher's.</summary>
    public void CountHit(int result)
    {
        switch (result)
        {
            case GameHit.Walk:
                SeasonWalks++;
                break;
            case GameHit.Homerun:
                SeasonHits++;
                SeasonHomeruns++;
                AddOrRemoveMorale(-4);
                break;
            case GameHit.Single or GameHit.Double or GameHit.Triple:
                SeasonHits++;
                break;
        }
    }

    public void CountRun(bool isEarned)
    {
        SeasonRuns += isEarned ? 1 : 0;
        SeasonNotEarnedRuns += isEarned ? 0 : 1;
        AddOrRemoveMorale(isEarned ? -2 : -1);
    }

    public void CountStrikeout()
    {
        SeasonStrikeouts++;
        AddOrRemoveMorale(2);
    }

    public void IncreaseInningsPlayed()
    {
        SeasonInningsPlayed += Out;
        if (SeasonInningsPlayed - Math.Floor(SeasonInningsPlayed) >= ThirdOut)
        {
            SeasonInningsPlayed = Math.Ceiling(SeasonInningsPlayed);
        }

        AddOrRemoveEnergy(IsStarter ? EnergyPerOut : EnergyOfRelieverPerOut);
    }

    /// <param name="hasTeamWon">The game.</param>
    /// <param name="hasPitched">Who hasn't, rests.</param>
    /// <param name="isDecisive">He wins or loses the game.</param>
    /// <param name="hasClosed">He was sent to save a lead. Who wins the game himself has lost it first.</param>
    public void FinishGame(bool hasTeamWon, bool hasPitched, bool isDecisive, bool hasClosed)
    {
        FinishGame(hasTeamWon, hasPitched, 0);
        if (isDecisive)
        {
            SeasonWins += hasTeamWon ? 1 : 0;
            SeasonLoses += hasTeamWon ? 0 : 1;
        }

        if (hasClosed)
        {
            SeasonSavesAttempts++;
            SeasonSaves += hasTeamWon && !isDecisive ? 1 : 0;
        }
    }

    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        base.UpdatePlayerAfterSeason(fromPreSeason);
        InitialInningsPlayed += fromPreSeason ? 0 : SeasonInningsPlayed;
        SeasonInningsPlayed = 0;
        CloseFigure(ref InitialWins, ref SeasonWins, isCounted: !fromPreSeason);
        CloseFigure(ref InitialLoses, ref SeasonLoses, isCounted: !fromPreSeason);
        CloseFigure(ref InitialSaves, ref SeasonSaves, isCounted: !fromPreSeason);
        CloseFigure(ref InitialSavesAttempts, ref SeasonSavesAttempts, isCounted: !fromPreSeason);
        CloseFigure(ref InitialNotEarnedRuns, ref SeasonNotEarnedRuns, isCounted: !fromPreSeason);
        SeasonQualityStartsCount = 0;
        SeasonCompleteGames = 0;
        SeasonShutouts = 0;
    }

    public override double GetSeasonWar(double leagueAverage) => GetSeasonVorp(leagueAverage) / 10;

    /// <param name="leagueEra">The league's runs in nine innings; a substitute allows more.</param>
    public double GetSeasonVorp(double leagueEra) =>
        leagueEra == 0 ? 0 : SeasonLine.GetVorp(IsStarter ? 1.37 * leagueEra - 0.66 : 1.7 * leagueEra - 2.27);

    public double GetCareerVorp() => CareerLine.GetVorp(IsStarter ? 5.231f : 5.04f);

    public override string GetNotableFactsAboutPlayer()
    {
        string record = IsStarter ? $"{SeasonWins}-{SeasonLoses}" : $"{SeasonSaves}/{SeasonSavesAttempts} SV";
        return $"{record} {SeasonStrikeouts}K {SeasonLine.Era.ToPercentageString()}ERA{(IsMvp() ? " - MVP" : "")}";
    }

    public override string ToString() => $"{Name} {SeasonInningsPlayed}IP {SeasonHits}H {SeasonRuns}R";
}
