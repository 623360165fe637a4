namespace Vexa.Game.CareerModes;

/// <summary>Who has grown enough in the minor team to play for the big one, and who soon will have.</summary>
public static class Prospects
{
    /// <summary>So many play regularly; who is better than the last of them is ready.</summary>
    private const int Rotation = 8;

    /// <summary>Before that many levels he has hardly begun to learn.</summary>
    private const int LeastLevels = 4;

    public enum Growth
    {
        Learning,

        /// <summary>One level or one point of his rating is missing.</summary>
        AlmostReady,

        /// <summary>He would play for the big team.</summary>
        Ready,

        /// <summary>There is nothing left to learn here.</summary>
        FullyGrown,
    }

    public static Growth GetGrowth(BasketballTeam team, BasketballMinorTeam minorTeam, BasketballPlayer player)
    {
        if (!minorTeam.CanPlayerBeTrained(player))
        {
            return Growth.FullyGrown;
        }

        int levels = player.GetTrainingStars();
        int lead = player.GetPlayerRating() - GetRatingOfLastRegular(team);
        return levels >= LeastLevels && lead > 0 ? Growth.Ready
            : levels >= LeastLevels - 1 && lead >= 0 ? Growth.AlmostReady
            : Growth.Learning;
    }

    /// <summary>Rookies who should be called up, the best first.</summary>
    public static List<BasketballPlayer> ListReady(BasketballTeam team) => ListRookies(team, growth => growth >= Growth.Ready);

    public static List<BasketballPlayer> ListAlmostReady(BasketballTeam team) => ListRookies(team, growth => growth == Growth.AlmostReady);

    /// <summary>Veterans only wait in the minor team, and who is injured has to wait.</summary>
    private static List<BasketballPlayer> ListRookies(BasketballTeam team, Predicate<Growth> wanted) =>
        Career.Mode.HasMinorTeam && DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is { } minorTeam
            ?
            [
                .. minorTeam.ListPlayers
                    .Where(player => player.PlayerLevel == SportsPlayer.PlayerLevelRookie && !player.IsInjured() && wanted(GetGrowth(team, minorTeam, player)))
                    .OrderByDescending(player => player.GetPlayerRating()),
            ]
            : [];

    private static int GetRatingOfLastRegular(BasketballTeam team) =>
        team.ListPlayers.Select(player => player.GetPlayerRating()).OrderDescending().ElementAtOrDefault(Rotation - 1);
}
