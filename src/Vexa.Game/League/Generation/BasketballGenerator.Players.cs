namespace Vexa.Game.League;

public static partial class BasketballGenerator
{
    private const int BornAbroadChance = 9;

    /// <summary>New players without a past, as a draft class needs them. Each has a surname that nobody else has in the league, around it or in the class.</summary>
    /// <param name="count">How many.</param>
    /// <param name="level">Their level.</param>
    /// <param name="classmates">Who belongs to the class already.</param>
    public static List<BasketballPlayer> GenerateListPlayers(int count, int level, IEnumerable<BasketballPlayer>? classmates = null)
    {
        List<BasketballPlayer> known = [.. BasketballDataContainer.Instance.GetSeason()?.GetEveryone() ?? [], .. classmates ?? []];
        List<string> lastNames = Surnames.ListFree(DataContainer.Instance.GetListLastNames(), known);
        List<string> namesAbroad = Surnames.ListFree(GameAssets.Get<ScoutingMetadata>().ListContinents.SelectMany(continent => continent.ListNames), known);
        List<BasketballPlayer> players = new(count);
        for (int i = 0; i < count; i++)
        {
            string name = Surnames.Draw(RandomExtension.RollD100() <= BornAbroadChance ? namesAbroad : lastNames, players);
            BasketballPlayer player = BasketballPlayer.GeneratePlayer(name, RandomExtension.NextInt(0, 4), level, 0);
            player.ResetAllCareerStatsForMyPlayer();
            if (level == SportsPlayer.PlayerLevelRookie)
            {
                player.GeneratePotential();
            }

            players.Add(player);
        }

        return players;
    }

    /// <summary>The ready-made players of each city: the shipped ones, a scenario's, the player's own, or none.</summary>
    private static Dictionary<string, List<BasketballPlayer>> ChooseExistingPlayers(
        SeasonConfig config, Dictionary<string, BasketCustomRosterDataTeam>? modData)
    {
        if (config.ScenarioId is not null && DataContainer.Instance.ScenarioMetadatas.GetScenarioById(config.ScenarioId) is { } scenario)
        {
            if (!string.IsNullOrEmpty(scenario.RosterToUse))
            {
                return BasketballDataContainer.Instance.GetExistingPlayers(scenario.RosterToUse);
            }

            if (scenario.SeasonConfig.IsModdedConfig && modData is not null)
            {
                return BasketCustomRosterDataTeam.TransformModDataIntoListExistingPlayers(modData);
            }
        }

        bool hasOnlyNewPlayers = config.IsUsingRandomRosters || CareerMode.Of(config).IsCollege;
        return hasOnlyNewPlayers || modData is not null ? [] : BasketballDataContainer.Instance.GetExistingPlayers();
    }
}
