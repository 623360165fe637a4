using Avalonia.Media;

namespace Vexa.Desktop.Art;

/// <summary>The six colours of a shoe, in the order in which designed shoes keep them.</summary>
public sealed record ShoeColors(Color Laces, Color Upper, Color Stripe, Color Toe, Color Midsole, Color Sole)
{
    /// <summary>Laces on a ground of their own colour need a shadow.</summary>
    private const double LacesShade = 0.05;

    public static ShoeColors Of(MyPlayerItem shoe)
    {
        if (shoe.UseCustomColors)
        {
            return Of([.. shoe.GetCustomColors().Select(TeamUiUtils.ParseColor)]);
        }

        Color upper = TeamUiUtils.ToColor(shoe.BaseColor);
        Color toe = TeamUiUtils.ToColor(shoe.PrimaryColor);
        return new ShoeColors(Tones.Mix(upper, Colors.Black, LacesShade), upper, TeamUiUtils.ToColor(shoe.AccentColor), toe, TeamUiUtils.ToColor(shoe.BaseBottomColor), toe);
    }

    public static ShoeColors Of(IReadOnlyList<Color> parts) => new(parts[0], parts[1], parts[2], parts[3], parts[4], parts[5]);

    /// <summary>The colour that a drawing asks for by the name of a part.</summary>
    internal Color? Find(string part) => part switch
    {
        "laces" => Laces,
        "upper" => Upper,
        "stripe" => Stripe,
        "toe" => Toe,
        "midsole" => Midsole,
        "sole" => Sole,
        _ => null,
    };
}
