/*
 * Builds a Face from a Person by asking KeyedChoice one named question per trait, with the
 * person's key. Facts such as skin, age, sex, role and mood override or narrow these choices. Some
 * traits depend on others: the hat limits the hair, the hair can demand a beard, and the skin
 * limits the colours of hair and eyes. Renaming a question or changing its choices can therefore
 * give existing people other faces.
 */
namespace Vexa.Desktop.Art;

/// <summary>Finds the face of a person: what is known about him holds, everything else follows from his key.</summary>
public static class Casting
{
    /// <summary>
    /// Skins 0 to 3 count as dark, 4 and 5 as mixed. Complexion uses this limit too, to lighten
    /// small portraits.
    /// </summary>
    internal const int LastDarkSkin = 3;
    private const int LastMixedSkin = 5;

    /// <summary>Nobody at high school has one.</summary>
    private const int FirstBeardAge = 19;
    /// <summary>
    /// Applies instead of the beard age when the hairstyle itself calls for a beard.
    /// </summary>
    private const int FirstStubbleAge = 17;

    /// <summary>
    /// One row per range of skins: 0 to 3, 4 and 5, 6 and 7, and 8 upwards. The names must be keys
    /// of the art's hair colours, where Complexion looks them up.
    /// </summary>
    private static readonly string[][] HairColors =
    [
        ["black", "espresso"],
        ["black", "espresso", "brown"],
        ["black", "espresso", "brown", "chestnut"],
        ["espresso", "brown", "chestnut", "auburn", "ginger", "sand", "blond"],
    ];

    public static Face GetFace(Person person)
    {
        if (person.Face is { } chosen)
        {
            // A chosen face keeps its features and takes only the age, and in a low mood the
            // mouth, from the person. Without a mood the comparison is false and the chosen mouth
            // stays.
            return chosen with { Age = person.Age, Mouth = person.Mood <= Mood.Low ? GetMouth(person) : chosen.Mouth };
        }

        PortraitArt art = PortraitArt.Instance;
        (string key, bool isFemale, int age) = (person.Key, person.IsFemale, person.Age);
        int skin = person.Skin ?? KeyedChoice.Pick(key, "skin", art.Skins.Length);
        string? hat = person.Role == Role.Fan && KeyedChoice.Chance(key, "hat", 40) ? Choose("hatKind", art.Hats.Keys) : null;
        // Chosen after the hat, since hair under a hat must be low. A chef counts as covered
        // although his face carries no hat.
        string hair = GetHair(art, person, skin, hat is not null || person.Role == Role.Chef);
        return new Face
        {
            IsFemale = isFemale,
            Age = age,
            Skin = skin,
            Head = Choose("head", art.Heads.Keys),
            Nose = Choose("nose", art.Noses.Keys),
            Eyes = Choose("eyes", art.Eyes.Keys),
            EyeColor = skin <= LastMixedSkin || KeyedChoice.Chance(key, "brownEyes", 40) ? "brown" : Choose("eyeColor", art.EyeColors.Keys),
            Brows = Choose("brows", art.Brows.Keys),
            Mouth = GetMouth(person),
            Beard = isFemale ? null : GetBeard(art, key, age, art.Hair[hair].IsBearded),
            Hair = hair,
            HairColor = GetHairColor(key, age, skin),
            Hat = hat,
            Glasses = KeyedChoice.Chance(key, "glasses", GlassesPercent(person)) ? Choose("glassesKind", art.Glasses.Keys) : null,
            HasEarrings = KeyedChoice.Chance(key, "earrings", isFemale ? 45 : 12),
            HasHeadband = person is { Role: Role.Player, Age: < 40 } && KeyedChoice.Chance(key, "headband", 12),
            Width = 1 + 0.05 * Spread("width"),
            Jaw = 0.07 * Spread("jaw"),
            EyeDistance = Spread("eyeDistance"),
            EyeSize = Spread("eyeSize"),
            MouthSize = Spread("mouthSize"),
            Turn = Spread("turn"),
            Nod = Spread("nod"),
            Tilt = 4 * Spread("tilt"),
            BrowLift = 0.6 * Spread("browLift"),
        };

        string Choose(string question, IEnumerable<string> choices) => KeyedChoice.Favorite(key, question, choices);

        // Picks 0 to 40 become -1 to 1 in steps of 0.05. A pick of 30 gives 0.5, which makes a
        // Width of 1.025 or a Tilt of 2 degrees.
        double Spread(string question) => (KeyedChoice.Pick(key, question, 41) - 20) / 20.0;
    }

    /// <summary>
    /// A mood narrows the choice to its own expressions; without one all general expressions are
    /// open.
    /// </summary>
    private static string GetMouth(Person person)
    {
        PortraitArt art = PortraitArt.Instance;
        string[] expressions = person.Mood is { } mood ? art.Moods[mood] : art.Expressions;
        return expressions[KeyedChoice.Pick(person.Key, "expression", expressions.Length)];
    }

    /// <summary>
    /// A needed beard skips the question of shaving and must be a full one. At 18 a man has a beard
    /// only if his hairstyle needs it; at 20 he is otherwise shaven in 70 of 100 cases. Stubble
    /// steps in when no beard fits.
    /// </summary>
    private static string? GetBeard(PortraitArt art, string key, int age, bool isNeeded) =>
        age < (isNeeded ? FirstStubbleAge : FirstBeardAge) || !isNeeded && KeyedChoice.Chance(key, "shaven", age < 22 ? 70 : 38)
            ? null
            : KeyedChoice.Favorite(key, "beard", art.Beards.Where(beard => age >= beard.Value.MinAge && (beard.Value.IsFull || !isNeeded)).Select(beard => beard.Key).DefaultIfEmpty("stubble"));

    private static string GetHair(PortraitArt art, Person person, int skin, bool isUnderHat)
    {
        (string key, int age) = (person.Key, person.Age);
        bool isCoiled = skin <= LastDarkSkin || skin <= LastMixedSkin && KeyedChoice.Chance(key, "coils", 50);
        // The chance grows by two points a year after 30: 30 at the age of 45, and 60 from the age
        // of 60 on.
        bool isThinning = !person.IsFemale && KeyedChoice.Chance(key, "thinning", Math.Clamp((age - 30) * 2, 0, 60));
        return KeyedChoice.Favorite(key, "hair", art.Hair.Where(style => Fits(style.Value)).Select(style => style.Key));

        // A thinning head accepts only thinning styles and a full one only the others, so new art
        // needs both for the ages where thinning can occur.
        bool Fits(PortraitArt.Hairstyle style) =>
            style.Sex.Contains(person.IsFemale ? 'f' : 'm')
            && (style.Texture == "any" || style.Texture == (isCoiled ? "coil" : "soft"))
            && age >= style.MinAge && age <= style.MaxAge
            && style.IsThinning == isThinning
            && (style.IsLow || !isUnderHat);
    }

    private static string GetHairColor(string key, int age, int skin)
    {
        // People turn grey up to 11 years apart. At 50, a pick of 0 gives silver, 5 gives pepper
        // (45), and 11 leaves the natural colour (39).
        int greyAge = age - KeyedChoice.Pick(key, "grey", 12);
        return greyAge switch
        {
            >= 58 => "white",
            >= 49 => "silver",
            >= 42 => "pepper",
            _ => KeyedChoice.Favorite(key, "hairColor", HairColors[skin <= LastDarkSkin ? 0 : skin <= LastMixedSkin ? 1 : skin <= 7 ? 2 : 3]),
        };
    }

    private static int GlassesPercent(Person person) => person.Role == Role.Player ? 2 : person.Age > 44 ? 40 : 18;
}
