namespace Vexa.Game.Baseball;

/// <summary>
/// A baseball player: a batter or a pitcher. What he has done is counted twice, for the seasons before this one (initial…) and for this one (season…);
/// everything else follows from these figures.
/// </summary>
[SavedRecord]
public abstract partial class BaseballPlayer : FieldPlayer
{
    public const int HandRight = 0;
    public const int HandLeft = 1;

    /// <summary>Batters and pitchers share these titles' numbers.</summary>
    public const int TitlePlayerWeek = 1;

    public const int TitlePlayerMonth = 2;
    public const int TitleCupMvp = 4;
    public const int TitleAllStar = 5;
    public const int TitleRookieYear = 10;
    public const int TitleMvpCandidate = 11;
    public const int TitleMvp = 12;

    private const int LeastDefense = 10;
    private const int DefenseLostWithAge = 5;
    private const int WorthlessPrice = 2;

    /// <summary>With which he bats or throws.</summary>
    public int Hand;

    public int InitialRuns;

    /// <summary>Scored by a batter, or earned against a pitcher; so are hits, home runs and walks.</summary>
    public int SeasonRuns;

    public int InitialHits;
    public int SeasonHits;
    public int InitialHomeruns;
    public int SeasonHomeruns;
    public int InitialBaseOnBall;
    public int SeasonWalks;
    public int InitialStrikeouts;
    public int SeasonStrikeouts;
    public int SeasonErrors;

    /// <summary>What training has changed in his hitting, at most 5 either way.</summary>
    public double BonusHits { get; private set; }

    public int DefenseRating = RandomExtension.NextInt(20, 99);

    /// <summary>The one training of his defence that the coach may buy is used.</summary>
    public bool HasTrainedDefense;

    /// <summary>The wins that each past season was worth, the oldest first.</summary>
    public List<double> ListSeasonWars = [];

    /// <summary>The best game of the week.</summary>
    public virtual int LastGameScore
    {
        get;
        set => field = value == 0 ? 0 : Math.Max(field, value);
    }

    protected override (int AllStar, int MvpCandidate, int Mvp) GreatTitles => (TitleAllStar, TitleMvpCandidate, TitleMvp);

    public abstract string GetPositionLetter();

    /// <summary>How well he fields where he plays today.</summary>
    public abstract int GetRealDefenseRating();

    /// <summary>The wins above a substitute's. A batter's depend on the league's runs for each out, a pitcher's on its runs in nine innings.</summary>
    public abstract double GetSeasonWar(double leagueAverage);

    /// <summary>His season in one line.</summary>
    public abstract string GetNotableFactsAboutPlayer();

    /// <summary>His past is complete; from now on he is measured by it.</summary>
    public abstract void OnPlayerGenerated(bool isRealPlayer);

    public override string GetPositionCode() => GetPositionLetter();

    public override bool? IsForGuardsScout() => false;

    public override double? GetDraftRating() => BaseballRatingHelper.GetDraftRating(this);

    public override bool ShouldRetireBecauseOfPerformance() => GetPlayerPrice() < WorthlessPrice;

    /// <summary>Every game counts as two: a year of 82 days stands for the long baseball summer.</summary>
    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
        if (wasPlaying)
        {
            SeasonGames += 2;
            AddOrRemoveMorale(hasTeamWon ? GameConsts.MoraleWinBonus : GameConsts.MoraleLossMalus);
        }
        else
        {
            AddOrRemoveEnergy(GameConsts.EnergyRestBonus);
        }

        RestForInjury(wasPlaying);
    }

    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        base.UpdatePlayerAfterSeason(fromPreSeason);
        CloseFigure(ref InitialRuns, ref SeasonRuns, isCounted: !fromPreSeason);
        CloseFigure(ref InitialHits, ref SeasonHits, isCounted: !fromPreSeason);
        CloseFigure(ref InitialHomeruns, ref SeasonHomeruns, isCounted: !fromPreSeason);
        CloseFigure(ref InitialBaseOnBall, ref SeasonWalks, isCounted: !fromPreSeason);
        CloseFigure(ref InitialStrikeouts, ref SeasonStrikeouts, isCounted: !fromPreSeason);
        SeasonErrors = 0;
        LastGameScore = 0;
    }

    protected override void Fade() => LoseDefense(DefenseLostWithAge);

    protected void LoseDefense(int points) => DefenseRating = Math.Max(LeastDefense, DefenseRating - points);
}
