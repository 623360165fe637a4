namespace Vexa.Game.League;

/// <summary>Everything that the player has chosen for a new career: his club, himself, the rules and perhaps a scenario.</summary>
public sealed record CareerPlan
{
    /// <summary>The club's, which also gives its coach his face.</summary>
    public string TeamId { get; init; } = RandomExtension.GenerateId();

    public required City City { get; init; }

    public string TeamName { get; init; } = "";

    public string CoachName { get; init; } = "";

    /// <summary>Nothing leaves it to the name.</summary>
    public bool? IsCoachWoman { get; init; }

    public required CareerRules Rules { get; init; }

    /// <summary>The next three count only for a city that the player names himself.</summary>
    public string CustomCityName { get; init; } = "";

    public string? CustomLogo { get; init; }

    public int CustomConference { get; init; }

    /// <summary>The colour that the player prefers to the city's own.</summary>
    public TeamColor? CustomColor { get; init; }

    public Scenario? Scenario { get; init; }

    /// <summary>The user-made league of the scenario.</summary>
    public ScenarioMod? Mod { get; init; }

    /// <summary>Most scenarios bring rules of their own; the player's then count for nothing.</summary>
    public bool AreRulesFree => Scenario is null || Scenario.SeasonConfig.CanConfigureSave;

    /// <summary>The mode that the career will have: a scenario may demand the challenge.</summary>
    public GameMode Mode => Scenario is { SeasonConfig.IsChallengeMode: true } ? GameMode.CHALLENGE : Rules.Mode;

    /// <summary>The first thing that keeps the career from starting, as the key of a text that tells the player; nothing when all is well.</summary>
    public string? FindError() =>
        FindClubError() ?? (AreRulesFree && Rules.IsGodMode && !CareerMode.Of(Rules.Mode).AllowsGodMode ? "create_team_error_my_player_god" : null);

    /// <summary>The same, as long as the kind of career is still open.</summary>
    public string? FindClubError()
    {
        if (string.IsNullOrWhiteSpace(TeamName) || TeamName is SportsTeam.FreeAgentsName or SportsTeam.SpecialTeamName)
        {
            return "create_team_error_name";
        }

        if (string.IsNullOrWhiteSpace(CoachName))
        {
            return "create_team_error_coach";
        }

        if (City.IsCustom() && CustomCityName.Length == 0)
        {
            return "create_team_error_city";
        }

        return City.IsCustom() && CustomLogo is null ? "create_team_error_logo" : null;
    }

    public BasketballTeam CreateTeam() => new(City.IsCustom() ? CustomCityName : City.Name, TeamName, CustomColor?.Code ?? City.Color)
    {
        Id = TeamId,
        CoachName = CoachName,
        Logo = City.IsCustom() ? CustomLogo ?? City.Logo : City.Logo,
        Conference = City.IsCustom() ? CustomConference : City.Conference,
        // Whoever takes the name that is proposed has chosen none.
        HasChosenName = TeamName != CareerIdeas.GetTeamName(City, Mode),
    };
}
