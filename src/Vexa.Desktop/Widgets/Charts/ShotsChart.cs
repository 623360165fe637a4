/*
 * Shows a player's shots on a CourtShots inside a popup; the public Show fills in title, colour
 * and shots before it opens the dialog.
 */
namespace Vexa.Desktop.Widgets;

/// <summary>A dialog with the shots that one player took in a game.</summary>
public sealed class ShotsChart : GamePopup
{
    private const double Wide = 640;

    private readonly CourtShots shots = new();

    public ShotsChart()
    {
        DialogWidth = Wide;
        Content = shots;
        AddButton(GetString("close"));
    }

    public void Show(BasketballPlayer player, BasketGameStats gameStats)
    {
        Title = player.Name;
        // Without a season or a team for the player, the team colour is left as it is.
        if (BasketballDataContainer.Instance.GetSeason()?.GetPlayerTeamById(player.Id) is { } team)
        {
            Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        }

        shots.Show(player, gameStats);
        Show();
    }
}
