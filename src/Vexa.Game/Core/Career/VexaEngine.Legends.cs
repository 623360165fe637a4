using System.Globalization;

namespace Vexa.Game.Core;

/// <summary>Ready-made players who join a club from outside the league.</summary>
public static partial class VexaEngine
{
    private const string AnyPosition = "-1";
    private const int LegendsBeforeRepeats = 7;
    private const int ShopContractYears = 5;
    private const int GiftContractYears = 2;
    private const int EventContractYears = 3;
    private const int CollegeLegendAge = 18;

    /// <summary>
    /// Signs a legend for the team: the wanted one, the next of the shop's queue, or one at random. Nothing when none fits;
    /// the shop's queue then stays as it was.
    /// </summary>
    public static SportsPlayer? AddLegendaryPlayerToTeam(Season season, SportsTeam team, bool isFromShop, string? position, string? specificPlayerId)
    {
        List<BasketballPlayer> legends = GetLegends();
        return PickLegend(legends, team, isFromShop, position, specificPlayerId) is { } legend
            ? AddLegendaryPlayerToTeam(season, team, legend, isFromShop)
            : null;
    }

    public static SportsPlayer AddLegendaryPlayerToTeam(Season season, SportsTeam team, SportsPlayer player, bool isFromShop)
    {
        SeasonConfig config = season.GetSeasonConfig();
        player.GenerateNewId();
        player.currentContract = new SportsContract(isFromShop ? ShopContractYears : GiftContractYears, 0, false, false);
        player.Gender = config.IsWomenLeague ? SportsPlayer.GENDER_FEMALE : SportsPlayer.GENDER_MALE;
        if (season.Mode.IsCollege)
        {
            player.name += " Jr";
            player.age = CollegeLegendAge;
        }

        player.IsShiny |= RandomExtension.RollD100() <= 5;
        team.AddNewPlayer(player, false);
        if (DataContainer.Instance.GetPlayer() is { } profile && profile.TeamId == team.id && player.uniqueId is not null)
        {
            profile.AddCollectedLegend(player.uniqueId);
        }

        // The pool hands out its own objects: read it again, so that nobody else signs this very player.
        BasketballDataContainer.Instance.ResetExistingPlayers();
        return player;
    }

    /// <summary>A legend at random as a present for the coach; nothing when none fits.</summary>
    public static SportsPlayer? GiveLegend(BasketballSeason season, BasketballTeam coachTeam) =>
        PickLegend(GetLegends(), coachTeam, false, null, null) is { } legend ? GiveLegend(season, coachTeam, legend) : null;

    /// <summary>One of the rivals draws a legend too, so that the league stays a contest.</summary>
    public static SportsPlayer GiveLegend(BasketballSeason season, BasketballTeam coachTeam, SportsPlayer legend)
    {
        AddLegendaryPlayerToTeam(season, coachTeam, legend, false);
        if (season.ListTeams.FindAll(team => team.id != coachTeam.id).Sample() is { } rival)
        {
            AddLegendaryPlayerToTeam(season, rival, false, null, null);
        }

        return legend;
    }

    /// <summary>Creates the player of an online event and signs him for the coach's team.</summary>
    public static SportsPlayer AddEventPlayer(BasketballSeason season, BasketballTeam coachTeam, MpEventPlayer eventPlayer)
    {
        // What another program has written may be no number; he then plays anywhere, like one without a position.
        if (!int.TryParse(eventPlayer.Position, CultureInfo.InvariantCulture, out int position) || position < 0)
        {
            position = RandomExtension.NextInt(0, 4);
        }

        BasketballPlayer player = BasketballPlayer.GeneratePlayer(eventPlayer.Name, position, SportsPlayer.PLAYER_LEVEL_ALL_STAR, 0);
        if (eventPlayer.HasRatings())
        {
            player.UpdateFromFranchisePlayer(
                eventPlayer.ShootingRating, eventPlayer.Shooting3Rating, eventPlayer.ReboundsRating, eventPlayer.PassingRating, eventPlayer.DefenseRating);
        }

        player.currentContract = new SportsContract(EventContractYears, 0, false, false);
        coachTeam.AddNewPlayer(player, false);
        player.age = eventPlayer.Age;
        player.nickname = eventPlayer.Nickname;
        player.JerseyNumber = eventPlayer.JerseyNumber;
        player.EventId = eventPlayer.EventId;
        if (!string.IsNullOrEmpty(eventPlayer.Avatar) && RegexUtilities.ValidateImageUrl(eventPlayer.Avatar))
        {
            player.AvatarUrl = eventPlayer.Avatar;
        }

        DataContainer container = DataContainer.Instance;
        container.GetGlobalPlayerProfile().OnEventPlayerPurchased(eventPlayer.EventId);
        SaveSeasonAndPlayer(season, false);
        container.SaveGlobalPlayerProfile();
        return player;
    }

    private static List<BasketballPlayer> GetLegends() =>
        BasketballDataContainer.Instance.GetExistingPlayers().GetValueOrDefault(SportsTeam.FREE_AGENTS_NAME)?.FindAll(player => player.IsLegendary()) ?? [];

    private static BasketballPlayer? PickLegend(List<BasketballPlayer> legends, SportsTeam team, bool isFromShop, string? position, string? specificPlayerId)
    {
        if (!string.IsNullOrEmpty(specificPlayerId))
        {
            if (legends.Find(legend => legend.uniqueId == specificPlayerId) is { } wanted)
            {
                return wanted;
            }
        }
        else if (isFromShop && position is null or AnyPosition && DataContainer.Instance.GetPlayer() is { } profile && profile.TeamId == team.id)
        {
            string? nextId = profile.GetListIapLegendsQueue(legends).FirstOrDefault();
            if (legends.Find(legend => legend.uniqueId == nextId) is { } next)
            {
                profile.OnLegendBought(legends);
                return next;
            }
        }

        List<string?> ownLegends = [.. team.GetListAllPlayers().Where(player => player.IsLegendary()).Select(player => player.uniqueId)];
        int positionIndex = position is null ? -1 : position.ToInt();
        return legends.FindAll(legend =>
            (ownLegends.Count > LegendsBeforeRepeats || !ownLegends.Contains(legend.uniqueId))
            && (positionIndex == -1 || legend.Position == positionIndex)).Sample();
    }
}
