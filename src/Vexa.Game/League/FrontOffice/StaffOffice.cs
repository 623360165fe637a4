namespace Vexa.Game.League;

/// <summary>What the coach does with his assistants: he hires, trains, renames them and lets them change their jobs. Everything is stored at once.</summary>
public static class StaffOffice
{
    private const int ShortestName = 2;

    /// <summary>What it costs to ask for other candidates, in training points.</summary>
    public static int RefreshPrice => GameAssets.Get<ScoutingMetadata>().RefreshDraftScoutsPrice;

    private static AssistantCoaches Staff => FrontOfficeEngine.GetInstance().GetCoaches();

    public static List<MinorCoach> GetCandidates() =>
        FrontOfficeEngine.GetInstance().GetListAvailableCoaches(Career.Texts.ProceduralTextMetadata, false);

    /// <summary>He takes the job, and whoever held it leaves. False when the team can't pay him: then nothing has changed.</summary>
    public static bool Hire(BasketballTeam team, MinorCoach coach, AssistantCoaches.CoachType job)
    {
        bool isHired = ClubPurse.Pay(team, coach.GetPrice(), "coaching_hire", () =>
        {
            Staff.SetScoutAtJob(coach, job);
            FrontOfficeEngine.GetInstance().SaveCoaches();
        });
        if (isHired)
        {
            Career.Feed.AddCoachHiredMessage(team, coach);
        }

        return isHired;
    }

    /// <summary>Whether the legendary assistant works here.</summary>
    public static bool HasLegend() => Staff.ListStaff().Exists(coach => coach.Name == GameAssets.Get<FrontOfficeMetadata>().LegendaryAssistant.Name);

    /// <summary>He takes a free chair, or else that of the assistant who knows least.</summary>
    public static void Seat(MinorCoach coach)
    {
        Staff.SetScoutAtJob(coach, Enum.GetValues<AssistantCoaches.CoachType>().MinBy(job => Staff.GetCoachByType(job)?.GetOverallRating() ?? 0));
        FrontOfficeEngine.GetInstance().SaveCoaches();
    }

    /// <summary>False when the team can't pay for it: then the candidates stay.</summary>
    public static bool RefreshCandidates(BasketballTeam team) => ClubPurse.Pay(
        team, RefreshPrice, "coaches_refresh", () => FrontOfficeEngine.GetInstance().GetListAvailableCoaches(Career.Texts.ProceduralTextMetadata, true));

    /// <summary>One level more. False when the team can't pay for it, when he hasn't won enough yet, or when it would bring nothing.</summary>
    public static bool Train(BasketballTeam team, MinorCoach coach) => Staff.CanLearn(coach) && FrontOfficeEngine.GetInstance().TrainCoach(team, coach);

    /// <summary>False when one of the names is too short to call him by.</summary>
    public static bool Rename(MinorCoach coach, string firstName, string name, string bio)
    {
        (firstName, name) = (firstName.Trim(), name.Trim());
        if (firstName.Length < ShortestName || name.Length < ShortestName)
        {
            return false;
        }

        (coach.FirstName, coach.Name, coach.Bio) = (firstName, name, bio.Trim());
        FrontOfficeEngine.GetInstance().SaveCoaches();
        return true;
    }

    public static void ChangePortrait(MinorCoach coach, string avatar)
    {
        coach.Avatar = avatar;
        FrontOfficeEngine.GetInstance().SaveCoaches();
    }

    /// <summary>Two assistants take each other's job.</summary>
    public static void SwitchJobs(MinorCoach coach, MinorCoach other)
    {
        AssistantCoaches staff = Staff;
        if (staff.GetCoachJob(coach) is { } job && staff.GetCoachJob(other) is { } otherJob)
        {
            staff.SetScoutAtJob(coach, otherJob);
            staff.SetScoutAtJob(other, job);
            FrontOfficeEngine.GetInstance().SaveCoaches();
        }
    }
}
