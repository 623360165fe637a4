namespace Vexa.Game.Tests;

/// <summary>Generated teams for matches.</summary>
internal static class MatchTeams
{
    /// <summary>Twelve players of mixed levels, the starters at their positions.</summary>
    public static BasketballTeam Create(string city)
    {
        BasketballTeam team = new(city, "Testers", "#336699");
        for (int i = 0; i < 12; i++)
        {
            BasketballPlayer player = BasketballPlayer.GeneratePlayer($"{city} {i}", i % 5, SportsPlayer.GetRandomPlayerLevel(), 0);
            player.CurrentContract = new SportsContract();
            team.AddNewPlayer(player);
        }

        team.OrganizePositions();
        team.ChangeStrategy();
        return team;
    }

    /// <summary>Two different teams before the tip-off.</summary>
    public static BasketballGame NewGame(bool isStreetGame = false, bool isOnline = false) =>
        new(Create("Home"), Create("Visitor"), isStreetGame, isOnline);
}
