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
                isRunner = hit.IsHit || hit.Result is GameHit.Walk or GameHit.Error or GameHit.Steal;
            }
        }

        return line;
    }

    /// <summary>Who is put out on the bases was at bat before.</summary>
    private BatterLine Add(GameHit hit, bool isRunner) => hit.Result switch
    {
        GameHit.Run => this with { Runs = Runs + 1 },
        GameHit.Walk => this with { Walks = Walks + 1 },
        GameHit.Out when isRunner => this,
        GameHit.Steal or GameHit.Sacrifice => this,
        _ => this with
        {
            AtBats = AtBats + 1,
            Hits = Hits + (hit.IsHit ? 1 : 0),
            Homeruns = Homeruns + (hit.Result == GameHit.Homerun ? 1 : 0),
        },
    };
}
