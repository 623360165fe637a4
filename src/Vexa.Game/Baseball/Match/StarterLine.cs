namespace Vexa.Game.Baseball;

/// <summary>What the starter has done in a game, read from the log of those who batted against him.</summary>
/// <param name="Innings">That he has begun.</param>
/// <param name="LateInnings">Of these, those from the fifth on.</param>
public readonly record struct StarterLine(int Innings, int LateInnings, int Hits, int Runs, int Walks, int Strikeouts, int Outs)
{
    private const int FirstLateInning = 5;

    /// <summary>An inning counts until another pitcher comes in.</summary>
    public static StarterLine Read(Dictionary<int, List<GameHit>> pitchingHitResults) =>
        pitchingHitResults.GetValueOrDefault(1)?.FirstOrDefault() is { } first ? Read(pitchingHitResults, first.HitterId) : default;

    public static StarterLine Read(Dictionary<int, List<GameHit>> pitchingHitResults, string pitcherId)
    {
        StarterLine line = default;
        foreach ((int inning, List<GameHit> hits) in pitchingHitResults.OrderBy(inning => inning.Key))
        {
            foreach (GameHit hit in hits)
            {
                if (hit.Result == GameHit.Pitching && hit.HitterId != pitcherId)
                {
                    break;
                }

                line = line.Add(hit, inning >= FirstLateInning);
            }
        }

        return line;
    }

    private StarterLine Add(GameHit hit, bool isLate) => hit.Result switch
    {
        GameHit.Pitching => this with { Innings = Innings + 1, LateInnings = LateInnings + (isLate ? 1 : 0) },
        GameHit.Run => this with { Runs = Runs + 1 },
        GameHit.Walk => this with { Walks = Walks + 1 },
        GameHit.Strikeout => this with { Strikeouts = Strikeouts + 1, Outs = Outs + 1 },
        _ when hit.IsHit => this with { Hits = Hits + 1 },
        _ when hit.IsOut => this with { Outs = Outs + 1 },
        _ => this,
    };
}
