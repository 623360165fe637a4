namespace Vexa.Sim;

/// <summary>The life of somebody who only plays online. What others answer him is kept in files, which are gone afterwards.</summary>
internal static class OnlineLife
{
    private const ulong Seed = 7;

    public static async Task Live(Func<PassingClock, Task> life, GameMode mode = GameMode.REGULAR)
    {
        string folder = Directory.CreateTempSubdirectory("vexa-online-").FullName;
        SimulatedCareer career = await SimulatedCareer.Found(Seed, folder, mode);
        await career.Live(life);
        Directory.Delete(folder, recursive: true);
    }
}
