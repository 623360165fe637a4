namespace Vexa.Game.Core;

/// <summary>Marks what answers neutrally until the feature behind it exists.</summary>
[AttributeUsage(AttributeTargets.All, Inherited = false)]
public sealed class NotBuiltYetAttribute : Attribute;
