using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Vexa.Desktop.Screens.Players;

/// <summary>Whose page it is, on the band: his face, cut off by its edge, his name, and what the page is about.</summary>
public sealed class PlayerBand : Panel
{
    private const double FaceSize = 108;

    private readonly AvatarView face = new() { Width = FaceSize, Height = FaceSize, HasGround = false, VerticalAlignment = VerticalAlignment.Bottom };
    private readonly NameText name = new() { Classes = { "title" } };
    private readonly NameText line = new();

    public PlayerBand()
    {
        StackPanel words = new() { VerticalAlignment = VerticalAlignment.Center, Children = { name, line } };
        Grid.SetColumn(words, 1);
        Children.Add(new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*"), ColumnSpacing = 16, Children = { face, words }, ClipToBounds = false });
    }

    public void Show(BasketballPlayer player, BasketballTeam? team, string subtitle)
    {
        face.SetPlayer(player, team);
        (name.Text, line.Text) = (player.Name, subtitle);
    }

    /// <summary>The band decides how much of him there is to see.</summary>
    protected override Size MeasureOverride(Size availableSize)
    {
        Size wanted = base.MeasureOverride(availableSize);
        return double.IsInfinity(availableSize.Height) ? wanted : wanted.WithHeight(Math.Min(wanted.Height, availableSize.Height));
    }
}
