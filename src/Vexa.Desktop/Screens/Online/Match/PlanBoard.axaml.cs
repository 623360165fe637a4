/*
 * Draws a team's main offense and defense as two chalk plays, which are buttons on the player's
 * own board and plain panels on another coach's. Show has to be called to fill the board. A click
 * opens the picker of the GamePlanView, whose StrategyChanged event leads back to Draw, and both
 * plays are built anew.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Material.Icons;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What a coach will play, in chalk: his main offense and defense. The player changes his own with a click.</summary>
public sealed partial class PlanBoard : GameControl
{
    private const double DrawingWidth = 64;

    /// <summary>
    /// Not put into the layout here: it lends its picker and its event, while the board draws the
    /// plays itself.
    /// </summary>
    private readonly GamePlanView plan = new();

    public PlanBoard()
    {
        InitializeComponent();
        (Focusable, IsTabStop) = (true, false);
        plan.StrategyChanged += OnStrategyChanged;
    }

    public void Show(BasketballTeam team, bool isOwn)
    {
        // The picker works on this team. Another coach's board gets none, and no buttons that
        // would open it.
        plan.CoachTeam = isOwn ? team : null;
        Draw(team, isOwn);
    }

    /// <summary>Who has clicked on a play and then presses Enter wants to tip off, not to choose again.</summary>
    private void OnStrategyChanged()
    {
        // The picker is opened by the buttons of an own board, for which Show has set CoachTeam
        // before.
        Draw(plan.CoachTeam!, isOwn: true);
        // Moves the focus from the play to the board itself, which is why the board is focusable
        // without being a tab stop. A place that is marked keeps its focus.
        if (KeyboardPlace.Find(this) is { IsMarked: false })
        {
            Focus();
        }
    }

    /// <summary>
    /// Clearing the plays removes the focused button as well, so the rebuild runs inside
    /// KeyboardPlace.Keep.
    /// </summary>
    private void Draw(BasketballTeam team, bool isOwn) => KeyboardPlace.Keep(Plays, () =>
    {
        Plays.Children.Clear();
        Plays.Children.AddRange([DrawPlay(team, true, isOwn), DrawPlay(team, false, isOwn)]);
    });

    private Control DrawPlay(BasketballTeam team, bool isOffense, bool isOwn)
    {
        BasketballGameStrategy strategy = GamePlan.GetStrategy(team, isOffense, true)!;
        string side = GetString(isOffense ? "playbook_offense" : "playbook_defense");
        Icon pencil = new() { Kind = MaterialIconKind.PencilOutline, Size = 15, Opacity = 0.85, VerticalAlignment = VerticalAlignment.Center, IsVisible = isOwn };
        // Docked and added before the name, so that the name, as the last child, fills the width
        // that remains.
        DockPanel.SetDock(pencil, Dock.Right);
        TextBlock name = new() { Text = strategy.GetName(), FontSize = 14, LineHeight = 17, FontWeight = FontWeight.Bold, TextWrapping = TextWrapping.Wrap, MaxLines = 2, TextTrimming = TextTrimming.CharacterEllipsis };
        StackPanel words = new()
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Text = side, FontSize = 12, Opacity = 0.85, TextTrimming = TextTrimming.CharacterEllipsis },
                new DockPanel { Children = { pencil, name } },
            },
        };
        DockPanel play = new()
        {
            Margin = new Thickness(6, 2),
            Children = { new SceneView { Scene = ChalkPlay.GetScene(strategy), Width = DrawingWidth, Margin = new Thickness(0, 0, 8, 0) }, words },
        };
        if (!isOwn)
        {
            return play;
        }

        Button choice = new() { Classes = { "drawn" }, Content = play, Name = isOffense ? "OffenseButton" : "DefenseButton", VerticalAlignment = VerticalAlignment.Stretch };
        AutomationProperties.SetName(choice, $"{side}: {strategy.GetName()}");
        choice.Click += (_, _) => plan.OpenStrategyPicker(isOffense, isMainStrategy: true);
        return choice;
    }
}
