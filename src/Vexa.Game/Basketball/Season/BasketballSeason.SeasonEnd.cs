namespace Vexa.Game.Basketball;

/// <summary>What the finished season leaves behind: titles, new coaches, a fresh record for everyone.</summary>
public partial class BasketballSeason
{
    private const int MostWinsOfFiredCoach = 34;
    private const int FiredCoachNewsChance = 14;
    private const int CollegeTeamsChangingDivision = 2;
    private const double BalancedFans = 100;
    private const double PlayoffsMoneyBonus = 0.5;
    private const double RepeatedTitleMoneyBonus = 1;

    /// <summary>What <see cref="AddTeamTitlesAtSeasonEnd"/> will add to the coach's payroll, if chance doesn't forbid it.</summary>
    public double GetPayrollBonusOfSeason(SportsTeam coachTeam)
    {
        if (!ArePayrollBonusesPaid())
        {
            return 0;
        }

        bool isTitleRepeated = GetTeamById(playoffsChampionTeamId)?.HasAward(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION) == true;
        return (listPlayoffsTeamIds.Contains(coachTeam.id) ? PlayoffsMoneyBonus : 0) + (isTitleRepeated ? RepeatedTitleMoneyBonus : 0);
    }

    /// <summary>Called once, before the next season is opened.</summary>
    public void AddTeamTitlesAtSeasonEnd(SportsTeam coachTeam, CollectableRings collectableRings)
    {
        List<BasketballTeam> standings = GetStandings().listTeams;
        foreach (int conference in new[] { SportsTeam.CONFERENCE_WEST, SportsTeam.CONFERENCE_EAST })
        {
            BasketballTeam? first = standings.Find(team => team.conference == conference);
            first?.AddAwardTitle(SportsTeam.AWARD_CONFERENCE_CHAMPION);
            if (first?.id == coachTeam.id)
            {
                Guard.Run("the conference's souvenir", () => SouvenirEngine.GetInstance().AddSouvenir(Souvenir.SouvenirType.CONFERENCE_TITLE, coachTeam.id, null));
            }
        }

        if (listPlayoffsTeamIds.Contains(coachTeam.id) && CanReceivePayrollBonus(coachTeam))
        {
            coachTeam.AddMoneyBonus(PlayoffsMoneyBonus);
        }

        if (GetTeamById(playoffsChampionTeamId) is not { } champion)
        {
            return;
        }

        bool isCoachChampion = champion.id == coachTeam.id;
        if (champion.HasAward(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION))
        {
            AddRepeatedTitle(champion, isCoachChampion);
            if (CanReceivePayrollBonus(coachTeam))
            {
                coachTeam.AddMoneyBonus(RepeatedTitleMoneyBonus);
            }
        }

        if (isCoachChampion)
        {
            Guard.Run("the cup's souvenir", () => SouvenirEngine.GetInstance().AddSouvenir(Souvenir.SouvenirType.CUP, coachTeam.id, null));
            if (collectableRings.ListRings.Sample() is { } ring)
            {
                coachTeam.AddRing(ring.Id);
                Guard.Run("the cup's parade", () => Career.Inbox.AddCupParadeMessage(coachTeam, ring.Id));
            }
        }

        champion.AddAwardTitle(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION);
        champion.AddChampionTitleToPlayers();
    }

    /// <summary>Runs at the season's end and, to clear the spring's figures, again before the next opening day.</summary>
    public void UpgradeTeamsAfterSeason(string? coachTeamId, bool isPreseason)
    {
        if (Mode.IsCollege && !isPreseason)
        {
            CollegeChangeDivisions();
        }

        string? coachRivalId = GetTeamById(coachTeamId)?.rivalTeamId;
        foreach (BasketballTeam team in ListTeams)
        {
            SportsTeamStats stats = GetTeamStatsById(team.id) ?? throw new InvalidOperationException($"{team.teamCompleteName} has no standings record.");
            bool isCoachFired = !isPreseason && team.id != coachTeamId && stats.wins <= ScaleToSeason(MostWinsOfFiredCoach) && !team.EconomyIsRebuilding;
            team.UpgradeTeamAfterSeason(true, isCoachFired, isPreseason);
            if (isCoachFired)
            {
                ReplaceCoach(team, isCoachRival: team.id == coachRivalId);
            }
            else if (!isPreseason && stats.wins > GamesInSeason / 2)
            {
                team.StopRebuilding();
            }

            stats.ReinitStats();
        }
    }

    /// <summary>Conference 0 is the upper division: its two last go down, the two best of the other come up.</summary>
    public List<BasketballTeam> ListTeamsChangingDivision()
    {
        ILookup<int, BasketballTeam> divisions = GetStandings().listTeams.ToLookup(team => team.conference);
        return
        [
            .. divisions[SportsTeam.CONFERENCE_WEST].TakeLast(CollegeTeamsChangingDivision),
            .. divisions[SportsTeam.CONFERENCE_EAST].Take(CollegeTeamsChangingDivision),
        ];
    }

    public void CollegeChangeDivisions() => ListTeamsChangingDivision().ForEach(team =>
        team.conference = team.conference == SportsTeam.CONFERENCE_WEST ? SportsTeam.CONFERENCE_EAST : SportsTeam.CONFERENCE_WEST);

    /// <summary>Keeps the league's fans from growing without end: what exceeds a hundred a team leaves, the same number everywhere.</summary>
    public void BalanceFansAfterSeason()
    {
        double excess = ListTeams.Sum(team => team.Popularity) - BalancedFans * ListTeams.Count;
        if (excess <= 0)
        {
            return;
        }

        int malus = (RandomExtension.NextDouble(0.9, 1.1) * excess / ListTeams.Count).TruncateToInt();
        foreach (BasketballTeam team in ListTeams)
        {
            team.AddPopularity(-malus);
        }
    }

    public override void RestartSeason()
    {
        base.RestartSeason();
        if (ListTeams.Sample() is { } host)
        {
            LegendsContestCity = host.city;
        }

        CurrentPlayoffsStep = PlayoffsStep.None;
        ListPlayoffsWildcardTeamIds.Clear();
        ListPlayoffsFirstRoundTeamIds.Clear();
        ListPlayoffsSecondRoundTeamIds.Clear();
        BalanceFansAfterSeason();
    }

    public bool IsPlayerWorthyOfTheHall(BasketballPlayer player)
    {
        if (Mode.IsCollege)
        {
            return false;
        }

        int allStarTitles = player.CountTitles(BasketballPlayer.TITLE_ALL_STAR);
        int mvpTitles = player.CountTitles(BasketballPlayer.TITLE_MVP);
        return allStarTitles > 4
            || mvpTitles > 1
            || player.IsLegendary()
            || (player.age >= 30 && player.playedGames > 410 && player.GetPlayerRating() >= 91
                && player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR);
    }

    public override bool IsPlayerWorthyOfTheHall<T>(T player) => player is BasketballPlayer basketballPlayer && IsPlayerWorthyOfTheHall(basketballPlayer);

    /// <summary>10 a win, and more the further the team came.</summary>
    public int GetSeasonScore(string teamId)
    {
        int score = 10 * (GetTeamStatsById(teamId)?.wins ?? 0);
        score += listPlayoffsTeamIds.Contains(teamId) ? 50 : 0;
        score += listPlayoffsFinaleTeamIds.Contains(teamId) ? 75 : 0;
        return score + (playoffsChampionTeamId == teamId ? 100 : 0);
    }

    /// <summary>What the team has achieved in all its seasons, the current one's wins left out.</summary>
    public int GetCareerScore(string teamId)
    {
        if (GetTeamById(teamId) is not { } team)
        {
            return 0;
        }

        int score = GetSeasonScore(teamId) - 10 * (GetTeamStatsById(teamId)?.wins ?? 0)
            + 10 * team.ListPlayers.Count(player => player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR)
            + 30 * (team.RookieYearCount + team.MipsCount)
            + team.overallWins / 10
            + 100 * team.GetAwardsCount(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION)
            + 75 * team.GetAwardsCount(SportsTeam.AWARD_CONFERENCE_CHAMPION)
            + 60 * team.GetAwardsCount(SportsTeam.AWARD_COACH_YEAR)
            + 50 * team.MvpCount;
        List<int> stadiumAwards = StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(teamId)?.ListAwards ?? [];
        return score + 20 * stadiumAwards.Count(award => award == 3) + 10 * stadiumAwards.Count(award => award is >= 0 and <= 2);
    }

    /// <summary>The better the coach's name, the better the clubs that want him.</summary>
    public List<BasketballTeam> GetListAvailableTeamsForCoachCareer(PlayerProfile player)
    {
        int reputation = player.CoachReputation;
        int offers = reputation switch
        {
            < 10 => 3,
            < 20 => 4,
            _ => 5,
        };
        return
        [
            .. GetTeamsWorstFirst()
                .Skip(Math.Min(reputation, ListTeams.Count - offers))
                .Take(offers)
                .Where(team => team.id != player.TeamId),
        ];
    }

    public List<BasketballTeam> GetListAvailableTeamsForFranchisePlayer(PlayerProfile player, MyFranchisePlayer franchisePlayer) =>
    [
        .. GetTeamsWorstFirst()
            .Take(Math.Max(2, franchisePlayer.GetAverageRating() / 3))
            .Reverse()
            .Where(team => team.id != player.TeamId),
    ];

    private IEnumerable<BasketballTeam> GetTeamsWorstFirst() =>
        Enumerable.Reverse(StandingsCalculator<BasketballTeam>.SortTeamsByWinPoints(ListTeams, ListTeamsStats));

    private void AddRepeatedTitle(BasketballTeam champion, bool isCoachChampion)
    {
        if (!champion.HasAward(SportsTeam.AWARD_TESSAR_AWARD))
        {
            champion.AddAwardTitle(SportsTeam.AWARD_TESSAR_AWARD);
            if (isCoachChampion)
            {
                Guard.Run("the second title's message", () => Career.Inbox.SendTessarAwardMessage(champion));
            }
        }
        else if (!champion.HasAward(SportsTeam.AWARD_QUENDAL_AWARD))
        {
            champion.AddAwardTitle(SportsTeam.AWARD_QUENDAL_AWARD);
            if (isCoachChampion)
            {
                Guard.Run("the third title's message", () => Career.Inbox.SendQuendalAwardMessage(champion));
            }
        }
    }

    private bool CanReceivePayrollBonus(SportsTeam coachTeam) =>
        ArePayrollBonusesPaid() && (!GetSeasonConfig().IsDynamicDifficultyOn || AiDirector.CanReceivePayrollBonus(this, coachTeam.id));

    private bool ArePayrollBonusesPaid() =>
        !IsHardMode() && !IsExtremeMode() && GetSeasonConfig().ArePayrollBonusEnabled && Mode.HasPayrollBonus;

    /// <summary>The coach's rival starts over with his club, but stays: he is the one who writes the letters.</summary>
    private static void ReplaceCoach(BasketballTeam team, bool isCoachRival)
    {
        if (isCoachRival)
        {
            team.ChangeCoach(team.coachName);
            return;
        }

        if (RandomExtension.RollD100() <= FiredCoachNewsChance)
        {
            Guard.Run("the fired coach's news", () => Career.Inbox.SendFiredAiCoachMessage(team));
        }

        team.ChangeCoach(DataContainer.Instance.GetListLastNames().Sample() ?? team.coachName);
    }
}
