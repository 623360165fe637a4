namespace Vexa.Game.Basketball;

/// <summary>How a player grows, ages and ends his career.</summary>
public partial class BasketballPlayer
{
    public const int LastAgeWithoutDecline = 30;

    private const int GamesToEvolve = 26;
    private const int GamesToBecomeElite = 61;
    private const double ShootingLostPerDecline = 0.01;
    private const int DefenseLostPerDecline = 5;

    /// <summary>Who has waited on the bench for so long is no newcomer any more.</summary>
    private const int MostSeasonsAsRookie = 3;

    private const int LeastPriceToBeSignedAgain = 2;

    /// <summary>What most rookies bring along; later, each year turns a point of it into ability.</summary>
    private const int UsualPotential = 3;

    /// <summary>When his contract ends, no team will want him back.</summary>
    public override bool ShouldRetireBecauseOfPerformance() => GetPlayerPrice() < LeastPriceToBeSignedAgain;

    public override void EvolvePlayerIfNeeded()
    {
        BasketballSeason? season = BasketballDataContainer.Instance.GetSeason();
        bool hasPlayed = HasPlayedEnoughToEvolve(season);
        if (PlayerLevel == PlayerLevelRookie)
        {
            if (hasPlayed || SeasonsCount > MostSeasonsAsRookie)
            {
                PlayerLevel = PlayerLevelNormal;
            }
        }
        else if (hasPlayed && SeasonGames >= (season?.ScaleToSeason(GamesToBecomeElite) ?? GamesToBecomeElite)
            && CompareWithElite(GetSeasonPtsPerGame(), GetSeasonReboundsPerGame(), GetSeasonAssistsPerGame()) > 1)
        {
            UpgradePlayerLevel(PlayerLevelElite);
        }
    }

    /// <summary>How much of an elite player's game he plays, at most 1: by this season or, as long as it is young, by his career.</summary>
    public double CompareWithElite() => PlayerLevel >= PlayerLevelElite ? 1 : Math.Min(1, Math.Max(
        CompareWithElite(GetSeasonPtsPerGame(), GetSeasonReboundsPerGame(), GetSeasonAssistsPerGame()),
        CompareWithElite(GetCareerPtsPerGame(), GetCareerReboundsPerGame(), GetAssistsPerGame())));

    /// <summary>Whether the end of this season will find him and leave him a rookie.</summary>
    public bool StaysRookie() =>
        PlayerLevel == PlayerLevelRookie && SeasonsCount < MostSeasonsAsRookie && !HasPlayedEnoughToEvolve(BasketballDataContainer.Instance.GetSeason());

    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        base.UpdatePlayerAfterSeason(fromPreSeason);
        MoveSeasonIntoCareer(isCounted: !fromPreSeason);
        BaseAssistsPerGame = Math.Max(BaseAssistsPerGame, LeastAssistsPerGame);
        if (!fromPreSeason)
        {
            GrowOlder();
        }

        if (ListTitles.Contains(TitleAllStar))
        {
            UpgradePlayerLevel(PlayerLevelAllStar);
        }
    }

    /// <summary>His season's counters become his career's, and start anew.</summary>
    /// <param name="isCounted">Practice games are forgotten.</param>
    public void MoveSeasonIntoCareer(bool isCounted)
    {
        regularSeason = null;
        CloseFigure(ref CareerFieldGoalsAttempts, ref SeasonFieldGoalsAttempts, isCounted);
        CloseFigure(ref CareerFieldGoalsMade, ref SeasonFieldGoalsMade, isCounted);
        CloseFigure(ref Career3FieldGoalsAttempts, ref Season3FieldGoalsAttempts, isCounted);
        CloseFigure(ref Career3FieldGoalsMade, ref Season3FieldGoalsMade, isCounted);
        CloseFigure(ref CareerOffensiveRebounds, ref SeasonOffensiveRebounds, isCounted);
        CloseFigure(ref CareerDefensiveRebounds, ref SeasonDefensiveRebounds, isCounted);
        CloseFigure(ref CareerAssists, ref SeasonAssists, isCounted);
        CloseFigure(ref CareerSteals, ref SeasonSteals, isCounted);
        CloseFigure(ref CareerBlocks, ref SeasonBlocks, isCounted);
        CloseFigure(ref CareerTurnovers, ref SeasonTurnovers, isCounted);
        CloseFigure(ref CareerFreeThrowsAttempts, ref SeasonFreeThrowsAttempts, isCounted);
        CloseFigure(ref CareerFreeThrowsMade, ref SeasonFreeThrowsMade, isCounted);
        CloseFigure(ref CareerTripleDoubles, ref SeasonTripleDoubles, isCounted);
        SeasonStartedGames = 0;
        SeasonFg2AgainstAttempts = 0;
        SeasonFg2AgainstMade = 0;
        SeasonFg3AgainstAttempts = 0;
        SeasonFg3AgainstMade = 0;
        SeasonXpoints = 0;
        SeasonDunks = 0;
        LastGameScore = 0;
    }

    /// <summary>For players whose past was never played: what they lack of the usual potential has become ability.</summary>
    public void GrowUp() => PotentialBonus = Math.Max(0, UsualPotential - Potential);

    public override void AddTitle(int title)
    {
        base.AddTitle(title);
        switch (title)
        {
            case TitleCupMvp or TitleMvpCandidate:
                AddPopularity(1);
                break;
            case TitleMvp:
                AddPopularity(2);
                break;
        }
    }

    public override void BecomesAllStar()
    {
        base.BecomesAllStar();
        AddTitle(TitleAllStar);
    }

    public override void BecomesCoverAthlete()
    {
        base.BecomesCoverAthlete();
        AddTitle(TitleCoverAthlete);
    }

    /// <summary>Above 1 he is one of the best at something. Some twenty players a season score so much, and forty take so many rebounds.</summary>
    private static double CompareWithElite(double points, double rebounds, double assists) => Math.Max(points / 19, Math.Max(rebounds / 7.5, assists / 8));

    private bool HasPlayedEnoughToEvolve(BasketballSeason? season) => SeasonGames >= (season?.ScaleToSeason(GamesToEvolve) ?? GamesToEvolve);

    /// <summary>A year makes the young better and the old worse.</summary>
    private void GrowOlder()
    {
        if (Potential > 0)
        {
            Potential--;
            PotentialBonus++;
        }
        else if (Age > LastAgeWithoutDecline)
        {
            BaseFieldGoalPercentage = Math.Max(0, BaseFieldGoalPercentage - ShootingLostPerDecline);
            Base3FieldGoalPercentage = Math.Max(0, Base3FieldGoalPercentage - ShootingLostPerDecline);
            DefenseRating = Math.Max(0, DefenseRating - DefenseLostPerDecline);
        }
    }
}
