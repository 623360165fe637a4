namespace Vexa.Desktop.Widgets;

/// <summary>Each team's best player in something, the better one marked.</summary>
public sealed record TeamMatchupRow(string Label, TeamMatchupRow.Side Visitor, TeamMatchupRow.Side Home) : ListRow<TeamMatchupCell>
{
    /// <summary>Of two figures that read the same, neither is marked.</summary>
    public bool IsHomeBetter => Home.Value > Visitor.Value && Home.Figure != Visitor.Figure;

    public bool IsVisitorBetter => Visitor.Value > Home.Value && Home.Figure != Visitor.Figure;

    /// <param name="searchPlayerFunc">Picks the team's player.</param>
    /// <param name="statsFunc">His value.</param>
    /// <param name="displayFunc">How the value reads.</param>
    public static TeamMatchupRow Of(
        string comparisonLabel,
        BasketballTeam homeTeam,
        BasketballTeam visitorTeam,
        Func<BasketballTeam, BasketballPlayer> searchPlayerFunc,
        Func<BasketballPlayer, double> statsFunc,
        Func<double, string> displayFunc)
    {
        return new TeamMatchupRow(comparisonLabel, DisplayTeam(visitorTeam), DisplayTeam(homeTeam));

        Side DisplayTeam(BasketballTeam team)
        {
            BasketballPlayer player = searchPlayerFunc(team);
            double value = statsFunc(player);
            return new Side(
                player.Id,
                player.Name,
                PlayerUiHelper.GetPlayerPositionAcronym(TranslationService.Instance, player),
                value,
                displayFunc(value),
                TeamUiUtils.GetPortrait(player, team));
        }
    }

    public sealed record Side(string PlayerId, string Name, string Position, double Value, string Figure, Picture? Portrait);
}
