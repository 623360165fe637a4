/*
 * Draws random chefs, places them at arenas and decides when the coach's chef may cook in the
 * contest. Two flags on the arena steer the contest: ManageChefChallenge raises the available flag
 * on show days, IsChefChallengeAvailable reads both, and CloseChefShow lowers it and sets the
 * finished flag, which bars further shows while it stays set. Only CloseChefShow saves the arenas;
 * after recruiting or ManageChefChallenge the caller has to.
 */
namespace Vexa.Game.LifeSim;

/// <summary>Who cooks at the arenas, and the contest that they enter.</summary>
public sealed partial class StadiumEngine
{
    private const int CandidatesCount = 5;
    private const int YoungestChef = 24;
    private const int OldestNewChef = 60;
    private const int LatestRetirement = 72;
    private const int IngredientDraws = 3;
    private const int DaysBetweenShows = 7;
    private const int FirstShowDay = 2;
    private const int LastDayToEnter = 30;

    /// <summary>Those who would work for the coach.</summary>
    public List<StadiumChef> GetListAvailableChefs()
    {
        List<StadiumChef> chefs = [.. Enumerable.Range(0, CandidatesCount).Select(_ => GenerateChef())];
        // The biography quotes the chef's names, city, restaurant and age, so it can be written
        // only once GenerateChef has filled them in.
        chefs.ForEach(chef => chef.Bio = GenerateChefBio(chef));
        return chefs;
    }

    /// <summary>Without a biography, which only those need whom the coach reads about.</summary>
    public StadiumChef GenerateChef()
    {
        ProceduralTextMetadata words = Career.Texts.ProceduralTextMetadata;
        StadiumChef chef = new() { Name = words.ListLastNames.GenerateText(), Age = RandomExtension.NextInt(YoungestChef, OldestNewChef) };
        // First name and portrait both ask the same chef for the gender, so that they match.
        chef.FirstName = NpcRules.DrawFirstName(words, chef.IsFemale());
        chef.Avatar = NpcRules.DrawPortrait(chef.IsFemale());
        // The lower bound stays under the upper one: a chef of 60 draws from 63 to 72. Raising
        // OldestNewChef to 69 or more would leave no room between them.
        chef.RetirementAge = RandomExtension.NextInt(chef.Age + 3, LatestRetirement);
        chef.OriginCity = words.ListCities.GenerateText();
        chef.RestaurantName = words.ListRestaurants.GenerateText();
        chef.ListSpecialties.Add(StadiumFood.DrawCategory());
        chef.ListSpecialtyIngredients = DrawIngredients();
        // Ingredients the chef is good at are taken out, so none is on both lists. If the second
        // draw brings only those, this list is empty.
        chef.ListUnskilledIngredients = [.. DrawIngredients().Except(chef.ListSpecialtyIngredients)];
        chef.SkinColor = StadiumData.StadiumChefData.ListSkinColors.Sample() ?? "";
        chef.HairColor = StadiumData.StadiumChefData.ListHairColors.Sample() ?? "";
        return chef;
    }

    public string GenerateChefBio(StadiumChef chef)
    {
        // Without templates the chef simply gets an empty biography.
        if (StadiumData.StadiumChefData.ListChefBios.Sample() is not { } template)
        {
            return "";
        }

        // The chef's own details go in before the general replacement below, so that the text
        // tells of this chef and not of random names.
        string bio = template
            .PutName("OCITY", chef.OriginCity)
            .PutName("CRESTAURANT", chef.RestaurantName)
            .PutName(BaseProceduralTextEngine.NicknameToken, chef.Nickname)
            .PutName(BaseProceduralTextEngine.FirstNameToken, chef.FirstName)
            .PutName(BaseProceduralTextEngine.NameToken, chef.Name)
            .PutName(BaseProceduralTextEngine.AgeToken, chef.Age.ToString(System.Globalization.CultureInfo.InvariantCulture));
        return Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(bio, chef), '|');
    }

    public void RecruitAiChef(Stadium stadium) => stadium.RecruitChef(GenerateChef());

    public void RecruitChef(Stadium stadium, StadiumChef chef, string? coachTeamId)
    {
        // The coach's choice is placed first; the pass that follows then gives chefs to the other
        // arenas that have none.
        stadium.RecruitChef(chef);
        FillEmptyChefsSpot(coachTeamId);
    }

    /// <summary>Every arena but the coach's finds a chef by itself.</summary>
    public void FillEmptyChefsSpot(string? coachTeamId)
    {
        // Stops only this automatic filling; RecruitChef and RecruitAiChef don't look at the
        // setting.
        if (!StadiumData.AreChefsAvailable)
        {
            return;
        }

        foreach (Stadium stadium in StadiumContainer.GetListStadiums() ?? [])
        {
            // With a null coachTeamId no arena that has a team is spared, and the coach's would be
            // filled too.
            if (stadium.Chef is null && stadium.TeamId != coachTeamId)
            {
                RecruitAiChef(stadium);
            }
        }
    }

    /// <summary>From his second season on the coach's chef may cook in the contest once a week.</summary>
    public void ManageChefChallenge(Season season, PlayerProfile playerProfile)
    {
        // Show days are 7, 14, 21 and so on. Day 0 also divides by seven, and FirstShowDay keeps
        // it out.
        if (playerProfile.SeasonsCount >= 2
            && season is { IsPreseason: false, IsInPlayoffs: false }
            && season.CurrentDay >= FirstShowDay
            && season.CurrentDay % DaysBetweenShows == 0
            && StadiumContainer.GetNullableStadiumByTeamId(playerProfile.TeamId) is { IsCuisineShowFinished: false } stadium)
        {
            // The flag stays up after the show day, so a coach who misses day 7 can still cook on
            // day 8. Entry ends after day 30 unless a contest is already stored: a flag raised on
            // day 35 opens nothing new.
            stadium.IsCuisineShowAvailable = true;
        }
    }

    /// <summary>Whether the coach's chef is awaited in the studio today. No contest begins late in the season.</summary>
    public bool IsChefChallengeAvailable(Season season, string coachTeamId) =>
        season is { IsPreseason: false, IsInPlayoffs: false }
        && (season.CurrentDay <= LastDayToEnter || StadiumContainer.GetChefChallenge() is not null)
        && StadiumContainer.GetNullableStadiumByTeamId(coachTeamId) is { Chef: not null, IsCuisineShowAvailable: true, IsCuisineShowFinished: false };

    /// <summary>Ends the contest for this season, once the coach's chef is out or the winner is known. Answers whether he was in the final.</summary>
    public bool CloseChefShow(BasketballTeam coachTeam, Stadium stadium, StadiumChefChallenge chefChallenge)
    {
        // Has to be read before the reset below. When the contest isn't finished, the coach's chef
        // left it early, and neither points nor a souvenir are given.
        bool wasInFinal = chefChallenge.IsFinished();
        if (wasInFinal)
        {
            // In a finished contest the coach has won if his arena's team is still among the
            // remaining participants; otherwise he gets the reward for a lost final.
            bool hasWon = chefChallenge.ListRemainingParticipants.Contains(stadium.TeamId);
            StadiumChefData data = StadiumData.StadiumChefData;
            coachTeam.EarnTrainingPoints(hasWon ? data.ShowRewardTp : data.ShowRewardFinalLossTp, "chef_show");
            if (hasWon && stadium.Chef is { } chef)
            {
                SouvenirEngine.GetInstance().AddSouvenir(Souvenir.SouvenirType.CHEF_CONTEST, chef.GetCompleteName(), chef.GetCompleteName());
            }
        }

        // The contest is deleted and both flags are set before the arenas are saved, so the save
        // already holds the closed state. With the finished flag set, ManageChefChallenge no
        // longer raises the other one.
        StadiumContainer.ResetChefChallenge();
        stadium.IsCuisineShowAvailable = false;
        stadium.IsCuisineShowFinished = true;
        StadiumContainer.SaveListStadiumsSync();
        return wasInFinal;
    }

    /// <summary>
    /// Three draws with repeats removed give one to three ingredients: drawing A, B, A leaves A and
    /// B.
    /// </summary>
    private static List<StadiumFood.FoodIngredient> DrawIngredients() =>
        [.. Enumerable.Range(0, IngredientDraws).Select(_ => StadiumFood.DrawIngredient()).Distinct()];
}
