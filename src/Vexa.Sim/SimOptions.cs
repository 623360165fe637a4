/*
 * Turns the command line into one record that tells a run of the simulator what to do. Parse
 * starts from the defaults, walks through the arguments two at a time as name and value, and ends
 * with a check across the options. Two kinds of change meet there: most options replace the record
 * by a copy, while those about the rules go through Set, which changes the one CareerRules object
 * that these copies share. What can't be read ends in an ArgumentException that quotes it.
 */
using System.Globalization;

namespace Vexa.Sim;

/// <summary>What the command line asks for.</summary>
public sealed record SimOptions(int Seasons, ulong Seed, string? ReportFile, string? DiaryFile, string? SaveFolder, CareerRules Rules, ISimulatedCoach? Coach, GameType Sport = GameType.Basketball)
{
    /// <summary>
    /// Parse knows just the options with two dashes. The words below them, such as bench or story,
    /// are no options to it and would end in its exception. The values in brackets behind the
    /// options have to agree with the defaults that Parse starts from, so change both together.
    /// </summary>
    public const string Usage = """
        Plays leagues without a window.
          --seasons N      how many years (1)
          --sport SPORT    basketball, baseball or football (basketball); only basketball has rules and coaches
          --mode MODE      regular, challenge, career, my_player, speedrun, jam, epic_tiers or college (regular)
          --difficulty D   regular, intermediate, hard, extreme or dynamic (regular)
          --league WHOSE   men or women (men)
          --injuries HOW   none, days or months (none)
          --coach COACH    keen plays every match, takes every reward and spends what he earns, ambitious trades for the
                           players who win games, tour does what the tour and the assistant say, thrifty too, but never spends
                           a point, absent lets the days pass; shows what he wins, and his training points
          --seed S         the chance of the whole run (1)
          --report FILE    writes everything that happened as JSON
          --diary FILE     writes all that the coach could read as plain text, day by day
          --saves DIR      saves the career after every day, as the game does
        bench              measures what has to be fast
        story DIR          shows in which chapter of the storyline each year of a few careers ends, and writes their
                           diaries (DIR may be left out)
        coaches N          lives ten years in N careers (40) as tour, as thrifty and as ambitious: who wins how much?
                           Names behind N keep it to them
        years              compares the league of year 1 with that of year 10
        promises ROOMS     asks the game what it would tell a coach, and compares that with what comes; whoever changes a
                           rule runs it (ROOMS may be left out)
        variety ROOMS      lives careers and shows what nearly always comes, and what never does: moods, words, events, finds;
                           whoever adds a kind of something runs it (ROOMS may be left out)
        arenas             lives twenty years with a careful, a careless and an absent keeper of the arena
        skills             plays a team with each badge against itself without it, and shows what the badge does
        skills years       lives ten years with a coach who teaches his players skills
        universities       runs 24 universities for six years: who keeps his office?
        online             plays online for a fortnight, little and much a day, and shows what it brings beside a season
        online contests    pulls at ropes, changes careers, climbs to the top: are the contests between coaches fair?
        dungeons           goes down into five dungeons a week for half a year, and shows in which week each is first won
        dungeons worth     shows what ten points of each skill bring there, and what each whistle changes
        city               lives two years of a street club, for three habits of playing, and shows how it grows
        regatta CLUB       sails for two years with a club that is trained little, regularly and with everything (CLUB, an id
                           of JourneyClubs.json, may be left out)
        lives N            lives N careers as one player, keen, average and lazy, from draft night to retirement (100)
        players FILE SEED  invents the shipped players anew (SEED may be left out)
        """;

    /// <summary>Reads the arguments; an unknown or half one fails with what is wrong.</summary>
    public static SimOptions Parse(string[] arguments)
    {
        // One season, seed 1, no files and no coach; the sport is left to the record's own
        // default, basketball. The CareerRules have to be new for each call, because Set writes
        // into them.
        SimOptions options = new(1, 1, null, null, null, new CareerRules(), null);
        for (int i = 0; i < arguments.Length; i += 2)
        {
            // An odd number of arguments fails here at the last name: "--seed" alone has nothing
            // at index 1. Whatever follows a name is taken as its value, even if it begins with
            // two dashes itself.
            string value = i + 1 < arguments.Length ? arguments[i + 1] : throw new ArgumentException($"{arguments[i]} needs a value.");
            // A guard that says no lets its option fall through to the last arm, so "--seasons 0"
            // fails with the same message as an unknown name. Enum.TryParse also accepts numbers,
            // which is why IsDefined, or the list of simulated sports, has to confirm the result.
            // Sports, modes and difficulties may be written in any case, the other words just as
            // they stand here. An option given twice keeps its last value.
            options = arguments[i] switch
            {
                "--seasons" when int.TryParse(value, CultureInfo.InvariantCulture, out int seasons) && seasons > 0 => options with { Seasons = seasons },
                "--seed" when ulong.TryParse(value, CultureInfo.InvariantCulture, out ulong seed) => options with { Seed = seed },
                "--sport" when Enum.TryParse(value, true, out GameType sport) && SimulatedSport.All.Any(known => known.Type == sport) => options with { Sport = sport },
                "--mode" when Enum.TryParse(value, true, out GameMode mode) && Enum.IsDefined(mode) => options.Set(rules => rules.Mode = mode),
                "--difficulty" when Enum.TryParse(value, true, out ConfigurationDifficulty difficulty) && Enum.IsDefined(difficulty) => options.Set(rules => rules.Difficulty = difficulty),
                "--league" when value is "men" or "women" => options.Set(rules => rules.IsWomenLeague = value == "women"),
                "--injuries" when value is "none" or "days" or "months" => options.Set(rules =>
                    (rules.AreInjuriesEnabled, rules.AreHardInjuriesEnabled) = (value != "none", value == "months")),
                "--coach" when value == "keen" => options with { Coach = new KeenCoach() },
                "--coach" when value == "ambitious" => options with { Coach = new AmbitiousCoach() },
                "--coach" when value == "tour" => options with { Coach = new TourCoach(spendsPoints: true) },
                "--coach" when value == "thrifty" => options with { Coach = new TourCoach(spendsPoints: false) },
                "--coach" when value == "absent" => options with { Coach = new AbsentCoach() },
                "--report" => options with { ReportFile = value },
                "--diary" => options with { DiaryFile = value },
                "--saves" => options with { SaveFolder = value },
                _ => throw new ArgumentException($"\"{arguments[i]} {value}\" can't be understood."),
            };
        }

        // Compares values, not what was typed: "--sport baseball --mode regular" passes, "--sport
        // baseball --coach keen" doesn't. A new rule that only basketball knows has to be added to
        // this pattern, or other sports would accept it without a word.
        bool asksForBasketball = options is not
        {
            // Hard injuries needn't be listed: "--injuries months" switches on both flags, so the
            // one for injuries already tells.
            Coach: null,
            Rules: { Mode: GameMode.REGULAR, Difficulty: ConfigurationDifficulty.REGULAR, IsWomenLeague: false, AreInjuriesEnabled: false },
        };
        // Stands behind the loop so that the order of the options doesn't matter: the sport may
        // come before or after the rules.
        return options.Sport != GameType.Basketball && asksForBasketball
            ? throw new ArgumentException($"Rules and coaches are basketball's: {options.Sport} is played as it comes.")
            : options;
    }

    /// <summary>
    /// Gives back the same record after changing its rules in place, so that it fits into the
    /// switch beside the arms that copy. A copy made by "with" keeps the reference to the rules,
    /// and so later options don't lose the change.
    /// </summary>
    private SimOptions Set(Action<CareerRules> change)
    {
        change(Rules);
        return this;
    }
}
