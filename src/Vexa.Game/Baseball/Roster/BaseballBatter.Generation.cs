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
        BaseballBatter batter = new() { name = name, playerLevel = level, preferredPosition = position };
        batter.InventCareer(initialCoeff > 0 ? initialCoeff : batter.GetCoeffByLevel() * (level == PLAYER_LEVEL_ROOKIE ? RookieShare : 1));
        batter.hand = RandomExtension.NextInt(0, 10) <= 3 ? HAND_LEFT : HAND_RIGHT;
        if (RandomExtension.NextInt(0, 100) <= 6)
        {
            batter.preferredPosition = DH_POSITION;
        }

        batter.OnPlayerGenerated(false);
        return batter;
    }

    /// <summary>A player from the shipped rosters bats as he does there.</summary>
    public override void OnPlayerGenerated(bool isRealPlayer)
    {
        IsSwitchHitter |= !isRealPlayer && RandomExtension.RollD100() < 2;
        BaseCareerOps = CareerLine.Ops;
    }

    public override int GetPlayerRating() => Math.Min(BestRating, 250 * CareerLine.Woba - 1).TruncateToInt();

    public override int GetPlayerPrice()
    {
        if (currentContract is { isInternational: true })
        {
            return GetInternationalPrice();
        }

        float rating = GetPlayerRating();
        float price = GetBasePrice() + (0.0148f * rating * rating - 1.6738f * rating + 46);
        if (playerLevel > PLAYER_LEVEL_ROOKIE)
        {
            price = Math.Max(1, price);
        }

        price += GetTitlesPrice(
            [TITLE_MVP],
            [TITLE_MVP_CANDIDATE, TITLE_ALL_STAR, TITLE_ROOKIE_YEAR],
            [BATTER_TITLE_HR_TITLE, BATTER_TITLE_RBI_TITLE, BATTER_TITLE_BATTING_TITLE]);
        price += IsLegendary() ? 2 : 0;
        price *= IsHot() ? 1.05f : 1;
        if (playerLevel == PLAYER_LEVEL_ROOKIE || currentContract is { isMinorTeam: true })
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
                initialHits += GetSpecialtyBonus(initialHits);
                break;
            case LessonPower:
                initialHomeruns += GetSpecialtyBonus(initialHomeruns);
                break;
            case LessonSpeed:
                initialSteals += GetSpecialtyBonus(initialSteals);
                break;
        }
    }

    public override void SetStatsFromProdigy(ProdigyCharacter character)
    {
        base.SetStatsFromProdigy(character);
        double power = character.Skill2 / 1000.0;
        initialHits = ((character.Skill1 / 1000.0 + 0.22) * initialAtBat).TruncateToInt();
        initialDoubleHits = ((power + 0.18) * initialHits).TruncateToInt();
        initialTripleHits = ((power + 0.018) * initialHits).TruncateToInt();
        initialHomeruns = ((power + 0.13) * initialHits).TruncateToInt();
        initialSteals = (character.Skill3 / 101.0 * initialStealsAttempts).TruncateToInt();
    }

    private void InventCareer(double coefficient)
    {
        initialAtBat = (coefficient * AtBatsOfCareer * Vary()).TruncateToInt();
        initialGames = initialAtBat / RandomExtension.NextInt(2, 4);
        initialHits = (coefficient * AverageOfLeague * Vary() * initialAtBat).TruncateToInt();
        initialRuns = (Vary() * initialHits / HitsPerRun).TruncateToInt();
        initialDoubleHits = (initialHits * 0.18).TruncateToInt();
        initialTripleHits = (initialHits * 0.018).TruncateToInt();
        initialHomeruns = (initialHits * 0.13 * Vary()).TruncateToInt();
        initialRbi = (Vary() * (initialHits / 2)).TruncateToInt();
        initialBaseOnBall = (initialGames * 0.25 * Vary()).TruncateToInt();
        initialStealsAttempts = (coefficient * initialGames * StealsAttemptedPerGame * Vary()).TruncateToInt();
        initialSteals = (coefficient * Vary() * initialStealsAttempts * StealsSuccessful).TruncateToInt();
        initialStrikeouts = ((2 - coefficient) * Vary() * 0.2
            * (initialAtBat - initialHits - initialDoubleHits - initialTripleHits - initialHomeruns)).TruncateToInt();
        if (playerLevel == PLAYER_LEVEL_ROOKIE)
        {
            BeginCareer(coefficient);
        }
    }
}
