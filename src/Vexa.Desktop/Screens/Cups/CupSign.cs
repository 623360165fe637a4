/*
 * Draws a team as a square sign of a given size: its flag cropped to a circle within a white ring,
 * or its logo without one if no flag is found. Show may be called again on the same sign, since it
 * resets size, background, padding and child.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Vexa.Desktop.Screens.Cups;

/// <summary>What a team of a cup is known by: its emblem, or a nation's flag in a roundel.</summary>
public sealed class CupSign : Border
{
    private const double FlagWidth = 1.5;
    private const double FlagOffset = -0.25;
    private const double Ring = 4;

    public void Show(SportsTeam team, double size)
    {
        (Width, Height) = (size, size);
        (CornerRadius, Background, Padding) = (new CornerRadius(size / 2), null, default);
        if (Nations.FindFlag(team) is not { } flag)
        {
            Child = new PictureView { Source = TeamUiUtils.GetTeamLogo(team) };
            return;
        }

        (Background, Padding) = (Brushes.White, new Thickness(Ring));
        // At size 108 the circle is 100 across. The flag is then 150 by 100 and moved 25 to the
        // left, so its middle shows.
        double inner = size - 2 * Ring;
        Child = new Border
        {
            CornerRadius = new CornerRadius(inner / 2),
            ClipToBounds = true,
            Child = new Canvas { Children = { new PictureView { Source = flag, Width = inner * FlagWidth, Height = inner, Margin = new Thickness(inner * FlagOffset, 0, 0, 0) } } },
        };
    }
}
