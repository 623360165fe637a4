namespace Vexa.Game.League;

/// <summary>The league's daily news, articles and reminders.</summary>
[NotBuiltYet]
public static class BasketballNewsRoom
{
    public static void SendNewsMessages(
        PlayerProfile playerProfile,
        GlobalPlayerProfile globalPlayerProfile,
        BasketballSeason season,
        IPersonaEngine personaEngine,
        IDodurEngine dodurEngine,
        IPostmanEngine postmanEngine,
        INeverendingEngine neverendingEngine,
        BasketballTeam coachTeam)
    {
    }

    public static void SendBiggestFaSignatures(BasketballSeason season, IPostmanEngine postmanEngine)
    {
    }
}
