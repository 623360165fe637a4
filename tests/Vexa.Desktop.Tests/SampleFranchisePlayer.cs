/*
 * Changes the sample career into a franchise player's, working on the season and the
 * MyPlayerEngine that the samples share. Begin switches the mode on and creates the player if
 * there is none. Prosper adds a few good years, and FindRunes, GoShopping and MakeFriends build on
 * that. GrowOld goes straight from Begin to a late career.
 */
namespace Vexa.Desktop.Tests;

/// <summary>Turns the sample career into that of one player.</summary>
internal static class SampleFranchisePlayer
{
    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    /// <summary>
    /// With isCreated false, only the mode is switched on and no player is made, which leaves the
    /// career at the point before his creation.
    /// </summary>
    public static INavigationArgs? Begin(bool isCreated = true)
    {
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        season.GetSeasonConfig().IsMyFranchisePlayerMode = true;
        // An existing player is kept, so the methods below can call this again without losing what
        // he has.
        if (isCreated && Engine.GetPlayer() is null)
        {
            BasketballPlayer player = Engine.PrepareTeamForNewPlayer(season, SampleSeason.Coached, "Jo Ibarra", "Half Past", 0);
            Engine.CreateFranchisePlayer(player, isChallengeMode: false, doesNotWantToManageStadium: false);
        }

        return null;
    }

    /// <summary>A few good years, with shoes, friends, a sponsor and a rival.</summary>
    public static INavigationArgs? Prosper()
    {
        Begin();
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        MyFranchisePlayer own = Engine.GetPlayer()!;
        // The rival is the last thing that Prosper sets, so his presence shows that the rest has
        // been done. Without this return, a second call would reset the ratings and add the car
        // and friends again.
        if (own.RivalPlayerId is not null)
        {
            return null;
        }

        MyPlayerMetadata data = Engine.MyPlayerMetadata;
        (own.ShootingRating, own.Shooting3Rating, own.ReboundsRating, own.PassingRating, own.DefenseRating) = (64, 59, 31, 71, 48);
        (own.FranchisePoints, own.ShoeCurrency, own.FollowersCount) = (48_200, 310, 2_400_000);
        // First throws if the metadata holds no epic item, so a change in the data shows up here
        // at once.
        own.AddItemToCollection(data.MyPlayerItems.ListItems.First(item => item.Rarity == MyPlayerItem.ItemRarity.Epic).Id);
        own.ListOwnedCars.Add(data.ListCars[0].Id);
        // The car is put among the owned ones before it becomes the current one.
        own.ChangeCurrentCar(data.ListCars[0]);
        own.UnlockBadge(data.BadgesCategories.ListCategories[0].ListBadges[0].Id);
        Engine.SignWithSponsor(data.ListSponsors[0]);
        data.ListFriends.Take(3).ToList().ForEach(friend => Engine.AddFriend(friend.Id, null));
        // Any club but the coach's will do, so that the rival is never a teammate. Keep this at
        // the end, because the check above relies on it.
        own.RivalPlayerId = season.ListTeams.First(team => team != SampleSeason.Coached).ListPlayers[0].Id;
        return null;
    }

    /// <summary>He carries one of the runes that he has found.</summary>
    public static INavigationArgs? FindRunes()
    {
        Prosper();
        MyFranchisePlayer own = Engine.GetPlayer()!;
        // Takes places 0, 3, 6 and so on, which leaves some runes locked. The list is replaced,
        // not extended, so repeated calls give the same runes.
        own.ListUnlockedRunes = [.. Engine.MyPlayerMetadata.ListRunesMetadatas.Where((_, index) => index % 3 == 0).Select(rune => rune.Id)];
        own.CurrentConditionRune = own.ListUnlockedRunes[0];
        return null;
    }

    /// <summary>A few pairs in the closet, one of his own design, and the store is open.</summary>
    public static INavigationArgs? GoShopping()
    {
        Prosper();
        Task.Run(BackendAccount.Instance.Login).Wait();
        MyFranchisePlayer own = Engine.GetPlayer()!;
        // The custom shoe made below marks the closet as filled; with one present, nothing is
        // bought or added again.
        if (Engine.GetCustomShoes().Count == 0)
        {
            List<MyPlayerItem> shoes = Engine.MyPlayerMetadata.MyPlayerItems.ListItems;
            // The places are fixed, so the catalogue must have at least 22 items; ^2 is the last
            // but one.
            own.ListOwnedItems.AddRange([shoes[0].Id, shoes[9].Id, shoes[14].Id, shoes[^2].Id, shoes[21].Id]);
            own.CustomShoeTokens = 2;
            // Tokens and skill points are handed out first, so that both are there when the shoe
            // is created.
            SampleSeason.Coached.AddSkillPoints(5120);
            Engine.CreateNewShoe(SampleSeason.Coached, new MyPlayerItem
            {
                Id = "second_bus",
                Name = "Second Bus",
                UseCustomColors = true,
                Rarity = MyPlayerItem.ItemRarity.Epic,
                ShootingBonus = 1,
                CustomColor1 = "#F8F4EC",
                CustomColor2 = "#2D1B47",
                CustomColor3 = "#FFC2DA",
                CustomColor4 = "#F2B632",
                CustomColor5 = "#F8F4EC",
                CustomColor6 = "#5CC8C2",
            });
        }

        return null;
    }

    /// <summary>Friends who have written, one of them today.</summary>
    public static INavigationArgs? MakeFriends()
    {
        Prosper();
        BasketballPlayer player = Engine.GetPlayerFromSeason(BasketballDataContainer.Instance.GetSeason()!)!;
        Engine.AddFriend("Aunt Wilhelmina", "I've told the whole street about your left hand.");
        // Three won games against another club give the friends three occasions to write, after
        // the message that the aunt brings along herself.
        for (int i = 0; i < 3; i++)
        {
            Engine.OnWinPostMessage(BasketballDataContainer.Instance.GetSeason()!.ListTeams.First(team => team != SampleSeason.Coached), player);
        }

        return null;
    }

    /// <summary>A long career, of which much is told.</summary>
    public static INavigationArgs? GrowOld()
    {
        // Prosper is left out, so there need be no rival, car or sponsor; the ratings are set here
        // instead.
        Begin();
        MyFranchisePlayer own = Engine.GetPlayer()!;
        (own.ShootingRating, own.Shooting3Rating, own.ReboundsRating, own.PassingRating, own.DefenseRating) = (92, 88, 45, 81, 70);
        BasketballPlayer player = Engine.GetPlayerFromSeason(BasketballDataContainer.Instance.GetSeason()!)!;
        player.Age = 41;
        (player.CareerFieldGoalsMade, player.Career3FieldGoalsMade, player.CareerFreeThrowsMade) = (8_210, 1_904, 4_377);
        (player.CareerOffensiveRebounds, player.CareerDefensiveRebounds, player.CareerAssists) = (1_102, 5_236, 6_018);
        player.ListTitles.AddRange([BasketballPlayer.TitleMvp, BasketballPlayer.TitleAllStar, BasketballPlayer.TitleAllStar]);
        player.AddCupTitle();
        own.IsChallengeMode = true;
        return null;
    }
}
