namespace Vexa.Game.CareerModes;

/// <summary>
/// What the coach does for his minor team: he hires and trains its coach, and builds its generators. What was bought and what it cost are
/// stored together.
/// </summary>
public static class MinorTeamOffice
{
    private const int ShortestName = 2;

    /// <summary>What it costs to ask for other candidates, in training points.</summary>
    public static int RefreshPrice => GameAssets.Get<ScoutingMetadata>().RefreshDraftScoutsPrice;

    private static BasketballMinorTeam MinorTeam => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>()!;

    /// <summary>Those who would like to coach the minor team. They are stored as soon as they are drawn: a restart brings no others.</summary>
    public static IReadOnlyList<MinorCoach> ListCandidates()
    {
        bool isDrawn = MinorTeam.ListAvailableCoaches is { Count: > 0 };
        List<MinorCoach> candidates = MinorTeam.GetListAvailableCoaches(false);
        if (!isDrawn)
        {
            DataContainer.Instance.SaveMinorTeam();
        }

        return candidates;
    }

    /// <summary>False when the team can't pay the coach: then nothing has changed.</summary>
    public static bool Hire(BasketballTeam team, MinorCoach coach)
    {
        if (!Pay(team, coach.GetPrice(), "minor_coach", () => MinorTeam.RecruitCoach(coach)))
        {
            return false;
        }

        Career.Feed.AddMinorCoachHiredMessage(team, coach, MinorTeam);
        return true;
    }

    /// <summary>Whether a coach of legend works here.</summary>
    public static bool HasLegend() => MinorTeam.GetCurrentCoach().IsLegendary;

    /// <summary>He was bought to help the players: none of them starts a level over for him.</summary>
    public static void WelcomeLegend()
    {
        MinorTeam.MinorCoach = CareerModes.MinorTeam.GenerateLegendaryCoach();
        DataContainer.Instance.SaveMinorTeam();
    }

    public static bool IsComplete() => MinorTeam.HasAllGenerators(DataContainer.Instance.GetIdleGeneratorsData());

    /// <summary>All generators that fit, without a price.</summary>
    public static void Complete()
    {
        MinorTeam.CompleteGenerators(DataContainer.Instance.GetIdleGeneratorsData());
        DataContainer.Instance.SaveMinorTeam();
    }

    /// <summary>False when the team can't pay for it: then the candidates stay.</summary>
    public static bool RefreshCandidates(BasketballTeam team) =>
        Pay(team, RefreshPrice, "minor_coach_refresh", () => MinorTeam.GetListAvailableCoaches(true));

    /// <summary>One level more for the coach. False when the team can't pay for it, or when he hasn't won enough yet.</summary>
    public static bool Train(BasketballTeam team)
    {
        MinorCoach coach = MinorTeam.GetCurrentCoach();
        return coach.CanLevelUp() && Pay(team, coach.GetNextTrainingLevelPrice(), "minor_coach_training", coach.LevelUp);
    }

    /// <summary>What stands against the coach learning the next level of a skill.</summary>
    public static StaffSkillMetadata.Refusal CheckLesson(BasketballTeam team, MinorCoachSkillMetadata skill)
    {
        MinorCoach coach = MinorTeam.GetCurrentCoach();
        return skill.CheckLesson(coach.GetSkill(skill.Id), coach.Level, team.TrainingPoints);
    }

    public static bool Teach(BasketballTeam team, MinorCoachSkillMetadata skill)
    {
        MinorCoach coach = MinorTeam.GetCurrentCoach();
        return CheckLesson(team, skill) == StaffSkillMetadata.Refusal.None
            && Pay(team, skill.GetPrice(coach.GetSkill(skill.Id)), "minor_skills", () => coach.UpgradeSkill(skill));
    }

    /// <summary>He may go by one name. False when it is too short to call him by.</summary>
    public static bool Rename(MinorCoach coach, string firstName, string name, string bio)
    {
        name = name.Trim();
        if (name.Length < ShortestName)
        {
            return false;
        }

        (coach.FirstName, coach.Name, coach.Bio) = (firstName.Trim(), name, bio.Trim());
        DataContainer.Instance.SaveMinorTeam();
        return true;
    }

    public static void ChangePortrait(MinorCoach coach, string avatar)
    {
        coach.Avatar = avatar;
        DataContainer.Instance.SaveMinorTeam();
    }

    /// <summary>One generator more of a revenue type. False when the minor team can't pay for it, or when no more fit.</summary>
    public static bool Build(int revenueType)
    {
        IdleGeneratorsData data = DataContainer.Instance.GetIdleGeneratorsData();
        bool isBuilt = revenueType switch
        {
            CareerModes.MinorTeam.RevenueTypeFans => MinorTeam.AddFanGenerator(data),
            CareerModes.MinorTeam.RevenueTypeMoney => MinorTeam.AddMoneyGenerator(data),
            _ => MinorTeam.AddTrainingGenerator(data),
        };
        if (isBuilt)
        {
            DataContainer.Instance.SaveMinorTeam();
        }

        return isBuilt;
    }

    private static bool Pay(BasketballTeam team, int price, string purpose, Action purchase) => ClubPurse.Pay(team, price, purpose, () =>
    {
        purchase();
        DataContainer.Instance.SaveMinorTeam();
    });
}
