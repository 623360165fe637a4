/*
 * Turns the state of a season and a team into one short translated line for a clubhouse room, or
 * null where there is nothing to say. Read chooses the source by room: the desk items taken at
 * construction, or a figure asked of the season, the team or the player's profile at that moment.
 * The Count overloads put a number into words and turn zero into null, so a caller can fall
 * through to a second line with ??.
 */
using System.Globalization;
using Matter = Vexa.Game.Basketball.CoachsDesk.Matter;
using Room = Vexa.Game.CareerModes.ClubhouseRooms.Room;

namespace Vexa.Desktop.Screens.Clubhouse;

/// <summary>What stands on the floors of the clubhouse: in a few words, what waits in each room.</summary>
internal sealed class ClubhouseSigns(BasketballSeason season, BasketballTeam team)
{
    private readonly List<CoachsDesk.Item> desk = CoachsDesk.GetItems(season, team);

    private static TranslationService Texts => TranslationService.Instance;

    /// <summary>
    /// The order of the arms matters. A maker that still has time left and the draft are answered
    /// before the closed check, so they can speak behind a shut door; the rooms below it are read
    /// only when open.
    /// </summary>
    public string? Read(Room room, ClubhouseRooms.Door door) => room switch
    {
        Room.AllStarMaker when door.TimeLeft is { } left => Texts.GetString("clubhouse_ready_in", left),
        Room.Draft => ReadDraft(door),
        _ when !door.IsOpen => Texts.GetString("clubhouse_closed"),
        Room.FrontOffice => Count("clubhouse_chairs", Matter.FreeChairs),
        Room.Trades => Count("clubhouse_offers", Matter.TradeOffers) ?? Count("clubhouse_deadline", Matter.TradeDeadline),
        Room.Roster => Count("clubhouse_contracts", Matter.EndingContracts) ?? Count("clubhouse_players", team.ListPlayers.Count),
        Room.FreeAgents => Count("clubhouse_free_agents", season.GetFreeAgentsTeam().ListPlayers.Count),
        Room.Awards => Count("clubhouse_titles", SeasonTitles.Count(team)),
        Room.HallOfFame => Count("clubhouse_players", season.MapHallOfFame.Values.Sum(players => players.Count)),
        Room.Challenges => Count("clubhouse_rewards", ClubhouseRooms.CountRewards()),
        Room.DailyBonus => DataContainer.Instance.GetGlobalPlayerProfile().HasNewDailyBonus() ? Texts.GetString("clubhouse_gift_waits") : ReadNextGift(),
        _ => null,
    };

    private string? ReadDraft(ClubhouseRooms.Door door)
    {
        // Negative once the draft day is past; it is then raised to 0, which Count turns into no
        // sign at all. Draft day 120 on day 117 gives 3, shown only if no scout is idle.
        int days = season.DraftDay - season.CurrentDay;
        return season.IsDraftOpen ? Texts.GetString("clubhouse_draft_today")
            : !door.IsOpen ? Texts.GetString("clubhouse_closed")
            : Count("clubhouse_scouts", Matter.IdleScouts) ?? Count("clubhouse_draft_days", Math.Max(0, days));
    }

    private static string ReadNextGift()
    {
        // A claim time already past gives zero, not a negative span.
        TimeSpan left = TimeSpan.FromMilliseconds(Math.Max(0, DailyBonus.NextClaim - TimeUtils.GetCurrentTimestamp()));
        return Texts.GetString("clubhouse_ready_in", left);
    }

    /// <summary>
    /// A matter that is not on the desk counts as 0 and so gives null.
    /// </summary>
    private string? Count(string key, Matter matter) => Count(key, desk.Find(item => item.What == matter)?.Count ?? 0);

    /// <summary>Each list holds the words for one, two and so on; the last ones are for all larger numbers. Nothing is not spoken of.</summary>
    private static string? Count(string key, int count)
    {
        // With three forms, 1 takes index 0, 2 takes index 1, and 3 or 40 takes index 2. Zero must
        // return null before the lookup, as its index would be -1, and the list needs at least one
        // form.
        string[] forms = Texts.GetStringArray(key);
        return count == 0 ? null : string.Format(CultureInfo.CurrentCulture, forms[Math.Min(count, forms.Length) - 1], count);
    }
}
