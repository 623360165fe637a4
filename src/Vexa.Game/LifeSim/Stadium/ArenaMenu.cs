namespace Vexa.Game.LifeSim;

/// <summary>What the coach puts on his arena's menu, and why people like a dish there more or less than elsewhere.</summary>
public static class ArenaMenu
{
    public enum Remark
    {
        InFashion,
        OutOfFashion,

        /// <summary>It was on last season's menu.</summary>
        Boring,
        Specialty,

        /// <summary>The chef is known for this kind of food.</summary>
        ChefsPride,
    }

    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    /// <summary>In the order in which they were put there.</summary>
    public static List<StadiumFood> ListDishes(Stadium stadium) => [.. stadium.ListFoodItems.Select(Engine.StadiumData.GetFoodById).OfType<StadiumFood>()];

    /// <summary>All that the shops can cook, the best first.</summary>
    public static List<StadiumFood> ListKnownDishes(Stadium stadium)
    {
        HashSet<int> known = [.. Engine.GetListAvailableFoodItems(stadium)];
        return [.. Engine.StadiumData.ListStadiumFood.Where(food => known.Contains(food.Id)).OrderByDescending(food => food.GetStars())];
    }

    public static bool IsFull(Stadium stadium) => stadium.ListFoodItems.Count >= StadiumFood.MaxFoodOnMenu;

    public static void Add(Stadium stadium, StadiumFood food)
    {
        if (!IsFull(stadium) && !stadium.ListFoodItems.Contains(food.Id))
        {
            stadium.ListFoodItems.Add(food.Id);
            Engine.StadiumContainer.SaveListStadiumsSync();
        }
    }

    public static void Remove(Stadium stadium, StadiumFood food)
    {
        stadium.ListFoodItems.Remove(food.Id);
        Engine.StadiumContainer.SaveListStadiumsSync();
    }

    public static void ChooseSpecialty(Stadium stadium, StadiumFood food)
    {
        stadium.SetNewSpecialty(food.Id);
        Engine.StadiumContainer.SaveListStadiumsSync();
    }

    /// <summary>How the points of a menu please a group of visitors, from 0 to 3.</summary>
    public static int GetMood(float points) => points switch
    {
        < 2 => 0,
        < 7 => 1,
        < 16 => 2,
        _ => 3,
    };

    /// <summary>What moves the taste of fans and families.</summary>
    public static IEnumerable<Remark> ListRemarks(Stadium stadium, StadiumFood food)
    {
        if (stadium.TrendyFood == food.Category)
        {
            yield return Remark.InFashion;
        }
        else if (stadium.UntrendyFood == food.Category)
        {
            yield return Remark.OutOfFashion;
        }

        if (stadium.ListLassitudeFoodItems.Contains(food.Id))
        {
            yield return Remark.Boring;
        }
        else if (stadium.SpecialtyFoodItem == food.Id)
        {
            yield return Remark.Specialty;
        }

        if (stadium.Chef?.HasSpecialty(food.Category) == true)
        {
            yield return Remark.ChefsPride;
        }
    }
}
