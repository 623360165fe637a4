/*
 * Lays out a slot for each collectable ring and shows the chosen one with the story of how it was
 * won. OnNavigateTo matches the rings of the game with those the club has won, creates the slots
 * and chooses one to begin with. A click on a slot calls Choose again. The slots stand in the same
 * order as the list of rings, and Choose finds the ring by that place.
 */
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Trophies;

/// <summary>The case with a place for every ring. The coach takes one out and sees how it was won.</summary>
public sealed partial class CollectableRingsScreen : AbstractPlayerScreen
{
    private const float LockedLight = 0.5f;

    /// <summary>Where a ring will be, the velvet only has its shape.</summary>
    private const double Imprint = 0.5;

    public CollectableRingsScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_RINGS";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The slots are still in the case on the way back. Adding them again would break the match
        // between slot and ring.
        if (fromBack || CoachTeam is not { } team)
        {
            return;
        }

        List<TrophyCabinet.WonRing> won = new TrophyCabinet(team).ListRings();
        List<CollectableRing> all = GameAssets.Get<CollectableRings>().ListRings;
        Case.Children.AddRange(all.Select(ring => CreateSlot(ring, won.Find(entry => entry.Ring == ring))));
        Count.Text = Figures.OutOf(won.Count, all.Count);
        // Begins with the last ring in the won list: if it is number 7 in the full list, slot 7 is
        // chosen. With none won it is the first slot, and null says that it is locked.
        Choose((Button)Case.Children[won.Count > 0 ? all.IndexOf(won[^1].Ring) : 0], won.LastOrDefault());
    }

    /// <summary>
    /// The won ring is null for a locked slot, which then has no name below it and a fainter
    /// picture. The click keeps this value for Choose.
    /// </summary>
    private Button CreateSlot(CollectableRing ring, TrophyCabinet.WonRing? won)
    {
        TextBlock name = new() { Text = won?.Ring.Name, FontSize = 12, LineHeight = 16, TextAlignment = TextAlignment.Center };
        DockPanel.SetDock(name, Dock.Bottom);
        Button slot = new()
        {
            Classes = { "slot" },
            Content = new DockPanel { Children = { name, new PictureView { Source = GetPicture(ring, won is not null), HorizontalAlignment = HorizontalAlignment.Center, Opacity = won is null ? Imprint : 1 } } },
        };
        // A locked slot shows no name, so assistive tools are told that it is locked.
        AutomationProperties.SetName(slot, won?.Ring.Name ?? GetString("rings_locked"));
        slot.Click += (_, _) => Choose(slot, won);
        return slot;
    }

    /// <summary>
    /// Marks this slot and clears the mark on the others, then fills the panel. The slot must
    /// already be in the case, as its place there leads to the ring.
    /// </summary>
    private void Choose(Button slot, TrophyCabinet.WonRing? won)
    {
        foreach (Control other in Case.Children)
        {
            other.Classes.Set("chosen", other == slot);
        }

        ChosenRing.Source = GetPicture(GameAssets.Get<CollectableRings>().ListRings[Case.Children.IndexOf(slot)], won is not null);
        ChosenName.Text = won?.Ring.Name ?? GetString("rings_locked");
        ChosenNumber.Text = won is null ? GetString("rings_locked_hint") : RingTexts.DescribeNumber(won);
        ChosenTitle.Text = won is null ? null : RingTexts.DescribeTitle(won);
    }

    private static Picture GetPicture(CollectableRing ring, bool isWon) => isWon ? Picture.Find(ring.Sprite) : new UnlitPicture(Picture.Find(ring.Sprite), LockedLight);

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
