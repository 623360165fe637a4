namespace Vexa.Desktop.Widgets;

/// <summary>A player who can be chosen.</summary>
/// <param name="Details">What matters for the choice: his contract, his injury.</param>
public sealed record PlayerPickerRow(BasketballPlayer Player, string Name, int Position, Picture Portrait, string Details, string Rating) : ListRow<PlayerPickerCell>
{
    public static PlayerPickerRow Of(BasketballPlayer player, SportsTeam team, string details) =>
        new(player, player.Name, player.Position, TeamUiUtils.GetPortrait(player, team), details, player.GetFormattedRating());
}
