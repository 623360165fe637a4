namespace Vexa.Desktop.Screens.Settings;

/// <summary>A club as it will be called and look.</summary>
public sealed partial class ClubCard : GameControl
{
    public ClubCard() => InitializeComponent();

    public void ShowNames(string? city, string? name) => (City.Text, Team.Text) = (city, name);

    public void ShowLook(Picture logo, Picture roofs) => (Logo.Source, Roofs.Source) = (logo, roofs);
}
