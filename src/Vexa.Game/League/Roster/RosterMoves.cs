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

        // Whoever is remembered as a former player must not be in the team any more.
        CareerStep.Do(() =>
        {
            List<BasketballPlayer> starters = team.GetStarters();
            Retirement.Release(season, team, player, true);
            team.ReplaceLostStarters(starters);
            if (season.Mode.IsCollege)
            {
                UniversityEngine.GetInstance().RetirePlayerInCollegeMode();
            }

            BasketballDataContainer.Instance.SaveSeason(false);
        });
        return null;
    }

    public static string? SendToMinorTeam(BasketballTeam team, BasketballPlayer player)
    {
        if (player.CurrentContract?.IsInternational == true)
        {
            return "minor_team_international_error";
        }

        if (team.ListPlayers.Count <= LeastRoster)
        {
            return TooFew;
        }

        if (MinorTeam is { } minorTeam)
        {
            Move(() =>
            {
                List<BasketballPlayer> starters = team.GetStarters();
                minorTeam.AddPlayerToMinorTeam(team, player);
                team.ReplaceLostStarters(starters);
                Guard.Run("the post about a player sent down", () => Career.Feed.AddSentToMinorsMessage(player, team, minorTeam));
            });
        }

        return null;
    }

    public static void Recall(BasketballTeam team, BasketballPlayer player) => Move(() => MinorTeam?.RecallPlayerFromMinorTeam(team, player));

    /// <summary>The whole minor team comes back.</summary>
    public static void RecallAll(BasketballTeam team) =>
        Move(() => MinorTeam?.ListPlayers.ToList().ForEach(player => MinorTeam.RecallPlayerFromMinorTeam(team, player)));

    /// <summary>Answers whether the team could pay for it.</summary>
    public static bool TrainDefense(BasketballTeam team, BasketballPlayer player) =>
        !player.HasTrainedDefense && ClubPurse.Pay(team, player.GetDefenseTrainingPrice(), "defense_training", () =>
        {
            player.TrainDefense();
            DataContainer.Instance.SaveMinorTeam();
        });

    /// <inheritdoc cref="TrainDefense" />
    public static bool ChangePosition(BasketballTeam team, BasketballPlayer player)
    {
        Move(() => team.ChangePlayerPosition(player, player.GetPossiblePositionIndex()));
        return player.HasChangedPosition;
    }

    /// <summary>The two teams lie in two files: a player must not be lost between them, or stand in both.</summary>
    private static void Move(Action move) => CareerStep.Do(() =>
    {
        move();
        BasketballDataContainer.Instance.SaveSeason(false);
        DataContainer.Instance.SaveMinorTeam();
    });
}
