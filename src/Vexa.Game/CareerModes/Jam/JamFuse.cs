namespace Vexa.Game.CareerModes;

/// <summary>A rule of his games, or of the draft, that a jam coach may switch once his team has earned it.</summary>
/// <param name="ConditionKey">The text that says what the team needs for it.</param>
/// <param name="Needed">How many of that.</param>
/// <param name="Count">How many the team has.</param>
public sealed record JamFuse(
    string TitleKey,
    string ConditionKey,
    int Needed,
    Func<BasketballTeam, int> Count,
    Func<SeasonConfig, bool> Read,
    Action<SeasonConfig, bool> Write)
{
    public static IReadOnlyList<JamFuse> All { get; } =
    [
        new(
            "saga_modifiers_steals",
            "jam_config_steals_condition",
            Needed: 5,
            team => team.ListPlayers.Count(player => player.PlayerLevel == SportsPlayer.PlayerLevelAllStar),
            config => config.IsSuperStealEnabled,
            (config, isOn) => config.IsSuperStealEnabled = isOn),
        new(
            "saga_modifiers_blocks",
            "jam_config_blocks_condition",
            Needed: 1,
            team => team.ListPlayers.Count(player => player.ListTitles.Contains(BasketballPlayer.TitleDefenderYear)),
            config => config.IsSuperBlockEnabled,
            (config, isOn) => config.IsSuperBlockEnabled = isOn),
        new(
            "saga_modifiers_super_legend",
            "jam_config_super_legend_condition",
            Needed: 1,
            team => team.ListPlayers.Count(player => player.IsMvp()),
            config => config.IsSuperLegendsMode,
            (config, isOn) => config.IsSuperLegendsMode = isOn),
        new(
            "jam_config_extended_rookie_title",
            "jam_config_extended_rookie_condition",
            Needed: 5,
            team => team.RookieYearCount,
            config => config.AreLongRookieContractsEnabled,
            (config, isOn) => config.AreLongRookieContractsEnabled = isOn),
    ];

    public bool IsFree(BasketballTeam team) => Count(team) >= Needed;

    public bool IsOn(BasketballSeason season) => Read(season.GetSeasonConfig());

    /// <summary>A rule that was switched on in better days can still be switched off.</summary>
    public bool CanSwitch(BasketballSeason season, BasketballTeam team) => IsOn(season) || IsFree(team);

    public void Switch(BasketballSeason season, bool isOn)
    {
        Write(season.GetSeasonConfig(), isOn);
        BasketballDataContainer.Instance.SaveSeason(season, false);
    }
}
