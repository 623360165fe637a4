namespace Vexa.Game.Online;

/// <summary>A team in a few numbers, as online modes carry it.</summary>
[SavedRecord]
public class MpVezoredTeam
{
    public string City = "";
    public string Name = "";
    public string Color = "";
    public string Logo = "";
    public List<MpVezoredPlayer> ListPlayers = [];

    public BasketballTeam CreateBasketballTeam()
    {
        BasketballTeam team = new(City, Name, Color) { logo = Logo };
        team.ListPlayers.Clear();
        foreach (MpVezoredPlayer compact in ListPlayers)
        {
            BasketballPlayer player = CreatePlayer(compact);
            player.currentContract = new SportsContract();
            team.AddNewPlayer(player);
        }

        team.OrganizePositions();
        return team;
    }

    /// <summary>For teams whose players are more than their ratings. Afterwards they stand in another order.</summary>
    protected virtual BasketballPlayer CreatePlayer(MpVezoredPlayer compact) => MpVezoredPlayer.CreatePlayer(compact);

    public MpVezoredPlayer? GetPlayerById(string eventId) => ListPlayers.Find(player => player.EventId == eventId);

    public MpVezoredPlayer? GetPlayerById(int id) => ListPlayers.Find(player => player.Id == id);
}
