using Material.Icons;

namespace Vexa.Desktop.Screens.Hub;

/// <summary>The hub in the career of a single player.</summary>
public sealed partial class NextGameScreen
{
    /// <summary>Whose college cup was opened. His child has one, too.</summary>
    private string? playerAtCollege;

    /// <summary>What such a career begins with: the player himself, then his last game at college, if he wants one.</summary>
    private Type? FindFranchisePlayersScreen()
    {
        if (Career.Mode.LeadsTeam)
        {
            return null;
        }

        Type? screen = null;
        if (MyPlayerEngine.GetInstance().GetPlayer() is not { } player || (Season is { } current && FranchisePlayerStart.IsAskedAboutCollege(current)))
        {
            screen = typeof(MyFranchisePlayerCreateScreen);
        }
        else if (player is { HasSelectedCollegeIntro: true, HasPlayedCollegeIntro: false } && playerAtCollege != player.PlayerId)
        {
            playerAtCollege = player.PlayerId;
            screen = typeof(MyPlayerCollegeCupScreen);
        }

        return screen;
    }

    /// <summary>What he has trained counts in the league from now on, and online.</summary>
    private static void UpdateFranchisePlayer(BasketballTeam team)
    {
        if (Career.Mode.FollowsOnePlayer && MyPlayerEngine.GetInstance().GetPlayer() is { } player && team.GetBasketballPlayerById(player.PlayerId) is { } seasonPlayer)
        {
            seasonPlayer.UpdateFromFranchisePlayer(player);
            MyPlayerEngine.GetInstance().CreateMpCopyIfNeeded(seasonPlayer);
        }
    }

    /// <summary>Somebody wants to sign him, or he has earned enough to get better. His club pays by his ratings, and asks when he has trained.</summary>
    private IEnumerable<HubCall> FindFranchisePlayersCalls(BasketballSeason current, BasketballTeam team)
    {
        MyPlayerEngine engine = MyPlayerEngine.GetInstance();
        if (!Career.Mode.FollowsOnePlayer || HasGameInProgress() || engine.GetPlayer() is not { } own || engine.GetPlayerFromTeam(team) is not { } player)
        {
            yield break;
        }

        if (engine.HasSponsorOffer(own, player))
        {
            yield return new HubCall(MaterialIconKind.FileSign, GetString("hub_own_sponsor"), GetString("hub_own_sponsor_text"), typeof(MyPlayerSponsorsScreen));
        }

        if (own.CanTrainWell(engine.MyPlayerMetadata))
        {
            yield return new HubCall(MaterialIconKind.Dumbbell, GetString("hub_own_training"), DescribeTraining(team, player), typeof(MyFranchisePlayerScreen));
        }
        else if (own.HasToNegotiateContract)
        {
            yield return new HubCall(MaterialIconKind.Draw, GetString("my_player_negotiate_title"), GetString("hub_own_contract_text"), typeof(MyFranchisePlayerScreen));
        }

        EpicEngine skills = EpicEngine.GetInstance();
        if (current.AreSkillsEnabled() && skills.GetNextSkills(player).Count > 0 && skills.CountMissingPoints(team, player) == 0)
        {
            yield return new HubCall(MaterialIconKind.FamilyTree, GetString("hub_skill", player.Name), GetString("hub_skill_text"), typeof(PlayerSkillsTreeScreen), new PlayerDetailsArgs(team.Id, player.Id));
        }
    }

    /// <summary>Who is going to sit on the bench learns before the game why, and what helps.</summary>
    private string DescribeTraining(BasketballTeam team, BasketballPlayer player) => team.FindBetterStarter(player) is { } starter
        ? GetString("my_player_approval_coach_bench", starter.Name)
        : GetString("hub_own_training_text");
}
