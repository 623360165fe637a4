/*
 * Runs a fixed series of timings and prints each beside its goal. Small steps come first; then a
 * career is founded and played for three years, so that trades, saves and a whole year are
 * measured on a league with a past. Measure repeats an action and returns milliseconds per run,
 * while a new league and the whole year are timed once with a stopwatch. The goals are only text:
 * none is compared, and Run returns 0 however slow it was.
 */
using System.Diagnostics;
using System.Globalization;

namespace Vexa.Sim;

/// <summary>Measures what players would feel if it were slow, and prints each figure beside its goal.</summary>
public static class Benchmark
{
    public static async Task<int> Run()
    {
        Logger.CanLog = false;
        GameWorld world = new("", 1);
        using IDisposable entered = world.Enter();
        DataContainer.Instance.DataSaver = new MemorySaver();
        // One run is a thousand draws, so 0.012 ms a run means 12 ns a draw, and the factor 1e3
        // turns the one number into the other.
        Report("a random draw", "12 ns", Measure(DrawThousandTimes, 20_000) * 1e3, "ns");
        Report("a text with every kind of choice", "50 µs", Measure(ExpandText, 50_000) * 1e3, "µs");

        SimulatedCareer career = await SimulatedCareer.Found(1, null);
        Stopwatch watch = Stopwatch.StartNew();
        // The founding above has warmed the code up and gives the career used below. This second
        // league is only timed and then dropped.
        await SimulatedCareer.Found(2, null);
        Report("a new league of 30 teams", "1 s", watch.Elapsed.TotalMilliseconds, "ms");

        for (int year = 1; year <= 3; year++)
        {
            await career.PlayYear();
        }

        MeasureMatch();
        career.Use(() =>
        {
            BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
            MeasureTradeSearch(season);
            MeasureSaves(season);
        });
        watch.Restart();
        SeasonReport report = await career.PlayYear();
        Report($"a whole year without saving, {report.Games.Count} matches", "2 s", watch.Elapsed.TotalMilliseconds, "ms");
        return 0;
    }

    private static void ExpandText() => Career.Texts.ReplaceAllProceduralText(
        "GREETINGS, coach! {Did you see|Have you heard about} the [syn:wild] SPORTS game in RCITY? My RELATIVE, a JOB, says the RTEAM {were robbed|had it coming}.", '|');

    private static void DrawThousandTimes()
    {
        // A single draw is so short that calling the delegate would weigh too much in the figure.
        for (int i = 0; i < 1000; i++)
        {
            RandomExtension.RollD100();
        }
    }

    private static void MeasureMatch()
    {
        List<string> names = DataContainer.Instance.GetListLastNames();
        BasketballTeam home = new("Seattle", "Breakers", "#0A8F8F");
        BasketballTeam visitor = new("Portland", "Ironwoods", "#8E2B3E");
        home.GenerateTeam(false, names, null, false, null);
        visitor.GenerateTeam(false, names, null, false, null);
        // Both teams are made beforehand and serve in each run, so the figure holds only the
        // match.
        double milliseconds = Measure(() => Play(home, visitor), 3000);
        Report("a match between two computer teams", "0.5 ms", milliseconds, "ms");
    }

    private static void MeasureTradeSearch(BasketballSeason season)
    {
        BasketballTeam team = season.ListTeams[0];
        BasketballPlayer player = team.GetBestPlayer() ?? throw new InvalidOperationException("The team is empty.");
        // Measure takes a plain Action, so the search is waited for inside it; otherwise a run
        // could end before the search does.
        double milliseconds = Measure(() => BasketballTrader.TradeAroundGivenPlayer(null, team, player, season, 5).GetAwaiter().GetResult(), 50);
        Report("a search for trades around a player", "100 ms", milliseconds, "ms");
    }

    private static void MeasureSaves(BasketballSeason season)
    {
        BasketballGameDay day = new();
        // Pairs neighbours, 30 teams into 15 games. The number of teams has to be even, or i + 1
        // runs past the list.
        for (int i = 0; i < season.ListTeams.Count; i += 2)
        {
            BasketballGameScore score = new();
            score.InitFromGame(Play(season.ListTeams[i], season.ListTeams[i + 1]));
            day.AddGameScore(score);
        }

        MeasureSave("the season", "10 ms", season);
        MeasureSave("a game day", "2 ms", day);
        MeasureSave("a live match", "4 ms", Play(season.ListTeams[0], season.ListTeams[1]));
    }

    private static void MeasureSave(string what, string goal, object record)
    {
        // Encoded once outside the timing, for the size and as the input that each decoding reads.
        byte[] stream = NrbfWriter.Encode(record);
        Report($"encoding {what}, {stream.Length / 1024} KB", goal, Measure(() => NrbfWriter.Encode(record), 300), "ms");
        Report($"decoding {what}", goal, Measure(() => NrbfReader.Decode(stream), 300), "ms");
    }

    private static BasketballGame Play(BasketballTeam home, BasketballTeam visitor)
    {
        BasketballGame game = new(home, visitor, false, false);
        game.PlayToEnd();
        return game;
    }

    /// <summary>Milliseconds of one run, after a warm-up.</summary>
    private static double Measure(Action action, int times)
    {
        // A fifth on top, untimed: 300 runs are preceded by 60, fewer than 5 by none. This keeps
        // most of the JIT compilation and first-time loading out of the average.
        for (int i = 0; i < times / 5; i++)
        {
            action();
        }

        Stopwatch watch = Stopwatch.StartNew();
        for (int i = 0; i < times; i++)
        {
            action();
        }

        return watch.Elapsed.TotalMilliseconds / times;
    }

    /// <summary>
    /// The invariant culture prints a decimal point on each machine, so results from different ones
    /// can be compared line by line.
    /// </summary>
    private static void Report(string what, string goal, double value, string unit) =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{what,-52} {value,9:0.00} {unit}   (goal: under {goal})"));
}
