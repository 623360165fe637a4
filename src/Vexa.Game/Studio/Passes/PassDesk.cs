/*
 * Shows the three passes and hands out their rewards. Describe opens the running season and
 * attaches the oldest earlier one in which a reward still waits; Claim goes through Describe too,
 * so a step can be claimed only from a season that would be shown. What has been taken is read
 * from the marks in the visitor's profile and never written here. The account keeps its own list,
 * GivenPassSteps, for rewards that the studio itself hands out, so that repeating a claim doesn't
 * give them twice.
 */
using ClaimedSteps = Vexa.Game.Online.BattlePassProgression.ClaimedSteps;
using PassType = Vexa.Game.Online.BattlePass.BattlePassType;

namespace Vexa.Game.Studio;

/// <summary>
/// The three passes. What a player has taken is marked in his own profile, together with what it brought; here it is judged by that mark.
/// </summary>
internal sealed class PassDesk : StudioDesk
{
    public override IReadOnlyList<string> Paths => ["battlePass"];

    public override object? Answer(StudioRequest request, StudioAccount account) => request.Path switch
    {
        "battlePass" => Describe(PassType.MP, account, request.Visitor),
        "battlePass/solo" => Describe(PassType.SOLO, account, request.Visitor),
        "battlePass/fp" => Describe(PassType.FP, account, request.Visitor),
        "battlePass/reward" => Claim(request, account),
        _ => throw Unknown(),
    };

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user) => user.PassTitles = visitor.PassTitles.Count;

    /// <summary>The season that runs, and the first one before it in which something was earned and not taken.</summary>
    private static BattlePassMetadatas Describe(PassType type, StudioAccount account, StudioVisitor visitor)
    {
        int now = GetSeason(type, account);
        IReadOnlyDictionary<int, ClaimedSteps> marks = visitor.Passes[type];
        BattlePassMetadatas pass = Open(type, now, account, marks);
        // Seasons come from the weeks with online experience, or from the profile's marks for the
        // other passes. Ascending order makes the oldest unfinished season come first; once
        // nothing waits there, the next one takes its place. Earlier is null if there is none.
        pass.Earlier = (type == PassType.MP ? account.PassXp.Weeks.Keys.Select(account.Show) : marks.Keys)
            .Where(season => season < now)
            .Order()
            .Select(season => Open(type, season, account, marks))
            .FirstOrDefault(season => season.ListBattlePasses.Exists(track => FindWaiting(track, season, marks) is not null));
        return pass;
    }

    /// <summary>The online pass lasts a week. Of the others, the first season is 0 for everybody, so that nobody loses what he had earned before he came here.</summary>
    private static int GetSeason(PassType type, StudioAccount account) =>
        type == PassType.MP ? account.Week : Math.Max(0, (StudioClock.Today - account.FirstDay) / BattlePassSeasons.DaysOfSeason);

    /// <summary>
    /// For the online pass the season is the account's own count, which FindWeek turns into a week
    /// of the calendar for content, end and experience. The other passes count from the account's
    /// first day, so season 0 ends one season's length after it.
    /// </summary>
    private static BattlePassMetadatas Open(PassType type, int season, StudioAccount account, IReadOnlyDictionary<int, ClaimedSteps> marks)
    {
        bool isWeekly = type == PassType.MP;
        int week = account.FindWeek(season);
        BattlePassMetadatas pass = GameAssets.Get<BattlePassSeasons>().Get(type, isWeekly ? week : season);
        pass.SeasonIndex = season;
        pass.EndTime = isWeekly ? StudioClock.GetEndOfWeek(week) : StudioClock.GetStart(account.FirstDay + (season + 1) * BattlePassSeasons.DaysOfSeason);
        // Online experience is the studio's own; for the others the profile is believed, and a
        // season without marks has 0.
        pass.Xp = isWeekly ? account.PassXp.Get(week) : marks.GetValueOrDefault(season)?.Xp ?? 0;
        return pass;
    }

    /// <summary>
    /// Without marks for the season the last step taken is -1, so the search starts before the
    /// first step.
    /// </summary>
    private static BattlePassStep? FindWaiting(BattlePass track, BattlePassMetadatas pass, IReadOnlyDictionary<int, ClaimedSteps> marks) =>
        track.FindWaiting(marks.GetValueOrDefault(pass.SeasonIndex)?.GetLast(track.IsPremium) ?? -1, pass.Xp);

    private static MpApiResponse Claim(StudioRequest request, StudioAccount account)
    {
        var type = (PassType)request.GetInt("type");
        // Casting a number to an enum doesn't check it, so an unknown type is caught by this
        // lookup.
        if (!request.Visitor.Passes.TryGetValue(type, out IReadOnlyDictionary<int, ClaimedSteps>? marks))
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        BattlePassMetadatas pass = Describe(type, account, request.Visitor);
        if (request["season"].Length > 0)
        {
            // Without a season the running one is meant. Otherwise only the earlier season that
            // Describe attached will do; one further on has to wait until that is emptied.
            pass = pass.Earlier?.SeasonIndex == request.GetInt("season") ? pass.Earlier : throw new StudioRefusal("studio_refused_step");
        }

        bool isPremium = request.IsSet("isPremium");
        BattlePass track = (isPremium ? pass.GetPremiumBattlePass() : pass.GetFreeBattlePass())!;
        // The step must be the very one that waits on this track, which keeps steps from being
        // skipped.
        if (FindWaiting(track, pass, marks) is not { } step || step.Id != request.GetInt("stepId"))
        {
            throw new StudioRefusal("studio_refused_step");
        }

        // Names type, season, track and step together, such as "MP 3 True 5", because step ids
        // alone may recur. The card is given and drawn by the same mark.
        string mark = $"{type} {pass.SeasonIndex} {isPremium} {step.Id}";
        // Noted only if Give has handed something out here. A repeated claim skips Give but is
        // still answered with success.
        if (!account.GivenPassSteps.Contains(mark) && Give(step, account, mark))
        {
            account.GivenPassSteps.Add(mark);
        }

        // Whoever asks again hears of the same card.
        return new MpApiResponse { Success = true, Message = step.Type == BattlePassStep.RewardType.CardReward ? CardDesk.Draw(account, mark).MetadataId : null };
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
