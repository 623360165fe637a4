namespace Vexa.Game.LifeSim;

/// <summary>The machine that makes an all-star as the coach wants him.</summary>
public static class AllStarMaker
{
    public const int YoungestAge = 21;
    public const int OldestAge = 32;

    private const string PrefsMade = "PREFS_ALL_STAR_MADE";
    private const int LeastDefense = 70;
    private const int MostDefense = 89;
    private const int FavoredDefense = 10;
    private const int ContractYears = 5;

    /// <summary>Who stands in the tube, unsigned. Once the machine has rested he is gone, and it takes another order.</summary>
    public static BasketballPlayer? FindMade() =>
        DataContainer.Instance.GetPlayer() is { } profile && ClubhouseRooms.GetMakerRest(profile) is not null
            ? DataContainer.Instance.DataSaver.Load<BasketballPlayer>(PrefsMade, true)
            : null;

    /// <summary>The machine rests from now on, whether he is signed or not.</summary>
    /// <param name="wish">What he shall be like.</param>
    /// <param name="isFemale">As everybody in the league.</param>
    public static BasketballPlayer Make(Wish wish, bool isFemale)
    {
        BasketballPlayer player = BasketballPlayer.GeneratePlayer(Strings.CleanInput(wish.Name), wish.Position, SportsPlayer.PlayerLevelAllStar, 0);
        player.ResetAllCareerStatsForMyPlayer();
        (player.Nickname, player.HasChosenName) = (Strings.CleanInput(wish.Nickname), true);
        player.IsCustomAllStar = true;
        player.Gender = isFemale ? SportsPlayer.GenderFemale : SportsPlayer.GenderMale;
        player.Age = Math.Clamp(wish.Age ?? YoungestAge, YoungestAge, OldestAge);
        player.DefenseRating = RandomExtension.NextInt(LeastDefense, MostDefense);
        switch (wish.FavoredSkill)
        {
            case 0:
                player.BasePointsPerGame++;
                break;
            case 1:
                player.BaseDefenseReboundsPerGame++;
                break;
            case 2:
                player.BaseAssistsPerGame++;
                break;
            case 3:
                player.DefenseRating += FavoredDefense;
                break;
        }

        if (DataContainer.Instance.GetPlayer() is { } profile)
        {
            CareerStep.Do(() =>
            {
                profile.AllStarMakerLastGenDate = TimeUtils.TimestampToDateTime(TimeUtils.GetCurrentTimestamp());
                DataContainer.Instance.SavePlayer(profile);
                DataContainer.Instance.DataSaver.Save(PrefsMade, player, true);
            });
        }

        return player;
    }

    public static void Sign(BasketballTeam team, BasketballPlayer player) => CareerStep.Do(() =>
    {
        player.CurrentContract = Career.Season!.WriteContract(ContractYears);
        team.Welcome(player);
        BasketballDataContainer.Instance.SaveSeason(false);
        DataContainer.Instance.DataSaver.Delete(PrefsMade, true);
    });

    /// <param name="Name">As the player typed it.</param>
    /// <param name="Nickname">Likewise; he needs none.</param>
    /// <param name="Position">0 to 4.</param>
    /// <param name="Age">Any number is brought to an all-star's age.</param>
    /// <param name="FavoredSkill">0 to 3: shooting, rebounds, passing, defense.</param>
    public sealed record Wish(string Name, string Nickname, int Position, int? Age, int FavoredSkill);
}
