namespace Vexa.Game.Basketball;

/// <summary>Live matches outside the schedule. They are played by copies, and are neither stored nor booked.</summary>
public static class FriendlyMatch
{
    public static BasketballGame OnTheStreet(BasketballSeason season, BasketballTeam coachTeam, BasketballTeam opponent, bool isOnline)
    {
        BasketballGame game = new(RecordCopy.Of(coachTeam), opponent, true, isOnline) { CoachTeamId = coachTeam.Id, ListPlays = [] };
        if (!isOnline)
        {
            TodaysMatch.SetRules(season, game, isStreetGame: true);
        }

        return game;
    }

    /// <param name="modifiers">Codes of special rules; none for the usual ones.</param>
    public static BasketballGame InTheDungeon(BasketballTeam coachTeam, BasketballTeam opponent, List<int> modifiers)
    {
        BasketballGame game = new(coachTeam, opponent, false, true) { CoachTeamId = coachTeam.Id, ListPlays = [] };
        if (modifiers.Count > 0)
        {
            game.InitGameConfig(BasketGameConfig.GetConfigFromModifier([.. modifiers]), true);
        }

        return game;
    }
}
