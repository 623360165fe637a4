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
        _ => ZarnService.GetInstance().GetUserAccount()?.BattlePassXp ?? 0,
    };

    public static BattlePassProgression GetProgression(PassType type) => type switch
    {
        PassType.SOLO => Profile.SoloBattlePassProgression ??= new BattlePassProgression(),
        PassType.FP => Profile.FpBattlePassProgression ??= new BattlePassProgression(),
        _ => Profile.BattlePassProgression ??= new BattlePassProgression(),
    };

    /// <summary>Begins a new season when there is one: with no reward taken, and on the passes of careers with no experience.</summary>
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

        // The studio keeps the experience of the online pass; on the others it begins anew, and so do the rewards.
        if (type == PassType.MP ? !marks.ReturnToWeek(season) : !marks.CheckCurrentWeek(season))
        {
            return;
        }

        switch (type)
        {
            case PassType.SOLO:
                Profile.ResetSoloPassXp();
                break;
            case PassType.FP:
                Profile.ResetFpPassXp();
                break;
        }

        DataContainer.Instance.SaveGlobalPlayerProfile();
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
            RewardType.FpPoints or RewardType.FpShoeCurrency => MyPlayerEngine.GetInstance().GetPlayer() is not null,
            _ => true,
        };
    }

    /// <summary>Pays a step that the studio has allowed, and marks it as taken.</summary>
    /// <returns>The id of a player who has joined the club.</returns>
    public static string? Take(PassType type, BattlePassStep step, bool isPremium) => CareerStep.Do(() =>
    {
        GetProgression(type).OnRewardClaimed(step.Id, isPremium);
        string? newPlayerId = Pay(type, step);
        DataContainer.Instance.SaveGlobalPlayerProfile();
        return newPlayerId;
    });

    private static string? Pay(PassType type, BattlePassStep step)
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
                GetProgression(type).AddSeasonTitle(GetProgression(type).CurrentWeek);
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
                team.AddSkillPoints(step.SkillPoints, true);
                break;
            case RewardType.StadiumMoney:
                IStadiumContainer arenas = StadiumEngine.GetInstance().StadiumContainer;
                arenas.GetStadiumByTeamId(team.id).AddMoney(step.StadiumMoney, isGameEarning: false);
                arenas.SaveListStadiumsSync();
                break;
            case RewardType.AllStar:
                newPlayerId = AllStars.Sign(season, team, -1, YearsOfAllStar).id;
                break;
        }

        Career.Save(false);
        return newPlayerId;
    }
}
