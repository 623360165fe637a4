namespace Vexa.Game.Basketball;

/// <summary>One player's line in one match, with the bonuses that his actions earn him for later shots of the same game.</summary>
[SavedRecord]
public class BasketGameStats
{
    /// <summary>Added to a shot chart entry when the shot went in.</summary>
    public const int MadeShotOffset = 100;

    /// <summary>The zone right under the basket: who scores from there throws it down.</summary>
    public const int RimZone = 1;

    private const int DoubleFigures = 10;
    private const int ShotBonusOfASteal = 10;
    private const double UsualShotMalus = 0.05;

    public bool IsStarter;
    public bool AreThreePointersAllowed = true;
    public int TwoPointsFGAttempts { get; set; }
    public int TwoPointsFGMade { get; set; }
    public int ThreePointsFGAttempts { get; set; }
    public int ThreePointsFGMade { get; set; }
    public int TwoPointsFGAttemptsAgainst { get; set; }
    public int TwoPointsFGMadeAgainst { get; set; }
    public int ThreePointsFGAttemptsAgainst { get; set; }
    public int ThreePointsFGMadeAgainst { get; set; }
    public int OffensiveRebounds { get; set; }
    public int DefensiveRebounds { get; set; }
    public int Steals { get; set; }
    public int Turnovers { get; set; }
    public int Fouls { get; set; }
    public int FreeThrowsAttempts { get; set; }
    public int FreeThrowsMade { get; set; }
    public int Assists { get; set; }
    public int Blocks { get; set; }

    /// <summary>Rises with what he does well and falls with what he does badly.</summary>
    public int GameSuccess { get; set; }

    /// <summary>Percentage points for his next shot.</summary>
    public int ShotBonus { get; set; }

    /// <summary>Percentage points that his pass gives the shooter.</summary>
    public int ShotAssistBonus { get; set; } = 1;

    /// <summary>On the street a two-pointer counts 1, a three-pointer 2 and a free throw nothing.</summary>
    public bool IsBlacktopMode;

    /// <summary>What his shots were worth on average, whether they fell or not.</summary>
    public double XPoints { get; set; }

    /// <summary>All baskets in the paint, also those that nobody threw down.</summary>
    public int Dunks { get; set; }

    /// <summary>The zone of each try in order: 1 to 3 paint, 4 to 6 mid-range, 7 to 9 threes; 100 more for a made shot.</summary>
    public List<int> ListShotPositions { get; set; } = [];

    public int PlusMinus { get; set; }

    /// <summary>Where some baskets count more than usual.</summary>
    public int ExtraPoints { get; set; }

    public int PointsMade => ExtraPoints + (IsBlacktopMode
        ? 2 * ThreePointsFGMade + TwoPointsFGMade
        : (AreThreePointersAllowed ? 3 : 2) * ThreePointsFGMade + 2 * TwoPointsFGMade + FreeThrowsMade);

    public int PointsAgainst => IsBlacktopMode
        ? 2 * ThreePointsFGMadeAgainst + TwoPointsFGMadeAgainst
        : 3 * ThreePointsFGMadeAgainst + 2 * TwoPointsFGMadeAgainst;

    public int ReboundsMade => OffensiveRebounds + DefensiveRebounds;

    /// <summary>Whether his last so many shots all went in.</summary>
    public bool HasMadeLast(int shots) => ListShotPositions.Count >= shots && ListShotPositions.TakeLast(shots).All(position => position > MadeShotOffset);

    public void IncreaseTwoPointsFGAttempts(bool isPaintShot)
    {
        TwoPointsFGAttempts++;
        ListShotPositions.Add(isPaintShot ? RandomExtension.NextInt(1, 3) : RandomExtension.NextInt(4, 6));
    }

    public void IncreaseTwoPointsFGMade(bool isPaintShot)
    {
        TwoPointsFGMade++;
        Dunks += isPaintShot ? 1 : 0;
        MarkLastShotAsMade();
    }

    public void IncreaseThreePointsFGAttempts()
    {
        ThreePointsFGAttempts++;
        ListShotPositions.Add(RandomExtension.NextInt(7, 9));
    }

    public void IncreaseThreePointsFGMade()
    {
        ThreePointsFGMade++;
        MarkLastShotAsMade();
    }

    public void IncreaseSteals()
    {
        Steals++;
        ShotBonus += ShotBonusOfASteal;
    }

    public void IncreaseAssists()
    {
        Assists++;
        ShotAssistBonus++;
    }

    public void OnShotAssistFailed() => ShotAssistBonus = Math.Max(0, ShotAssistBonus - 1);

    public void IncreaseTurnovers() => Turnovers++;

    public void IncreaseOffensiveRebounds() => OffensiveRebounds++;

    public void IncreaseDefensiveRebounds() => DefensiveRebounds++;

    public void IncreaseFreeThrowsMade() => FreeThrowsMade++;

    public void IncreaseFreeThrowsAttempts() => FreeThrowsAttempts++;

    public void IncreaseFouls() => Fouls++;

    public void IncreaseGameSuccess() => GameSuccess++;

    public void IncreaseBlocks() => Blocks++;

    /// <summary>Books a shot that he defended.</summary>
    public void OnShotAgainst(bool isSuccess, bool isThreePointer)
    {
        int made = isSuccess ? 1 : 0;
        if (isThreePointer)
        {
            ThreePointsFGAttemptsAgainst++;
            ThreePointsFGMadeAgainst += made;
        }
        else
        {
            TwoPointsFGAttemptsAgainst++;
            TwoPointsFGMadeAgainst += made;
        }
    }

    public void OnPointsScored(int points) => PlusMinus += points;

    public void OnPointsScoreAgainst(int points) => PlusMinus -= points;

    /// <summary>The bonus is in percentage points; the value tells the kind of shot, 1 for a free throw.</summary>
    public void AddXPoints(BasketballPlayer player, int shotPointsValue, double shotBonus)
    {
        double percentage = shotPointsValue switch
        {
            3 => player.Base3FieldGoalPercentage,
            2 => player.BaseFieldGoalPercentage,
            1 => player.BaseFreeThrowsPercentage,
            _ => 0,
        };
        XPoints += (shotBonus / 100 + percentage - UsualShotMalus) * shotPointsValue;
    }

    /// <summary>From where he has just shot.</summary>
    public int GetLastShotZone() => ListShotPositions[^1] % MadeShotOffset;

    public int GetFieldGoals() => TwoPointsFGMade + ThreePointsFGMade;

    public int GetFieldGoalsAttempts() => TwoPointsFGAttempts + ThreePointsFGAttempts;

    public int GetFieldGoals2() => TwoPointsFGMade;

    public int GetFieldGoals2Attempts() => TwoPointsFGAttempts;

    public float GetFieldGoalPercentage() => Percentage(GetFieldGoals(), GetFieldGoalsAttempts());

    public float GetFieldGoal2Percentage() => Percentage(TwoPointsFGMade, TwoPointsFGAttempts);

    public float GetFieldGoal3Percentage() => Percentage(ThreePointsFGMade, ThreePointsFGAttempts);

    public float GetFreeThrowPercentage() => Percentage(FreeThrowsMade, FreeThrowsAttempts);

    public float GetFieldGoalPercentageAgainst() =>
        Percentage(TwoPointsFGMadeAgainst + ThreePointsFGMadeAgainst, TwoPointsFGAttemptsAgainst + ThreePointsFGAttemptsAgainst);

    public int GetPossessions() =>
        (GetFieldGoalsAttempts() + Turnovers - OffensiveRebounds + 0.4 * FreeThrowsAttempts).TruncateToInt();

    /// <summary>One number for the whole line, by which awards and articles rank performances.</summary>
    public int GetGamescore() =>
        (PointsMade
        + 0.4 * GetFieldGoals() - 0.7 * GetFieldGoalsAttempts()
        - 0.4 * (FreeThrowsAttempts - FreeThrowsMade)
        + 0.7 * OffensiveRebounds + 0.3 * DefensiveRebounds
        + Steals + 0.7 * Assists + 0.7 * Blocks
        - 0.4 * Fouls - Turnovers).TruncateToInt();

    /// <summary>Whether that many categories reached double figures.</summary>
    public bool IsTripleDouble(int threshold)
    {
        int categories = 0;
        categories += Assists >= DoubleFigures ? 1 : 0;
        categories += ReboundsMade >= DoubleFigures ? 1 : 0;
        categories += PointsMade >= DoubleFigures ? 1 : 0;
        categories += Steals >= DoubleFigures ? 1 : 0;
        categories += Blocks >= DoubleFigures ? 1 : 0;
        return categories >= threshold;
    }

    /// <summary>Whether he left a trace in the game; missed shots, steals and fouls alone are none.</summary>
    public bool HasPlayed() =>
        GameSuccess != 0 || FreeThrowsAttempts > 0 || ReboundsMade > 0 || PointsMade > 0 || Assists > 0 || Blocks > 0;

    private static float Percentage(int made, int attempts) => attempts == 0 ? 0 : (float)made / attempts;

    private void MarkLastShotAsMade()
    {
        if (ListShotPositions.Count > 0)
        {
            ListShotPositions[^1] += MadeShotOffset;
        }
    }
}
