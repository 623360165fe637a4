using System.Globalization;

namespace Vexa.Game.CareerModes;

/// <summary>Makes challenges from their templates, and knows which of them can be done in this career.</summary>
internal static class ChallengeDraw
{
    private const int DailyCount = 5;
    private const int WeeklyCount = 4;
    private const int CountForOnePlayer = 3;

    /// <summary>What an online challenge may ask for: a mode adds its type here as soon as it can be played.</summary>
    private static readonly ChallengeModel.ChallengeType[] OnlineTypes =
        [ChallengeModel.ChallengeType.PLAY_MP_GAMES, ChallengeModel.ChallengeType.PLAY_CONTEST_GAMES, ChallengeModel.ChallengeType.JOURNEY];

    /// <summary>The same for modes that open with the player's online level.</summary>
    private static readonly ChallengeModel.ChallengeType[] FarTypes = [ChallengeModel.ChallengeType.PLAY_ARENA_GAME];

    private static bool CanPlayOnline => BasketballDataContainer.Instance.GetSeason() is { } season && CareerGates.CanPlayMp(season);

    private static bool IsFarFromHome => StudioCache.GetInstance().GetUserAccount()?.PlayerLevel >= StudioUser.LevelOfFarModes;

    private static List<ChallengeModel> Models => GameAssets.Get<ChallengeModels>().ListChallengeModels;

    /// <summary>The challenges of a new day, and one for collecting all of them.</summary>
    public static List<Challenge> DrawDay(double now)
    {
        int wanted = Math.Max(0, BackendAccount.Instance.GetTitleDataValueAsInt(BackendAccount.TitleDataDailyChallengesCount));
        int count = Career.Mode.FollowsOnePlayer ? CountForOnePlayer : wanted > 0 ? wanted : DailyCount;
        List<Challenge> challenges = Draw(model => model.IsDaily, count, true, now);
        if (Models.Find(model => model.Type == ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED) is { } crown && challenges.Count > 0)
        {
            challenges.Add(Make(crown, true, now, challenges.Count));
        }

        return challenges;
    }

    public static List<Challenge> DrawWeek(double now) =>
        Draw(model => model.IsWeekly, Career.Mode.FollowsOnePlayer ? CountForOnePlayer : WeeklyCount, false, now);

    /// <summary>Another challenge for the same time, which ends with the one that it replaces.</summary>
    public static Challenge? DrawInPlaceOf(Challenge challenge, IEnumerable<Challenge> running, double now)
    {
        HashSet<string> taken = [.. running.Select(other => other.ModelTemplateId)];
        ChallengeModel? model = Models
            .FindAll(model => (challenge.IsDaily ? model.IsDaily : model.IsWeekly) && CanBeDrawn(model) && !taken.Contains(model.Id))
            .Sample();
        if (model is null)
        {
            return null;
        }

        Challenge replacement = Make(model, challenge.IsDaily, now);
        replacement.EndChallengeTs = challenge.EndChallengeTs;
        return replacement;
    }

    /// <summary>A challenge that one of the staff proposes for a single player. No letter comes again soon.</summary>
    public static Challenge? DrawForPlayer(double now) =>
        Models.FindAll(model => model is { IsEligibleForPlayerProcedural: true, IsDaily: true }) is { Count: > 0 } models
            ? Make(ToldTexts.GetInstance().Draw(models, model => model.PlayerProceduralMessage), true, now)
            : null;

    /// <param name="model">What it is made from.</param>
    /// <param name="isDaily">Whether it lasts a day; otherwise it lasts a week.</param>
    /// <param name="now">When it begins.</param>
    /// <param name="target">0 draws one.</param>
    public static Challenge Make(ChallengeModel model, bool isDaily, double now, int target = 0)
    {
        int value = target > 0 ? target : FitToPlayer(model.Type, RandomExtension.NextDouble(model.XMinValue, model.XMaxValue).TruncateToInt());
        bool isStarter = model.Type == ChallengeModel.ChallengeType.STARTER;
        Challenge challenge = new()
        {
            Id = RandomExtension.GenerateId(),
            ModelTemplateId = model.Id,
            StarterId = (int?)model.StarterId ?? -1,
            Title = model.Title,
            Description = model.Description.Replace(" X ", string.Create(CultureInfo.InvariantCulture, $" {value:N0} "), StringComparison.Ordinal),
            Hint = model.Hint,
            Type = model.Type,
            IsDaily = isDaily,
            IsWeekly = !isDaily && !isStarter,
            IsStarter = isStarter,
            ValueToAchieve = value,
            RewardValue = model.GetReward(value),
        };
        challenge.EndChallengeTs = now + challenge.Duration;
        return challenge;
    }

    /// <summary>Whether the career has what the challenge asks for.</summary>
    public static bool Fits(ChallengeModel model) =>
        (!model.IsTiedToMp() || ((OnlineTypes.Contains(model.Type) || (FarTypes.Contains(model.Type) && IsFarFromHome)) && CanPlayOnline))
        && model.IsEligibleForMyPlayer == Career.Mode.FollowsOnePlayer
        && (model.Type != ChallengeModel.ChallengeType.STADIUM_EVENT || Career.Mode.HasStadium);

    /// <summary>What a franchise player has to do himself is set for a star: whoever plays less is asked for less.</summary>
    private static int FitToPlayer(ChallengeModel.ChallengeType type, int value)
    {
        const double leastPart = 0.05;
        const int least = 2;
        if (type is not (ChallengeModel.ChallengeType.MY_PLAYER_POINTS or ChallengeModel.ChallengeType.MY_PLAYER_REBOUNDS
            or ChallengeModel.ChallengeType.MY_PLAYER_ASSISTS or ChallengeModel.ChallengeType.MY_PLAYER_THREES))
        {
            return value;
        }

        double part = BasketballDataContainer.Instance.GetSeason() is { } season && MyPlayerEngine.GetInstance().GetPlayerFromSeason(season) is { } player
            ? player.CompareWithElite()
            : 0;
        return Math.Max(least, (value * Math.Max(leastPart, part)).TruncateToInt());
    }

    /// <summary>No two of them count the same.</summary>
    private static List<Challenge> Draw(Predicate<ChallengeModel> isWanted, int count, bool isDaily, double now)
    {
        List<ChallengeModel> models = Models.FindAll(model => isWanted(model) && CanBeDrawn(model));
        models.Shuffle();
        return [.. models.DistinctBy(model => model.Type).Take(count).Select(model => Make(model, isDaily, now))];
    }

    private static bool CanBeDrawn(ChallengeModel model) =>
        !model.IsEligibleForPlayerProcedural && model.Type != ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED && Fits(model) && IsInReach(model);

    /// <summary>Some challenges can't be done at any time, however hard the coach tries.</summary>
    private static bool IsInReach(ChallengeModel model) => model.Type switch
    {
        ChallengeModel.ChallengeType.TRAIN_COACHES =>
            FrontOfficeEngine.GetInstance().GetCoaches() is var staff && staff.ListStaff().Count(staff.CanLearn) >= model.XMaxValue,
        ChallengeModel.ChallengeType.MVP_TITLE or ChallengeModel.ChallengeType.COTY_TITLE => IsBeforeTheVotes(),
        _ => true,
    };

    /// <summary>The second half of the season, as long as nobody is elected yet.</summary>
    private static bool IsBeforeTheVotes() =>
        BasketballDataContainer.Instance.GetSeason() is { IsPreseason: false, IsOffseason: false, IsInPlayoffs: false } season
        && season.CurrentDay >= season.DaysInSeason / 2
        && season.CurrentDay < (season.Mode.IsCollege ? BasketGameConsts.CollegeAwardsDay : BasketGameConsts.MvpElectionDay);
}
