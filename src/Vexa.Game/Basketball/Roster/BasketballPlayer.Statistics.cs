namespace Vexa.Game.Basketball;

/// <summary>Totals, averages and percentages of the counters. "Career" averages include the running season; what has no games or tries is 0.</summary>
public partial class BasketballPlayer
{
    private const double FreeThrowsPerPossession = 0.4;
    private const int TellingAttempts = 20;

    public int TotalTripleDoubles => SeasonTripleDoubles + CareerTripleDoubles;

    public int TotalFreeThrowsMade => SeasonFreeThrowsMade + CareerFreeThrowsMade;

    /// <summary>The season's figures without the playoffs, which every page means by "season".</summary>
    public BasketPlayerHistory GetRegularSeason() => regularSeason ?? new BasketPlayerHistory(this);

    /// <summary>What he does from now on belongs to the playoffs.</summary>
    public void CloseRegularSeason() => regularSeason = new BasketPlayerHistory(this);

    public int GetTotalPointsMade() => GetSeasonPointsMade() + GetCareerPointsMade();

    public int GetCareerPointsMade() => 3 * Career3FieldGoalsMade + 2 * CareerFieldGoalsMade + CareerFreeThrowsMade;

    public int GetSeasonPointsMade() => 3 * Season3FieldGoalsMade + 2 * SeasonFieldGoalsMade + SeasonFreeThrowsMade;

    public int GetTotalRebounds() => GetSeasonRebounds() + GetCareerRebounds();

    public int GetCareerRebounds() => CareerOffensiveRebounds + CareerDefensiveRebounds;

    public int GetSeasonRebounds() => SeasonOffensiveRebounds + SeasonDefensiveRebounds;

    public int GetTotalAssists() => SeasonAssists + CareerAssists;

    public int GetTotalSteals() => SeasonSteals + CareerSteals;

    public int GetTotalBlocks() => SeasonBlocks + CareerBlocks;

    public int GetTotalFieldGoals() => SeasonFieldGoalsMade + CareerFieldGoalsMade + GetTotalThrees();

    public int GetTotalThrees() => Season3FieldGoalsMade + Career3FieldGoalsMade;

    public double GetSeasonPtsPerGame() => Ratio(GetSeasonPointsMade(), SeasonGames);

    public double GetSeasonReboundsPerGame() => Ratio(GetSeasonRebounds(), SeasonGames);

    public double GetSeasonAssistsPerGame() => Ratio(SeasonAssists, SeasonGames);

    public double GetSeasonStealsPerGame() => Ratio(SeasonSteals, SeasonGames);

    public double GetSeasonBlocksPerGame() => Ratio(SeasonBlocks, SeasonGames);

    /// <summary>Points that his shots were worth on average, whether they fell or not.</summary>
    public double GetSeasonXPpg() => Ratio(SeasonXpoints, SeasonGames);

    /// <summary>What the opponents he defended scored a game.</summary>
    public double GetOpponentPpg() => Ratio(SeasonPointsAgainst(), SeasonGames);

    public double GetCareerPtsPerGame() => Ratio(GetTotalPointsMade(), PlayedGames);

    public double GetCareerReboundsPerGame() => Ratio(GetTotalRebounds(), PlayedGames);

    public double GetCareerOffensiveReboundsPerGame() => Ratio(SeasonOffensiveRebounds + CareerOffensiveRebounds, PlayedGames);

    public double GetCareerDefensiveReboundsPerGame() => Ratio(SeasonDefensiveRebounds + CareerDefensiveRebounds, PlayedGames);

    public double GetAssistsPerGame() => Ratio(GetTotalAssists(), PlayedGames);

    public double GetStealsPerGame() => Ratio(GetTotalSteals(), PlayedGames);

    public double GetBlocksPerGame() => Ratio(GetTotalBlocks(), PlayedGames);

    public double GetCareerFieldGoalPercentage() =>
        Ratio(SeasonFieldGoalsMade + CareerFieldGoalsMade, SeasonFieldGoalsAttempts + CareerFieldGoalsAttempts);

    public double GetCareer3FieldGoalPercentage() => Ratio(GetTotalThrees(), TotalThreesAttempts());

    public double GetFreeThrowPercentage() => Ratio(TotalFreeThrowsMade, TotalFreeThrowsAttempts());

    public double GetSeasonFieldGoalPercentage() => Ratio(SeasonFieldGoalsMade, SeasonFieldGoalsAttempts);

    public double Get3SeasonFieldGoalPercentage() => Ratio(Season3FieldGoalsMade, Season3FieldGoalsAttempts);

    /// <summary>What a two or a three of his has brought on average this season; nothing while a lucky one would still tell too much.</summary>
    public double? GetPointsPerShot(bool isThreePointer) =>
        (isThreePointer ? Season3FieldGoalsAttempts : SeasonFieldGoalsAttempts) < TellingAttempts ? null
        : isThreePointer ? 3 * Get3SeasonFieldGoalPercentage()
        : 2 * GetSeasonFieldGoalPercentage();

    /// <summary>The same for all of his shots.</summary>
    public double? GetPointsPerShot() => SeasonShots() < TellingAttempts ? null : 2 * GetSeasonEffectiveFieldGoalPercentage();

    public double GetFgpAgainst() =>
        Ratio(SeasonFg2AgainstMade + SeasonFg3AgainstMade, SeasonFg2AgainstAttempts + SeasonFg3AgainstAttempts);

    public double GetSeasonEffectiveFieldGoalPercentage() =>
        Ratio(SeasonFieldGoalsMade + 1.5 * Season3FieldGoalsMade, SeasonShots());

    public double GetCareerEffectiveFieldGoalPercentage() =>
        Ratio(SeasonFieldGoalsMade + CareerFieldGoalsMade + 1.5 * GetTotalThrees(), SeasonShots() + CareerShots());

    public double GetSeasonEfficiency() => GetRegularSeason().GetEfficiency(1);

    public double GetCareerEfficiency()
    {
        int misses = CareerShots() - CareerFieldGoalsMade - Career3FieldGoalsMade + CareerFreeThrowsAttempts - CareerFreeThrowsMade;
        int gains = GetCareerPointsMade() + GetCareerRebounds() + CareerAssists + CareerSteals + CareerBlocks;
        return Ratio(gains - misses - CareerTurnovers, InitialGames);
    }

    /// <summary>
    /// Compares players of all positions. Rebounds and assists count half: big men have most of the ones and point guards of the others, and nobody else would
    /// ever be the most valuable.
    /// </summary>
    public double GetMvpEfficiency() => GetRegularSeason().GetEfficiency(0.5);

    public int GetPossessions()
    {
        int turnovers = SeasonTurnovers + CareerTurnovers;
        int offensiveRebounds = SeasonOffensiveRebounds + CareerOffensiveRebounds;
        return (SeasonShots() + CareerShots() + turnovers - offensiveRebounds + FreeThrowsPerPossession * TotalFreeThrowsAttempts()).TruncateToInt();
    }

    public int GetSeasonPossessions() => SeasonShots() + SeasonTurnovers;

    /// <summary>Per hundred possessions, as the next one.</summary>
    public double GetPointsPerPossession() => Ratio(GetSeasonPointsMade(), GetSeasonPossessions()) * 100;

    public double GetPointsAgainstPerPossession() => Ratio(SeasonPointsAgainst(), GetSeasonPossessions()) * 100;

    /// <summary>Books a shot that he defended.</summary>
    public void OnShotAgainst(bool isSuccess, bool isThreePointer)
    {
        int made = isSuccess ? 1 : 0;
        if (isThreePointer)
        {
            SeasonFg3AgainstAttempts++;
            SeasonFg3AgainstMade += made;
        }
        else
        {
            SeasonFg2AgainstAttempts++;
            SeasonFg2AgainstMade += made;
        }
    }

    private static double Ratio(double part, double whole) => whole == 0 ? 0 : part / whole;

    private int SeasonShots() => SeasonFieldGoalsAttempts + Season3FieldGoalsAttempts;

    private int CareerShots() => CareerFieldGoalsAttempts + Career3FieldGoalsAttempts;

    private int TotalThreesAttempts() => Season3FieldGoalsAttempts + Career3FieldGoalsAttempts;

    private int TotalFreeThrowsAttempts() => SeasonFreeThrowsAttempts + CareerFreeThrowsAttempts;

    private int SeasonPointsAgainst() => 3 * SeasonFg3AgainstMade + 2 * SeasonFg2AgainstMade;
}
