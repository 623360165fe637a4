using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Screens.Clubhouse;

/// <summary>A room of the house with its door: the drawing above, the name and what waits in it on the floor below.</summary>
public sealed class ClubhouseCell : Button
{
    private static readonly Size RoomPlan = new(290, 218);
    private static readonly Rect Scene = new(0, 0, 290, 186);
    private static readonly Rect Floor = new(0, 186, 290, 32);

    private readonly PlanPanel plan = new() { Plan = RoomPlan };
    private readonly NameText label = new() { Classes = { "room-name" } };
    private readonly NameText waiting = new() { Classes = { "room-sign" }, TextAlignment = Avalonia.Media.TextAlignment.Right };

    public ClubhouseCell(string scene)
    {
        Classes.Add("room");
        Add(new SceneView { Scene = scene }, Scene);
        Grid line = new() { ColumnDefinitions = new ColumnDefinitions("Auto,*"), ColumnSpacing = 10, VerticalAlignment = VerticalAlignment.Center, Margin = new Thickness(12, 0) };
        Grid.SetColumn(waiting, 1);
        line.Children.AddRange([label, waiting]);
        Add(new Border { Classes = { "floor" }, Child = line }, Floor);
        Content = new Panel { Children = { plan, new Border { Classes = { "frame" } } } };
    }

    public string? Label
    {
        get => label.Text;
        set => label.Text = value;
    }

    /// <summary>What waits in the room, in a few words.</summary>
    public string? Waiting
    {
        get => waiting.Text;
        set => waiting.Text = value;
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>Hangs something on the wall or puts it on the floor of the room.</summary>
    public void Add(Control thing, Rect place) => plan.Add(thing, place);

    /// <summary>The one room in which the light is on: something waits there.</summary>
    public void LightUp() => Classes.Add("lit");

    /// <summary>The room lies in the dark behind a lock; pointing at it says why.</summary>
    public void Close(string reason)
    {
        Classes.Add("closed");
        Add(new Border { Classes = { "night" }, Child = new Icon { Kind = MaterialIconKind.Lock, Size = 28, HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center } }, Scene);
        ToolTip.SetTip(this, reason);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == ParentProperty)
        {
            AutomationProperties.SetName(this, string.Join(", ", new[] { Label, Waiting }.Where(text => !string.IsNullOrEmpty(text))));
        }
    }
}
