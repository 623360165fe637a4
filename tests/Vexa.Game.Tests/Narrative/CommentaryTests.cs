/*
 * Tests when the on-court commentator speaks and which sample he picks. Each test loads its own
 * samples with Use, reports plays to an OnCourtPersonaEngine and reads the outcome with
 * GetTextToDisplay. A comment waits in the engine until OnTextDisplayed is called, and
 * EnableTimeshiftForNextAction makes the next play speak for certain, even over a waiting comment.
 * Samples therefore have to be few and distinct, so that the text shows which rule was at work.
 */
using static Vexa.Game.Narrative.PersonaCourtSample;

namespace Vexa.Game.Tests.Narrative;

public sealed class CommentaryTests
{
    /// <summary>
    /// A chance of 0 must never speak, since no roll lies below 0. The other rows allow a band two
    /// points wide for the share of comments.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(10, 0.08, 0.10)]
    [InlineData(90, 0.88, 0.90)]
    public void A_chance_is_a_roll_below_it(int probability, double least, double most)
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        Use(new() { PostProbabilityDunk = probability, ListSamples = [Comment(Trigger.DUNK, "Wow.")] });
        OnCourtPersonaEngine engine = new();
        int comments = 0;
        for (int i = 0; i < 10_000; i++)
        {
            engine.OnDunk(game, game.BallOwner, game.BallDefender, true, new());
            comments += engine.GetTextToDisplay() is null ? 0 : 1;
            // Clears the comment; otherwise it would still be waiting on the next pass and be
            // counted again.
            engine.OnTextDisplayed();
        }

        Assert.InRange(comments / 10_000.0, least, most);
    }

    [Fact]
    public void After_a_decision_every_play_is_commented_even_over_a_comment_that_waits()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        (BasketballPlayer attacker, BasketballPlayer defender) = (game.BallOwner, game.BallDefender);
        OnCourtPersonaEngine engine = new();
        // 101 makes the comment on a three certain, while fouls have no probability set and stay
        // silent without a decision.
        Use(new() { PostProbabilityThrees = 101, ListSamples = [Comment(Trigger.THREE, "Three by OPLAYER.DPLAYER"), Comment(Trigger.FOUL, "DPLAYER holds HER.")] });

        engine.OnFoul(attacker, defender);
        Assert.Null(engine.GetTextToDisplay());
        engine.OnThreePointer(game, attacker, true);
        engine.OnFoul(attacker, defender);
        // The foul has not replaced the waiting text. DPLAYER becomes nothing, because a three is
        // reported without a defender.
        Assert.Equal($"Three by <b>{attacker.Name}</b>.", engine.GetTextToDisplay());

        engine.EnableTimeshiftForNextAction();
        // A moment in which nothing happens neither uses up the decision nor removes the comment;
        // the foul after it does both.
        engine.OnNothingHappening(attacker, defender);
        Assert.StartsWith("Three", engine.GetTextToDisplay());
        engine.OnFoul(attacker, defender);
        Assert.Equal($"<b>{defender.Name}</b> holds {attacker.GetGenderQualifier()}.", engine.GetTextToDisplay());

        engine.OnTextDisplayed();
        // The decision counted for one play only, so this foul is silent again.
        engine.OnFoul(attacker, defender);
        Assert.Null(engine.GetTextToDisplay());
    }

    /// <summary>The comment is about the defender, the situation is the shooter's.</summary>
    [Fact]
    public void A_comment_fits_when_all_its_tags_hold()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        (BasketballPlayer shooter, BasketballPlayer defender) = (game.BallOwner, game.BallDefender);
        (shooter.Position, shooter.PlayerLevel) = (BasketballPlayer.PositionCenter, SportsPlayer.PlayerLevelRookie);
        (defender.Position, defender.PlayerLevel) = (BasketballPlayer.PositionPointGuard, SportsPlayer.PlayerLevelAllStar);
        // A fifth quarter is overtime, and with no points scored yet the game is close as well.
        game.CurrentQuarter = 5;
        // All tags of the first sample hold. Every other sample joins Rookie, which holds, to one
        // tag that does not, so an engine content with a single match would show that tag's name.
        Use(new()
        {
            ListSamples =
            [
                Comment(Trigger.BLOCKS, "all", TriggerTag.Rookie, TriggerTag.CloseGame, TriggerTag.Overtime, TriggerTag.Center, TriggerTag.ThreesCount),
                .. Enum.GetValues<TriggerTag>().Except([TriggerTag.Rookie, TriggerTag.CloseGame, TriggerTag.Overtime, TriggerTag.Center, TriggerTag.ThreesCount])
                    .Select(tag => Comment(Trigger.BLOCKS, tag.ToString(), TriggerTag.Rookie, tag)),
            ],
        });
        OnCourtPersonaEngine engine = new();

        // Repeated because the pick among fitting samples is random: one that fits wrongly could
        // stay unseen in a single try.
        for (int i = 0; i < 50; i++)
        {
            engine.EnableTimeshiftForNextAction();
            engine.OnBlock(game, shooter, defender, true);
            Assert.Equal(("all", defender.Id), (engine.GetTextToDisplay(), engine.GetFeaturedPlayerId()));
        }
    }

    /// <summary>
    /// Only the basket that passes the old high is told. A shot worth two that leads to 42 came
    /// from 40 and beats a high of 40; one that leads to 43 came from 41, when the high was already
    /// broken. Equalling it is not enough, and 31 points are too few to be told.
    /// </summary>
    [Theory]
    [InlineData(40, 41, true)]
    [InlineData(40, 42, true)]
    [InlineData(40, 43, false)]
    [InlineData(40, 40, false)]
    [InlineData(31, 32, true)]
    [InlineData(30, 31, false)]
    public void The_basket_that_beats_a_career_high_is_told(int highBefore, int points, bool isTold)
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        BasketballPlayer shooter = game.BallOwner;
        shooter.MaxPoints = highBefore;
        Use(new() { ListSamples = [Comment(Trigger.CAREER_HIGH_POINTS, "More than ever!")] });
        OnCourtPersonaEngine engine = new();
        BasketGameStats line = new();
        // Free throws count one point each, so any total can be reached, odd ones too.
        for (int i = 0; i < points; i++)
        {
            line.IncreaseFreeThrowsMade();
        }

        engine.OnMidRangeShot(shooter, game.BallDefender, line);

        Assert.Equal(isTold, engine.GetTextToDisplay() is not null);
    }

    [Fact]
    public void A_three_can_beat_a_career_high_too()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        BasketballPlayer shooter = game.BallOwner;
        shooter.MaxPoints = 40;
        Use(new() { ListSamples = [Comment(Trigger.CAREER_HIGH_POINTS, "More than ever!")] });
        OnCourtPersonaEngine engine = new();
        // Fourteen threes and a free throw make 43 points. Before this basket there were 40, which
        // only equalled the high, so the worth of the shot has to be taken as three and not two.
        game.GetGameStats(shooter).ThreePointsFGMade = 14;
        game.GetGameStats(shooter).FreeThrowsMade = 1;

        engine.OnThreePointer(game, shooter, true);

        Assert.NotNull(engine.GetTextToDisplay());
    }

    [Fact]
    public void A_franchise_player_gets_any_decision_others_those_of_the_ball_owners_position()
    {
        using TestWorld world = new();
        BasketballGame game = MatchTeams.NewGame();
        game.BallOwner.Position = BasketballPlayer.PositionPointGuard;
        // The only situation asks for condition C, which a point guard with the ball does not
        // meet; a franchise player is offered it all the same.
        Use(new() { ListTimeShiftSituations = [new() { Condition = BasketTimeShiftSituation.ConditionType.C }] });
        OnCourtPersonaEngine engine = new();

        Assert.Null(engine.GetGameSituation(game, false));
        Assert.NotNull(engine.GetGameSituation(game, true));
    }

    private static PersonaCourtSample Comment(Trigger trigger, string text, params TriggerTag[] tags) =>
        new() { SampleTrigger = trigger, Text = text, ListTags = [.. tags] };

    /// <summary>
    /// May be called after the engine is built, as one test does, so the engine must look the
    /// samples up when a play is reported.
    /// </summary>
    private static void Use(PersonaCourtSamples samples) => GameAssets.Replace(samples);
}
