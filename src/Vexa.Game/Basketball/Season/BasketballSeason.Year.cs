/*
 * Hooks basketball work into the phases of a season's year: titles won, year end, offseason, free
 * agency, preseason and restart. OnYearEnding does what needs the finished season, storing its
 * history first and then moving college teams between divisions, so it has to run before the
 * results are cleared. DescribeYear builds the yearly record both for that stored history and for
 * ListFinishedYears, which adds the completed year while it is still unstored. The remaining
 * overrides supply draft prospects, free agents and roster fillers, and much of the behaviour
 * branches on the career's Mode.
 */
namespace Vexa.Game.Basketball;

/// <summary>What basketball adds to the turning points of a year.</summary>
public partial class BasketballSeason
{
    public override void RestartSeason()
    {
        // The bracket lists are emptied in place and the step goes back to None, so the next
        // playoffs can't start from last year's pairings.
        base.RestartSeason();
        CurrentPlayoffsStep = PlayoffsStep.None;
        ListPlayoffsWildcardTeamIds.Clear();
        ListPlayoffsFirstRoundTeamIds.Clear();
        ListPlayoffsSecondRoundTeamIds.Clear();
    }

    public override void OnConferenceWon() => Guard.Run("the conference's souvenir", () =>
        SouvenirEngine.GetInstance().AddSouvenir(Souvenir.SouvenirType.CONFERENCE_TITLE, Career.Team.Id, null));

    public override void OnCupWon()
    {
        SportsTeam coachTeam = Career.Team;
        Guard.Run("the cup's souvenir", () => SouvenirEngine.GetInstance().AddSouvenir(Souvenir.SouvenirType.CUP, coachTeam.Id, null));

        // Each title has a ring of its own, as long as there are others.
        List<CollectableRing> rings = GameAssets.Get<CollectableRings>().ListRings;
        // The draw is first among rings the team lacks: with two of three held, only the third can
        // come up. Once all are held, any ring may come again, and with no rings defined neither a
        // ring nor a parade follows.
        if ((rings.FindAll(ring => !coachTeam.ListCollectedRings.Contains(ring.Id)).Sample() ?? rings.Sample()) is { } ring)
        {
            coachTeam.AddRing(ring.Id);
            Guard.Run("the cup's parade", () => Career.Inbox.AddCupParadeMessage(coachTeam, ring.Id));
        }
    }

    public override void OnYearEnding(SeasonChoices choices)
    {
        // The history is written while the farewell is put back, and the end of the block undoes
        // that before a successor takes over. When no farewell is found the using gets null, which
        // is allowed, and the history is written just the same.
        using (EarlyFarewell.Find(this, Career.Coach)?.PutBack())
        {
            WriteHistory(Career.Coach);
        }

        if (choices.Successor is { } successor)
        {
            MyPlayerEngine.GetInstance().EndCareer(this, successor);
        }

        if (Mode.HasTiers)
        {
            // Its goals count the season's wins, which are cleared next.
            EpicEngine.GetInstance().OnSeasonEnd(this, (BasketballTeam)Career.Team, DdaLevel);
        }

        // The moves are picked from the standings, so they need this season's results. A second
        // call in the same year would pick and move teams again.
        if (Mode.IsCollege)
        {
            CollegeChangeDivisions();
        }
    }

    public override void OnYearEnded()
    {
        if (Mode.FollowsOnePlayer)
        {
            // His rival has something to say about the champion, who is forgotten next.
            MyPlayerEngine.GetInstance().OnSeasonEnd(this, (BasketballTeam)Career.Team);
        }
    }

    public override void OnOffseasonBegun()
    {
        if (AreSkillsEnabled())
        {
            Guard.Run("the skills of the retired", () => EpicEngine.GetInstance().ForgetRetired(this));
        }

        Guard.Run("the high school's year", () => HighSchoolEngine.GetInstance().RestartSeason(Career.Team));
    }

    public override void OnFreeAgencyOpening()
    {
        if (Mode.IsCollege)
        {
            // The new pool comes first, so that the graduates are added to it and not to the one
            // it replaces.
            GenerateNewFreeAgentsTeam();
            Guard.Run("the high school's graduates", () => FreeAgency.Add(this, HighSchoolEngine.GetInstance().SendGraduatesToUniversities()));
        }
    }

    public override void OnFreeAgencyOpened()
    {
        if (Mode.IsCollege)
        {
            OrganizeDraftInCollegeMode((BasketballTeam)Career.Team);
        }
    }

    /// <summary>Students graduate.</summary>
    public override bool HasToLeave(SportsPlayer player) => Mode.IsCollege && player.Age >= BasketballPlayer.CollegeMaxAge;

    public override void OnOffseasonEnded() => Guard.Run("the biggest signings", () => BasketballNewsRoom.SendBiggestFaSignatures(this));

    public override void OnPreseasonBegun() =>
        Guard.Run("the summer league", () => (Career.Inbox as BasketballPostmanEngine)?.SendSummerLeagueMessage(this));

    /// <summary>Some prospects have a famous name.</summary>
    public override async Task<DraftClass> GenerateDraftClass()
    {
        BasketballDraftClass draftClass = await DraftClass.GenerateDraftClass<BasketballDraftClass>(IsWomenLeague);
        Guard.Run("the famous prospects", () =>
        {
            // Both calls run before the test; joined directly by ||, a hall of famer's son would
            // keep the second from being tried. The class is saved again only if one of them added
            // somebody.
            bool hasHallOfFamersSon = draftClass.AddProspectsFromHallOfFame(this);
            bool hasFriendsSon = draftClass.AddProspectsFromMpFriend();
            if (hasHallOfFamersSon || hasFriendsSon)
            {
                DataContainer.Instance.SaveDraftClass(draftClass);
            }
        });
        return draftClass;
    }

    /// <summary>Every team can field ten: rookies whom nobody wanted take the free places.</summary>
    public override void FillRoster(SportsTeam team) => ((BasketballTeam)team).FillEmptyPlayerSpots(
        Surnames.ListFree(DataContainer.Instance.GetListLastNames(), GetEveryone()), Mode.IsCollege);

    protected override BasketballTeam CreateFreeAgents()
    {
        BasketballTeam team = new(SportsTeam.FreeAgentsName, SportsTeam.FreeAgentsName, "#b0120a");
        // Surnames are checked against the league's teams only, as the free agents are just being
        // created here.
        team.GenerateTeam(false, Surnames.ListFree(DataContainer.Instance.GetListLastNames(), GetAllListPlayers()), null, false, GetSeasonConfig());
        return team;
    }

    /// <summary>
    /// Null means either that the year has no stored stats or that the player isn't in them.
    /// IsGuest relies on it: with a SeasonsCount of 12 it asks for year 9, and a legend without a
    /// team then counts as a guest.
    /// </summary>
    public override string? GetTeamIdInYear(string playerId, int year) =>
        BasketballDataContainer.Instance.GetSeasonStatsHistory(year)?.MapPlayerIdAndHistory.GetValueOrDefault(playerId)?.TeamId;

    /// <summary>Every season that is over, also the one from which nobody has gone on yet; the first one comes first.</summary>
    public List<BasketHistory> ListFinishedYears()
    {
        List<BasketHistory> years = [.. DataContainer.Instance.GetSeasonHistory<BasketHistory>()];
        // In the offseason the year is already in the stored history, so adding it then would list
        // it twice.
        if (IsSeasonComplete() && !IsOffseason && DataContainer.Instance.GetPlayer() is { } player)
        {
            years.Add(DescribeYear(player));
        }

        return years;
    }

    private void WriteHistory(PlayerProfile player)
    {
        DataContainer container = DataContainer.Instance;
        // The whole list is stored again with this year at its end, so a second call would record
        // the year twice.
        container.SaveSeasonHistory<BasketHistory>([.. container.GetSeasonHistory<BasketHistory>(), DescribeYear(player)]);
        BasketballDataContainer.Instance.SaveSeasonStatsHistory(this, player.SeasonsCount, player.TeamId);
    }

    private BasketHistory DescribeYear(PlayerProfile player)
    {
        // A coach for hire may have signed elsewhere by now.
        string? teamId = player.GetTeamIdOf(player.SeasonsCount);
        SportsTeamStats? coachStats = GetTeamStatsById(teamId);
        // Without a team that year, the record shows no playoffs, 0 wins and 0 losses.
        BasketHistory year = new(
            player.SeasonsCount,
            PlayoffsChampionTeamId,
            teamId is not null && ListPlayoffsTeamIds.Contains(teamId),
            coachStats?.Wins ?? 0,
            coachStats?.Loses ?? 0);
        year.SetSeasonStats(this);
        return year;
    }
}
