namespace Vexa.Game.League;

/// <summary>Coaches and franchise players who move to another club.</summary>
public static class ClubChange
{
    /// <summary>The coach takes over another club of the league. He keeps his training points; his old club gets a new coach.</summary>
    public static void MoveCoach(BasketballSeason season, BasketballTeam coachTeam, BasketballTeam newTeam)
    {
        DataContainer container = DataContainer.Instance;
        FrontOfficeEngine.GetInstance().ChangeTeamInCareerMode();
        MoveMinorTeam(coachTeam, newTeam);

        // The machine asks only for the star whom the coach still has.
        coachTeam.ListPlayers.ForEach(player => player.IsCustomAllStar = false);
        container.SaveMinorTeam();
        container.ClearListRetiredPlayers();
        PlayerProfile coach = Career.Coach;
        bool isFired = !season.CanKeepTeamInCareerMode(coach);
        if (isFired)
        {
            Career.Inbox.SendFiredAiCoachMessage(coachTeam);
        }

        string replacedCoach = newTeam.CoachName;
        newTeam.CoachName = coachTeam.CoachName;
        newTeam.AddTrainingPoints(coachTeam.TrainingPoints - newTeam.TrainingPoints);
        newTeam.AddSkillPoints(coachTeam.SkillPoints - newTeam.SkillPoints);
        coachTeam.CoachName = newTeam.Id == coachTeam.RivalTeamId ? replacedCoach : GameAssets.Get<ProceduralTextMetadata>().ListLastNames.GenerateText();
        TakeRivalAlong(season, coachTeam, newTeam);
        newTeam.TakeRings(coachTeam);
        coach.ChangeTeamInCareerMode(newTeam.Id);
        coach.HasPassedWelcomeMessage = false;
        Career.Save(withGameDays: false);
        Career.Inbox.SendNewCoachTeamWelcomeCareerModeMessage(coachTeam, newTeam);
        if (!isFired)
        {
            Career.Inbox.SendCoachChangedTeamCareerModeMessage(coachTeam, newTeam);
        }
    }

    /// <summary>The franchise player moves to another club, and takes his number along. The caller saves.</summary>
    public static void MoveFranchisePlayer(BasketballSeason season, MyFranchisePlayer franchisePlayer, BasketballTeam coachTeam, BasketballTeam newTeam)
    {
        if (season.GetPlayerById(franchisePlayer.PlayerId) is not { } player)
        {
            return;
        }

        int number = player.JerseyNumber;
        coachTeam.RemoveGivenPlayers<BasketballPlayer>([player]);
        newTeam.AddNewPlayer(player);
        PlayerNaming.GiveNumber(player, number);
        MyPlayerEngine.GetInstance().ProlongateContract(newTeam, false);
        TakeAlong(coachTeam, newTeam);
    }

    /// <summary>
    /// A franchise player's career goes on at another club: with his rings and the larger of the two clubs' skill points, among other former players.
    /// </summary>
    internal static void TakeAlong(BasketballTeam formerTeam, BasketballTeam newTeam)
    {
        newTeam.TakeRings(formerTeam);
        newTeam.AddSkillPoints(Math.Max(0, formerTeam.SkillPoints - newTeam.SkillPoints));
        DataContainer.Instance.ClearListRetiredPlayers();
        DataContainer.Instance.GetPlayer()?.ChangeTeamInCareerMode(newTeam.Id);
    }

    /// <summary>The minor team's players stay with the old club; the emptied team follows the coach.</summary>
    private static void MoveMinorTeam(SportsTeam coachTeam, SportsTeam newTeam)
    {
        if (DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>() is not { } minorTeam)
        {
            return;
        }

        foreach (BasketballPlayer player in minorTeam.ListPlayers.ToList())
        {
            minorTeam.RecallPlayerFromMinorTeam((BasketballTeam)coachTeam, player);
        }

        minorTeam.ChangeTeamInCareerMode(newTeam);
    }

    /// <summary>The rival writes to the coach, wherever he works. Only when one takes over the other's club do the two change places.</summary>
    private static void TakeRivalAlong(BasketballSeason season, BasketballTeam coachTeam, BasketballTeam newTeam)
    {
        if (season.GetTeamById(coachTeam.RivalTeamId) is { } rival && rival != newTeam)
        {
            coachTeam.CreateNewRival(null);
            newTeam.CreateNewRival(rival.Id);
            rival.CreateNewRival(newTeam.Id);
        }
    }
}
