namespace Vexa.Game.LifeSim;

/// <summary>A player's character, which stays, his moods, which don't, what he remembers, and who means something to him.</summary>
[SavedRecord]
[SavedName("NpcPersonnality")]
public partial class NpcPersonality
{
    private const int Extreme = 100;

    /// <summary>Moods as small as this don't show.</summary>
    private const int Calm = 9;

    /// <summary>Of so many points of a mood, one is gone a game later. What has fewer stays, and must not show.</summary>
    private const int PointsToFade = Calm + 1;

    public Npc.PersonalityArchetype PersonalityArchetype { get; private set; } = NpcRules.DrawPersonality();
    public List<NpcMemory> ListMemories { get; private set; } = [];
    public List<NpcRelationship> ListRelationships { get; private set; } = [];

    // The character, from -100 to 100.

    public int Openness { get; init; } = DrawTrait();
    public int Conscience { get; init; } = DrawTrait();
    public int Extraversion { get; init; } = DrawTrait();
    public int Friendly { get; init; } = DrawTrait();
    public int Sensitivity { get; init; } = DrawTrait();

    // The moods, from -100 to 100.

    public int Pleasure { get; set; }
    public int Arousal { get; set; }
    public int Dominance { get; set; }

    /// <summary>Games since the coach last took him aside.</summary>
    public int DaysSinceLastTalk;

    [SavedRecord]
    public enum Temperament
    {
        Exuberant = 0,
        Bored = 1,
        Dependent = 2,
        Disdainful = 3,
        Relaxed = 4,
        Anxious = 5,
        Docile = 6,
        Hostile = 7,
        Neutral = 8,
    }

    /// <summary>
    /// What happens to him makes him happy or not. How he shows it is his character, too: the same defeat leaves one on edge and another bored.
    /// </summary>
    public Temperament GetCurrentTemperament() =>
        Math.Abs(Pleasure) <= Calm && Math.Abs(Arousal) <= Calm && Math.Abs(Dominance) <= Calm
            ? Temperament.Neutral
            : (Pleasure >= 0, Arousal + Sensitivity >= 0, Dominance + Extraversion >= 0) switch
            {
                (true, true, true) => Temperament.Exuberant,
                (false, false, false) => Temperament.Bored,
                (true, true, false) => Temperament.Dependent,
                (false, false, true) => Temperament.Disdainful,
                (true, false, true) => Temperament.Relaxed,
                (false, true, false) => Temperament.Anxious,
                (true, false, false) => Temperament.Docile,
                (false, true, true) => Temperament.Hostile,
            };

    /// <summary>What still shows after a few games is new. A good start doesn't carry a team through a winter of defeats.</summary>
    public void FadeMoods() => Move(-Pleasure / PointsToFade, -Arousal / PointsToFade, -Dominance / PointsToFade);

    /// <summary>A game later everything is a little further away.</summary>
    public void UpdateMemories()
    {
        ListMemories.ForEach(memory => memory.UpdateDecay());
        ListMemories.RemoveAll(memory => memory.IsDecayed());
        DaysSinceLastTalk++;
    }

    public void ClearMemories() => ListMemories.Clear();

    /// <summary>The one that will stay longest.</summary>
    public NpcMemory? GetBestMemory() => ListMemories.FindAll(memory => !memory.IsDecayed()).MaxBy(memory => memory.Duration);

    /// <summary>Who has a contract no longer thinks of the one that he was refused.</summary>
    public void OnContractSuccess() => ListMemories.RemoveAll(memory => memory.Type == NpcMemory.MemoryType.ContractFailure);

    public bool HasBeenTalkedToRecently(FeelingsMetadata metadata) => DaysSinceLastTalk <= metadata.DaysBeforeTalks;

    public void OnNpcTalkedTo() => DaysSinceLastTalk = 0;

    /// <summary>Friends stay, teammates change, and of last season only a title is still spoken of.</summary>
    public void OnNewSeasonStarted()
    {
        ListRelationships.RemoveAll(relationship => relationship.Type == NpcRelationship.RelationshipType.Teammates);
        ListRelationships.ForEach(relationship => relationship.OnSeasonEnded());
        ListMemories.RemoveAll(memory => memory.Type != NpcMemory.MemoryType.CupWon);
        DaysSinceLastTalk = 0;
        Pleasure /= 2;
        Arousal /= 2;
        Dominance /= 2;
    }

    private static int DrawTrait() => RandomExtension.NextInt(-Extreme, Extreme);

    private static int ClampTrait(int level) => Math.Clamp(level, -Extreme, Extreme);
}
