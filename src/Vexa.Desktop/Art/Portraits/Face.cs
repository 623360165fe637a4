namespace Vexa.Desktop.Art;

/// <summary>What a person's head looks like: the parts by name, and how they are shaped and turned.</summary>
public sealed record Face
{
    public bool IsFemale { get; init; }
    public int Age { get; init; }

    /// <summary>From 0, the darkest, to 9.</summary>
    public int Skin { get; init; }

    public required string Head { get; init; }
    public required string Nose { get; init; }
    public required string Eyes { get; init; }
    public required string EyeColor { get; init; }
    public required string Brows { get; init; }
    public required string Mouth { get; init; }

    /// <summary>Nothing for a shaven face.</summary>
    public string? Beard { get; init; }

    public required string Hair { get; init; }
    public required string HairColor { get; init; }
    public string? Glasses { get; init; }
    public string? Hat { get; init; }
    public bool HasEarrings { get; init; }
    public bool HasHeadband { get; init; }

    /// <summary>1 for a head as wide as it was drawn.</summary>
    public double Width { get; init; } = 1;

    /// <summary>How much wider or narrower the jaw is than the head.</summary>
    public double Jaw { get; init; }

    /// <summary>How far apart the eyes are, from -1 to 1; likewise the size of eyes and mouth.</summary>
    public double EyeDistance { get; init; }

    public double EyeSize { get; init; }
    public double MouthSize { get; init; }

    /// <summary>Where the person looks: -1 to the left, 1 to the right, and -1 up to 1 down.</summary>
    public double Turn { get; init; }

    public double Nod { get; init; }

    /// <summary>In degrees.</summary>
    public double Tilt { get; init; }

    /// <summary>How far the brows are raised, from -1 to 1.</summary>
    public double BrowLift { get; init; }
}
