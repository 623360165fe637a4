using System.Text;

namespace Vexa.Desktop.Art;

/// <summary>Choices that look like chance but always fall the same way for the same key.</summary>
public static class KeyedChoice
{
    private const uint FnvStart = 2166136261;
    private const uint FnvPrime = 16777619;

    /// <summary>A number from 0 to below <paramref name="count"/> for one question about the key.</summary>
    public static int Pick(string key, string question, int count) => (int)(Hash(key, question) % (uint)count);

    public static bool Chance(string key, string question, int percent) => Pick(key, question, 100) < percent;

    /// <summary>
    /// The key's favourite among the choices. When one is added or taken away, only the keys that it concerns choose anew: a
    /// player who grows too old for one haircut is the only one to change it.
    /// </summary>
    public static string Favorite(string key, string question, IEnumerable<string> choices) =>
        choices.MaxBy(choice => Hash(key, $"{question}/{choice}")) ?? throw new ArgumentException($"Nothing to choose from for \"{question}\".", nameof(choices));

    private static uint Hash(string key, string question)
    {
        uint hash = FnvStart;
        foreach (byte letter in Encoding.UTF8.GetBytes($"{key}/{question}"))
        {
            hash = (hash ^ letter) * FnvPrime;
        }

        return hash ^ (hash >> 15);
    }
}
