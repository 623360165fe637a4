namespace Vexa.Game.Football;

/// <summary>One of the two clubs in a game: who is on the field, and what they have made of it.</summary>
[SavedRecord]
public sealed class FootballSide(FootballTeam team)
{
    public const int GameStatPassingYards = 0;

    /// <summary>A run that loses yards counts as 0.</summary>
    public const int GameStatRushingYards = 1;

    public const int GameStatPassingPlays = 2;
    public const int GameStatRushingPlays = 3;

    /// <summary>Sacks and kicks.</summary>
    public const int GameStatOtherPlays = 4;

    [NotStored]
    private List<FootballPlayer>? offense;

    [NotStored]
    private List<FootballPlayer>? defense;

    public FootballTeam Team { get; private set; } = team;

    public int Score { get; set; }

    /// <summary>By the numbers above.</summary>
    public Dictionary<int, int> Stats { get; private set; } = [];

    /// <summary>How the plays went while this side had the ball, its own and those of the defence.</summary>
    public List<FootballStrategyContext> StrategiesResults { get; private set; } = [];

    /// <summary>The yards that players have won while this side had the ball, or kept it from winning.</summary>
    public Dictionary<string, int> MapPlayerIdAndYards { get; private set; } = [];

    /// <summary>What its players have earned for training.</summary>
    public int TrainingPointsBonus { get; set; }

    /// <summary>Nobody is replaced during a game.</summary>
    public List<FootballPlayer> Offense => offense ??= Team.GetListPlayersOnOffense(onField: true);

    public List<FootballPlayer> Defense => defense ??= Team.GetListPlayersOnDefense(onField: true);

    public FootballPlayer Quarterback => Offense[0];

    public void Count(int stat, int bonus = 1) => Stats[stat] = Stats.GetValueOrDefault(stat) + bonus;

    public void Credit(FootballPlayer player, int yards) => MapPlayerIdAndYards[player.Id] = MapPlayerIdAndYards.GetValueOrDefault(player.Id) + yards;

    /// <summary>The game is over for its players.</summary>
    public void Finish(bool hasWon)
    {
        HashSet<FootballPlayer> playing = [.. Offense, .. Defense];
        foreach (FootballPlayer player in Team.ListPlayers)
        {
            player.FinishGame(hasWon, player.IsInSpecialTeam() || playing.Contains(player), 0);
        }
    }
}
