/*
 * Builds a lineup as text, one line per player in the order of the team's list, with a bench
 * heading after the last starter. The starters must therefore stand first in that list.
 */
using System.Text;

namespace Vexa.Desktop.Screens.Roster;

/// <summary>A lineup as plain text, to be pasted wherever coaches boast.</summary>
public static class LineupText
{
    private const string Mark = " * ";

    public static string Write(BasketballTeam team, string[] positions)
    {
        StringBuilder text = new(team.TeamCompleteName);
        text.Append(team.PayrollBoostersUsed > 0 ? Mark : "").Append('\n')
            .Append("NAME - Shooting - 3P shooting - Rebounds - Assists - Defense\n**Starters**\n");
        int starters = team.GetStarters().Count;
        for (int i = 0; i < team.ListPlayers.Count; i++)
        {
            BasketballPlayer player = team.ListPlayers[i];
            // The letters follow the order of ListRatings, which has to match the column names in
            // the heading above.
            string grades = string.Join(" - ", BasketballRatingHelper.ListRatings(player).Select(BasketballRatingHelper.GetRatingLetter));
            text.Append('(').Append(positions[player.Position]).Append(") ").Append(player.Name).Append(" - ").Append(grades)
                .Append(string.IsNullOrEmpty(player.UniqueId) ? "" : Mark).Append('\n');
            // With five starters the heading follows index 4, so the sixth player opens the bench;
            // with no starters it is not written.
            if (i == starters - 1)
            {
                text.Append("**Bench**\n");
            }
        }

        return text.ToString();
    }
}
