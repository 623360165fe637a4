/*
 * Fills one banner with a retired player's jersey, name and position: SetPlayer writes them all
 * from one record and takes the position from GetPosition, which needs no banner.
 */
using System.Globalization;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A number that nobody wears any more, and who wore it.</summary>
public sealed partial class RetiredNumberBanner : GameControl
{
    public RetiredNumberBanner() => InitializeComponent();

    public void SetPlayer(RetiredPlayer player, SportsTeam club)
    {
        Jersey.Source = TeamUiUtils.GetJersey(club, player.JerseyNumber) with { Word = club.City };
        PlayerName.Text = player.Nickname.Length == 0 ? player.Name : $"{player.Name} {Figures.Nickname(player.Nickname)}";
        Subtitle.Text = GetPosition(player);
    }

    /// <summary>
    /// The position is text that holds an index: "2" picks the third entry of player_positions,
    /// while text that is no number, or an index outside the array, gives an empty string.
    /// </summary>
    public static string GetPosition(RetiredPlayer player) =>
        int.TryParse(player.Position, CultureInfo.InvariantCulture, out int position)
            ? TranslationService.Instance.GetStringsArray("player_positions").ElementAtOrDefault(position) ?? ""
            : "";
}
