namespace Vexa.Game.League;

/// <summary>What a user may call clubs and the people who run them. Each operation answers the key of a refusal, or nothing when it is done.</summary>
public static class ClubNaming
{
    private const string BadClubName = "create_team_error_name";
    private const string BadPersonName = "create_team_error_coach";
    private const int ShortestPersonName = 2;

    /// <summary>The league keeps its free agents and its legends in teams of these names.</summary>
    private static readonly string[] ReservedNames = ["Free Agents", "Special"];

    /// <summary>The rival's coach belongs to the story and keeps his name.</summary>
    public static bool CanNameCoach(SportsTeam team, SportsTeam coachTeam) => team.Id != coachTeam.RivalTeamId;

    public static string? Rename(SportsTeam team, SportsTeam coachTeam, string name, string city, string coachName)
    {
        (name, city, coachName) = (Strings.CleanInput(name), Strings.CleanInput(city), Strings.CleanInput(coachName));
        if (!IsClubName(name) || city.Length == 0)
        {
            return BadClubName;
        }

        if (CanNameCoach(team, coachTeam))
        {
            if (coachName.Length < ShortestPersonName)
            {
                return BadPersonName;
            }

            team.CoachName = coachName;
        }

        team.HasChosenName |= name != team.Name;
        (team.Name, team.City) = (name, city);
        return null;
    }

    /// <summary>A minor team without a city of its own plays in the big team's.</summary>
    public static string? Rename(MinorTeam team, string name, string city)
    {
        (name, city) = (Strings.CleanInput(name), Strings.CleanInput(city));
        if (!IsClubName(name) || city.Length == 0)
        {
            return BadClubName;
        }

        team.Name = name;
        bool isWithBigTeam = team.City.Length == 0 && city == Strings.CleanInput(Career.Team.City);
        if (city.Length > 1 && !isWithBigTeam)
        {
            team.City = city;
        }

        return null;
    }

    /// <summary>All of them or none, and stored. Where the career has no minor team or no arena, nobody stands for it.</summary>
    public static string? RenameStaff(SportsTeam team, string coach, (MinorTeam Team, string Coach)? minorTeam, (Stadium Arena, string Director)? arena)
    {
        string[] names = [.. new[] { coach, minorTeam?.Coach ?? coach, arena?.Director ?? coach }.Select(Strings.CleanInput)];
        if (names.Any(name => name.Length < ShortestPersonName))
        {
            return "coaches_names_error";
        }

        CareerStep.Do(() =>
        {
            team.CoachName = names[0];
            minorTeam?.Team.CoachName = names[1];
            arena?.Arena.DirectorName = names[2];
            BasketballDataContainer.Instance.SaveSeason(false);
            DataContainer.Instance.SaveMinorTeam();
            StadiumEngine.GetInstance().StadiumContainer.SaveListStadiumsSync();
        });
        return null;
    }

    private static bool IsClubName(string name) => name.Length > 0 && !ReservedNames.Contains(name);
}
