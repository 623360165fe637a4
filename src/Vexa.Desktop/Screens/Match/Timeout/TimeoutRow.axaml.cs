using Avalonia.Controls;

namespace Vexa.Desktop.Screens.Match;

/// <summary>A player whom the coach may take out or send in: his line of the game, how good he is and how much he has left.</summary>
public sealed partial class TimeoutRow : Button
{
    public const double RowHeight = 40;

    public TimeoutRow()
    {
        InitializeComponent();
        Height = RowHeight;
    }

    protected override Type StyleKeyOverride => typeof(Button);

    public void SetPlayer(BasketballGame game, BasketballTeam team, BasketballPlayer player, GlobalPlayerProfile profile)
    {
        bool isStarter = team.GetStarters().Contains(player);
        Line.SetPlayer(team, player, TranslationService.Instance.GetStringArray("player_positions_acronyms"), isStarter: false);
        if (isStarter)
        {
            Line.PositionLabel.Text = TranslationService.Instance.GetString("game_timeout_starter", Line.PositionLabel.Text);
        }

        Line.UpdateStats(profile, game.GetGameStats(player), isPlaying: false);
        Rating.Text = player.GetFormattedRating();
        Freshness.Energy = player.GetFreshness();
    }
}
