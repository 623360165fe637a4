namespace Vexa.Game.Basketball;

/// <summary>The player's energy during a match, and what a finished game leaves behind.</summary>
public partial class BasketballPlayer
{
    /// <summary>What a win gives and a loss takes.</summary>
    public const int MoralePerResult = 10;

    /// <summary>A loss takes that from who scored far less than usual.</summary>
    public const int MostMoralePerLoss = 2 * MoralePerResult;

    private const int MoralePerPoint = 2;

    private const int ExperiencedPoints = 20;
    private const int ExperiencedEnergyBonus = 10;
    private const int EnergySpentPercent = 49;
    private const int LastAgeOfFullEnergy = 32;
    private const int MostOldSeasons = 5;
    private const int PercentLostPerOldSeason = 10;
    private const int BigEnergy = 99;
    private const int TiredBelow = 40;
    private const int FreshAbove = 80;
    private const int EnergyOfADayOff = 25;

    /// <summary>A game whose minutes the whole team shares tires nobody, and lets exhausted players recover a little.</summary>
    private const int EnergyOfASharedGame = 1;

    private const int CategoriesOfATripleDouble = 3;

    public void ResetGameEnergy()
    {
        GameEnergy = Math.Min(MostGameEnergy(), (1.5 * Energy).TruncateToInt());
        if (GetCareerPointsMade() > ExperiencedPoints)
        {
            GameEnergy += ExperiencedEnergyBonus;
        }
    }

    /// <summary>The half-time break brings tired players back to half of their energy.</summary>
    public void ResetHalfGameEnergy()
    {
        int remaining = GameEnergy;
        ResetGameEnergy();
        GameEnergy = Math.Max(remaining, GameEnergy / 2);
    }

    /// <summary>Costs energy about every other time.</summary>
    public void UseGameEnergy(int energy)
    {
        if (RandomExtension.RollD100() <= EnergySpentPercent)
        {
            GameEnergy = Math.Max(0, GameEnergy - energy);
        }
    }

    public void RegenGameEnergy(int bonus) => GameEnergy = Math.Min(GameEnergy + bonus, MostGameEnergy());

    /// <summary>How much of his energy for the match he still has, in percent.</summary>
    public int GetFreshness() => Math.Min(100, 100 * GameEnergy / MostGameEnergy());

    public bool HasBigEnergy() => GameEnergy == MostGameEnergy() || GameEnergy > BigEnergy;

    /// <summary>Otherwise men of 37 would lead the league in everything.</summary>
    public bool HasOldLegs() => CountOldSeasons() > 0;

    /// <summary>Basketball books a game with the line of its statistics instead.</summary>
    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
    }

    /// <summary>Books a finished game, but for the counters of shots, rebounds and so on, which grew during the match.</summary>
    public void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore, bool isStarter, BasketGameStats? gameStats, bool areMinutesShared = false)
    {
        if (wasPlaying)
        {
            SeasonGames++;
            int energy = GameEnergy switch
            {
                < TiredBelow => -3,
                > FreshAbove => 2,
                _ => 0,
            };
            AddOrRemoveEnergy(areMinutesShared ? Math.Max(energy, EnergyOfASharedGame) : energy);
        }
        else
        {
            AddOrRemoveEnergy(EnergyOfADayOff);
        }

        RestForInjury(wasPlaying);
        SeasonStartedGames += isStarter ? 1 : 0;
        if (gameStats is not null)
        {
            BookGameStats(gameStats);
        }

        LastGameScore = Math.Max(LastGameScore, gameScore);
        AddOrRemoveMorale(hasTeamWon ? MoralePerResult : wasPlaying && gameStats is not null ? -WeighLoss(gameStats) : -MoralePerResult);
    }

    public void ResetLastGamescore() => LastGameScore = 0;

    /// <summary>Twelve players don't take a defeat alike: who scored more than usual had a good night all the same.</summary>
    private int WeighLoss(BasketGameStats gameStats) =>
        Math.Clamp((MoralePerResult + (MoralePerPoint * (GetSeasonPtsPerGame() - gameStats.PointsMade))).TruncateToInt(), 0, MostMoralePerLoss);

    private int MostGameEnergy() => (20 * PlayerLevel + 20) * (100 - PercentLostPerOldSeason * CountOldSeasons()) / 100;

    /// <summary>
    /// The seasons that have gone into his legs. Whoever has just come is as good as he is said to be; legends, and whoever lives his own career, are for ever.
    /// </summary>
    private int CountOldSeasons() => Age <= LastAgeOfFullEnergy || IsLegendary() || MyPlayerEngine.IsFranchisePlayer(this)
        ? 0
        : Math.Min(Math.Min(Age - LastAgeOfFullEnergy, SeasonsCount - 1), MostOldSeasons);

    private void BookGameStats(BasketGameStats gameStats)
    {
        SeasonXpoints += gameStats.XPoints;
        SeasonTripleDoubles += gameStats.IsTripleDouble(CategoriesOfATripleDouble) ? 1 : 0;
        if (BasketballDataContainer.Instance.GetSeason() is { IsPreseason: true })
        {
            return;
        }

        MaxPoints = Math.Max(MaxPoints, gameStats.PointsMade);
        MaxShots = Math.Max(MaxShots, gameStats.GetFieldGoals());
        MaxThrees = Math.Max(MaxThrees, gameStats.ThreePointsFGMade);
        MaxRebounds = Math.Max(MaxRebounds, gameStats.ReboundsMade);
        MaxAssists = Math.Max(MaxAssists, gameStats.Assists);
        MaxSteals = Math.Max(MaxSteals, gameStats.Steals);
        MaxBlocks = Math.Max(MaxBlocks, gameStats.Blocks);
    }
}
