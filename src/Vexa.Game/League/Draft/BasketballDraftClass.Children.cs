/*
 * Adds children of hall-of-famers or of befriended coaches to the class. Both ways in first pass
 * their checks and a roll of the dice, then AddChild creates the rookie. They must run after
 * GeneratePlayers, which replaces ListPlayers and would drop a child added before.
 */
namespace Vexa.Game.League;

/// <summary>Prospects with a famous name.</summary>
public partial class BasketballDraftClass
{
    private const int HallOfFameChildPotential = 4;

    /// <summary>One class in five has the child of a hall-of-famer; answers whether this one does.</summary>
    public bool AddProspectsFromHallOfFame(BasketballSeason season)
    {
        // A group of the hall is drawn first, then one of its members. Nobody comes if the class
        // has a player of the parent's name or the season one of the child's.
        if (season.MapHallOfFame.Values.ToList().Sample()?.Sample() is not BasketballPlayer parent
            || ListPlayers.Exists(player => player.Name == parent.Name)
            || season.GetEveryone().Exists(player => player.Name == NameChild(parent.Name))
            || RandomExtension.RollD100() > 19)
        {
            return false;
        }

        Logger.Log($"Adding HOF son {parent.Name}");
        BasketballPlayer child = AddChild(parent.Name, parent.Position);
        // Only a lower limit: a potential of 2 becomes 4, a 5 stays.
        child.Potential = Math.Max(child.Potential, HallOfFameChildPotential);
        Career.Inbox.SendDraftHofChildMessage(parent, child);
        return true;
    }

    /// <summary>Rarely, the child of a coach whom the player met online; answers whether one came.</summary>
    public bool AddProspectsFromMpFriend()
    {
        if (RandomExtension.RollD100() > 5 || StudioCache.GetInstance().GetUserAccount() is null)
        {
            return false;
        }

        // Friends without a coach name are left out, as the child is named after it; if none
        // remain, the result is null.
        string? coachName = StudioCache.GetInstance().GetFriendsHistory().FindAll(friend => !string.IsNullOrEmpty(friend.CoachName)).Sample()?.CoachName;
        if (coachName is null)
        {
            return false;
        }

        Logger.Log($"Adding friend's son {coachName}");
        AddChild(coachName, RandomExtension.NextInt(0, 4));
        return true;
    }

    private BasketballPlayer AddChild(string parentName, int position)
    {
        BasketballPlayer child = BasketballPlayer.GeneratePlayer(NameChild(parentName), position, SportsPlayer.PlayerLevelRookie, 0);
        child.ResetAllCareerStatsForMyPlayer();
        child.Age = RandomExtension.NextInt(18, 20);
        // The child follows the first prospect's gender, and keeps its own only in an empty class.
        child.Gender = ListPlayers.Count > 0 ? ListPlayers[0].Gender : child.Gender;
        ListPlayers.Add(child);
        return child;
    }
}
