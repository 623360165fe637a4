namespace Vexa.Game.Studio;

/// <summary>Who plays whom on which day: everybody plays every day.</summary>
internal static class LeagueSchedule
{
    /// <param name="league">With all its places taken.</param>
    /// <param name="ownTag">The player's. He plays at home against other coaches, because the one at home is the one who plays.</param>
    public static List<LeagueGame> Create(MpCustomLeague league, string ownTag)
    {
        FairSchedule schedule = new(league.PlayersTags.Concat(league.AiTags));
        LeagueGame Schedule(int day, (string Home, string Visitor) game) => game.Visitor == ownTag && league.PlayersTags.Contains(game.Home)
            ? new LeagueGame { Day = day, Home = game.Visitor, Visitor = game.Home }
            : new LeagueGame { Day = day, Home = game.Home, Visitor = game.Visitor };
        return GameWorld.Current.Random.DrawFor(
            "schedule " + league.LeagueId,
            () => Enumerable.Range(0, league.DaysCount).SelectMany(day => schedule.DrawRound().Select(game => Schedule(day, game))).ToList());
    }
}
