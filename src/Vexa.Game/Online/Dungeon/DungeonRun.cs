using RewardType = Vexa.Game.Online.DungeonReward.RewardType;

namespace Vexa.Game.Online;

/// <summary>
/// The rules of a run. It goes from room to room until its last one or its last bit of life, and what a room brings is one step with the mark
/// that it is done.
/// </summary>
public static class DungeonRun
{
    /// <summary>What the rule book gives against a team that leaves during a match.</summary>
    private const int ForfeitMargin = 20;

    private static DungeonEngine Engine => DungeonEngine.GetInstance();

    private static DungeonPlayerData Run => Engine.GetDungeonPlayerData() ?? throw new InvalidOperationException("Nobody is down there.");

    private static DungeonTeam Club => Engine.FindDungeonTeam() ?? throw new InvalidOperationException("Nobody has a club down there.");

    private static DungeonMetadatas Week => Engine.CurrentDungeonMetadatas ?? throw new InvalidOperationException("The week's dungeons are not known.");

    /// <summary>The dungeon of the run; nothing between two runs, and when the studio has closed it.</summary>
    public static DungeonMetadata? FindDungeon() =>
        Engine.GetDungeonPlayerData() is { } run ? Engine.CurrentDungeonMetadatas?.GetDungeonMetadataById(run.DungeonId) : null;

    /// <summary>The room that comes next; nothing when the run is over.</summary>
    public static DungeonStep? FindStep() =>
        FindDungeon() is { } dungeon && !Run.IsOver(dungeon) ? dungeon.ListSteps[Run.CurrentStep] : null;

    /// <summary>
    /// The two teams of the next match and its rules. Both are copies: a match leaves no trace in the run but its result, and a mark as long as
    /// there is none.
    /// </summary>
    public static (BasketballTeam Own, BasketballTeam Opponent, List<int> Modifiers) BeginMatch(DungeonLevel level)
    {
        BasketballTeam opponent = level.GenerateTeam();
        opponent.ListPlayers.ForEach(player => player.Gender = Run.Gender);
        Run.OpenMatchMargin = ForfeitMargin;
        Engine.SaveDungeonPlayerData();
        return (RecordCopy.Of(Run.CoachTeam),
            opponent,
            [.. Run.ListCurrentItems.Select(Engine.GetItemById).OfType<DungeonItem>().Where(item => item.Type == DungeonItem.BonusType.GameModifier).Select(item => item.GameModifier)]);
    }

    /// <summary>Notes how far the run's team trails, so that nobody saves wax by leaving.</summary>
    public static void Follow(BasketballGame game)
    {
        int margin = game.VisitorTeamScore - game.HomeTeamScore;
        if (Engine.GetDungeonPlayerData() is { OpenMatchMargin: > 0 } run && margin > run.OpenMatchMargin)
        {
            run.OpenMatchMargin = margin;
            Engine.SaveDungeonPlayerData();
        }
    }

    /// <summary>A match that was begun and left, with the whole program for example, is lost. Nothing when there is none.</summary>
    public static DungeonOutcome? BookLeftMatch() => Run.OpenMatchMargin == 0 ? null : CareerStep.Do(() => Lose(Run.OpenMatchMargin));

    /// <summary>A lost match costs as much life as it was lost by, and the same team waits again.</summary>
    public static DungeonOutcome BookMatch(BasketballGame game)
    {
        bool hasWon = game.WinnerTeam?.Id == game.HomeTeam.Id;
        DungeonOutcome outcome = CareerStep.Do(() =>
        {
            if (FindStep() is not { Level: not null } step)
            {
                throw new InvalidOperationException("Nobody waits there for a match.");
            }

            // What the coach has changed during the match stays changed.
            Club.TakePlays(game.HomeTeam);
            Club.GivePlays(Run.CoachTeam);

            if (hasWon)
            {
                DungeonReward reward = Give(Week.GenerateLevelReward(step));
                Finish();
                return new DungeonOutcome(true, reward, 0);
            }

            return Lose(game.VisitorTeamScore - game.HomeTeamScore);
        });
        Career.Analytics.SendEvent(hasWon ? "EVENT_MP_DUNGEON_GAME_WIN" : "EVENT_MP_DUNGEON_GAME_LOSS");
        return outcome;
    }

    /// <summary>What lies in a room with chests. It is drawn once, so that nobody finds something else by coming back.</summary>
    public static IReadOnlyList<DungeonReward> OpenChests(DungeonStep step)
    {
        if (Run.ListFinds.Count == 0)
        {
            Run.ListFinds = step.IsFixedReward ? [.. step.ListRewards] : Week.GenerateFinds(-1);
            Engine.SaveDungeonPlayerData();
        }

        return Run.ListFinds;
    }

    /// <summary>Takes one of what lies there. The rest stays behind.</summary>
    /// <returns>What he has got: for shoes that he has already, money.</returns>
    public static DungeonReward Take(int index) => CareerStep.Do(() =>
    {
        DungeonReward given = Give(Run.ListFinds[index]);
        Finish();
        return given;
    });

    /// <summary>Sends one of the two who may go. Won or lost, nobody plays there twice.</summary>
    public static (FriendGames.Result Game, DungeonOutcome Outcome) PlayMiniGame(IStringProvider texts, DungeonStep step, BasketballPlayer player)
    {
        CompactPlayer other = step.MiniGameOpponent!;
        BasketballPlayer opponent = BasketballPlayer.GeneratePlayer(other.Name, player.Position, SportsPlayer.PlayerLevelAllStar, 0);
        opponent.UpdateFromFranchisePlayer(other.Shooting, other.Shooting3, other.Rebounds, other.Passing, other.Defense);
        MyPlayerFriend friend = new() { Name = other.Name };
        FriendGames.Result game = step.MiniGameType == DungeonStep.MiniGame.OneOnOne
            ? FriendGames.PlayOneOnOne(texts, player, opponent, friend, isOnline: true)
            : FriendGames.PlayShootingContest(texts, player, opponent, friend, isOnline: true);
        DungeonOutcome outcome = CareerStep.Do(() =>
        {
            int before = Run.Life;
            DungeonReward? reward = game.HasWon ? Give(step.ListRewards[0]) : null;
            Run.LoseHealth(game.HasWon ? 0 : step.MiniGameLossDamages);
            Finish();
            return new DungeonOutcome(game.HasWon, reward, game.HasWon ? 0 : before - Run.Life);
        });
        return (game, outcome);
    }

    /// <summary>Somebody would like to come along; a team has ten places.</summary>
    /// <param name="ally">Who has asked.</param>
    /// <param name="replacedId">Who stays behind for him; nothing when nobody does.</param>
    public static void AnswerAlly(CompactPlayer ally, string? replacedId) => CareerStep.Do(() =>
    {
        BasketballTeam team = Run.CoachTeam;
        if (team.GetBasketballPlayerById(replacedId) is { } replaced)
        {
            BasketballPlayer player = BasketballPlayer.GeneratePlayer(ally.Name, ally.Position, SportsPlayer.PlayerLevelAllStar, 0);
            player.UpdateFromFranchisePlayer(ally.Shooting, ally.Shooting3, ally.Rebounds, ally.Passing, ally.Defense);
            player.CurrentContract = new SportsContract();
            (player.Id, player.Gender) = (ally.EventId ?? player.Id, Run.Gender);
            team.AddNewPlayer(player);
            team.SwapPlayers(replaced, player);
            team.RemovePlayerById(replaced.Id);
        }

        Finish();
    });

    /// <summary>More life, once in a run. False when it was used or is too expensive.</summary>
    public static bool UseFameBooster(DungeonFameOffer offer)
    {
        if (Run.HasUsedFameBooster || Club.SoftCurrency < offer.Price)
        {
            return false;
        }

        CareerStep.Do(() =>
        {
            Club.SpendSoftCurrency(offer.Price);
            Run.LoseHealth(-offer.FameBonus);
            Run.HasUsedFameBooster = true;
            Save();
        });
        return true;
    }

    /// <summary>How the run's team plays from now on, and the next one, too.</summary>
    public static void KeepPlays() => CareerStep.Do(() =>
    {
        Club.TakePlays(Run.CoachTeam);
        Save();
    });

    /// <summary>Counts and pays a run that is over, once. False when that was done before.</summary>
    public static bool Close()
    {
        if (FindDungeon() is not { } dungeon || Run.IsDungeonRemotelyFinished || !Run.IsOver(dungeon))
        {
            return false;
        }

        CareerStep.Do(() =>
        {
            Run.IsDungeonRemotelyFinished = true;
            Club.StatsDungeonEnd++;
            Club.StatsHighestLevel = Math.Max(Club.StatsHighestLevel, Run.CurrentStep);
            if (!Run.IsDead)
            {
                Club.StatsDungeonWins++;
                Club.AddSoftCurrency(Week.VictorySoftCurrencyReward);
                Club.AddTrainingPoints(GetTrainingReward(dungeon));
            }

            Save();
        });
        return true;
    }

    /// <summary>What the end of a dungeon brings in training points.</summary>
    public static int GetTrainingReward(DungeonMetadata dungeon) => Week.VictoryTrainingPointsReward + dungeon.RewardEndTrainingPoints;

    private static DungeonOutcome Lose(int margin)
    {
        int before = Run.Life;
        Run.OpenMatchMargin = 0;
        Run.LoseHealth(FindDungeon()!.GetDamages(margin));
        Save();
        return new DungeonOutcome(false, null, before - Run.Life);
    }

    private static void Finish()
    {
        int step = Run.CurrentStep;
        Run.OnStepFinished();
        Save();
        CareerStep.WhenStored(() => Career.Analytics.SendEvent("EVENT_MP_DUNGEON_STEP_" + step));
    }

    private static void Save()
    {
        Engine.SaveDungeonPlayerData();
        Engine.SaveDungeonTeam();
    }

    private static DungeonReward Give(DungeonReward found)
    {
        bool isKnown = found.Type == RewardType.Shoes && found.RewardItemId is { } known && Club.GetListOwnedShoes().Contains(known);
        DungeonReward reward = isKnown ? new DungeonReward { Type = RewardType.SoftCurrency, RewardIntValue = RandomExtension.RollGaussianD100() / 2 } : found;
        switch (reward.Type)
        {
            case RewardType.SoftCurrency:
                Club.AddSoftCurrency(reward.RewardIntValue);
                break;
            case RewardType.TrainingPoints:
                Club.AddTrainingPoints(reward.RewardIntValue);
                break;
            case RewardType.Life:
                Run.LoseHealth(-reward.RewardIntValue);
                break;
            case RewardType.Shoes when Engine.GetShoeById(reward.RewardItemId) is { } shoe:
                Club.AddNewShoe(shoe.Id);
                break;
            case RewardType.Item when Engine.GetItemById(reward.RewardItemId) is { } item:
                Run.ListCurrentItems.Add(item.Id);
                Run.CoachTeam.ListPlayers.ForEach(item.Help);
                break;
        }

        Run.ListCollectedRewards.Add(reward);
        return reward;
    }
}
