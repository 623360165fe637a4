namespace Vexa.Desktop.Screens.Mail;

/// <summary>When a message was sent, in the league's own time.</summary>
internal static class LetterDate
{
    /// <summary>For lists: "Today", "Day 41", "Summer", "Season 2". Nothing for messages that are older than the calendar.</summary>
    public static string Describe(PostmanMessage message, BasketballSeason season)
    {
        TranslationService texts = TranslationService.Instance;
        return message.SeasonNumber == 0 ? ""
            : message.SeasonNumber != DataContainer.Instance.GetPlayer()?.SeasonsCount ? Figures.Season(message.SeasonNumber)
            : message.SeasonDay == PostmanMessage.Summer ? texts.GetString("mail_summer")
            : message.SeasonDay == season.CurrentDay && !season.IsOffseason ? texts.GetString("mail_today")
            : texts.GetString("schedule_day", message.SeasonDay + 1);
    }

    /// <summary>For a postmark, which has little room.</summary>
    public static string Stamp(PostmanMessage message) =>
        message.SeasonNumber == 0 ? ""
        : message.SeasonDay == PostmanMessage.Summer ? TranslationService.Instance.GetString("mail_summer")
        : Figures.Whole(message.SeasonDay + 1);
}
