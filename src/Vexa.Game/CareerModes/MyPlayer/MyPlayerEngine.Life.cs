namespace Vexa.Game.CareerModes;

/// <summary>How a franchise player's career begins, what it is worth, and how it goes on after him.</summary>
public sealed partial class MyPlayerEngine
{
    public const int RookieAge = 18;
    public const string PrefsMyFranchiseMpCopy = "PREFS_MY_FRANCHISE_MP_COPY";

    private const int FirstFranchisePoints = 250;
    private const int RosterBeforeHim = 9;
    private const int RatingsPerLevelOfChild = 50;

    /// <summary>Adds him to the team as its youngest. Whoever makes room for him is free to sign elsewhere.</summary>
    public BasketballPlayer PrepareTeamForNewPlayer(BasketballSeason season, BasketballTeam coachTeam, string name, string nickname, int position)
    {
        List<BasketballPlayer> leaving = FindWhoMakesRoom(coachTeam);
        leaving.ForEach(coachTeam.ReleasePlayer);
        leaving.ForEach(player => player.CurrentContract = null);
        FreeAgency.Add(season, leaving);

        BasketballPlayer rookie = BasketballPlayer.GeneratePlayer(name, position, SportsPlayer.PlayerLevelRookie, 0);
        rookie.Nickname = nickname;
        rookie.Age = RookieAge;
        rookie.Gender = coachTeam.ListPlayers.FirstOrDefault()?.Gender ?? rookie.Gender;
        rookie.CurrentContract = new SportsContract(ContractYears, 0, false, false);
        rookie.ResetAllCareerStatsForMyPlayer();
        coachTeam.AddNewPlayer(rookie);
        coachTeam.SecondQuarterRotationStrategy = BasketballTeam.RotationStrategy.MakeBenchPlay;
        coachTeam.ThirdQuarterRotationStrategy = BasketballTeam.RotationStrategy.MakeRookiesPlay;
        return rookie;
    }

    /// <summary>Substitutes of whose position the club has most: a roster ends with its tall players, and shouldn't lose them all.</summary>
    private static List<BasketballPlayer> FindWhoMakesRoom(BasketballTeam team)
    {
        List<BasketballPlayer> staying = [.. team.ListPlayers];
        List<BasketballPlayer> substitutes = [.. staying.Except(team.GetStarters())];
        while (staying.Count > RosterBeforeHim)
        {
            BasketballPlayer leaving = substitutes
                .OrderByDescending(player => staying.Count(other => other.Position == player.Position))
                .ThenBy(player => player.GetPlayerRating())
                .First();
            staying.Remove(leaving);
            substitutes.Remove(leaving);
        }

        return [.. team.ListPlayers.Except(staying)];
    }

    public MyFranchisePlayer CreateFranchisePlayer(BasketballPlayer seasonPlayer, bool isChallengeMode, bool doesNotWantToManageStadium)
    {
        franchisePlayer = new MyFranchisePlayer(seasonPlayer.Id)
        {
            FranchisePoints = FirstFranchisePoints,
            IsChallengeMode = isChallengeMode,
            DoesNotWantToManageStadium = doesNotWantToManageStadium,
        };
        seasonPlayer.UpdateFromFranchisePlayer(franchisePlayer);
        SaveFranchisePlayer();
        return franchisePlayer;
    }

    /// <summary>Whether he has to stop: by his own will, or because he is too old.</summary>
    public bool IsCareerFinished(BasketballSeason season) => GetPlayer() is { HasForcedRetirement: true } || GetPlayerFromSeason(season)?.Age > OldestAge;

    // What others think of him, from 1 to 100; 0 while they haven't seen him play.

    /// <summary>
    /// By what he makes of a possession, compared with all who play at his position: a center's brings less than a guard's. Whoever does as well as the
    /// others has 77. Nobody expects that of a rookie.
    /// </summary>
    public static int GetApprovalCoachScore(BasketballSeason season, BasketballPlayer player)
    {
        if (player.SeasonGames < 1)
        {
            return 0;
        }

        List<BasketballPlayer> colleagues = [.. season.ListTeams.SelectMany(team => team.ListPlayers).Where(other => other.Position == player.Position)];
        double usual = 100.0 * colleagues.Sum(other => other.GetSeasonPointsMade()) / Math.Max(1, colleagues.Sum(other => other.GetSeasonPossessions()));
        double share = player.GetPointsPerPossession() / Math.Max(1, usual);
        double least = player.PlayerLevel == SportsPlayer.PlayerLevelRookie ? 0.3 : 0.5;
        return Rate(Remap(share, least, least + 0.65, 1, 100));
    }

    /// <summary>By his assists and rebounds. A rookie only has a third of the minutes for them.</summary>
    public static int GetApprovalTeammatesScore(BasketballPlayer player)
    {
        if (player.SeasonGames < 1)
        {
            return 0;
        }

        (int assists, int rebounds) = player.PlayerLevel == SportsPlayer.PlayerLevelRookie ? (2, 5) : (6, 15);
        return Rate(Remap(player.GetSeasonAssistsPerGame(), 0, assists, 1, 50).TruncateToInt() + Remap(player.GetSeasonReboundsPerGame(), 0, rebounds, 1, 50).TruncateToInt());
    }

    public int GetApprovalFansScore(BasketballPlayer player)
    {
        const int forTheJersey = 30;
        if (player.PlayedGames < 1)
        {
            return 0;
        }

        // Nobody expects much of a rookie: what they hear of him counts twice.
        bool isRookie = player.PlayerLevel == SportsPlayer.PlayerLevelRookie;
        int score = forTheJersey
            + (isRookie ? 2 * player.Popularity : player.Popularity)
            + player.CountTitles(BasketballPlayer.TitlePlayerWeek)
            + (2 * player.CountTitles(BasketballPlayer.TitlePlayerMonth))
            + (10 * player.CountTitles(BasketballPlayer.TitleMvp))
            + (5 * (Math.Max(0, player.PlayerLevel - SportsPlayer.PlayerLevelNormal)
                + player.CountTitles(BasketballPlayer.TitleAllStar)
                + player.CountTitles(BasketballPlayer.TitleDefenderYear)
                + player.CountTitles(BasketballPlayer.TitleScoringTitle)));
        return Rate(score + (GetCurrentItemWithMeta()?.FansBonus ?? 0));
    }

    /// <summary>What his career is worth on the leaderboard.</summary>
    public int GetCareerScore(BasketballSeason season)
    {
        if (GetPlayer() is not { } player || GetPlayerFromSeason(season) is not { } seasonPlayer)
        {
            return 0;
        }

        int sponsor = MyPlayerMetadata.ListSponsors.FindIndex(sponsor => sponsor.Id == player.SponsorId);
        return (100 * seasonPlayer.PlayerLevel)
            + (Math.Max(0, sponsor) * Math.Max(0, player.SponsorLevel) * 30)
            + (200 * seasonPlayer.CountTitles(BasketballPlayer.TitleMvp))
            + (100 * seasonPlayer.CountTitles(BasketballPlayer.TitleAllStar))
            + (50 * SeasonTitles.CountRings(seasonPlayer))
            + (10 * player.GetAverageRating())
            + (season.IsPlayerWorthyOfTheHall(seasonPlayer) ? 1000 : 0);
    }

    /// <summary>His last season is over and written down. The caller saves season and profile.</summary>
    public void EndCareer(BasketballSeason season, Successor successor)
    {
        BasketballTeam club = (BasketballTeam)Career.Team;
        if (successor == Successor.Child)
        {
            PlayWithChild(season, club);
        }
        else
        {
            StartCareerManager(season, club, Career.Coach);
        }
    }

    /// <summary>
    /// He retires, and his child begins somewhere else in the league, with his shoes and rings and a little of what he could. The caller saves season and
    /// profile.
    /// </summary>
    public MyFranchisePlayer PlayWithChild(BasketballSeason season, BasketballTeam coachTeam)
    {
        MyFranchisePlayer parent = GetPlayer() ?? throw new InvalidOperationException("There is no franchise player.");
        BasketballPlayer retiring = GetPlayerFromTeam(coachTeam) ?? throw new InvalidOperationException("The franchise player isn't in his team.");
        int talent = parent.GetSumOfRatings() / RatingsPerLevelOfChild;
        Retire(season, coachTeam, retiring);

        BasketballTeam club = season.ListTeams.FindAll(team => team != coachTeam).Sample()!;
        BasketballPlayer newcomer = PrepareTeamForNewPlayer(season, club, FamilyNames.NameChild(retiring.Name), "", retiring.Position);
        MyFranchisePlayer child = CreateFranchisePlayer(newcomer, parent.IsChallengeMode, parent.DoesNotWantToManageStadium);
        DataContainer.Instance.InheritAvatar(newcomer, retiring);
        child.HasSelectedCollegeIntro = true;
        child.ListOwnedItems.AddRange(parent.ListOwnedItems);
        child.CurrentItemId = parent.CurrentItemId;
        child.AddTrainingPoints((talent * 100) + 101, "child");
        ClubChange.TakeAlong(coachTeam, club);
        ForgetSkills(season);
        LevelUpToAllStat(season, talent + 1);
        // The summer that now begins counts as a year, but not as a season.
        newcomer.SeasonsCount = 0;
        Career.Feed.OnRookieArrived(club, newcomer);
        PlayerProfile profile = Career.Coach;
        profile.ListUniqueEvents.Clear();
        profile.ListSavedEventsData.Clear();
        return child;
    }

    /// <summary>He retires and coaches his club: from now on it is a coach's career. The caller saves season and profile.</summary>
    public void StartCareerManager(BasketballSeason season, BasketballTeam coachTeam, PlayerProfile profile)
    {
        if (GetPlayerFromTeam(coachTeam) is not { } retiring)
        {
            return;
        }

        profile.FormerPlayer = new FormerPlayer(retiring, profile.SeasonsCount);
        Retire(season, coachTeam, retiring);
        SeasonConfig options = season.GetSeasonConfig();
        options.IsMyFranchisePlayerMode = false;
        options.CanPlayMpMode = false;
        options.AreSkillsForcedEnabled = true;
        ForgetSkills(season);
        coachTeam.CoachName = retiring.Name;
        // Reporters count a coach's wins, and universities ask for them: what he won as a player is none of them.
        coachTeam.OverallWins = coachTeam.OverallLosses = coachTeam.OverallPlayoffsWins = coachTeam.OverallPlayoffsLosses = 0;
        profile.HasPassedWelcomeMessage = false;
        profile.StartStory();
        FrontOfficeEngine.GetInstance().GreetCoach(coachTeam);
        SaveFranchisePlayer();
    }

    /// <summary>Whoever plays for the leaderboards can be met online, as he is now.</summary>
    public void CreateMpCopyIfNeeded(BasketballPlayer seasonPlayer)
    {
        if (GetPlayer() is { IsChallengeMode: true } player)
        {
            MpMyPlayerProfile copy = new()
            {
                AvatarUrl = seasonPlayer.AvatarUrl is { Length: > 0 } own ? own : DataContainer.Instance.GetPlayerAvatar(seasonPlayer.Id),
                PlayerName = seasonPlayer.Name,
                Position = seasonPlayer.Position,
                Stat1 = player.GetTotalShootingRating(),
                Stat2 = player.GetTotalShooting3Rating(),
                Stat3 = player.GetTotalReboundsRating(),
                Stat4 = player.GetTotalPassingRating(),
                Stat5 = player.GetTotalDefenseRating(),
                PlayerId = seasonPlayer.Id,
                IsFemale = seasonPlayer.IsFemale(),
            };
            DataSaver.Save(PrefsMyFranchiseMpCopy, copy, false);
        }
    }

    /// <summary>The last player of any career who can be met online.</summary>
    public MpMyPlayerProfile? GetMyPlayerMpProfile() => DataSaver.Load<MpMyPlayerProfile>(PrefsMyFranchiseMpCopy, false);

    /// <summary>His club remembers him, and hangs up his number.</summary>
    private static void Retire(BasketballSeason season, BasketballTeam club, BasketballPlayer player)
    {
        Retirement.Release(season, club, player, false);
        Retirement.Remember(player, season.IsPlayerWorthyOfTheHall(player), isNumberRetired: true);
    }

    private static void ForgetSkills(BasketballSeason season) => season.ListTeams.ForEach(team => team.AddSkillPoints(-team.SkillPoints));

    private static int Rate(double score) => Math.Clamp(score.TruncateToInt(), 1, 100);

    private static double Remap(double value, double fromLow, double fromHigh, double toLow, double toHigh) =>
        toLow + ((value - fromLow) / (fromHigh - fromLow) * (toHigh - toLow));
}
