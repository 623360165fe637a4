/*
 * Shows up to three items as open chests and reports which one is taken. The constructor lays the
 * fixed scenery on a plan with its own coordinates and notes how many children that makes. Each
 * Show removes what lies beyond that count, adds a chest for each item, and then makes the panel
 * visible. A click on a card, or its number key, raises Taken with the item's place; the panel
 * does not hide itself.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>Three open chests in a vault. The light comes in the colours of what lies in them, and one thing may be taken.</summary>
public sealed class DungeonLoot : Panel
{
    private const double PlanWidth = 1232;
    private const double PlanHeight = 900;
    /// <summary>
    /// The floor reaches twice this far beyond the plan on either side, so that a wider window
    /// still has ground at its edges.
    /// </summary>
    private const double Beside = 240;
    /// <summary>
    /// The middle of the first of three chests. With Apart between them they stand at 232, 616 and
    /// 1000, which puts the second in the middle of the plan.
    /// </summary>
    private const double First = 232;
    private const double Apart = 384;
    private const double ThingSize = 256;

    /// <summary>
    /// One key for each place, so Show can take no more than three places.
    /// </summary>
    private static readonly Key[] Keys = [Key.D1, Key.D2, Key.D3];

    /// <summary>By rarity; light keeps its colours in both modes.</summary>
    private static readonly Color[] Lights = [Color.Parse("#929CAB"), Color.Parse("#5FC27E"), Color.Parse("#6FA8F5"), Color.Parse("#B48CF2"), Color.Parse("#E8C34A")];

    private readonly PlanPanel plan = new() { Plan = new Size(PlanWidth, PlanHeight) };
    private readonly TextBlock room = new() { Classes = { "body", "strong" }, Foreground = Brushes.White, TextAlignment = TextAlignment.Center };
    /// <summary>
    /// How many children of the plan are fixed. Those after them belong to the last Show.
    /// </summary>
    private readonly int scenery;

    public DungeonLoot()
    {
        Background = new SolidColorBrush(Color.Parse("#2A1F38"));
        IsVisible = false;
        // Tab goes round among the cards and does not leave the plan.
        KeyboardNavigation.SetTabNavigation(plan, KeyboardNavigationMode.Cycle);
        XYFocus.SetNavigationModes(plan, XYFocusNavigationModes.Keyboard);
        // From -480 with a width of 2192, so 480 beyond the plan on both sides.
        plan.Add(new Border { Background = new SolidColorBrush(Color.Parse("#1E1628")) }, new Rect(-Beside * 2, 690, PlanWidth + Beside * 4, 210));
        plan.Add(new PictureView { Source = new ScenePicture("loot.vault", Tones.Paper, Tones.Paper) }, new Rect(0, 0, PlanWidth, PlanHeight));
        plan.Add(
            new StackPanel
            {
                // In front of the light.
                ZIndex = 1,
                IsHitTestVisible = false,
                Spacing = 6,
                Children =
                {
                    new TextBlock
                    {
                        Text = TranslationService.Instance.GetString("mp_dungeon_perks_reward_pick"),
                        Classes = { "title" },
                        FontSize = 32,
                        Foreground = Brushes.White,
                        TextAlignment = TextAlignment.Center,
                    },
                    room,
                },
            },
            new Rect(0, 32, PlanWidth, 110));
        // Must follow the last piece of scenery: whatever is added later is removed by the next
        // Show.
        scenery = plan.Children.Count;
        Children.Add(plan);
    }

    /// <summary>The player has taken the thing at this place.</summary>
    public event Action<int>? Taken;

    protected override Type StyleKeyOverride => typeof(Panel);

    /// <param name="items">Left to right.</param>
    /// <param name="place">Which room this is.</param>
    public void Show(IReadOnlyList<DungeonItem?> items, string place)
    {
        // Clears the chests of the room before and keeps the scenery.
        plan.Children.RemoveRange(scenery, plan.Children.Count - scenery);
        room.Text = place;
        for (int i = 0; i < items.Count; i++)
        {
            if (items[i] is { } item)
            {
                // Fewer places are moved towards the middle: one stands at 616, two at 424 and
                // 808. A null counts as a place too, so it leaves a gap and the others keep their
                // index.
                AddChest(item, i, First + Apart * (i + (3 - items.Count) / 2.0));
            }
        }

        // Comes before the focus, because a hidden control cannot take it.
        IsVisible = true;
        plan.Children.OfType<Button>().FirstOrDefault()?.Focus();
        AnimationUtils.FadeIn(this).Watch();
    }

    private void AddChest(DungeonItem item, int index, double middle)
    {
        // The rarity is used as an index, so its value must lie between 0 and 4.
        Color light = Lights[(int)item.Rarity];
        // The order decides what covers what: the beam lies over the chest, and the thing over the
        // beam. The beam ends at 616, inside the chest, which reaches from 540 to 730, so the
        // light seems to rise out of it.
        plan.Add(new PictureView { Source = new ScenePicture("loot.chest", light, Tones.Paper) }, new Rect(middle - 130, 540, 260, 190));
        plan.Add(new PictureView { Source = new ScenePicture("loot.beam", light, Tones.Paper) }, new Rect(middle - 170, 0, 340, 616));
        plan.Add(new PictureView { Source = DungeonThings.GetPicture(item) }, new Rect(middle - ThingSize / 2, 210, ThingSize, ThingSize));
        Button take = CreateCard(item, index);
        // The index is the place in the list given to Show, with empty places counted.
        take.Click += (_, _) => Taken?.Invoke(index);
        plan.Add(take, new Rect(middle - 172, 744, 344, 140));
    }

    private static Button CreateCard(DungeonItem item, int index)
    {
        TranslationService words = TranslationService.Instance;
        string effect = item.GetEffectsLabel(words);
        // A modifier changes the rules of the game, so it gets other words for whom it helps, and
        // a smaller type for its effect.
        bool isRule = item.Type == DungeonItem.BonusType.GameModifier;
        string whom = words.GetString(isRule ? "mp_dungeon_for_rules" : "mp_dungeon_for_all");
        TextBlock rarity = new() { Classes = { "caption", "strong" }, Text = DungeonThings.GetRarityName(item) };
        rarity[!TextBlock.ForegroundProperty] = new DynamicResourceExtension(DungeonThings.GetRarityColor(item));
        Button take = new()
        {
            Name = "Take" + index,
            Classes = { "over-map", "once" },
            Padding = new Thickness(16, 10),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            VerticalContentAlignment = VerticalAlignment.Stretch,
            Content = new Grid
            {
                RowDefinitions = new RowDefinitions("Auto,*,Auto"),
                Children =
                {
                    new DockPanel
                    {
                        // The number comes first and docks to the right, so that the name, as the
                        // last child, fills the rest.
                        Children =
                        {
                            new TextBlock { Classes = { "caption", "strong" }, Text = Figures.Whole(index + 1), [DockPanel.DockProperty] = Dock.Right },
                            new NameText { Text = item.Name, FontWeight = FontWeight.Bold, FontSize = 16 },
                        },
                    },
                    new TextBlock
                    {
                        Text = effect,
                        FontSize = isRule ? 16 : 22,
                        FontWeight = Weights.Heavy,
                        TextWrapping = TextWrapping.Wrap,
                        VerticalAlignment = VerticalAlignment.Center,
                        [Grid.RowProperty] = 1,
                    },
                    new DockPanel
                    {
                        [Grid.RowProperty] = 2,
                        Children = { new TextBlock { Classes = { "caption" }, Text = whom, [DockPanel.DockProperty] = Dock.Right }, rarity },
                    },
                },
            },
        };
        // Index 0 gets the key 1, the same number that stands on the card.
        KeyShortcutButton.SetKey(take, Keys[index]);
        // Read aloud in place of the grid, which has no text of its own.
        AutomationProperties.SetName(take, $"{item.Name}, {effect}, {rarity.Text}");
        ToolTip.SetTip(take, item.Description);
        return take;
    }
}
