using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Seasons;

/// <summary>Everything that was counted in a match: both box scores with their shots, and the teams side by side. The visitor is at the left.</summary>
public sealed partial class GameTables : GameControl
{
    /// <summary>What stands above and below the players' lines, with courts on which shots can still be told apart.</summary>
    private const double HeightOfOthers = 330;

    private PlayedGame? game;

    public GameTables()
    {
        InitializeComponent();
        foreach (BoxscoreList list in (BoxscoreList[])[VisitorBoxscore, HomeBoxscore])
        {
            list.ColumnClicked += OnStatsColumnClick;
        }
    }

    /// <summary>Told the player of a row. Those of street and online games have no card to open.</summary>
    public event Action<BasketballPlayer>? PlayerChosen;

    /// <param name="shown">The match.</param>
    /// <param name="season">Where those play now who have left since.</param>
    /// <param name="day">When it was played; empty when that says nothing.</param>
    public void Show(PlayedGame shown, BasketballSeason season, string day)
    {
        game = shown;
        (Hall.Team, Hall.Scene) = (shown.Told, shown.Winner == shown.Told ? "after.joy" : "after.empty");
        Board.SetTeams(shown.Home, shown.Visitor);
        Board.ShowFinal(shown.Score, day);
        Summary.Show(shown.Score, shown.Home, shown.Visitor, true);
        VisitorShots.ShowForTeam(shown.Visitor, shown.Score);
        HomeShots.ShowForTeam(shown.Home, shown.Score);
        (Color home, Color visitor) = MatchColors.Of(shown.Home, shown.Visitor);
        Look.SetTeamColor(HomeShots, home);
        Look.SetTeamColor(VisitorShots, visitor);
        if (shown.HasCards)
        {
            VisitorBoxscore.PlayerClicked += ChoosePlayer;
            HomeBoxscore.PlayerClicked += ChoosePlayer;
        }

        ShowLines(VisitorBoxscore, shown.Visitor, shown.Score.VisitorTeamStats);
        ShowLines(HomeBoxscore, shown.Home, shown.Score.HomeTeamStats);
        UpdateColumns();
        ShareHeight();

        void ShowLines(BoxscoreList list, BasketballTeam team, Dictionary<string, BasketGameStats> lines) =>
            list.SetTeam(team, shown.GetPlayers(team, season), player => lines[player.Id].IsStarter);
    }

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        ShareHeight();
    }

    /// <summary>In a small window the lines of a full roster leave room for the courts.</summary>
    private void ShareHeight()
    {
        double share = (Bounds.Height - HeightOfOthers) / Math.Max(VisitorBoxscore.Lines, HomeBoxscore.Lines);
        VisitorBoxscore.LimitLines(share);
        HomeBoxscore.LimitLines(share);
    }

    private void ChoosePlayer(BasketballPlayer player) => PlayerChosen?.Invoke(player);

    private void UpdateColumns()
    {
        if (game is { } shown)
        {
            GlobalPlayerProfile profile = DataContainer.Instance.GetGlobalPlayerProfile();
            VisitorBoxscore.UpdateHeader(profile);
            HomeBoxscore.UpdateHeader(profile);
            VisitorBoxscore.UpdateStats(profile, shown.Score.VisitorTeamStats, []);
            HomeBoxscore.UpdateStats(profile, shown.Score.HomeTeamStats, []);
        }
    }

    private async void OnStatsColumnClick(int index)
    {
        if (await BoxscoreList.ChooseColumn(index))
        {
            UpdateColumns();
        }
    }
}
