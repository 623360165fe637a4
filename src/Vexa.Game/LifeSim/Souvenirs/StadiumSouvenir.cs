namespace Vexa.Game.LifeSim;

/// <summary>A monument in the stadium, built from a trophy.</summary>
[SavedRecord]
public class StadiumSouvenir
{
    public static readonly TimeSpan BuildingTime = TimeSpan.FromHours(24);

    public string Id { get; private set; } = RandomExtension.GenerateShortId();
    public SouvenirSection Section;
    public Souvenir.SouvenirType SouvenirType;
    public SouvenirMonumentType MonumentType;
    public SouvenirRarity Rarity;

    /// <summary>The trophy's label.</summary>
    public string EntityId = "";

    public string EntityName = "";
    public string Description = "";

    /// <summary>Local time.</summary>
    public DateTime EndBuilding;

    public int Year { get; set; }

    [SavedRecord]
    public enum SouvenirSection
    {
        Outdoor = 0,
        MainEntrance = 1,
        LeftField = 2,
        CenterField = 3,
        RightField = 4,
    }

    [SavedRecord]
    public enum SouvenirMonumentType
    {
        Statue = 0,
        Plaque = 1,
        Memorabilia = 2,
        Exposition = 3,
        Banner = 4,
    }

    [SavedRecord]
    public enum SouvenirRarity
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
    }

    /// <summary>A monument takes a day. One that claims to take longer was begun while the clock was wrong.</summary>
    public bool IsBuilding() => GetTimeLeft() is var rest && rest > TimeSpan.Zero && rest <= BuildingTime;

    public TimeSpan GetTimeLeft() => EndBuilding - GameWorld.Current.Clock.GetLocalNow().DateTime;
}
