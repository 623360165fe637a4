/*
 * Checks the chance rules of BasketballGameHelper by repeating one decision many times and
 * comparing how often it comes true with the expected probability. Share does the counting, while
 * Shoot and With build the situation: Shoot fills in slots and a fresh stats line, With changes
 * one trait of an otherwise average player. Since Player sets the same neutral values for
 * everyone, a deviation from 0.45 or 0.35 comes from the circumstance under test.
 */
using static Vexa.Game.Basketball.BasketballGameStrategy;

namespace Vexa.Game.Tests.Basketball;

public class BasketballGameHelperTests
{
    /// <summary>
    /// A share near one half has a standard error of about 0.0025 at 40000 tries, so the tolerance
    /// of 0.01 spans four of them. Fewer tries would let correct rules fail by chance.
    /// </summary>
    private const int Tries = 40000;
    private const double Tolerance = 0.01;

    /// <summary>A player with average hands: 0.45 from two, 0.35 from three, fresh and healthy.</summary>
    private static BasketballPlayer Player(int position) => new()
    {
        Position = position,
        BaseFieldGoalPercentage = 0.45,
        Base3FieldGoalPercentage = 0.35,
        GameEnergy = 100,
        DefenseRating = 50,
        Potential = 0,
    };

    /// <summary>
    /// The rows carry delegates rather than results, so the shots are taken inside the test, after
    /// its TestWorld exists, and with new players on each try.
    /// </summary>
    public static TheoryData<string, double, Func<bool>> Shots()
    {
        // A bonus of 60 would lift 0.45 to 1.05 but stops at 0.7, and -60 stops at 0.15; a
        // centre's three, 0.35 + 0.6, stops at 0.4. A defender rated 25 points higher costs the
        // shooter 0.05, as does a matching strategy bonus of 5, while a Potential of 5 adds 0.05.
        return new TheoryData<string, double, Func<bool>>
        {
            { "even match-up", 0.45, () => Shoot(Player(1), Player(1)) },
            { "centre shoots from mid-range", 0.3, () => Shoot(Player(4), Player(4)) },
            { "centre shoots in the paint", 0.45, () => Shoot(Player(4), Player(4), isPaint: true) },
            { "a bonus counts once and has a ceiling", 0.7, () => Shoot(Player(1), Player(1), bonus: 60) },
            { "nobody is hopeless", 0.15, () => Shoot(Player(1), Player(1), bonus: -60) },
            { "a centre's three has its own ceiling", 0.4, () => Shoot(Player(4), Player(4), isThree: true, bonus: 60) },
            { "big against small near the basket", 0.45 * 1.06, () => Shoot(Player(3), Player(0), isPaint: true) },
            { "small against a centre outside", 0.45, () => Shoot(Player(1), Player(4)) },
            { "small against a centre from afar", 0.35 * 1.06, () => Shoot(Player(1), Player(4), isThree: true) },
            { "tired shooter", 0.37, () => Shoot(With(Player(1), player => player.GameEnergy = 20), Player(1)) },
            { "injured shooter", 0.2, () => Shoot(With(Player(1), player => player.InjuryDays = 3), Player(1)) },
            { "injured defender", 0.7, () => Shoot(Player(1), With(Player(1), player => player.InjuryDays = 3)) },
            { "centre in a guard's slot", 0.45 - 0.15, () => Shoot(Player(4), Player(4), isPaint: true, slot: 1, defenderSlot: 4) },
            { "centre defends in a guard's slot", 0.45 + 0.21, () => Shoot(Player(1), Player(4), slot: 1) },
            { "defence against guards", 0.4, () => Shoot(Player(1), Player(1), strategy: new() { Type = StrategyType.GUARDS, MainBonus = 5 }) },
            { "good defender", 0.4, () => Shoot(Player(1), With(Player(1), player => player.DefenseRating = 75)) },
            { "talented shooter", 0.5, () => Shoot(With(Player(1), player => player.Potential = 5), Player(1)) },
            { "defence against others", 0.45, () => Shoot(Player(1), Player(1), strategy: new() { Type = StrategyType.CENTER, MainBonus = 5 }) },
        };
    }

    /// <summary>
    /// Delegates can't be serialized for discovery, so the rows are enumerated only when the test
    /// runs.
    /// </summary>
    [Theory]
    [MemberData(nameof(Shots), DisableDiscoveryEnumeration = true)]
    public void A_shot_falls_as_often_as_its_circumstances_say(string circumstances, double expected, Func<bool> shoot)
    {
        using TestWorld world = new();
        Assert.True(Math.Abs(Share(shoot) - expected) < Tolerance, circumstances);
    }

    /// <summary>
    /// The enabled super steal doubles 0.2 to 0.4, but 9 steals a game still end at the ceiling of
    /// 0.5; none at all leaves 0.09.
    /// </summary>
    [Theory]
    [InlineData(0, false, 0.09)]
    [InlineData(1.2, false, 0.2)]
    [InlineData(1.2, true, 0.4)]
    [InlineData(9, true, 0.5)]
    public void Steals_have_a_floor_and_a_ceiling(double steals, bool isSuperSteal, double expected)
    {
        using TestWorld world = new();
        BasketballPlayer defender = With(Player(1), player => player.BaseStealsPerGame = steals);
        BasketGameConfig config = new() { IsSuperStealEnabled = isSuperSteal };
        Assert.Equal(expected, Share(() => BasketballGameHelper.TryToSteal(Player(1), defender, config)), Tolerance);
    }

    [Fact]
    public void Passes_and_rebounds_go_to_players_by_their_rates()
    {
        using TestWorld world = new();
        List<BasketballPlayer> floor = [.. Enumerable.Range(0, 5).Select(Player)];
        // Assists become 0 to 4 and count squared: without shooter 2 the weights are 0 + 1 + 9 +
        // 16 = 26, of which player 4 holds 16. Rebounds become 0.1 to 0.5 and count as they are,
        // so player 4 holds 0.5 of 1.5.
        for (int i = 0; i < 5; i++)
        {
            floor[i].BaseAssistsPerGame = i;
            floor[i].BaseOffenseReboundsPerGame = 0.1 * (i + 1);
        }

        // The shooter is left out, and who passes twice as well as another passes four times as often.
        Assert.Equal(16.0 / 26, Share(() => BasketballGameHelper.GetAssistingPlayer(floor[2], floor) == floor[4]), Tolerance);

        Assert.Equal(0.5 / 1.5, Share(() => BasketballGameHelper.GetRebounder(floor[4], floor, false, true) == floor[4]), Tolerance);
        Assert.Equal(0, Share(() => BasketballGameHelper.GetRebounder(floor[4], floor, true, true) == floor[4]));
        // With only the shooter on the floor there is nobody to pass, and the answer is null.
        Assert.Null(BasketballGameHelper.GetAssistingPlayer(floor[0], [floor[0]]));

        // Whoever fights best for the ball doesn't always catch it: the others get more than their rates say.
        Assert.InRange(Share(() => BasketballGameHelper.GetCatcherOfRebound(floor[4], floor, false, true) == floor[4]), 0.25, 0.31);
    }

    private static bool Shoot(
        BasketballPlayer shooter,
        BasketballPlayer defender,
        bool isThree = false,
        bool isPaint = false,
        int bonus = 0,
        int? slot = null,
        int? defenderSlot = null,
        BasketballGameStrategy? strategy = null)
    {
        BasketGameStats line = new() { ShotBonus = bonus };
        int shooterSlot = slot ?? shooter.Position;
        // Without its own slot the defender takes the shooter's explicit slot, and only then his
        // own position. That is why the row with a centre in a guard's slot has to pass
        // defenderSlot 4 to keep the defender in place.
        bool isMade = BasketballGameHelper.ShootBall(
            shooter, defender, isThree, isPaint, strategy, line, shooterSlot, defenderSlot ?? (slot ?? defender.Position), false, false, false, out _);
        // The shot must use up the bonus, or it would count again for the next one.
        Assert.Equal(0, line.ShotBonus);
        return isMade;
    }

    /// <summary>
    /// Changes the given player himself and hands him back, so that the call fits into an
    /// expression.
    /// </summary>
    private static BasketballPlayer With(BasketballPlayer player, Action<BasketballPlayer> change)
    {
        change(player);
        return player;
    }

    private static double Share(Func<bool> test) => Enumerable.Range(0, Tries).Count(_ => test()) / (double)Tries;
}
