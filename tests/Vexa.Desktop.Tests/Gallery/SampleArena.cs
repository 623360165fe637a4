/*
 * Brings the coached team's arena into a developed state through the stadium engine. Build pays
 * for extensions first, then adds shops, a chef, money, attendance and jersey sales, and ends with
 * an event and the retired players. HonorPlayers can also be called alone. Both return null, as
 * they have no navigation arguments to give.
 */
namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The coach's arena after some good years. On the career's first day it is as a new coach finds it.</summary>
public static class SampleArena
{
    private const int Extensions = 3;
    private static readonly int[] Shops = [1, 3, 4, 17, 18, 20, 21, 28, 29, 30, 31, 33, 36, 43, 44, 40, 105, 107, 109, 110, 113, 114, 116];

    public static Stadium Stadium => StadiumEngine.GetInstance().StadiumContainer.GetStadiumByTeamId(SampleSeason.Coached.Id);

    public static INavigationArgs? Build()
    {
        // An arena that has a size already is left alone, so a second call does not build on top
        // of the first.
        if (BasketballDataContainer.Instance.GetSeason()!.CurrentDay == 0 || Stadium.Size > 0)
        {
            return null;
        }

        StadiumData data = StadiumEngine.GetInstance().StadiumData;
        for (int extension = 0; extension < Extensions; extension++)
        {
            // Brings the money to exactly the price, which is asked anew for each extension: a
            // price of 500 with 120 in hand adds 380.
            Stadium.AddMoney(Stadium.GetExtensionPrice() - Stadium.Money, false);
            Stadium.BuildExtension();
        }

        Array.ForEach(Shops, id => Stadium.BuildShop(data.GetShopById(id)!, 0));
        Stadium.ReorganizeMenu([1, 3, 28, 30]);
        Stadium.RecruitChef(StadiumEngine.GetInstance().GenerateChef());
        Stadium.AddMoney(842_000, false);
        for (int game = 0; game < 17; game++)
        {
            // Attendance climbs but falls back within each five games: game 4 asks for 21,000,
            // game 5 for 30,000. The arena's maximum caps it, so this follows the extensions.
            Stadium.AddAttendance(Math.Min(Stadium.GetMaxAttendance(), 23_000 + game * 1_400 - game % 5 * 1_900));
            Stadium.AddMoney(5_200 + game * 61, true);
        }

        int share = 6;
        foreach (Stadium arena in StadiumEngine.GetInstance().StadiumContainer.GetListStadiums()!)
        {
            BasketballTeam club = BasketballDataContainer.Instance.GetSeason()!.GetTeamById(arena.TeamId)!;
            arena.AddGenericJerseySales(40_000);
            // The counter runs on across arenas, so clubs get different sales. It is raised before
            // the multiplication: the first player gets 6,300, the second 7,200, the third 8,100 %
            // 7,300 = 800.
            club.ListPlayers.Take(5).ToList().ForEach(player => arena.AddPlayerJerseySales(player.Id, 900 * ++share % 7_300));
        }

        Stadium.OrganizeEvent(new StadiumEvent { Name = "A concert", EventAttractionName = "The Foghorns", Price = 0, Bonus = 4 });
        HonorPlayers();
        return null;
    }

    public static INavigationArgs? HonorPlayers()
    {
        // The last player's number is not marked as retired, so the list holds both kinds.
        DataContainer.Instance.SaveListRetiredPlayers(
        [
            new RetiredPlayer("r1", "Okonjo") { Position = "4", JerseyNumber = 44, IsNumberRetired = true, Nickname = "The Lighthouse" },
            new RetiredPlayer("r2", "Marchetti") { Position = "0", JerseyNumber = 7, IsNumberRetired = true },
            new RetiredPlayer("r3", "Vance") { Position = "2", JerseyNumber = 23, IsNumberRetired = true },
            new RetiredPlayer("r4", "Brightwater") { Position = "1", JerseyNumber = 11 },
        ]);
        return null;
    }
}
