using System.Text;

namespace Vexa.Sim;

/// <summary>
/// Shows how fast the storyline goes: one line for each career, with the chapter in which each year ended and, in the last one, how the ten
/// games stand.
/// </summary>
public static class StoryPace
{
    private const int Careers = 8;
    private const int Years = 20;

    public static async Task<int> Run(string? diaryFolder)
    {
        if (diaryFolder is not null)
        {
            Directory.CreateDirectory(diaryFolder);
        }

        List<string> broken = [];
        for (ulong seed = 1; seed <= Careers; seed++)
        {
            SimulatedCareer career = await SimulatedCareer.Found(seed, null);
            career.Coach = new AmbitiousCoach();
            StringBuilder chapters = new($"Career {seed}:");
            for (int year = 1; year <= Years; year++)
            {
                await career.PlayYear();
                career.Use(() => chapters.Append(' ').Append(Describe(DataContainer.Instance.GetPlayer()!)));
            }

            Console.WriteLine(chapters);
            if (diaryFolder is not null)
            {
                await File.WriteAllTextAsync(Path.Combine(diaryFolder, $"{seed}.txt"), Diary.Write(career.Texts));
            }

            broken.AddRange(career.BrokenRules);
        }

        broken.ForEach(Console.Error.WriteLine);
        return broken.Count == 0 ? 0 : 1;
    }

    private static string Describe(PlayerProfile player) => player.CurrentChapter == BaseStorylineEngine.RedezazavaChapter
        ? $"{player.CurrentChapter}({player.RedezazavaWins}-{player.RedezazavaLoses})"
        : $"{player.CurrentChapter}";
}
