using Avalonia;
using Avalonia.Automation;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>An expedition that the coach can send off, as a travel poster. The more segments are dark, the harder it is.</summary>
public sealed partial class AvailableExpeditionCell : GameControl
{
    private const double Levels = 3;

    /// <summary>Parts of the landscape that make a poster: the camp, the bridge, the site and the peaks.</summary>
    private static readonly Rect[] Details = [new(0, 470, 470, 340), new(380, 440, 560, 400), new(800, 330, 432, 330), new(330, 130, 760, 540)];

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

    /// <param name="expedition">Where it goes.</param>
    /// <param name="team">Who sends it.</param>
    /// <param name="index">Neighbors on the wall show different things.</param>
    public void SetExpedition(Expedition expedition, SportsTeam team, int index)
    {
        JourneyPicture land = JourneyPicture.Of(expedition, team, 0);
        Rect detail = Details[index % Details.Length];
        Land.Source = land;
        Detail.Plan = detail.Size;
        PlanPanel.SetPlace(Land, new Rect(-detail.X, -detail.Y, land.Frame.Width, land.Frame.Height));
        NameLabel.Text = expedition.Name;
        Difficulty.Ratio = ((int)expedition.Difficulty + 1) / Levels;
        AutomationProperties.SetName(CellButton, $"{expedition.Name}, {GetStringArray("stadium_expeditions_difficulties")[(int)expedition.Difficulty]}");
    }
}
