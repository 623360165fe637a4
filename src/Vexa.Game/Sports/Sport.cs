namespace Vexa.Game.Sports;

/// <summary>
/// What is different from one sport to the next: the engines that write about it, and the numbers of its league. A career asks
/// <see cref="Career.Sport"/>. What a sport does in its own way with its teams and players is the business of its own season, team and player.
/// </summary>
public abstract class Sport
{
    /// <summary>News, letters and feasts are dated for a year of so many game days.</summary>
    private const int LongYear = 82;

    private const int PriceOfStar = 18;

    /// <summary>As texts call it.</summary>
    public abstract string Name { get; }

    /// <summary>Of a full season, without the playoffs. Rules that count games or wins mean so many.</summary>
    public abstract int GameDays { get; }

    /// <summary>Of practice games before the season.</summary>
    public abstract int PreseasonDays { get; }

    /// <summary>The first day on which the clubs may pick.</summary>
    public abstract int DraftDay { get; }

    public abstract int DraftRounds { get; }

    /// <summary>A computer-led club that has won no more in a full season starts anew.</summary>
    public abstract int FewWins { get; }

    /// <summary>A computer-led club with so many players at most looks for free agents.</summary>
    public abstract int RosterWithRoom { get; }

    /// <summary>After a defeat a club loses one fan in so many.</summary>
    public virtual int FansToLoseOne => 22;

    /// <summary>In summer a player answers his offers the same day at least so often, in percent. The more offers, the longer he thinks.</summary>
    public virtual int LeastAnswerChance => 100;

    /// <summary>For how many years somebody signs who has been bought.</summary>
    public virtual int YearsOfBoughtLegend => 5;

    /// <summary>The computer-led clubs trade with each other once in so many days.</summary>
    public virtual int DaysBetweenTrades => 7;

    /// <summary>That somebody in the league gets hurt on a day, in percent.</summary>
    public virtual int InjuryChance => 20;

    /// <summary>A club needs at least so much for him.</summary>
    public virtual double LeastMoneyForStar => 8;

    /// <summary>Whether a coach who has won too little is replaced, or only thinks again.</summary>
    public virtual bool FiresCoaches => true;

    /// <summary>Whether the arenas' chefs meet in a contest.</summary>
    public virtual bool HasCookingContest => true;

    /// <summary>Whether a large arena also puts the players in a good mood, and not only on their toes.</summary>
    public virtual bool LiftsMoraleInArenas => false;

    /// <summary>The universities' year is over.</summary>
    public virtual int UniversityRankingDay => 68;

    /// <summary>The coach is reminded of the universities before they choose their friends.</summary>
    public virtual int UniversityNudgeDay => 72;

    /// <summary>The league has as many clubs in each.</summary>
    public virtual int Conferences => 2;

    /// <summary>What a won game adds to the coach's score of a season.</summary>
    public virtual int ScoreOfWin => 10;

    /// <summary>Whether clubs learn plays, which the coach can look up.</summary>
    public virtual bool HasPlaybook => false;

    /// <summary>What an arena may be called, with its club in place of {0}.</summary>
    public virtual string[] StadiumNames => ["{0} Stadium"];

    /// <summary>Whether the arenas sell their players' jerseys.</summary>
    public virtual bool SellsJerseys => false;

    /// <summary>What the coach's favourite player may work toward.</summary>
    public virtual IReadOnlyList<PlayerGoalMetadata> PlayerGoals => [];

    /// <summary>Writes what is written in every sport, unless this one has more to say. So do feed, paper and storyline.</summary>
    public virtual IPostmanEngine CreateInbox() => new Inbox();

    public virtual IPersonaEngine CreateFeed() => new Feed();

    public virtual IArticlesEngine CreatePaper() => new Paper();

    public virtual IStorylineEngine CreateStoryline() => new Storyline();

    public virtual int GetConference(City city) => city.Conference;

    public virtual bool IsTradeDay(int day) => day > 0 && day % DaysBetweenTrades == 0;

    /// <summary>Whether somebody who has found no club all summer gets one at the end, if any can pay him.</summary>
    public virtual bool IsStar(SportsPlayer player) => player.GetPlayerPrice() >= PriceOfStar;

    /// <summary>By how much a club has to beat the coach's to become its rival.</summary>
    public virtual int GetClearMargin(int day) => 5 - day / 10;

    /// <summary>When something comes in this sport's season that is dated for a year of 82 game days.</summary>
    public int GetDay(int date) => date * GameDays / LongYear;

    /// <summary>The dates of such a year that fall on a day: in a shorter season, such as a college's, several.</summary>
    public IEnumerable<int> ListDates(int day)
    {
        int first = GetFirstDate(day);
        return Enumerable.Range(first, GetFirstDate(day + 1) - first);
    }

    /// <summary>Chooses for the computer-led clubs.</summary>
    public virtual CommonDraftEngine CreateDraftEngine() => throw new NotSupportedException($"There is no draft in {Name}.");

    /// <summary>The coach's second team; nothing in a sport that has none.</summary>
    public virtual MinorTeam? CreateMinorTeam(List<TeamName> names, List<City> cities, List<string> lastNames) => null;

    private int GetFirstDate(int day)
    {
        int days = Career.Season?.DaysInSeason ?? GameDays;
        return (day * LongYear + days - 1) / days;
    }

    private sealed class Inbox : BasePostmanEngine;

    private sealed class Feed : BasePersonaEngine;

    private sealed class Paper : BaseArticlesEngine;

    private sealed class Storyline : BaseStorylineEngine;
}
