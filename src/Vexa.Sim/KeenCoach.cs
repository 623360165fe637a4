namespace Vexa.Sim;

/// <summary>
/// A coach who comes back every day: he plays his matches live, takes every reward that waits and spends what he has earned. While the season
/// runs his club is his own, so that his training points are only those that a player would have; the computer looks after it in summer.
/// </summary>
public sealed class KeenCoach : ISimulatedCoach
{
    private const int Rotation = 8;

    public async Task BeginDay(BasketballSeason season)
    {
        if (season.IsPreseason)
        {
            return;
        }

        season.IsCoachReplaced = false;
        BasketballTeam team = season.GetTeamById(DataContainer.Instance.GetPlayerTeamId()) ?? throw new InvalidOperationException("The career has no coach.");
        team.OrganizePositions();
        bool hasArena = CareerGates.CanManageStadium(season);
        if (hasArena)
        {
            BookShow(team);
        }

        await DailyRound.Play(season, team);
        RaiseFavorite(team);
        Gardener.BeginDay(season, team);
        if (hasArena)
        {
            Landlord.BeginDay(season, team);
        }

        ImproveStaff(team);
        TrainPlayers(season, team);
    }

    public void EndDay(BasketballSeason season) => season.IsCoachReplaced = true;

    /// <summary>Some challenges ask for one.</summary>
    private static void BookShow(BasketballTeam team)
    {
        if (StadiumEngine.GetInstance().StadiumContainer.GetNullableStadiumByTeamId(team.Id) is { } arena
            && ArenaShows.ListShows().MinBy(show => show.Price) is { } show)
        {
            ArenaShows.Book(arena, show, show.Name);
        }
    }

    private static void RaiseFavorite(BasketballTeam team)
    {
        PlayerGoalsEngine engine = PlayerGoalsEngine.GetInstance();
        if (engine.FindFavoritePlayer(team) is { } favorite)
        {
            engine.LevelUpPlayer(team, favorite);
        }
        else if (engine.GetDesignationRefusal(DataContainer.Instance.GetPlayer()!, team) is null)
        {
            engine.DesignateAsFavoritePlayer(team.ListPlayers.MaxBy(player => player.GetPlayerRating() - player.Age)!);
        }
    }

    private static void ImproveStaff(BasketballTeam team)
    {
        EmptyChairs.HireAssistants(team);
        FrontOfficeEngine.GetInstance().GetCoaches().ListStaff().ForEach(coach => StaffOffice.Train(team, coach));
    }

    /// <summary>The best players learn what costs least.</summary>
    private static void TrainPlayers(BasketballSeason season, BasketballTeam team)
    {
        var lessons =
            from player in team.ListPlayers.OrderByDescending(player => player.GetPlayerRating()).Take(Rotation)
            from type in Enum.GetValues<BasketballPlayer.TrainingType>()
            where player.CanTrain(type)
            orderby player.GetNextTrainingLevelPrice(type)
            select (player, type);
        foreach ((BasketballPlayer player, BasketballPlayer.TrainingType type) in lessons.ToList())
        {
            if (!PlayerTraining.Train(season, team, player, type))
            {
                return;
            }
        }
    }
}
