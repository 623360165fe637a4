namespace Vexa.Desktop.Framework;

/// <summary>The player has decided already: the season is closed without another question.</summary>
public sealed record EndSeasonArgs(SeasonChoices Choices) : INavigationArgs;
