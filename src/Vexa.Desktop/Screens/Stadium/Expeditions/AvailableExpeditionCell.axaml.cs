using Avalonia.Automation;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>An expedition that the coach can send off, as a travel poster. The more segments are dark, the harder it is.</summary>
public sealed partial class AvailableExpeditionCell : GameControl
{
    private const double Levels = 3;

    public AvailableExpeditionCell()
    {
        InitializeComponent();
        CellButton.Click += (_, _) => Clicked?.Invoke();
    }

    public event Action? Clicked;

    public bool IsChosen
    {
        set => CellButton.Classes.Set("chosen", value);
    }

    public void SetExpedition(Expedition expedition, SportsTeam team)
    {
        View.Source = PosterPicture.Of(expedition.City, team);
        NameLabel.Text = expedition.Name;
        Difficulty.Ratio = ((int)expedition.Difficulty + 1) / Levels;
        AutomationProperties.SetName(CellButton, $"{expedition.Name}, {GetStringArray("stadium_expeditions_difficulties")[(int)expedition.Difficulty]}");
    }
}
