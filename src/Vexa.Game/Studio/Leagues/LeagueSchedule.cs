namespace Vexa.Game.Studio;

/// <summary>Who plays whom on which day: everybody plays every day, and meets everybody before he meets somebody again.</summary>
internal static class LeagueSchedule
{
    /// <param name="league">With all its places taken.</param>
    /// <param name="ownTag">The player's. He plays at home against other coaches, because the one at home is the one who plays.</param>
    public static List<LeagueGame> Create(MpCustomLeague league, string ownTag)
    {
        string[] tags = GameWorld.Current.Random.DrawFor("schedule " + league.LeagueId, () => league.PlayersTags.Concat(league.AiTags).OrderBy(_ => RandomExtension.NextDouble()).ToArray());
        List<LeagueGame> games = [];
        // One stays, and all others go round him.
        int round = tags.Length - 1;
        for (int day = 0; day < league.DaysCount; day++)
        {
            for (int pair = 0; pair < tags.Length / 2; pair++)
            {
                string first = tags[pair == 0 ? round : (day + pair) % round], second = tags[(day - pair + round * 2) % round];
                bool isSecondHome = (pair == 0 ? day : pair + day / round) % 2 == 1;
                bool isOwnHome = league.PlayersTags.Contains(first == ownTag ? second : first);
                if ((first == ownTag || second == ownTag) && isOwnHome)
                {
                    isSecondHome = second == ownTag;
                }

                games.Add(new LeagueGame { Day = day, Home = isSecondHome ? second : first, Visitor = isSecondHome ? first : second });
            }
        }

        return games;
    }
}
