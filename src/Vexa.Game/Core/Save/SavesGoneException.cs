namespace Vexa.Game.Core;

/// <summary>The data folder has disappeared while the game runs, as with a drive that was unplugged. Nothing is read or written until it is back.</summary>
public sealed class SavesGoneException(string filePath)
    : SaveFileException(filePath, "reached", new DirectoryNotFoundException("The folder of all saves is missing or empty."));
