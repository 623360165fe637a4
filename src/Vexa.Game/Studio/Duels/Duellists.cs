namespace Vexa.Game.Studio;

/// <summary>The players whom other coaches send to duels.</summary>
internal static class Duellists
{
    private const int PositionsCount = 5;

    /// <summary>Everybody is better at some things than at others.</summary>
    private const double Spread = 0.25;

    // Seven duels at each of ten ratings, up to the best duellist's. The sum of the parts that were won tells at which rating half are won.
    private const int LevelsCount = 10;
    private const int StepOfElo = 120;
    private const int DuelsALevel = 7;

    /// <summary>A coach sends the same player for good, who gets better and worse with him.</summary>
    public static MpMyPlayerProfile Describe(Coach coach) => Create(coach.GamerTag, coach.GetDuelElo(StudioClock.Today));

    /// <summary>The rating with which a player begins.</summary>
    public static int Measure(MpMyPlayerProfile player)
    {
        int won = 0;
        for (int level = 0; level < LevelsCount; level++)
        {
            MpMyPlayerProfile other = Create("measure" + level, OnlineElo.LowestDuellist + level * StepOfElo);
            for (int duel = 0; duel < DuelsALevel; duel++)
            {
                won += OneOnOne.Play(player.CreatePlayer(), other.CreatePlayer()).HasFirstWon ? 1 : 0;
            }
        }

        return OnlineElo.LowestDuellist - StepOfElo / 2 + StepOfElo * won / DuelsALevel;
    }

    private static MpMyPlayerProfile Create(string key, int elo) => GameWorld.Current.Random.DrawFor("duellist " + key, () =>
    {
        ProceduralTextMetadata words = GameAssets.Get<ProceduralTextMetadata>();
        double strength = OnlineElo.GetStrengthOfDuellist(elo);
        string name = $"{words.ListFirstNames.GenerateText()} {words.ListLastNames.GenerateText()}";
        return new MpMyPlayerProfile
        {
            Success = true,
            GamerTag = key,
            PlayerName = name,
            PlayerId = "duellist " + key,
            IsFemale = words.IsWoman(name) == true,
            Position = RandomExtension.NextInt(PositionsCount - 1),
            Stat1 = Rate(strength),
            Stat2 = Rate(strength),
            Stat3 = Rate(strength),
            Stat4 = Rate(strength),
            Stat5 = Rate(strength),
        };
    });

    private static int Rate(double strength) => Math.Max(1, (int)Math.Round(strength * RandomExtension.NextDouble(1 - Spread, 1 + Spread)));
}
