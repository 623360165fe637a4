namespace Vexa.Game.Basketball;

/// <summary>A date that a season is built around.</summary>
/// <param name="Day">Announced until this day begins.</param>
public sealed record SeasonMilestone(SeasonMilestone.Occasion What, int Day)
{
    public enum Occasion
    {
        OpeningDay,
        DraftOpening,
        AllStar,
        TradeDeadline,
        Draft,
        CollegeAllStar,
        CollegePreDraft,
        CollegeAwards,
        Playoffs,
    }

    /// <summary>The dates of the running season, in order.</summary>
    public static IReadOnlyList<SeasonMilestone> GetAll(BasketballSeason season)
    {
        if (season.IsPreseason)
        {
            return [new(Occasion.OpeningDay, BasketGameConsts.PRESEASON_LENGTH)];
        }

        return season.Mode.IsCollege
            ?
            [
                new(Occasion.CollegeAllStar, BasketGameConsts.COLLEGE_LEGENDS_CONTEST_DAY),
                // The list comes while its day is being finished.
                new(Occasion.CollegePreDraft, BasketGameConsts.COLLEGE_PRE_DRAFT_DAY + 1),
                new(Occasion.CollegeAwards, BasketGameConsts.COLLEGE_AWARDS_DAY),
                new(Occasion.Playoffs, season.DaysInSeason),
            ]
            :
            [
                new(Occasion.DraftOpening, BasketGameConsts.DRAFT_OPENING_DAY),
                new(Occasion.AllStar, BasketGameConsts.ALL_STAR_DAY),
                new(Occasion.TradeDeadline, GameConsts.TRADE_PERIOD_END_DAY),
                new(Occasion.Draft, season.DraftDay),
                new(Occasion.Playoffs, season.DaysInSeason),
            ];
    }

    /// <summary>The date that comes next; the last one stays until the season ends.</summary>
    public static SeasonMilestone GetNext(BasketballSeason season)
    {
        IReadOnlyList<SeasonMilestone> all = GetAll(season);
        return all.FirstOrDefault(milestone => season.CurrentDay < milestone.Day) ?? all[^1];
    }
}
