namespace Vexa.Game.League;

/// <summary>The great players of former days, who join a club from outside the league.</summary>
public static class Legends
{
    private const string AnyPosition = "-1";
    private const int LegendsBeforeRepeats = 7;
    private const int ContractYears = 2;
    private const int CollegeLegendAge = 18;

    /// <summary>
    /// Signs a legend for the team: the wanted one, the next of the shop's queue, or one at random. Nothing when none fits;
    /// the shop's queue then stays as it was.
    /// </summary>
    public static SportsPlayer? Sign(Season season, SportsTeam team, bool isFromShop = false, string? position = null, string? specificPlayerId = null)
    {
        List<BasketballPlayer> legends = GetAll();
        return Pick(legends, season, team, isFromShop, position, specificPlayerId) is { } legend
            ? Sign(season, team, legend, isFromShop ? GetYearsOfPurchase(season) : ContractYears)
            : null;
    }

    /// <summary>He asks for no money.</summary>
    public static SportsPlayer Sign(Season season, SportsTeam team, SportsPlayer player, int years = ContractYears)
    {
        player.GenerateNewId();
        player.CurrentContract = season.WriteContract(years);
        Adapt(player, season);
        player.IsShiny |= RandomExtension.RollD100() <= 5;
        team.Welcome(player);
        if (DataContainer.Instance.GetPlayer() is { } profile && profile.TeamId == team.Id && player.UniqueId is not null)
        {
            profile.AddCollectedLegend(player.UniqueId);
        }

        // The pool hands out its own objects: read it again, so that nobody else signs this very player.
        BasketballDataContainer.Instance.ResetExistingPlayers();
        return player;
    }

    /// <summary>A legend at random as a present for the coach; nothing when none fits.</summary>
    public static SportsPlayer? Give(BasketballSeason season, BasketballTeam coachTeam) =>
        DrawPresent(season, coachTeam) is { } legend ? Give(season, coachTeam, legend) : null;

    /// <summary>Whom a present could bring: anybody who plays nowhere yet, as long as there is one.</summary>
    public static BasketballPlayer? DrawPresent(Season season, SportsTeam team) => Pick(GetAll(), season, team, false, null, null);

    /// <summary>One of the rivals draws a legend too, so that the league stays a contest.</summary>
    public static SportsPlayer Give(BasketballSeason season, BasketballTeam coachTeam, SportsPlayer legend)
    {
        int years = GetYearsOfGift(season);
        Sign(season, coachTeam, legend, years);
        if (season.ListTeams.FindAll(team => team.Id != coachTeam.Id).Sample() is { } rival
            && DrawPresent(season, rival) is { } other)
        {
            Sign(season, rival, other, years);
        }

        return legend;
    }

    /// <summary>Those whom a club can sign, in the order of the catalogue.</summary>
    public static List<BasketballPlayer> GetAll() =>
        BasketballDataContainer.Instance.GetExistingPlayers().GetValueOrDefault(SportsTeam.FreeAgentsName)?.FindAll(player => player.IsLegendary()) ?? [];

    /// <summary>The same, as the album of this league shows them: the pool keeps its own.</summary>
    public static List<BasketballPlayer> ListForAlbum(Season season)
    {
        List<BasketballPlayer> legends = RecordCopy.Of(GetAll());
        legends.ForEach(legend => legend.Gender = season.GetSeasonConfig().GetPlayersGender());
        return legends;
    }

    /// <summary>Whom the shop delivers next, the next one first, as they would join the coach's league.</summary>
    public static List<BasketballPlayer> ListQueue(Season season, PlayerProfile coach) =>
        [.. coach.GetListIapLegendsQueue(ListForSale(season)).Select(id => Introduce(season, id)).OfType<BasketballPlayer>()];

    /// <summary>A legend as he would join the coach's league, without signing him: the pool keeps its own. Nothing for an unknown id.</summary>
    public static BasketballPlayer? Introduce(Season season, string id)
    {
        if (GetAll().Find(legend => legend.UniqueId == id) is not { } known)
        {
            return null;
        }

        BasketballPlayer guest = RecordCopy.Of(known);
        guest.CalculateBaseStats();
        Adapt(guest, season);
        return guest;
    }

    /// <summary>Those who don't play for any club of the league, nor for the coach's minor team: nobody meets himself.</summary>
    public static List<T> ListFree<T>(Season season, IEnumerable<T> legends) where T : SportsPlayer
    {
        HashSet<string?> playing = [.. season.Teams.SelectMany(team => team.GetListAllPlayersWithMinorTeam()).Select(player => player.UniqueId)];
        return [.. legends.Where(legend => !playing.Contains(legend.UniqueId))];
    }

    /// <summary>A student stays until he graduates.</summary>
    private static int GetYearsOfPurchase(Season season) =>
        season.Mode.IsCollege ? BasketballPlayer.CollegeMaxAge - CollegeLegendAge : Career.Sport.YearsOfBoughtLegend;

    /// <summary>A present plays for about a season: to the end of this one, or of the next when half of it is over.</summary>
    private static int GetYearsOfGift(Season season) =>
        !season.IsSummer() && !season.IsContractYearPlayed() && season.CurrentDay > season.DaysInSeason / 2 ? 2 : 1;

    /// <summary>When all of them play already, one comes twice.</summary>
    private static List<BasketballPlayer> ListForSale(Season season) => ListFree(season, GetAll()) is { Count: > 0 } free ? free : GetAll();

    /// <summary>Women play in a women's league, and for a university the next generation.</summary>
    private static void Adapt(SportsPlayer legend, Season season)
    {
        legend.Gender = season.GetSeasonConfig().GetPlayersGender();
        if (season.Mode.IsCollege)
        {
            legend.Name += " Jr";
            // Between the final and the summer, everybody's next birthday is still to come.
            legend.Age = season.IsSeasonComplete() ? CollegeLegendAge - 1 : CollegeLegendAge;
            (legend as BasketballPlayer)?.StartOver();
        }
    }

    private static BasketballPlayer? Pick(List<BasketballPlayer> legends, Season season, SportsTeam team, bool isFromShop, string? position, string? specificPlayerId)
    {
        if (!string.IsNullOrEmpty(specificPlayerId))
        {
            if (legends.Find(legend => legend.UniqueId == specificPlayerId) is { } wanted)
            {
                return wanted;
            }
        }
        else if (isFromShop && position is null or AnyPosition && DataContainer.Instance.GetPlayer() is { } profile && profile.TeamId == team.Id)
        {
            List<BasketballPlayer> forSale = ListForSale(season);
            string? nextId = profile.GetListIapLegendsQueue(forSale).FirstOrDefault();
            if (legends.Find(legend => legend.UniqueId == nextId) is { } next)
            {
                profile.OnLegendBought(forSale);
                return next;
            }
        }

        List<string?> ownLegends = [.. team.GetListAllPlayers().Where(player => player.IsLegendary()).Select(player => player.UniqueId)];
        int positionIndex = position is null ? -1 : position.ToInt();
        List<BasketballPlayer> fitting = legends.FindAll(legend =>
            (ownLegends.Count > LegendsBeforeRepeats || !ownLegends.Contains(legend.UniqueId))
            && (positionIndex == -1 || legend.Position == positionIndex));
        return ListFree(season, fitting).Sample() ?? fitting.Sample();
    }
}
