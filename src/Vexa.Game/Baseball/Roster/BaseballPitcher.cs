namespace Vexa.Game.Baseball;

/// <summary>A starter, who pitches every few days, or a reliever from the bullpen.</summary>
[SavedRecord]
public partial class BaseballPitcher : BaseballPlayer
{
    public const string STARTER_POSITION_LETTERS = "SP";
    public const string RELIEVER_POSITION_LETTERS = "RP";
    public const int PITCHER_TITLE_SAVES_TITLE = 6;
    public const int PITCHER_TITLE_WINS_TITLE = 7;
    public const int PITCHER_TITLE_K_TITLE = 8;
    public const int PITCHER_TITLE_ERA_TITLE = 9;
    public const int PITCHER_TITLE_CLOSER_YEAR = 13;
    public const int PITCHER_TITLE_NO_HITTER = 14;
    public const int PITCHER_TITLE_PERFECT_GAME = 15;
    public const int QUALITY_START_THRESHOLD = 60;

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
    public double initialInningsPlayed;

    public double seasonInningsPlayed;
    public int initialWins;
    public int seasonWins;
    public int initialLoses;
    public int seasonLoses;
    public int initialSaves;
    public int seasonSaves;
    public int initialSavesAttempts;
    public int seasonSavesAttempts;
    public int initialNotEarnedRuns;

    /// <summary>Runs after a fielder's error, which are not his fault and in no other figure.</summary>
    public int seasonNotEarnedRuns;

    public bool isStarter = true;

    /// <summary>A starter whom the coach has sent to the bullpen.</summary>
    public bool isSetAsReliever;

    public bool IsSetAsCloser;
    public int seasonQualityStartsCount;
    public int seasonCompleteGames;
    public int seasonShutouts;

    /// <summary>His earned run average when he came into the league, from which nobody strays too far.</summary>
    public double BaseCareerEra;

    public PitchingLine SeasonLine => new(seasonInningsPlayed, seasonHits, seasonRuns, seasonHomeruns, seasonWalks, seasonStrikeouts);

    public PitchingLine CareerLine => new(
        initialInningsPlayed + seasonInningsPlayed, initialHits + seasonHits, initialRuns + seasonRuns,
        initialHomeruns + seasonHomeruns, initialBaseOnBall + seasonWalks, initialStrikeouts + seasonStrikeouts);

    /// <summary>Whether he belongs to the rotation today.</summary>
    public bool IsInRotation => isStarter && !isSetAsReliever;

    public override int LastGameScore
    {
        get => base.LastGameScore;
        set
        {
            base.LastGameScore = value;
            seasonQualityStartsCount += value >= QUALITY_START_THRESHOLD ? 1 : 0;
        }
    }

    public override string GetPositionLetter() => isStarter ? STARTER_POSITION_LETTERS : RELIEVER_POSITION_LETTERS;

    /// <summary>The scouts have the same jobs in every sport: who watches guards in basketball watches pitchers here.</summary>
    public override bool? IsForGuardsScout() => true;

    public override int GetRealDefenseRating() => DefenseRating;

    /// <summary>Named by the coach, or proven: he has saved four games in five.</summary>
    public bool IsCloser()
    {
        if (isStarter)
        {
            return false;
        }

        (int saves, int attempts) = seasonSavesAttempts > SavesThatTell
            ? (seasonSaves, seasonSavesAttempts)
            : (initialSaves + seasonSaves, initialSavesAttempts + seasonSavesAttempts);
        return IsSetAsCloser || saves > ShareOfSavesOfCloser * attempts;
    }

    public override bool IsReadyForRetirement() => age > VeteranAge && CareerLine.Innings > (isStarter ? 600 : 160);

    public override bool ShouldRetireBecauseOfPerformance() => base.ShouldRetireBecauseOfPerformance() || CareerLine.Era > WorstEra;

    public override void EvolvePlayerIfNeeded()
    {
        double innings = seasonInningsPlayed;
        bool hasPitchedMuch = innings > 80 || seasonWins > 7 || (!isStarter && innings > 24);
        playerLevel = playerLevel switch
        {
            PLAYER_LEVEL_ROOKIE when innings >= 32 || (!isStarter && innings > 16) => PLAYER_LEVEL_NORMAL,
            PLAYER_LEVEL_NORMAL when hasPitchedMuch && SeasonLine.Era < EliteEra => PLAYER_LEVEL_ELITE,
            _ => playerLevel,
        };
    }

    /// <summary>A batter has reached a base. An error is not the pitcher's.</summary>
    public void CountHit(int result)
    {
        switch (result)
        {
            case GameHit.WALK:
                seasonWalks++;
                break;
            case GameHit.HOMERUN:
                seasonHits++;
                seasonHomeruns++;
                AddOrRemoveMorale(-4);
                break;
            case GameHit.SINGLE or GameHit.DOUBLE or GameHit.TRIPLE:
                seasonHits++;
                break;
        }
    }

    public void CountRun(bool isEarned)
    {
        seasonRuns += isEarned ? 1 : 0;
        seasonNotEarnedRuns += isEarned ? 0 : 1;
        AddOrRemoveMorale(isEarned ? -2 : -1);
    }

    public void CountStrikeout()
    {
        seasonStrikeouts++;
        AddOrRemoveMorale(2);
    }

    public void IncreaseInningsPlayed()
    {
        seasonInningsPlayed += Out;
        if (seasonInningsPlayed - Math.Floor(seasonInningsPlayed) >= ThirdOut)
        {
            seasonInningsPlayed = Math.Ceiling(seasonInningsPlayed);
        }

        AddOrRemoveEnergy(isStarter ? EnergyPerOut : EnergyOfRelieverPerOut);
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
            seasonWins += hasTeamWon ? 1 : 0;
            seasonLoses += hasTeamWon ? 0 : 1;
        }

        if (hasClosed)
        {
            seasonSavesAttempts++;
            seasonSaves += hasTeamWon && !isDecisive ? 1 : 0;
        }
    }

    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        base.UpdatePlayerAfterSeason(fromPreSeason);
        initialInningsPlayed += fromPreSeason ? 0 : seasonInningsPlayed;
        seasonInningsPlayed = 0;
        CloseFigure(ref initialWins, ref seasonWins, isCounted: !fromPreSeason);
        CloseFigure(ref initialLoses, ref seasonLoses, isCounted: !fromPreSeason);
        CloseFigure(ref initialSaves, ref seasonSaves, isCounted: !fromPreSeason);
        CloseFigure(ref initialSavesAttempts, ref seasonSavesAttempts, isCounted: !fromPreSeason);
        CloseFigure(ref initialNotEarnedRuns, ref seasonNotEarnedRuns, isCounted: !fromPreSeason);
        seasonQualityStartsCount = 0;
        seasonCompleteGames = 0;
        seasonShutouts = 0;
    }

    public override double GetSeasonWar(double leagueAverage) => GetSeasonVorp(leagueAverage) / 10;

    /// <param name="leagueEra">The league's runs in nine innings; a substitute allows more.</param>
    public double GetSeasonVorp(double leagueEra) =>
        leagueEra == 0 ? 0 : SeasonLine.GetVorp(isStarter ? 1.37 * leagueEra - 0.66 : 1.7 * leagueEra - 2.27);

    public double GetCareerVorp() => CareerLine.GetVorp(isStarter ? 5.231f : 5.04f);

    public override string GetNotableFactsAboutPlayer()
    {
        string record = isStarter ? $"{seasonWins}-{seasonLoses}" : $"{seasonSaves}/{seasonSavesAttempts} SV";
        return $"{record} {seasonStrikeouts}K {SeasonLine.Era.ToPercentageString()}ERA{(IsMvp() ? " - MVP" : "")}";
    }

    public override string ToString() => $"{name} {seasonInningsPlayed}IP {seasonHits}H {seasonRuns}R";
}
