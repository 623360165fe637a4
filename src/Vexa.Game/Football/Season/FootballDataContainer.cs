namespace Vexa.Game.Football;

/// <summary>What a football career has besides the records of every career: its unfinished game, the commentator, and the shipped players.</summary>
public sealed class FootballDataContainer
{
    private readonly UnfinishedGame<FootballGame> currentGame = new();
    private readonly Lazy<Dictionary<string, List<FootballPlayer>>> existingPlayers = new(() =>
        JsonConverter.FromResFile<Dictionary<string, List<FootballPlayer>>>("Data/footballers"));

    public static FootballDataContainer Instance => GameWorld.Current.CareerSingle<FootballDataContainer>();

    public FootballFieldPersonaEngine Commentator { get; } = new();

    public FootballGameStrategies GameStrategies => GameAssets.Get<FootballGameStrategies>();

    /// <summary>Nothing while another sport is played.</summary>
    public FootballSeason? GetSeason() => DataContainer.Instance.GetSeason() as FootballSeason;

    public FootballGame? GetCurrentGame() => currentGame.Get();

    public void SaveCurrentGame(FootballGame? game) => currentGame.Save(game);

    /// <summary>Those of a city, or of a pool such as <see cref="SportsTeam.FreeAgentsName"/>. Who joins a club is a copy.</summary>
    public List<FootballPlayer> GetExistingPlayers(string place) => existingPlayers.Value.GetValueOrDefault(place) ?? [];
}
