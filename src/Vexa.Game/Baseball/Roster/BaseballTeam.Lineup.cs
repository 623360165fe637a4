namespace Vexa.Game.Baseball;

/// <summary>The order in which a club bats, fields and pitches.</summary>
public partial class BaseballTeam
{
    private const int IdealStarters = 5;
    private const int RelieversToSpare = 4;

    /// <summary>What the computer does before every game of a club that it leads.</summary>
    public override void OrganizePositions()
    {
        OrganizeBullpen();
        NameCloser();
        RotatePitchersLineup(false);
        RotateBattersLineup();
    }

    /// <summary>Nobody stands at a position twice.</summary>
    public override bool IsLineupInOrder() =>
        BattingLineup is { Count: BattingLineupCount } lineup && lineup.Select(batter => batter.CurrentPosition).Distinct().Count() == BattingLineupCount
        && !lineup.Exists(batter => batter.CurrentPosition.Length == 0);

    /// <summary>The most rested pitchers come first, starters before relievers; when everything is at stake the best. The closer waits for the end.</summary>
    public void RotatePitchersLineup(bool forPlayoffs)
    {
        IOrderedEnumerable<BaseballPitcher> staff = ListPitchers.OrderByDescending(pitcher => pitcher.IsInRotation);
        ListPitchers = forPlayoffs
            ? [.. staff.ThenBy(pitcher => pitcher.IsSetAsCloser).ThenBy(pitcher => pitcher.SeasonLine.Era)]
            : [.. staff.ThenBy(pitcher => pitcher.IsInjured()).ThenBy(pitcher => pitcher.IsSetAsCloser).ThenByDescending(pitcher => pitcher.Energy)];
    }

    /// <summary>Puts the most rested relievers first and leaves the rotation as it is.</summary>
    public void RotateBullpen() => ListPitchers = [.. ListStarters, .. ListRelievers.OrderByDescending(pitcher => pitcher.Energy)];

    /// <summary>Who has pitched goes to the end of the rotation.</summary>
    public void RotateStarters()
    {
        if (ListStarters is [{ } first, .. { } others])
        {
            ListPitchers = [.. others, first, .. ListRelievers];
        }
    }

    /// <summary>Keeps the rotation near five: the weakest starter goes to the bullpen, or the best of those who had to go comes back.</summary>
    public void OrganizeBullpen()
    {
        List<BaseballPitcher> starters = ListStarters;
        if (starters.Count > IdealStarters)
        {
            starters.MaxBy(pitcher => pitcher.CareerLine.Era)!.IsSetAsReliever = true;
        }
        else if (starters.Count < IdealStarters && ListRelievers is { Count: >= RelieversToSpare } relievers
            && relievers.Where(pitcher => pitcher.IsStarter).MinBy(pitcher => pitcher.CareerLine.Era) is { } best)
        {
            best.IsSetAsReliever = false;
        }
    }

    /// <summary>The best of the healthy at each position play, and whoever hits best among the others. The figure that the club trusts most orders them.</summary>
    public void RotateBattersLineup()
    {
        int strategy = TeamStrategyLearner.GetLineupSortStrategy();
        List<BaseballBatter> best = [.. ListBatters.OrderBy(batter => batter.IsInjured()).ThenByDescending(batter => GetLineupValue(batter, strategy))];
        List<string> open = [.. BaseballBatter.PositionsList.Where(position => position != BaseballBatter.DesignatedHitterPosition)];
        List<BaseballBatter> fielders = best.FindAll(batter => !batter.IsInjured() && open.Remove(batter.PreferredPosition));
        HashSet<BaseballBatter> lineup = [.. fielders.Concat(best.Except(fielders)).Take(BattingLineupCount)];
        ListBatters = [.. best.OrderByDescending(lineup.Contains)];
        TakeTheField();
    }

    /// <summary>The best of the healthy relievers.</summary>
    private void NameCloser()
    {
        BaseballPitcher? best = ListRelievers.FindAll(pitcher => !pitcher.IsInjured()).MinBy(pitcher => pitcher.CareerLine.Era);
        ListPitchers.ForEach(pitcher => pitcher.IsSetAsCloser = pitcher == best);
    }

    /// <summary>As its runners have fared this season.</summary>
    public void UpdateStealsStrategy()
    {
        int attempts = ListBatters.Sum(batter => batter.SeasonStealsAttempts);
        int steals = ListBatters.Sum(batter => batter.SeasonSteals);
        StealStrategy = attempts == 0 ? 3 : (100.0 * steals / attempts) switch
        {
            >= 80 => 5,
            >= 75 => 4,
            >= 65 => 3,
            >= 60 => 2,
            _ => 1,
        };
    }

    /// <summary>Form counts only for who is at his very best.</summary>
    private static double GetLineupValue(BaseballBatter batter, int strategy)
    {
        BattingLine line = batter.CareerLine;
        int form = batter.Morale + batter.Energy;
        return strategy switch
        {
            TeamStrategyLearner.LineupStrategyOps => line.Ops + form / 200,
            TeamStrategyLearner.LineupStrategyObp => line.Obp + form / 400,
            TeamStrategyLearner.LineupStrategySlg => line.Slugging + form / 500,
            _ => line.Woba + form / 400,
        };
    }

    /// <summary>Everybody in the lineup goes where he belongs. Who finds somebody better there stays where he was, or takes what is left.</summary>
    private void TakeTheField()
    {
        List<string> free = [.. BaseballBatter.PositionsList];
        List<BaseballBatter> others = BattingLineup.FindAll(batter => !free.Remove(batter.PreferredPosition));
        foreach (BaseballBatter batter in BattingLineup.Except(others))
        {
            batter.CurrentPosition = batter.PreferredPosition;
        }

        foreach (BaseballBatter batter in others)
        {
            batter.CurrentPosition = free.Find(batter.IsPlayingAtUtilitySpot) ?? (free.Contains(batter.CurrentPosition) ? batter.CurrentPosition : free[0]);
            free.Remove(batter.CurrentPosition);
        }
    }
}
