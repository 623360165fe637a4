/*
 * Turns Type into a Sport and lets it build each engine on first request; the engines are kept in
 * Records, so they last as long as the current career's records.
 */
namespace Vexa.Game.Core;

/// <summary>The sport that is played, and the engines that write to the player, each as the sport has it.</summary>
public sealed partial class DataContainer
{
    private Sport? sport;

    public Sport Sport
    {
        // Once made, the sport stays: changing Type alone has no effect here, which is why Open
        // sets both.
        get => sport ??= GetSport(Type);
        set => sport = value;
    }

    public IPostmanEngine GetPostmanEngine() => Records.PostmanEngine ??= Sport.CreateInbox();

    public IPersonaEngine GetPersonaEngine() => Records.PersonaEngine ??= Sport.CreateFeed();

    /// <summary>
    /// Shares its field with the method above: whichever runs first decides the engine, and T
    /// counts only while there is none.
    /// </summary>
    public IPersonaEngine GetPersonaEngine<T>() where T : IPersonaEngine, new() => Records.PersonaEngine ??= new T();

    public IArticlesEngine GetArticlesEngine() => Records.ArticlesEngine ??= Sport.CreatePaper();

    public IStorylineEngine GetStorylineEngine() => Records.StorylineEngine ??= Sport.CreateStoryline();

    /// <summary>
    /// Hockey is a GameType too, but ends in the exception.
    /// </summary>
    private static Sport GetSport(GameType type) => type switch
    {
        GameType.Basketball => new BasketballSport(),
        GameType.Baseball => new BaseballSport(),
        GameType.Football => new FootballSport(),
        _ => throw new NotSupportedException($"No league can be played in {type}."),
    };
}
