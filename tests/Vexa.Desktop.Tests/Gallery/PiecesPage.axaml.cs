/*
 * Fills the controls declared in the markup with data from the sample season: an article with
 * links, a colour name, a team and four rating chips.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The small pieces that larger widgets share.</summary>
public sealed partial class PiecesPage : UserControl
{
    public PiecesPage()
    {
        // The named controls are set only by this call, so it comes before their first use.
        InitializeComponent();
        SampleSeason.Reach();
        BasketballPlayer player = SampleSeason.Coached.ListPlayers[0];
        // The first link carries the id of a player on the coached team, the second the literal x.
        Article.Markup = $"<b>Late drama.</b> <link=player/{player.Id}>{player.Name}</link> scored the last nine points, and nobody in the building sat down before the end.<br/>"
            + $"\"Give him the ball,\" said <link=player/x>the coach</link>.";
        ColorName.Text = DataContainer.Instance.GetTeamData().GetSortedListColors()[3].Name;
        Team.SetTeam(SampleSeason.Season.ListTeams[2]);
        foreach ((string name, int rating) in new[] { ("Rebounds", 15), ("Passing", 40), ("Defence", 60), ("Shooting", 91) })
        {
            StatsChip chip = new();
            chip.SetDetails(name, rating, over100: true, withRating: true);
            Chips.Children.Add(chip);
        }
    }
}
