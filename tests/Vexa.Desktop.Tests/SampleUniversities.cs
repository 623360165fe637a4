/*
 * Prepares university state in the running career for tests that open screens on it: friendships
 * with some universities, or one the coach owns. Both methods return null because the change
 * itself is all a screen needs.
 */
namespace Vexa.Desktop.Tests;

/// <summary>A coach who is known at some universities, and runs one.</summary>
internal static class SampleUniversities
{
    private static UniversityEngine Engine => UniversityEngine.GetInstance();

    public static INavigationArgs? MakeFriends()
    {
        List<UniversityData> universities = Engine.GetListUniversities();
        (universities[1].Friendship, universities[4].Friendship, universities[7].Friendship, universities[13].Friendship) = (2, 1, 5, 3);
        DataContainer.Instance.GetPlayer()!.FriendshipPoints = 5;
        return null;
    }

    public static INavigationArgs? RunOne()
    {
        Engine.CoachTakesOwnership(4);
        MyUniversityData mine = Engine.GetMyUniversityData()!;
        (mine.CollegePoints, mine.FacilityPoints, mine.Reputation) = (6, 9, 6);
        if (BasketballDataContainer.Instance.GetSeason()!.CurrentDay > 0)
        {
            // Leaves out places 1, 4, 7 and so on, so the list mixes built facilities with missing
            // ones.
            mine.ListBuiltFacilities.AddRange(Engine.UniversityMetadatas.ListBuildings.Where((_, place) => place % 3 != 1).Select(building => building.Id));
        }

        return null;
    }
}
