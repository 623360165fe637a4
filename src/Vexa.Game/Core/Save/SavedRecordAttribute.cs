namespace Vexa.Game.Core;

/// <summary>
/// Marks a record that the save store may write and read. Only records marked so are ever built from a file.
/// Every instance field is stored, private ones and those behind properties included, unless marked <see cref="NotStoredAttribute"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Enum | AttributeTargets.Struct, Inherited = false)]
public sealed class SavedRecordAttribute : Attribute;
