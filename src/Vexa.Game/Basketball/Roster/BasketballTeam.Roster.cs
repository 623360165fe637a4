/*
 * Builds a team's roster and changes it afterwards. GenerateTeam copies the city's existing
 * players, draws more up to the wanted size, then sets money and lineup; FillEmptyPlayerSpots tops
 * up a roster that has fallen below ten. Both add players through AddNewPlayer, which turns away
 * duplicates and settles last club, jersey number and base stats before the player enters
 * ListPlayers, the list that all of this shares. The free agent pool is a team too, but with its
 * own rules for size, numbers and strategy. ListTeamNeeds reads the same list to rate the need at
 * each position.
 */
using System.Globalization;

namespace Vexa.Game.Basketball;

/// <summary>How players join and leave the roster.</summary>
public partial class BasketballTeam
{
    private const int GeneratedRosterSize = 12;
    private const int CollegeFreeAgentsCount = 60;
    private const int LeastRosterSize = 10;
    private const int FullRosterSize = 15;
    /// <summary>
    /// Ambiguous by itself: AddNewPlayer takes it for "no number yet" only while the player has no
    /// last team, so a club's real number 1 can keep it.
    /// </summary>
    private const int DefaultJerseyNumber = 1;
    private const int PositionsCount = 5;
    private const int ScrubCollegeAge = 21;
    /// <summary>
    /// Equals what the formula gives for no ratings at all when 200 are wanted: (200 - 0) / 100.
    /// </summary>
    private const double NeedForNobody = 2;
    private const double BiggestNeed = 2.5;
    private const int WantedRatingsPerPosition = 200;

    public override List<(string Position, double Need)> ListTeamNeeds
    {
        get
        {
            List<(string Position, double Need)> needs = new(PositionsCount);
            // Positions 0 to 4 come first, even when nobody plays there; any other position found
            // on the roster follows once, in roster order.
            IEnumerable<int> positions = Enumerable.Range(0, PositionsCount).Union(ListPlayers.Select(player => player.Position));
            foreach (int position in positions)
            {
                List<BasketballPlayer> group = ListPlayers.FindAll(player => player.Position == position);
                needs.Add((position.ToString(CultureInfo.InvariantCulture), CalculateTeamNeedsForPlayersAtPosition(group, WantedRatingsPerPosition)));
            }

            return needs;
        }
    }

    private bool IsFreeAgentPool => Name == FreeAgentsName;

    /// <summary>
    /// Builds the roster of a new league: the city's existing players if there are any, then drawn ones until it is full.
    /// </summary>
    public void GenerateTeam(
        bool isCoachTeam,
        List<string> listNames,
        Dictionary<string, List<BasketballPlayer>>? listExistingPlayers,
        bool isCustomRosterMod,
        SeasonConfig? seasonConfig)
    {
        // A city that is missing from the dictionary just starts with an empty roster, which the
        // loop below fills.
        if (!IsFreeAgentPool && listExistingPlayers is not null && listExistingPlayers.TryGetValue(City, out List<BasketballPlayer>? existingPlayers))
        {
            bool areNamesScrambled = seasonConfig?.ShouldScrambleRealPlayerNames == true;
            foreach (BasketballPlayer player in existingPlayers)
            {
                AddExistingPlayer(player, areNamesScrambled ? listNames : null, isCustomRosterMod);
            }
        }

        bool isCollege = CareerMode.Of(seasonConfig).IsCollege;
        int size = isCollege && IsFreeAgentPool ? CollegeFreeAgentsCount : GeneratedRosterSize;
        // The roster's size ends the loop, not the number of draws: existing players count towards
        // it, a larger roster is not cut, and a drawn player whom AddNewPlayer turns away is
        // followed by another.
        while (ListPlayers.Count < size)
        {
            int position = RandomExtension.NextInt(0, PositionsCount - 1);
            BasketballPlayer player = AddRandomPlayer(listNames, position, SportsPlayer.GetRandomPlayerLevel(), 0.0);
            AddContractToPlayerAtTeamGen(player);
            if (isCollege)
            {
                // Needs the contract from the line above, whose money it carries over into the
                // college contract.
                MakeCollegePlayer(player);
            }
        }

        if (seasonConfig?.IsWomenLeague == true)
        {
            // Changes players in place, existing and drawn alike. The shared pool keeps its men,
            // because AddExistingPlayer has put copies on the roster.
            ListPlayers.ForEach(JoinWomenLeague);
        }

        if (seasonConfig?.IsUsingRandomRosters == true)
        {
            // In such a league nobody has a past.
            ListPlayers.ForEach(player => player.ResetAllCareerStatsForMyPlayer());
        }

        // Read only now, when the whole roster has its final contracts, so that the payroll covers
        // everybody.
        TeamMoney = CurrentPayroll + GameConsts.GameStartPayrollBonus;
        OriginalTeamMoney = TeamMoney;
        OrganizePositions();
        if (!isCoachTeam && !IsFreeAgentPool)
        {
            ChangeStrategy();
        }
    }

    public BasketballPlayer AddRandomPlayer(List<string> listLastNames, int positionIndex) =>
        AddRandomPlayer(listLastNames, positionIndex, SportsPlayer.GetRandomPlayerLevel(), 0.0);

    /// <summary>A negative position is drawn.</summary>
    public BasketballPlayer AddRandomPlayer(List<string> listLastNames, int level, double coeff, int position) =>
        AddRandomPlayer(listLastNames, position < 0 ? RandomExtension.NextInt(0, PositionsCount - 1) : position, level, coeff);

    /// <summary>
    /// The overloads differ only in the order of their numbers: int, int, double means position,
    /// level, coefficient, while int, double, int means level, coefficient, position. Swapped
    /// arguments can therefore compile and pick the wrong one.
    /// </summary>
    public BasketballPlayer AddRandomPlayer(List<string> listLastNames, int positionIndex, int level, double coeff)
    {
        BasketballPlayer player = BasketballPlayer.GeneratePlayer(Surnames.Draw(listLastNames, ListPlayers), positionIndex, level, coeff);
        // Set before joining, because AddNewPlayer logs a warning for a player without a contract
        // on any team whose name lacks "free".
        player.CurrentContract = new SportsContract(1, 0, false, false);
        AddNewPlayer(player);
        return player;
    }

    /// <summary>Nobody joins twice. Who has no number yet, or one that a teammate wears or that is retired here, gets one that is free.</summary>
    public override void AddNewPlayer(SportsPlayer newPlayer)
    {
        if (newPlayer is not BasketballPlayer player || HasPlayer(player))
        {
            return;
        }

        if (player.CurrentContract is null && !Name.Contains("free", StringComparison.OrdinalIgnoreCase))
        {
            Logger.LogWarning($"New player {player.Name} ({player.Id} has no contract");
        }

        // A player begins with the default one. Whoever comes from a club has been given it.
        bool hasNoNumber = player.JerseyNumber == DefaultJerseyNumber && player.LastTeamId is null;
        // Has to follow the test above, which needs the old value: with LastTeamId already set, a
        // newcomer would pass for a club player and could keep number 1. The pool leaves the value
        // alone, so a free agent still carries his last club.
        if (!IsFreeAgentPool && City != FreeAgentsName)
        {
            player.LastTeamId = Id;
        }

        // Free agents may share a number, as they don't play together; the clash is settled when a
        // club takes one of them.
        if (hasNoNumber || (!IsFreeAgentPool && IsNumberTaken(player.JerseyNumber)))
        {
            player.JerseyNumber = DrawFreeJerseyNumber();
        }

        // Zero means not calculated yet. Figures that a custom roster brings along are kept, and
        // only a player without them gets them here.
        if (player.BaseFieldGoalPercentage == 0)
        {
            player.CalculateBaseStats();
        }

        // Joins last, so the duplicate and number checks above see the roster without him.
        ListPlayers.Add(player);
    }

    /// <summary>
    /// Expects a BasketballPlayer: AddNewPlayer ignores any other kind without a word, but the cast
    /// after it throws.
    /// </summary>
    public override void Welcome(SportsPlayer player)
    {
        AddNewPlayer(player);
        LetNewcomerPlay((BasketballPlayer)player);
    }

    /// <summary>
    /// Replaces the roster as a whole, without the duplicate check, numbers, last club and base
    /// stats that AddNewPlayer takes care of.
    /// </summary>
    public void SetListPlayers(List<BasketballPlayer> listPlayers) => ListPlayers = listPlayers;

    /// <summary>
    /// An id that nobody has changes nothing. The player's contract and LastTeamId stay as they
    /// were.
    /// </summary>
    public void RemovePlayerById(string? playerId) => ListPlayers.RemoveAll(player => player.Id == playerId);

    public void ReleasePlayer(BasketballPlayer player) => RemovePlayerById(player.Id);

    /// <summary>Whether rookies nobody wanted will have to take empty places.</summary>
    public bool IsShortOfPlayers() => ListPlayers.Count < LeastRosterSize;

    /// <summary>How many of its ten places such rookies hold.</summary>
    public int CountStandIns() => Math.Max(0, LeastRosterSize - ListPlayers.Count(player => player.CurrentContract?.IsScrubContract != true));

    /// <summary>Every team can field ten: the missing places go to rookies whom nobody can trade.</summary>
    public List<BasketballPlayer> FillEmptyPlayerSpots(List<string> listLastNames, bool isCollegeMode)
    {
        List<BasketballPlayer> added = [];
        while (IsShortOfPlayers())
        {
            // The -1 has the position drawn, so the newcomer need not fit the position that is
            // short.
            BasketballPlayer player = AddRandomPlayer(listLastNames, SportsPlayer.PlayerLevelRookie, SportsPlayer.RookieLevelCoefficient, -1);
            player.Potential = 0;
            // Index 0 exists even if the roster was empty, because the player has just joined; he
            // then reads his own gender.
            player.Gender = ListPlayers[0].Gender;
            if (player.CurrentContract is not null)
            {
                // CountStandIns relies on this flag. With 12 players of whom 3 have it, 9 others
                // remain, and 10 - 9 = 1 place counts as held by a rookie.
                player.CurrentContract.IsScrubContract = true;
            }

            if (isCollegeMode)
            {
                player.Age = ScrubCollegeAge;
            }

            added.Add(player);
        }

        return added;
    }

    /// <summary>How much the team needs more of the players at one position, given those it has.</summary>
    public double CalculateTeamNeedsForPlayersAtPosition(List<BasketballPlayer> listPlayers, int needTotal)
    {
        // Checked before the full roster, so a position without players reports 2 even when all 15
        // places are taken.
        if (listPlayers.Count == 0)
        {
            return NeedForNobody;
        }

        if (ListPlayers.Count == FullRosterSize)
        {
            return 0;
        }

        int ratings = 0;
        foreach (BasketballPlayer player in listPlayers)
        {
            ratings += player.GetPlayerRating();
        }

        // With 200 wanted, one player rated 81 leaves a need of 1.19, two leave 0.38 and three
        // give -0.43. Only the top is capped, so a negative result means more than enough.
        return Math.Min(BiggestNeed, (needTotal - ratings) / 100.0);
    }

    /// <summary>The pool of existing players stays untouched: a copy joins the team.</summary>
    private void AddExistingPlayer(BasketballPlayer existingPlayer, List<string>? otherNames, bool isCustomRosterMod)
    {
        BasketballPlayer player = RecordCopy.Of(existingPlayer);
        player.Name = otherNames is null ? player.Name : Surnames.Draw(otherNames, ListPlayers);
        if (player.PlayerLevel == SportsPlayer.PlayerLevelRookie)
        {
            player.GeneratePotential();
        }
        else
        {
            player.GrowUp();
        }

        if (!isCustomRosterMod)
        {
            // Skipped for a custom roster, whose own figures would otherwise be overwritten.
            player.CalculateBaseStats();
        }

        AddContractToPlayerAtTeamGen(player);
        AddNewPlayer(player);
    }

    /// <summary>The shipped players have men's first names; who had none still has none.</summary>
    private static void JoinWomenLeague(BasketballPlayer player)
    {
        player.Gender = SportsPlayer.GenderFemale;
        player.FirstName = player.FirstName.Length == 0 ? "" : NpcRules.DrawFirstName(GameAssets.Get<ProceduralTextMetadata>(), isFemale: true);
    }

    private void MakeCollegePlayer(BasketballPlayer player)
    {
        player.Age = RandomExtension.NextInt(18, 21);
        if (IsFreeAgentPool)
        {
            // Replaces the age drawn above: in the pool a roll of 89 still gives 18, and 90 gives
            // 19.
            player.Age = RandomExtension.RollD100() > 89 ? 19 : 18;
        }

        player.PlayerLevel = SportsPlayer.PlayerLevelRookie;
        // The age must be final by now, as the first argument is what is left until CollegeMaxAge:
        // a younger player gets a larger one.
        player.CurrentContract = new SportsContract(
            BasketballPlayer.CollegeMaxAge - player.Age, player.CurrentContract?.Money ?? 0, false, false);
        player.ResetAllCareerStatsForMyPlayer();
    }
}
