namespace Vexa.Game.CareerModes;

/// <summary>Keeps the coach's challenges: those of the day and the week, his first steps, and what his staff proposes for a player.</summary>
public sealed partial class ChallengesEngine
{
    public const string PrefsChallenges = "PREFS_CHALLENGES";

    /// <summary>In per cent, each time that the staff is asked.</summary>
    private const int ProposalChance = 2;

    /// <summary>A challenge is proposed to one of so many players who are best at it.</summary>
    private const int PlayersToProposeTo = 3;

    private const string Source = "challenge";

    private List<Challenge>? listChallenges;

    public static ChallengesEngine GetInstance() => GameWorld.Current.CareerSingle<ChallengesEngine>();

    public ChallengeModels ChallengeModels => GameAssets.Get<ChallengeModels>();

    /// <summary>In the order in which they began.</summary>
    public List<Challenge> ListChallenges => listChallenges ??= DataContainer.Instance.DataSaver.Load<List<Challenge>>(PrefsChallenges, true) ?? [];

    private static StarterChallengeModels StarterModels => GameAssets.Get<StarterChallengeModels>();

    public List<Challenge> GetDailyChallenges() => ListChallenges.FindAll(challenge => challenge.IsDaily);

    public List<Challenge> GetWeeklyChallenges() => ListChallenges.FindAll(challenge => challenge.IsWeekly);

    /// <summary>They show a club's coach around; other careers have none.</summary>
    public List<Challenge> GetStarterChallenges() => Career.Mode.LeadsClub ? ListChallenges.FindAll(challenge => challenge.IsStarter) : [];

    /// <summary>Achieved, and not collected yet.</summary>
    public List<Challenge> GetWaitingChallenges() =>
        [.. GetDailyChallenges().Concat(GetWeeklyChallenges()).Concat(GetStarterChallenges()).Where(challenge => challenge.IsWaiting)];

    /// <summary>
    /// Drops the challenges whose time is over and draws those of a new day or week. What is achieved waits for its coach. Answers whether
    /// anything changed. A career that never had any begins with the first steps of a new coach.
    /// </summary>
    public bool UpdateChallenges()
    {
        if (DataContainer.Instance.GetPlayer() is not { } profile)
        {
            return false;
        }

        double now = TimeUtils.GetCurrentTimestamp();
        CloseDays(now);
        bool hasChanged = ListChallenges.RemoveAll(challenge => !challenge.IsWaiting && challenge.IsExpired(now)) > 0;
        hasChanged |= ReplaceMisfits(now);
        if (profile.LastDailyChallengesGen == 0 && !ListChallenges.Exists(challenge => challenge.IsStarter))
        {
            AddStarter(StarterModels.ListChallengeModels[0]);
        }

        if (TimeUtils.HasPassed(TimeUtils.DayMilliseconds, since: profile.LastDailyChallengesGen))
        {
            ListChallenges.AddRange(ChallengeDraw.DrawDay(now));
            profile.OnDailyChallengesGenerated(now);
            hasChanged = true;
        }

        if (TimeUtils.HasPassed(TimeUtils.WeekMilliseconds, since: profile.LastWeeklyChallengesGen))
        {
            ListChallenges.AddRange(ChallengeDraw.DrawWeek(now));
            profile.OnWeeklyChallengesGenerated(now);
            hasChanged = true;
        }

        if (!hasChanged || !TryStoreDraw())
        {
            return false;
        }

        BackendAccount.Instance.SendEvent("EVENT_CHALLENGE_REFRESH", new Dictionary<string, object> { ["TeamId"] = profile.TeamId ?? "" });
        return true;
    }

    /// <summary>Clears the challenges of the day and the week and draws new ones.</summary>
    public void ResetChallenges()
    {
        if (DataContainer.Instance.GetPlayer() is { } profile)
        {
            ListChallenges.RemoveAll(challenge => !challenge.IsStarter);
            profile.OnDailyChallengesGenerated(0);
            profile.OnWeeklyChallengesGenerated(0);
            UpdateChallenges();
        }
    }

    /// <summary>Starts the chain of challenges that shows a new coach around.</summary>
    public void InitFirstStarterChallenge()
    {
        AddStarter(StarterModels.ListChallengeModels[0]);
        SaveChallengesSync();
    }

    /// <summary>Completes a step of that chain, and begins those that follow. Nothing happens while the coach isn't there yet, or twice.</summary>
    public void AccomplishStarterChallenge(StarterChallenge starter)
    {
        if (ListChallenges.Find(challenge => challenge.StarterId == (int)starter) is not { State: Challenge.ChallengeState.IN_PROGRESS } challenge)
        {
            return;
        }

        challenge.SetProgress(challenge.ValueToAchieve);
        foreach (StarterChallenge next in FindStarter(starter)?.UnlockedChallengeId ?? [])
        {
            if (FindStarter(next) is { } model)
            {
                AddStarter(model);
            }
        }

        SaveChallengesSync();
    }

    /// <summary>Now and then a new challenge for one player of the team, never two at a time.</summary>
    public Challenge? AddProceduralChallengeForPlayerIfNeeded(SportsTeam team)
    {
        double now = TimeUtils.GetCurrentTimestamp();
        if (ListChallenges.Exists(challenge => challenge.PlayerId is not null && !challenge.IsExpired(now))
            || RandomExtension.RollD100() > ProposalChance
            || ChallengeDraw.DrawForPlayer(now) is not { } proposal
            || FindPlayerFor(proposal.Type, team) is not { } player)
        {
            return null;
        }

        proposal.PlayerId = player.Id;
        proposal.Description = proposal.Description.Replace("PLAYER", player.Name, StringComparison.Ordinal);
        ListChallenges.Add(proposal);
        SaveChallengesSync();
        return proposal;
    }

    /// <summary>
    /// Pays what an achieved challenge promised, in the step in which it leaves the list: it can't be paid twice, nor be lost unpaid. One that
    /// doesn't wait any more pays nothing.
    /// </summary>
    public static Task<CareerStepResult> FinishChallenge(string challengeId) => CareerStep.Run(() =>
    {
        ChallengesEngine engine = GetInstance();
        if (engine.ListChallenges.Find(challenge => challenge.Id == challengeId) is { IsWaiting: true } challenge)
        {
            engine.Finish(challenge);
        }

        return Task.CompletedTask;
    });

    public void SaveChallengesSync() => DataContainer.Instance.DataSaver.Save(PrefsChallenges, ListChallenges, true);

    /// <summary>A franchise player's reward is his own; his club gets a part of it.</summary>
    private static void Pay(int points)
    {
        const int clubsPart = 5;
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason() ?? throw new InvalidOperationException("The career has no season.");
        BasketballTeam coachTeam = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())
            ?? throw new InvalidOperationException("The coach's team is not in the league.");
        if (season.Mode.FollowsOnePlayer)
        {
            MyPlayerEngine.GetInstance().AddTrainingPoints(points, Source);
            points /= clubsPart;
        }

        coachTeam.EarnTrainingPoints(points, Source);
    }

    private static ChallengeModel? FindStarter(StarterChallenge starter) => StarterModels.ListChallengeModels.Find(model => model.StarterId == starter);

    private static BasketballPlayer? FindPlayerFor(ChallengeModel.ChallengeType type, SportsTeam team) => team.GetListAllPlayers()
        .OfType<BasketballPlayer>()
        .Where(player => !player.IsInjured())
        .OrderByDescending(player => type switch
        {
            ChallengeModel.ChallengeType.REBOUNDS => player.GetSeasonRebounds(),
            ChallengeModel.ChallengeType.ASSISTS => player.SeasonAssists,
            ChallengeModel.ChallengeType.STEALS => player.SeasonSteals,
            ChallengeModel.ChallengeType.BLOCKS => player.SeasonBlocks,
            _ => player.Season3FieldGoalsMade,
        })
        .Take(PlayersToProposeTo)
        .ToList()
        .Sample();

    /// <summary>The career can change its mode: what it can't do any more makes room. What is achieved stays.</summary>
    private bool ReplaceMisfits(double now)
    {
        List<Challenge> misfits = ListChallenges.FindAll(challenge =>
            challenge is { IsStarter: false, IsWaiting: false, Type: not ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED }
            && ChallengeModels.GetTemplateModelById(challenge.ModelTemplateId) is { } model
            && !ChallengeDraw.Fits(model));
        foreach (Challenge misfit in misfits)
        {
            ListChallenges.Remove(misfit);
            if (ChallengeDraw.DrawInPlaceOf(misfit, ListChallenges, now) is { } replacement)
            {
                ListChallenges.Add(replacement);
            }
        }

        return misfits.Count > 0;
    }

    /// <summary>A full disk is no reason to close the hub: the challenges of before go on, and the next visit draws again.</summary>
    private bool TryStoreDraw()
    {
        try
        {
            CareerStep.Do(() =>
            {
                SaveChallengesSync();
                DataContainer.Instance.SavePlayer();
            });
            return true;
        }
        catch (SaveFileException exception)
        {
            Logger.LogException(exception);
            return false;
        }
    }

    /// <summary>A day that is over crowns whoever has achieved all of it, also what he hasn't collected yet.</summary>
    private void CloseDays(double now)
    {
        foreach (Challenge crown in ListCrowns().Where(crown => crown.IsExpired(now)))
        {
            crown.AddProgress(ListChallenges.Count(challenge =>
                challenge is { IsDaily: true, IsWaiting: true } && challenge.EndsAfterBeginOf(crown) && challenge.EndChallengeTs <= crown.EndChallengeTs));
        }
    }

    /// <summary>Those for achieving a whole day that nobody has won yet.</summary>
    private List<Challenge> ListCrowns() =>
        ListChallenges.FindAll(challenge => challenge is { Type: ChallengeModel.ChallengeType.CHALLENGE_ACCOMPLISHED, State: Challenge.ChallengeState.IN_PROGRESS });

    private void AddStarter(ChallengeModel model) => ListChallenges.Add(ChallengeDraw.Make(model, false, TimeUtils.GetCurrentTimestamp()));

    private void Finish(Challenge challenge)
    {
        if (challenge.IsDaily)
        {
            ListCrowns().FindAll(challenge.EndsAfterBeginOf).ForEach(crown => crown.AddProgress(1));
        }

        Pay(challenge.RewardValue);
        challenge.State = Challenge.ChallengeState.COMPLETED;
        ListChallenges.Remove(challenge);
        SaveChallengesSync();
        Career.Save(withGameDays: false);
    }
}
