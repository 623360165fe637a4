/*
 * Lists each wish of the visitors with an icon, a name, a bar and a figure, and puts a remark
 * beside the face of one of them. Show replaces the former lines and face, so it can be called at
 * each refresh, and CreateLine builds a single line.
 */
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>How far the arena gives its visitors what they came for, and what one of them says about it.</summary>
public sealed partial class VisitorWishes : GameControl
{
    private const int Full = 100;
    private const int VisitorFaces = 12;

    /// <summary>
    /// CreateLine looks its label up here without a check, so a new kind of need must get an entry
    /// or it throws.
    /// </summary>
    private static readonly Dictionary<VisitorWish.Need, string> Labels = new()
    {
        [VisitorWish.Need.Food] = "stadium_wish_food",
        [VisitorWish.Need.Memorabilia] = "stadium_wish_shops",
        [VisitorWish.Need.Decorations] = "stadium_wish_sights",
        [VisitorWish.Need.Events] = "stadium_wish_events",
    };

    public VisitorWishes() => InitializeComponent();

    /// <param name="wishes">What they came for.</param>
    /// <param name="remark">What one of them says.</param>
    public void Show(IReadOnlyList<VisitorWish> wishes, string remark)
    {
        Wishes.Children.Clear();
        Wishes.Children.AddRange(wishes.Select(CreateLine));
        Remark.Text = $"\"{remark}\"";
        int face = KeyedChoice.Pick(Remark.Text, "visitor", VisitorFaces);
        // Even faces are women and odd ones men, and two in a row share a number: 4 gives female_3
        // and 5 gives male_3.
        Visitor.LoadDefaultAvatar($"default/npc_portrait_{(face % 2 == 0 ? "fe" : "")}male_{1 + face / 2}");
        // This works on the picture that was loaded just before, so the order matters. One missed
        // wish is enough for a frown.
        Visitor.Source = Faces.Turn(Visitor.Source, Faces.Right, wishes.Any(wish => wish.IsMissed) ? "frown" : "laugh");
    }

    /// <summary>More than they want is as good as all.</summary>
    private DockPanel CreateLine(VisitorWish wish)
    {
        // The level is held at 99 here, so 100 and 140 get the same tone.
        Tone tone = ToneExtensions.OfRating(Math.Min(wish.Level, Full - 1), over100: true);
        // Without the cast 45 / 100 would be a division of whole numbers and give 0 instead of
        // 0.45.
        RatioBar bar = new() { Ratio = Math.Min(1, wish.Level / (double)Full), Height = 6, Width = 62, IsAnimated = true, VerticalAlignment = VerticalAlignment.Center };
        // The resource key is the tone's name in small letters, bound so that the colour follows
        // when the resource changes.
        bar[!RatioBar.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension($"{tone}".ToLowerInvariant());
        bar[!RatioBar.BackgroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("s3");
        TextBlock figure = new() { Text = Figures.Whole(Math.Min(wish.Level, Full)), Classes = { "number" }, FontWeight = Avalonia.Media.FontWeight.Bold, Width = 34 };
        DockPanel line = new()
        {
            Height = 30,
            Children = { figure, bar, new Icon { Kind = wish.GetIcon(), Size = 18, Margin = new(0, 0, 10, 0), VerticalAlignment = VerticalAlignment.Center }, new TextBlock { Text = GetString(Labels[wish.Kind]), VerticalAlignment = VerticalAlignment.Center } },
        };
        figure.VerticalAlignment = VerticalAlignment.Center;
        // A DockPanel places its children in their order: the figure takes the right edge, the bar
        // comes to its left, and the last child, the name, fills what remains.
        DockPanel.SetDock(figure, Dock.Right);
        DockPanel.SetDock(bar, Dock.Right);
        return line;
    }
}
