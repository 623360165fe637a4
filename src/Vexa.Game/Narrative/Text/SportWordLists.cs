namespace Vexa.Game.Narrative;

/// <summary>By the sport's name: the words that give a text away as being about it. Some belong to several sports.</summary>
public sealed class SportWordLists : Dictionary<string, List<string>>;
