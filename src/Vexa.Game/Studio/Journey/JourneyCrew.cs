/*
 * Works out who plays for a club in a season. Each of its ten places is a chain of players, and
 * Find walks along it from the record's first season until it meets the one whose stay covers the
 * season asked for. Stays and players come from draws named after club, place and number, so only
 * the trainings and the first season have to be saved.
 */
namespace Vexa.Game.Studio;

/// <summary>
/// Who sails in a season. Between two of them some go ashore, and others take their places. Whoever was trained stays until all are gone who
/// came with him.
/// </summary>
internal sealed class JourneyCrew(JourneyRecord record, ILookup<string, JourneyTraining> trainings)
{
    public const int PlayersCount = 10;
    public const int StartersCount = 5;

    private const int MostSeasons = 5;
    private const int MostSeasonsMore = 3;

    /// <summary>Those of a club, the starters first.</summary>
    public List<JourneyPlayer> List(JourneyTeam team, int season) => [.. Enumerable.Range(0, PlayersCount).Select(place => Find(team, place, season))];

    private JourneyPlayer Find(JourneyTeam team, int place, int season)
    {
        // Seasons before the first one also end at number 0, so the league can ask for the season
        // before it.
        int first = record.FirstSeason;
        // Ends because each stay lasts at least one season. With first season 10 and a stay of 3,
        // seasons up to 12 have the first player, and number 1 begins in 13.
        for (int number = 0; ; number++)
        {
            // The ids of the first ones are older than their successors.
            string id = number == 0 ? $"{team.TeamId}-{place}" : $"{team.TeamId}-{place}-{number}";
            int next = first + GetSeasons(id);
            if (next > season)
            {
                JourneyPlayer player = Draw(team, place, number);
                (player.PlayerId, player.FirstSeason, player.LastSeason) = (id, number == 0 ? 0 : first, next - 1);
                return player;
            }

            first = next;
        }
    }

    /// <summary>
    /// A trained player stays longer than MostSeasons, an untrained one at most that long. Training
    /// can thus only lengthen a stay and never takes him out of a season he was in, but it moves
    /// all his successors back.
    /// </summary>
    private int GetSeasons(string id) => GameWorld.Current.Random.DrawFor(
        $"journey stay {id}", () => trainings.Contains(id) ? MostSeasons + RandomExtension.NextInt(1, MostSeasonsMore) : RandomExtension.NextInt(1, MostSeasons));

    /// <summary>
    /// The first player's draw has no number in its name. Changing a name would replace the
    /// players.
    /// </summary>
    private static JourneyPlayer Draw(JourneyTeam team, int place, int number) => GameWorld.Current.Random.DrawFor(
        $"journey {team.TeamId} {place}{(number == 0 ? "" : $" {number}")}", () =>
    {
        ProceduralTextMetadata words = GameAssets.Get<ProceduralTextMetadata>();
        // The ranges overlap, so a substitute can be better than a starter.
        int level = place < StartersCount ? RandomExtension.NextInt(42, 66) : RandomExtension.NextInt(28, 48);
        return new JourneyPlayer
        {
            TeamId = team.TeamId,
            Name = $"{words.ListFirstNames.GenerateText()} {words.ListLastNames.GenerateText()}",
            Position = place % StartersCount,
            ShootingRating = DrawRating(level, 0),
            Shooting3Rating = DrawRating(level, place % StartersCount == 4 ? -14 : 0),
            ReboundsRating = DrawRating(level, place % StartersCount * 6 - 12),
            PassingRating = DrawRating(level, 12 - place % StartersCount * 6),
            DefenseRating = DrawRating(level, 0),
        };
    });

    /// <summary>
    /// The gift depends on the position: from 0 to 4 rebounds rise from -12 to 12 while passing
    /// falls from 12 to -12. The weakest three-point shooter, 28 - 14 - 9, just meets the lower
    /// bound of 5.
    /// </summary>
    private static int DrawRating(int level, int gift) => Math.Clamp(level + gift + RandomExtension.NextInt(-9, 9), 5, 90);
}
