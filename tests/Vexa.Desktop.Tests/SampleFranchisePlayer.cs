using Vexa.Desktop.Tests.Gallery;

namespace Vexa.Desktop.Tests;

/// <summary>Turns the sample career into that of one player.</summary>
internal static class SampleFranchisePlayer
{
    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    public static INavigationArgs? Begin(bool isCreated = true)
    {
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        season.GetSeasonConfig().IsMyFranchisePlayerMode = true;
        if (isCreated && Engine.GetPlayer() is null)
        {
            BasketballPlayer player = Engine.PrepareTeamForNewPlayer(season, SampleSeason.Coached, "Jo Ibarra", "Half Past", 0);
            Engine.CreateFranchisePlayer(player, isChallengeMode: false, doesNotWantToManageStadium: false);
        }

        return null;
    }

    /// <summary>A long career, of which much is told.</summary>
    public static INavigationArgs? GrowOld()
    {
        Begin();
        MyFranchisePlayer own = Engine.GetPlayer()!;
        (own.ShootingRating, own.Shooting3Rating, own.ReboundsRating, own.PassingRating, own.DefenseRating) = (92, 88, 45, 81, 70);
        BasketballPlayer player = Engine.GetPlayerFromSeason(BasketballDataContainer.Instance.GetSeason()!)!;
        player.age = 41;
        player.listTitles.AddRange([BasketballPlayer.TITLE_MVP, BasketballPlayer.TITLE_ALL_STAR, BasketballPlayer.TITLE_ALL_STAR]);
        return null;
    }
}
