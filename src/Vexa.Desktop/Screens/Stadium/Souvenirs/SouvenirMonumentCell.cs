/*
 * Draws one monument as a button with a name plate under it. SetSouvenir takes the building site
 * or the finished monument as the picture and passes it to Arrange, which puts picture and plate
 * together. SouvenirsSectionView uses Arrange too, so its free place has the same shape.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A monument on its place, and below it whom it honours. What isn't ready stands under a cloth.</summary>
public sealed class SouvenirMonumentCell : Button
{
    public SouvenirMonumentCell() => Classes.Add("monument");

    /// <summary>
    /// Avalonia finds a control's theme by its style key, so without this the subclass would miss
    /// the look of a Button.
    /// </summary>
    protected override Type StyleKeyOverride => typeof(Button);

    public void SetSouvenir(BasketballSeason season, BasketballTeam team, StadiumSouvenir souvenir)
    {
        Picture picture = souvenir.IsBuilding()
            ? ScenePicture.Of("monument.site", team)
            : MonumentArt.Draw(season, team, souvenir.SouvenirType, souvenir.EntityId, souvenir.MonumentType);
        AutomationProperties.SetName(this, souvenir.EntityName);
        Content = Arrange(new PictureView { Source = picture, VerticalAlignment = VerticalAlignment.Bottom }, souvenir.EntityName);
    }

    /// <summary>Something on the ground with a sign before it.</summary>
    internal static DockPanel Arrange(Control thing, string name)
    {
        Border sign = new()
        {
            Classes = { "plate" },
            HorizontalAlignment = HorizontalAlignment.Center,
            Padding = new Thickness(12, 5),
            Margin = new Thickness(4, 6, 4, 0),
            Child = new NameText { Text = name, Classes = { "small", "strong" } },
        };
        // A DockPanel gives its last child the room that is left, so the sign has to be docked and
        // added before the thing.
        DockPanel.SetDock(sign, Dock.Bottom);
        return new DockPanel { Children = { sign, thing } };
    }
}
