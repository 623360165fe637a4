namespace Vexa.Game.League;

/// <summary>A draft class that somebody has made, as its file describes it.</summary>
[SavedRecord]
public sealed class ImportedDraftClass
{
    private const int LeastAge = 17;
    private const int HighestAge = 40;

    /// <summary>Far more than any draft needs. A small file can name a million, who would fill the memory.</summary>
    private const int MostPlayers = 1000;

    public string Id = RandomExtension.GenerateShortId();
    public string Name = "Custom draft class";
    public double Version;
    public List<BasketCustomRosterDataPlayer>? ListPlayers;

    public List<BasketballPlayer> CreatePlayers() => [.. (ListPlayers ?? []).Where(player => player is not null).Take(MostPlayers).Select(CreatePlayer)];

    private static BasketballPlayer CreatePlayer(BasketCustomRosterDataPlayer data)
    {
        BasketballPlayer player = BasketballPlayer.GeneratePlayer(data.GetName(), data.GetPosition(), SportsPlayer.PlayerLevelNormal, 0);
        player.Age = Math.Clamp(data.Age, LeastAge, HighestAge);
        player.ApplyGradesFromCustomRosterData(data.GetShooting(), data.GetShooting3(), data.GetRebounds(), data.GetPassing(), data.GetDefense());
        player.ResetAllCareerStatsForMyPlayer();
        player.Potential = data.GetPotential();
        player.PlayerLevel = SportsPlayer.PlayerLevelRookie;
        return player;
    }
}
