/*
 * Filters published content before the game uses it. The Clean methods drop single entries and
 * keep the rest, while the IsWhole checks judge one entry with all that it contains, so one bad
 * part rejects the entry around it. Every check starts with a pattern that null fails, so null
 * entries in a list are dropped as well.
 */
namespace Vexa.Game.Services;

/// <summary>
/// Keeps of the studio's announcements what can be right. A server may send anything: an empty message would keep all others away, and a gift
/// without bounds would ruin the club that takes it.
/// </summary>
internal static class Announcements
{
    private const int OldestPlayer = 60;
    private const int HighestNumber = 99;
    private const int BestRating = 99;
    /// <summary>
    /// Ratings are read by index, from 0 to 4.
    /// </summary>
    private const int RatingsOfPlayer = 5;
    private const int PlayersOfTeam = 5;
    /// <summary>
    /// Bounds the MaxEnergy of a live event.
    /// </summary>
    private const int MostGames = 100;
    private const int MostThings = 100;
    private const int DaysAWeek = 7;

    /// <summary>
    /// A list that wasn't published stays null and doesn't become an empty one. The remote configs
    /// pass through unchecked.
    /// </summary>
    public static LiveOpsContent Clean(LiveOpsContent published) => new()
    {
        ListRemoteConfigs = published.ListRemoteConfigs,
        ListCalendarItems = published.ListCalendarItems is { } items ? Clean(items) : null,
        ListSoloEvents = published.ListSoloEvents?.FindAll(IsWhole),
        ListInAppMessages = published.ListInAppMessages?.FindAll(IsWhole),
    };

    /// <summary>
    /// Days count from 0 to 6, so a StartDay of 7 drops the item.
    /// </summary>
    public static List<MpCalendarItem> Clean(List<MpCalendarItem> published) =>
        published.FindAll(item => item is { Title.Length: > 0, Color: not null, StartDay: >= 0 and < DaysAWeek, Duration: > 0 });

    /// <summary>
    /// Builds new groups, so the published ones keep their full player lists. The second filter has
    /// to follow the cleaning, because a group may lose its last player only there.
    /// </summary>
    public static List<MpEventPlayers> Clean(List<MpEventPlayers> published) =>
    [
        .. published.Where(group => group is { Id: not null, Name: not null, Icon: not null, ListPlayers: not null })
            .Select(group => new MpEventPlayers { Id = group.Id, Name = group.Name, Icon = group.Icon, ListPlayers = group.ListPlayers.FindAll(IsWhole) })
            .Where(group => group.ListPlayers.Count > 0),
    ];

    /// <summary>Both tracks of a pass are climbed step by step, so one step that can't be right keeps the whole pass away.</summary>
    public static bool IsWhole(BattlePassMetadatas pass) =>
        pass is { BattlePassTitle: not null, BattlePassMessage: not null, PremiumProductName: not null, ListBattlePasses.Count: > 0 }
        && pass.ListBattlePasses.TrueForAll(track => track is { ListSteps: { } steps } && steps.TrueForAll(IsWhole));

    /// <summary>
    /// Each amount is checked by itself, so a single negative one or one above MostPoints fails the
    /// step.
    /// </summary>
    private static bool IsWhole(BattlePassStep? step) =>
        step is { XpNeeded: >= 0, CustomLabel: not null, SagaItemId: not null, SagaItemQuantity: >= 0 and <= MostThings }
        && new[] { step.TrainingPoints, step.FranchisePoints, step.SkillPoints, step.StadiumMoney, step.ShoeCurrency }.All(amount => amount is >= 0 and <= ItemContents.MostPoints);

    /// <summary>
    /// Required scores must rise strictly: 10, 20, 30 passes, but 10, 20, 20 fails at its second
    /// pair. A single step forms no pair and passes. The opponent needs at least five players, all
    /// of them valid, whereas the guest may be missing.
    /// </summary>
    private static bool IsWhole(LiveEvent? liveEvent) =>
        liveEvent is
        {
            Id.Length: > 0, Name: not null, Description: not null, PointsLabel: not null, RewardLabel: not null, EventOverMessage: not null, ShopOfferLabel: not null, Icon: not null,
            MaxEnergy: > 0 and <= MostGames, ScoringConfig: not null, OpponentTeam: { City: not null, Name: not null, Color: not null, Logo: not null },
            Reward.ListSteps: { Count: > 0 } steps,
        }
        && steps.TrueForAll(step => step is { EventPlayerId: not null, RequiredScore: > 0, TrainingPoints: >= 0 and <= ItemContents.MostPoints })
        && steps.Zip(steps.Skip(1)).All(pair => pair.First.RequiredScore < pair.Second.RequiredScore)
        && liveEvent.OpponentTeam.ListPlayers is { Count: >= PlayersOfTeam } players
        && players.TrueForAll(IsWhole)
        && (liveEvent.GuestEventPlayer is null || IsWhole(liveEvent.GuestEventPlayer));

    /// <summary>
    /// Ratings start at 1 here, while those of an event player may be 0.
    /// </summary>
    private static bool IsWhole(CompactPlayer? player) =>
        player is { Name.Length: > 0, Position: >= 0 and <= BasketballPlayer.PositionCenter }
        && Enumerable.Range(0, RatingsOfPlayer).All(index => player.GetRatingByIndex(index) is >= 1 and <= BestRating);

    /// <summary>
    /// Title or text may be empty, but not both blank, since they are joined before the test.
    /// Missing lists of triggers or actions are fine: the comparisons with true and false let null
    /// pass, and only a null trigger or a bad action fails.
    /// </summary>
    private static bool IsWhole(LiveOpsIam? message) =>
        message is { Id.Length: > 0, Title: not null, Text: not null, LogoUrl: not null, BackgroundUrl: not null }
        && !string.IsNullOrWhiteSpace(message.Title + message.Text)
        && message.ListTriggers?.Contains(null!) != true
        && message.ListActions?.TrueForAll(IsWhole) != false;

    /// <summary>
    /// The texts may be empty but not null, and the points can't be negative.
    /// </summary>
    private static bool IsWhole(InAppMessageAction? action) => action is
    {
        ButtonText: not null,
        ButtonColor: not null,
        ButtonActionLink: not null,
        ButtonAnalyticsEvent: not null,
        ButtonActionTp: >= 0 and <= ItemContents.MostPoints,
    };

    /// <summary>
    /// Serves both the players of a group and the guest of a live event.
    /// </summary>
    private static bool IsWhole(MpEventPlayer? player) =>
        player is { EventId.Length: > 0, Name.Length: > 0, Nickname: not null, Age: > 0 and <= OldestPlayer, JerseyNumber: >= 0 and <= HighestNumber }
        && new[] { player.ShootingRating, player.Shooting3Rating, player.ReboundsRating, player.PassingRating, player.DefenseRating }.All(rating => rating is >= 0 and <= BestRating);
}
