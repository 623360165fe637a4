namespace Vexa.Game.LifeSim;

/// <summary>Something that a player may say when the coach talks with him.</summary>
public sealed record NpcMessage(string Message);
