/*
 * Leads a player up a tower of computer teams that is exchanged every four weeks. Open points the
 * climb at the current tower; Level then gives the floors won there, which is also the zero-based
 * index of the next floor. Play draws the opponent for that floor and notes the tower in Begun;
 * Book counts the result for the noted tower, clears the note and adds gifts and titles. Teams are
 * not stored but drawn from a key of tower and level.
 */
namespace Vexa.Game.Studio;

/// <summary>Keeps the tower: forty clubs one above the other, each a little stronger. Every four weeks others have moved in.</summary>
internal sealed class TowerDesk : StudioDesk
{
    private const int WeeksOfTower = 4;
    private const int WeakestTeam = 30;
    private const int StrongestTeam = 80;

    /// <summary>What waits on every tenth floor, from below.</summary>
    private static readonly string[] Rewards = ["training_small", "training_medium", "training_large", "player_any_legend"];

    public override IReadOnlyList<string> Paths => ["game/tower"];

    /// <summary>
    /// Weeks 100 to 103 are tower 25. Saved floors are filed under this number, so another
    /// WeeksOfTower would assign them to other towers.
    /// </summary>
    public static int ThisTower => StudioClock.ThisWeek / WeeksOfTower;

    /// <summary>The day on which others move in.</summary>
    public static int GetEnd(int tower) => StudioClock.GetMonday((tower + 1) * WeeksOfTower);

    /// <summary>Since others have moved in.</summary>
    public static double DaysOpen => (StudioClock.ThisWeek % WeeksOfTower + StudioClock.PartOfWeek) * StudioClock.DaysAWeek;

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        TowerClimb climb = Open(account);
        return request.Path switch
        {
            "game/tower" => new MpTower
            {
                IsEnabled = true,
                EndTowerModeTs = StudioClock.GetStart(GetEnd(ThisTower)),
                CurrentLevel = Describe(climb.Level),
                NextLevel = Describe(climb.Level + 1),
            },
            "game/tower/play" => Play(climb),
            "game/tower/played" => Book(request, account, climb),
            _ => throw Unknown(),
        };
    }

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user)
    {
        TowerClimb climb = Open(account);
        (user.TowerLevel, user.TowerEnergy, user.TowerTitles) = (climb.Level, climb.Energy.GetLeft(TowerClimb.GamesADay), climb.Titles);
        // Holds for the current tower only, while Titles goes on counting across towers.
        user.IsTowerChampion = climb.Level == MpTower.LevelsCount;
    }

    /// <summary>How hard a floor is, as the strength of an ordinary team.</summary>
    public static double GetStrength(int level) => WeakestTeam + (StrongestTeam - WeakestTeam) * level / (MpTower.LevelsCount - 1.0);

    private static TowerClimb Open(StudioAccount account)
    {
        // Nothing has to be reset: floors are kept by tower, so a new number has no entry yet and
        // Level reads 0.
        account.Tower.Tower = ThisTower;
        return account.Tower;
    }

    private static MpTowerTeam Play(TowerClimb climb)
    {
        if (climb.Level == MpTower.LevelsCount)
        {
            throw new StudioRefusal("studio_refused_tower_top");
        }

        climb.Energy.Check(TowerClimb.GamesADay);
        climb.Begun = climb.Tower;
        bool isHard = IsHard(climb.Level);
        // The guard's team is drawn weaker by what hard mode is worth, so the floor as a whole
        // keeps to the line of GetStrength.
        double strength = GetStrength(climb.Level) - (isHard ? OnlineElo.WorthOfHardMode : 0);
        string key = GetKey(climb.Tower, climb.Level);
        return new MpTowerTeam { Team = CoachTeams.Create(key, CoachTeams.DrawIdentity(key), strength, StudioClock.ThisWeek), IsHardMode = isHard };
    }

    private static StudioUser Book(StudioRequest request, StudioAccount account, TowerClimb climb)
    {
        int tower = climb.Begun;
        if (tower < 0)
        {
            throw new StudioRefusal("studio_refused_not_begun");
        }

        bool hasWon = request.GetScore("d") > request.GetScore("v");
        climb.Energy.Begin(TowerClimb.GamesADay);
        // Each begun game takes one result: a second report finds -1 and is refused.
        climb.Begun = -1;
        account.OnGamePlayed(hasWon);
        int level = climb.Floors.GetValueOrDefault(tower) + (hasWon ? 1 : 0);
        climb.Floors[tower] = level;
        // With ten floors to a reward, the win from 9 to 10 takes Rewards[10 / 10 - 1], the first.
        // Without hasWon a defeat at level 10 would pay that gift again, and one at level 0 would
        // reach for Rewards[-1].
        if (hasWon && level % MpTower.FloorsToReward == 0)
        {
            account.Gifts.Add(new StudioGift(GetKey(tower, level), Rewards[level / MpTower.FloorsToReward - 1]));
            climb.Titles += level == MpTower.LevelsCount ? 1 : 0;
        }

        return StudioWorld.Describe(account, request.Visitor);
    }

    /// <summary>Whoever guards a reward makes it hard.</summary>
    private static bool IsHard(int level) => (level + 1) % MpTower.FloorsToReward == 0;

    private static string GetKey(int tower, int level) => $"tower {tower} {level}";

    private static MpTowerLevel? Describe(int level)
    {
        // With 40 levels, a player who has won 39 has a current level but no next one, and with 40
        // he has neither.
        if (level >= MpTower.LevelsCount)
        {
            return null;
        }

        // Uses the same key as Play, so the club announced here is the one he meets.
        TeamAvatar club = CoachTeams.DrawIdentity(GetKey(ThisTower, level));
        return new MpTowerLevel { Id = level, TeamCity = club.City, TeamName = club.Name, TeamColor = club.Color, TeamLogo = club.Logo };
    }
}
