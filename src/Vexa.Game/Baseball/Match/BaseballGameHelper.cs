/*
 * Rolls for single moments of a baseball game: a plate appearance, a fielding error and an attempt
 * to steal. GetHitResult asks GetHitProbability whether the batter hits at all and lets
 * GetKindOfHit choose the base; only a failed roll goes on to walk, strikeout, sacrifice or out.
 * Careers, form, defense, inning and game mode feed the chance of a hit, and the PullBack methods
 * bend it against whoever has left the range of his base figures. No state is kept here between
 * calls.
 */
namespace Vexa.Game.Baseball;

/// <summary>
/// Decides what happens between batter and pitcher, by what both have done in their careers. Who strays far from what he was when he came into the
/// league is pulled back.
/// </summary>
public static partial class BaseballGameHelper
{
    public const double LeagueBattingAverage = 0.26;

    /// <summary>
    /// A share of the batter's own base OPS: a base of 0.800 is left alone from 0.680 to 0.920.
    /// </summary>
    private const double AutoBalanceLatitude = 0.15;

    /// <summary>
    /// A batter's long hits are counted by times at bat; of his hits they are so much more. With a higher number every year has more home runs than
    /// the one before.
    /// </summary>
    private const double AppearancesPerHit = 2.8;

    private const double EdgeOfHomeRunFocus = 0.002;

    /// <summary>
    /// A pitcher's triples and doubles are estimated as these shares of the hits he has allowed.
    /// </summary>
    private const double TriplesOfLeague = 0.018;
    private const double DoublesOfLeague = 0.28;
    /// <summary>
    /// Compared with &gt;, so the odds change from the 13th inning on, and with the next constant
    /// from the 17th.
    /// </summary>
    private const int LateInning = 12;
    private const int EndlessInning = 16;
    private const double LeastHitChanceInEndlessGame = 0.26f;
    private const double LeastHitChanceOnline = 0.15;
    private const double ErrorRate = 0.04;
    private const double ErrorRateInHardMode = 0.1;
    private const float StealsSuccessful = 0.7f;

    /// <summary>The league's average as the duel sees it, from a season that is too easy for batters to one that is too hard.</summary>
    private static readonly double[] AveragesByBalance = [0.2, 0.22, 0.24, LeagueBattingAverage, 0.27, 0.34, 0.5];

    /// <summary>
    /// Each roll is made only when the one before has failed, so the chance of a walk applies to
    /// appearances without a hit, and that of a strikeout to those without hit or walk. Another
    /// order would shift how often every result comes up.
    /// </summary>
    public static int GetHitResult(in PlateAppearance duel)
    {
        BattingLine batting = duel.Batter.CareerLine;
        PitchingLine pitching = duel.Pitcher.CareerLine;
        double appearances = GetAppearances(duel, batting);
        double battersFaced = GetBattersFaced(duel.Pitcher, pitching);
        if (RandomExtension.NextDouble() < GetHitProbability(duel, batting, pitching, pitching.Hits / battersFaced))
        {
            return GetKindOfHit(duel, batting, pitching, appearances, battersFaced);
        }

        double outs = 3 * pitching.Innings;
        // At least 1, so that a batter without a career divides by 1 and not by 0.
        int comingUp = Math.Max(1, batting.AtBat + batting.Walks);
        if (IsLikely(batting.Walks / (double)comingUp, pitching.Walks / outs))
        {
            return GameHit.Walk;
        }

        bool isStrikeout = IsLikely(duel.Batter.Strikeouts / (double)comingUp, pitching.Strikeouts / outs);
        // With two outs a sacrifice is ruled out; before that the batter's slugging is its chance.
        return isStrikeout ? GameHit.Strikeout
            : duel.Outs <= 1 && RandomExtension.NextDouble() < batting.Slugging ? GameHit.Sacrifice
            : GameHit.Out;
    }

    /// <summary>Whether one of the fielders, drawn by lot, lets the ball go.</summary>
    public static BaseballBatter? FindError(List<BaseballBatter> listDefenders, BaseballGameConfig? gameConfig)
    {
        double rate = gameConfig is { IsHardMode: true } ? ErrorRateInHardMode : ErrorRate;
        // Each point of defense above 50 takes off 0.001: with 80 the ordinary 0.04 falls to 0.01.
        // If no fielder is drawn there is no error.
        return listDefenders.Sample() is { } fielder && RandomExtension.NextDouble() < rate - (fielder.DefenseRating - 50) / 1000.0 ? fielder : null;
    }

    public static bool TryToStealBase(BaseballBatter? catcher, double stealPercentage, BaseballGameConfig? gameConfig)
    {
        double strength = catcher is null ? 0.15 : 0.2 + 0.1 * catcher.PlayerLevel;
        // A share of 1, not a percentage. The handicap comes off before the cap, so 0.95 becomes
        // 0.75 in hard mode and not 0.7.
        double runner = Math.Min(0.9, stealPercentage - (gameConfig is { IsHardMode: true } ? 0.2 : 0));
        return RandomExtension.NextDouble() < Odds.GetAdvancedLog5Probability(1 - strength, runner, StealsSuccessful);
    }

    private static double GetAppearances(in PlateAppearance duel, BattingLine batting)
    {
        // Zero at energy 50 and morale 50 without a bonus. Good form shrinks the appearances, so
        // the same long hits weigh more: energy and morale of 100 give 125, and 600 appearances
        // count as 525. This sways the kind of hit, not the chance of one.
        double form = 1.5 * duel.Batter.Energy + duel.Batter.Morale + duel.BatterBonus - 125;
        return Math.Max(0.1, (batting.AtBat + batting.Walks) * (1 - form / 1000));
    }

    private static double GetBattersFaced(BaseballPitcher pitcher, PitchingLine pitching)
    {
        // Here good form adds batters, which thins out the hits allowed: energy and morale of 100
        // give 115, and 800 batters count as 892. The least of 0.1 below keeps later divisions
        // from meeting 0.
        double form = 1.5 * pitcher.Energy + pitcher.Morale - 135;
        return Math.Max(0.1, (3 * pitching.Innings + pitching.Hits + pitching.Walks) * (1 + form / 1000));
    }

    private static double GetHitProbability(in PlateAppearance duel, BattingLine batting, PitchingLine pitching, double allowed)
    {
        BaseballBatter batter = duel.Batter;
        BaseballPitcher pitcher = duel.Pitcher;
        double average = batting.Average;
        // The balance picks one of seven averages by balance + 3, so it must lie between -3 and 3
        // unless an earlier case for 0 or for a star applies.
        double chance = Odds.GetAdvancedLog5Probability(allowed, average, GetLeagueAverage(duel.Balance, batting.Ops, pitching.Era));
        chance += GetPositionBonus(batter) + GetTrainingBonus(batter, pitcher);
        chance += pitcher.Energy == 0 ? 0.05 : 0;
        chance += batter.IsSwitchHitter || batter.Hand != pitcher.Hand ? 0.025 : 0;
        chance += GetConfigBonus(duel);
        chance *= (batter.IsInjured() ? 0.9 : 1) * (pitcher.IsInjured() ? 1.1 : 1);
        // Each factor is 0.5, 1 or 2, so together they can quarter or quadruple the chance before
        // the limits below.
        chance *= PullBack(pitcher, pitching.Era) * PullBack(batter, batting.Ops);
        (double factor, double most) = duel.Inning switch
        {
            > EndlessInning => (3, 0.96),
            > LateInning => (1.2, 0.48),
            _ => (1, 0.32),
        };
        chance *= factor;
        int ordinaryDefense = duel.FieldingTeam.CoachingStyle == BaseballTeam.CoachingFocusDefense ? 55 : 60;
        // A rating of 75 takes off 0.015, or 0.02 for a team coached on defense; a rating below
        // the mark helps the batter.
        chance -= (duel.FieldingTeam.TeamDefenseRating - ordinaryDefense) / 1000.0;
        // However large the bonuses, a batter stays within 1.15 times his career average: 0.250
        // allows 0.2875. With 0.300 it would be 0.345, so in the first twelve innings the limit of
        // 0.32 decides.
        chance = Math.Min(chance, Math.Min(1.15 * average, most));
        // The floors come after the limits and override them, so even a batter with an average of
        // 0 can hit from the 17th inning on.
        chance = duel.Inning > EndlessInning ? Math.Max(LeastHitChanceInEndlessGame, chance) : chance;
        return duel.Config is { IsMpMode: true } ? Math.Max(LeastHitChanceOnline, chance) : chance;
    }

    /// <summary>A season of many hits is harder on everybody but the best pitchers, one of few hits easier but for the best batters.</summary>
    private static double GetLeagueAverage(int balance, double ops, double era) => (balance, ops, era) switch
    {
        (0, _, _) => LeagueBattingAverage,
        ( > 0, _, <= 1.25) => 0.2,
        ( > 0, _, <= 1.8) => 0.24,
        ( > 0, _, <= 2.5) => LeagueBattingAverage,
        ( < 0, >= 1.2, _) => 0.5,
        ( < 0, >= 1.1, _) => 0.27,
        ( < 0, >= 1.0, _) => LeagueBattingAverage,
        _ => AveragesByBalance[balance + 3],
    };

    private static double GetPositionBonus(BaseballBatter batter) =>
        (batter.IsPlayingAtPreferredPosition() ? 0.01 : 0) + (batter.CurrentPosition == BaseballBatter.DesignatedHitterPosition ? 0.01 : 0);

    /// <summary>
    /// The batter's extra hits count only while his training bonus lasts, and a negative one of the
    /// pitcher is ignored. Potential works both ways: 10 against 5 adds 0.01, 5 against 10 takes it
    /// off.
    /// </summary>
    private static double GetTrainingBonus(BaseballBatter batter, BaseballPitcher pitcher) =>
        (batter.TrainingBonus > 0 ? 0.001 * batter.BonusHits : 0)
        - 0.001 * Math.Max(0, pitcher.TrainingBonus)
        + 0.002 * (batter.PotentialBonus - pitcher.PotentialBonus);

    private static double GetConfigBonus(in PlateAppearance duel)
    {
        if (duel.Config is not { } config)
        {
            return 0;
        }

        // Both modes together make 0.06, taken from the user's team at bat and given to its
        // opponent. The slugfest helps the catchers of both teams.
        double difficulty = config.UserTeamId is null ? 0 : (config.IsHardMode ? 0.02 : 0) + (config.IsExtremeMode ? 0.04 : 0);
        double slugfest = config.IsCatcherSlugfest && duel.Batter.CurrentPosition == BaseballBatter.CatcherPosition ? 0.05 : 0;
        return slugfest + (duel.BattingTeam.Id == config.UserTeamId ? -difficulty : difficulty);
    }

    /// <summary>
    /// Without a base there is nothing to compare. With a base of 3.00 the chance is halved above
    /// 5.10 and doubled below 2.10. The test for a bad ERA comes first, so it also wins over the
    /// fixed 1.2.
    /// </summary>
    private static double PullBack(BaseballPitcher pitcher, double era) =>
        pitcher.BaseCareerEra <= 0 ? 1
        : era > 1.7 * pitcher.BaseCareerEra ? 0.5
        : era < 1.2 || era < 0.7 * pitcher.BaseCareerEra ? 2
        : 1;

    private static double PullBack(BaseballBatter batter, double ops) =>
        batter.BaseCareerOps <= 0 ? 1
        : ops > (1 + AutoBalanceLatitude) * batter.BaseCareerOps ? 0.5
        : ops < (1 - AutoBalanceLatitude) * batter.BaseCareerOps ? 2
        : 1;

    private static int GetKindOfHit(in PlateAppearance duel, BattingLine batting, PitchingLine pitching, double appearances, double battersFaced)
    {
        double power = AppearancesPerHit + (duel.BattingTeam.CoachingStyle == BaseballTeam.CoachingFocusHomeruns ? EdgeOfHomeRunFocus : 0);
        // The thresholds are cumulative, each adding its own share to the one before, so a single
        // roll decides and singles get the rest. With 30 home runs in 600 appearances against 20
        // in 800 batters faced, the first is 0.14 + 0.0125 = 0.1525.
        double homerun = power * batting.Homeruns / appearances + 0.5 * pitching.Homeruns / battersFaced;
        double triple = homerun + AppearancesPerHit * batting.Triples / appearances + 0.5 * TriplesOfLeague * pitching.Hits / battersFaced;
        double twoBases = triple + AppearancesPerHit * batting.Doubles / appearances + 0.5 * DoublesOfLeague * pitching.Hits / battersFaced;
        double roll = RandomExtension.NextDouble();
        return roll < homerun ? GameHit.Homerun
            : roll < triple ? GameHit.Triple
            : roll < twoBases ? GameHit.Double
            : GameHit.Single;
    }

    /// <summary>
    /// The higher rate goes first, whichever side it comes from.
    /// </summary>
    private static bool IsLikely(double batters, double pitchers) =>
        RandomExtension.NextDouble() < Odds.GetBasicProbability(Math.Max(batters, pitchers), Math.Min(batters, pitchers));
}
