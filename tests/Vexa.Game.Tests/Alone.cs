namespace Vexa.Game.Tests;

/// <summary>For tests that measure what the whole program does: nothing else runs beside them.</summary>
[CollectionDefinition(nameof(Alone), DisableParallelization = true)]
public sealed class Alone;
