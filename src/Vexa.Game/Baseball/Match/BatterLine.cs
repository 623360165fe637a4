namespace Vexa.Game.Baseball;

/// <summary>What a batter has done in a game, read from the log of his team.</summary>
public readonly record struct BatterLine(int AtBats, int Hits, int Runs, int Homeruns, int Walks)
{
    public static BatterLine Read(Dictionary<int, List<GameHit>> hitResults, string batterId)
    {
        BatterLine line = default;
        foreach (List<GameHit> hits in hitResults.Values)
        {
            bool isRunner = false;
            foreach (GameHit hit in hits.Where(hit => hit.HitterId == batterId))
            {
                line = line.Add(hit, isRunner);
                isRunner = hit.IsHit || hit.Result is GameHit.WALK or GameHit.ERROR or GameHit.STEAL;
            }
        }

        return line;
    }

    /// <summary>Who is put out on the bases was at bat before.</summary>
    private BatterLine Add(GameHit hit, bool isRunner) => hit.Result switch
    {
        GameHit.RUN => this with { Runs = Runs + 1 },
        GameHit.WALK => this with { Walks = Walks + 1 },
        GameHit.OUT when isRunner => this,
        GameHit.STEAL or GameHit.SACRIFICE => this,
        _ => this with
        {
            AtBats = AtBats + 1,
            Hits = Hits + (hit.IsHit ? 1 : 0),
            Homeruns = Homeruns + (hit.Result == GameHit.HOMERUN ? 1 : 0),
        },
    };
}
