namespace Vexa.Desktop.Screens.Start;

/// <summary>A rule of the new league that can be switched on and off; some modes settle it themselves.</summary>
/// <param name="Key">The end of the keys of its texts.</param>
/// <param name="Thing">The drawing that stands for it.</param>
/// <param name="ClosesStreet">Nobody else plays by it: a club that does meets no others, and is compared with none.</param>
public sealed record LeagueRule(string Key, string Thing, Func<CareerRules, bool> IsOn, Action<CareerRules, bool> Switch, Func<CareerMode, bool?>? Demand = null, bool ClosesStreet = false)
{
    /// <summary>In the order in which they are offered.</summary>
    public static readonly IReadOnlyList<LeagueRule> All =
    [
        new("women", "gear.headband", rules => rules.IsWomenLeague, (rules, isOn) => rules.IsWomenLeague = isOn),
        new("random_rosters", "goods.card", rules => rules.AreRostersRandom, (rules, isOn) => rules.AreRostersRandom = isOn, mode => mode.Demands.RandomRosters),
        new("fantasy_draft", "hint.hat", rules => rules.HasFantasyDraft, (rules, isOn) => rules.HasFantasyDraft = isOn),
        new("short_season", "hint.clock", rules => rules.IsShortSeason, (rules, isOn) => rules.IsShortSeason = isOn, mode => mode.Demands.ShortSeason, ClosesStreet: true),
        new("small_league", "hint.cups", rules => rules.Is16TeamsLeague, (rules, isOn) => rules.Is16TeamsLeague = isOn, ClosesStreet: true),
        // There are no long injuries without injuries.
        new("injuries", "hint.plasters", rules => rules.AreInjuriesEnabled, (rules, isOn) => (rules.AreInjuriesEnabled, rules.AreHardInjuriesEnabled) = (isOn, isOn && rules.AreHardInjuriesEnabled), mode => mode.Demands.Injuries),
        new("hard_injuries", "bench.crutches", rules => rules.AreHardInjuriesEnabled, (rules, isOn) => (rules.AreHardInjuriesEnabled, rules.AreInjuriesEnabled) = (isOn, isOn || rules.AreInjuriesEnabled), mode => mode.Demands.HardInjuries),
        new("skills", "item.jar", rules => rules.AreSkillsForced, (rules, isOn) => rules.AreSkillsForced = isOn, mode => mode.HasSkills ? true : null, ClosesStreet: true),
        new("god_mode", "bench.pig", rules => rules.IsGodMode, (rules, isOn) => rules.IsGodMode = isOn, ClosesStreet: true),
    ];

    public string Name => TranslationService.Instance.GetString($"create_team_option_{Key}");

    public string Explain(CareerMode mode) => Explain(TranslationService.Instance.GetString($"create_team_option_{Key}_details"), mode, ClosesStreet && Demand?.Invoke(mode) is null);

    /// <summary>What a choice does, and what it closes. One player's career meets others by its own rules.</summary>
    public static string Explain(string details, CareerMode mode, bool closesStreet) =>
        closesStreet && mode.LeadsTeam ? $"{details} {TranslationService.Instance.GetString("create_team_closes_street")}" : details;

    /// <summary>The names of those that are on.</summary>
    /// <param name="except">The key of one that is told elsewhere.</param>
    public static List<string> DescribeOptions(CareerRules rules, string except) =>
        [.. All.Where(rule => rule.Key != except && rule.IsOn(rules)).Select(rule => rule.Name)];

    /// <summary>What a mode settles, whatever is switched here; nothing when it leaves all rules alone.</summary>
    public static string? DescribeDemands(CareerMode mode)
    {
        string?[] demands = [Describe("create_team_demands", true), Describe("create_team_demands_not", false)];
        return demands.Any(text => text is not null) ? string.Join(Environment.NewLine, demands.OfType<string>()) : null;

        string? Describe(string key, bool isOn)
        {
            IEnumerable<string> keys = All.Where(rule => rule.Demand?.Invoke(mode) == isOn).Select(rule => rule.Key);
            List<string> names = [.. (isOn ? keys : keys.Concat(ListClosed(mode))).Select(name => TranslationService.Instance.GetString($"create_team_demand_{name}"))];
            return names.Count == 0 ? null : TranslationService.Instance.GetString(key, string.Join(", ", names));
        }
    }

    /// <summary>Where a coach meets others, and this mode doesn't let him. One player's career is asked about that when it begins.</summary>
    private static IEnumerable<string> ListClosed(CareerMode mode)
    {
        if (mode is { LeadsTeam: true, CanMeetOthers: false })
        {
            yield return "online";
        }

        if (!mode.IsRanked)
        {
            yield return "leaderboards";
        }
    }
}
