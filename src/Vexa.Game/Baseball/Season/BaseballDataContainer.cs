namespace Vexa.Game.Baseball;

/// <summary>What a baseball career has besides the records of every career: its live match, and the shipped players.</summary>
public sealed class BaseballDataContainer
{
    private readonly UnfinishedGame<BaseballGame> currentGame = new();
    private readonly Lazy<Dictionary<string, List<BaseballBatter>>> existingBatters = new(() =>
        JsonConverter.FromResFile<Dictionary<string, List<BaseballBatter>>>("Data/batters"));

    private readonly Lazy<Dictionary<string, List<BaseballPitcher>>> existingPitchers = new(() =>
        JsonConverter.FromResFile<Dictionary<string, List<BaseballPitcher>>>("Data/pitchers"));

    public static BaseballDataContainer Instance => GameWorld.Current.CareerSingle<BaseballDataContainer>();

    /// <summary>Nothing while another sport is played.</summary>
    public BaseballSeason? GetSeason() => DataContainer.Instance.GetSeason() as BaseballSeason;

    public BaseballGame? GetCurrentGame() => currentGame.Get();

    public void SaveCurrentGame(BaseballGame? game) => currentGame.Save(game);

    /// <summary>Those of a city, or of a pool such as <see cref="SportsTeam.FreeAgentsName"/>. Who joins a club is a copy.</summary>
    public List<BaseballPlayer> GetExistingPlayers(string place) =>
        [.. existingBatters.Value.GetValueOrDefault(place) ?? [], .. existingPitchers.Value.GetValueOrDefault(place) ?? []];
}
