/*
 * Builds a week's dungeons and shop offers from random draws inside a world seeded with the week's
 * number. Generate loads the things and the plan, fills the shop and then makes one dungeon per
 * depth in the plan. Each dungeon is a row of 50 rooms in which teams alternate with side rooms.
 * The draws follow one another in a single sequence, so adding, removing or moving one changes
 * what comes after it, for weeks already being played as well.
 */
using MiniGame = Vexa.Game.Online.DungeonStep.MiniGame;
using StepType = Vexa.Game.Online.DungeonStep.StepType;

namespace Vexa.Game.Online;

/// <summary>How the dungeons of a week come about.</summary>
public sealed partial class DungeonMetadatas
{
    private const int StepsCount = 50;
    private const int StepsPerBoss = 10;
    private const int NamesPerTeam = 10;
    private const int LastStarter = 4;
    private const int MostTrainingPoints = 2000;
    private const int TrainingPointsPerDungeon = 500;

    /// <summary>The same week always has the same dungeons, on every computer.</summary>
    public static DungeonMetadatas Generate(int week)
    {
        using IDisposable ownWorld = new GameWorld(GameWorld.Current.SaveRoot, (ulong)week).Enter();
        DungeonItemsMetadatas things = GameAssets.Get<DungeonItemsMetadatas>();
        // GenerateReward looks up items and shoes through the engine, so this has to come before
        // the first room is drawn; without a list, such rewards would carry no id.
        DungeonEngine.GetInstance().DungeonItemsMetadatas = things;
        DungeonWeeks plan = GameAssets.Get<DungeonWeeks>();
        List<string> names = [.. plan.ListNames];
        names.Shuffle();
        DungeonMetadatas metadatas = new()
        {
            Id = "week-" + week,
            IapFameOfferText = "mp_dungeon_wax_shop",
            ListFameOffers = plan.ListFameOffers,
            ListShopShoes = PutOnSale(things.ListShoes, plan.ThingsOnSale),
            ListShopShoePrices = plan.ListShoePrices,
            ListShopItems = PutOnSale(things.ListItems, plan.ThingsOnSale),
            ListShopItemPrices = plan.ListItemPrices,
        };
        // Each depth takes the shuffled name at its own place, so the plan needs at least as many
        // names as depths.
        for (int i = 0; i < plan.ListDepths.Count; i++)
        {
            metadatas.ListMetadatas.Add(metadatas.GenerateDungeonMetadatas(names[i], i, plan.ListDepths[i]));
        }

        return metadatas;
    }

    /// <param name="name">The key of its name.</param>
    /// <param name="index">Its place in the week.</param>
    /// <param name="depth">How deep a room counts, as a share of its number.</param>
    private DungeonMetadata GenerateDungeonMetadatas(string name, int index, double depth)
    {
        DungeonMetadata dungeon = new()
        {
            WeekDungeonIndex = index,
            Name = name,
            Description = "mp_dungeon_description",
            VictoryFlavorText = name + "_won",
            RewardEndTrainingPoints = Math.Min(MostTrainingPoints, TrainingPointsPerDungeon * (index + 1)),
        };
        // Holds the type of the last side room; the teams in between leave it alone.
        StepType before = StepType.Level;
        for (int i = 0; i < StepsCount; i++)
        {
            DungeonStep step = new();
            // Even rooms hold teams, and so does the last one, 49, which makes 48 and 49 two
            // matches in a row.
            if (i % 2 == 0 || i == StepsCount - 1)
            {
                // The depth scales how good the team is, while the room's own number settles the
                // bosses: 10, 20, 30 and 40. With a depth of 0.5, room 40 gets depth index 20 and
                // a rating of 21.
                step.Level = GenerateLevel((i * depth).TruncateToInt(), i > 0 && i % StepsPerBoss == 0);
                // Comes after the team is set, because a boss raises the reward.
                // DungeonRun.BookMatch draws it anew when the team is beaten.
                GenerateLevelReward(step);
            }
            else
            {
                GenerateSideStep(step, before, depth, isFirst: i == 1);
                before = step.Type;
            }

            dungeon.ListSteps.Add(step);
        }

        return dungeon;
    }

    private static DungeonLevel GenerateLevel(int stepIndex, bool isBoss)
    {
        TeamData teams = DataContainer.Instance.GetTeamData();
        string name = teams.GetListTeamNames().Sample() ?? "";
        // The logo belongs to the name, but city and color are drawn on their own.
        return new DungeonLevel
        {
            TeamName = name,
            TeamLogo = teams.GetLogoFromTeamName(name),
            TeamCity = teams.ListCities.Sample()?.Name ?? "",
            TeamColor = teams.ListColors.Sample()?.Code ?? "",
            StepIndex = stepIndex,
            IsBoss = isBoss,
            ListFactors = [.. Enumerable.Range(0, NamesPerTeam).Select(_ => DungeonLevel.GenerateAdjusters())],
            ListPlayerNames = [.. Enumerable.Range(0, NamesPerTeam).Select(_ => DrawName())],
        };
    }

    /// <summary>Between two teams: the first time a choice, later never the same twice in a row unless it is a reward.</summary>
    private void GenerateSideStep(DungeonStep step, StepType before, double depth, bool isFirst)
    {
        // Drawn for the first side room too, although only later ones use it. After a reward comes
        // an ally from 91 on and otherwise a mini game; after a mini game, an ally from 91 on and
        // otherwise a reward; after an ally, a mini game up to 49 and otherwise a reward.
        int roll = RandomExtension.RollD100();
        if (isFirst)
        {
            // A forced roll marks the reward as fixed, so OpenChests shows these very finds; with
            // -1 it draws new ones when the chests are opened.
            GenerateRewardStep(step, RollForItem);
        }
        else if (before != StepType.MiniGame && roll <= 49)
        {
            GenerateMiniGame(step, depth);
        }
        else if (before != StepType.Ally && roll >= 91)
        {
            GenerateAllyStep(step);
        }
        else if (before == StepType.Reward)
        {
            GenerateMiniGame(step, depth);
        }
        else
        {
            GenerateRewardStep(step, -1);
        }
    }

    /// <summary>Whoever challenges them is as good as his dungeon is deep.</summary>
    private void GenerateMiniGame(DungeonStep step, double depth)
    {
        step.Type = StepType.MiniGame;
        step.MiniGameType = RandomExtension.GetRandomBool() ? MiniGame.OneOnOne : MiniGame.ShootingContest;
        step.MiniGameLossDamages = RandomExtension.RollGaussianD100() / 10;
        step.MiniGameFirstPlayerIndex = RandomExtension.NextInt(LastStarter);
        int second = RandomExtension.NextInt(LastStarter);
        // Moving an equal draw up by one keeps the two players different and within the starters:
        // 3 and 3 become 3 and 4.
        step.MiniGameSecondPlayerIndex = second == step.MiniGameFirstPlayerIndex ? second + 1 : second;
        step.MiniGameOpponent = CompactPlayer.Generate(DrawName(), 0, SportsPlayer.PlayerLevelAllStar);
        (step.MiniGameOpponent.EventId, step.MiniGameOpponent.Gender) = (RandomExtension.GenerateShortId(), SportsPlayer.GenderMale);
        for (int index = 0; index < DungeonSchool.RatingsCount; index++)
        {
            // Scales each rating of an all-star, so 80 at a depth of 0.5 becomes 40. The lower
            // bound keeps a small rating from being cut to 0.
            step.MiniGameOpponent.SetRatingByIndex(index, Math.Max(1, (step.MiniGameOpponent.GetRatingByIndex(index) * depth).TruncateToInt()));
        }

        step.FlavorText = "mp_dungeon_mini_game_text";
        // DungeonRun.PlayMiniGame hands out the first entry after a win, so there has to be one.
        step.ListRewards = [GenerateReward(-1)];
    }

    private static void GenerateAllyStep(DungeonStep step)
    {
        step.Type = StepType.Ally;
        step.FoundAlly = DungeonEngine.GetListAllies().Sample();
        step.FlavorText = "mp_dungeon_ally_text";
    }

    private static string DrawName() => DataContainer.Instance.GetListLastNames().Sample() ?? "";

    private static List<string> PutOnSale(List<DungeonItem> things, int count)
    {
        // The shuffle works on a copy, because rewards are drawn from the same list of things.
        List<DungeonItem> goods = [.. things];
        goods.Shuffle();
        // Chance picks the goods before rarity sorts them; sorting first would put only the most
        // common on sale. A list shorter than the count is sold whole.
        return [.. goods.Take(count).OrderBy(thing => thing.Rarity).Select(thing => thing.Id)];
    }
}
