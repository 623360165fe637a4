/*
 * Fills the card once from a player and his team; it doesn't follow later changes. MakeTip finds
 * both by the player's id in the current season and wraps the card in a tooltip.
 */
using Avalonia.Controls;

namespace Vexa.Desktop.Widgets;

/// <summary>A player at a glance, in the tooltip of whatever names him.</summary>
public sealed partial class PlayerMiniCard : GameControl
{
    public PlayerMiniCard() => InitializeComponent();

    /// <summary>
    /// The markup has to be loaded first, through the other constructor, because the named controls
    /// are filled here. The team may be null.
    /// </summary>
    public PlayerMiniCard(BasketballPlayer player, BasketballTeam? team)
        : this()
    {
        Face.SetPlayer(player, team);
        PlayerName.Text = player.Name;
        PlayerPosition.Text = PlayerUiHelper.GetLevelAndPositionLabel(this, player);
        PlayerSubtitle.Text = GetString("player_facts", player.Age, Figures.Potential(player), Figures.Popularity(player), SeasonTitles.CountRings(player));
        Morale.Morale = player.Morale;
        Energy.Energy = player.Energy;
        string[] skills = LineupColumns.GetSkillTitles();
        // The rating's index picks its title, so both lists must keep the same order and there
        // must be a title for each rating. The tone is on the scale of 100: 60 falls in the third
        // band and is Mid, where the scale of 80 would make it Good.
        StatsChips.Children.AddRange(BasketballRatingHelper.ListRatings(player).Select((rating, skill) => new StackPanel
        {
            Spacing = 4,
            Children =
            {
                new StatsChip { Text = Figures.Whole(rating), Tone = ToneExtensions.OfRating(rating, over100: true) },
                new TextBlock { Text = skills[skill], Classes = { "caption" }, TextAlignment = Avalonia.Media.TextAlignment.Center },
            },
        }));
    }

    /// <summary>The card of a player of this season, free agents included.</summary>
    public static ToolTip? MakeTip(string playerId)
    {
        // Without a season, or with an id it doesn't know, there is no tip.
        BasketballSeason? season = BasketballDataContainer.Instance.GetSeason();
        return season?.GetPlayerById(playerId) is { } player
            ? new ToolTip { Content = new PlayerMiniCard(player, season.GetPlayerTeamById(playerId)), Classes = { "card" } }
            : null;
    }
}
