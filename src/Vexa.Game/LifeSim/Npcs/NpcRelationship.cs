namespace Vexa.Game.LifeSim;

/// <summary>Somebody who means something to a player, and how it goes between the two.</summary>
[SavedRecord]
public class NpcRelationship
{
    private const int FullHealth = 100;
    private const int CloseFriend = 80;

    /// <summary>Whom one sees every day one loves or hates sooner than others.</summary>
    private const int DailyPace = 3;

    /// <summary>Up or down, whatever else goes on. Without it, love never ended.</summary>
    private const int LoveSwing = 2;

    public string Id { get; private set; } = RandomExtension.GenerateShortId();
    public RelationshipType Type = RelationshipType.Friend;
    public Npc RelationshipNpc { get; private set; } = new GenericNpc();

    /// <summary>Seasons.</summary>
    public int DurationYears;

    /// <summary>At 0 it ends, above 100 more comes of it.</summary>
    public int HealthPoints = RandomExtension.NextInt(30, 80);

    /// <summary>For reading a stored relationship.</summary>
    public NpcRelationship()
    {
    }

    public NpcRelationship(RelationshipType type, Npc npc)
    {
        Type = type;
        RelationshipNpc = npc;
    }

    [SavedRecord]
    public enum RelationshipType
    {
        Friend = 0,
        Dating = 1,
        Married = 2,
        Divorced = 3,
        Hate = 4,
        Teammates = 5,
    }

    public bool IsDead() => HealthPoints < 1;

    public bool IsLoveInterest() => Type is RelationshipType.Dating or RelationshipType.Married;

    public void OnSeasonEnded()
    {
        const int habit = 10;
        DurationYears++;
        HealthPoints += habit;
    }

    /// <summary>Answers what has come of it, when it has become something else.</summary>
    public NpcDeed? OnDayPassed(NpcPersonality personality, FeelingsMetadata metadata)
    {
        if (RandomExtension.RollD100() >= metadata.RelationshipUpdateProbability)
        {
            return null;
        }

        int change = DrawChange(personality.GetCurrentTemperament()) + (personality.PersonalityArchetype == RelationshipNpc.Personality ? 1 : 0);
        if (Type == RelationshipType.Friend && HealthPoints > CloseFriend && personality.IsInLove())
        {
            change--;
        }

        if (Type == RelationshipType.Teammates)
        {
            HealthPoints = Math.Clamp(HealthPoints + (DailyPace * change), 0, FullHealth);
            return null;
        }

        HealthPoints += IsLoveInterest() ? DailyPace * (change + RandomExtension.NextInt(-LoveSwing, LoveSwing)) : change;
        if (Type == RelationshipType.Married)
        {
            // Or nothing could harm a marriage of some years.
            HealthPoints = Math.Min(HealthPoints, FullHealth);
        }

        return HealthPoints < 1 ? Cool() : HealthPoints > FullHealth ? Warm(personality) : null;
    }

    /// <summary>Who feels well is good to others.</summary>
    private static int DrawChange(NpcPersonality.Temperament temperament) => temperament switch
    {
        NpcPersonality.Temperament.Bored or NpcPersonality.Temperament.Anxious => RandomExtension.NextInt(-2, 1),
        NpcPersonality.Temperament.Disdainful or NpcPersonality.Temperament.Hostile => RandomExtension.NextInt(-3, 0),
        NpcPersonality.Temperament.Neutral => RandomExtension.NextInt(-1, 1),
        _ => RandomExtension.NextInt(0, 2),
    };

    private NpcDeed? Cool() => Type switch
    {
        RelationshipType.Married => Become(RelationshipType.Divorced, 10, 30, NpcDeed.DeedType.Divorce),
        RelationshipType.Dating => Become(RelationshipType.Friend, 10, 30, NpcDeed.DeedType.BreakUp),
        _ => null,
    };

    private NpcDeed? Warm(NpcPersonality personality) => Type switch
    {
        RelationshipType.Friend when !personality.IsInLove() => Become(RelationshipType.Dating, 20, 60, NpcDeed.DeedType.Dating),
        RelationshipType.Dating => Become(RelationshipType.Married, 50, 100, NpcDeed.DeedType.Wedding),
        _ => null,
    };

    private NpcDeed Become(RelationshipType type, int leastHealth, int mostHealth, NpcDeed.DeedType deed)
    {
        Type = type;
        HealthPoints = RandomExtension.NextInt(leastHealth, mostHealth);
        return new NpcDeed(deed, Partner: RelationshipNpc);
    }
}
