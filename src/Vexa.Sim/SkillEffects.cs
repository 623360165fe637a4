/*
 * Measures by simulated matches whether each kind of badge moves the figure that it is meant to
 * move. Run picks one badge of each type and hands it to Measure, in parallel, each time with a
 * game world and a seed of its own. Measure lets teams that know the badge play copies of
 * themselves that don't, and collects both sides in two Tally objects. The difference of their
 * shares, set against its statistical error, becomes an Effect, which Run prints and judges.
 */
using System.Globalization;
using static Vexa.Game.CareerModes.BasketballSkill;

namespace Vexa.Sim;

/// <summary>
/// Shows what each badge does on the floor: a team whose players have all learnt it plays itself without it, many times. Each badge has to be
/// seen in the figure that it is about.
/// </summary>
public static class SkillEffects
{
    private const int Teams = 300;
    /// <summary>
    /// Keep it even: the sides change after each match, so each team is named first in ten of the
    /// twenty. With 300 teams that makes 6000 matches for a badge.
    /// </summary>
    private const int MatchesOfTeam = 20;
    /// <summary>
    /// Two for each of the five positions, if the badge isn't tied to one.
    /// </summary>
    private const int Players = 10;

    /// <summary>Chance alone moves a figure further than this many of its errors once in a thousand times.</summary>
    private const double CertainErrors = 3;

    /// <summary>
    /// Gives 0 if each badge tried is seen and 1 if one isn't. Badges of the type Immortal are left
    /// out, so they can't fail the run.
    /// </summary>
    public static int Run()
    {
        EpicTiersMetadata metadata = GameAssets.Get<EpicTiersMetadata>();
        // The order counts: a tree's index becomes the position that its players are generated
        // for.
        List<BasketballSkill>[] positions = [metadata.PgSkillsTree, metadata.SgSkillsTree, metadata.SfSkillsTree, metadata.PfSkillsTree, metadata.CSkillsTree];
        List<(BasketballSkill Skill, int? Position)> skills =
        [
            .. positions.SelectMany((tree, position) => tree.Select(skill => (skill, (int?)position))),
            .. metadata.MasterySkillstree.Concat(metadata.SuperheroSkillsTree).Concat(metadata.ListAbilities).Select(skill => (skill, (int?)null)),
        ];

        // One badge stands for all that do the same; the weakest is the hardest to see.
        List<(BasketballSkill Skill, int? Position)> tried =
            [.. skills.Where(entry => entry.Skill.Type != BadgeType.Immortal).GroupBy(entry => entry.Skill.Type).Select(group => group.MinBy(entry => entry.Skill.GetBonus()))];
        // Each measurement writes to its own slot, so the threads need no lock and the table keeps
        // the order of the badges, whoever is done first.
        Effect[] effects = new Effect[tried.Count];
        // The seed comes from the badge's place in the list, not from the thread that happens to
        // take it. Adding a badge type may therefore shift the seeds of those behind it.
        Parallel.For(0, tried.Count, index => effects[index] = Measure(tried[index].Skill, tried[index].Position, (ulong)index + 1));
        foreach (Effect effect in effects)
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{effect.Skill.Type,-18} {effect.Skill.Name,-26} {effect.Skill.GetBonus(),3}   {effect.Gain,6:0.00} ± {effect.Error:0.00}   {effect.Margin,5:0.0} points a match{(effect.IsSeen ? "" : "   NOT SEEN")}"));
        }

        return effects.All(effect => effect.IsSeen) ? 0 : 1;
    }

    /// <summary>
    /// Both tallies see the same matches from opposite sides, so the level of the players and the
    /// course of the games weigh on both alike, and the badge is what differs.
    /// </summary>
    private static Effect Measure(BasketballSkill skill, int? position, ulong seed)
    {
        using IDisposable entered = new GameWorld("", seed).Enter();
        DataContainer.Instance.DataSaver = new MemorySaver();
        Tally with = new();
        Tally without = new();
        int margin = 0;
        for (int i = 0; i < Teams; i++)
        {
            BasketballTeam pupils = CreateTeam(position);
            BasketballTeam others = RecordCopy.Of(pupils);
            // Scores and statistics are looked up by the team's id, so the copy needs another one
            // before the first match.
            others.Id += "-";
            others.ListPlayers.ForEach(player => player.GenerateNewId());
            // New for each team, and filled before it is imported: the matches below are played
            // with what these pupils have learnt.
            EpicTiersProgression progression = new();
            pupils.ListPlayers.ForEach(player => Teach(progression, player, skill));
            DataContainer.Instance.ImportEpicTiersProgression(progression);
            for (int match = 0; match < MatchesOfTeam; match++)
            {
                BasketballGame game = match % 2 == 0 ? new(pupils, others, false, false) : new(others, pupils, false, false);
                game.InitGameConfig(new BasketGameConfig { AreSkillsEnabled = true }, false);
                game.PlayToEnd();
                with.Add(game, pupils, others, skill.Type);
                without.Add(game, others, pupils, skill.Type);
                margin += game.GetTeamScore(pupils.Id) - game.GetTeamScore(others.Id);
            }
        }

        // The variances of the two shares add up. With shares near 0.5 and 10,000 tries a side,
        // each variance is 0.000025 and the error 0.0071, or 0.71 percentage points; the badge
        // then has to gain more than 2.1 to be seen.
        double error = Math.Sqrt(with.Variance + without.Variance);
        return new Effect(skill, 100 * (with.Share - without.Share), 100 * error, (double)margin / (Teams * MatchesOfTeam));
    }

    /// <summary>
    /// Abilities are skills too, but the progression takes them by another method, so their type
    /// has to be asked first.
    /// </summary>
    private static void Teach(EpicTiersProgression progression, BasketballPlayer player, BasketballSkill skill)
    {
        if (skill is EpicAbility ability)
        {
            progression.AddAbilityToPlayer(player, ability);
        }
        else
        {
            progression.AddSkillToPlayer(player, skill);
        }
    }

    /// <summary>
    /// With a position all ten players get it, so that each can use a badge from that position's
    /// tree. Without one, i % 5 deals out 0 to 4 twice.
    /// </summary>
    private static BasketballTeam CreateTeam(int? position)
    {
        BasketballTeam team = new("Here", "Pupils", "#336699");
        for (int i = 0; i < Players; i++)
        {
            BasketballPlayer player = BasketballPlayer.GeneratePlayer("Player", position ?? i % 5, SportsPlayer.PlayerLevelNormal, 0);
            player.CurrentContract = new SportsContract();
            team.AddNewPlayer(player);
        }

        team.OrganizePositions();
        return team;
    }

    /// <param name="Gain">In percentage points of the badge's own figure.</param>
    private sealed record Effect(BasketballSkill Skill, double Gain, double Error, double Margin)
    {
        /// <summary>
        /// Only a gain counts: a badge that lowers its own figure isn't seen, however clear the
        /// effect.
        /// </summary>
        public bool IsSeen => Gain > CertainErrors * Error;
    }

    /// <summary>How often something succeeded that a badge is about.</summary>
    private sealed class Tally
    {
        private int tries;
        private int successes;

        /// <summary>
        /// Without a single try this is 0.0 / 0, not a number. Each comparison with that is false,
        /// so such a badge ends as not seen instead of throwing.
        /// </summary>
        public double Share => (double)successes / tries;

        /// <summary>
        /// Of a share p among n tries: p * (1 - p) / n.
        /// </summary>
        public double Variance => Share * (1 - Share) / tries;

        public void Add(BasketballGame game, BasketballTeam own, BasketballTeam other, BadgeType type)
        {
            List<BasketGameStats> lines = [.. game.GetTeamStatsById(own.Id).Values];
            List<BasketGameStats> against = [.. game.GetTeamStatsById(other.Id).Values];
            switch (type)
            {
                // Offensive rebounds are measured against the team's own misses: 90 shots with 40
                // made leave 50, and 10 rebounds give a share of 0.2.
                case BadgeType.Rebounds:
                    successes += lines.Sum(line => line.OffensiveRebounds);
                    tries += lines.Sum(line => line.TwoPointsFGAttempts + line.ThreePointsFGAttempts - line.TwoPointsFGMade - line.ThreePointsFGMade);
                    break;
                case BadgeType.Blocks:
                    successes += lines.Sum(line => line.Blocks);
                    tries += against.Sum(line => line.TwoPointsFGAttempts + line.ThreePointsFGAttempts);
                    break;
                // Here the opponents' misses are the successes, so that good defending raises the
                // share as good shooting does elsewhere.
                case BadgeType.Defense or BadgeType.DefenseGuards or BadgeType.DefenseForwards or BadgeType.DefenseCenters
                    or BadgeType.LosingDefense or BadgeType.WinningDefense:
                    AddShots(against, type, isSuccess: false);
                    break;
                default:
                    AddShots(lines, type, isSuccess: true);
                    break;
            }
        }

        private void AddShots(List<BasketGameStats> lines, BadgeType type, bool isSuccess)
        {
            // A shot is one number: its zone, with MadeShotOffset added if it went in. The
            // remainder gives back the zone in either case.
            foreach (int shot in lines.SelectMany(line => line.ListShotPositions).Where(shot => IsAbout(type, shot % BasketGameStats.MadeShotOffset)))
            {
                tries++;
                successes += shot >= BasketGameStats.MadeShotOffset == isSuccess ? 1 : 0;
            }
        }

        /// <summary>
        /// Zones up to 3 are the paint, 4 to 6 the mid-range and those above 6 the threes. Types
        /// not named here, those of defence among them, count each shot.
        /// </summary>
        private static bool IsAbout(BadgeType type, int zone) => type switch
        {
            BadgeType.Fg2 => zone <= 6,
            BadgeType.PaintBonus or BadgeType.LosingFgPaint or BadgeType.WinningFgPaint => zone <= 3,
            BadgeType.MidRangeBonus or BadgeType.LosingFgMidrange or BadgeType.WinningFgMidrange => zone is > 3 and <= 6,
            BadgeType.Fg3 or BadgeType.LosingFg3 or BadgeType.WinningFg3 => zone > 6,
            _ => true,
        };
    }
}
