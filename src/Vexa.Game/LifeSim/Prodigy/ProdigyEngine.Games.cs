/*
 * Simulates the prodigy's games and books what they bring him. PlayDueGames counts the games
 * missed since NextGameTime and calls SimulateGame for each, which draws both scores, adds to the
 * year's statistics, pays the rewards and saves. Everything is kept in the ProdigyCharacter passed
 * in. SimulateGame sets the next date a full period from now, so PlayDueGames has to correct it
 * after its loop.
 */
namespace Vexa.Game.LifeSim;

/// <summary>The prodigy's games, which are played on the player's clock, also while the game is closed.</summary>
public sealed partial class ProdigyEngine
{
    private const int SkillsCount = 4;
    private const int MostGamesAtOnce = 12;
    private const int MostWaitingGames = 4;

    /// <summary>About as often something happens that moves him again.</summary>
    private const int GamesToCalmDown = 20;

    /// <summary>Plays what was due since the last visit, and answers how many games that were.</summary>
    public int PlayDueGames(ProdigyCharacter character)
    {
        TimeSpan period = TimeSpan.FromHours(ProdigyMetadata.TimeBetweenGames);
        if (character.NextGameTime - Now > period)
        {
            // The clock was ahead when this was written down.
            character.NextGameTime = Now + period;
            SaveProdigy();
        }

        if (character.NextGameTime >= Now || character.Level > LastYear || IsYearOver(character))
        {
            return 0;
        }

        TimeSpan elapsed = Now - character.NextGameTime;
        // With 4 hours between games and 9.5 hours elapsed, 1 + 2 = 3 games are due. A long
        // absence is cut to 12.
        int games = Math.Min(1 + (elapsed / period).TruncateToInt(), MostGamesAtOnce);
        // The part of a period already run, here 90 minutes. It is held below the period, so that
        // the next game stays ahead of now.
        TimeSpan phase = TimeSpan.FromMinutes(Math.Min(period.TotalMinutes - 1, Math.Truncate(elapsed.TotalMinutes % period.TotalMinutes)));
        for (int game = 0; game < games; game++)
        {
            SimulateGame(character);
        }

        // Taking off the 90 minutes puts the next game 2.5 hours ahead instead of 4 and keeps the
        // old rhythm.
        character.NextGameTime -= phase;
        SaveProdigy();
        return games;
    }

    /// <summary>Below zero when he has been waiting.</summary>
    public static TimeSpan GetTimeToNextGame(ProdigyCharacter character) => character.NextGameTime - Now;

    public void SimulateGame(ProdigyCharacter character)
    {
        ProdigyGameResult result = new() { WasProdigyHome = RandomExtension.GetRandomBool() };
        int ownScore = GenerateScoringLine(character, result) + DrawScore();
        int otherScore = DrawScore();
        // Defence as a percentage of this year's limit: in year 1, where the limit is 50, skill 20
        // and a bonus of 5 give 50.
        if (RandomExtension.RollD100() <= 100 * (character.Skill4 + GetItemsBonus(character, 3)) / GetMaxSkillLevel(character.Level))
        {
            otherScore = Math.Max(0, otherScore - 1);
        }

        if (ownScore == otherScore)
        {
            ownScore++;
        }

        (result.HomeScore, result.VisitorScore) = result.WasProdigyHome ? (ownScore, otherScore) : (otherScore, ownScore);
        result.OpponentTeamName = Career.Texts.ProceduralTextMetadata.ListSportsTeamNames.GenerateText();
        character.LastGameResult = result;
        GiveRewardAfterGame(character, result);
        character.NextGameTime = Now.AddHours(ProdigyMetadata.TimeBetweenGames);
        character.GamesSinceLastPotentialEvent = Math.Min(MostWaitingGames, character.GamesSinceLastPotentialEvent + 1);
        character.GamesPlayedThisSeason++;
        if (character.GamesPlayedThisSeason % GamesToCalmDown == 0)
        {
            character.CalmDown();
        }

        SaveProdigy();
    }

    public int GetItemsBonus(ProdigyCharacter character, int skillIndex) =>
        character.ListEquippedItems.Sum(id => ProdigyMetadata.GetEquipmentById(id)?.GetBonus(skillIndex) ?? 0);

    /// <summary>
    /// Both teams draw from the same curve; the prodigy's points come on top of his team's.
    /// </summary>
    private int DrawScore() => (10 * ProdigyMetadata.SimulationScoringCurve.At(RandomExtension.NextDouble())).TruncateToInt();

    /// <summary>What he did in a game; answers his points. The older he gets, the better he must be for it.</summary>
    private int GenerateScoringLine(ProdigyCharacter character, ProdigyGameResult result)
    {
        int wanted = Vary(GetForm(0));
        // About two fifths of the points come from twos. For 25 wanted and a factor of 1, 12 * 0.4
        // gives 4 twos and 17 / 3 gives 5 threes, 23 points; the loop adds a two to reach 25. For
        // 24 it also ends at 25, one above.
        int twos = (RandomExtension.NextDouble(0.9, 1.1) * (wanted / 2 * 0.4)).TruncateToInt();
        int threes = (wanted - (2 * twos)) / 3;
        int attempts = (2.25 * twos).TruncateToInt();
        while ((3 * threes) + (2 * twos) < wanted)
        {
            twos++;
            attempts++;
        }

        int points = (3 * threes) + (2 * twos);
        int reach = GetForm(1);
        // At reach 40, position 4 usually gets 20 and position 0 only 4, which the floor raises to
        // 8. Position must be 0 to 4, as 5 would divide by zero.
        int rebounds = Math.Max(reach / 5, Vary(reach / (5 - character.Position) / 2));
        int offensive = (RandomExtension.NextDouble(0.15, 0.35) * rebounds).TruncateToInt();
        int vision = GetForm(2);
        // Passing favours the other end: at vision 40, position 0 usually gets 16 and position 4
        // only 3, raised to 6.
        int assists = Math.Max(vision / 6, Vary((vision / (character.Position + 1) / 2.5).TruncateToInt()));

        result.ProdigyScoringLine = $"{points}PTS {rebounds}REB {assists}AST";
        result.GameScore = (points + (0.7 * offensive) + (0.3 * (rebounds - offensive)) + (0.7 * assists)).TruncateToInt();
        character.SeasonGames++;
        character.Points += points;
        character.Fg += twos;
        character.Fga += attempts;
        character.Fg3 += threes;
        character.Fga3 += 3 * threes;
        character.OffRebounds += offensive;
        character.DefRebounds += rebounds - offensive;
        character.Assists += assists;
        return points;

        // Without items, a skill at its yearly limit gives 25 in any year: 25 / 1 at school, 100 /
        // 4 in year 3.
        int GetForm(int skill) => (character.GetSkill(skill) + GetItemsBonus(character, skill)) / (character.Level + 1);

        int Vary(int usual) => (RandomExtension.NextDouble(0.6, 1.4) * character.GetSpirit() * usual).TruncateToInt();
    }

    private void GiveRewardAfterGame(ProdigyCharacter character, ProdigyGameResult result)
    {
        const int mostProdigyPoints = 32;
        const int mostSkillPoints = 20;
        double performance = result.GameScore / 100.0;
        int stage = (10 * character.Level) + 100;
        int win = result.HasPlayerWon() ? 1 : 0;
        // The point for a win comes after the cap, so 33 and 21 are the highest rewards.
        result.ProdigyPointsReward = Math.Min(mostProdigyPoints, (ProdigyMetadata.RewardProdigyPointsCurve.At(performance) * stage).TruncateToInt()) + win;
        result.ProdigySkillsReward = Math.Min(mostSkillPoints, (ProdigyMetadata.RewardSkillsPointsCurve.At(performance) * stage).TruncateToInt()) + win;
        character.AddProdigyPoints(result.ProdigyPointsReward);
        character.AddSkillPoints(result.ProdigySkillsReward);
    }
}
