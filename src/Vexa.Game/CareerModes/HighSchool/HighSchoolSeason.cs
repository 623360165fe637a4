/*
 * Runs the league of the coach's school on top of the cup it inherits from. GenerateTeams creates
 * the schools and their rosters, DrawSchedule pairs them for each day before the semifinals, and
 * FillTeams tops up thin rosters before the cup is prepared and before a day is played. Playing a
 * day earns the coach's school training points, and the end of the cup brings a title and a
 * newspaper. A student is made in two halves, a BasketballPlayer for the floor and a
 * HighSchoolPlayer with the detailed ratings, joined by PlayerId; the second half is kept for the
 * coach's school and for free agents.
 */
using System.Globalization;

namespace Vexa.Game.CareerModes;

/// <summary>The year of the coach's high school, played as a cup: one day for each of the professionals', then semifinals and a final.</summary>
[SavedRecord]
public partial class HighSchoolSeason : BasketWorldCup
{
    private const int RosterSize = 12;
    private const int LeastPlayers = 10;
    private const int PositionsCount = 5;
    private const int FirstYearAge = 16;
    private const int LastYearAge = 18;
    private const int FirstDayMorale = 80;

    public string? CoachTeamId;
    public CoachHighSchoolTeam? CoachHighSchoolTeam;
    public List<BasketballPlayer> ListFreeAgents = [];
    /// <summary>
    /// GenerateFreeAgents fills and clears this together with ListFreeAgents, in the same order, so
    /// an index means the same player in both.
    /// </summary>
    public List<HighSchoolPlayer> ListFreeAgentsHighSchoolData = [];

    /// <summary>Graduates who wait for a draft class.</summary>
    public List<BasketballPlayer> ListPlayersGoingToUniversity = [];

    /// <summary>The newspaper of the last finished year.</summary>
    public string? SeasonEndResultTitle;

    public string? SeasonEndResultText;
    public string? SeasonEndMiscNewsTitle;
    public string? SeasonEndMiscNewsText;

    private static HighSchoolMetadatas Metadatas => HighSchoolEngine.GetInstance().HighSchoolMetadatas;

    private static List<string> LastNames => DataContainer.Instance.GetListLastNames();

    public BasketballTeam? CoachTeam => GetTeamById(CoachTeamId);

    public override bool IsWorldCup() => false;

    /// <summary>
    /// Gives null when T is not a type that the coach's team has, as well as when there is no such
    /// team.
    /// </summary>
    public override T? GetCoachTeam<T>() where T : class => CoachTeam as T;

    /// <summary>Only the world cup's champion is announced to the league.</summary>
    public override void SendEndOfCupMessages<T>(T? championTeam) where T : class
    {
    }

    public override void GenerateTeams<T>(T season, ScoutingMetadata scoutingMetadata)
    {
        BasketballTeam coachTeam = CreateTeam(Metadatas.CoachTeamCity);
        // The id and the school's record must be set before rosters are filled, because
        // AddStudents uses both to keep the ratings of the coach's students.
        CoachTeamId = coachTeam.Id;
        CoachHighSchoolTeam = new CoachHighSchoolTeam { TeamId = coachTeam.Id };
        CoachHighSchoolTeam.AddTrainingPoints(Metadatas.StartingTrainingPoints);
        (coachTeam.MainOffenseStrategy, coachTeam.SecondaryOffenseStrategy, coachTeam.MainDefenseStrategy, coachTeam.SecondaryDefenseStrategy) = (0, 0, 0, 0);
        List<string> cities = [.. Metadatas.ListCities];
        cities.Shuffle();
        // LeagueSize counts the coach's school, so 8 means seven other cities. A shorter list of
        // cities gives a smaller league.
        foreach (string city in cities.Take(Metadatas.LeagueSize - 1))
        {
            CreateTeam(city);
        }

        foreach (BasketballTeam team in ListTeams)
        {
            AddStudents(team, RosterSize, areScrubs: false);
            if (team != coachTeam)
            {
                // The coach's team keeps the strategies set to 0 above; the others pick their own
                // once they have players.
                team.ChangeStrategy();
            }
        }
    }

    /// <summary>Everybody against somebody each day; who meets whom is drawn.</summary>
    protected override IEnumerable<(int Home, int Visitor)[]> DrawSchedule()
    {
        List<string> teamIds = GetListTeamIds();
        // One schedule serves the whole season, so it is created outside the loop. It deals in
        // team ids, which are turned back into positions in teamIds for the caller.
        FairSchedule schedule = new(teamIds);
        for (int day = 0; day < Metadatas.SeasonLength; day++)
        {
            yield return [.. schedule.DrawRound().Select(game => (teamIds.IndexOf(game.Home), teamIds.IndexOf(game.Visitor)))];
        }
    }

    public override void PrepareTeamForCup()
    {
        FillTeams();
        base.PrepareTeamForCup();
    }

    public override void GenerateCurrentDayGames()
    {
        FillTeams();
        // Found before the day is played, while it is still the current one; the score is read
        // from the same object afterwards.
        BasketballGameScore? own = FindCoachsGame();
        base.GenerateCurrentDayGames();
        if (own is not null && CoachHighSchoolTeam is not null)
        {
            // Paid for a defeat, too. With 10 points per game and 2 per coaching point, a coaching
            // budget of 3 brings 10 + 3 * 2 = 16.
            CoachHighSchoolTeam.AddTrainingPoints(Metadatas.TrainingPointsPerGame + (CoachHighSchoolTeam.BudgetCoaching * Metadatas.TrainingPointsPerGameAndCoaching));
            bool isHome = own.HomeTeamId == CoachTeamId;
            // True when the side that won is the coach's. Away at 60-72, the home side has not won
            // and the coach is not at home, so false equals false and the bonus is paid.
            if (own.GetHomeTeamScore() > own.GetVisitorTeamScore() == isHome)
            {
                CoachHighSchoolTeam.AddTrainingPoints(Metadatas.TrainingPointsPerWinBonus);
            }
        }
    }

    public override void FinishWorldCup<T>(Season season)
    {
        // The base class goes first, since the title and the newspaper both depend on
        // ChampionTeamId. The title has to be given now, because SettleCoachYear counts the titles
        // at the restart.
        base.FinishWorldCup<T>(season);
        GetTeamById(ChampionTeamId)?.AddAwardTitle(SportsTeam.AwardLeagueChampion);
        PrintNewspaper();
    }

    /// <summary>The coach's game of the current day; nothing when his team is out, or the year over.</summary>
    public BasketballGameScore? FindCoachsGame() => GetCurrentGameDay<BasketballGameDay>()?.GetGameScoreByTeamId(CoachTeamId);

    /// <summary>Players who can be hired this year; scouting finds more of them.</summary>
    public void GenerateFreeAgents(int scoutingBudget)
    {
        // Last year's offers go, hired or not, and both lists are emptied together to stay in
        // step.
        ListFreeAgents.Clear();
        ListFreeAgentsHighSchoolData.Clear();
        List<string> names = ListFreeNames();
        for (int i = 0; i < scoutingBudget + Metadatas.FreeAgentsPlayersCount; i++)
        {
            HighSchoolPlayer talent = new(isScrub: false);
            ListFreeAgents.Add(CreatePlayer(talent, Surnames.Draw(names, ListFreeAgents), RandomExtension.NextInt(0, PositionsCount - 1)));
            ListFreeAgentsHighSchoolData.Add(talent);
        }
    }

    /// <summary>Free agents who can still come this year.</summary>
    public int CountFreeSpots() =>
        CoachHighSchoolTeam is { HasDecidedTheBudget: true } team ? Math.Min(team.RemainingHirableFreeAgents, ListFreeAgents.Count) : 0;

    /// <summary>Nobody plays with fewer than ten: whoever has time in his last year comes along.</summary>
    public void FillTeams()
    {
        foreach (BasketballTeam team in ListTeams.Where(team => team.ListPlayers.Count < LeastPlayers))
        {
            // A team of seven gets three weaker students, which brings it to exactly ten.
            AddStudents(team, LeastPlayers - team.ListPlayers.Count, areScrubs: true);
        }
    }

    private static SeasonConfig? Config => BasketballDataContainer.Instance.GetSeason()?.GetSeasonConfig();

    /// <summary>
    /// Builds the player for the floor from a talent whose ratings are already rolled. The last
    /// step works both ways: it sets his rates from the talent and writes his id into it, and
    /// without that id the record could not be found again.
    /// </summary>
    private static BasketballPlayer CreatePlayer(HighSchoolPlayer talent, string name, int position)
    {
        BasketballPlayer player = BasketballPlayer.GeneratePlayer(name, position, SportsPlayer.PlayerLevelNormal, 0);
        player.ResetAllCareerStatsForMyPlayer();
        player.Age = RandomExtension.NextInt(FirstYearAge, LastYearAge);
        player.CurrentContract = new SportsContract();
        player.ChangeMorale(FirstDayMorale);
        if (Config?.IsWomenLeague == true)
        {
            player.Gender = SportsPlayer.GenderFemale;
        }

        talent.UpdateSportsPlayerFromRatings(player);
        return player;
    }

    /// <summary>Some of them will be professionals, and shouldn't be taken for others there.</summary>
    private List<string> ListFreeNames()
    {
        List<string> free = Surnames.ListFree(
            LastNames,
            [.. ListTeams.SelectMany(team => team.ListPlayers), .. ListPlayersGoingToUniversity, .. BasketballDataContainer.Instance.GetSeason()?.GetAllListPlayers() ?? []]);
        // When every surname is taken, all of them are allowed again: a repeated name is better
        // than none to draw from.
        return free.Count > 0 ? free : LastNames;
    }

    private void AddStudents(BasketballTeam team, int count, bool areScrubs, int? age = null)
    {
        List<string> names = ListFreeNames();
        for (int i = 0; i < count; i++)
        {
            HighSchoolPlayer talent = new(areScrubs);
            // Positions go round from 0 to 4, so twelve students give three each for 0 and 1 and
            // two each for the rest.
            BasketballPlayer player = CreatePlayer(talent, Surnames.Draw(names, team.ListPlayers), i % PositionsCount);
            // Scrubs are 18 whatever age was asked for; for others, no given age keeps the one
            // from 16 to 18 that CreatePlayer drew.
            player.Age = areScrubs ? LastYearAge : age ?? player.Age;
            team.AddNewPlayer(player);
            // Other schools don't keep the detailed ratings: there the talent has done its work
            // once the player's rates are set.
            if (team.Id == CoachTeamId)
            {
                CoachHighSchoolTeam?.ListPlayers.Add(talent);
            }
        }

        team.OrganizePositions();
    }

    private BasketballTeam CreateTeam(string city)
    {
        TeamData data = DataContainer.Instance.GetTeamData();
        HashSet<string> professionals = [.. BasketballDataContainer.Instance.GetSeason()?.ListTeams.Select(team => team.Name) ?? []];
        // Names already in this league are out. Each new team joins ListTeams below, so the next
        // call sees its name as taken.
        List<TeamName> names = data.ListTeamNames.FindAll(free => free.IsSelectableByAi && ListTeams.TrueForAll(team => team.Name != free.Name));
        // A name that no professional club bears is preferred; failing that, one of theirs will
        // do, and with none left the name stays empty.
        TeamName? name = names.FindAll(free => !professionals.Contains(free.Name)).Sample() ?? names.Sample();
        // Colour codes may come with or without their sign: trimming it and adding one gives a
        // single "#" either way.
        BasketballTeam team = new(city, name?.Name ?? "", "#" + (data.ListColors.Sample()?.Code ?? "0A8F8F").TrimStart('#'))
        {
            Id = RandomExtension.GenerateShortId(),
            Logo = name?.Logo ?? "",
            CoachName = LastNames.Sample() ?? "",
        };
        ListTeams.Add(team);
        return team;
    }

    private void PrintNewspaper()
    {
        // Being champion is asked first, so a champion who also played the semifinals gets the
        // champion's title and text.
        bool isChampion = ChampionTeamId == CoachTeamId;
        bool wasClose = ListFirstRoundPlayoffs.Contains(CoachTeamId ?? "");
        (SeasonEndResultTitle, SeasonEndResultText) = (
            Write(isChampion ? Metadatas.NewspaperListChampionTitles : wasClose ? Metadatas.NewspaperListPlayoffsTitles : Metadatas.NewspaperListRegularTitles),
            Write(isChampion ? Metadatas.NewspaperListChampionTexts : wasClose ? Metadatas.NewspaperListPlayoffsTexts : Metadatas.NewspaperListRegularTexts));

        // Each of the town's news has its title.
        string news = ToldTexts.GetInstance().Draw(Metadatas.NewspaperListMiscNewsTexts);
        // Titles and texts are paired by position, so both lists need the same order and a title
        // for each text. The lookup needs the text as drawn, before Finish replaces its
        // placeholders.
        SeasonEndMiscNewsTitle = Finish(Metadatas.NewspaperListMiscNewsTitles[Metadatas.NewspaperListMiscNewsTexts.IndexOf(news)]);
        SeasonEndMiscNewsText = Finish(news);
    }

    private string Write(List<string> templates) => Finish(ToldTexts.GetInstance().Draw(templates));

    /// <summary>
    /// Fills in the placeholders of a template, with a record such as "12-4", or "0-0" when there
    /// is none. Without a coach's team the text comes back as it was.
    /// </summary>
    private string Finish(string text)
    {
        SportsTeamStats? record = GetTeamStatsById(CoachTeamId);
        BasketballTeam? team = CoachTeam;
        return team is null ? text : Career.Texts.ReplaceAllProceduralText(
            text
                .PutName("RECORD", string.Create(CultureInfo.InvariantCulture, $"{record?.Wins ?? 0}-{record?.Loses ?? 0}"))
                .PutName("TROPHY", Metadatas.TrophyName)
                .PutCoach("COACH", team)
                .PutTeam("NAME", team),
            '|');
    }
}
