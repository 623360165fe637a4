namespace Vexa.Game.Football;

public sealed class FootballSport : Sport
{
    public override string Name => "football";

    public override int GameDays => 16;

    public override int SpringDays => 4;

    public override int DraftDay => 10;

    public override int DraftRounds => 4;

    public override int FewWins => 4;

    public override int RosterWithRoom => 39;

    public override int FansToLoseOne => 21;

    public override int UniversityRankingDay => 12;

    public override int UniversityNudgeDay => 13;

    public override IPostmanEngine CreateInbox() => new FootballPostmanEngine();

    public override IPersonaEngine CreateFeed() => new FootballPersonaEngine();

    public override IDodurEngine CreatePaper() => new FootballDodurEngine();

    public override INeverendingEngine CreateStoryline() => new FootballNeverendingEngine();
}
