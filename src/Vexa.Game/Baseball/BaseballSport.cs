/*
 * Tells the shared career code what is particular to baseball: the calendar, the limits for draft,
 * trades and injuries, and which engines to create. Feed and Articles cast the career's engines
 * back to the baseball types, so they throw while the career holds engines of another type.
 */
namespace Vexa.Game.Baseball;

public sealed class BaseballSport : Sport
{
    /// <summary>Just before the deadline everybody calls once more.</summary>
    private const int LastTradeDay = 41;

    /// <summary>The career's feed, with the posts that only baseball has.</summary>
    public static BaseballPersonaEngine Feed => (BaseballPersonaEngine)Career.Feed;

    /// <summary>The same of the career's articles.</summary>
    public static BaseballArticlesEngine Articles => (BaseballArticlesEngine)Career.Articles;

    public override string Name => "baseball";

    public override int GameDays => 82;

    public override int PreseasonDays => 8;

    public override int DraftDay => 60;

    public override int DraftRounds => 3;

    public override int FewWins => 34;

    /// <summary>
    /// Adds the limits for batters and pitchers, so a change to either constant in BaseballTeam
    /// moves this one as well.
    /// </summary>
    public override int RosterWithRoom => BaseballTeam.BattersWithRoom + BaseballTeam.PitchersWithRoom;

    public override int LeastAnswerChance => 90;

    public override int DaysBetweenTrades => 5;

    public override int InjuryChance => 30;

    public override int Conferences => 3;

    public override bool LiftsMoraleInArenas => true;

    public override string[] StadiumNames => ["{0} Park", "{0} Stadium", "{0} Field"];

    /// <summary>
    /// Needs BaseballGoalMetadatas among the game assets; the list is looked up at each read and
    /// not kept here.
    /// </summary>
    public override IReadOnlyList<PlayerGoalMetadata> PlayerGoals => GameAssets.Get<BaseballGoalMetadatas>().ListGoalMetadatas;

    public override int GetConference(City city) => city.BaseballConference;

    /// <summary>
    /// Day 41 is added to the days the base class allows, so it is a trade day even when it falls
    /// outside that rhythm.
    /// </summary>
    public override bool IsTradeDay(int day) => day == LastTradeDay || base.IsTradeDay(day);

    public override IPostmanEngine CreateInbox() => new BaseballPostmanEngine();

    public override IPersonaEngine CreateFeed() => new BaseballPersonaEngine();

    public override IArticlesEngine CreatePaper() => new BaseballArticlesEngine();

    public override IStorylineEngine CreateStoryline() => new BaseballStorylineEngine();

    public override CommonDraftEngine CreateDraftEngine() => new BaseballDraftEngine();

    public override MinorTeam CreateMinorTeam(List<TeamName> names, List<City> cities, List<string> lastNames) =>
        MinorTeam.CreateNewMinorTeam<BaseballMinorTeam>(names, cities, lastNames);
}
