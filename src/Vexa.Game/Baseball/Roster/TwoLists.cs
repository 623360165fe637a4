using System.Collections;

namespace Vexa.Game.Baseball;

/// <summary>Batters and pitchers as one roster, as the two lists stand at each moment.</summary>
internal sealed class TwoLists(Func<List<BaseballBatter>> batters, Func<List<BaseballPitcher>> pitchers) : IReadOnlyList<SportsPlayer>
{
    public int Count => batters().Count + pitchers().Count;

    public SportsPlayer this[int index] => batters() is var first && index < first.Count ? first[index] : pitchers()[index - first.Count];

    public IEnumerator<SportsPlayer> GetEnumerator()
    {
        for (int i = 0; i < Count; i++)
        {
            yield return this[i];
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
