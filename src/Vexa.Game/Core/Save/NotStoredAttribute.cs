namespace Vexa.Game.Core;

/// <summary>Keeps a member out of the save files; its owner rebuilds it after reading. On a property it holds for the value behind it.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotStoredAttribute : Attribute;
