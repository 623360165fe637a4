namespace Vexa.Desktop.Widgets;

/// <summary>Told which team was chosen in a <see cref="TeamPickerPopup"/>.</summary>
public interface ITeamPickerListener
{
    void OnTeamClick(SportsTeam team);
}
