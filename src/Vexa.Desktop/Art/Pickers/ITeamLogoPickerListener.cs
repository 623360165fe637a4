namespace Vexa.Desktop.Art;

/// <summary>Whoever opens the <see cref="TeamLogoPicker"/> hears here what was picked.</summary>
public interface ITeamLogoPickerListener
{
    void OnLogoClick(string logo);
}
