/*
 * Holds a club's players and the choices by which it plays and drafts. Two lists are the shared
 * state, and their order carries meaning: the first nine batters form the lineup, and pitchers in
 * the rotation stand before the bullpen. Lineup, starters and relievers are computed from these
 * lists at each read, so whatever reorders them changes who plays. Newcomers enter through
 * AddNewPlayer and leave through RemoveGivenPlayers; GetRoster shows both lists as one.
 */
using System.Text.Json.Serialization;

namespace Vexa.Game.Baseball;

/// <summary>A baseball club: its batters, the first nine in batting order, and its pitchers, the next starter first.</summary>
[SavedRecord]
public partial class BaseballTeam : SportsTeam
{
    public const int CoachingFocusBatters = 1;
    public const int CoachingFocusPitchers = 2;
    public const int CoachingFocusDefense = 3;
    public const int CoachingFocusHomeruns = 4;
    public const int PitchingStrategyRegular = 0;
    public const int PitchingStrategyQuickReplace = 1;
    public const int PitchingStrategyKeepLonger = 2;
    public const int PitchingStrategyGoCompleteGames = 3;

    /// <summary>Who plays in a game.</summary>
    public const int BattingLineupCount = 9;

    private const int LastDraftStrategy = 5;

    /// <summary>
    /// Made by the first call of GetRoster and kept from then on; it holds no players of its own.
    /// </summary>
    [NotStored]
    private TwoLists? roster;

    /// <summary>
    /// Both lists are replaced as well as changed in place, so a reference kept from outside may go
    /// stale after a sort or a rotation.
    /// </summary>
    public List<BaseballBatter> ListBatters { get; private set; } = [];
    public List<BaseballPitcher> ListPitchers { get; private set; } = [];

    /// <summary>From 1, careful, to 5.</summary>
    public int StealStrategy = 2;

    public int PitchingStrategy = PitchingStrategyRegular;

    /// <summary>What the club looks for in prospects.</summary>
    public int DraftBattersStrategy = RandomExtension.NextInt(0, LastDraftStrategy);

    public int DraftPitchersStrategy = RandomExtension.NextInt(0, LastDraftStrategy);
    public TeamStrategyLearner TeamStrategyLearner = new();

    /// <summary>How often its players have won each award.</summary>
    public int MvpBattersCount;

    public int MvpPitchersCount;
    public int CloserYearCount;
    public int RookieYearCount;

    /// <summary>Runs scored less runs allowed in the games of the regular season, whoever has left the club since.</summary>
    public int RunDifference { get; set; }

    public BaseballTeam()
    {
    }

    public BaseballTeam(string city, string teamName, string color)
    {
        City = city;
        Name = teamName;
        Color = color;
    }

    /// <summary>
    /// A new list at each read: adding to it or sorting it leaves the club as it was, while the
    /// batters in it are the club's own. A club with fewer than nine batters gets a shorter lineup
    /// instead of an exception.
    /// </summary>
    [JsonIgnore]
    public List<BaseballBatter> BattingLineup => ListBatters[..Math.Min(BattingLineupCount, ListBatters.Count)];

    /// <summary>
    /// Keeps the order of ListPitchers, so the first one here is the next to start.
    /// </summary>
    [JsonIgnore]
    public List<BaseballPitcher> ListStarters => ListPitchers.FindAll(pitcher => pitcher.IsInRotation);

    /// <summary>
    /// The exact complement of ListStarters: each pitcher is in one of the two, which lets the
    /// rotation code join them again without losing anybody.
    /// </summary>
    [JsonIgnore]
    public List<BaseballPitcher> ListRelievers => ListPitchers.FindAll(pitcher => !pitcher.IsInRotation);

    /// <summary>How well those field who don't only bat.</summary>
    [JsonIgnore]
    public int TeamDefenseRating
    {
        get
        {
            // The loop below reads nine batters by index and would fail on a shorter list.
            if (ListBatters.Count < BattingLineupCount)
            {
                return 0;
            }

            int sum = 0;
            int fielders = 0;
            for (int i = 0; i < BattingLineupCount; i++)
            {
                if (ListBatters[i].CurrentPosition != BaseballBatter.DesignatedHitterPosition)
                {
                    sum += ListBatters[i].GetRealDefenseRating();
                    fielders++;
                }
            }

            // Whole-number division drops the fraction: eight fielders with 500 points together
            // rate 62. The test avoids dividing by zero when all nine only bat.
            return fielders == 0 ? 0 : sum / fielders;
        }
    }

    public override double GetPointDifferential() => RunDifference;

    public override IEnumerable<SportsPlayer> GetLineup() => BattingLineup;

    /// <summary>
    /// Judged by the whole career, not this season, and among batters only; null when there are
    /// none.
    /// </summary>
    public override BaseballBatter? GetBestPlayer() => ListBatters.MaxBy(batter => batter.CareerLine.Woba);

    public BaseballBatter? GetBatterById(string? playerId)
    {
        foreach (BaseballBatter batter in ListBatters)
        {
            if (batter.Id == playerId)
            {
                return batter;
            }
        }

        return null;
    }

    public BaseballPitcher? GetPitcherById(string? playerId) => ListPitchers.Find(pitcher => pitcher.Id == playerId);

    /// <summary>
    /// A batter on the bench may still carry the position he last held. The search runs from the
    /// front, so one of the first nine is found before him.
    /// </summary>
    public BaseballBatter? GetBatterByPosition(string position) => ListBatters.Find(batter => batter.CurrentPosition == position);

    /// <summary>Every newcomer gets a number that nobody wears. Nobody joins twice.</summary>
    public override void AddNewPlayer(SportsPlayer newPlayer)
    {
        if (HasPlayer(newPlayer))
        {
            return;
        }

        newPlayer.JerseyNumber = DrawFreeJerseyNumber();
        switch (newPlayer)
        {
            case BaseballBatter batter:
                ListBatters.Add(batter);
                break;
            case BaseballPitcher pitcher:
                AddNewPitcher(pitcher);
                break;
        }
    }

    public override void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers)
    {
        // Players are matched by Equals, and those who aren't in this club are passed over, so a
        // mixed list may be given.
        ListBatters.RemoveAll(batter => listFreeAgentPlayers.Exists(given => given.Equals(batter)));
        ListPitchers.RemoveAll(pitcher => listFreeAgentPlayers.Exists(given => given.Equals(pitcher)));
    }

    public void ReleasePlayer(SportsPlayer player) => RemoveGivenPlayers([player]);

    public override void SortPlayers(Func<SportsPlayer, double> key)
    {
        // This also changes the batting order and may mix starters with relievers. Before a game
        // the lineup and the rotation have to be arranged again.
        ListBatters = [.. ListBatters.OrderBy(batter => key(batter))];
        ListPitchers = [.. ListPitchers.OrderBy(pitcher => key(pitcher))];
    }

    /// <summary>Moves a player to the place of another one in his list.</summary>
    public void InsertAtPlayerPosition(BaseballPlayer from, BaseballPlayer to)
    {
        // A batter and a pitcher share no list, so a mixed pair changes nothing.
        if (from is BaseballBatter batter && to is BaseballBatter otherBatter)
        {
            Insert(ListBatters, batter, otherBatter);
        }
        else if (from is BaseballPitcher pitcher && to is BaseballPitcher otherPitcher)
        {
            Insert(ListPitchers, pitcher, otherPitcher);
        }
    }

    /// <summary>The batter learns another position, if the club can pay for it.</summary>
    public void ChangeBatterPosition(BaseballBatter batter, string newPosition)
    {
        int price = batter.GetChangePositionPrice();
        // A price equal to the points left is still paid. When a condition fails nothing happens
        // and nobody is told; the points are touched only once all three hold.
        if (price <= TrainingPoints && !batter.HasChangedPosition && newPosition != batter.PreferredPosition)
        {
            AddTrainingPoints(-price);
            batter.ChangePosition(newPosition, false);
        }
    }

    public override void UpgradeTeamAfterSeason(bool reinitStatsForNewSeason, bool shouldChangeStrategy, bool isPreseason)
    {
        base.UpgradeTeamAfterSeason(reinitStatsForNewSeason, shouldChangeStrategy, isPreseason);
        // Cleared whatever the flags say, while the draft strategies are drawn anew only on
        // request.
        RunDifference = 0;
        if (shouldChangeStrategy)
        {
            DraftBattersStrategy = RandomExtension.NextInt(0, LastDraftStrategy);
            DraftPitchersStrategy = RandomExtension.NextInt(0, LastDraftStrategy);
        }
    }

    /// <summary>
    /// TwoLists gets functions instead of the lists, because sorting, rotating and adding a pitcher
    /// put new lists into the properties. Handed the lists themselves, the kept view would go on
    /// showing an old roster.
    /// </summary>
    protected override IReadOnlyList<SportsPlayer> GetRoster() => roster ??= new TwoLists(() => ListBatters, () => ListPitchers);

    private static void Insert<T>(List<T> players, T from, T to) where T : BaseballPlayer
    {
        // The place is taken before the removal, so the player ends at the index the other one
        // had. In A, B, C, D, moving A to C gives B, C, A, D, and moving D to B gives A, D, B, C.
        // If either is missing from the list, it stays as it was.
        int place = players.IndexOf(to);
        if (place >= 0 && players.Remove(from))
        {
            players.Insert(place, from);
        }
    }

    /// <summary>A starter closes the rotation, a reliever the bullpen.</summary>
    private void AddNewPitcher(BaseballPitcher pitcher)
    {
        // The roles his former club gave him end here; otherwise a starter once sent to the
        // bullpen would arrive as a reliever.
        pitcher.IsSetAsCloser = false;
        pitcher.IsSetAsReliever = false;
        // A starter goes between the two groups, which keeps the rotation in front; a reliever can
        // simply be appended.
        ListPitchers = pitcher.IsStarter ? [.. ListStarters, pitcher, .. ListRelievers] : [.. ListPitchers, pitcher];
    }
}
