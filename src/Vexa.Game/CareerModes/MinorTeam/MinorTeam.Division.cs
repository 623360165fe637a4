/*
 * Runs the minor team's division: it builds the AI teams, plays a day of games and lists the
 * table. HandleMinorTeam shuffles a copy of ListAiTeams, takes the first as opponent and settles
 * the result with one random roll. It then hands the same shuffled list to GenerateAiGames, which
 * must skip that opponent. Results land in Wins, Losses and Streak here and in each AiMinorTeam,
 * and rank and standings are computed from them on demand.
 */
namespace Vexa.Game.CareerModes;

/// <summary>The other teams of the division, and their games.</summary>
public abstract partial class MinorTeam
{
    private const int AiTeamsCount = 9;
    private const int EnergyPerGame = 25;

    /// <summary>A new minor team with its division. It plays in the big team's city.</summary>
    public static T CreateNewMinorTeam<T>(List<TeamName> listTeamNames, List<City> listCities, List<string> listLastNames) where T : MinorTeam, new()
    {
        TeamName? name = listTeamNames.Sample();
        T minorTeam = new()
        {
            Name = name?.Name ?? "",
            Logo = name?.Logo ?? "",
            Color = listCities.Sample()?.Color ?? "",
            CoachName = listLastNames.Sample() ?? "",
            ListFansGenerators = [0],
        };
        // Runs after Name is set, because the generator leaves that name out of the AI teams'
        // choices.
        minorTeam.GenerateAiTeamsIfNeeded(listTeamNames, listCities, listLastNames);
        return minorTeam;
    }

    public static string CalculateStreak(string streak, bool win) => Streaks.Continue(streak, win);

    public void GenerateAiTeamsIfNeeded(List<TeamName> listTeamNames, List<City> listCities, List<string> listLastNames)
    {
        // Existing teams keep their records, so repeated calls change nothing.
        if (ListAiTeams.Count > 0)
        {
            return;
        }

        List<TeamName> names = [.. listTeamNames.Where(name => name.Name != Name)];
        List<City> cities = [.. listCities];
        names.Shuffle();
        cities.Shuffle();
        // Zip stops at the shorter list, so 12 names and 7 cities give 7 teams, and no list entry
        // is used twice.
        ListAiTeams =
        [
            .. names.Zip(cities).Take(AiTeamsCount).Select(team => new AiMinorTeam
            {
                Name = team.First.Name,
                Logo = team.First.Logo,
                City = team.Second.Name,
                Color = team.Second.Color,
                CoachName = listLastNames.Sample() ?? "",
            }),
        ];
    }

    /// <summary>Plays one game of the division; answers whether it was won.</summary>
    public bool HandleMinorTeam<T>(T foundTeam, bool hasBigLeagueWon, SeasonConfig seasonConfig) where T : SportsTeam
    {
        List<SportsPlayer> players = GetListPlayers<SportsPlayer>();
        List<AiMinorTeam> division = [.. ListAiTeams];
        division.Shuffle();
        AiMinorTeam? opponent = division.FirstOrDefault();
        // Read before the win is counted, so the message below goes out only when this win turns
        // CanLevelUp from false to true.
        bool couldLevelUp = MinorCoach?.CanLevelUp() == true;
        bool hasWon = RandomExtension.NextDouble() < GetWinChance(hasBigLeagueWon, seasonConfig);
        if (hasWon)
        {
            Wins++;
            TrainWinners(players);
        }
        else
        {
            Losses++;
        }

        if (MinorCoach is not null)
        {
            MinorCoach.Wins += hasWon ? 1 : 0;
            MinorCoach.Loses += hasWon ? 0 : 1;
            if (hasWon && !couldLevelUp && MinorCoach.CanLevelUp())
            {
                Career.Inbox.SendMinorCoachLevelUpMessage(foundTeam, this);
            }
        }

        if (opponent is not null)
        {
            // Without AI teams the minor team's own result still counts; there is just no opponent
            // to record.
            RecordAiGame(opponent, !hasWon);
        }

        Streak = CalculateStreak(Streak, hasWon);
        GenerateAiGames(division);
        GenerateFakeGameStats();
        players.ForEach(player =>
        {
            player.AddOrRemoveEnergy(EnergyPerGame);
            player.RestForInjury(false);
        });
        return hasWon;
    }

    /// <summary>Plays the division's day: the list's first team has met the minor team, the others meet in pairs.</summary>
    public void GenerateAiGames(List<AiMinorTeam> listShuffledTeams)
    {
        // With nine teams, one is skipped and eight form four pairs; with eight, seven remain and
        // the last one sits the day out.
        foreach (AiMinorTeam[] pair in listShuffledTeams.Skip(1).Chunk(2).Where(pair => pair.Length == 2))
        {
            // A CoachSkill of 10 makes the first team win on rolls below 60.
            bool firstWins = RandomExtension.RollD100() < pair[0].CoachSkill + 50;
            RecordAiGame(pair[0], firstWins);
            RecordAiGame(pair[1], !firstWins);
        }
    }

    /// <summary>1 for the best of the division; before its first game the minor team counts as that.</summary>
    public int GetDivisionRank() => Wins + Losses == 0 ? 1 : 1 + ListAiTeams.Count(team => team.GetWinPercentage() > WinningPercentage);

    /// <summary>The division's table, the best first. The minor team stands in it under the id of the coach's team.</summary>
    public List<AiMinorTeam> GetStandings(SportsTeam coachTeam)
    {
        // A temporary row filled with current values; changing it doesn't touch the minor team.
        AiMinorTeam own = new()
        {
            Id = coachTeam.Id,
            City = City.Length == 0 ? coachTeam.City : City,
            Name = Name,
            Color = Color,
            Logo = Logo,
            Wins = Wins,
            Loses = Losses,
            Streak = Streak,
        };
        // The sort is stable and own is appended last, so at equal percentages it stands below the
        // AI teams.
        return [.. ListAiTeams.Append(own).OrderByDescending(team => team.GetWinPercentage())];
    }

    /// <summary>
    /// Compared with a NextDouble roll before Wins or Losses change; a higher value wins more
    /// often.
    /// </summary>
    protected abstract float GetWinChance(bool hasBigLeagueWon, SeasonConfig seasonConfig);

    protected virtual void TrainWinners(List<SportsPlayer> players) => GivePotentialTrainingToPlayers(players);

    private static void RecordAiGame(AiMinorTeam team, bool isWin)
    {
        team.OnGamePlayed(isWin);
        team.Streak = CalculateStreak(team.Streak, isWin);
    }
}
