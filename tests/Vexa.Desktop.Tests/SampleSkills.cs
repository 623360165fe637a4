/*
 * Moves the coached club's first starter up his skill tree, or sets the club's level below its
 * best. Teach spends points through the shared EpicEngine, and does so only while the player is at
 * level 1.
 */
namespace Vexa.Desktop.Tests;

/// <summary>A player who has come some way in his skill tree.</summary>
internal static class SampleSkills
{
    private const int Badges = 6;
    private const int Points = 2340;

    public static INavigationArgs Teach()
    {
        BasketballTeam team = CoachedTeam.Find()!;
        BasketballPlayer player = team.GetStarters()[0];
        EpicEngine engine = EpicEngine.GetInstance();
        if (engine.GetPlayerLevel(player) == 1)
        {
            team.AddSkillPoints(100_000);
            for (int badge = 0; badge < Badges; badge++)
            {
                // The next skills are asked for anew each time, since every unlock can change
                // them; ^1 takes the last on offer.
                engine.UnlockSkill(team, player, engine.GetNextSkills(player)[^1]);
            }

            foreach ((int ability, int levels) in new[] { (0, 3), (4, 4), (1, 2), (7, 1) })
            {
                for (int level = 0; level < levels; level++)
                {
                    engine.UnlockAbility(team, player, engine.EpicTiersMetadata.ListAbilities[ability]);
                }
            }

            // Adds the difference, which may be negative: with 60,000 left it is 2,340 - 60,000 =
            // -57,660.
            team.AddSkillPoints(Points - team.SkillPoints);
        }

        return new PlayerDetailsArgs(team.Id, player.Id);
    }

    /// <summary>A club that has been higher than it is.</summary>
    public static INavigationArgs? Climb()
    {
        BasketballSeason season = BasketballDataContainer.Instance.GetSeason()!;
        // Passes the distance to 3, so from level 1 it is 2. The best level, 5, is then above the
        // current one.
        season.ChangeDdaLevel(3 - season.DdaLevel);
        EpicEngine.GetInstance().GetProgression().MaxLevelReached = 5;
        return null;
    }
}
