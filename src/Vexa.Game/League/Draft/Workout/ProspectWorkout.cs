using Step = Vexa.Game.Narrative.DraftInvitationQuestion.PossibleSteps;

namespace Vexa.Game.League;

/// <summary>
/// The day on which a prospect shows himself to the coach: a talk or a drill with each of the staff who are there, then the verdict. The
/// report is due as soon as the day is paid; the rest only brings out who he is.
/// </summary>
public sealed class ProspectWorkout
{
    public const int Price = DraftClass.DraftInvitationPrice;
    public const int ShotsCount = 21;

    /// <summary>Above it the whole building has heard of him.</summary>
    private const int StarRating = 74;

    private const int OffersCount = 3;

    private readonly BasketballDraftClass draftClass;
    private readonly WorkoutTexts texts;
    private readonly List<DraftInvitationQuestion> questions;

    private ProspectWorkout(BasketballTeam team, BasketballDraftClass draftClass, BasketballPlayer prospect)
    {
        (Team, this.draftClass, Prospect) = (team, draftClass, prospect);
        texts = new WorkoutTexts(team, prospect);
        questions = [.. Data.ListDraftInvitationQuestions];
        Opening = texts.Draw(Data.ListDraftInvitationIntroductions, team.CoachName);
    }

    public enum Drill
    {
        Shots = 0,
        ThreePointers = 1,
        OneOnOne = 2,
    }

    public BasketballTeam Team { get; }

    public BasketballPlayer Prospect { get; }

    public Step Step { get; private set; }

    /// <summary>Nobody before the workout has begun.</summary>
    public WorkoutHost? Host { get; private set; }

    /// <summary>What is said at the beginning of the step.</summary>
    public string Opening { get; private set; }

    /// <summary>What the host could ask now. Nothing is offered twice on one day.</summary>
    public IReadOnlyList<DraftInvitationQuestion> Offers { get; private set; } = [];

    /// <summary>Somebody of the staff knows his position; without a scout the report is the coach's guess.</summary>
    public bool HasScout => ScoutingEngine.GetInstance().FindPositionScout(Prospect) is not null;

    /// <summary>The host doesn't ask, he wants to see something.</summary>
    public bool IsDrill => Step is Step.FrontOfficeCoach or Step.Scout;

    /// <summary>The step has brought what it can: one question, or one drill.</summary>
    public bool IsStepDone { get; private set; }

    /// <summary>Everybody has had his turn.</summary>
    public bool IsOver => Step == Step.Conclusion && IsStepDone;

    private static PersonaFlavorData Data => GameAssets.Get<PersonaFlavorData>();

    /// <summary>Nothing when he isn't in this year's class.</summary>
    public static ProspectWorkout? Invite(BasketballTeam team, string prospectId) =>
        DataContainer.Instance.GetDraftClass<BasketballDraftClass>() is { } draftClass && draftClass.GetPlayerById<BasketballPlayer>(prospectId) is { } prospect
            ? new ProspectWorkout(team, draftClass, prospect)
            : null;

    /// <summary>Pays for the day and gets the report on him; answers whether the team could.</summary>
    public bool Begin()
    {
        bool hasCome = Step == Step.Introduction && ClubPurse.Pay(Team, Price, "draft_invitation", () =>
        {
            draftClass.ForceRevealPlayer(Team, Prospect);
            DataContainer.Instance.SaveDraftClass(draftClass);
        });
        if (hasCome)
        {
            GoOn();
        }

        return hasCome;
    }

    /// <summary>To the next of the staff; jobs that nobody holds are left out.</summary>
    public void GoOn()
    {
        if (Step == Step.Conclusion)
        {
            return;
        }

        do
        {
            Step++;
            Host = FindHost(Step);
        }
        while (Host is null);

        IsStepDone = false;
        Opening = texts.Draw(
            IsDrill ? Data.ListDraftInvitationChallengeGreetings
            : Step == Step.Conclusion ? Data.ListDraftInvitationConclusions
            : Data.ListDraftInvitationGreetings,
            Host.Name);
        Offers = IsDrill ? [] : DrawQuestions();
    }

    /// <summary>The question as it stands among the offers.</summary>
    public string GetTitle(DraftInvitationQuestion question) => texts.Tell(question.Title, Host!.Name);

    public (string Question, string Answer) Ask(DraftInvitationQuestion question)
    {
        IsStepDone = true;
        return (texts.Draw(question.ListTexts, Host!.Name), texts.Draw(question.ListAnswers, Prospect.Name));
    }

    /// <summary>He shoots 21 times with nobody in his way; answers which shots fell, and what he says to that.</summary>
    public (IReadOnlyList<bool> Shots, string Comment) Shoot(bool areThreePointers)
    {
        IsStepDone = true;
        double rate = areThreePointers ? Prospect.Base3FieldGoalPercentage : Prospect.BaseFieldGoalPercentage;
        List<bool> shots = [.. Enumerable.Range(0, ShotsCount).Select(_ => RandomExtension.RollD100() < rate * 100)];
        return (shots, texts.DrawShotResult(Data.ListDraftInvitationChallengeShotResult, shots.Count(isMade => isMade)));
    }

    /// <summary>He plays against one of the team.</summary>
    public (BasketballPlayer Opponent, OneOnOne Game, string Comment) PlayOneOnOne()
    {
        IsStepDone = true;
        BasketballPlayer opponent = Team.ListPlayers.Sample() ?? throw new InvalidOperationException("Nobody is there to play against him.");
        OneOnOne game = OneOnOne.Play(Prospect, opponent);
        return (opponent, game, texts.DrawDuelResult(Data.ListDraftInvitationChallengeDuelResult, game, opponent));
    }

    /// <summary>What the staff will remember of him.</summary>
    public WorkoutVerdict Judge(IStringProvider strings)
    {
        ScoutingReport? report = draftClass.GetProspectScoutingReport(Prospect);
        int rating = report?.Rating ?? BasketballDraftClass.GetDraftRating(Prospect);
        string text = ScoutingEngine.GetInstance().GetScoutingReportDescription(strings, Team, Prospect, rating, report);
        return new WorkoutVerdict(rating, text, rating > StarRating);
    }

    private List<DraftInvitationQuestion> DrawQuestions()
    {
        List<DraftInvitationQuestion> due = questions.FindAll(question => question.ListPossibleSteps.Contains(Step));
        due.Shuffle();
        due = [.. due.Take(OffersCount)];
        questions.RemoveAll(due.Contains);
        return due;
    }

    private WorkoutHost? FindHost(Step step) => step switch
    {
        Step.Assistant => FrontOfficeEngine.GetInstance().GetCoaches().LeaderCoach is { } leader ? Of(leader, WorkoutHost.Office.LeadingAssistant) : null,
        Step.FrontOfficeCoach => FrontOfficeEngine.GetInstance().GetCoaches().DefenseCoach is { } coach ? Of(coach, WorkoutHost.Office.DefenseCoach) : null,
        Step.Scout => ScoutingEngine.GetInstance().GetDraftScouts().LeaderScout is { } scout ? Of(scout, WorkoutHost.Office.LeadingScout) : null,
        _ => new WorkoutHost(Team.CoachName, WorkoutHost.Office.HeadCoach, null),
    };

    private static WorkoutHost Of(INpc person, WorkoutHost.Office job) => new(person.GetFirstName(), job, person);
}
