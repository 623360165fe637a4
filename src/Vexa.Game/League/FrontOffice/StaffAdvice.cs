namespace Vexa.Game.League;

/// <summary>
/// What an assistant has to say about his part of the team. A good one names the player who worries him; the others judge the whole group,
/// and the less they know, the more their mood colours it.
/// </summary>
/// <param name="Text">The key of what he says, or of the list that <paramref name="Level"/> chooses from.</param>
/// <param name="Level">How he sees the group: 0 strong, 1 average, 2 weak. Nothing when he speaks of one player.</param>
/// <param name="Player">The one he speaks of.</param>
public sealed record StaffAdvice(string Text, int? Level = null, BasketballPlayer? Player = null)
{
    private const int SkillToNamePlayers = 60;
    private const int WeakRating = 80;
    private const int WeakDefense = 35;
    private const int WorstDefense = 20;

    /// <summary>Nothing when nobody holds the job, or when it has no part of the team to look after.</summary>
    public static StaffAdvice? Ask(AssistantCoaches staff, AssistantCoaches.CoachType job, BasketballTeam team) => (job, staff.GetCoachByType(job)) switch
    {
        (AssistantCoaches.CoachType.GUARDS, { } coach) =>
            AskAboutPlayers(team, coach, staff.GetTotalSkill(coach.GuardsBonus), areGuards: true),
        (AssistantCoaches.CoachType.FORWARDS, { } coach) =>
            AskAboutPlayers(team, coach, staff.GetTotalSkill(coach.ForwardsBonus), areGuards: false),
        (AssistantCoaches.CoachType.DEFENSE, { } coach) => AskAboutDefense(team, coach, staff.GetTotalSkill(coach.DefenseBonus)),
        _ => null,
    };

    /// <summary>The starters stand in the order of the positions that they are meant to play.</summary>
    public static BasketballPlayer? GetStarterOutOfPosition(BasketballTeam team) => team.GetStarters().Where((starter, slot) => starter.Position != slot).FirstOrDefault();

    /// <summary>Nobody worries about the end of the bench.</summary>
    public static BasketballPlayer? GetBadPlayerInTeam(BasketballTeam team, bool forGuards) =>
        team.GetStarters().Find(starter => starter.IsGuard() == forGuards && starter.GetPlayerRating() < WeakRating);

    public static BasketballPlayer? GetWorstDefender(BasketballTeam team) =>
        team.GetStarters().Where(starter => starter.DefenseRating < WeakDefense).MinBy(starter => starter.DefenseRating);

    private static StaffAdvice AskAboutPlayers(BasketballTeam team, MinorCoach coach, int skill, bool areGuards)
    {
        if (skill >= SkillToNamePlayers)
        {
            if (GetStarterOutOfPosition(team) is { } misplaced)
            {
                return new StaffAdvice("coaches_forward_out_of_position", Player: misplaced);
            }

            if (GetBadPlayerInTeam(team, areGuards) is { } weak)
            {
                return new StaffAdvice("coaches_advice_bad_player", Player: weak);
            }
        }

        return new StaffAdvice(areGuards ? "coaching_advice_guards" : "coaching_advice_forwards", GetEntry(team, GetStrength, skill, coach));

        // The best at each position: one more for the bench makes no group weaker.
        double GetStrength(BasketballTeam club) => club.ListPlayers
            .Where(player => player.IsGuard() == areGuards)
            .GroupBy(player => player.Position)
            .Sum(group => group.Max(player => player.GetPlayerRating()));
    }

    private static StaffAdvice AskAboutDefense(BasketballTeam team, MinorCoach coach, int skill)
    {
        if (skill >= SkillToNamePlayers && GetWorstDefender(team) is { } worst)
        {
            return new StaffAdvice(worst.DefenseRating < WorstDefense ? "coaches_advice_bad_defender_worst" : "coaches_advice_bad_defender", Player: worst);
        }

        return new StaffAdvice("coaching_advice_defense", GetEntry(team, club => club.GetStarters().Sum(starter => starter.DefenseRating), skill, coach));
    }

    /// <summary>The lists of answers begin with the best group.</summary>
    private static int GetEntry(BasketballTeam team, Func<BasketballTeam, double> getStrength, int skill, MinorCoach coach) =>
        2 - BasketballStatsEngine.GetTeamLevel(BasketballDataContainer.Instance.GetSeason()!, team, getStrength, skill, coach.HasPositiveAttitude());
}
