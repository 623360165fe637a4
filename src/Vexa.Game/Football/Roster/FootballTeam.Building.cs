/*
 * Builds a club's roster and measures where it is thin. GenerateTeam signs copies of shipped
 * players, adds random ones, and lets FillEmptyPlayerSpots close what is still open before it sets
 * the money and the lineup. FillEmptyPlayerSpots also serves later on its own, but it only adds
 * players: whoever calls it has to run OrganizePositions afterwards. ListTeamNeeds reads the same
 * player list and changes nothing.
 */
using System.Globalization;

namespace Vexa.Game.Football;

/// <summary>How a club finds its players, and which it lacks.</summary>
public partial class FootballTeam
{
    private const int MostExistingPlayers = 25;
    /// <summary>
    /// A club with 23 players or fewer still gets one random player for each position of the
    /// offence; one with 24 or 25 gets none.
    /// </summary>
    private const int FullWithExistingPlayers = 23;
    /// <summary>
    /// A floor, not the final size: the fillers for required places come on top of it.
    /// </summary>
    private const int DrawnPlayers = 20;
    private const int FillersLineRating = 60;
    private const int WantedRatingsOfSpecialists = 140;
    private const int WantedRatings = 200;
    private const double NeedForNobody = 2;
    private const double BiggestNeed = 2.5;

    /// <summary>
    /// Worked out anew on each read. Positions that need nobody stay in the list, with a need of
    /// zero or below.
    /// </summary>
    public override List<(string Position, double Need)> ListTeamNeeds =>
        [.. FootballPlayer.Positions.Select(position => (position.ToString(CultureInfo.InvariantCulture), GetNeed(position)))];

    protected override double ExtensionShareOfBudget => 0.25;

    protected override int WorthyOfExtensionAbove => 77;

    /// <summary>How many a club can't play without.</summary>
    public static int GetRequiredNumberOfPlayersAtPosition(int position) => position switch
    {
        FootballPlayer.PositionLinebacker => 5,
        FootballPlayer.PositionGuard or FootballPlayer.PositionTackle or FootballPlayer.PositionWideReceiver => 3,
        FootballPlayer.PositionDefensiveEnd or FootballPlayer.PositionDefensiveTackle => 3,
        FootballPlayer.PositionCornerBack or FootballPlayer.PositionSafety => 3,
        FootballPlayer.PositionTightEnd => 2,
        _ => 1,
    };

    /// <summary>The shipped players of its city, then drawn ones until it can play.</summary>
    public void GenerateTeam(List<string> listLastNames, bool useRandomRosters)
    {
        if (!useRandomRosters)
        {
            foreach (FootballPlayer player in FootballDataContainer.Instance.GetExistingPlayers(City).Take(MostExistingPlayers))
            {
                // The shipped players are loaded once and shared, and joining a club changes a
                // player's jersey number and last team, so the club signs a copy.
                Sign(RecordCopy.Of(player));
            }
        }

        if (ListPlayers.Count <= FullWithExistingPlayers)
        {
            for (int position = FootballPlayer.PositionQuarterback; position <= FootballPlayer.PositionTightEnd; position++)
            {
                AddRandomPlayer(listLastNames, position);
            }
        }

        while (ListPlayers.Count < DrawnPlayers)
        {
            AddRandomPlayer(listLastNames, DrawPosition());
        }

        FillEmptyPlayerSpots(listLastNames);
        ChooseCoachingStrategies();
        // The payroll has to be complete here: a player added after this line would not be counted
        // in the club's starting money.
        TeamMoney = CurrentPayroll + GameConsts.GameStartPayrollBonus;
        OriginalTeamMoney = TeamMoney;
        OrganizePositions();
    }

    /// <summary>Any, those of the offence more often.</summary>
    public static int DrawPosition()
    {
        int position = RandomExtension.NextInt(FootballPlayer.PositionQuarterback, FootballPlayer.PositionKickoffReturner);
        // A number that falls between the tight end and the defensive end is drawn again within
        // the offence, which is what tips the odds towards it.
        return position is > FootballPlayer.PositionTightEnd and < FootballPlayer.PositionDefensiveEnd
            ? RandomExtension.NextInt(FootballPlayer.PositionQuarterback, FootballPlayer.PositionTightEnd)
            : position;
    }

    /// <summary>Somebody whom nobody wanted takes each place without which the club can't play.</summary>
    public void FillEmptyPlayerSpots(List<string> listLastNames)
    {
        // Fillers take the gender of the first player, read before anybody is added. An empty club
        // gets men.
        int gender = ListPlayers.FirstOrDefault()?.Gender ?? SportsPlayer.GenderMale;
        foreach (int position in FootballPlayer.Positions)
        {
            // Counted again after every filler, and the injured count too. The required number
            // must not be lower than the position's starting slots, or the lineup would stay
            // short.
            while (ListPlayers.Count(player => player.PlayerPosition == position) < GetRequiredNumberOfPlayersAtPosition(position))
            {
                FootballPlayer filler = FootballPlayer.GeneratePlayer(
                    Surnames.Draw(listLastNames, ListPlayers), position, SportsPlayer.PlayerLevelRookie, SportsPlayer.RookieLevelCoefficient);
                filler.MakeOrdinary(FillersLineRating);
                filler.CurrentContract = new SportsContract(1, 0, false, false);
                filler.Gender = gender;
                AddNewPlayer(filler);
            }
        }
    }

    private void AddRandomPlayer(List<string> listLastNames, int position)
    {
        int level = SportsPlayer.GetRandomPlayerLevel();
        if (level == SportsPlayer.PlayerLevelRookie)
        {
            // Few clubs have many rookies before their first draft.
            level = SportsPlayer.GetRandomPlayerLevel();
        }

        Sign(FootballPlayer.GeneratePlayer(Surnames.Draw(listLastNames, ListPlayers), position, level, 0));
    }

    private void Sign(FootballPlayer player)
    {
        AddContractToPlayerAtTeamGen(player);
        AddNewPlayer(player);
    }

    private double GetNeed(int position)
    {
        List<FootballPlayer> group = ListPlayers.FindAll(player => player.PlayerPosition == position);
        int wanted = position >= FootballPlayer.PositionKicker ? WantedRatingsOfSpecialists : WantedRatings;
        // Ratings at a position are added up, so depth counts as much as quality. Players of 70
        // and 75 leave (200 - 145) / 100 = 0.55, and three of 80 give -0.4. One kicker of 80
        // leaves 0.6, as specialists are measured against 140.
        return group.Count == 0 ? NeedForNobody : Math.Min(BiggestNeed, (wanted - group.Sum(player => player.GetPlayerRating())) / 100.0);
    }
}
