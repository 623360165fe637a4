using PassType = Vexa.Game.Online.BattlePass.BattlePassType;
using RewardType = Vexa.Game.Online.BattlePassStep.RewardType;

namespace Vexa.Game.Online;

/// <summary>Where the player takes what his passes bring. A reward and the mark that it was taken are stored together.</summary>
public static class PassOffice
{
    private const string TrainingSource = "BattlePass";
    private const string FranchiseSource = "bp_fp";
    private const int YearsOfAllStar = 2;

    private static GlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    public static int GetXp(PassType type) => type switch
    {
        PassType.SOLO => Profile.SoloPassXp,
        PassType.FP => Profile.FpPassXp,
        _ => StudioCache.GetInstance().GetUserAccount()?.BattlePassXp ?? 0,
    };

    public static BattlePassProgression GetProgression(PassType type) => type switch
    {
        PassType.SOLO => Profile.SoloBattlePassProgression ??= new BattlePassProgression(),
        PassType.FP => Profile.FpBattlePassProgression ??= new BattlePassProgression(),
        _ => Profile.BattlePassProgression ??= new BattlePassProgression(),
    };

    /// <summary>
    /// Begins a new season when there is one: with no reward taken, and on the passes of careers with no experience. What was earned in the
    /// one before can still be taken.
    /// </summary>
    /// <param name="type">The kind of pass.</param>
    /// <param name="season">The season's number as the studio has told it last.</param>
    public static void OpenSeason(PassType type, int season)
    {
        BattlePassProgression marks = GetProgression(type);
        if (type != PassType.MP && marks.CurrentWeek == -1)
        {
            // The very first season finds what was earned before anybody looked at the pass.
            marks.ForceCurrentWeek(0);
        }

        // The studio keeps the experience of the online pass itself.
        if (marks.ReturnToWeek(season, type == PassType.MP ? 0 : GetXp(type)) is not { } xp)
        {
            return;
        }

        switch (type)
        {
            case PassType.SOLO:
                Profile.ResetSoloPassXp(xp);
                break;
            case PassType.FP:
                Profile.ResetFpPassXp(xp);
                break;
        }

        DataContainer.Instance.SaveGlobalPlayerProfile();
    }

    /// <summary>What is won counts for the season that runs now, also before anybody has looked at it.</summary>
    /// <param name="type">A pass of careers.</param>
    public static void OpenRunningSeason(PassType type)
    {
        if (StudioCache.GetInstance().GetPass(type) is { EndTime: > 0 } known)
        {
            double seasonsSince = (TimeUtils.GetCurrentTimestamp() - known.EndTime) / TimeSpan.FromDays(BattlePassSeasons.DaysOfSeason).TotalMilliseconds;
            OpenSeason(type, known.SeasonIndex + (seasonsSince < 0 ? 0 : 1 + (int)seasonsSince));
        }
    }

    /// <summary>Whether this career has a use for it. Steps are taken in order, so one that it can't take waits for another career.</summary>
    public static bool CanTake(BattlePassStep step)
    {
        if (BasketballDataContainer.Instance.GetSeason() is not { } season)
        {
            return step.Type is RewardType.SagaItem or RewardType.Elite or RewardType.DungeonEnergy or RewardType.CardReward;
        }

        return step.Type switch
        {
            RewardType.TrainingPoints or RewardType.AllStar => season.Mode.LeadsClub,
            RewardType.StadiumMoney => CareerGates.CanManageStadium(season),
            RewardType.SkillPoints => season.AreSkillsEnabled(),
            RewardType.FpPoints or RewardType.FpShoeCurrency => season.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayer() is not null,
            _ => true,
        };
    }

    /// <summary>How many rewards of a season that is over were earned and not taken. A track whose next one this career can't take waits for another.</summary>
    public static int CountLeft(BattlePassMetadatas season)
    {
        BattlePassProgression.ClaimedSteps taken = GetProgression(season.Type).GetClaimed(season.SeasonIndex);
        return season.ListBattlePasses.Sum(track => track.FindWaiting(taken.GetLast(track.IsPremium), season.Xp) is { } next && CanTake(next)
            ? track.ListSteps.Count(step => step.Id >= next.Id && step.XpNeeded <= season.Xp)
            : 0);
    }

    /// <summary>Pays a step that the studio has allowed, and marks it as taken.</summary>
    /// <param name="type">The kind of pass.</param>
    /// <param name="step">What is taken.</param>
    /// <param name="isPremium">Its track.</param>
    /// <param name="earlier">The number of its season if that is over.</param>
    /// <returns>The id of a player who has joined the club.</returns>
    public static string? Take(PassType type, BattlePassStep step, bool isPremium, int? earlier = null) => CareerStep.Do(() =>
    {
        BattlePassProgression marks = GetProgression(type);
        if (marks.GetClaimed(earlier ?? marks.CurrentWeek).GetLast(isPremium) >= step.Id)
        {
            // Two clicks have asked the studio before the first was answered.
            return null;
        }

        if (earlier is { } season)
        {
            marks.OnEarlierRewardClaimed(season, step.Id, isPremium);
        }
        else
        {
            marks.OnRewardClaimed(step.Id, isPremium);
        }

        string? newPlayerId = Pay(type, step, earlier ?? marks.CurrentWeek);
        DataContainer.Instance.SaveGlobalPlayerProfile();
        return newPlayerId;
    });

    private static string? Pay(PassType type, BattlePassStep step, int season)
    {
        switch (step.Type)
        {
            case RewardType.SagaItem:
                for (int i = 0; i < step.SagaItemQuantity; i++)
                {
                    EconomicsEngine.GetInstance().AddItemToWallet(step.SagaItemId);
                }

                EconomicsEngine.GetInstance().SaveWallet();
                return null;
            case RewardType.Elite:
                GetProgression(type).AddSeasonTitle(season);
                return null;
            case RewardType.FpPoints:
                MyPlayerEngine.GetInstance().AddTrainingPoints(step.FranchisePoints, FranchiseSource);
                MyPlayerEngine.GetInstance().SaveFranchisePlayer();
                return null;
            case RewardType.FpShoeCurrency:
                MyPlayerEngine.GetInstance().ReceiveShoeCurrency(step.ShoeCurrency);
                return null;
            case RewardType.DungeonEnergy or RewardType.CardReward:
                // The studio keeps these itself.
                return null;
            default:
                return PayClub(type, step);
        }
    }

    private static string? PayClub(PassType type, BattlePassStep step)
    {
        if (BasketballDataContainer.Instance.GetSeason() is not { } season || season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) is not { } team)
        {
            throw new InvalidOperationException("There is no club that could take this.");
        }

        string? newPlayerId = null;
        switch (step.Type)
        {
            case RewardType.TrainingPoints:
                team.EarnTrainingPoints(step.TrainingPoints, TrainingSource + (type == PassType.MP ? "" : type.ToString()));
                break;
            case RewardType.SkillPoints:
                team.AddSkillPoints(step.SkillPoints);
                break;
            case RewardType.StadiumMoney:
                StadiumEngine.GetInstance().Give(team.Id, step.StadiumMoney);
                break;
            case RewardType.AllStar:
                newPlayerId = AllStars.Sign(season, team, -1, YearsOfAllStar).Id;
                break;
        }

        Career.Save(false);
        return newPlayerId;
    }
}
