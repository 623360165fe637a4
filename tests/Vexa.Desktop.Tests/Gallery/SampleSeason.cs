/*
 * Plays the stored career forward to day 43 and gives the gallery pages a common season, coached
 * team and standings. Reach has to run before Season is read, since until then the property holds
 * an empty season. It calls PlayDay until the day is reached, then sets the players' condition and
 * stores the coach's notes and colours.
 */
namespace Vexa.Desktop.Tests.Gallery;

/// <summary>The sample career in the middle of its first season.</summary>
internal static class SampleSeason
{
    private const int Day = 43;

    public static BasketballSeason Season { get; private set; } = new();

    /// <summary>
    /// Looks the team up anew on each read, through the season and the player's team id in the two
    /// containers.
    /// </summary>
    public static BasketballTeam Coached => BasketballDataContainer.Instance.GetSeason()!.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!;

    /// <summary>Plays the season up to its sample day.</summary>
    public static void Reach()
    {
        Season = BasketballDataContainer.Instance.GetSeason()!;
        // A season at or past the sample day is not played further, so later pages cost no more
        // days.
        while (Season.CurrentDay < Day)
        {
            PlayDay();
        }

        // Nobody has rested the team in all that time.
        for (int i = 0; i < Coached.ListPlayers.Count; i++)
        {
            // The remainder is taken before the subtraction, which keeps the values between 41 and
            // 100: player 3 gets 100 - 51 = 49, player 4 gets 100 - 8 = 92.
            Coached.ListPlayers[i].ChangeEnergy(100 - i * 17 % 60);
            // Works the same way between 31 and 100: player 3 gets 31, player 4 gets 78.
            Coached.ListPlayers[i].ChangeMorale(100 - i * 23 % 70);
        }

        KeepThings();
    }

    /// <summary>What a coach has made himself by then.</summary>
    private static void KeepThings()
    {
        DataContainer container = DataContainer.Instance;
        container.AddNewNote(new PlayerNote { Title = "Before the deadline", Note = "Portland needs a center and has two point guards.\nDon't call them. Wait until they call." });
        container.AddNewNote(new PlayerNote { Title = "Press", Note = "Never promise the playoffs again." });
        container.AddNewNote(new PlayerNote { Title = "Navarrete's left knee", Note = "Ask the doctor, not Navarrete." });
        container.SaveCustomColors([MakeColor("Night ferry", "#123B5B"), MakeColor("Rust belt", "#B4532A"), MakeColor("Popcorn", "#F2D27A")]);
    }

    private static CustomColor MakeColor(string name, string code) => new() { Name = name, ColorCode = code };

    /// <summary>Plays the current day and answers it.</summary>
    public static BasketballGameDay PlayDay()
    {
        Season = BasketballDataContainer.Instance.GetSeason()!;
        // Fetched before the day is passed, because afterwards the current day is the next one.
        BasketballGameDay day = Season.GetCurrentGameDay()!;
        DayClosing.Pass(Season);
        return day;
    }

    public static List<StandingsRow> GetStandings(int conference)
    {
        StandingsCalculator<BasketballTeam> standings = Season.GetStandings();
        // The filter comes before the numbering, so ranks start at 1 within the conference. The
        // eighth row carries the cut.
        return [.. standings.ListTeams.Where(team => team.Conference == conference).Select((team, index) =>
            StandingsRow.Of(team, standings.MapTeamsStats[team.Id], team == Coached, index + 1) with { IsCut = index == 7 })];
    }
}
