namespace Vexa.Game.League;

/// <summary>
/// Sends players of the coach's team away and brings them back, and stores it. A move that isn't allowed answers the key of the reason and
/// changes nothing.
/// </summary>
public static class RosterMoves
{
    /// <summary>So many players must stay.</summary>
    private const int LeastRoster = 10;

    private const string TooFew = "minor_team_limit_error";

    private static BasketballMinorTeam? MinorTeam => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>();

    public static string? GetReleaseRefusal(BasketballTeam team) => team.ListPlayers.Count <= LeastRoster ? TooFew : null;

    public static string? Release(BasketballSeason season, BasketballTeam team, BasketballPlayer player)
    {
        if (GetReleaseRefusal(team) is { } refusal)
        {
            return refusal;
        }

        List<BasketballPlayer> starters = team.GetStarters();
        Retirement.Release(season, team, player, true);
        team.ReplaceLostStarters(starters);
        if (season.Mode.IsCollege)
        {
            UniversityEngine.GetInstance().RetirePlayerInCollegeMode();
        }

        BasketballDataContainer.Instance.SaveSeason(false);
        return null;
    }

    public static string? SendToMinorTeam(BasketballTeam team, BasketballPlayer player)
    {
        if (player.currentContract?.isInternational == true)
        {
            return "minor_team_international_error";
        }

        if (team.ListPlayers.Count <= LeastRoster)
        {
            return TooFew;
        }

        if (MinorTeam is { } minorTeam)
        {
            List<BasketballPlayer> starters = team.GetStarters();
            minorTeam.AddPlayerToMinorTeam(team, player);
            team.ReplaceLostStarters(starters);
            Guard.Run("the post about a player sent down", () => Career.Feed.AddSentToMinorsMessage(player, team, minorTeam));
        }

        Save();
        return null;
    }

    public static void Recall(BasketballTeam team, BasketballPlayer player)
    {
        MinorTeam?.RecallPlayerFromMinorTeam(team, player);
        Save();
    }

    /// <summary>The whole minor team comes back.</summary>
    public static void RecallAll(BasketballTeam team)
    {
        if (MinorTeam is { } minorTeam)
        {
            minorTeam.ListPlayers.ToList().ForEach(player => minorTeam.RecallPlayerFromMinorTeam(team, player));
        }

        Save();
    }

    /// <summary>Answers whether the team could pay for it.</summary>
    public static bool TrainDefense(BasketballTeam team, BasketballPlayer player)
    {
        int price = player.GetDefenseTrainingPrice();
        if (player.HasTrainedDefense || team.TrainingPoints < price)
        {
            return false;
        }

        team.AddTrainingPoints(-price);
        player.TrainDefense(false);
        Save();
        Career.Analytics.OnTrainingPointsSpent(price, "defense_training");
        return true;
    }

    /// <inheritdoc cref="TrainDefense" />
    public static bool ChangePosition(BasketballTeam team, BasketballPlayer player)
    {
        int price = player.GetChangePositionPrice();
        team.ChangePlayerPosition(player, player.GetPossiblePositionIndex());
        if (!player.HasChangedPosition)
        {
            return false;
        }

        Save();
        Career.Analytics.OnTrainingPointsSpent(price, "change_position");
        return true;
    }

    private static void Save()
    {
        BasketballDataContainer.Instance.SaveSeason(false);
        DataContainer.Instance.SaveMinorTeam();
    }
}
