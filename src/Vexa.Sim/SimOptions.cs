using System.Globalization;

namespace Vexa.Sim;

/// <summary>What the command line asks for.</summary>
public sealed record SimOptions(int Seasons, ulong Seed, string? ReportFile, string? DiaryFile, string? SaveFolder, GameMode Mode, bool IsCoachKeen)
{
    public const string Usage = """
        Plays leagues without a window.
          --seasons N      how many years (1)
          --mode MODE      regular, challenge, career, my_player, speedrun, jam, epic_tiers or college (regular)
          --coach keen     a coach who plays every match, takes every reward and spends what he earns; shows his points
          --seed S         the chance of the whole run (1)
          --report FILE    writes everything that happened as JSON
          --diary FILE     writes all that the coach could read as plain text, day by day
          --saves DIR      saves the career after every day, as the game does
        bench              measures what has to be fast
        story DIR          shows in which chapter of the storyline each year of a few careers ends, and writes their
                           diaries (DIR may be left out)
        skills             plays a team with each badge against itself without it, and shows what the badge does
        skills years       lives ten years with a coach who teaches his players skills
        players FILE SEED  invents the shipped players anew (SEED may be left out)
        """;

    /// <summary>Reads the arguments; an unknown or half one fails with what is wrong.</summary>
    public static SimOptions Parse(string[] arguments)
    {
        SimOptions options = new(1, 1, null, null, null, GameMode.REGULAR, false);
        for (int i = 0; i < arguments.Length; i += 2)
        {
            string value = i + 1 < arguments.Length ? arguments[i + 1] : throw new ArgumentException($"{arguments[i]} needs a value.");
            options = arguments[i] switch
            {
                "--seasons" when int.TryParse(value, CultureInfo.InvariantCulture, out int seasons) && seasons > 0 => options with { Seasons = seasons },
                "--seed" when ulong.TryParse(value, CultureInfo.InvariantCulture, out ulong seed) => options with { Seed = seed },
                "--mode" when Enum.TryParse(value, true, out GameMode mode) && Enum.IsDefined(mode) => options with { Mode = mode },
                "--coach" when value == "keen" => options with { IsCoachKeen = true },
                "--report" => options with { ReportFile = value },
                "--diary" => options with { DiaryFile = value },
                "--saves" => options with { SaveFolder = value },
                _ => throw new ArgumentException($"\"{arguments[i]} {value}\" can't be understood."),
            };
        }

        return options;
    }
}
