namespace Vexa.Game.Studio;

/// <summary>
/// Runs the leagues of one player: lets in who has heard of them, plays the games of all others, and ends days. What others did meanwhile
/// follows from the clock when somebody asks.
/// </summary>
internal sealed class LeagueOffice(StudioAccount account, StudioVisitor visitor)
{
    /// <summary>From so many of the computer's clubs near the player's strength his opponents are drawn.</summary>
    private const int MoreToChooseFrom = 3;

    /// <summary>Half of the others have played before he looks, the last one within so many milliseconds.</summary>
    private const double LongestWait = 4 * 60 * 60 * 1000.0;

    /// <summary>When those who have heard of a new league come in, in milliseconds.</summary>
    private static readonly int[] Arrivals = [0, 4_000, 9_000, 18_000, 40_000];

    private readonly Coaches coaches = Coaches.Of(visitor.Rivals);
    private readonly string ownTag = visitor.Account!.GamerTag ?? "";

    private LeagueRecord Record => account.Leagues;

    /// <summary>All leagues as they stand now.</summary>
    public IReadOnlyList<StreetLeague> Open()
    {
        Record.Leagues.ForEach(Refresh);
        return Record.Leagues;
    }

    /// <exception cref="StudioRefusal">It isn't one of his.</exception>
    public StreetLeague Open(string leagueId)
    {
        StreetLeague league = Record.Leagues.Find(known => known.League.LeagueId == leagueId) ?? throw new StudioRefusal("studio_refused_league_unknown");
        Refresh(league);
        return league;
    }

    public void Found(string name, int size, int days, bool shouldForceSave, int rule)
    {
        StreetLeague league = Add(new MpCustomLeague
        {
            LeagueId = RandomExtension.GenerateShortId(),
            LeagueName = name,
            CreatorTag = ownTag,
            PlayersTags = [ownTag],
            ParticipantsCount = size,
            DaysCount = days,
            ShouldForceSave = shouldForceSave,
            Modifiers = rule < 0 ? [] : [rule],
        });
        league.Guests = Invite(size / 2, []);
    }

    /// <summary>Takes the last free place of somebody's league, which begins at once.</summary>
    public void Join(OpenLeague open)
    {
        StreetLeague league = Add(new MpCustomLeague
        {
            LeagueId = open.Code,
            LeagueName = open.Name,
            CreatorTag = open.Founder.GamerTag,
            PlayersTags = [open.Founder.GamerTag, ownTag, .. Invite(open.Size / 2 - 1, [open.Founder.GamerTag])],
            ParticipantsCount = open.Size,
            DaysCount = open.Days,
            Modifiers = open.Rule < 0 ? [] : [open.Rule],
        });
        league.CalendarDay = StudioClock.Today;
        Fill(league);
        Start(league);
        league.OpenDay(0, StudioClock.Now);
    }

    /// <summary>Clubs of the computer take all places that are left: those whose players are about as good as his.</summary>
    public void Fill(StreetLeague league)
    {
        MpCustomLeague info = league.League;
        int free = info.ParticipantsCount - info.GetParticipantsCount();
        double strength = OnlineElo.GetStrength(account.Ranked.Elo);
        // One emblem on a fridge belongs to one club.
        HashSet<string> taken = [.. league.GetStats().Select(team => Describe(team).TeamLogo)];
        StreetLeagues.Club[] near = [.. GameAssets.Get<StreetLeagues>().ListClubs.Where(club => !taken.Contains(club.Logo)).OrderBy(club => Math.Abs(club.Strength - strength)).Take(free + MoreToChooseFrom)];
        info.AiTags.AddRange(near.OrderBy(_ => RandomExtension.NextDouble()).Take(free).Select(club => club.Tag));
        info.Status = CustomLeagueStatus.ReadyToStart;
    }

    public void Start(StreetLeague league)
    {
        league.Games = LeagueSchedule.Create(league.League, ownTag);
        league.League.Status = CustomLeagueStatus.InProgress;
    }

    /// <summary>Plays what is still open, also the player's own game, and opens the next day. After the last one there is a winner.</summary>
    /// <param name="league">One that runs.</param>
    /// <param name="since">When the next day begins.</param>
    public void EndDay(StreetLeague league, double since)
    {
        MpCustomLeague info = league.League;
        if (!league.IsDayOpen)
        {
            league.OpenDay(0, since);
            return;
        }

        foreach (LeagueGame game in league.Today.Where(game => !game.HasBeenPlayed).ToList())
        {
            Play(league, game);
        }

        if (info.CurrentDay + 1 < info.DaysCount)
        {
            league.OpenDay(info.CurrentDay + 1, since);
            return;
        }

        (info.Status, info.WinnerTag) = (CustomLeagueStatus.Finished, MpCustomLeagueTeamStats.Rank(league.GetStats())[0].GamerTag);
        (league.IsDayOpen, league.Since) = (false, since);
    }

    /// <summary>With names and emblems.</summary>
    public MpCustomLeagueTeamStats Describe(MpCustomLeagueTeamStats stats)
    {
        if (GameAssets.Get<StreetLeagues>().FindClub(stats.GamerTag) is { } club)
        {
            (stats.TeamCity, stats.TeamName, stats.TeamLogo, stats.TeamColor) = (club.City, club.Name, club.Logo, club.Color);
            return stats;
        }

        StudioUser user = stats.GamerTag == ownTag ? StudioWorld.Describe(account, visitor) : coaches.Get(stats.GamerTag).Person.ToUser();
        (stats.TeamCity, stats.TeamName, stats.TeamLogo, stats.TeamColor) = (user.TeamCity ?? "", user.TeamName ?? "", user.TeamLogo ?? "", user.TeamColor ?? "");
        stats.CoachName = user.Name;
        return stats;
    }

    /// <summary>A team as it played in a week; that of a computer's club is always the same.</summary>
    /// <exception cref="StudioRefusal">It is the player's, who has never sent one.</exception>
    public BasketballTeam CreateTeam(string tag, int week)
    {
        if (tag == ownTag)
        {
            return TravelingTeam.Of(JsonConverter.FromJson<BasketballTeam>(LineupDesk.FindTeam(account) ?? throw new StudioRefusal("studio_refused_no_lineup"))!);
        }

        if (GameAssets.Get<StreetLeagues>().FindClub(tag) is { } club)
        {
            return CreateTeam(club);
        }

        return coaches.CreateTeam(coaches.Get(tag), account, week);
    }

    public static BasketballTeam CreateTeam(StreetLeagues.Club club) => CoachTeams.Create(club.Tag, new TeamAvatar(club.City, club.Name, club.Color, club.Logo), club.Strength, 0);

    private StreetLeague Add(MpCustomLeague info)
    {
        if (LineupDesk.FindTeam(account) is null)
        {
            throw new StudioRefusal("studio_refused_no_lineup");
        }

        if (Record.Leagues.Count >= LeagueRecord.Most)
        {
            StreetLeague oldest = Record.Leagues.FindLast(known => known.League.Status == CustomLeagueStatus.Finished) ?? throw new StudioRefusal("studio_refused_league_room");
            Record.Leagues.Remove(oldest);
            LeagueScore.DeleteAll(oldest);
        }

        StreetLeague league = new() { League = info, Number = Record.Count++ };
        Record.Leagues.Insert(0, league);
        return league;
    }

    /// <summary>Coaches whom he has played lately, and others of his strength.</summary>
    private List<string> Invite(int count, List<string> others)
    {
        List<string> invited = [.. account.Ranked.Last.Where(tag => !others.Contains(tag) && coaches.Find(tag) is not null).Take(count / 2)];
        while (invited.Count < count)
        {
            invited.Add(coaches.DrawNear(account.Ranked.Elo, coach => coaches.GetElo(coach, account), [.. invited, .. others]).GamerTag);
        }

        return invited;
    }

    private void Refresh(StreetLeague league)
    {
        MpCustomLeague info = league.League;
        if (info.Status == CustomLeagueStatus.Draft)
        {
            int arrived = Arrivals.Count(time => StudioClock.Now >= league.Since + time);
            info.PlayersTags.AddRange(league.Guests.Take(arrived).Except(info.PlayersTags).Take(info.ParticipantsCount - info.GetParticipantsCount()).ToList());
            info.Status = info.GetParticipantsCount() == info.ParticipantsCount ? CustomLeagueStatus.ReadyToStart : CustomLeagueStatus.Draft;
        }

        if (league.CalendarDay >= 0)
        {
            // A clock that was set back takes no day away, and none has to be waited for.
            int passed = StudioClock.Today - league.CalendarDay;
            league.CalendarDay = StudioClock.Today;
            for (; passed > 0 && info.Status == CustomLeagueStatus.InProgress; passed--)
            {
                EndDay(league, StudioClock.GetStart(StudioClock.Today - passed + 1));
            }
        }

        PlayOthers(league);
    }

    /// <summary>Other coaches play when they have time. Whoever does plays those of the computer, too.</summary>
    private void PlayOthers(StreetLeague league)
    {
        List<LeagueGame> open = [.. league.Today.Where(game => !game.HasBeenPlayed)];
        List<LeagueGame> due = open.FindAll(game => league.League.FindPlayer(game.ToAnswer()) is { } tag && tag != ownTag
            && StudioClock.Now >= league.Since + Math.Max(0, coaches.Get(tag).Roll("league " + league.League.LeagueId, game.Day) - 0.5) * LongestWait);
        if (due.Count > 0)
        {
            due.AddRange(open.Where(game => league.League.FindPlayer(game.ToAnswer()) is null));
            due.ForEach(game => Play(league, game));
        }
    }

    /// <summary>Teams change with the weeks, and the player's with his lineup: what was played is stored, whoever has asked for it.</summary>
    private void Play(StreetLeague league, LeagueGame game)
    {
        BasketballTeam home = CreateTeam(game.Home, StudioClock.ThisWeek), guest = CreateTeam(game.Visitor, StudioClock.ThisWeek);
        string? ownTeam = game.Home == ownTag ? JsonConverter.ToJson(home) : game.Visitor == ownTag ? JsonConverter.ToJson(guest) : null;
        BasketballGameScore score = GameWorld.Current.Random.DrawFor($"league {league.League.LeagueId} {game.Day} {game.Home}", () =>
        {
            BasketballGame match = new(home, guest, false, true) { CoachTeamId = game.Home == ownTag ? home.Id : game.Visitor == ownTag ? guest.Id : null };
            match.InitGameConfig(BasketGameConfig.GetConfigFromModifier(league.League.Modifiers), true);
            match.PlayToEnd();
            BasketballGameScore result = new();
            result.InitFromGame(match);
            return result;
        });
        game.Book(score);
        account.HasToBeStored = true;
        new LeagueScore(JsonConverter.ToJson(score), ownTeam).Save(league, game);
    }
}
