/*
 * Draws the letter boxes of a guild: Create makes one that belongs to a member, CreateFree one
 * that nobody has taken. Both lay their pieces at fixed coordinates on a canvas of 282 by 228 and
 * wrap it in a Viewbox, which does the scaling. Put adds the pieces in the order of the calls, and
 * later ones cover earlier ones. Create attaches no click handler; that is left to the caller.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Online;

/// <summary>The letter boxes of a guild. All that stands on one grows with it.</summary>
internal static class LetterBoxes
{
    private const double LeastContrast = 3.4;
    private static readonly Size Box = new(282, 228);

    /// <summary>In its door, beside the lock.</summary>
    private static readonly Rect Pane = new(16, 52, 210, 93);

    private static readonly IBrush Print = Brush.Parse("#12161C"), Pencil = Brush.Parse("#4B5360");

    /// <param name="member">As the studio describes him.</param>
    /// <param name="club">In whose colour it is painted.</param>
    /// <param name="isOwn">The player's has a white frame.</param>
    public static Button Create(StudioUser member, SportsTeam club, bool isOwn)
    {
        // White ink needs a contrast of at least 3.4 with the club's colour; at 3.3 the dark print
        // is used instead.
        IBrush ink = AccentColors.Contrast(TeamUiUtils.GetTeamColor(club), Colors.White) >= LeastContrast ? Brushes.White : Print;
        Canvas front = new() { Width = Box.Width, Height = Box.Height };
        Put(front, new SceneView { Scene = "guild.box", Team = club, Width = Box.Width, Height = Box.Height }, 0, 0);
        if (CoachWindow.FindWallpaper(member) is { } paper)
        {
            Put(front, new Border { Width = Pane.Width, Height = Pane.Height, CornerRadius = new CornerRadius(4), ClipToBounds = true, Child = new PictureView { Source = ScenePicture.Of(paper, club), Covers = true } }, Pane.X, Pane.Y);
            // The ink was chosen against the club's colour, so on wallpaper the level needs a
            // patch of that colour behind it. The patch reaches from 118 to 174 across and from 66
            // to 132 down, and both level texts start inside it at 126. Without wallpaper neither
            // piece is added.
            Put(front, new Border { Width = 56, Height = 66, CornerRadius = new CornerRadius(4), Background = new SolidColorBrush(TeamUiUtils.GetTeamColor(club)) }, 118, 66);
        }

        Put(front, new Emblem { Team = club, Width = 88, Height = 88 }, 20, 54);
        Put(front, CreateText(TranslationService.Instance.GetString("guild_level"), 13, FontWeight.SemiBold, ink), 126, 72);
        Put(front, CreateText(Figures.Whole(member.PlayerLevel), 30, Weights.Heavy, ink), 126, 90);
        Put(front, new PictureView { Source = TeamUiUtils.GetPortrait(Person.CoachOf(club), club, hasGround: true), Width = 42, Height = 42 }, 26, 160);
        NameText name = new() { Text = club.CoachName, FontSize = 15, FontWeight = FontWeight.Bold, Foreground = Print, Width = 176 };
        Put(front, name, 78, 160);
        Put(front, CreateText($"{member.Wins}-{member.Loses}", 13, FontWeight.Medium, Pencil), 78, 182);
        if (isOwn)
        {
            // Added last, so that the frame lies over the other pieces at the edge.
            Put(front, new Border { Width = Box.Width, Height = Box.Height, BorderBrush = Brushes.White, BorderThickness = new Thickness(4), CornerRadius = new CornerRadius(6) }, 0, 0);
        }

        Button box = new() { Classes = { "drawn" }, Content = new Viewbox { Child = front } };
        // The content is a drawing and has no caption of its own, so the button is given a name
        // for screen readers.
        AutomationProperties.SetName(box, club.CoachName);
        return box;
    }

    public static Viewbox CreateFree()
    {
        TranslationService texts = TranslationService.Instance;
        TextBlock free = CreateText(texts.GetString("guild_free"), 28, FontWeight.ExtraBold, Brushes.White);
        TextBlock hint = CreateText(texts.GetString("guild_free_hint"), 14, FontWeight.SemiBold, Brushes.White);
        (free.Width, hint.Width, free.TextAlignment, hint.TextAlignment) = (Box.Width, Box.Width - 40, TextAlignment.Center, TextAlignment.Center);
        // A canvas gives its children unlimited room, so wrapping and centring work only because
        // of the width set above: 282 - 40 = 242, which leaves 20 on either side when the hint is
        // put at 20.
        hint.TextWrapping = TextWrapping.Wrap;
        Canvas front = new() { Width = Box.Width, Height = Box.Height };
        Put(front, new SceneView { Scene = "guild.free", Width = Box.Width, Height = Box.Height }, 0, 0);
        Put(front, free, 0, 78);
        Put(front, hint, 20, 170);
        return new Viewbox { Child = front };
    }

    private static TextBlock CreateText(string text, double size, FontWeight weight, IBrush ink) => new() { Text = text, FontSize = size, FontWeight = weight, Foreground = ink };

    private static void Put(Canvas front, Control thing, double x, double y)
    {
        Canvas.SetLeft(thing, x);
        Canvas.SetTop(thing, y);
        front.Children.Add(thing);
    }
}
