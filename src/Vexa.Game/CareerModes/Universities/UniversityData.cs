using System.Text.Json.Serialization;

namespace Vexa.Game.CareerModes;

/// <summary>One university in the current career: its coach, its friendship with ours, its league and its prospects.</summary>
[SavedRecord]
public class UniversityData
{
    public const int StrategyShooting = 0;
    public const int StrategyRebounds = 1;
    public const int StrategyAssists = 2;

    /// <summary>It has this number in every sport; the others teach something else under the rest.</summary>
    public const int StrategyDefense = 3;

    /// <summary>The friendship of a best friend, and the highest.</summary>
    public const int BestFriend = 5;

    public int Id;
    public string CoachName = "";

    /// <summary>The player's own versions of what the catalogue says; empty to keep it.</summary>
    public string OverrideName = "";

    public string OverrideDescription = "";
    public string OverrideMotto = "";
    public string OverrideColor = "";
    public string OverrideLogoUrl = "";
    public bool IsInFirstLeague;
    public int CoachYearAtUniversity = RandomExtension.NextInt(1, 5);
    public int ChampionTitles;

    /// <summary>This year's players with a title.</summary>
    public int StatsPlayersWithTitles;

    public int StatsProspects;

    /// <summary>From 0 to <see cref="BestFriend"/>.</summary>
    public int Friendship
    {
        get;
        set => field = Math.Clamp(value, 0, BestFriend);
    }

    public int RankingPoints;

    /// <summary>0 is the best.</summary>
    public int Ranking;

    /// <summary>Its place when the last year ended; -1 in the first one.</summary>
    public int LastYearRanking = -1;

    /// <summary>This year; the total counts the whole career.</summary>
    public int DraftedPlayers;

    public int TotalDraftedPlayers;

    /// <summary>What it teaches its players; the same twice counts double.</summary>
    public int FirstStrategy = RandomExtension.NextInt(StrategyShooting, StrategyDefense);

    public int SecondStrategy = RandomExtension.NextInt(StrategyShooting, StrategyDefense);

    /// <summary>This year's prospects, the best first.</summary>
    public List<string> ListUniversityRankedPlayers = [];

    /// <summary>For reading a stored university.</summary>
    public UniversityData()
    {
    }

    public UniversityData(int id, string coachName, int ranking, bool isFirstLeague)
    {
        Id = id;
        CoachName = coachName;
        Ranking = ranking;
        IsInFirstLeague = isFirstLeague;
    }

    /// <summary>A friend is told what the university teaches best, a better friend also what second. In the second league there is nothing to tell.</summary>
    [JsonIgnore]
    public bool KnowsFirstStrategy => IsInFirstLeague && Friendship >= 1;

    [JsonIgnore]
    public bool KnowsSecondStrategy => IsInFirstLeague && Friendship >= 2;

    /// <summary>Only the first league has coaches who leave a mark.</summary>
    public void ApplySpecialtiesOnPlayer(BasketballPlayer player)
    {
        if (IsInFirstLeague)
        {
            ApplySpecialtyOnPlayer(player, FirstStrategy);
            ApplySpecialtyOnPlayer(player, SecondStrategy);
        }
    }

    public void ApplySpecialtiesOnPlayer(FieldPlayer player)
    {
        if (IsInFirstLeague)
        {
            player.ApplySpecialty(FirstStrategy);
            player.ApplySpecialty(SecondStrategy);
        }
    }

    /// <summary>Ranks the university's own prospects among the year's, as its coach sees them: a little off.</summary>
    public void OnListPlayersGenerated(IReadOnlyCollection<SportsPlayer> listPlayers)
    {
        ListUniversityRankedPlayers =
        [
            .. listPlayers.Where(player => player.UniversityId == Id)
                .OrderByDescending(player => player.GetPlayerRating() * RandomExtension.NextDouble(0.95, 1.05))
                .Select(player => player.Id),
        ];
        DraftedPlayers = 0;
        StatsPlayersWithTitles = 0;
        StatsProspects = listPlayers.Count;
    }

    public void OnPlayerAwarded()
    {
        AddRankingPoints(1);
        StatsPlayersWithTitles++;
    }

    /// <summary>One of its players was drafted.</summary>
    public void OnPlayerDrafted(int rankingPoints)
    {
        AddRankingPoints(rankingPoints);
        DraftedPlayers++;
        TotalDraftedPlayers++;
    }

    /// <summary>A new coach teaches what he knows best, and is nobody's friend yet.</summary>
    public void FireCoach(string newCoachName)
    {
        CoachName = newCoachName;
        Friendship = 0;
        CoachYearAtUniversity = 0;
        FirstStrategy = RandomExtension.NextInt(StrategyShooting, StrategyDefense);
        SecondStrategy = RandomExtension.NextInt(StrategyShooting, StrategyDefense);
    }

    public void PromoteToNewLeague(int ranking)
    {
        IsInFirstLeague = true;
        Ranking = ranking;
    }

    public void DemoteToSecondLeague(int ranking, string newCoachName)
    {
        IsInFirstLeague = false;
        Ranking = ranking;
        FireCoach(newCoachName);
    }

    public void AddRankingPoints(int bonus) => RankingPoints += bonus;

    private static void ApplySpecialtyOnPlayer(BasketballPlayer player, int strategy)
    {
        switch (strategy)
        {
            case StrategyShooting:
                player.BaseFieldGoalPercentage += 0.01;
                break;
            case StrategyRebounds:
                player.BaseDefenseReboundsPerGame += 0.5;
                break;
            case StrategyAssists:
                player.BaseAssistsPerGame += 0.2;
                break;
            case StrategyDefense:
                player.DefenseRating += 5;
                break;
        }
    }
}
