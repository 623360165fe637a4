/*
 * Keeps a batter's figures and moves them through a game and a season. Most figures come in pairs:
 * Initial for what he brought along, Season for the running one; SeasonLine and CareerLine are
 * built from them at each read. During a game the Count methods add to the Season figures and to
 * morale, and FinishGame then settles energy and morale. EvolvePlayerIfNeeded judges the running
 * season, so it needs those figures before UpdatePlayerAfterSeason closes them.
 */
namespace Vexa.Game.Baseball;

/// <summary>Hits, runs and fields: everybody but the pitchers.</summary>
[SavedRecord]
public partial class BaseballBatter : BaseballPlayer
{
    public const string OutfielderPosition = "OF";
    public const string UtilityPosition = "UT";
    public const string MiddleInfielderPosition = "MI";
    public const string CornerInfielderPosition = "CI";
    public const string DesignatedHitterPosition = "DH";
    public const string CatcherPosition = "C";
    public const string ShortstopPosition = "SS";
    public const int BatterTitleDefenderYear = 3;
    public const int BatterTitlePositionYear = 6;
    public const int BatterTitleBattingTitle = 7;
    public const int BatterTitleRbiTitle = 8;
    public const int BatterTitleHomerunsTitle = 9;

    /// <summary>Whom a new club signs, one for each entry.</summary>
    public static readonly IReadOnlyList<string> Positions =
        ["1B", "1B", "2B", "2B", "3B", "3B", "RF", "RF", "CF", "CF", "LF", "LF", CatcherPosition, ShortstopPosition];

    /// <summary>Who is needed in a game.</summary>
    public static readonly IReadOnlyList<string> PositionsList = ["1B", "2B", "3B", "RF", "CF", "LF", ShortstopPosition, CatcherPosition, DesignatedHitterPosition];

    private const double OutOfPositionShare = 0.7;
    private const int BestDefenseOfHitter = 5;
    private const int DefenseLostWithPosition = 10;
    /// <summary>
    /// Negative, since it goes to AddOrRemoveEnergy as it is.
    /// </summary>
    private const int EnergyPerGame = -3;
    private const int VeteranAtBats = 1600;
    private const int VeteranAge = 32;
    private const int RegularAtBats = 160;
    private const double EliteOps = 0.766;

    public int InitialAtBat;

    /// <summary>Counted when he comes up; walks and sacrifices take it back.</summary>
    public int SeasonAtBat;

    public int InitialDoubleHits;
    public int SeasonDoubleHits;
    public int InitialTripleHits;
    public int SeasonTripleHits;
    public int InitialRbi;
    public int SeasonRbi;
    public int InitialStealsAttempts;
    public int SeasonStealsAttempts;
    public int InitialSteals;
    public int SeasonSteals;

    /// <summary>A position, or a group of them: the outfield or the infield.</summary>
    [SavedName("preferedPosition")]
    public string PreferredPosition = "";

    /// <summary>In today's lineup.</summary>
    public string CurrentPosition = "";

    public bool IsSwitchHitter;

    /// <summary>His OPS when he came into the league, from which nobody strays too far.</summary>
    public double BaseCareerOps;

    /// <summary>
    /// Set by a paid or later change, not by the choice made at creation, which leaves his one
    /// change open.
    /// </summary>
    public bool HasChangedPosition;

    public BattingLine SeasonLine =>
        new(SeasonAtBat, SeasonHits, SeasonDoubleHits, SeasonTripleHits, SeasonHomeruns, SeasonWalks, SeasonSteals, SeasonStealsAttempts);

    /// <summary>
    /// The running season is part of it, so everything judged by the career, such as rating and
    /// retirement, moves during the season.
    /// </summary>
    public BattingLine CareerLine => new(
        InitialAtBat + SeasonAtBat, InitialHits + SeasonHits, InitialDoubleHits + SeasonDoubleHits, InitialTripleHits + SeasonTripleHits,
        InitialHomeruns + SeasonHomeruns, InitialBaseOnBall + SeasonWalks, InitialSteals + SeasonSteals, InitialStealsAttempts + SeasonStealsAttempts);

    public int Strikeouts => InitialStrikeouts + SeasonStrikeouts;

    public int Runs => InitialRuns + SeasonRuns;

    public override string GetPositionLetter() => PreferredPosition;

    public bool IsPlayingAtPreferredPosition() => CurrentPosition == PreferredPosition;

    /// <summary>Whether the position belongs to the group that he is at home in.</summary>
    public bool IsPlayingAtUtilitySpot(string position) => PreferredPosition switch
    {
        OutfielderPosition => position is "RF" or "CF" or "LF",
        UtilityPosition => position is "1B" or "2B" or "3B" or ShortstopPosition,
        _ => false,
    };

    /// <summary>Only once in his career.</summary>
    public void ChangePosition(string position, bool isFromCreation)
    {
        if (HasChangedPosition)
        {
            return;
        }

        // At creation the position is simply set; later the same step also costs him 10 points of
        // defense.
        PreferredPosition = position;
        if (!isFromCreation)
        {
            HasChangedPosition = true;
            LoseDefense(DefenseLostWithPosition);
        }
    }

    /// <summary>
    /// The training price alone may be as low as 300. A defense of 50 gives 100 + 3^5 = 343, so 512
    /// is asked; 60 gives 829, which stands.
    /// </summary>
    public int GetChangePositionPrice() => Math.Max(512, GetDefenseTrainingPrice());

    public override int GetRealDefenseRating()
    {
        // A group counts as home: an "OF" in left field keeps his full rating, though the two
        // names differ.
        bool isAtHome = IsPlayingAtPreferredPosition() || IsPlayingAtUtilitySpot(CurrentPosition);
        // The arms for strangers to a position come first. Whoever catches without being a catcher
        // is worth 0; a shortstop rated 45 who plays first base is worth 31.
        return CurrentPosition switch
        {
            CatcherPosition when !isAtHome => 0,
            _ when !isAtHome => (OutOfPositionShare * DefenseRating).TruncateToInt(),
            DesignatedHitterPosition => Math.Min(BestDefenseOfHitter, DefenseRating),
            _ => DefenseRating,
        };
    }

    /// <summary>
    /// Both limits must be passed: 1601 at bats at the age of 33 are enough, 1600 are not.
    /// </summary>
    public override bool IsReadyForRetirement() => CareerLine.AtBat > VeteranAtBats && Age > VeteranAge;

    /// <summary>
    /// With a career OPS of .700 he is hot above .770 and cold below .630. The career includes this
    /// season, so a batter without earlier figures is neither.
    /// </summary>
    public override bool IsHot() => SeasonLine.Ops > 1.1 * CareerLine.Ops;

    public override bool IsCold() => SeasonLine.Ops < 0.9 * CareerLine.Ops;

    /// <summary>He has reached a base, or been sent there.</summary>
    public void CountHit(int result)
    {
        // Relies on Double and Triple being numbered between Single and Homerun. The point of
        // morale here comes on top of those below: a home run brings 11 in all.
        if (result is >= GameHit.Single and <= GameHit.Homerun)
        {
            SeasonHits++;
            AddOrRemoveMorale(1);
        }

        switch (result)
        {
            case GameHit.Walk:
                // Takes back the at bat counted when he came up, so this must follow that count;
                // otherwise the figure falls one short.
                SeasonAtBat--;
                SeasonWalks++;
                break;
            case GameHit.Double:
                SeasonDoubleHits++;
                AddOrRemoveMorale(3);
                break;
            case GameHit.Triple:
                SeasonTripleHits++;
                AddOrRemoveMorale(5);
                break;
            case GameHit.Homerun:
                SeasonHomeruns++;
                // He bats himself in, but his own run isn't counted here: SeasonRuns grows only in
                // CountRun, which the caller has to call for him as for the other runners.
                SeasonRbi++;
                AddOrRemoveMorale(10);
                break;
        }
    }

    public void CountRbi()
    {
        SeasonRbi++;
        AddOrRemoveMorale(1);
    }

    public void CountRun()
    {
        SeasonRuns++;
        AddOrRemoveMorale(2);
    }

    public void CountStrikeout()
    {
        // The at bat stays counted, unlike after a walk.
        SeasonStrikeouts++;
        AddOrRemoveMorale(-2);
    }

    public override void EvolvePlayerIfNeeded()
    {
        // Needs at least 161 at bats, so that a few good games promote nobody.
        if (SeasonAtBat > RegularAtBats)
        {
            // One step at a call: a rookie becomes normal whatever his OPS, and can be elite at
            // the next call at the earliest. Higher levels stay as they are.
            PlayerLevel = PlayerLevel switch
            {
                PlayerLevelRookie => PlayerLevelNormal,
                PlayerLevelNormal when SeasonLine.Ops > EliteOps => PlayerLevelElite,
                _ => PlayerLevel,
            };
        }
    }

    /// <summary>Who rests gains twice as much energy as a pitcher, and would rather play.</summary>
    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
        base.FinishGame(hasTeamWon, wasPlaying, gameScore);
        AddOrRemoveEnergy(wasPlaying ? EnergyPerGame : GameConsts.EnergyRestBonus);
        AddOrRemoveMorale(wasPlaying ? 0 : GameConsts.MoraleNotPlayingMalus);
    }

    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        base.UpdatePlayerAfterSeason(fromPreSeason);
        // Only the figures declared in this class are closed here, so a new pair of fields needs
        // its own line. After a preseason they are passed as not counted, which keeps practice
        // games out of the career.
        CloseFigure(ref InitialAtBat, ref SeasonAtBat, isCounted: !fromPreSeason);
        CloseFigure(ref InitialDoubleHits, ref SeasonDoubleHits, isCounted: !fromPreSeason);
        CloseFigure(ref InitialTripleHits, ref SeasonTripleHits, isCounted: !fromPreSeason);
        CloseFigure(ref InitialRbi, ref SeasonRbi, isCounted: !fromPreSeason);
        CloseFigure(ref InitialStealsAttempts, ref SeasonStealsAttempts, isCounted: !fromPreSeason);
        CloseFigure(ref InitialSteals, ref SeasonSteals, isCounted: !fromPreSeason);
    }

    /// <summary>
    /// Ten runs make a win: a VORP of 25 is a WAR of 2.5. The average is passed on as runs per out.
    /// </summary>
    public override double GetSeasonWar(double leagueAverage) => GetSeasonVorp(leagueAverage) / 10;

    public double GetSeasonVorp(double runsPerOut) => SeasonLine.GetVorp(runsPerOut);

    public override string GetNotableFactsAboutPlayer()
    {
        BattingLine line = SeasonLine;
        // Whole-number division sets the bar: after 65 games he needs 11 home runs to have them
        // mentioned.
        string homeruns = line.Homeruns > SeasonGames / 6 ? $"{line.Homeruns}HR " : "";
        // Runs take the place of hits once they exceed a third of his games: after 65 games, from
        // 22 on.
        string runs = SeasonRuns > SeasonGames / 3 ? $"{SeasonRuns}R" : $"{line.Hits}H";
        string ops = line.Ops > 0.9 ? $" {line.Ops.ToPercentageString()} OPS" : "";
        return $"{line.Average.ToPercentageString()} AVG {homeruns}{runs}{ops}{(IsMvp() ? " - MVP" : "")}";
    }
}
