using System.Diagnostics;

namespace Vexa.Sim;

/// <summary>
/// A career whose coach is replaced by the computer. It lives its years through the same steps that the game takes.
/// </summary>
public sealed class SimulatedCareer
{
    private readonly GameWorld world;
    private readonly PassingClock clock;
    private readonly PointsLedger points = new();
    private readonly TextRecorder texts = new();

    private SimulatedCareer(SimulatedSport sport, ulong seed, string saveFolder)
    {
        Sport = sport;
        clock = new PassingClock();
        world = new GameWorld(saveFolder, seed, clock);
    }

    public SimulatedSport Sport { get; }

    public List<string> BrokenRules { get; } = [];

    /// <summary>Who leads the club in the computer's place, if anybody.</summary>
    public ISimulatedCoach? Coach { get; set; }

    /// <summary>All that was written since the founding.</summary>
    public List<TextReport> Texts => texts.Texts;

    private static Season Season => Career.Season ?? throw new InvalidOperationException("The career has no season.");

    /// <summary>Founds a league of thirty clubs around a team in Seattle. Without a folder nothing reaches the disk.</summary>
    public static Task<SimulatedCareer> Found(ulong seed, string? saveFolder, GameMode mode = GameMode.REGULAR, GameType type = GameType.Basketball) =>
        Found(seed, saveFolder, new CareerRules { Mode = mode }, type);

    /// <param name="seed">The chance of the whole career.</param>
    /// <param name="saveFolder">Without one nothing reaches the disk.</param>
    /// <param name="rules">The career's.</param>
    /// <param name="type">Its sport.</param>
    /// <param name="isAnywhere">The team plays in a city drawn by lot, not in Seattle.</param>
    public static async Task<SimulatedCareer> Found(ulong seed, string? saveFolder, CareerRules rules, GameType type = GameType.Basketball, bool isAnywhere = false)
    {
        SimulatedCareer career = new(SimulatedSport.Of(type), seed, saveFolder ?? "");
        using IDisposable entered = career.world.Enter();
        DataContainer container = DataContainer.Instance;
        container.AnalyticsSender = career.points;
        if (saveFolder is null)
        {
            container.DataSaver = new MemorySaver();
        }

        container.Open(type);
        container.AddNewSave();
        List<City> cities = container.GetTeamData().ListCities;
        Check(await career.Sport.Found(isAnywhere ? cities.Sample()! : cities.First(city => city.Name == "Seattle"), "Dana Whitlock", rules));
        Season.IsCoachReplaced = true;
        return career;
    }

    /// <summary>Does something else than playing the season, at the player's own pace.</summary>
    public async Task Live(Func<PassingClock, Task> life)
    {
        using IDisposable entered = world.Enter();
        await life(clock);
        if (world.SaveRoot.Length > 0)
        {
            SaveManager.WriteWaiting();
        }
    }

    /// <summary>Plays from the first day of a year to the first day of the next, the preseason included.</summary>
    /// <param name="visitor">Has a look at the career when the last game is over.</param>
    public async Task<SeasonReport> PlayYear(Action? visitor = null)
    {
        using IDisposable entered = world.Enter();
        Stopwatch watch = Stopwatch.StartNew();
        int year = DataContainer.Instance.GetPlayer()!.SeasonsCount;
        LeagueRules rules = new(year, Sport, Sport.GetForm(Season));
        YearRecorder recorder = new(Sport, new SeasonReport(year), texts, rules);
        rules.CheckOpeningDay(Season);
        while (!Season.IsSeasonComplete())
        {
            await PlayDay(recorder);
        }

        visitor?.Invoke();
        recorder.CloseSeason(Season);
        rules.CheckFinishedSeason(Season, recorder.Report);
        rules.CheckNews(Texts);
        Check(await SeasonClosing.Close(Season, Sport.ChooseFuture(Season, Coach)));
        recorder.RecordSummer(Season);
        while (Season.IsOffseason && Season.OffseasonDay < GameConsts.OffseasonMinDays)
        {
            if (Season is BasketballSeason summer)
            {
                Coach?.SpendSummerDay(summer);
            }

            Check(await Offseason.AdvanceDay(Season));
            recorder.RecordSummer(Season);
        }

        Check(await Offseason.StartPreseason(Season));
        while (Season.IsPreseason)
        {
            await PlayDay(recorder);
        }

        rules.CheckNewYear(Season, recorder.Report);
        BrokenRules.AddRange(rules.Broken);
        recorder.Report.Points = points.Close();
        recorder.Report.ElapsedMs = watch.ElapsedMilliseconds;
        return recorder.Report;
    }

    /// <summary>Lets somebody look round in the career's own world.</summary>
    public void Use(Action visitor)
    {
        using IDisposable entered = world.Enter();
        visitor();
    }

    private async Task PlayDay(YearRecorder recorder)
    {
        if (Season.CurrentDay == Sport.DraftOpeningDay && !Season.IsPreseason)
        {
            // The prospects are only talked about once the coach has had a look at them.
            await DraftRoom.Open(Season);
        }

        if (Season.IsDraftOpen && !Season.IsPreseason)
        {
            DraftRoom room = await DraftRoom.Open(Season);
            Check(await room.PlayToEnd());
            recorder.RecordDraft(Season, room);
        }

        if (Season is BasketballSeason { Mode.BendsRules: true } season)
        {
            await JamCoach.Visit(season);
        }

        recorder.BeginDay(Season);
        await Sport.BeginDay(Season, Coach);
        recorder.MeetLeague(Season);
        Check(await DayClosing.Close(Season));
        await Sport.EndDay(Season, Coach);
        clock.PassGameDay();
        recorder.EndDay(Season);
    }

    private static void Check(ClosedSeason closed) => Check(closed.Outcome);

    private static void Check(CareerStepResult result)
    {
        if (result.Failure is not null)
        {
            throw new InvalidOperationException("The career could not go on: " + result.Failure.Message, result.Failure);
        }
    }
}
