namespace Vexa.Desktop.Screens.Seasons;

/// <summary>The cup that all ways of the playoffs lead to. It bears the emblem of the club that has won it.</summary>
public sealed partial class PlayoffsCup : GameControl
{
    public PlayoffsCup() => InitializeComponent();

    public PlayoffsCup(BasketballTeam? champion)
        : this()
    {
        if (champion is not null)
        {
            Emblem.Source = TeamUiUtils.GetTeamLogo(champion);
            ChampionName.Text = $"{champion}";
            Champion.IsVisible = true;
        }
    }
}
