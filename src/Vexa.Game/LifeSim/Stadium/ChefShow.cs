namespace Vexa.Game.LifeSim;

/// <summary>
/// An evening of the chefs' contest as the coach lives through it: his chef cooks, the judges taste, and some go home. Whoever leaves before
/// the round is over comes back to the same ingredient, and to his dish if it is cooked.
/// </summary>
public sealed class ChefShow
{
    private const int GoodDish = 7;
    private const int BadDish = 5;

    private readonly BasketballTeam team;
    private readonly Stadium stadium;
    private readonly StadiumChefChallenge contest;

    private ChefShow(BasketballTeam team, Stadium stadium, StadiumChef chef, StadiumChefChallenge contest)
    {
        (this.team, this.stadium, this.contest) = (team, stadium, contest);
        Chef = chef;
        Judges = contest.ListJudgesId.ConvertAll(id => Data.GetChefById(id)!);
        Round = contest.CurrentRound;
        Meal = contest.GetChefRoundMeal(team.Id);
    }

    /// <summary>What the evening brings the coach's chef.</summary>
    public enum Outcome
    {
        IsIn,
        IsOut,
        HasLostFinal,
        HasWon,
    }

    /// <summary>The coach's own.</summary>
    public StadiumChef Chef { get; }

    public IReadOnlyList<StadiumChef> Judges { get; }

    /// <summary>From 0.</summary>
    public int Round { get; }

    public bool IsFinal => Round >= StadiumChefChallenge.LastRound;

    /// <summary>What the chef cooks tonight, once it is chosen.</summary>
    public StadiumMeal? Meal { get; private set; }

    public int Grade => contest.GetChefRoundGrade(team.Id);

    /// <summary>The contest was decided another time, but nobody has heard how.</summary>
    public bool IsDecided => contest.IsFinished() || !contest.ListRemainingParticipants.Contains(team.Id);

    /// <summary>How many chefs are in: before the first round, and after each.</summary>
    public static int[] ChefsLeft => [Data.ChefsInChallenge, .. StadiumChefChallenge.ChefsLeftAfterRound];

    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    private static StadiumChefData Data => Engine.StadiumData.StadiumChefData;

    /// <summary>Takes up the contest, or opens a new one. Nothing when the coach's chef isn't awaited in the studio today.</summary>
    public static ChefShow? Enter(BasketballSeason season, BasketballTeam team)
    {
        if (!Engine.IsChefChallengeAvailable(season, team.Id))
        {
            return null;
        }

        IStadiumContainer stadiums = Engine.StadiumContainer;
        Stadium stadium = stadiums.GetStadiumByTeamId(team.Id);
        if (stadiums.GetChefChallenge() is { } running)
        {
            running.CheckJudgeSanity(Data);
        }
        else
        {
            Logger.Log("Creating a new cuisine show!");
            CareerStep.Do(() =>
            {
                stadiums.SaveChefChallenge(new StadiumChefChallenge(Data, stadiums, stadium));
                Engine.FillEmptyChefsSpot(team.Id);
                stadiums.SaveListStadiumsSync();
            });
        }

        return new ChefShow(team, stadium, stadium.Chef!, stadiums.GetChefChallenge()!);
    }

    public string Greet() => ReplaceShowText(Data.ListShowInitTexts[Round]);

    /// <summary>Draws the ingredient that nobody can avoid tonight.</summary>
    public StadiumFood.FoodIngredient StartRound()
    {
        contest.StartCurrentRound(Data);
        Engine.StadiumContainer.SaveChefChallenge();
        return contest.CurrentRoundIngredientTheme;
    }

    public string PresentIngredient() => Speak(Data.ListShowMealIntros);

    public List<StadiumMeal> ListMeals() => contest.ListOfferedMeals;

    public string AskForMeal() => Speak(Data.ListShowMealSelectionTexts);

    /// <summary>Everybody cooks. Nobody can change his mind.</summary>
    public void Cook(StadiumMeal meal)
    {
        if (Meal is null)
        {
            Meal = meal;
            CareerStep.Do(() => contest.OnMealPickedByCoach(Engine, meal, team.Id));
        }
    }

    public string PresentMeal() => Speak(Data.ListShowResultIntros);

    /// <summary>What a judge says. He announces a grade of his own, which may lie beside the real one.</summary>
    public Verdict Taste(StadiumChef judge)
    {
        int grade = Grade + RandomExtension.NextInt(-1, 1) + judge.JudgeGradeFactor + judge.GetTaste(Meal!);
        (List<string> texts, string punchLine) = grade switch
        {
            < BadDish => (Data.ListShowResultBad, judge.ShowNegativePunchLine),
            > GoodDish => (Data.ListShowResultHigh, judge.ShowPositivePunchLine),
            _ => (Data.ListShowResultMedium, ""),
        };
        bool canNotHoldBack = punchLine.Length > 0 && RandomExtension.RollD100() < Data.PunchLineProbability;
        return new Verdict(grade, canNotHoldBack ? punchLine : Speak(texts));
    }

    /// <summary>Everybody's dish of the evening, the best first, and whether it was good enough.</summary>
    public List<Plate> ListPlates() =>
        [.. contest.GetListCurrentRoundGrades(Engine.StadiumContainer).Select((kitchen, index) => new Plate(
            kitchen.TeamId,
            kitchen.Chef!,
            contest.GetChefRoundMeal(kitchen.TeamId)!,
            contest.GetChefRoundGrade(kitchen.TeamId),
            index < contest.GetParticipantsToKeepInThisRound()))];

    /// <summary>Sends the last ones home. When that decides the contest for the coach's chef, he gets his reward and the show is over for this season.</summary>
    public Outcome EndRound() => CareerStep.Do(() =>
    {
        contest.EndCurrentRound(Engine.StadiumContainer);
        return Conclude();
    });

    /// <summary>Pays for a contest that was decided another time.</summary>
    public Outcome CatchUp() => CareerStep.Do(Conclude);

    /// <summary>How the final ended.</summary>
    public string TellFinal(Outcome outcome)
    {
        bool hasWon = outcome == Outcome.HasWon;
        int reward = hasWon ? Data.ShowRewardTp : Data.ShowRewardFinalLossTp;
        return Speak(hasWon ? Data.ListShowFinalWin : Data.ListShowFinalLoss, reward.ToString("N0", System.Globalization.CultureInfo.InvariantCulture));
    }

    private Outcome Conclude()
    {
        if (!IsDecided)
        {
            stadium.IsCuisineShowAvailable = false;
            Engine.StadiumContainer.SaveListStadiumsSync();
            return Outcome.IsIn;
        }

        bool isIn = contest.ListRemainingParticipants.Contains(team.Id);
        if (!Engine.CloseChefShow(team, stadium, contest))
        {
            return Outcome.IsOut;
        }

        BasketballDataContainer.Instance.SaveSeason(false);
        return isIn ? Outcome.HasWon : Outcome.HasLostFinal;
    }

    private string Speak(List<string> texts, string reward = "") => ReplaceShowText(ToldTexts.GetInstance().Draw(texts).Replace("REWARD", reward, StringComparison.Ordinal));

    /// <summary>Once a dish stands on the table, it is what the talk is about, and not the ingredient any more.</summary>
    private string ReplaceShowText(string text)
    {
        string[] ingredients = Career.Strings.GetStringArray("chef_ingredients");
        text = Career.Texts.ReplaceAlternativeTexts(text, '|');
        for (int i = 0; i < Judges.Count; i++)
        {
            text = text.PutName($"JUDGE{i + 1}", Judges[i].GetCompleteName());
        }

        text = text
            .PutName("MEAL", Meal?.Name ?? ingredients[(int)contest.CurrentRoundIngredientTheme])
            .PutName("INGREDIENT", Meal is null ? "" : ingredients[(int)Meal.ListIngredients.Sample()])
            .PutName(Stadium.ParkNameToken, stadium.Name)
            .PutName("SHOW", Data.ShowName)
            .PutName("HOST", Data.ShowHost.GetCompleteName())
            .PutName("CHEF", Chef.Name);
        return Career.Texts.ReplaceAllProceduralText(text, '|').UcFirst();
    }

    /// <param name="Grade">As the judge announces it.</param>
    public sealed record Verdict(int Grade, string Text);

    /// <summary>A chef's dish of the evening.</summary>
    public sealed record Plate(string TeamId, StadiumChef Chef, StadiumMeal Meal, int Grade, bool IsGoodEnough);
}
