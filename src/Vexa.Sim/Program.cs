using System.Text.Json;
using Vexa.Sim;
using Vexa.Sim.Players;

if (args is ["bench", ..])
{
    await Benchmark.Run();
    return 0;
}

if (args is ["story", .. string[] diaryFolder])
{
    return await StoryPace.Run(diaryFolder.FirstOrDefault());
}

if (args is ["coaches", .. string[] coachesArguments])
{
    return await CoachYears.Run(coachesArguments);
}

if (args is ["years"])
{
    return await LeagueYears.Run();
}

if (args is ["arenas"])
{
    return await ArenaYears.Run();
}

if (args is ["universities"])
{
    return await Rector.Run();
}

if (args is ["online"])
{
    return await OnlineFortnight.Run();
}

if (args is ["online", "contests"])
{
    return await ContestChecks.Run();
}

if (args is ["city"])
{
    return await CityYear.Run();
}

if (args is ["regatta"])
{
    return await RegattaYears.Run();
}

if (args is ["dungeons"])
{
    return await DungeonWeeksRun.Run();
}

if (args is ["dungeons", "worth"])
{
    return DungeonWorth.Run();
}

if (args is ["skills"])
{
    return SkillEffects.Run();
}

if (args is ["skills", "years"])
{
    return await SkillYears.Run();
}

if (args is ["lives", .. string[] livesArguments])
{
    return await PlayerLives.Run(livesArguments.FirstOrDefault());
}

if (args is ["players", .. string[] playersArguments])
{
    return PlayerPoolCommand.Run(playersArguments);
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
PlatformLog.Sink = (level, line) =>
{
    if (level == PlatformLog.Level.Error)
    {
        errors.Add(line);
    }
};
Logger.CanLog = true;

SimulatedCareer career = await SimulatedCareer.Found(options.Seed, options.SaveFolder, options.Rules, options.Sport);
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

List<string> broken = [.. career.BrokenRules, .. errors.Distinct().Select(error => "An error was logged: " + error)];
broken.ForEach(Console.Error.WriteLine);
return broken.Count == 0 ? 0 : 1;
