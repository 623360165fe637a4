using static Vexa.Game.Narrative.PressInterviews;

namespace Vexa.Game.Narrative;

/// <summary>A reporter's questions about the last game, whose answers change what players and press think of the coach.</summary>
public sealed class PressInterview
{
    private const int MostDaysAgo = 4;

    private readonly InterviewFacts facts;
    private readonly Conversation conversation;
    private readonly BasketballTeam team;
    private int players;
    private int press;

    private PressInterview(BasketballGameScore game, BasketballTeam team, PersonaCommentator reporter, InterviewFacts facts)
    {
        (Game, this.team, Reporter, ReporterBio, this.facts) = (game, team, GetName(reporter), reporter.Bio, facts);
        conversation = ToldTexts.GetInstance().Draw(
            Data.ListConversations.FindAll(talk => talk.IsForPlayer == Career.Mode.FollowsOnePlayer && facts.Fit(talk.When)), talk => talk.Id);
        QuestionsCount = conversation.ListQuestions.FindLast(question => facts.Fit(question.When))!.Step;
        Ask(1);
    }

    /// <summary>The game it is about.</summary>
    public BasketballGameScore Game { get; }

    public string Reporter { get; }

    public string ReporterBio { get; }

    /// <summary>What the reporter says now: a question, or his thanks at the end.</summary>
    public string Line { get; private set; } = "";

    /// <summary>None once it is over.</summary>
    public List<Answer> ListAnswers { get; private set; } = [];

    /// <summary>Of the question, from 1.</summary>
    public int Number { get; private set; }

    public int QuestionsCount { get; }

    public bool IsOver => ListAnswers.Count == 0;

    private static PressInterviews Data => GameAssets.Get<PressInterviews>();

    /// <summary>Nothing when there is no game to talk about, or too little in it.</summary>
    public static PressInterview? Begin(BasketballSeason season, BasketballTeam team)
    {
        if (season.IsOffseason || DataContainer.Instance.GetPlayer() is not { } profile || FindLastGame(season, team) is not { } game)
        {
            return null;
        }

        PersonaCommentator reporter = Career.Feed.GetRandomReporter();
        return InterviewFacts.Gather(season, team, game, profile, GetName(reporter)) is { } facts ? new PressInterview(game, team, reporter, facts) : null;
    }

    /// <summary>Gives any answer to each question, for a coach whom the computer replaces.</summary>
    public static void AnswerAtRandom(BasketballSeason season)
    {
        if (season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) is { } team && Begin(season, team) is { } interview)
        {
            while (!interview.IsOver)
            {
                interview.Give(interview.ListAnswers.Sample()!);
            }
        }
    }

    /// <summary>Answers the question. After the last one, the team and its fans have heard what he said.</summary>
    public void Give(Answer answer)
    {
        facts["LastAnswer"] = ListAnswers.IndexOf(answer) + 1;
        facts["PlayersReputation"] += answer.Players;
        facts["PressReputation"] += answer.Press;
        players += answer.Players;
        press += answer.Press;
        Ask(Number + 1);
        if (IsOver)
        {
            Line = facts.Tell(ToldTexts.GetInstance().Draw(press > 0 ? Data.ListThanks : Data.ListColdThanks));
            Finish();
        }
    }

    /// <summary>Without the name of his account.</summary>
    private static string GetName(PersonaCommentator reporter) => reporter.Name.Split('@')[0].Trim();

    /// <summary>Of the last days: the coach may have had some off.</summary>
    private static BasketballGameScore? FindLastGame(BasketballSeason season, BasketballTeam team) => Enumerable.Range(1, MostDaysAgo)
        .Select(days => season.CurrentDay < days ? null : season.GetGameDay(season.CurrentDay - days)?.GetGameScoreByTeamId(team.Id))
        .FirstOrDefault(game => game?.HasBeenPlayed() == true);

    /// <summary>A step without a fitting question is passed over.</summary>
    private void Ask(int step)
    {
        Question? next = conversation.ListQuestions.Find(question => question.Step >= step && facts.Fit(question.When));
        ListAnswers = next?.ListAnswers.ConvertAll(answer => answer with { Text = facts.Tell(answer.Text), Note = facts.Tell(answer.Note) }) ?? [];
        if (next is not null)
        {
            (Number, Line) = (next.Step, facts.Tell(next.Text));
        }
    }

    private void Finish()
    {
        if (DataContainer.Instance.GetPlayer() is { } profile)
        {
            CareerStep.Do(() =>
            {
                profile.PlayersReputation = (int)facts["PlayersReputation"];
                profile.PressReputation = (int)facts["PressReputation"];
                if (Career.Mode.FollowsOnePlayer)
                {
                    team.AddSkillPoints(players * RandomEventReward.SkillPointsPerMorale);
                }
                else
                {
                    team.ApplyMoraleBonus(players);
                }

                team.AddPopularity(press);
                Career.Save(withGameDays: false);
            });
        }
    }
}
