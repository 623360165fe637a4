using Avalonia;

namespace Vexa.Desktop.Screens.Skills;

/// <summary>
/// A tree drawn up as a play, from the far end of the floor to the rim: where each badge stands, in shares of the court, and which badge leads
/// to which.
/// </summary>
public sealed class SkillPlay
{
    /// <summary>The smaller, the wider the bends.</summary>
    private const double Softness = 6;

    private static readonly Point[] PositionSpots =
    [
        new(0.13, 0.80), new(0.29, 0.84), new(0.455, 0.68), new(0.464, 0.86), new(0.63, 0.82), new(0.80, 0.80), new(0.89, 0.61),
        new(0.72, 0.54), new(0.885, 0.38), new(0.71, 0.27), new(0.50, 0.47), new(0.22, 0.39), new(0.50, 0.13),
    ];

    private static readonly Point[] MasterySpots =
    [
        new(0.13, 0.80), new(0.29, 0.84), new(0.455, 0.68), new(0.464, 0.86), new(0.63, 0.82), new(0.80, 0.80), new(0.89, 0.60),
        new(0.86, 0.36), new(0.70, 0.20), new(0.66, 0.50), new(0.45, 0.45), new(0.20, 0.38), new(0.50, 0.13),
    ];

    private static readonly Point[] SuperheroSpots =
        [new(0.13, 0.78), new(0.34, 0.82), new(0.57, 0.82), new(0.80, 0.76), new(0.86, 0.47), new(0.64, 0.47), new(0.27, 0.42), new(0.50, 0.14)];

    private readonly List<List<int>> steps = [];
    private readonly Point[] spots;

    public SkillPlay(List<BasketballSkill> tree, SkillTree kind, bool isMirrored)
    {
        Point[] plan = kind switch
        {
            SkillTree.Position => PositionSpots,
            SkillTree.Mastery => MasterySpots,
            _ => SuperheroSpots,
        };
        spots = [.. plan.Select(spot => isMirrored ? spot.WithX(1 - spot.X) : spot)];
        for (int i = 0; i < tree.Count; i++)
        {
            if (i > 0 && tree[i].ExcludesAnotherBadge == tree[i - 1].Id)
            {
                steps[^1].Add(i);
            }
            else
            {
                steps.Add([i]);
            }
        }
    }

    public Point GetSpot(int badge) => spots[badge];

    /// <summary>From each badge to each that it leads to, with the curve's two guides between them.</summary>
    public IEnumerable<Way> GetWays()
    {
        for (int step = 1; step < steps.Count; step++)
        {
            foreach ((int from, int to) in steps[step - 1].SelectMany(from => steps[step], (from, to) => (from, to)))
            {
                Point before = GetMiddle(Math.Max(0, step - 2));
                Point after = GetMiddle(Math.Min(steps.Count - 1, step + 1));
                yield return new Way(from, to, spots[from] + (spots[to] - before) / Softness, spots[to] - (after - spots[from]) / Softness);
            }
        }
    }

    private Point GetMiddle(int step) => steps[step].Select(badge => spots[badge]).Aggregate((first, second) => first + second) / steps[step].Count;

    public sealed record Way(int From, int To, Point FirstGuide, Point SecondGuide);
}
