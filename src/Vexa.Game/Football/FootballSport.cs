namespace Vexa.Game.Football;

public sealed class FootballSport : Sport
{
    /// <summary>A touchdown and a field goal.</summary>
    private const int ClearMargin = 10;

    private const int RatingOfStar = 83;

    /// <summary>The career's feed, with the posts that only football has.</summary>
    public static FootballPersonaEngine Feed => (FootballPersonaEngine)Career.Feed;

    /// <summary>The same of the career's articles.</summary>
    public static FootballArticlesEngine Articles => (FootballArticlesEngine)Career.Articles;

    public override string Name => "football";

    public override int GameDays => 16;

    public override int PreseasonDays => 4;

    public override int DraftDay => 10;

    public override int DraftRounds => 4;

    public override int FewWins => 4;

    public override int RosterWithRoom => 39;

    public override int FansToLoseOne => 21;

    public override int ScoreOfWin => 50;

    public override int LeastAnswerChance => 80;

    /// <summary>A day stands for a week.</summary>
    public override int InjuryChance => 80;

    public override double LeastMoneyForStar => 1;

    public override int YearsOfBoughtLegend => 7;

    public override int UniversityRankingDay => 12;

    public override int UniversityNudgeDay => 13;

    /// <summary>He forgets his plays, and begins anew.</summary>
    public override bool FiresCoaches => false;

    public override bool HasPlaybook => true;

    public override bool HasCookingContest => false;

    public override bool LiftsMoraleInArenas => true;

    public override int GetClearMargin(int day) => ClearMargin;

    /// <summary>Who kicks or clears the way for others is cheap, however good he is.</summary>
    public override bool IsStar(SportsPlayer player) => player.GetPlayerRating() >= RatingOfStar;

    public override IPostmanEngine CreateInbox() => new FootballPostmanEngine();

    public override IPersonaEngine CreateFeed() => new FootballPersonaEngine();

    public override IArticlesEngine CreatePaper() => new FootballArticlesEngine();

    public override IStorylineEngine CreateStoryline() => new FootballStorylineEngine();

    public override CommonDraftEngine CreateDraftEngine() => new FootballDraftEngine();

    public override MinorTeam CreateMinorTeam(List<TeamName> names, List<City> cities, List<string> lastNames) =>
        MinorTeam.CreateNewMinorTeam<FootballMinorTeam>(names, cities, lastNames);
}
