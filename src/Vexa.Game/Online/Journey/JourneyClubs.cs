namespace Vexa.Game.Online;

/// <summary>The clubs of the regatta, and what training costs there.</summary>
public sealed class JourneyClubs
{
    public List<JourneyTeam> ListTeams { get; init; } = [];

    public List<JourneyPricingUpdate> ListPrices { get; init; } = [];
}
