namespace Vexa.Game.League;

/// <summary>A figure by which players of the league are measured against each other.</summary>
/// <param name="Key">The key of its name.</param>
public sealed record PlayerMeasure(string Key, Func<BasketballPlayer, double> GetValue)
{
    public static PlayerMeasure Points { get; } = new("lineup_ppg", player => player.GetRegularSeason().GetPtsPerGame());

    public static PlayerMeasure Threes { get; } = new("lineup_3fg", player => player.GetRegularSeason().Get3FieldGoalPercentage());

    public static PlayerMeasure Rebounds { get; } = new("lineup_rpg", player => player.GetRegularSeason().GetReboundsPerGame());

    public static PlayerMeasure Assists { get; } = new("lineup_apg", player => player.GetRegularSeason().GetAssistsPerGame());

    /// <summary>The five ratings of a card, which are known before his first game.</summary>
    public static IReadOnlyList<PlayerMeasure> Skills { get; } =
    [
        .. new[] { "draft_shooting", "draft_3shooting", "draft_rebounds", "draft_passing", "draft_defense" }
            .Select((key, skill) => new PlayerMeasure(key, player => BasketballRatingHelper.ListRatings(player)[skill])),
    ];

    public static PlayerMeasure Defense { get; } = Skills[^1];

    /// <summary>0 for the minimum. Of a free agent it is what he asks for, of the franchise player what he has signed for himself.</summary>
    public static PlayerMeasure Salary { get; } = new("player_salary", player =>
        Career.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayer() is { } own && own.PlayerId == player.Id
            ? own.CurrentContractPrice
            : player.CurrentContract?.Money ?? player.GetAskedPrice());

    /// <summary>What a season's averages say at a glance.</summary>
    public static IReadOnlyList<PlayerMeasure> Balance { get; } = [Points, Threes, Rebounds, Assists];

    public static PlayerMeasure Wins { get; } = new("player_details_advanced_war", player => player.GetSeasonWar());

    /// <summary>The lowest and the highest value in the league.</summary>
    public (double Least, double Most) GetRange(BasketballSeason season)
    {
        List<double> values = season.GetAllListPlayers().ConvertAll(player => GetValue(player));
        return values.Count == 0 ? default : (values.Min(), values.Max());
    }
}
