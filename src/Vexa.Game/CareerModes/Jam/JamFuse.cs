namespace Vexa.Game.CareerModes;

/// <summary>A rule of the whole league that a jam coach may switch once his team has earned it.</summary>
public sealed class JamFuse
{
    private const int AllStars = 5;
    private const int RookiesOfTheYear = 5;

    private readonly Func<BasketballTeam, int> count;
    private readonly Func<SeasonConfig, bool> read;
    private readonly Action<SeasonConfig, bool> write;

    private JamFuse(string titleKey, string conditionKey, int needed, Func<BasketballTeam, int> count, Func<SeasonConfig, bool> read, Action<SeasonConfig, bool> write)
    {
        (TitleKey, ConditionKey, Needed, this.count, this.read, this.write) = (titleKey, conditionKey, needed, count, read, write);
    }

    public static IReadOnlyList<JamFuse> All { get; } =
    [
        new("saga_modifiers_steals", "jam_config_steals_condition", AllStars, team => team.ListPlayers.Count(player => player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR),
            config => config.IsSuperStealEnabled, (config, isOn) => config.IsSuperStealEnabled = isOn),
        new("saga_modifiers_blocks", "jam_config_blocks_condition", 1, team => team.ListPlayers.Count(player => player.listTitles.Contains(BasketballPlayer.TITLE_DEFENDER_YEAR)),
            config => config.IsSuperBlockEnabled, (config, isOn) => config.IsSuperBlockEnabled = isOn),
        new("saga_modifiers_super_legend", "jam_config_super_legend_condition", 1, team => team.ListPlayers.Count(player => player.IsMvp()),
            config => config.IsSuperLegendsMode, (config, isOn) => config.IsSuperLegendsMode = isOn),
        new("jam_config_extended_rookie_title", "jam_config_extended_rookie_condition", RookiesOfTheYear, team => team.RookieYearCount,
            config => config.AreLongRookieContractsEnabled, (config, isOn) => config.AreLongRookieContractsEnabled = isOn),
    ];

    public string TitleKey { get; }

    /// <summary>The text that says what the team needs for it.</summary>
    public string ConditionKey { get; }

    /// <summary>How many of what its condition names the team must have.</summary>
    public int Needed { get; }

    public int Count(BasketballTeam team) => count(team);

    public bool IsFree(BasketballTeam team) => count(team) >= Needed;

    public bool IsOn(BasketballSeason season) => read(season.GetSeasonConfig());

    public void Switch(BasketballSeason season, bool isOn)
    {
        write(season.GetSeasonConfig(), isOn);
        BasketballDataContainer.Instance.SaveSeason(season, false);
    }
}
