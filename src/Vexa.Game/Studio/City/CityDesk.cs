/*
 * Answers the requests of the street club mode against the club kept in the account. Saving a team
 * founds the club if there is none. The other requests need one: Answer first refreshes prices and
 * rules, caps the tower levels, pays due revenues and credits store gems, so that each branch
 * works on current balances. Training goes through CitySchool and buildings through CityWorks. A
 * game takes two requests: Play stores the opponent who waits, and Book accepts a result only
 * against him, then clears him.
 */
using System.Text.Json;
using FacilityType = Vexa.Game.Online.MpCityFacility.FacilityType;

namespace Vexa.Game.Studio;

/// <summary>Keeps the books of the street clubs: what they own, and whom they meet.</summary>
internal sealed class CityDesk : StudioDesk
{
    /// <summary>So much better is the next level of the tower.</summary>
    public const int RatingsALevel = 3;

    private const int FirstCoins = 1100;
    private const int FirstGems = 20;
    private const int FirstHouseLevel = 1;

    /// <summary>The till holds that much; whoever stays away longer misses the rest.</summary>
    private const int MostDaysInTill = 7;

    private const int PointsForWin = 10;
    private const int TrainingForWin = 100;
    private const int CoinsForWin = 150;
    private const int GemsForWin = 3;

    /// <summary>A defeat brings one part in so many.</summary>
    private const int ShareOfLoser = 3;

    private const int PointsALeague = 1500;
    private const int HighestLeague = 9;
    private const int ShortestName = 2;
    private const int LongestName = 24;

    /// <summary>This week's pack costs that part of its price.</summary>
    private const double WeeklyOffer = 0.75;

    private static CityStreet Street => GameAssets.Get<CityStreet>();

    public override IReadOnlyList<string> Paths => ["city/"];

    public static int GetLeaguePoints(StudioAccount account) => account.City.Club?.LeaguePoints ?? 0;

    /// <summary>
    /// Reads the best floor as it is stored, 0 without a club; the capping happens in Answer, not
    /// here.
    /// </summary>
    public static int GetTowerLevel(StudioAccount account) => account.City.Club?.TowerModeMaxLevel ?? 0;

    /// <summary>Answers what is left.</summary>
    public static int Pay(int owned, int price) => owned >= price ? owned - price : throw new StudioRefusal("studio_refused_city_price");

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        CityRecord record = account.City;
        // Comes before the check for a club, because this request is the one that founds it.
        // Revenues and store gems are not handled on this path; they wait for the next other
        // request.
        if (request.Path == "city/saveTeam")
        {
            return Save(Read(request["teamJson"]), record);
        }

        MpCityTeam club = record.Club ?? throw new StudioRefusal(MpCityTeam.NoClub);
        (club.ListPrices, club.CityMetadatas) = (Street.ListPrices, GetRules());
        // The tower once had no top.
        (club.TowerModeCurrentLevel, club.TowerModeMaxLevel) = (Math.Min(club.TowerModeCurrentLevel, MpCityTeam.TopFloor), Math.Min(club.TowerModeMaxLevel, MpCityTeam.TopFloor));
        // The operator does not short-circuit, so the houses pay even if the flag is already set,
        // and a flag set earlier is kept. Paying before the switch settles the due mornings before
        // this request can finish a house and raise its level.
        account.HasToBeStored |= PayRevenues(record, club);
        // Also before the switch, so that newly bought gems can be spent by this very request.
        Deliver(record, club, request.Visitor);
        switch (request.Path)
        {
            case "city/profile/me":
                return Describe(record, club, request.Visitor);
            case "city/play":
                return Play(request, record, club);
            case "city/played":
                Book(request, record, club);
                // Reached only if Book has not refused, so a rejected report is not counted as a
                // game.
                account.GamesPlayed++;
                return Describe(record, club, club.LeaguePoints);
            case "city/spend":
                CitySchool.Sell(request, record, club);
                return Describe(record, club, club.TrainingPoints);
            case "city/store":
                Sell(request, club);
                break;
            case "city/building/start":
                CityWorks.Begin(request, club);
                break;
            case "city/building/end":
                CityWorks.Finish(request, club);
                break;
            default:
                throw Unknown();
        }

        return Describe(record, club, club.LeaguePoints);
    }

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user) => user.IsCityEnabled = true;

    /// <summary>One pack of the shop is cheaper each week.</summary>
    private static MpCityMetadatas GetRules()
    {
        // A copy, because the list of offers is replaced below and the loaded rules must keep
        // their own.
        MpCityMetadatas rules = RecordCopy.Of(Street.Metadatas);
        List<MpCityShopItem> packs = GameAssets.Get<MpCityShopCatalog>().ListItems;
        // The remainder walks through the catalogue and starts again at its end: with 5 packs,
        // week 12 offers the one at index 2. The catalogue needs at least one pack.
        MpCityShopItem offer = packs[StudioClock.ThisWeek % packs.Count];
        // The cast drops the fraction of the reduced price: 50 gems become 37.5 and then 37. The
        // id stays that of the catalogue, since Sell looks up the offer by it.
        rules.ListStoreItems =
        [
            new MpCityStoreItem
            {
                Id = offer.Id,
                PriceHard = (int)(offer.PriceHardCurrency * WeeklyOffer),
                SoftCurrencyBonus = offer.SoftCurrencyBonus,
                TrainingPointsBonus = offer.TpCurrencyBonus,
            },
        ];
        return rules;
    }

    private static MpCityTeam Describe(CityRecord record, MpCityTeam club, StudioVisitor visitor)
    {
        // The tag, the games left and the reset time are filled in on a copy, so they don't end up
        // in the stored club.
        MpCityTeam answer = RecordCopy.Of(club);
        answer.GamerTag = visitor.Account!.GamerTag;
        (answer.LeagueEnergy, answer.TowerEnergy) = (record.LeagueGames.GetLeft(CityRecord.LeagueGamesADay), record.TowerGames.GetLeft(CityRecord.TowerGamesADay));
        answer.NextResetTime = StudioClock.Tomorrow;
        return answer;
    }

    private static MpCityGamePlayedResponse Describe(CityRecord record, MpCityTeam club, int points) => new()
    {
        Success = true,
        Points = points,
        Energy = record.LeagueGames.GetLeft(CityRecord.LeagueGamesADay),
        SoftCurrency = club.SoftCurrency,
        HardCurrency = club.HardCurrency,
        TrainingPoints = club.TrainingPoints,
        TowerModeCurrentLevel = club.TowerModeCurrentLevel,
    };

    /// <summary>Every morning, also while nobody looks.</summary>
    /// <returns>Whether somebody has emptied the till by looking in.</returns>
    private static bool PayRevenues(CityRecord record, MpCityTeam club)
    {
        // Counting also marks these mornings as paid, so call it once per payout and use the
        // result. After three days away it gives 3, and 0 when asked again on the same day.
        int days = record.CountPaydays(MostDaysInTill);
        club.SoftCurrency += days * (club.GetFacilityRevenues(FacilityType.Stadium, -1) + club.GetFacilityRevenues(FacilityType.Food, -1));
        club.TrainingPoints += days * club.GetFacilityRevenues(FacilityType.Training, -1);
        return days > 0;
    }

    /// <summary>Hands over what was bought in the store since.</summary>
    private static void Deliver(CityRecord record, MpCityTeam club, StudioVisitor visitor)
    {
        // The visitor's gems are a running total, and only the growth is credited: with 50 in
        // total and 30 delivered, the club gets 20. A total that has shrunk takes nothing away.
        club.HardCurrency += Math.Max(0, visitor.CityGems - record.GemsDelivered);
        record.GemsDelivered = visitor.CityGems;
    }

    /// <summary>
    /// Text that can't be parsed and text that yields null end in the same refusal, so callers
    /// never get null.
    /// </summary>
    private static MpCityTeam Read(string json)
    {
        try
        {
            return JsonConverter.FromJson<MpCityTeam>(json) ?? throw new StudioRefusal("studio_refused_unreadable");
        }
        catch (Exception exception) when (exception is JsonException or NotSupportedException)
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }
    }

    /// <summary>Takes what a coach decides himself. The first club that he sends opens his books.</summary>
    private static MpApiResponse Save(MpCityTeam sent, CityRecord record)
    {
        // The count is compared before Exists runs: a missing list has a null count, which differs
        // from the required number, so it is refused without being searched.
        if (!IsName(sent.TeamName) || sent.ListPlayers?.Count != MpCityTeam.PlayersCount || sent.ListPlayers.Exists(player => !IsName(player.FirstName) || !IsName(player.Name)))
        {
            throw new StudioRefusal("studio_refused_city_names");
        }

        if (record.Club is null)
        {
            record.Club = Found(sent);
            // The result is dropped on purpose: this marks the past mornings as paid, so a new
            // club earns nothing for days before it was founded.
            record.CountPaydays(MostDaysInTill);
        }

        MpCityTeam club = record.Club;
        // Answer has not refreshed the prices on this path, and Grade asks the club for the price
        // of each training.
        club.ListPrices = Street.ListPrices;
        // Must run before the sent players replace the known ones. Grade overwrites the sent
        // ratings with the known ones plus paid points; after the replacement it would compare the
        // sent ratings with themselves and let them all through.
        CitySchool.Grade(sent, record, club);
        (club.TeamName, club.StadiumName, club.TeamLogo, club.MainColor) = (sent.TeamName, sent.StadiumName, sent.TeamLogo, sent.MainColor);
        (club.MainOffenseStrategy, club.SecondaryOffenseStrategy) = (sent.MainOffenseStrategy, sent.SecondaryOffenseStrategy);
        (club.MainDefenseStrategy, club.SecondaryDefenseStrategy) = (sent.MainDefenseStrategy, sent.SecondaryDefenseStrategy);
        club.ListPlayers = sent.ListPlayers;
        return new MpApiResponse { Success = true };
    }

    /// <summary>
    /// Both limits are included. A null name has no length, matches nothing and is refused.
    /// </summary>
    private static bool IsName(string? name) => name?.Length is >= ShortestName and <= LongestName;

    /// <summary>
    /// Only the ids are taken from what was sent; money, levels and ratings start at fixed values.
    /// Names and looks follow when Save goes on.
    /// </summary>
    private static MpCityTeam Found(MpCityTeam sent) => new()
    {
        Success = true,
        Id = sent.Id,
        SoftCurrency = FirstCoins,
        HardCurrency = FirstGems,
        StadiumLevel = FirstHouseLevel,
        FoodLevel = FirstHouseLevel,
        TrainingFacilitiesLevel = FirstHouseLevel,
        TowerModeCurrentLevel = 1,
        ListPlayers = sent.ListPlayers.ConvertAll(player => new MpCityPlayer
        {
            Id = player.Id,
            ShootingRating = MpCityTeam.FirstRating,
            Shooting3Rating = MpCityTeam.FirstRating,
            ReboundsRating = MpCityTeam.FirstRating,
            PassingRating = MpCityTeam.FirstRating,
            DefenseRating = MpCityTeam.FirstRating,
        }),
    };

    private static void Sell(StudioRequest request, MpCityTeam club)
    {
        int id = request.GetInt("productId");
        // The request only names the pack. Its price comes from the catalogue and this week's
        // rules, never from the sender.
        MpCityShopItem pack = GameAssets.Get<MpCityShopCatalog>().GetItemById(id)?.Sell(GetRules().GetCityStoreItemById(id)) ?? throw Unknown();
        // Pay throws before anything has changed, so a refused sale leaves the club as it was. The
        // bonus is added afterwards: gems inside a pack can't help to pay for it.
        club.HardCurrency = Pay(club.HardCurrency, pack.PriceHardCurrency) + pack.HardCurrencyBonus;
        club.SoftCurrency += pack.SoftCurrencyBonus;
        club.TrainingPoints += pack.TpCurrencyBonus;
    }

    /// <summary>Whoever wasn't played yet waits; the game is counted when it is reported.</summary>
    private static MpCityTeam Play(StudioRequest request, CityRecord record, MpCityTeam club)
    {
        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        if (request.IsSet("isTowerMode"))
        {
            record.TowerGames.Check(CityRecord.TowerGamesADay);
            // Each floor adds three points to the rating of a new club's players, so floor 4 is
            // guarded by a team 12 above it.
            double guards = MpCityTeam.FirstRating + RatingsALevel * club.TowerModeCurrentLevel;
            // Asking again brings the same opponent, so nobody can draw until an easy one comes. A
            // new one is drawn only if nobody waits or the stored tag is no longer known.
            Coach guard = coaches.Find(record.TowerOpponent) ?? CityClubs.DrawNear(coaches, guards);
            record.TowerOpponent = guard.GamerTag;
            return CityClubs.Create(guard, guards);
        }

        record.LeagueGames.Check(CityRecord.LeagueGamesADay);
        Coach coach = coaches.Find(record.LeagueOpponent) ?? CityClubs.DrawNear(coaches, club.GetRating());
        record.LeagueOpponent = coach.GamerTag;
        // Unlike a tower guard, who gets the strength of the floor, a league opponent plays at his
        // own rating.
        return CityClubs.Create(coach, CityClubs.GetRating(coach));
    }

    private static void Book(StudioRequest request, CityRecord record, MpCityTeam club)
    {
        bool isTower = request.IsSet("isTowerMode");
        string waiting = isTower ? record.TowerOpponent : record.LeagueOpponent;
        // Since the tag is cleared below, a second report of the same game is refused here.
        if (waiting.Length == 0 || request["opponentTag"] != waiting)
        {
            throw new StudioRefusal("studio_refused_not_begun");
        }

        // Equal scores are no win and bring the loser's share.
        bool hasWon = request.GetScore("d") > request.GetScore("v");
        // The divisions below are whole: a defeat brings 50 coins and 33 training points, and 3
        // league points or 1 gem.
        int share = hasWon ? 1 : ShareOfLoser;
        club.SoftCurrency += CoinsForWin / share;
        club.TrainingPoints += TrainingForWin / share;
        if (isTower)
        {
            record.TowerGames.Begin(CityRecord.TowerGamesADay);
            record.TowerOpponent = "";
            club.HardCurrency += GemsForWin / share;
            record.Climb(club, hasWon);
        }
        else
        {
            record.LeagueGames.Begin(CityRecord.LeagueGamesADay);
            record.LeagueOpponent = "";
            club.LeaguePoints += PointsForWin / share;
            // 3100 points give league 2; from 13500 on it stays at 9.
            club.LeagueLevel = Math.Min(HighestLeague, club.LeaguePoints / PointsALeague);
        }
    }
}
