namespace Vexa.Game.Core;

/// <summary>Another running game plays the careers of this folder.</summary>
public sealed class SavesInUseException(string folderPath, Exception reason) : SaveFileException(folderPath, "used", reason);
