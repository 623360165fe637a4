using System.Globalization;

namespace Vexa.Game.Football;

/// <summary>A football club.</summary>
[NotBuiltYet]
public class FootballTeam : SportsTeam
{
    public List<FootballPlayer> ListPlayers { get; private set; } = [];

    public override string teamCompleteName => GetTeamCompleteName(false);

    public override double currentPayroll => 0;

    public override double nextYearPayroll => 0;

    public override List<(string position, double need)> listTeamNeeds => [];

    public override string GetTeamCompleteName(bool startsWithLowerCase) =>
        string.Format(CultureInfo.InvariantCulture, startsWithLowerCase ? TEAM_NAME_LOWER_FORMATTER : TEAM_NAME_FORMATTER, city, name);

    public override SportsPlayer? GetPlayerById(string? playerId) => ListPlayers.Find(player => player.id == playerId);

    public override SportsPlayer? GetPlayerByName(string playerName) => ListPlayers.Find(player => player.name == playerName);

    public override SportsPlayer? GetBestPlayer() => ListPlayers.MaxBy(player => player.GetPlayerRating());

    public override List<SportsPlayer> GetListAllPlayers() => [.. ListPlayers];

    public override void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) => ListPlayers.RemoveAll(player => listFreeAgentPlayers.Exists(gone => gone.id == player.id));

    public override void AddNewPlayer(SportsPlayer newPlayer, bool reorganizePitchingStaff)
    {
    }

    public override void ApplyMoraleBonus(int bonus)
    {
    }

    public override void ApplyEnergyBonus(int bonus)
    {
    }
}
