namespace Vexa.Desktop.Art;

/// <summary>One thing that can be changed about a face, with all that it can be changed to.</summary>
/// <param name="LabelKey">Its name in the string tables.</param>
/// <param name="GetVariants">The same face in every variant, the present one among them.</param>
internal sealed record FaceFeature(string LabelKey, Func<Face, IEnumerable<Face>> GetVariants)
{
    private static IReadOnlyList<FaceFeature> All { get; } = CreateAll(PortraitArt.Instance);

    /// <summary>What can be chosen for such a face: a woman has no beard.</summary>
    public static IReadOnlyList<FaceFeature> For(Face face) => [.. All.Where(feature => feature.GetVariants(face).Skip(1).Any())];

    private static FaceFeature[] CreateAll(PortraitArt art) =>
    [
        new("face_skin", face => art.Skins.Select((_, skin) => face with { Skin = skin })),
        new("face_hair", face => art.Hair.Where(style => style.Value.Sex.Contains(face.IsFemale ? 'f' : 'm')).Select(style => face with { Hair = style.Key })),
        new("face_hair_color", face => art.HairColors.Keys.Select(color => face with { HairColor = color })),
        new("face_head", face => art.Heads.Keys.SelectMany(head => new[] { -0.06, 0, 0.06 }.Select(jaw => face with { Head = head, Jaw = jaw }))),
        new("face_eyes", face => art.Eyes.Keys.Select(eyes => face with { Eyes = eyes })),
        new("face_eye_color", face => art.EyeColors.Keys.Select(color => face with { EyeColor = color })),
        new("face_brows", face => art.Brows.Keys.Select(brows => face with { Brows = brows })),
        new("face_nose", face => art.Noses.Keys.Select(nose => face with { Nose = nose })),
        new("face_expression", face => art.Mouths.Keys.Select(mouth => face with { Mouth = mouth })),
        new("face_beard", face => art.Beards.Keys.Prepend(null).Where(beard => beard is null || !face.IsFemale).Select(beard => face with { Beard = beard })),
        new("face_glasses", face => art.Glasses.Keys.Prepend(null).Select(glasses => face with { Glasses = glasses })),
        new("face_extras", face => new[] { false, true }.SelectMany(band => new[] { false, true }.Select(rings => face with { HasHeadband = band, HasEarrings = rings }))),
        new("face_pose", face => new[] { -1.0, -0.5, 0, 0.5, 1 }.SelectMany(turn => new[] { -4.0, 0, 4 }.Select(tilt => face with { Turn = turn, Tilt = tilt }))),
    ];
}
