/*
 * Turns plays of a live game into at most one waiting comment. Each On method decides whether to
 * speak, by a roll in CanPost or only when forced through PostIfForced, and Post then picks a
 * fitting sample, fills in the names and stores the text with the featured player. The caller
 * reads the text and must call OnTextDisplayed afterwards, because a waiting text keeps ordinary
 * plays from being commented on. The ShouldPostTimeshift flag overrides both the roll and the
 * waiting text until that same call clears it.
 */
using static Vexa.Game.Narrative.PersonaCourtSample;

namespace Vexa.Game.Narrative;

/// <summary>The commentator of the coach's live game: hears every play, and sometimes has something to say.</summary>
public sealed class OnCourtPersonaEngine
{
    private const string OffensivePlayerToken = "OPLAYER";
    private const string DefensivePlayerToken = "DPLAYER";
    private const int PostProbabilityAndOne = 50;
    private const int PostProbabilityHotStreak = 15;
    /// <summary>
    /// Compared with &lt;= on a d100 roll, while the PostProbability values are compared with &lt;.
    /// </summary>
    private const int NicknameChance = 9;
    /// <summary>
    /// Shared by three tags: a lead of 5 either way is still close, while 6 counts as winning or
    /// losing.
    /// </summary>
    private const int CloseGameMargin = 5;
    private const int QuartersOfAHalf = 2;
    private const int LastQuarter = 4;
    private const double StarPointsPerGame = 25;

    /// <summary>A lower career high is too easily beaten to be spoken of.</summary>
    private const int LowestCareerHigh = 31;

    private const int PointsOfBasket = 2;
    private const int PointsOfThree = 3;

    /// <summary>
    /// Null means that nothing waits, which CanPost needs before an unforced play may speak.
    /// </summary>
    private string? textToDisplay;
    /// <summary>
    /// Set together with the text, but kept after the text has been shown, so it names the player
    /// of the latest comment and doesn't tell whether one still waits.
    /// </summary>
    private string? featuredPlayerId;

    /// <summary>The next play gets a comment whatever it is.</summary>
    public bool ShouldPostTimeshift { get; set; }

    private static PersonaCourtSamples Data => GameAssets.Get<PersonaCourtSamples>();

    /// <summary>The comment that waits to be shown, if any.</summary>
    public string? GetTextToDisplay() => textToDisplay;

    public string? GetFeaturedPlayerId() => featuredPlayerId;

    /// <summary>
    /// Frees the slot for the next comment and ends the forced mode. Until this is called, each
    /// further play with a fitting sample replaces the waiting text if the mode is on.
    /// </summary>
    public void OnTextDisplayed()
    {
        textToDisplay = null;
        ShouldPostTimeshift = false;
    }

    /// <summary>The coach has told a player what to do: what comes of it must not pass in silence.</summary>
    public void EnableTimeshiftForNextAction() => ShouldPostTimeshift = true;

    /// <summary>A decision to offer the coach now, when one fits the player with the ball.</summary>
    public BasketTimeShiftSituation? GetGameSituation(BasketballGame game, bool isInMyPlayerMode)
    {
        // In my-player mode the position of the ball owner isn't checked, so all situations are
        // candidates.
        List<BasketTimeShiftSituation> fitting = Data.ListTimeShiftSituations.FindAll(situation => isInMyPlayerMode || situation.IsConditionRespected(game.BallOwner.Position));
        // Draw is only reached with at least one candidate; null tells the caller to offer no
        // decision now.
        return fitting.Count == 0 ? null : ToldTexts.GetInstance().Draw(fitting, situation => situation.Description);
    }

    public void OnDunk(BasketballGame game, BasketballPlayer oPlayer, BasketballPlayer dPlayer, bool isHomeOffense, BasketGameStats basketGameStats)
    {
        if (CanPost(Data.PostProbabilityDunk))
        {
            Post(Trigger.DUNK, oPlayer, dPlayer, oPlayer, GetTagsForSituation(game, oPlayer, isHomeOffense));
        }

        // Runs whether or not the dunk was commented on, and comes last so that a career high
        // replaces the dunk's text.
        PostCareerHigh(oPlayer, basketGameStats);
    }

    /// <summary>
    /// Has no probability of its own: an ordinary mid-range basket is only spoken of when forced or
    /// when it makes a career high.
    /// </summary>
    public void OnMidRangeShot(BasketballPlayer oPlayer, BasketballPlayer dPlayer, BasketGameStats basketGameStats)
    {
        PostIfForced(Trigger.MIDRANGE, oPlayer, dPlayer);
        PostCareerHigh(oPlayer, basketGameStats);
    }

    public void OnThreePointer(BasketballGame game, BasketballPlayer oPlayer, bool isHomeOffense)
    {
        if (CanPost(Data.PostProbabilityThrees))
        {
            Post(Trigger.THREE, oPlayer, null, oPlayer, GetTagsForSituation(game, oPlayer, isHomeOffense));
        }

        // The three points must be passed on, because PostCareerHigh otherwise takes the basket
        // for two and would miss some records. With a best of 31 and a three that brings 34, 34 -
        // 2 = 32 is above 31, but 34 - 3 = 31 is not.
        PostCareerHigh(oPlayer, game.GetGameStats(oPlayer), PointsOfThree);
    }

    public void OnBlock(BasketballGame game, BasketballPlayer oPlayer, BasketballPlayer dPlayer, bool isHomeOffense)
    {
        if (CanPost(Data.PostProbabilityBlocks))
        {
            // The defender is featured as the one who made the play, but the tags still describe
            // the attacker and his side's lead.
            Post(Trigger.BLOCKS, oPlayer, dPlayer, dPlayer, GetTagsForSituation(game, oPlayer, isHomeOffense));
        }
    }

    public void OnSteal(BasketballGame game, BasketballPlayer oPlayer, BasketballPlayer dPlayer, bool isHomeOffense)
    {
        if (CanPost(Data.PostProbabilitySteals))
        {
            Post(Trigger.STEALS, oPlayer, dPlayer, dPlayer, GetTagsForSituation(game, oPlayer, isHomeOffense));
        }
    }

    public void OnShotFailed(BasketballPlayer shooter, BasketballPlayer defender) => PostIfForced(Trigger.FAIL, shooter, defender);

    public void OnFoul(BasketballPlayer shooter, BasketballPlayer defender) => PostIfForced(Trigger.FOUL, shooter, defender);

    public void OnNothingHappening(BasketballPlayer shooter, BasketballPlayer defender) => PostIfForced(Trigger.NOTHING, shooter, defender);

    public void OnAndOne(BasketballPlayer oPlayer)
    {
        if (CanPost(PostProbabilityAndOne))
        {
            Post(Trigger.AND_ONE, oPlayer, null, oPlayer);
        }
    }

    public void OnHotStreak(BasketballPlayer oPlayer)
    {
        if (CanPost(PostProbabilityHotStreak))
        {
            Post(Trigger.HOT_STREAK, oPlayer, null, oPlayer);
        }
    }

    /// <summary>What can be said of the moment, seen from the side that attacks.</summary>
    private static List<TriggerTag> GetTagsForSituation(BasketballGame game, BasketballPlayer shooter, bool isHomeOffense)
    {
        List<TriggerTag> tags = [];
        // Positive when the attacking side is ahead. At home 80, visitors 88, a visitor's attack
        // has a lead of 8 and a home attack one of -8.
        int lead = isHomeOffense ? game.HomeTeamScore - game.VisitorTeamScore : game.VisitorTeamScore - game.HomeTeamScore;
        AddIf(shooter.PlayerLevel == SportsPlayer.PlayerLevelAllStar, TriggerTag.AllStar);
        AddIf(shooter.PlayerLevel == SportsPlayer.PlayerLevelRookie, TriggerTag.Rookie);
        // Only from the third quarter on, overtime included; an early tie gets no score tag at
        // all.
        AddIf(Math.Abs(lead) <= CloseGameMargin && game.CurrentQuarter > QuartersOfAHalf, TriggerTag.CloseGame);
        AddIf(game.CurrentQuarter == LastQuarter, TriggerTag.FourthQuarter);
        // Excludes FourthQuarter: quarter 5 is overtime only, so a sample that asks for both tags
        // can't fit.
        AddIf(game.CurrentQuarter > LastQuarter, TriggerTag.Overtime);
        AddIf(lead < -CloseGameMargin, TriggerTag.Losing);
        AddIf(lead > CloseGameMargin, TriggerTag.Winning);
        AddIf(shooter.GetSeasonPtsPerGame() >= StarPointsPerGame, TriggerTag.TwentyFivePpg);
        AddIf(shooter.Position is BasketballPlayer.PositionPointGuard or BasketballPlayer.PositionShootingGuard, TriggerTag.Guard);
        AddIf(shooter.Position is BasketballPlayer.PositionSmallForward or BasketballPlayer.PositionPowerForward, TriggerTag.Forward);
        AddIf(shooter.Position == BasketballPlayer.PositionCenter, TriggerTag.Center);
        // Holds only if threes count in this game and the four-point bonus is off, so samples that
        // rely on the usual value of a three can ask for this tag.
        AddIf(game.CountsThrees && !game.GameConfig.IsFourPointsBonusEnabled, TriggerTag.ThreesCount);
        return tags;

        void AddIf(bool holds, TriggerTag tag)
        {
            if (holds)
            {
                tags.Add(tag);
            }
        }
    }

    /// <summary>
    /// Names go in first, then the gender variants are settled by the attacker, even when the
    /// defender is featured, and last the procedural parts separated by '|'. Only the attacker can
    /// be called by his nickname.
    /// </summary>
    private static string FillIn(string text, BasketballPlayer oPlayer, BasketballPlayer? dPlayer)
    {
        bool isCalledByNickname = oPlayer.Nickname.IsNotEmpty() && RandomExtension.RollD100() <= NicknameChance;
        string offensiveName = isCalledByNickname ? oPlayer.Nickname : oPlayer.Name;
        string filled = text.PutName(OffensivePlayerToken, offensiveName.Bold()).PutName(DefensivePlayerToken, dPlayer?.Name.Bold());
        return Career.Texts.ReplaceAllProceduralText(Career.Texts.ReplaceGenderTexts(filled, oPlayer), '|');
    }

    /// <summary>
    /// The order matters: a forced play passes without a roll and even if a text waits, while
    /// otherwise a waiting text refuses the play before any roll is made.
    /// </summary>
    private bool CanPost(int probability) => ShouldPostTimeshift || (textToDisplay is null && RandomExtension.RollD100() < probability);

    /// <summary>
    /// Passes no tags, so any sample for the trigger may be drawn, whatever its own tags ask for.
    /// </summary>
    private void PostIfForced(Trigger trigger, BasketballPlayer oPlayer, BasketballPlayer dPlayer)
    {
        if (ShouldPostTimeshift)
        {
            Post(trigger, oPlayer, dPlayer, oPlayer);
        }
    }

    /// <summary>Speaks when this basket, and none before it, beat the shooter's best game.</summary>
    private void PostCareerHigh(BasketballPlayer shooter, BasketGameStats stats, int pointsOfBasket = PointsOfBasket)
    {
        // The stats must already include this basket, since its points are subtracted below to get
        // the score before it.
        int points = stats.PointsMade;
        // Silent in preseason; without a season the check passes. With a best of 35, going from 34
        // to 36 speaks, as 36 - 2 = 34 is not above 35. The next basket, to 38, is silent because
        // 38 - 2 = 36 already was, provided MaxPoints is still 35.
        if (Career.Season is not { IsPreseason: true } && shooter.MaxPoints >= LowestCareerHigh && points > shooter.MaxPoints && points - pointsOfBasket <= shooter.MaxPoints)
        {
            Post(Trigger.CAREER_HIGH_POINTS, shooter, null, shooter);
        }
    }

    /// <summary>Takes the place of a comment that still waits. Without a fitting one the commentator keeps quiet.</summary>
    /// <param name="tags">What holds now; a comment that asks for more doesn't fit. Without them, any comment on such a play does.</param>
    private void Post(Trigger trigger, BasketballPlayer oPlayer, BasketballPlayer? dPlayer, BasketballPlayer featured, List<TriggerTag>? tags = null)
    {
        List<PersonaCourtSample> fitting = Data.ListSamples.FindAll(
            sample => sample.SampleTrigger == trigger && (tags is null || tags.ContainsAll(sample.ListTags)));
        // With no fitting sample the earlier text and featured player stay as they were, and a
        // forced mode stays on for the next play.
        if (fitting.Count > 0)
        {
            PersonaCourtSample comment = ToldTexts.GetInstance().Draw(fitting, sample => sample.Text);
            textToDisplay = FillIn(comment.Text, oPlayer, dPlayer);
            featuredPlayerId = featured.Id;
        }
    }
}
