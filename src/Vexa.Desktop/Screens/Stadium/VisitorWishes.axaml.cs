using Avalonia.Controls;
using Avalonia.Layout;
using Material.Icons;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>How far the arena gives its visitors what they came for, and what one of them says about it.</summary>
public sealed partial class VisitorWishes : CalvornComponent
{
    private const int Full = 100;
    private const int VisitorFaces = 12;

    public VisitorWishes() => InitializeComponent();

    public void Show(Stadium stadium, StadiumPopulationMetadata tourists)
    {
        Wishes.Children.Clear();
        Add("stadium_wish_food", MaterialIconKind.SilverwareForkKnife, tourists.GetFoodNeedLevel(stadium));
        Add("stadium_wish_shops", MaterialIconKind.ShoppingOutline, tourists.GetShopNeedLevel(stadium));
        Add("stadium_wish_sights", MaterialIconKind.Pillar, tourists.GetMonumentsNeedLevel(stadium));
        Add("stadium_wish_events", MaterialIconKind.Music, stadium.Tourists.EventNeed);
        Remark.Text = $"\"{tourists.GetRemark(stadium)}\"";
        int face = KeyedChoice.Pick(Remark.Text, "visitor", VisitorFaces);
        Visitor.LoadDefaultAvatar($"default/npc_portrait_{(face % 2 == 0 ? "fe" : "")}male_{1 + face / 2}");
    }

    /// <summary>More than they want is as good as all.</summary>
    private void Add(string label, MaterialIconKind icon, int level)
    {
        Tone tone = ToneExtensions.OfRating(Math.Min(level, Full - 1), over100: true);
        CorgiProgressBar bar = new() { Ratio = Math.Min(1, level / (double)Full), Height = 6, Width = 62, IsAnimated = true, VerticalAlignment = VerticalAlignment.Center };
        bar[!CorgiProgressBar.ForegroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension($"{tone}".ToLowerInvariant());
        bar[!CorgiProgressBar.BackgroundProperty] = new Avalonia.Markup.Xaml.MarkupExtensions.DynamicResourceExtension("s3");
        TextBlock figure = new() { Text = Figures.Whole(Math.Min(level, Full)), Classes = { "number" }, FontWeight = Avalonia.Media.FontWeight.Bold, Width = 34 };
        DockPanel line = new()
        {
            Height = 30,
            Children = { figure, bar, new Icon { Kind = icon, Size = 18, Margin = new(0, 0, 10, 0), VerticalAlignment = VerticalAlignment.Center }, new TextBlock { Text = GetString(label), VerticalAlignment = VerticalAlignment.Center } },
        };
        figure.VerticalAlignment = VerticalAlignment.Center;
        DockPanel.SetDock(figure, Dock.Right);
        DockPanel.SetDock(bar, Dock.Right);
        Wishes.Children.Add(line);
    }
}
