using System.Globalization;

namespace Vexa.Game.LifeSim;

/// <summary>Runs the league's arenas.</summary>
public sealed partial class StadiumEngine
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
            string name = string.Format(CultureInfo.InvariantCulture, stadiumNameFormatters.Sample() ?? "{0}", team.Name);
            stadiums.Add(new Stadium(team.Id, name) { DirectorName = listNames.Sample() ?? "" });
        }

        await StadiumContainer.SaveListStadiumsAsync(stadiums);
        return stadiums;
    }

    public void ImportGameSave(List<Stadium> stadiums, List<StadiumSouvenir> souvenirs)
    {
        StadiumContainer.ImportListStadiums(stadiums);
        StadiumContainer.ImportListSouvenirs(souvenirs);
    }

    public void GiveMoneyForLegendsContest(SportsTeam? team, int money) => StadiumContainer.GetNullableStadiumByTeamId(team?.Id)?.AddSeasonMoney(money);

    /// <summary>Every arena sells jerseys, those of popular starters with their names on them.</summary>
    public void ManageJerseySales(IReadOnlyList<SportsTeam> listTeams)
    {
        const double buyersShare = 0.05;
        const int leastForPopularity = 50;
        const int mostForPopularity = 100;
        foreach (SportsTeam team in listTeams)
        {
            Stadium stadium = StadiumContainer.GetStadiumByTeamId(team.Id);
            stadium.AddGenericJerseySales((stadium.GetAverageAttendance() * buyersShare * RandomExtension.NextDouble(0.95, 1.05)).TruncateToInt());
            foreach (SportsPlayer starter in team.GetLineup().Where(player => player.Popularity > 0))
            {
                stadium.AddPlayerJerseySales(starter.Id, RandomExtension.NextInt(leastForPopularity, mostForPopularity) * starter.Popularity);
            }
        }
    }
}
