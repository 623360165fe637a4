/*
 * Builds a house out of the titles won so far, with a floor for each type of title and a window
 * for each champion. LoadHistory fetches the entries when the page is first opened, groups them
 * and calls AddFloor, which draws the ledge, the trophy and its name and then has AddChampion fill
 * the floor. Everything on a floor is placed relative to the height of its ledge. Icons, names and
 * dates come from HistoryRow.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.Markup.Xaml.MarkupExtensions;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The house of the champions: on each floor stands a title, and beside it those who have won it, the latest first.</summary>
public sealed partial class MpHistoryScreen : AbstractMpScreen
{
    private const double FirstLedge = 190;
    private const double FloorHeight = 203;
    private const double TrophyRoom = 140;
    private const double WindowStep = 121;

    /// <summary>On its ledge.</summary>
    private static readonly Rect Window = new(0, -115.4, 228 * 0.48, 262 * 0.48);

    public MpHistoryScreen() => InitializeComponent();

    public override string GetScreenNameForAnalytics() => "SCREEN_MP_HISTORY";

    public override void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The house is still standing when the player comes back; loading again would add a second
        // set of floors over the first.
        if (!fromBack)
        {
            LoadHistory().Watch();
        }
    }

    private async Task LoadHistory()
    {
        List<MpHistoryEntry>? entries = await StudioApi.GetMpHistory(GetSessionId()).OrNothing();
        if (!await WaitUntilSeen())
        {
            return;
        }

        // A failed request and an empty history end the same way, since there would be no floor to
        // draw.
        if (entries is not { Count: > 0 })
        {
            Logger.LogWarning("No history loaded");
            ToastWithTranslation("mp_rankings_error");
            Finish(true);
            return;
        }

        LoadingText.IsVisible = false;
        // Floors are numbered after sorting, so a type that nobody has won leaves no gap: types 0,
        // 2 and 5 get the ledges 190, 393 and 596. Grouping keeps the entries of a type in the
        // order in which they came, and this is their order on the floor.
        foreach ((int floor, IGrouping<int, MpHistoryEntry> titles) in entries.GroupBy(title => title.Type).OrderBy(kind => kind.Key).Index())
        {
            AddFloor(FirstLedge + floor * FloorHeight, [.. titles]);
        }
    }

    private void AddFloor(double ledge, List<MpHistoryEntry> titles)
    {
        House.Add(new SceneView { Scene = "window.ledge" }, new Rect(-240, ledge, 1712, 15));
        // The first entry speaks for the whole floor: its icon and name stand beside the
        // champions.
        HistoryRow kind = HistoryRow.Of(titles[0]);
        House.Add(new PictureView { Source = kind.Icon }, new Rect(10, ledge - 96, TrophyRoom - 20, 98));
        House.Add(new TextBlock { Text = kind.Name, Classes = { "body", "strong", "on-line" }, TextWrapping = TextWrapping.Wrap }, new Rect(6, ledge + 18, TrophyRoom - 12, 60));
        for (int i = 0; i < titles.Count; i++)
        {
            // The third champion starts at 140 + 2 * 121 = 382.
            AddChampion(titles[i], new Point(TrophyRoom + i * WindowStep, ledge));
        }
    }

    private void AddChampion(MpHistoryEntry title, Point place)
    {
        // An entry without a user draws nothing. Its place stays empty, as the others are placed
        // by their index in the list.
        if (title.User is not { } champion)
        {
            return;
        }

        bool isOwn = champion.GamerTag == CurrentMpProfile?.GamerTag;
        // The player's own window shows the club from his game, if there is one; the others get
        // theirs from the studio's account.
        SportsTeam club = isOwn && CoachTeam is { } own ? own : CoachWindow.GetClub(champion);
        HistoryRow won = HistoryRow.Of(title);
        CoachWindow window = new() { IsSmall = true };
        window.Show(club);
        Button home = new() { Classes = { "drawn" }, Content = window };
        string words = $"{club.CoachName}, {club}\n{champion.GamerTag}";
        ToolTip.SetTip(home, words);
        // The window is a drawing, so a screen reader is told the title and the date along with
        // the words of the tooltip.
        AutomationProperties.SetName(home, $"{won.Name}, {won.Detail}, {words}");
        home.Click += async (_, _) => await CopyToClipboard(champion.GamerTag ?? "", "mp_gamer_tag_hint_friend");
        // Centres a window 109.44 wide in a step of 121, with 5.78 free on either side. The
        // negative top of Window lifts it above the ledge; being 125.76 high, it ends 10.36 below
        // the ledge's upper edge.
        House.Add(home, Window.Translate(place + new Point((WindowStep - Window.Width) / 2, 0)));
        // Long names get smaller, so that ten champions stand side by side.
        Viewbox name = new() { StretchDirection = StretchDirection.DownOnly, Height = 18, Child = new TextBlock { Text = club.CoachName, Classes = { "on-line" }, FontSize = 13 } };
        Border plate = new() { CornerRadius = new CornerRadius(9), Padding = new Thickness(5, 0), HorizontalAlignment = HorizontalAlignment.Center, Child = name };
        if (isOwn)
        {
            // Bound and not read once, so the colours follow when the theme's resources change.
            plate[!Border.BackgroundProperty] = new DynamicResourceExtension("fill");
            plate[!TextElement.ForegroundProperty] = new DynamicResourceExtension("on");
        }

        StackPanel sign = new() { Children = { plate, new TextBlock { Text = won.Detail, Classes = { "on-line" }, FontSize = 12, Opacity = 0.8 } } };
        // As wide as one step and 18 below the ledge's top, so the plate is centred under its
        // window and neighbouring signs don't overlap.
        House.Add(sign, new Rect(place + new Point(0, 18), new Size(WindowStep, 60)));
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => Finish(true);
}
