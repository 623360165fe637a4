/*
 * Follows somebody through one year in each of three game modes and checks the challenges in two
 * ways. Reader wraps the real coach: in the morning it adds counting challenges of its own, lets
 * the coach act, and then compares their progress with the growth of the season's statistics.
 * Beside that it watches the game's own challenges and notes whether they vanish because they were
 * done or because time ran out. Both checks work on the engine's shared ListChallenges, so the
 * order of the steps within a day matters.
 */
using Kind = Vexa.Game.CareerModes.ChallengeModel.ChallengeType;

namespace Vexa.Sim.Promises;

/// <summary>Challenges and the favourite's goals: do they count what they ask for, and is there time enough?</summary>
internal static class GoalPromises
{
    public static async Task Ask(PromiseBook book)
    {
        await Live(GameMode.REGULAR, new KeenCoach(), book);
        await Live(GameMode.COLLEGE, new KeenCoach(), book);
        await Live(GameMode.MY_PLAYER, new SimulatedPlayer(SimulatedPlayer.Temper.Keen), book);
    }

    private static async Task Live(GameMode mode, ISimulatedCoach coach, PromiseBook book)
    {
        SimulatedCareer career = await SimulatedCareer.Found(1, null, mode);
        career.Coach = new Reader(coach, book);
        await career.PlayYear();
    }

    /// <summary>Looks over the shoulder of somebody who comes back every day, and reads the box scores.</summary>
    private sealed class Reader(ISimulatedCoach coach, PromiseBook book) : Witness(coach)
    {
        /// <summary>
        /// Far above what a day can bring, so a counting challenge isn't completed and removed
        /// halfway through a match.
        /// </summary>
        private const float OutOfReach = 1_000_000;

        /// <summary>
        /// Read for each player and summed over the team. These are season totals, so only the
        /// difference between two readings says something about a day.
        /// </summary>
        private static readonly Dictionary<Kind, Func<BasketballPlayer, int>> BoxScore = new()
        {
            [Kind.SCORE_POINTS] = player => player.GetSeasonPointsMade(),
            [Kind.THREE_POINTS] = player => player.Season3FieldGoalsMade,
            [Kind.REBOUNDS] = player => player.GetSeasonRebounds(),
            [Kind.ASSISTS] = player => player.SeasonAssists,
            [Kind.STEALS] = player => player.SeasonSteals,
            [Kind.BLOCKS] = player => player.SeasonBlocks,
        };

        private static readonly Dictionary<Kind, Func<BasketballPlayer, int>> OwnLine = new()
        {
            [Kind.MY_PLAYER_POINTS] = player => player.GetSeasonPointsMade(),
            [Kind.MY_PLAYER_THREES] = player => player.Season3FieldGoalsMade,
            [Kind.MY_PLAYER_REBOUNDS] = player => player.GetSeasonRebounds(),
            [Kind.MY_PLAYER_ASSISTS] = player => player.SeasonAssists,
        };

        private List<Challenge> open = [];
        /// <summary>
        /// Before is the season total at the time the challenge was opened, and Read gives the same
        /// total later on.
        /// </summary>
        private List<(Challenge Challenge, Func<int> Read, int Before)> counted = [];

        private static ChallengesEngine Engine => ChallengesEngine.GetInstance();

        public override async Task BeginDay(BasketballSeason season)
        {
            // Comes first: open still holds what was unfinished yesterday, so whatever this update
            // takes off the list has run out of time and is noted as missed.
            Engine.UpdateChallenges();
            foreach (Challenge missed in open.Except(Engine.ListChallenges))
            {
                book.Note(DescribeTime(missed), false);
            }

            // A copy, so that the sums before and after the match run over the same players even
            // if the roster changes in between.
            List<BasketballPlayer> players = [.. season.GetTeamById(DataContainer.Instance.GetPlayerTeamId())!.ListPlayers];
            BasketballPlayer? own = MyPlayerEngine.GetInstance().GetPlayerFromSeason(season);
            // Without a player of one's own the whole team is counted, otherwise his line alone.
            // The list is built at once, so Begin takes its first reading before anything is
            // played.
            counted = [.. (own is null
                    ? BoxScore.Select(entry => Begin(entry.Key, () => players.Sum(entry.Value)))
                    : OwnLine.Select(entry => Begin(entry.Key, () => entry.Value(own))))];
            // Collected before the counting challenges join the list, which keeps them out of the
            // check on time.
            open = [.. Engine.ListChallenges.Where(IsPlayedAtHome)];
            Engine.ListChallenges.AddRange(counted.Select(entry => entry.Challenge));

            await base.BeginDay(season);
            // A team's totals are already complete here; for a single player the comparison waits
            // for EndDay.
            if (own is null)
            {
                CompareWithBoxScore();
            }

            // What was open this morning and has left the list during the day counts as done.
            foreach (Challenge done in open.Except(Engine.ListChallenges))
            {
                book.Note(DescribeTime(done), true);
            }

            // Keeps the unfinished ones for tomorrow's check.
            open.RemoveAll(challenge => !Engine.ListChallenges.Contains(challenge));
        }

        /// <summary>A single player's line is only booked now.</summary>
        public override void EndDay(BasketballSeason season)
        {
            // Does nothing for a team, whose list was emptied in BeginDay.
            CompareWithBoxScore();
            base.EndDay(season);
        }

        private void CompareWithBoxScore()
        {
            foreach ((Challenge challenge, Func<int> read, int before) in counted)
            {
                Engine.ListChallenges.Remove(challenge);
                // Days on which nothing was added are left out. If the points go from 4,310 to
                // 4,405, Progress has to be exactly 95.
                if (read() > before)
                {
                    book.Note(challenge.Description, challenge.Progress == read() - before);
                }
            }

            counted.Clear();
        }

        /// <summary>He plays nobody online, so he never achieves all of a day either.</summary>
        private static bool IsPlayedAtHome(Challenge challenge) =>
            challenge.Type != Kind.CHALLENGE_ACCOMPLISHED && Engine.ChallengeModels.GetTemplateModelById(challenge.ModelTemplateId)?.IsTiedToMp() == false;

        private static string DescribeTime(Challenge challenge) => challenge.IsDaily ? "A challenge can be done in its day" : "A challenge can be done in its week";

        /// <summary>One that nobody can finish, so that it counts the whole match.</summary>
        private static (Challenge Challenge, Func<int> Read, int Before) Begin(Kind kind, Func<int> read)
        {
            // Borrows the description of the game's first model of this kind, so that the note
            // stands under the sentence a player reads. A kind without a model fails here.
            Challenge challenge = new()
            {
                Id = kind.ToString(),
                Description = Engine.ChallengeModels.ListChallengeModels.Find(model => model.Type == kind)!.Description,
                Type = kind,
                IsDaily = true,
                ValueToAchieve = OutOfReach,
            };
            // Set afterwards because Duration is read from the finished challenge.
            challenge.EndChallengeTs = TimeUtils.GetCurrentTimestamp() + challenge.Duration;
            return (challenge, read, read());
        }
    }
}
