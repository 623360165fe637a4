using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Screens.Online;

/// <summary>What somebody says on the front steps: his last words on paper, with a tail that points at him, those before on a dark card.</summary>
public sealed class MpChatCell : StackPanel
{
    private const double WordsSize = 16;
    private static readonly ImmutableSolidColorBrush Paper = new(Tones.Paper), Print = new(Tones.Print), Card = new(Tones.Print, 0.86);

    /// <param name="message">What was said.</param>
    /// <param name="club">The speaker's.</param>
    /// <param name="isLast">He has said nothing since.</param>
    public MpChatCell(MpChatMessage message, SportsTeam club, bool isLast)
    {
        TextBlock name = new()
        {
            Text = club.CoachName.Split(' ')[0],
            FontSize = 13,
            FontWeight = FontWeight.Bold,
            Foreground = new ImmutableSolidColorBrush(AccentColors.Of(TeamUiUtils.GetTeamColor(club), !isLast).Text),
        };
        TextBlock words = new() { Text = message.Text, FontSize = WordsSize, FontWeight = FontWeight.SemiBold, Foreground = isLast ? Print : Paper, TextWrapping = TextWrapping.Wrap };
        Children.Add(new Border
        {
            Background = isLast ? Paper : Card,
            CornerRadius = new CornerRadius(14),
            Padding = new Thickness(16, 11),
            Child = new StackPanel { Spacing = 2, Children = { name, words } },
        });
        if (isLast)
        {
            Children.Add(new Polygon { Points = [new Point(0, 0), new Point(24, 0), new Point(13, 20)], Fill = Paper, HorizontalAlignment = HorizontalAlignment.Center, Margin = new Thickness(0, -1, 0, 0) });
        }
    }
}
