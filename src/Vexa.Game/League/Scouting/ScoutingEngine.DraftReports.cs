using static Vexa.Game.League.DraftScoutSkillMetadata;

namespace Vexa.Game.League;

/// <summary>What the draft scouts write about prospects, and how wrong they are.</summary>
public sealed partial class ScoutingEngine
{
    private const int FlawlessSkill = 99;

    /// <summary>At a glance the coach would see as much himself.</summary>
    private const int LeastSkillForQuickLook = 25;

    private const int ChangeOfMoodRoll = 95;
    private const float HighAccuracyCorrection = 0.05f;
    private const int GoodReviewDifference = 8;

    /// <summary>The scouts learn from the prospect; the one in charge of his position writes a report, or the coach guesses.</summary>
    public ScoutingReport? OnDraftProspectScouted(SportsPlayer player, SportsTeam? playerTeam)
    {
        DraftScouts scouts = GetDraftScouts();
        DraftScout? positionScout = FindPositionScout(player);
        scouts.LeaderScout?.OnProspectScouted(ScoutingMetadata);
        positionScout?.OnProspectScouted(ScoutingMetadata);
        SaveDraftScouts();
        if (RandomExtension.RollD100() < ScoutingMetadata.ProbabilityToSendRumorMessage && playerTeam is not null && scouts.LeaderScout is { } leader)
        {
            Career.Feed.AddScoutingRumorMessage(player, playerTeam, leader);
        }

        return GenerateDraftScoutingReport(player, scouts, positionScout);
    }

    /// <summary>Who reports on players of this position; nobody while the job is free.</summary>
    public DraftScout? FindPositionScout(SportsPlayer player) => player.IsForGuardsScout() switch
    {
        true => GetDraftScouts().GuardsScout,
        false => GetDraftScouts().ForwardsScout,
        null => null,
    };

    /// <summary>Nothing in a sport without scouting. Without a scout the report is a guess.</summary>
    public ScoutingReport? GenerateDraftScoutingReport(SportsPlayer player, DraftScouts draftScouts, DraftScout? scout)
    {
        if (player.GetDraftRating() is not { } trueRating)
        {
            return null;
        }

        float factor;
        double rating = trueRating;
        if (scout is null)
        {
            factor = (float)RandomExtension.NextDouble(0.5f, 1.5f);
        }
        else
        {
            int skill = GetJudgment(draftScouts, scout, player.IsForGuardsScout() == true);
            skill = scout.ScoutingAccuracy == ScoutingReportAccuracy.LOW ? Math.Max(skill, LeastSkillForQuickLook) : skill;
            factor = DrawFactor(scout, skill);

            // Who knows his trade sees at a glance what others miss.
            rating += (GetProspectRating(scout, player, scout.ScoutingAccuracy).Rating - trueRating) * Math.Max(0, FlawlessSkill - skill) / FlawlessSkill;
        }

        return new ScoutingReport(scout?.Id, player.Id)
        {
            AccuracyLevel = scout?.ScoutingAccuracy ?? ScoutingReportAccuracy.LOW,
            VariationFactor = factor,
            Rating = Math.Min(MostReportedRating, (factor * rating).TruncateToInt()),
        };
    }

    /// <summary>One line on a prospect, signed by the scout who reported on him, or by the coach.</summary>
    public string GetScoutingReportDescription(IStringProvider stringProvider, SportsTeam coachTeam, SportsPlayer player, int rating, ScoutingReport? report)
    {
        string author = GetDraftScouts().GetScoutById(report?.ScoutId)?.Name ?? "Coach " + CoachNames.GetFamilyName(coachTeam.CoachName);
        string description = GetReportDescriptionFromRatingAndPotential(player, GetDescriptionsForRating(rating)).PutName("{0}", player.Name);
        string signed = stringProvider.GetString("draft_scout_report_short_formatter")
            .PutName("{0}", author)
            .Replace("{1}", description, StringComparison.Ordinal);
        return Career.Texts.ReplaceGenderTexts(signed, player).ShowNames();
    }

    /// <summary>
    /// The descriptions are ordered by potential. One may hold several, separated by "|": each prospect keeps his own, however often it is read.
    /// </summary>
    public string GetReportDescriptionFromRatingAndPotential(SportsPlayer player, List<string> listDescriptions)
    {
        string[] descriptions = listDescriptions[Math.Clamp(player.Potential, 0, listDescriptions.Count - 1)].Split('|');
        return descriptions[player.Id.Sum(character => character) % descriptions.Length];
    }

    /// <summary>
    /// After the draft the leader compares what was reported of the coach's new players with what they can really do. He never claims
    /// to have been exactly right, but the league notices, and honors one of the staff.
    /// </summary>
    public void GeneratePostDraftScoutingReport(SportsTeam coachTeam, DraftClass draftClass, IReadOnlyList<SportsPlayer> listDraftedPlayers)
    {
        List<(int Reported, int True)> ratings =
        [
            .. listDraftedPlayers
                .Select(player => (Reported: draftClass.GetProspectScoutingReport(player)?.Rating ?? 0, True: (player.GetDraftRating() ?? 0).TruncateToInt()))
                .Where(rating => rating.Reported >= 1),
        ];
        int reportedSum = ratings.Sum(rating => rating.Reported);
        int trueSum = ratings.Sum(rating => rating.True);
        if (GetDraftScouts().LeaderScout is not { } leader || reportedSum < 1 || trueSum < 1)
        {
            return;
        }

        int trueAverage = trueSum / ratings.Count;
        int reportedAverage = reportedSum / ratings.Count;
        bool isExact = trueAverage == reportedAverage;
        bool isPositive = Math.Abs(trueAverage - reportedAverage) < GoodReviewDifference;
        Career.Inbox.SendPostDraftScoutingReport(
            coachTeam, leader.GetCompleteName(), isPositive, trueAverage, isExact ? reportedAverage - 1 : reportedAverage);
        if (isExact)
        {
            AddScoutOfYearTitle(coachTeam);
        }
    }

    /// <summary>How well he judges players of a position, with the leader's help and with what all of them have been taught.</summary>
    private int GetJudgment(DraftScouts staff, DraftScout scout, bool areGuards)
    {
        DraftScoutSkillMetadatas skills = ScoutingMetadata.DraftScoutSkillMetadatas;
        DraftScoutSkillType accuracy = areGuards ? DraftScoutSkillType.GuardsAccuracy : DraftScoutSkillType.ForwardsAccuracy;

        // His own lessons are part of his skill already.
        int lessons = staff.CountLessons(skills, accuracy) - scout.GetSkillLevelByType(skills, accuracy) + staff.CountLessons(skills, DraftScoutSkillType.Leadership);
        return staff.GetScoutTotalSkill(areGuards ? scout.GuardsSkill : scout.ForwardsSkill) + lessons;
    }

    /// <summary>Above 1 he sees too much in the prospect. His skill, the leader's help and a close look bring it back to 1.</summary>
    private static float DrawFactor(DraftScout scout, int skill)
    {
        if (skill >= FlawlessSkill)
        {
            return 1;
        }

        float deviation = (100 - skill) / 100f / 5f;
        bool seesTooMuch = scout.HasPositiveAttitude() && RandomExtension.RollD100() <= ChangeOfMoodRoll;
        float factor = (float)RandomExtension.NextDouble(0.95f, 1.05f) * (1 + (seesTooMuch ? deviation : -deviation));
        return scout.ScoutingAccuracy == ScoutingReportAccuracy.HIGH ? factor - HighAccuracyCorrection * Math.Sign(factor - 1) : factor;
    }

    private List<string> GetDescriptionsForRating(int rating) => rating switch
    {
        < 15 => ScoutingMetadata.ListDraftReportAwfulPlayers,
        <= 30 => ScoutingMetadata.ListDraftReportBadPlayers,
        <= 45 => ScoutingMetadata.ListDraftReportMediumPlayers,
        <= 60 => ScoutingMetadata.ListDraftReportGoodPlayers,
        <= 75 => ScoutingMetadata.ListDraftReportGreatPlayers,
        _ => ScoutingMetadata.ListDraftReportAmazingPlayers,
    };
}
