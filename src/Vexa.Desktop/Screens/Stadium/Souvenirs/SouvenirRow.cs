namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>A trophy from which a monument can be built.</summary>
/// <param name="Souvenir">The trophy itself.</param>
/// <param name="Picture">What it looks like.</param>
/// <param name="Title">What was won.</param>
/// <param name="Honoree">Who won it.</param>
/// <param name="Year">The season, as it is counted.</param>
/// <param name="Color">Of the trophy's kind, for a line at its edge.</param>
public sealed record SouvenirRow(Souvenir Souvenir, Picture Picture, string Title, string Honoree, string Year, Avalonia.Media.IBrush Color) : ListRow<SouvenirCell>;
