/*
 * Checks the strategies and time-shift situations that come with the game assets, because a match
 * picks them by id, position or zone and fills in their texts. Both tests load their list through
 * GameAssets and go through its entries, so a single bad entry is enough to fail. The texts are
 * checked for the capitalised words that stand for names and bonuses.
 */
using System.Text.RegularExpressions;

namespace Vexa.Game.Tests.Basketball;

public partial class MatchDataTests
{
    /// <summary>Teams draw their strategies by id, so these must exist, and the first of a side is what an unknown id means.</summary>
    [Fact]
    public void The_strategies_that_teams_draw_exist()
    {
        List<BasketballGameStrategy> strategies = GameAssets.Get<BasketballGameStrategies>().ListStrategies;
        // An id has to be unique within its side only: offense 1 and defense 1 may both exist, so
        // the pair is compared.
        Assert.Equal(strategies.Count, strategies.Select(strategy => (strategy.Id, strategy.IsOffense)).Distinct().Count());
        List<BasketballGameStrategy> offense = strategies.FindAll(strategy => strategy.IsOffense);
        List<BasketballGameStrategy> defense = strategies.FindAll(strategy => !strategy.IsOffense);
        Assert.Equal(BasketballGameStrategy.StrategyType.PAINT, offense[4].Type); // of a club with a great center
        Assert.Equal(BasketballGameStrategy.StrategyType.GUARDS, offense[6].Type);
        Assert.Equal(BasketballGameStrategy.StrategyType.SF, offense[7].Type);
        // Ids 0 to 7 must stand at the same indexes, which makes offense[4] above the strategy
        // with id 4. Entries after the eighth are free in their ids.
        Assert.Equal(Enumerable.Range(0, 8), offense.Take(8).Select(strategy => strategy.Id));
        Assert.Equal(Enumerable.Range(0, 5), defense.Take(5).Select(strategy => strategy.Id));
        Assert.Equal(BasketballGameStrategy.StrategyType.BALANCED, defense[0].Type);
        Translation.AvailableLanguage[] languages = [Translation.AvailableLanguage.French, Translation.AvailableLanguage.Portuguese];
        // The sequences are compared in order, so French must come before Portuguese and no third
        // language may follow.
        Assert.All(strategies, strategy => Assert.Equal(languages, strategy.ListNameTranslations!.Select(name => name.Language)));
        Assert.All(strategies, strategy => Assert.Equal(languages, strategy.ListDescriptionTranslations!.Select(text => text.Language)));
        // Id 0 is exempt. Every other strategy gives five texts: its own description and two for
        // each of two translations, where a missing women's text falls back to the common one.
        Assert.All(
            strategies.Where(strategy => strategy.Id > 0),
            strategy => Assert.All(
                strategy.ListDescriptionTranslations!.SelectMany(text => new[] { text.Text, text.WomensText ?? text.Text }).Prepend(strategy.Description),
                text =>
                {
                    Assert.Contains("PRIMARY", text, StringComparison.Ordinal);
                    Assert.Equal(strategy.SecondaryBonus > 0, text.Contains("SECONDARY", StringComparison.Ordinal));
                }));
    }

    [Fact]
    public void Every_ball_owner_finds_enough_situations_with_texts_that_can_be_filled()
    {
        List<BasketTimeShiftSituation> situations = GameAssets.Get<PersonaCourtSamples>().ListTimeShiftSituations;
        Assert.All(Enumerable.Range(0, 5), position => Assert.InRange(situations.Count(situation => situation.IsConditionRespected(position)), 4, 40));
        Assert.All(situations, situation =>
        {
            Assert.InRange(situation.ListChoices.Count, 2, 4);
            // The pattern takes the longest run of two or more capitals, so UHEA is one token and
            // not HEA after a U. A single capital that opens a sentence is no token.
            Assert.All(Capitals().Matches(situation.Description), token =>
                Assert.Contains(token.Value, new[] { "PLAYER", "DEFENDER", "UHEA", "HEA", "UOWN", "OWN", "HER" }));
            // This holds both ways: an assist needs the modifier and the word TEAMMATE, while
            // another choice may have one of them but not both.
            Assert.All(situation.ListChoices, choice => Assert.Equal(
                choice.Type == BasketballGame.TimeShiftChoice.Assist,
                choice.AssistIndexModifier != 0 && choice.ActionText.Contains("TEAMMATE", StringComparison.Ordinal)));

            // Three zones for each kind of shot.
            Assert.All(situation.ListChoices.Where(choice => choice.Zone > 0), choice => Assert.Equal((int)choice.Type, (choice.Zone + 2) / 3));
        });
    }

    [GeneratedRegex("[A-Z]{2,}")]
    private static partial Regex Capitals();
}
