using System.Globalization;

namespace Vexa.Game.LifeSim;

/// <summary>Runs the league's arenas.</summary>
public sealed class StadiumEngine
{
    public static StadiumEngine GetInstance() => GameWorld.Current.CareerSingle<StadiumEngine>();

    public IStadiumContainer StadiumContainer { get; } = new StadiumContainer();

    public StadiumData StadiumData => GameAssets.Get<StadiumData>();

    /// <summary>Gives every team of a new league its arena.</summary>
    /// <param name="listTeams">The league's teams.</param>
    /// <param name="listNames">Names for the directors.</param>
    /// <param name="stadiumNameFormatters">One is drawn for each arena; {0} stands for the team's name.</param>
    public async Task<List<Stadium>> GenerateStadiumsForTeams(IEnumerable<SportsTeam> listTeams, List<string> listNames, string[] stadiumNameFormatters)
    {
        List<Stadium> stadiums = [];
        foreach (SportsTeam team in listTeams)
        {
            string name = string.Format(CultureInfo.InvariantCulture, stadiumNameFormatters.Sample() ?? "{0}", team.name);
            stadiums.Add(new Stadium(team.id, name) { DirectorName = listNames.Sample() ?? "" });
        }

        await StadiumContainer.SaveListStadiumsAsync(stadiums);
        return stadiums;
    }

    public void ImportGameSave(List<Stadium> stadiums, List<StadiumSouvenir> souvenirs)
    {
        StadiumContainer.ImportListStadiums(stadiums);
        StadiumContainer.ImportListSouvenirs(souvenirs);
    }

    public void GiveMoneyForLegendsContest(SportsTeam? team, int money) => StadiumContainer.GetNullableStadiumByTeamId(team?.id)?.AddMoney(money, true);

    /// <summary>Whether the coach's chef waits for his guests.</summary>
    [NotBuiltYet]
    public bool IsChefChallengeAvailable(Season season, string coachTeamId) => false;

    /// <summary>Fills the stands for a home game; answers what it earned.</summary>
    [NotBuiltYet]
    public double OnGameEnded(
        SportsTeam team,
        Stadium stadium,
        int seasonDay,
        int homeTeamFans,
        int visitorTeamFans,
        int streak,
        bool shouldBuild,
        string gameDayId,
        string gamescoreId,
        bool isRivalry,
        int visitorConference)
    {
        const double leastEarnings = 1;
        stadium.AddMoney(leastEarnings, true);
        return leastEarnings;
    }

    [NotBuiltYet]
    public void GiveAwards(Season season, string? coachTeamId)
    {
    }

    [NotBuiltYet]
    public void ManageChefChallenge(Season season, PlayerProfile playerProfile)
    {
    }

    [NotBuiltYet]
    public void ManageJerseySales(List<BasketballTeam> listTeams)
    {
    }

    /// <summary>Closes the arenas' year. Chefs don't retire yet, and the clubs led by the computer invest nothing.</summary>
    [NotBuiltYet]
    public void OnSeasonEnded(List<Stadium> listStadiums, string? playerTeamId) => listStadiums.ForEach(stadium => stadium.OnSeasonEnded());
}
