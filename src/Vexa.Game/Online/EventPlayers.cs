namespace Vexa.Game.Online;

/// <summary>The players of online events.</summary>
public static class EventPlayers
{
    private const int EventContractYears = 3;

    /// <summary>Who visits the shop now; nobody when no season of guests runs.</summary>
    public static MpEventPlayer? FindGuest() => BackendAccount.Instance.GetTitleDataValue(BackendAccount.TitleDataSeasonalPlayer) is { } id
        ? GameAssets.Get<MpEventPlayersCollections>().GetPlayerById(id)
        : null;

    /// <summary>By his id, among those that the studio has announced or that came with the game.</summary>
    public static MpEventPlayer? Find(string eventPlayerId) => GameAssets.Get<MpEventPlayersCollections>().GetPlayerById(eventPlayerId);

    /// <summary>Whoever has left the team can come back; nobody plays for it twice at once.</summary>
    public static bool CanJoin(BasketballTeam? team, string eventPlayerId) => team is null || FindIn(team, eventPlayerId) is null;

    /// <summary>Somebody who plays along for a match, looking as he does everywhere else.</summary>
    public static BasketballPlayer Invite(BasketballSeason? season, CompactPlayer guest)
    {
        BasketballPlayer player = CompactPlayer.CreatePlayer(guest);
        player.Gender = season?.GetSeasonConfig().GetPlayersGender() ?? player.Gender;
        if (guest.EventId is { } id && Find(id) is { } known)
        {
            (player.EventId, player.Age, player.JerseyNumber) = (id, known.Age, known.JerseyNumber);
        }

        return player;
    }

    /// <summary>
    /// Signs the player of an online event for the coach's team and marks that the player has him. Whoever plays there already stays as much longer.
    /// It belongs to a career's step, which stores the season.
    /// </summary>
    public static SportsPlayer Sign(BasketballSeason season, BasketballTeam coachTeam, MpEventPlayer eventPlayer)
    {
        SportsPlayer player = FindIn(coachTeam, eventPlayer.EventId) is { } teammate ? Keep(season, teammate) : Create(season, coachTeam, eventPlayer);
        DataContainer container = DataContainer.Instance;
        container.GetGlobalPlayerProfile().OnEventPlayerPurchased(eventPlayer.EventId);
        container.SaveGlobalPlayerProfile();
        return player;
    }

    /// <summary>He may have been sent to the minor team.</summary>
    private static SportsPlayer? FindIn(BasketballTeam team, string eventPlayerId) =>
        team.GetListAllPlayersWithMinorTeam().Find(player => player.EventId == eventPlayerId);

    private static SportsPlayer Keep(BasketballSeason season, SportsPlayer teammate)
    {
        int yearsLeft = teammate.CurrentContract is { } contract ? season.CountSeasonsLeft(contract) : 0;
        teammate.CurrentContract = season.WriteContract(yearsLeft + EventContractYears);
        DataContainer.Instance.SaveMinorTeam();
        return teammate;
    }

    private static BasketballPlayer Create(BasketballSeason season, BasketballTeam coachTeam, MpEventPlayer eventPlayer)
    {
        int position = eventPlayer.FindPosition() ?? RandomExtension.NextInt(0, BasketballPlayer.PositionCenter);
        BasketballPlayer player = BasketballPlayer.GeneratePlayer(eventPlayer.Name, position, SportsPlayer.PlayerLevelAllStar, 0);
        if (eventPlayer.HasRatings())
        {
            player.UpdateFromFranchisePlayer(
                eventPlayer.ShootingRating, eventPlayer.Shooting3Rating, eventPlayer.ReboundsRating, eventPlayer.PassingRating, eventPlayer.DefenseRating);
        }

        player.CurrentContract = season.WriteContract(EventContractYears);
        coachTeam.Welcome(player);
        player.Gender = season.GetSeasonConfig().GetPlayersGender();
        player.Age = eventPlayer.Age;
        player.Nickname = eventPlayer.Nickname;
        if (!RetiredNumbers.ListNumbers(coachTeam).Contains(eventPlayer.JerseyNumber))
        {
            PlayerNaming.GiveNumber(player, eventPlayer.JerseyNumber);
        }

        player.EventId = eventPlayer.EventId;
        if (!string.IsNullOrEmpty(eventPlayer.Avatar) && RegexUtilities.ValidateImageUrl(eventPlayer.Avatar))
        {
            player.AvatarUrl = eventPlayer.Avatar;
        }

        return player;
    }
}
