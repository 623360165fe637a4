/*
 * Draws the clubs' emblems in four rows, at sizes 120, 48, 32 and 20.
 */
namespace Vexa.Desktop.Tests.Gallery;

public sealed class EmblemSheet() : ArtSheet(new[] { 120, 48, 32, 20 }.Select(size => Row(Clubs.Select(club => new EmblemPicture(club.Emblem)), size)));
