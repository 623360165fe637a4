using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Game.Studio;

/// <summary>
/// The three passes. What a player has taken is marked in his own profile, together with what it brought; here it is judged by that mark.
/// </summary>
internal sealed class PassDesk : StudioDesk
{
    private const int DaysOfSeason = 90;

    public override IReadOnlyList<string> Paths => ["battlePass"];

    public override object? Answer(StudioRequest request, StudioAccount account) => request.Path switch
    {
        "battlePass" => Describe(PassType.MP, account),
        "battlePass/solo" => Describe(PassType.SOLO, account),
        "battlePass/fp" => Describe(PassType.FP, account),
        "battlePass/reward" => Claim(request, account),
        _ => throw Unknown(),
    };

    private static BattlePassMetadatas Describe(PassType type, StudioAccount account)
    {
        BattlePassSeasons seasons = GameAssets.Get<BattlePassSeasons>();
        if (type == PassType.MP)
        {
            BattlePassMetadatas week = seasons.Get(type, StudioClock.ThisWeek);
            (week.SeasonIndex, week.EndTime) = (account.Week, StudioClock.NextWeek);
            return week;
        }

        // The first season is 0 for everybody, so that nobody loses what he had earned before he came here.
        int season = Math.Max(0, (StudioClock.Today - account.FirstDay) / DaysOfSeason);
        BattlePassMetadatas pass = seasons.Get(type, season);
        (pass.SeasonIndex, pass.EndTime) = (season, StudioClock.GetStart(account.FirstDay + (season + 1) * DaysOfSeason));
        return pass;
    }

    private static MpApiResponse Claim(StudioRequest request, StudioAccount account)
    {
        var type = (PassType)request.GetInt("type");
        if (!request.Visitor.Passes.TryGetValue(type, out PassMarks marks))
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        BattlePassMetadatas pass = Describe(type, account);
        bool isPremium = request.IsSet("isPremium");
        int last = marks.Season != pass.SeasonIndex ? -1 : isPremium ? marks.LastPremium : marks.LastFree;
        int xp = type == PassType.MP ? account.PassXp.Now : marks.Xp;
        BattlePass track = (isPremium ? pass.GetPremiumBattlePass() : pass.GetFreeBattlePass())!;
        if (track.FindWaiting(last, xp) is not { } step || step.Id != request.GetInt("stepId"))
        {
            throw new StudioRefusal("studio_refused_step");
        }

        string mark = $"{type} {pass.SeasonIndex} {isPremium} {step.Id}";
        if (!account.GivenPassSteps.Contains(mark) && Give(step, account, mark))
        {
            account.GivenPassSteps.Add(mark);
        }

        // Whoever asks again hears of the same card.
        return new MpApiResponse { success = true, message = step.Type == BattlePassStep.RewardType.CardReward ? CardDesk.Draw(account, mark).MetadataId : null };
    }

    /// <summary>False for what the player's own computer gives him.</summary>
    private static bool Give(BattlePassStep step, StudioAccount account, string mark)
    {
        switch (step.Type)
        {
            case BattlePassStep.RewardType.DungeonEnergy:
                account.Dungeon.Energy += step.DungeonEnergy;
                return true;
            case BattlePassStep.RewardType.CardReward:
                CardDesk.Give(account, mark);
                return true;
            default:
                return false;
        }
    }
}
