/*
 * Builds a headline and a detail line for a MatchPlay from translated texts. Tell looks up the
 * names, chooses text keys by the kind of play and, for shots, by the range and place worked out
 * from the zone. Say picks one of several phrasings from the clock and the score instead of at
 * random, so telling a play again gives the same words. Missing helpers give empty strings, which
 * Add and AddSkill leave out of the detail.
 */
using static Vexa.Game.Basketball.MatchPlay;

namespace Vexa.Game.Narrative;

/// <summary>Puts the plays of a live match into words. The same play always reads the same.</summary>
public sealed class PlayByPlay(BasketballGame game)
{
    private const int LastQuarter = 4;
    private const int ZonesPerRange = 3;
    private const int PointsOfThree = 3;

    private readonly TranslationService texts = TranslationService.Instance;

    /// <summary>What happened, and who else had a part in it.</summary>
    public (string Headline, string Detail) Tell(MatchPlay play)
    {
        string player = GetName(play.PlayerId);
        string other = GetName(play.OtherPlayerId);
        BasketballTeam team = play.IsHomeTeam ? game.HomeTeam : game.VisitorTeam;
        return play.Kind switch
        {
            PlayKind.Basket => (Say($"live_basket_{GetRange(play)}", play, player, GetPlace(play)), AddSkill(play, Add("live_assist", other))),
            PlayKind.Miss => (Say($"live_miss_{GetRange(play)}", play, player, GetPlace(play)), AddSkill(play, Add("live_rebound", other))),
            PlayKind.Block => (Say("live_block", play, player, other), ""),
            PlayKind.Steal => (Say("live_steal", play, player, other), ""),
            PlayKind.FreeThrows => (Say($"live_free_throws_{play.Points}", play, player, other), Add("live_foul", other)),
            PlayKind.Timeout => (texts.GetString("live_timeout_called", team.Name), ""),
            PlayKind.Substitution => (texts.GetString("live_substitution", player, other), ""),
            _ => (play.Quarter > LastQuarter ? texts.GetString("live_end_of_overtime") : texts.GetStringArray("live_end_of_quarter")[play.Quarter - 1], ""),
        };
    }

    /// <summary>
    /// Zones count from 1, three to a range: 1 to 3 are close, 4 to 6 midrange, the rest outside.
    /// Zone 5 gives (5 - 1) / 3 = 1, so midrange. An outside shot is "far" when threes don't count
    /// or it is worth more than three.
    /// </summary>
    private string GetRange(MatchPlay play) => ((play.Zone - 1) / ZonesPerRange) switch
    {
        0 => play.Zone == BasketGameStats.RimZone ? "rim" : "paint",
        1 => "midrange",
        _ => game.CountsThrees && play.Points <= PointsOfThree ? "three" : "far",
    };

    /// <summary>
    /// The remainder picks the place within the range: zone 5 gives (5 - 1) % 3 = 1, the second
    /// entry. The text array needs three entries, and a zone of 0 would give index -1 and throw.
    /// </summary>
    private string GetPlace(MatchPlay play) => texts.GetStringArray("live_places")[(play.Zone - 1) % ZonesPerRange];

    /// <summary>
    /// An empty id, or one found in neither team, becomes an empty name, which Add takes as nobody
    /// to mention.
    /// </summary>
    private string GetName(string playerId) => playerId.Length == 0
        ? ""
        : (game.HomeTeam.GetPlayerById(playerId) ?? game.VisitorTeam.GetPlayerById(playerId))?.Name ?? "";

    private string Add(string key, string name) => name.Length == 0 ? "" : texts.GetString(key, name);

    /// <summary>Names the badge that decided a shot.</summary>
    private string AddSkill(MatchPlay play, string detail) =>
        play.Skill is null ? detail : string.Join(" · ", new[] { texts.GetString("live_skill", play.Skill), detail }.Where(part => part.Length > 0));

    private string Say(string key, MatchPlay play, string player, string other)
    {
        string[] phrases = texts.GetStringArray(key);
        // Any mix of the play's own values would do, as long as it holds nothing random. With 30
        // seconds left in quarter 2 at 40-38 the sum is 110, and of four phrases 110 % 4 = 2 picks
        // the third.
        int moment = play.SecondsLeft + play.Quarter + play.HomeScore + play.VisitorScore;
        return string.Format(null, phrases[moment % phrases.Length], player, other);
    }
}
