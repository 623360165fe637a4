namespace Vexa.Game.CareerModes;

/// <summary>Somebody well known who has become a fan of the franchise player.</summary>
public sealed class MyPlayerFamousFan : GenericNpc;
