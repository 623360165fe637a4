namespace Vexa.Game.LifeSim;

/// <summary>The league's arenas, the best one first. Equal ones keep their order.</summary>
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
        [.. (StadiumEngine.GetInstance().StadiumContainer.GetListStadiums() ?? []).OrderByDescending(stadium => GetValue(stadium, matter))];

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
