namespace Vexa.Desktop.Screens.Online;

/// <summary>An event that runs this week, as its train stands in the station.</summary>
/// <param name="Name">As the player reads it.</param>
/// <param name="Train">How it looks.</param>
/// <param name="End">In milliseconds since 1970.</param>
/// <param name="Text">What it is about.</param>
/// <param name="Screen">Where it leads.</param>
/// <param name="Facts">How the player stands in it: figures with their captions.</param>
internal sealed record Departure(string Name, TrainPicture Train, double End, string Text, Type Screen, params (string Value, string Caption)[] Facts)
{
    public INavigationArgs? Args { get; init; }

    /// <summary>Reported when somebody gets on.</summary>
    public string? EventName { get; init; }
}
