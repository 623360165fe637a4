namespace Vexa.Game.Online;

/// <summary>A team in a few numbers, as online modes carry it.</summary>
[SavedRecord]
[SavedName("MpVezoredTeam")]
public class CompactTeam
{
    public string City = "";
    public string Name = "";
    public string Color = "";
    public string Logo = "";
    public List<CompactPlayer> ListPlayers = [];

    /// <summary>With plays of its own, the same each time.</summary>
    public BasketballTeam CreateBasketballTeam()
    {
        BasketballTeam team = new(City, Name, Color) { Logo = Logo };
        team.ListPlayers.Clear();
        foreach (CompactPlayer compact in ListPlayers)
        {
            BasketballPlayer player = CreatePlayer(compact);
            player.CurrentContract = new SportsContract();
            team.AddNewPlayer(player);
        }

        team.OrganizePositions();
        (team.MainOffenseStrategy, team.SecondaryOffenseStrategy) = GameWorld.Current.Random.DrawFor(
            $"{City} {Name} plays", () => (BasketballTeam.DrawOffense(), BasketballTeam.DrawOffense()));
        return team;
    }

    /// <summary>For teams whose players are more than their ratings. Afterwards they stand in another order.</summary>
    protected virtual BasketballPlayer CreatePlayer(CompactPlayer compact) => CompactPlayer.CreatePlayer(compact);

    public CompactPlayer? GetPlayerById(string eventId) => ListPlayers.Find(player => player.EventId == eventId);

    public CompactPlayer? GetPlayerById(int id) => ListPlayers.Find(player => player.Id == id);
}
