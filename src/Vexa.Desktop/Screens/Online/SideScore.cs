namespace Vexa.Desktop.Screens.Online;

/// <summary>How the two sides of an event stand. Nobody knows it before he has chosen his own.</summary>
/// <param name="Left">What the first side has; 0 to 0 is all that the studio tells until then.</param>
/// <param name="Right">What the other one has.</param>
public readonly record struct SideScore(int Left, int Right)
{
    public bool IsKnown => Left + Right > 0;

    /// <summary>From 0, all for the right side, to 1.</summary>
    public double Balance => IsKnown ? Left / (double)(Left + Right) : 0.5;

    /// <summary>Both figures.</summary>
    public (string Left, string Right) Texts => IsKnown ? (Figures.Grouped(Left), Figures.Grouped(Right)) : ("?", "?");

    /// <summary>Both in a line, with their names.</summary>
    public string Describe(GameControl page, string left, string right) => IsKnown ? page.GetString("live_sides", left, Texts.Left, right, Texts.Right) : page.GetString("live_sides_unknown");
}
