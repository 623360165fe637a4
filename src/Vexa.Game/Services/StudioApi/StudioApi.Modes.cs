using System.Globalization;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Game.Services;

/// <summary>The contest of the franchises, the tower, and the passes.</summary>
public static partial class StudioApi
{
    public static Task<MpTournament?> GetTournamentInfo(string? sessionId) => Studio.Get<MpTournament>("tournament/active", sessionId);

    /// <summary>Takes part in this week's contest for a franchise.</summary>
    public static Task<MpTournament?> JoinTournament(string? sessionId, int franchiseId) => Studio.Post<MpTournament>("tournament/join", new()
    {
        ["sessionId"] = sessionId,
        ["newFranchiseId"] = Write(franchiseId),
    });

    public static Task<MpApiResponse?> JoinFranchise(string? sessionId, int franchiseId) => Studio.Post<MpApiResponse>("tournament/joinFranchise", new()
    {
        ["sessionId"] = sessionId,
        ["franchiseId"] = Write(franchiseId),
    });

    public static Task<MpApiResponse?> LeaveFranchise(string? sessionId) => Studio.Post<MpApiResponse>("tournament/leaveFranchise", new() { ["sessionId"] = sessionId });

    /// <summary>An opponent for the contest, with his team. Reporting it costs one of the day's games.</summary>
    public static Task<StudioUser?> PlayContestGame(string? sessionId) => Studio.Post<StudioUser>("game/play/ranked/play", new()
    {
        ["sessionId"] = sessionId,
        ["isContest"] = "true",
    });

    /// <summary>What the game has brought for the franchise stands in the answer's points.</summary>
    public static Task<MpApiResponse?> OnContestGamePlayed(string? sessionId, string? opponentTag, OnlineMatch match) =>
        Studio.Post<MpApiResponse>("game/play/contest/played", Report(sessionId, opponentTag, match));

    public static Task<MpTower?> GetTowerData(string? sessionId) => Studio.Get<MpTower>("game/tower?sessionId=" + StudioConnection.Escape(sessionId), sessionId);

    public static Task<MpTowerTeam?> PlayTowerGame(string? sessionId) => Studio.Post<MpTowerTeam>("game/tower/play", new() { ["sessionId"] = sessionId });

    public static Task<StudioUser?> OnTowerGamePlayed(string? sessionId, OnlineMatch match) => Studio.Post<StudioUser>("game/tower/played", new()
    {
        ["sessionId"] = sessionId,
        ["d"] = OnlineMatch.Write(match.HomeScore),
        ["v"] = OnlineMatch.Write(match.VisitorScore),
    });

    public static Task<BattlePassMetadatas?> GetBattlePasses(string? sessionId) => Studio.Get<BattlePassMetadatas>("battlePass", sessionId);

    public static Task<BattlePassMetadatas?> GetSoloBattlePasses(string? sessionId) => Studio.Get<BattlePassMetadatas>("battlePass/solo", sessionId);

    public static Task<BattlePassMetadatas?> GetFpBattlePasses(string? sessionId) => Studio.Get<BattlePassMetadatas>("battlePass/fp", sessionId);

    /// <summary>Asks whether a step may be taken; it is paid and marked here. One of a season that is over names it.</summary>
    public static Task<MpApiResponse?> ClaimBattlePassReward(bool isPremium, int stepId, PassType type, string? sessionId, int? earlier = null) => Studio.Post<MpApiResponse>("battlePass/reward", new()
    {
        ["sessionId"] = sessionId,
        ["isPremium"] = isPremium ? "True" : "False",
        ["stepId"] = Write(stepId),
        ["type"] = Write((int)type),
        ["season"] = earlier is { } season ? Write(season) : null,
    });

    private static string Write(int value) => value.ToString(CultureInfo.InvariantCulture);
}
