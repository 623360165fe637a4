using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Online;

/// <summary>A way from the online hub to one of its modes: a door of the street, or a thing on the window sill.</summary>
public sealed class StreetDoor : Button
{
    private readonly NameText state = new() { Classes = { "door-state" } };

    private readonly SceneView shutter = new() { Scene = "front.shutter", IsVisible = false };

    private StreetDoor(Type screen, string label)
    {
        Name = screen.Name.Replace("Screen", "Door", StringComparison.Ordinal);
        Label = label;
        Classes.Add("drawn");
        AutomationProperties.SetName(this, label);
    }

    public string Label { get; }

    /// <summary>What runs there, or is left today.</summary>
    public string? State
    {
        get => state.Text;
        set
        {
            state.Text = value;
            AutomationProperties.SetName(this, string.IsNullOrEmpty(value) ? Label : $"{Label}, {value}");
        }
    }

    /// <summary>The shutter of a house that isn't open to this player yet.</summary>
    public bool IsShut
    {
        get => shutter.IsVisible;
        set => shutter.IsVisible = value;
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>Its sign hangs over the door.</summary>
    public static StreetDoor OfHouse(Type screen, string label, string scene)
    {
        StreetDoor door = new(screen, label);
        door.Content = new Panel
        {
            Children =
            {
                // A broad house loses its doorstep, never the board its name is on.
                new StackPanel { ClipToBounds = true, Children = { new SceneView { Scene = scene } } },
                new StackPanel { ClipToBounds = true, Children = { door.shutter } },
                new StackPanel { Classes = { "door-sign" }, VerticalAlignment = VerticalAlignment.Top, Children = { door.CreateLabel(), door.state } },
            },
        };
        return door;
    }

    /// <summary>Its name is cut into the wood below it.</summary>
    public static StreetDoor OfThing(Type screen, string label, PictureView thing)
    {
        StreetDoor door = new(screen, label);
        StackPanel words = new() { Classes = { "thing-sign" }, VerticalAlignment = VerticalAlignment.Bottom, Children = { door.CreateLabel(), door.state } };
        (thing.VerticalAlignment, thing.HorizontalAlignment) = (VerticalAlignment.Bottom, HorizontalAlignment.Center);
        Grid.SetRow(words, 1);
        door.Content = new Grid { RowDefinitions = new RowDefinitions("*,Auto"), Children = { thing, words } };
        return door;
    }

    private TextBlock CreateLabel() => new() { Classes = { "door-name" }, Text = Label, TextTrimming = Avalonia.Media.TextTrimming.CharacterEllipsis };
}
