namespace Vexa.Desktop.Screens.More;

/// <summary>A line of the book's contents: a page, or, without one, the heading of its section.</summary>
public sealed record HelpRow(string Title, HelpMessage? Message)
{
    public bool IsHeading => Message is null;

    public bool IsPage => Message is not null;

    /// <summary>What a screen reader says.</summary>
    public override string ToString() => Title;
}
