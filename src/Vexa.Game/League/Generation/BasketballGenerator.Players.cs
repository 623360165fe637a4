namespace Vexa.Game.League;

public static partial class BasketballGenerator
{
    /// <summary>New players without a past, as a draft class needs them.</summary>
    public static List<BasketballPlayer> GenerateListPlayers(int count, int level)
    {
        List<string> lastNames = DataContainer.Instance.GetListLastNames();
        List<BasketballPlayer> players = new(count);
        for (int i = 0; i < count; i++)
        {
            string name = lastNames.Sample() ?? "";
            if (RandomExtension.RollD100() <= 9)
            {
                name = GameAssets.Get<ScoutingMetadata>().ListContinents.Sample()?.ListNames.Sample() ?? name;
            }

            BasketballPlayer player = BasketballPlayer.GeneratePlayer(name, RandomExtension.NextInt(0, 4), level, 0);
            player.ResetAllCareerStatsForMyPlayer();
            if (level == SportsPlayer.PLAYER_LEVEL_ROOKIE)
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
