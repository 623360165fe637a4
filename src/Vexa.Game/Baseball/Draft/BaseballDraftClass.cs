/*
 * Keeps a year's prospects in two lists, batters and pitchers, and joins them when callers ask for
 * all. GeneratePlayers fills both lists from BaseballGenerator and then ranks the ids.
 * AddProspectsFromHallOfFame may add one more and has to run afterwards, because GeneratePlayers
 * replaces the lists and the ranking.
 */
namespace Vexa.Game.Baseball;

/// <summary>The year's prospects: seventy batters, thirty pitchers, and now and then a famous father's child.</summary>
[SavedRecord]
public class BaseballDraftClass : DraftClass
{
    private const int FreshBatters = 70;
    private const int FreshPitchers = 30;
    private const int ThresholdWithoutScout = 40;
    private const int FamousChildChance = 9;

    public List<BaseballBatter> ListBatters { get; private set; } = [];

    public List<BaseballPitcher> ListPitchers { get; private set; } = [];

    /// <summary>As the magazine's staff ranks them, the best first.</summary>
    public List<string> ListRankedPlayers { get; private set; } = [];

    /// <summary>Which of the two position scouts reports is up to chance.</summary>
    public override int ChanceToRevealProspect()
    {
        DraftScouts scouts = ScoutingEngine.GetInstance().GetDraftScouts();
        // The skill is null when the chosen scout is missing; the other scout does not stand in
        // for him.
        int? skill = RandomExtension.RollD100() < 50 ? scouts.GuardsScout?.GuardsSkill : scouts.ForwardsScout?.ForwardsSkill;
        // The threshold is a floor, so a skill of 30 counts as 40. A skill of 65 with a leader of
        // 80 gives 65 + 8 = 73.
        return Math.Max(ThresholdWithoutScout, skill ?? 0) + (scouts.LeaderScout?.LeaderSkill ?? 0) / 10;
    }

    /// <summary>
    /// Gives null both for an unknown id and for a prospect who is not a T.
    /// </summary>
    public override T? GetPlayerById<T>(string playerId) where T : class => GetProspects().FirstOrDefault(player => player.Id == playerId) as T;

    /// <summary>
    /// The switch is evaluated before the addition. A batter's quality is floored at minus the
    /// round's bonus, so his total never drops below 0: in round 2 a quality of -50 becomes -40,
    /// and 40 - 40 = 0. Pitchers have no such floor.
    /// </summary>
    public override double GetDraftPickQuality(SportsPlayer player, int draftRound) => 20 * draftRound + player switch
    {
        BaseballBatter batter => Math.Max(-20 * draftRound, GetQuality(batter)),
        BaseballPitcher pitcher => BaseballRatingHelper.GetEraRating(pitcher) + pitcher.Potential,
        _ => 0,
    };

    public override int GetPlayersCount() => ListBatters.Count + ListPitchers.Count;

    public override IReadOnlyList<SportsPlayer> GetProspects() => [.. ListBatters, .. ListPitchers];

    /// <summary>
    /// Replaces both lists, sorting players by type, but leaves ListRankedPlayers alone; whoever
    /// adds a player must rank him separately.
    /// </summary>
    public override void TakePlayers(List<SportsPlayer> players)
    {
        ListBatters = [.. players.OfType<BaseballBatter>()];
        ListPitchers = [.. players.OfType<BaseballPitcher>()];
    }

    public override List<SportsPlayer> GeneratePlayers()
    {
        ListBatters = BaseballGenerator.GenerateListBatters(FreshBatters, SportsPlayer.PlayerLevelRookie);
        ListPitchers = BaseballGenerator.GenerateListPitchers(FreshPitchers, SportsPlayer.PlayerLevelRookie);
        List<SportsPlayer> players = [.. GetProspects()];
        // The random factor blurs each rating by up to 5 percent either way. The key is computed
        // once per player, so the order stays consistent, and equal products keep batters ahead of
        // pitchers.
        ListRankedPlayers =
            [.. players.OrderByDescending(player => player.GetDraftRating() * RandomExtension.NextDouble(0.95, 1.05)).Select(player => player.Id)];
        return players;
    }

    /// <summary>Answers whether a hall-of-famer's child has entered the draft this year.</summary>
    public bool AddProspectsFromHallOfFame(BaseballSeason season)
    {
        // A group of the hall is drawn first and then a member, so small groups weigh as much as
        // large ones. Without a baseball player as parent the die is not rolled.
        if (season.MapHallOfFame.Values.ToList().Sample()?.Sample() is not BaseballPlayer parent || RandomExtension.RollD100() > FamousChildChance)
        {
            return false;
        }

        string name = NameChild(parent.Name);
        // The child follows the parent's kind, and a pitcher's child is made a starter.
        BaseballPlayer child = parent is BaseballBatter
            ? BaseballBatter.GenerateBatter(name, parent.GetPositionLetter(), SportsPlayer.PlayerLevelRookie, 0)
            : BaseballPitcher.GeneratePitcher(name, SportsPlayer.PlayerLevelRookie, true, 0);
        child.Age = RandomExtension.NextInt(18, 20);
        child.Gender = season.GetSeasonConfig().GetPlayersGender();
        TakePlayers([.. GetProspects(), child]);
        // TakePlayers does not touch the ranking, so the id is added here, in last place whatever
        // his rating.
        ListRankedPlayers.Add(child.Id);
        Career.Inbox.SendDraftHofChildMessage(parent, child);
        return true;
    }

    /// <summary>
    /// Adds a hundredth of the potential to the OPS and grades the sum: 0.65 with potential 12
    /// gives 0.77, which earns 40. The test for 0.85 must stay before the one for 0.8, or 70 could
    /// not be reached.
    /// </summary>
    private static double GetQuality(BaseballBatter batter)
    {
        int bat = (batter.CareerLine.Ops + batter.Potential / 100.0) switch
        {
            < 0.6 => -20,
            < 0.7 => 0,
            < 0.75 => 20,
            > 0.85 => 70,
            > 0.8 => 60,
            _ => 40,
        };
        // Defence counts in full and speed by half. A defence of 72 adds 12, one of 15 takes 5
        // away, and 20 to 60 changes nothing.
        return bat + GetDistance(batter.DefenseRating) + GetDistance(BaseballRatingHelper.GetSpeedRating(batter)) / 2;
    }

    /// <summary>Only what is special counts.</summary>
    private static int GetDistance(int rating) => rating switch
    {
        > 60 => rating - 60,
        < 20 => rating - 20,
        _ => 0,
    };
}
