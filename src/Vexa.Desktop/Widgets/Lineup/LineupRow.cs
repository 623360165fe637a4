namespace Vexa.Desktop.Widgets;

/// <summary>A player in a list of players: a lineup, the free agents, a trade.</summary>
/// <param name="Columns">The five figures or grades.</param>
public sealed record LineupRow(string PlayerId, string Name, int Position, Picture Portrait, string[] Columns, int Energy, int Morale) : ListRow<LineupCell>
{
    /// <summary>The button at the end of a row.</summary>
    public enum RowButton
    {
        None,
        Swap,
        Clear,
    }

    public string Rating { get; init; } = "";

    /// <summary>Why there is no figure.</summary>
    public string? RatingHint { get; init; }

    /// <summary>A wide list has room for it.</summary>
    public bool HasRating { get; init; }

    public int Age { get; init; }

    /// <summary>Age, injury or contract.</summary>
    public string Details { get; init; } = "";

    /// <summary>The details are a warning: he is injured, or his contract ends soon.</summary>
    public bool HasWarning { get; init; }

    /// <summary>The columns hold figures, not grades.</summary>
    public bool HasFigures { get; init; }

    public RowButton Button { get; init; }

    public bool CanSwap => Button == RowButton.Swap;

    public bool CanClear => Button == RowButton.Clear;

    /// <summary>The name on his back.</summary>
    public string LastName => Name[(Name.LastIndexOf(' ') + 1)..];

    /// <param name="isRosterMode">The details are his contract, or what he asks for one.</param>
    public static LineupRow Of(
        BasketballPlayer player,
        SportsTeam? team,
        StatsDisplay display,
        GlobalPlayerProfile profile,
        RowButton button = RowButton.None,
        bool isRosterMode = false)
    {
        bool expires = isRosterMode && player.LeavesInSummer();
        return new LineupRow(
            player.Id, player.Name, player.Position, TeamUiUtils.GetPortrait(player, team), LineupColumns.GetValues(display, profile, player), player.Energy, player.Morale)
        {
            Rating = player.GetFormattedRating(),
            RatingHint = ExplainRating(player),
            HasRating = isRosterMode,
            Age = player.Age,
            Details = isRosterMode ? DescribeContract(player) : DescribeCondition(player),
            HasWarning = expires || (!isRosterMode && player.IsInjured()),
            HasFigures = display == StatsDisplay.GeneralStats,
            Button = button,
        };
    }

    /// <summary>Why a rookie has none.</summary>
    public static string? ExplainRating(BasketballPlayer player) =>
        player.PlayerLevel == SportsPlayer.PlayerLevelRookie ? TranslationService.Instance.GetString("lineup_rookie_rating") : null;

    /// <summary>What he earns and for how long, or what he asks for.</summary>
    public static string DescribeContract(BasketballPlayer player)
    {
        TranslationService texts = TranslationService.Instance;
        return player.CurrentContract switch
        {
            null => texts.GetString("roster_asks_for", player.GetAskedPrice()),
            { } contract when PlayerMeasure.Salary.GetValue(player) is > 0 and var salary =>
                texts.GetString("roster_player_name_formatter", salary, DescribeLength(contract).LcFirst()),
            { } contract => texts.GetString("roster_minimum_formatter", DescribeLength(contract).LcFirst()),
        };
    }

    /// <summary>How long a contract lasts from today, with the extension that follows it.</summary>
    public static string DescribeLength(SportsContract contract, SportsContract? extension = null) =>
        (Career.Season?.CountSeasonsLeft(contract) ?? contract.RemainingDuration) + (extension?.Duration ?? 0) is > 0 and var years
            ? Figures.Years(years)
            : TranslationService.Instance.GetString("contract_duration_expire_soon");

    private static string DescribeCondition(BasketballPlayer player) => player.IsInjured()
        ? TranslationService.Instance.GetString("status_injured", Figures.Days(player.InjuryDays))
        : TranslationService.Instance.GetString("lineup_player_age", player.Age);
}
