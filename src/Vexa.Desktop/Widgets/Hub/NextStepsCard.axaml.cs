/*
 * Tells which date of the season comes next and draws all of them on a timeline. UpdateUi takes
 * the next milestone from SeasonMilestone, lets running playoffs or an open draft take its place,
 * and words the rest through GetTitle and GetHint. The timeline's marks use GetTitle too, so a
 * date has the same name in both places.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>The date of the season that comes next, and where the season stands.</summary>
public sealed partial class NextStepsCard : GameControl
{
    public NextStepsCard() => InitializeComponent();

    /// <summary>Who picks first on draft day.</summary>
    public static string GetDraftHint(BasketballSeason season) =>
        TranslationService.Instance.GetString(CommonDraftEngine.IsLastYearsOrder(season.ListTeams) ? "draft_day_hint_last_year" : "draft_day_hint");

    /// <summary>In the offseason the card keeps what it says.</summary>
    public void UpdateUi(BasketballSeason season)
    {
        // The stored day is one behind the day shown: CurrentDay 0 reads as day 1.
        int today = season.CurrentDay + 1;
        ToolTip.SetTip(Timeline, GetString("next_step_current_day", today));
        // Only the tooltip above is still renewed; title, hint, day and timeline stay as the last
        // update left them.
        if (season.IsOffseason)
        {
            return;
        }

        SeasonMilestone next = SeasonMilestone.GetNext(season);
        // The preseason is counted against its own length, so the progress text and the timeline
        // change scale when the season opens.
        int days = season.IsPreseason ? BasketGameConsts.PreseasonLength : season.DaysInSeason;
        (NextStepsTitle.Text, NextStepsText.Text) = season switch
        {
            { IsInPlayoffs: true } => (GetString("next_step_playoffs_in_progress"), GetString("next_step_playoffs_in_progress_hint")),
            { IsDraftOpen: true } => (GetString("next_step_draft"), GetDraftHint(season)),
            _ => (GetTitle(next.What), GetHint(season, next)),
        };
        // In the playoffs the round says more than a day count, so its title stands here instead.
        NextStepsCurrentDay.Text = season.IsInPlayoffs ? season.CurrentPlayoffsStep.GetTitle() : GetString("next_step_day_progression", today, days);
        Timeline.Show([.. SeasonMilestone.GetAll(season).Select(milestone => new SeasonTimeline.Date(milestone.Day, GetTitle(milestone.What)))], today, days);
    }

    /// <summary>
    /// Whatever is not listed falls to the playoffs, so a new occasion would compile and be titled
    /// as playoffs until it gets its own case here and in GetHint.
    /// </summary>
    private string GetTitle(SeasonMilestone.Occasion occasion) => occasion switch
    {
        SeasonMilestone.Occasion.OpeningDay => GetString("next_step_opening_day"),
        SeasonMilestone.Occasion.DraftOpening => GetString("next_step_draft_opening"),
        SeasonMilestone.Occasion.AllStar or SeasonMilestone.Occasion.CollegeAllStar => GetString("next_step_all_star"),
        SeasonMilestone.Occasion.TradeDeadline => GetString("next_step_trade_deadline"),
        SeasonMilestone.Occasion.Draft => GetString("next_step_draft"),
        SeasonMilestone.Occasion.CollegePreDraft => GetString("next_step_college_pre_draft"),
        SeasonMilestone.Occasion.CollegeAwards => GetString("next_step_college_awards"),
        _ => GetString("next_step_playoffs"),
    };

    /// <summary>
    /// Each hint is given the milestone's day to put into its text. The draft's wording depends on
    /// whether one player's career is followed, and the playoffs' on whether they are for
    /// everybody; the last case again takes every occasion not listed.
    /// </summary>
    private string GetHint(BasketballSeason season, SeasonMilestone next) => next.What switch
    {
        SeasonMilestone.Occasion.OpeningDay => GetString("next_step_opening_day_hint", next.Day),
        SeasonMilestone.Occasion.DraftOpening => GetString("next_step_draft_opening_hint", next.Day),
        SeasonMilestone.Occasion.AllStar or SeasonMilestone.Occasion.CollegeAllStar => GetString("next_step_all_star_hint", next.Day),
        SeasonMilestone.Occasion.TradeDeadline => GetString("next_step_trade_deadline_hint", next.Day),
        SeasonMilestone.Occasion.Draft => GetString(Career.Mode.FollowsOnePlayer ? "next_step_draft_hint_my_player" : "next_step_draft_hint", next.Day),
        SeasonMilestone.Occasion.CollegePreDraft => GetString("next_step_college_pre_draft_hint", next.Day),
        SeasonMilestone.Occasion.CollegeAwards => GetString("next_step_college_awards_hint", next.Day),
        _ => GetString(BasketballPlayoffsEngine.AreForEverybody(season) ? "next_step_playoffs_hint_everybody" : "next_step_playoffs_hint", next.Day),
    };
}
