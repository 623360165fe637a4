/*
 * Decides whether something happens to the prodigy and fills the names into its texts.
 * GenerateEventIfNeeded first looks for an event still open, and otherwise lets DrawEvent roll and
 * choose. The event is handed out as a copy with its own drawn names, which GetRandomEventText
 * puts into the text before ReplaceEntourageText fills in the rest. OpenEventId and the counter of
 * games live in the character and are saved with him.
 */
namespace Vexa.Game.LifeSim;

/// <summary>A catalogue of what may happen to a prodigy.</summary>
public sealed class ProdigyEventsMetadatas
{
    public List<ProdigyRandomEvent> ListEvents { get; init; } = [];

    /// <summary>Each game since the last time makes it likelier that something happens. It waits for its answer, also after a restart.</summary>
    public static ProdigyRandomEvent? GenerateEventIfNeeded(ProdigyMetadata metadata, ProdigyCharacter character)
    {
        List<ProdigyRandomEvent> all = [.. metadata.ListEventsMetadata.SelectMany(catalogue => catalogue.ListEvents)];
        ProdigyRandomEvent? open = all.Find(happening => happening.Id == character.OpenEventId);
        // At least one game must have been counted since the last roll, so asking twice in a row
        // does not roll twice.
        if (open is null && character.GamesSinceLastPotentialEvent > 0)
        {
            open = DrawEvent(metadata, character, all);
            character.OpenEventId = open?.Id;
            // Goes back to 0 even when nothing was drawn, so the chance builds up from the start
            // again.
            character.GamesSinceLastPotentialEvent = 0;
            ProdigyEngine.GetInstance().SaveProdigy();
        }

        // The key joins his name, the event and the length of his history, so a later occurrence
        // of the same event has another key. With no open event the arguments are not evaluated
        // either, and the result is null.
        return open?.BeginOccurrence(GameWorld.Current.Random.DrawFor($"{character.Name} {open.Id} {character.ListPreviousEventsId.Count}", () => DrawState(character)));
    }

    /// <summary>A text of the event, as this occurrence tells it.</summary>
    public static string GetRandomEventText(ProdigyRandomEvent happening, string text, ProdigyCharacter character)
    {
        ProdigyRandomEventState state = happening.State;
        // The occurrence's names go in first. Otherwise the call around them would fill TEAMMATE,
        // BOOK, RTEAM and MOVIE with freshly drawn ones.
        return ReplaceEntourageText(
            text.PutName("RNAME", state.RandomName)
                .PutName("UNIVERSITY", state.University)
                .PutName("TEAMMATE", state.Teammate)
                .PutName("BOOK", state.Book)
                .PutName("RTEAM", state.Team)
                .PutName("MOVIE", state.Movie),
            character);
    }

    /// <summary>Fills in the people around the prodigy, and anything else by lot.</summary>
    public static string ReplaceEntourageText(string text, ProdigyCharacter character)
    {
        ProdigyRandomEventState drawn = DrawState(character);
        // The player can type the names of the prodigy, his friend and his partner, so their tags
        // are escaped before they enter the text.
        string told = text
            .PutName("TEAMMATE", drawn.Teammate)
            .PutName("NAME", character.Name?.EscapeTags())
            .PutCoach("COACH", character.EntourageCoachName ?? "")
            .PutName("GIRLFRIEND", character.EntourageGirlfriend?.EscapeTags())
            .PutName("FRIEND", character.EntourageBestFriend?.EscapeTags())
            .PutName("PUNIV", character.University?.EscapeTags())
            .PutName("BOOK", drawn.Book)
            .PutName("RTEAM", drawn.Team)
            .PutName("MOVIE", drawn.Movie);
        return Career.Texts.ReplaceAlternativeTexts(Career.Texts.ReplaceGenderTexts(told, character), '|').ShowNames();
    }

    private static ProdigyRandomEvent? DrawEvent(ProdigyMetadata metadata, ProdigyCharacter character, List<ProdigyRandomEvent> all)
    {
        // With a probability of 15, three games make 45, and a roll of 45 or more brings nothing.
        if (RandomExtension.RollD100() >= character.GamesSinceLastPotentialEvent * metadata.ProbabilityForRandomEvent)
        {
            return null;
        }

        // The latest event cannot follow itself, a unique one cannot return, and all its
        // conditions must hold. An empty history rules out nothing.
        List<ProdigyRandomEvent> fitting = all.FindAll(happening => happening.Id != character.ListPreviousEventsId.LastOrDefault()
            && !(happening.IsUnique && character.ListPreviousEventsId.Contains(happening.Id))
            && happening.ListConditions.TrueForAll(condition => condition.Holds(character)));
        if (fitting.Count == 0)
        {
            return null;
        }

        ProdigyRandomEvent next = ToldTexts.GetInstance().Draw(fitting, happening => happening.Id);
        // Noted when drawn, not when answered, so conditions on previous events see it at once.
        character.ListPreviousEventsId.Add(next.Id);
        return next;
    }

    private static ProdigyRandomEventState DrawState(ProdigyCharacter character)
    {
        ProceduralTextMetadata words = Career.Texts.ProceduralTextMetadata;
        // The arguments go by position and are all strings, so a swapped pair would compile and
        // put names in the wrong places.
        return new ProdigyRandomEventState(
            character.ListEntourageTeammates.Sample() ?? "",
            words.ListUniversities.GenerateText(),
            words.ListFirstNames.GenerateText(),
            words.ListBooks.GenerateText(),
            words.ListSportsTeamNames.GenerateText(),
            words.ListSimpleMovies.GenerateText());
    }
}
