namespace Vexa.Game.Studio;

/// <summary>A league of somebody across the street in which one place is free. A new one opens each week.</summary>
/// <param name="Week">When it opens.</param>
/// <param name="Code">With which one joins.</param>
/// <param name="Name">As its founder calls it.</param>
/// <param name="Founder">Who invites.</param>
/// <param name="Size">How many clubs play.</param>
/// <param name="Days">How long it goes on.</param>
/// <param name="Rule">The code of its house rule, or -1.</param>
internal sealed record OpenLeague(int Week, string Code, string Name, Coach Founder, int Size, int Days, int Rule)
{
    /// <summary>So many are open at a time.</summary>
    public const int Count = 3;

    /// <summary>House rules have the codes from 0 on.</summary>
    public const int RulesCount = 6;

    /// <summary>Whoever founds a league that anybody may join is neither a beginner nor a champion.</summary>
    private const int HighestElo = 1400;

    private const int LowestElo = 900;

    /// <summary>The newest first.</summary>
    public static IEnumerable<OpenLeague> List(Coaches coaches) => Enumerable.Range(0, Count).Select(age => Get(StudioClock.ThisWeek - age, coaches));

    public static OpenLeague Get(int week, Coaches coaches)
    {
        List<string> names = GameAssets.Get<StreetLeagues>().ListNames;
        Coach[] founders = [.. coaches.All.Where(coach => coach.UsualElo is >= LowestElo and <= HighestElo).DefaultIfEmpty(coaches.All.First())];
        return GameWorld.Current.Random.DrawFor("open league " + week, () => new OpenLeague(
            week, RandomExtension.GenerateShortId(), names[week % names.Count], founders.Sample()!, MpCustomLeague.Sizes.Sample(), MpCustomLeague.Sizes.Sample(), RandomExtension.NextInt(-1, RulesCount - 1)));
    }
}
