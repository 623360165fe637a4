namespace Vexa.Sim.Players;

/// <summary>Lives a player's past season by season, so that his totals, highs, awards and age belong together.</summary>
internal static class CareerInventor
{
    private const int SeasonGames = 82;
    private const double FullMinutes = 36;

    /// <summary>What a player does a game that makes him a star in the eyes of the voters.</summary>
    private const double AllStarFame = 39.5;

    private const double MvpFame = 46;

    private const double MvpChance = 0.4;
    private const int LeastThreesTried = 6;

    /// <summary>The styles tell how players of this rating shoot. Each point more or less is worth the shares below, as among drawn players.</summary>
    private const int UsualRating = 80;
    private const double TwosOfAPoint = 0.007;
    private const double ThreesOfAPoint = 0.006;
    private const double FreeThrowsOfAPoint = 0.005;

    private const double BestThrees = 0.44;

    /// <summary>How far a player strays from what his style and rating let expect.</summary>
    private const double OwnTouch = 0.025;

    /// <summary>
    /// A player with that many seasons behind him, who shoots as the wanted rating lets expect. How much he plays and does comes
    /// from his talent: 0 for the end of the bench, 1 for a star.
    /// His base rates and defence are those that the game will compute from the career.
    /// </summary>
    public static BasketballPlayer Invent(PlayingStyle style, Era era, int position, int age, int seasons, int rating, double talent)
    {
        BasketballPlayer player = new()
        {
            Position = position,
            Age = age,
            SeasonsCount = seasons + 1,
            Height = (float)Math.Round(style.Height + 0.015 * (position - style.Positions[0]) + RandomExtension.NextDouble(-0.04, 0.04), 2),
            Career3FieldGoalsAttempts = LeastThreesTried,
            Career3FieldGoalsMade = 1,
        };
        PlayingStyle own = style with
        {
            TwosMade = style.TwosMade + (rating - UsualRating) * TwosOfAPoint + RandomExtension.NextDouble(-OwnTouch, OwnTouch),
            ThreesMade = Math.Min(
                BestThrees, style.ThreesMade + (rating - UsualRating) * ThreesOfAPoint + RandomExtension.NextDouble(-OwnTouch, OwnTouch)),
            FreeThrowsMade = style.FreeThrowsMade + (rating - UsualRating) * FreeThrowsOfAPoint + RandomExtension.NextDouble(-OwnTouch, OwnTouch),
        };
        for (int season = 0; season < seasons; season++)
        {
            int seasonAge = age - seasons + season;
            int games = seasons == 1 && talent < 1 && age < 23
                ? RandomExtension.NextInt(16, 25)
                : (SeasonGames * RandomExtension.NextDouble(0.7, 1.0)).TruncateToInt();
            PlaySeason(player, own, era, games, talent, Form(seasonAge));
        }

        int defense = (style.Defense + (talent - 0.5) * 24 + RandomExtension.NextDouble(-6, 6) - Math.Max(0, age - 32) * 3).TruncateToInt();
        SettleAbilities(player, Math.Clamp(defense, 30, 97));
        return player;
    }

    /// <summary>What age leaves of a player's best years.</summary>
    private static double Form(int age) => age switch
    {
        < 24 => 1 - 0.05 * (24 - age),
        <= 30 => 1,
        _ => Math.Max(0.6, 1 - 0.035 * (age - 30)),
    };

    private static void PlaySeason(BasketballPlayer player, PlayingStyle style, Era era, int games, double talent, double form)
    {
        double share = Math.Clamp((12 + 25 * talent) * form, 6, 38) / FullMinutes;
        double volume = (0.72 + 0.6 * talent) * form;
        double skill = 0.8 + 0.4 * talent;
        int Count(double perGame) => (games * share * perGame * RandomExtension.NextDouble(0.88, 1.12)).TruncateToInt();
        int Made(int tried, double percentage) =>
            (tried * (percentage + (form - 1) * 0.08 + RandomExtension.NextDouble(-0.015, 0.015))).TruncateToInt();

        // Where threes were rare, shooters took long twos instead.
        player.SeasonFieldGoalsAttempts = Count((style.TwosTried + 0.8 * style.ThreesTried * Math.Max(0, 1 - era.ThreesFactor)) * volume);
        player.SeasonFieldGoalsMade = Made(player.SeasonFieldGoalsAttempts, style.TwosMade);
        player.Season3FieldGoalsAttempts = Count(style.ThreesTried * volume * era.ThreesFactor);
        player.Season3FieldGoalsMade = Made(player.Season3FieldGoalsAttempts, style.ThreesMade);
        player.SeasonFreeThrowsAttempts = Math.Max(1, Count(style.FreeThrowsTried * volume));
        player.SeasonFreeThrowsMade = Made(player.SeasonFreeThrowsAttempts, style.FreeThrowsMade);
        player.SeasonOffensiveRebounds = Count(style.OffensiveRebounds * skill * era.ReboundsFactor);
        player.SeasonDefensiveRebounds = Count(style.DefensiveRebounds * skill * era.ReboundsFactor);
        player.SeasonAssists = Count(style.Assists * skill);
        player.SeasonSteals = Count(style.Steals * skill);
        player.SeasonBlocks = Count(style.Blocks * skill);
        player.SeasonTurnovers = Count(style.Turnovers);
        BookHighs(player, games);
        BookAwards(player, games, talent);

        player.MoveSeasonIntoCareer(isCounted: true);
        player.InitialGames += games;
    }

    /// <summary>
    /// The best nights of a season lie well above its average, and yet low enough that the league's own players break the records within a few years.
    /// </summary>
    private static void BookHighs(BasketballPlayer player, int games)
    {
        int High(int highest, int total, double share, double usual) =>
            Math.Max(highest, (share * total / games + usual * RandomExtension.NextDouble(0.7, 1.3)).TruncateToInt());

        player.MaxPoints = High(player.MaxPoints, player.GetSeasonPointsMade(), 1, 15);
        player.MaxShots = High(player.MaxShots, player.SeasonFieldGoalsMade + player.Season3FieldGoalsMade, 1.1, 6);
        player.MaxThrees = Math.Min(player.MaxShots, High(player.MaxThrees, player.Season3FieldGoalsMade, 1.2, player.Season3FieldGoalsMade < games / 4 ? 1 : 3));
        player.MaxRebounds = High(player.MaxRebounds, player.GetSeasonRebounds(), 0.9, 3.5);
        player.MaxAssists = High(player.MaxAssists, player.SeasonAssists, 0.9, 3);
        player.MaxSteals = High(player.MaxSteals, player.SeasonSteals, 1.2, 2.5);
        player.MaxBlocks = High(player.MaxBlocks, player.SeasonBlocks, 1.5, 2.5);
    }

    private static void BookAwards(BasketballPlayer player, int games, double talent)
    {
        double rebounds = (double)player.GetSeasonRebounds() / games;
        double assists = (double)player.SeasonAssists / games;
        if (rebounds > 5 && assists > 5)
        {
            player.SeasonTripleDoubles = (games * Math.Min(0.02, 0.002 * (rebounds - 5) * (assists - 4))).TruncateToInt();
        }

        double defense = (double)(player.SeasonSteals + player.SeasonBlocks) / games;
        double fame = (double)player.GetSeasonPointsMade() / games + 0.7 * rebounds + assists + 2.5 * defense;
        if (fame > AllStarFame)
        {
            player.AddTitle(BasketballPlayer.TitleAllStar);
        }

        if (fame > MvpFame && RandomExtension.NextDouble() < MvpChance)
        {
            player.AddTitle(BasketballPlayer.TitleMvp);
        }

        if (RandomExtension.NextDouble() < 0.02 + 0.06 * talent)
        {
            player.AddCupTitle();
        }
    }

    /// <summary>The game raises the defence of ball thieves and shot blockers; the stored rating leaves room for that.</summary>
    private static void SettleAbilities(BasketballPlayer player, int shownDefense)
    {
        player.DefenseRating = 0;
        player.CalculateBaseStats();
        int bonus = player.DefenseRating;
        player.DefenseRating = Math.Max(bonus, shownDefense - BasketballRatingHelper.ShownDefenseOffset);
    }
}
