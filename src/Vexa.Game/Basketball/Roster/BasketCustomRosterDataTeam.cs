/*
 * Turns the teams of a custom roster, keyed by city, into newly generated players under the same
 * keys. Each player starts at the normal level and then takes over the described age, number,
 * grades and level, which are forced into range on the way. Portraits are registered under the new
 * player's id, not the one in the data, and saved together once all cities are done.
 */
namespace Vexa.Game.Basketball;

/// <summary>One city of a custom roster.</summary>
public class BasketCustomRosterDataTeam
{
    private const int LeastAge = 17;
    private const int HighestAge = 45;
    private const int HighestJerseyNumber = 99;
    private const int HighestCustomLevel = SportsPlayer.PlayerLevelAllStar + 1;

    public BasketCustomRosterDataTeamMetadata? TeamMetadata;
    public List<BasketCustomRosterDataPlayer>? ListPlayers;
    public SeasonConfig? SeasonConfig;

    /// <summary>Makes the pool of existing players, by city, that the teams of a new league are built from.</summary>
    public static Dictionary<string, List<BasketballPlayer>> TransformModDataIntoListExistingPlayers(
        Dictionary<string, BasketCustomRosterDataTeam> scenarioModData)
    {
        DataContainer container = DataContainer.Instance;
        Dictionary<string, List<BasketballPlayer>> pool = [];
        bool hasNewAvatars = false;
        foreach ((string city, BasketCustomRosterDataTeam team) in scenarioModData)
        {
            List<BasketballPlayer> players = [];
            // A team without a list still gets its city into the pool, with no players.
            foreach (BasketCustomRosterDataPlayer data in team.ListPlayers ?? [])
            {
                BasketballPlayer player = CreatePlayer(data);
                players.Add(player);
                // A missing or rejected address costs only the portrait; the player stays.
                if (data.Avatar is { Length: > 0 } avatar && RegexUtilities.ValidateImageUrl(avatar))
                {
                    container.AddNewAvatar(player.Id, avatar, false, false);
                    hasNewAvatars = true;
                }
            }

            pool[city] = players;
        }

        if (hasNewAvatars)
        {
            container.SavePlayerAvatars();
        }

        return pool;
    }

    private static BasketballPlayer CreatePlayer(BasketCustomRosterDataPlayer data)
    {
        BasketballPlayer player = BasketballPlayer.GeneratePlayer(data.GetName(), data.GetPosition(), SportsPlayer.PlayerLevelNormal, 0);
        // An age left out is 0 and becomes 17; 60 becomes 45.
        player.Age = Math.Clamp(data.Age, LeastAge, HighestAge);
        player.JerseyNumber = Math.Clamp(data.JerseyNumber, 0, HighestJerseyNumber);
        player.ApplyGradesFromCustomRosterData(
            data.GetShooting(), data.GetShooting3(), data.GetRebounds(), data.GetPassing(), data.GetDefense());
        // Zero or less keeps the normal level from above.
        if (data.CustomPlayerLevel > 0)
        {
            // The cap is also written back into the data. A stored 1 gives level 0, and the
            // highest gives all-star.
            data.CustomPlayerLevel = Math.Min(HighestCustomLevel, data.CustomPlayerLevel);
            player.PlayerLevel = data.CustomPlayerLevel - 1;
        }

        return player;
    }
}
