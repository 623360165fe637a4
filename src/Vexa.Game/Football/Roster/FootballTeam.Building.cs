using System.Globalization;

namespace Vexa.Game.Football;

/// <summary>How a club finds its players, and which it lacks.</summary>
public partial class FootballTeam
{
    private const int MostExistingPlayers = 25;
    private const int FullWithExistingPlayers = 23;
    private const int DrawnPlayers = 20;
    private const int FillersLineRating = 60;
    private const int WantedRatingsOfSpecialists = 140;
    private const int WantedRatings = 200;
    private const double NeedForNobody = 2;
    private const double BiggestNeed = 2.5;

    public override List<(string position, double need)> ListTeamNeeds =>
        [.. FootballPlayer.Positions.Select(position => (position.ToString(CultureInfo.InvariantCulture), GetNeed(position)))];

    protected override double ExtensionShareOfBudget => 0.25;

    protected override int WorthyOfExtensionAbove => 77;

    /// <summary>How many a club can't play without.</summary>
    public static int GetRequiredNumberOfPlayersAtPosition(int position) => position switch
    {
        FootballPlayer.POSITION_LINEBACKER => 5,
        FootballPlayer.POSITION_GUARD or FootballPlayer.POSITION_TACKLE or FootballPlayer.POSITION_WIDE_RECEIVER => 3,
        FootballPlayer.POSITION_DEFENSIVE_END or FootballPlayer.POSITION_DEFENSIVE_TACKLE => 3,
        FootballPlayer.POSITION_CORNER_BACK or FootballPlayer.POSITION_SAFETY => 3,
        FootballPlayer.POSITION_TIGHT_END => 2,
        _ => 1,
    };

    /// <summary>The shipped players of its city, then drawn ones until it can play.</summary>
    public void GenerateTeam(List<string> listLastNames, bool useRandomRosters)
    {
        if (!useRandomRosters)
        {
            foreach (FootballPlayer player in FootballDataContainer.Instance.GetExistingPlayers(City).Take(MostExistingPlayers))
            {
                Sign(RecordCopy.Of(player));
            }
        }

        if (ListPlayers.Count <= FullWithExistingPlayers)
        {
            for (int position = FootballPlayer.POSITION_QUARTERBACK; position <= FootballPlayer.POSITION_TIGHT_END; position++)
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
        TeamMoney = CurrentPayroll + GameConsts.GAME_START_PAYROLL_BONUS;
        OriginalTeamMoney = TeamMoney;
        OrganizePositions();
    }

    /// <summary>Any, those of the offence more often.</summary>
    public static int DrawPosition()
    {
        int position = RandomExtension.NextInt(FootballPlayer.POSITION_QUARTERBACK, FootballPlayer.POSITION_KICKOFF_RETURNER);
        return position is > FootballPlayer.POSITION_TIGHT_END and < FootballPlayer.POSITION_DEFENSIVE_END
            ? RandomExtension.NextInt(FootballPlayer.POSITION_QUARTERBACK, FootballPlayer.POSITION_TIGHT_END)
            : position;
    }

    /// <summary>Somebody whom nobody wanted takes each place without which the club can't play.</summary>
    public void FillEmptyPlayerSpots(List<string> listLastNames)
    {
        int gender = ListPlayers.FirstOrDefault()?.Gender ?? SportsPlayer.GENDER_MALE;
        foreach (int position in FootballPlayer.Positions)
        {
            while (ListPlayers.Count(player => player.PlayerPosition == position) < GetRequiredNumberOfPlayersAtPosition(position))
            {
                FootballPlayer filler = FootballPlayer.GeneratePlayer(
                    Surnames.Draw(listLastNames, ListPlayers), position, SportsPlayer.PLAYER_LEVEL_ROOKIE, SportsPlayer.ROOKIE_LEVEL_COEFF);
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
        if (level == SportsPlayer.PLAYER_LEVEL_ROOKIE)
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
        int wanted = position >= FootballPlayer.POSITION_KICKER ? WantedRatingsOfSpecialists : WantedRatings;
        return group.Count == 0 ? NeedForNobody : Math.Min(BiggestNeed, (wanted - group.Sum(player => player.GetPlayerRating())) / 100.0);
    }
}
