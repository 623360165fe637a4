namespace Vexa.Game.Basketball;

/// <summary>Finds the moments of a live match in which the coach is asked what his player shall do with the ball.</summary>
public sealed class TimeShiftMoments
{
    private const int StepsInPeace = 20;
    private const int LastQuarter = 4;

    /// <summary>In percent of the period: its end is the players' own.</summary>
    private const int LatestProgress = 79;

    private const int UsualChance = 15;

    private int stepsSinceLast;

    public enum Moment
    {
        None = 0,

        /// <summary>A told situation with its answers.</summary>
        Situation = 1,

        /// <summary>The attackers on the court, one of whom shall shoot.</summary>
        Court = 2,
    }

    /// <summary>The chance of a question at a step that allows one; the d100 has to stay below it.</summary>
    public int ProbabilityToHaveTimeShift { get; set; } = UsualChance;

    /// <summary>The chance that a question is a situation.</summary>
    public int ProbabilityToUseRegularTimeshift { get; set; } = 50;

    /// <summary>The franchise player, who alone is asked about in his career.</summary>
    public string? OnlyPlayerId { get; init; }

    /// <summary>The rules of a career, where chances may be set from afar.</summary>
    public static TimeShiftMoments ForCareer(BasketballSeason season)
    {
        int chance = Career.Analytics.GetRemoteConfigInt("firebase_qhr_time_shift_prob", UsualChance);
        return season.Mode.FollowsOnePlayer
            ? new TimeShiftMoments
            {
                ProbabilityToHaveTimeShift = Career.Analytics.GetRemoteConfigInt("firebase_qhr_time_shift_prob_fp", chance),
                OnlyPlayerId = MyPlayerEngine.GetInstance().GetPlayer()?.PlayerId,
            }
            : new TimeShiftMoments { ProbabilityToHaveTimeShift = chance };
    }

    /// <summary>To be asked after every step. The question counts only once it is put: <see cref="OnAsked"/>.</summary>
    public Moment Next(BasketballGame game, string coachTeamId)
    {
        stepsSinceLast++;
        bool isAllowed = stepsSinceLast > StepsInPeace
            && game.OffenseTeam.Id == coachTeamId
            && game.CurrentQuarter <= LastQuarter
            && game.QuarterProgress <= LatestProgress;
        if (!isAllowed || RandomExtension.RollD100() >= ProbabilityToHaveTimeShift || (OnlyPlayerId is not null && game.BallOwner.Id != OnlyPlayerId))
        {
            return Moment.None;
        }

        return RandomExtension.RollD100() >= ProbabilityToUseRegularTimeshift ? Moment.Court : Moment.Situation;
    }

    public void OnAsked() => stepsSinceLast = 0;
}
