namespace Vexa.Game.Core;

/// <summary>The engines that write to the player, one of each kind for the sport.</summary>
public sealed partial class DataContainer
{
    public IPostmanEngine GetPostmanEngine() => Records.PostmanEngine ??= Type switch
    {
        GameType.Baseball => new BaseballPostmanEngine(),
        GameType.Football => new FootballPostmanEngine(),
        GameType.Basketball => new BasketballPostmanEngine(),
        _ => throw UnknownSport(),
    };

    public IPersonaEngine GetPersonaEngine() => Records.PersonaEngine ??= Type switch
    {
        GameType.Baseball => new BaseballPersonaEngine(),
        GameType.Football => new FootballPersonaEngine(),
        GameType.Basketball => new BasketballPersonaEngine(),
        _ => throw UnknownSport(),
    };

    public IPersonaEngine GetPersonaEngine<T>() where T : IPersonaEngine, new() => Records.PersonaEngine ??= new T();

    public IDodurEngine GetDodurEngine() => Records.DodurEngine ??= Type switch
    {
        GameType.Baseball => new BaseballDodurEngine(),
        GameType.Football => new FootballDodurEngine(),
        GameType.Basketball => new BasketballDodurEngine(),
        _ => throw UnknownSport(),
    };

    public INeverendingEngine GetNeverendingEngine() => Records.NeverendingEngine ??= Type switch
    {
        GameType.Baseball => new BaseballNeverendingEngine(),
        GameType.Football => new FootballNeverendingEngine(),
        GameType.Basketball => new BasketNeverendingEngine(),
        _ => throw UnknownSport(),
    };

    public T GetDraftEngine<T>() where T : new() => new();

    private NotSupportedException UnknownSport() => new($"No league can be played in {Type}.");
}
