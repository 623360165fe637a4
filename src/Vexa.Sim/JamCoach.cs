/*
 * Plays one random trick from the back room on every third day of the season. Visit draws the
 * trick and asks the room whether it refuses; if not, Do finds a player where one is needed and
 * calls the matching method of the room. A failure that comes back in the result is thrown as an
 * exception, so that it can't pass unnoticed.
 */
namespace Vexa.Sim;

/// <summary>
/// A jam coach: every few days he would like something from the back room, and takes it when his club can pay. Only time travel is nothing
/// for him, since his days pass in no time anyway.
/// </summary>
public static class JamCoach
{
    private const int DaysBetweenVisits = 3;

    private static readonly JamActivity[] Tricks = [.. Enum.GetValues<JamActivity>().Where(activity => activity != JamActivity.TimeTravel)];

    public static async Task Visit(BasketballSeason season)
    {
        if (season.CurrentDay % DaysBetweenVisits != 0)
        {
            return;
        }

        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) ?? throw new InvalidOperationException("The career has no coach.");
        JamBackRoom room = new(season, team);
        JamActivity trick = Tricks.Sample();
        // A refusal is no error: the visit just ends, and Do is not called.
        if (room.GetRefusal(trick) is null && await Do(room, season, team, trick) is { Failure: { } failure })
        {
            throw new InvalidOperationException($"{trick} went wrong.", failure);
        }
    }

    private static async Task<CareerStepResult> Do(JamBackRoom room, BasketballSeason season, BasketballTeam team, JamActivity trick)
    {
        BasketballTeam victims = season.ListTeams.Sample()!;
        // The victim of an injury comes from a random team of the league, which may be the coach's
        // own; for the other tricks the room names the candidates.
        BasketballPlayer? player = (trick == JamActivity.Injury ? victims.ListPlayers : room.ListCandidates(trick))
            .FindAll(candidate => JamBackRoom.GetRefusal(trick, candidate) is null)
            .Sample();
        // The order of the arms matters: the first two need no player, so they stand before the
        // one that gives up when none was found. Heal takes whatever is not named, which is why
        // Tricks must leave out time travel. A merge takes the first teammate who is not the
        // player himself.
        return trick switch
        {
            JamActivity.StolenPayroll => await room.StealPayroll(room.PickRichTeam()!),
            JamActivity.EnergyDrink => await room.ServeEnergyDrink(),
            _ when player is null => CareerStepResult.Done,
            JamActivity.RookieContract => await room.ForceRookieContract(player),
            JamActivity.Injury => await room.Injure(victims, player),
            JamActivity.Merge => await Merge(room, season, player, team.ListPlayers.Find(other => other != player)!),
            JamActivity.Retirement => await room.Retire(player),
            JamActivity.MakeAllStar => await room.MakeAllStar(player),
            _ => await room.Heal(player),
        };
    }

    /// <summary>
    /// The merged player is made first and then handed to the room together with the two he comes
    /// from.
    /// </summary>
    private static Task<CareerStepResult> Merge(JamBackRoom room, BasketballSeason season, BasketballPlayer first, BasketballPlayer second) =>
        room.Merge(first, second, PlayerMerger.Merge(season, first, second));
}
