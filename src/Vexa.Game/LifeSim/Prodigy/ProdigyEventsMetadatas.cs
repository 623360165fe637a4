namespace Vexa.Game.LifeSim;

/// <summary>A catalogue of what may happen to a prodigy.</summary>
public sealed class ProdigyEventsMetadatas
{
    public List<ProdigyRandomEvent> ListEvents { get; init; } = [];

    /// <summary>Each game since the last time makes it likelier that something happens.</summary>
    public static ProdigyRandomEvent? GenerateEventIfNeeded(ProdigyMetadata metadata, ProdigyCharacter character)
    {
        int games = character.GamesSinceLastPotentialEvent;
        character.GamesSinceLastPotentialEvent = 0;
        if (games <= 0 || RandomExtension.RollD100() >= games * metadata.ProbabilityForRandomEvent)
        {
            return null;
        }

        ProdigyRandomEvent? next = metadata.ListEventsMetadata
            .SelectMany(catalogue => catalogue.ListEvents)
            .Where(happening => happening.Id != character.ListPreviousEventsId.LastOrDefault()
                && !(happening.IsUnique && character.ListPreviousEventsId.Contains(happening.Id))
                && happening.ListConditions.TrueForAll(condition => condition.Holds(character)))
            .ToList()
            .Sample();
        if (next is null)
        {
            return null;
        }

        character.ListPreviousEventsId.Add(next.Id);
        return next.BeginOccurrence(DrawState(character));
    }

    /// <summary>A text of the event, as this occurrence tells it.</summary>
    public static string GetRandomEventText(ProdigyRandomEvent happening, string text, ProdigyCharacter character)
    {
        ProdigyRandomEventState state = happening.State;
        return ReplaceEntourageText(
            text.PutName("RNAME", state.RandomName).PutName("UNIVERSITY", state.University).PutName("TEAMMATE", state.Teammate),
            character);
    }

    /// <summary>Fills in the people around the prodigy.</summary>
    public static string ReplaceEntourageText(string text, ProdigyCharacter character)
    {
        ProceduralTextMetadata words = Career.Texts.ProceduralTextMetadata;
        string told = text
            .PutName("TEAMMATE", character.ListEntourageTeammates.Sample())
            .PutName("NAME", character.Name?.EscapeTags())
            .PutName("COACH", character.EntourageCoachName)
            .PutName("GIRLFRIEND", character.EntourageGirlfriend)
            .PutName("FRIEND", character.EntourageBestFriend)
            .PutName("PUNIV", character.University?.EscapeTags())
            .PutName("BOOK", words.ListBooks.GenerateText())
            .PutName("RTEAM", words.ListSportsTeamNames.GenerateText())
            .PutName("MOVIE", words.ListSimpleMovies.GenerateText());
        return Career.Texts.ReplaceAlternativeTexts(Career.Texts.ReplaceGenderTexts(told, character), '|').ShowNames();
    }

    private static ProdigyRandomEventState DrawState(ProdigyCharacter character)
    {
        ProceduralTextMetadata words = Career.Texts.ProceduralTextMetadata;
        return new ProdigyRandomEventState(
            character.ListEntourageTeammates.Sample() ?? "", words.ListUniversities.GenerateText(), words.ListFirstNames.GenerateText());
    }
}
