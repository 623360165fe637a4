/*
 * Fills the career's minor team with a coach, seven players, fans and money, and then runs
 * nineteen games through it. Fill does the work and calls Grow for each player. It acts only on a
 * team without players, so repeated calls keep the first result.
 */
namespace Vexa.Desktop.Tests.Gallery;

/// <summary>A minor team in its third year: players of all sizes, a coach with titles, and some facilities.</summary>
public static class SampleMinorTeam
{
    /// <summary>
    /// One entry for each player: the number of level-ups he gets, from none to 20.
    /// </summary>
    private static readonly int[] Levels = [2, 3, 9, 1, 5, 0, 20];

    public static BasketballMinorTeam Team => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!;

    public static INavigationArgs? Fill()
    {
        BasketballMinorTeam minorTeam = Team;
        if (minorTeam.ListPlayers.Count == 0)
        {
            // Takes the fifth coach offered, so the list must have at least five.
            MinorCoach coach = minorTeam.GetListAvailableCoaches(true)[4];
            minorTeam.RecruitCoach(coach);
            (coach.Level, coach.Wins, coach.Loses, coach.ListTitles) = (3, 214, 120, [MinorTeam.TitleChampion, MinorTeam.TitleChampion]);
            minorTeam.ListPlayers.AddRange(Levels.Select(Grow));
            (minorTeam.Fans, minorTeam.Money) = (214.5, 288);
            // Fills the three lists with 19, 14 and 4 zeros before the games are handled.
            minorTeam.ListFansGenerators = [.. new int[19]];
            minorTeam.ListMoneyGenerators = [.. new int[14]];
            minorTeam.ListTrainingPointsGenerators = [.. new int[4]];
            for (int game = 0; game < 19; game++)
            {
                minorTeam.HandleMinorTeam(SampleSeason.Coached, true, new SeasonConfig());
            }
        }

        return null;
    }

    /// <summary>
    /// The index picks a name from the coached team and a position from 0 to 4, so the sixth player
    /// starts again at 0. Levels are added before the player joins the roster.
    /// </summary>
    private static BasketballPlayer Grow(int levels, int index)
    {
        BasketballPlayer player = BasketballPlayer.GeneratePlayer(SampleSeason.Coached.ListPlayers[index].Name, index % 5, SportsPlayer.PlayerLevelRookie, 0);
        player.CurrentContract = new SportsContract(2, 1, false, false);
        for (int level = 0; level < levels; level++)
        {
            Team.LevelUpPlayer(player);
        }

        return player;
    }
}
