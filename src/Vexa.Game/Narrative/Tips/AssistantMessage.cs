/*
 * Decides whether an assistant's tip applies today and writes its words. AssistantMessages asks
 * IsEligibleMessage of each tip, sorts those that pass by Priority and keeps as many as it was
 * asked for; GetText then fills the names into the template. Tips about a player run FindPlayer
 * once for eligibility and again for the text, so a change to the roster, morale or contracts in
 * between can change who is named, or leave the name empty.
 */
namespace Vexa.Game.Narrative;

/// <summary>A tip of the coach's assistant. Its kind decides when it applies.</summary>
public sealed class AssistantMessage
{
    /// <summary>
    /// Selects the branch of IsEligibleMessage; a value without a branch there is never eligible.
    /// </summary>
    public enum AssistantType
    {
        /// <summary>
        /// Applies while the generator that the fans pay for has a count of zero and the fans reach
        /// its next price: at a price of 50, 49 fans are too few and 50 are enough.
        /// </summary>
        MinorTeamFacilities = 0,
        StarterTasks = 1,
        /// <summary>
        /// An immortal coach counts as a vacancy, just like none at all, and the budget must allow
        /// a new one in both cases.
        /// </summary>
        MinorTeamCoach = 2,
        FrontOfficeAssistant = 3,
        Scouts = 4,
        /// <summary>
        /// A team without a stadium gets no tip, since the pattern needs a stadium whose chef is
        /// null.
        /// </summary>
        Chef = 5,
        FrontOfficeCoaches = 6,
        /// <summary>
        /// Eligible on any day, like NextBigStep, so Priority alone decides whether it makes the
        /// list.
        /// </summary>
        GetMoreTp = 7,
        NextBigStep = 8,
        /// <summary>
        /// Needs a profile and a basketball team; a refusal of null means that nothing stands in
        /// the way.
        /// </summary>
        Superstar = 9,
        MyUniversity = 10,
        HighSchool = 11,
        /// <summary>
        /// Names the first match in the team's list, not the best paid. The pay must be above
        /// MinContractMoney, so a player with exactly that much, or without a contract, is passed
        /// over.
        /// </summary>
        ExpiringBigContract = 12,
        /// <summary>
        /// Without a draft class the comparison yields null and not false, so the tip stays away.
        /// </summary>
        ScoutNotBusy = 13,
        /// <summary>
        /// Names the lowest morale within the limit: with a limit of 40 and morales of 35, 20 and
        /// 60, it is the player with 20.
        /// </summary>
        LowMorale = 14,
        HsBudget = 15,
        MyUniversityBudget = 16,
        DailyBonus = 17,
    }

    public string Id { get; init; } = "";

    public string Title { get; init; } = "";

    public AssistantType Type { get; init; }

    /// <summary>A name in the window's set of icons.</summary>
    public string Icon { get; init; } = "";

    public GameColor IconColor { get; init; } = new(1, 1, 1);

    /// <summary>
    /// A template whose tokens GetText replaces in a fixed order. MINOR_TEAM must go before TEAM,
    /// which is part of it, or "MINOR_" would be left standing before the wrong name.
    /// </summary>
    public string Text { get; init; } = "";

    /// <summary>Opening the tip leads to what it speaks of.</summary>
    public bool HasLink { get; init; }

    /// <summary>
    /// Higher comes first; tips of equal priority keep their order in ListMessages.
    /// </summary>
    public int Priority { get; init; }

    /// <summary>Only a contract that pays more than this is worth a word.</summary>
    public int MinContractMoney { get; init; }

    /// <summary>A player whose morale is no higher needs help.</summary>
    public int MaxMoraleWarning { get; init; }

    /// <summary>Whether the tip helps today. Nobody is told to hire or build what he can't pay.</summary>
    public bool IsEligibleMessage(SportsTeam coachTeam, MinorTeam minorTeam) => Type switch
    {
        AssistantType.MinorTeamFacilities => minorTeam.GetGeneratorForRevenueType(DataContainer.Instance.GetIdleGeneratorsData(), MinorTeam.RevenueTypeFans) is { Count: 0 } first
            && minorTeam.Fans >= first.NextPrice,
        // The last of them is a title. That is no homework, and may take years.
        AssistantType.StarterTasks => ChallengesEngine.GetInstance().GetStarterChallenges().Exists(challenge => challenge.StarterId != (int)StarterChallenge.WinTitle),
        AssistantType.MinorTeamCoach => minorTeam.MinorCoach is null or { IsImmortal: true } && HiringBudget.AllowsMinorCoach(coachTeam, minorTeam),
        AssistantType.FrontOfficeAssistant => FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach is null && HiringBudget.AllowsAssistant(coachTeam),
        AssistantType.Scouts => Career.Mode.HasDraft && ScoutingEngine.GetInstance().GetDraftScouts().HasMissingScout() && HiringBudget.AllowsScout(coachTeam),
        AssistantType.Chef => StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(coachTeam.Id) is { Chef: null } && HiringBudget.AllowsChef(coachTeam),
        AssistantType.FrontOfficeCoaches => FrontOfficeEngine.GetInstance().GetCoaches().HasMissingCoach() && HiringBudget.AllowsAssistant(coachTeam),
        AssistantType.GetMoreTp or AssistantType.NextBigStep => true,
        AssistantType.DailyBonus => BasketballDataContainer.Instance.GetSeason() is { } season && DailyBonus.IsOffered(season),
        AssistantType.Superstar => DataContainer.Instance.GetPlayer() is { } profile
            && coachTeam is BasketballTeam team && PlayerGoalsEngine.GetInstance().GetDesignationRefusal(profile, team) is null,
        AssistantType.MyUniversity => UniversityEngine.GetInstance() is var engine && engine.GetListUniversities().Exists(university => engine.CanTakeOwnership(university, coachTeam)),
        AssistantType.HighSchool => HighSchoolEngine.GetInstance().IsLookingForCoach(),
        AssistantType.ExpiringBigContract => !Career.Mode.IsCollege && FindPlayer(coachTeam) is not null,
        AssistantType.LowMorale => FindPlayer(coachTeam) is not null,
        AssistantType.ScoutNotBusy => DataContainer.Instance.GetDraftClass<BasketballDraftClass>()?.HasMorePlayersToScout() == false,
        AssistantType.HsBudget => HighSchoolEngine.GetInstance().GetSeason()?.CoachHighSchoolTeam is { HasDecidedTheBudget: false },
        AssistantType.MyUniversityBudget => UniversityEngine.GetInstance() is var universities
            && universities.IsManagingUniversity() && !universities.GetMyUniversityData()!.HasDecidedTheBudget,
        _ => false,
    };

    /// <summary>The text with its names, as rich text.</summary>
    public string GetText(SportsTeam coachTeam, MinorTeam minorTeam) => Text
        .PutName("CITY", coachTeam.City.EscapeTags())
        .PutName("NAME", coachTeam.Name.EscapeTags())
        .PutCoach("COACH", coachTeam)
        .PutName("MINOR_TEAM", minorTeam.GetTeamCompleteName(coachTeam).EscapeTags())
        .PutName("TEAM", coachTeam.NameAtStart().EscapeTags())
        .PutName("PLAYER", FindPlayer(coachTeam)?.Name.EscapeTags().Bold())
        .ShowNames();

    /// <summary>The player whom the tip is about.</summary>
    public SportsPlayer? FindPlayer(SportsTeam coachTeam) => Type switch
    {
        AssistantType.ExpiringBigContract => coachTeam.GetListAllPlayers().Find(player =>
            player.IsContractSoonExpiring() && player.CurrentContract?.Money > MinContractMoney
            && player.Morale >= ContractTalks.LeastMorale && !player.HasAlreadyReceivedOfferFromTeam(coachTeam.Id)),
        AssistantType.LowMorale => coachTeam.GetListAllPlayers().FindAll(player => player.Morale <= MaxMoraleWarning).MinBy(player => player.Morale),
        _ => null,
    };
}
