/*
 * Invents a new pitcher's past, and derives his rating and price from it. GeneratePitcher sets
 * level and role first, because InventCareer reads both to choose innings, games and either wins
 * or saves. OnPlayerGenerated follows, as it keeps the earned run average of the finished career
 * as BaseCareerEra. Rating and price read CareerLine at each call, so whatever changes the Initial
 * figures later, such as a lesson, shows in them at once.
 */
namespace Vexa.Game.Baseball;

/// <summary>The past that a new pitcher comes with, and what he is worth.</summary>
public partial class BaseballPitcher
{
    private const float WalksPerOut = 0.0737f;
    private const float MostForARookie = 20;
    private const int BestRating = 99;

    // What a university may teach him.

    private const int LessonPitching = 4;
    private const int LessonCommand = 5;
    private const int LessonStrikeouts = 6;

    /// <summary>A coefficient of 0 leaves it to his level how good he is.</summary>
    public static BaseballPitcher GeneratePitcher(string name, int level, bool isStarter, double coeffArg)
    {
        BaseballPitcher pitcher = new() { Name = name, PlayerLevel = level, IsStarter = isStarter };
        double coefficient = coeffArg > 0 ? coeffArg : pitcher.GetCoeffByLevel();
        // The second coefficient is about hits per inning and falls as the first rises: 1 gives
        // 0.9, 1.2 gives 0.7. The extra 0.25 depends on the argument, so a coefficient drawn from
        // the level doesn't bring it.
        pitcher.InventCareer(coefficient, 1.9 - coefficient + ((float)coeffArg == RookieLevelCoefficient ? 0.25 : 0));
        pitcher.Hand = RandomExtension.NextInt(0, 10) <= 3 ? HandLeft : HandRight;
        pitcher.OnPlayerGenerated(false);
        return pitcher;
    }

    public override void OnPlayerGenerated(bool isRealPlayer) => BaseCareerEra = CareerLine.Era;

    /// <summary>Nobody would pay him more than a roster's last man.</summary>
    public void MakeReallyBad() => InitialRuns = (InitialRuns * 1.5f).TruncateToInt();

    /// <summary>
    /// An average of 4 gives 25.177 * e^1.0248, so 70; 10 gives 25. Below about 1.98 the cap of 99
    /// holds.
    /// </summary>
    public override int GetPlayerRating() => Math.Min(BestRating, (25.177 * Math.Exp(0.1708 * (10 - CareerLine.Era))).TruncateToInt());

    public override int GetPlayerPrice()
    {
        if (CurrentContract is { IsInternational: true })
        {
            return GetInternationalPrice();
        }

        // The factors come to 0.13125 for each run of VORP in an average season: 80 runs over 2
        // seasons add 5.25.
        float price = GetBasePrice() + (float)(GetCareerVorp() * 0.0625 / SeasonsCount * 0.5 * 4.2);
        if (PlayerLevel > PlayerLevelRookie)
        {
            // The floor comes before the extra point, so an all-star has at least 2 here.
            price = Math.Max(1, price) + (PlayerLevel == PlayerLevelAllStar ? 1 : 0);
        }

        price += GetTitlesPrice(
            [TitleMvp, PitcherTitleCloserYear, PitcherTitlePerfectGame],
            [TitleMvpCandidate, TitleAllStar, PitcherTitleNoHitter, TitleRookieYear],
            [PitcherTitleEraTitle, PitcherTitleStrikeoutsTitle, PitcherTitleWinsTitle]);
        // A reliever loses a quarter of his titles' worth too, but not of the legend's bonus,
        // which is added afterwards.
        price *= IsStarter ? 1 : 0.75f;
        price += IsLegendary() ? 2 : 0;
        if (PlayerLevel == PlayerLevelRookie || CurrentContract is { IsMinorTeam: true })
        {
            price = Math.Min(MostForARookie, price);
        }

        // The least price is applied after the rookie's cap. It is never above 20, so the cap
        // still holds, and never below 0.
        return MathF.Round(Math.Max(GetLeastPrice(), price), MidpointRounding.ToEven).TruncateToInt();
    }

    public override void ApplySpecialty(int strategy)
    {
        base.ApplySpecialty(strategy);
        switch (strategy)
        {
            case LessonPitching:
                // For a pitcher, fewer hits and home runs are better, so these two lessons
                // subtract: 220 hits become 209.
                InitialHits -= GetSpecialtyBonus(InitialHits);
                break;
            case LessonCommand:
                InitialHomeruns -= GetSpecialtyBonus(InitialHomeruns);
                break;
            case LessonStrikeouts:
                InitialStrikeouts += GetSpecialtyBonus(InitialStrikeouts);
                break;
        }
    }

    public override void SetStatsFromProdigy(ProdigyCharacter character)
    {
        base.SetStatsFromProdigy(character);
        InitialHits = (1.2 * InitialInningsPlayed - 2 * character.Skill1 / 1000.0).TruncateToInt();
        // A high skill could take away more walks than he has: 12 walks and a skill of 80 would
        // give -4, so 0 is the limit.
        InitialBaseOnBall = Math.Max(0, (InitialBaseOnBall - character.Skill2 / 5.0).TruncateToInt());
        InitialStrikeouts += character.Skill3;
    }

    private void InventCareer(double coefficient, double hitCoefficient)
    {
        // The switch belongs to PlayerLevel alone and is multiplied afterwards: a rookie gets 99
        // to 121 innings.
        double innings = Vary() * PlayerLevel switch
        {
            PlayerLevelRookie => 110,
            PlayerLevelElite => 660,
            PlayerLevelAllStar => 770,
            _ => 220,
        };
        if (IsStarter)
        {
            InitialInningsPlayed = innings;
            InitialGames = innings / 7 * Vary();
            InitialWins = (Vary() * coefficient * InitialGames * 0.5).TruncateToInt();
            // Whatever he didn't win he lost: 31.4 games with 15 wins leave 16 losses.
            InitialLoses = (InitialGames - InitialWins).TruncateToInt();
        }
        else
        {
            // Half the innings in a quarter as many games means two innings a game. Of 220 innings
            // he keeps 110, in 55 games.
            InitialInningsPlayed = innings * 0.5;
            InitialGames = innings * 0.25;
            InitialSavesAttempts = (innings * 0.125 * Vary()).TruncateToInt();
            // The halving is in whole numbers: 27 attempts count as 13 before coefficient and
            // variation.
            InitialSaves = (Vary() * coefficient * (InitialSavesAttempts / 2)).TruncateToInt();
        }

        // Must precede runs and home runs, which are shares of the hits.
        InitialHits = (hitCoefficient * InitialInningsPlayed * Vary()).TruncateToInt();
        InitialBaseOnBall = (Vary() * InitialInningsPlayed * 3 * WalksPerOut).TruncateToInt();
        InitialRuns = (Vary() * InitialHits * 0.39).TruncateToInt();
        InitialHomeruns = (Vary() * InitialHits * 0.09).TruncateToInt();
        InitialStrikeouts = (coefficient * InitialInningsPlayed * Vary()).TruncateToInt();
        if (PlayerLevel == PlayerLevelRookie)
        {
            BeginCareer(hitCoefficient);
        }
    }

    /// <summary>A low earned run average has its price, whatever else is said about him.</summary>
    private float GetLeastPrice()
    {
        // The first limit he stays under decides: at 2.5 a starter costs at least 14 and a
        // reliever 4.
        double era = CareerLine.Era;
        return IsStarter
            ? era switch { < 2 => 20, < 3 => 14, < 3.5 => 10, < 4 => 7, _ => 0 }
            : era switch { < 2 => 7, < 3 => 4, < 3.5 => 2, _ => 0 };
    }
}
