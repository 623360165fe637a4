using System.Text.Json;

namespace Vexa.Sim.Variety;

/// <summary>
/// Of all that is written down, what is nobody ever told? Lists from which nobody hears anything don't count: it may be that no simulated coach does
/// what they are for.
/// </summary>
internal static class WordVariety
{
    private const int Years = 3;

    /// <summary>Of a club that signs a legend every year and so plays in finals again and again: some words are only heard there.</summary>
    private const int YearsWithLegends = 10;

    /// <summary>Fewer are a name, a place or a key.</summary>
    private const int LeastWords = 4;

    private static readonly JsonDocumentOptions Handwritten = new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    private static readonly GameMode[] Modes = Enum.GetValues<GameMode>();

    public static Task Ask(VarietyBook book) => SideBySide.Live(Modes.Length, async seed =>
    {
        GameMode mode = Modes[(int)seed - 1];
        SimulatedCareer career = await SimulatedCareer.Found(seed, null, new CareerRules { Mode = mode, AreInjuriesEnabled = true });
        career.Coach = mode == GameMode.MY_PLAYER ? new SimulatedPlayer(SimulatedPlayer.Temper.Keen) : seed % 2 == 0 ? new AmbitiousCoach() : new KeenCoach();
        bool hasLegends = mode == GameMode.REGULAR;
        for (int year = 0; year < (hasLegends ? YearsWithLegends : Years); year++)
        {
            if (hasLegends)
            {
                career.Use(() => Legends.Sign(Career.Season!, Career.Team));
            }

            await career.PlayYear();
        }

        string read = string.Join('\n', career.Texts.Select(text => $"{text.Title}\n{text.Text}"));
        career.Use(() => new Reader(book, read).ReadAll());
    });

    /// <param name="book">What came.</param>
    /// <param name="read">All that the coach could read in his career.</param>
    private sealed class Reader(VarietyBook book, string read)
    {
        public void ReadAll()
        {
            foreach (string file in Directory.GetFiles(GameAssets.GetFilePath("Data"), "*.json"))
            {
                using JsonDocument data = JsonDocument.Parse(File.ReadAllText(file), Handwritten);
                Read(Path.GetFileNameWithoutExtension(file), "", data.RootElement);
            }
        }

        private void Read(string file, string list, JsonElement element)
        {
            if (element.ValueKind == JsonValueKind.Object)
            {
                foreach (JsonProperty property in element.EnumerateObject())
                {
                    Read(file, $"{list}.{property.Name}".TrimStart('.'), property.Value);
                }
            }
            else if (element.ValueKind == JsonValueKind.Array)
            {
                List<string[]> entries = [.. element.EnumerateArray().Select(ListTexts).Where(IsToBeTold)];
                List<string[]> heard = entries.FindAll(texts => texts.Any(WasHeard));
                if (heard.Count > 0)
                {
                    book.Expect($"{file} {list}", entries.Select(Name), VarietyBook.Alike);
                    heard.ForEach(texts => book.Count($"{file} {list}", Name(texts)));
                }

                foreach (JsonElement entry in element.EnumerateArray())
                {
                    Read(file, list, entry);
                }
            }
        }

        private static bool IsToBeTold(string[] texts) =>
            texts.Any(text => text.Split(' ').Length >= LeastWords) && texts.All(text => SportWords.GetInstance().Fits(text));

        private static string Name(string[] texts) => texts.MaxBy(text => text.Length)!;

        private static string[] ListTexts(JsonElement entry) => entry.ValueKind switch
        {
            JsonValueKind.String => [entry.GetString()!],
            JsonValueKind.Object => [.. entry.EnumerateObject().Where(property => property.Value.ValueKind == JsonValueKind.String).Select(property => property.Value.GetString()!)],
            _ => [],
        };

        private bool WasHeard(string text) =>
            ToldTexts.GetInstance().HasTold(text)
            || (Wording.FindCore(text) is var core && core.Split(' ').Length > LeastWords && read.Contains(core, StringComparison.Ordinal));
    }
}
