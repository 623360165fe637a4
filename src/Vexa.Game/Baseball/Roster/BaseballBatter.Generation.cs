/*
 * Invents the figures of a new batter's past, and derives his rating and price from them.
 * GenerateBatter sets the level first, because InventCareer reads it; OnPlayerGenerated comes
 * after both, because it keeps the OPS of the finished career as BaseCareerOps. Rating and price
 * are worked out from CareerLine at each call, so a lesson or a new season changes them without
 * further steps. ApplySpecialty and SetStatsFromProdigy alter the same Initial figures afterwards.
 */
namespace Vexa.Game.Baseball;

/// <summary>The past that a new batter comes with, and what he is worth.</summary>
public partial class BaseballBatter
{
    private const int AtBatsOfCareer = 225;
    private const double AverageOfLeague = 0.248;

    /// <summary>As in the seasons that follow: he comes home as often as he did.</summary>
    private const double HitsPerRun = 1.8;

    private const double RookieShare = 0.95;
    private const float StealsAttemptedPerGame = 0.3f;
    private const float StealsSuccessful = 0.7f;
    private const int BestRating = 99;
    private const float MostForARookie = 20;

    // What a university may teach him.

    private const int LessonContact = 0;
    private const int LessonPower = 1;
    private const int LessonSpeed = 2;

    /// <summary>A coefficient of 0 leaves it to his level how good he is.</summary>
    public static BaseballBatter GenerateBatter(string name, string position, int level, double initialCoeff)
    {
        BaseballBatter batter = new() { Name = name, PlayerLevel = level, PreferredPosition = position };
        // The rookie's share lowers only a coefficient taken from his level; one given by the
        // caller is used as it is.
        batter.InventCareer(initialCoeff > 0 ? initialCoeff : batter.GetCoeffByLevel() * (level == PlayerLevelRookie ? RookieShare : 1));
        batter.Hand = RandomExtension.NextInt(0, 10) <= 3 ? HandLeft : HandRight;
        // This replaces the position that was asked for, so a caller who needs a certain fielder
        // must check what he got.
        if (RandomExtension.NextInt(0, 100) <= 6)
        {
            batter.PreferredPosition = DesignatedHitterPosition;
        }

        batter.OnPlayerGenerated(false);
        return batter;
    }

    /// <summary>A player from the shipped rosters bats as he does there.</summary>
    public override void OnPlayerGenerated(bool isRealPlayer)
    {
        // A switch hitter stays one whatever the roll; real players don't roll at all.
        IsSwitchHitter |= !isRealPlayer && RandomExtension.RollD100() < 2;
        BaseCareerOps = CareerLine.Ops;
    }

    /// <summary>
    /// A wOBA of 0.342 gives 84.5, cut to 84. From 0.4 upwards the cap of 99 holds.
    /// </summary>
    public override int GetPlayerRating() => Math.Min(BestRating, 250 * CareerLine.Woba - 1).TruncateToInt();

    public override int GetPlayerPrice()
    {
        if (CurrentContract is { IsInternational: true })
        {
            return GetInternationalPrice();
        }

        float rating = GetPlayerRating();
        // The curve adds about 6.8 at a rating of 80 and 25.3 at 99, but dips to about -1.3 near
        // 57, hence the floors below.
        float price = GetBasePrice() + (0.0148f * rating * rating - 1.6738f * rating + 46);
        if (PlayerLevel > PlayerLevelRookie)
        {
            price = Math.Max(1, price);
        }

        // Added after the floor of 1, so that a title raises even the cheapest veteran.
        price += GetTitlesPrice(
            [TitleMvp],
            [TitleMvpCandidate, TitleAllStar, TitleRookieYear],
            [BatterTitleHomerunsTitle, BatterTitleRbiTitle, BatterTitleBattingTitle]);
        price += IsLegendary() ? 2 : 0;
        price *= IsHot() ? 1.05f : 1;
        // The cap comes after titles and form, so neither lifts a rookie or a minor league
        // contract above 20.
        if (PlayerLevel == PlayerLevelRookie || CurrentContract is { IsMinorTeam: true })
        {
            price = Math.Min(MostForARookie, price);
        }

        return MathF.Round(Math.Max(0, price), MidpointRounding.ToEven).TruncateToInt();
    }

    public override void ApplySpecialty(int strategy)
    {
        base.ApplySpecialty(strategy);
        switch (strategy)
        {
            case LessonContact:
                // At bats stay as they are, so his average rises. The bonus is a whole number: 55
                // hits bring 2 more, fewer than 20 bring none.
                InitialHits += GetSpecialtyBonus(InitialHits);
                break;
            case LessonPower:
                InitialHomeruns += GetSpecialtyBonus(InitialHomeruns);
                break;
            case LessonSpeed:
                InitialSteals += GetSpecialtyBonus(InitialSteals);
                break;
        }
    }

    public override void SetStatsFromProdigy(ProdigyCharacter character)
    {
        base.SetStatsFromProdigy(character);
        double power = character.Skill2 / 1000.0;
        // Needs at bats and steal attempts from an earlier career. Hits come first, as the next
        // three figures are shares of them: with 225 at bats, a Skill1 of 50 gives 0.27 * 225, so
        // 60 hits.
        InitialHits = ((character.Skill1 / 1000.0 + 0.22) * InitialAtBat).TruncateToInt();
        InitialDoubleHits = ((power + 0.18) * InitialHits).TruncateToInt();
        InitialTripleHits = ((power + 0.018) * InitialHits).TruncateToInt();
        InitialHomeruns = ((power + 0.13) * InitialHits).TruncateToInt();
        // Dividing by 101 keeps steals below the attempts even at a skill of 100.
        InitialSteals = (character.Skill3 / 101.0 * InitialStealsAttempts).TruncateToInt();
    }

    private void InventCareer(double coefficient)
    {
        InitialAtBat = (coefficient * AtBatsOfCareer * Vary()).TruncateToInt();
        InitialGames = InitialAtBat / RandomExtension.NextInt(2, 4);
        // The coefficient counts twice, as it has already scaled the at bats: without variation, 1
        // gives 55 hits and 1.2 gives 80.
        InitialHits = (coefficient * AverageOfLeague * Vary() * InitialAtBat).TruncateToInt();
        InitialRuns = (Vary() * InitialHits / HitsPerRun).TruncateToInt();
        InitialDoubleHits = (InitialHits * 0.18).TruncateToInt();
        InitialTripleHits = (InitialHits * 0.018).TruncateToInt();
        InitialHomeruns = (InitialHits * 0.13 * Vary()).TruncateToInt();
        InitialRbi = (Vary() * (InitialHits / 2)).TruncateToInt();
        InitialBaseOnBall = (InitialGames * 0.25 * Vary()).TruncateToInt();
        InitialStealsAttempts = (coefficient * InitialGames * StealsAttemptedPerGame * Vary()).TruncateToInt();
        InitialSteals = (coefficient * Vary() * InitialStealsAttempts * StealsSuccessful).TruncateToInt();
        // Here the coefficient works the other way round: the better the batter, the fewer his
        // strikeouts.
        InitialStrikeouts = ((2 - coefficient) * Vary() * 0.2
            * (InitialAtBat - InitialHits - InitialDoubleHits - InitialTripleHits - InitialHomeruns)).TruncateToInt();
        if (PlayerLevel == PlayerLevelRookie)
        {
            BeginCareer(coefficient);
        }
    }
}
