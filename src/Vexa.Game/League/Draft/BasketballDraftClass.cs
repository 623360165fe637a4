using static Vexa.Game.League.DraftScoutSkillMetadata;

namespace Vexa.Game.League;

/// <summary>The year's prospects: 75 newcomers, graduates of the coach's high school, and now and then a famous father's child.</summary>
[SavedRecord]
public partial class BasketballDraftClass : DraftClass<BasketballPlayer>
{
    private const int FreshProspects = 75;
    private const int ThresholdWithoutScout = 40;

    public static int GetDraftRating(SportsPlayer player) => BasketballRatingHelper.GetDraftRating((BasketballPlayer)player).TruncateToInt();

    /// <summary>A better staff reveals sooner; which of the two position scouts reports is up to chance.</summary>
    public override int ChanceToRevealProspect()
    {
        ScoutingEngine scouting = ScoutingEngine.GetInstance();
        DraftScouts scouts = scouting.GetDraftScouts();
        DraftScoutSkillMetadatas skills = scouting.ScoutingMetadata.DraftScoutSkillMetadatas;
        int leaderBonus = (scouts.LeaderScout?.LeaderSkill ?? 0) / 10;
        bool isGuardsScout = RandomExtension.RollD100() < 50;
        DraftScout? scout = isGuardsScout ? scouts.GuardsScout : scouts.ForwardsScout;
        if (scout is null)
        {
            return leaderBonus + ThresholdWithoutScout;
        }

        // Even the worst finds what the coach would find without him.
        int skill = isGuardsScout ? scout.GetGuardsSkillForDraft() : scout.GetForwardsSkillForDraft();
        int lessons = scouts.CountLessons(skills, isGuardsScout ? DraftScoutSkillType.GuardsSpeed : DraftScoutSkillType.ForwardsSpeed);
        return leaderBonus + lessons + Math.Max(ThresholdWithoutScout, skill + scout.GetAccuracyMalusForScoutingProbability());
    }

    public override double GetDraftPickQuality(SportsPlayer player, int draftRound) => GetDraftRating(player) + 10 * draftRound;

    public override int GetPlayersCount() => FreshProspects;

    public override List<SportsPlayer> GeneratePlayers()
    {
        List<BasketballPlayer> graduates = [];
        Guard.Run("the high school's graduation", () => graduates = AddPlayersFromHighSchool());
        ListPlayers = [.. BasketballGenerator.GenerateListPlayers(GetPlayersCount(), SportsPlayer.PlayerLevelRookie, graduates), .. graduates];
        return [.. ListPlayers];
    }

    /// <summary>Two to four of those who have come from the high schools enter the draft, and whoever can't wait any longer.</summary>
    public List<BasketballPlayer> AddPlayersFromHighSchool()
    {
        if (HighSchoolEngine.GetInstance().GetSeason() is not { ListPlayersGoingToUniversity.Count: > 0 } season)
        {
            return [];
        }

        List<BasketballPlayer> graduates = [.. season.ListPlayersGoingToUniversity];
        graduates.Shuffle();
        int inLastYear = graduates.Count(graduate => graduate.Age >= HighSchoolSeason.OldestStudent);
        graduates = [.. graduates.OrderByDescending(graduate => graduate.Age >= HighSchoolSeason.OldestStudent).Take(Math.Max(inLastYear, RandomExtension.NextInt(2, 4)))];
        Logger.Log($"Added {graduates.Count} players from HS");
        season.ListPlayersGoingToUniversity.RemoveAll(graduates.Contains);
        HighSchoolEngine.GetInstance().SaveSeason();
        Career.Inbox.SendHighSchoolGraduatingMessage(graduates);
        return graduates;
    }
}
