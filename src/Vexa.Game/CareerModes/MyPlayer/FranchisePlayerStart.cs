namespace Vexa.Game.CareerModes;

/// <summary>How a franchise player comes into the league: he is created, tells of college, and is drafted.</summary>
public static class FranchisePlayerStart
{
    private const int PointsForHobby = 200;

    /// <summary>About as much as the hobby is worth.</summary>
    private const int LevelsOfRole = 5;

    /// <summary>Of somebody who has been to college and hasn't told yet where.</summary>
    private const int UntoldUniversity = -1;

    /// <summary>What each role at college has taught: shooting, passing, rebounds.</summary>
    private static readonly int[] RatingOfRole = [0, 3, 2];

    private static MyPlayerEngine Engine => MyPlayerEngine.GetInstance();

    /// <summary>He has a name, but was interrupted before he could tell of college.</summary>
    public static bool IsAskedAboutCollege(BasketballSeason season) =>
        Engine.GetPlayer() is { HasPlayedCollegeIntro: false } && Engine.GetPlayerFromSeason(season) is { UniversityId: UntoldUniversity };

    /// <summary>He is there as soon as he has a name; asking a second time changes nothing.</summary>
    public static Task<CareerStepResult> Create(FranchisePlayerPlan plan) => CareerStep.Run(() =>
    {
        DataContainer container = DataContainer.Instance;
        if (Engine.GetPlayer() is not null || BasketballDataContainer.Instance.GetSeason() is not { } season || container.GetPlayer() is not { } profile)
        {
            return Task.CompletedTask;
        }

        if (plan.StartsAtCollege)
        {
            profile.ChangeTeamInCareerMode(season.ListTeams.Sample()!.Id);
        }

        BasketballTeam club = season.GetTeamById(container.GetPlayerTeamId()) ?? throw new InvalidOperationException("The coach has no club.");
        BasketballPlayer rookie = Engine.PrepareTeamForNewPlayer(season, club, Strings.CleanInput(plan.Name), Strings.CleanInput(plan.Nickname), plan.Position);
        if (plan.StartsAtCollege)
        {
            rookie.UniversityId = UntoldUniversity;
        }

        Engine.CreateFranchisePlayer(rookie, plan.IsChallengeMode, plan.DoesNotWantToManageStadium).HasSelectedCollegeIntro = plan.StartsAtCollege;
        Engine.SaveFranchisePlayer();
        container.AddNewAvatar(rookie.Id, plan.Avatar, true, true);
        Career.Feed.OnRookieArrived(club, rookie);
        if (!plan.StartsAtCollege)
        {
            Engine.SendWelcome(club, rookie);
        }

        Career.Save(withGameDays: false);
        return Task.CompletedTask;
    });

    /// <summary>What he was on the floor there has taught him something, and what he did beside it has left him something.</summary>
    /// <param name="university">Where he was.</param>
    /// <param name="role">A shooter, a passer, a rebounder, or neither.</param>
    /// <param name="hobby">He worked, he collected shoes, or neither.</param>
    public static void TellOfCollege(UniversityMetadata university, int role, int hobby)
    {
        if (BasketballDataContainer.Instance.GetSeason() is not { } season || Engine.GetPlayer() is not { } player || Engine.GetPlayerFromSeason(season) is not { } rookie)
        {
            return;
        }

        CareerStep.Do(() =>
        {
            rookie.UniversityId = university.Id;
            if (role >= 0 && role < RatingOfRole.Length)
            {
                Engine.TrainPlayer(RatingOfRole[role], LevelsOfRole, rookie, isFree: true);
            }

            if (hobby == 0)
            {
                player.AddTrainingPoints(PointsForHobby, "college_intro");
            }
            else if (hobby == 1 && Engine.MyPlayerMetadata.MyPlayerItems.ListItems.FindAll(item => item.Rarity == MyPlayerItem.ItemRarity.Common).Sample() is { } shoes)
            {
                player.AddItemToCollection(shoes.Id);
                rookie.UpdateFromFranchisePlayer(player);
            }

            Engine.SaveFranchisePlayer();
            Career.Save(withGameDays: false);
        });
    }

    /// <summary>The last college cup becomes a memory, and he enters the draft with what he made of it. Answers the clubs in the order in which they pick.</summary>
    public static List<BasketballTeam> EnterDraft(BasketballSeason season, BasketballTeam coachTeam, MyPlayerCollegeCup cup) => CareerStep.Do(() =>
    {
        if (Engine.GetPlayer() is { } player && Engine.GetPlayerFromSeason(season) is { } rookie)
        {
            (player.HasPlayedCollegeIntro, player.HasWonCollegeCup) = (true, cup.HasPlayerWon);
            (rookie.DraftRound, rookie.DraftPick) = (1, cup.DraftPick);
            Engine.SaveFranchisePlayer();
            Engine.SendWelcome(coachTeam, rookie);
        }

        season.OnWorldCupPlayed();
        WorldCupEngine.GetInstance().DeleteWorldCup();
        Career.Save(withGameDays: false);
        List<BasketballTeam> order = season.ListTeams.FindAll(team => team != coachTeam);
        order.Shuffle();
        order.Insert(Math.Clamp(cup.DraftPick - 1, 0, order.Count), coachTeam);
        return order;
    });
}
