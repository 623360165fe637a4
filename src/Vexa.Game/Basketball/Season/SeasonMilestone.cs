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
            return [new(Occasion.OpeningDay, BasketGameConsts.PreseasonLength)];
        }

        return season.Mode.IsCollege
            ?
            [
                new(Occasion.CollegeAllStar, BasketGameConsts.CollegeLegendsContestDay),
                // The list comes while its day is being finished.
                new(Occasion.CollegePreDraft, BasketGameConsts.CollegePreDraftDay + 1),
                new(Occasion.CollegeAwards, BasketGameConsts.CollegeAwardsDay),
                new(Occasion.Playoffs, season.DaysInSeason),
            ]
            :
            [
                new(Occasion.DraftOpening, BasketGameConsts.DraftOpeningDay),
                new(Occasion.AllStar, BasketGameConsts.AllStarDay),
                new(Occasion.TradeDeadline, GameConsts.TradePeriodEndDay),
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
