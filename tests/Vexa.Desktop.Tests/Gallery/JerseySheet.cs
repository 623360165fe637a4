/*
 * Shows a jersey for each club, in one row at size 180 and one at 48.
 */
namespace Vexa.Desktop.Tests.Gallery;

public sealed class JerseySheet() : ArtSheet(Row(Kits, 180), Row(Kits, 48))
{
    /// <summary>
    /// The remainder runs from 0 to PatternCount inclusive. Numbers stay below 100: club 15 gets
    /// 105 % 100 = 5.
    /// </summary>
    private static readonly Picture[] Kits =
    [
        .. Clubs.Select((club, i) => new JerseyPicture(club.Emblem.First, Tones.Paper, club.Emblem.Second, i % (JerseyPicture.PatternCount + 1)) { Word = club.City, Number = i * 7 % 100 }),
    ];
}
