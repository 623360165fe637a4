/*
 * Leads the coach's chef through one round of the contest, with ChefShow holding the round and
 * this screen only the page it is on. OnNavigateTo enters the show and picks the first page from
 * how far the round has come. From then on each change of page goes through GoTo, which sets
 * currentStep and has UpdateUi rebuild the view for it. The next button, a click on a meal and the
 * end of the baking are what call GoTo. Baking and the reveal of the grade run on asynchronously,
 * so both check where the screen stands before they go on.
 */
using Avalonia.Interactivity;
using static Vexa.Desktop.Screens.Stadiums.StadiumChefPortrait;

namespace Vexa.Desktop.Screens.Stadiums;

/// <summary>An evening at the chefs' contest, page by page: an ingredient, a dish, three judges, and one place less.</summary>
public sealed partial class StadiumChefChallengeScreen : StadiumBaseScreen
{
    private const double JurySize = 0.52;
    private const double FirstJudge = 0.78;
    private const double JudgeStep = 0.09;
    /// <summary>
    /// A grade below TerribleGrade gets a judge's frown and one above WonderfulGrade his stars.
    /// DecentGrade is the lowest overall grade that pleases the coach's chef.
    /// </summary>
    private const int TerribleGrade = 4;
    private const int DecentGrade = 6;
    private const int WonderfulGrade = 9;
    private const int BakingSteps = 10;

    private static readonly TimeSpan BakingTime = TimeSpan.FromSeconds(5);

    private ChefShow? show;
    private StadiumChefPortrait[] jury = [];
    private ChallengeStep currentStep;
    /// <summary>
    /// Means something only on the Conclusion page, and is set by CatchUp or EndRound just before
    /// that page opens.
    /// </summary>
    private ChefShow.Outcome outcome;
    /// <summary>
    /// Who speaks on the Results page: -1 is the host, and from 0 on it is an index into the
    /// judges.
    /// </summary>
    private int resultsCurrentChef = -1;
    private bool isNewMeal;
    /// <summary>
    /// Empty until the round has been started, and ShowRound leaves it out for as long.
    /// </summary>
    private string ingredient = "";

    public StadiumChefChallengeScreen() => InitializeComponent();

    /// <summary>The pages, in their order.</summary>
    private enum ChallengeStep
    {
        Init,
        ContestIntro,
        MealSelection,
        MealBaking,
        Results,
        Grade,
        Recap,
        Conclusion,
    }

    private static StadiumChefData Data => StadiumData.StadiumChefData;

    public override string GetScreenNameForAnalytics() => "SCREEN_CHEF_CHALLENGE";

    public override async void OnNavigateTo(INavigationArgs? args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        // The screen is shown again with its round still running. If the baking ended while it was
        // away, nobody has turned the page yet, so TakeOut does it now.
        if (show is { } evening)
        {
            TakeOut(evening);
            return;
        }

        if (Season is not { } current || CoachTeam is not { } team)
        {
            return;
        }

        show = ChefShow.Enter(current, team);
        if (show is null)
        {
            ToastWithTranslation("chef_challenge_closed");
            // Lets the navigation call return before the screen closes itself again.
            await Task.Yield();
            Finish(true);
            return;
        }

        ChefFace.SetChef(show.Chef);
        ShowTitle.Text = Data.ShowName;
        // A round that has already begun is taken up where it stands: a decided one at its
        // conclusion, one with a cooked meal at the host's presentation. Otherwise currentStep
        // keeps its default, Init.
        if (show.IsDecided)
        {
            outcome = show.CatchUp();
            currentStep = ChallengeStep.Conclusion;
        }
        else if (show.Meal is not null)
        {
            ingredient = FindIngredient(show);
            currentStep = ChallengeStep.Results;
        }

        UpdateUi(show);
    }

    /// <summary>
    /// Runs on each change of page, and also between two speakers on the Results page. It first
    /// resets what the pages share and then lets the current one fill it, so a page need not clean
    /// up after itself.
    /// </summary>
    private void UpdateUi(ChefShow evening)
    {
        People.IsVisible = currentStep != ChallengeStep.Recap;
        SpeakerFace.IsVisible = currentStep != ChallengeStep.Grade;
        // Only the Grade page adds these portraits, and they have to go before another page shows
        // the same scene.
        People.Children.RemoveAll(jury);
        Meals.IsVisible = currentStep == ChallengeStep.MealSelection;
        Talk.IsVisible = !Meals.IsVisible;
        BakingBar.IsVisible = currentStep == ChallengeStep.MealBaking;
        // A dish must be chosen on the one page and the baking waited for on the other, so neither
        // can be skipped.
        NextButton.IsVisible = currentStep is not (ChallengeStep.MealSelection or ChallengeStep.MealBaking);
        NextButton.Content = GetString("chef_challenge_next");
        BackButton.IsVisible = currentStep == ChallengeStep.Init;
        Dishes.Children.Clear();
        GradePlace.Children.Clear();
        Plates.Children.Clear();
        // After a round that was survived or won, the hats move on by one: Round 2 is shown as
        // stage 3. ContestHats caps the stage after the last round.
        Hats.Show(currentStep == ChallengeStep.Conclusion && outcome is ChefShow.Outcome.IsIn or ChefShow.Outcome.HasWon ? evening.Round + 1 : evening.Round);
        ShowRound(evening);
        switch (currentStep)
        {
            case ChallengeStep.Init:
                Speak(Data.ShowHost, evening.Greet());
                break;
            case ChallengeStep.ContestIntro:
                Speak(evening.Judges.Sample()!, evening.PresentIngredient());
                NextButton.Content = GetStringArray("chef_challenge_intro_next").Sample();
                break;
            case ChallengeStep.MealSelection:
                Speak(evening.Judges.Sample()!, evening.AskForMeal());
                ShowMeals(evening);
                break;
            case ChallengeStep.MealBaking:
                Bake(evening, evening.Meal!);
                break;
            case ChallengeStep.Results:
                ShowResult(evening, evening.Meal!);
                break;
            case ChallengeStep.Grade:
                ShowGrade(evening);
                break;
            case ChallengeStep.Recap:
                Plates.Children.AddRange(evening.ListPlates().Select(plate => new PlateCard(plate, Season?.GetTeamById(plate.TeamId), plate.TeamId == CoachTeam?.Id)));
                Say(Data.ShowHost, GetString("chef_challenge_recap"));
                NextButton.Content = GetString("chef_challenge_verdict");
                break;
            case ChallengeStep.Conclusion:
                Conclude(evening);
                break;
        }

        // Keeps the keyboard on the button that leads on. Where it is hidden for the choice of a
        // meal, ShowMeals focuses the first dish instead.
        if (NextButton.IsVisible)
        {
            NextButton.Focus();
        }
    }

    private void ShowRound(ChefShow evening)
    {
        // Round counts from zero, so the first evening is shown as 1.
        string round = evening.IsFinal ? GetString("chef_challenge_round_grand_final") : GetString("chef_challenge_round", evening.Round + 1);
        RoundLabel.Text = ingredient.Length == 0 ? round : $"{round}, {ingredient}";
    }

    /// <summary>Somebody beside the coach's chef says something; below stands who it is.</summary>
    private void Speak(StadiumChef speaker, string text, FaceExpression expression = FaceExpression.Smile)
    {
        SpeakerFace.SetGuest(speaker);
        // Has to follow SetGuest, which puts the face back to a smile.
        SpeakerFace.SetExpression(expression);
        Speech.Say(text);
        TalkerFace.IsVisible = false;
        TalkerName.Text = Introduce(speaker);
        TalkText.Text = speaker.Bio;
    }

    /// <summary>Somebody who isn't in the picture comments on it.</summary>
    private void Say(StadiumChef speaker, string text)
    {
        // Empties the speech bubble, as the speaker appears beside the text below and not in the
        // scene.
        Speech.Say(null);
        TalkerFace.IsVisible = true;
        TalkerFace.SetGuest(speaker);
        TalkerName.Text = Introduce(speaker);
        TalkText.Text = text;
    }

    private string Introduce(StadiumChef speaker) => GetString(speaker == Data.ShowHost ? "chef_challenge_host" : "chef_challenge_judge", speaker.GetCompleteName());

    private void ShowMeals(ChefShow evening)
    {
        Meals.Children.Clear();
        foreach (StadiumMeal meal in evening.ListMeals())
        {
            Dishes.Children.Add(new PictureView { Source = MealPicture.Of(meal, !evening.Chef.KnowsMeal(meal)) });
            // The dish was added just before, so the count is its number, starting at 1. This
            // relies on UpdateUi having emptied Dishes.
            MealButton button = new(meal, evening.Chef, Dishes.Children.Count, this);
            button.Click += (_, _) => OnMealClick(evening, meal);
            Meals.Children.Add(button);
        }

        // Needs at least one meal in the list.
        Meals.Children[0].Focus();
    }

    private void OnMealClick(ChefShow evening, StadiumMeal meal)
    {
        // The meal is set once the chef has cooked, so a second click changes nothing.
        if (evening.Meal is not null)
        {
            return;
        }

        // Asked before Cook, so that it tells whether the dish was new to him before tonight. Bake
        // uses it for its heading.
        isNewMeal = !evening.Chef.KnowsMeal(meal);
        evening.Cook(meal);
        GoTo(evening, ChallengeStep.MealBaking);
    }

    /// <summary>
    /// Fills the bar in ten steps of half a second and then turns the page. With motion off the
    /// loop ends at once, and if it never ran, the Results page is built while the UpdateUi call
    /// that started the baking is still running. That call then has only the focus left to set.
    /// </summary>
    private async void Bake(ChefShow evening, StadiumMeal meal)
    {
        string inPan = GetStringArray("chef_ingredients")[(int)meal.ListIngredients.Sample()];
        Dishes.Children.Add(new PictureView { Source = MealPicture.Of(meal, isCovered: false) });
        Speech.Say(null);
        SpeakerFace.SetExpression(FaceExpression.Smile);
        TalkerFace.IsVisible = false;
        TalkerName.Text = isNewMeal ? GetString("chef_challenge_new_meal", evening.Chef.FirstName) : meal.Name.UcFirst();
        TalkText.Text = GetStringArray("stadium_chef_challenge_loading_texts").Sample()!.Replace("INGREDIENT", inPan, StringComparison.Ordinal);
        BakingBar.Ratio = 0;
        for (int i = 1; i <= BakingSteps && !Motion.Instance.IsOff; i++)
        {
            BakingBar.Ratio = (double)i / BakingSteps;
            await Task.Delay(BakingTime / BakingSteps);
        }

        // Somebody may have left the kitchen.
        if (IsLoaded)
        {
            TakeOut(evening);
        }
    }

    /// <summary>
    /// May be called twice for the same baking, by Bake and by OnNavigateTo. The check of the step
    /// makes the second call do nothing.
    /// </summary>
    private void TakeOut(ChefShow evening)
    {
        if (currentStep == ChallengeStep.MealBaking)
        {
            GoTo(evening, ChallengeStep.Results);
        }
    }

    /// <summary>The host comes first, then one judge after the other.</summary>
    private void ShowResult(ChefShow evening, StadiumMeal meal)
    {
        Dishes.Children.Add(new PictureView { Source = MealPicture.Of(meal, isCovered: false) });
        if (resultsCurrentChef < 0)
        {
            Speak(Data.ShowHost, evening.PresentMeal());
            return;
        }

        StadiumChef judge = evening.Judges[resultsCurrentChef];
        ChefShow.Verdict verdict = evening.Taste(judge);
        // Both limits are exclusive: a 3 gets a frown, 4 to 9 a smile and a 10 the stars.
        Speak(judge, verdict.Text, verdict.Grade switch
        {
            < TerribleGrade => FaceExpression.Bad,
            > WonderfulGrade => FaceExpression.Stars,
            _ => FaceExpression.Smile,
        });
    }

    private async void ShowGrade(ChefShow evening)
    {
        jury = [.. evening.Judges.Select((judge, i) =>
        {
            StadiumChefPortrait face = new() { Turn = Faces.Left };
            face.SetGuest(judge);
            StagePanel.SetSize(face, JurySize);
            // Places the judges side by side: the first three stand at 0.78, 0.87 and 0.96.
            StagePanel.SetPlace(face, FirstJudge + JudgeStep * i);
            return face;
        })];
        People.Children.AddRange(jury);

        Say(Data.ShowHost, GetStringArray("chef_challenge_result_loading").Sample()!);
        NextButton.Content = GetString("chef_challenge_others");
        GradePlate plate = new();
        GradePlace.Children.Add(plate);
        await plate.Reveal(evening.Grade);
        // The next button works during the reveal, so another page may be open by now, and its
        // expression must not be overwritten.
        if (currentStep == ChallengeStep.Grade)
        {
            ChefFace.SetExpression(evening.Grade >= DecentGrade ? FaceExpression.Stars : FaceExpression.Bad);
        }
    }

    private void Conclude(ChefShow evening)
    {
        bool isHappy = outcome is ChefShow.Outcome.IsIn or ChefShow.Outcome.HasWon;
        // Only going through or going out has a text here, and the other outcomes are told by the
        // show itself.
        string text = outcome switch
        {
            ChefShow.Outcome.IsIn => GetString("chef_challenge_round_win", evening.Chef.Name),
            ChefShow.Outcome.IsOut => GetString("chef_challenge_round_loss", evening.Chef.Name),
            _ => evening.TellFinal(outcome),
        };
        Speak(Data.ShowHost, text, outcome == ChefShow.Outcome.HasWon ? FaceExpression.Stars : FaceExpression.Smile);
        ChefFace.SetExpression(isHappy ? FaceExpression.Stars : FaceExpression.Bad);
        NextButton.Content = GetString("chef_challenge_leave");
        if (outcome == ChefShow.Outcome.HasWon)
        {
            FxManager.Instance.PlaySound(FxManager.VictorySounds, false);
        }
    }

    /// <summary>
    /// Starts the round in the show and takes the value it returns as the index into the translated
    /// ingredients. It is called when leaving Init, or when a round with a cooked meal is taken up
    /// again.
    /// </summary>
    private string FindIngredient(ChefShow evening) => GetStringArray("chef_ingredients")[(int)evening.StartRound()];

    private void GoTo(ChefShow evening, ChallengeStep step)
    {
        currentStep = step;
        UpdateUi(evening);
    }

    private void OnNextClick(object? sender, RoutedEventArgs e)
    {
        if (show is not { } evening)
        {
            return;
        }

        // MealSelection and MealBaking have no case, as the button is hidden on those pages.
        switch (currentStep)
        {
            case ChallengeStep.Init:
                ingredient = FindIngredient(evening);
                GoTo(evening, ChallengeStep.ContestIntro);
                break;
            case ChallengeStep.ContestIntro:
                GoTo(evening, ChallengeStep.MealSelection);
                break;
            case ChallengeStep.Results:
                // Goes from the host at -1 through the judges. With three of them, the fourth
                // click makes it 3, which is past the last, and opens the Grade page.
                resultsCurrentChef++;
                GoTo(evening, resultsCurrentChef < evening.Judges.Count ? ChallengeStep.Results : ChallengeStep.Grade);
                break;
            case ChallengeStep.Grade:
                GoTo(evening, ChallengeStep.Recap);
                break;
            case ChallengeStep.Recap:
                // Ends the round before the page opens, since both UpdateUi and Conclude read the
                // outcome.
                outcome = evening.EndRound();
                GoTo(evening, ChallengeStep.Conclusion);
                break;
            case ChallengeStep.Conclusion:
                Finish(true);
                break;
        }
    }

    private void OnBackClick(object? sender, RoutedEventArgs e) => OnBackPressed();
}
