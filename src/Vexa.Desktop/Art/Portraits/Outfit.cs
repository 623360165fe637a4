using Avalonia.Media;

namespace Vexa.Desktop.Art;

public enum Clothes
{
    /// <summary>The team's jersey, for players.</summary>
    Jersey,
    Suit,
    Blazer,
    Polo,
    Hood,

    /// <summary>A supporter's scarf over a hood.</summary>
    Scarf,

    /// <summary>A blazer with a press card.</summary>
    PressCard,
}

/// <summary>What a person wears, in the colours of the team he belongs to or cheers for.</summary>
public sealed record Outfit(Clothes Clothes, Color Kit, Color Trim)
{
    /// <summary>The same person always dresses alike.</summary>
    public static Outfit For(Person person, Color kit, Color trim)
    {
        if (person.Role == Role.Chef)
        {
            return new Outfit(Clothes.Polo, Tones.Paper, Tones.Paper);
        }

        Clothes[] choices = person.Role switch
        {
            Role.Player => [Clothes.Jersey],
            Role.Coach => person.IsFemale ? [Clothes.Blazer, Clothes.Polo] : [Clothes.Suit, Clothes.Suit, Clothes.Blazer, Clothes.Polo],
            Role.Journalist => [Clothes.PressCard],
            Role.Fan => [Clothes.Hood, Clothes.Scarf, Clothes.Polo],
            _ => [Clothes.Hood, Clothes.Polo],
        };
        return new Outfit(person.Clothes ?? choices[KeyedChoice.Pick(person.Key, "clothes", choices.Length)], kit, trim);
    }
}
