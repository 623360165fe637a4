/*
 * Runs the simulator from the command line. Help comes first, then the named commands, which
 * answer with their own exit code; anything else is parsed as options for one simulated career,
 * played year by year. Broken rules and logged errors are gathered on the way and printed at the
 * end. The career run returns 0 when there are none, 1 when there are some and 2 when the options
 * cannot be read.
 */
using System.Text.Json;
using Vexa.Sim;
using Vexa.Sim.Players;
using Vexa.Sim.Promises;
using Vexa.Sim.Variety;

if (args is ["--help" or "-h" or "help", ..])
{
    Console.WriteLine(SimOptions.Usage);
    return 0;
}

// Patterns without a slice match only the exact arguments: "years" alone runs, while "years 5"
// gives null and goes on to the option parser.
int? answered = args switch
{
    ["bench", ..] => await Benchmark.Run(),
    ["story", .. var diaryFolder] => await StoryPace.Run(diaryFolder.FirstOrDefault()),
    ["coaches", .. var careersAndCoaches] => await CoachYears.Run(careersAndCoaches),
    ["years"] => await LeagueYears.Run(),
    ["promises", .. var rooms] => await KeptPromises.Run(rooms),
    ["variety", .. var rooms] => await SeenVariety.Run(rooms),
    ["arenas"] => await ArenaYears.Run(),
    ["universities"] => await Rector.Run(),
    ["online"] => await OnlineFortnight.Run(),
    ["online", "contests"] => await ContestChecks.Run(),
    ["city"] => await CityYear.Run(),
    ["regatta", .. var club] => await RegattaYears.Run(club.FirstOrDefault()),
    ["dungeons"] => await DungeonWeeksRun.Run(),
    ["dungeons", "worth"] => DungeonWorth.Run(),
    ["skills"] => SkillEffects.Run(),
    ["skills", "years"] => await SkillYears.Run(),
    ["lives", .. var count] => await PlayerLives.Run(count.FirstOrDefault()),
    ["players", .. var fileAndSeed] => PlayerPoolCommand.Run(fileAndSeed),
    _ => null,
};
if (answered is { } code)
{
    return code;
}

SimOptions options;
try
{
    options = SimOptions.Parse(args);
}
catch (ArgumentException exception)
{
    Console.Error.WriteLine(exception.Message);
    Console.Error.WriteLine(SimOptions.Usage);
    return 2;
}

SimReport report = new(options.Seed);
List<string> errors = [];
// Set before the career is founded, so that errors logged during the founding count as well.
PlatformLog.Sink = (level, line) =>
{
    if (level == PlatformLog.Level.Error)
    {
        errors.Add(line);
    }
};
Logger.CanLog = true;

SimulatedCareer career = await SimulatedCareer.Found(options.Seed, options.SaveFolder, options.Rules, options.Sport);
// A coach from the options wins; without one, only the MY_PLAYER mode gets a player of average
// temper, and other modes run without coach lines.
career.Coach = options.Coach ?? (options.Rules.Mode == GameMode.MY_PLAYER ? new SimulatedPlayer(SimulatedPlayer.Temper.Average) : null);
for (int year = 1; year <= options.Seasons; year++)
{
    SeasonReport season = await career.PlayYear();
    report.Seasons.Add(season);
    Console.WriteLine(season.Describe(career.Sport));
    if (career.Coach is not null)
    {
        Console.WriteLine(season.DescribeCoach());
    }
}

report.Texts = career.Texts;
if (options.DiaryFile is not null)
{
    await File.WriteAllTextAsync(options.DiaryFile, Diary.Write(report.Texts));
}

if (options.ReportFile is not null)
{
    await File.WriteAllTextAsync(options.ReportFile, JsonSerializer.Serialize(report, ReportJson.Options));
}

// An error that is logged every day is reported once, but a single one is enough for exit code 1.
List<string> broken = [.. career.BrokenRules, .. errors.Distinct().Select(error => "An error was logged: " + error)];
broken.ForEach(Console.Error.WriteLine);
return broken.Count == 0 ? 0 : 1;
