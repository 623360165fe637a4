/*
 * Shows a street team's texts, colour, logo and line-up, and reports a click on its challenge
 * button. SetTeam adds the players to the stage without clearing it, so it is meant to be called
 * once for each cell.
 */
using Avalonia.Automation;
using Avalonia.Interactivity;

namespace Vexa.Desktop.Screens.Street;

/// <summary>A street team with its five players. Where chance picks them, five jerseys hang there instead.</summary>
public sealed partial class BlacktopCell : GameControl
{
    public BlacktopCell() => InitializeComponent();

    public event EventHandler<RoutedEventArgs>? Click;

    public void SetTeam(BlacktopTeam crew, BasketballSeason season, BasketballTeam coachTeam)
    {
        TeamName.Text = crew.Type == BlacktopTeam.TeamType.LEGENDS ? $"{crew.City} {crew.Name}" : crew.Name;
        TeamDescription.Text = crew.Description;
        AutomationProperties.SetName(Challenge, $"{TeamName.Text}, {crew.Description}");
        // The texts are already set by now, so a crew for which no team can be made still shows
        // its name and description.
        if (BlacktopTeams.CreateBlacktopTeam(season, coachTeam, crew) is not { } team)
        {
            return;
        }

        Look.SetTeamColor(this, TeamUiUtils.GetTeamColor(team));
        TeamImage.Source = TeamUiUtils.GetTeamLogo(team);
        bool isDrawnByLot = crew.Type is BlacktopTeam.TeamType.RANDOM or BlacktopTeam.TeamType.RANDOM_STARS;
        for (int i = 0; i < team.ListPlayers.Count; i++)
        {
            PictureView player = isDrawnByLot
                ? new PictureView { Source = TeamUiUtils.GetJersey(team) }
                : new PictureView { Source = TeamUiUtils.GetPortrait(team.ListPlayers[i], team, hasGround: false) };
            // Each player stands in the middle of an equal share of the width: five stand at 0.1,
            // 0.3, 0.5, 0.7 and 0.9.
            StagePanel.SetPlace(player, (i + 0.5) / team.ListPlayers.Count);
            StagePanel.SetSize(player, isDrawnByLot ? 0.86 : 1);
            Players.Children.Add(player);
        }
    }

    /// <summary>
    /// Raised anew with the cell as sender, so a listener can tell which cell was clicked.
    /// </summary>
    private void OnChallengeClick(object? sender, RoutedEventArgs e) => Click?.Invoke(this, e);
}
