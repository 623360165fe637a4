/*
 * Builds a club's roster and judges what it is short of. GenerateTeam signs shipped and drawn
 * players, then sets the money and the lineup; FillEmptyPlayerSpots later tops up a club that has
 * fallen below the minimum. Both end in Sign, which gives a contract and hands the player to
 * AddNewPlayer. ListTeamNeeds, HasRoomFor and IsPlayerWorthyOfExtension only read the lists and
 * leave the roster as it is.
 */
namespace Vexa.Game.Baseball;

/// <summary>Who is signed for a new club, who fills its gaps, and what it lacks.</summary>
public partial class BaseballTeam
{
    /// <summary>Without so many a club can't play.</summary>
    public const int MinBattersCount = 12;

    public const int MinStartersCount = 4;
    public const int MinRelieversCount = 2;

    /// <summary>
    /// HasRoomFor compares with "at most", so a club with 14 batters still takes a fifteenth; with
    /// 9 pitchers it takes a tenth.
    /// </summary>
    public const int BattersWithRoom = 14;
    public const int PitchersWithRoom = 9;

    private const int NewStarters = 5;
    private const int NewPitchers = 9;
    private const double LeastMoney = 150;
    private const double GoodFillersEra = 4.5;
    /// <summary>
    /// The comparison is strict: at 29 a player can still be extended, at 30 he can't while the
    /// club rebuilds.
    /// </summary>
    private const int OldestWhileRebuilding = 29;
    private const int IdealRelievers = 3;
    private const int WantedRatingsOfBatters = 200;
    private const int WantedRatingsOfPitchers = 350;
    /// <summary>
    /// Given where a position has no batter, or where pitchers are fewer than the ideal number,
    /// whatever the ratings of those who are there.
    /// </summary>
    private const double NeedForNobody = 2;
    private const double BiggestNeed = 2.5;

    /// <summary>Players from abroad may leave any day: they fill no gap.</summary>
    public override List<(string Position, double Need)> ListTeamNeeds
    {
        get
        {
            List<(string, double)> needs = [];
            foreach (string position in BaseballBatter.PositionsList)
            {
                // Counts a batter where he prefers to play, not where today's lineup has put him,
                // so a makeshift fielder hides no gap.
                needs.Add((position, GetNeedOfBatters(ListBatters.FindAll(batter => batter.PreferredPosition == position && CountsForRoster(batter)))));
            }

            needs.Add((BaseballPitcher.StarterPositionLetters, GetNeedOfPitchers(ListStarters.FindAll(CountsForRoster), IdealStarters)));
            needs.Add((BaseballPitcher.RelieverPositionLetters, GetNeedOfPitchers(ListRelievers.FindAll(CountsForRoster), IdealRelievers)));
            return needs;
        }
    }

    protected override double ExtensionShareOfBudget => 0.25;

    protected override int WorthyOfExtensionAbove => 70;

    /// <summary>A crowd of batters throws no strike.</summary>
    public override bool HasRoomFor(SportsPlayer player) =>
        player is BaseballPitcher ? ListPitchers.Count <= PitchersWithRoom : ListBatters.Count <= BattersWithRoom;

    /// <summary>
    /// A player without a contract counts as well, since the pattern rejects only an existing
    /// contract that is international.
    /// </summary>
    public static bool CountsForRoster(SportsPlayer player) => player.CurrentContract is not { IsInternational: true };

    /// <summary>The shipped players of its city, then drawn ones until the roster is full.</summary>
    public void GenerateTeam(List<string> listLastNames, bool useRandomRoster)
    {
        if (!useRandomRoster && Name != FreeAgentsName)
        {
            BaseballDataContainer.Instance.GetExistingPlayers(City).ForEach(AddExistingPlayer);
        }

        // The number of batters is also the index of the next position, so shipped players use up
        // the first entries whatever they play themselves. With 10 of them, the first drawn batter
        // gets Positions[10].
        while (ListBatters.Count < BaseballBatter.Positions.Count)
        {
            AddRandomBatter(listLastNames, BaseballBatter.Positions[ListBatters.Count], SportsPlayer.GetRandomPlayerLevel(), 0);
        }

        while (ListPitchers.Count < NewPitchers)
        {
            // Starters are drawn until the club has five, then relievers until it has nine
            // pitchers. With 3 shipped starters and 2 shipped relievers, two starters and then two
            // relievers follow.
            AddRandomPitcher(listLastNames, ListPitchers.Count(pitcher => pitcher.IsStarter) < NewStarters, SportsPlayer.GetRandomPlayerLevel(), 0);
        }

        // Stands after the signings because it starts from the payroll of the finished roster. A
        // cheap club still gets the least sum.
        TeamMoney = Math.Max(LeastMoney, CurrentPayroll + GameConsts.GameStartPayrollBonus);
        OriginalTeamMoney = TeamMoney;
        // Comes last, since closer, rotation and batting order are chosen among the players just
        // signed.
        OrganizePositions();
    }

    public BaseballBatter AddRandomBatter(List<string> listLastNames, string position, int level, double coeff)
    {
        BaseballBatter batter = BaseballBatter.GenerateBatter(Surnames.Draw(listLastNames, Players), position, level, coeff);
        Sign(batter);
        return batter;
    }

    public BaseballPitcher AddRandomPitcher(List<string> listLastNames, bool isStarter, int level, double coeff)
    {
        BaseballPitcher pitcher = BaseballPitcher.GeneratePitcher(Surnames.Draw(listLastNames, Players), level, isStarter, coeff);
        Sign(pitcher);
        return pitcher;
    }

    /// <summary>Rookies whom nobody wanted take the places without which the club can't play.</summary>
    public void FillEmptyPlayerSpots(List<string> listLastNames)
    {
        // Read before the first filler joins, so that fillers match the players already there; an
        // empty club gets men.
        int gender = Players.FirstOrDefault()?.Gender ?? SportsPlayer.GenderMale;
        while (ListBatters.Count < MinBattersCount)
        {
            string position = BaseballBatter.Positions[RandomExtension.NextInt(0, BattingLineupCount)];
            MakeFiller(AddRandomBatter(listLastNames, position, SportsPlayer.PlayerLevelRookie, SportsPlayer.RookieLevelCoefficient), gender);
        }

        // ListStarters goes by IsInRotation, so a starter who was sent to the bullpen doesn't
        // count here but does count among the relievers below.
        while (ListStarters.Count < MinStartersCount)
        {
            AddFillingPitcher(listLastNames, true, gender);
        }

        while (ListRelievers.Count < MinRelieversCount)
        {
            AddFillingPitcher(listLastNames, false, gender);
        }
    }

    /// <summary>A pitcher also when the club would be short of his kind without him. A club that starts anew lets its veterans go.</summary>
    public override bool IsPlayerWorthyOfExtension(SportsPlayer player) =>
        !(EconomyIsRebuilding && player.Age > OldestWhileRebuilding)
        && (base.IsPlayerWorthyOfExtension(player)
            || (player is BaseballPitcher pitcher && (pitcher.IsStarter ? ListStarters.Count <= MinStartersCount : ListRelievers.Count <= MinRelieversCount)));

    /// <summary>A batter and a pitcher may write on the same day.</summary>
    public override void SendMessagesForExpiringContract()
    {
        SendMessageForExpiringContract(ListBatters);
        SendMessageForExpiringContract(ListPitchers);
        SendMessageFromProspect();
    }

    public void SaveSeasonWar(double averageRunsPerOut, double leagueAverageRa9)
    {
        ListBatters.ForEach(batter => batter.SaveSeasonWar(averageRunsPerOut));
        ListPitchers.ForEach(pitcher => pitcher.SaveSeasonWar(leagueAverageRa9));
    }

    /// <summary>Only compares teams before the season. Of whom nobody knows enough yet, his level tells.</summary>
    public int GetProjectedWins() =>
        (2 * Players.Sum(player => player.GetProjectedWar() is not 0 and double war ? war : player.PlayerLevel + 1)).TruncateToInt();

    private static void MakeFiller(BaseballPlayer player, int gender)
    {
        // The player is already signed at this point; the changes reach him in the roster because
        // it holds the same object.
        player.Potential = 0;
        player.Gender = gender;
    }

    /// <summary>
    /// Two batters rated 60 and 70 leave a need of (200 - 130) / 100 = 0.7. Only the upper end is
    /// limited: five pitchers rated 80 give (350 - 400) / 100 = -0.5, a surplus.
    /// </summary>
    private static double GetNeed(List<BaseballPlayer> players, int wantedRatings) =>
        Math.Min(BiggestNeed, (wantedRatings - players.Sum(player => player.GetPlayerRating())) / 100.0);

    /// <summary>
    /// Ratings matter only for one or two batters at a position; a third one ends the need however
    /// weak all three are.
    /// </summary>
    private static double GetNeedOfBatters(List<BaseballBatter> batters) => batters.Count switch
    {
        0 => NeedForNobody,
        > 2 => 0,
        _ => GetNeed([.. batters], WantedRatingsOfBatters),
    };

    /// <summary>
    /// The order of the tests decides. With an ideal of 5, only exactly five starters are judged by
    /// their ratings; with an ideal of 3, three to five relievers are. A sixth pitcher of a kind
    /// brings the need to 0.
    /// </summary>
    private static double GetNeedOfPitchers(List<BaseballPitcher> pitchers, int ideal) =>
        pitchers.Count > IdealStarters ? 0
        : pitchers.Count < ideal ? NeedForNobody
        : GetNeed([.. pitchers], WantedRatingsOfPitchers);

    private void Sign(BaseballPlayer player)
    {
        // The contract comes first, so the player already has it when AddNewPlayer gives him a
        // number and a place in his list.
        AddContractToPlayerAtTeamGen(player);
        AddNewPlayer(player);
    }

    private void AddFillingPitcher(List<string> listLastNames, bool isStarter, int gender)
    {
        BaseballPitcher pitcher = AddRandomPitcher(listLastNames, isStarter, SportsPlayer.PlayerLevelRookie, SportsPlayer.RookieLevelCoefficient);
        MakeFiller(pitcher, gender);
        // A filler is meant to be a stopgap: one whose drawn career came out better than an ERA of
        // 4.5 is made worse. This happens after signing, on the same object.
        if (pitcher.CareerLine.Era < GoodFillersEra)
        {
            pitcher.MakeReallyBad();
        }
    }

    /// <summary>The pool of shipped players stays untouched: a copy joins the club.</summary>
    private void AddExistingPlayer(BaseballPlayer existingPlayer)
    {
        // Potential, contract and jersey number are all set on the copy, so another game can draw
        // the same shipped player unchanged.
        BaseballPlayer player = RecordCopy.Of(existingPlayer);
        if (player.PlayerLevel == SportsPlayer.PlayerLevelRookie)
        {
            player.GeneratePotential();
        }

        // Closes his past before Sign, so that the contract is made for a finished player.
        player.OnPlayerGenerated(true);
        Sign(player);
    }
}
