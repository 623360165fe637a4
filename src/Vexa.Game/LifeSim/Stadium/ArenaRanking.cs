namespace Vexa.Game.LifeSim;

/// <summary>The league's arenas, the best one first. Between equals the coach's is ahead, as it is for the year's awards.</summary>
public static class ArenaRanking
{
    public enum Matter
    {
        Attendance,
        Food,
        Shopping,
        Families,
        Tourists,
        Jerseys,
    }

    public static List<Stadium> List(Matter matter) =>
        [.. (StadiumEngine.GetInstance().StadiumContainer.GetListStadiums() ?? [])
            .OrderByDescending(stadium => GetValue(stadium, matter))
            .ThenByDescending(stadium => stadium.TeamId == DataContainer.Instance.GetPlayerTeamId())];

    public static int GetValue(Stadium stadium, Matter matter) => matter switch
    {
        Matter.Food => stadium.GetFoodRating(),
        Matter.Shopping => stadium.GetShoppingRating(),
        Matter.Families => stadium.GetFamilyValue(),
        Matter.Tourists => stadium.GetOverallTouristsValue(),
        Matter.Jerseys => stadium.GetTotalJerseySales(),
        _ => stadium.GetAverageAttendance(),
    };
}
