/*
 * Lays out one section of the arena as a row of buttons over a painted ground. UpdateUi clears the
 * old buttons, asks the engine for the section's monuments and places a cell for each, then a free
 * place if there is room. Clicks leave through MonumentChosen and PlaceChosen, and the screen that
 * holds the view does the navigating. The ground has to stay the first child, because both
 * clearing and placing count from it.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A part of the arena with its monuments, and a free place for the next one.</summary>
public sealed class SouvenirsSectionView : GameControl
{
    /// <summary>
    /// Measured in the units of Drawing. Places start 246 apart and are 224 wide, which leaves 22
    /// between them.
    /// </summary>
    private const double FirstX = 6;
    private const double StepX = 246;
    private const double PlaceWidth = 224;
    private const double PlaceY = 288;
    private const double PlaceHeight = 492;

    private const double WidestPlan = 1500;

    private static readonly Size Drawing = new(1232, 900);

    private readonly PlanPanel places = new() { Plan = Drawing, Covers = true, MaxWidth = WidestPlan };

    private readonly SectionGround ground = new() { Beyond = Drawing.WithHeight(0) };

    public SouvenirsSectionView()
    {
        places.Add(ground, new Rect(Drawing));
        Content = places;
    }

    /// <summary>A monument was clicked.</summary>
    public event Action<StadiumSouvenir>? MonumentChosen;

    /// <summary>The free place was clicked.</summary>
    public event Action? PlaceChosen;

    /// <summary>
    /// Setting it redraws nothing; UpdateUi has to follow.
    /// </summary>
    public StadiumSouvenir.SouvenirSection Section { get; set; }

    public void UpdateUi(BasketballSeason season, BasketballTeam team)
    {
        ground.Show(Section);
        // Child 0 is the ground and stays; the cells behind it are made anew.
        places.Children.RemoveRange(1, places.Children.Count - 1);
        List<StadiumSouvenir> monuments = StadiumEngine.GetInstance().GetListSouvenirsBySection(Section);
        foreach (StadiumSouvenir monument in monuments)
        {
            SouvenirMonumentCell cell = new();
            cell.SetSouvenir(season, team, monument);
            cell.Click += (_, _) => MonumentChosen?.Invoke(monument);
            Place(cell);
        }

        if (monuments.Count < MonumentBuilder.MostInSection)
        {
            Place(CreateFreePlace());
        }
    }

    private void Place(Button cell)
    {
        cell.HorizontalAlignment = HorizontalAlignment.Stretch;
        cell.VerticalAlignment = VerticalAlignment.Stretch;
        // The count is read before the cell is added, and the ground is taken off. The first cell
        // gets 6 + 246 * 0 = 6, the second 252, the third 498.
        places.Add(cell, new Rect(FirstX + StepX * (places.Children.Count - 1), PlaceY, PlaceWidth, PlaceHeight));
    }

    private Button CreateFreePlace()
    {
        Button free = new()
        {
            Name = "FreePlace",
            Classes = { "monument" },
            Content = SouvenirMonumentCell.Arrange(
                new Border
                {
                    Classes = { "plus" },
                    Width = 72,
                    Height = 72,
                    CornerRadius = new CornerRadius(36),
                    VerticalAlignment = VerticalAlignment.Bottom,
                    Margin = new Thickness(0, 0, 0, 40),
                    Child = new Icon { Kind = MaterialIconKind.Plus, Width = 36, Height = 36, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center },
                },
                GetString("souvenirs_add")),
        };
        free.Click += (_, _) => PlaceChosen?.Invoke();
        return free;
    }
}
