namespace Vexa.Desktop.Screens.Match;

/// <summary>A player whom the coach may take out or send in: his line of the game, how good he is and how much he has left.</summary>
public sealed partial class TimeoutRow : WrittenButton
{
    public const double RowHeight = 40;

    public TimeoutRow()
    {
        InitializeComponent();
        Height = RowHeight;
    }

    /// <param name="game">That is being played.</param>
    /// <param name="team">The coach's.</param>
    /// <param name="player">One of it.</param>
    /// <param name="profile">Which figures he wants to see.</param>
    /// <param name="rating">How good the player is, as it is told where they play.</param>
    public void SetPlayer(BasketballGame game, BasketballTeam team, BasketballPlayer player, GlobalPlayerProfile profile, string rating)
    {
        bool isStarter = team.GetStarters().Contains(player);
        Line.SetPlayer(team, player, TranslationService.Instance.GetStringArray("player_positions_acronyms"), isStarter: false);
        if (isStarter)
        {
            Line.PositionLabel.Text = TranslationService.Instance.GetString("game_timeout_starter", Line.PositionLabel.Text);
        }

        Line.UpdateStats(profile, game.GetGameStats(player), isPlaying: false);
        Rating.Text = rating;
        Freshness.Energy = player.GetFreshness();
    }
}
