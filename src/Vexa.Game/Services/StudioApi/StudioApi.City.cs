using System.Globalization;

namespace Vexa.Game.Services;

/// <summary>The city club.</summary>
public static partial class StudioApi
{
    private const string CityFormat = "1";

    /// <summary>The club as the studio keeps it. It refuses somebody who has none.</summary>
    public static Task<MpCityTeam?> GetMyCityProfile(string? sessionId) => Studio.Get<MpCityTeam>("city/profile/me", sessionId);

    /// <summary>Sends the whole club. The studio takes names, looks, plays and players from it.</summary>
    public static Task<MpApiResponse?> SaveCityTeam(string? sessionId, MpCityTeam cityTeam) => Studio.Post<MpApiResponse>("city/saveTeam", new()
    {
        ["sessionId"] = sessionId,
        ["teamId"] = cityTeam.Id,
        ["teamJson"] = JsonConverter.ToJson(cityTeam),
        ["meta"] = CityFormat,
    });

    /// <summary>The opponent's club. One that wasn't reported is handed out again; the report costs a game of today.</summary>
    public static Task<MpCityTeam?> PlayCityModeGame(string? sessionId, bool isTowerMode) => Studio.Post<MpCityTeam>("city/play", new()
    {
        ["sessionId"] = sessionId,
        ["meta"] = CityFormat,
        ["isTowerMode"] = isTowerMode ? "true" : "false",
    });

    /// <summary>The club's new league points stand in the answer's points.</summary>
    public static Task<MpCityGamePlayedResponse?> OnCityGamePlayed(string? sessionId, string? opponentGamerTag, int homeScore, int visitorScore, bool isTowerMode) =>
        Studio.Post<MpCityGamePlayedResponse>("city/played", new()
        {
            ["sessionId"] = sessionId,
            ["opponentTag"] = opponentGamerTag,
            // No score is so small that it couldn't travel.
            ["d"] = OnlineMatch.Write(homeScore),
            ["v"] = OnlineMatch.Write(visitorScore),
            ["isTowerMode"] = isTowerMode ? "true" : "false",
        });

    /// <summary>Pays for one more point of a player's rating. What is left stands in the answer's points.</summary>
    public static Task<MpCityGamePlayedResponse?> CitySpendCurrency(string? sessionId, string playerId, int currencyType, int price) => Studio.Post<MpCityGamePlayedResponse>("city/spend", new()
    {
        ["sessionId"] = sessionId,
        ["playerId"] = playerId,
        ["currencyType"] = Write(currencyType),
        ["transationAmount"] = Write(price),
        ["meta"] = CityFormat,
    });

    /// <param name="sessionId">Who builds.</param>
    /// <param name="buildingId">An <see cref="MpCityFacility.FacilityType"/>.</param>
    /// <param name="newLevel">The one after the house's level.</param>
    /// <param name="buildingDuration">In seconds.</param>
    /// <param name="currency">"hard" for gems, "soft" for coins.</param>
    public static Task<MpCityGamePlayedResponse?> CityStartBuilding(string? sessionId, int buildingId, int newLevel, int buildingDuration, string currency) =>
        Studio.Post<MpCityGamePlayedResponse>("city/building/start", new()
        {
            ["sessionId"] = sessionId,
            ["buildingId"] = Write(buildingId),
            ["newLevel"] = Write(newLevel),
            ["buildingDuration"] = Write(buildingDuration),
            ["currency"] = currency,
            ["meta"] = CityFormat,
        });

    /// <inheritdoc cref="CityStartBuilding"/>
    /// <param name="startBuildingDateTs">In milliseconds since 1970.</param>
    /// <param name="isUsingHardCurrency">Whether gems may take the place of the time that is left.</param>
    public static Task<MpCityGamePlayedResponse?> CityFinishBuilding(string? sessionId, int buildingId, int newLevel, double startBuildingDateTs, bool isUsingHardCurrency) =>
        Studio.Post<MpCityGamePlayedResponse>("city/building/end", new()
        {
            ["sessionId"] = sessionId,
            ["buildingId"] = Write(buildingId),
            ["newLevel"] = Write(newLevel),
            ["buildingStartTs"] = startBuildingDateTs.ToString("F0", CultureInfo.InvariantCulture),
            ["buildingEndTs"] = ((long)(TimeUtils.GetCurrentTimestamp() / 1000)).ToString(CultureInfo.InvariantCulture),
            ["useHardCurrency"] = isUsingHardCurrency ? "True" : "False",
            ["meta"] = CityFormat,
        });

    public static Task<MpCityGamePlayedResponse?> CityBuyStorePack(string? sessionId, int productId) => Studio.Post<MpCityGamePlayedResponse>("city/store", new()
    {
        ["sessionId"] = sessionId,
        ["productId"] = Write(productId),
    });

    /// <summary>The leaderboards of the city clubs.</summary>
    public static Task<List<StudioUser>?> GetCityLeaderboardData(string? sessionId, string leaderboard) =>
        Studio.Get<List<StudioUser>>("city/leaderboard?leaderboard=" + StudioConnection.Escape(leaderboard), sessionId);
}
