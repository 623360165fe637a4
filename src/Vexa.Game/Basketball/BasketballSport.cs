/*
 * Gives the shared career code basketball's numbers and engines. Season lengths and draft settings
 * come from BasketGameConsts, while the other figures are set here. The engine methods build a new
 * object on each call, so a caller who relies on an engine's state must keep the instance.
 */
namespace Vexa.Game.Basketball;

public sealed class BasketballSport : Sport
{
    public override string Name => "basketball";

    public override int GameDays => BasketGameConsts.SeasonLength;

    public override int PreseasonDays => BasketGameConsts.PreseasonLength;

    public override int DraftDay => BasketGameConsts.DraftDay;

    public override int DraftRounds => BasketGameConsts.DraftRoundsCount;

    public override int FewWins => 34;

    public override int RosterWithRoom => 11;

    public override bool SellsJerseys => true;

    /// <summary>
    /// Read from the game assets at each access, not kept here.
    /// </summary>
    public override IReadOnlyList<PlayerGoalMetadata> PlayerGoals => GameAssets.Get<BasketGoalMetadatas>().ListGoalMetadatas;

    public override IPostmanEngine CreateInbox() => new BasketballPostmanEngine();

    public override IPersonaEngine CreateFeed() => new BasketballPersonaEngine();

    public override IArticlesEngine CreatePaper() => new BasketballArticlesEngine();

    public override IStorylineEngine CreateStoryline() => new BasketballStorylineEngine();

    public override CommonDraftEngine CreateDraftEngine() => new BasketballDraftEngine();

    /// <summary>
    /// The type argument is what makes the shared factory build a basketball farm team.
    /// </summary>
    public override MinorTeam CreateMinorTeam(List<TeamName> names, List<City> cities, List<string> lastNames) =>
        MinorTeam.CreateNewMinorTeam<BasketballMinorTeam>(names, cities, lastNames);
}
