/*
 * Goes through the jobs of the coaching and scouting staffs that nobody holds and hires the
 * candidate with the lowest price for each, leaving a job empty when there is no candidate.
 */
namespace Vexa.Sim;

/// <summary>Gives each free job of the staff to the cheapest candidate, as far as the points go.</summary>
internal static class EmptyChairs
{
    public static void HireAssistants(BasketballTeam team)
    {
        AssistantCoaches staff = FrontOfficeEngine.GetInstance().GetCoaches();
        foreach (AssistantCoaches.CoachType job in Enum.GetValues<AssistantCoaches.CoachType>().Where(job => staff.GetCoachByType(job) is null))
        {
            // The candidates are asked for again at each job, so that somebody hired a moment ago
            // is not picked from an old list.
            if (StaffOffice.GetCandidates().MinBy(coach => coach.GetPrice()) is { } candidate)
            {
                StaffOffice.Hire(team, candidate, job);
            }
        }
    }

    public static void HireScouts(BasketballTeam team)
    {
        ScoutOffice office = new(team);
        foreach (DraftScouts.ScoutType job in Enum.GetValues<DraftScouts.ScoutType>().Where(job => office.GetHolder(job) is null))
        {
            if (office.ListCandidates().MinBy(scout => scout.GetRecruitingPrice()) is { } candidate)
            {
                office.Hire(candidate, job);
            }
        }
    }
}
