namespace Vexa.Game.Tests.Data;

/// <summary>What the game does with the templates of one place before the player reads them.</summary>
/// <param name="Names">The tokens that are filled in before the text is expanded, separated by blanks.</param>
internal sealed record TextPlace(string Names = "")
{
    /// <summary>The choices are made before any name is filled in, so that a name may stand inside one.</summary>
    public bool AreChoicesFirst { get; init; }

    /// <summary>The tokens that are filled in once the text is expanded.</summary>
    public string LateNames { get; init; } = "";

    /// <summary>UHEA, HEA, UOWN, OWN and HER speak of somebody.</summary>
    public bool HasGenderWords { get; init; }

    /// <summary>How many gaps, written {0}, {1} and so on, are filled.</summary>
    public int Gaps { get; init; }

    /// <summary>False for titles, subjects and senders, which are shown as they stand.</summary>
    public bool IsExpanded { get; init; } = true;

    /// <summary>Stands between the alternatives of a choice.</summary>
    public char Separator { get; init; } = '|';
}
