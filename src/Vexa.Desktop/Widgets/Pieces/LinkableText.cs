/*
 * Turns marked-up text into runs and keeps a list of the links among them with their places in the
 * text. Build makes both anew whenever the markup or the link brush changes. Pointer and keyboard
 * then work on one shared choice, current: Choose moves the underline and the tooltip to a link,
 * and Open leads to its screen.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.VisualTree;

namespace Vexa.Desktop.Widgets;

/// <summary>
/// A text of the game with its emphasis and its links. A player's name leads to his card, a club's to its lineup, by a click or by the keyboard: Tab stops at the
/// text, the arrows choose a name, Enter opens it.
/// </summary>
public class LinkableText : TextBlock
{
    public static readonly StyledProperty<string?> MarkupProperty = AvaloniaProperty.Register<LinkableText, string?>(nameof(Markup));

    /// <summary>
    /// Holds the resource as a property, so that a change of it reaches OnPropertyChanged. The runs
    /// take the brush when they are built, and so have to be built again.
    /// </summary>
    private static readonly StyledProperty<IBrush?> LinkBrushProperty = AvaloniaProperty.Register<LinkableText, IBrush?>("LinkBrush");

    private const string PlayerLink = "player/";
    private const string TeamLink = "team/";

    /// <summary>
    /// In the order of the text, which is also the order in which the arrow keys go through them.
    /// </summary>
    private readonly List<Link> links = [];
    private Link? current;

    public LinkableText()
    {
        TextWrapping = TextWrapping.Wrap;
        Bind(LinkBrushProperty, this.GetResourceObservable("text"));
    }

    /// <summary>The text with its tags.</summary>
    public string? Markup
    {
        get => GetValue(MarkupProperty);
        set => SetValue(MarkupProperty, value);
    }

    /// <summary>The screen that shows the players; without one it is the screen around the text.</summary>
    public AbstractPlayerScreen? ParentScreen { get; set; }

    protected override Type StyleKeyOverride => typeof(TextBlock);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == MarkupProperty || change.Property == LinkBrushProperty)
        {
            Build();
        }
    }

    protected override void OnPointerMoved(PointerEventArgs e)
    {
        base.OnPointerMoved(e);
        Choose(FindLink(e.GetPosition(this)));
        Cursor = current is null ? null : new Cursor(StandardCursorType.Hand);
    }

    protected override void OnPointerExited(PointerEventArgs e)
    {
        base.OnPointerExited(e);
        Choose(null);
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        base.OnPointerReleased(e);
        // Looks for the link under the pointer again instead of taking current, which the keyboard
        // may have set to another one.
        if (e.InitialPressMouseButton == MouseButton.Left && FindLink(e.GetPosition(this)) is { } link)
        {
            e.Handled = true;
            Open(link);
        }
    }

    protected override void OnGotFocus(FocusChangedEventArgs e)
    {
        base.OnGotFocus(e);
        // With the pointer, the link under it is the choice; jumping to the first one would move
        // the underline away.
        if (e.NavigationMethod != NavigationMethod.Pointer)
        {
            Choose(links.FirstOrDefault());
        }
    }

    protected override void OnLostFocus(FocusChangedEventArgs e)
    {
        base.OnLostFocus(e);
        Choose(null);
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        int step = e.Key switch { Key.Right or Key.Down => 1, Key.Left or Key.Up => -1, _ => 0 };
        // Without a choice the arrows do nothing. At either end the key stays unhandled, so
        // something around the text may use it: with three links, Right on the last gives 3, which
        // is out of range.
        int next = current is null ? -1 : links.IndexOf(current) + step;
        if (step != 0 && next >= 0 && next < links.Count)
        {
            Choose(links[next]);
            e.Handled = true;
        }
        else if (e.Key is Key.Enter or Key.Space && current is { } link)
        {
            Open(link);
            e.Handled = true;
        }
    }

    private void Build()
    {
        // The old links refer to runs that are about to be replaced, so they and the choice go
        // first.
        links.Clear();
        current = null;
        InlineCollection runs = [];
        int position = 0;
        foreach (RichText.Piece piece in RichText.Parse(Markup?.WithoutWidow() ?? ""))
        {
            Run run = new(piece.Text);
            if (piece.IsBold)
            {
                run.FontWeight = FontWeight.SemiBold;
            }

            if (piece.IsItalic)
            {
                run.FontStyle = FontStyle.Italic;
            }

            if (piece.Color is { } color)
            {
                run.Foreground = new SolidColorBrush(color);
            }

            // Comes after the piece's own colour, so that a link looks like a link whatever colour
            // its markup asks for.
            if (!string.IsNullOrEmpty(piece.Link))
            {
                run.Foreground = GetValue(LinkBrushProperty);
                run.FontWeight = FontWeight.SemiBold;
                // Start is included and End is not. After "See " a link on "Ann" goes from 4 to 7.
                links.Add(new Link(piece.Link, run, position, position + piece.Text.Length));
            }

            runs.Add(run);
            position += piece.Text.Length;
        }

        Inlines = runs;
        // A text without links is no stop for Tab.
        Focusable = links.Count > 0;
    }

    private Link? FindLink(Point point)
    {
        if (links.Count == 0)
        {
            return null;
        }

        // The layout knows nothing of the padding, so the point is moved into its coordinates
        // first.
        TextHitTestResult hit = TextLayout.HitTestPoint(point - new Point(Padding.Left, Padding.Top));
        return hit.IsInside ? links.Find(link => hit.TextPosition >= link.Start && hit.TextPosition < link.End) : null;
    }

    private void Choose(Link? link)
    {
        // Pointer moves come in quick succession; this keeps the tooltip from being made anew
        // while the link stays the same.
        if (link == current)
        {
            return;
        }

        current?.Run.TextDecorations = null;
        link?.Run.TextDecorations = Avalonia.Media.TextDecorations.Underline;
        current = link;
        // Only a player's link gets a card, and none is made while the game world is busy.
        ToolTip.SetTip(this, link?.PlayerId is { } player && !GameWorld.Current.IsBusy ? PlayerMiniCard.MakeTip(player) : null);
    }

    private void Open(Link link)
    {
        Logger.Log($"Link is {link.Id}");
        // The screen set by the owner goes first, then the one around the text, then the current
        // one if it is a player screen. If there is none, the link opens nothing.
        AbstractPlayerScreen? screen = ParentScreen ?? this.FindAncestorOfType<AbstractPlayerScreen>() ?? ScreenManager.Instance.CurrentScreen as AbstractPlayerScreen;
        if (link.PlayerId is { } player)
        {
            screen?.SeePlayerDetails(player);
        }
        else if (link.Id.StartsWith(TeamLink, StringComparison.Ordinal))
        {
            screen?.NavigateToScreen<LineupScreen>(new LineupArgs { TeamId = link.Id[TeamLink.Length..] });
        }
    }

    /// <summary>
    /// Records compare by value, but each link has its own Run, so two links to the same player
    /// still count as different ones.
    /// </summary>
    private sealed record Link(string Id, Run Run, int Start, int End)
    {
        /// <summary>
        /// "player/12" gives "12"; an id without the prefix gives null, and Open then tries it as a
        /// team.
        /// </summary>
        public string? PlayerId => Id.Contains(PlayerLink, StringComparison.Ordinal) ? Id.Replace(PlayerLink, "", StringComparison.Ordinal) : null;
    }
}
