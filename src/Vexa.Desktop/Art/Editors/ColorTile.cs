using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Vexa.Desktop.Art;

/// <summary>A colour of a palette.</summary>
internal sealed record ColorTile(string Name, Color Color)
{
    private const double GreySaturation = 0.25;

    public IBrush Brush { get; } = new ImmutableSolidColorBrush(Color);

    /// <summary>The colours of teams, the player's own and the light ones of emblems, from grey through the rainbow.</summary>
    public static ColorTile[] ListAll() =>
    [
        .. DataContainer.Instance.GetTeamData().GetSortedListColors()
            .Select(color => new ColorTile(color.Name, TeamUiUtils.ParseColor(color.Code)))
            .Concat(EmblemArt.Instance.Seconds.Append(Tones.Paper).Select(color => new ColorTile(TeamUiUtils.GetCode(color), color)))
            .DistinctBy(tile => tile.Color)
            .OrderBy(tile => tile.Color.ToHsl() is { S: < GreySaturation } grey ? grey.L - 1 : tile.Color.ToHsl().H),
    ];
}
