using System.Globalization;

namespace Vexa.Sim.Promises;

/// <summary>What the game said, how often, and what came of it.</summary>
public sealed class PromiseBook : IRoomBook
{
    /// <summary>Who guesses between yes and no is right half of the time.</summary>
    private const double Coin = 0.5;

    private readonly Dictionary<string, Line> lines = [];

    /// <summary>Whether nothing that was said is worth less than a guess.</summary>
    public bool IsSound => lines.Values.All(line => line.IsKept);

    /// <summary>Whether a sentence came true.</summary>
    /// <param name="sentence">As the player reads it.</param>
    /// <param name="isTrue">What happened.</param>
    /// <param name="guess">How often somebody would be right who has not read it.</param>
    public void Note(string sentence, bool isTrue, double guess = Coin) => Add(sentence, isTrue ? 1 : 0, guess, isShare: true);

    /// <summary>What came for somebody who believed a sentence or paid for it, and what for somebody who did not. The more, the better.</summary>
    public void Compare(string sentence, double believed, double ignored) => Add(sentence, believed, ignored, isShare: false);

    public void Print()
    {
        foreach ((string sentence, Line line) in lines.OrderBy(entry => entry.Key, StringComparer.Ordinal))
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {sentence,-90} {line.Count,6}   {line.Describe()}{(line.IsKept ? "" : "   WORSE THAN A GUESS")}"));
        }
    }

    private void Add(string sentence, double came, double otherwise, bool isShare)
    {
        lock (lines)
        {
            if (!lines.TryGetValue(sentence, out Line? line))
            {
                lines[sentence] = line = new Line(isShare);
            }

            line.Count++;
            line.Came += came;
            line.Otherwise += otherwise;
        }
    }

    private sealed class Line(bool isShare)
    {
        public int Count { get; set; }
        public double Came { get; set; }
        public double Otherwise { get; set; }

        public bool IsKept => Came > Otherwise;

        public string Describe() => isShare
            ? string.Create(CultureInfo.InvariantCulture, $"true in {100 * Came / Count,5:0.0} %, a guess in {100 * Otherwise / Count:0.0} %")
            : string.Create(CultureInfo.InvariantCulture, $"{Came / Count,5:0.00} for who believes it, {Otherwise / Count:0.00} for who doesn't");
    }
}
