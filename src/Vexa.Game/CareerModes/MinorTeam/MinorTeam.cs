using System.Globalization;

namespace Vexa.Game.CareerModes;

/// <summary>
/// The coach's second team, in any sport: it plays a division of its own beside the league, trains his rookies,
/// and runs a small economy of fans and money that yields training points.
/// </summary>
[SavedRecord]
public abstract partial class MinorTeam : IMinorTeam
{
    public const int TitleChampion = 0;

    private const int MaxDifficulty = 10;

    public string Id = RandomExtension.GenerateId();
    public string Name = "";

    /// <summary>Empty when it plays in the big team's city.</summary>
    public string City = "";

    public string Color = "";
    public string Logo = "";
    public string CoachName = "";
    public int Wins;
    public int Losses;

    /// <summary>The current run of results ("W3", "L1"); "/" before any game.</summary>
    public string Streak = AiMinorTeam.NoStreak;

    public double Fans = 4;
    public double Money;

    /// <summary>One entry for each generator owned.</summary>
    public List<int> ListFansGenerators = [];

    public List<int> ListMoneyGenerators = [];
    public List<int> ListTrainingPointsGenerators = [];
    public List<AiMinorTeam> ListAiTeams = [];
    public List<int> ListTitles = [];

    /// <summary>How far each rookie is on the way to his next training level.</summary>
    public Dictionary<string, int> MapPlayerIdAndTraining = [];

    public MinorCoach? MinorCoach;

    /// <summary>The season's, 0 to 10.</summary>
    public int Difficulty;

    /// <summary>Coaches for hire; drawn anew when missing.</summary>
    public List<MinorCoach>? ListAvailableCoaches;

    public Dictionary<string, MinorTeamPlayerStats> MapPlayerIdAndMinorStats = [];

    protected MinorTeam()
    {
    }

    protected MinorTeam(string name, string color)
    {
        Name = name;
        Color = color;
    }

    public double WinningPercentage => Wins + Losses == 0 ? 0 : (double)Wins / (Wins + Losses);

    public string GetId() => Id;

    public string GetTeamCompleteName(SportsTeam team) =>
        string.Format(CultureInfo.InvariantCulture, SportsTeam.TeamNameFormatter, (City.Length == 0 ? team.City : City).WithoutArticle(), Name.WithoutArticle());

    public abstract double GetCurrentPayroll();

    public double GetNextYearPayroll() => GetListPlayers<SportsPlayer>()
        .Sum(player => Keeps(player) ? player.CurrentContract?.Money ?? 0 : player.GetNextYearMoneyContract());

    public abstract List<T> GetListPlayers<T>() where T : SportsPlayer;

    public abstract T? GetPlayerById<T>(string? playerId) where T : SportsPlayer;

    public abstract void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) where T : SportsPlayer;

    public void GenerateListTitlesIfNeeded() => ListTitles ??= [];

    /// <summary>The year ends for the whole division; after the preseason only records and statistics start anew.</summary>
    public virtual void UpgradeTeamAfterSeason(bool isPreseason)
    {
        if (!isPreseason)
        {
            CloseYear();
        }

        Wins = 0;
        Losses = 0;
        Streak = AiMinorTeam.NoStreak;
        MapPlayerIdAndMinorStats.Clear();
    }

    /// <summary>A new big team: the minor team moves to its city and starts its economy and staff over.</summary>
    public virtual void ChangeTeamInCareerMode(SportsTeam newTeam)
    {
        City = "";
        ListFansGenerators = [0];
        ListMoneyGenerators.Clear();
        ListTrainingPointsGenerators.Clear();
        Fans = 10;
        Money = 0;
        GenerateDefaultCoach();
    }

    /// <summary>Clears the restriction of everyone signed as a free agent; answers how many had one.</summary>
    public int ResetFaContracts()
    {
        int restricted = 0;
        foreach (SportsPlayer player in GetListPlayers<SportsPlayer>())
        {
            if (player.CurrentContract is { IsRestrictedByFa: true } contract)
            {
                contract.IsRestrictedByFa = false;
                restricted++;
            }
        }

        return restricted;
    }

    public virtual bool Keeps(SportsPlayer player) => false;

    /// <summary>The year that ends doesn't count for the contracts of those who stay.</summary>
    public void HoldContracts()
    {
        foreach (SportsPlayer player in GetListPlayers<SportsPlayer>().Where(Keeps))
        {
            player.CurrentContract?.IsMinorTeam = true;
        }
    }

    /// <summary>Removes those whose age ends their career, and answers them.</summary>
    public List<SportsPlayer> RetireOldPlayers()
    {
        List<SportsPlayer> retirees = GetListPlayers<SportsPlayer>().FindAll(player => player.ShouldRetireBecauseOfAge(GameConsts.AgeToRetireForGood));
        RemoveGivenPlayers(retirees);
        return retirees;
    }

    private void CloseYear()
    {
        if (GetDivisionRank() == 1)
        {
            ListTitles.Add(TitleChampion);
            MinorCoach?.AddTitle(TitleChampion);
        }

        HoldContracts();
        Difficulty = RandomExtension.NextInt(MaxDifficulty);
        ListAiTeams.ForEach(team => team.UpgradeTeamAfterSeason());
        ListAvailableCoaches = null;
        if (MinorCoach is not { } coach)
        {
            return;
        }

        coach.OnSeasonFinished();
        if (coach.IsRetiring())
        {
            Career.Inbox.SendMinorCoachRetireMessage(this, coach);
            GenerateDefaultCoach();
        }
    }
}
