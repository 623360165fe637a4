namespace Vexa.Game.Online;

/// <summary>
/// How good the coach's league is. One of known players is better than one of drawn players, and each changes with the years: who is made for a coach
/// by hand has to keep up with it.
/// </summary>
internal static class LeagueLevel
{
    /// <summary>What the starters are rated in a league whose average club wins half of its matches against a strength of 57.</summary>
    private const int UsualShooting = 64;

    /// <summary>By how much the strength of an average club lies above the usual one, or below. It goes with how well the starters shoot.</summary>
    public static double GetLead() => BasketballDataContainer.Instance.GetSeason() is { } season
        ? season.ListTeams.OfType<BasketballTeam>().SelectMany(club => club.GetStarters()).Select(player => player.GetTrainedShooting()).DefaultIfEmpty(UsualShooting).Average() - UsualShooting
        : 0;
}
