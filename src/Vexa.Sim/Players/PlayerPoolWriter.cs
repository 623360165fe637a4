/*
 * Turns teams of players into one JSON object with a list for each team. Write lays out the outer
 * object by hand, which keeps each player on a line of his own, and WritePlayer fills a JsonObject
 * member by member, leaving out empty texts and numbers that equal their default. Those defaults
 * and the reduced defence rating must agree with what the game assumes when it reads the file. A
 * member that is not named in WritePlayer is missing from the output.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Vexa.Sim.Players;

/// <summary>Writes players as the game's JSON reads them, one a line, with only what differs from a new player.</summary>
internal static class PlayerPoolWriter
{
    /// <summary>
    /// The default encoder would turn accented letters and apostrophes into escape sequences; this
    /// one keeps names readable in the file.
    /// </summary>
    private static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Write(IEnumerable<(string Team, List<BasketballPlayer> Players)> pool)
    {
        // Evaluated lazily, when AppendJoin walks through it. Team names go through the serializer
        // so that quotes in them are escaped.
        IEnumerable<string> teams = pool.Select(team =>
            $"  {JsonSerializer.Serialize(team.Team, Plain)}: [\n{string.Join(",\n", team.Players.Select(player => "    " + WritePlayer(player)))}\n  ]");
        return new StringBuilder("{\n").AppendJoin(",\n", teams).Append("\n}\n").ToString();
    }

    private static string WritePlayer(BasketballPlayer player)
    {
        JsonObject json = [];
        void Text(string member, string? value)
        {
            if (!string.IsNullOrEmpty(value))
            {
                json[member] = value;
            }
        }

        // The usual value must be the one a new player starts with, since a number left out is
        // read back as that. With a usual value of 1, a 1 is dropped and a 0 is written.
        void Number(string member, int value, int usual = 0)
        {
            if (value != usual)
            {
                json[member] = value;
            }
        }

        Text(nameof(player.FirstName), player.FirstName);
        Text(nameof(player.Name), player.Name);
        Text(nameof(player.Nickname), player.Nickname);
        Text(nameof(player.UniqueId), player.UniqueId);
        Text(nameof(player.OriginCity), player.OriginCity);
        Number(nameof(player.Position), player.Position);
        Number(nameof(player.Age), player.Age);
        Number(nameof(player.PlayerLevel), player.PlayerLevel, SportsPlayer.PlayerLevelNormal);
        Number(nameof(player.Potential), player.Potential);
        Number(nameof(player.Popularity), player.Popularity);
        Number(nameof(player.JerseyNumber), player.JerseyNumber, 1);
        // Rounded as a decimal, so that the text shows two places without the trailing digits of a
        // binary fraction. Height is written even if it is the usual one.
        json[nameof(player.Height)] = Math.Round((decimal)player.Height, 2);
        // The game adds the bonus again on reading, so it is taken off here: a rating of 60 with a
        // bonus of 8 is stored as 52. Written unrounded and unconditionally, even when it is 0.
        json[nameof(player.DefenseRating)] = player.DefenseRating - DefenseBonus(player);
        // For the draft members -1 means nothing to write, so a 0 would appear in the file.
        Number(nameof(player.DraftRound), player.DraftRound, -1);
        Number(nameof(player.DraftPick), player.DraftPick, -1);
        Number(nameof(player.DraftYear), player.DraftYear, -1);
        Number(nameof(player.SeasonsCount), player.SeasonsCount, 1);
        Number(nameof(player.InitialGames), player.InitialGames.TruncateToInt());
        Number(nameof(player.CareerFieldGoalsAttempts), player.CareerFieldGoalsAttempts);
        Number(nameof(player.CareerFieldGoalsMade), player.CareerFieldGoalsMade);
        Number(nameof(player.Career3FieldGoalsAttempts), player.Career3FieldGoalsAttempts);
        Number(nameof(player.Career3FieldGoalsMade), player.Career3FieldGoalsMade);
        Number(nameof(player.CareerFreeThrowsAttempts), player.CareerFreeThrowsAttempts);
        Number(nameof(player.CareerFreeThrowsMade), player.CareerFreeThrowsMade);
        Number(nameof(player.CareerOffensiveRebounds), player.CareerOffensiveRebounds);
        Number(nameof(player.CareerDefensiveRebounds), player.CareerDefensiveRebounds);
        Number(nameof(player.CareerAssists), player.CareerAssists);
        Number(nameof(player.CareerSteals), player.CareerSteals);
        Number(nameof(player.CareerBlocks), player.CareerBlocks);
        Number(nameof(player.CareerTurnovers), player.CareerTurnovers);
        Number(nameof(player.CareerTripleDoubles), player.CareerTripleDoubles);
        Number(nameof(player.MaxPoints), player.MaxPoints);
        Number(nameof(player.MaxShots), player.MaxShots);
        Number(nameof(player.MaxThrees), player.MaxThrees);
        Number(nameof(player.MaxRebounds), player.MaxRebounds);
        Number(nameof(player.MaxAssists), player.MaxAssists);
        Number(nameof(player.MaxSteals), player.MaxSteals);
        Number(nameof(player.MaxBlocks), player.MaxBlocks);
        Number(nameof(player.CupTitles), player.CupTitles);
        if (player.ListTitles.Count > 0)
        {
            json[nameof(player.ListTitles)] = new JsonArray([.. player.ListTitles.Select(title => JsonValue.Create(title))]);
        }

        // Unlike the titles, this list is written even when it is empty, as for a rookie without
        // past seasons.
        json[nameof(player.ListSeasonWars)] = new JsonArray([.. player.ListSeasonWars.Select(war => JsonValue.Create(Math.Round((decimal)war, 1)))]);
        return json.ToJsonString(Plain);
    }

    /// <summary>What the game adds to the stored rating when it reads the player.</summary>
    private static int DefenseBonus(BasketballPlayer player)
    {
        // InitDefenseRating works on the player himself, so the rating is set to 0, the bonus is
        // read off, and the shown rating is put back before anyone else sees the change.
        int shown = player.DefenseRating;
        player.DefenseRating = 0;
        player.InitDefenseRating();
        int bonus = player.DefenseRating;
        player.DefenseRating = shown;
        return bonus;
    }
}
