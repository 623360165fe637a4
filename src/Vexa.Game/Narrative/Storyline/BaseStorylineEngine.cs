namespace Vexa.Game.Narrative;

/// <summary>
/// The story as it runs in every sport. Titles open the chapters up to the fifth, the rival those after it. The coach's profile
/// remembers how far it has been told.
/// </summary>
public abstract partial class BaseStorylineEngine : IStorylineEngine
{
    public const double RivalFirstMoneyBonus = 10;
    public const double RivalSecondMoneyBonus = 20;

    private const int FirstTitleChapter = 3;
    private const int SecondTitleChapter = 4;
    private const int ThirdTitleChapter = 5;

    private static StorylineData StorylineData => GameAssets.Get<StorylineData>();

    public bool OnSeasonDayPassed(PlayerProfile player, SportsTeam team, SportsTeam? rivalTeam, int day, bool isPlayoffs, SeasonConfig seasonConfig)
    {
        bool offersReward = false;
        foreach (int date in Career.Sport.ListDates(day))
        {
            offersReward |= seasonConfig.IsRivalryEnabled && SendPlotMessages(player, team, date);
            if (rivalTeam is not null)
            {
                SendRivalMessageForDay(player, team, rivalTeam, date);
            }
        }

        if (rivalTeam is null)
        {
            return offersReward;
        }

        if (day == GameConsts.ZuzovaDay && player.CurrentChapter == ThirdTitleChapter)
        {
            StartZuzovaChapter(player, team, rivalTeam);
        }
        else if (HasStartedZuzovaChapter(player) && team.HasRecentlyWonAgainstRival is { } hasWon)
        {
            OnRivalryGamePlayed(player, team, rivalTeam, hasWon, isPlayoffs);
        }

        return offersReward;
    }

    public void CreateNewRival(PlayerProfile player, SportsTeam team, SportsTeam rivalTeam)
    {
        team.CreateNewRival(rivalTeam.Id);
        rivalTeam.CreateNewRival(team.Id);
        SendRivalLetter(StorylineData.ListRivalMessages[0], team, rivalTeam);
    }

    /// <summary>A letter about the game behind the games. Answers whether it offers a reward.</summary>
    public bool SendPlotMessages(PlayerProfile player, SportsTeam team, int day)
    {
        if (FindLetter(StorylineData.ListHiddenPlotMessages, player, day, player.LastSentPlotMessageId) is not { } letter)
        {
            return false;
        }

        PlotMessage telling = letter.Tell();
        string body = telling.Message.PutCoach(BasePostmanEngine.CoachToken, team).PutTeam(BasePostmanEngine.TeamToken, team);
        Career.Inbox.SendGenericMessage(letter.Sender, telling.Subject, body, BasePostmanEngine.PlotTag, false);
        player.LastSentPlotMessageId = letter.Id;
        return letter.OffersReward;
    }

    public void SendRivalMessageForDay(PlayerProfile player, SportsTeam team, SportsTeam rivalTeam, int day)
    {
        if (FindLetter(StorylineData.ListRivalMessages, player, day, player.LastSentRivalMessageId) is { } letter)
        {
            SendRivalLetter(letter, team, rivalTeam);
            player.LastSentRivalMessageId = letter.Id;
        }
    }

    public void OnSeasonFinished(PlayerProfile player, SportsTeam coachTeam, SportsTeam? rivalTeam, bool hasWonCup, bool isRivalryEnabled)
    {
        int chapter = player.CurrentChapter;
        if (chapter is 1 or 2)
        {
            player.StartNewChapter(hasWonCup ? FirstTitleChapter : 2);
            if (chapter == 1 && hasWonCup)
            {
                rivalTeam?.AddMoneyBonus(RivalFirstMoneyBonus);
            }
        }

        if (!isRivalryEnabled)
        {
            return;
        }

        // The letters speak of his titles, not of those that the club won without him.
        int titles = CoachsRecord.CountTitles(player);
        if (chapter < ThirdTitleChapter && titles >= 3)
        {
            player.StartNewChapter(ThirdTitleChapter);
        }
        else if (chapter < SecondTitleChapter && titles >= 2)
        {
            player.StartNewChapter(SecondTitleChapter);
            rivalTeam?.AddMoneyBonus(RivalSecondMoneyBonus);
        }
        else if (chapter >= ZuzovaChapter && rivalTeam is not null && !player.IsZuzovaDisabled)
        {
            OnSeasonFinishedForZuzova(chapter, player, coachTeam, rivalTeam);
        }
    }

    /// <summary>Fills in the names of a letter that is expanded afterwards.</summary>
    public string ReplaceRivalGrammar(string message, SportsTeam team, SportsTeam rivalTeam) => message
        .PutCoach(BasePostmanEngine.CoachToken, team)
        .PutName("RIVAL", rivalTeam.CoachName.EscapeTags())
        .PutShortName(BasePostmanEngine.TeamToken, rivalTeam)
        .PutName(BasePostmanEngine.CityToken, rivalTeam.CityOrName().EscapeTags());

    /// <summary>The player whom the rival tells stories about. Nobody jokes about Ostravel, who would be the best player for years.</summary>
    private static SportsPlayer? FindPlayerForLetters(SportsTeam rivalTeam) =>
        rivalTeam.Players.Where(player => player.UniqueId != SpecialName).MaxBy(player => player.GetPlayerRating());

    /// <summary>The day's letter. What follows the ten games begins on any day of the season, and is told from its beginning all the same.</summary>
    private static PlotMessage? FindLetter(List<PlotMessage> letters, PlayerProfile player, int day, int lastSentId)
    {
        List<PlotMessage> waiting = letters.FindAll(letter => letter.Chapter == player.CurrentChapter && letter.Id > lastSentId
            && SportWords.GetInstance().Fits(letter.Message, letter.Subject));
        PlotMessage? due = waiting.Find(letter => letter.Day == day);
        return due is { IsAboutEmptyCase: true } && SeasonTitles.Count(Career.Team) > 0 ? null
            : due is not null && player.CurrentChapter > RedezazavaChapter ? waiting[0]
            : due;
    }

    /// <summary>From the rival's coach, unless the letter has a sender of its own.</summary>
    private void SendRivalLetter(PlotMessage letter, SportsTeam team, SportsTeam rivalTeam)
    {
        PlotMessage telling = letter.Tell();
        SendRivalLetter(letter.Sender.Length > 0 ? letter.Sender : rivalTeam.CoachName, telling.Subject, telling.Message, team, rivalTeam);
    }

    private void SendRivalLetter(string sender, string subject, string message, SportsTeam team, SportsTeam rivalTeam) => Career.Inbox.SendGenericMessage(
        sender,
        subject,
        ReplaceRivalGrammar(message, team, rivalTeam).PutName(BasePostmanEngine.PlayerToken, FindPlayerForLetters(rivalTeam)?.Name.EscapeTags()),
        BasePostmanEngine.RivalryTag,
        false);
}
