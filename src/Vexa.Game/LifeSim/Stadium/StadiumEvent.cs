namespace Vexa.Game.LifeSim;

/// <summary>A show that an arena puts on around a home game.</summary>
[SavedRecord]
public class StadiumEvent
{
    public int Id;
    public string Name = "";

    /// <summary>What a letter calls it, as in "during the free popcorn". Empty where the attraction's own name will do.</summary>
    public string NameInSentence = "";

    public string Description = "";

    /// <summary>The drawn thing on its poster.</summary>
    [NotStored]
    public string Picture = "";

    /// <summary>Fans' posts after the show.</summary>
    public string[] PersonaTexts = [];

    public string Help = "";
    public string FieldHint = "";

    /// <summary>The band, film or player that the coach named.</summary>
    public string? EventAttractionName;

    /// <summary>In thousands, like all money of an arena.</summary>
    public int Price;

    public EventType Type;

    /// <summary>In thousands of spectators.</summary>
    public int Bonus;

    public int FansPoints;
    public int FamilyPoints;
    public bool HasAdvancedCustomization;
    public string AdvancedCustomizationIntroText = "";
    public string[] AdvancedCustomizationConclusionTexts = [];

    [SavedRecord]
    public enum EventType
    {
        TYPE_CONCERT = 0,
        TYPE_MOVIE = 1,
        TYPE_PLAYER_PROMO = 2,
        TYPE_PROMO = 3,
        TYPE_RETRO = 4,
    }

    /// <summary>For whom a great show is played, in the order in which it asks.</summary>
    public enum Audience
    {
        Regulars,
        Families,
        Newcomers,
    }

    /// <summary>Whether the coach names the attraction.</summary>
    public bool IsCustomizable() => Type is not (EventType.TYPE_PROMO or EventType.TYPE_RETRO);

    public bool HasStory() => Type is EventType.TYPE_CONCERT or EventType.TYPE_MOVIE;

    /// <summary>The same show with somebody or something to see. The catalogue's own stays without a name.</summary>
    /// <param name="attraction">Whom or what people come to see.</param>
    /// <param name="audience">They like it better than they would otherwise, or come in greater numbers.</param>
    public StadiumEvent Starring(string attraction, Audience? audience = null)
    {
        const int joy = 3;
        StadiumEvent show = (StadiumEvent)MemberwiseClone();
        show.EventAttractionName = attraction;
        show.FansPoints += audience == Audience.Regulars ? joy : 0;
        show.FamilyPoints += audience == Audience.Families ? joy : 0;
        show.Bonus += audience == Audience.Newcomers ? 1 : 0;
        return show;
    }
}
